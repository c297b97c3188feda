// Life events: which are drawn, and what their choices do. And the results that other areas hand in.
#include "core/EventsManager.h"
#include "core/GameController.h"
#include "core/actions/EventUtils.h"
#include "core/year/ServerEvents.h"
#include "life/character/body/BodyDataUtils.h"
#include "life/character/traits/Trait.h"
#include "life/people/SocialManager.h"
#include "life/people/children/Child.h"
#include "life/people/family/Parent.h"
#include "life/people/love/Partner.h"
#include "progression/achievements/AchievementManager.h"
#include "staticdata/DatabaseHelper.h"
#include "support/LifeTest.h"
#include "ui/modal/ModalManager.h"

using namespace EventType;
using testing::AllOf;
using testing::ElementsAre;
using testing::Ge;
using testing::HasSubstr;
using testing::IsEmpty;
using testing::Le;
using testing::Not;
using testing::SizeIs;

namespace {

struct LifeEvents : LifeTest {
    LifeEvents() {
        // An adult life with both stats at 50 leaves room for changes of 10 either way before a
        // limit is met.
        SetAge(30);
        for (const Stat stat : {Stat::happiness, Stat::health}) Life().stats[stat] = 50;
    }

    static ZtEvent Story(EventAction choice, int type = GENERAL) {
        choice.actionString = choice.originalActionString = "Buy the goat";
        return {.eventId = 7, .eventType = type, .eventString = "You see a goat.", .posAction = choice};
    }
    void Choose(const EventAction& choice, int type = GENERAL) {
        const ZtEvent event = Story(choice, type);
        // Goes straight to the outcome, past the dialog that would ask the question. Tests that
        // need the dialog or the story's own diary line call HandleEvent instead.
        events.HandleEventResults(event.posAction, event);
        engine::Settle();
    }
    static Child& AddChild(int age) {
        // The life owns the child, so the reference holds only as long as the child stays in its
        // list.
        return *Life().children.emplace_back(Child::Create(Gender::male, nullptr, false, age));
    }
    // Replaces any partner there was, and references to the earlier one must not be used after
    // that.
    static Partner& AddPartner() { return *(Life().partner = Partner::Create(Gender::male, "Ghana", 30, 31)); }

    EventsManager& events = *EventsManager::instance;
};

}  // namespace

TEST_F(LifeEvents, KindsFitTheAge) {
    // The order of the kinds is compared too. Early childhood and school overlap at 6, the parents
    // drop out after 17, and at 16 and 18 nothing is drawn at all.
    const std::pair<int, std::vector<int>> CASES[] = {{1, {PARENT, EARLY_CHILDHOOD, GENERAL}},
                                                      {6, {PARENT, EARLY_CHILDHOOD, SCHOOL, GENERAL}},
                                                      {13, {PARENT, SCHOOL, GENERAL}},
                                                      {16, {}},
                                                      {17, {PARENT, SCHOOL, GENERAL}},
                                                      {18, {}},
                                                      {19, {GENERAL}}};
    for (const auto& [age, types] : CASES) {
        Life().age = age;
        EXPECT_EQ(events.PickEventTypes(), types) << age;
    }
}

TEST_F(LifeEvents, AreNeverAboutTheDead) {
    AddPartner();
    // The child of 18 brings no kind of its own, and only the one of 5 gives YOUNG_CHILD.
    AddChild(18);
    Child& small = AddChild(5);
    EXPECT_THAT(events.PickEventTypes(), ElementsAre(GENERAL, PARTNER, YOUNG_CHILD));
    // PickEventTypes also stores which child the story will be about, and the outcomes rely on
    // that.
    EXPECT_EQ(events.currChild.get(), &small);
    small.isDead = Life().partner->isDead = Life().parent1->isDead = Life().parent2->isDead = true;
    EXPECT_THAT(events.PickEventTypes(), ElementsAre(GENERAL));
    Life().age = 10;
    EXPECT_THAT(events.PickEventTypes(), ElementsAre(SCHOOL, GENERAL));
}

