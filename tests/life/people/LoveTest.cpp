// From the first card to the wedding, the children and the parting.
#include "engine/Preferences.h"
#include "life/activities/work/Job.h"
#include "life/assets/houses/House.h"
#include "life/people/FamilyTest.h"
#include "life/people/children/ChildTab.h"
#include "life/people/love/FindLoveScript.h"
#include "life/people/pets/Pet.h"
#include "progression/achievements/AchievementManager.h"
#include "ui/modal/SingleInputModal.h"
#include "util/ZtUtils/Constants.h"

namespace {

// These tests play a love life through the social manager, from dealt cards over wedding and birth
// to parting, and check what it leaves in the player's life, the dialogs and the diary. A test
// sets stats or people directly, calls a social method, then works off the dialogs with Answer or
// AcceptAll, whose returned texts it often compares. Dialogs queue up, so those of one step must
// be answered or dropped before the next is judged. The fixture makes every match and every wish
// for sex succeed; tests about chance switch that off. Some restart or kill the player to see that
// the state outlives it.
struct Love : FamilyTest {
    Love() {
        SetAge(28);
        social.alwaysMatch = social.alwaysSex = true;
    }

    // Looks the stack up anew on each call and gives null once it is closed. Callers that go
    // straight through the pointer therefore need an open stack.
    static std::shared_ptr<FindLoveScript> Cards() { return ModalManager::instance->Find<FindLoveScript>(); }

