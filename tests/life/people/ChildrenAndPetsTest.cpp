// Bringing up children, adopting, and keeping pets.
#include "life/assets/residence/ResidenceData.h"
#include "life/character/avatar/AvatarData.h"
#include "life/people/ActionsFixture.h"
#include "life/people/children/ChildTab.h"
#include "life/people/family/Parent.h"
#include "life/people/pets/Pet.h"
#include "life/people/pets/PetRows.h"
#include "life/people/pets/PetsTab.h"
#include "progression/achievements/AchievementManager.h"
#include "staticdata/EduLevel.h"

namespace {

using namespace testing;

// Exercises the child tab and the pets tab as a player would: people and pets are put straight
// into Life(), a tab is updated so that its widgets take over that state, and then dropdowns, rows
// and buttons are used. What follows is read from the dialogs, which AcceptAll answers and returns
// as texts, and from Life() itself. Everything goes through the one global life, so the steps in a
// test build on each other. After a Restart or Kill the people are fetched from Life() again,
// because a pointer from before is no proof of what was saved.
struct Children : ActionsFixture {
    ChildTab tab;
};

TEST_F(Children, UpbringingIsChosenForTheChildThatIsShown) {
    // The ages lie on both sides of the start of school: the education dropdown is locked for the
    // child of 5 and usable for the child of 6. They take the indices 0 and 1 in the selector.
    const auto little = AddChild(5), pupil = AddChild(6);
    little->closeness = 11;
    little->remittance = 55;
    little->stats = {{Stat::health, 22}, {Stat::intelligence, 33}, {Stat::appearance, 44}};
    ChildPanel& panel = tab.childPanel;
    // The panel shows what it read at the last update, so the values have to be set before this
    // call.
    tab.UpdateTab();
    EXPECT_EQ(std::tuple(panel.childHeartMeter.Get(), panel.childHealthStatItem.Get(),
                         panel.childIntelligenceStatItem.Get(), panel.childAppearanceStatItem.Get()),
              std::tuple(11, 22, 33, 44));
    EXPECT_THAT(panel.childRemitText.Get(), HasSubstr("55"));
    EXPECT_FALSE(panel.eduDropdown.IsInteractable());
    panel.dietDropdown.Enter(0);
    EXPECT_EQ(little->cost, 5000);

    // From here the same panel edits the second child. Its diet still reads as untouched, which
    // proves that the choice made above went to the first child alone.
    tab.childSelectorDropdown.Enter(1);
    EXPECT_EQ(panel.dietDropdown.GetText(), "Balanced");
    panel.eduDropdown.Enter(0);
    // A child without school costs 3000 in FamilyYearTest, which leaves 10000 of these 13000 for
    // the school picked here.
    EXPECT_EQ(pupil->cost, 13000);
    EXPECT_EQ(little->GetEduPlan().name, "Public");
    pupil->age = 18;
    // The age was changed behind the tab's back, so it needs an update to lock the dropdown again
    // at 18.
    tab.UpdateTab();
    EXPECT_FALSE(panel.eduDropdown.IsInteractable()) << "School is over";

    player.Restart();
    EXPECT_EQ(Life().children.at(1)->GetEduPlan().name, "Private");
}

TEST_F(Children, LookLikeTheirParentsWhereverTheyAreBorn) {
    // The four adults get colours that tell the two couples apart: a child may only take after the
    // player or the lover, a sibling only after the player's parents.
    const auto lover = Lover(30);
    Life().avatarData->SetSkinColor("asian");
    lover->avatarData->SetSkinColor("white");
    Life().parent1->avatarData->SetSkinColor("brown");
    Life().parent2->avatarData->SetSkinColor("brown");
    std::set<std::string> ofChildren, ofSiblings;
    for (int i = 0; i < 20; i++) {
        const auto child = Child::Create(Gender::any, Parent::From(*lover), true, 0);
        // The picture has to agree with the body type that was drawn, or a child would look
        // different from what its data says.
        EXPECT_THAT(*child->avatarData->staticAvatarPath, EndsWith(child->avatarData->bodyType));
        ofChildren.insert(child->avatarData->bodyType);
        ofSiblings.insert(Sibling::Create(Gender::any, 0, true)->avatarData->bodyType);
    }
    // A set is sorted, so the order here is alphabetical. Both colours must have turned up in the
    // 20 births; were each birth an even draw, one colour would be missing about twice in a
    // million runs.
    EXPECT_THAT(ofChildren, ElementsAre("asian", "white"));
    EXPECT_THAT(ofSiblings, ElementsAre("brown"));
}

TEST_F(Children, GoToTheSchoolOfTheirAgeWhateverCameBetween) {
    // Both cross a border in the coming year: 13 becomes 14 and 5 becomes 6. The older one's
    // record lags behind its age and must jump straight to the school for 14.
    const auto adopted = AddChild(13), little = AddChild(5);
    adopted->edu->achieved_spec = "Elementary School";
    Life().isJailed = true;
    Social().ChildrenAdvance();
    EXPECT_EQ(adopted->edu->achieved_spec, "High School");
    EXPECT_EQ(little->edu->achieved_spec, "Elementary School");
}

TEST_F(Children, LearnFromTheSchoolThatAJailedParentPays) {
    const auto child = AddChild(9);
    // The same child lives both years. School and food raise its stats by 4 to 6 in either case,
    // while closeness grows only with a parent who is free.
    for (const auto& [isJailed, closer] : {std::pair{true, 0}, {false, SocialUtils::HEALTHY_CHILD_CLOSENESS}}) {
        // Back to 50 before each round, since the gains of the jailed year would otherwise be
        // counted in the free one.
        child->stats[Stat::health] = child->stats[Stat::intelligence] = child->closeness = 50;
        Life().isJailed = isJailed;
        Social().ChildrenAdvance();
        EXPECT_THAT(child->GetStat(Stat::intelligence), Within(54, 56));
        EXPECT_THAT(child->GetStat(Stat::health), Within(54, 56));
        EXPECT_EQ(child->closeness, 50 + closer);
    }
}

TEST_F(Children, AYoungChildIsAliveAndUnder18) {
    // One child is too old and the other is dead, so neither may count. The yes-or-no question and
    // the lookup have to agree on that, with nullptr for nobody.
    AddChild(18);
    AddChild(3)->isDead = true;
    EXPECT_FALSE(SocialManager::HasYoungChild());
    EXPECT_EQ(SocialManager::GetYoungChild(), nullptr);
    const auto young = AddChild(17);
    EXPECT_TRUE(SocialManager::HasYoungChild());
    EXPECT_EQ(SocialManager::GetYoungChild(), young);
}

TEST_F(Children, NoDietStarvesThem) {
    // At 17 health stops at a floor of 20, however large the loss; from 18 on that protection ends
    // and only 0 stops it.
    for (const auto& [age, least] : {std::pair{17, 20}, {18, 0}}) {
        const auto child = AddChild(age);
        Social().ChangeChildStat(*child, Stat::health, -100);
        EXPECT_EQ(child->GetStat(Stat::health), least);
    }
}

TEST_F(Children, AllOfTheirStatsCanBeDiscovered) {
    const auto child = AddChild(9);
    // A single call need not reveal anything, so it is repeated far more often than there are
    // stats to find.
    for (int i = 0; i < 60; i++) child->HandleSpendTimeUnlocks();
    for (const Stat stat : {Stat::health, Stat::happiness, Stat::charisma}) EXPECT_TRUE(child->GetUnlockableStat(stat));
}

TEST_F(Children, DisowningRemovesThatChildAndTheTabStaysWithAnother) {
    const auto first = AddChild(18), shown = AddChild(17), last = AddChild(2);
    // Without moving in first, the later check that the child has left the household would pass
    // for nothing.
    MoveIn(Life(), Relationship::CHILD, *shown);
    // This is an index, not a child. Once the first child is removed, the shown one slides from 1
    // to 0, and the display has to follow it.
    Social().displayedChild = 1;
    PressFor(first, "Disown");
    EXPECT_THAT(AcceptAll(), ElementsAre(StartsWith("Disown"), HasSubstr("has been disowned")));
    EXPECT_EQ(Social().GetDisplayedChild(), shown);
    // At 17 the parting is a new family, whereas the child of 18 above was disowned. Both take the
    // child out of the list.
    PressFor(shown, "New Family");
    EXPECT_THAT(AcceptAll(), ElementsAre(StartsWith("New Family"), HasSubstr("lives with a new family now")));
    EXPECT_FALSE(LivesAtHome(*shown));

    last->isDead = true;
    PressFor(last, "Move On");
    // Each also accepts an empty list, so this checks the wording only. That the dead child is
    // gone is shown by the empty tab below.
    EXPECT_THAT(AcceptAll(), Each(Not(HasSubstr("new family"))));
    tab.UpdateTab();
    EXPECT_TRUE(tab.noChildPanel.IsActive() && tab.noChildAdoptBtn.IsActive() && tab.noChildAdoptBtn.IsInteractable());
}

TEST_F(Children, ANewNameIsSaved) {
    PressFor(AddChild(8), "Rename");
    player.Type("inputField", " Efua ");
    // The first press opened the dialog from the child's actions; this one confirms it. The blanks
    // typed around the name must be trimmed.
    player.Press("Rename");
    player.Restart();
    EXPECT_EQ(Life().children.at(0)->GetFirstName(), "Efua");
}

TEST_F(Children, TheOrphanageHasTwentyDifferentChildren) {
    std::set<std::string> names;
    for (const auto& child : SocialManager::GenerateChildAdoptionList()) {
        names.insert(child->GetFirstName());
        EXPECT_THAT(child->age, Within(5, 14));
        // A percent sign left in the text would be a token that nobody filled in.
        EXPECT_THAT(child->adoptionDesc, Not(HasSubstr("%")));
    }
    // A set drops repeats, so two children of one name would leave 19.
    EXPECT_EQ(names.size(), 20);
}

TEST_F(Children, AnAdoptedChildJoinsTheFamilyAndGrowsUp) {
    AddChild(3);
    const auto partner = ForcePartner();
    tab.UpdateTab();
    tab.adoptBtn.Click();
    PickRow<Child>();
    // 8000 is 3000 for food and 5000 for school, the sum that FamilyYearTest charges for a pupil.
    EXPECT_THAT(player.Reads(), HasSubstr("Upkeep: -$8,000/yr"));
    player.Press("Never Mind");
    const auto child = PickRow<Child>(4);
    player.Press("Adopt");
    AcceptAll();
    ASSERT_EQ(Life().children.size(), 2);
    // The tab turns to the newcomer at index 1, although there was a child before.
    EXPECT_EQ(Social().GetDisplayedChild(), child);
    EXPECT_EQ(child->GetSurname(), "Obi");
    EXPECT_EQ(child->closeness, 0);
    EXPECT_EQ(child->realParent->GetFirstName(), partner->GetFirstName());
    EXPECT_TRUE(Life().residenceData->IsInHouseHold(child->id));
    EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::ADOPTION), 1);
    // The child of 3 was put into the list by hand and counts too, so this progress follows the
    // size of the family and not the number of adoptions.
    EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::CHILDREN), 2);

    player.Kill();
    player.Age();
    // The pointer still holds the child as it was before Kill, so its age serves as the old value
    // to compare with.
    EXPECT_EQ(Life().children.at(1)->age, child->age + 1);
}

