// The course of a relationship: engaged, married, and parted.
#include "careers/music/groups/Groups.h"
#include "core/actions/MoneyChange.h"
#include "core/stats/PlayerStatusUtils.h"
#include "core/texts/Figures.h"
#include "life/assets/residence/ResidenceData.h"
#include "life/fame/socialmedia/Posts.h"
#include "life/people/SocialManager/Telling.h"
#include "life/people/children/Child.h"
#include "life/people/love/Partner.h"
#include "life/people/together/SocialEventModal.h"
#include "progression/achievements/AchievementManager.h"
#include "staticdata/DatabaseHelper.h"

using namespace SocialUtils;
using namespace Telling;
using namespace ZtUtils;
using enum Partner::Status;

namespace {

constexpr int ENGAGED_HAPPINESS = 10, REJECTED_HAPPINESS = -5;
constexpr const char* WEDDING_SIZES[] = {"Cheap", "Standard", "Extravagant"};
constexpr int WEDDING_HAPPINESS = 50;
constexpr IntRange GUEST_CLOSENESS = {5, 9};
constexpr int FORGETTING_HAPPINESS = -30, LEFT_HAPPINESS = -10;

struct Parting {
    const char *title, *verb, *pastVerb, *decision = "end things";
};
constexpr Parting FORGETTING = {"Forget", "move on from", "moved on from", "let go"},
                  DIVORCE = {"Divorce", "divorce", "divorced"},
                  BREAK_UP = {"Break Up", "break up with", "broke up with"};

// Null unless there is a partner whom the player could still marry.
std::shared_ptr<Partner> Intended() {
    // An engaged partner still passes; one already married doesn't, nor does anyone while the
    // player is a minor. Propose, Wedding and HoldWedding each ask again, since things can change
    // between them.
    const auto& partner = Life().partner;
    return partner && SocialManager::MayMarry(*partner) && partner->relationshipStatus != MARRIED ? partner : nullptr;
}

std::vector<std::shared_ptr<Person>> WhoMayCome() {
    return GetSocialEntitiesDataList(ADULT_AGE, true, true, true, false, true);
}

// Returns the lines that tell of it, each after a line break.
std::string SpendEnergy(SocialAction action) { return "\n" + HandleSocialEnergyForAction(action).Lines(); }

void PopTheQuestion(Partner& partner) {
    const int draw = RandomRange(0, 100);
    // The energy is dealt with before the outcome is known, so a refusal takes it as well.
    const std::string name = partner.GetFirstName(), energyLines = SpendEnergy(SocialAction::PROPOSE);
    // The plain average of the two: satisfaction 80 and charisma 60 give 70, and the proposal
    // succeeds on a draw below that.
    const double chance = (partner.satisfaction + Life().stats.at(Stat::charisma)) / 2.0;

    // The minimum satisfaction holds whatever the charisma, so charm alone can't win over an
    // unhappy partner.
    if (partner.satisfaction >= PARTNER_PROPOSAL_REQ && chance > draw) {
        partner.isEngaged = true;
        // Propose looks at this status, not at isEngaged, when it chooses between asking and
        // holding the wedding, so the two are set together.
        partner.relationshipStatus = ENGAGED;
        ChangeHappiness(ENGAGED_HAPPINESS);
        SocialMediaUtils::CreatePostableResultModal(
            name + " has <b>accepted</b> your marriage proposal! You're now <b>engaged</b>!", "engagement_ring",
            {SocialMediaTopic::CELEBRATION, "Engaged", name + " has accepted my marriage proposal! I am now engaged!",
             "engagement_ring"});
        Conclude("My marriage proposal was <b>accepted</b>! I am now <b>engaged</b> to " + name + "." + energyLines);
        return;
    }
    ChangeHappiness(REJECTED_HAPPINESS);
    // ChangeCloseness is called inside the argument list, so building this text is also what
    // changes the partner's satisfaction. Building it a second time would change it twice.
    Modals().CreateGenericRedModal(
        "Rejected!",
        fmt::format("You were <b>rejected</b>.\n{} does not want to get married yet.\n\n<i>Half of the answer is "
                    "their satisfaction, and half your <b>charisma</b></i>\n{}\n{}",
                    name, StatLine(),
                    SocialManager::SatisfactionChangeString(partner.ChangeCloseness(PROPOSAL_REJECTED_SATISFACTION))),
        "sad");
    Conclude("My marriage proposal was <b>rejected</b>! " + name + " did not want to get married yet." + energyLines);
}

}  // namespace