    // Until the naming dialog is in front.
    void Conceive(const std::shared_ptr<Partner>& lover) {
        social.GiveBirthChild(false, lover);
        engine::Settle();
    }
};

TEST_F(Love, WhoIsOnTheCardIsWhoBecomesThePartner) {
    social.FindLove();
    Answer("Nope");
    // Opened anew, the old stack must be gone without a trace.
    social.FindLove();
    // Copied before the answer, since liking takes the card away. The text joins first name and
    // age, as in "Ben, 28", which is how the partner is put together again below.
    const std::string onCard = Cards()->topCard.socialName.Get();
    Answer("Like");
    Answer("Date");

    ASSERT_TRUE(Life().partner);
    EXPECT_EQ(onCard, Life().partner->GetFirstName() + ", " + std::to_string(Life().partner->age));
    EXPECT_FALSE(Cards());
    player.Restart();
    EXPECT_TRUE(Life().HasPartner());
}

TEST_F(Love, ACardFliesWhenItIsDraggedFarEnough) {
    social.FindLove();
    engine::Settle();
    engine::Window& window = player.Window();
    window.Draw();
    // Tells whether the candidate on top changed. The window has to settle after the drag, or the
    // card would still be on its way when it is compared.
    const auto isGoneAfter = [&](double distance) {
        const auto before = Cards()->GetPartner();
        // The pull starts at x 225, so a distance of -200 ends at 25 and one of 200 at 425.
        window.Drag({225, 400}, {225 + distance, 400});
        window.Settle();
        return Cards()->GetPartner() != before;
    };
    // The order matters: 60 is too short and leaves the card, the pull to the left only uncovers
    // the next one, and the pull to the right comes last because it puts the match dialog in front
    // of the stack.
    EXPECT_FALSE(isGoneAfter(60));
    EXPECT_TRUE(isGoneAfter(-200));
    EXPECT_EQ(ModalManager::instance->Front(), Cards());
    EXPECT_TRUE(isGoneAfter(200));
    EXPECT_THAT(player.Reads(), HasSubstr("It's a Match!"));
}

TEST_F(Love, AnArrowKeyThatIsHeldDownAnswersOneCard) {
    social.FindLove();
    engine::Settle();
    player.Window().Draw();
    // The key repeats once for each card in the stack, so if repeats counted as answers the stack
    // would be empty. The count may drop by one only.
    player.Window().PressKey("Left", SocialManager::maxPartners);
    player.Window().Settle();
    EXPECT_EQ(Cards()->countText.Get(), std::to_string(SocialManager::maxPartners - 1) + " singles nearby");
}

TEST_F(Love, TheLongestCardKeepsToItselfInTheSmallestWindows) {
    social.FindLove();
    SocialCard& card = Cards()->topCard;
    // Long texts stand in for the dealt ones, so that the layout is tested at its worst and
    // doesn't depend on who was dealt.
    card.socialName = "Wilhelmina, 34";
    card.description = "I have been camping. I have had a tooth out. I'd do the tooth again.";
    card.education = "Completed High School Diploma";
    engine::Window& window = player.Window();
    // One window is narrow and the other is low, so both directions run short of space in turn.
    for (const auto& [width, height] : {std::pair{360, 420}, {480, 300}}) {
        window.Resize(width, height);
        window.Settle();
        const auto title = window.PlaceOf(Cards()->titleText), name = window.PlaceOf(card.socialName);
        // A text that isn't placed in the window has no position, and reading its y below would be
        // invalid, hence the assertion.
        ASSERT_TRUE(title && name);
        EXPECT_GT(name->y, title->y + 30) << width;
    }
}

TEST_F(Love, TheStackRunsOut) {
    social.FindLove();
    // Exactly as many refusals as there are cards. The last one must leave the stack open, but
    // with both buttons disabled, as nobody is left to judge.
    for (int card = 0; card < SocialManager::maxPartners; card++) Answer("Nope");
    EXPECT_THAT(player.Reads(), HasSubstr("No matches"));
    EXPECT_FALSE(Cards()->likeButton.IsInteractable());
    EXPECT_FALSE(Cards()->dislikeButton.IsInteractable());
}

TEST_F(Love, OtherFeelingsDealOtherCards) {
    Life().genderPref = int(Gender::female);
    social.FindLove();
    const auto first = Cards()->GetPartner();
    Answer("Feelings");
    Answer("Change");
    // Confirming without choosing anything else must not deal again: it is the very same candidate
    // object, not just a similar one.
    EXPECT_EQ(Cards()->GetPartner(), first);

    Answer("Feelings");
    player.Choose("dropdown", "Male");
    Answer("Change");
    EXPECT_TRUE(Cards()->GetPartner()->IsMale());
    EXPECT_EQ(LastInDiary(), "I'm now interested in males.");
    Restart();
    EXPECT_EQ(Life().genderPref, int(Gender::male));
}

TEST_F(Love, WhoeverWorksBringsAYearsPay) {
    for (const auto& candidate : social.GeneratePartnerList()) EXPECT_EQ(candidate->netWorth, candidate->job->salary);
}

TEST_F(Love, LooksDecideAMatch) {
    social.alwaysMatch = false;
    const auto other = Lover(28);
    // Equal looks match in 4 of 10 cases. With 2000 draws the tolerance of 0.05 allows 700 to 900
    // matches, over four standard deviations each way. At 25 against 75 and 100 against 25 the
    // outcome is certain, so not one draw may differ.
    for (const auto& [mine, theirs, share] : {std::tuple{50, 50, 0.4}, {25, 75, 0}, {100, 25, 1}}) {
        Life().stats[Stat::appearance] = mine;
        other->stats[Stat::appearance] = theirs;
        int matches = 0;
        for (int i = 0; i < 2000; i++) matches += social.CheckIfMatch(*other);
        EXPECT_NEAR(matches / 2000.0, share, share == 0.4 ? 0.05 : 0) << mine << " and " << theirs;
    }
}

TEST_F(Love, AStrangerWhoMaySayNoSaysWhatThatCosts) {
    social.alwaysEncounterLove = true;
    for (const bool alwaysMatches : {false, true}) {
        social.alwaysMatch = alwaysMatches;
        int refusals = 0;
        for (int tries = 0; tries < 40; tries++) {
            Life().partner = nullptr;
            // Reset on each try, as the last answer moved happiness. From 50, a yes gives 60 and a
            // refusal 40, so neither end of the scale gets in the way.
            Life().stats[Stat::appearance] = Life().stats[Stat::happiness] = 50;
            social.GenerateLoveEncounter();
            engine::Settle();
            // Two booleans that must differ: the warning is shown just when a refusal is possible.
            EXPECT_NE(ZtUtils::Contains(player.Describe(), "Can cost 10 happiness"), alwaysMatches);
            Answer("Date");
            AcceptAll();
            refusals += !Life().partner;
            EXPECT_EQ(Life().stats[Stat::happiness], Life().partner ? 60 : 40);
        }
        // With chance at work, 40 tries must bring at least one refusal; with a forced match they
        // must bring none.
        EXPECT_EQ(refusals == 0, alwaysMatches);
    }
    // The forced match is still on from the last round, so the hookup can't be refused. A count of
    // exactly 1 also shows that the dates before it weren't counted as hookups.
    Life().partner = nullptr;
    social.GenerateLoveEncounter();
    Answer("Hookup");
    EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::HOOKUP), 1);
}

