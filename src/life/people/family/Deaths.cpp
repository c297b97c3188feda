// The deaths of those around the player, and what a parent leaves behind. The dead stay in their lists.
#include "careers/music/groups/Groups.h"
#include "core/actions/MoneyChange.h"
#include "core/diary/DiaryStory.h"
#include "life/activities/jail/JailManager.h"
#include "life/activities/work/Job.h"
#include "life/assets/houses/Owning.h"
#include "life/assets/residence/Residence.h"
#include "life/people/SocialManager/Telling.h"
#include "life/people/children/Child.h"
#include "life/people/family/Parent.h"
#include "life/people/love/Partner.h"
#include "life/people/pets/Pet.h"

using namespace Telling;
using namespace ZtUtils;

namespace {

// Whoever dies at 64 is given a drawn reason, and whoever dies at 65 the fixed one below.
constexpr int OLD_AGE = 65;
constexpr char OF_OLD_AGE[] = "due to health complications stemming from old age";
constexpr int DEEP_GRIEF = -20, GRIEF = -5;
// Tenths of the yearly salary: a parent who earned $50,000 leaves $15,000 to $35,000.
constexpr IntRange INHERITED_TENTHS_OF_SALARY = {3, 7};
// From half of its kind's years on.
constexpr int STARVING_PET_DEATH_CHANCE = 40;
// In percentage points: a fullness of 50 takes 10 off the 40, and one of 100 takes off 20.
constexpr double DEATH_CHANCE_SPARED_PER_FULLNESS = 0.2;

// Returns what they died of.
std::string Die(Person& person) {
    person.isDead = true;
    // GenerateSiblingsToSpawn adds playerAgeDiff, set below, to the player's age to learn how old
    // a dead child would be by then. A child who died at 10 when the player was 40 gets -29, which
    // makes 31 once the player is 60.
    person.deathAge = person.age;
    // But for parents, all die before this year's birthday.
    person.playerAgeDiff = person.age + 1 - Life().age;
    // The player may move on from a partner, but the children will not forget.
    for (const auto& child : Life().children)
        if (child->realParent && child->realParent->id == person.id) child->realParent->deathAge = person.age;
    MusicianUtils::UpdateGroupMemberDeathState(person);
    return person.age < OLD_AGE ? SocialManager::GetYoungDeathReason() : OF_OLD_AGE;
}

// The news has to read on from "Your " and bring its own full stop.
void Condole(const std::string& news, Turn turn = Turn::PRIORITY) {
    Modals().CreateGenericConfirmModal("Rest in Peace", "Sorry for your loss. Your " + news, "dead", {}, turn);
}

// Without an invitation to the funeral. The diary has told of the death.
void MournFromAfar(const Person& entity, const std::string& reason) {
    Condole(
        fmt::format("{} {} has passed away at age <b>{}</b> {}.",
                    entity.GetRelationship() == Relationship::CHILD ? "child" : SocialUtils::GetLostRelation(entity),
                    entity.GetFirstName(true), entity.age, reason));
    ChangeHappiness(GRIEF);
    // The leading space lets the sentence follow the one about the death.
    EventsManager::AddEvent(ReplaceStrings(" I am %death_reaction%..."), false);
    StatChange::PrintStatChanges();
}

// It tells of the death as well, so who goes to jail instead hears of it there.
Task<> OfferFuneral(std::shared_ptr<Person> entity, std::string reason, DiaryStory inDiary) {
    // Taken before the wait, so that the check below can compare the life that asked with the one
    // that gets the answer. The parameters are values because PersonDeath may have returned by
    // then, and references to its locals would dangle.
    const LifeToken life;
    const ModalAnswer answer = co_await SocialManager::instance->InviteToFuneral(entity, reason, inDiary);
    if (JailManager::HasOvertaken(answer, life)) inDiary.GoOn([&] { MournFromAfar(*entity, reason); });
}

}  // namespace

// ParentDeath doesn't ask whether the parent is dead already. Without the check here a second
// death would pay the inheritance again.
void SocialManager::RollParentDeath(Parent& parent) {
    if (!parent.isDead && EventsManager::IsPersonDead(parent)) ParentDeath(parent);
}

