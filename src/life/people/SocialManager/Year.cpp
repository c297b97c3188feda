// The order of the social year, and the year of parents, siblings, pets and friends.
#include "core/actions/MoneyChange.h"
#include "life/activities/school/EduUtils.h"
#include "life/people/SocialManager/Telling.h"
#include "life/people/children/Child.h"
#include "life/people/family/Parent.h"
#include "life/people/family/Sibling.h"
#include "life/people/friends/Friend.h"
#include "life/people/love/Partner.h"
#include "life/people/pets/Pet.h"

#include <cmath>

using namespace SocialUtils;
using namespace Telling;
using namespace ZtUtils;

namespace {

constexpr double YEARS_PER_POINT_OF_LONELINESS = 20;
constexpr int YEARS_BETWEEN_WORDS_OF_LONELINESS = 10;
// A strike is added only in a year whose roll succeeds, so a breakup for want of satisfaction
// takes at least three years from the first strike.
constexpr int BREAKUP_STRIKE_CHANCE = 75, STRIKES_TO_BREAK_UP = 3;
constexpr int FIRST_ALLOWANCE_AGE = 5, LAST_ALLOWANCE_AGE = 17;
constexpr IntRange BASE_ALLOWANCE = {5, 9};
// The exponent grows by this much a year, from the third allowance on.
constexpr double ALLOWANCE_GROWTH = 0.5;
constexpr IntRange YEARLY_HUNGER = {1, 59};

// Looks for one living person with a closeness of 60 or more. Pets don't count. Parents and
// partner are wrapped in arrays so that the same test can take them as lists; they need two
// arrays, as their pointer types differ.
bool HasSomebodyClose() {
    const auto anyClose = [](const auto& people) {
        return std::ranges::any_of(people, [](const auto& person) {
            return !PersonNullOrDead(person) && person->GetCloseness() >= CLOSE_PERSON_MIN_CLOSENESS;
        });
    };
    const GameData& life = Life();
    return anyClose(std::array{life.parent1, life.parent2}) || anyClose(std::array{life.partner}) ||
           anyClose(life.children) || anyClose(life.friends) || anyClose(life.siblings);
}

// Pays from 5 to 17, both included, and only while a parent lives. The first and last payments
// have a dialog of their own, those between only a line in the diary.
void PayAllowance() {
    GameData& life = Life();
    if (life.age < FIRST_ALLOWANCE_AGE || life.age > LAST_ALLOWANCE_AGE) return;
    if (life.isDead || life.InT2Career() || !HasAliveParent()) return;

    // The ages 5 and 6 both give 0, so the base amount of 5 to 9 is paid unchanged. At 7 the
    // factor is e^0.5, about 1.65, which makes 8.24 to 14.84. At 17 it is e^5.5, about 245, and
    // the sum lies between some 1,220 and 2,200.
    const int yearsOfGrowth = std::max(0, life.age - FIRST_ALLOWANCE_AGE - 1);
    life.allowance = Round(RandomRangeInclusive(BASE_ALLOWANCE) * std::exp(yearsOfGrowth * ALLOWANCE_GROWTH), 2);
    MoneyChange::ChangeMoney(life.allowance);

    const std::string parents = GetParentsString(), moneyLine = MoneyChangeFormat(life.allowance);
    const bool areTwo = GetAliveParents().size() > 1;
    // An empty first text means that no dialog is shown, and the diary alone tells of the money.
    const auto tell = [&](const std::string& toPlayer, const std::string& inDiary) {
        if (!toPlayer.empty())
            Modals().CreateGenericConfirmModal("Allowance",
                                               fmt::format("Your {} {}\n\n{}", parents, toPlayer, moneyLine), "piggy");
        EventsManager::AddEvent(fmt::format("My {} {}\n{}", parents, inDiary, moneyLine));
    };
    if (life.age == FIRST_ALLOWANCE_AGE) {
        static constexpr char FIRST[] =
            "{0} started to give {1} an <b>allowance</b> to teach {1} about money, putting the money "
            "in a piggy bank to help {1} save it!";
        // The verb has to agree with GetParentsString, which names one parent or both.
        const char* have = areTwo ? "have" : "has";
        tell(fmt::format(FIRST, have, "you"), fmt::format(FIRST, have, "me"));
    } else if (life.age == LAST_ALLOWANCE_AGE) {
        static constexpr char LAST[] =
            "{0} {1} {2} <b>last allowance</b>, telling {1} that from now on money has to be <b>earned</b>.";
        const char* give = areTwo ? "give" : "gives";
        tell(fmt::format(LAST, give, "you", "your"), fmt::format(LAST, give, "me", "my"));
    } else {
        tell({}, "gave me my <b>allowance</b>!");
    }
}

// Each piece of news is tied to one exact age, so it is told in a single year without a flag to
// remember it.
void TellComingOfAge() {
    const GameData& life = Life();
    if (life.isDead) return;
    if (life.age == SocialManager::MIN_AGE_TO_ADOPT)
        EventsManager::AddEvent(StringGreen("<b>Child Adoptions Unlocked</b>"));

    constexpr int TOO_OLD = SocialManager::infirtileAge;
    const bool isPlayersTurn = life.age == TOO_OLD;
    // The partner's turn counts only while the player is still younger than the limit. Once the
    // player has reached it, the partner's age changes nothing, and so the two messages never come
    // together.
    const bool isPartnersTurn = life.age < TOO_OLD && life.HasPartner() && life.partner->age == TOO_OLD;
    // With the preference for dialogs switched off, the entry in the diary is left out too.
    if (!(isPlayersTurn || isPartnersTurn) || !IsPrefOn(PREF_MODALS)) return;

    const auto tell = [](const std::string& toPlayer, const std::string& inDiary) {
        Modals().CreateBasicModal("Coming of Age", toPlayer, "no_stork", {{OKAY}});
        EventsManager::AddEvent(StringRed(inDiary));
    };
    // Adoption has no upper age.
    static constexpr char NEWS[] = "{} too old for a baby now. Nobody at the orphanage minds.";
    if (isPlayersTurn) tell(fmt::format(NEWS, "You're"), fmt::format(NEWS, "I'm"));
    if (isPartnersTurn) {
        const std::string news = fmt::format(NEWS, "partner, " + life.partner->GetFirstName(true) + ", is");
        tell("Your " + news, "My " + news);
    }
}

// Only somebody single is met, who mourns nobody either, and not before the player has been asked whom they have
// feelings for.
bool IsOpenToLove() {
    const GameData& life = Life();
    return !life.isDead && !life.partner && life.age > MIN_DATING_AGE && IsPrefOn(PREF_LOVE_ENCOUNTER);
}

// In the year of the player's death, so that all are of the right age for an heir or a revival.
void OnlyGrowOlder() {
    GameData& life = Life();
    const auto age = [](const auto& people) {
        for (const auto& person : people)
            if (!PersonNullOrDead(person)) person->OnAdvance();
    };
    age(std::array{life.parent1, life.parent2});
    age(std::array{life.partner});
    age(life.children);
    age(life.siblings);
    age(life.friends);
    // Counted here because PartnerAdvance isn't run in this year.
    if (life.HasPartner()) life.yearsWithPartner++;
    for (const auto& pet : life.pets) {
        // The condition is added as a number: 1 for a living pet, 0 for one that is dead or
        // undead.
        pet->age += !pet->isDead && !pet->isUndead;
        pet->feedCount = pet->playCount = 0;
    }
    life.babyBornThisYear = false;
}

}  // namespace

