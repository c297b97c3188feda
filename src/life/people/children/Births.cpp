// A night together, and the baby that may come of it. All of it is for two adults only.
#include "core/texts/Figures.h"
#include "life/assets/residence/Residence.h"
#include "life/character/avatar/AvatarUtils.h"
#include "life/fame/socialmedia/Posts.h"
#include "life/people/SocialManager/Telling.h"
#include "life/people/children/Child.h"
#include "life/people/children/Conception.h"
#include "life/people/family/Parent.h"
#include "life/people/love/Partner.h"
#include "online/FirebaseHelper.h"
#include "progression/achievements/AchievementManager.h"
#include "save/SaveDataManager.h"
#include "staticdata/DatabaseHelper.h"
#include "ui/modal/SingleInputModal.h"

using namespace SocialUtils;
using namespace Telling;
using namespace ZtUtils;

namespace {

// The fourth request in a year is the first to be refused.
constexpr int MOST_TIMES_A_YEAR = 3;
constexpr double MOOD_PER_CHARISMA = 0.5, MOOD_PER_APPEARANCE = 0.5, MOOD_PER_SATISFACTION = 5;
constexpr int REFUSED_HAPPINESS = -5, NIGHT_HAPPINESS = 5, BETRAYAL_KARMA = -5;
constexpr int PROTECTED_BIRTH_CHANCE = 5, UNPROTECTED_BIRTH_CHANCE = 95;
constexpr IntRange BABY_HAPPINESS = {10, 19};

bool IsPlayerFemale() { return PlayerBirthRole() == Gender::female; }

// The three parts are added up as the chance. Charisma 60 gives 30, looks of 70 against 50 give 10
// and satisfaction 4 gives 20, so the roll is made with 60. A better-looking lover makes the
// middle part negative and lowers the chance.
bool RollMood(const Partner& lover) {
    const auto& stats = Life().stats;
    const int prettierBy = stats.at(Stat::appearance) - lover.GetStat(Stat::appearance);
    return HandleRoll(MOOD_PER_CHARISMA * stats.at(Stat::charisma) + MOOD_PER_APPEARANCE * prettierBy +
                      MOOD_PER_SATISFACTION * lover.satisfaction);
}

void BeRefused(const Partner& lover) {
    const std::string news = lover.GetFirstName(true) + " was not in the mood for sexual activities";
    ChangeHappiness(REFUSED_HAPPINESS);
    // Compares addresses, so a lover counts as the partner only if it is the very object that
    // Life() holds. Without a partner the pointer is null and the advice is about appearance.
    const char* advice = Life().partner.get() == &lover
                             ? "A <b>date</b> or two would change that"
                             : "A change in <b>appearance</b> may improve your physical attraction";
    SocialMediaUtils::CreatePostableResultModal(fmt::format("{}.\n\n<i>{}</i>\n{}", news, advice, StatLine()), "sad",
                                                {SocialMediaTopic::ROMANCE, "Love", news, "sad"});
    Conclude("I wanted to have sex but " + news + "...");
}

// Tells of the evening first, so that its dialog and diary entry come before news of a baby. The
// chance is 5 with protection and 95 without, and even a lucky roll brings no baby when WhyNoBaby
// has a reason against it.
void SpendTheNight(const std::shared_ptr<Partner>& lover, bool isProtected) {
    SocialManager& social = *SocialManager::instance;
    social.SexResult(*lover);
    const bool isFateful = HandleWholeRoll(isProtected ? PROTECTED_BIRTH_CHANCE : UNPROTECTED_BIRTH_CHANCE);
    if (isFateful && WhyNoBaby(*lover).empty()) social.GiveBirthChild(isProtected, lover);
    // When a button of AskAboutProtection leads here, Sex has long returned, so this has to save
    // for itself.
    ShowAndSave();
}

void AskAboutProtection(const std::shared_ptr<Partner>& lover) {
    const std::string asking = IsPlayerFemale() ? "ask your partner " + lover->GetFirstName(true) + " to " : "";
    // When no baby is possible the question is still asked, but without the chances and the cost.
    const bool isFertile = WhyNoBaby(*lover).empty();
    // Builds a button whose action copies lover and isProtected. The copies are needed because the
    // button is pressed after this function has returned.
    const auto answer = [&](const char* text, bool isProtected, int birthChance) {
        return BasicModalButtonData{.text = text,
                                    .action = [=] { SpendTheNight(lover, isProtected); },
                                    .extraText = isFertile ? fmt::format("Baby: {}%", birthChance) : ""};
    };
    const ModalPtr question = Modals().CreatePriorityBasicModal(
        "PROTECC",
        "Looks like things are heating up! Would you like to " + asking + "use <b>PROTECC</b>?" +
            (isFertile ? "\n" + StatChangeFormat("Baby", CostOfABaby()) : ""),
        "protection", {answer("Yes", true, PROTECTED_BIRTH_CHANCE), answer("No", false, UNPROTECTED_BIRTH_CHANCE)});
    question->NeedsAnswer();
}

// A baby is of the family from its first moment, whatever becomes of the dialog that asks for its name.
void JoinFamily(const std::shared_ptr<Child>& child, const Partner& otherParent) {
    GameData& life = Life();
    // Comes before the achievement below, whose count includes the baby.
    life.children.push_back(child);
    life.babyBornThisYear = true;
    child->UpdateCost();
    // The last bed is the baby's.
    FindRoom(life, Relationship::CHILD, *child);
    // Only the player's current partner moves in; another parent stays where they are. The id is
    // compared because otherParent needn't be the same object as life.partner.
    if (life.partner && life.partner->id == otherParent.id) MoveIn(life, Relationship::PARTNER, otherParent);
    // This save happens while the naming dialog may still be open, so it holds the baby under the
    // name it was created with. Welcome saves again with the chosen one.
    SaveDataManager::instance->Save();
    AchievementManager::UpdateAchievement(AchievementUtils::CHILDREN, double(life.children.size()), false);
}

// Runs once the name is confirmed and expects the child to bear it already, since the texts read
// it from the child.
void Welcome(Child& child, const Partner& otherParent) {
    const std::string other = otherParent.GetFirstName(), name = child.GetFirstName(true);
    ChangeHappiness(BABY_HAPPINESS);
    ShowWithFace(child, child.GetFirstName(),
                 fmt::format("You and {} decided to name the baby {}.\n{}", other, name, StatLine()),
                 {{"Finish Naming"}});
    // By now JoinFamily has looked for a room, so needsHousing tells whether one was found. A
    // player may have no residence, hence the null check.
    if (const auto& home = Life().residenceData; home && home->needsHousing.contains(child.id))
        ShowHousingNeeds(Relationship::CHILD, child);
    Conclude(fmt::format("{} and I decided to name the baby {}!", other, name));
    SocialManager::instance->ShowChild(child);
    SaveDataManager::instance->Save();
}

}  // namespace

