/*
 * Plays the career of a national leader from founding or taking over a nation, through unrest,
 * stories and war, to stepping down, overthrow or inheritance. The two aliases only give the
 * suites their names: LeaderEntry cases start without a nation, LeaderOffice cases start already
 * leading one. A case usually sets fields of the shared life or nation directly, lets a year or a
 * dialog run, then checks both the model and the texts the player reads. Because the model is
 * global, the order of steps matters, above all around NewGameAsChild, after which Life() belongs
 * to the child.
 */
#include "careers/leader/LeaderTest.h"
#include "careers/leader/government/Government.h"
#include "careers/leader/office/Office.h"
#include "careers/leader/wars/Wars.h"
#include "core/GameController.h"
#include "core/SecureGameData.h"
#include "core/death/Obituary.h"
#include "life/people/children/Child.h"
#include "meta/lifepoints/LpUtils.h"
#include "progression/ProgressionUtils.h"
#include "save/SaveDataManager.h"
#include "staticdata/EventType.h"
#include "staticdata/ZtEvent.h"

namespace {

using LeaderEntry = CareerTest;

using LeaderOffice = LeaderTest;

TEST_F(LeaderEntry, BeginsOnlyWithANationWhoseNameIsFree) {
    Enter(Tier2Type::LEADER);
    EXPECT_FALSE(player.TryPress("Lead Current Nation"));
    player.Press("Create a Nation");
    EXPECT_FALSE(player.TryPress("Create"));
    // The odd capitals show that the comparison with existing countries ignores case; an exact
    // match would let this name through.
    player.Type("nameInput", "gHaNa");
    player.Press("Create");
    EXPECT_THAT(player.Reads(), HasSubstr("Country already exists"));
    EXPECT_FALSE(Life().InT2Career());

    // The spaces and braces must be gone by the time the name is shown: the check below expects
    // plain "Marlavia".
    player.Type("nameInput", " Marlavia{} ");
    player.Choose("titleDropdown", "Queen");
    player.Press("selectGovtStyleBtn");
    EXPECT_FALSE(player.TryPress("listAdapter.5.selectBtn")) << "A monarchy needs the item";
    // Grants exactly the price of the item, so the purchase in the list below can succeed.
    Account().lifePoints = LpUtils::GetData(LPItemType::GOVERNANCE_ARCHIVES).lpCost;
    // Row 5 is refused above and becomes selectable once the item is bought. The list is then
    // opened again and row 2 chosen, so the last choice is the one the nation is founded with, and
    // the tax check below is about that one.
    for (const char* press : {"listAdapter.5.expandBtn", "listAdapter.5.buyBtn", "Buy", "Okay", "selectGovtStyleBtn",
                              "listAdapter.5.selectBtn", "selectGovtStyleBtn", "listAdapter.2.selectBtn"})
        player.Press(press);
    player.Press("Create");
    player.Press("Great");
    // What follows is read after a restart, so the career, title, nation and other countries have
    // to survive it.
    Restart();
    EXPECT_EQ(Life().currentTier2, Tier2Type::LEADER);
    EXPECT_EQ(Leader().title + " of " + Life().displayCountry, "Queen of Marlavia");
    EXPECT_EQ(Nation().GetTax(), 5) << "An anarchy has its limit from the start";
    EXPECT_GT(Leader().npcCountries.size(), 150);
    EXPECT_NEAR(Leader().npcCountries[0]->buyingPrice, 20'000, 1000) << "They trade from the first year on";
}

TEST_F(LeaderEntry, TakesOverExactlyTheCountryOneLivesIn) {
    Life().country = "Guinea";
    Office::LeadCurrentCountry();
    EXPECT_EQ(Nation().name, "Guinea");
    // The country must leave the list of others when the player takes it over, or it would exist
    // twice.
    EXPECT_EQ(std::ranges::count(Leader().npcCountries, "Guinea", &NpcCountry::name), 0);
    EXPECT_EQ(Nation().landData.GetLandLevel(), int(Nation().size));
    // Half of the yearly gain is expected in the treasury allocation, with a difference of 1
    // allowed for rounding.
    EXPECT_NEAR(Nation().Allocation(AllocationType::TREASURY).value, Nation().CalcYearlyTreasuryGain() / 2, 1);

    // Guinea is now neither the nation's name nor in the list of others, though Life().country
    // still holds it. That last field alone must not make the name count as taken.
    Nation().name = "Thornland";
    EXPECT_FALSE(Office::IsNameTaken("Guinea")) << "It can have its old name back";
}

TEST_F(LeaderOffice, ANationThatWasLeftIsInTheNextWorldOnce) {
    OpenPage("Country");
    player.Press("Actions");
    player.Press("Rename Nation");
    player.Type("inputField", "FRANCE");
    player.Press("Rename");
    EXPECT_THAT(player.Reads(), HasSubstr("Country already exists"));
    player.Type("inputField", "Ostrane");
    player.Press("Rename");
    player.Press("Okay");
    EXPECT_EQ(Life().displayCountry, "Ostrane");
    for (const char* press : {"Actions", "Change Title"}) player.Press(press);
    player.Choose("dropdown", "Emperor");
    for (const char* press : {"Select Title", "Okay"}) player.Press(press);
    player.Press("Actions");
    player.Press("Step Down");
    EXPECT_THAT(player.Reads(), HasSubstr("Treasury Withdrawals"));
    player.Press("Step Down");
    player.Press("Okay");
    EXPECT_FALSE(Life().InT2Career() || Life().leaderData);
    EXPECT_EQ(Life().displayCountry, "Ghana");
    EXPECT_THAT(ui::PlainText(Obituary::Of(Life(), "").text), HasSubstr("Emperor of Ostrane until you retired"));

    // Adds a former name that differs only in case from a country that exists. Founding Pell must
    // bring back Ostrane but no second France, so exactly one custom country is expected.
    // Marlavia, the name before the renaming, must not return either.
    Life().previousCountryNames.push_back("france");
    Found("Pell", GovtStyleID::REPUBLIC);
    EXPECT_EQ(std::ranges::count(Leader().npcCountries, true, &NpcCountry::isCustom), 1);
    EXPECT_TRUE(Npc("Ostrane").isCustom);
}

TEST_F(LeaderOffice, ThreeYearsOfUnrestDeposeUnlessTheCitizensAreSatisfied) {
    // A tax of 40 is the lever for unrest in this case and 13 the one for calm; happiness itself
    // is never set here.
    Nation().taxPercent = 40;
    EXPECT_THAT(NationYear(), Contains(HasSubstr("above -30 in 3 years")));
    EXPECT_THAT(player.Reads(), HasSubstr("3 YRS"));
    // The first pair is spelled out because it gives the list its element type; the braces after
    // it convert to that type.
    for (const auto& [page, button] : {std::pair{"Wonders", "Construct Wonder"}, {"Country", "Change Government"}}) {
        OpenPage(page);
        player.Press(button);
        EXPECT_THAT(DialogTexts(), testing::ElementsAre(StartsWith("Not the Time")));
    }
    // One satisfied year cancels the countdown, which is why the next unrest starts again from 3
    // years instead of going on at 2.
    Nation().taxPercent = 13;
    EXPECT_THAT(NationYear(), Contains(StartsWith("Satisfied")));

    Nation().taxPercent = 40;
    // These three years use up the warnings; the Advance further down is the fourth year, the one
    // that deposes.
    for (const char* left : {"3 years", "2 years", "1 year"}) EXPECT_THAT(NationYear(), Contains(HasSubstr(left)));

    // A story of that same year finds no nation to change.
    ZtEvent story{.eventType = EventType::NATION, .eventString = "{other_country} calls.", .eventTitle = "Call"};
    story.leaderPosAction = {.action_string = "answer", .result = "We talked.", .treasury = 5};
    // The story is raised before the year advances, so it is answered when the nation is already
    // gone. Its result must then be dropped: neither the 5 for the treasury nor "We talked" may
    // arrive.
    EventsManager::instance->HandleEvent(story);
    LeaderManager::instance->Advance();
    player.AnswerAll();
    EXPECT_FALSE(HasNation());
    EXPECT_THAT(Diary(), testing::AllOf(HasSubstr("I was overthrown"), Not(HasSubstr("We talked"))));
    EXPECT_THAT(player.Reads(), Not(HasSubstr("YR")));
}

TEST_F(LeaderOffice, PrisonMattersToANationThatIsOrGrowsUnhappy) {
    // Either cause is enough. Tax 13 without a countdown gives an empty text, tax 40 gives a
    // warning before any countdown has begun, and tax 13 with 2 years left still warns because the
    // unrest is running.
    for (const auto& [tax, countdown, matters] :
         {std::tuple{13, LeaderData::NO_COUNTDOWN, false}, {40, LeaderData::NO_COUNTDOWN, true}, {13, 2, true}}) {
        Nation().taxPercent = tax;
        Leader().kickedInYears = countdown;
        EXPECT_EQ(Office::GetLossInPrison(Life()) != "", matters) << tax << ", " << countdown;
    }
}

TEST_F(LeaderOffice, UnrestBetweenTwoBirthdaysCountsTheNextOne) {
    // The warning of 3 years comes at once, between birthdays, so the next birthday already says 2
    // and the third one deposes. Unrest first found on a birthday, as in the case above, lasts
    // until the fourth.
    ChangeHappiness(-90);
    EXPECT_THAT(DialogTexts(), Contains(HasSubstr("above -30 in 3 years")));
    for (const char* left : {"2 years", "1 year"}) EXPECT_THAT(NationYear(), Contains(HasSubstr(left)));
    NationYear();
    EXPECT_FALSE(HasNation());
}

TEST_F(LeaderOffice, UnrestEndsWithTheGovernmentThatItWasAgainst) {
    Nation().possibleAnarchyYears = 2;
    Government::SelectGovtStyle(GovtStyleID::DICTATORSHIP);
    engine::Settle();
    player.Press("Switch");
    Nation().happiness = -90;
    EXPECT_THAT(NationYear(), Contains(HasSubstr("above -5 in 3 years")));
    EXPECT_THAT(Diary(), HasSubstr("My nation, Marlavia"));
    // Happiness is not raised here, so the end of the unrest has to come from the change of
    // government. A count begun at 3 would otherwise depose in the fourth year, which falls inside
    // the loop below.
    EXPECT_THAT(NationYear(), Contains(HasSubstr("unrest ended")));
    for (int year = 0; year < 3; year++) NationYear();
    // Shows that the nation survived while still unhappy, not because its mood had recovered.
    EXPECT_LT(Nation().happiness, -5);
    EXPECT_TRUE(HasNation());
}

TEST_F(LeaderOffice, AStoryChangesTheNationThatItNamedOrCannotBePaid) {
    KeepOnly({"Peru", "Chad"});
    ZtEvent story{.eventType = EventType::NATION, .eventString = "{other_country} calls.", .eventTitle = "Call"};
    // The loss of units is far larger than the army, so it has to stop at 0 instead of going
    // negative, as checked at the end.
    story.leaderPosAction = {.action_string = "answer",
                             .result = "We talked.",
                             .country_friendship = 8,
                             .goods = 1e6,
                             .land = 2e6,
                             .millitary = -1e9};
    story.leaderNegAction = {.action_string = "pay", .result = "We paid.", .treasury = -1e12};
    const double treasury = Nation().treasury, goods = Nation().goods, land = Nation().landData.landSize;
    EventsManager::instance->HandleEvent(story);
    engine::Settle();
    player.Press("Pay");
    EXPECT_THAT(DialogTexts(), Contains(StartsWith("Broke")));
    // An exact comparison: a choice that cannot be paid must take nothing, not even a part.
    EXPECT_EQ(Nation().treasury, treasury);

    Account().ownedItems[LPItemType::ALL_SEEING_EYE] = true;
    EventsManager::instance->HandleEvent(story);
    engine::Settle();
    const int previewed = std::stoi(player.Shows("statChangeText"));
    const std::string told = ModalManager::instance->Front()->descText.Get();
    // With two countries left, reversing the list moves both. An answer that remembered a position
    // instead of the country would now change the wrong one.
    std::ranges::reverse(Leader().npcCountries);
    player.Press("Answer");
    // The name is cut from the story text: "Peru calls." gives "Peru". Comparing the relations
    // themselves with the previewed change relies on them having started at 0.
    EXPECT_EQ(Npc(told.substr(0, told.find(" calls."))).relations, previewed);
    // Amounts vary around the story's figures: 8 may become 6 to 10, goods 750,000 to 1,250,000
    // and land 1.5 to 2.5 million.
    EXPECT_NEAR(previewed, 8, 2);
    EXPECT_EQ(Nation().availableUnits, 0);
    EXPECT_NEAR(Nation().goods - goods, 1e6, 250'000);
    EXPECT_NEAR(Nation().landData.landSize - land, 2e6, 500'000);
}

TEST_F(LeaderOffice, AStoryIsOfNobodyWhoIsAnEnemy) {
    KeepOnly({"Peru", "Chad"});
    Wars::EnterWar(Nation(), Npc("Peru"), true);
    DialogTexts();
    const ZtEvent story{.eventType = EventType::NATION,
                        .eventString = "{other_country} calls.",
                        .eventTitle = "Call",
                        .leaderPosAction = {.action_string = "answer", .result = "We talked."}};
    // The country is picked by chance, so one try proves little. If both were equally likely, an
    // enemy would stay unseen in 20 tries only about once in a million.
    for (int i = 0; i < 20; i++) {
        EventsManager::instance->HandleEvent(story);
        EXPECT_THAT(DialogTexts(), Contains(HasSubstr("Chad calls.")));
    }
    EXPECT_THAT(EventsManager::instance->PickEventTypes(), Contains(EventType::NATION));
    Wars::EnterWar(Nation(), Npc("Chad"), true);
    DialogTexts();
    // With both countries at war nobody is left to tell such a story about, so that type must drop
    // out of the choice altogether.
    EXPECT_THAT(EventsManager::instance->PickEventTypes(), testing::ElementsAre(EventType::LEADER));
}

TEST_F(LeaderOffice, OnlyACloseChildInheritsAndOnlyAMonarchyPassesWhole) {
    const struct {
        GovtStyleID style;
        int closeness;
        bool isBiological;
        const char* told;
        double leastKept, mostKept;
    } cases[] = {{GovtStyleID::DEMOCRACY, 50, true, "not close enough", 0, 0},
                 {GovtStyleID::MONARCHY, 90, false, "not born into royalty", 0, 0},
                 {GovtStyleID::REPUBLIC, 51, false, "gift for governance", 0.4, 0.49},
                 {GovtStyleID::MONARCHY, 51, true, "born into royalty", 1, 1}};
    for (const auto& [style, closeness, isBiological, told, leastKept, mostKept] : cases) {
        // Each round goes on with the child of the round before, so age and any waiting
        // inheritance are reset first. The generation number keeps the names of the realms apart.
        SetAge(50);
        Life().monarchyData = nullptr;
        const std::string name = fmt::format("Realm {}", Life().generationNum);
        Found(name, style);
        Arm(Nation(), 1000);
        Nation().population = 2 * Nation().landData.GetMaxPopulation();  // A lost war took half of the land.
        Wars::EnterWar(Nation(), Npc("Peru"), true);
        // Taken before the new game starts, because Life() then no longer leads to the parent's
        // data.
        const auto parent = Life().leaderData;
        const auto child = Child::Create(Gender::male, nullptr, false, 20);
        child->closeness = closeness;
        child->isBiological = isBiological;
        ASSERT_TRUE(GameController::instance->NewGameAsChild(*child, 15));
        DialogTexts();

        EXPECT_THAT(Diary(), HasSubstr(told));
        EXPECT_EQ(std::ranges::count(Life().previousCountryNames, name), 1);
        const auto heir = Life().monarchyData;
        // Without an inheritance the share counts as 0, which is what the two refused cases
        // expect.
        const double atFront = heir ? heir->FindWar(heir->country.warID)->alliance1.GetCurrUnits() : 0;
        EXPECT_THAT(atFront / 1000, testing::AllOf(testing::Ge(leastKept - 1e-9), testing::Le(mostKept + 1e-9)))
            << told;
        // The heir's share must be worked out on separate data; if the war were shared, the
        // reduction for the republic would show up here too.
        EXPECT_EQ(parent->FindWar(parent->country.warID)->alliance1.GetCurrUnits(), 1000);
    }

    SaveDataManager::instance->Save();
    Restart();
    EventsManager::instance->disableRandomDeath = true;
    player.answers = Player::Answers::FIRST;
    player.Age(3);
    ASSERT_TRUE(HasNation());
    EXPECT_TRUE(Nation().IsMonarchy() && Nation().IsAtWar() && !Life().monarchyData);
    // The parent left twice the population that the land can hold, so taking over has to bring it
    // down to the limit.
    EXPECT_LE(Nation().population, Nation().landData.GetMaxPopulation());
    EXPECT_THAT(Diary(), HasSubstr("I have been crowned the President of Realm"));
}

TEST_F(LeaderOffice, AQueenTakesOverFromAKingWithAWholeYearAndAllOfTheCountBeforeHer) {
    Leader().title = "King";
    // The parent has used up this year's actions. The heir must get them back, or the Set Tax and
    // Set Allocation buttons below would refuse.
    for (bool* done : {&Nation().taxSetThisYear, &Nation().allocatedThisYear, &Nation().reinforcedThisYear})
        *done = true;
    Nation().withdrawYearCount = 2;
    Nation().happiness = -90;
    Leader().minHappiness = -30;
    // The parent was one year from being deposed. The heir starts without unrest, and as the
    // nation is still unhappy, a new count runs from the full 3 years.
    Leader().kickedInYears = 1;
    const auto child = Child::Create(Gender::female, nullptr, false, 20);
    child->closeness = 100;
    ASSERT_TRUE(GameController::instance->NewGameAsChild(*child, 17));
    DialogTexts();
    EventsManager::instance->disableRandomDeath = true;
    player.answers = Player::Answers::FIRST;
    player.Age();

    ASSERT_TRUE(HasNation());
    EXPECT_THAT(Diary(), HasSubstr("I have become the Queen of Marlavia"));
    EXPECT_FALSE(Nation().reinforcedThisYear || Leader().IsInUnrest());
    EXPECT_EQ(Nation().withdrawYearCount, 0);
    OpenPage("Allocation");
    player.Choose("taxSlider", "20");
    player.Choose("goodsRow.slider", "0");
    EXPECT_TRUE(player.TryPress("Set Tax") && player.TryPress("Set Allocation"));
    for (const char* left : {"3 years", "2 years", "1 year"}) EXPECT_THAT(NationYear(), Contains(HasSubstr(left)));
}

TEST_F(LeaderOffice, OnlyAMonarchsTitleFollowsTheGender) {
    // King, Queen and Monarch replace each other with the gender; a title outside that group, such
    // as Maharaja, is left as it is.
    for (const auto& [gender, title, expected] : {std::tuple{"male", "Queen", "King"},
                                                  {"female", "King", "Queen"},
                                                  {"they", "Queen", "Monarch"},
                                                  {"male", "Maharaja", "Maharaja"}}) {
        Leader().title = title;
        Life().SetGender(gender);
        EXPECT_EQ(Life().GetJobTitle(), expected);
    }
}

TEST_F(LeaderOffice, TheObituaryCountsOnlyOnesOwnYearsWarsAndTrades) {
    Wars::EnterWar(Nation(), Npc("Peru"), true);
    Leader().yearsAsLeader = 20;
    // These are the parent's totals. None of the 4s or the 20 years may reach the child's
    // obituary, which counts just the inherited war with Peru that is still being fought, as 1 war
    // and 0 won.
    Leader().warCount = Leader().warsWonCount = Leader().tradeCount = Leader().conquestCount = 4;
    const auto child = Child::Create(Gender::female, nullptr, false, 20);
    child->closeness = 100;
    ASSERT_TRUE(GameController::instance->NewGameAsChild(*child, 17));
    DialogTexts();
    EventsManager::instance->disableRandomDeath = true;
    player.answers = Player::Answers::FIRST;
    player.Age();
    ASSERT_TRUE(HasNation());
    // Chosen for its article: the text has to say "The Netherlands".
    Nation().name = "Netherlands";
    EXPECT_THAT(ui::PlainText(Office::GetObituary(Life())),
                testing::AllOf(HasSubstr("The Netherlands fought in 1 war and won 0 of them"),
                               HasSubstr("Total Trades: 0"), testing::Not(HasSubstr("Conquered"))));
    Office::LeaveLeaderPath(true);
    EXPECT_THAT(Life().obitDataList.back().obitString, HasSubstr("deposed after <b>less than a year"));
}

TEST_F(LeaderOffice, AnHeirWhoDeclinesIsShownWithTheCountryTheyLiveIn) {
    const std::string nation = Nation().name;
    const auto child = Child::Create(Gender::male, nullptr, false, 20);
    child->closeness = 100;
    child->isBiological = true;
    ASSERT_TRUE(GameController::instance->NewGameAsChild(*child, 15));
    DialogTexts();
    // While the inheritance waits, the heir is already shown under the nation's name; declining
    // has to undo that.
    EXPECT_EQ(Life().displayCountry, nation);
    SetAge(16);
    ProgressionUtils::ShowTier2EntryModal(Tier2Type::HERO);
    EXPECT_THAT(DialogTexts(), testing::Contains(HasSubstr("nation waits")));

    Office::OfferInheritedNation();
    engine::Settle();
    // Either label is accepted for the refusal, and the second is tried only if the first is not
    // there.
    ASSERT_TRUE(player.TryPress("Decline") || player.TryPress("Abdicate"));
    Restart();
    EXPECT_FALSE(Life().monarchyData);
    EXPECT_EQ(Life().displayCountry, Life().country);
}

TEST_F(LeaderOffice, AChildWhoIsPassedOverIsShownWithTheCountryTheyLiveIn) {
    const auto child = Child::Create(Gender::male, nullptr, false, 20);
    child->closeness = 10;
    ASSERT_TRUE(GameController::instance->NewGameAsChild(*child, 15));
    // Being passed over leaves no offer to decline, so the parent's nation must disappear from the
    // display as soon as the child's game begins.
    EXPECT_EQ(Life().displayCountry, Life().country);
}

}  // namespace
