// The rules of the questions, on data small enough to know every answer.
#include "core/stats/Stat.h"
#include "staticdata/DatabaseHelper.h"
#include "staticdata/SmallData.h"

using namespace testing;

namespace {

struct Queries : SmallDataTest {
    // All different answers of many tries.
    template <class Draw> static auto Drawn(Draw draw, int times = 200) {
        // A set drops repeats and sorts, so the tests can list the answers in order. With four
        // equally likely answers, the chance that 200 tries miss one of them is negligible.
        std::set<decltype(draw())> answers;
        for (int tries = 0; tries < times; tries++) answers.insert(draw());
        return answers;
    }

    // Two regions, three countries and three name sets. The coast has two name sets and the north
    // one. A country's row_id differs from its Id on purpose, so that a lookup by the wrong column
    // shows: Norway has Id 1 but row_id 9.
    void BuildWorld() {
        Build({
            {"tables/region.csv", "Id,region,avatar\n1,coast,black\n2,north,white"},
            {"tables/region_country.csv",
             "Id,region,country,size,govt_style,row_id,iso_code,color1,color2,color3\n"
             "1,north,Norway,1,0,9,NO,,,\n2,coast,Côte d'Ivoire,1,0,4,CI,,,\n3,coast,Benin,1,0,5,BJ,,,"},
            {"tables/name_set_region.csv", "Id,region,name_set\n1,coast,akan\n2,coast,french\n3,north,nordic"},
            {"names/akan.yaml", "{male: [Kofi], female: [Ama], surnames: [Boa, Yao, Koffi]}"},
            {"names/french.yaml", "{male: [Luc], female: [Zoé], surnames: [Roy]}"},
            {"names/nordic.yaml", "{male: [Ole], female: [Liv], surnames: [Dahlsen/Dahlsdatter]}"},
            {"tables/companies.csv", "name\nOddments"},
            {"tables/salaries.csv", "tier_id,salary_tier,min,max_1,max_2,max_3,max_4,max_5\n1,low,20,21,30,40,50,50"},
            {"tables/jobs.csv",
             "row_id,base_name,name_1,name_2,name_3,name_4,salary_tier,spec_req,rawSpecReq,min_age\n"
             "1,cook,senior {},head {},chef,star chef,1,-1,,16\n2,vet,senior {},head {},dean,professor,1,2,,18"},
        });
    }