TEST_F(LifeEvents, ComeOnceAYearAndReturnOnlyAfterThreeYearsWithoutANewOne) {
    Life().yearsNoEvent = 2;
    events.DisplayEvent(GENERAL);
    // The second call in the same year must do nothing, so one event is seen, and the count of
    // years without one goes back to 0.
    events.DisplayEvent(GENERAL);
    EXPECT_THAT(Life().seenEventId, SizeIs(1));
    EXPECT_EQ(Life().yearsNoEvent, 0);

    // Stands for the start of a new year, without which the calls below would be turned away at
    // once.
    Life().seenEventThisYear = false;
    // The draws are random, and 500 of them are meant to hit each event about cars at least once,
    // so that no new one is left.
    for (int draws = 0; draws < 500; draws++)
        Life().seenEventId.push_back(DatabaseHelper::instance->GetEvent(CAR, {30}).value().eventId);
    for (int year = 0; year < 3; year++) {
        // Checked ahead of each call: the list survives two years without a new event and is
        // emptied by the third. That third call shows nothing yet, as the last check tells.
        EXPECT_THAT(Life().seenEventId, Not(IsEmpty()));
        events.DisplayEvent(CAR);
    }
    EXPECT_THAT(Life().seenEventId, IsEmpty());
    EXPECT_FALSE(Life().seenEventThisYear);
}

TEST_F(LifeEvents, AChoiceIsAppliedAndToldInTheDialogAndTheDiary) {
    Life().money = 1000;
    events.HandleEvent(Story({.money = -500, .happiness = 10, .result = "It ate the receipt."}));
    engine::Settle();
    player.Press("Buy the goat");
    // A price told through HandleEvent varies around its 500, here by up to 100 either way,
    // whereas the happiness is applied exactly.
    EXPECT_THAT(Life().money, AllOf(Ge(400), Le(600)));
    EXPECT_EQ(Life().stats[Stat::happiness], 60);
    EXPECT_TRUE(player.Look("socialMediaPostBtn"));
    EXPECT_THAT(player.Describe(), AllOf(HasSubstr("It ate the receipt."), HasSubstr("meter: 60"),
                                         HasSubstr("gain: 10"), HasSubstr("-$")));
    EXPECT_THAT(Diary(), HasSubstr("I see a goat.\nIt ate the receipt.\nHappiness: +10 \nMoney: -"));

    // The choice carries nothing but its text, so the achievement has to be found by the wording
    // of the result.
    Choose({.result = "I said yes to drugs."});
    EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::DRUGS), 1);
}

TEST_F(LifeEvents, AChoiceThatCannotBePaidDoesNothingElse) {
    Life().money = 499;
    Choose({.money = -500, .happiness = 10});
    EXPECT_THAT(player.Reads(),
                HasSubstr("You do not have enough money to see it through, $500 is more than you have."));
    EXPECT_THAT(Diary(), HasSubstr("I wanted to buy the goat but I did not have enough money to see it through, $500"));
    EXPECT_EQ(Life().money, 499);
    // The promised +10 isn't applied. The disappointment costs 5 instead, which takes 50 to 45.
    EXPECT_EQ(Life().stats[Stat::happiness], 45);
    // Having exactly the price is enough. Choose skips HandleEvent, so the amount is the plain 500
    // and the money ends at 0.
    Life().money = 500;
    Choose({.money = -500});
    EXPECT_EQ(Life().money, 0);
}

TEST_F(LifeEvents, ARiskCostsHealthOnlyWithAnInjury) {
    // Not 0, because a choice without a chance of injury applies its loss of health for certain,
    // as the fatal goat further down shows. The tiny value makes it a risk that practically never
    // comes true.
    Choose({.health = -10, .injuryChance = 1e-9});
    EXPECT_EQ(Life().stats[Stat::health], 50);
    Choose({.health = -10, .injuryChance = 1});
    EXPECT_EQ(Life().stats[Stat::health], 40);
}

