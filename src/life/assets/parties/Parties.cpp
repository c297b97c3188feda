/*
 * Plays a house party from the question to the outcome. ThrowParty turns down a house that is worn
 * out or too small, waits for the player's answer, and then rolls how many come and whether things
 * break. One of NobodyCame, GetOutOfHand and GoWell follows, which changes happiness, shows a
 * dialog and writes the conclusion; only GetOutOfHand costs money. Charisma helps twice: it lowers
 * the chance of an empty house and, above a threshold, raises the least number of guests. The
 * house's size sets the upper limit.
 */
#include "life/assets/parties/Parties.h"

#include "core/actions/MoneyChange.h"
#include "core/actions/Telling.h"
#include "core/texts/Figures.h"
#include "life/assets/HomeManager.h"
#include "life/assets/houses/HouseUtils.h"
#include "life/assets/money/Debt.h"
#include "progression/achievements/AchievementManager.h"
#include "ui/tabs/TabManager.h"

using namespace Telling;
using namespace ZtUtils;

namespace {

constexpr int SQFT_PER_GUEST = 100;
constexpr int BAD_LUCK_CHANCE = 5;
constexpr double EMPTY_HOUSE_CHANCE = 10, LESS_PER_CHARISMA = 0.1;
// Above this charisma, so many guests for each point of it are sure to come.
constexpr int POPULAR_CHARISMA = 60;
constexpr double SURE_GUESTS_PER_CHARISMA = 0.25;
constexpr IntRange NOBODY_CAME_HAPPINESS = {-14, -5}, DAMAGE_HAPPINESS = {-9, -5};
// Repairs cost between this share of the house's tax and the full tax: at a tax of 4,000, from
// 2,000 to 4,000.
constexpr double LEAST_REPAIR_OF_TAX = 0.5;
constexpr int FULL_HOUSE_HAPPINESS = 20;

// The switch disablePartyLimit lets a house go on past its limit.
bool IsWornOut(const House& house) { return house.AtPartyLimit() && !HomeManager::instance->disablePartyLimit; }

// The step is sudden: charisma 60 gives 0, while 61 gives 15 (61 * 0.25 = 15.25, cut down). The
// cap at maxPeople keeps the lower bound in RollAttendance from passing the upper one.
int SureGuests(int maxPeople) {
    const int charisma = Life().stats[Stat::charisma];
    return charisma > POPULAR_CHARISMA ? std::min(int(charisma * SURE_GUESTS_PER_CHARISMA), maxPeople) : 0;
}

int RollAttendance(int maxPeople) {
    // Charisma 40 leaves a chance of 10 - 4 = 6, and charisma 100 leaves none.
    if (HandleRoll(EMPTY_HOUSE_CHANCE - Life().stats[Stat::charisma] * LESS_PER_CHARISMA)) return 0;
    // With no sure guests this draw can give 0 as well, which ThrowParty treats as an empty house
    // too.
    return RandomRange(SureGuests(maxPeople), maxPeople);
}

// The last place stays empty, unless everybody is sure to come.
bool CanAnybodyCome(int maxPeople) { return std::max(SureGuests(maxPeople), maxPeople - 1) > 0; }

std::string People(int count) {
    return fmt::format("<b>{}</b> {}", NumbersWithCommas(count), count == 1 ? "person" : "people");
}

void NobodyCame() {
    ChangeHappiness(NOBODY_CAME_HAPPINESS);
    Modals().CreateGenericConfirmModal("Hello...?",
                                       "You hosted a party after days of setup. You waited for 2 hours but nobody "
                                       "showed up... Maybe you should become more <b>charismatic</b>.\n" +
                                           StatLine(),
                                       "boring");
    Conclude("I hosted a party but nobody showed up in the end... I should become more <b>charismatic</b>.");
}

void GetOutOfHand(const House& house, int guests) {
    // Drawn once and kept, so that the dialog and the conclusion tell the same story.
    const std::string story = ReplaceStrings("%bad_party_result%");
    // Rounded before it is charged, so the amount taken is the one that both texts name.
    const double repairs = Round(RandomRange(house.tax * LEAST_REPAIR_OF_TAX, house.tax));
    MoneyChange::ChangeMoney(-repairs);
    ChangeHappiness(DAMAGE_HAPPINESS);
    Modals().CreateGenericConfirmModal("This Is Fine",
                                       fmt::format("{} attended your party.\n\n{}\n\nRepairs will cost you: {}\n{}",
                                                   People(guests), story, MoneyRed(repairs), StatLine()),
                                       "broken_vase");
    Conclude(fmt::format("{} attended a party that I hosted. {}\n{}", People(guests), SecondToFirstPerson(story),
                         MoneyChangeFormat(-repairs)));
}

void GoWell(const House& house, int guests, int maxPeople) {
    const std::string story = ReplaceStrings("%party_result%");
    // Whole numbers, so the product has to come first: 13 guests of 30 give 20 * 13 / 30 = 8,
    // whereas 13 / 30 alone would be 0. A full house gives 20. maxPeople can't be 0 here, as
    // CanAnybodyCome has turned such a house away.
    ChangeHappiness(FULL_HOUSE_HAPPINESS * guests / maxPeople);
    Modals().CreateBasicModal("Wub Wub Wub",
                              fmt::format("{} attended your party.\n\n{}\n{}", People(guests), story, StatLine()),
                              "dance", {{"Great!"}});
    Conclude(fmt::format("I hosted a party in my {}. {} attended! {}", ToLower(house.type), People(guests),
                         SecondToFirstPerson(story)));
}

}  // namespace

