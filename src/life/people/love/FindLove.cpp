// Zedevu, the dating app, and before 18 the yearbook: who is on its cards, and what comes of a match.
#include "core/stats/PlayerStatusUtils.h"
#include "core/texts/DistinctDraws.h"
#include "core/texts/Figures.h"
#include "life/fame/FameUtils.h"
#include "life/people/SocialManager/Telling.h"
#include "life/people/love/FindLoveScript.h"
#include "life/people/love/Partner.h"
#include "progression/achievements/AchievementManager.h"
#include "save/SaveDataManager.h"
#include "staticdata/DatabaseHelper.h"
#include "util/GenderUtils.h"

using namespace SocialUtils;
using namespace Telling;
using namespace ZtUtils;

namespace {

constexpr double MATCH_RATE_BASE = 40, MATCH_RATE_PER_APPEARANCE = 0.8;
// The oldest candidate is about this many years from the player, either way.
constexpr int AGE_SPREAD = 5;
constexpr IntRange NEW_LOVE_HAPPINESS = {15, 19}, MOVING_ON_HAPPINESS = {5, 9};
constexpr IntRange CHEATING_KARMA = {-20, -11}, CHEATING_HAPPINESS = {-10, -6};
// A percentage, both rolled in HookUpWith and printed on its Yes button, so the stated risk is the
// real one.
constexpr int FOUND_OUT_CHANCE = 30;

// Gives the limits for a whole set of candidates. A minor gets exactly their own age. With
// ADULT_AGE at 18, a player of 30 gets a minimum of 18 and a maximum drawn from 25 to about 35;
// for a player of 20 that draw starts at 18, not 15.
IntRange DrawCandidateAges(int age) {
    if (age < ADULT_AGE) return {age, age};
    return {ADULT_AGE, RandomRange(std::max(ADULT_AGE, age - AGE_SPREAD), age + AGE_SPREAD)};
}

void BeginRelationship(const std::shared_ptr<Partner>& partner, const std::string& toPlayer,
                       const std::string& inDiary) {
    // StatLine is read here, so callers have to change happiness and karma before they call.
    ShowWithFace(*partner, "Relationship", toPlayer + "\n" + StatLine(), {{"Ok"}});
    Conclude(inDiary);
    // Parts with any former partner too, so callers needn't clear the old one first.
    SocialManager::instance->SetPartner(partner);
    // The stack may already be closed, in which case there is nothing to do.
    if (const auto cards = Modals().Find<FindLoveScript>()) cards->Close();
    // Comes last so that the save holds the new partner and the diary line.
    SaveDataManager::instance->Save();
}

void AskToStopMourning(Partner& late, const std::shared_ptr<Partner>& candidate) {
    const std::string before = late.GetFirstName(true), next = candidate->GetFirstName(true);
    // Runs when the button is pressed, after this function has returned, so it copies the names
    // and the candidate's pointer and makes no use of the reference to the late partner.
    const auto moveOn = [=] {
        ChangeHappiness(MOVING_ON_HAPPINESS);
        BeginRelationship(
            candidate,
            fmt::format("You decided to stop mourning the death of {} and officially started dating {}!", before, next),
            fmt::format("I decided to stop mourning the death of {} and started dating {}!", before, next));
    };
    ShowWithFace(late, "In a Relationship",
                 fmt::format("You're still mourning the death of your previous partner {}... Move on and start dating "
                             "{}?",
                             before, next),
                 {{"Date", moveOn}, {"Mourn"}});
}

// Nothing changes until Yes is pressed; No has no action. The breakup itself is left to
// SetPartner, which counts it for the achievement because a living partner is being replaced.
void AskToCheat(Partner& current, const std::shared_ptr<Partner>& candidate) {
    const std::string before = current.GetFirstName(true), next = candidate->GetFirstName(true);
    const auto cheat = [=] {
        // Drawn from -20 to -11, both ends included.
        StatChange::ChangeStat(Stat::karma, RandomRangeInclusive(CHEATING_KARMA));
        ChangeHappiness(CHEATING_HAPPINESS);
        BeginRelationship(
            candidate,
            fmt::format("{} found out about your new relationship and broke up with you. You officially "
                        "started dating {}!",
                        before, next),
            fmt::format("{} found out about my relationship and broke up with me... I started dating {}...", before,
                        next));
    };
    // The ranges are negative, so min is the heaviest loss: the question warns of up to -20 karma
    // and -10 happiness.
    ShowWithFace(current, "In a Relationship",
                 Lines({fmt::format("Start dating {}? {} will leave you.{}", next, before, LostWith(current)),
                        StatChangeFormat("Karma", StringRed(fmt::format("up to {}", CHEATING_KARMA.min))),
                        StatChangeFormat("Happiness", StringRed(fmt::format("up to {}", CHEATING_HAPPINESS.min)))}),
                 {{"Yes", cheat, ButtonThemeType::RED_BUTTON}, {"No"}});
}

}  // namespace

void SocialManager::FindLove() {
    if (Life().age < MIN_DATING_AGE) return;
    // Age is tested before this, so a player too young to date gets no message, while a homeless
    // one is told why.
    if (PlayerStatusUtils::IsHomeless()) {
        Modals().CreateGenericRedModal(
            "No Access",
            ReplaceStrings(
                "You try to access the public wifi at the nearest %fast_foodplace%, but the dating app Zedevu "
                "appears to be <b>blocked</b>!\n\n<i>Lose your <b>homeless</b> status to regain access</i>"),
            "no_love");
        return;
    }
    std::vector<PartnerPtr> candidates = GeneratePartnerList();
    auto cards = Modals().Find<FindLoveScript>();
    // Opened only if no stack is up. Otherwise the cards already on screen are refilled with the
    // new candidates.
    if (!cards) cards = Modals().Open<FindLoveScript>(Turn::AT_ONCE);
    cards->GenerateCardData(std::move(candidates));
}