TEST_F(Love, ASatisfiedPartnerIsInTheMood) {
    social.alwaysSex = false;
    // With charisma and both appearances at zero, satisfaction is all that differs between the
    // rounds: 0 is refused and 20 is enough.
    Life().stats[Stat::charisma] = Life().stats[Stat::appearance] = 0;
    const auto partner = Lover(28);
    social.SetPartner(partner);
    for (const int satisfaction : {0, 20}) {
        partner->satisfaction = satisfaction;
        partner->stats[Stat::appearance] = 0;
        social.Sex();
        EXPECT_EQ(testing::Value(AcceptAll(), Contains(HasSubstr("not in the mood"))), satisfaction == 0);
    }
}

TEST_F(Love, EveryJoyOfAFamilyIsFelt) {
    Life().money = 1e6;
    Life().stats[Stat::charisma] = 100;
    const auto parent = Life().parent1;
    // The entries run from top to bottom and lean on each other: the engagement needs the new
    // love, the wedding and the baby need that partner, and the game needs the pet adopted just
    // before. Both bounds are inclusive.
    const struct {
        const char* joy;
        int least, most;
        std::function<void()> have;
    } JOYS[] = {
        {"a new love", 15, 19, [&] { social.DateCandidate(Lover(28)); }},
        {"an engagement", 10, 10, [&] { Life().partner->satisfaction = 100, social.Propose(); }},
        {"a wedding", 50, 50, [&] { social.HoldWedding({}, 0, 0); }},
        {"a baby", 10, 19, [&] { social.GiveBirthChild(false, Life().partner); }},
        {"an adoption", 5, 9, [&] { social.AdoptChild(); }},
        {"a pet", 1, 9, [&] { social.AdoptPet(); }},
        {"a game with it", 3, 10, [&] { social.PlayPet(Life().pets.at(0)->id); }},
        {"a present", 1, 4, [&] { social.BuyGift({.name = "Ring", .generatedCost = 5}, *parent); }},
        {"a friend's wedding", 3, 19, [&] { social.NPCWedding(AddFriend(30, 80)); }},
        {"a friend's graduation", 1, 9, [&] { social.CheckIfInvitedToGraduation(AddFriend(18, 80)); }},
    };
    for (const auto& [joy, least, most, have] : JOYS) {
        // Starts each joy from the same level, low enough that even the 50 of a wedding ends at 80
        // and isn't cut off.
        Life().stats[Stat::happiness] = 30;
        have();
        AcceptAll();
        EXPECT_THAT(Life().stats[Stat::happiness] - 30, testing::AllOf(testing::Ge(least), testing::Le(most))) << joy;
    }
}