Task<> Homes::ThrowParty(HousePtr house) {
    // Cut down to whole guests: 1,950 square feet hold 19.
    const int maxPeople = house->sqft / SQFT_PER_GUEST;
    const std::string yours = fmt::format("Your <b>{}</b>", ToLower(house->type));
    if (IsWornOut(*house)) {
        Modals().CreateBasicModal(
            "Not Like This", yours + " is not in any shape for another party. Wait until next year you party animal.",
            "sad", {{"Fine"}}, {.showClose = true});
        co_return;
    }
    // At 199 square feet maxPeople is 1 and that last place stays empty, so the party is refused,
    // unless charisma above 60 makes the one guest sure.
    if (!CanAnybodyCome(maxPeople)) {
        Modals().CreateGenericConfirmModal(
            "Size Matters",
            yours + " is too <b>small</b> to host parties. Upgrade your house to have the party of your dreams.",
            "sad");
        co_return;
    }
    // Names the full tax as the price, which is the top of the range that GetOutOfHand draws from.
    const ModalPtr question = Modals().CreateBasicModal(
        "House Party",
        fmt::format("Do you want to host a house party?\n\n{} can fit up to {}.\n{}{}{}", yours, People(maxPeople),
                    StatChangeFormat("If things break", "up to " + MoneyDisplayFormat(-house->tax)), MoneyAtHand(),
                    Debt::WarningLine(Life(), {.price = house->tax, .isWorstCase = true})),
        "party", {{"PARTY!"}, {"Never Mind"}});
    // The game can move on while the question is open, so the limit and the ownership are checked
    // again: the house may have been sold or have had its party meanwhile. The coroutine holds its
    // own HousePtr, so the house itself outlives the wait.
    if (!co_await question || IsWornOut(*house) || !HouseUtils::GetOwnedHouse(Life(), house->id)) co_return;

    // Counted before the roll, so a party to which nobody comes uses up the house as well.
    house->partyCount++;
    const int guests = RollAttendance(maxPeople);
    if (guests == 0) NobodyCame();
    else if (HandleWholeRoll(BAD_LUCK_CHANCE)) GetOutOfHand(*house, guests);
    else GoWell(*house, guests, maxPeople);
    // Reached after each of the three outcomes, so an empty party counts too.
    AchievementManager::UpdateAchievement(AchievementUtils::PARTY, 1, true);
    TabManager::instance->CloseAllPanels();
    ShowAndSave();
}
