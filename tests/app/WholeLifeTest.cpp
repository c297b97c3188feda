// Lives played as a player would: from the title screen, by the buttons, over restarts and past their end.
#include "core/EventsManager.h"
#include "core/GameData.h"
#include "core/SecureGameData.h"
#include "life/assets/houses/HouseUtils.h"
#include "life/assets/residence/Residence.h"
#include "life/people/SocialManager.h"
#include "life/people/children/Child.h"
#include "life/people/family/Parent.h"
#include "life/people/love/Partner.h"
#include "life/people/playtest/Everybody.h"
#include "life/people/playtest/Romantic.h"
#include "player/LifeWatcher.h"
#include "player/Proofreading.h"
#include "save/SaveFiles.h"
#include "support/GameTest.h"
#include "ui/modal/BaseModal.h"

#include <cmath>

using testing::HasSubstr;

using WholeLife = GameTest;

struct WholeLives : GameTest, testing::WithParamInterface<std::string> {};

// Whatever the watcher finds in a year is a reported error.
TEST_P(WholeLives, EndInADeathAndAnotherLifeWithNothingLostOnTheWay) {
    // The second round starts in the life that PlayLife left behind after the first death, so it
    // also shows that nothing of the dead one gets in the way of the next.
    for (int life = 0; life < 2; life++) {
        const LifeReport report = PlayLife(player, *MakePlayStyle(GetParam() + "+hasty", player));
        EXPECT_GT(report.ageAtDeath, 0);
        EXPECT_FALSE(Life().isDead);
    }
}
// The style's name becomes the end of the test's name, where GoogleTest takes only letters, digits
// and underscores, each name once. So "+hasty" is added in the test's body and not here.
INSTANTIATE_TEST_SUITE_P(EachStyle, WholeLives, testing::ValuesIn(StyleNames()),
                         [](const auto& test) { return test.param; });

// So that a courtship ends well with any seed: nobody dies, says no, goes broke or is put out.
static void KeepBadLuckAway() {
    EventsManager& events = *EventsManager::instance;
    SocialManager& social = *SocialManager::instance;
    events.disableRandomDeath = events.disableGeneralEvents = events.disableInjuries = true;
    social.disableRelationshipDeaths = social.alwaysMatch = social.alwaysSex = true;

    GameData& life = Life();
    // A year can wear these down again, and a partner may be new, so the courtship calls this
    // before each year and not once at the start.
    for (const Stat stat : {Stat::health, Stat::happiness, Stat::appearance, Stat::charisma}) life.stats[stat] = 100;
    life.money = 10'000'000;
    if (life.HasPartner()) life.partner->ChangeCloseness(100);
    // An heir takes over as a child and gets no home here until grown up. Whoever rents already
    // keeps the home there is.
    if (life.IsMinor() || life.residenceData->IsRenting()) return;
    const HousePtr house = HouseUtils::GenerateHouse(HouseType::MANSION, {});
    Homes::SetResidence(ResidenceType::RENT, std::make_shared<PropertyRentalContract>(0, life.age, house), nullptr,
                        false);
}

