// A night at a club, alone or in company. Everybody there is an adult.
#include "core/actions/MoneyChange.h"
#include "core/actions/Telling.h"
#include "core/stats/PlayerStatusUtils.h"
#include "core/texts/Figures.h"
#include "life/activities/misc/MiscManager.h"
#include "life/assets/money/Debt.h"
#include "life/fame/FameUtils.h"
#include "life/people/SocialManager.h"
#include "life/people/together/SocialEventModal.h"
#include "progression/achievements/AchievementManager.h"
#include "ui/images/GeneralImgHelper.h"

using namespace SocialUtils;
using namespace Telling;
using namespace ZtUtils;

namespace {

using People = SocialEventModalData::People;

// The two kinds of night differ only in these values, so the code that plays one out needs no
// branches for them.
struct Night {
    IntRange drinks, happiness;
    const char *company, *goodLine, *badLine;
};
// Going alone costs 20 to 4,999 with a mood of -10 to 9. Company widens both ranges, so it can end
// much better or much worse.
constexpr Night ALONE = {{20, 4'999}, {-10, 9}, "alone", "%club_alone_pos%", "%club_alone_neg%"};
constexpr Night TOGETHER = {
    {2'000, 99'999}, {-15, 24}, "with your friends", "%club_with_friends_pos%", "%club_with_friends_neg%"};
constexpr IntRange CLOSENESS = {2, 5};

bool DrinksAreFree() { return FameUtils::IsPerkActive(FamePerk::FREE_CLUB); }
int EnergyCost() { return socialActionsDict.at(SocialAction::CLUBBING).energyCost; }

// Says why not.
bool MayGoClubbing() {
    // The first reason that applies is the only one told. Having exactly 0 money is no obstacle,
    // and free drinks lift the debt rule, but not the others. Energy comes last, and
    // CheckSocialEnergy() gives the answer there.
    if (PlayerStatusUtils::IsHomeless())
        Modals().CreateGenericConfirmModal(
            "Bounced",
            "As you approach the vibrant club entrance, the bouncer's stern gaze meets yours, he tells you, 'No entry "
            "tonight. Establishment rules.'\n\n<i>Lose your homeless status to enter the club</i>",
            GeneralImgHelper::GetPath(GeneralIcon::STOP_HAND));
    else if (Life().IsMinor())
        Modals().CreateGenericConfirmModal(
            "Underage", fmt::format("You're not old enough for the club yet! Try again at <b>Age {}</b>", ADULT_AGE),
            "sad");
    else if (Life().money < 0 && !DrinksAreFree())
        Modals().CreateGenericConfirmModal("Broke!", "You can't afford to go clubbing when you're in <b>debt</b>!",
                                           "broke");
    else return CheckSocialEnergy(EnergyCost());
    return false;
}

// No guests means a night alone; the question and the night itself both choose through here.
const Night& NightWith(const People& guests) { return guests.empty() ? ALONE : TOGETHER; }

// The bill comes in the morning, whatever one has, so its size is told beforehand.
std::string Question(const People& guests) {
    const auto drinks = [](const Night& night) {
        return DrinksAreFree() ? "Free" : PriceTag(night.drinks.min) + " to " + PriceTag(night.drinks.max);
    };
    const std::string happiness = fmt::format("{} to +{} alone, {} to +{} together", ALONE.happiness.min,
                                              ALONE.happiness.max, TOGETHER.happiness.min, TOGETHER.happiness.max);
    // Debt is judged by the dearest night for the present choice: 4,999 with nobody invited and
    // 99,999 with company. With free drinks there is nothing to warn of.
    return fmt::format(
        "Do you want to go clubbing alone or with friends?\n{}\n{}\n{}\n{}{}{}",
        StatChangeFormat("Drinks alone", drinks(ALONE)), StatChangeFormat("Drinks together", drinks(TOGETHER)),
        StatChangeFormat("Mood", happiness), GetSocialEnergyChangeString(EnergyCost()), MoneyAtHand(),
        DrinksAreFree()
            ? ""
            : Debt::WarningLine(Life(), {.price = double(NightWith(guests).drinks.max), .isWorstCase = true}));
}

// Expects MayGoClubbing() to have passed just before. Energy is spent first, and its lines are
// kept to close the message at the end.
void SpendTheNight(const People& guests) {
    const std::string energyLines = HandleSocialEnergyForAction(SocialAction::CLUBBING).Lines();
    const Night& night = NightWith(guests);
    // The name opens the anecdote, so it carries its own trailing space. The empty check also
    // keeps the random pick away from an empty list.
    const std::string who = guests.empty() ? "" : GetRandomFromList(guests)->GetFirstName(true) + " ";
    const int spent = DrinksAreFree() ? 0 : RandomRangeInclusive(night.drinks);
    const int mood = RandomRangeInclusive(night.happiness);
    // A mood of 0 counts as 1, so that a night out never leaves happiness without a change. The
    // anecdote agrees, since it is a bad one only below 0.
    ChangeHappiness(mood == 0 ? 1 : mood);
    MoneyChange::ChangeMoney(-spent);
    Life().clubbingCount++;

    const std::string anecdote = ReplaceStrings(mood < 0 ? night.badLine : night.goodLine);
    // Searches the text after its placeholders are filled in, because the line as stored is only a
    // placeholder.
    if (Contains(anecdote, "drugs")) {
        EventsManager::instance->ShowRainbowBackground();
        AchievementManager::UpdateAchievement(AchievementUtils::DRUGS, 1, true);
    }
    // Nothing spent can only mean the fame perk, as the cheapest paid night costs 20. Closeness
    // changes while this text is being built, so it must be built exactly once.
    const std::string story = fmt::format(
        "You went clubbing at {} {}! You ended up spending {}\n\n{}{}{}", ReplaceStrings("%club_name%"), night.company,
        spent == 0 ? "nothing on drinks... <i>cuz you're famous!</i>" : MoneyDisplayNoSign(-spent) + " on drinks!", who,
        anecdote,
        OnNewLine(
            ChangeClosenessAndGetChangeString(guests, RandomRangeInclusive(CLOSENESS), "Invited Guests' Closeness")));

    Modals().CreateGenericConfirmModal("Clubbing", story + "\n" + AppendNewLineIfNotEmpty(StatLine()) + energyLines,
                                       "clubbing");
    // The diary gets the story alone, turned into the first person, without the stat and energy
    // lines of the modal.
    Conclude(SecondToFirstPerson(story));
    AchievementManager::UpdateAchievement(AchievementUtils::CLUBBING, 1, true);
    SocialManager::instance->RollFriendEncounter(FriendEncounterType::CLUB);
    ShowAndSave();
}

}  // namespace

void MiscManager::GoClubbing() {
    if (!MayGoClubbing()) return;
    CreateSocialEventModal({.title = "Clubbing",
                            .iconPath = "party",
                            .emptyText = "No Available Friends",
                            .inviteList = GetSocialEntitiesDataList(ADULT_AGE, false, true, true, true, false),
                            .onConfirm =
                                [](const People& guests, int) {
                                    // Checked again, because money, energy or status may have
                                    // changed while the invitation was open.
                                    if (MayGoClubbing()) SpendTheNight(guests);
                                },
                            .isForAdults = true,
                            .describe = Question});
}
