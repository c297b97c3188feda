// Every question gets a usable answer from the database that the game ships with.
#include "staticdata/AssetRows.h"
#include "staticdata/CareerRows.h"
#include "staticdata/DatabaseHelper.h"
#include "staticdata/MusicianDB.h"
#include "support/GameTest.h"
#include "util/Chance.h"
#include "util/StringUtils.h"

using namespace testing;

namespace {

// A field whose name no column has would stay empty in every row.
template <class Row> void ExpectAllFilled(const std::vector<Row>& rows, std::set<std::string> neverFilled = {}) {
    // Starts with the names of all fields and strikes out each one that some row fills. With no
    // rows nothing is struck out, so an empty table fails too.
    std::set<std::string> empty;
    Row().EachField([&](const char* name, const auto&) { empty.insert(name); });
    for (const Row& row : rows)
        row.EachField([&]<class Value>(const char* name, const Value& value) {
            // Filled means different from the type's default, so a column that holds nothing but
            // zeros counts as empty.
            if (value != Value()) empty.erase(name);
        });
    // The sets must be equal, so an exception that no longer holds fails just like a field that is
    // newly empty.
    EXPECT_EQ(empty, neverFilled) << typeid(Row).name();
}

// For questions that give one random row at a time. It keeps repeats and their order, which the
// comparison of two seeded runs at the end relies on.
template <class Draw> auto Many(Draw draw) {
    std::vector<decltype(draw())> rows;
    for (int tries = 0; tries < 100; tries++) rows.push_back(draw());
    return rows;
}

// The helper is made without a service of its own, so it asks the game's database and not a small
// one built for the test.
struct ShippedData : EngineTest {
    DatabaseHelper db;
};

TEST_F(ShippedData, EveryCountryHasPeopleWithJobs) {
    ExpectAllFilled(db.GetCountries());
    for (const RegionCountry& country : db.GetCountries()) {
        EXPECT_NE(db.GetName("female", country.country).given_name, "");
        EXPECT_NE(db.GetNameFromCountryID("male", country.row_id).name.surname, "");
        EXPECT_NE(db.GetRaceString(country.country), "");
    }
    // What is drawn must be found again, the name by name and the number by row_id.
    EXPECT_NE(db.GetRegionCountryFromString(db.GetRandomCountry()), nullptr);
    EXPECT_NE(db.GetRegionCountryByCountryID(db.GetRandomCountryID()), nullptr);
    for (const auto& [major, name] : db.GetSpecializationMapping()) {
        EduLevel degree;
        // The lowest degree in each major must already lead to paid work, in all of 100 draws.
        degree.spec_levels[major] = 1;
        for (const Job& job : Many([&] { return db.GetJobByEdu(degree); })) EXPECT_GT(job.salary, 0) << name;
    }
    // No row of the table says which major was achieved, so that field keeps its default here.
    ExpectAllFilled(db.GetEdu(), {"achieved_spec"});
    EXPECT_THAT(db.GetJobExpMap().expPerYear, AllOf(SizeIs(5), Contains(Pair(0, Gt(0)))));
}

TEST_F(ShippedData, EveryStoryHasThreeButtons) {
    // Counts through the types as plain numbers, so the enumerators from GENERAL to ATHLETE must
    // stay without gaps for this to work.
    for (int type = EventType::GENERAL; type <= EventType::ATHLETE; type++) {
        for (int age = 0; age <= 100; age++) {
            const auto event = db.GetEvent(type, {age});
            // Some types have nothing to tell at some ages, which is allowed. One story is drawn
            // for each type and age that has any.
            if (!event) continue;
            const auto sport = event->eventSportData.value_or(ZtEvent::SportEventData());
            // A story keeps its buttons in one of three places: the ordinary actions, a leader's
            // or an athlete's. Joined together, the texts are empty only if the button is missing
            // in all three.
            EXPECT_NE(
                event->posAction.actionString + event->leaderPosAction.action_string + sport.posAction.actionString,
                "");
            EXPECT_NE(
                event->negAction.actionString + event->leaderNegAction.action_string + sport.negAction.actionString,
                "");
            EXPECT_NE(
                event->neuAction.actionString + event->leaderNeuAction.action_string + sport.neuAction.actionString,
                "");
        }
    }
    // The key has several phrases, checked on the next line, but must be listed once.
    EXPECT_THAT(db.GetUniqueReplaceStrings(), Contains("insult").Times(1));
    EXPECT_THAT(db.GetPhrases("insult"), SizeIs(Gt(1u)));
    EXPECT_THAT(db.GetPhrases("no such key"), IsEmpty());
}

TEST_F(ShippedData, RowsFillAllTheirFields) {
    // The cost is generated when one entry is drawn; in the full list it stays at its default.
    ExpectAllFilled(db.GetQualityTimes(), {"generatedCost"});
    ExpectAllFilled(db.GetMiscGifts(), {"generatedCost"});
    ExpectAllFilled(Many([&] { return db.GetInjury(); }));
    ExpectAllFilled(Many([&] { return db.GetDate(2); }));
    // Asked without a trigger, this gives just the encounters that have none, so the field has to
    // stay empty.
    ExpectAllFilled(Many([&] { return db.GetLoveEvent(25); }), {"trigger_id"});
    ExpectAllFilled(Many([&] { return db.GetFriendEncounter(25, false, true).value(); }));
    ExpectAllFilled(db.GetWeddings());
    ExpectAllFilled(Many([&] { return db.GetPetType(); }));
    ExpectAllFilled(Many([&] { return db.GetPetPlay(); }));
    ExpectAllFilled(Many([&] { return db.GetJailType(4); }));
    ExpectAllFilled(Many([&] { return db.GetJailHangOut(); }));
    ExpectAllFilled(db.GetPlasticSurgery());
    ExpectAllFilled(Many([&] { return db.GetVillainScenario("S"); }));
    ExpectAllFilled(Many([&] { return db.GetCriminalMission(); }));
    ExpectAllFilled(db.GetFameSponsors(2, 12));
    ExpectAllFilled(db.GetProSportTeamNames(1, 16));
    ExpectAllFilled(db.GetFamousAthleteData(SportType(1)));
    ExpectAllFilled(db.GetAllSportNeutralModData());
    ExpectAllFilled(db.GetGenHouseInfo());
    ExpectAllFilled(db.GetGenCarInfo().engineInfoList);
    ExpectAllFilled(db.GetGenCarInfo().bodyInfoList);
    ExpectAllFilled(db.GetGenCarInfo().classInfoList);
    ExpectAllFilled(db.GetGenCarInfo().carbrandList);
    ExpectAllFilled(db.GetAllBoatTypeData());
    ExpectAllFilled(db.GetPerformanceVenues());
    ExpectAllFilled(db.GetFamousMusicians());
    // A musician without a group has no group_id, while the full list above must have some who do.
    ExpectAllFilled(db.GetSoloFamousMusicians(), {"group_id"});
    ExpectAllFilled(db.GetFamousMusicianGroups());
    ExpectAllFilled(db.GetSongs());
    ExpectAllFilled(db.GetRecordLabels());
}

TEST_F(ShippedData, TextsAndListsAreThere) {
    const PowerType power = PowerType::ELEMENTAL;
    // One draw of each text. They are checked together, so a failure shows the position of the
    // empty one in this list.
    EXPECT_THAT((std::vector{db.GetDisease(),
                             db.GetZedevuDesc(),
                             db.GetPetName(),
                             db.GetPetDesc(),
                             db.GetRandomHeroName(power),
                             db.GetRandomVillainName(power),
                             db.GetRandomPower(power),
                             db.GetCriminalOrgName(),
                             db.GetRandomTuberName(true),
                             db.GetRandomTuberName(false),
                             db.GetRandomVidType(),
                             db.GetSponsor(3),
                             db.GetBarName(),
                             db.GetBoatName(4),
                             db.GetBoatBrand(0),
                             db.GetAircraftBrand(0),
                             db.GetAircraftBrand(1),
                             db.GetAircraftBrand(2),
                             db.GetUseVehicleFlavorString(true, false),
                             db.GetUseVehicleFlavorString(false, true),
                             db.GetHouseIcon(db.GetHouseIconID(HouseType(7)))}),
                Each(Ne("")));
    EXPECT_THAT((std::vector{db.GetProductTypeList(), db.GetVidTypeList(), db.GetMusicianRandomSongs(),
                             db.GetMusicianRandomNames(), db.GetMusicianRandomGroupNames()}),
                Each(Not(IsEmpty())));
    // The folders differ in how they write the sex: male becomes Male here, and female becomes
    // Females in the next check.
    EXPECT_THAT(db.GetHeroAvatarPaths("male"), Contains(StartsWith("Avatar/Hero/Male/")));
    EXPECT_THAT(db.GetSocialAvatarPaths("female"), Contains(StartsWith("Social/Females/")));
    EXPECT_THAT(db.GetTopTuberNames(), SizeIs(10));
    EXPECT_THAT(db.GetRandomSportTeamNames(SportType(0), 16), SizeIs(16));
    EXPECT_THAT(db.GetPerformanceVenuesByTier(4, 5), AllOf(SizeIs(5), Each(Field(&MusicianDB::Venue::tier, 4))));
    // Asks for far more than there are, so the whole tier comes back and each label in it is
    // checked.
    EXPECT_THAT(db.GetRecordLabelsByTier(2, 9999),
                AllOf(Not(IsEmpty()), Each(Field(&MusicianDB::RecordLabel::tier, 2))));
    EXPECT_EQ(db.GetCriminalMission(3).difficulty, 3);
}

TEST_F(ShippedData, NoTeamsInitialsOffend) {
    // The scoreboard shows them. Insults, drugs and gangs, in the languages of many players.
    const std::set<std::string> offensive = {"ASS", "BNP", "CTM", "CUL", "CUM", "FAG", "FDP", "FUK",
                                             "HDP", "IRA", "KKK", "KUT", "LSD", "NIG", "NTM", "PQP",
                                             "PUT", "SEX", "SOB", "THC", "TIT", "VSF", "WTF"};
    // The large count fetches all names instead of a few random ones, since a single bad one
    // matters.
    std::vector<std::string> names = db.GetRandomSportTeamNames(SportType(0), 9999);
    std::ranges::copy(db.GetRandomSportTeamNames(SportType(1), 9999), std::back_inserter(names));
    for (const int league : {1, 2, 3, 4})
        for (const DB_ProSportTeam& team : db.GetProSportTeamNames(league, 9999)) names.push_back(team.name);
    // Makes sure that the lists were not empty or cut short, because the loop below would pass on
    // no names at all.
    EXPECT_THAT(names, SizeIs(Gt(200u)));
    // Compares the whole abbreviation, so a name may contain such letters as long as its initials
    // are something else.
    for (const std::string& name : names)
        EXPECT_FALSE(offensive.contains(StringUtils::GenerateTeamAbbreviation(name))) << name;
}

TEST_F(ShippedData, RowsAreFoundAgainByTheirIds) {
    const auto sponsor = db.GetFameSponsors(1, 1).at(0);
    EXPECT_EQ(db.GetFameSponsorByID(sponsor.id).name, sponsor.name);
    const auto team = db.GetProSportTeamNames(4, 1).at(0);
    EXPECT_EQ(db.GetProSportTeamDBData(team.id).name, team.name);
    // Takes the last row, because a lookup that wrongly gave the first one would still pass with
    // the first.
    const auto quirk = db.GetAllSportNeutralModData().back();
    EXPECT_EQ(db.GetSportNeutralModData(quirk.id).title, quirk.title);
    // Goes from tier to id and back to the tier.
    EXPECT_EQ(db.GetBoatTypeDataByTypeID(db.GetBoatTypeDataByTier(4)->id).tier, 4);
    // An unknown tier gives null, while an unknown id, on the next line, throws. Callers have to
    // handle the two differently.
    EXPECT_EQ(db.GetBoatTypeDataByTier(5), nullptr);
    EXPECT_THROW(db.GetBoatTypeDataByTypeID(-1), std::out_of_range);
    EXPECT_THAT(db.GetFamousMusiciansFromGroup(db.GetFamousMusicianGroups().back().id), SizeIs(Gt(1u)));
}

TEST_F(ShippedData, TheSameSeedDrawsTheSameWhetherOrNotItWasAskedBefore) {
    const auto draw = [&] {
        // Both runs start from the same state of the random generator, so a difference can only
        // come from the questions.
        Chance::Seed(TestSeed());
        return Many([&] {
            // The three draws are separate statements to keep their order fixed; within one
            // expression the compiler could choose another.
            std::string answers = db.GetInitData().ToString();
            answers += db.GetEvent(EventType::GENERAL, {40})->posAction.result;
            return answers + db.GetJob(WorkHistory()).title;
        });
    };
    // Whichever run comes first meets queries that were not asked before, and the other meets them
    // again. A remembered result must therefore keep the order of its rows and use up no more or
    // fewer random numbers.
    EXPECT_EQ(draw(), draw());
}

}  // namespace
