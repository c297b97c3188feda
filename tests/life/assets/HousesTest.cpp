// Buying, inheriting and giving away houses, and the ghosts and parties in them.
#include "life/assets/HomesFixture.h"
#include "life/assets/gifts/GrandGifts.h"
#include "life/assets/residence/ResidenceHistoryData.h"

TEST_F(HomesTest, AFirstHouseIsBoughtWithThePartnerWhoGetsTheirShareBack) {
    Marry(100'000);
    Life().stats[Stat::charisma] = 89;
    // The front offer is overwritten in place, so the market still lists the same object, now a
    // known house of 200,000 with a tax of 1,800. It stays row 0 of the list that the buttons
    // below pick from.
    const HousePtr house = HomeManager::instance->market.GetHouseList().front();
    *house = *MakeHouse(2);
    // The split is computed here rather than written down as numbers. The two checks that follow
    // make sure that the partner really pays a part and that the shares add up to the price, since
    // otherwise the texts below could pass with a share of nothing.
    const auto [ours, theirs] = CalcHouseBill(Life(), *house);
    ASSERT_THAT(theirs, testing::AllOf(testing::Gt(0), testing::Lt(100'000)));
    ASSERT_EQ(ours + theirs, 200'000);
    const std::string ourShare = ZtUtils::MoneyFormat(ours), theirShare = ZtUtils::MoneyFormat(theirs);
    OpenPage("Houses");
    const auto buyWith = [&](double money) {
        Life().money = money;
        for (const char* button : {"Buy House", "listAdapter.0.selectBtn", "Buy"}) Answer(button);
    };
    // One dollar short of the player's own share is too little, although the partner has money
    // left. A refused purchase must not have taken the partner's part already.
    buyWith(ours - 1);
    EXPECT_THAT(DialogTexts(), ElementsAre(HasSubstr("not have enough money")));
    EXPECT_EQ(Life().partner->netWorth, 100'000);

    Life().money = 200'000;
    Answer("Buy House");
    EXPECT_THAT(Reads(), HasSubstr("\n" + ourShare + "\nValue: $200,000\nProperty Tax: $1,800/yr"));
    Answer("listAdapter.0.selectBtn");
    EXPECT_THAT(Reads(), HasSubstr(fmt::format("for {}?\n\nThat's your share. Your partner pays the other {}.",
                                               ourShare, theirShare)));
    Answer("Cancel");
    // Exactly the own share is enough and leaves 0, while the partner keeps 100,000 less their
    // part. Nothing is saved by hand before the restart below, so both balances must have been
    // stored by the purchase.
    buyWith(ours);
    EXPECT_THAT(DialogTexts(),
                ElementsAre(HasSubstr("partner paid: " + theirShare), HasSubstr("Move In?"), HasSubstr("Moved In")));
    EXPECT_THAT(HomeManager::instance->market.GetHouseList(), Not(Contains(house)));
    RestartUnsaved();
    EXPECT_EQ(std::pair(Life().money, Life().partner->netWorth), std::pair(0.0, 100'000 - theirs));

    OpenPage("Houses");
    for (const char* button : {"ownedHouseListAdapter.0.selectBtn", "Sell"}) Answer(button);
    EXPECT_THAT(Reads(), testing::AllOf(HasSubstr("Your share: " + ourShare + "\nBen's share: " + theirShare),
                                        HasSubstr("You will become homeless")));
    Answer("Sell");
    EXPECT_THAT(DialogTexts(),
                Contains(HasSubstr(fmt::format("for {}. Ben got his share of {} back.", ourShare, theirShare))));
    EXPECT_EQ(std::pair(Life().money, Life().partner->netWorth), std::pair(ours, 100'000.0));
    EXPECT_TRUE(Home().IsHomeless());
}

TEST_F(HomesTest, AHauntedTrophyCountsForThreeGoals) {
    const HousePtr house = HomeManager::instance->market.GetHouseList().front();
    *house = *MakeHouse(2, true);
    // Price and money are set to the same amount, so the house is just affordable. This single
    // purchase must count for all three goals at once.
    house->price = Life().money = 1e8;
    OpenPage("Houses");
    for (const char* button : {"Buy House", "listAdapter.0.selectBtn", "Buy"}) Answer(button);
    for (const char* goal : {AchievementUtils::HOUSES, AchievementUtils::HAUNTED_HOUSE,
                             AchievementUtils::HousingAchievement::TROPHY_PROPERTY})
        EXPECT_EQ(AchievementManager::GetProgress(goal), 1) << goal;
}

TEST_F(HomesTest, TheDeadTakeNoShareOfAHouseAndTheDivorcedKeepTheirs) {
    // Returns the id and not the house, because the restart further down builds the objects anew
    // and a kept pointer would then lead to an old copy.
    const auto buyAfterTheWedding = [&] {
        Marry(100'000);
        const HousePtr house = HomeManager::instance->market.GetHouseList().front();
        *house = *MakeHouse(2);
        Life().money = 200'000;
        OpenPage("Houses");
        for (const char* button : {"Buy House", "listAdapter.0.selectBtn", "Buy"}) Answer(button);
        DialogTexts();
        return house->id;
    };
    // Measures what a single sale adds to the money. The order in which the arguments of a call
    // are evaluated isn't fixed, so the three sales below may run in any sequence, and a
    // difference taken around each one gives the same result.
    const auto sell = [](Guid id) {
        const double before = Life().money;
        SellHouse(HouseUtils::GetOwnedHouse(Life(), id));
        DialogTexts();
        return Life().money - before;
    };
    const Guid first = buyAfterTheWedding();
    const double theirs = Life().ownedHouses.at(0)->partnerPaysAmount;
    EXPECT_GT(theirs, 0);
    // Parting leaves the former partner's claim on the first house in force, so its sale brings
    // 200,000 less that part. PartnerDeath ends the claim on the second, and that sale brings the
    // full price.
    SocialManager::instance->SetPartner(nullptr);
    const Guid second = buyAfterTheWedding();
    SocialManager::instance->PartnerDeath();
    // A save from when the dead kept theirs, and a house didn't know whose share it was.
    const HousePtr old = Own(2);
    old->partnerPaysAmount = 60'000;
    Restart();
    EXPECT_EQ(std::tuple(sell(first), sell(second), sell(old->id)), std::tuple(200'000 - theirs, 200'000, 200'000));
}

TEST_F(HomesTest, NewHousesDifferFromLastYearsAsFarAsTheTablesAllow) {
    const auto old = HouseMarket::GenerateHouses({});
    const auto kindOf = [](const HousePtr& house) { return std::tuple(house->houseType, house->bedroom, house->bath); };
    for (const HousePtr& house : HouseMarket::GenerateHouses(old))
        EXPECT_EQ(std::ranges::count(old, kindOf(house), kindOf), 0);

    std::vector<HousePtr> everyKind;
    // Lists every combination of type, bedrooms and baths that the tables allow, so no new house
    // can differ from it. The market must then repeat some kinds and still fill its ten places.
    for (const GenHouseInfo& row : DatabaseHelper::instance->GetGenHouseInfo())
        for (int bedroom = row.bedroom_min; bedroom <= row.bedroom_max; bedroom++)
            for (int bath = row.bath_min; bath <= row.bath_max; bath++)
                everyKind.push_back(
                    std::make_shared<House>(House{.bedroom = bedroom, .bath = bath, .houseType = HouseType(row.id)}));
    EXPECT_EQ(HouseMarket::GenerateHouses(everyKind).size(), 10);
}

TEST_F(HomesTest, ABrokerFindsMoreAndRarerHousesWhileSwitchedOn) {
    for (const bool isOn : {true, false}) {
        Account().ownedItems[LPItemType::REAL_ESTATE_BROKER] = isOn;
        EXPECT_EQ(HouseMarket::GenerateHouses({}).size(), isOn ? 15 : 10);
        int rare = 0;
        // The exact chance isn't tested, just that 300 in 1,000 lies between the two cases: more
        // than that must be rare with the broker switched on, and no more than that with it
        // switched off.
        for (int i = 0; i < 1000; i++)
            rare += HouseUtils::GenerateHouse(HouseType::CONDO, {.canBeRare = true})->rarity != Rarity::Common;
        EXPECT_EQ(rare > 300, isOn) << rare;
    }
}

TEST_F(HomesTest, TheHouseThatWasPickedIsSoldAndOnlyOnce) {
    const HousePtr first = Own(1), home = LiveIn(Own(2)), last = Own(3);
    Life().money = 0;
    OpenPage("Houses");
    Answer("ownedHouseListAdapter.1.selectBtn");  // The home stands above it.
    Answer("Sell");
    Answer("Sell");
    DialogTexts();
    // The house is no longer owned, yet its sale is asked for again. The money must stay at
    // 200,000 and not grow to 400,000, and the two other houses must stay in the list.
    SellHouse(first);
    Answer("Sell");
    EXPECT_THAT(Life().ownedHouses, ElementsAre(home, last));
    EXPECT_EQ(Life().money, 200'000);
}

TEST_F(HomesTest, AnInheritedHauntedHouseIsHomeAndCanBeCleansedAfterARestart) {
    Orphan();
    LiveWithParents(17, MakeHouse(2, true));
    CheckForPropertyInheritance();
    EXPECT_THAT(Life().ownedHouses, IsEmpty());
    Life().age = 18;
    HomeManager::instance->Advance();
    CheckForPropertyInheritance();
    EXPECT_THAT(DialogTexts(),
                testing::AllOf(Contains(HasSubstr("inherited the family's house")), Contains(StartsWith("Haunted"))));
    ASSERT_EQ(Life().ownedHouses.size(), 1);
    Restart();
    ASSERT_TRUE(HouseUtils::IsCurrentPlayerResidence(Life(), *Life().ownedHouses.at(0)));

    // Takes chance out of the hunt, so it is sure to succeed. Afterwards the house dialog has to
    // be in front again without the hunt button, and the restart must find the ghost gone.
    HomeManager::instance->alwaysCatchGhost = true;
    OpenPage("Residence");
    for (const char* button : {"currHouseListObj.selectBtn", "Hunt Ghost", "Banish", "Okay"}) Answer(button);
    EXPECT_STREQ(player.Front().Name(), "HouseDetailsModal");
    EXPECT_FALSE(player.Look("Hunt Ghost"));
    RestartUnsaved();
    EXPECT_FALSE(Home().GetHouse()->IsHaunted());
    EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::GHOST_DESTROY), 1);
}

TEST_F(HomesTest, WhoeverComesToLiveWithAGhostHearsThatItMayKill) {
    const std::pair<const char*, std::function<void()>> ways[] = {
        {"moving in", [] { MoveIntoOwnedProperty(Own(2, true)); }},
        {"renting",
         [this] {
             GenerateRentalProperties(Life()).front()->house->aspects = {HouseAspect::HAUNTED};
             ShowRentalProperties();
             Answer("listAdapter.0.selectBtn");
         }},
        {"coming of age",
         [] {
             LiveWithParents(18, MakeHouse(2, true));
             WarnOfGhost();
         }},
    };
    for (const auto& [way, come] : ways) {
        SCOPED_TRACE(way);
        // Each way stops at a question that is still open, whose text is read next. Dropping the
        // dialogs afterwards keeps one way's warning from being taken for the next one's.
        come();
        EXPECT_THAT(Reads(), HasSubstr("may harm or even kill you!"));
        ModalManager::instance->DropAllModals();
    }
}

TEST_F(HomesTest, ADeathByHauntingEndsTheYearOfTheHouse) {
    LiveIn(Own(2, true));
    Orphan();
    // The house to inherit and the debt are there to show whether the year goes on after the
    // death. If it did, a second house could be owned by the end, or the diary would speak of
    // debt.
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

TEST_F(HomesTest, FiveYearsWithAGhostAreAGoal) {
    LiveIn(Own(2, true));
    for (int year = 0; year < 5; year++) {
        EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::HousingAchievement::HAUNTED_HOUSEMATE), 0);
        // A haunting may cost health, so it is filled up each year to let the player reach the
        // fifth. The goal is read before each haunting and must still be at 0 after four of them.
        Life().stats[Stat::health] = 100;
        HandleHaunted();
    }
    EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::HousingAchievement::HAUNTED_HOUSEMATE), 1);
}

TEST_F(HomesTest, ANewVacuumCatchesTheGhostThatWaitedForIt) {
    const HousePtr house = Own(2, true);
    HomeManager::instance->alwaysCatchGhost = true;
    Account().lifePoints = 100;
    BodyPartData& legs = Life().GetBodyData().GetBodyPartData(BodyPartType::LEGS);
    // Injured legs stop the hunt before it begins. The same call works once they are healed, so
    // the refusal must not have used anything up.
    legs.isInjured = true;
    HandleHuntGhost(house);
    EXPECT_THAT(DialogTexts(), ElementsAre(StartsWith("Injured")));
    legs.isInjured = false;
    HandleHuntGhost(house);
    // The comma operator runs the pending steps first and then returns the icon, so a dialog that
    // is still opening is already in front when it is read.
    const auto ghost = [] { return engine::Settle(), ModalManager::instance->Front()->icon.Get(); };
    const std::string first = ghost();
    Answer("Catch");
    // Leaving what the first Catch opened must lead back to the same ghost, recognised by its
    // icon, and not draw a new one. The second Catch is then followed to its end, which turns the
    // ghost into a pet.
    Answer("closeBtn");
    EXPECT_EQ(ghost(), first);
    Answer("Catch");
    EXPECT_THAT(DialogTexts(), Contains(HasSubstr("successfully caught")));
    EXPECT_FALSE(house->IsHaunted());
    EXPECT_EQ(Life().pets.size(), 1);
    EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::GHOST_CATCH), 1);
    EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::GHOST_CATCH_ALL), 1);
}

TEST_F(HomesTest, AHouseHasOnePartyAYearIfAnybodyFitsIn) {
    const HousePtr house = Own(2);
    const auto party = [&] { return ThrowParty(house), DialogTexts(); };
    Life().stats[Stat::charisma] = 60;
    // With a charisma of 60 neither size has room for a guest, while 150 square feet with a
    // charisma of 100 take exactly one below. Both values count, not the size alone.
    for (const int tooSmall : {99, 199}) {
        house->sqft = tooSmall;
        EXPECT_THAT(party(), ElementsAre(StartsWith("Size Matters")));
    }
    house->sqft = 150;
    Life().stats[Stat::charisma] = 100;
    Life().stats[Stat::happiness] = 50;
    EXPECT_THAT(party(), Contains(HasSubstr("1 person attended")));
    EXPECT_NE(Life().stats[Stat::happiness], 50);
    EXPECT_THAT(party(), ElementsAre(StartsWith("Not Like This")));
    HomeManager::instance->Advance();
    EXPECT_THAT(party(), Contains(HasSubstr("1 person attended")));

    house->sqft = 200;
    Life().stats[Stat::charisma] = 0;
    // Guests and outcome are left to chance, so sixty parties cover many cases. The achievements
    // are cleared each time, since the count must go from 0 to 1 with every party, and the limit
    // is lifted by hand instead of waiting a year.
    for (int i = 0; i < 60; i++) {
        Account().achievements.clear();
        house->ResetPartyLimit();
        party();
        EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::PARTY), 1) << "whoever comes, and however it ends";
    }
}

TEST_F(HomesTest, APartySaysBeforeWhatItCostsWhenItGetsOutOfHand) {
    const HousePtr house = Own(2);
    house->tax = 60'000;
    house->sqft = 5'000;
    double damage = 0;
    // Whether a party gets out of hand is left to chance, so it is repeated from the same state
    // until one costs money. The 59,999 is one dollar below the highest cost, which is why the
    // warning of debt must show.
    while (damage == 0) {
        Life().money = 59'999;
        Life().stats[Stat::happiness] = 50;
        house->ResetPartyLimit();
        ThrowParty(house);
        ASSERT_THAT(Reads(), testing::AllOf(HasSubstr("up to -$60,000"), HasSubstr("This may put you in debt")));
        Answer("PARTY!");
        DialogTexts();
        damage = 59'999 - Life().money;
    }
    // The bounds are half the yearly tax and the whole of it, here 30,000 and 60,000. The upper
    // one is what the dialog announced.
    EXPECT_THAT(damage, testing::AllOf(testing::Ge(30'000), testing::Le(60'000)));
}

TEST_F(HomesTest, AnHeirWaitsForCopiesOfTheHousesAndAlwaysHasARoof) {
    const HousePtr house = Own(2);
    house->partnerPaysAmount = 50'000;
    // With no history and a homeless parent there is no family house to be found for the heir, who
    // must be given one all the same.
    Life().residenceHistory.clear();
    SetResidence(HOMELESS, nullptr, nullptr, false);
    const auto child = AddChild(10);
    child->closeness = 80;
    AddChild(8, "Lee");
    AddChild(40, "Max");
    Life().isDead = true;
    ASSERT_TRUE(GameController::instance->NewGameAsChild(*child, 5));
    EXPECT_EQ(Home().residenceType, PARENTS);
    EXPECT_TRUE(Home().GetHouse());
    ASSERT_EQ(Life().siblings.size(), 2);
    for (const auto& sibling : Life().siblings)
        EXPECT_EQ(LivesAtHome(*sibling), sibling->GetFirstName() == "Lee") << "The other has moved out.";
    // With two parents alive this makes three bedrooms, which is room for four people. Player and
    // parents are three, so one place is left; if Lee were counted too, the home would be full.
    Home().GetHouse()->bedroom = int(SocialUtils::GetAliveParents().size()) + 1;
    EXPECT_TRUE(Home().HasAdditionalHouseholdCapacity()) << "Lee takes no room from a baby.";
    ASSERT_EQ(Life().housesToInherit.size(), 1);
    EXPECT_EQ(house->partnerPaysAmount, 50'000);

    // Whoever dies before the houses have come passes them on.
    Life().age = 30;
    const auto grandchild = AddChild(10);
    grandchild->closeness = 80;
    ASSERT_TRUE(GameController::instance->NewGameAsChild(*grandchild, 5));
    ASSERT_EQ(Life().housesToInherit.size(), 1);

    // The house that the family lived in isn't among them, so the heir moves.
    Orphan();
    Life().age = 18;
    CheckForPropertyInheritance();
    EXPECT_EQ(Life().ownedHouses.at(0)->partnerPaysAmount, 0);
    EXPECT_EQ(Home().residenceType, OWNED);
    EXPECT_EQ(Home().GetHouse(), Life().ownedHouses.at(0));
    EXPECT_EQ(Life().residenceHistory.front()->residenceData->residenceType, PARENTS) << "Until then it lived there.";
    HomeManager::instance->Advance();
    EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::HousingAchievement::DIVERSE_DWELLINGS), 1);
}

TEST_F(HomesTest, AnHeirMovesOnlyIntoAFamilyHouseWithRoomForTheirOwnFamily) {
    LiveWithParents(20);
    const auto baby = AddChild(1);
    MoveIn(Life(), Relationship::CHILD, *baby);
    Marry();
    MoveIn(Life(), Relationship::PARTNER, *Life().partner);
    Life().generationNum = 2;
    // Three people need two bedrooms. The first house is too small and the second is large enough
    // but haunted, so the third must be chosen even though it comes last.
    Life().housesToInherit = {MakeHouse(1), MakeHouse(2, true), MakeHouse(2)};
    const HousePtr roomy = Life().housesToInherit.back();
    Orphan();
    CheckForPropertyInheritance();
    EXPECT_EQ(Home().GetHouse(), roomy);
    EXPECT_TRUE(LivesAtHome(*baby) && LivesAtHome(*Life().partner));
}

TEST_F(HomesTest, AnHeirHasAgainWhatItWasGivenAndNoOthersPresents) {
    LiveIn(Own(2));
    const auto kim = AddChild(22, "Kim"), lee = AddChild(30, "Lee");
    lee->movedOut = true;
    MoveIn(Life(), Relationship::CHILD, *kim);
    GiveHomeTo(kim);
    const Guid home = Home().GetHouse()->id;
    LiveIn(Own(2));
    // Who moves out keeps the home that the family has left.
    SocialManager::instance->ChildrenAdvance();
    DialogTexts();
    ASSERT_TRUE(kim->movedOut);
    EXPECT_EQ(HouseUtils::GetFamilyHouses(Life()).size(), 1);

    // Builds the expected list along the way. The home given earlier comes first, then Kim's later
    // house and car, while nothing of Lee's is added because Lee isn't the heir.
    std::vector<Guid> presents = {home};
    for (const auto& child : {lee, kim}) {
        Life().ownedCars = {std::make_shared<Car>(Car{.id = Guid::NewGuid(), .body = "Sedan", .price = 10'000})};
        // The new house goes to the front of the owned list, so that it is row 0 when the present
        // is chosen and the family's home further back isn't given away instead.
        const HousePtr house = Life().ownedHouses.emplace(Life().ownedHouses.begin(), MakeHouse(2))[0];
        if (child == kim) presents.insert(presents.end(), {house->id, Life().ownedCars[0]->id});
        for (const char* present : {"houseBtn", "carBtn"}) {
            // Two presents for the same person in one year could run into the energy and the
            // yearly limit, so both are reset before each one.
            Life().currSocialEnergy = 100;
            child->yearlyGiftCount = 0;
            SocialManager::instance->ShowPersonDetails(child);
            for (const char* button : {"Gift", present, "listAdapter.0.selectBtn", "Give"}) Answer(button);
            DialogTexts();
        }
        child->closeness = 80;
    }
    RestartUnsaved();
    const Guid ours = Life().ownedHouses.at(0)->id;
    Life().isDead = true;
    ASSERT_TRUE(GameController::instance->NewGameAsChild(*Life().children.at(0), 5));
    std::vector<Guid> things;
    for (const HousePtr& house : Life().housesToInherit) things.push_back(house->id);
    for (const auto& car : Life().ownedCars) things.push_back(car->id);
    // The family's own house leads the list, followed by the presents. Comparing whole vectors
    // also fails on a wrong order, a duplicate or anything that was Lee's.
    presents.insert(presents.begin(), ours);
    EXPECT_EQ(things, presents);
}

TEST_F(HomesTest, AnHeirLivesWhereTheFamilyLivedAtThatAge) {
    const HousePtr grandparents = MakeHouse(1), rented = MakeHouse(1), sold = MakeHouse(1), abroad = MakeHouse(1),
                   last = Own(1);
    abroad->countryID++;
    Life().residenceHistory.clear();
    // Sets the age before the move, so that the history can tell at what age the player came to
    // live there. A rental is handed over as a contract that holds the house, the other kinds as
    // the house itself.
    const auto move = [](int age, ResidenceType type, HousePtr house) {
        Life().age = age;
        if (type == RENT) SetResidence(type, std::make_shared<PropertyRentalContract>(0, age, house), nullptr, false);
        else SetResidence(type, nullptr, house, false);
    };
    move(0, PARENTS, grandparents);
    move(23, HOMELESS, nullptr);
    move(23, RENT, rented);
    move(26, OWNED, sold);
    move(28, HOMELESS, nullptr);
    move(30, OWNED, abroad);
    move(37, HOMELESS, nullptr);
    move(37, OWNED, last);
    // The parent is 37 by now and the child 15, so the child was born when the parent was 22.
    // Starting at age n must show where the parent lived at 22 + n.
    const auto child = AddChild(15);
    Life().isDead = true;

    const std::shared_ptr<GameData> parent = GameController::instance->gameData;
    // Age 0 is the parent at 22, still with the grandparents. 1 is 23, where the rental counts
    // because it came after the street in the same year. 5 is 27, in the house from 26 on; 6 is
    // 28, on the street; 15 is 37, in the last home.
    const std::pair<int, HousePtr> homes[] = {{0, grandparents}, {1, rented}, {5, sold}, {6, nullptr}, {15, last}};
    for (const auto& [age, house] : homes) {
        SCOPED_TRACE(age);
        // Starting as the child replaces the game data, so the parent's has to be put back before
        // each start.
        GameController::instance->gameData = parent;
        ASSERT_TRUE(GameController::instance->NewGameAsChild(*child, age));
        EXPECT_EQ(Home().residenceType, house ? PARENTS : HOMELESS);
        EXPECT_EQ(Home().GetHouse() ? Home().GetHouse()->id : Guid(), house ? house->id : Guid());
    }
    GameController::instance->gameData = parent;
    // Age 10 is the parent at 32, in the house abroad. The child can't start there, so another
    // house in this country has to take its place.
    ASSERT_TRUE(GameController::instance->NewGameAsChild(*child, 10));
    EXPECT_NE(Home().GetHouse()->id, abroad->id);
    EXPECT_TRUE(IsInThisCountry(*Home().GetHouse())) << "The child isn't from where the family lived then.";
}

TEST_F(HomesTest, AHouseCanBeGivenAway) {
    const HousePtr house = Own(2);
    Marry();
    house->partnerPaysAmount = 60'000;
    const auto sam = AddFriend(30, 10);
    Life().currSocialEnergy = 100;
    Life().stats[Stat::happiness] = 50;
    // The check at the top of the second round proves that Cancel has kept the house, before Give
    // lets it go.
    for (const char* answer : {"Cancel", "Give"}) {
        EXPECT_THAT(Life().ownedHouses, ElementsAre(house));
        social.ShowPersonDetails(sam);
        for (const char* button : {"Gift", "houseBtn", "listAdapter.0.selectBtn"}) Answer(button);
        EXPECT_THAT(Reads(), testing::AllOf(HasSubstr("to Sam?\nValue: $200,000"), Not(HasSubstr("Ben's share"))));
        Answer(answer);
    }
    EXPECT_THAT(Life().ownedHouses, IsEmpty());
    EXPECT_GE(sam->closeness, 50);
    EXPECT_EQ(Life().stats[Stat::happiness], 65);
}

TEST_F(HomesTest, AnInheritanceIsKeptUntil18) {
    Own(2);
    for (const int age : {17, 18}) {
        Life().age = age;
        const ModalPtr gift = CreatePersonGiftModal(Life().parent1);
        EXPECT_EQ(player.Look("houseBtn")->IsInteractable(), age == 18);
        gift->Close();
    }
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

TEST_F(HomesTest, WhoGivesTheirHomeToTheirPartnerStaysInItUntilTheyPart) {
    for (const std::string loss : {"parting", "another love", "a confession"}) {
        Marry();
        LiveIn(Own(2));
        GiveHomeTo(Life().partner);
        RestartUnsaved();
        SocialManager::instance->confessAlwaysSucceeds = true;
        EXPECT_THAT(Life().ownedHouses, IsEmpty());
        // The house isn't the player's any more, yet the residence stays OWNED and the couple
        // stays in it. Two bedrooms have three places, and player and partner take two of them.
        EXPECT_EQ(Home().residenceType, OWNED);
        OpenPage("Residence");
        EXPECT_THAT(player.Reads(), HasSubstr("Household (2/3)"));

        if (loss == "parting") SocialManager::instance->LeavePartner();
        else if (loss == "a confession") SocialManager::instance->HandlePersonConfess(AddFriend(30, 100));
        else SocialManager::instance->DateCandidate(Lover(30));
        EXPECT_THAT(Reads(), HasSubstr("that you gave to Ben, and become homeless!"));
        Answer("Yes");
        EXPECT_THAT(
            AcceptAll(),
            ElementsAre(testing::_, HasSubstr("was your gift to Ben. It has been sold, and you have to move out"),
                        HasSubstr("You are homeless")));
        EXPECT_TRUE(Home().IsHomeless());
        EXPECT_THAT(Home().household, IsEmpty());
    }
}

TEST_F(HomesTest, AnAuntTakesInTheLittleOnesWhenAGrownUpHasNoParentsLeft) {
    const auto sister = Sibling::Create(Gender::female, 8, true), brother = Sibling::Create(Gender::male, 23, true);
    sister->SetFirstName("Ama");
    Life().siblings = {sister, brother};
    const std::string yours = "Ama lives with your aunt now.", mine = "Ama lives with my aunt now.";
    const auto loseParents = [&] {
        for (const auto& parent : {Life().parent1, Life().parent2}) parent->isDead = false;
        for (const auto& parent : {Life().parent1, Life().parent2}) SocialManager::instance->ParentDeath(*parent);
        return DialogTexts();
    };
    LiveWithParents(20);
    EXPECT_TRUE(LivesAtHome(*sister));
    // The first death leaves another parent to look after Ama, so the aunt isn't mentioned. Once
    // both are gone the inheritance dialog names her, and just for the sister of 8, not for the
    // brother of 23.
    EXPECT_THAT(loseParents(), ElementsAre(Not(HasSubstr("aunt")), Not(HasSubstr("aunt")),
                                           testing::AllOf(StartsWith("Inheritance"), HasSubstr(yours))));
    EXPECT_THAT(LastInDiary(), HasSubstr(mine));

    // Who has a home already inherits nothing.
    EXPECT_THAT(loseParents(), ElementsAre(Not(HasSubstr("aunt")), HasSubstr(yours)));

    // An heir stays in a home that the family only rented, until it has to leave.
    Life().generationNum = 2;
    Life().ownedHouses.clear();
    LiveWithParents(22);
    EXPECT_THAT(loseParents(), testing::Each(Not(HasSubstr("aunt"))));
    EXPECT_TRUE(LivesAtHome(*sister));
    // At 23 the heir has to leave the parents' home, and Ama can't stay there without them, so the
    // aunt takes her in now and not at the parents' death.
    Life().age = 23;
    CheckMoveOutOfParentsHouse();
    EXPECT_THAT(LastInDiary(), HasSubstr(mine));
}

TEST_F(HomesTest, AHomeGivenToTheFamilyIsThePlayersAgainUnlessTheyPart) {
    const std::pair<const char*, std::function<void()>> losses[] = {
        {"a partner's death", [] { SocialManager::instance->PartnerDeath(); }},
        {"a child's death", [] { SocialManager::instance->PersonDeath(Life().children.back()); }},
        {"a child who moves out", [] { SocialManager::instance->ChildrenAdvance(); }},
        {"a child who is taken", [] { HandleHasNeedsHousing(); }},
    };
    // The rounds share this home: what one of them gives away has to come back before the next can
    // start. Its price, its tax and the share from the earlier marriage must come back unchanged.
    const HousePtr own = Own(2);
    own->partnerPaysAmount = 50'000;
    own->partnerID = Guid::NewGuid();  // From an earlier marriage.
    LiveIn(own);
    for (const auto& [loss, happen] : losses) {
        SCOPED_TRACE(loss);
        const bool isPartner = loss == losses[0].first;
        if (isPartner) Marry();
        else AddChild(loss == losses[3].first ? 17 : 22);
        const std::shared_ptr<Person> person =
            isPartner ? std::shared_ptr<Person>(Life().partner) : Life().children.back();
        // Without a bedroom the child of 17 finds no place and is taken. This loss stands last in
        // the list, so the shrunken house disturbs no other round.
        if (loss == losses[3].first) Home().GetHouse()->bedroom = 0;
        MoveIn(Life(), person->GetRelationship(), *person);
        DialogTexts();
        GiveHomeTo(person);
        RestartUnsaved();
        ASSERT_THAT(Life().ownedHouses, IsEmpty());

        happen();
        EXPECT_THAT(DialogTexts(), testing::Each(Not(HasSubstr("homeless"))));
        EXPECT_THAT(Diary(), HasSubstr("that I gave to " + person->GetFirstName() + " is mine again."));
        Restart();
        ASSERT_EQ(Life().ownedHouses.size(), 1);
        const HousePtr house = Life().ownedHouses.front();
        EXPECT_EQ(std::tuple(house->price, house->tax, house->partnerPaysAmount), std::tuple(200'000, 1800, 50'000));
        EXPECT_EQ(Home().GetHouse(), house);
        EXPECT_TRUE(HouseUtils::IsCurrentPlayerResidence(Life(), *house));
        EXPECT_TRUE(Home().hostID.IsEmpty());
    }
}

TEST_F(HomesTest, AFamilyCanMoveBackIntoAHomeThatOneOfThemWasGiven) {
    Marry();
    LiveIn(Own(2));
    GiveHomeTo(Life().partner);
    const auto moveTo = [&](HousePtr house) {
        MoveIntoOwnedProperty(house);
        DialogTexts();
        RestartUnsaved();
        EXPECT_EQ(Home().GetHouse()->id, house->id);
    };
    const HousePtr given = Home().GetHouse(), other = Own(3);
    moveTo(other);
    // The family's list also holds the house that was given to the partner, here as its last
    // entry. Moving back into it makes the player a guest of the partner and not its owner again.
    moveTo(HouseUtils::GetFamilyHouses(Life()).back());
    EXPECT_TRUE(Home().IsGuestOf(*Life().partner));
    moveTo(Life().ownedHouses.front());
    SocialManager::instance->PartnerDeath();
    EXPECT_EQ(Life().ownedHouses.size(), 2) << "It comes back to who lives elsewhere, too.";
    EXPECT_EQ(Home().GetHouse()->id, other->id);

    // A home that was lost is no longer on offer, even in a save that still knows who had got it.
    Life().residenceHistory.front()->residenceData->hostID = Guid::NewGuid();
    Restart();
    EXPECT_EQ(HouseUtils::GetFamilyHouses(Life()).size(), 2);
}

TEST_F(HomesTest, WhoLivesElsewhereIsToldWhichHomeGoesWithTheParting) {
    Marry();
    LiveIn(Own(2));
    GiveHomeTo(Life().partner);
    const std::string given = "the " + Home().GetHouse()->GetDisplayName() + " that ";
    LiveIn(Own(3));
    Restart();
    SocialManager::instance->LeavePartner();
    EXPECT_THAT(Reads(), HasSubstr("You would lose " + given + "you gave to Ben!"));
    EXPECT_EQ(LosesHostText(*Life().parent1), "");
    Answer("Yes");
    EXPECT_THAT(DialogTexts(), ElementsAre(StartsWith("End of the Line"), HasSubstr("Ben kept " + given)));
    EXPECT_THAT(Diary(), HasSubstr("Ben kept " + given + "was my gift."));
    EXPECT_EQ(Home().residenceType, OWNED);
    EXPECT_EQ(HouseUtils::GetFamilyHouses(Life()).size(), 1);
}

TEST_F(HomesTest, AHomeWithoutAHouseWasNeverGiven) {
    Marry();
    LiveIn(Own(2));
    GiveHomeTo(Life().partner);
    // Takes the house out of a home that has been given away, so there is nothing to move back
    // into and nothing to get back after the partner's death. The one owned house is already the
    // home, which leaves the button locked.
    Home().relevantHouseCOPY = nullptr;
    LiveIn(Own(3));
    for (const bool isReloaded : {false, true}) {
        if (isReloaded) Restart();
        OpenPage("Residence");
        Answer("moveBtn");
        EXPECT_FALSE(player.Look("Owned Property")->IsInteractable());
        Answer("closeBtn");
    }
    SocialManager::instance->PartnerDeath();
    EXPECT_EQ(Life().ownedHouses.size(), 1);
}

TEST_F(HomesTest, AnHeirGetsTheHomeThatWasGivenToTheOtherParent) {
    Marry();
    LiveIn(Own(2));
    GiveHomeTo(Life().partner);
    const auto child = AddChild(10);
    child->closeness = 80;
    Life().isDead = true;
    ASSERT_TRUE(GameController::instance->NewGameAsChild(*child, 5));
    EXPECT_EQ(Life().housesToInherit.size(), 1);
}

TEST_F(HomesTest, TheFamilysHousesWaitForTheOtherParentUnlessTheyHadParted) {
    const auto owner = GameController::instance->gameData;
    for (const bool hadParted : {false, true}) {
        GameController::instance->gameData = owner;
        Marry();
        LiveIn(Own(2));
        const auto child = AddChild(20);
        child->closeness = 80;
        // Ties the child to this partner even after a parting, so the partner is the heir's second
        // parent in both rounds.
        child->realParent = Parent::From(*Life().partner);
        if (hadParted) SocialManager::instance->SetPartner(nullptr);
        Life().isDead = true;
        ASSERT_TRUE(GameController::instance->NewGameAsChild(*child, 15));
        Life().age = 20;
        Life().siblings = {Sibling::Create(Gender::female, 8, true)};
        Life().siblings.front()->SetFirstName("Ama");
        UpdateHousehold(Home());
        DialogTexts();
        SocialManager::instance->ParentDeath(*Life().parent1);
        EXPECT_FALSE(Life().parent2->isDead);
        // If the couple stayed together, the house waits for the surviving parent, so the heir
        // owns nothing yet and Ama stays. After a parting it goes to the heir at once, and Ama
        // leaves with the father.
        EXPECT_EQ(Life().ownedHouses.empty(), !hadParted);
        EXPECT_EQ(LivesAtHome(*Life().siblings.front()), !hadParted);
        if (!hadParted) continue;
        EXPECT_THAT(DialogTexts(), Contains(testing::AllOf(HasSubstr("You've inherited"),
                                                           HasSubstr("Your father and Ama live nearby now."))));
        EXPECT_THAT(LastInDiary(), HasSubstr("My father and Ama live nearby now."));
    }
}

TEST_F(HomesTest, TheAgentsFourthDrawWaitsForTheNextYear) {
    Account().houseRerollCount = 2;
    OpenPage("Houses");
    EXPECT_TRUE(player.Look("rerollHousesBtn")->IsInteractable());
    Account().houseRerollCount = 3;
    // The count was changed directly, so the open page has to be drawn again to lock the button.
    // After two draws a third is still possible, after three there is none left.
    TabManager::instance->UpdateOpenTab();
    EXPECT_FALSE(player.Look("rerollHousesBtn")->IsInteractable());
}

TEST_F(HomesTest, TheAgentHasOtherHousesAfterADrawAndEveryYear) {
    HouseMarket& market = HomeManager::instance->market;
    HousePtr offer = market.GetHouseList().front();
    Account().lifePoints = 100;
    OpenPage("Houses");
    for (const char* button : {"rerollHousesBtn", "Buy"}) Answer(button);
    // The test still holds the old house, but Take fails because the market no longer lists it.
    // The draw costs life points, while the yearly change further down needs no button at all.
    EXPECT_FALSE(market.Take(*offer));
    EXPECT_LT(Account().lifePoints, 100);

    offer = market.GetHouseList().front();
    HomeManager::instance->Advance();
    EXPECT_FALSE(market.Take(*offer));
}
