// How brothers and sisters come: by chance in the first life, and in later ones as they came to the life before.
#include "life/activities/work/Job.h"
#include "life/assets/residence/ResidenceData.h"
#include "life/character/body/BodyData.h"
#include "life/people/SocialManager/Telling.h"
#include "life/people/children/Child.h"
#include "life/people/family/Parent.h"
#include "life/people/family/Sibling.h"
#include "staticdata/EduLevel.h"
#include "staticdata/NameRows.h"

using namespace Telling;
using namespace ZtUtils;

namespace {

// In percent: 5 for an only child, 3 with one sibling, 1 with two. From three on the result is
// below zero.
constexpr int FIRST_SIBLING_CHANCE = 5, CHANCE_LOST_PER_SIBLING = 2;

// Schooling and job are copied rather than shared, so that changes to the sibling don't reach back
// into the child of the former life.
void KeepSchoolAndWork(Sibling& sibling, const Child& child) {
    if (child.edu) *sibling.edu = *child.edu;
    sibling.job = child.job ? std::make_shared<Job>(*child.job) : nullptr;
    sibling.GoOnWith(child.GetStudies());
}

// Copying has to come before erasing, and both use the same test, so that each sibling is either
// returned or still waiting. One who is three years younger has an ageDiff of 3 and is due when
// the player is 3. Older ones have a negative ageDiff and are due at once.
std::vector<std::shared_ptr<Sibling>> TakeThoseDue(GameData& life) {
    const auto isDue = [&](const auto& sibling) { return sibling->ageDiff <= life.age; };
    std::vector<std::shared_ptr<Sibling>> due;
    std::ranges::copy_if(life.siblingsToSpawn, std::back_inserter(due), isDue);
    std::erase_if(life.siblingsToSpawn, isDue);
    return due;
}

}  // namespace

void SocialManager::RollForSibling() {
    const GameData& life = Life();
    const auto canHaveChildren = [](const auto& parent) {
        return !SocialUtils::PersonNullOrDead(parent) && parent->age < infirtileAge;
    };
    // Heirs get no siblings by chance, and both parents have to be alive and below the age limit.
    if (life.generationNum != 1 || !canHaveChildren(life.parent1) || !canHaveChildren(life.parent2)) return;
    if (alwaysSibling || HandleWholeRoll(FIRST_SIBLING_CHANCE - CHANCE_LOST_PER_SIBLING * int(life.siblings.size())))
        SpawnSibling(nullptr, 0, true);
}

void SocialManager::CheckForSiblingsToSpawn() {
    // They are off the waiting list before the first is announced, so none can come twice.
    for (const auto& sibling : TakeThoseDue(Life())) Guarded([&] { SpawnSibling(sibling, 0, sibling->isBiological); });
}

// With existing data the age is not used, and isBiological only chooses the words.
void SocialManager::SpawnSibling(std::shared_ptr<Sibling> existingSiblingData, int age, bool isBiological) {
    GameData& life = Life();
    const auto sibling = existingSiblingData ? existingSiblingData : Sibling::Create(Gender::any, age, isBiological);
    // The dead are never taken off this list here, so its size, which lowers the chance of another
    // sibling, counts them too.
    life.siblings.push_back(sibling);
    // Only a player who still lives with the parents shares a household with the newcomer.
    if (life.residenceData && life.residenceData->residenceType == ResidenceType::PARENTS)
        life.residenceData->AddToHousehold(Relationship::SIBLING, *sibling);

    // An heir may have one parent only.
    const auto parents = SocialUtils::GetAliveParents();
    // parents[0] is read only when exactly one is left, so an empty list is no danger to the lines
    // below.
    const bool isAlone = parents.size() == 1;
    const std::string deed = fmt::format("{} {}", isAlone ? parents[0]->GetRelationToPlayer() + " has" : "parents have",
                                         !isBiological ? "adopted"
                                         : isAlone     ? "had"
                                                       : "given birth to");
    // Modal and diary differ only in "Your" or "My" and in how the name is set off, as in "Your
    // parents have adopted a baby".
    const auto news = [&](const char* whose, const std::string& name) {
        return fmt::format("{0} {1} a baby <b>{2}</b>. {0} {3}'s name is {4}.", whose, deed,
                           SocialUtils::BoyOrGirl(sibling->GetGender()), sibling->GetBrotherOrSister(), name);
    };
    ShowWithFace(*sibling, "Family", news("Your", sibling->GetFirstName(true)), {{"Great"}});
    EventsManager::AddEvent(news("My", Italicize(sibling->GetFirstName(true))));
}

// Two lives are at work here: gd is the former one, whose children become the siblings, and Life()
// gives the age at which the heir begins.
std::vector<std::shared_ptr<Sibling>> SocialManager::GenerateSiblingsToSpawn(const Child& childToPlayAs,
                                                                             const GameData& gd) {
    std::vector<std::shared_ptr<Sibling>> siblings;
    for (const auto& child : gd.children) {
        if (child->id == childToPlayAs.id) continue;
        // The dead have not grown older since. Older saves don't say when that was.
        const int ageToday = child->isDead && child->playerAgeDiff != 0 ? gd.age + child->playerAgeDiff : child->age;
        // If the heir is 20 today and the other child 17, ageDiff is 3. A life that begins at 10
        // has that sibling at 7, and one that begins at 0 gets 0 instead of -3, with ageDiff
        // keeping the birth back until it is due.
        const int ageDiff = childToPlayAs.age - ageToday, ageThen = std::max(Life().age - ageDiff, 0);
        // A child who died at 5 is still alive where the sibling would be 5 or younger, and dead
        // from 6 on.
        const bool isDead = child->isDead && ageThen > child->age;
        // The clock is turned back for the whole family: body, school and work are those of that age.
        const int age = isDead ? child->age : ageThen;
        // Create draws a name, looks and a body of its own, which the lines below replace with the
        // child's.
        const auto sibling = Sibling::Create(child->GetGender(), age, child->isBiological);
        sibling->ageDiff = ageDiff;
        sibling->isDead = isDead;
        *sibling->name = *child->name;
        sibling->stats = child->stats;
        sibling->avatarData = child->avatarData;
        // Without a body for that age the generated one stays.
        if (const BodyData* body = child->GetBodyAt(age)) *sibling->bodyData = *body;
        // Who is the same today, or was grown up then already, is as the player has known them.
        if (age == child->age || age >= Person::GRADUATE_AGE) KeepSchoolAndWork(*sibling, *child);
        siblings.push_back(sibling);
    }
    return siblings;
}

// For siblings who are there when the life begins. They join the list without a modal each, and
// the returned text sums them up.
std::string SocialManager::HandleInitialSiblings(GameData& gd) {
    int brothers = 0, sisters = 0;
    for (const auto& sibling : TakeThoseDue(gd)) {
        gd.siblings.push_back(sibling);
        // The dead join the list but are left out of the count.
        if (!sibling->isDead) (sibling->IsMale() ? brothers : sisters)++;
    }

    std::vector<std::string> counts;
    for (const auto& [count, word] : {std::pair{brothers, "brother"}, {sisters, "sister"}})
        if (count > 0) counts.push_back(fmt::format("<b>{}</b> {}{}", count, word, AddSIfPluralOrNone(count)));
    return counts.empty() ? "" : "\nI have " + PrettyListString(counts) + ".";
}

void SocialManager::RemoveSibling(const Sibling& sibling) {
    PartWith(Life(), sibling);
    // The id is copied because the erasure may destroy the very object that the reference points
    // to.
    std::erase_if(Life().siblings, [id = sibling.id](const auto& other) { return other->id == id; });
    UpdateTab();
}