TEST_F(Love, AYearBringsAStrangerOnlyToTheSingleAndFreeWhoWantOne) {
    EventsManager::instance->disableGeneralEvents = false;
    social.alwaysEncounterLove = social.disableRelationshipDeaths = true;
    // The ages 15 and 49 are the outermost that still meet somebody, 14 and 50 the first that
    // don't. After them each row has one obstacle: a partner, jail, the preference switched off,
    // and a dead partner who is still mourned. Only the last row sets mourns.
    const struct {
        int age;
        bool hasPartner, isJailed, isWanted, meets, mourns = false;
    } cases[] = {{14, false, false, true, false},  {15, false, false, true, true},      {49, false, false, true, true},
                 {50, false, false, true, false},  {30, true, false, true, false},      {30, false, true, true, false},
                 {30, false, false, false, false}, {30, true, false, true, false, true}};
    for (const auto& [age, hasPartner, isJailed, isWanted, meets, mourns] : cases) {
        SetAge(age);
        // Passing null clears the partner of the row before, who would otherwise keep the next
        // stranger away.
        social.SetPartner(hasPartner ? Lover(age) : nullptr);
        if (mourns) Life().partner->isDead = true;
        Life().isJailed = isJailed;
        engine::Preferences::SetInt(ZtUtils::PREF_LOVE_ENCOUNTER, isWanted);
        social.Advance();
        EXPECT_EQ(testing::Value(AcceptAll(), Contains(StartsWith("Passion"))), meets) << age;
    }
}

TEST_F(Love, AReplacedPartnerMovesOut) {
    const auto first = Lover(28, "Ben"), second = Lover(28, "Carl");
    social.SetPartner(first);
    social.HoldWedding({}, 0, 0);
    // The wedding brought the first partner into the home. Without this check the later one, that
    // he is gone, would prove nothing.
    ASSERT_TRUE(LivesAtHome(*first));
    // Clears the wedding's dialogs, so that the "Yes" below goes to the question about the new
    // partner.
    AcceptAll();

    // Sets the stat and remembers it in one go. As it starts at 0, the test also relies on karma
    // being able to go negative.
    const int karma = Life().stats[Stat::karma] = 0;
    Life().yearsWithPartner = 5;
    social.DateCandidate(second);
    Answer("Yes");
    EXPECT_EQ(std::pair(Life().partner, Life().yearsWithPartner), std::pair(second, 0));
    EXPECT_FALSE(LivesAtHome(*first));
    EXPECT_LT(Life().stats[Stat::karma], karma);
    EXPECT_THAT(Diary(), HasSubstr("Ben found out about my relationship and broke up with me"));
    EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::BREAKUP), 1);
}

TEST_F(Love, WhoMournsMayMoveOn) {
    const auto late = Lover(28), next = Lover(28, "Carl");
    for (const char* answer : {"Mourn", "Date"}) {
        social.SetPartner(late);
        // Dies only after becoming the partner, and is revived at the end of the round, as both
        // rounds share the same object.
        late->isDead = true;
        social.DateCandidate(next);
        Answer(answer);
        // The comparison goes through std::string because two plain character pointers would be
        // compared by address.
        EXPECT_EQ(Life().partner, answer == std::string("Date") ? next : late);
        late->isDead = false;
    }
}

TEST_F(Love, AHookupThatComesOutEndsTheRelationship) {
    social.SetPartner(Lover(28));
    // Whether the hookup comes out is left to chance, so it is repeated until the partner has
    // gone.
    for (Patience patience; Life().partner; patience.Wane()) {
        social.HookUpWith(Lover(28, "Carl"));
        Answer("Yes");
        ModalManager::instance->DropAllModals();
    }
    EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::BREAKUP), 1);
    EXPECT_GT(AchievementManager::GetProgress(AchievementUtils::HOOKUP), 0);
}

