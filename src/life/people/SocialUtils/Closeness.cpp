// How closeness grows with time spent together, and fades without it.
#include "core/texts/Figures.h"
#include "life/people/SocialUtils.h"
#include "life/people/children/Child.h"
#include "life/people/family/Parent.h"
#include "life/people/family/Sibling.h"
#include "life/people/friends/Friend.h"
#include "util/ZtUtils.h"

namespace {

// Both ends can come up, since the roll is inclusive.
constexpr IntRange SPEND_TIME_GAIN = {10, 29};

template <class Kind> void Decay(Person& person) {
    // The test reads the counter before it goes up, so with a limit of 2, calls that find 0, 1 or
    // 2 cost nothing and the fourth call, finding 3, takes the first point. At or below
    // CLOSENESS_DECAY_MIN the change is 0, so decay alone stops there.
    if (person.yearsSinceLastSpendTime > Kind::YEARS_TILL_CLOSENESS_DECAY)
        person.ChangeCloseness(person.closeness > Kind::CLOSENESS_DECAY_MIN ? -1 : 0);
    person.yearsSinceLastSpendTime++;
}

}  // namespace

namespace SocialUtils {

void HandleClosenessDecay(Person& person) {
    // Leaving here also skips the counter in Decay, so a BFF gathers no years of neglect.
    if (person.isBFF) return;
    switch (person.GetRelationship()) {
        case Relationship::PARENT:
            return Decay<Parent>(person);
        case Relationship::SIBLING:
            return Decay<Sibling>(person);
        case Relationship::CHILD:
            return Decay<Child>(person);
        case Relationship::FRIEND:
            return Decay<Friend>(person);
        case Relationship::PARTNER:
        case Relationship::NONE:
            return;
    }
}

int SpendTimeClosenessGain() { return ZtUtils::RandomRangeInclusive(SPEND_TIME_GAIN); }

std::string GetClosenessChangeString(int change, const Person& entity) {
    return ChangeLine(ZtUtils::AppendPossessiveForName(entity.GetFirstName()) + " " + entity.GetClosenessSuffix(),
                      change);
}

std::string ChangeClosenessAndGetChangeString(const std::vector<std::shared_ptr<Person>>& personList, int change,
                                              const std::string& label) {
    // Everyone in the list is changed, but the text shows just the largest result: 3, 5 and 0 give
    // 5. An empty list gives 0.
    int most = 0;
    for (const auto& person : personList) most = std::max(most, person->ChangeCloseness(change));
    return ChangeLine(label, most);
}

}  // namespace SocialUtils