TEST_F(Children, AdoptedOnesKeepTheirCountry) {
    Social().AdoptChild();
    const std::string country = OpenList().Data().front().As<Child>()->country;
    // The player's country is chosen to differ from the first orphan's, whichever that is. If both
    // were the same, a child that wrongly took over the player's country would go unnoticed.
    Life().country = country == "Peru" ? "Ghana" : "Peru";
    const auto child = PickRow<Child>();
    player.Press("Adopt");
    EXPECT_EQ(child->country, country);
}

TEST_F(Children, AdoptionIsRefusedToTheYoungTheHomelessAndAFullHouse) {
    const auto answer = [] {
        Social().AdoptChild();
        return DialogTexts();
    };
    // At 20 no dialog opens at all; 21 is the first age that gets the list.
    Life().age = 20;
    EXPECT_THAT(answer(), IsEmpty());
    Life().age = 21;
    while (Life().children.size() < 19) AddChild(1);
    // The list now has 21 entries, but only 19 count, since the dead and those who moved out take
    // no place. The next living child is the twentieth and fills the house.
    AddChild(1)->isDead = true;
    AddChild(30)->movedOut = true;
    EXPECT_THAT(answer(), ElementsAre(StartsWith("Brindle Orphanage")));
    AddChild(1);
    EXPECT_THAT(answer(), ElementsAre(StartsWith("Too Many")));
    // The house is still full here, so this also fixes the order of the checks: homelessness is
    // answered before the number of children.
    Life().residenceData->residenceType = ResidenceType::HOMELESS;
    EXPECT_THAT(answer(), ElementsAre(StartsWith("Homeless")));
}

