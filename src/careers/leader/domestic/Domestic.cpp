/*
 * Carries out the leader's actions at home: buying population, soldiers or good will, and taking a
 * yearly share of the treasury. The three purchases run alike: refuse if pointless, ask for an
 * amount with the slider, compute the result, tell and log it, apply it and call FinishAction. The
 * same Calc helpers serve the slider's preview and the final result, so both agree as long as the
 * nation has not changed in between. They read the nation as it is now, so results must be
 * computed before the treasury or population is altered.
 */
#include "careers/leader/domestic/Domestic.h"

#include "careers/leader/LeaderHelper.h"
#include "careers/leader/domestic/CountrySliderModal.h"
#include "careers/leader/nations/CountryStatChangeObj.h"
#include "careers/leader/office/Office.h"
#include "core/actions/MoneyChange.h"
#include "core/actions/Telling.h"
#include "meta/lifepoints/LpUtils.h"

using namespace LeaderHelper;
using namespace ZtUtils;
using Telling::Modals;

namespace Domestic {
namespace {

// The taxes of this rate buy the largest stimulus there is.
constexpr double MOST_STIMULATED_SHARE = 0.03, FULL_STIMULUS_TAX_PCT = 0.4;
// Units that are wanted at once cost that many times as much.
constexpr double CALL_TO_ARMS_MARKUP = 3;
// With the spread, success moves happiness by 4.8 to 11.2 before rounding, and failure by -3 to
// -7.
constexpr double APPEASED_HAPPINESS = 8, UNIMPRESSED_HAPPINESS = -5, APPEASE_SPREAD_PCT = 40;
// Half of the treasury adds as much again.
constexpr double APPEASE_BASE_CHANCE = 40;
// A fraction, not a percentage: 0.005 is 0.5%, and the question in WithdrawTreasury multiplies it
// by 100 to show it.
constexpr double LEADER_WITHDRAW_MAX = 0.005;

// Also passed to the slider as ownValue, so the stock can be read afresh when the player answers.
double Treasury() { return Nation().treasury; }

// True when the player was told that there is no money for it.
bool RefuseEmptyCoffers(const char* purpose) {
    // A treasury in debt is refused like an empty one.
    if (Treasury() > 0) return false;
    Tell("Empty Coffers",
         fmt::format("{} treasury <b>does not have enough funds</b> to {}", AppendPossessiveForName(NationName()),
                     purpose),
         "broke");
    return true;
}

// The smaller of 3% of the people and the room left on the land. With 1,000,000 people and room
// for 1,020,000, it is 20,000 and not 30,000. The result may be fractional.
double CalcMostBabies() {
    const PlayerCountry& nation = Nation();
    return std::min(nation.population * MOST_STIMULATED_SHARE, nation.landData.GetMaxPopulation() - nation.population);
}

// Divides by the full 3%, not by CalcMostBabies, so scarce land lowers how many can be bought
// without raising the price of each. If the full taxes bring 3,000,000 and there are 1,000,000
// people, one costs 100.
double CalcCostOfBaby() {
    const PlayerCountry& nation = Nation();
    return nation.CalcBaseTaxTreasuryGain(FULL_STIMULUS_TAX_PCT) / (nation.population * MOST_STIMULATED_SHARE);
}

// A part-paid baby counts as whole: at 100 each, 250 buys 3. The cap is applied after the ceiling
// and can bring a fraction back, which is why IncreasePopulation rounds up once more.
double CalcBabies(double stimulus) { return std::min(CalcMostBabies(), std::ceil(stimulus / CalcCostOfBaby())); }

double CalcRecruitPrice() { return Nation().CalcMilitaryCostPerUnit() * CALL_TO_ARMS_MARKUP; }

// Rounded up, so any amount above zero brings at least one unit. There is no upper limit but the
// treasury.
double CalcRecruits(double stimulus) { return std::ceil(stimulus / CalcRecruitPrice()); }

// Only the upper end is cut. With 6 points left below the maximum, +8 becomes +6, while a loss
// passes unchanged.
double HappinessThatFits(double change) {
    return std::min<double>(change, PlayerCountry::MAX_HAPPINESS - Nation().happiness);
}

// Nothing spent gives 40, half of the treasury 80, three quarters 100 and all of it 120, so
// whoever shows it must cap it. The treasury must be above zero, which RefuseAppeasement sees to
// before each use.
double CalcAppeaseChance(double amount) {
    return amount / (Treasury() / 2) * APPEASE_BASE_CHANCE + APPEASE_BASE_CHANCE;
}

// "+5 to +11 Happiness", of which only what still fits can come.
std::string MoodAtStake(double change) {
    const auto sway = [&](double pct) { return Round(HappinessThatFits(change * MultFromPct(pct))); };
    const double least = sway(-APPEASE_SPREAD_PCT), most = sway(APPEASE_SPREAD_PCT);
    const std::string end = QuietZero(NumbersWithCommasColored(most, true, " Happiness"));
    // Both ends can be cut to the same figure, and then one is enough. With 4 points of room, 5
    // and 11 both become 4 and the text reads "+4 Happiness". With 6 it runs from 5 to 6.
    return least == most ? end : QuietZero(NumbersWithCommasColored(least, true, " to ")) + end;
}

// Takes the treasury as an argument so that CalcYearlyWithdrawals can ask about one already
// reduced. Debt yields 0.
double ShareOfLeader(double treasury) { return std::max(0.0, Round(treasury * LEADER_WITHDRAW_MAX, 2)); }

// CalcAppeaseChance solved for 100. A treasury of 1,000,000 gives 500,000 * 60 / 40 = 750,000. If
// either formula changes, the other must follow, or the slider ends at the wrong place.
double CalcSureAppeasement() { return std::ceil(Treasury() / 2 * (100 - APPEASE_BASE_CHANCE) / APPEASE_BASE_CHANCE); }

// True when the player was told why not.
bool RefuseAppeasement() {
    // Full happiness is looked at first, so a content nation hears that even when its treasury is
    // empty.
    if (Nation().happiness < PlayerCountry::MAX_HAPPINESS) return RefuseEmptyCoffers("appease the citizens");
    Tell("Happy", fmt::format("The citizens of {} could not be any happier!", NationName()), "country_happiness");
    return true;
}

// True when the player was told why not.
bool RefuseWithdrawal() {
    // The treasury is checked before the yearly count, so an empty one is the reason given when
    // both apply.
    if (Treasury() <= 0)
        Tell("National Issues", NationName() + " does not have enough in the treasury for withdrawal!", "broke");
    else if (!HasWithdrawalLeft())
        Tell("Withdrew",
             fmt::format("You've already withdrawn money from {} treasury {} this year! Try again next year",
                         AppendPossessiveForName(NationName()), StringWithCount(Nation().withdrawYearCount, "time")),
             "face_neutral");
    else return false;
    return true;
}

}  // namespace

void ShowActionPanel() {
    std::vector<ModalButtonData> tiles = {
        {"Rename Nation", "country_globe", [] { Office::NameCountry(); }},
        {"Change Title", "leader_stand", [] { Office::SelectLeaderTitle(); }},
        {"Increase Population", "population", [] { IncreasePopulation(); }},
        {"Increase Military", "military", [] { IncreaseMilitary(); }},
    };
    // Added between the fixed tiles and Step Down, which stays last either way.
    if (Nation().HasEffect(MiscCountryEffectID::CAN_APPEASE_CITIZENS))
        tiles.push_back({"Appease Citizens", "country_bribe", [] { AppeaseCitizens(); }});
    tiles.push_back({"Step Down", "retire", [] { Office::StepDown(); }, Colors().darkRed});
    Modals().CreateButtonGridModal("Nation Actions", std::move(tiles));
}

Task<> IncreasePopulation() {
    constexpr char ICON[] = "baby_cheque_stimulus";
    if (RefuseEmptyCoffers("stimulate population growth")) co_return;
    if (Nation().IsMaxPopulation()) {
        Tell("No Space",
             NationName() +
                 " does not have enough land for population growth. <b>Expand your land</b> so the "
                 "population can grow!",
             "land_size");
        co_return;
    }
    // The slider ends at the price of the most babies, rounded up to a whole dollar so that its
    // far end really reaches the cap. The preview compares the unrounded count with that cap to
    // decide on ", the most".
    const double stimulus = co_await CreateCountrySliderModal(
        {.title = "Baby Bonuses",
         .description = "Stimulate population growth with a financial incentive.",
         .icon = ICON,
         .sliderLabel = "Stimulus Amount",
         .ownValue = Treasury,
         .describeGain =
             [](double amount) {
                 const double babies = CalcBabies(amount);
                 return Signed(std::ceil(babies), SUFFIX_PEOPLE) + (babies < CalcMostBabies() ? "" : ", the most");
             },
         .mostUseful = std::ceil(CalcMostBabies() * CalcCostOfBaby())});
    // The land may have filled up while the modal was open, so it is checked again.
    if (stimulus == 0 || Nation().IsMaxPopulation()) co_return;

    // Fixed before ChangePopulation, because CalcBabies depends on the current population and
    // would give another figure afterwards.
    const double babies = std::ceil(CalcBabies(stimulus));
    Log(fmt::format("{} spent from the <b>treasury</b> to incentivize the <b>population growth</b>.\n{}\n{}",
                    NationName(), StatChangeFormat("Treasury", MoneyDisplayFormat(-stimulus)),
                    SignedStat("Population", babies)));
    Tell("Package Stimulus",
         fmt::format("As per your instructions {} spent {} to incentivize the population growth.\n\nPopulation: {}",
                     NationName(), MoneyRed(stimulus), Signed(babies)),
         ICON);
    ChangePopulation(babies);
    ChangeTreasury(-stimulus);
    FinishAction();
}

Task<> IncreaseMilitary() {
    if (RefuseEmptyCoffers("conscript into military")) co_return;
    const double stimulus = co_await CreateCountrySliderModal(
        {.title = "Call to Arms",
         .description = fmt::format("Increase Military Units by using funds from your treasury. Each costs <b>{}</b>, "
                                    "and <b>{}</b> in production.",
                                    MoneyFormat(CalcRecruitPrice()),
                                    MoneyFormat(Nation().GetCostPerUnit(AllocationType::MILITARY))),
         .icon = "military",
         .sliderLabel = "Stimulus Amount",
         .ownValue = Treasury,
         .describeGain = [](double amount) {
             // The preview adds the yearly upkeep of the new units alone, not that of the whole
             // army.
             const double units = CalcRecruits(amount), upkeep = PlayerCountry::CalcMilitaryUpkeep(units);
             return Signed(units, "units") + "\n" +
                    StatChangeFormat("Upkeep", QuietZero(MoneyDisplayFormatShortened(upkeep, false, "/yr")));
         }});
    if (stimulus == 0) co_return;

    const double units = CalcRecruits(stimulus);
    Nation().GainMilitaryUnits(units);
    ChangeTreasury(-stimulus);
    Log(fmt::format("{} spent some money to acquire military units.\n{}\n{}", NationName(),
                    StatChangeFormat("Treasury", MoneyDisplayFormat(-stimulus)), SignedStat("Military Units", units)));
    Tell("Military Units",
         fmt::format("As per your instructions {} spent {} to acquire military units.\n\nMilitary Units: {}",
                     NationName(), MoneyRed(stimulus), Signed(units)),
         "military");
    FinishAction();
}

Task<> AppeaseCitizens() {
    constexpr char ICON[] = "country_bribe";
    if (RefuseAppeasement()) co_return;
    const auto describeChance = [](double amount) {
        // Rounded down so as not to promise too much, and capped because the raw chance passes 100
        // beyond three quarters of the treasury.
        return fmt::format("{}% chance", std::min(100, FloorToInt(CalcAppeaseChance(amount))));
    };
    const double amount = co_await CreateCountrySliderModal(
        {.title = "Appease Citizens",
         .description =
             fmt::format("Choose amount from <b>treasury</b> you want to use to appease the citizens.\n{}\n{}",
                         StatChangeFormat("If it works", MoodAtStake(APPEASED_HAPPINESS)),
                         StatChangeFormat("If it fails", MoodAtStake(UNIMPRESSED_HAPPINESS))),
         .icon = ICON,
         .sliderLabel = "Treasury Amount",
         .ownValue = Treasury,
         .targetCountryName = "Citizens",
         .describeGain = describeChance,
         .mostUseful = CalcSureAppeasement()});
    // Asked again after the wait: happiness may have reached its maximum, or the treasury may have
    // run dry, and the chance below divides by it.
    if (amount == 0 || RefuseAppeasement()) co_return;

    // Rounded first and fitted afterwards, so the gain never passes the maximum. The loss needs no
    // fitting, as HappinessThatFits limits only the upper end.
    const double gain = HappinessThatFits(Round(RandomPercentSymmetrical(APPEASED_HAPPINESS, APPEASE_SPREAD_PCT)));
    const double loss = Round(RandomPercentSymmetrical(UNIMPRESSED_HAPPINESS, APPEASE_SPREAD_PCT));
    // Rolled while the treasury is still whole, so the odds are those of the preview. Taking the
    // amount out first would raise them.
    const bool isAppeased = HandleRoll(CalcAppeaseChance(amount));
    // One object feeds the log, the message and the change itself, so all three carry the same
    // figures.
    const CountryStatChangeObj change{
        {{CountryStat::TREASURY, -amount}, {CountryStat::HAPPINESS, isAppeased ? gain : loss}}};

    Log(fmt::format("I spent {} {}", MoneyFormat(amount),
                    isAppeased ? "and appeased the citizenry." : "but my citizens were not impressed."));
    change.PrintCountryStatChangeToLog();
    const char* news = isAppeased ? "Your citizens were appeased!"
                                  : "Your citizens were not satisfied with your attempt to appease them!";
    Tell(isAppeased ? "Success" : "Nice Try!", fmt::format("{}\n\n{}", news, change.CountryStatChangeString()), ICON);
    change.HandleCountryStatChange();
    FinishAction();
}

double CalcWithdrawal() { return HasNation() ? ShareOfLeader(Treasury()) : 0; }

// Each withdrawal is taken from what the earlier ones leave: two from 1,000,000 bring 5,000 and
// 4,975, so 9,975 in all. It covers a full year's count from the present treasury and does not
// subtract those already made.
double CalcYearlyWithdrawals() {
    if (!HasNation()) return 0;
    double total = 0;
    for (int i = 0; i < CountWithdrawals(); i++) total += ShareOfLeader(Treasury() - total);
    return total;
}

// The leader data is tested first, so a life without a nation to lead never gets as far as the
// item.
bool WithdrawsYearly(const GameData& life) { return life.leaderData && LpUtils::IsItemOn(LPItemType::AUTO_TREASURY); }

int CountWithdrawals() {
    return Nation().HasEffect(MiscCountryEffectID::RAISED_TREASURY_WITHDRAW) ? GovtUtils::MONARCHY_MAX_YEARLY_WITHDRAW
                                                                             : 1;
}

bool HasWithdrawalLeft() { return Nation().withdrawYearCount < CountWithdrawals(); }

Task<> WithdrawTreasury() {
    if (RefuseWithdrawal()) co_return;
    const Guid nationID = Nation().id;
    const auto question = Modals().CreateGenericYesNoModal(
        {"Withdraw Treasury",
         fmt::format("Do you want to withdraw {} from the <b>{}</b> national treasury?\n\n"
                     "<i>Note: Only <b>{}%</b> of the treasury may be withdrawn, <b>{} a year</b>.</i>",
                     MoneyDisplayFormat(CalcWithdrawal()), Nation().name, GeneralNumber(LEADER_WITHDRAW_MAX * 100),
                     CountWithdrawals() == 1 ? "once" : "twice"),
         "treasury"});
    // While the question was open the player may have lost this nation, or the treasury or the
    // year's count may have run out.
    if (!co_await question || !Leads(nationID) || RefuseWithdrawal()) co_return;

    // Told before the money moves, since CalcWithdrawal reads the live treasury. Afterwards a
    // treasury of 1,000,000 would show 4,975 instead of the 5,000 received.
    Tell("Withdrawn", "You withdrew from the national treasury!\n" + MoneyChangeFormat(CalcWithdrawal()), "cash");
    HandleWithdrawTreasury();
    FinishAction();
}

// Does not look at HasWithdrawalLeft, so a caller must do so first, as WithdrawTreasury does
// through RefuseWithdrawal. It does not call FinishAction either.
void HandleWithdrawTreasury() {
    const double amount = CalcWithdrawal();
    // Covers having no nation, a treasury in debt and a share that rounds to nothing. None of them
    // uses up one of the year's withdrawals.
    if (amount == 0) return;
    Log(fmt::format("I withdrew {} from the <b>{}</b> national treasury!", MoneyDisplayFormat(amount), Nation().name));
    MoneyChange::ChangeMoney(amount);
    ChangeTreasury(-amount);
    Nation().withdrawYearCount++;
}

}  // namespace Domestic