TEST_F(LifeEvents, ClosenessGoesToWhomTheStoryIsAboutAlsoInItsFollowUp) {
    // Neither a partner nor a child exists yet, and both outcomes have to pass without anyone to
    // credit.
    Choose({.relationship = 10}, PARTNER);
    Choose({.relationship = 10}, YOUNG_CHILD);
    int& satisfaction = AddPartner().satisfaction = 50;
    int& closeness = AddChild(3).closeness = 50;
    // Needed so that the new child becomes the one the stories are about.
    events.PickEventTypes();
    Choose({.relationship = 10}, PARTNER);
    // The story handled last decides whom a follow-up credits. Here that is the child, so the
    // partner's satisfaction stays at 60 after its one gain.
    events.HandleEvent(Story({}, YOUNG_CHILD));
    Choose({.relationship = 10}, FOLLOW_UP);
    EXPECT_EQ(satisfaction, 60);
    // The gain of 10 varies by up to 2 for a child, while the partner's is exact.
    EXPECT_THAT(closeness, AllOf(Ge(58), Le(62)));
    Choose({.relationship = 10}, OLDER_CHILD);
    EXPECT_GT(closeness, 62);
}

TEST_F(LifeEvents, SayingYesToADateRunsTheDateInPlaceOfTheOutcome) {
    Life().money = 1000;
    const Partner& partner = AddPartner();
    ZtEvent offer = Story({.type = "pos", .result = "Never told."}, PARTNER);
    offer.eventString = "^partnerName^ wants to ^dateName^, for ^dateCost^.";
    events.HandleEvent(offer);
    engine::Settle();
    // Handling the event has made up a date to fill the placeholders. It is copied before the
    // button is pressed, since running the date may change what is stored.
    const Date date = SocialManager::instance->GeneratedDate.value();
    player.Press("Buy the goat");
    EXPECT_EQ(Life().money, 1000 - date.cost);
    EXPECT_EQ(partner.dateCount, 1);
    EXPECT_THAT(Diary(), AllOf(HasSubstr("wants to " + date.description), HasSubstr(date.description_past),
                               Not(HasSubstr("Never told."))));
}

TEST_F(LifeEvents, AFollowUpTakesThePlaceOfTheResult) {
    const ZtEvent next = DatabaseHelper::instance->GetEvent(FOLLOW_UP, {30}).value();
    Choose({.happiness = 10, .result = "Never told.", .chainedEventId = next.eventId});
    EXPECT_THAT(player.Reads(), HasSubstr(next.eventTitle));
    EXPECT_THAT(Diary(), AllOf(HasSubstr("I decided to buy the goat."), Not(HasSubstr("Never told."))));
    // The chained event stands in for the whole outcome, so the +10 is left out together with the
    // text.
    EXPECT_EQ(Life().stats[Stat::happiness], 50);
    // The follow-up isn't listed as seen either.
    EXPECT_THAT(Life().seenEventId, IsEmpty());
}

TEST_F(LifeEvents, AFatalChoiceIsToldBeforeTheDeath) {
    events.HandleEvent(Story({.health = -100, .result = "It was no goat."}));
    // Written while the dialog is still waiting for its answer, so that the outcome arrives after
    // another line.
    EventsManager::AddEvent("I got my allowance.");
    engine::Settle();
    player.Press("Buy the goat");
    EXPECT_THAT(player.Reads(), HasSubstr("It was no goat."));
    player.AnswerAll();
    EXPECT_TRUE(player.SeesDeath());
    // The order has to be story, outcome, allowance and then the death. The star lets the figure's
    // trailing spaces vary.
    EXPECT_THAT(Diary(), testing::ContainsRegex("no goat.\nHealth: -100 *\nI got my allowance.\nI was unhealthy"));
}

TEST_F(LifeEvents, AStoryAndItsOutcomeStandTogetherInTheDiary) {
    events.HandleEvent(Story({.happiness = 10, .result = "It ate my hat."}));
    EventsManager::AddEvent("I got my allowance.");
    engine::Settle();
    player.Press("Buy the goat");
    // This goes on with the allowance, the last paragraph, and not with the outcome that was put
    // in above it a moment ago.
    EventsManager::AddEvent("I spent it.", 1);
    EXPECT_THAT(Diary(), testing::ContainsRegex("I see a goat.\nIt ate my hat.\nHappiness: \\+10 *\n"
                                                "I got my allowance.\nI spent it."));
    player.AnswerAll();
    EXPECT_THAT(player.Reads(), testing::ContainsRegex("my hat.*Happiness: \\+10.*allowance"));
}

