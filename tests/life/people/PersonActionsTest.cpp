// What the player can do with a person, and what comes of it.
#include "core/SecureGameData.h"
#include "life/assets/residence/ResidenceData.h"
#include "life/character/body/BodyDataUtils.h"
#include "life/fame/socialmedia/SocialMediaData.h"
#include "life/people/ActionsFixture.h"
#include "life/people/family/Parent.h"
#include "life/people/together/SocialEventModal.h"
#include "progression/achievements/AchievementManager.h"

namespace {

using namespace testing;
using PersonActions = ActionsFixture;

// A fixed outing for tests that call the social code directly instead of picking from the drawn
// list. The price of 40 and the wording are known in advance, and description is phrased to follow
// "to", as in "couldn't afford to go bowling".
const QualityTime BOWLING = {.description = "go bowling", .description_past = "went bowling", .generatedCost = 40};

// Button labels carry their own reason for being unavailable in square brackets, so comparing
// label text checks both which actions exist and what still blocks them. The full lists also fix
// the order of the buttons. Values are set one step either side of a limit to show where it lies.
TEST_F(PersonActions, EachKindOfPersonHasItsButtons) {
    // Returns the last button of a friend aged 30, which is the place where the confession stands.
    const auto friendOf = [](int closeness, bool isFriendzoned, bool isMarried = false) {
        const auto person = AddFriend(30, closeness);
        person->isFriendzoned = isFriendzoned;
        person->isMarried = isMarried;
        return ButtonsOf(person).back();
    };
    EXPECT_EQ(friendOf(99, false), "Confess [Max Closeness]");
    // The friend-zoned and married cases below also use closeness 100, so that the missing
    // closeness cannot be the reason that is shown.
    EXPECT_EQ(friendOf(100, false), "Confess");
    EXPECT_EQ(friendOf(100, true), "Confess [Friend-zoned]");
    EXPECT_EQ(friendOf(100, false, true), "Confess [Married]");

    EXPECT_THAT(ButtonsOf(AddChild(4)), Each(EndsWith("[Age 5]")));
    // Renaming is offered at 15 and gone at 16. The rest of the list stays the same between the
    // two ages.
    EXPECT_EQ(ButtonsOf(AddChild(15)), (Labels{"Spend Time", "Gift", "Argue", "Discipline", "New Family", "Rename"}));
    EXPECT_EQ(ButtonsOf(AddChild(16)), (Labels{"Spend Time", "Gift", "Argue", "Discipline", "New Family"}));
    EXPECT_THAT(ButtonsOf(AddChild(18)), Contains("Fight"));

    const auto partner = ForcePartner();
    // One point below the 80 that a proposal asks for, so the button is there but names the
    // requirement.
    partner->satisfaction = 79;
    EXPECT_EQ(ButtonsOf(partner),
              (Labels{"Date", "Gift", "Argue", "Fight", "Break Up", "Make Love", "Propose [Satisfaction 80]"}));
    // Marriage turns Break Up into Divorce and takes the proposal away, although satisfaction is
    // still 79.
    partner->isMarried = partner->isEngaged = true;
    EXPECT_EQ(ButtonsOf(partner), (Labels{"Date", "Gift", "Argue", "Fight", "Divorce", "Make Love"}));
    // Death outweighs marriage: the partner is still flagged as married and engaged here, yet just
    // the two buttons for the dead remain.
    partner->isDead = true;
    EXPECT_EQ(ButtonsOf(partner), (Labels{"Visit Grave", "Move On"}));

    Life().age = 22;
    EXPECT_EQ(ButtonsOf(Life().parent1).back(), "Cut Ties [Age 23]");
}

TEST_F(PersonActions, TooLittleEnergyStartsNothing) {
    // A gift costs 10 energy, so 9 is the highest amount that must be refused. The single modal
    // shows that no gift menu opened behind the warning, and the unchanged 9 that the refusal
    // itself is free.
    Life().currSocialEnergy = 9;
    PressFor(AddFriend(), "Gift");
    EXPECT_THAT(AcceptAll(), ElementsAre(StartsWith("Low Energy")));
    EXPECT_EQ(Life().currSocialEnergy, 9);
}

TEST_F(PersonActions, MakingLoveCostsWhatItsButtonSays) {
    PressFor(ForcePartner(), "Make Love");
    EXPECT_EQ(Life().currSocialEnergy, ENERGY - 10);
}

// Goes the whole way from the button through the list to the result. PickRow hands back the chosen
// activity, so the money spent and the diary's words are compared with that entry and not with a
// fixed price.
TEST_F(PersonActions, TimeTogetherCostsMoneyAndEnergyAndBringsCloser) {
    const auto person = AddFriend();
    // Starts well above zero so that the reset by the outing can be seen.
    person->yearsSinceLastSpendTime = 9;
    PressFor(person, "Spend Time");
    EXPECT_EQ(OpenList().Count(), 10);
    const auto activity = PickRow<QualityTime>();
    EXPECT_EQ(player.Look("closeBtn"), nullptr) << "A cross would lose the diary's line";
    AcceptAll();
    EXPECT_EQ(Life().money, MONEY - activity->generatedCost);
    EXPECT_EQ(Life().currSocialEnergy, ENERGY - 5);
    EXPECT_THAT(person->closeness, Within(60, 79));
    EXPECT_EQ(std::pair(person->totalSpendTimeCount, person->yearsSinceLastSpendTime), std::pair(1, 0));
    EXPECT_THAT(LastInDiary(), StartsWith("Kofi and I " + activity->description_past));
}

// Time with a partner counts towards satisfaction and dateCount. From 50, a date adds 5 to 10
// points.
TEST_F(PersonActions, ADateRaisesSatisfaction) {
    const auto partner = ForcePartner();
    partner->satisfaction = 50;
    Social().HandleSocialSpendTimeResults(BOWLING, partner, true);
    EXPECT_THAT(AcceptAll(), ElementsAre(HasSubstr("Satisfaction")));
    EXPECT_THAT(partner->satisfaction, Within(55, 60));
    EXPECT_EQ(partner->dateCount, 1);
}

// With no money at all, a player of 12 still gets the outing, and closeness rises from 50 to
// between 60 and 79. At 13 it fails. If the player asked, closeness stays at 50; if the parent
// asked, the refusal costs 11 to 30 points and leaves 20 to 39. Money stays at 0 in all three
// cases, so the child's outing creates no debt.
TEST_F(PersonActions, WithoutMoneyOnlyAChildGetsItsOuting) {
    const struct {
        int age;
        bool playerAsks;
        const char* title;
        int least, most;
    } cases[] = {{12, true, "Quality Time", 60, 79}, {13, true, "Broke", 50, 50}, {13, false, "Broke", 20, 39}};
    Life().money = 0;
    for (const auto& [age, playerAsks, title, least, most] : cases) {
        Life().age = age;
        // The same parent serves all the cases, so the closeness left by the case before has to be
        // overwritten.
        Life().parent1->closeness = 50;
        Social().HandleSocialSpendTimeResults(BOWLING, Life().parent1, playerAsks);
        EXPECT_THAT(AcceptAll().at(0), StartsWith(title));
        EXPECT_THAT(Life().parent1->closeness, Within(least, most));
        EXPECT_EQ(Life().money, 0);
    }
}

// A player in debt may still be invited to something, but no modal may name a cost or end in the
// Broke message. The wish is repeated 100 times because the activity can differ from one request
// to the next.
TEST_F(PersonActions, NobodyAsksForWhatThePlayerCannotPay) {
    Life().money = -500;
    for (int wish = 0; wish < 100; wish++) {
        Social().NpcRequestsSpendTime(Life().parent1);
        EXPECT_THAT(AcceptAll(), Each(AllOf(Not(HasSubstr("cost")), Not(StartsWith("Broke")))));
    }
}

// The offer must be honest in both directions: it names a cost exactly when accepting takes money,
// and the amount named is the amount taken.
TEST_F(PersonActions, WhoeverWantsToSpendTimeGetsToAskAndNamesThePrice) {
    const auto pal = AddFriend();
    for (int i = 0; i < 100; i++) {
        // Restored in each round, so that the difference after accepting is the price of this one
        // outing.
        Life().money = MONEY;
        Social().NpcRequestsSpendTime(pal);
        engine::Settle();
        // The text is read before the button is pressed, because accepting moves on from the
        // offer.
        const std::string offer = player.Reads();
        player.Press("Spend Time");
        const double paid = MONEY - Life().money;
        EXPECT_EQ(ZtUtils::Contains(offer, "It will cost you"), paid > 0);
        if (paid > 0) EXPECT_THAT(offer, HasSubstr(ZtUtils::MoneyFormat(paid)));
        // Clears what accepting has opened, so the next round reads its own offer.
        ModalManager::instance->DropAllModals();
    }
}

// Closeness stays between 0 and 100, and the message must give the change after that limit and not
// the amount the action was worth. At 97 an outing worth at least 10 is told as +3, and at 2 an
// argument worth at least 6 is told as -2.
TEST_F(PersonActions, TheClosenessThatIsToldIsWhatCame) {
    const auto person = AddFriend();
    const auto told = [&](int closeness, auto act) {
        person->closeness = closeness;
        act();
        return AcceptAll().at(0);
    };
    const auto give = [&] { Social().BuyGift({.name = "Thing", .type = "food", .generatedCost = 25}, *person); };
    const auto goOut = [&] { Social().HandleSocialSpendTimeResults(BOWLING, person, true); };
    // Makes the food gift a liked one for certain. The value false means that the player does not
    // know this taste yet.
    person->giftLikesMap = {{GiftType::Food, false}};
    person->giftDislikesMap = {{GiftType::Joke, false}};
    // The line break belongs to the check: without it, "+1" would also match "+10" or "+15".
    EXPECT_THAT(told(99, give), HasSubstr("Kofi's Closeness: +1\n"));
    EXPECT_THAT(told(97, goOut), HasSubstr("Kofi's Closeness: +3\n"));
    // At 100 nothing can be added, so the line about closeness is left out instead of showing +0.
    EXPECT_THAT(told(100, goOut), Not(HasSubstr("Closeness")));
    EXPECT_THAT(told(2, [&] { Social().HandlePersonArgue(person); }), HasSubstr("Kofi's Closeness: -2\n"));
}

TEST_F(PersonActions, ARequestIsTurnedDownInWholeSentences) {
    // Gender and name are fixed because the modal says "Your mother" and the diary "my mother
    // Ama". A drawn parent would change both sentences.
    Life().parent1->SetGender(Gender::female);
    Life().parent1->SetFirstName("Ama");
    Social().HandleSocialSpendTimeDeclined(BOWLING, *Life().parent1, true);
    EXPECT_THAT(AcceptAll(),
                ElementsAre(StartsWith("Broke: Your mother was disappointed that you couldn't afford to go "
                                       "bowling with them.")));
    EXPECT_THAT(LastInDiary(),
                StartsWith("I turned down my mother Ama's request to go bowling. I did not have enough money."));
}

// Both parents are dead, the siblings are gone and the one child is a newborn, so at first nobody
// is able to ask, even with that child's closeness at 100. A friend then qualifies at closeness 0,
// which shows that closeness is not a condition.
TEST_F(PersonActions, RequestsComeFromTheLivingWhoAreOldEnoughAndCostNoEnergy) {
    Life().parent1->isDead = Life().parent2->isDead = true;
    Life().siblings.clear();
    AddChild(0)->closeness = 100;
    const auto askForSure = [&] {
        // Forty years without a request are meant to make the roll certain. The counter must
        // return to 0 even when nobody was there to ask.
        Life().yearsWithoutNpcSpendTimeRequest = 40;
        Social().RollNPCSpendTime();
        EXPECT_EQ(Life().yearsWithoutNpcSpendTimeRequest, 0);
        return AcceptAll();
    };
    EXPECT_THAT(askForSure(), IsEmpty());
    AddFriend(30, 0);
    // Accepting gives two modals, the request and its outcome. Energy stays full afterwards, while
    // the same outing started by the player costs 5.
    EXPECT_THAT(askForSure(), ElementsAre(HasSubstr("Your friend Kofi would like to"), HasSubstr("decided to")));
    EXPECT_EQ(Life().currSocialEnergy, ENERGY);
}

// The kind of gift is matched without regard to case, so "JOKE" meets the dislike for jokes.
// Expensive is in neither map and gains less than the liked food. A kind that does not exist is no
// error and lands in the same range as the liked food.
TEST_F(PersonActions, AGiftIsJudgedByTaste) {
    const struct {
        const char* type;
        int least, most;
    } cases[] = {{"food", 60, 74}, {"JOKE", 25, 39}, {"Expensive", 55, 59}, {"no such kind", 60, 74}};
    for (const auto& [type, least, most] : cases) {
        // A new friend for each case keeps the earlier closeness and the limit of two gifts a year
        // out of the result.
        const auto person = AddFriend();
        person->giftLikesMap = {{GiftType::Food, false}, {GiftType::Practical, false}};
        person->giftDislikesMap = {{GiftType::Joke, false}};
        Social().BuyGift({.name = "Thing", .type = type, .generatedCost = 25}, *person);
        EXPECT_THAT(person->closeness, Within(least, most)) << type;
    }
    // Four gifts at 25 each: the disliked one is paid for like the others.
    EXPECT_EQ(Life().money, MONEY - 100);
}

TEST_F(PersonActions, TwoGiftsAYearAndNoneWithoutMoney) {
    const auto person = AddFriend();
    // One more than the player owns. The failed purchase must not use up one of the year's two
    // gifts, since two more are given below.
    Social().BuyGift({.name = "Racehorse", .generatedCost = MONEY + 1}, *person);
    EXPECT_THAT(AcceptAll(), ElementsAre(StartsWith("Broke")));
    for (int gift = 0; gift < 2; gift++) {
        PressFor(person, "Gift");
        player.Press("Gift Shop");
        PickRow<Gift>();
        AcceptAll();
    }
    // The third gift is declined as soon as the button is pressed, before a shop opens. Energy
    // shows two gifts at 10 each and nothing for the refusal.
    PressFor(person, "Gift");
    EXPECT_THAT(AcceptAll(), ElementsAre(StartsWith("Declined")));
    EXPECT_EQ(Life().currSocialEnergy, ENERGY - 20);
    // A birthday of the receiver opens the allowance again; the player's own year does not have to
    // pass.
    person->OnAdvance();
    EXPECT_TRUE(person->CanReceiveGift());

    Social().BuyGift({.name = "Ring", .generatedCost = 500}, *ForcePartner());
    // Two gifts from the shop and the ring make 3, so neither the unaffordable horse nor the
    // declined gift is counted. The value counts the partner's ring alone.
    EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::GIFT_COUNT), 3);
    EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::PARTNER_GIFT_VALUE), 500);
}

