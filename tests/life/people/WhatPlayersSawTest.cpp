// Slips among people and bodies that showed only in play.
#include "core/stats/PlayerStatsManager.h"
#include "core/stats/PlayerStatsPanel.h"
#include "life/activities/work/Job.h"
#include "life/character/avatar/AvatarUtils.h"
#include "life/character/body/BodyDataUtils.h"
#include "life/people/ActionsFixture.h"
#include "life/people/pets/Pet.h"
#include "life/people/profile/PersonDetailsModal.h"
#include "staticdata/DatabaseHelper.h"
#include "staticdata/EduLevel.h"
#include "support/YearlyLines.h"
#include "ui/Theme.h"

#include <regex>

namespace {

using InPlay = ActionsFixture;

TEST_F(InPlay, AllOfAChildsStatsCanBeDiscovered) {
    // No stat is unlocked by hand here. The calls below must do it, and sixty of them leave room
    // for rounds that bring nothing new.
    const auto child = AddChild(9);
    for (int i = 0; i < 60; i++) child->HandleSpendTimeUnlocks();
    for (const Stat stat : {Stat::health, Stat::happiness, Stat::charisma}) EXPECT_TRUE(child->GetUnlockableStat(stat));
}

TEST_F(InPlay, AfterADeathInMidYearTheOthersOnlyGrowOlder) {
    const auto partner = ForcePartner();
    // The partner earns nothing, so that the money can be compared with MONEY at the end.
    partner->job = nullptr;
    const auto child = AddChild(4);
    const auto father = Life().parent1;
    // A dead parent who still holds a job shows whether the yearly work step passes over the dead:
    // his yearsInPosition has to stay 0.
    father->isDead = true;
    father->job = std::make_shared<Job>(DatabaseHelper::instance->GetJob(EduLevel(), 0));
    const auto pet = Life().pets.emplace_back(Pet::Create());
    // Both counters start above zero, so that the sum of 0 below proves that they were reset in a
    // year which the player did not survive.
    pet->feedCount = pet->playCount = 2;
    // Depression, no happiness and a single point of health together make the coming year end in
    // the death that the diary names.
    Life().isDepressed = true;
    Life().stats[Stat::happiness] = 0;
    Life().stats[Stat::health] = 1;
    EventsManager::instance->disableGeneralEvents = false;
    EventsManager::instance->Advance();
    engine::Settle();

    ASSERT_TRUE(Life().isDead);
    // The child goes from 4 to 5 in the very Advance that kills the player, so the death must not
    // cut the year short for the others.
    EXPECT_EQ(std::pair(partner->age, child->age), std::pair(31, 5));
    EXPECT_EQ(father->job->yearsInPosition, 0) << "The dead work no more.";
    EXPECT_EQ(pet->feedCount + pet->playCount, 0) << "A revival begins with a new year for it.";
    EXPECT_EQ(Life().money, MONEY);
    // EndsWith also makes sure that nothing is written to the diary after the line about the
    // death.
    EXPECT_THAT(Diary(), testing::EndsWith("31 Years Old\nI died of my depression.\n"));
    EXPECT_THAT(player.Reads(), HasSubstr("Died at 31"));
}

TEST_F(InPlay, AfterEachDeathThatIsUndoneEverybodyIsAsMuchOlderAsThePlayer) {
    // Compares distances and not ages: as long as the player and a person age together, the
    // difference stays the same however many years pass.
    const auto ageOf = [](const auto& person) { return Life().age - person->age; };
    const auto agesNow = [&] {
        // Life() is asked again on each call, because a restart in between can put other objects
        // in the place of those held before.
        const GameData& life = Life();
        return std::vector{ageOf(life.parent1),    ageOf(life.parent2),     ageOf(life.partner),
                           ageOf(life.friends[0]), ageOf(life.children[0]), ageOf(life.pets[0])};
    };
    ForcePartner();
    AddChild(4);
    AddFriend();
    Life().pets = {Pet::Create()};
    const auto before = agesNow();
    // The second round starts from a life that was already revived once, so a shift that adds up
    // from death to death shows as well.
    for (int death = 0; death < 2; death++) {
        // Both values are set again in each round, since the death and the revival before may have
        // changed them.
        EventsManager::instance->instaDieOnAge = true;
        Life().anotherYearsLeft = 0;
        player.Age();
        // The game restarts between death and revival, so the ages have to come out right from
        // what was saved and not just from memory.
        player.Restart();
        ASSERT_TRUE(Life().isDead);
        // The dialogs of the death are dropped because the revival is called directly below,
        // without its button.
        ModalManager::instance->DropAllModals();
        EventsManager::instance->HandleAnotherYear();
        EXPECT_EQ(agesNow(), before);
    }
}

TEST_F(InPlay, AnAdoptedChildKeepsItsCountry) {
    Social().AdoptChild();
    // Kept as a copy taken before the adoption, so that a change to the child cannot change the
    // expectation too.
    const std::string country = OpenList().Data().front().As<Child>()->country;
    // The player's country is made to differ from the child's: a child from Peru meets a player
    // from Ghana, any other a player from Peru. Were the country taken from the player on
    // adoption, the last line would notice.
    Life().country = country == "Peru" ? "Ghana" : "Peru";
    const auto child = PickRow<Child>();
    player.Press("Adopt");
    EXPECT_EQ(child->country, country);
}

TEST_F(InPlay, WhoeverWantsToSpendTimeGetsToAskAndNamesThePrice) {
    const auto pal = AddFriend();
    // The offers differ from one to the next, with and without a price, hence the many rounds.
    for (int i = 0; i < 100; i++) {
        // Refilled in each round, so that the difference after the press is the price of this one
        // offer.
        Life().money = MONEY;
        Social().NpcRequestsSpendTime(pal);
        engine::Settle();
        // Read before the press, as the text has to be compared with what is paid afterwards.
        const std::string offer = player.Reads();
        player.Press("Spend Time");
        const double paid = MONEY - Life().money;
        // Holds in both directions: a price that is named must be taken, and money that is taken
        // must have been named.
        EXPECT_EQ(ZtUtils::Contains(offer, "It will cost you"), paid > 0);
        if (paid > 0) EXPECT_THAT(offer, HasSubstr(ZtUtils::MoneyFormat(paid)));
        ModalManager::instance->DropAllModals();
    }
}

TEST_F(InPlay, AnInjuryHasTheArticleThatFits) {
    // Finds three slips: an article before a plural ("with a broken fingers "), "a" before a vowel
    // ("with a injured"), and a single part without its article ("with broken jaw "). "with a
    // broken jaw " passes, because the lookahead rules out the third case. The letter u is left
    // out of the vowels, since its sound decides which article fits.
    const std::regex wrong(
        R"(with (an? [a-z -]*(eyes|ears|nails|fingers|biceps) |a [aeio]|(?!an? )[a-z -]*(pelvis|knee|jaw) ))");
    for (int i = 0; i < 200; i++) {
        // Health and body start afresh in each round, so that two hundred injuries don't add up.
        Life().stats[Stat::health] = 100;
        Life().InitBodyData();
        const std::string text = ui::PlainText(BodyDataUtils::HandleRandomPlayerBodyDamage(1, "", false, false));
        EXPECT_FALSE(std::regex_search(text, wrong)) << text;
    }
}

// Lives some years of each kind, and takes from the diary what came in all of them.
TEST_F(InPlay, WhatComesEveryYearIsSmallPrintAndNothingElse) {
    constexpr int YEARS = 4;
    // Each row is a life held in one condition, with phrases that its diary must repeat in small
    // print: debt and low intelligence, full intelligence with money, and a happiness of 8, which
    // lies below the limit of 10 for isDepressed.
    const struct {
        int intelligence, happiness;
        double money;
        std::vector<std::string> yearly;
    } LIVES[] = {
        {20, 60, -90'000, {"I studied", "I attended tutoring", "I'm still in debt", "My debt is causing stress"}},
        {100, 60, 90'000, {"maxed out my intelligence", "financial dependence on me", "step-daughter Kim is now"}},
        {50, 8, 90'000, {"I am depressed", "has been fed", "My daughter Kim is now", "I paid"}},
    };
    for (const auto& [intelligence, happiness, money, yearly] : LIVES) {
        const auto partner = ForcePartner();
        // Leaves just the two children added next, one biological and one not, for the lines about
        // a daughter and a step-daughter.
        Life().children.clear();
        AddChild(4);
        AddChild(4)->isBiological = false;
        for (int year = 0; year < YEARS; year++) {
            // A year changes these values, so they are put back before each one. Otherwise a line
            // could stop coming halfway and would not count as yearly.
            Life().stats[Stat::intelligence] = intelligence;
            Life().stats[Stat::happiness] = happiness;
            Life().stats[Stat::health] = 90;
            Life().isDepressed = happiness < 10;
            Life().money = money;
            Life().studyingHarder = Life().extraClasses[0] = true;
            partner->job = nullptr;
            partner->studyingHigherEdu = true;  // Or work might turn up.
            // Starting from 0 each year keeps the studies from adding up.
            partner->yearsStudied = 0;
            partner->satisfaction = 90;
            player.Age();
        }

        const YearlyLines lines(YEARS);
        // With four years, a large line may come in two of them at most; from three on it counts
        // as yearly and belongs in small print. Changes of weight are exempt.
        for (const auto& [line, years] : lines.large)
            EXPECT_TRUE(years < YEARS - 1 || line.starts_with("Weight changed")) << line << " stands large";
        for (const std::string& words : yearly)
            EXPECT_TRUE(std::ranges::any_of(lines.small,
                                            [&](const auto& line) { return ZtUtils::Contains(line.first, words); }))
                << words << " isn't in:\n"
                << Diary();
    }
}

TEST_F(InPlay, OnASmallPhoneProposeIsInSightAndWhatCostsTooMuchLooksSo) {
    Life().currSocialEnergy = 7;
    player.Window().Resize(360, 640);
    Social().ShowPersonDetails(ForcePartner());
    player.Window().Settle();
    // The cast to a reference throws if another dialog is in front, so the checks below cannot run
    // on the wrong one.
    SocialActionGrid& grid = dynamic_cast<PersonDetailsModal&>(player.Front()).summaryTab.actionButtons;
    EXPECT_EQ(grid.energy.Get(), 7);
    for (int i = 0; i < grid.actionButtons.Count(); i++) {
        const auto& tile = grid.actionButtons.At<SocialActionButton>(i);
        // Below 590 of the 640 units of height, a button still begins at least 50 above the lower
        // edge.
        EXPECT_LT(player.Window().PlaceOf(tile.button).value().y, 590) << tile.button.Get();
        // With 7 energy, a cost of 7 must look affordable and a cost of 8 must not.
        EXPECT_EQ(tile.energyCost.IsInteractable(), tile.energyCost.Get() <= 7) << tile.button.Get();
    }
}

TEST_F(InPlay, BodyPartsHaveTheirOwnersSkinAndLivingAtHomeIsGreen) {
    const ThemeDataClass& theme = Colors();
    Life().avatarData->bodyType = "black";
    BodyConditionContainer body;
    // The container is filled directly from the life, without opening the screen around it.
    body.UpdateObj(Life().GetBodyData(), Life().avatarData.get());
    for (int i = 0; i < body.bodyPartSliders.Count(); i++)
        EXPECT_THAT(body.bodyPartSliders.At<BodyStatSliderContainer>(i).icon.Get(),
                    HasSubstr(theme.bodyBlackColor.Hex().substr(0, 6)));
    Life().residenceData->residenceType = ResidenceType::PARENTS;
    EXPECT_EQ(Life().GetPlayerTags().at(0).bkgColor, theme.posGreenColor);
}

}  // namespace
