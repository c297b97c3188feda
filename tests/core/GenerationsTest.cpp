/*
 * Checks what passes on when a dead player goes on as one of their children, at an age the child
 * once had. The fixture sets up Ada's finished life, and each test shapes her or a child and
 * starts the next life, mostly by calling NewGameAsChild directly, else through the dialogs. A
 * successful start puts a new life into controller.gameData, which is where Life() looks, so tests
 * with several cases put Ada's life back before each one. Ages follow from the years turned back:
 * an heir of 66 who starts at 15 takes 51 years off the others.
 */
#include "careers/ceo/CEO.h"
#include "careers/music/skills/SkillLevels.h"
#include "core/EventsManager.h"
#include "core/GameController.h"
#include "core/SecureGameData.h"
#include "core/diary/EventLogPanel.h"
#include "core/generations/GenerationsManager.h"
#include "core/generations/HeirModals.h"
#include "core/stats/StatChange.h"
#include "life/activities/misc/MiscManager.h"
#include "life/activities/school/EduUtils.h"
#include "life/assets/houses/House.h"
#include "life/assets/vehicles/Vehicle.h"
#include "life/character/avatar/AvatarManager.h"
#include "life/character/avatar/AvatarUtils.h"
#include "life/character/traits/TraitUtils.h"
#include "life/people/SocialManager.h"
#include "life/people/children/Child.h"
#include "life/people/family/Parent.h"
#include "life/people/family/Sibling.h"
#include "life/people/love/Partner.h"
#include "life/people/pets/Pet.h"
#include "progression/achievements/AchievementManager.h"
#include "staticdata/DatabaseHelper.h"
#include "support/LifeTest.h"
#include "util/ZtUtils.h"

namespace {

using testing::HasSubstr;
using testing::Not;

// Ada has died at 80.
struct Generations : LifeTest {
    // Members are initialised before this body runs, so ada already points to the life that is
    // changed here. The white hair is there to be undone: a parent who is young again must not
    // keep it.
    Generations() {
        SetAge(80);
        Life().isDead = true;
        Life().stats[Stat::health] = 0;
        AvatarUtils::WhitenHair(*Life().avatarData);
    }

    std::shared_ptr<Child> AddChild(const std::string& name, int age, bool isBiological = true) {
        const auto father = Parent::Create(Gender::male, "Ghana");
        // This is the father's age at the birth, not his present one. An heir who starts at 15
        // therefore has a father of 32 + 15 = 47.
        father->age = 32;
        const auto child = Child::Create(Gender::male, isBiological ? father : nullptr, isBiological, 0);
        child->SetFirstName(name);
        child->SetLastName("Obi");
        child->age = age;
        child->closeness = 60;
        AvatarManager::UpdatePersonAvatar(*child);
        Life().children.push_back(child);
        return child;
    }