// Presents from 10'000 upwards are put to the player as a question before any money moves. Cancel
// must leave the money untouched, and Give takes the full price once.
TEST_F(PersonActions, APresentThatCostsAFortuneIsAskedAbout) {
    Life().socialMediaData->followers = 1e9;  // The dearest are for the famous.
    Life().money = 1e6;
    const auto person = AddFriend();
    // Opens the shop again and again until a dear present is in stock, and returns the gift it
    // picked. The exception reports a shop without one plainly, instead of letting the test fail
    // later on a null gift.
    const auto pickDearOne = [&] {
        for (int visit = 0; visit < 100; visit++) {
            PressFor(person, "Gift");
            player.Press("Gift Shop");
            for (int row = 0; row < std::ssize(OpenList().Data()); row++)
                if (OpenList().Data().at(row).As<Gift>()->generatedCost >= 10'000) return PickRow<Gift>(row);
            player.Press("Cancel");
        }
        throw std::runtime_error("The shop has nothing dear");
    };
    pickDearOne();
    player.Press("Cancel");
    EXPECT_EQ(Life().money, 1e6);
    const double price = pickDearOne()->generatedCost;
    player.Press("Give");
    EXPECT_EQ(Life().money, 1e6 - price);
}

TEST_F(PersonActions, AFriendWhoFeelsTheSameReplacesThePartner) {
    const auto former = ForcePartner();
    const auto person = AddFriend(30, 100);
    // Takes the luck out of the answer, so that the test is about what follows a yes.
    Social().confessAlwaysSucceeds = true;
    PressFor(person, "Confess");
    EXPECT_THAT(player.Reads(), HasSubstr("to Kofi? If it is returned, Ben will leave you"));
    player.Press("No");
    // Backing out of the question changes neither the partner nor the energy, so energy is charged
    // only after the confirmation.
    EXPECT_EQ(std::pair(Life().partner, Life().currSocialEnergy), std::pair(former, ENERGY));

    PressFor(person, "Confess");
    player.Press("Yes");
    EXPECT_THAT(AcceptAll(), ElementsAre(HasSubstr("Ben found out")));
    EXPECT_EQ(Life().partner->GetFirstName(), "Kofi");
    // The friend moves over to being the partner and must not stay behind in the list of friends
    // as a second copy.
    EXPECT_THAT(Life().friends, IsEmpty());
    EXPECT_EQ(Life().stats[Stat::happiness], 95);
}

TEST_F(PersonActions, LoveIsWorthTheSameToEverybody) {
    Social().confessAlwaysSucceeds = true;
    for (const Gender gender : {Gender::male, Gender::female}) {
        const auto person = AddFriend(30, 100);
        person->SetGender(gender);
        // Without this the second confession would also end the first relationship, and happiness
        // would no longer show the gain alone. Starting from 20 leaves room for the full 60
        // points.
        Life().partner = nullptr;
        Life().stats[Stat::happiness] = 20;
        Social().HandlePersonConfess(person);
        AcceptAll();
        EXPECT_EQ(Life().stats[Stat::happiness], 80);
    }
}

// Success is not forced here. New friends are asked, up to 100 of them, until one refuses and is
// marked as friend-zoned. Confessing to that same friend again must open no modal and leave just a
// line in the diary.
TEST_F(PersonActions, WhoSaidNoIsNotAskedAgain) {
    std::shared_ptr<Friend> person;
    // The pointer is null before the first round, so it is tested before the flag is read.
    for (int tries = 0; tries < 100 && !(person && person->isFriendzoned); tries++) {
        Social().HandlePersonConfess(person = AddFriend(30, 100));
        AcceptAll();
    }
    Social().HandlePersonConfess(person);
    EXPECT_THAT(AcceptAll(), IsEmpty());
    EXPECT_THAT(LastInDiary(), HasSubstr("friend zone"));
}

TEST_F(PersonActions, QuarrelsCostCloseness) {
    const auto person = AddFriend(30, 100);
    PressFor(person, "Argue");
    AcceptAll();
    // An argument costs 6 to 15 points of closeness.
    EXPECT_THAT(person->closeness, Within(85, 94));
    EXPECT_THAT(LastInDiary(), AllOf(StartsWith("I got into an argument with Kofi"), HasSubstr("He called me a")));

    // Back to the full 100, so the loss from the fight can be told apart from that of the
    // argument.
    person->closeness = 100;
    PressFor(person, "Fight");
    EXPECT_THAT(player.Reads(), HasSubstr("40% risk of arrest: 1 to 3 years. Can cost 20 happiness"));
    EXPECT_EQ(player.Shows("btn1"), "[Fight] up to -40 closeness");
    player.Press("Never Mind");
    // The 5 missing points of energy come from the argument. Opening the fight and declining it
    // costs nothing.
    EXPECT_EQ(std::pair(person->closeness, Life().currSocialEnergy), std::pair(100, ENERGY - 5));

    PressFor(person, "Fight");
    EXPECT_THAT(AcceptAll().at(1), AllOf(StartsWith("Assault"), ContainsRegex("Kofi's [A-Z][a-z]+ Condition: -")));
    // A loss of 21 to 40, which agrees with the "up to -40" on the button.
    EXPECT_THAT(person->closeness, Within(60, 79));
    EXPECT_EQ(Life().stats[Stat::karma], -5);

    // At 5 the same button leads to a shouting match, and no assault follows.
    Life().age = 5;
    PressFor(Life().parent1, "Fight");
    EXPECT_THAT(AcceptAll(), ElementsAre(StartsWith("Fight"), StartsWith("Shouting Match")));
}

// Compares the health of the body parts before and after each fight with what the story says. The
// 40 fights wear the body down, so the case in which no health is lost comes up too, and then the
// story must not speak of a condition.
TEST_F(PersonActions, AFightTellsOfTheDamageThatIsDone) {
    for (const int age : {30, 60}) {
        const auto person = AddFriend(age);
        // Copies the health values out, since the body itself changes during the fight.
        const auto conditions = [&] {
            std::map<BodyPartType, int> all;
            for (const auto& [type, part] : person->GetBodyData().GetBodyPartMap()) all[type] = part.health;
            return all;
        };
        // Until there is nothing left to take.
        for (int fight = 0; fight < 40; fight++) {
            const auto before = conditions();
            Social().HandlePersonAssault(person);
            Answer("Fight");
            const std::string story = player.Reads();
            std::string told;
            // The difference is negative after damage: a part that falls from 50 to 38 must be
            // told with "Condition: -12".
            for (const auto& [type, health] : conditions())
                if (health != before.at(type))
                    told = fmt::format("{} Condition: {}", BodyDataUtils::bodyPartStaticDataDict.at(type).name,
                                       health - before.at(type));
            if (told.empty()) EXPECT_THAT(story, Not(HasSubstr("Condition")));
            else EXPECT_THAT(story, HasSubstr(told));
            ModalManager::instance->DropAllModals();
        }
    }
}

// Each person who is cut has a namesake who stays: the parents share a first name, both friends
// are called Kofi and both siblings Yaw. Removal therefore has to go by id and not by name or
// position.
TEST_F(PersonActions, CuttingTiesRemovesThatPersonAndNoNamesake) {
    const auto kept = Life().parent1, cut = Life().parent2;
    cut->SetFirstName(kept->GetFirstName());
    const auto keptFriend = AddFriend();
    // The page lists siblings in another order than the life keeps them.
    auto& siblings = Life().siblings;
    siblings.clear();
    for (const int age : {25, 20}) siblings.emplace_back(Sibling::Create(Gender::male, age, true))->SetFirstName("Yaw");
    // The vector is filled before the first cut and owns its people, so they outlive their removal
    // and siblings[1] still means the one aged 20.
    for (const auto& person : std::vector<std::shared_ptr<Person>>{cut, AddFriend(), siblings[1]}) {
        PressFor(person, "Cut Ties");
        AcceptAll();
    }
    EXPECT_FALSE(Life().residenceData->IsInHouseHold(cut->id));

    // What follows is read from the save, so the removals must have been stored as well. Ageing
    // three years at the end shows that life goes on with one parent missing.
    player.Restart();
    EXPECT_EQ(Life().parent1->id, kept->id);
    EXPECT_EQ(Life().parent2, nullptr);
    ASSERT_EQ(Life().friends.size(), 1);
    EXPECT_EQ(Life().friends[0]->id, keptFriend->id);
    EXPECT_THAT(Life().siblings, ElementsAre(Pointee(Field(&Person::age, 25))));
    player.Age(3);
}

// Desecrating a grave lowers karma by 2 or 3 whatever the closeness was, but the feeling about it
// turns at 20: with closeness 20 it costs 2 happiness, with 19 it brings 1. Leaving changes
// nothing.
TEST_F(PersonActions, AGraveCanBeHonoredOrNot) {
    const struct {
        const char* choice;
        int closeness, happiness, leastKarma, mostKarma;
    } cases[] = {{"Pay Respects", 50, 1, 1, 2},
                 {"Desecrate", 20, -2, -3, -2},
                 {"Desecrate", 19, 1, -3, -2},
                 {"Leave", 50, 0, 0, 0}};
    for (const auto& [choice, closeness, happiness, leastKarma, mostKarma] : cases) {
        const auto person = AddFriend(30, closeness);
        person->isDead = true;
        // Set anew for each case, because all of them share one player and the changes would add
        // up.
        Life().stats[Stat::happiness] = 50;
        Life().stats[Stat::karma] = 0;
        PressFor(person, "Visit Grave");
        player.Press(choice);
        AcceptAll();
        EXPECT_EQ(Life().stats[Stat::happiness], 50 + happiness) << choice;
        EXPECT_THAT(Life().stats[Stat::karma], Within(leastKarma, mostKarma)) << choice;
    }
    // Below 18 the choice to desecrate is not shown.
    SetAge(17);
    PressFor(Life().friends[0], "Visit Grave");
    EXPECT_THAT(player.Reads(), Not(HasSubstr("Desecrate")));
}

// Three refills in one year cost 5, 10 and 15 life points, which takes 100 down to 95, 85 and 70.
// A fourth is refused. After a birthday the price is back at 5, so 70 becomes 65.
TEST_F(PersonActions, RefillsGetDearerUntilTheNextYear) {
    const auto refill = [&] {
        Life().currSocialEnergy = 0;
        Social().BuySocialEnergyRefill();
        return AcceptAll().back();
    };
    // One point short of the first price.
    Account().lifePoints = 4;
    Life().currSocialEnergy = 0;
    Social().BuySocialEnergyRefill();
    EXPECT_THAT(player.Reads(), HasSubstr("Insufficient LP"));
    player.Press("Close");
    EXPECT_EQ(Life().currSocialEnergy, 0);

    Account().lifePoints = 100;
    for (const int left : {95, 85, 70}) {
        EXPECT_THAT(refill(), StartsWith("Topped Up"));
        EXPECT_EQ(Account().lifePoints, left);
        EXPECT_EQ(Life().currSocialEnergy, ENERGY);
    }
    // Refills of focus have a counter of their own, which these purchases must leave alone.
    EXPECT_EQ(Account().yearlyFocusRefills, 0);
    // The yearly limit has to survive a reload, or restarting would bring cheap refills back.
    player.Restart();
    EXPECT_THAT(refill(), StartsWith("Yearly Limit Reached"));
    player.Age();
    refill();
    EXPECT_EQ(Account().lifePoints, 65);
}

// Follows one event from an empty start through too many guests to a party that can be paid for.
// Three guests at 10 would cost 30, which the maximum cuts to 25, still more than the 20
// available. Without one of them the cost is 20, which is just enough.
TEST_F(PersonActions, GuestsAreConfirmedOnlyWithEnoughCompanyAndEnergy) {
    const SocialEventModal::People people = {AddFriend(), AddFriend(), AddFriend()};
    SocialEventModal::People guests;
    // Starts at a value that no option has, so it shows whether onConfirm ran. The guests are
    // copied out as well, to be checked after the modal is done.
    int choice = -1;
    Life().currSocialEnergy = 20;
    const auto modal =
        CreateSocialEventModal({.inviteList = people,
                                .onConfirm = [&](auto& invited, int index) { guests = invited, choice = index; },
                                .dropdownOptions = {{"Small"}, {"Grand"}},
                                .alreadyInvited = {people[2]},
                                .allowSolo = false,
                                .showSocialEnergy = true,
                                .socialCostPerPerson = 10,
                                .maxSocialEnergyUsage = 25});
    engine::Settle();
    // Solo events are not allowed, and the one person who is already invited does not unlock the
    // button.
    EXPECT_FALSE(modal->confirmBtn.IsInteractable());

    player.Press("Invite");
    player.Press("selectAllBtn");
    player.Press("confirmBtn");
    EXPECT_EQ(modal->GetSocialEnergyCost(), 25);
    EXPECT_TRUE(modal->notEnoughSocialEnergy.IsActive());
    EXPECT_FALSE(modal->confirmBtn.IsInteractable());

    player.Press("Invite");
    // Everybody is still selected when the list opens again, so picking a row takes that person
    // off.
    const auto dropped = PickRow<Person>();
    // This press closes the guest list. The one after the dropdown confirms the event itself.
    player.Press("confirmBtn");
    player.Choose("dropdown", "Grand");
    player.Press("confirmBtn");
    EXPECT_THAT(guests, AllOf(SizeIs(2), Not(Contains(dropped))));
    // The index counts from 0, so "Grand" is 1.
    EXPECT_EQ(choice, 1);
}

TEST_F(PersonActions, ThePlayersCardExplainsAStatus) {
    // Being homeless is what gives the player the status that the card has to explain.
    Life().residenceData->residenceType = ResidenceType::HOMELESS;
    player.Press("minPanelBtn");
    player.Press("viewStatusesBtn");
    EXPECT_THAT(player.Reads(), HasSubstr("No Dating App"));
}

}  // namespace