// Runs the social year: energy first, then the people already in this life, then chance meetings,
// then the news of age. Each step has its own guard, so one that throws doesn't take the rest of
// the year with it. Death is tested once at the top; steps that depend on it ask again, since the
// player's state may change on the way.
void SocialManager::Advance() {
    using S = SocialManager;
    const auto run = [this](std::initializer_list<void (S::*)()> steps) {
        for (const auto step : steps) Guarded([&] { (this->*step)(); });
    };

    ResetSocialEnergy();
    if (Life().isDead) return Guarded(OnlyGrowOlder);
    run({&S::HandleNoClosePersonDebuff, &S::UnsatisfiedBreakupRoll, &S::ParentsAdvance, &S::PartnerAdvance,
         &S::ChildrenAdvance, &S::SiblingAdvance, &S::PetsAdvance, &S::FriendsAdvance});
    // With general events disabled, the people still live through their year, but no new siblings,
    // friends, weddings or loves come up by chance.
    if (!EventsManager::instance->disableGeneralEvents) {
        run({&S::RollForSibling, &S::CheckForSiblingsToSpawn});
        Guarded([this] { RollFriendEncounter(FriendEncounterType::RANDOM); });
        // Siblings and random friends can still turn up in jail; weddings, time spent with others
        // and love encounters need a player who is free.
        if (!Life().isJailed) {
            run({&S::RollForNpcWedding, &S::RollNPCSpendTime});
            // Asked only now, so that it judges by the partner whom the earlier steps have left.
            if (IsOpenToLove()) run({&S::GenerateLoveEncounter});
        }
    }
    // Cleared after all the steps, so that they still see the flag as the past year left it.
    Life().babyBornThisYear = false;
    Guarded(TellComingOfAge);
}

// Fills the energy to its present maximum. The callback may be empty.
void SocialManager::ResetSocialEnergy(const std::function<void()>& runAfter) {
    Life().currSocialEnergy = Life().socialEnergyMax;
    if (runAfter) runAfter();
}