TEST_F(Love, AProposalNeedsEightySatisfaction) {
    Life().stats[Stat::charisma] = 100;
    social.SetPartner(Lover(28));
    Partner& partner = *Life().partner;
    for (int tries = 0; tries < 30; tries++) {
        // Set again on every try because each refusal costs 10: 79 becomes 69. Even full charisma
        // doesn't help one point below the limit.
        partner.satisfaction = 79;
        social.Propose();
        ASSERT_FALSE(partner.isEngaged);
        ASSERT_EQ(partner.satisfaction, 69);
    }
    partner.satisfaction = 100;
    // Swaps in homelessness and keeps the old type for putting back, so that the home is the only
    // thing between the refusal and the yes that follows.
    const auto type = std::exchange(Life().residenceData->residenceType, ResidenceType::HOMELESS);
    social.Propose();
    EXPECT_FALSE(partner.isEngaged) << "Nobody marries somebody without a home.";
    Life().residenceData->residenceType = type;
    social.Propose();
    EXPECT_TRUE(partner.isEngaged);
    player.Restart();
    EXPECT_EQ(Life().partner->GetRelationToPlayer(), "fiancé");
}

TEST_F(Love, AWeddingIsPaidOnceAndBringsItsGuestsCloser) {
    social.SetPartner(Lover(28));
    const auto guest = AddFriend(28, 70), absent = AddFriend(28, 70);
    // One short of the price. A wedding that can't be paid must leave the marriage and the guest's
    // closeness untouched.
    Life().money = 999;
    social.HoldWedding({guest}, 0, 1000);
    EXPECT_THAT(AcceptAll(), ElementsAre(StartsWith("Broke!")));
    EXPECT_FALSE(Life().partner->isMarried);
    EXPECT_EQ(guest->closeness, 70);

    Life().money = 2000;
    // The second call must do nothing: 2000 less one payment of 1000 leaves 1000, where a second
    // payment would leave 0.
    for (int twice = 0; twice < 2; twice++) social.HoldWedding({guest}, 0, 1000);
    EXPECT_EQ(Life().money, 1000);
    EXPECT_EQ(Life().partner->GetRelationToPlayer(), "husband");
    EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::WEDDING), 1);
    EXPECT_GE(guest->closeness, 75);
    EXPECT_EQ(absent->closeness, 70);
}

TEST_F(Love, OnlyWhoHadAChoiceDecidesToInviteNobody) {
    const auto guest = AddFriend(28, 100);
    // With the parents dead, the friend is the only one who could be invited, so whether he lives
    // decides the wording.
    Life().parent1->isDead = Life().parent2->isDead = true;
    for (const bool isAlive : {true, false}) {
        guest->isDead = !isAlive;
        // A new partner for each round, since a wedding with somebody already married has no
        // effect.
        social.SetPartner(Lover(28));
        social.HoldWedding({}, 0, 0);
        EXPECT_THAT(AcceptAll(),
                    Contains(HasSubstr(isAlive ? "decided not to invite anyone" : "had nobody to invite")));
    }
}

TEST_F(Love, TheWeddingCostsWhatItsDialogSays) {
    social.SetPartner(Lover(28));
    Life().money = 1e6;
    social.Wedding();
    engine::Settle();
    player.Choose("dropdown", "1");
    // Read before confirming, while the dialog is still in front.
    std::string price = ui::PlainText(player.Front().Find<ui::Choice>("dropdown")->GetText());
    EXPECT_THAT(price, StartsWith("Standard - "));
    // Keeps only the digits, so that "Standard - $5,000" would become 5000. This works as long as
    // the option's name has no digit of its own.
    std::erase_if(price, [](char letter) { return !std::isdigit(letter); });
    Answer("Confirm");
    EXPECT_EQ(Life().money, 1e6 - std::stoi(price));
}

TEST_F(Love, ABabyIsThereBeforeItHasItsName) {
    social.SetPartner(Lover(28));
    Conceive(Life().partner);
    const std::string proposed = player.Front().Find<ui::Input>("inputField")->Get();
    // The player is killed with the naming dialog unanswered. The child must be stored already,
    // under the name the dialog proposed.
    player.Kill();
    ASSERT_EQ(Life().children.size(), 1);
    EXPECT_EQ(Life().children[0]->GetFirstName(), proposed);
    EXPECT_TRUE(LivesAtHome(*Life().children[0]) && LivesAtHome(*Life().partner));
}