std::vector<SocialManager::PartnerPtr> SocialManager::GeneratePartnerList() {
    if (Life().age < MIN_DATING_AGE) return {};
    const IntRange ages = DrawCandidateAges(Life().age);
    std::vector<PartnerPtr> candidates;
    DistinctDraws names, jokes;
    while (candidates.size() < maxPartners) {
        PartnerPtr candidate;
        // The lambda returns just the name and leaves the partner in candidate, so if Next has to
        // draw again, the partner kept is the one from the last draw.
        names.Next([&] {
            candidate = GeneratePartner(ages.min, ages.max);
            return candidate->GetFirstName();
        });
        candidate->zedevuDesc = jokes.Next([] { return DatabaseHelper::instance->GetZedevuDesc(); });
        candidates.push_back(candidate);
    }
    return candidates;
}

// The player's preference sets the gender. The country is drawn at random, and the ages are the
// caller's to keep within bounds.
SocialManager::PartnerPtr SocialManager::GeneratePartner(int minAge, int maxAge) {
    const PartnerPtr partner = Partner::Create(GenderUtils::GenderFromInt(Life().genderPref),
                                               DatabaseHelper::instance->GetRandomCountry(), minAge, maxAge);
    partner->GenerateZedevuInfo();
    return partner;
}

double SocialManager::GetMatchChance(const Partner& match) const {
    // Stands ahead of the override and the fame perk, so neither can make a match that MayDate
    // forbids.
    if (!MayDate(match)) return 0;
    if (alwaysMatch || FameUtils::IsPerkActive(FamePerk::FAME_ZEDEVU_ENCOUNTERS)) return 100;
    // Equal looks give 40 percent, and each point of difference moves that by 0.8: 70 against 50
    // gives 56. The result isn't clamped here: 20 against 80 gives -8, and 90 against 10 gives
    // 104.
    const int prettierBy = Life().stats.at(Stat::appearance) - match.GetStat(Stat::appearance);
    return MATCH_RATE_BASE + MATCH_RATE_PER_APPEARANCE * prettierBy;
}

bool SocialManager::CheckIfMatch(const Partner& match) const { return HandleRoll(GetMatchChance(match)); }

void SocialManager::LikeCandidate(const PartnerPtr& candidate) {
    // A miss is silent; the player just sees the next card.
    if (!CheckIfMatch(*candidate)) return;
    // The card stack has already let go of the candidate, so the pointers copied into the actions
    // carry them on. The Hookup label is empty when MayHaveSex fails, and HookUpWith tests the
    // same condition again.
    ShowWithFace(
        *candidate, "It's a Match!",
        "You and " + candidate->GetFirstName() + " have liked each other! Do you want to date?",
        {{.text = "Date", .action = [this, candidate] { DateCandidate(candidate); }, .extraText = KeepText(*candidate)},
         {MayHaveSex(*candidate) ? "Hookup" : "", [this, candidate] { HookUpWith(candidate); }},
         {"Ignore"}});
}

void SocialManager::DateCandidate(const PartnerPtr& candidate) {
    if (!MayDate(*candidate)) return;
    // Any partner, even a dead one, means a question first, and happiness then depends on the
    // answer. Only a player without one goes straight on to the lines below.
    if (const PartnerPtr current = Life().partner)
        return current->isDead ? AskToStopMourning(*current, candidate) : AskToCheat(*current, candidate);

    ChangeHappiness(NEW_LOVE_HAPPINESS);
    BeginRelationship(candidate, "You and " + candidate->GetFirstName() + " are now dating!",
                      "I'm now in a relationship with " + candidate->GetFirstName() + ".");
}

void SocialManager::HookUpWith(const PartnerPtr& candidate) {
    if (!MayHaveSex(*candidate)) return;
    if (!Life().HasPartner()) return Sex(candidate);

    // Copied as text because the lambda still needs the name in its later messages.
    const std::string name = Life().partner->GetFirstName();
    const auto cheat = [=, this] {
        Sex(candidate);
        // The hookup has happened by now either way; the roll only decides whether the partner
        // learns of it, 30 times in 100.
        if (!HandleWholeRoll(FOUND_OUT_CHANCE)) return;
        Modals().CreateBasicModal("Breakup",
                                  name + " has found out about your dating app “escapades” and breaks up with you!",
                                  "cross_heart", {{"Ok"}});
        EventsManager::AddEvent(name + " found out about my dating app “escapades” and broke up with me!");
        SetPartner(nullptr);
        // SetPartner counts a breakup only when someone new takes the place. Here the place is
        // left empty, so it has to be counted separately.
        AchievementManager::UpdateAchievement(AchievementUtils::BREAKUP, 1, true);
        SaveDataManager::instance->Save();
    };
    Modals().CreateBasicModal(
        "In a Relationship",
        fmt::format("Hook up with {}? If <b>{}</b> finds out, it's over.{}", candidate->GetFirstName(true), name,
                    LostWith(*Life().partner)),
        "romance", {{.text = "Yes", .action = cheat, .extraText = fmt::format("{}% risk", FOUND_OUT_CHANCE)}, {"No"}});
}
