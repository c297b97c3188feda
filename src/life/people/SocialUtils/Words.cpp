// Words and topics that the stories about people are put together with.
#include "core/GameData.h"
#include "core/texts/DistinctDraws.h"
#include "life/character/body/BodyDataUtils.h"
#include "life/people/SocialUtils.h"
#include "life/people/children/Child.h"
#include "life/people/family/Parent.h"
#include "life/people/family/Sibling.h"
#include "life/people/love/Partner.h"
#include "staticdata/DatabaseHelper.h"
#include "util/ZtUtils.h"

namespace {

// Sorted from oldest to youngest because GetLifeStage takes the first row that fits. In rising
// order a person of 30 would already match toddler.
constexpr std::pair<int, LifeStage> FIRST_AGES[] = {
    {SocialUtils::ADULT_AGE, LifeStage::adult}, {13, LifeStage::teen}, {5, LifeStage::child}, {2, LifeStage::toddler}};

struct Topic {
    const char* text;
    // The default lets a topic for everyone leave the flag out, so a new topic about drink or
    // drugs has to set it.
    bool isForAdults = false;
};

constexpr Topic CHAT_TOPICS[] = {
    {"going to %datePlace%"},
    {"grabbing some drinks and chilling at %club_name%", true},
    {"loving the food at %fast_foodplace%"},
    {"the %beloved% %festivalName%"},
    {"what it's like to take %drug%", true},
};

constexpr Topic ARGUE_TOPICS[] = {
    {"going to %datePlace%"},
    {"their opinion on %club_name%", true},
    {"the best menu item at %fast_foodplace%"},
    {"the popularity of %festivalName%"},
    {"taking %drug%", true},
};

// Topics for adults are offered only if MayDrinkTogether accepts this person, which checks that
// they are alive and weighs both ages. Both tables need at least one topic without the flag, or a
// young player would leave nothing to pick from.
std::string PickTopic(std::span<const Topic> topics, const Person& person) {
    std::vector<std::string> fitting;
    for (const Topic& topic : topics)
        if (!topic.isForAdults || SocialUtils::MayDrinkTogether(person)) fitting.push_back(topic.text);
    return ZtUtils::GetRandomFromList(fitting);
}

// Ends with a space so that callers can append the body part directly.
std::string Attack(const std::string& hisOrHer) {
    return ZtUtils::ReplaceStrings("%fight_attack%") + " " + hisOrHer + " ";
}

}  // namespace

namespace SocialUtils {

// An age equal to a row's first age belongs to that row: 13 is teen, 12 is child, 4 is toddler and
// 1 falls through to baby.
LifeStage GetLifeStage(int age) {
    for (const auto& [firstAge, stage] : FIRST_AGES)
        if (age >= firstAge) return stage;
    return LifeStage::baby;
}

std::string BoyOrGirl(Gender gender, bool capitalizeResult) {
    const std::string word = gender == Gender::male ? "Boy" : "Girl";
    return capitalizeResult ? word : ZtUtils::ToLower(word);
}

std::string DrawChildsName(const std::string& gender) {
    const GameData& life = Life();
    // The player's own name is taken from the start; the names of living parents, partner,
    // siblings and children follow. Names of the dead stay free, so a child can be named after a
    // lost relative.
    std::set<std::string> taken = {life.firstName};
    const auto take = [&](const auto& people) {
        for (const auto& person : people)
            if (!PersonNullOrDead(person)) taken.insert(person->GetFirstName());
    };
    take(std::array{life.parent1, life.parent2});
    take(std::array{life.partner});
    take(life.siblings);
    take(life.children);
    // The set of taken names goes in before the first draw, so a drawn name is checked against the
    // family too.
    return DistinctDraws(std::move(taken)).Next([&] {
        return DatabaseHelper::instance->GetFamilyGivenName(gender, life.surrName, life.country);
    });
}

std::string GetAssaultFlavour(const std::string& hisOrHer) {
    const InjuryEvent injury = DatabaseHelper::instance->GetInjury();
    return Attack(hisOrHer) + injury.body_part + " until it was " + injury.past_tense;
}

std::string GetAssaultFlavour(const std::string& hisOrHer, BodyPartType bodyPartType) {
    const std::string attack = Attack(hisOrHer);
    // The spot is drawn for an adult body, whatever the age of the person attacked.
    return attack + ZtUtils::Bold(BodyDataUtils::GetRandomSpot(bodyPartType, ADULT_AGE));
}

std::string GetParentsString() {
    const auto alive = GetAliveParents();
    if (alive.empty()) return "dead parents";
    // A single living parent is named by relation; only two give the plural.
    return alive.size() == 1 ? alive.front()->GetRelationToPlayer() : "parents";
}

std::string GetGuardianString() {
    const auto alive = GetAliveParents();
    // Unlike GetParentsString this has to name one person, so two living parents give the first of
    // them and none gives the aunt.
    return alive.empty() ? "aunt" : alive.front()->GetRelationToPlayer();
}

std::string GetLostRelation(const Person& person) {
    // Nobody else whom the player mourns is neither family nor friend.
    if (person.GetRelationship() == Relationship::NONE) return "bandmate";
    const std::string relation = person.GetRelationToPlayer();
    // "contact" wouldn't fit a sentence about mourning, so it is replaced; other relations are
    // used as they are.
    return relation == "contact" ? "friend" : relation;
}

std::string GetEncounterChatFlavour(const Person& person) { return PickTopic(CHAT_TOPICS, person); }
std::string GetArgueFlavour(const Person& person) { return PickTopic(ARGUE_TOPICS, person); }

}  // namespace SocialUtils
