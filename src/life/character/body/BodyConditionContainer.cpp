/*
 * Turns a body's stored condition into a list of rows on screen. The container copies the wanted
 * parts out of the body and finds the skin colour of the avatar. Each row fills itself from its
 * part and the static names, which leaves a plain icon key in the row. The callback then reads
 * that key and puts a tinted drawing in its place, so it must run after the row was filled.
 */
#include "life/character/body/BodyConditionContainer.h"

#include "engine/Files.h"
#include "life/character/avatar/AvatarUtils.h"
#include "life/character/body/BodyDataUtils.h"
#include "ui/Theme.h"
#include "util/ZtUtils.h"

namespace {

// The colours that the drawings have for skin, its creases and its outline, and how much darker than the skin each is.
constexpr std::pair<const char*, float> SKIN_TONES[] = {{"#fcc95b", 0}, {"#c2954a", 0.25f}, {"#ab8043", 0.35f}};

std::string InSkin(const std::string& iconKey, Color skin) {
    std::string drawing = engine::ReadAsset("icons/drawn/" + ZtUtils::ShortenPathName(iconKey) + ".svg");
    // The drawn colours are matched with their "#", so this has to happen before the escaping
    // below changes that sign.
    for (const auto& [drawn, shade] : SKIN_TONES)
        drawing = ZtUtils::ReplaceAll(drawing, drawn, "#" + skin.Towards(Color::Rgb(0), shade).Hex().substr(0, 6));
    // In a URI a bare "#" would start the fragment and cut the drawing off there, hence "%23".
    return "data:image/svg+xml," + ZtUtils::ReplaceAll(ZtUtils::ReplaceAll(drawing, "#", "%23"), "\n", " ");
}

}  // namespace

void BodyStatSliderContainer::UpdateObj(const BodyPartData& part) {
    const BodyPartStaticData& names = BodyDataUtils::bodyPartStaticDataDict.at(part.bodyPartType);
    icon = names.icon;
    sliderLabel = names.name;
    sliderValue = fmt::format("<b>{}</b>", part.health);
    maxHealthText = fmt::format("<b>/{}</b>", part.maxHealth);
    slider = part.GetHealthPct();
    injuredText.SetActive(part.isInjured);

    const ThemeDataClass& theme = Colors();
    const Color color = part.health == BodyPartData::FULL_HEALTH ? theme.posGreenColor
                        : part.isInjured                         ? theme.negRedColor
                                                                 : theme.textColor;
    sliderValue.SetColor(color);
    maxHealthText.SetColor(color);
}

void BodyConditionContainer::UpdateObj(const BodyData& bodyData, const AvatarData* avatarData,
                                       const std::optional<std::vector<BodyPartType>>& bodyPartsList) {
    std::vector<BodyPartData> parts;
    // The rows keep the order of the list. The body is const here, so each part is a copy, and one
    // that the map lacks shows as sound.
    for (const BodyPartType type : bodyPartsList.value_or(std::vector(ALL_BODY_PARTS.begin(), ALL_BODY_PARTS.end())))
        parts.push_back(bodyData.GetBodyPartData(type));
    const Color skin = AvatarUtils::GetRaceColor(avatarData ? ZtUtils::ToLower(avatarData->bodyType) : "");
    bodyPartSliders.Show<BodyStatSliderContainer>(
        parts, [skin](BodyStatSliderContainer& row, const auto&) { row.icon = InSkin(row.icon.Get(), skin); });
}
