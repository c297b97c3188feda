// What each step of the year leaves behind, in lives that go on by "Age" alone.
#include "careers/ceo/Company.h"
#include "careers/hero/HeroData.h"
#include "careers/leader/LeaderData.h"
#include "careers/music/MusicianData.h"
#include "careers/sports/leagues/SportLeague.h"
#include "careers/sports/teams/SportTeam.h"
#include "core/EventsManager.h"
#include "core/GameController.h"
#include "core/SecureGameData.h"
#include "core/WorldData.h"
#include "life/activities/work/Job.h"
#include "life/assets/vehicles/Vehicle.h"
#include "life/character/avatar/AvatarData.h"
#include "life/character/body/BodyData.h"
#include "life/fame/socialmedia/SocialMediaUtils.h"
#include "life/people/SocialManager.h"
#include "life/people/family/Parent.h"
#include "online/Services.h"
#include "progression/SpecialCareers.h"
#include "staticdata/EduLevel.h"
#include "support/LifeTest.h"

namespace {

using testing::HasSubstr;

// Each life here lasts one year: LiveUntil makes it, prepares it, ages it once and checks the
// traces. The switches, the account and the counter outlast the single life, so what one life
// changes in them has to be put back by hand.
struct YearTable : LifeTest {
    struct Counter : online::Analytics {
        // The blank after each name marks its end, so a search for "age_100 " cannot be met by a
        // longer name that begins the same way.
        void LogEvent(const std::string& name, const std::optional<Parameter>&) override { counted += name + " "; }
        std::string counted;
    };

    YearTable() {
        // Members are initialized before this body runs, so events, news and counter can be used
        // here although they are declared further down.
        player.answers = Player::Answers::FIRST;
        player.onDialog = [this](ui::Screen&) { news += player.Reads(); };
        events.disableRandomDeath = SocialManager::instance->disableRelationshipDeaths = true;
        events.disableGeneralEvents = true;
        // Without effect while general events are off. The one life that turns them on is then
        // sure to get its event.
        events.generalEventRate = 100;
        online::services.analytics = counter;
    }

    // Lives for a year from the day before that birthday, and expects what the steps named should leave behind.
    struct Trace {
        // Only names the step in a failure message; it is not looked up anywhere.
        const char* step;
        std::function<bool()> isLeft;
    };
    // For birthday 16 the life is set to 15 and the one press of "Age" makes it 16. What prepare
    // causes is cleared from the news, so dialogs count only from the year itself. Traces are
    // checked with EXPECT, so one step that left nothing does not hide the others.
    void LiveUntil(int birthday, const ui::Action& prepare, const std::vector<Trace>& traces) {
        GameController::instance->NewGame(CharacterCreation{"Ada", "Obi", "female", "Ghana", {}});
        SetAge(birthday - 1);
        prepare();
        news.clear();
        player.Age();
        for (const auto& [step, isLeft] : traces) EXPECT_TRUE(isLeft()) << step << " at " << birthday;
    }

    bool HasNews(std::string_view words) const { return (news + Diary()).find(words) != std::string::npos; }
    // The field has to be on the screen, as Look gives null for one that is not there.
    bool MayPress(const char* path) const { return player.Look(path)->IsInteractable(); }

