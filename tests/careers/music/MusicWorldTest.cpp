/*
 * Tests what the generators fill a musician's world with: famous musicians and groups, venues and
 * the yearly chart. The fixture supplies musician data, and most tests call the generators
 * straight and then read the results. Since the generators roll dice, several tests repeat them
 * for many years and look for a single breach. Stars and famous groups are kept by the life
 * itself, while the groups and venues on offer are kept in the musician data.
 */
#include "careers/CareerTest.h"
#include "careers/music/MusicianData.h"
#include "careers/music/charts/Charts.h"
#include "careers/music/concerts/Venues.h"
#include "careers/music/genres/Genres.h"
#include "careers/music/groups/FamousMusicians.h"
#include "careers/music/groups/MusicGroup.h"
#include "careers/music/skills/SkillLevels.h"
#include "careers/music/songs/Song.h"
#include "core/GameController.h"
#include "life/fame/FamousPerson.h"
#include "life/people/family/Sibling.h"
#include "util/ZtUtils.h"

#include <set>

using namespace MusicianUtils;

namespace {

struct MusicWorld : CareerTest {
    MusicWorld() { Life().musicianData = MusicianData::Create(0, "Night Oven"); }
    // A reference to the collection in use; a test that wants to keep the stars must copy it.
    static FameUtils::FamousById& Stars() { return FameUtils::GetFamousPersonByTier2(Tier2Type::MUSICIAN); }
};

TEST_F(MusicWorld, HasStarsAloneAndInGroupsAndSmallGroupsToJoin) {
    EXPECT_TRUE(Stars().empty()) << "Only a musician's life pays for them.";
    GenerateRandomGroupsAndMusicians();

    ASSERT_EQ(Life().famousMusicGroups.size(), 5);
    int soloists = 0;
    for (const auto& [id, star] : Stars()) {
        const MusicianData& career = *star->GetMusicianData();
        EXPECT_TRUE(star->fame >= 14 && star->fame <= 20);
        // A feature costs 400,000 to 600,000 for each fame level plus one: at fame 14 that is 15
        // times as much, 6 to 9 million.
        EXPECT_NEAR(career.featureCost, (star->fame + 1) * 500'000, (star->fame + 1) * 100'000);
        EXPECT_THAT(GetTopGenres(GetPersonMusicSkillMap(*star)), testing::Contains(career.mainGenre));
        if (!career.IsInGroup()) soloists++;
        else EXPECT_TRUE(Life().famousMusicGroups.at(career.existingNpcGroupId)->membersMap.contains(id));
    }
    EXPECT_EQ(soloists, 15);

    std::set<std::string> names;
    for (const auto& [id, group] : Life().musicianData->generatedGroups) {
        names.insert(group->name);
        EXPECT_GE(group->GetMemberCount(), 2);
        EXPECT_EQ(std::ssize(group->GetMembersDataList(true)), group->GetMemberCount());
        // The same floor of 14 as for single stars: a group is marked famous if and only if it
        // reaches it.
        EXPECT_EQ(group->GetGroupFameLevel() >= 14, group->isFamous);
    }
    EXPECT_EQ(names.size(), 18);
}

TEST_F(MusicWorld, KeepsItsStarsForALifeAndGivesAnHeirOthers) {
    GenerateFamousMusiciansAndGroups(false);
    // A copy, so that generating again cannot change which stars are compared.
    const auto stars = Stars();
    GenerateFamousMusiciansAndGroups(false);
    EXPECT_EQ(ZtUtils::GetKeys(Stars()), ZtUtils::GetKeys(stars));

    // This is the heir's situation: the former stars and groups are on record as the previous
    // life's before new ones are forced.
    Life().previousFamousPeople[Tier2Type::MUSICIAN] = stars;
    Life().previousFamousMusicGroups = Life().famousMusicGroups;
    GenerateFamousMusiciansAndGroups(true);
    for (const auto& [id, star] : Stars())
        for (const auto& [formerId, former] : stars) EXPECT_NE(star->GetFullName(), former->GetFullName());
}

TEST_F(MusicWorld, IsMadeAnewWithTheRestOfTheWorldOnlyWhenThatIsForced) {
    GenerateRandomGroupsAndMusicians();
    const Guid star = Stars().begin()->first;
    // The unforced round comes first, since the star has to survive it for its absence after the
    // forced one to mean something.
    for (const bool forceGen : {false, true}) {
        Await(GameController::instance->GenerateWorld(false, forceGen));
        EXPECT_EQ(Stars().contains(star), !forceGen);
        for (const auto& [id, group] : Life().musicianData->generatedGroups)
            EXPECT_EQ(Life().famousMusicGroups.contains(id), group->isFamous);
    }
}

TEST_F(MusicWorld, OffersAsManyVenuesOfEachSizeOfWhichABeginnerMayBookTheSmallest) {
    GenerateVenues();
    std::map<int, int> offers;
    for (const auto& venue : Life().musicianData->generatedVenues) offers[venue->tier]++;
    // The number of sizes is checked before the comparison, because offers[0] would add an entry
    // of zero if the smallest size were absent.
    EXPECT_EQ(offers.size(), 5);
    EXPECT_THAT(offers, testing::Each(testing::Pair(testing::_, offers[0])));
    for (const auto& venue : Life().musicianData->generatedVenues) {
        EXPECT_EQ(venue->IsUnlocked(), venue->tier == 0);
        EXPECT_EQ(venue->cost == 0, venue->tier == 0);
        EXPECT_FALSE(ZtUtils::Contains(venue->name, "%")) << venue->name;
        EXPECT_NE(ZtUtils::GetCountryStringFromID(venue->GetCountryID()), "");
    }
}

TEST_F(MusicWorld, LeavesEachVenueInItsCountryAndAsLargeAsItWas) {
    std::map<std::string, std::pair<int, double>> known;
    for (int year = 0; year < 20; year++) {
        GenerateVenues();
        for (const auto& venue : Life().musicianData->generatedVenues) {
            const std::pair place(venue->GetCountryID(), venue->capacity);
            // emplace leaves an entry that exists untouched and returns it, so each later year is
            // held against the first one.
            EXPECT_EQ(known.emplace(venue->name, place).first->second, place) << venue->name;
        }
    }
}

TEST_F(MusicWorld, HasNoTitleTwiceInAChart) {
    for (int year = 0; year < 40; year++) {
        GenerateTopSongsOfYear();
        std::set<std::string> titles;
        for (const auto& song : Life().musicianData->topSongsYear) {
            EXPECT_TRUE(titles.insert(song->name).second);
            EXPECT_FALSE(song->artistName.empty()) << song->name;
        }
    }
}

TEST_F(MusicWorld, SendsNobodyUnder18ToABar) {
    GenerateVenues();
    // Counted before the age changes, as the number that later years must keep up.
    const size_t offers = Life().musicianData->generatedVenues.size();
    for (const auto& [age, hasBars] : {std::pair{17, false}, {18, true}}) {
        Life().age = age;
        int bars = 0;
        // One year might offer no bar by chance, so the bars of twenty are added up.
        for (int year = 0; year < 20; year++) {
            GenerateVenues();
            const auto& venues = Life().musicianData->generatedVenues;
            EXPECT_EQ(venues.size(), offers) << "Other places stand in for the bars";
            bars += int(std::ranges::count(venues, "musician_bar", [](const auto& venue) { return venue->icon; }));
        }
        EXPECT_EQ(bars > 0, hasBars) << age;
    }

    // A brother of 17 joins the band when the year's bars are known already.
    const auto brother = Life().siblings.emplace_back(Sibling::Create(Gender::male, 17, true));
    const auto isBar = [](const auto& venue) { return venue->icon == "musician_bar"; };
    for (Patience patience; std::ranges::none_of(Life().musicianData->generatedVenues, isBar); patience.Wane())
        GenerateVenues();
    EXPECT_TRUE(std::ranges::any_of(GetVenues(), isBar));
    const auto band = Life().musicianData->group = MusicGroup::Create("The Crumbs", MusicGenre::ROCK, true);
    band->AddMember({brother->id, GroupMemberType::SIBLING}, false);
    // The test generates no venues after the band is formed, so GetVenues itself has to leave the
    // bars out when it is asked.
    EXPECT_TRUE(std::ranges::none_of(GetVenues(), isBar));
    EXPECT_THAT(GetVenues(), testing::Not(testing::IsEmpty()));
}

}  // namespace