    GameController& controller = *GameController::instance;
    // Initialised from controller, so it has to be declared after it. Sharing the pointer keeps
    // the old life alive once the controller holds a new one, and lets a test return to it.
    const std::shared_ptr<GameData> ada = controller.gameData;
};

TEST_F(Generations, TheSelectedLivingChildGoesOn) {
    // A dead child doesn't count as an heir, and further down it is missing from the list as well.
    AddChild("Kofi", 55)->isDead = true;
    EXPECT_FALSE(GenerationsManager::HasHeir());
    AddChild("Yaw", 50);
    AddChild("Kwame", 9);
    GenerationsManager::instance->PlayAsChild();
    engine::Settle();
    EXPECT_THAT(player.Reads(), Not(HasSubstr("Kofi")));
    // Nobody is selected yet, so the button can't be pressed.
    EXPECT_THROW(player.Press("Play As"), std::runtime_error);

    const auto oldestStart = [&](const std::string& name) {
        player.Press(name);
        player.Press("Play As");
        // The cast to a reference throws if some other dialog is in front, which fails the test
        // instead of reading the wrong one.
        return dynamic_cast<GenerationAgeModal&>(player.Front()).ageSlider.GetOffers().to;
    };
    // The slider ends at the child's present age or at 15, whichever is lower: 9 for Kwame, 15 for
    // Yaw with his 50 years.
    EXPECT_EQ(oldestStart("Kwame"), 9);
    EXPECT_THAT(player.Reads(), HasSubstr("Time turns back a few days")) << "Whoever has died is alive again.";
    player.Press("Cancel");
    EXPECT_EQ(oldestStart("Yaw"), 15);
    player.Choose("ageSlider", "10");
    EXPECT_THAT(player.Reads(), HasSubstr("Time turns back 40 years"));
    // Read before the dialog closes, to compare the face that was offered with the one the new
    // life really gets.
    const std::string preview = dynamic_cast<BaseModal&>(player.Front()).icon.Get();
    player.Press("Select");

    EXPECT_THAT(player.Reads(), HasSubstr("You woke up as your son, Yaw Obi at 10 years old!"));
    EXPECT_EQ(Life().generationNum, 2);
    // The first of the two stands at the number of the generation reached, the second at 1 after
    // this one succession.
    EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::GENERATION_NUM), 2);
    EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::GENERATIONS), 1);
    EXPECT_EQ(AvatarUtils::PictureOf(*Life().avatarData), preview);
    player.Press("Ok");
    EXPECT_FALSE(player.HasDialog());
    EXPECT_EQ(EventsManager::instance->eventLogPanel->eventDataList.GetScroll().index, 0) << "It began out of sight";

    const std::string diary = Diary();
    // The test saves nothing itself, so the new life must have been stored when it began. It also
    // takes over Ada's slot, as one slot is left and bears the heir's name.
    player.Restart();
    EXPECT_EQ(Diary(), diary);
    ASSERT_EQ(Account().saveSlotsList.size(), 1u);
    EXPECT_EQ(Account().saveSlotsList[0].firstName, "Yaw");
}

TEST_F(Generations, TurnsTheFamilysClockBack) {
    const auto child = AddChild("Yaw", 66);
    Life().ownedHeirlooms.push_back({.generationsCount = 1});
    // Time goes back 66 - 15 = 51 years. The first pet is dead and doesn't come along, the second
    // goes from 60 to 9, the third would be below zero and stops at 0, and the undead one keeps
    // its 300. Three are left, in their old order.
    for (const int age : {7, 60, 7, 300}) Life().pets.emplace_back(Pet::Create())->age = age;
    Life().pets[0]->isDead = Life().pets[3]->isUndead = true;
    Life().pets[1]->feedCount = Life().pets[1]->playCount = 2;
    // The height comes from the child's own history at the starting age, not from the body of the
    // 66-year-old.
    child->bodyDataHistory[15].SetHeight(151);
    child->GetTraits() = {{Trait{}, 700}};
    Life().money = 5000;
    ASSERT_TRUE(controller.NewGameAsChild(*child, 15));

    const GameData& life = Life();
    EXPECT_EQ(life.parent1->GetFullName(), "Ada Obi");
    // Ada is 80 - 51 = 29 and alive again, but the age at which she died stays known as her
    // deathAge.
    EXPECT_EQ(std::tuple(life.parent1->age, life.parent1->deathAge, life.parent1->isDead), std::tuple(29, 80, false));
    EXPECT_EQ(life.parent2->age, 47);
    for (const auto& avatar : {life.avatarData, life.parent1->avatarData}) {
        EXPECT_TRUE(avatar->IsLayered());
        EXPECT_NE(avatar->hairColor, AvatarUtils::WHITE_HAIR);
    }
    // The health is the child's own. Ada's is 0 since her death and would end the new life at
    // once.
    EXPECT_EQ(life.stats.at(Stat::health), child->GetStat(Stat::health));
    EXPECT_EQ(life.bodyData->GetHeight(), 151);
    EXPECT_EQ(life.GetGender(), Gender::male);
    // At least 700, because a biological child may gain experience from Ada's traits on top of its
    // own.
    EXPECT_GE(Life().GetTraits()[Trait{}], 700);
    EXPECT_EQ(std::pair(life.parent1->closeness, life.parent2->closeness), std::pair(60, 60));
    EXPECT_EQ(life.parent1->money, 5000);
    EXPECT_EQ(life.ownedHeirlooms.at(0).generationsCount, 2);
    ASSERT_EQ(life.pets.size(), 3u);
    EXPECT_EQ(std::tuple(life.pets[0]->age, life.pets[1]->age, life.pets[2]->age), std::tuple(9, 0, 300));
    EXPECT_EQ(life.pets[0]->feedCount + life.pets[0]->playCount, 0) << "in the heir's first year";
    EXPECT_EQ(life.awardsCeremonyYear, 1);
    EXPECT_THAT(Diary(), testing::StartsWith("15 Years Old\nI woke up as my son, Yaw Obi."));
    EXPECT_THAT(Diary(), HasSubstr("from my biological mother"));
}

