#include "core/GameController.h"
#include "core/SecureGameData.h"
#include "life/assets/AssetManager.h"
#include "life/assets/HomeManager.h"
#include "life/assets/haunted/Haunting.h"
#include "life/assets/homeless/Homelessness.h"
#include "life/assets/houses/Buying.h"
#include "life/assets/houses/HouseDetailsModal.h"
#include "life/assets/houses/HouseUtils.h"
#include "life/assets/houses/Owning.h"
#include "life/assets/parties/Parties.h"
#include "life/assets/renting/Renting.h"
#include "life/assets/residence/Moving.h"
#include "life/assets/residence/Residence.h"
#include "life/assets/vehicles/Vehicle.h"
#include "life/character/body/BodyData.h"
#include "life/people/FamilyTest.h"
#include "meta/lifepoints/LPItemType.h"
#include "progression/achievements/AchievementManager.h"
#include "save/SaveDataManager.h"
#include "staticdata/AssetRows.h"
#include "staticdata/DatabaseHelper.h"
#include "ui/tabs/TabManager.h"
#include "util/Rounding.h"

using namespace Homes;
using enum ResidenceType;

namespace {

struct HomesTest : FamilyTest {
    HomesTest() {
        SetAge(30);
        EventsManager::instance->disableRandomDeath = true;
        player.answers = Player::Answers::ASK;
    }

    static ResidenceData& Home() { return *Life().residenceData; }
    static HousePtr MakeHouse(int bedrooms, bool isHaunted = false) {
        const HousePtr house = HouseUtils::GenerateHouse(HouseType::COTTAGE, {});
        house->bedroom = bedrooms;
        house->price = 200'000;
        house->tax = 1800;
        if (isHaunted) house->aspects = {HouseAspect::HAUNTED};
        return house;
    }
    static HousePtr Own(int bedrooms, bool isHaunted = false) {
        return Life().ownedHouses.emplace_back(MakeHouse(bedrooms, isHaunted));
    }
    static HousePtr LiveIn(HousePtr house) { return SetResidence(OWNED, nullptr, house, false), house; }
    static void LiveWithParents(int age, HousePtr house = MakeHouse(5)) {
        Life().age = age;
        SetResidence(PARENTS, nullptr, house, false);
    }
    static void Marry(double netWorth = 0) {
        Life().partner = Lover(30);
        Life().partner->relationshipStatus = 2;
        Life().partner->isMarried = true;
        Life().partner->netWorth = netWorth;
    }
    static void Orphan() { Life().parent1 = Life().parent2 = nullptr; }

