// A war's year, its end, and what the victor may do to the beaten.
#include "careers/leader/LeaderHelper.h"
#include "careers/leader/LeaderManager.h"
#include "careers/leader/wars/CountryWarResultModal.h"
#include "careers/leader/wars/Wars.h"
#include "core/actions/Telling.h"
#include "progression/achievements/AchievementManager.h"
#include "ui/AudioManager.h"

using namespace LeaderHelper;
using namespace ZtUtils;
using Telling::Modals;

namespace Wars {
namespace {

// Rolled anew for each nation and year: of 10 million people, 10,000 to 50,000 die.
constexpr DoubleRange YEARLY_DEAD_SHARE = {0.001, 0.005};
constexpr int YEARLY_NATION_HAPPINESS = -2, LEADER_HAPPINESS = 5;
constexpr double warWearienessHappinessDebuff = -20;

// What a side that was wiped out gives up. Of its treasury it is half as much.
constexpr DoubleRange SPOILS_SHARE = {0.4, 0.6};
// With the highest share of 0.6, that makes 30% of the treasury.
constexpr double TREASURY_SPOILS = 0.5;
// Added after a victory, subtracted after a defeat.
constexpr IntRange OUTCOME_HAPPINESS = {5, 9};
constexpr int ENEMY_RELATIONS = -5, COMRADE_RELATIONS = 2, CONQUEST_RELATIONS = -5;

// Changes, not amounts: negative for a loser and positive for a winner.
struct Spoils {
    double treasury = 0, land = 0, goods = 0;
};

std::string NamesOf(const WarAlliance& side) { return BoldText(side.GetCountryNames(Leader())); }

// Fight applies this to the power of the player's whole side, allies included.
double WarBuffMultiplier() {
    const bool isStronger = Nation().HasEffect(MiscCountryEffectID::STRONGER_MILLITARY);
    return isStronger ? MultFromPct(GovtUtils::STRONGER_MILLITARY_BUFF_PCT) : 1;
}

// Sends everybody home and removes the war. Whatever is to be told or paid must be read before, as
// both sides are empty afterwards.
void EndWar(LeaderData& world, WarData& war) {
    // GetCountryList gives a separate list, so members can be erased from the side during the
    // loop.
    for (WarAlliance* side : {&war.alliance1, &war.alliance2})
        for (Country* member : side->GetCountryList(world)) side->LeaveAlliance(*member);
    // The id is copied because erasing the entry may destroy the war that holds it.
    world.warHistory.erase(Guid(war.warID));
}

// These are people, not units. The player's nation goes through ChangePopulation, the others are
// changed directly.
void CountTheDead(WarData& war) {
    for (const WarAlliance* side : {&war.alliance1, &war.alliance2})
        for (Country* member : side->GetCountryList(Leader())) {
            const double dead = member->population * RandomRangeInclusive(YEARLY_DEAD_SHARE);
            war.totalPeopleKilled += dead;
            if (member == &Nation()) ChangePopulation(-dead);
            else member->PopulationChange(-dead);
        }
}

void Fight(WarData& war) {
    const auto powerOf = [](const WarAlliance& side) {
        return side.CalcMilitaryPower() * (side.countryUnitsAliveDict.contains(Nation().id) ? WarBuffMultiplier() : 1);
    };
    // Both powers are taken before either side is hurt, so the blows fall at the same time.
    // Otherwise the second side would be struck at full strength and strike back weakened.
    const double power1 = powerOf(war.alliance1), power2 = powerOf(war.alliance2), before = Nation().militaryUnits;
    war.alliance1.UnitDamage(Leader(), power2);
    war.alliance2.UnitDamage(Leader(), power1);
    // The difference is zero in wars of others, so this needs no test for the player's part.
    Leader().totalMilitaryUnitsLost += before - Nation().militaryUnits;
}

// The share of our units that falls until none of theirs is left, if nobody joins. 1 where it is we who lose.
double ForecastLoss(double ours, double theirs) {
    // Plays the war ahead by the rules of Fight, year by year. If a unit had a power of 0.1 and
    // there were no buff, 100 against 50 would become 95 against 40, then 91 against 30.5, and end
    // near 84: a loss of about 0.16.
    const double before = ours, ourPower = WarAlliance::POWER_A_UNIT * WarBuffMultiplier();
    while (ours >= 1 && theirs > 0) {
        // Kept before our units fall, since both sides strike at once.
        const double dealt = ours * ourPower;
        ours -= theirs * WarAlliance::POWER_A_UNIT;
        theirs -= dealt;
    }
    // Less than one unit counts as defeat. This also covers a start with no units, which would
    // divide by zero.
    return ours < 1 ? 1 : 1 - ours / before;
}

// Two moods change here: the nation's suffers from the war as such, while the leader's, through
// Telling, follows who is ahead.
void TellOfOwnWar(WarData& war) {
    if (const double lost = Nation().unitsLost; lost > 0)
        Log(fmt::format("{} lost <b>{} unit{}</b> so far in the war", NationName(), NumbersWithCommas(lost),
                        AddSIfPluralOrNone(lost)));
    if (const int mood = CalcYearlyMood(); mood != 0) {
        Log(fmt::format("The citizens of {} are nervous about the state of war...\n{}", NationName(),
                        SignedStat("Nation Happiness", mood)));
        ChangeHappiness(mood);
    }
    const WarAlliance& winning = war.GetWinningAlliance();
    const bool isWinning = &winning == &war.GetAllianceWithCountry(Nation());
    Telling::ChangeHappiness(isWinning ? LEADER_HAPPINESS : -LEADER_HAPPINESS);
    Telling::Conclude(fmt::format("The current <b>war status</b> of {} {}", NamesOf(winning),
                                  isWinning ? "puts a smile on my face" : "inflicts emotional damage on me..."));
    ShowWarStatusModal(war.warID);
}

// The dead are counted before the end is tested, so the last year has its victims too. With
// infiniteWar no units fall, though people still die.
void AdvanceWar(const std::shared_ptr<WarData>& war) {
    war->yearsAtWar++;
    CountTheDead(*war);
    if (!LeaderManager::instance->infiniteWar) Fight(*war);
    // If both sides are wiped out in the same year, GetWinningAlliance gives the victory to
    // alliance1.
    if (war->alliance1.GetCurrUnits() <= 0 || war->alliance2.GetCurrUnits() <= 0) return HandleWarEnd(war, false);

    Log(fmt::format("The war of {} against {} continues as it enters <b>year {}</b>!", NamesOf(war->alliance1),
                    NamesOf(war->alliance2), war->yearsAtWar));
    LogLine(war->GetPeopleKilledStatString());
    if (war->Has(Nation())) TellOfOwnWar(*war);
}

// Measured against all units ever sent, reinforcements included: 400 alive of 1000 gives 0.6, and
// a side without survivors gives 1.
double FallenShare(const WarAlliance& side) {
    return std::abs(PercentageChange(side.totalUnits, side.GetCurrUnits())) / 100;
}

// With a share of 0.5, a nation with a treasury of 1000, 200 of land and 30 goods gets -250, -100
// and -15. A treasury in debt gives 0, so that losing never pays off debts.
Spoils LossOf(const Country& loser, double share) {
    return {-std::max(0.0, std::ceil(share * TREASURY_SPOILS * loser.treasury)),
            -std::ceil(share * loser.landData.landSize), -std::ceil(share * loser.goods)};
}

// The people for whom the land has no room after that change. An unhappy nation loses them with the next year, any
// other when its population next changes, as in a war.
std::string HomelessLine(double landChange) {
    // Pass 0 when the land has been taken already, or the coming loss when it is only a forecast.
    const PlayerCountry& nation = Nation();
    const double homeless = nation.population - LandData::GetMaxPopulation(nation.landData.landSize + landChange);
    if (homeless <= 0) return {};
    return StatChangeFormat("Without new land soon", "up to " + Signed(-homeless, SUFFIX_PEOPLE));
}

std::string SpoilsLines(const Spoils& spoils) {
    return Lines(
        {spoils.treasury == 0 ? "" : StatChangeFormat("Treasury", MoneyDisplayFormatShortened(spoils.treasury, true)),
         SignedStat("Land", spoils.land, SUFFIX_KM_SQUARED), SignedStat("Goods", spoils.goods)});
}

// Gives what it came to for the player's nation.
Spoils PaySpoils(const WarAlliance& winners, const WarAlliance& losers) {
    // Call it while both sides still have their members, so before EndWar.
    Spoils all, own;
    // The player's share goes through ChangeTreasury and is remembered for the result; for other
    // nations the early return ends it after their treasury.
    const auto hand = [&](Country& nation, const Spoils& change) {
        nation.landData.LandSizeChange(change.land);
        nation.GoodsChange(change.goods);
        if (&nation != &Nation()) return nation.TreasuryChange(change.treasury);
        own = change;
        nation.UpdateCountrySize();
        ChangeTreasury(change.treasury);
    };
    // One roll serves all losers. A side that gives up with 0.3 of its units fallen loses 0.12 to
    // 0.18 of its land, not 0.4 to 0.6.
    const double share = FallenShare(losers) * RandomRangeInclusive(SPOILS_SHARE);
    for (Country* loser : losers.GetCountryList(Leader())) {
        const Spoils loss = LossOf(*loser, share);
        // Losses are negative, so subtracting them builds up a positive sum.
        all = {all.treasury - loss.treasury, all.land - loss.land, all.goods - loss.goods};
        hand(*loser, loss);
    }
    // Winners share equally, whatever each of them sent. Rounding up can hand out a little more
    // than was taken: 10 goods among three make 4 each.
    const double count = winners.Count();
    for (Country* winner : winners.GetCountryList(Leader()))
        hand(*winner, {std::ceil(all.treasury / count), std::ceil(all.land / count), std::ceil(all.goods / count)});
    return own;
}

std::string DescribeOutcome(WarData& war, bool isVictory, bool isSurrender, bool hasSpoils) {
    const WarAlliance& ours = war.GetAllianceWithCountry(Nation());
    const std::string us = NamesOf(ours), them = NamesOf(war.Other(ours));
    const std::string years = BoldText(war.yearsAtWar), plural = AddSIfPluralOrNone(war.yearsAtWar);
    // The verb compares what both sides sent in total, not what is left of them.
    const std::string verb = BoldText(GetWarResultFlavorText(war.alliance1.totalUnits, war.alliance2.totalUnits));

    const std::string text =
        isSurrender
            ? fmt::format("{} surrendered to {} after {} year{} to stop the casualties!", us, them, years, plural)
        : isVictory ? fmt::format("After {} year{}, the troops of {} have {} the enemy!{}", years, plural, us, verb,
                                  hasSpoils ? " Your nation took some <b>resources</b> from " + them + "." : "")
                    : fmt::format("The battle-worn troops of {} were {} by {} after {} long year{}...", us, verb, them,
                                  years, plural);
    // The survivors are read from the side, which works only until EndWar removes the nation from
    // it.
    const double lost = Nation().unitsLost, home = isVictory ? ours.countryUnitsAliveDict.at(Nation().id) : 0;
    // HomelessLine gets 0 because PaySpoils has already taken the land.
    return text + "\n\n" +
           Lines({lost == 0 ? "" : StatChangeFormat("Military Units Lost", StringRed(NumbersWithCommas(lost))),
                  home == 0 ? "" : StatChangeFormat("Units Returned Home", StringGreen(NumbersWithCommas(home))),
                  war.GetPeopleKilledStatString(), isVictory ? "" : HomelessLine(0)});
}

void ChangeRelationsWith(const WarAlliance& side, int change) {
    // The player's id may be among these too; it finds no NPC nation and is skipped.
    for (const auto& [id, units] : side.countryUnitsAliveDict)
        if (const auto npc = Leader().FindNpcCountry(id)) npc->RelationsChange(change);
}

// Waits until the result has been answered, so that the offer doesn't cover it. If a new year has
// cleared beatenCountryID meanwhile, OfferConquest finds nobody and ends.
Task<> OfferConquestAfter(ModalPtr result) {
    const Guid nationID = Nation().id;
    if (co_await result && Leads(nationID)) OfferConquest();
}

// What the end of a war means to the player's nation, beside its spoils.
void ConcludeOwnWar(WarData& war, bool isVictory, bool isSurrender, const Spoils& spoils) {
    // The effect spares the nation the grief of a defeat, but doesn't take away the joy of a
    // victory.
    const bool isCalm = !isVictory && Nation().HasEffect(MiscCountryEffectID::NO_WAR_UNHAPPY);
    const int happiness = isCalm ? 0 : RandomRangeInclusive(OUTCOME_HAPPINESS) * (isVictory ? 1 : -1);
    const bool hasSpoils = spoils.treasury != 0 || spoils.land != 0 || spoils.goods != 0;
    const auto result = Modals().Open<CountryWarResultModal>();
    result->SetStory(isVictory ? "Victory" : "Defeat", DescribeOutcome(war, isVictory, isSurrender, hasSpoils),
                     isVictory     ? "war_win"
                     : isSurrender ? "surrender"
                                   : "war_lose");
    result->SetBkgColor(isVictory ? Colors().warVictory : Colors().warDefeat);
    result->bannerText = isVictory ? "Spoils of War" : "Resources Lost";
    result->treasuryChangeText =
        spoils.treasury == 0 ? MoneyFormat(0) : MoneyDisplayFormatShortened(spoils.treasury, true);
    result->landChangeText = Signed(spoils.land, SUFFIX_KM_SQUARED);
    result->goodsChangeText = Signed(spoils.goods);
    result->happinessChnageText = Signed(happiness);
    LogLine(SpoilsLines(spoils));

    const WarAlliance &ours = war.GetAllianceWithCountry(Nation()), &theirs = war.Other(ours);
    ChangeHappiness(happiness);
    // Former enemies resent the player whatever the outcome, while comrades like the player better
    // only after a victory.
    ChangeRelationsWith(theirs, ENEMY_RELATIONS);
    ChangeRelationsWith(ours, isVictory ? COMRADE_RELATIONS : -COMRADE_RELATIONS);
    if (!isVictory) return;

    result->Celebrate();
    Leader().warsWonCount++;
    AchievementManager::UpdateAchievement(AchievementUtils::WARS_WON, 1, true);
    // The player is among the winners here, so the first of the losers is an NPC nation.
    const auto beaten = Leader().FindNpcCountry(theirs.countryUnitsAliveDict.front().first);
    // Without the switch, only a sole enemy can be conquered, and only if the units left to the
    // player are enough for CanConquer. The id is kept apart from the war, which ends before the
    // offer is answered.
    if (LeaderManager::instance->canConquerAnyone || (war.is1v1() && beaten->CanConquer(Nation().militaryUnits))) {
        Leader().beatenCountryID = beaten->id;
        OfferConquestAfter(result);
    }
}

}  // namespace

void HandleWarAdvance() {
    Leader().beatenCountryID = {};  // The moment has passed.
    // Wars that end are erased from warHistory during the loop, so it runs over the gathered
    // values and not over the history itself.
    for (const auto& war : GetValues(Leader().warHistory)) {
        try {
            AdvanceWar(war);
        } catch (...) {
            // One broken war is reported and dissolved, and the remaining ones still have their
            // year.
            Modals().HandleError(std::current_exception(),
                                 "Error while advancing war... removing the war from history");
            EndWar(Leader(), *war);
        }
    }
}

// The order matters: spoils are paid first because the story is told with the land already
// changed, the sides are emptied only after that, and buffs and music then follow from whether the
// player is still at war. The pointer is taken by value to keep the war alive when the history
// lets go of it.
void HandleWarEnd(std::shared_ptr<WarData> war, bool isSurrender) {
    // A surrender is always the player's, and makes the other side win even if it has fewer units
    // left.
    const WarAlliance& winners = isSurrender ? war->GetAllianceWithoutCountry(Nation()) : war->GetWinningAlliance();
    const Spoils spoils = PaySpoils(winners, war->Other(winners));
    Log(fmt::format("The {} war of {} against {} has ended in its <b>{} year</b> with {} the victor{}!",
                    ReplaceStrings("%intense_war%"), NamesOf(war->alliance1), NamesOf(war->alliance2),
                    AddOrdinalIndicator(war->yearsAtWar), NamesOf(winners), AddSIfPluralOrNone(winners.Count())));
    LogLine(war->GetPeopleKilledStatString());

    // Remembered, because after EndWar the war has no members to ask.
    const bool isPlayerWar = war->Has(Nation());
    if (isPlayerWar) ConcludeOwnWar(*war, &winners == &war->GetAllianceWithCountry(Nation()), isSurrender, spoils);
    EndWar(Leader(), *war);
    HandleWarBuffs();
    if (isPlayerWar) AudioManager::instance->SelectBGM();
}

// The forecast is for the whole side, but the cost named is the player's part: a loss of 0.16 with
// 50 own units makes 8. When defeat is forecast, the sentence about victory is left out.
std::string PriceOfWar(double own, double allied, double theirs) {
    const double lost = ForecastLoss(own + allied, theirs);
    return fmt::format(
        "<i>{}Defeat could cost your whole army, {}% of land, people and goods, and {}% of the treasury.</i>",
        lost < 1 ? fmt::format("Victory would cost about {} of your units. ", NumbersWithCommas(lost * own)) : "",
        GeneralNumber(SPOILS_SHARE.max * 100), GeneralNumber(SPOILS_SHARE.max * TREASURY_SPOILS * 100));
}

// Shows the worst case, with the highest share and the greatest unhappiness. If half the side has
// fallen, that is 0.5 * 0.6 = 30% of land and goods, and 15% of the treasury.
std::string PriceOfSurrender(WarData& war) {
    const Spoils loss = LossOf(Nation(), FallenShare(war.GetAllianceWithCountry(Nation())) * SPOILS_SHARE.max);
    const bool isCalm = Nation().HasEffect(MiscCountryEffectID::NO_WAR_UNHAPPY);
    return Lines({SpoilsLines(loss), SignedStat("Nation Happiness", isCalm ? 0 : -OUTCOME_HAPPINESS.max),
                  HomelessLine(loss.land)});
}

// Works from beatenCountryID alone, so it can be called again as long as that is set.
Task<> OfferConquest() {
    const Guid nationID = Nation().id;
    const auto beaten = Leader().FindNpcCountry(Leader().beatenCountryID);
    if (!beaten || !Leads(nationID)) co_return;
    const std::string name = beaten->GetDispName();
    const ModalAnswer answer = co_await Modals().CreateBasicModal(
        "Conquest",
        fmt::format(
            "{} has become weak as a result of the war. Do you want to conquer it with an additional assault?\n\n"
            "<i>That destroys the nation, and brings you no land or money. Nobody trades with a nation they "
            "dislike</i>\n{}",
            name, SignedStat("All nation relations", CONQUEST_RELATIONS)),
        "world_war", {{"Conquer", {}, ButtonThemeType::RED_BUTTON}, {"Spare"}},
        {.bkgColor = Colors().negRedColor, .turn = Turn::PRIORITY});
    // Closing the question decides nothing: the id stays, and the offer remains until it is
    // answered or HandleWarAdvance clears it.
    if (answer.IsClosed() || !Leads(nationID)) co_return;
    // Cleared before acting on either answer, so the same nation can't be offered twice.
    Leader().beatenCountryID = {};
    if (answer) co_return HandleConquest(beaten->id);
    Tell("Spared", fmt::format("You call back your forces and enjoy the victory, sparing {}!", name), "military",
         Colors().militaryColor, Turn::PRIORITY);
    FinishAction();
}

void HandleConquest(Guid beatenID) {
    LeaderData& leader = Leader();
    const auto beaten = leader.FindNpcCountry(beatenID);
    // The nation may have vanished since the id was taken.
    if (!beaten) return;
    const std::string news =
        fmt::format("{} has been wiped off the map! The other nations are <b>not amused</b>...\n{}",
                    beaten->GetDispName(), SignedStat("All nation relations", CONQUEST_RELATIONS));
    Log(news);
    Tell("Boom!", news, "war_lose", Colors().militaryColor, Turn::PRIORITY);

    // It has to be out of the list before FixWars, which recognises lost members by not finding
    // them, and before relations and ranks are worked out for those who remain.
    std::erase(leader.npcCountries, beaten);
    // It may have been drawn into another war while the offer waited.
    FixWars(leader);
    // FixWars may have ended a war of the player's, so buffs and music are chosen anew.
    HandleWarBuffs();
    AudioManager::instance->SelectBGM();
    ChangeAllRelations(CONQUEST_RELATIONS);
    leader.conquestCount++;
    RankTheWorld();
    if (leader.npcCountries.empty())
        AchievementManager::UpdateAchievement(AchievementUtils::WORLD_DOMINATION, 1, false);
    FinishAction();
}

std::string GetWarResultFlavorText(double power1, double power2) {
    // Must run from the largest to the smallest, as the first margin exceeded decides. 250,000
    // against 100,000 differ by 150,000 and give the second verb; a difference of exactly 1000
    // exceeds none.
    constexpr std::pair<double, const char*> MARGINS[] = {{MILLION, "%obliterated%"},
                                                          {HUNDRED_THOUSAND, "%dominated%"},
                                                          {TEN_THOUSAND, "%crushed%"},
                                                          {THOUSAND, "%overcame%"}};
    for (const auto& [margin, verb] : MARGINS)
        if (std::abs(power1 - power2) > margin) return ReplaceStrings(verb);
    return "defeated";
}

int CalcYearlyMood() {
    return Nation().IsAtWar() && !Nation().HasEffect(MiscCountryEffectID::NO_WAR_UNHAPPY) ? YEARLY_NATION_HAPPINESS : 0;
}

// Builds the list from nothing, so repeated calls don't add up. It has to be called after the
// player enters or leaves a war, as nothing here notices that by itself.
void HandleWarBuffs() {
    PlayerCountry& nation = Nation();
    nation.warBuffObjs.clear();
    if (!nation.IsAtWar() || nation.HasEffect(MiscCountryEffectID::NO_WAR_WEARIENESS) ||
        nation.HasEffect(MiscCountryEffectID::NO_WAR_UNHAPPY))
        return;
    const bool isDemocracy = nation.currGovtStyleID == GovtStyleID::DEMOCRACY;
    nation.warBuffObjs.push_back(
        {CountryBoostMultiplierID::HAPPINESS,
         warWearienessHappinessDebuff + (isDemocracy ? GovtUtils::DEMOCRACY_WAR_HAPPINESS_DEBUFF : 0)});
}

// Brings wars and nations back into agreement, first the wars and then the nations. If A fights B
// and B is gone, B's side is empty, the war isn't kept, and A is released below.
void FixWars(LeaderData& world) {
    // The history is emptied and refilled only with wars that still have two sides. The key
    // decides over the id stored in the war.
    for (const auto& [warID, war] : std::exchange(world.warHistory, {})) {
        war->warID = warID;
        for (WarAlliance* side : {&war->alliance1, &war->alliance2})
            for (const Guid id : GetKeys(side->countryUnitsAliveDict))
                if (const Country* member = world.FindCountry(id); !member || member->warID != warID)
                    side->countryUnitsAliveDict.erase(id);
        if (war->alliance1.Count() > 0 && war->alliance2.Count() > 0) world.warHistory[warID] = war;
    }
    // Runs after the history is rebuilt, as it asks whether the nation's war is still there and
    // lists it. Otherwise the nation is at peace, with its whole army available.
    const auto release = [&](Country& nation) {
        if (const auto war = world.FindWar(nation.warID); war && war->Has(nation)) return;
        nation.warID = {};
        nation.availableUnits = nation.militaryUnits;
    };
    release(world.country);
    for (const auto& npc : world.npcCountries) release(*npc);
}

}  // namespace Wars