void SocialManager::HandleNoClosePersonDebuff() {
    GameData& life = Life();
    if (life.isDead || life.age < NO_CLOSE_PERSON_DEBUFF_START_AGE || HasSomebodyClose()) return;
    // The loss is taken in every lonely year, whether or not the full sentence is told.
    ChangeHappiness(CalcNoClosePersonDebuff());
    // It may last a lifetime. In between, its figure is enough.
    const bool isNews = life.age >= life.toldOfLonelinessAt + YEARS_BETWEEN_WORDS_OF_LONELINESS;
    // The age is noted only when the sentence is told. After a telling at 30, the years from 31 to
    // 39 get the bare label, and 40 brings the sentence again.
    if (isNews) life.toldOfLonelinessAt = life.age;
    Conclude(isNews ? StringRed(ReplaceStrings("I am %sad% that I'm not <b>closer</b> to anybody...")) : "Loneliness");
}

int SocialManager::CalcNoClosePersonDebuff() {
    return NO_CLOSE_PERSON_DEBUFF_BASE * RoundToInt(Life().age / YEARS_PER_POINT_OF_LONELINESS);
}

void SocialManager::UnsatisfiedBreakupRoll() {
    // A pointer of its own keeps the partner alive while UnsatisfiedBreakup parts the two.
    const PartnerPtr partner = Life().partner;
    if (PersonNullOrDead(partner) || partner->satisfaction >= PARTNER_UNSATISFIED_THRESHOLD) return;
    // The order matters: the strike is counted only after the roll has succeeded, and the third
    // one ends it. A year of satisfaction above the threshold doesn't take strikes away here.
    if (HandleWholeRoll(BREAKUP_STRIKE_CHANCE) && ++partner->breakupStrikes >= STRIKES_TO_BREAK_UP)
        UnsatisfiedBreakup();
}

// Goes in three passes: age the parents and end those whose time is fixed, roll for the others,
// then pay the allowance. GetAliveParents is called again for the second pass, so whoever died in
// the first is no longer on the list.
void SocialManager::ParentsAdvance() {
    for (const auto& parent : GetAliveParents())
        Guarded([&] {
            // Whose end is known from the life before lives as long as then.
            const auto isDue = [&] {
                return parentsInstaDie || (parent->deathAge > 0 && parent->age >= parent->deathAge);
            };
            // Asked twice, since OnAdvance may bring the parent to the fixed age. With a deathAge
            // of 80, somebody of 79 isn't due at first, but dies in this same year if they come
            // out of it at 80. Whoever is due already doesn't age again.
            if (!isDue()) parent->OnAdvance();
            if (isDue()) ParentDeath(*parent);
        });

    if (!disableRelationshipDeaths)
        for (const auto& parent : GetAliveParents())
            if (parent->deathAge == 0) Guarded([&] { RollParentDeath(*parent); });

    // Paid last, so that only parents who have survived the year give money and are named.
    PayAllowance();
}

void SocialManager::SiblingAdvance() {
    // The list is a copy holding only the living, so a step may change the life's own list without
    // disturbing the loop.
    for (const auto& sibling : GetAliveFromNPCList(Life().siblings))
        Guarded([&] {
            // Whoever dies this year is done, and their closeness stays as it was.
            if (!LiveOneYear(sibling)) return;
            // Siblings drift apart twice as fast as anybody else.
            HandleClosenessDecay(*sibling);
        });
}

void SocialManager::PetsAdvance() {
    // This walks the life's own list and not a copy, so nothing inside may add or remove a pet.
    for (const auto& pet : Life().pets)
        Guarded([&] {
            if (!pet->isDead && !pet->isUndead) {
                pet->age++;
                RollPetDeath(*pet);
            }
            pet->feedCount = pet->playCount = 0;
            // The range is positive and is negated here, so between 1 and 59 points of fullness
            // are taken.
            pet->FullnessChange(-RandomRangeInclusive(YEARLY_HUNGER));
        });
}

void SocialManager::FriendsAdvance() {
    for (const auto& person : GetAliveFromNPCList(Life().friends)) Guarded([&] { LiveOneYear(person); });
}

// The roll for death comes before the birthday, so whoever dies keeps their last age. Returns
// whether the person is still alive, for callers with more to do.
bool SocialManager::LiveOneYear(const PersonPtr& person) {
    RollPersonDeath(person);
    if (person->isDead) return false;
    person->OnAdvance();
    // Compared with the new age, after OnAdvance. An equal age, not a greater one, keeps the
    // invitation to one year.
    if (person->age == EduUtils::ageUni) CheckIfInvitedToGraduation(person);
    return true;
}

// Catches whatever a step throws and reports it in a dialog. What the step had changed before that
// stays changed, and the caller goes on with the next one.
void SocialManager::Guarded(const std::function<void()>& step) {
    try {
        step();
    } catch (...) { Modals().HandleError(std::current_exception(), "ERROR ON SOCIAL ADV"); }
}