TEST_F(Children, NoListTellsAJokeTwice) {
    std::set<std::string> ofOrphans, ofPets, ofSingles;
    // Each set keeps one copy of a text. Its size reaches the length of the list only if no text
    // came twice.
    for (const auto& orphan : SocialManager::GenerateChildAdoptionList()) ofOrphans.insert(orphan->adoptionDesc);
    for (const auto& pet : SocialManager::GeneratePetAdoptionList()) ofPets.insert(pet->desc);
    for (const auto& single : Social().GeneratePartnerList()) ofSingles.insert(single->zedevuDesc);
    EXPECT_EQ(
        std::tuple(ofOrphans.size(), ofPets.size(), ofSingles.size()),
        std::tuple(SocialUtils::MAX_ADOPTION_CHILD_GEN, SocialUtils::MAX_ADOPTION_PET_GEN, SocialManager::maxPartners));
}

struct Pets : ActionsFixture {
    // Puts the first pet of a fresh shelter list straight into the life, past the age limit, the
    // price and the achievement that the shelter button involves.
    static std::shared_ptr<Pet> AddPet() {
        return Life().pets.emplace_back(SocialManager::GeneratePetAdoptionList()[0]);
    }
    // Updates the tab on every call, so that a test can change a pet and read or press its row at
    // once.
    OwnedPetListObj& Row(int index = 0) {
        tab.UpdateTab();
        return tab.ownedPetsAdapter.At<OwnedPetListObj>(index);
    }
    // A pet that takes no meal answers without a dropdown, and then there is nothing to choose.
    // The first text is therefore either the refusal or the outcome of the meal; at(0) throws if
    // no dialog came.
    std::string Feed(const std::string& choice) {
        Row().feedBtn.Click();
        engine::Settle();
        if (player.Look("dropdown")) player.Choose("dropdown", choice), player.Press("Feed");
        return AcceptAll().at(0);
    }
    PetsTab tab;
};