TEST_F(Generations, AnHeirNamesOnlyTraitsThatGainedALevel) {
    const auto child = AddChild("Yaw", 15);
    for (const int level : {1, TraitUtils::MAX_TRAIT_LEVEL}) {
        controller.gameData = ada;
        // One point short of what the level requires. For level 1 the diary must then name no
        // trait at all, and for the highest level at least one.
        for (const Trait trait : ALL_TRAITS) ada->GetTraits()[trait] = TraitUtils::GetTraitExpLevelReq(level) - 1;
        ASSERT_TRUE(controller.NewGameAsChild(*child, 15));
        const auto isNamed = [this](Trait trait) {
            // Both sides are put in lower case, since a name may stand in the middle of a
            // sentence.
            return ZtUtils::Contains(ZtUtils::ToLower(Diary()), ZtUtils::ToLower(TraitUtils::StaticData(trait).name));
        };
        EXPECT_EQ(std::ranges::any_of(ALL_TRAITS, isNamed), level > 1);
    }
}

TEST_F(Generations, WhoWasGrownUpKeepsTheirSchooling) {
    const auto child = AddChild("Yaw", 15), brother = AddChild("Kofi", 40);
    brother->edu = std::make_shared<EduLevel>(EduUtils::GenerateRandEdu());
    brother->job = std::make_shared<Job>(DatabaseHelper::instance->GetJob(*brother->edu, 2));
    const std::string fathers = child->realParent->GetDescDetails2(), brothers = brother->GetDescDetails2();
    const std::pair<std::vector<int>, const char*> CASES[] = {
        {{}, "High School Diploma"}, {{2}, "Science Degree"}, {{0, 1, 3}, "Arts, Business and Engineering Degrees"}};
    for (const auto& [degrees, mothers] : CASES) {
        controller.gameData = ada;
        // Four years make a degree and three do not: with 3 in every major, Ada is left with her
        // high school diploma.
        for (int major = 0; major < EduUtils::NUM_MAJORS; major++)
            ada->eduHistory[EduUtils::GetEduID(major)] = ZtUtils::Contains(degrees, major) ? 4 : 3;
        ASSERT_TRUE(controller.NewGameAsChild(*child, 15));
        EXPECT_EQ(Life().siblings.at(0)->GetDescDetails1(), brother->GetDescDetails1());
        const std::vector<std::shared_ptr<Person>> family = {Life().parent1, Life().parent2, Life().siblings[0]};
        // Several years pass because a yearly advance could give a person new schooling. What they
        // had at the start has to hold.
        for (int year = 0; year < 3; year++) {
            for (const auto& person : family) person->OnAdvance();
            EXPECT_EQ(family[0]->GetDescDetails2(), mothers);
            EXPECT_EQ(family[1]->GetDescDetails2(), fathers);
            EXPECT_EQ(family[2]->GetDescDetails2(), brothers);
        }
    }
}