    std::string Reads() { return engine::Settle(), player.Reads(); }
    void Restart() {
        SaveDataManager::instance->Save();
        RestartUnsaved();
    }
    // Only what the game has saved by itself comes back.
    void RestartUnsaved() {
        player.Restart();
        EventsManager::instance->disableGeneralEvents = EventsManager::instance->disableRandomDeath = true;
        DialogTexts();
    }
    void OpenPage(const std::string& page) {
        TabManager::instance->ToggleTab(PanelType::ASSETS);
        player.Choose("tabButtons", page);
    }
};

TEST_F(HomesTest, RarityKeepsToItsThirdAndFamiliesFindARental) {
    for (int i = 0; i < 200; i++) {
        const HousePtr plain = HouseUtils::GenerateHouse();
        ASSERT_FALSE(plain->IsSpecial() || plain->IsHaunted() || plain->rarity != Rarity::Common);
        ASSERT_EQ(plain->tax, Round(plain->price * 0.009));
    }
    std::map<Rarity, DoubleRange> prices;
    for (int i = 0; i < 300; i++) {
        const HousePtr house = HouseUtils::GenerateHouse(HouseType::CASTLE, {.canBeRare = true});
        DoubleRange& seen = prices.try_emplace(house->rarity, house->price, house->price).first->second;
        seen = {std::min(seen.min, house->price), std::max(seen.max, house->price)};
    }
    EXPECT_LE(prices[Rarity::Common].max, prices[Rarity::Rare].min);
    EXPECT_LE(prices[Rarity::Rare].max, prices[Rarity::Legendary].min);

    int yearsWithRoom = 0;
    for (Life().age = 0; Life().age < 200; Life().age++)
        yearsWithRoom += std::ranges::any_of(GenerateRentalProperties(Life()),
                                             [](const LeasePtr& lease) { return lease->house->bedroom >= 3; });
    EXPECT_GE(yearsWithRoom, 190);
}

TEST_F(HomesTest, AFamilyIsPutOutAtTwentyThreeAndRentsAHomeThatFits) {
    Marry();
    AddChild(1, "Kim");
    AddChild(2, "Lee");
    LiveWithParents(22);
    HomeManager::instance->Advance();
    EXPECT_THAT(DialogTexts(), ElementsAre(HasSubstr("parents' house in 1 year.")));

    Life().age = 23;
    HomeManager::instance->Advance();
    EXPECT_THAT(Reads(), HasSubstr("You and your family are homeless"));
    Answer("Okay");
    Answer("Maybe Later");
    EXPECT_THAT(DialogTexts(), ElementsAre(HasSubstr("effects of homelessness")));
    Restart();
    EXPECT_EQ(Life().children.size(), 2);
    EXPECT_EQ(Life().homelessDuration, 1);

    const auto offers = GenerateRentalProperties(Life());
    for (const LeasePtr& offer : offers) offer->house->aspects.clear();
    offers[0]->house->bedroom = 2;
    offers[1]->house->bedroom = 3;
    player.Press("advanceBtn");
    Answer("Find Housing");
    Answer("Rent");
    Answer("listAdapter.0.selectBtn");
    EXPECT_THAT(Reads(), HasSubstr("only house 3 people but you have 4"));
    Answer("Okay");
    Answer("listAdapter.1.selectBtn");
    Answer("Accept");
    EXPECT_THAT(DialogTexts(), ElementsAre(HasSubstr("moved into your rental")));
    RestartUnsaved();
    EXPECT_EQ(Life().age, 23);
    EXPECT_EQ(Home().household.size(), 3);
    EXPECT_THAT(Home().needsHousing, IsEmpty());
    EXPECT_EQ(Life().homelessDuration, 0);

    Life().children.clear();
    Life().money = 100'000;
    AssetManager::instance->HandleExpenses();
    EXPECT_EQ(Life().money, 100'000 - offers[1]->GetAnnualRent());
}

TEST_F(HomesTest, IgnoringSilencesTheQuestionButNotTheStreet) {
    SetResidence(HOMELESS, nullptr, nullptr, false);
    Life().stats[Stat::health] = Life().stats[Stat::happiness] = 90;
    for (const char* answer : {"Ignore", "Ignore This Life", ""}) {
        const int age = Life().age;
        player.Press("advanceBtn");
        if (*answer) Answer(answer);
        EXPECT_THAT(DialogTexts(), Contains(HasSubstr("effects of homelessness")));
        EXPECT_EQ(Life().age, age + 1);
    }
    EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::HousingAchievement::STREET_LIFE), 3);
}

TEST_F(HomesTest, AChildWithoutRoomIsWarnedOfAndTakenUnlessRoomHasComeFree) {
    const auto first = AddChild(5, "Kim");
    AddChild(30, "Grown")->movedOut = true;
    LiveIn(Own(1));
    Marry();
    MoveIn(Life(), Relationship::PARTNER, *Life().partner);
    const auto second = AddChild(0, "Lee"), third = AddChild(0, "Max");
    MoveIn(Life(), Relationship::CHILD, *second);
    MoveIn(Life(), Relationship::CHILD, *third);
    EXPECT_EQ(DialogTexts().size(), 3);

    player.Press("advanceBtn");
    EXPECT_THAT(Reads(), testing::AllOf(HasSubstr("Lee"), HasSubstr("Max")));
    first->isDead = Life().partner->isDead = true;
    Answer("Carry On");
    EXPECT_THAT(DialogTexts(), Contains(HasSubstr("living space for Max. Child protection services have taken")));
    EXPECT_TRUE(LivesAtHome(*second));
    EXPECT_THAT(Life().children, Not(Contains(third)));
}