    DatabaseHelper database{service};
};

TEST_F(Queries, NamesComeFromEveryCultureOfTheCountry) {
    BuildWorld();
    // The coast's akan set gives one female name times three surnames, and its french set one
    // times one, which makes four. "Ama Roy" would mean that two cultures were mixed. Neither the
    // case of the sex nor that of the country matters, not even for the Ô.
    EXPECT_THAT(Drawn([&] { return database.GetName("Female", "CÔTE D'IVOIRE").ToString(); }),
                UnorderedElementsAre("Ama Boa", "Ama Yao", "Ama Koffi", "Zoé Roy"));
    // A surname with a slash holds the male form first and the female form second, so a man gets
    // Dahlsen.
    EXPECT_EQ(database.GetNameFromCountryID("male", 9).ToString(), "Ole Dahlsen Norway");
    // The country asked for stands for its whole region: Benin has row_id 5, but its coastal
    // neighbour with 4 is drawn as well.
    EXPECT_THAT(Drawn([&] { return database.GetNameFromCountry("male", "Benin").regionCountry.row_id; }),
                ElementsAre(4, 5));
    // The avatar is the sex joined to the region's colour, so two sexes and two colours make four.
    EXPECT_THAT(Drawn([&] { return database.GetInitData().avatar; }),
                UnorderedElementsAre("male_black", "female_black", "male_white", "female_white"));
    // The surname is kept as given, although Roy is no nordic one; just the given name comes from
    // the set.
    EXPECT_EQ(database.GetParentName("nordic", "Roy", "female").ToString(), "Liv Roy");
    EXPECT_THROW(database.GetName("other"), std::out_of_range);
}

TEST_F(Queries, AFamilyIsOfOnePeopleAndBearsItsNameInTheRightForm) {
    BuildWorld();
    // Of the coast's two name sets, the french one alone has the surname Roy, so Ama from the akan
    // set may not come up.
    EXPECT_THAT(Drawn([&] { return database.GetFamilyGivenName("female", "Roy", "Benin"); }), ElementsAre("Zoé"));
    // No set has Smith. The people must still be settled once for that surname, or 200 draws would
    // bring both Kofi and Luc and the family would be of two peoples.
    EXPECT_EQ(Drawn([&] { return database.GetFamilyGivenName("male", "Smith", "Benin"); }).size(), 1);
    // The surname is found by either of its forms and turned into the one that fits the sex, but
    // just where the country's people use it: in Benin it stays as it came.
    EXPECT_EQ(database.GetFamilySurname("Female", "Dahlsen", "Norway"), "Dahlsdatter");
    EXPECT_EQ(database.GetFamilySurname("male", "Dahlsdatter", "Norway"), "Dahlsen");
    EXPECT_EQ(database.GetFamilySurname("male", "Dahlsdatter", "Benin"), "Dahlsdatter");
    // As the player writes it, whatever that would mean to the database.
    for (const char* typed : {"ROY", "R_y", "_______", "%"})
        EXPECT_EQ(database.GetFamilySurname("male", typed, "Benin"), typed);
}

TEST_F(Queries, CountriesAreFoundOrSaidToBeUnknown) {
    BuildWorld();
    // Sorted by name, since Benin is the last row of the table.
    EXPECT_EQ(database.GetCountries().front().country, "Benin");
    EXPECT_EQ(database.GetCountryIDByCountryName("norway"), 9);
    EXPECT_EQ(database.GetPlayerAvatar("female", "Benin"), "female_black");
    // The number is a row_id. Norway's Id is 1, but no country has that row_id.
    EXPECT_EQ(database.GetRegionCountryByCountryID(1), nullptr);
    EXPECT_EQ(database.GetRegionCountryFromString("Atlantis"), nullptr);
    EXPECT_THROW(database.GetName("male", "Atlantis"), std::out_of_range);
    EXPECT_THAT(database.GetRaceString("Atlantis"), AnyOf("white", "asian", "black", "brown"));
    // Three calls above asked about Atlantis, and exactly one report may come of them.
    EXPECT_THAT(Errors::TakeReported(), ElementsAre(HasSubstr("Atlantis")));
}

TEST_F(Queries, AJobFitsTheEducationAndPaysInFullOncePromoted) {
    BuildWorld();
    // Without a degree just the cook remains, because the vet requires specialization 2. Level 1
    // picks the second title.
    Job job = database.GetJob(EduLevel(), 1);
    EXPECT_EQ(job.title, "Senior Cook");
    // Each {} takes the base name. The list stays in lower case, while the title of a new job is
    // capitalised.
    EXPECT_THAT(job.titles, ElementsAre("cook", "senior cook", "head cook", "chef", "star chef"));
    // Whoever starts at this level gets 60% of its full pay; Promote, below, pays the new level in
    // full.
    EXPECT_DOUBLE_EQ(job.salary, job.salaries[1] * 0.6);
    EXPECT_EQ(job.company->name, "Oddments");
    EXPECT_EQ(job.company->employeeUpkeep, job.company->employeeCount * 3000);

    job.yearsInPosition = 7;
    // The half must be gone after the promotion, which makes the salary 40000.
    job.salaries[2] = 40000.5;
    job.Promote();
    EXPECT_EQ(std::tie(job.title, job.salary, job.jobLevel, job.yearsInPosition), std::tuple("head cook", 40000, 2, 0));

    EduLevel degree;
    // Level 1 in specialization 2 is just what the vet asks for, so the job drawn next is the
    // vet's and not the cook's.
    degree.spec_levels[2] = 1;
    job = database.GetJob(degree, Job::TOP_LEVEL);
    // The last two columns of the salaries row both hold 50, in thousands, so the top level can
    // pay just one amount.
    EXPECT_EQ(job.salary, 50000);
    EXPECT_THAT(job.spec_req, ElementsAre(Pair(0, 0), Pair(1, 0), Pair(2, 1), Pair(3, 0)));
    // The job is at the top level, and there is no title or salary above it to take.
    EXPECT_THROW(job.Promote(), std::out_of_range);
    EXPECT_THROW(database.GetJob(degree, 5), std::out_of_range);
    // Hardly anybody begins at the top.
    EXPECT_THAT(Drawn([&] { return database.GetJobByEdu(degree).jobLevel; }, 2000), ElementsAre(0, 1, 2, 3, 4));
    // From 20000 to 21000 in steps of 100, with both ends included, there are 11 amounts.
    EXPECT_THAT(Drawn([&] { return database.GenerateSalary(1, 0); }),
                AllOf(SizeIs(11), Each(AllOf(Ge(20000), Le(21000)))));
}

TEST_F(Queries, AnOfferIsAtTheLevelWorkedOrOneAbove) {
    BuildWorld();
    WorkHistory history = NewWorkHistory();
    const auto levels = [&] { return Drawn([&] { return database.GetSpecJob(history).jobLevel; }); };
    // The first index is the specialization and the second the level worked. General work at level
    // 3 lifts nobody: the offers are the same as for an empty history, checked at the end.
    history[Job::GENERAL_SPEC][3] = 1;
    EXPECT_THAT(levels(), ElementsAre(0, 1));
    history[2][2] = 1;
    EXPECT_THAT(levels(), ElementsAre(2, 3));
    // The highest level worked counts, and above 4 there is none, so just one level is left.
    history[2][4] = 1;
    EXPECT_THAT(levels(), ElementsAre(4));
    EXPECT_THAT(Drawn([&] { return database.GetJob(WorkHistory()).jobLevel; }), ElementsAre(0, 1));
}

TEST_F(Queries, StoriesKeepToTheirAgesAndFame) {
    Build({{"events/a.yaml", "school:\n" + StoryLine("title: A, text: A., topic: sad, age: 9-14") +
                                 StoryLine("title: B, text: B., topic: sad, age: 14+") + "musician:\n" +
                                 StoryLine("title: C, text: C., topic: song, age: 19+, fame: 3-5") + "older_child:\n" +
                                 StoryLine("title: D, text: D., topic: sad, age: 19+") +
                                 StoryLine("title: E, text: E., topic: sad, age: 19+, child: 6-9") + "ceo:\n" +
                                 StoryLine("title: F, text: F., topic: sad, age: 19+") +
                                 StoryLine("title: G, text: G., topic: sad, age: 19+, staff: 20")}});
    const struct {
        // The one number serves three meanings, because each case reads just the one its type
        // cares about. For an older child it is the child's age, so 9 still fits story E and 10
        // doesn't; for a ceo it is the staff, so 19 is too few for G and 20 is enough.
        int type, age, fame;  // Or the child's age, or the staff.
        // An empty title stands for no story at all, as the default ZtEvent in the loop has none.
        // Both ends of a range belong to it: at 14 both A (9-14) and B (14+) fit.
        std::set<std::string> titles;
    } cases[] = {
        {EventType::SCHOOL, 8, 0, {""}},         {EventType::SCHOOL, 9, 50, {"A"}},
        {EventType::SCHOOL, 14, 0, {"A", "B"}},  {EventType::SCHOOL, 15, 0, {"B"}},
        {EventType::SCHOOL, 200, 0, {"B"}},      {EventType::MUSICIAN, 19, 2, {""}},
        {EventType::MUSICIAN, 19, 3, {"C"}},     {EventType::MUSICIAN, 19, 5, {"C"}},
        {EventType::MUSICIAN, 19, 6, {""}},      {EventType::OLDER_CHILD, 30, 9, {"D", "E"}},
        {EventType::OLDER_CHILD, 30, 10, {"D"}}, {EventType::CEO, 30, 19, {"F"}},
        {EventType::CEO, 30, 20, {"F", "G"}},
    };
    for (const auto& c : cases)
        EXPECT_EQ(Drawn([&] {
                      // Fame is passed even for school stories, where a value of 50 must make no
                      // difference.
                      return database.GetEvent(c.type, {c.age, c.fame, c.fame, c.fame}).value_or(ZtEvent()).eventTitle;
                  }),
                  c.titles)
            << c.type << " at " << c.age << " with fame " << c.fame;
}

TEST_F(Queries, EveryEffectOfAnOutcomeArrives) {
    Build({{"tables/jail_type.csv", "id,name,min_sentence,max_sentence\n6,Tax Evasion,1,2"},
           {"events/a.yaml",
            "partner:\n" +
                StoryLine(
                    "title: A, text: Well., topic: gift, age: 19+",
                    "{text: Ouch., happiness: 1, health: -2, intelligence: 3, appearance: 4, charisma: +5, karma: -6,"
                    " money: -250.5, closeness: 8, injury: 0.25, fired: true, jail: 0.5, charge: tax evasion}") +
                "nation:\n" +
                StoryLine("title: B, text: B., age: 19+",
                          "{text: So., happiness: 1, friendship: 2, treasury: -3000000000000, goods: 4, land: 5, "
                          "military: 6}") +
                "team:\n" +
                StoryLine("title: C, text: C., age: 12+", "{text: Goal., coach: -2 to -4, synergy: 3, kick: 5}")}});

    const ZtEvent event = *database.GetEvent(EventType::PARTNER, {30});
    EXPECT_EQ(std::tie(event.eventString, event.eventIcon), std::tuple("Well.", "door"));
    EXPECT_EQ(event.socialMediaTopic, SocialMediaTopic::GIFT);
    const EventAction& kind = event.posAction;
    EXPECT_EQ(std::tie(kind.type, kind.actionString, kind.originalActionString, kind.result),
              std::tuple("pos", "help out", "help out", "Ouch."));
    std::vector<int> changes;
    for (const Stat stat : ALL_STATS) changes.push_back(kind.GetStatChangeAmount(stat));
    // In the order of ALL_STATS: appearance, charisma, happiness, health, intelligence, karma, and
    // then four that the outcome leaves alone.
    EXPECT_THAT(changes, ElementsAre(4, 5, 1, -2, 3, -6, 0, 0, 0, 0));
    // Here closeness arrives as the relationship, fired as the job effect 1, and the charge as the
    // id of its jail type, found although the table writes it with capitals.
    EXPECT_EQ(
        std::tie(kind.money, kind.relationship, kind.injuryChance, kind.jobEffect, kind.jail_chance, kind.jail_type),
        std::tuple(-250.5, 8, 0.25, 1, 0.5, 6));
    EXPECT_EQ(std::tie(event.negAction.result, event.neuAction.result), std::tuple("Left.", "Sang."));
    EXPECT_EQ(std::tie(event.negAction.relationship, event.negAction.chainedEventId), std::tuple(0, 0));

    // A nation's story fills the leader's actions instead of the ordinary ones. Its treasury
    // change is far beyond 32 bits and must arrive whole.
    const LeaderEventAction order = database.GetEvent(EventType::NATION, {30})->leaderPosAction;
    EXPECT_EQ(std::tie(order.action_string, order.country_happiness, order.country_friendship, order.treasury,
                       order.goods, order.land, order.millitary),
              std::tuple("help out", 1, 2, -3e12, 4, 5, 6));

    // Every call draws the story anew, so the change of the coach's closeness is drawn anew too.
    // "-2 to -4" covers -3 as well, although the larger end comes first.
    const auto sport = [&] { return database.GetEvent(EventType::TEAM, {30})->eventSportData.value(); };
    EXPECT_THAT(Drawn([&] { return sport().posAction.calculated.coachClosenessChange; }), ElementsAre(-4, -3, -2));
    EXPECT_EQ(sport().posAction.calculated.teamSynergyChange, 3);
    EXPECT_EQ(sport().posAction.kickChance, 5);
    EXPECT_EQ(sport().negAction.resultPastString, "Left.");
}

TEST_F(Queries, AFollowUpIsLoadedOnlyWhenAskedForSoEvenACircleEnds) {
    Build(
        {{"events/a.yaml", "car:\n" + StoryLine("title: A, text: A., topic: sad, age: 18+", "{text: End.}, {next: B}") +
                               "follow_up:\n" + StoryLine("title: B, text: B., topic: sad, age: 99", "{next: B}")}});
    const auto ids = Drawn([&] { return database.GetEvent(EventType::CAR, {20})->posAction.chainedEventId; });
    // The kind choice has two outcomes: "End." has no follow-up and gives 0, the other gives the
    // id of B. The set is sorted, so the last element is B's id.
    ASSERT_THAT(ids, ElementsAre(0, Gt(0)));
    EXPECT_FALSE(database.GetEventByRowID(0));
    // Fetching by id asks for no age, so B comes although it is meant for age 99.
    const ZtEvent followUp = database.GetEventByRowID(*ids.rbegin()).value();
    EXPECT_EQ(followUp.eventTitle, "B");
    // B leads to itself. Since just the id is stored, loading it ends after one story.
    EXPECT_EQ(followUp.posAction.chainedEventId, followUp.eventId);
}

TEST_F(Queries, EncountersAndOutingsKeepToTheirBounds) {
    Build({{"tables/friend_encounter.csv",
            "id,description,min_age,max_age,isSchool,isJob\n1,park,6,20,0,0\n2,class,6,20,1,0\n3,office,6,20,0,1"},
           {"tables/love_encounter.csv", "description,age_min,age_max,id,trigger_id\nbus,18,30,1,\nball,18,30,2,7"},
           {"tables/quality_time.csv",
            "id,description,description_past,icon_path,min_cost,max_cost,title,sauce,min_age,max_age,alone_from\n"
            "1,a,b,c,2.5,2.5,d,e,3,9,"},
           {"tables/injury.csv", "name,past_tense\nSprain,Sprained"},
           {"tables/body_part.csv", "name\nAnkle"}});
    // At school the general encounter and the school's are both possible, but not the office's.
    EXPECT_THAT(Drawn([&] { return database.GetFriendEncounter(6, true, false)->description; }),
                ElementsAre("class", "park"));
    EXPECT_THAT(Drawn([&] { return database.GetFriendEncounter(19, false, false)->description; }), ElementsAre("park"));
    // Here max_age itself is already too old: at 19 the park still fits, at 20 nothing does. An
    // empty answer also leaves one report behind.
    EXPECT_FALSE(database.GetFriendEncounter(20, false, true));
    EXPECT_THAT(Errors::TakeReported(), SizeIs(1));

    // Without a trigger, rows that name one are left out; asking for trigger 7 gives just the
    // ball.
    EXPECT_THAT(Drawn([&] { return database.GetLoveEvent(18).description; }), ElementsAre("bus"));
    EXPECT_EQ(database.GetLoveEvent(19, 7).description, "ball");
    EXPECT_THROW(database.GetLoveEvent(30), std::out_of_range);

    // The cost is drawn between 2.5 and 2.5 and comes out whole, as 2. With false it is 0.
    EXPECT_EQ(database.GetQualityTime(9, true).generatedCost, 2);
    EXPECT_EQ(database.GetQualityTime(9, false).generatedCost, 0);
    // Unlike in the encounters, max_age 9 still belongs to the range, so the first age that fails
    // is 10.
    EXPECT_THROW(database.GetQualityTime(10, false), std::out_of_range);

    const InjuryEvent injury = database.GetInjury();
    // Both words are capitalised in their tables and must come in lower case, ready for use within
    // a sentence.
    EXPECT_EQ(injury.past_tense + " " + injury.body_part, "sprained ankle");
}

}  // namespace