TEST_F(LifeEvents, AFollowUpAndItsOutcomeStayWithTheStoryToo) {
    const ZtEvent next = DatabaseHelper::instance->GetEvent(FOLLOW_UP, {30}).value();
    events.HandleEvent(Story({.chainedEventId = next.eventId}));
    EventsManager::AddEvent("I got my allowance.");
    const size_t records = Life().newEventLog.back().GetDataList().size();
    player.answers = Player::Answers::FIRST;
    player.AnswerAll();
    // The follow-up and its outcome add at least two records. The allowance must still end the
    // diary, so they were put in before it.
    EXPECT_GE(Life().newEventLog.back().GetDataList().size(), records + 2);
    EXPECT_THAT(Diary(), testing::EndsWith("I got my allowance.\n"));
}

TEST_F(LifeEvents, OneBetweenTwoYearsIsSavedWithItsAnswer) {
    events.HandleEvent(Story({.happiness = 10, .result = "It ate my hat."}));
    engine::Settle();
    player.Press("Buy the goat");
    // Nothing here saves by itself, so the answer must have been stored when it was given.
    player.Restart();
    EXPECT_EQ(Life().stats[Stat::happiness], 60);
}

TEST_F(LifeEvents, OneFromTheBackendThatArrivesInAnotherLifeIsDropped) {
    Task<std::optional<ZtEvent>> answer;
    bool wasAsked = false;
    events.serverEvents = std::make_shared<ServerEvents>();
    events.serverEvents->isOn = [] { return true; };
    // Returns a task that stays open until the test finishes it below. The copy handed out and the
    // one kept here have to share their state for that to work.
    events.serverEvents->fetch = [&](int, int) { return wasAsked = true, answer; };
    events.ignoreSeenEvent = true;
    // Whether the backend is asked is left to chance, hence the many tries. Ignoring what was seen
    // lets one year draw again and again.
    for (int tries = 0; tries < 100 && !wasAsked; tries++) events.DisplayEvent(GENERAL);
    ASSERT_TRUE(wasAsked);
    // The new life has to begin before the answer arrives, so that the answer belongs to a life
    // that is over.
    GameController::instance->NewGame();
    answer.Finish(Story({}));
    engine::Settle();
    EXPECT_THAT(Life().seenEventId, IsEmpty());
    EXPECT_EQ(Life().yearsNoEvent, 0);
}

TEST(ServerEvents, AreMadeHarmless) {
    const ServerEvents server{.pictureOrigin = "https://ours.example"};
    // Each field holds something to be put right. Size and image tags, a stray bracket and the
    // control character go, while bold and italics stay. The title is cut, the kind becomes the
    // one asked for, the health stops at -100, and money that is no number and the link to another
    // event become 0.
    ZtEvent event{.eventType = TEAM,
                  .eventString = "<b>Hi</b><size=999><img src='x'> <<i>there\x01",
                  .eventTitle = std::string(5000, 'x'),
                  .posAction = {.actionString = "Wave", .health = -99999, .money = NAN, .chainedEventId = 3}};
    event.negAction.health = event.neuAction.health = -99999;
    const ZtEvent clean = server.Clean(event, GENERAL).value();
    EXPECT_EQ(clean.eventString, "<b>Hi</b> <i>there");
    EXPECT_LT(clean.eventTitle.size(), 100u);
    EXPECT_EQ(clean.eventType, GENERAL);
    for (const EventAction& choice : {clean.posAction, clean.negAction, clean.neuAction})
        EXPECT_EQ(choice.health, -100);
    EXPECT_EQ(clean.posAction.money, 0);
    EXPECT_EQ(clean.posAction.chainedEventId, 0);

    // The third address starts with the same letters as the allowed origin but belongs to another
    // host, so comparing the beginnings alone would not do.
    for (const auto& [address, isKept] : {std::pair("https://ours.example/goat.png", true),
                                          {"http://ours.example/goat.png", false},
                                          {"https://ours.example.other.example/goat.png", false},
                                          {"file:///goat.png", false}}) {
        event.eventImgURL = address;
        EXPECT_EQ(server.Clean(event, GENERAL)->eventImgURL, isKept ? address : "");
    }
    // With its tag removed the label is empty, and no other choice has a text, so the whole event
    // is refused.
    event.posAction.actionString = "<br>";
    EXPECT_FALSE(server.Clean(event, GENERAL)) << "Its dialog would have no way out";
}

