// Buying somebody a present, which they may or may not like.
#include "core/actions/Asking.h"
#include "core/actions/MoneyChange.h"
#include "core/texts/Figures.h"
#include "life/assets/gifts/GrandGifts.h"
#include "life/fame/FameUtils.h"
#include "life/fame/socialmedia/Posts.h"
#include "life/people/SocialManager/Telling.h"
#include "life/people/love/Partner.h"
#include "life/people/together/OfferRows.h"
#include "progression/achievements/AchievementManager.h"
#include "staticdata/DatabaseHelper.h"
#include "ui/Palette.h"

using namespace Telling;
using namespace ZtUtils;

namespace {

// Both ends count. A neutral present still brings 5 to 9 closeness, while a disliked one costs 11
// to 25, slightly more than a liked one earns.
constexpr IntRange LIKED_CLOSENESS = {10, 24}, DISLIKED_CLOSENESS = {-25, -11}, NEUTRAL_CLOSENESS = {5, 9};
constexpr IntRange GIVING_HAPPINESS = {1, 4};
constexpr double PRICE_TO_ASK_ABOUT = 10'000;

// Matches the gift's type text to the enum names regardless of case. Text that matches none falls
// back to Practical, so a misspelt type in the data raises no error.
GiftType TypeOf(const Gift& gift) {
    for (const GiftType type : GetEnumValues<GiftType>())
        if (ToLower(NameOf(type)) == ToLower(gift.type)) return type;
    return GiftType::Practical;
}

struct Reaction {
    std::string phrase;
    IntRange closeness;
};

// Likes are tested first, so they win if a type were both liked and disliked. The phrase and the
// closeness range come from the same branch and so agree.
Reaction ReactionTo(const Gift& gift, Person& person) {
    if (person.LikesGift(TypeOf(gift))) return {StringGreen(ReplaceStrings("%gift_like%")), LIKED_CLOSENESS};
    if (person.DislikesGift(TypeOf(gift))) return {StringRed(ReplaceStrings("%gift_dislike%")), DISLIKED_CLOSENESS};
    return {ReplaceStrings("%gift_neutral%"), NEUTRAL_CLOSENESS};
}

// A small present is bought with one tap, and so is the news that it is too dear.
bool IsGreatExpense(const Gift& gift) {
    // From 10,000 upwards the player is asked, but only if they can pay. With 5,000 at hand, a
    // present for 12,000 skips the question and goes straight to BuyGift, which reports the lack
    // of money.
    return gift.generatedCost >= PRICE_TO_ASK_ABOUT && MoneyChange::HasEnoughMoney(gift.generatedCost);
}

ModalPtr AskBeforeBuying(const Gift& gift, const Person& person) {
    return Modals().CreateGenericYesNoModal(
        {.title = "Gift",
         .description = fmt::format("Spend {} on a <b>{}</b> for {}?{}", MoneyDisplayFormat(gift.generatedCost),
                                    gift.name, person.GetFirstName(), MoneyAtHand()),
         .imagePath = gift.icon,
         .yesText = "Give",
         .noText = "Cancel"});
}

// False, and the player is told why, when that person takes no gift now.
bool AcceptsGifts(const Person& person) {
    // Has a visible effect when it fails: it opens the "Declined" message, so callers need not
    // explain anything themselves.
    if (person.CanReceiveGift()) return true;
    Modals().CreatePriorityBasicModal(
        "Declined",
        fmt::format("Your {}, {}, feels bad about receiving too many gifts...\n\n<i>Try again next year</i>",
                    person.GetRelationToPlayer(), person.GetFirstName(true)),
        "sad", {{OKAY}});
    return false;
}

}  // namespace

