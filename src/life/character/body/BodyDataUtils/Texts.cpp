// What the parts of a body are called, and how heights, weights and injuries are written.
#include "core/GameData.h"
#include "engine/Screen.h"
#include "life/character/body/BodyDataUtils.h"
#include "staticdata/DatabaseHelper.h"
#include "ui/images/PlayerImgHelper.h"
#include "util/ZtUtils.h"

namespace {

constexpr int INCHES_PER_FOOT = 12;
// Compared letter for letter with the entries of bodyPartFlavDict, so a spot that is renamed there
// must be renamed here too, or it is no longer held back.
constexpr std::string_view ADULTS_SPOTS[] = {"Pelvis", "Weenis"};  // Never named of who is under 18.

bool IsImperial() { return ZtUtils::IsPrefOn(ZtUtils::PREF_UNITS); }

// The amount must already be in the unit that is passed, since nothing is converted here.
std::string Measure(double amount, const std::string& unit, bool isChange) {
    return isChange ? ZtUtils::NumberChangeDisplayFormat(amount, true, unit, true)
                    : ZtUtils::NumbersWithCommasWithDecimals(amount) + " " + unit;
}

// Without a name the line begins with the thing that changed; with one, the possessive of the name
// goes before it.
std::string ChangeLine(const std::string& name, const std::string& what, const std::string& change) {
    return ZtUtils::StatChangeFormat(name.empty() ? what : ZtUtils::AppendPossessiveForName(name) + " " + what, change);
}

}  // namespace

namespace BodyDataUtils {

const OrderedMap<BodyPartType, BodyPartStaticData> bodyPartStaticDataDict = {
    {BodyPartType::HEAD, {"Head", "head", PlayerImgHelper::GetPath(PlayerIcon::BODY_PART_HEAD)}},
    {BodyPartType::BODY, {"Torso", "torso", PlayerImgHelper::GetPath(PlayerIcon::BODY_PART_BODY)}},
    {BodyPartType::ARMS, {"Arms", "arm", PlayerImgHelper::GetPath(PlayerIcon::BODY_PART_ARMS)}},
    {BodyPartType::LEGS, {"Legs", "leg", PlayerImgHelper::GetPath(PlayerIcon::BODY_PART_LEGS)}},
    {BodyPartType::FEET, {"Feet", "feet", PlayerImgHelper::GetPath(PlayerIcon::BODY_PART_FEET)}},
};

// Injuries draw their spot from here. Each part must keep at least one spot after those in
// ADULTS_SPOTS are taken out, or a minor would have nothing to draw from.
const OrderedMap<BodyPartType, std::vector<std::string>> bodyPartFlavDict = {
    {BodyPartType::HEAD,
     {"Forehead", "Temples", "Eyebrows", "Eyes", "Nose", "Mouth", "Ears", "Cheeks", "Jaw", "Nape", "Chin"}},
    {BodyPartType::BODY,
     {"Chest", "Abdomen", "Ribcage", "Waist", "Pelvis", "Hip", "Stomach", "Core", "Sternum", "Spine", "Solar Plexus"}},
    {BodyPartType::ARMS,
     {"Shoulder", "Forearm", "Elbow", "Wrist", "Palm", "Fingers", "Thumb", "Knuckles", "Nails", "Biceps", "Triceps",
      "Weenis"}},
    {BodyPartType::LEGS, {"Thigh", "Knee", "Shin", "Calf", "Patella", "Quadriceps", "Hamstrings", "Fibula"}},
    {BodyPartType::FEET,
     {"Ankle", "Instep", "Sole", "Heel", "Big Toe", "Second Toe", "Third Toe", "Fourth Toe", "Pinky Toe", "Arch"}},
};

std::string GetHeightSuffix() { return IsImperial() ? "in" : "cm"; }
std::string GetWeightSuffix() { return IsImperial() ? "lb" : "kg"; }

// Takes centimetres, whatever the player's units are. Feet and inches are for imperial units
// alone, and that form ignores useChangeFormat.
std::string GetHeightDisplay(double height, bool useChangeFormat, bool useFeetInches) {
    if (IsImperial() && useFeetInches) {
        // Cut to whole inches before the split, so the remainder stays between 0 and 11: 180 cm is
        // 70.87 inches, cut to 70, and reads 5'10".
        const int inches = FloorToInt(cmToInches(height));
        return fmt::format("{}'{}\"", inches / INCHES_PER_FOOT, inches % INCHES_PER_FOOT);
    }
    // The conversion and the suffix follow the same preference, which keeps the number and its
    // unit in step.
    return Measure(IsImperial() ? cmToInches(height) : height, GetHeightSuffix(), useChangeFormat);
}

// Takes kilograms and converts them for display only.
std::string GetWeightDisplay(double weight, bool useChangeFormat) {
    return Measure(IsImperial() ? kgToPounds(weight) : weight, GetWeightSuffix(), useChangeFormat);
}

std::string GetHeightChangeString(double changeAmount, const std::string& name) {
    // Feet and inches stay off, as that form has no sign for a change: 5 cm of growth would read
    // 0'1".
    return ChangeLine(name, "Height", GetHeightDisplay(changeAmount, true, false));
}

std::string GetWeightChangeString(double changeAmount, const std::string& name) {
    return ChangeLine(name, "Weight", GetWeightDisplay(changeAmount, true));
}

std::string GetBodyHealthChangeString(BodyPartType type, int change, const std::string& name) {
    // No change gives an empty string instead of a line about nothing.
    if (change == 0) return {};
    return ChangeLine(name, bodyPartStaticDataDict.at(type).name + " Condition",
                      ZtUtils::NumberChangeDisplayFormat(change, true));
}

// Joins a random injury with a random spot that suits the age, then the part in brackets. The
// pieces are cased before they are put together, so the bold tags keep their own case.
std::string GetInjuryFlavour(BodyPartType partType, bool titleCase, int age) {
    const auto cased = [&](const std::string& words) { return titleCase ? ZtUtils::ToTitleCase(words) : words; };
    const std::string harm = DatabaseHelper::instance->GetInjury().past_tense;
    return ZtUtils::StringRed(fmt::format("{} (<b>{}</b>)", cased(harm + " " + GetRandomSpot(partType, age)),
                                          cased(bodyPartStaticDataDict.at(partType).singularName)));
}

std::string GetRandomSpot(BodyPartType partType, int age) {
    // A copy, because the erasing below must not thin out the shared dictionary.
    std::vector<std::string> spots = bodyPartFlavDict.at(partType);
    if (age < GameData::ADULT_AGE)
        std::erase_if(spots, [](const std::string& spot) { return std::ranges::count(ADULTS_SPOTS, spot) > 0; });
    // Lowered only after the filter, which needs the capitals of the list. For a minor the torso
    // has 10 of its 11 spots left, and the arms 11 of 12.
    return ZtUtils::ToLower(ZtUtils::GetRandomFromList(spots));
}

std::vector<std::string> GetBodyPartIcons(const std::vector<BodyPartType>& parts) {
    std::vector<std::string> icons;
    for (const BodyPartType type : parts) icons.push_back(bodyPartStaticDataDict.at(type).icon);
    return icons;
}

}  // namespace BodyDataUtils
