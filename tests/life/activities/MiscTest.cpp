/*
 * Goes through the tiles of the Misc tab, from driving test and travel to surgery, clubbing and
 * heirlooms. Open starts at the diary and presses a tile, and the tests then fill in the dialog as
 * a player would, or call the manager to skip the questions. Many work at an edge, with one coin
 * too few and then the exact price, and check that a refusal changes nothing. Others start a new
 * life or restart the game to see what carries over.
 */
#include "core/GameController.h"
#include "core/death/Obituary.h"
#include "life/activities/FreeTimeFixture.h"
#include "life/activities/heirlooms/HeirloomShop.h"
#include "life/activities/heirlooms/HeirloomsModal.h"
#include "life/activities/misc/MiscManager.h"
#include "life/activities/travel/TravelModal.h"
#include "life/assets/residence/ResidenceData.h"
#include "life/character/avatar/AvatarData.h"
#include "life/people/SocialManager.h"
#include "life/people/children/Child.h"
#include "life/people/children/Conception.h"
#include "life/people/family/Parent.h"
#include "life/people/friends/Friend.h"
#include "life/people/love/Partner.h"
#include "progression/achievements/AchievementManager.h"
#include "util/ZtUtils/Countries.h"

using testing::AllOf;
using testing::AnyOf;
using testing::ElementsAre;
using testing::Ge;
using testing::HasSubstr;
using testing::Le;
using testing::Not;

namespace {

struct MiscTab : FreeTimeFixture {
    // Goes by way of the diary, so it works again after an earlier visit to the same tile.
    void Open(const std::string& tile) {
        OpenTab("Misc");
        player.Press(tile);
    }