TEST_F(Love, ABabyIsNamedByItsParents) {
    social.SetPartner(Lover(28));
    Conceive(Life().partner);
    // Spaces alone don't count as a name. The dialog has to stay open after the complaint, because
    // the next lines type into it again.
    player.Type("inputField", "  ");
    Answer("confirmBtn");
    EXPECT_THAT(player.Reads(), HasSubstr("Every baby needs a name."));

    // Angle brackets and percent signs must not reach the name, where they could pass for markup
    // or a placeholder in later texts.
    player.Type("inputField", "<b>%drug%");
    Answer("confirmBtn");
    ASSERT_EQ(Life().children.size(), 1);
    const Child& baby = *Life().children[0];
    EXPECT_EQ(baby.GetFirstName().find_first_of("<>%"), std::string::npos);
    EXPECT_EQ(baby.GetSurname(), "Obi");
    EXPECT_EQ(baby.country, "Ghana");
    EXPECT_GT(baby.cost, 0);
    EXPECT_TRUE(LivesAtHome(baby) && LivesAtHome(*Life().partner));
    player.Restart();
    EXPECT_EQ(Life().children.size(), 1);
}

TEST_F(Love, ABabyIsNamedBeforeItNeedsARoomAndGetsTheLastOne) {
    social.SetPartner(Lover(28));
    // With one bedroom the baby takes it; with none the parents are warned of an adoption. The
    // partner stays outside both times.
    for (const int bedrooms : {1, 0}) {
        Life().residenceData->GetHouse()->bedroom = bedrooms;
        Conceive(Life().partner);
        player.Type("inputField", "Kwasi");
        Answer("confirmBtn");
        const auto news = AcceptAll();
        // The name has to be the first news, since the warning about the room already uses it.
        EXPECT_THAT(news.at(0), HasSubstr("decided to name the baby Kwasi"));
        EXPECT_EQ(testing::Value(news, Contains(HasSubstr("or Kwasi will be adopted"))), bedrooms == 0);
        EXPECT_EQ(LivesAtHome(*Life().children.back()), bedrooms == 1);
        EXPECT_FALSE(LivesAtHome(*Life().partner));
        // Empties the family, so that the next round's room and last child aren't mixed up with
        // this one's.
        Life().children.clear();
    }
}

TEST_F(Love, NoBabyIsOfferedANameOfTheLivingFamily) {
    std::set<std::string> names;
    for (int births = 0; births < 15; births++) {
        const auto baby = Child::Create(Gender::female, Parent::From(*Lover(28)), true, 0);
        // The insertion fails for a name that was already given. Each baby joins the family right
        // after, so the next one has to avoid its name too.
        EXPECT_TRUE(names.insert(baby->GetFirstName()).second) << baby->GetFirstName();
        Life().children.push_back(baby);
    }
}

TEST_F(Love, AStrangerWhoIsTheOtherParentDoesNotMoveIn) {
    const auto stranger = Lover(28);
    Conceive(stranger);
    Answer("confirmBtn");
    EXPECT_EQ(Life().children.at(0)->realParent->id, stranger->id);
    EXPECT_FALSE(LivesAtHome(*stranger));
    EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::CHILDREN), 1);
}

