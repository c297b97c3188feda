// The outings with the partner that life events offer.
#include "core/actions/MoneyChange.h"
#include "life/people/SocialManager/Telling.h"
#include "life/people/love/Partner.h"
#include "staticdata/DatabaseHelper.h"

using namespace Telling;
using namespace ZtUtils;

namespace {

// By tier, the cheapest first.
constexpr IntRange HAPPINESS[] = {{1, 4}, {2, 9}, {3, 14}};
// Multiplied by the tier, which counts from 0: tier 2 asks for a change of 10, tier 0 for none.
constexpr int SATISFACTION_PER_TIER = 5;

}  // namespace

void SocialManager::GenerateDate() {
    // The bound follows the table's size, so a row added to HAPPINESS also widens the draw, and
    // GetDate then has to know that tier.
    GeneratedDate = DatabaseHelper::instance->GetDate(RandomRange(0, int(std::size(HAPPINESS))));
}

// Returns true only if the date took place. A missing partner ends it silently, while a lack of
// money gets a modal and a diary line.
bool SocialManager::HandleDateResults(const Date& date) {
    // The partner may have left or died between the offer and the answer.
    const PartnerPtr partner = Life().partner;
    if (!partner || !SocialUtils::MayDate(*partner)) return false;

    if (Life().money < date.cost) {
        static constexpr char NEWS[] = "{0} wanted to {1} but {2} did not have {3} to spend.";
        const std::string cost = MoneyDisplayNoSign(date.cost);
        Modals().CreateEventResultModal("Broke :(", fmt::format(NEWS, "You", date.description, "you", cost), "broke",
                                        {{OKAY}});
        EventsManager::AddEvent(fmt::format(NEWS, "I", date.description, "I", cost));
        return false;
    }

    const std::string name = partner->GetFirstName(true);
    // Keeps what ChangeCloseness returns, and the message reports that instead of the amount asked
    // for.
    const int satisfaction = partner->ChangeCloseness(SATISFACTION_PER_TIER * date.tier_id);
    MoneyChange::ChangeMoney(-date.cost);
    // The tier is a direct index, so it has to be 0, 1 or 2. The change is made before the modal
    // is built, because StatLine reports it there.
    ChangeHappiness(HAPPINESS[date.tier_id]);
    Modals().CreateEventResultModal(
        "Date",
        fmt::format("You and your {}, {}, decided to {}.\n\nThe date cost {}\n{}{}", partner->GetRelationToPlayer(),
                    name, date.description, MoneyRed(date.cost), StatLine(), SatisfactionChangeString(satisfaction)),
        date.icon_path, {{"Great!"}});
    Conclude(fmt::format("I {} with {}.\n{}", date.description_past, name, MoneyChangeFormat(-date.cost)));
    partner->dateCount++;
    UpdateTab();
    return true;
}