// Returns the reason against a baby, or an empty text when there is none, which callers test with
// empty(). The older of the two decides on age, and children who have moved out don't count as
// crowding.
std::string WhyNoBaby(const Partner& lover) {
    const GameData& life = Life();
    if (std::max(life.age, lover.age) >= SocialManager::infirtileAge) return "Too old";
    const bool isCrowded = std::ranges::count_if(life.children, &Child::LivesAtHome) >= SocialManager::maxChildren;
    return isCrowded ? "Too many children" : "";
}

std::string CostOfABaby() {
    // A plain Child that joins no family, made only to read the diet and the school plan that a
    // new child starts with.
    Child baby;
    const double food = baby.GetDiet().cost;
    // The lower figure is food alone, the higher adds schooling: a diet of 3000 and a plan of 5000
    // would read as 3000 to 8000 a year.
    return Lines({fmt::format("{} to {}/yr", MoneyFormat(food), MoneyFormat(food + baby.GetEduPlan().cost)),
                  Homes::FullHomeText()});
}

void SocialManager::HandlePartnerSexButton() {
    const PartnerPtr partner = Life().partner;
    if (!partner || !MayHaveSex(*partner)) return;
    if (partner->sexCount >= MOST_TIMES_A_YEAR) {
        Modals().CreateGenericRedModal(
            "Nope", partner->GetFirstName() + " says you've asked for sex <b>too many times</b> this year and refuses.",
            "sad");
        return;
    }
    // Counted before the outcome is known, so being turned down uses up one of the year's requests
    // and its energy too. Sex itself touches neither, so other callers of it aren't limited by
    // them.
    partner->sexCount++;
    HandleSocialEnergyForAction(SocialAction::SEX);
    Sex(partner);
}

void SocialManager::Sex(PartnerPtr sexPartner, bool wantsBaby) {
    // A caller that names nobody means the current partner. There may be none, so the pointer is
    // checked again before use.
    if (!sexPartner) sexPartner = Life().partner;
    if (!sexPartner || !MayHaveSex(*sexPartner)) return;
    // This switch skips the mood, the evening's story and the checks of WhyNoBaby, and goes
    // straight to the birth.
    if (alwaysBaby) return GiveBirthChild(false, sexPartner);

    // alwaysSex comes first, so with it on no roll is made.
    if (!alwaysSex && !RollMood(*sexPartner)) {
        BeRefused(*sexPartner);
    } else {
        if (sexPartner != Life().partner) AchievementManager::UpdateAchievement(AchievementUtils::HOOKUP, 1, true);
        // Two people of the same birth role can't conceive, so the evening is told without a
        // question. Otherwise wantsBaby skips the question and goes unprotected, at a chance of
        // 95.
        if (sexPartner->GetGender() == PlayerBirthRole()) SexResult(*sexPartner);
        else if (wantsBaby) SpendTheNight(sexPartner, false);
        else AskAboutProtection(sexPartner);
    }
    ShowAndSave();
}