// Null leaves the player single. Someone whom MayDate forbids is refused with false before
// anything has changed, so the present partner stays.
bool SocialManager::SetPartner(PartnerPtr partner) {
    if (partner && !MayDate(*partner)) return false;
    GameData& life = Life();
    // The field is emptied first, so PartWith already sees a life without a partner, while the
    // local pointer keeps the former one alive for the steps below.
    const PartnerPtr former = std::exchange(life.partner, nullptr);
    if (former) PartWith(life, *former);
    life.partner = std::move(partner);
    if (life.partner) MusicianUtils::HandleGroupMemberBecamePartner(life.partner->id);
    if (former) MusicianUtils::HandleGroupMemberCutTies(*former);
    // Nobody shares the player: who is followed by another has found out and left.
    if (former && !former->isDead && life.partner)
        AchievementManager::UpdateAchievement(AchievementUtils::BREAKUP, 1, true);
    // Belongs to the relationship that has just ended, so anyone who wants to mention its length
    // has to read it before calling, as LeavePartner does.
    life.yearsWithPartner = 0;
    hasShownNotSatisfied = false;
    UpdateTab();
    return true;
}

bool SocialManager::MayMarry(const Partner& partner) { return MayDate(partner) && !Life().IsMinor(); }

void SocialManager::Propose() {
    const PartnerPtr partner = Intended();
    if (!partner) return;
    // Refused before any energy is used or satisfaction lost, and an engaged partner stays
    // engaged.
    if (PlayerStatusUtils::IsHomeless()) {
        // Shared by the modal and the diary, which differ only in the verb: "does not want" now,
        // "did not want" in the diary.
        static constexpr char NEWS[] = "{} {} not want to get married to someone <b>homeless</b>.";
        const std::string name = partner->GetFirstName();
        Modals().CreateGenericRedModal("Rejected!", "You were <b>rejected</b>.\n" + fmt::format(NEWS, name, "does"),
                                       "sad");
        EventsManager::AddEvent("My marriage proposal was <b>rejected</b>! " + fmt::format(NEWS, name, "did"));
        return;
    }
    // An engaged partner has already said yes, so the same action leads on to the wedding.
    if (partner->relationshipStatus == ENGAGED) Wedding();
    else PopTheQuestion(*partner);
    ShowAndSave();
}

void SocialManager::Wedding() {
    const PartnerPtr partner = Intended();
    if (!partner) return;
    if (PlayerStatusUtils::IsHomeless()) {
        Modals().CreateGenericRedModal("Homeless",
                                       "The wedding has been put on hold! " + partner->GetFirstName() +
                                           " does not want to get married to someone <b>homeless</b>!",
                                       "homeless");
        return;
    }

    std::vector<int> prices;
    std::vector<ui::Option> options;
    for (const char* size : WEDDING_SIZES) {
        // The count of prices so far doubles as the row number, so WEDDING_SIZES has to list its
        // names in the order of the database rows: Cheap is row 0, Extravagant row 2.
        const ::Wedding& row = DatabaseHelper::instance->GetWeddings().at(prices.size());
        // Drawn once and kept, so the player is charged the very price the dropdown showed.
        prices.push_back(RandomRange(row.min_cost, row.max_cost));
        options.push_back({fmt::format("{} - {}", size, MoneyDisplayFormatWithCheck(Life().money, prices.back()))});
    }
    CreateSocialEventModal({
        .title = "Wedding",
        .description = fmt::format("Which wedding, and which guests?\n\n<i>A dearer one makes nobody happier. Guests: "
                                   "parents, close friends and close siblings ({}+).</i>",
                                   ADULT_AGE),
        .iconPath = "wedding",
        .emptyText = "No Available Invites",
        .inviteList = WhoMayCome(),
        .onConfirm =
            [this, partner, prices](const std::vector<PersonPtr>& guests, int choice) {
                // The choice indexes prices and wedding rows alike. If the partner was lost or
                // replaced while the guest list was open, confirming it does nothing.
                if (Life().partner == partner) HoldWedding(guests, choice, prices.at(choice));
            },
        .dropdownOptions = options,
    });
}