    EventsManager& events = *EventsManager::instance;
    std::string news;  // What the year's dialogs said.
    const std::shared_ptr<Counter> counter = std::make_shared<Counter>();
};

TEST_F(YearTable, EachStepLeavesSomethingBehind) {
    // Gives a check to be run after the year, not an answer now. It copies only the pointer to the
    // words, which is enough for the string literals passed here.
    const auto hasNews = [this](const char* words) { return [=, this] { return HasNews(words); }; };

    LiveUntil(4, [] {},
              {{"Tabs", [&] { return MayPress("Skills"); }},
               {"Body", hasNews("Height changed by")},
               {"Skills", hasNews("Traits and Skills are now")}});

    // The tab is opened before the year and not touched again, so the old words vanish only if the
    // year itself draws it anew.
    LiveUntil(6, [this] { player.Press("School"); },
              {{"Open tab", [this] { return player.Reads().find("Not Studying") == std::string::npos; }}});

    LiveUntil(14, [] {}, {{"Fourteen", hasNews("find love")}});

    // Leaves the diary with its last entry alone, so it is shorter than the years lived. The log
    // must not be empty here, or end() - 1 would point before its start.
    const auto wakeUpAsHeir = [] {
        Life().isGenerations = true;
        Life().newEventLog.erase(Life().newEventLog.begin(), Life().newEventLog.end() - 1);
    };
    LiveUntil(15, wakeUpAsHeir, {{"Feelings", hasNews("I feel an attraction to")}});

    LiveUntil(16, [] { Life().avatarData->outfitID = -1; },
              {{"Sixteen", hasNews("find a job")},
               {"Driver's test", hasNews("old enough to take the driver's test")},
               {"Avatar", [] { return Life().avatarData->outfitID != -1; }}});

    // The career is set without its data, which the year has to create.
    LiveUntil(16, [] { Life().currentTier2 = Tier2Type::HERO; },
              {{"Born to it", [] { return Life().heroData != nullptr; }}});

    // The player need not belong to the team: a junior team in a league is enough for the year at
    // 18 to have something to clear away.
    const auto playWithChildren = [] {
        const auto league = std::make_shared<SportLeague>();
        const auto team = std::make_shared<SoccerTeam>();
        team->isJuniorTeam = true;
        league->sportTeams[team->id] = team;
        Life().GetWorldData().sportLeagues[SportLeagueType::AMATEUR_SOCCER] = league;
    };
    LiveUntil(18, playWithChildren,
              {{"Of age", hasNews("manage my own finances")},
               {"Sports", hasNews("the Adult sport teams")},
               {"Leagues", [] { return Life().GetWorldData().sportLeagues.empty(); }}});

    // Many steps share this one life. Values are set apart from what the year should leave, so
    // that a trace cannot be there beforehand: anotherYearsLeft goes from 3 to 2, clubbingCount
    // from 1 to 0, and social energy starts at 0 to end above it.
    const auto workAndStudyTooMuch = [] {
        GameData& life = Life();
        life.isDepressed = true;
        life.anotherYearsLeft = 3;
        life.currJob = std::make_shared<Job>(
            Job{.title = "Baker", .salary = 100, .company = std::make_shared<Company>(Company{.name = "Rye"})});
        life.enrolledEduID = "3_0";
        life.joinedGym = life.givingCharity = true;
        life.charityAmount = 1;
        life.clubbingCount = 1;
        life.currSocialEnergy = 0;
        life.ownedBoats.push_back(std::make_shared<Boat>());
        // Three times whatever the body weighed, so that it counts as overweight without a fixed
        // number.
        life.GetBodyData().weight *= 3;
        Account().yearlyFocusRefills = 1;
        // Emptied, so that any topic found after the year was put there by it.
        SocialMediaUtils::GetProfile(life).topicTrendData.clear();
    };
    LiveUntil(100, workAndStudyTooMuch,
              {{"Birthday", [] { return Life().age == 100; }},
               {"Awards", [] { return Life().awardsCeremonyYear == 2; }},
               {"Depression", [] { return !Life().isDepressed; }},
               {"Weight", hasNews("overweight")},
               {"Refills", [] { return Account().yearlyFocusRefills == 0; }},
               {"Safe years", [] { return Life().anotherYearsLeft == 2; }},
               {"Old age", hasNews("Old age")},
               {"Diary", hasNews("100 Years Old")},
               {"Analytics", [this] { return counter->counted.find("age_100 ") != std::string::npos; }},
               {"Salary", hasNews("I received my salary from Rye")},
               {"Trends", [] { return !SocialMediaUtils::GetProfile(Life()).topicTrendData.empty(); }},
               {"Charity", hasNews("Helping Hands Foundation")},
               {"Assets", [] { return Life().ownedBoats[0]->age == 1; }},
               {"Education", hasNews("I continued studying")},
               {"Job", [] { return Life().timeInRole == 1; }},
               {"People", [] { return Life().currSocialEnergy > 0; }},
               {"Hobbies", hasNews("I utilized my gym membership")},
               {"Misc", [] { return Life().clubbingCount == 0; }},
               {"Save slot", [] { return Account().saveSlotsList[0].age == 100; }},
               {"Life point", [] { return Life().currLPGain == 1; }}});

    LiveUntil(30, [this] { events.disableGeneralEvents = false; },
              {{"Life event", [] { return Life().seenEventThisYear; }}});
    // LiveUntil does not reset the switches, and an event in one of the lives below could bring
    // news that is not theirs.
    events.disableGeneralEvents = true;

    // Nine years in the role are behind her, and the year lived here must bring exactly one life
    // point.
    const auto saveTheWorld = [] {
        Life().currentTier2 = Tier2Type::HERO;
        Life().heroData = std::make_shared<HeroData>();
        Life().heroData->heroName = "Night Owl";
        Life().timeInRole = 9;
    };
    LiveUntil(30, saveTheWorld,
              {{"Career end", hasNews("I got paid by the Hero's Association")},
               {"Special career", hasNews("The villains grew")},
               {"Career point", [] { return Life().currLPGain == 1; }}});

    // The year only has to ask; the words are looked for in the dialog's text as well as in the
    // diary.
    LiveUntil(30, [] { Life().inheritedCompany = std::make_shared<Company>(Company{.name = "Rye", .iconPath = "c1"}); },
              {{"Family business", hasNews("Take over the family business?")}});
    LiveUntil(30, [] { Life().monarchyData = std::make_shared<LeaderData>(); },
              {{"Endowment", hasNews("You have come of age to")}});

    // One year of the three is served, so 2 must remain.
    const auto goToJail = [] {
        Life().isJailed = true;
        Life().yearsRemaining = 3;
    };
    LiveUntil(30, goToJail, {{"Jail", [] { return Life().yearsRemaining == 2; }}});

    // A single blank musician is enough, since the trace asks only whether the list has been
    // emptied by the year.
    const auto lookForABand = [] {
        Life().currentTier2 = Tier2Type::MUSICIAN;
        Life().musicianData = std::make_shared<MusicianData>();
        Life().musicianData->recruitableMusicians.emplace_back();
    };
    LiveUntil(30, lookForABand, {{"Bandmates", [] { return Life().musicianData->recruitableMusicians.empty(); }}});
}

}  // namespace