TEST_F(Generations, NobodyChangesWhereTimeTurnsBackOnlyDays) {
    // The heir starts at the age it has now, so no year is taken back and everybody has to come
    // through exactly as they are.
    const auto heir = AddChild("Yaw", 13);
    Life().partner = Partner::Create(Gender::male, "Ghana", 45, 45);
    heir->realParent = Parent::From(*Life().partner);
    Life().partner->job = std::make_shared<Job>(DatabaseHelper::instance->GetJob(*Life().partner->edu, 2));
    std::vector<std::shared_ptr<Person>> family = {Life().partner};
    // The ages run from a small child to a grown-up, with one student at 22 and one in a job at
    // 24. Each gets a height of its own, from 103 to 130, so siblings who were mixed up would be
    // noticed.
    for (const int age : {3, 16, 19, 22, 24, 30}) {
        const auto child = AddChild("Kofi", age);
        child->UpdateEdu();
        child->studyingHigherEdu = age == 22;
        if (age == 24) child->job = std::make_shared<Job>(DatabaseHelper::instance->GetJob(*child->edu, 0));
        child->bodyData->SetHeight(100 + age);
        family.push_back(child);
    }
    const auto describe = [](const Person& person) {
        return fmt::format("{}, {}, {}, {}", person.age, person.GetDescDetails1(), person.GetDescDetails2(),
                           person.bodyData->GetHeight());
    };
    ASSERT_TRUE(controller.NewGameAsChild(*heir, 13));
    std::vector<std::shared_ptr<Person>> familyNow = {Life().parent2};
    familyNow.insert(familyNow.end(), Life().siblings.begin(), Life().siblings.end());
    // The loop below reads both lists by the same index, so it may run only if they are equally
    // long. The heir is in neither of them.
    ASSERT_EQ(familyNow.size(), family.size());
    for (size_t i = 0; i < family.size(); i++) EXPECT_EQ(describe(*familyNow[i]), describe(*family[i]));
}

TEST_F(Generations, TheTwoBestSkillsOfMusicPassOnWithinBounds) {
    using enum MusicSkillType;
    MusicSkillExpMap& old = MusicianUtils::GetPlayerMusicSkillMap();
    old[FLUTE] = 12'000;
    old[BASS] = 7;
    old[GUITAR] = 5;
    ASSERT_TRUE(controller.NewGameAsChild(*AddChild("Yaw", 66), 10));
    // Fetched again because the map belongs to the present life, while the reference above still
    // leads to Ada's. Only the two best skills pass on: the flute's 12,000 comes down to 336, the
    // bass's 7 goes up to 127, and the guitar is third and starts at 0.
    const MusicSkillExpMap& heir = MusicianUtils::GetPlayerMusicSkillMap();
    EXPECT_EQ(std::tuple(heir.at(FLUTE), heir.at(BASS), heir.at(GUITAR)), std::tuple(336, 127, 0));
}

TEST_F(Generations, AnAdoptedChildHasThePartnerForAParentAndInheritsNoTraits) {
    Life().partner = Partner::Create(Gender::male, "Ghana", 30, 40);
    Life().partner->age = 78;
    // So much experience would show if any of it passed on. The heir isn't a biological child and
    // must have just the traits it had before.
    for (const Trait trait : ALL_TRAITS) ada->GetTraits()[trait] = 1e6;
    const auto child = AddChild("Yaw", 50, false);
    ASSERT_TRUE(controller.NewGameAsChild(*child, 10));
    EXPECT_EQ(Life().GetTraits(), child->GetTraits());
    // 50 - 10 = 40 years are taken off both, which makes Ada 40 and her partner 78 - 40 = 38.
    EXPECT_EQ(std::pair(Life().parent1->age, Life().parent2->age), std::pair(40, 38));
    EXPECT_THAT(Diary(), HasSubstr("close to my step-mother"));
    EXPECT_THAT(Diary(), Not(HasSubstr("from my biological")));
}