void SocialManager::SexResult(const Partner& sexPartner) {
    // Checked here again because this method can be reached without going through Sex.
    if (!MayHaveSex(sexPartner)) return;
    const GameData& life = Life();
    const std::string name = sexPartner.GetFirstName(true);
    std::string inDialog =
        "You pushed " + name + " onto the bed. You turned off the lights and had a <i>sensual</i> evening.";
    std::string inDiary = "I had a <i>sensual</i> evening with " + name + ".";

    ChangeHappiness(NIGHT_HAPPINESS);
    // Guilt applies only if there is a partner and the evening was with somebody else. The karma
    // changes before the dialog is built, so its stat line can include the loss.
    if (life.HasPartner() && life.partner->id != sexPartner.id) {
        StatChange::ChangeStat(Stat::karma, BETRAYAL_KARMA);
        // {0} appears twice so that one sentence serves both texts: "your" for the dialog and "my"
        // for the diary.
        static constexpr char GUILT[] = "The guilt of betraying {0} partner {1} lingers on {0} mind.";
        inDialog += "\n\n" + fmt::format(GUILT, "your", life.partner->GetFirstName(true));
        inDiary += " " + fmt::format(GUILT, "my", life.partner->GetFirstName(true));
    }
    const std::string inPost =
        "I pushed " + name + " onto the bed, turned off the lights and had a <i>sensual</i> evening.";
    SocialMediaUtils::CreatePostableResultModal(inDialog + "\n" + StatLine(), "sex",
                                                {SocialMediaTopic::ROMANCE, "Mhmmmm!", inPost, "sex"});
    Conclude(inDiary);
}

void SocialManager::GiveBirthChild(bool usedProtec, const PartnerPtr& partner) {
    if (!partner || !MayHaveSex(*partner)) return;
    // Has to come before JoinFamily adds the baby, or the list would never be empty here.
    if (Life().children.empty()) FirebaseHelper::LogEvent("first_child");
    if (usedProtec) AchievementManager::UpdateAchievement(AchievementUtils::PROTECTION, 1, false);
    // The other parent is made from the partner, and the baby starts at age 0 with its gender left
    // to Create.
    const ChildPtr child = Child::Create(Gender::any, Parent::From(*partner), true, 0);
    child->SetLastName(DatabaseHelper::instance->GetFamilySurname(child->gender, Life().surrName, Life().country));
    child->country = Life().country;

    const auto news = [&](const char* thePlayerHas) {
        return fmt::format(
            "{}{} given birth to a <b>baby {}</b>!",
            usedProtec ? "The protection used was purchased off a sketchy website and was not very effective... " : "",
            IsPlayerFemale() ? thePlayerHas : partner->GetFirstName() + " has", BoyOrGirl(child->GetGender()));
    };
    EventsManager::AddEvent(news("I have"));
    // Opens the dialog and goes on without waiting. The callback holds its own pointers to child
    // and partner, as it runs after this method has returned.
    AskForBabysName(*child, news("You have"), [child, partner](const std::string& name) {
        child->SetFirstName(name);
        Welcome(*child, *partner);
    });
    // Called right after the dialog opens, not from its callback, so the baby has its place in the
    // family even if the game ends before it has a name.
    JoinFamily(child, *partner);
}

// The baby needs its avatar by now, because its picture is taken from avatarData without a check.
void SocialManager::AskForBabysName(const Child& baby, const std::string& news,
                                    std::function<void(const std::string&)> onNamed) {
    // There is no close button, so the way on is to confirm a name. The random button keeps a copy
    // of the gender, since baby is only a reference and may be gone when it is pressed.
    const auto naming = Modals().CreateSingleInputModal({
        .title = "Baby",
        .description = news + " Give " + baby.HimOrHer() + " a name.",
        .fieldLabel = "First Name",
        .iconPath = AvatarUtils::PictureOf(*baby.avatarData),
        .confirmBtnText = "Name the Baby",
        .onConfirm = std::move(onNamed),
        .onRandomize = [gender = baby.gender] { return DrawChildsName(gender); },
        .options = {.showClose = false},
    });
    // Starts with the name that the baby was created with, so the player can simply confirm it.
    naming->inputField = baby.GetFirstName();
    naming->errorText = "Every baby needs a name.";
}