TEST_F(HomesTest, AFirstHouseIsBoughtWithThePartnerAndSoldWithoutTheirShare) {
    Marry(100'000);
    Life().stats[Stat::charisma] = 89;
    const HousePtr house = HomeManager::instance->market.GetHouseList().front();
    *house = *MakeHouse(2);
    OpenPage("Houses");
    const auto buyWith = [&](double money) {
        Life().money = money;
        for (const char* button : {"Buy House", "listAdapter.0.selectBtn", "Buy"}) Answer(button);
    };
    buyWith(139'999);
    EXPECT_THAT(DialogTexts(), ElementsAre(HasSubstr("not have enough money")));
    EXPECT_EQ(Life().partner->netWorth, 100'000);

    buyWith(140'000);
    EXPECT_THAT(DialogTexts(),
                ElementsAre(HasSubstr("partner paid: $60,000"), HasSubstr("Move In?"), HasSubstr("Moved In")));
    EXPECT_THAT(HomeManager::instance->market.GetHouseList(), Not(Contains(house)));
    RestartUnsaved();
    EXPECT_EQ(std::pair(Life().money, Life().partner->netWorth), std::pair(0.0, 40'000.0));

    OpenPage("Houses");
    for (const char* button : {"ownedHouseListAdapter.0.selectBtn", "Sell"}) Answer(button);
    EXPECT_THAT(Reads(), HasSubstr("You will become homeless"));
    Answer("Sell");
    EXPECT_EQ(Life().money, 140'000);
    EXPECT_TRUE(Home().IsHomeless());
}

TEST_F(HomesTest, EveryWayIntoAHouseChecksRoomCountryAndGhosts) {
    Marry();
    AddChild(3);
    const HousePtr small = Own(1), abroad = Own(4), haunted = Own(4, true);
    abroad->countryID++;
    HandleOwnedHouseClick(small);
    Answer("Move In");
    EXPECT_THAT(DialogTexts(), ElementsAre(StartsWith("Not Enough Space")));
    EXPECT_FALSE(Await(MoveIntoOwnedProperty(abroad)));
    HandleOwnedHouseClick(haunted);
    Answer("Move In");
    Answer("Cancel");
    EXPECT_EQ(Home().residenceType, RENT);
}

TEST_F(HomesTest, TheBankWeighsHousesAndCarsTogetherAndTakesTheRoofWithThem) {
    constexpr double WORTH = 200'000 + 10'000, BILL = 1800 + 1200;
    Orphan();  // So that no legacy pays the debt.
    LiveIn(Own(2));
    Life().ownedCars.push_back(
        std::make_shared<Car>(Car{.id = Guid::NewGuid(), .body = "Sedan", .price = 10'000, .upkeep = 1200}));
    Life().money = BILL - WORTH;
    Restart();
    player.Press("advanceBtn");
    DialogTexts();
    EXPECT_EQ(Life().ownedHouses.size() + Life().ownedCars.size(), 2);
    EXPECT_EQ(AssetManager::instance->CalculateNetWorth(Life()), 0);

    // A year that is left in the middle has not happened.
    player.Press("advanceBtn");
    EXPECT_THAT(Reads(), HasSubstr("You are homeless"));
    RestartUnsaved();
    EXPECT_EQ(std::pair(Life().money, Home().residenceType), std::pair(-WORTH, OWNED));

    player.Press("advanceBtn");
    DialogTexts();
    RestartUnsaved();
    EXPECT_EQ(std::pair(Life().age, Life().money), std::pair(32, -BILL));
    EXPECT_EQ(Life().ownedHouses.size() + Life().ownedCars.size(), 0);
    EXPECT_TRUE(Home().IsHomeless());
}

TEST_F(HomesTest, NewHousesDifferFromLastYearsAsFarAsTheTablesAllow) {
    const auto old = HouseMarket::GenerateHouses({});
    const auto kindOf = [](const HousePtr& house) { return std::tuple(house->houseType, house->bedroom, house->bath); };
    for (const HousePtr& house : HouseMarket::GenerateHouses(old))
        EXPECT_EQ(std::ranges::count(old, kindOf(house), kindOf), 0);

    std::vector<HousePtr> everyKind;
    for (const GenHouseInfo& row : DatabaseHelper::instance->GetGenHouseInfo())
        for (int bedroom = row.bedroom_min; bedroom <= row.bedroom_max; bedroom++)
            for (int bath = row.bath_min; bath <= row.bath_max; bath++)
                everyKind.push_back(
                    std::make_shared<House>(House{.bedroom = bedroom, .bath = bath, .houseType = HouseType(row.id)}));
    EXPECT_EQ(HouseMarket::GenerateHouses(everyKind).size(), 10);
}

TEST_F(HomesTest, TheHouseThatWasPickedIsSoldAndOnlyOnce) {
    const HousePtr first = Own(1), home = LiveIn(Own(2)), last = Own(3);
    Life().money = 0;
    OpenPage("Houses");
    Answer("ownedHouseListAdapter.1.selectBtn");  // The home stands above it.
    Answer("Sell");
    Answer("Sell");
    DialogTexts();
    SellHouse(first);
    Answer("Sell");
    EXPECT_THAT(Life().ownedHouses, ElementsAre(home, last));
    EXPECT_EQ(Life().money, 200'000);
}

TEST_F(HomesTest, NeitherOffersNorAnIgnoredWarningPassToTheNextLife) {
    HomeManager& homes = *HomeManager::instance;
    const HousePtr offer = homes.market.GetHouseList().front();
    homes.ignoreHomelessThisYear = Life().ignoreHomelessThisLife = true;
    Life().isDead = true;
    ASSERT_TRUE(GameController::instance->NewGameAsChild(*AddChild(10), 5));
    GameController::instance->ResetGameUIState();
    DialogTexts();
    EXPECT_FALSE(homes.market.Take(*offer));
    EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::HousingAchievement::EARLY_INDEPENDENCE), 0);

    SetResidence(HOMELESS, nullptr, nullptr, false);
    player.Press("advanceBtn");
    EXPECT_THAT(Reads(), HasSubstr("You are currently homeless"));
}

TEST_F(HomesTest, AnInheritedHauntedHouseIsHomeAndCanBeCleansedAfterARestart) {
    Orphan();
    LiveWithParents(17, MakeHouse(2, true));
    CheckForPropertyInheritance();
    EXPECT_THAT(Life().ownedHouses, IsEmpty());
    Life().age = 18;
    CheckForPropertyInheritance();
    CheckForPropertyInheritance();
    EXPECT_THAT(DialogTexts(), ElementsAre(HasSubstr("inherited 1 of")));
    Restart();
    ASSERT_TRUE(HouseUtils::IsCurrentPlayerResidence(Life(), *Life().ownedHouses.at(0)));

    HomeManager::instance->alwaysCatchGhost = true;
    OpenPage("Residence");
    for (const char* button : {"currHouseListObj.selectBtn", "Hunt Ghost", "Banish", "Okay"}) Answer(button);
    EXPECT_STREQ(player.Front().Name(), "HouseDetailsModal");
    EXPECT_FALSE(player.Look("Hunt Ghost"));
    RestartUnsaved();
    EXPECT_FALSE(Home().GetHouse()->IsHaunted());
}

TEST_F(HomesTest, ADeathByHauntingEndsTheYearOfTheHouse) {
    LiveIn(Own(2, true));
    Orphan();
    Life().housesToInherit = {MakeHouse(3)};
    Life().money = -1e7;
    HomeManager::instance->alwaysHauntedDeath = true;
    EventsManager::instance->disableRandomDeath = false;
    const int age = std::exchange(Life().age, 17);
    HandleHaunted();
    EXPECT_FALSE(Life().isDead) << "A child can't move out.";
    Life().age = age;
    AssetManager::instance->Advance();
    EXPECT_TRUE(Life().isDead);
    EXPECT_EQ(Life().ownedHouses.size(), 1);
    EXPECT_THAT(Diary(), Not(HasSubstr("in debt")));
}

TEST_F(HomesTest, ANewVacuumCatchesTheGhostThatWaitedForIt) {
    const HousePtr house = Own(2, true);
    HomeManager::instance->alwaysCatchGhost = true;
    Account().lifePoints = 100;
    HandleHuntGhost(house);
    const auto ghost = [] { return engine::Settle(), ModalManager::instance->Front()->icon.Get(); };
    const std::string first = ghost();
    Answer("Catch");
    Answer("closeBtn");
    EXPECT_EQ(ghost(), first);
    Answer("Catch");
    EXPECT_THAT(DialogTexts(), Contains(HasSubstr("successfully caught")));
    EXPECT_FALSE(house->IsHaunted());
    EXPECT_EQ(Life().pets.size(), 1);
}

TEST_F(HomesTest, AHouseHasOnePartyAYearIfAnybodyFitsIn) {
    const HousePtr house = Own(2);
    const auto party = [&] { return ThrowParty(house), DialogTexts(); };
    house->sqft = 99;
    EXPECT_THAT(party(), ElementsAre(StartsWith("Size Matters")));
    house->sqft = 150;
    Life().stats[Stat::charisma] = 100;
    EXPECT_THAT(party(), Contains(HasSubstr("1 person attended")));
    EXPECT_THAT(party(), ElementsAre(StartsWith("Not Like This")));
    HomeManager::instance->Advance();
    EXPECT_THAT(party(), Contains(HasSubstr("1 person attended")));
}

TEST_F(HomesTest, AnHeirWaitsForCopiesOfTheHousesAndAlwaysHasARoof) {
    const HousePtr house = Own(2);
    house->partnerPaysAmount = 50'000;
    Life().residenceHistory.clear();
    SetResidence(HOMELESS, nullptr, nullptr, false);
    const auto child = AddChild(10);
    child->closeness = 80;
    Life().isDead = true;
    ASSERT_TRUE(GameController::instance->NewGameAsChild(*child, 5));
    EXPECT_EQ(Home().residenceType, PARENTS);
    EXPECT_TRUE(Home().GetHouse());
    ASSERT_EQ(Life().housesToInherit.size(), 1);
    EXPECT_EQ(house->partnerPaysAmount, 50'000);

    // The house that the family lived in isn't among them, so the heir moves.
    Orphan();
    Life().age = 18;
    CheckForPropertyInheritance();
    EXPECT_EQ(Life().ownedHouses.at(0)->partnerPaysAmount, 0);
    EXPECT_EQ(Home().residenceType, OWNED);
    EXPECT_EQ(Home().GetHouse(), Life().ownedHouses.at(0));
}

TEST_F(HomesTest, AHouseCanBeGivenAway) {
    Own(2);
    const auto sam = AddFriend(30, 10);
    Life().currSocialEnergy = 100;
    social.ShowPersonDetails(sam);
    for (const char* button : {"Gift", "houseBtn", "listAdapter.0.selectBtn"}) Answer(button);
    EXPECT_THAT(Life().ownedHouses, IsEmpty());
    EXPECT_GE(sam->closeness, 50);
}

TEST_F(HomesTest, WhoGivesTheirHomeAwayIsWarnedAndLeavesIt) {
    LiveIn(Own(2));
    const auto sam = AddFriend(30, 10);
    Life().currSocialEnergy = 100;
    for (const char* answer : {"Cancel", "Give"}) {
        EXPECT_EQ(Home().residenceType, OWNED);
        social.ShowPersonDetails(sam);
        for (const char* button : {"Gift", "houseBtn", "listAdapter.0.selectBtn"}) Answer(button);
        EXPECT_THAT(Reads(), HasSubstr("You will become homeless after giving it away"));
        Answer(answer);
        DialogTexts();
    }
    EXPECT_TRUE(Home().IsHomeless());
}

TEST_F(HomesTest, NobodyIsAskedForALargerHomeInACell) {
    LiveIn(Own(1));
    Marry();
    AddChild(1, "Kim");
    AddChild(2, "Lee");
    Home().needsHousing[Life().children.back()->id] = Relationship::CHILD;
    Life().isJailed = true;
    CheckNeedsHousing();
    HandleHasNeedsHousing();
    EXPECT_THAT(DialogTexts(), IsEmpty());
    EXPECT_EQ(Life().children.size(), 2);
}

TEST_F(HomesTest, TheAgentsFourthDrawWaitsForTheNextYear) {
    Account().houseRerollCount = 2;
    OpenPage("Houses");
    EXPECT_TRUE(player.Look("rerollHousesBtn")->IsInteractable());
    Account().houseRerollCount = 3;
    TabManager::instance->UpdateOpenTab();
    EXPECT_FALSE(player.Look("rerollHousesBtn")->IsInteractable());
}

TEST_F(HomesTest, ASaveFromBeforeHousesGetsOne) {
    LiveWithParents(12);
    Home().relevantHouseCOPY = nullptr;
    Restart();
    EXPECT_TRUE(Home().GetHouse());
}

}  // namespace

TEST_F(HomesTest, AGrownChildTakesNoRoomFromASmallOne) {
    SetAge(50);
    for (const int age : {SocialUtils::MOVE_OUT_AGE, 3})
        Life().children.push_back(Child::Create(Gender::male, nullptr, false, age));
    LiveIn(Own(1));
    EXPECT_TRUE(Home().IsInHouseHold(Life().children.back()->id));
}