TEST_F(Generations, AnHeirInTheWorstOfHealthWakesUpAlive) {
    const auto child = AddChild("Yaw", 50);
    child->stats[Stat::health] = 0;
    ASSERT_TRUE(controller.NewGameAsChild(*child, 10));
    // A change of 0 leaves the health where it began, so the heir can die here only of having
    // started with too little.
    StatChange::ChangeStat(Stat::health, 0);
    EXPECT_FALSE(Life().isDead);
}

TEST_F(Generations, ASmallHeirIsNoWorseOffThanANewborn) {
    const auto child = AddChild("Yaw", 50);
    child->stats[Stat::health] = child->stats[Stat::happiness] = 3;
    ASSERT_TRUE(controller.NewGameAsChild(*child, 1));
    // A low value of 3 is lifted to 50 for an heir of 1, whereas the heir of 15 further up simply
    // keeps the child's health.
    EXPECT_EQ(std::pair(Life().stats.at(Stat::health), Life().stats.at(Stat::happiness)), std::pair(50, 50));
}

TEST_F(Generations, AnAdoptedHeirsOtherParentIsAsOldAsTheyWereThen) {
    const auto child = AddChild("Yaw", 10, false);
    child->country = "Peru";
    child->SaveBodyDataToHistory();
    child->realParent = Parent::Create(Gender::male, "Ghana");
    // Here the parent is 40 while the child is 10, so at 12 they must be 40 + 2 = 42. Counted from
    // the birth, as for a biological child, it would be 52.
    child->realParent->age = 40;
    child->age = 50;
    ASSERT_TRUE(controller.NewGameAsChild(*child, 12));
    EXPECT_EQ(Life().parent2->age, 42);
    // The heir starts at 12, two years after the state recorded in Peru, and so begins in Ghana.
    EXPECT_EQ(Life().country, "Ghana");
}