TEST_F(WholeLife, LeadsFromAFirstDateToAGrandchild) {
    player.NewLife("Ada", "Obi", "Ghana", "female");
    Romantic romantic(player, {.children = 1});
    std::vector<std::string> titles;
    // Runs each time the player comes to rest. With no dialog in front the cast gives null and
    // nothing is noted; one dialog may be noted several times, which the search below allows for.
    player.onRest = [&] {
        const auto* dialog = dynamic_cast<BaseModal*>(&player.Front());
        if (dialog) titles.push_back(dialog->titleText.Get());
    };
    // Serves both generations, as it asks Life() afresh each time. The loop ends with the first
    // child or at 45, and the assertion tells the two apart. A failed ASSERT leaves only this
    // lambda, so its callers wrap it in ASSERT_NO_FATAL_FAILURE to stop the test as well.
    const auto liveUntilAChildComes = [&] {
        for (Patience patience; !Life().HasChildren() && Life().age < 45; patience.Wane()) {
            KeepBadLuckAway();
            romantic.GrowOlder();
            romantic.SpendTheYear();
        }
        ASSERT_EQ(Life().children.size(), 1u) << "at " << Life().age;
        EXPECT_TRUE(Life().partner->isMarried);
        EXPECT_EQ(Life().children[0]->realParent->id, Life().partner->id);
    };

    ASSERT_NO_FATAL_FAILURE(liveUntilAChildComes());
    // Taken as text before the death, because afterwards Life() is the heir's and has another
    // partner and other children.
    const std::string father = Life().partner->GetFullName(), heir = Life().children[0]->GetFullName();
    auto seen = titles.begin();
    // Each search goes on from where the last title was found. Others may stand in between, but
    // the order must hold: a "Wedding" seen only before "Quality Time" would fail.
    for (const char* title : {"Relationship", "Activities", "Quality Time", "Wedding", "Baby"}) {
        seen = std::find(seen, titles.end(), title);
        ASSERT_NE(seen, titles.end()) << title;
    }

    for (int year = 0; year < 10; year++) KeepBadLuckAway(), romantic.GrowOlder();
    // KeepBadLuckAway has switched deaths off, so this must come after its last call and before
    // the year that is to kill Ada.
    EventsManager::instance->disableRandomDeath = false;
    EventsManager::instance->instaDieOnAge = true;
    romantic.GrowOlder();
    // Left on, it would end the heir's life at the next birthday too.
    EventsManager::instance->instaDieOnAge = false;
    romantic.GoOnAfterDeath();
    EXPECT_EQ(Life().GetFullName(), heir);
    EXPECT_EQ(Life().parent1->GetFullName(), "Ada Obi");
    EXPECT_EQ(Life().parent2->GetFullName(), father);

    ASSERT_NO_FATAL_FAILURE(liveUntilAChildComes());
    // The callback writes to a list local to this test, and the order of the dialogs has been
    // checked by now.
    player.onRest = nullptr;
    player.Restart();
    EXPECT_EQ(Life().generationNum, 2);
    EXPECT_EQ(Life().children.at(0)->GetSurname(), "Obi");
}

TEST_F(WholeLife, TheWatcherNoticesWhatGoesWrongInAYear) {
    // Each mishap is paired with words from the report it must cause. One mishap stands here
    // twice, as a parent who vanishes has to be reported in two ways.
    const std::pair<const char*, void (*)()> mishaps[] = {
        {"has not aged", [] { Life().parent1->age++; }},
        {"gone without a word", [] { Life().parent2.reset(); }},
        {"a stranger is in the household", [] { Life().parent2.reset(); }},
        {"is there twice", [] { Life().parent2 = Life().parent1; }},
        {"may not be the partner", [] { Life().partner = Partner::Create(Gender::male, "Ghana", 20, 30); }},
        {"born to a minor", [] { Life().children.push_back(Child::Create(Gender::male, Life().parent1, true, 0)); }},
        {"out of range", [] { Life().stats[Stat::charisma] = 101; }},
        {"money is no number", [] { Life().money = INFINITY; }},
        {"allowance is no number", [] { Life().allowance = NAN; }},
        {"has lost the save", [] { DataSaver::DeleteData(SaveFiles::OfLife(0)); }},
        {"a token", [] { EventsManager::AddEvent("I met ^friend^."); }},
    };
    player.NewLife();
    for (const auto& [fault, mishap] : mishaps) {
        // Kept to undo the mishap, so that each round again goes from age 0 to 1. The mishaps
        // count on that: a partner or a child is a fault only because the player is a minor.
        const GameData sound = Life();
        LifeReport report;
        LifeWatcher(player, report).WatchYear([&] {
            player.Age();
            mishap();
            // The mishap comes after the year has come to rest, so one more rest is called by hand
            // to let the watcher see it.
            player.onRest();
        });
        EXPECT_THAT(Errors::TakeReported(), testing::Contains(HasSubstr(fault)));
        Life() = sound;
        // Neither the year lived nor the extra birthday of the first mishap may pile up over the
        // rounds, so everybody starts the next one at the same age.
        for (Person* person : Everybody()) person->age = 30;
    }
}