void SocialManager::HoldWedding(const std::vector<PersonPtr>& guests, int choice, int cost) {
    const PartnerPtr partner = Intended();
    if (!partner) return;
    const std::string name = partner->GetFirstName(true);
    const std::string title =
        Bold(ToTitleCase(DatabaseHelper::instance->GetWeddings().at(choice).description) + " wedding");
    // Tested ahead of every change below, so a player who can't pay keeps both the energy and the
    // engagement. A balance equal to the cost is enough.
    if (Life().money < cost) {
        Modals().CreateGenericConfirmModal(
            "Broke!",
            fmt::format("You do not have the {} needed to organize the {} for you and {}.", MoneyFormat(cost), title,
                        name),
            "broke");
        return;
    }

    // A single draw from 5 to 9 serves all the guests, and those who have died are filtered out
    // first.
    const std::string guestLine = OnNewLine(ChangeClosenessAndGetChangeString(
        GetAliveFromNPCList(guests), RandomRangeInclusive(GUEST_CLOSENESS), "Invited Guests' Closeness"));
    // With no guests, the list of possible ones is fetched again to tell a player who had nobody
    // from one who chose nobody.
    const std::string party =
        !guests.empty() ? fmt::format("You and {} invited your closest friends and family to the {}!", name, title)
        : WhoMayCome().empty() ? fmt::format("You and {} had nobody to invite to the {}.", name, title)
                               : fmt::format("You and {} decided not to invite anyone to the {}!", name, title);
    // Resolved once and kept, so the modal and the diary tell the same memory; the diary turns it
    // into the first person.
    const std::string memory =
        ReplaceStrings(guests.empty() ? "%wedding_result_no_invite%" : "%wedding_result_invited%");
    const std::string energyLines = SpendEnergy(SocialAction::WEDDING);
    partner->isMarried = partner->isBFF = true;
    // From here on Intended returns null for this partner, so a second wedding can't follow.
    partner->relationshipStatus = MARRIED;
    MoveIn(Life(), Relationship::PARTNER, *partner);
    MoneyChange::ChangeMoney(-cost);
    // Happiness and money change before the modal is built, because its StatLine reports the
    // change.
    ChangeHappiness(WEDDING_HAPPINESS);

    SocialMediaUtils::CreatePostableResultModal(
        fmt::format("{}\n\n{}{}\n\nYou are now officially <b>married</b> to each other!\n\nThe wedding cost {}.\n{}{}",
                    party, memory, guestLine, MoneyDisplayNoSign(-cost), StatLine(), energyLines),
        "wedding",
        {SocialMediaTopic::CELEBRATION, "Wedding!",
         "After my wedding ceremony I am now officially married to " + name + "!", "wedding"});
    Conclude(fmt::format("After the {}, I am now officially <b>married</b> to {}! {}\n{}{}", title, name,
                         SecondToFirstPerson(memory), MoneyChangeFormat(-cost), guestLine));
    AchievementManager::UpdateAchievement(AchievementUtils::WEDDING, 1, true);
    ShowAndSave();
}

Task<> SocialManager::LeavePartner() {
    // Holding the pointer keeps the partner alive through the question and gives something to
    // compare with afterwards.
    const PartnerPtr partner = Life().partner;
    if (!partner) co_return;
    // Death is tested first, so a husband or wife who has died is moved on from, not divorced.
    const Parting& parting = partner->isDead ? FORGETTING : partner->relationshipStatus == MARRIED ? DIVORCE : BREAK_UP;
    // Taken now because SetPartner sets the years back to 0, and the diary line still needs them.
    const std::string name = partner->GetFirstName(true), years = YearsSpent(Life().yearsWithPartner);

    const ModalAnswer isSure = co_await Modals().CreatePriorityBasicModal(
        parting.title,
        fmt::format("Are you sure you want to {} {} after {}?{}{}", parting.verb, name, years, LostWith(*partner),
                    partner->isDead ? OnNewLine(ChangeLine("Happiness", FORGETTING_HAPPINESS)) : ""),
        "no_love", {{"Yes", {}, ButtonThemeType::RED_BUTTON}, {"No"}});
    // Besides a No, this stops a Yes that comes after the partner has changed, since the question
    // was about someone else.
    if (!isSure || Life().partner != partner) co_return;

    // Only forgetting the dead costs happiness here, the same 30 that the question announced.
    if (partner->isDead) ChangeHappiness(FORGETTING_HAPPINESS);
    HidePersonDetails();
    Conclude(fmt::format("I {} {} after {} of being together.", parting.pastVerb, name, years));
    Modals().CreateGenericConfirmModal("End of the Line",
                                       fmt::format("With mixed emotions, you've decided to {}.\n\nYou {} {}.",
                                                   parting.decision, parting.pastVerb, name),
                                       "no_love");
    // With nobody new to follow, SetPartner doesn't count a breakup, so parting by the player's
    // own choice adds none to the achievement.
    SetPartner(nullptr);
    ShowAndSave();
}

void SocialManager::UnsatisfiedBreakup() {
    if (!Life().partner) return;
    const std::string name = Life().partner->GetFirstName(true);
    // Counts the children at home once and words them for two readers: one child gives " and your
    // child" in the modal and " and our child" in the diary, two or more give "children", and none
    // adds nothing.
    const auto andChildren = [count = std::ranges::count_if(Life().children, &Child::LivesAtHome)](const char* whose) {
        return count == 0 ? "" : fmt::format(" and {} {}", whose, count == 1 ? "child" : "children");
    };
    // Changed before the modal is built, so that its StatLine can report it.
    ChangeHappiness(LEFT_HAPPINESS);
    Modals().CreateBasicModal("Left You",
                              fmt::format("Your partner {} was <b>unsatisfied</b> and left you{}.\n{}", name,
                                          andChildren("your"), StatLine()),
                              "no_love", {{OKAY}});
    Conclude(fmt::format("{} was <b>unsatisfied</b> with our relationship and left me{}.", name, andChildren("our")));
    SetPartner(nullptr);
    // Being left counts as a breakup, but SetPartner was given no successor and so didn't count
    // it.
    AchievementManager::UpdateAchievement(AchievementUtils::BREAKUP, 1, true);
}