// Ben, a year younger than Ada, died at 41, when Yaw was 12, and so did Yaw's brother Kojo, at 20. Kofi, two years
// younger than Yaw, died at 30.
TEST_F(Generations, WhoDiedIsAsOldAsTheyWereThenAndDiesAtThatAgeAgain) {
    // The order counts: the test for BY_THE_GRAVE or above also covers BY_AN_OLDER_GRAVE.
    enum Known { BY_ALL, BY_THE_CHILD, BY_THE_GRAVE, BY_AN_OLDER_GRAVE };
    // Ben was 41 when Yaw was 12, so he is 41 - 7 = 34 when Yaw is 5, still alive at 12 and dead
    // at 13. In the last two cases the stored difference in age is 0, which makes him as old as
    // Ada: 80 - 45 = 35.
    const struct {
        Known known;
        int heirsAge, age;
        bool isDead;
    } CASES[] = {{BY_ALL, 5, 34, false},       {BY_ALL, 12, 41, false},           {BY_ALL, 13, 41, true},
                 {BY_THE_CHILD, 5, 34, false}, {BY_THE_CHILD, 13, 41, true},      {BY_THE_GRAVE, 5, 34, false},
                 {BY_THE_GRAVE, 13, 41, true}, {BY_AN_OLDER_GRAVE, 5, 35, false}, {BY_AN_OLDER_GRAVE, 13, 41, true}};
    for (const auto& [known, heirsAge, age, isDead] : CASES) {
        // A copy, so that the deaths and the cleared list of children don't reach the next case
        // through ada.
        controller.gameData = std::make_shared<GameData>(*ada);
        Life().children.clear();
        Life().isDead = false;
        Life().partner = Partner::Create(Gender::male, "Ghana", 41, 41);
        const auto yaw = AddChild("Yaw", 12), kofi = AddChild("Kofi", 10), kojo = AddChild("Kojo", 20);
        yaw->realParent = Parent::From(*Life().partner);
        // His age at Yaw's birth, 41 - 12, as a real parent's age is counted from there.
        yaw->realParent->age = 29;
        // The life's age is set ahead of each death, so that Ben and Kojo die in one year and Kofi
        // twenty years later.
        Life().age = 43;
        SocialManager::instance->PartnerDeath();
        SocialManager::instance->PersonDeath(kojo);
        Life().age = 63;
        kofi->age = 30;
        SocialManager::instance->PersonDeath(kofi);

        Life().age = 80;
        Life().isDead = true;
        yaw->age = 50;
        // Each case takes away one source of Ben's age: either the dead partner or the child's own
        // record of its father. The other has to be enough.
        if (known == BY_THE_CHILD) Life().partner = nullptr;
        if (known >= BY_THE_GRAVE) yaw->realParent = nullptr;
        if (known == BY_AN_OLDER_GRAVE) Life().partner->playerAgeDiff = Life().partner->deathAge = 0;
        ASSERT_TRUE(controller.NewGameAsChild(*yaw, heirsAge));
        const auto ben = Life().parent2;
        EXPECT_EQ(std::pair(ben->age, ben->isDead), std::pair(age, isDead)) << known << " " << heirsAge;
        const auto &younger = *Life().siblings.at(0), &older = *Life().siblings.at(1);
        // Kofi is two years younger and lived to 30, so he is alive in each case. Kojo is eight
        // years older: 13 when Yaw is 5, 20 when he is 12, and dead from 13 on.
        EXPECT_EQ(std::pair(younger.age, younger.isDead), std::pair(heirsAge - 2, false));
        EXPECT_EQ(std::pair(older.age, older.isDead), std::pair(isDead ? 20 : heirsAge + 8, isDead));
        EXPECT_THAT(Diary(), HasSubstr(isDead ? "I have 1 brother." : "I have 2 brothers."));
        // Where Ben is alive again, the years run on until he dies, which has to happen at 41 as
        // before. Where he is dead already, the loop doesn't run.
        for (Patience patience; !ben->isDead; patience.Wane()) SocialManager::instance->ParentsAdvance();
        EXPECT_EQ(ben->age, 41);
    }
}

TEST_F(Generations, AnHeirIsShownWhereItLives) {
    Life().isDead = false;
    const auto grown = AddChild("Yaw", 30), young = AddChild("Kofi", 9), adopted = AddChild("Esi", 9, false);
    // Ada is alive for the move only. The child of 30 stays behind in Ghana, while the two aged 9
    // go along, whether adopted or not.
    MiscManager::instance->ActuallyEmigrate("Canada", false);
    Life().isDead = true;
    for (const auto& [child, country] : {std::pair(grown, "Ghana"), {young, "Canada"}, {adopted, "Canada"}}) {
        controller.gameData = ada;
        ASSERT_TRUE(controller.NewGameAsChild(*child, 5));
        EXPECT_EQ(Life().displayCountry + " " + Life().country, std::string(country) + " " + country);
    }
}