void SocialManager::ParentDeath(Parent& parent) {
    // Die comes first because the aunt's text below depends on whether both parents are dead, and
    // this one has to count.
    const std::string reason = Die(parent);
    // A parent without a job leaves no money, and the lines about an inheritance then stay empty.
    const double inheritance =
        parent.job ? parent.job->salary * RandomRangeInclusive(INHERITED_TENTHS_OF_SALARY) / 10 : 0;
    const auto inherited = [&](const char* opening) {
        return inheritance > 0 ? opening + MoneyDisplayFormat(inheritance, true) : "";
    };
    const std::string news = fmt::format("{} {} has <b>passed away</b> at <b>age {}</b> {}.",
                                         parent.GetMotherOrFather(), parent.GetFullName(true), parent.age, reason);
    // The news of an inheritance tells it to who has lived with the family until now.
    const bool livesWithThem = Life().residenceData && Life().residenceData->residenceType == ResidenceType::PARENTS;
    // A minor who has lost both parents gets the aunt who stays. Otherwise it is nothing for who
    // lives with the parents, and the text from Homes for who lives elsewhere.
    const auto aunt = [&](const char* whose) {
        if (Life().IsMinor() && SocialUtils::IsBothParentsDead())
            return fmt::format("{} aunt came the same week, and she stays.", whose);
        return livesWithThem ? "" : Homes::AuntText(ToLower(whose));
    };
    MoneyChange::ChangeMoney(inheritance);
    ChangeHappiness(DEEP_GRIEF);
    // Both versions are worked out before the property is dealt with at the end, so they describe
    // the home as it was at the time of the death.
    const std::string inDiary = aunt("My"), toPlayer = aunt("Your");
    Conclude("My " + news + (inDiary.empty() ? "" : " " + inDiary) + inherited("\nI have inherited: "));
    // The only death here that doesn't ask for a priority turn.
    Condole(news + (toPlayer.empty() ? "" : "\n\n" + toPlayer) + inherited("\n\nYou have inherited: "), Turn::NORMAL);
    Homes::CheckForPropertyInheritance();
}

void SocialManager::RollPartnerDeath() {
    if (Life().HasPartner() && (partnerInstaDie || EventsManager::IsPersonDead(*Life().partner))) PartnerDeath();
}

// It checks for a partner itself, as it can also be called without the roll.
void SocialManager::PartnerDeath() {
    if (!Life().HasPartner()) return;
    Partner& partner = *Life().partner;
    const std::string who = partner.GetRelationToPlayer() + ", " + partner.GetFirstName(true) + ",";
    // Die changes no age, so it doesn't matter which of the two arguments is worked out first.
    const std::string news = fmt::format("passed away at age <b>{}</b> {}.", partner.age, Die(partner));
    // Only a spouse with something to leave gets the remark about savings. No money changes hands
    // in either case.
    const bool hadSavings = partner.isMarried && partner.netWorth > 0;
    Condole(who + " has " + news +
            (hadSavings ? fmt::format(" You don't inherit {} savings.", partner.HisOrHer()) : ""));
    ChangeHappiness(DEEP_GRIEF);
    Conclude("My " + who + " " + news);
    // The home is settled last: first the partner leaves the household, then the share in the
    // property passes on.
    MoveOut(Life(), partner);
    Homes::TakeOverPartnersShare(Life());
}

void SocialManager::RollPersonDeath(const PersonPtr& entity) {
    if (!SocialUtils::PersonNullOrDead(entity) && EventsManager::IsPersonDead(*entity)) PersonDeath(entity);
}

// Nothing here waits for the answer to the invitation, so the dead leave the household while the
// question may still be open. OfferFuneral holds its own pointer to the person meanwhile.
void SocialManager::PersonDeath(const PersonPtr& entity) {
    const std::string reason = Die(*entity);
    const DiaryStory inDiary(fmt::format("My {}, {}, passed away at age {} {}", SocialUtils::GetLostRelation(*entity),
                                         entity->GetFirstName(true), entity->age, reason));
    if (SocialUtils::CheckPlayerInvitedFuneral(entity.get()) && CanBeInvited()) OfferFuneral(entity, reason, inDiary);
    else inDiary.GoOn([&] { MournFromAfar(*entity, reason); });
    MoveOut(Life(), *entity);
}

void SocialManager::RollPetDeath(Pet& pet) {
    if (pet.isDead) return;
    // With a maxAge of 14, a pet of 6 has no chance of dying, one of 7 with a fullness of 50 has
    // 30%, and one of 14 is certain to die.
    const int chance = pet.age >= pet.maxAge ? 100
                       : pet.age < pet.maxAge / 2
                           ? 0
                           : STARVING_PET_DEATH_CHANCE - ToInt(pet.fullness * DEATH_CHANCE_SPARED_PER_FULLNESS);
    // petInstaDie passes over the chance altogether, so it also takes pets that are too young for
    // the roll.
    if (petInstaDie || HandleWholeRoll(chance)) PetDeath(pet);
}

void SocialManager::PetDeath(Pet& pet) {
    pet.isDead = true;
    pet.avatarPath = "dead";
    const std::string who = ToLower(pet.type) + ", " + Bold(pet.name) + ",";
    const std::string news = fmt::format("<b>passed away</b> at age {} {}.", pet.age, OF_OLD_AGE);
    Modals().CreateGenericConfirmModal("RIP", "Your " + who + " has " + news, "dead");
    ChangeHappiness(DEEP_GRIEF);
    Conclude("My " + who + " " + news);
}

// The placeholder is filled anew at each call, so a caller has to keep the result to tell the same
// reason twice, as Die's callers do.
std::string SocialManager::GetYoungDeathReason() { return ReplaceStrings("%relative_death%"); }