TEST_F(LifeEvents, AnActionsResultIsAppliedOnceAndNeedsNoDialog) {
    Life().money = 100;
    bool isDone = false;
    // Without a modalString there is no dialog to wait for, so the changes and doAfter have to
    // happen at once.
    EventUtils::HandleActionResult({.summaryString = "I ate the whole cake.",
                                    .moneyChange = -100,
                                    .weightChange = 500,
                                    .statChangeDict = {{Stat::happiness, 4}},
                                    .doAfter = [&] { isDone = true; }});
    engine::Settle();
    EXPECT_TRUE(isDone);
    EXPECT_FALSE(player.HasDialog());
    EXPECT_EQ(Life().money, 0);
    // A gain of 500 is far too much and stops at twice the normal weight for the age.
    EXPECT_DOUBLE_EQ(Life().GetBodyData().weight, 2 * BodyDataUtils::CalcWeightForAge(Life().GetBodyData(), 30));
    EXPECT_THAT(Diary(), AllOf(HasSubstr("I ate the whole cake.\nMoney: -"), HasSubstr("Happiness: +4")));
}

TEST_F(LifeEvents, ALimitStopsAWeightAndNeverMovesIt) {
    BodyData& body = Life().GetBodyData();
    const double normal = BodyDataUtils::CalcWeightForAge(body, 30);
    // Shares of the normal weight: before, the change, and after.
    for (const auto& [before, change, after] : std::vector<std::array<double, 3>>{
             {0.8, -0.05, 0.8}, {0.8, 0.05, 0.85}, {1, -0.3, 0.9}, {2.2, 0.1, 2.2}, {2.2, -0.1, 2.1}}) {
        body.SetWeight(before * normal);
        EventUtils::HandleActionResult({.weightChange = change * normal});
        EXPECT_NEAR(body.weight, after * normal, 0.001) << before << " and " << change;
    }
}

TEST_F(LifeEvents, AnActionsExperienceComesWithItsDialogsAnswer) {
    const Trait trait{};
    const double before = Life().GetTraits()[trait];
    bool isDone = false;
    EventUtils::HandleActionResult(
        {.traitChangeDict = {{trait, 10}}, .modalString = "You ran.", .doAfter = [&] { isDone = true; }});
    engine::Settle();
    EXPECT_THAT(player.Reads(), HasSubstr("You ran."));
    // The dialog holds doAfter back until it is answered, and the experience is checked only after
    // that.
    EXPECT_FALSE(isDone);
    player.AnswerAll();
    EXPECT_TRUE(isDone);
    EXPECT_EQ(Life().GetTraits()[trait], before + 10);
}

TEST_F(LifeEvents, AreNotAboutAPartnerWhoDiesThatYearOrMayNotBeDated) {
    AddPartner().age = 17;
    EXPECT_THAT(events.PickEventTypes(), Not(testing::Contains(PARTNER)));

    // With a story each year and a partner who dies in that same year, a story about the partner
    // would soon turn up. Twelve years are played because the kind is drawn at random.
    events.generalEventRate = 100;
    SocialManager::instance->partnerInstaDie = true;
    for (int year = 0; year < 12; year++) {
        AddPartner();
        // Raised each year so that the player doesn't die or fall ill along the way.
        for (const Stat stat : {Stat::happiness, Stat::health}) Life().stats[stat] = 90;
        // Emptied so that the size below counts the events of this one year.
        Life().seenEventId.clear();
        player.Age();
        EXPECT_THAT(Life().seenEventId, SizeIs(1)) << "Another story takes its place";
        for (const int id : Life().seenEventId)
            EXPECT_NE(DatabaseHelper::instance->GetEventByRowID(id).value().eventType, PARTNER);
    }
}

TEST_F(LifeEvents, AChoiceWhoseFollowUpIsMissingHasItsOwnResult) {
    // No event has this number, so the choice falls back on its own result, which a follow-up that
    // exists would have replaced.
    EventAction choice{.chainedEventId = 9'999'999};
    choice.result = "The goat stayed.";
    Choose(choice);
    EXPECT_THAT(player.Reads(), HasSubstr("The goat stayed."));
}
