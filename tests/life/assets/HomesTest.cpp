/*
 * Plays a life through its dialogs and checks who may live where: with parents, in a rental, in an
 * owned house or on the street. The tests set up a family and a residence, then press buttons or
 * call the housing functions, and compare the dialogs and the stored state. Many cases lean on one
 * count: a house has room for one person more than it has bedrooms. Offers are shared objects, so
 * a test can change a house first and then find it in the list. DialogTexts also works off the
 * waiting dialogs, so some tests call it just for that.
 */
#include "life/activities/misc/MiscManager.h"
#include "life/assets/HomesFixture.h"

TEST_F(HomesTest, RarityKeepsToItsThirdAndFamiliesFindARental) {
    for (int i = 0; i < 200; i++) {
        const HousePtr plain = HouseUtils::GenerateHouse();
        ASSERT_FALSE(plain->IsSpecial() || plain->IsHaunted() || plain->rarity != Rarity::Common);
        // The tax is 0.9 percent of the price, rounded, so a house of 200,000 costs 1,800 a year.
        ASSERT_EQ(plain->tax, Round(plain->price * 0.009));
    }
    std::map<Rarity, DoubleRange> prices;
    for (int i = 0; i < 300; i++) {
        const HousePtr house = HouseUtils::GenerateHouse(HouseType::CASTLE, {.canBeRare = true});
        // The first house of a rarity enters its own price as both ends, so no range starts from
        // zero. For later ones try_emplace changes nothing and returns the entry that the next
        // line widens.
        DoubleRange& seen = prices.try_emplace(house->rarity, house->price, house->price).first->second;
        seen = {std::min(seen.min, house->price), std::max(seen.max, house->price)};
    }
    EXPECT_LE(prices[Rarity::Common].max, prices[Rarity::Rare].min);
    EXPECT_LE(prices[Rarity::Rare].max, prices[Rarity::Legendary].min);

    // The yearly rent must lie between 5.9 and 12.1 percent of the price, which for a house of
    // 200,000 is 11,800 to 24,200.
    for (const LeasePtr& lease : GenerateRentalProperties(Life()))
        EXPECT_NEAR(lease->GetAnnualRent() / lease->house->price, 0.09, 0.031);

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
    Answer("Maybe Later");
    EXPECT_THAT(DialogTexts(), ElementsAre(testing::AllOf(HasSubstr("You and your family are homeless"),
                                                          HasSubstr("a bed for each child"))));
    Restart();
    EXPECT_EQ(Life().children.size(), 2);
    EXPECT_EQ(Life().homelessDuration, 0) << "The street harms from the next year on.";
    // Set by hand, since the reset to 0 after the move would prove nothing if the count had never
    // left 0.
    Life().homelessDuration = 3;

    const auto offers = GenerateRentalProperties(Life());
    // A haunted rental asks for a confirmation first, which would get between the button presses
    // below. The change reaches the dialog because it lists these same lease objects.
    for (const LeasePtr& offer : offers) offer->house->aspects.clear();
    // Two bedrooms hold three people and three hold four, so the family of four must be refused
    // the first offer and fit exactly into the second.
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
    // Nothing is saved by hand before this restart, so the lease, the household and the cleared
    // count must have been stored by the move itself.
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

TEST_F(HomesTest, AnEarlyMoveAndALowerRentAreGoals) {
    LiveWithParents(18);
    const LeasePtr offer = GenerateRentalProperties(Life()).front();
    offer->house->aspects.clear();
    offer->SetAmount(offer->GetAnnualRent() - 100);
    const double rent = offer->GetAnnualRent();
    ShowRentalProperties();
    EXPECT_THAT(Reads(), HasSubstr(ZtUtils::MoneyFormat(rent) + "/yr"));
    for (const char* button : {"listAdapter.0.selectBtn", "Accept"}) Answer(button);
    EXPECT_EQ(Home().GetAnnualRent(), rent);
    using namespace AchievementUtils;
    for (const char* goal : {HousingAchievement::EARLY_INDEPENDENCE, HousingAchievement::RENTAL_REDUCTION})
        EXPECT_EQ(AchievementManager::GetProgress(goal), 1) << goal;
}

TEST_F(HomesTest, WhoIsPutOutFindsAHomeBeforeAnyOtherNews) {
    const HousePtr own = Own(2), abroad = Own(2);
    abroad->countryID++;
    LiveWithParents(23);
    CheckMoveOutOfParentsHouse();
    // This news is queued after the question about moving out. Cancelling, closing and starting
    // again below must lead back to that question and not let the news through first.
    ModalManager::instance->CreateGenericConfirmModal("Later", "Other news.", "happy", {}, Turn::NORMAL);
    Answer("Find Now");
    Answer("Owned Property");
    Answer("Cancel");
    EXPECT_THAT(Reads(), StartsWith("Select Residence"));
    Answer("closeBtn");
    EXPECT_THAT(Reads(), StartsWith("Moving Out"));

    std::erase(Life().ownedHouses, own);
    Answer("Find Now");
    EXPECT_FALSE(player.Look("Owned Property")->IsInteractable());
    for (const char* button : {"Rent", "Cancel", "Rent", "listAdapter.0.selectBtn"}) Answer(button);
    // The aspects of this random rental weren't cleared, so it may or may not ask for a
    // confirmation.
    if (player.Look("Proceed")) Answer("Proceed");
    Answer("Accept");
    EXPECT_THAT(DialogTexts(), ElementsAre(HasSubstr("moved into your rental"), HasSubstr("Other news")));
}

TEST_F(HomesTest, IgnoringSilencesTheQuestionButNotTheStreet) {
    SetResidence(HOMELESS, nullptr, nullptr, false);
    Life().stats[Stat::health] = Life().stats[Stat::happiness] = 90;
    // Ignore lasts for one year, so the question is back in the second round. The harm and the
    // ageing must go on in all three rounds, whatever was answered.
    for (const char* answer : {"Ignore", "Ignore This Life", ""}) {
        const int age = Life().age;
        player.Press("advanceBtn");
        if (*answer) Answer(answer);
        EXPECT_THAT(DialogTexts(), Contains(HasSubstr("effects of homelessness")));
        EXPECT_EQ(Life().age, age + 1);
    }
    EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::HousingAchievement::STREET_LIFE), 3);
}