    // The age is set after Create, so a test can ask for a minor too. Closeness starts at a known
    // 50, and the returned pointer is shared with the life's list, so later changes show through
    // it.
    static std::shared_ptr<Friend> AddFriend(int age) {
        auto person = Friend::Create(Gender::any, 20, 30, Life().age);
        person->age = age;
        person->closeness = 50;
        return Life().friends.emplace_back(person);
    }
};

TEST_F(MiscTab, EachTileOpensAtItsAge) {
    const std::pair<std::string, int> locks[] = {{"socialMediaBtn", 10}, {"moviesBtn", 16},   {"drivingTestBtn", 16},
                                                 {"travelBtn", 18},      {"emigrateBtn", 18}, {"plasticSurgeryBtn", 18},
                                                 {"clubbingBtn", 18},    {"hospitalBtn", 0}};
    // Stands on both sides of each limit: 9 and 10, 15 and 16, 17 and 18.
    for (const int age : {0, 9, 10, 15, 16, 17, 18}) {
        SetAge(age);
        // Opened anew for each age, so that the locks are those of the current one.
        OpenTab("Misc");
        for (const auto& [tile, minAge] : locks)
            EXPECT_EQ(player.Look(tile + ".button")->IsInteractable(), age >= minAge) << tile << " at " << age;
        // This button is missing for minors, not merely locked like the tiles.
        EXPECT_EQ(player.Look("endLifeBtn") != nullptr, age >= 18);
    }
}

TEST_F(MiscTab, EndingTheLifeIsForAdultsNamesHelpAndRewardsNothing) {
    SetAge(17);
    // Called past the missing button: the method itself must refuse a minor, without a word.
    MiscManager::DoSuicide();
    EXPECT_THAT(DialogTexts(), testing::IsEmpty());

    SetAge(18);
    // Something to lose, so that the zero at the end shows that no gain is paid out.
    Life().currLPGain = 3;
    Open("End Life");
    EXPECT_THAT(player.Reads(), HasSubstr("helpline"));
    player.Press("Never Mind");
    EXPECT_FALSE(Life().isDead);
    // Opens the question again. The button in it has the same label, so the second press of that
    // name is the answer.
    player.Press("End Life");
    EXPECT_TRUE(player.Look("End Life")->GetColor()) << "An answer with a colour is never the lit one";
    player.Press("End Life");
    EXPECT_TRUE(Life().isDead && Life().deathWasSuicide);
    EXPECT_EQ(Happiness(), 50);
    EXPECT_EQ(Life().deathLPGain, 0);
}

TEST_F(MiscTab, TheDrivingTestIsTakenOnceAYearInEachLife) {
    Open("Driving Test");
    // Passing or failing moves happiness by 10 either way from 50.
    EXPECT_EQ(Happiness(), Life().passedDriving ? 60 : 40);
    DialogTexts();
    // Cleared so that only this year's attempt, and not a licence, can be the reason for the
    // refusal.
    Life().passedDriving = false;
    MiscManager::DrivingTest();
    EXPECT_THAT(DialogTexts(), ElementsAre(HasSubstr("already attempted")));

    // A new year allows another attempt, this time through the event that offers the test.
    MiscManager::instance->Advance();
    MiscManager::DriverTestEvent();
    engine::Settle();
    player.Press("Yes");
    EXPECT_THAT(DialogTexts(), ElementsAre(HasSubstr("your driving test")));

    // Forgets the attempt as for a new life, though no year has passed since the last one.
    GameController::instance->ResetGameUIState();
    Life().passedDriving = false;
    MiscManager::DrivingTest();
    EXPECT_THAT(DialogTexts(), ElementsAre(HasSubstr("your driving test")));
}

TEST_F(MiscTab, ATripChargesTheFareOnDisplay) {
    // One short first, then the exact fare. The order matters, because the refusal is checked
    // against untouched happiness and an empty list of travels.
    for (const double missing : {1, 0}) {
        Open("Travel");
        player.Choose("destination", "Peru");
        player.Choose("travelClass", "Standard");
        // Read again in each round, as the fare lies in a range and need not be the same twice.
        const double fare = PriceIn(player.Shows("costText"));
        EXPECT_THAT(fare, AllOf(Ge(5'000), Le(7'450)));
        Life().money = fare - missing;
        player.Press("confirmBtn");
        EXPECT_THAT(DialogTexts(), ElementsAre(HasSubstr(missing ? "required to travel to Peru" : "traveled to Peru")));
        EXPECT_EQ(Life().money, missing ? fare - 1 : 0);
        EXPECT_EQ(Happiness(), missing ? 50 : 58);
        EXPECT_EQ(Life().travelled.contains("Peru"), !missing);
    }
    EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::TRAVEL), 1);
}

TEST_F(MiscTab, EmigrationIsWholeBeforeItIsToldAndTakesTheYoungAlong) {
    // One child on each side of adulthood: the one of 17 moves along, the one of 18 stays in
    // Ghana.
    for (const int age : {17, 18}) {
        Life().children.push_back(Child::Create(Gender::any, nullptr, false, age));
        Life().children.back()->country = "Ghana";
    }
    const auto emigrate = [&](const char* country) {
        Open("Emigrate");
        player.Choose("dropdown", country);
        player.Press("Emigrate");
    };
    emigrate("Ghana");
    EXPECT_THAT(DialogTexts(), ElementsAre(HasSubstr("Same Country")));
    // One short of the fare of 50,000, so nothing may happen yet.
    Life().money = 49'999;
    emigrate("Peru");
    EXPECT_THAT(DialogTexts(), ElementsAre(HasSubstr("required to emigrate")));

    Life().money = 50'000;
    emigrate("Peru");
    // Restarts before the news is read. Money, country and children must already be changed and
    // saved together by then.
    player.Restart();
    player.AnswerAll();
    EXPECT_EQ(Life().money, 0);
    EXPECT_EQ(Life().country, "Peru");
    EXPECT_EQ(Life().children[0]->country, "Peru");
    EXPECT_EQ(Life().children[1]->country, "Ghana");
    EXPECT_FALSE(Life().HasResidence());
    EXPECT_THAT(Diary(), HasSubstr("I emigrated to Peru with my family"));
    // Emigrating has to count as having travelled when the life is summed up.
    const std::string told = ui::PlainText(Obituary::Of(Life(), "").text);
    EXPECT_THAT(told, AllOf(HasSubstr("you emigrated to Peru."), Not(HasSubstr("did not travel"))));

    // Nobody has to be married for it.
    Life().children.clear();
    Life().partner = Partner::Create(Gender::male, "Peru", 30, 30);
    MiscManager::ActuallyEmigrate("Ghana", false);
    EXPECT_THAT(Diary(), HasSubstr("I emigrated to Ghana with " + Life().partner->GetFirstName()));
}