TEST_F(Pets, AdoptionTakesAnAdultWithThePrice) {
    const auto visitShelter = [&](int age, double money) {
        Life().age = age;
        Life().money = money;
        tab.UpdateTab();
        tab.adoptPetBtn.Click();
    };
    // There is money enough, so the age alone turns the player away. The visit after it reverses
    // this: old enough, but without a coin, which is only noticed once a pet is picked.
    visitShelter(17, MONEY);
    EXPECT_THAT(AcceptAll(), IsEmpty());
    visitShelter(18, 0);
    PickRow<Pet>();
    EXPECT_THAT(AcceptAll(), ElementsAre(StartsWith("Broke")));

    visitShelter(18, MONEY);
    // The price has to be readable in the list before anything is picked, because picking the pet
    // buys it.
    EXPECT_THAT(player.Reads(), HasSubstr(ZtUtils::MoneyFormat(OpenList().Data().front().As<Pet>()->cost)));
    const auto pet = PickRow<Pet>();
    EXPECT_THAT(Life().pets, ElementsAre(pet));
    EXPECT_EQ(Life().money, MONEY - pet->cost);
    // The price strays by up to a fifth from that of the kind, with a half added for rounding: a
    // kind at 100 may cost 80 to 120.
    EXPECT_NEAR(pet->cost, pet->petType->cost, pet->petType->cost * 0.2 + 0.5);
    EXPECT_GE(pet->age, 1);
    EXPECT_EQ(pet->maxAge, pet->petType->max_age);
    EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::PET_ADOPT), 1);
}

