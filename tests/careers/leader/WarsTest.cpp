/*
 * Plays out a nation's wars: begun on the page or straight through Wars, fought a year at a time,
 * and ended by victory, surrender or a nuclear strike. Most tests arm the sides with known
 * numbers, start a war, advance it, and compare the units, land and relations with what the
 * dialogs and the diary say. Outcomes wait in dialogs, and reading those with DialogTexts also
 * answers them, so a test that needs one left open calls HandleWarAdvance itself. A nation refers
 * to its war by warID, and the restarts in between show whether both sides of that link were
 * saved.
 */
#include "careers/leader/LeaderTest.h"
#include "careers/leader/nukes/Nukes.h"
#include "careers/leader/wars/Wars.h"
#include "engine/Sound.h"
#include "life/activities/misc/MiscManager.h"

namespace {

struct LeaderWars : LeaderTest {
    // Looks the war up anew at each call and dereferences it unchecked, so it may be used only
    // while the nation is at war. The reference points at the live record: changes made through it
    // count, and it must not be kept beyond the war's end.
    static WarData& War() { return *Leader().FindWar(Nation().warID); }
    // Skips the page and its question. DialogTexts is called for its effect here: it clears the
    // news of the declaration, so that a later reading tells only of what came after.
    static void Attack(const std::string& name) {
        Wars::DeclareWar(Npc(name).id);
        DialogTexts();
    }
    static std::vector<std::string> Battle() {
        Wars::HandleWarAdvance();
        return DialogTexts();
    }
    void OpenStatus() {
        OpenPage("Country");
        player.Press("warStatusBtn");
    }
};

TEST_F(LeaderWars, AreWonAcrossARestartAndPayOnce) {
    // The shares on the screen follow from these two numbers: 100 of 160 units are 62.5%, and 60
    // of 160 are 37.5%.
    Arm(Nation(), 100), Arm(Npc("Peru"), 60);
    PressInRowOf("Peru", "warBtn");
    for (const char* button : {"Declare War", "Okay"}) player.Press(button);
    const auto powerOf = [](double units) { return ZtUtils::NumbersWithCommas(units * WarAlliance::POWER_A_UNIT); };
    ExpectShown("alliance1", {{"namesText", "Marlavia"},
                              {"powerText", powerOf(100)},
                              {"unitsText", "100"},
                              {"slider", "100"},
                              {"share", "62.5"}});
    ExpectShown(
        "alliance2",
        {{"namesText", "Peru"}, {"powerText", powerOf(60)}, {"unitsText", "60"}, {"slider", "100"}, {"share", "37.5"}});
    player.Press("Close");
    EXPECT_EQ(Npc("Peru").relations, -20);
    EXPECT_THAT(engine::sound->music, HasSubstr("war_bgm"));
    // Being at war lowers the happiness multiplier to 0.6. The declaration alone does that, as no
    // battle has been fought yet.
    EXPECT_NEAR(Nation().GetBoostMultiplierByID(CountryBoostMultiplierID::HAPPINESS), 0.6, 1e-9);
    Battle();
    // Losses go by the strength of the other side, at about 0.52 for each enemy unit: 0.52 × 60 =
    // 31.2 leaves 68.8 of 100, and about 0.52 × 100 = 52.002 leaves 7.998 of 60.
    EXPECT_NEAR(Nation().militaryUnits, 68.8, 1e-6);
    EXPECT_NEAR(Npc("Peru").militaryUnits, 7.998, 1e-6);

    FinishAction();
    Restart();
    // Both sizes are taken before the deciding battle, because the victory moves land from one
    // nation to the other.
    const double land = Nation().landData.landSize, theirs = Npc("Peru").landData.landSize;
    // Not Battle(), which would answer the dialogs. The victory has to stay unread for the restart
    // that follows.
    Wars::HandleWarAdvance();
    ExpectGoals({{WARS_WON, 1}});
    EXPECT_EQ(Nation().availableUnits, Nation().militaryUnits) << "All come home";
    const double won = Nation().landData.landSize - land;
    // The victor gains between 40% and 60% of what the loser owned.
    EXPECT_NEAR(won / theirs, 0.5, 0.1);
    EXPECT_THAT(Diary(), HasSubstr("war of Marlavia against Peru has ended in its 3rd year with Marlavia the victor"));

    // The result is still unread.
    FinishAction();
    Restart();
    Battle();
    // Loading the unread result and advancing once more must not hand out the land a second time.
    EXPECT_EQ(Nation().landData.landSize, land + won);
    // The war is gone from the history, yet it has been counted once as fought and once as won.
    // The tuple shows all four values in one failure.
    EXPECT_EQ(std::tuple(Nation().IsAtWar(), Leader().warHistory.size(), Leader().warCount, Leader().warsWonCount),
              std::tuple(false, 0, 1, 1));
    EXPECT_EQ(Nation().availableUnits, Nation().militaryUnits);
    EXPECT_THAT(engine::sound->music, HasSubstr("leader_bgm"));
}

TEST_F(LeaderWars, TheirQuestionSaysHowManyUnitsAVictoryCosts) {
    // Gives how many the question names, or 0 where it speaks of no victory, and how many of the thousand then fell.
    const auto declareAndFight = [&](const std::string& enemy) {
        // The question is read before the button is pressed, since it is a forecast: the battles
        // that follow then show whether it was right.
        PressInRowOf(enemy, "warBtn");
        const std::string question = player.Reads(), lead = "\n\nVictory would cost about ";
        EXPECT_THAT(question, HasSubstr("Defeat could cost your whole army, 60% of land"));
        player.Press("Declare War");
        DialogTexts();
        while (Nation().IsAtWar()) Battle();
        const size_t figure = question.find(lead);
        // The number starts right behind the lead, and atoi stops at the first character that is
        // no digit. The second value counts from 1000, so the nation must be armed with exactly
        // 1000 units before each call.
        return std::pair(figure == std::string::npos ? 0 : std::atoi(&question[figure + lead.size()]),
                         ZtUtils::RoundToInt(1000 - Nation().militaryUnits));
    };
    // Equality alone is not enough: a question that names no victory gives 0, which would match a
    // war without losses.
    const auto isTrue = testing::Truly([](const auto& cost) { return cost.first > 0 && cost.first == cost.second; });

    // Whoever is beaten is conquered, too.
    for (const auto& [enemy, units] : {std::pair{"Peru", 100}, {"Chile", 500}, {"Kenya", 990}}) {
        Arm(Nation(), 1000), Arm(Npc(enemy), units);
        EXPECT_THAT(declareAndFight(enemy), isTrue) << units;
    }
    // One unit more on the other side is enough to lose: the question then promises no victory,
    // and the whole thousand falls.
    Arm(Nation(), 1000), Arm(Npc("Nepal"), 1001);
    EXPECT_EQ(declareAndFight("Nepal"), std::pair(0, 1000));

    // An ally bears its share, and a second enemy joins the first.
    Arm(Nation(), 1000), Arm(Npc("Cuba"), 1000), Arm(Npc("Fiji"), 900);
    Npc("Cuba").relations = 0;
    // Fiji and Cuba fight each other first. Declaring war on Fiji then puts the nation on Cuba's
    // side, so the forecast has to divide the losses between the two.
    Wars::EnterWar(Npc("Fiji"), Npc("Cuba"), false);
    DialogTexts();
    EXPECT_THAT(declareAndFight("Fiji"), isTrue);
    Arm(Nation(), 1000), Arm(Npc("Iran"), 300), Arm(Npc("Mali"), 400);
    // Iran is still undefeated when Mali is asked about, so the figure must cover 300 and 400
    // enemy units together.
    Attack("Iran");
    EXPECT_THAT(declareAndFight("Mali"), isTrue);
}

TEST_F(LeaderWars, UpsetADemocracyAndNoDictatorship) {
    for (const auto& [style, isUpset] : {std::pair{GovtStyleID::DEMOCRACY, true}, {GovtStyleID::DICTATORSHIP, false}}) {
        Nation().currGovtStyleID = style;
        Nation().happiness = 50;
        // Equal armies keep one battle from deciding the war, which is ended by hand further down.
        Arm(Nation(), 1000), Arm(Npc("Peru"), 1000);
        Attack("Peru");
        // Measured while the war is on, to be compared with the same tax after it. Under a
        // democracy the war makes it smaller, under a dictatorship it changes nothing.
        const int gain = Nation().CalcTaxHappiness(0);
        Battle();
        // A year of battle costs a democracy 2 points, 50 → 48. The defeat then takes at least 5
        // more.
        EXPECT_EQ(Nation().happiness, isUpset ? 48 : 50);
        // Ended this way, the war counts as the nation's defeat. Peru therefore survives and can
        // be attacked again in the second pass.
        Wars::HandleWarEnd(Leader().FindWar(Nation().warID), true);
        EXPECT_THAT(DialogTexts(), Contains(StartsWith("Defeat")));
        EXPECT_EQ(Nation().happiness <= 43, isUpset);
        EXPECT_EQ(gain < Nation().CalcTaxHappiness(0), isUpset);
    }
}

TEST_F(LeaderWars, AreBegunByWhoeverHatesTheNationUnlessItHasTheColossus) {
    KeepOnly({"Peru"});
    Npc("Peru").relations = -NpcCountry::MAX_RELATIONS;
    Wonder& colossus = Nation().wonderDynamicDict.at(WonderID::COLOSSUS);
    // The protected case must come first: once a war has begun, the nation would still be in it
    // when the other case is checked.
    for (const bool isSafe : {true, false}) {
        colossus.buildProgressYears = isSafe ? colossus.yearsToBuild : 0;
        // Whether a war breaks out is rolled, so fifty rolls stand for one answer: none may
        // succeed with the wonder, and at least one has to without it.
        for (int year = 0; year < 50; year++) Wars::RollNpcWar();
        EXPECT_EQ(Nation().IsAtWar(), !isSafe);
    }
}

TEST_F(LeaderWars, TheLastConquestLeavesAWorldThatStaysEmpty) {
    KeepOnly({"Peru"});
    // KeepOnly has removed the other nations, so the ranks are worked out again before the last
    // rival falls.
    Leader().UpdateCountryRankings();
    Arm(Nation(), 1e6), Arm(Npc("Peru"), 10);
    Attack("Peru");
    // DialogTexts accepts the conquest that is offered after the victory, which is what empties
    // the world.
    EXPECT_THAT(Battle(), testing::IsSupersetOf({StartsWith("Victory"), StartsWith("Conquest"), StartsWith("Boom!")}));
    EXPECT_TRUE(AchievementManager::IsCompleted(WORLD_DOMINATION));
    EXPECT_THAT(Diary(), HasSubstr("Marlavia is the number one nation"));
    // Loading, ageing and opening the page must each cope with an empty list of nations.
    Restart();
    player.Age();
    OpenPage("Diplomacy");
    EXPECT_TRUE(Leader().npcCountries.empty());
    EXPECT_EQ(Nation().rank, 1);
    MiscManager::instance->Travel();
    EXPECT_THAT(DialogTexts(), Contains(StartsWith("Empty World")));
}

TEST_F(LeaderWars, AConquestIsOfferedAfterARestartUntilItIsAnswered) {
    Arm(Nation(), 1e6), Arm(Npc("Peru"), 10);
    Attack("Peru");
    // Called directly so that the offer stays open. Battle() would have answered it.
    Wars::HandleWarAdvance();
    FinishAction();
    player.Restart();
    // An assertion, because the title and the button below need a dialog in front.
    ASSERT_TRUE(ModalManager::instance->Front());
    EXPECT_EQ(Title(), "Conquest");
    player.Press("Spare");
    EXPECT_THAT(DialogTexts(), testing::Not(Contains(StartsWith("Conquest"))));
    // The refusal has to be saved as well, or the offer would return with the next start.
    player.Restart();
    EXPECT_THAT(DialogTexts(), testing::Not(Contains(StartsWith("Conquest"))));
    EXPECT_EQ(Leader().conquestCount, 0);
}

TEST_F(LeaderWars, AConqueredNationDeclaresNoWarAnymore) {
    Arm(Nation(), 1e6), Arm(Npc("Peru"), 10);
    Attack("Peru");
    Wars::HandleWarAdvance();
    // Peru has been beaten, but the conquest is still unanswered. This declaration comes in
    // between, and must lead to no war news once Peru is conquered.
    Wars::EnterWar(Npc("Peru"), Nation(), false);
    // Set to zero after the war has begun, so that any drop seen below comes from the conquest.
    Npc("Chile").relations = 0;
    // Read once and kept, because reading answers the dialogs and both expectations need the same
    // list.
    const auto news = DialogTexts();
    EXPECT_LT(Npc("Chile").relations, 0) << "No other nation likes to see that.";
    EXPECT_THAT(news, Contains(StartsWith("Boom!")));
    EXPECT_THAT(news, Not(Contains(StartsWith("War"))));
}

TEST_F(LeaderWars, AlliesComeAndShareADefeatAsFriends) {
    // Peru is the one who declares, which puts the nation into alliance2. That is why the rest of
    // the test works on that side.
    Wars::EnterWar(Npc("Peru"), Nation(), false);
    DialogTexts();
    Leader().ChangeMilitaryUnits(Nation(), 1000);
    OpenStatus();
    player.Press("Military Aid");
    EXPECT_EQ(Title(), "No Allies");
    player.Press("Okay");
    player.Press("Reinforce");
    Confirm(100);
    // Even the full slider sends only a part: 800 units stay available, and the button cannot be
    // pressed again.
    EXPECT_EQ(Nation().availableUnits, 800);
    player.Press("Okay");
    EXPECT_FALSE(player.TryPress("Reinforce"));

    ChangeAllRelations(18);
    // A nation that is asked may refuse, so the first in the list is asked until the button no
    // longer works. Patience keeps the loop from running forever.
    for (Patience patience; player.TryPress("Military Aid"); patience.Wane()) {
        player.Press("listAdapter.0.selectBtn");
        player.Press("Okay");
    }
    // Who joins is added at the back, so the last entry is the ally that has just come. It keeps
    // 80% of its army at home.
    const auto ally = Leader().FindNpcCountry(War().alliance2.countryUnitsAliveDict.back().first);
    EXPECT_NEAR(ally->availableUnits / ally->militaryUnits, 0.8, 1e-9);

    player.Press("Surrender");
    EXPECT_THAT(player.Reads(), testing::AllOf(HasSubstr("Nation Happiness: -9"), Not(HasSubstr("Land:"))));
    player.Press("No");
    WarAlliance& ours = War().alliance2;
    // Raising the total instead of killing units makes it look as if half had fallen. Before that,
    // surrender costs happiness but no land.
    ours.totalUnits = ours.GetCurrUnits() * 2;  // Half of them have fallen.
    Nation().treasury = 1e6, Nation().landData.landSize = 1000, Nation().goods = 100;
    player.Press("Surrender");
    // With half the army lost, half of the worst case is due: 60% × 0.5 = 30% of the land, so 300
    // of 1000 km², and likewise 30 of 100 goods. The treasury loses 15%, which is $150,000 of a
    // million.
    EXPECT_THAT(player.Reads(),
                testing::AllOf(HasSubstr("Treasury: -$150"), HasSubstr("Land: -300 km²"), HasSubstr("Goods: -30"),
                               HasSubstr("Nation Happiness: -9"), HasSubstr("Without new land soon")));
    player.Press("Yes");
    EXPECT_GE(Nation().treasury, 850'000);
    EXPECT_EQ(Title(), "Defeat");
    EXPECT_THAT(Diary(), HasSubstr("Marlavia and " + ally->GetDispName(false) + " surrendered to Peru"));
    EXPECT_THAT(DialogTexts(), Not(Contains(StartsWith("War Status"))));
    EXPECT_FALSE(Nation().IsAtWar() || ally->IsAtWar());
    EXPECT_EQ(std::pair(ally->relations, Npc("Peru").relations), std::pair(16, 13));
}

TEST_F(LeaderWars, AnAdversaryChangesSidesAndAFifthNationMakesAWorldWar) {
    Arm(Nation(), 500);
    Wars::EnterWar(Npc("Chile"), Npc("Peru"), false);
    // Chile dislikes the nation, so it would rather join Peru, its enemy until now, than fight
    // beside the nation.
    Npc("Chile").relations = -10;
    DialogTexts();
    PressInRowOf("Chile", "warStatusBtn");
    EXPECT_THAT(player.Reads(), testing::AllOf(HasSubstr("War Status"), HasSubstr("Peru")));
    player.Press("Close");
    PressInRowOf("Peru", "warBtn");
    // What the question has to add up: the units that Chile has in its war with Peru, and Peru's
    // whole army.
    const double theirs = Leader().FindWar(Npc("Peru").warID)->alliance1.GetCurrUnits() + Npc("Peru").militaryUnits;
    EXPECT_THAT(player.Reads(), testing::AllOf(HasSubstr("make Chile join the enemy"), HasSubstr("your side: 500"),
                                               HasSubstr("Against you: " + ZtUtils::NumbersWithCommas(theirs))));
    player.Press("Never Mind");
    Attack("Peru");
    EXPECT_EQ(War().alliance2.GetCountryNames(Leader()), "Peru and Chile");
    EXPECT_EQ(War().alliance1.totalUnits, 500);
    EXPECT_THAT(War().alliance1.allianceName, HasSubstr("Marlavia"));

    // Marlavia, Peru and Chile are three already. Kenya is the fourth, Nepal the fifth that makes
    // it a world war, and Spain the sixth.
    for (const char* name : {"Kenya", "Nepal", "Spain"}) Attack(name);
    EXPECT_EQ(War().worldWarNumber, 3);
    EXPECT_EQ(War().alliance2.GetCountryNames(Leader()), War().alliance2.allianceName);
    // Togo and its four enemies are five nations as well, so this second war raises the count to
    // 4. Marlavia has no part in it, and the obituary leaves it out.
    for (const char* name : {"Cuba", "Fiji", "Iran", "Mali"}) Wars::EnterWar(Npc("Togo"), Npc(name), false);
    EXPECT_EQ(Leader().worldWarCount, 4);
    EXPECT_THAT(ui::PlainText(Office::GetObituary(Life())),
                HasSubstr("1 of these wars was a world war, with the largest world war involving 6 nations"));
}

TEST_F(LeaderWars, ALoadedWorldHasNoWarWithoutMembers) {
    Wars::EnterWar(Npc("Chile"), Npc("Peru"), false);
    Attack("Kenya");
    // An id that belongs to no war, so Nepal claims to be at war with nobody.
    Npc("Nepal").warID = Guid::NewGuid();
    // Leaves the war of Chile and Peru with one side empty. After loading, only the war with Kenya
    // may remain, and Peru must have its units back.
    std::erase_if(Leader().npcCountries, [](const auto& npc) { return npc->name == "Chile"; });
    FinishAction();
    Restart();
    EXPECT_EQ(Leader().warHistory.size(), 1);
    EXPECT_FALSE(Npc("Nepal").IsAtWar() || Npc("Peru").IsAtWar());
    EXPECT_GT(Npc("Peru").availableUnits, 0);
}

TEST_F(LeaderWars, ANukeEndsAWarAndAGreatPowerStrikesBack) {
    PlayerCountry& nation = Nation();
    // Exactly the price of one, so that taking a single unit off either is already too little.
    nation.treasury = Nukes::NUKE_MONEY_COST, nation.goods = Nukes::NUKE_GOODS_COST;
    OpenPage("Country");
    player.Press("Build Nuke");
    EXPECT_THAT(DialogTexts(), Contains(StartsWith("Not Unlocked")));
    nation.wonderDynamicDict.at(WonderID::MANHATTAN_PROJECT).buildProgressYears = 9;
    // Goes through both prices by pointer and restores the first before the second is tried, so
    // each refusal has one cause.
    for (double* price : {&nation.treasury, &nation.goods}) {
        --*price;
        player.Press("Build Nuke");
        EXPECT_THAT(DialogTexts(), Contains(StartsWith("Insufficient")));
        ++*price;
    }
    player.Press("Build Nuke");
    player.Press("Ok");
    EXPECT_EQ(nation.treasury + nation.goods, 0);
    EXPECT_THAT(Diary(), HasSubstr("used $100,000,000 and 2,000,000 goods to build a nuclear weapon"));
    // Building takes two years: the first brings nothing that is checked, the second the finished
    // weapon.
    NationYear();
    EXPECT_THAT(NationYear(), Contains(StartsWith("Nuke Constructed")));
    EXPECT_EQ(nation.nukeBuildProgressYears, 0) << "The next one takes as long";
    ExpectGoals({{COUNTRY_NUCLEAR, 1}});

    Leader().warHistory.clear();
    // The years before may have brought wars. The nations hold warIDs of their own, so clearing
    // the history alone would not bring peace.
    Wars::FixWars(Leader());
    Attack("China");
    const double people = Npc("China").population, ownPeople = nation.population;
    OpenPage("Country");
    for (const char* button : {"Launch", "listAdapter.0.selectBtn", "Launch", "Ok"}) player.Press(button);
    EXPECT_EQ(Title(), "Victory");
    // China is spared because it must still exist to strike back.
    for (const char* button : {"Okay", "Spare", "Okay"}) player.Press(button);
    EXPECT_NEAR(Npc("China").population / people, 0.255, 0.05);
    EXPECT_EQ(Npc("Peru").relations, -15);
    OpenPage("Country");
    EXPECT_FALSE(player.TryPress("Launch")) << "There was only one";

    // Taken after the war, so that the losses measured below are those of the counterstrike alone.
    const double units = nation.militaryUnits, theirNukes = Npc("China").nukeCount;
    Nukes::HandleNpcNukeAdvance();
    EXPECT_THAT(DialogTexts(), Contains(StartsWith("Nuclear Launch Detected")));
    EXPECT_LE(nation.availableUnits, units / 2);
    EXPECT_NEAR(nation.population / ownPeople, 0.505, 0.1);
    EXPECT_EQ(Npc("China").nukeCount, theirNukes - 1);
    // One weapon is left to China, to see that a normal year leads to a strike as well, not just
    // the direct call above.
    Npc("China").nukeCount = 1;
    EXPECT_THAT(NationYear(), Contains(StartsWith("Nuclear Launch Detected")));
}

TEST_F(LeaderWars, AnAllyThatIsNukedLeaves) {
    Attack("Peru");
    // Chile attacks the nation's enemy and so becomes its ally. The strike on it has to throw it
    // out and leave a war of one against one.
    Wars::EnterWar(Npc("Chile"), Npc("Peru"), false);
    Nation().availableNukes = 1;
    Nukes::HandleNukeOnNPC(Npc("Chile").id);
    EXPECT_THAT(DialogTexts(), Contains(StartsWith("Backstabbed")));
    EXPECT_TRUE(War().is1v1() && !Npc("Chile").IsAtWar());
    ExpectGoals({{COUNTRY_NUKE_ALLY, 1}});
}

}  // namespace
