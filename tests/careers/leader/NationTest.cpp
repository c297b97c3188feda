/*
 * Plays the leader of a nation and checks its rules, pages and yearly accounts. Most tests write
 * treasury, goods, people or relations directly, open a page or call an action, confirm its
 * dialogs, and compare the amounts booked with sums that can be done by hand. NationYear runs the
 * nation's year alone and returns what it said, while DialogTexts gathers the dialogs of single
 * actions. Actions that ask something need engine::Settle before their dialog can be used. Where
 * chance plays a part, tests repeat the step or set the seed.
 */
#include "app/LedgerTable.h"
#include "careers/leader/LeaderTest.h"
#include "careers/leader/diplomacy/Diplomacy.h"
#include "careers/leader/domestic/Domestic.h"
#include "careers/leader/government/Government.h"
#include "careers/leader/wars/Wars.h"
#include "careers/leader/wonders/Wonders.h"
#include "core/SecureGameData.h"
#include "engine/Device.h"
#include "engine/Reader.h"
#include "life/assets/money/Ledger.h"
#include "meta/lifepoints/LpUtils.h"
#include "util/Chance.h"

using enum AllocationType;

namespace {

using LeaderNation = LeaderTest;

TEST_F(LeaderNation, FollowsItsTables) {
    // Up to 13 % a tax pleases, beyond that it hurts, down to -30 at 40 %; 26.5 is halfway between
    // and gives -15. The 0.0 in the first pair makes every row a pair with a double; with a plain
    // 0, the 13.0001 would be cut to 13.
    for (const auto& [tax, happiness] : {std::pair{0.0, 11}, {13, 1}, {13.0001, 0}, {26.5, -15}, {40, -30}})
        EXPECT_EQ(Nation().CalcTaxHappiness(tax), happiness) << tax;
    // The limit itself already belongs to the next level, and level 4 is the last however large
    // the land grows.
    for (const auto& [km, level] : {std::pair{419'999.0, 0}, {420'000, 1}, {11'340'000, 4}, {1e9, 4}})
        EXPECT_EQ(LandData{km}.GetLandLevel(), level) << km;
    // The rows sit on both sides of the limits: -10 and -9, 5 and 6, 14 and 15.
    for (const auto& [relations, word] : {std::pair{-10, "Adversaries"},
                                          {-9, "Antagonistic"},
                                          {5, "Neutral"},
                                          {6, "Amicable"},
                                          {14, "Amicable"},
                                          {15, "Allies"}}) {
        Npc("Peru").relations = relations;
        EXPECT_EQ(Npc("Peru").GetRelationStatus(), word);
    }
    // The last two arguments bound the result: giving nothing costs 2 points, and giving as much
    // as the whole 100 earns 5.
    for (const auto& [amount, points] : {std::pair{0.0, -2}, {1.5, 0}, {3, 1}, {8, 2}, {100, 5}})
        EXPECT_EQ(Diplomacy::CalcScaledRelationChange(100, amount, 0.02, -2, 5), points) << amount;
}

TEST_F(LeaderNation, NoneHasMoreSoldiersThanPeople) {
    // Size and growth are drawn by chance, so many tiny nations are made and each is checked when
    // new and again after 300 years.
    for (int i = 0; i < 300; i++) {
        NpcCountry nation("Tuvalu", CountrySize::TINY, GovtStyleID::DEMOCRACY);
        EXPECT_LT(nation.militaryUnits, nation.population);
        for (int year = 0; year < 300; year++) nation.Advance();
        EXPECT_LT(nation.militaryUnits, nation.population);
    }
}

TEST_F(LeaderNation, EveryActionLeadsSomewhere) {
    OpenPage("Country");
    EXPECT_THAT(FindIdleActions(), testing::IsEmpty());
}

TEST_F(LeaderNation, RefusesWhatItCannotDo) {
    const auto poor = [] { Nation().treasury = Nation().goods = 0; };
    const auto crowded = [] { Nation().population = Nation().landData.GetMaxPopulation(); };
    const auto unarmed = [] { Arm(Nation(), 0); };
    const struct {
        std::function<void()> hinder;
        // A plain function pointer is enough, since the lambdas in the table capture nothing.
        Task<> (*act)();
        const char* title;
    } CASES[] = {
        {poor, Domestic::IncreasePopulation, "Empty Coffers"},
        {crowded, Domestic::IncreasePopulation, "No Space"},
        {poor, Domestic::IncreaseMilitary, "Empty Coffers"},
        {poor, Domestic::WithdrawTreasury, "National Issues"},
        {poor, Domestic::ExpandLand, "Never Enough"},
        {poor, [] { return Diplomacy::TradeCountry(Npc("Peru").id); }, "No Goods"},
        {poor, [] { return Diplomacy::GiftCountry(Npc("Peru").id); }, "No Goods"},
        {poor, [] { return Diplomacy::BribeCountry(Npc("Peru").id); }, "Empty Treasury"},
        {unarmed, [] { return Wars::DeclareWar(Npc("Peru").id); }, "No Units"},
    };
    for (const auto& [hinder, act, title] : CASES) {
        // Refilled before each hindrance, so a refusal comes from what the row took away. Just
        // these two are restored: the full population of the second row stays for those after it.
        Nation().treasury = Nation().goods = 1e6;
        hinder();
        act();
        // Exactly one dialog may come up, so the refusal has to stop the action before it asks
        // anything.
        EXPECT_THAT(DialogTexts(), testing::ElementsAre(StartsWith(title)));
    }
}

TEST_F(LeaderNation, ShowsHowItStands) {
    PlayerCountry& nation = Nation();
    nation.rank = 7, nation.treasury = 1e6, nation.population = 2e5, nation.goods = 300;
    // Half of what the next level needs, which is why the land bar below reads 50 and the size is
    // still Tiny.
    nation.landData.landSize = LandData::CalcLevelReq(0) / 2, nation.happiness = -4, nation.availableNukes = 5;
    Arm(nation, 600);
    // Fewer than the 600 units in all, so the page cannot mix up the two numbers unnoticed.
    nation.availableUnits = 500;
    // Fields written directly do not change the allocations, so their values are worked out again
    // before the page is read.
    nation.UpdateAllocations();
    OpenPage("Country");
    // A new nation gives a quarter of its gain to goods, a quarter to the military and the
    // remaining half to the treasury; hence the / 4 here and the / 2 for the treasury below.
    const auto produced = [&](AllocationType type) {
        return Signed(nation.CalcEstimatedProduction(type, nation.CalcYearlyTreasuryGain() / 4), "units/yr");
    };
    using namespace ZtUtils;
    ExpectShown("countryPage",
                {{"nameText", "Marlavia"},
                 {"rankText", "Rank #7"},
                 {"treasuryText", "$1,000,000"},
                 {"treasuryGainsText", MoneyDisplayFormat(nation.CalcYearlyTreasuryGain() / 2, true, "/yr")},
                 {"populationText", "200,000"},
                 {"tradeGoodsText", "300"},
                 {"goodsYearGainText", produced(GOODS)},
                 {"happinessText", "-4"},
                 {"happinessYearGainText", "+1/yr"},
                 {"happinessMeterIcon", "(face_sad)"},
                 {"happinessMeter", "-4"},
                 {"withdrawFromTreasuryBtn", "[Withdraw] " + MoneyBalanceFormat(Domestic::CalcWithdrawal(), true)},
                 {"unitsText", "600"},
                 {"millitaryYearGainText", produced(MILITARY)},
                 {"availableMilitaryUnitsText", "500"},
                 {"militaryUpkeepText", MoneyDisplayFormat(nation.CalcMilitaryUpkeep(), false, "/yr")},
                 {"nukeCountText", "5"},
                 {"nukeBuildBtn", "[Build Nuke]"},
                 {"sizeText", "Tiny"},
                 {"landText", NumbersWithCommasShortened(nation.landData.landSize, false) + " km²"},
                 {"maxPopulationText", NumbersWithCommasShortened(nation.landData.GetMaxPopulation(), false)},
                 {"landExpBar", "50"},
                 {"govStyleDispIcon", "(democracy)"},
                 {"govtStyleNameText", "Democracy"}});
    Wonder& colossus = nation.wonderDynamicDict.at(WonderID::COLOSSUS);
    // Set by hand so that the texts can be written out. Both costs are beyond the 1,000,000 and
    // 300 goods at hand, so both get the cross.
    colossus.cost = 4e11, colossus.goodsCost = 500, colossus.yearsToBuild = 7;
    OpenPage("Wonders");
    player.Press("constructBtn");
    ExpectShown(FindRow("listAdapter", "Colossus"), {{"descText", "A titan of a statue made of bronze"},
                                                     {"effectText", "Other nations cannot declare war on you"},
                                                     {"costText", "✗\u202F$400b"},
                                                     {"goodsCostText", "✗\u202F500"},
                                                     {"totalTimeText", "7 Years"}});
}

TEST_F(LeaderNation, ShowsHowOthersStand) {
    NpcCountry& peru = Npc("Peru");
    peru.size = CountrySize::LARGE;
    peru.population = 2e6, peru.treasury = 3e6, peru.militaryUnits = 4e6, peru.goods = 5e6, peru.nukeCount = 6;
    // A single point is enough to bring Peru to the top of the list when it is sorted by relation,
    // which row 0 below relies on.
    peru.relations = 1;
    OpenPage("Diplomacy");
    player.Choose("sortingDropdown", "Sort by Relation");
    ExpectShown("countryListAdapter.0", {{"nameText", "Peru"},
                                         {"sizeText", "Large"},
                                         {"populationText", "2m"},
                                         {"wealthText", "$3m"},
                                         {"militaryText", "4m"},
                                         {"goodsText", "5m"},
                                         {"nukesText", "6"}});
}

TEST_F(LeaderNation, ReachesGoalsByHowItStands) {
    Nation().treasury = 3e9;
    Arm(Nation(), 5000);
    ChangeLand(1e9);
    // 15 is the lowest value that counts as an alliance, so three such nations make three
    // alliances.
    for (const char* friendly : {"Peru", "Chad", "Cuba"}) Npc(friendly).relations = 15;
    Nation().rank = 10;
    // Goals are read after an action has been finished, as the lines above only changed the state.
    FinishAction();
    ExpectGoals(
        {{TREASURY_AMOUNT, 3e9}, {MILLITARY_POWER, 5000}, {LAND_SIZE, 1}, {COUNTRY_ALLIANCES, 3}, {NATION_RANK, 2}});
}

TEST_F(LeaderNation, WhatUnfoldsAtTheEdgeOfASmallPhoneComesIntoSight) {
    engine::Window& window = player.Window();
    window.Resize(360, 640);
    OpenPage("Diplomacy");
    // Measured before the click. The war button belongs to the part that unfolds, so it can lie
    // higher than this only if the page has scrolled. PlaceOf returns an optional, and value()
    // throws if the button has no place.
    const double lastRow = window.PlaceOf(*player.Look("countryListAdapter.2.expandBtn")).value().y;
    window.Click(window.PlaceOf(*player.Look("countryListAdapter.2.expandBtn")).value());
    window.Settle();
    EXPECT_LT(window.PlaceOf(*player.Look("countryListAdapter.2.warBtn")).value().y, lastRow);
}

TEST_F(LeaderNation, ReturnCostsNoYearOnASliderNorOnWhatIsSetAlready) {
    OpenPage("Allocation");
    player.Choose("taxSlider", "20");
    player.Window().Draw();
    engine::reader::Press("Set Tax");  // As Tab and Return do.
    const auto& goods = dynamic_cast<ui::Slider&>(*player.Look("goodsRow.slider"));
    // Taken after the tax was pressed, so only what the keys do is judged.
    const int age = Life().age;
    // Each key starts from where the one before left the slider. End stops at 75, not 100, because
    // the military holds 25; PgDown then takes off 10, and Return must leave the 65 alone.
    for (const auto& [key, percent] :
         {std::pair("Return", 25), {"Shift+Tab", 25}, {"End", 75}, {"PgDown", 65}, {"Return", 65}}) {
        player.Window().Settle();
        player.Window().PressKey(key);
        engine::Settle();
        EXPECT_EQ(goods.Get(), percent) << key;
        EXPECT_EQ(Life().age, age) << key;
    }
}

TEST_F(LeaderNation, AYearBooksWhatWasSet) {
    PlayerCountry& nation = Nation();
    nation.population = 1e6, nation.treasury = nation.goods = 0;
    Arm(nation, 1000);
    OpenPage("Allocation");
    // The first slider gives one tap. The second is moved with vibrations switched off, so the
    // count may rise by one in all.
    const auto taps = engine::device->vibrations;
    player.Choose("goodsRow.slider", "10");
    engine::Preferences::SetInt(ZtUtils::PREF_VIBRATIONS, 0);
    // Goods already hold 10, so the slider ends at 90: the nine tenths for the army in the sum
    // below.
    player.Choose("militaryRow.slider", "100");
    EXPECT_EQ(engine::device->vibrations, taps + 1);
    player.Choose("taxSlider", "10");
    player.Press("Set Tax");
    EXPECT_EQ(nation.Allocation(MILITARY).allocationPercent, 25) << "Shares that were only moved don't count";
    player.Press("Set Allocation");
    // Tax and shares can be set once a year. Both buttons and the sliders stay locked until the
    // next one, which the end of this test checks.
    EXPECT_FALSE(player.TryPress("setTaxBtn") || player.TryPress("allocateButton"));
    for (const char* slider : {"taxSlider", "goodsRow.slider"}) EXPECT_FALSE(player.Look(slider)->IsInteractable());

    OpenPage("Country");
    // The fixture switched the summary off, so it is switched on here in order to appear among the
    // year's dialogs.
    player.Press("leaderSettingsBtn");
    player.Press("showAnnualSummaryToggle");
    player.Press("closeBtn");
    Account().ownedItems[LPItemType::AUTO_TREASURY] = true;
    const auto told = NationYear();
    const char* income = "10 % of $550 a head and 15 % more: $63,250,000, nine tenths for the army, the rest for goods";
    // 1,000,000 people × $550 × 10 % × 1.15 is $63,250,000. Nine tenths are $56,925,000, which
    // buys 25,300 units at $2,250 each.
    EXPECT_EQ(nation.militaryUnits, 1000 + 25'300) << income;
    EXPECT_EQ(nation.goods, 32) << income;
    // With 10 and 90 % given away the treasury gets no share, so from 0 it can only sink into
    // debt, and that is what halts the withdrawals.
    EXPECT_EQ(nation.treasury, -225'000);
    EXPECT_NEAR(nation.population, 1.2e6, 1e4);
    EXPECT_THAT(told, testing::IsSupersetOf({StartsWith("Empty Treasury"), StartsWith("Yearly Summary")}));
    EXPECT_THAT(Diary(), HasSubstr("Withdrawing has halted"));

    const double money = Life().money;
    EXPECT_THAT(NationYear(), Contains(testing::AllOf(StartsWith("Recovery"), HasSubstr("still get 0%"))));
    EXPECT_EQ(nation.militaryUnits, 26'300) << "In debt all goes to the treasury";
    OpenPage("Allocation");
    EXPECT_TRUE(player.Look("goodsRow.slider")->IsInteractable());
    // The treasury is read after the withdrawal, when 99.5 % are left, so dividing by 0.995
    // restores the sum before. If $1,000,000 stood there, $5,000 were paid and $995,000 remain.
    EXPECT_NEAR(Life().money - money, nation.treasury / 0.995 * 0.005, 0.01);
}

TEST_F(LeaderNation, ATaxCountsOnceItIsSet) {
    // Written directly, so 40 counts as the tax in force and the slider begins there with nothing
    // to set.
    Nation().taxPercent = 40;
    OpenPage("Allocation");
    EXPECT_FALSE(player.TryPress("Set Tax") || player.TryPress("Set Allocation")) << "Nothing has changed";
    player.Choose("taxSlider", "0");
    EXPECT_FALSE(player.TryPress("Set Allocation"));
    player.Choose("goodsRow.slider", "30");
    player.Press("Set Allocation");
    EXPECT_THAT(player.Reads(), testing::AllOf(HasSubstr("40% → 0%"), HasSubstr("-30 → +11/yr")));
    // The new tax is still only a choice, so the income is that of 40 %. The treasury's share is
    // 100 - 30 for goods - 25 for the military, or 45 %.
    EXPECT_DOUBLE_EQ(Nation().Allocation(TREASURY).value, Nation().CalcBaseTaxTreasuryGain(40) * 0.45);
    EXPECT_THAT(player.Reads(), HasSubstr(ZtUtils::MoneyFormat(Nation().Allocation(TREASURY).value)));
    player.Press("Set Tax");
    EXPECT_EQ(Nation().Allocation(TREASURY).value, 0);
}

TEST_F(LeaderNation, AFullLandStopsGrowingButStillLosesTheUnhappy) {
    const double most = Nation().landData.GetMaxPopulation();
    // One short of full, so the first year fills the land and says so. The second year finds it
    // full already and must keep quiet.
    Nation().population = most - 1;
    EXPECT_THAT(NationYear(), Contains(StartsWith("Max Population")));
    EXPECT_THAT(NationYear(), Not(Contains(StartsWith("Max Population"))));
    Nation().happiness = -21;
    NationYear();
    // A full land does not shield from loss: at a happiness of -21 a twentieth of the people
    // leaves.
    EXPECT_NEAR(Nation().population, most * 0.95, 1);
}

TEST_F(LeaderNation, BuysLandPeopleAndUnits) {
    PlayerCountry& nation = Nation();
    nation.landData.landSize = 410'000, nation.treasury = 2e8, nation.population = 1e6;
    OpenPage("Country");
    player.Press("Expand Land");
    EXPECT_FALSE(player.TryPress("Expand"));
    player.Choose("slider", "50");
    // Half of $200,000,000 buys 10,000 km² at $10,000 each. 410,000 + 10,000 is just the 420,000
    // where Small begins, so the dialog already names the limit after that.
    EXPECT_THAT(player.Reads(),
                HasSubstr("$100,000,000\n10,000 km²\n$10,000/km²\n16,800,000\nTiny\nNext: 1,260,000 km²\nSmall\n"));
    player.Press("Expand");
    EXPECT_THAT(DialogTexts(), Contains(StartsWith("Nation Size Up")));
    EXPECT_EQ(std::tuple(nation.landData.landSize, nation.size, nation.treasury),
              std::tuple(420'000, CountrySize::SMALL, 1e8));

    // Taken before the population grows, because the gain depends on the number of people.
    const double stimulus = nation.CalcBaseTaxTreasuryGain(0.4);
    player.Press("Actions");
    EXPECT_FALSE(player.Look("Appease Citizens"));
    player.Press("Increase Population");
    // Offers the whole treasury, but growth stops at 3 %, or 30,000 people here, and the rest of
    // the money must stay.
    Confirm(100);
    DialogTexts();
    EXPECT_EQ(nation.population, 1'030'000);
    EXPECT_NEAR(nation.treasury, 1e8 - stimulus, 1) << "Only what buys somebody";
    EXPECT_EQ(nation.Allocation(TREASURY).value, nation.CalcYearlyTreasuryGain() / 2) << "They pay taxes, too";

    // Two dialogs can't spend the same money.
    Arm(nation, 0);
    nation.treasury = 5e7;
    // Both dialogs are asked for while the 50,000,000 are still there. The first spends all of it,
    // so confirming the second must neither add units nor push the treasury below 0.
    Domestic::IncreaseMilitary();
    Domestic::IncreaseMilitary();
    engine::Settle();
    Confirm(100);
    player.Press("Okay");
    Confirm(100);
    DialogTexts();
    EXPECT_EQ(std::pair(nation.availableUnits, nation.treasury), std::pair(7408.0, 0.0));
    Domestic::AppeaseCitizens();
    EXPECT_THAT(DialogTexts(), Contains(StartsWith("Empty Coffers")));
}

TEST_F(LeaderNation, AppeasesNobodyWhoIsAsHappyAsCanBe) {
    Nation().currGovtStyleID = GovtStyleID::REPUBLIC;
    Nation().happiness = 97;
    Domestic::AppeaseCitizens();
    engine::Settle();
    // Happiness ends at 100, so from 97 the dialog may promise just the 3 points that fit. The
    // loss if it fails is not cut in this way.
    EXPECT_THAT(player.Reads(), testing::AllOf(HasSubstr("If it works: +3 Happiness"), HasSubstr("-3 to -7")));
    Confirm(100);
    EXPECT_THAT(DialogTexts(), Contains(HasSubstr("Happiness: +3")));
    EXPECT_EQ(Nation().happiness, 100);
    Domestic::AppeaseCitizens();
    EXPECT_THAT(DialogTexts(), testing::ElementsAre(StartsWith("Happy")));
}

TEST_F(LeaderNation, AMonarchWithdrawsTwiceAndOthersOnce) {
    for (const auto& [style, times] : {std::pair{GovtStyleID::DEMOCRACY, 1}, {GovtStyleID::MONARCHY, 2}}) {
        Nation().currGovtStyleID = style;
        // The withdrawal of the year before would otherwise still count for the next form of
        // government.
        Nation().ResetYearlyFlags();
        OpenPage("Country");
        for (int i = 0; i < times; i++) {
            // Filled up before each withdrawal, so that both yield the same: half a percent of
            // 1,000,000 is 5,000.
            Nation().treasury = 1e6;
            const double money = Life().money;
            for (const char* button : {"Withdraw", "Yes", "Okay"}) player.Press(button);
            EXPECT_EQ(Life().money - money, 5000);
        }
        // One press more than is allowed must be refused.
        player.Press("Withdraw");
        EXPECT_THAT(DialogTexts(), Contains(StartsWith("Withdrew")));
    }
}

TEST_F(LeaderNation, AFinancierMakesEveryWithdrawal) {
    Account().ownedItems[LPItemType::AUTO_TREASURY] = true;
    // A monarch takes 0.5 % twice, the second time from what the first has left: 0.005 + 0.995 ×
    // 0.005 = 0.009975.
    for (const auto& [style, share] : {std::pair{GovtStyleID::DEMOCRACY, 0.005}, {GovtStyleID::MONARCHY, 0.009975}}) {
        Nation().currGovtStyleID = style;
        Nation().treasury = 1e9;
        // The ledger must forecast the same sum that the year then pays, $5,000,000 or $9,975,000
        // of the billion.
        EXPECT_EQ(Ledger::SumOf(MakeLedger().income, Life()), 1e9 * share);
        const double money = Life().money;
        NationYear();
        // Growth and taxes change the treasury before the payment, so the expected sum is worked
        // back from what is left after it.
        EXPECT_NEAR(Life().money - money, Nation().treasury / (1 - share) * share, 0.05);
        EXPECT_FALSE(Domestic::HasWithdrawalLeft());
    }
    // Without taxes or army nothing else moves the treasury. It is enough that the year comes to
    // an end.
    Nation().treasury = 1;  // Too little to share, for any number of times.
    Nation().taxPercent = Nation().militaryUnits = 0;
    NationYear();
}

TEST_F(LeaderNation, AFewPercentOfASmallNumberComeByChance) {
    NpcCountry& peru = Npc("Peru");
    Nation().currGovtStyleID = GovtStyleID::MONARCHY;
    std::map<int, int> gifts;
    for (int i = 0; i < 60; i++) {
        // All three are reset each round, since relations and stocks would otherwise shift the
        // result of the next gift.
        peru.relations = 0, peru.goods = 100, Nation().goods = 1000;
        Diplomacy::GiftCountry(peru.id);
        engine::Settle();
        Confirm(100);
        DialogTexts();
        gifts[peru.relations]++;
    }
    // A monarchy halves the 5 points of such a gift. Since 2.5 can't be booked, chance makes it 2
    // or 3; both must turn up within 60 rounds, and nothing else may.
    EXPECT_THAT(gifts, testing::ElementsAre(testing::Key(2), testing::Key(3))) << "Half of 5";

    Wonder& hall = Nation().wonderDynamicDict.at(WonderID::TAJIMA_HALL);
    // A wonder counts as standing once its progress equals the years it takes.
    hall.buildProgressYears = hall.yearsToBuild;
    hall.buffPct = 5;
    // The hall adds 5 % to a gain, so 11 becomes 11.55, but it leaves a loss of -30 as it is. The
    // table value itself does not change.
    for (const auto& [tax, sure, expected] : {std::tuple{0, 11, 11.55}, {13, 1, 1.05}, {40, -30, -30}}) {
        Nation().taxPercent = tax;
        EXPECT_EQ(Nation().CalcTaxHappiness(tax), sure);
        EXPECT_NEAR(Nation().CalcYearlyHappiness(), expected, 1e-9);
    }
    Nation().taxPercent = 0;
    std::map<int, int> years;
    for (int i = 0; i < 60; i++) {
        Nation().happiness = 0;
        NationYear();
        years[Nation().happiness]++;
        // The diary has to show the whole number that was drawn, 11 or 12, and not a second draw
        // or the fraction.
        EXPECT_THAT(Diary(), HasSubstr(fmt::format("(+{})", Nation().happiness)));
    }
    EXPECT_THAT(years, testing::ElementsAre(testing::Key(11), testing::Key(12)));
}

TEST_F(LeaderNation, AnAnarchyThatWasChosenVariesFromYearToYear) {
    using Boost = CountryBoostMultiplierID;
    Government::SelectGovtStyle(GovtStyleID::ANARCHY);
    engine::Settle();
    player.Press("Switch");
    DialogTexts();
    std::set<std::pair<Boost, double>> effects;
    for (int year = 0; year < 30; year++) {
        // Set back every year, so that bad years do not pile up over the 30.
        Nation().happiness = 50;
        // Collected before the year runs, as the next one may bring other effects. The set keeps
        // each pair of effect and strength once, so its size shows how much they vary.
        for (const GovtBuffObj& effect : Nation().anarchyBuffObjs)
            effects.emplace(effect.countryBoostMultiplierID, effect.effectPct);
        NationYear();
    }
    EXPECT_GT(effects.size(), 10);
    for (const Boost unfelt : {Boost::BRIBE_EFFICIENCY, Boost::BATTLE_VICTORY, Boost::NONE})
        EXPECT_THAT(effects, testing::Not(Contains(testing::Key(unfelt))));
}

TEST_F(LeaderNation, TradesGivesAndBribes) {
    NpcCountry& peru = Npc("Peru");
    peru.goods = 10, peru.treasury = 1e6, peru.buyingPrice = 20'000;
    Nation().goods = 100, Nation().treasury = 0;
    // Peru can pay for 1,000,000 / 20,000 = 50 goods. Out of 100 goods, 51 % is one too many and
    // is declined, while 50 % takes her last money.
    for (const auto& [percent, answer] : {std::pair{"51", "Declined"}, {"50", "Traded"}}) {
        PressInRowOf("Peru", "tradeBtn");
        player.Choose("goodsSlider", percent);
        player.Press("Sell");
        EXPECT_THAT(DialogTexts(), Contains(StartsWith(answer)));
    }
    EXPECT_EQ(std::tuple(Nation().treasury, Nation().goods, peru.treasury, peru.relations), std::tuple(1e6, 50, 0, 4));
    EXPECT_EQ(AchievementManager::GetProgress(GOODS_SOLD), 50);

    PressInRowOf("Peru", "bribeBtn");
    Confirm(10);
    EXPECT_THAT(DialogTexts(), Contains(HasSubstr("Amicable")));
    // The same 10 on the slider that won over Peru, whose treasury was empty, is too little for
    // China and sours her enough to refuse trade.
    PressInRowOf("China", "bribeBtn");
    Confirm(10);
    DialogTexts();
    PressInRowOf("China", "tradeBtn");
    EXPECT_THAT(DialogTexts(), Contains(StartsWith("Refused"))) << "A paltry bribe is an insult";

    NpcCountry& china = Npc("China");
    china.goods = 100, china.relations = 0, Nation().goods = 1000;
    PressInRowOf("China", "giftBtn");
    Confirm(100);
    DialogTexts();
    // China gets 48 goods of the 1000 offered, as that already earns the 5 points a single gift
    // can bring. The rest is kept.
    EXPECT_EQ(std::pair(Nation().goods, china.relations), std::pair(952.0, 5)) << "More would please nobody more";

    // Relations end at 20, so from 19 one point is left to gain and just 13 goods are taken for
    // it.
    china.goods = 1000, china.relations = 19, Nation().goods = 1000;
    PressInRowOf("China", "giftBtn");
    Confirm(100);
    EXPECT_THAT(DialogTexts(), Contains(HasSubstr("Relations: +1")));
    EXPECT_EQ(Nation().goods, 987) << "One point is all that fits";

    Nation().currGovtStyleID = GovtStyleID::COMMUNISM;
    PressInRowOf("Peru", "giftBtn");
    EXPECT_THAT(DialogTexts(), Contains(StartsWith("Denied")));
    EXPECT_LT(Nation().GetCostPerUnit(MILITARY), 2250) << "An efficient army is a cheaper one";
}

TEST_F(LeaderNation, BuysWhatAFriendOffers) {
    // With Peru as the only nation left, the offer has to come from her.
    KeepOnly({"Peru"});
    NpcCountry& peru = Npc("Peru");
    peru.goods = 1000, peru.relations = 10;
    Nation().goods = 0, Nation().treasury = 1e9;
    const double price = peru.sellingPrice;
    EXPECT_GT(price, 18'000);
    // Takes the chance out of whether an offer is made. How many goods it holds is still open, so
    // the checks below compare both sides with each other.
    LeaderManager::instance->alwaysTrade = true;
    Diplomacy::RollNpcTrade();
    engine::Settle();
    player.Press("Accept");
    const double goods = Nation().goods;
    EXPECT_GT(goods, 0);
    EXPECT_EQ(peru.goods, 1000 - goods);
    EXPECT_EQ(Nation().treasury, 1e9 - std::round(goods * price));
    EXPECT_EQ(peru.relations, 11);
}

TEST_F(LeaderNation, ChangesItsGovernmentThroughAnarchy) {
    Nation().taxPercent = 30;
    // Fixes the length of the anarchy, so the second year below is the one that ends it.
    Nation().possibleAnarchyYears = 2;
    OpenPage("Country");
    player.Press("Change Government");
    EXPECT_TRUE(player.TryPress("listAdapter.5.expandBtn"));
    // The row can be unfolded to read about the monarchy, yet offers no way to buy it.
    EXPECT_FALSE(player.TryPress("listAdapter.5.buyBtn")) << "No nation switches to a monarchy, with the item or not";
    player.Press("listAdapter.1.selectBtn");
    // Kept until the new government is in place, when its forecast of the income can be compared
    // with the real one.
    const std::string question = player.Reads();
    const double population = Nation().population;
    player.Press("Switch");
    // The anarchy's limit caps the tax at 5 without overwriting the 30 that was chosen, which
    // returns with the Republic.
    EXPECT_EQ(Nation().GetTax(), 5);
    EXPECT_FALSE(player.TryPress("Change Government"));
    OpenPage("Allocation");
    EXPECT_FALSE(player.TryPress("setTaxBtn")) << "The limit's own tax is none that was chosen";
    NationYear();
    EXPECT_LT(Nation().happiness, 12);
    EXPECT_EQ(Nation().currGovtStyleID, GovtStyleID::ANARCHY);
    EXPECT_THAT(NationYear(), Contains(HasSubstr("change governance to Republic")));
    EXPECT_EQ(Nation().maxTax, 40);
    EXPECT_EQ(Nation().GetTax(), 30) << "The anarchy's limit ends with it";
    // The forecast was made for this many people, so the changes of two years are undone before
    // comparing.
    Nation().population = population;
    EXPECT_THAT(question,
                HasSubstr("→ " + ui::PlainText(ZtUtils::MoneyBalanceFormat(Nation().CalcYearlyTreasuryGain(), true))));
    EXPECT_TRUE(Nation().anarchyBuffObjs.empty() && Nation().HasEffect(MiscCountryEffectID::CAN_APPEASE_CITIZENS));

    Government::SelectGovtStyle(GovtStyleID::MONARCHY);
    EXPECT_THAT(DialogTexts(), Contains(StartsWith("Denied")));
    // Leaving Communism for Democracy is allowed but asks with a warning, whereas leaving a
    // monarchy is refused outright, as is choosing one.
    Nation().currGovtStyleID = GovtStyleID::COMMUNISM;
    Government::SelectGovtStyle(GovtStyleID::DEMOCRACY);
    EXPECT_THAT(DialogTexts(), Contains(HasSubstr("no way back to Communism"))) << "It was never unlocked";
    Nation().currGovtStyleID = GovtStyleID::MONARCHY;
    Government::SelectGovtStyle(GovtStyleID::DEMOCRACY);
    EXPECT_THAT(DialogTexts(), Contains(StartsWith("Denied")));
}

TEST_F(LeaderNation, BuildsOneWonderAtATime) {
    PlayerCountry& nation = Nation();
    const Wonder& monolith = nation.wonderDynamicDict.at(WonderID::MONOLITH);
    nation.treasury = 2e12, nation.goods = 2e6;
    Wonders::BuildWonder(WonderID::COLOSSUS);
    DialogTexts();
    // Gives the Colossus a year to build, so there is progress that the change to another wonder
    // must wipe out.
    NationYear();

    // Exactly the price, so one dollar or one good less has to be refused.
    nation.treasury = monolith.cost, nation.goods = monolith.goodsCost;
    Wonders::BuildWonder(WonderID::MONOLITH);
    engine::Settle();
    player.Press("Continue");
    // The money goes missing while the question is open, so the check before it is not enough and
    // a second one must follow the answer.
    nation.treasury--;
    EXPECT_THAT(DialogTexts(), Contains(StartsWith("Empty Coffers"))) << "The money is counted again";
    nation.treasury++;
    nation.goods--;
    Wonders::BuildWonder(WonderID::MONOLITH);
    EXPECT_THAT(DialogTexts(), testing::ElementsAre(StartsWith("Not Enough Goods")));
    nation.goods++;
    OpenPage("Wonders");
    for (const char* button : {"constructBtn", "listAdapter.5.selectBtn", "Continue", "Okay", "Okay"})
        player.Press(button);
    EXPECT_EQ(Wonders::GetWonderInConstruction(), WonderID::MONOLITH);
    EXPECT_EQ(nation.wonderDynamicDict.at(WonderID::COLOSSUS).buildProgressYears, 0);
    // Money and goods were exactly enough, so both end at 0.
    EXPECT_EQ(nation.treasury + nation.goods, 0);

    // Runs one year fewer than the wonder needs. Until then land keeps its full price of 10,000,
    // and the year after this loop completes the building.
    for (int year = 1; year < monolith.yearsToBuild; year++) NationYear();
    EXPECT_EQ(Domestic::CalcLandPurchaseAmountBuffed(), 10'000);
    EXPECT_THAT(NationYear(), Contains(StartsWith("Wonder Constructed")));
    // The strength of the effect varies, so the price may lie between 7399 and 8601, a cut of
    // roughly 14 to 26 %.
    EXPECT_NEAR(Domestic::CalcLandPurchaseAmountBuffed(), 8000, 601);
    ExpectGoals({{WONDERS_BUILD, 1}});
    OpenPage("Wonders");
    EXPECT_THAT(player.Reads(), HasSubstr("Monolith\nAn absolute unit of stone\nLand is cheaper to buy by"));

    Wonder& octagon = nation.wonderDynamicDict.at(WonderID::OCTAGON);
    octagon.isBuilding = true;
    // One year short of completion, so the next year finishes it without building it from the
    // start.
    octagon.buildProgressYears = octagon.yearsToBuild - 1;
    NationYear();
    // The stored value must equal one worked out anew, so allocations are refreshed after the
    // wonder stands and not a year later.
    EXPECT_EQ(nation.Allocation(MILITARY).value,
              nation.CalcEstimatedProduction(MILITARY, nation.CalcYearlyTreasuryGain() / 4))
        << "It counts at once";
}

TEST_F(LeaderNation, HasWondersThatHelpItToGrowTradeAndFight) {
    // Runs a deed first without and then with the wonder, from the same seed, and returns the
    // ratio. Chance falls alike in both runs, so the wonder alone makes the difference. The deed
    // must set up its own state and must not yield 0 without the wonder, and the wonder stays
    // standing afterwards.
    const auto timesAsMuchWith = [](WonderID id, const std::function<double()>& deed) {
        Wonder& wonder = Nation().wonderDynamicDict.at(id);
        wonder.buffPct = 100;
        double outcomes[2];
        for (const bool stands : {false, true}) {
            wonder.buildProgressYears = stands ? wonder.yearsToBuild : 0;
            Chance::Seed(TestSeed());
            outcomes[stands] = deed();
        }
        return outcomes[1] / outcomes[0];
    };
    const auto trade = [&] {
        NpcCountry& peru = Npc("Peru");
        // Peru has money to spare, so the trade is limited by the 50 goods: they bring 1,000,000,
        // or twice that with the wonder. Everything the trade changes is set again here, as it
        // runs twice for each ratio.
        peru.goods = 100, peru.treasury = 1e9, peru.buyingPrice = 20'000, peru.relations = 0;
        Nation().goods = 50, Nation().treasury = 0;
        Diplomacy::TradeCountry(peru.id);
        engine::Settle();
        player.Choose("goodsSlider", "100");
        player.Press("Sell");
        DialogTexts();
    };
    using enum WonderID;
    EXPECT_NEAR(timesAsMuchWith(WEASTER_ISLAND, [] { return Nation().DrawPopulationChange(); }), 2, 1e-6);
    EXPECT_EQ(timesAsMuchWith(STONE_HEDGE, [&] { return trade(), Nation().treasury; }), 2);
    // STONE_HEDGE still stands from the line above, but it does so in both runs and cancels out.
    EXPECT_EQ(timesAsMuchWith(WORLD_FAIR, [&] { return trade(), Npc("Peru").relations; }), 2);
    const auto fight = [] {
        Arm(Nation(), 1000), Arm(Npc("Peru"), 1000);
        Wars::EnterWar(Nation(), Npc("Peru"), true);
        Wars::HandleWarAdvance();
        Wars::HandleWarEnd(Leader().FindWar(Nation().warID), true);
        DialogTexts();
        // Measures what the war cost Peru, so a stronger attack gives a larger number.
        return 1000 - Npc("Peru").militaryUnits;
    };
    // Here a strength of 100 means a tenth more losses for the enemy, not twice as many as with
    // the others.
    EXPECT_NEAR(timesAsMuchWith(RIFLE_TOWER, fight), 1.1, 1e-6);
}

}  // namespace