TEST_F(HomesTest, AnAnswerForAllYearsOutlivesAYearThatIsCutShort) {
    SetResidence(HOMELESS, nullptr, nullptr, false);
    player.Press("advanceBtn");
    Answer("Ignore This Life");
    // A dialog that is still open means the year isn't over. The age is therefore still 30 after
    // the restart, yet the answer is kept, so it has to be saved at once and not with the year.
    ASSERT_TRUE(player.HasDialog());
    RestartUnsaved();
    EXPECT_EQ(Life().age, 30);
    EXPECT_TRUE(Life().ignoreHomelessThisLife);
}

TEST_F(HomesTest, AChildWithoutRoomIsWarnedOfAndTakenUnlessRoomHasComeFree) {
    const auto first = AddChild(5, "Kim");
    AddChild(30, "Grown")->movedOut = true;
    // One bedroom holds two people, the player and Kim, while the grown child lives elsewhere. The
    // partner, Lee and Max find no room, which makes the three dialogs counted below.
    LiveIn(Own(1));
    Marry();
    MoveIn(Life(), Relationship::PARTNER, *Life().partner);
    const auto second = AddChild(0, "Lee"), third = AddChild(0, "Max");
    MoveIn(Life(), Relationship::CHILD, *second);
    MoveIn(Life(), Relationship::CHILD, *third);
    EXPECT_EQ(DialogTexts().size(), 3);

    player.Press("advanceBtn");
    EXPECT_THAT(Reads(), testing::AllOf(HasSubstr("Lee"), HasSubstr("Max")));
    // These deaths free Kim's bed between the warning and the answer. Room must be counted again
    // then: Lee, who came first, gets the bed and Max is taken.
    first->isDead = Life().partner->isDead = true;
    Answer("Carry On");
    EXPECT_THAT(DialogTexts(), Contains(HasSubstr("living space for Max. Child protection services have taken")));
    EXPECT_TRUE(LivesAtHome(*second));
    EXPECT_THAT(Life().children, Not(Contains(third)));
}

TEST_F(HomesTest, AShelterHasABedForEveryChildAndForTheNext) {
    Marry();
    for (const char* name : {"Kim", "Lee", "Ama"}) AddChild(5, name);
    SetResidence(HOMELESS, nullptr, nullptr, false);
    MoveIn(Life(), Relationship::CHILD, *AddChild(0, "Max"));
    HandleHasNeedsHousing();
    EXPECT_THAT(DialogTexts(), IsEmpty());
    EXPECT_EQ(Life().children.size(), 4);
}

TEST_F(HomesTest, WhoIs18WaitsForARoomUntilMovingOut) {
    // Without a bedroom there is room for the player alone, so all three children wait. After the
    // year the one of 17 has been taken, the one of 18 still waits, and the one of 22 has turned
    // 23 and moved out.
    LiveIn(Own(0));
    for (const int age : {17, 18, 22}) MoveIn(Life(), Relationship::CHILD, *AddChild(age, "Kim" + std::to_string(age)));
    DialogTexts();
    player.Press("advanceBtn");
    EXPECT_THAT(Reads(), testing::AllOf(HasSubstr("Kim17"), Not(HasSubstr("Kim18"))));
    Answer("Carry On");
    EXPECT_THAT(DialogTexts(), Contains(HasSubstr("living space for Kim17. Child protection")));
    Restart();
    ASSERT_EQ(Life().children.size(), 2);
    EXPECT_TRUE(Life().children[1]->movedOut);
    EXPECT_TRUE(Home().needsHousing.contains(Life().children[0]->id));

    player.Press("advanceBtn");
    EXPECT_THAT(DialogTexts(), testing::Each(Not(HasSubstr("accommodate"))));
    EXPECT_EQ(Life().age, 32);
}