TEST_F(MiscTab, ACareerMovesSomebodyWhoCannotPayToACountryThatTheGameDoesNotKnow) {
    Life().money = 0;
    MiscManager::ActuallyEmigrate("Atlantis", false);
    // The forced move is charged in full and leads into debt: 0 - 50,000.
    EXPECT_EQ(Life().money, -50'000);
    // An unknown country is only shown as the new one, while the life goes on with the data of
    // Ghana.
    EXPECT_EQ(Life().displayCountry + "/" + Life().country, "Atlantis/Ghana");
}

TEST_F(MiscTab, ANewNameMustDifferBeWholeAndHoldNoTags) {
    Open("Change Name");
    // The fields still hold the current name, and an unchanged name can't be submitted.
    EXPECT_FALSE(player.TryPress("Rename"));
    // Differs from the old name, so the button works, but a blank counts as missing.
    player.Type("secondInput", " ");
    player.Press("Rename");
    EXPECT_THAT(player.Reads(), HasSubstr("Last Name Required"));
    // The last name she already has, so nothing differs again.
    player.Type("secondInput", "Obi");
    EXPECT_FALSE(player.TryPress("Rename"));
    // The marks of tags and placeholders must be gone from the stored name, as it is put into
    // texts that would interpret them.
    player.Type("firstInput", "<size=900>%insult%Bo");
    player.Type("secondInput", "Mensah");
    player.Press("Rename");
    EXPECT_EQ(Life().firstName.find_first_of("<%"), std::string::npos);
    EXPECT_THAT(LastInDiary(), AllOf(HasSubstr("I changed my name from Ada Obi to"), HasSubstr("Bo Mensah.")));
}

TEST_F(MiscTab, ANewGenderOffersALookAndIsKeptByTheNextGeneration) {
    const auto change = [&](const char* gender) {
        Open("Change Gender");
        player.Choose("dropdown", gender);
        player.Press("Change");
    };
    const AvatarData before = *Life().avatarData;
    change("Male");
    // The gender alone leaves the looks as they were. They change only when the offer is taken,
    // and the hair colour stays even then.
    EXPECT_EQ(*Life().avatarData, before);
    player.Press("New Look");
    EXPECT_NE(*Life().avatarData, before);
    EXPECT_EQ(Life().avatarData->hairColor, before.hairColor);

    change("They");
    EXPECT_THAT(DialogTexts(), ElementsAre(HasSubstr("nonbinary. Your pronouns are they/them")));
    // The role at birth is still the first one after two changes.
    EXPECT_EQ(PlayerBirthRole(), Gender::female);
    const auto child = Life().children.emplace_back(Child::Create(Gender::any, nullptr, false, 3));
    child->isBiological = true;
    // The child takes over, and the former player appears as its parent with the chosen pronoun.
    ASSERT_TRUE(GameController::instance->NewGameAsChild(*child, 3));
    EXPECT_EQ(Life().parent1->GetRelationToPlayer() + " " + Life().parent1->HisOrHer(), "parent their");
}

TEST_F(MiscTab, SurgeryChargesTheChosenClinicWhateverComesOfIt) {
    // The second clinic takes 4,500, so the first round is one short and must leave money and
    // stats alone.
    for (const double money : {4'499, 4'500}) {
        Life().money = money;
        Open("Plastic Surgery");
        player.Choose("dropdown", "1");
        player.Press("Get It Done!");
        DialogTexts();
        EXPECT_EQ(Life().money, money == 4'500 ? 0 : money);
    }
    // Either appearance rises to 100 and happiness by 30, or appearance stays at 50 and happiness
    // falls by 30. The price was paid in both cases.
    EXPECT_THAT(std::pair(Life().stats[Stat::appearance], Happiness()), AnyOf(std::pair(100, 80), std::pair(50, 20)));
}

TEST_F(MiscTab, NobodyPaysForMoreThanFits) {
    // Only 5 are missing to 100, so the trip must promise 5 and not its full effect.
    Life().stats[Stat::happiness] = 95;
    Open("Travel");
    player.Choose("travelClass", "First Class");
    EXPECT_EQ(player.Shows("happinessText"), "+5");
    player.Press("cancelBtn");

    // Appearance is full but happiness isn't, so surgery is still sold, naming only what it can
    // add.
    Life().stats[Stat::appearance] = 100;
    Open("Plastic Surgery");
    EXPECT_THAT(player.Reads(), AllOf(HasSubstr("+5 Happiness"), Not(HasSubstr("Full Appearance"))));
    player.Press("Never Mind");
    // With both full there is nothing to sell, and the offer gives way to a refusal.
    Life().stats[Stat::happiness] = 100;
    Open("Plastic Surgery");
    EXPECT_THAT(DialogTexts(), ElementsAre(HasSubstr("Flawless")));
}

TEST_F(MiscTab, TheClubTurnsAwayTheYoungTheIndebtedAndTheTired) {
    const auto refusal = [] {
        MiscManager::GoClubbing();
        return DialogTexts().at(0);
    };
    // The obstacles pile up and none is removed, so each new refusal also shows which check comes
    // first: age before housing, housing before debt, debt before energy.
    Life().currSocialEnergy = 9;
    EXPECT_THAT(refusal(), HasSubstr("Low Energy"));
    Life().money = -1;
    EXPECT_THAT(refusal(), HasSubstr("in debt"));
    Life().residenceData->residenceType = ResidenceType::HOMELESS;
    EXPECT_THAT(refusal(), HasSubstr("Bounced"));
    SetAge(17);
    EXPECT_THAT(refusal(), HasSubstr("Underage"));
    EXPECT_EQ(Life().clubbingCount, 0);
}

TEST_F(MiscTab, OnlyAdultsComeAlongToTheClubAndGrowCloser) {
    // Leaves only the partner and the adult friend to invite, so the list must count 2 without the
    // minor.
    Life().siblings.clear();
    const auto minor = AddFriend(17), adult = AddFriend(18);
    const auto partner = Life().partner = Partner::Create(Gender::male, "Ghana", 30, 30);
    partner->satisfaction = 50;
    Life().currSocialEnergy = 10;
    OpenTab("Social", "Friends");
    player.Press("clubBtn");
    player.Press("inviteTextArea");
    EXPECT_EQ(dynamic_cast<ui::List&>(*player.Look("listAdapter")).Count(), 2);
    player.Press("selectAllBtn");
    // The first press accepts the guests, the second goes to the club.
    player.Press("confirmBtn");
    player.Press("confirmBtn");
    EXPECT_EQ(Life().money, MONEY - PriceIn(player.Shows("descText")));
    EXPECT_THAT(adult->closeness, AllOf(Ge(52), Le(55)));
    // Both started at 50, so equal values mean that they gained the same.
    EXPECT_EQ(partner->satisfaction, adult->closeness);
    EXPECT_EQ(minor->closeness, 50);
    // The evening takes all 10, just enough to get in; 9 was too little.
    EXPECT_EQ(Life().currSocialEnergy, 0);
    EXPECT_THAT(Diary(), HasSubstr("with my friends! I ended up spending"));
    EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::CLUBBING), 1);
}