TEST_F(Generations, MoneyPassesByClosenessAndDebtsWhole) {
    // The closeness is the share in percent: 490 of 1000 at 49. From 50 on the heir calls itself
    // close. A debt ignores the closeness and passes whole, so -20,000 stays -20,000 even at 10.
    const struct {
        double money;
        int closeness;
        double inherited;
        const char* ending;
    } CASES[] = {
        {1e6, 100, 1e6, "I'm close to my step-mother.\nI inherited 100% of the family fortune!\nMoney: +$1,000,000\n"},
        {1000, 50, 500, "I'm close to my step-mother.\nI inherited 50% of the family fortune!\nMoney: +$500\n"},
        {1000, 49, 490, "I'm not close to my step-mother.\nI inherited 49% of the family fortune!\nMoney: +$490\n"},
        {-20000, 10, -20000, "100% of the family fortune including their debts...\nMoney: -$20,000\n"},
        {1000, 0, 0, "so I didn't inherit any vehicles or properties...\n"},
    };
    const auto child = AddChild("Yaw", 50, false);
    // The case with no closeness has to stay last, because the car it gives to ada is never taken
    // away again.
    for (const auto& [money, closeness, inherited, ending] : CASES) {
        controller.gameData = ada;
        ada->money = money;
        child->closeness = closeness;
        // Nobody misses what never was.
        if (closeness == 0) ada->ownedCars.push_back(std::make_shared<Car>());
        ASSERT_TRUE(controller.NewGameAsChild(*child, 10));
        EXPECT_EQ(Life().money, inherited);
        EXPECT_THAT(Diary(), testing::HasSubstr(std::string(ending) + "I didn't inherit any musical skills"));
    }
}

// The list says what each child would get, and the child gets just that.
TEST_F(Generations, TheListKeepsItsPromises) {
    // A home, the cars and a boat need a closeness of 50, a company needs more than 50, and both
    // of two companies need more than 80. So 80 gives one of two and 81 gives both. Money follows
    // the percentage, and a debt is again passed on in full.
    const struct {
        double money;
        int closeness, companies;
        const char *wealth, *assets;
        double inherited;
        size_t homes, firms;
    } CASES[] = {
        {1000, 81, 2, "Wealth Inheritance: 81%", "Inherit Home, Cars, Boat and 2 Companies", 810, 1, 2},
        {1000, 80, 2, "Wealth Inheritance: 80%", "Inherit Home, Cars, Boat and 1 of 2 Companies", 800, 1, 1},
        {1000, 51, 1, "Wealth Inheritance: 51%", "Inherit Home, Cars, Boat and Company", 510, 1, 1},
        {1000, 50, 1, "Wealth Inheritance: 50%", "Inherit Home, Cars and Boat\n✗\u202FCompany: over 5 hearts", 500, 1,
         0},
        {-1000, 49, 1, "Debt Inheritance: 100%", "✗\u202FHome, Cars, Boat and Company: over 5 hearts", -1000, 0, 0},
        {0, 49, 0, "Wealth Inheritance: 49%", "✗\u202FHome, Cars and Boat: 5 hearts", 0, 0, 0},
    };
    const auto child = AddChild("Yaw", 50);
    child->cars.push_back(std::make_shared<Car>());
    ada->ownedCars.push_back(std::make_shared<Car>());
    ada->ownedBoats.push_back(std::make_shared<Boat>());
    ada->ownedHouses.push_back(std::make_shared<House>());
    ada->currentTier2 = Tier2Type::CEO;
    for (const auto& [money, closeness, companies, wealth, assets, inherited, homes, firms] : CASES) {
        controller.gameData = ada;
        ada->money = money;
        child->closeness = closeness;
        // Made anew for each case, or the companies of the earlier cases would add up.
        ada->ceoData = std::make_shared<CEO>();
        for (int i = 0; i < companies; i++) ada->ceoData->companyList.push_back(std::make_shared<Company>());
        GenerationChildListing row;
        child->stats = {{Stat::health, 60}, {Stat::intelligence, 70}, {Stat::appearance, 80}};
        row.UpdateObj(*child);
        EXPECT_EQ(row.healthSlider.Get(), 60);
        EXPECT_EQ(row.intelligenceSlider.Get(), 70);
        EXPECT_EQ(row.appearanceSlider.Get(), 80);
        EXPECT_EQ(ui::PlainText(row.maxInheritanceText.Get()), wealth);
        EXPECT_EQ(ui::PlainText(row.inheritanceText.Get()), assets);

        ASSERT_TRUE(controller.NewGameAsChild(*child, 10));
        const GameData& life = Life();
        EXPECT_EQ(life.money, inherited);
        // The house isn't owned at once but waits among the houses to inherit.
        EXPECT_EQ(life.housesToInherit.size(), homes);
        // The three are the child's own car, Ada's car and her boat. Where nothing is inherited
        // the expected number is 0, so the child's own car is left out as well.
        EXPECT_EQ(life.ownedCars.size() + life.ownedBoats.size(), 3 * homes);
        // An inherited company may stand in the list or in the single field. The larger count
        // covers both without counting one company twice.
        EXPECT_EQ(std::max(life.inheritedCompanies.size(), size_t(life.inheritedCompany != nullptr)), firms);
    }
}