// Runs from the first check to the purchase as one coroutine, waiting at each dialog. The shared
// pointer, taken by value, keeps the person alive through the waits. Leaving at any step before
// BuyGift spends nothing.
Task<> SocialManager::HandleGifting(PersonPtr person) {
    if (!AcceptsGifts(*person)) co_return;
    if (!co_await CreatePersonGiftModal(person)) co_return;  // A car or a house goes its own way.
    const auto gift = co_await PickFrom<Gift>({.selectionMode = SelectionMode::SINGLE_SELECT_CLOSE,
                                               .titleText = "Gift Shop",
                                               .emptyText = "No Gifts For Sale",
                                               .dataList = ListOf<MiscGiftListObj>(GenMiscGiftDataList()),
                                               .bkgColor = PALETTE.social});
    // Ends when nothing was picked or a great expense was refused. Cheaper gifts skip the question
    // through the short-circuit.
    if (!gift || (IsGreatExpense(*gift) && !co_await AskBeforeBuying(*gift, *person))) co_return;
    // Whatever was true before the wait is asked again after it.
    if (AcceptsGifts(*person)) BuyGift(*gift, *person);
}

std::vector<Gift> SocialManager::GenMiscGiftDataList() {
    std::vector<Gift> gifts = DatabaseHelper::instance->GetMiscGifts();
    // Removed before the list is cut to size, so gifts the player cannot buy take no places in the
    // shop.
    if (!FameUtils::IsPerkActive(FamePerk::FAME_EXCLUSIVE_GIFTS))
        std::erase_if(gifts, [](const Gift& gift) { return Contains(FameUtils::fameExclusiveGiftIds, gift.id); });
    gifts = GetElements(gifts, SocialUtils::MAX_GIFTS_TO_LOAD);
    // The price is drawn once here and kept in the gift, so the shop, the question and the charge
    // use the same figure. Opening the shop again draws new prices.
    for (Gift& gift : gifts) gift.generatedCost = Round(RandomRange(gift.min_cost, gift.max_cost));
    return gifts;
}

void SocialManager::BuyGift(const Gift& gift, Person& person) {
    // Tested before anything changes: a purchase that fails here takes no energy, raises no gift
    // count and leaves closeness alone.
    if (!MoneyChange::HasEnoughMoney(gift.generatedCost)) {
        Modals().CreateEventResultModal("Broke :(",
                                        fmt::format("You wanted to buy {}, but you did not have {} to spend.",
                                                    PrependAOrAn(gift.name), MoneyDisplayNoSign(gift.generatedCost)),
                                        "broke", {{OKAY}});
        return;
    }

    const auto energy = SocialUtils::HandleSocialEnergyForAction(SocialAction::GIFT);
    // Drawn once and kept, so that the popup, the post and the life's story quote the same phrase.
    const Reaction reaction = ReactionTo(gift, person);
    // With easyMaxCloseness set, 100 is applied whatever the reaction, even to a disliked gift.
    // The returned change, not the drawn number, is what the text reports.
    const int change = person.ChangeCloseness(easyMaxCloseness ? 100 : RandomRangeInclusive(reaction.closeness));
    // Told twice from one template: "You" and "your" for the popup, "I" and "my" for the post and
    // the story of the life.
    const auto story = [&](const char* who, const char* whose) {
        return fmt::format("{} bought {} <b>{}</b> and gifted it to {} {}, {}.\n\n{} <b>{}</b> the gift!", who,
                           PrependAOrAn(MoneyDisplayNoSign(-gift.generatedCost)), gift.name, whose,
                           person.GetRelationToPlayer(), person.GetFirstName(true), person.HeOrShe(true),
                           reaction.phrase);
    };
    // Counts whatever the reaction was, so a disliked present adds to the year's number too.
    person.yearlyGiftCount++;
    MoneyChange::ChangeMoney(-gift.generatedCost);
    ChangeHappiness(GIVING_HAPPINESS);

    const std::string lines = OnNewLine(SocialUtils::GetClosenessChangeString(change, person)) + "\n" + energy.Lines();
    SocialMediaUtils::CreatePostableResultModal(story("You", "your") + lines, gift.icon,
                                                {SocialMediaTopic::GIFT, "Present!", story("I", "my"), gift.icon});
    Conclude(story("I", "my") + lines);
    AchievementManager::UpdateAchievement(AchievementUtils::GIFT_COUNT, 1, true);
    // Gifts to anybody raise the count above, but only those to a partner add their price to this
    // second achievement.
    if (dynamic_cast<Partner*>(&person))
        AchievementManager::UpdateAchievement(AchievementUtils::PARTNER_GIFT_VALUE, gift.generatedCost, true);
    // Comes last, after closeness, money, happiness and achievements have all changed, so that
    // what is saved includes them.
    ShowAndSave();
}