TEST_F(Love, WhoCanHaveAChild) {
    // The first row sits just inside all limits: both aged 64, with 19 children. Each later row
    // breaks one of them: own age, the other's age, the other's gender, and the number of
    // children.
    const struct {
        int age, otherAge;
        Gender gender;
        size_t children;
        bool can;
    } cases[] = {{64, 64, Gender::male, 19, true},
                 {65, 30, Gender::male, 0, false},
                 {30, 65, Gender::male, 0, false},
                 {30, 30, Gender::female, 0, false},
                 {30, 30, Gender::male, 20, false}};
    const auto child = AddChild(3);
    for (const auto& [age, otherAge, gender, children, can] : cases) {
        SetAge(age);
        // Fills the list with the same child many times over, as only the count matters here.
        Life().children.assign(children, child);
        bool isExpecting = false;
        // Without protection a night brings a baby in 95 of 100 cases, so five nights without one
        // would happen about 3 times in ten million.
        for (int night = 0; night < 5; night++) {
            social.Sex(Lover(otherAge, "Lou", gender));
            // A female lover brings no question about protection, so there is nothing to answer.
            if (gender == Gender::male) Answer("No");
            // The naming dialog serves as the sign of a birth.
            isExpecting |= ModalManager::instance->Find<SingleInputModal>() != nullptr;
            ModalManager::instance->DropAllModals();
        }
        EXPECT_EQ(isExpecting, can) << age << ", " << otherAge << ", " << children << " children";
    }

    SetAge(70);
    for (int night = 0; night < 100; night++) {
        social.Sex(Lover(30));
        Answer("Yes");
        ModalManager::instance->DropAllModals();
    }
    EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::PROTECTION), 0) << "Nothing could come of it.";

    SetAge(30);
    int babies = 0;
    for (int night = 0; night < 100; night++) {
        // Cleared each night, so that the size is this night's result and the limit of 20 children
        // is never reached.
        Life().children.clear();
        social.Sex(Lover(30));
        Answer("Yes");
        ModalManager::instance->DropAllModals();
        babies += int(Life().children.size());
    }
    // About 5 are expected, so 25 leaves ample room for bad luck while still catching protection
    // that hardly works.
    EXPECT_LE(babies, 25) << "Protection fails in 5 of 100 nights.";
    // The progress is 1 after any number of failures and 0 without one. Even 100 nights pass
    // without a baby about once in 170 runs, so both outcomes are allowed for.
    EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::PROTECTION), babies > 0);
}

TEST_F(Love, TheQuestionOfProtectionSaysWhatABabyCosts) {
    // The price is expected from the word "Baby" up to the answers, including the line about a
    // full home. At 65 no child is possible, so price and chances must all be missing.
    const struct {
        int age, bedrooms;
        const char *price, *chance, *otherChance;
    } cases[] = {{28, 9, "Baby: $3,000 to $8,000/yr", "Baby: 5%", "Baby: 95%"},
                 {28, 0, "Baby: $3,000 to $8,000/yr\nHome full", "Baby: 5%", "Baby: 95%"},
                 {65, 0, "", "", ""}};
    for (const auto& [age, bedrooms, price, chance, otherChance] : cases) {
        SetAge(age);
        Life().residenceData->GetHouse()->bedroom = bedrooms;
        social.Sex(Lover(28));
        engine::Settle();
        const std::string question = player.Reads();
        const size_t baby = question.find("Baby");
        // Cuts out the text from "Baby" to just before the "Yes" button, or takes an empty text if
        // babies aren't mentioned.
        EXPECT_EQ(baby == std::string::npos ? "" : question.substr(baby, question.find("\nYes") - baby), price);
        const auto extra = [&](const char* answer) {
            return dynamic_cast<ui::Button&>(*player.Look(answer)).GetExtraText();
        };
        EXPECT_EQ(extra("Yes"), chance);
        EXPECT_EQ(extra("No"), otherChance);
        player.Press("Yes");
        ModalManager::instance->DropAllModals();
    }
}

TEST_F(Love, WhoTriesForABabyIsNotAskedAboutProtection) {
    social.SetPartner(Lover(28));
    ChildTab tab;
    // Stops at the first child, so that exactly one is there at the end. Several nights are
    // allowed because a single one may bring none.
    for (int night = 0; night < 5 && Life().children.empty(); night++) {
        tab.sexBtn.Click();
        EXPECT_THAT(AcceptAll(), Not(Contains(StartsWith("PROTECC"))));
    }
    EXPECT_EQ(Life().children.size(), 1);
}