TEST_F(HomesTest, TheAgentAbroadHasOtherHouses) {
    const HousePtr offer = HomeManager::instance->market.GetHouseList().front();
    MiscManager::ActuallyEmigrate("Peru", true);
    DialogTexts();
    EXPECT_FALSE(HomeManager::instance->market.Take(*offer));
    for (const HousePtr& house : HomeManager::instance->market.GetHouseList()) EXPECT_TRUE(IsInThisCountry(*house));
}

TEST_F(HomesTest, EveryWayIntoAHouseChecksRoomCountryAndGhosts) {
    Marry();
    AddChild(3);
    // The family of three is too large for one bedroom but fits into four, so the other two houses
    // can fail just for their country and their ghost.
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

    HandleOwnedHouseClick(LiveIn(Own(4)));
    for (const char* button : {"Move Out", "Yes"}) Answer(button);
    EXPECT_TRUE(Home().IsHomeless());
}

TEST_F(HomesTest, TheBankWeighsHousesAndCarsTogetherAndTakesTheRoofWithThem) {
    constexpr double WORTH = 200'000 + 10'000, BILL = 1800 + 1200;
    Orphan();  // So that no legacy pays the debt.
    LiveIn(Own(2));
    Life().ownedCars.push_back(
        std::make_shared<Car>(Car{.id = Guid::NewGuid(), .body = "Sedan", .price = 10'000, .upkeep = 1200}));
    // The start is 3,000 - 210,000 = -207,000. The first year's bill makes it -210,000, a net
    // worth of exactly 0, which the bank still accepts. The second makes it -213,000; house and
    // car then bring in 210,000, which leaves the debt of 3,000 checked at the end.
    Life().money = BILL - WORTH;
    Restart();
    player.Press("advanceBtn");
    DialogTexts();
    EXPECT_EQ(Life().ownedHouses.size() + Life().ownedCars.size(), 2);
    EXPECT_EQ(AssetManager::instance->CalculateNetWorth(Life()), 0);

    // A year that is left in the middle has not happened.
    player.Press("advanceBtn");
    EXPECT_THAT(Reads(), HasSubstr("The bank repossessed your house and car"));
    Answer("Okay");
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

TEST_F(HomesTest, NeitherOffersNorAnIgnoredWarningPassToTheNextLife) {
    HomeManager& homes = *HomeManager::instance;
    const HousePtr offer = homes.market.GetHouseList().front();
    // One flag belongs to the manager, which lives on when the game data is replaced, and the
    // other to the life. Neither may silence the question for the heir.
    homes.ignoreHomelessThisYear = Life().ignoreHomelessThisLife = true;
    Life().isDead = true;
    ASSERT_TRUE(GameController::instance->NewGameAsChild(*AddChild(10), 5));
    GameController::instance->ResetGameUIState();
    DialogTexts();
    EXPECT_FALSE(homes.market.Take(*offer));
    EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::HousingAchievement::EARLY_INDEPENDENCE), 0);

    SetAge(18);
    SetResidence(HOMELESS, nullptr, nullptr, false);
    player.Press("advanceBtn");
    EXPECT_THAT(Reads(), HasSubstr("You are currently homeless"));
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

TEST_F(HomesTest, WhoIsJailedMeanwhileLooksForNoHome) {
    SetResidence(HOMELESS, nullptr, nullptr, false);
    OpenPage("Residence");
    for (const char* button : {"setResidenceBtn", "Rent"}) Answer(button);
    // Rent has been chosen, but what follows is still pending. Settle lets those steps run, and
    // they must notice the jail instead of leaving a dialog open.
    Life().isJailed = true;
    engine::Settle();
    EXPECT_FALSE(ModalManager::instance->Find<BaseModal>());
}

TEST_F(HomesTest, ASaveFromBeforeHousesGetsOne) {
    LiveWithParents(12);
    Home().relevantHouseCOPY = nullptr;
    Restart();
    EXPECT_TRUE(Home().GetHouse());
}

TEST_F(HomesTest, ABedThatIsFreeAgainIsForAChildBeforeAPartner) {
    LiveIn(Own(1));
    const auto first = AddChild(16, "Kim");
    MoveIn(Life(), Relationship::CHILD, *first);
    Marry();
    MoveIn(Life(), Relationship::PARTNER, *Life().partner);
    const auto second = AddChild(0, "Lee");
    MoveIn(Life(), Relationship::CHILD, *second);
    // Lee came after the partner but is a child, so the bed that Kim leaves must go to Lee.
    first->isDead = true;
    UpdateHousehold(Home());
    EXPECT_TRUE(LivesAtHome(*second) && !LivesAtHome(*Life().partner));
}

TEST_F(HomesTest, AGrownChildTakesNoRoomFromASmallOne) {
    SetAge(50);
    // The grown one stands first in the list, so it would get the single free bed if it were
    // counted.
    for (const int age : {SocialUtils::MOVE_OUT_AGE, 3})
        Life().children.push_back(Child::Create(Gender::male, nullptr, false, age));
    LiveIn(Own(1));
    EXPECT_TRUE(Home().IsInHouseHold(Life().children.back()->id));
}