TEST_F(WholeLife, TheWatcherNoticesAYearThatWasNotSaved) {
    player.NewLife();
    EventsManager::instance->disableAutoSave = true;
    EventsManager::instance->disableGeneralEvents = true;  // An answer would save the year.
    player.Age();
    LifeReport report;
    LifeWatcher(player, report).CheckSave();
    EXPECT_THAT(Errors::TakeReported(), testing::ElementsAre(HasSubstr("lost what was lived")));
}

TEST(Proofreading, FindsWhatIsLeftOverAndNothingElse) {
    for (const char* text : {"At %datePlace%.", "^name^", "@club@", "**job**", "Hi {0}", "It is a/an owl", "So  wide",
                             "The end..", "Wow!.", "Yes , no", "$nan", "<b>Open", "<blink>Hi</blink>"})
        EXPECT_NE(FlawIn(text), "") << text;
    // Near misses of the flaws above: three dots and not two, percent signs around no name, a tag
    // that is closed, and a "<" that opens none.
    for (const char* text : {"Well...", "5% of 10%", "A <b>banana</b>, I <3 it!", "<color=#7ED9A0FF>+2</color>"})
        EXPECT_EQ(FlawIn(text), "") << text;
}

TEST_F(WholeLife, TheAgeButtonRestsWhileTheYearWaitsAndTheAnswerIsSaved) {
    player.NewLife();
    auto& ageButton = dynamic_cast<ui::Button&>(*player.Look("advanceBtn"));
    // At this rate an event is sure to come, and its question keeps the year waiting while the
    // button is looked at.
    EventsManager::instance->generalEventRate = 100;
    Life().age = 30;
    player.Press("advanceBtn");
    EXPECT_EQ(ageButton.Get(), "Aging...");
    EXPECT_FALSE(ageButton.IsInteractable());
    player.AnswerAll();
    EXPECT_EQ(ageButton.Get(), "Age");

    player.Restart();
    EXPECT_EQ(Life().age, 31);
    // Read after the restart, so it comes from the save. Exactly one means that the answered event
    // was neither lost nor counted twice.
    EXPECT_EQ(Life().seenEventId.size(), 1u);
}

TEST_F(WholeLife, ADeathOutlastsARestartAndLeadsToANewLife) {
    player.NewLife();
    EventsManager::instance->instaDieOnAge = true;
    Life().currLPGain = 3;
    // Death comes at the first of the five birthdays, which is why the text below says 1 year old.
    player.Age(5);
    player.Restart();
    EXPECT_EQ(Account().lifePoints, 3);
    // The restart may show the death at once. If it does not, the home screen must offer a new
    // game in place of the age button.
    if (!player.SeesDeath()) {
        EXPECT_FALSE(player.Look("advanceBtn"));
        player.Press("newGameBtn");
    }
    EXPECT_THAT(player.Reads(), HasSubstr("Died at 1 year old."));
    player.NewLife("Kofi", "Mensah", "Ghana", "male");
    player.Age();
    player.Restart();
    EXPECT_EQ(Life().GetFullName(), "Kofi Mensah");
    EXPECT_EQ(Life().age, 1);
}

TEST_F(WholeLife, TheRestOfAYearIsSavedWhileItsDeathWaitsForAnAnswer) {
    player.NewLife();
    // These two steps replace the whole year. The death goes first and its question stays
    // unanswered, so 12 is found after the restart only if the later step still ran and was saved.
    EventsManager::instance->yearSteps = {{"", [] { EventsManager::instance->PlayerDeath(); }},
                                          {"", [] { Life().money = 12; }}};
    player.Age();
    player.Restart();
    EXPECT_TRUE(Life().isDead);
    EXPECT_EQ(Life().money, 12);
}