TEST_F(Generations, WhoMissedTheFourteenthBirthdayIsAskedOnTheFirst) {
    const auto child = AddChild("Yaw", 50);
    // Deaths and general events are switched off so that chance can't end the life or add dialogs
    // during the three years.
    EventsManager::instance->disableRandomDeath = EventsManager::instance->disableGeneralEvents = true;
    player.answers = Player::Answers::FIRST;
    for (const int start : {13, 14, 15}) {
        controller.gameData = ada;
        ASSERT_TRUE(controller.NewGameAsChild(*child, start));
        player.AnswerAll();
        player.Age(3);
        const std::string diary = Diary(), question = "I feel an attraction to";
        EXPECT_THAT(diary, HasSubstr(question)) << start;
        // The first and the last find agree only if the question was asked once. They would also
        // agree if it were absent, which the check before this one rules out.
        EXPECT_EQ(diary.find(question), diary.rfind(question)) << start;
        // The question has to come in the first year after the start: for a start at 13, ahead of
        // the heading "15 Years Old".
        EXPECT_LT(diary.find(question), diary.find(fmt::format("{} Years Old", start + 2))) << start;
    }
}

TEST_F(Generations, SchoolingFitsTheChosenAge) {
    // The first school begins at 6 and takes 8 years, so 9 gives 3 years of it. At 14 the second
    // one has just begun, and at 15 it has lasted a year.
    const std::tuple<int, std::string, int, int> CASES[] = {
        {5, "", 0, 0}, {6, "1", 0, 0}, {9, "1", 3, 0}, {14, "2", 8, 0}, {15, "2", 8, 1}};
    const auto child = AddChild("Yaw", 50);
    for (const auto& expected : CASES) {
        controller.gameData = ada;
        controller.NewGameAsChild(*child, std::get<0>(expected));
        GameData& life = Life();
        EXPECT_EQ(std::tuple(life.age, life.enrolledEduID, life.eduHistory["1"], life.eduHistory["2"]), expected);
    }
}

TEST_F(Generations, AFailureLeavesTheOldLifeWholeAndTellsThePlayer) {
    const auto child = AddChild("Yaw", 66);
    Life().ownedHeirlooms.push_back({});
    // Copies, not references: the child is shared with the old life, and a reference would change
    // along with it and hide the damage.
    const auto traits = child->GetTraits();
    const AvatarData face = *child->avatarData;
    // Added after the steps already in the list, so it fails when they have had their chance to
    // change the child, its parent and the heirlooms.
    controller.steps.nextGeneration.push_back([](const Succession&) { throw std::runtime_error("No house"); });
    Await(GenerationsManager::instance->HandlePlayAsChild(child, 5));
    engine::Settle();

    // The very same object has to be back in place, not a copy of it.
    EXPECT_EQ(controller.gameData, ada);
    EXPECT_EQ(child->GetTraits(), traits);
    EXPECT_EQ(*child->avatarData, face);
    EXPECT_EQ(child->realParent->age, 32);
    EXPECT_EQ(ada->ownedHeirlooms.at(0).generationsCount, 0);
    EXPECT_THAT(player.Reads(), HasSubstr("Nothing was lost"));
    EXPECT_THAT(Errors::TakeReported(), testing::ElementsAre(HasSubstr("No house")));
}

}  // namespace