TEST_F(Pets, AMealThatIsNotPaidForChangesNothing) {
    const auto pet = AddPet();
    // One below the top, so that the paid meal further down also shows that affection stops at
    // 100.
    pet->affection = 99;
    pet->fullness = 0;
    Life().money = 99;
    EXPECT_THAT(Feed("2"), StartsWith("Broke"));
    EXPECT_EQ(std::tuple(pet->affection, pet->fullness, pet->feedCount), std::tuple(99, 0, 0));

    Life().money = 200;
    EXPECT_THAT(Feed("2"), StartsWith("Fed"));
    EXPECT_EQ(pet->affection, 100);
    EXPECT_THAT(pet->fullness, Within(4, 43));
    // The second meal is confirmed without touching the dropdown, so it is the preselected one.
    // Both meals together have to use up exactly the 200.
    Row().feedBtn.Click();
    Answer("Feed");
    AcceptAll();
    EXPECT_EQ(Life().money, 0) << "The cheapest meal is chosen already";
    EXPECT_THAT(Diary(), HasSubstr("I fed " + pet->name + " an unhealthy meal."));
}

TEST_F(Pets, OneThatIsFullOrHasEatenTwiceTakesNoMeal) {
    const auto pet = AddPet();
    // The middle case meets both reasons at once and shows that fullness is named before the
    // number of meals.
    for (const auto& [fullness, meals, refusal] :
         {std::tuple{100, 0, "is full"}, {100, 2, "is full"}, {40, 2, "has eaten twice this year"}}) {
        pet->fullness = fullness;
        pet->feedCount = meals;
        EXPECT_THAT(Feed("2"), HasSubstr(refusal));
    }
    EXPECT_EQ(Life().money, MONEY);
}

TEST_F(Pets, TwoGamesAYear) {
    const auto pet = AddPet();
    pet->affection = 0;
    EXPECT_EQ(std::pair(Row().affectionStatItem.Get(), Row().fullnessStatItem.Get()),
              std::pair(0.0, pet->fullness * 1.0));
    // The third game in the same year is turned down and adds nothing, so the final 20 to 38 comes
    // from two games.
    for (const char* title : {"Pet Playtime", "Pet Playtime", "Ignored"}) {
        Row().playBtn.Click();
        EXPECT_THAT(AcceptAll(), ElementsAre(AllOf(StartsWith(title), HasSubstr(pet->name))));
    }
    EXPECT_THAT(pet->affection, Within(20, 38));
}

TEST_F(Pets, ATypedNameIsNeitherMarkupNorAToken) {
    AddPet();
    Row().renameBtn.Click();
    engine::Settle();
    // The characters that could form markup or a token are removed while the letters between them
    // stay, so the word inside survives.
    player.Type("inputField", "<b>%drug%^petName^");
    player.Press("Rename");
    player.Restart();
    EXPECT_THAT(Life().pets.at(0)->name, AllOf(HasSubstr("drug"), Not(ContainsRegex("[<>%^]"))));
}

TEST_F(Pets, OneThatDiedCanOnlyBeBuriedAndAnyOtherAbandoned) {
    const auto living = AddPet(), dead = AddPet();
    // With equal names, only a removal that goes by identity can bury the right one.
    dead->name = living->name;
    dead->isDead = true;
    EXPECT_FALSE(Row(1).feedBtn.IsActive());
    Row(1).buryBtn.Click();
    EXPECT_THAT(AcceptAll(), ElementsAre(StartsWith("Bury"), HasSubstr("was buried")));
    EXPECT_THAT(Life().pets, ElementsAre(living));
    // The pet has left the life, but the pointer held here keeps it readable, so its old id can be
    // tried. An id that is no longer found must give an error dialog.
    Social().PlayPet(dead->id);
    EXPECT_THAT(AcceptAll(), ElementsAre(StartsWith("Error")));
    Row().abandonBtn.Click();
    EXPECT_THAT(AcceptAll(), ElementsAre(StartsWith("Abandon"), HasSubstr("was abandoned")));
    EXPECT_THAT(Life().pets, IsEmpty());
}

TEST_F(Pets, AGhostNeverAges) {
    Social().AdoptGhostPet(SocialUtils::staticGhostList[0]);
    AcceptAll();
    EXPECT_FALSE(Row().gender.IsActive());
    // Taken as a number before the years pass, and compared with the pet that Life() holds
    // afterwards.
    const int age = Life().pets.at(0)->age;
    player.Age(2);
    EXPECT_EQ(Life().pets.at(0)->age, age);
}

}  // namespace