TEST_F(Love, TheFourthTimeInAYearIsRefused) {
    // With a female partner no baby can come of it, which keeps births and the question about
    // protection out of the dialogs.
    social.SetPartner(Lover(28, "Eve", Gender::female));
    for (int times = 0; times < 3; times++) social.HandlePartnerSexButton();
    // Also empties the queue, so that the refusal stands alone after the fourth time.
    EXPECT_THAT(AcceptAll(), Not(Contains(StartsWith("Nope"))));
    social.HandlePartnerSexButton();
    EXPECT_THAT(AcceptAll(), ElementsAre(StartsWith("Nope")));
}

TEST_F(Love, ADateNeedsItsPriceAndAPartner) {
    const Date date = {"see a film", "saw a film", 100, 2};
    Life().money = 100;
    // The money would do, but there is no partner yet. The last of the three calls has a partner
    // but no money left. Neither may change anything, so the price is paid once and satisfaction
    // rises once, from 20 to 30.
    EXPECT_FALSE(social.HandleDateResults(date));
    social.SetPartner(Lover(28));
    Life().partner->satisfaction = 20;
    EXPECT_TRUE(social.HandleDateResults(date));
    EXPECT_FALSE(social.HandleDateResults(date));
    EXPECT_EQ(Life().money, 0);
    EXPECT_EQ(Life().partner->satisfaction, 30);
}

TEST_F(Love, PartingIsCalledWhatItIs) {
    // The happiness is what is left of 50: only letting go of the dead costs 30. Death outweighs
    // marriage in the wording, and a single year is written without the plural.
    const struct {
        bool isMarried, isDead;
        int years, happiness;
        const char *question, *decision;
    } cases[] = {
        {false, false, 1, 50, "Break Up: Are you sure you want to break up with Ben after 1 year?", "end things"},
        {true, false, 7, 50, "Divorce: Are you sure you want to divorce Ben after 7 years?", "end things"},
        {true, true, 2, 20, "Forget: Are you sure you want to move on from Ben after 2 years?\nHappiness: -30",
         "let go"}};
    for (const auto& parting : cases) {
        social.SetPartner(Lover(28));
        Life().partner->relationshipStatus = parting.isMarried ? Partner::MARRIED : Partner::DATING;
        Life().partner->isDead = parting.isDead;
        Life().yearsWithPartner = parting.years;
        Life().stats[Stat::happiness] = 50;
        social.LeavePartner();
        // Exactly two dialogs in this order, the question matched in full and then the decision.
        EXPECT_THAT(AcceptAll(),
                    ElementsAre(parting.question, HasSubstr(std::string("decided to ") + parting.decision)));
        EXPECT_FALSE(Life().partner);
        EXPECT_EQ(Life().stats[Stat::happiness], parting.happiness);
    }
}

TEST_F(Love, AnUnsatisfiedPartnerLeavesAtTheThirdStrike) {
    const auto partner = Lover(28);
    social.SetPartner(partner);
    // Of the three children one is dead and one has moved out, so the message must speak of one
    // "child" left behind.
    AddChild(2);
    AddChild(5)->isDead = true;
    AddChild(30)->movedOut = true;
    // At 10 a partner still puts up with it: 30 years may not bring a single strike. One point
    // less is where the rolls begin to count.
    partner->satisfaction = 10;
    for (int year = 0; year < 30; year++) social.UnsatisfiedBreakupRoll();
    EXPECT_EQ(partner->breakupStrikes, 0);

    partner->satisfaction = 9;
    // Far more years than three strikes take. Those after the parting run without a partner and
    // must neither fail nor add a strike; the local pointer keeps the partner readable for that
    // check.
    for (int year = 0; year < 30; year++) social.UnsatisfiedBreakupRoll();
    EXPECT_EQ(partner->breakupStrikes, 3);
    EXPECT_FALSE(Life().partner);
    EXPECT_THAT(AcceptAll(), ElementsAre(HasSubstr("Ben was unsatisfied and left you and your child.\n")));
    EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::BREAKUP), 1);
}

}  // namespace