TEST_F(MiscTab, TheClubWarnsOfADebtThatThisCompanyMayBring) {
    AddFriend(30);
    // Enough for an evening alone but perhaps not with a guest, so the warning must appear only
    // once the company is chosen.
    Life().money = 4'999;
    OpenTab("Social", "Friends");
    player.Press("clubBtn");
    EXPECT_THAT(player.Shows("descText"), Not(HasSubstr("in debt")));
    player.Press("inviteTextArea");
    player.Press("selectAllBtn");
    player.Press("confirmBtn");
    EXPECT_THAT(player.Shows("descText"), HasSubstr("This may put you in debt."));
}

TEST_F(MiscTab, AMovieCheersUpForFree) {
    Open("Movies");
    player.Press("Yes");
    player.AnswerAll();
    // Gains of 10 to 14 in happiness and 2 to 4 in charisma, both from 50.
    EXPECT_THAT(Happiness(), AllOf(Ge(60), Le(64)));
    EXPECT_THAT(Life().stats[Stat::charisma], AllOf(Ge(52), Le(54)));
    EXPECT_EQ(Life().money, MONEY);
}

TEST_F(MiscTab, AnHeirloomIsSoldOnceToAFamilyAndNotToTheNextOne) {
    const auto rows = [&](const char* list) { return dynamic_cast<ui::List&>(*player.Look(list)).Count(); };
    Open("Pawn Shop");
    EXPECT_EQ(rows("shopItems"), 13) << "Three more take fame";
    // The fixture's money isn't enough for the first row, so this try buys nothing.
    player.Press("shopItems.0.buyBtn");
    player.Press("Okay");
    EXPECT_TRUE(Life().ownedHeirlooms.empty());

    // Exactly the price, which must do and leave 0.
    Life().money = PriceIn(player.Shows("shopItems.0.costText"));
    player.Press("shopItems.0.buyBtn");
    EXPECT_THAT(player.Reads(), HasSubstr("can't be sold"));
    // Ok agrees to the purchase, Okay closes the message after it.
    player.Press("Ok");
    player.Press("Okay");
    EXPECT_EQ(Life().money, 0);
    // What is sold leaves the shelf: 13 rows become 12.
    EXPECT_EQ(rows("shopItems"), 12);
    EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::HEIRLOOMS), 1);
    player.Choose("pages", "Owned");
    EXPECT_THAT(player.Shows("ownedItems.0.provenanceText"), AllOf(HasSubstr("at age 25 for $"), Not(HasSubstr("$0"))));
    EXPECT_THAT(Diary(), testing::ContainsRegex("I bought an heirloom: .*!\nMoney: -"));
    EXPECT_FALSE(HeirloomShop::BuyHeirloom({.id = HeirloomItemType::DINO}).Result());
    player.Press("closeBtn");

    // Playing on as the child keeps the heirloom, and its story now speaks of an ancestor and
    // counts a generation.
    const auto child = Life().children.emplace_back(Child::Create(Gender::any, nullptr, false, 3));
    ASSERT_TRUE(GameController::instance->NewGameAsChild(*child, 3));
    EXPECT_THAT(HeirloomShop::GetProvenance(Life().ownedHeirlooms.at(0)),
                AllOf(HasSubstr("your ancestor Ada Obi at age 25"), HasSubstr("1 generation.")));

    // An unrelated new life starts with an empty shelf.
    GameController::instance->NewGame();
    MiscManager::ShowHeirloom();
    EXPECT_EQ(ModalManager::instance->Find<HeirloomsModal>()->ownedItems.Count(), 0);
}

// Qt would complain about its row on the shelf that isn't seen, and that fails any test.
TEST_F(MiscTab, TheWindowChangesWhileAnHeirloomIsBought) {
    // Buys in a narrow window, then widens it and draws at once, so the shelf is laid out anew
    // right after losing a row.
    player.Window().Resize(320, 860);
    Open("Pawn Shop");
    Life().money = PriceIn(player.Shows("shopItems.0.costText"));
    player.Press("shopItems.0.buyBtn");
    player.Press("Ok");
    // Stops here if nothing was bought, as the resize would then test nothing.
    ASSERT_EQ(Life().ownedHeirlooms.size(), 1);
    player.Window().Resize(1120, 740);
    player.Window().Draw();
}

}  // namespace
