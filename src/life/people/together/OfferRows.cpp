/*
 * Copies one offer, be it an outing, a gift or a child to adopt, into the widgets of its list row,
 * with a price of zero shown as a green "Free".
 */
#include "life/people/together/OfferRows.h"

#include "core/texts/Figures.h"
#include "life/people/children/Child.h"
#include "staticdata/EverydayRows.h"
#include "util/ZtUtils.h"

using namespace ZtUtils;

// The description needs at least one character: substr(1) throws std::out_of_range on an empty
// string.
void QualityTimeListObj::UpdateObj(const QualityTime& activity) {
    icon = activity.icon_path;
    // Only the first letter: the Ferris wheel keeps its capital.
    activityNameText = ToUpper(activity.description.substr(0, 1)) + activity.description.substr(1);
    sauceText = activity.sauce;
    costText = PriceOrFree(activity.generatedCost);
}

void MiscGiftListObj::UpdateObj(const Gift& gift) {
    icon = gift.icon;
    giftNameText = gift.name;
    descriptionText = ToTitleCase(gift.type);
    costText = PriceOrFree(gift.generatedCost);
}

void AdoptChildListObj::UpdateObj(const Child& child) {
    avatarObject.UpdateObj(child);
    nameText = child.GetFirstName();
    descText = child.adoptionDesc;
    healthSlider = child.GetStat(Stat::health);
    appearanceSlider = child.GetStat(Stat::appearance);
    intelligenceSlider = child.GetStat(Stat::intelligence);
}

std::string PriceOrFree(double price) { return price == 0 ? StringGreen(Bold("Free")) : PriceTag(price); }
