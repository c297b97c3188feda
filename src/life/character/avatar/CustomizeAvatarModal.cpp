/*
 * Runs the editor in which a look is tried on and then paid for or handed back. It holds two
 * copies of the look, the one it opened with and the preview; clicks change the preview, and the
 * price is the difference between the two. ShowCategory rebuilds the lists of parts and colours,
 * while UpdateModal refreshes pictures, marks and price after each change. Whether a callback was
 * given decides how it ends: with one, the preview is passed on for free, and without one, Save
 * asks for life points and BuyLook stores the look as the player's.
 */
#include "life/character/avatar/CustomizeAvatarModal.h"

#include "core/GameData.h"
#include "core/SecureGameData.h"
#include "core/stats/PlayerStatsManager.h"
#include "life/character/avatar/AvatarManager.h"
#include "meta/lifepoints/LifePointsManager.h"
#include "meta/lifepoints/LpUtils.h"
#include "save/SaveDataManager.h"
#include "ui/modal/ModalManager.h"
#include "util/ZtUtils.h"

using namespace AvatarUtils;
using ZtUtils::NumbersWithCommas;

namespace {

// It opens on the category that it was left on.
int lastCategory = 0;

// Numbers come back as text, like the ids in the editor's lists, so one comparison serves both the
// selected mark and the price.
std::string PartOf(const AvatarData& look, AvatarType type) {
    switch (type) {
        case AvatarType::HAIR:
            return std::to_string(look.hairID);
        case AvatarType::OUTFIT:
            return std::to_string(look.outfitID);
        default:
            return type == AvatarType::BODY   ? look.bodyType
                   : type == AvatarType::FACE ? look.faceType
                                              : look.facialHairID;
    }
}

// The look is taken by value, so UpdateModal can dress a copy in each part without touching the
// preview. std::stoi throws on text that isn't a number, so the ids of hair and outfits must be
// digits.
AvatarData Wearing(AvatarData look, AvatarType type, const std::string& part) {
    if (type == AvatarType::HAIR) look.hairID = std::stoi(part);
    if (type == AvatarType::OUTFIT) look.outfitID = std::stoi(part);
    if (type == AvatarType::BODY) look.bodyType = part;
    if (type == AvatarType::FACE) look.faceType = part;
    if (type == AvatarType::FACIAL_HAIR) look.facialHairID = part;
    return look;
}

// For a category that has colours.
auto& ColorOf(auto& look, AvatarType type) {
    // This is a reference into the look, so the same helper both reads and dyes. Skin and face
    // would end up at the facial hair's colour, hence the need to check hasColors first.
    return type == AvatarType::HAIR     ? look.hairColor
           : type == AvatarType::OUTFIT ? look.outfitColor
                                        : look.facialHairColor;
}

std::optional<LPItemType> ItemFor(const std::string& palette) {
    // Palettes are known by their displayed name; one that matches neither counts as free.
    if (palette == VIBRANT_HAIR_DROPDOWN_OPTION) return LPItemType::HAIR_BRIGHT_COLORS;
    if (palette == BRIGHT_OUTFITS_DROPDOWN_OPTION) return LPItemType::OUTFITS_BRIGHT_COLORS;
    return {};
}

std::vector<ui::Option> PalettesOf(AvatarType type) {
    std::vector<ui::Option> palettes = GetColorDropdownDataForType(type);
    // A free palette gets no picture, and the others show a lock until the account has their item.
    for (ui::Option& palette : palettes)
        if (const auto item = ItemFor(palette.text))
            palette.picture = LpUtils::HasItem(*item) ? "lp_icon" : "icon:lock";
    return palettes;
}

}  // namespace

void CustomizeAvatarListObj::UpdateObj(const CustomizeAvatarData& data) {
    selectBtn = data.name;
    previewIcon = data.picture;
}

void CustomizeColorListObj::UpdateObj(const CustomizeAvatarColorData& data) {
    selectBtn = data.name;
    bkg.SetColor(data.color);
}

CustomizeAvatarModal::CustomizeAvatarModal() {
    titleText = "Change Look";
    std::vector<ui::Option> categories;
    for (const auto& [type, category] : avatarCategoryTypeMap) categories.push_back({category.name, category.iconName});
    categoryButtons.Offer(std::move(categories));
    categoryButtons = lastCategory;
    categoryButtons.onEnter = [this] { ShowCategory(); };
    paletteDropdown.onEnter = [this] { ChoosePalette(paletteDropdown.Get()); };
    // Only the look goes back; the category and palette on show stay as they are.
    resetBtn.onClick = [this] {
        previewAvatarData = initAvatarData;
        UpdateModal();
    };
    randomizeBtn.onClick = [this] { Randomize(); };
    saveBtn.onClick = [this] { Save(); };
    AnswerWith(cancelBtn, ModalAnswer::CLOSED);
}

void CustomizeAvatarModal::ShowModal() {
    // This also makes a record where there is none, which the dereference below relies on.
    AvatarManager::UpdatePlayerAvatar();
    ShowModal(*Life().avatarData, {});
}

void CustomizeAvatarModal::ShowModal(const AvatarData& avatarData, OnSaved callback) {
    const auto modal = std::make_shared<CustomizeAvatarModal>();
    modal->initAvatarData = modal->previewAvatarData = avatarData;
    // Both texts must be set before the callback is moved from.
    modal->lpDispText.SetActive(!callback);
    modal->totalCostText.SetActive(!callback);
    modal->callback = std::move(callback);
    // The looks and the callback have to be in place by now, because this draws the preview and
    // decides whether the balance limits saving.
    modal->ShowCategory();
    ModalManager::instance->Show(modal, Turn::AT_ONCE);
}

// A baby's locked button reads "Age 3", the first age with a layered face. The dead get no text,
// as no age would unlock it.
void CustomizeAvatarModal::Offer(ui::Button& button, int age, bool isDead) {
    button.SetInteractable(!AvatarManager::ShouldGetStatic(age, isDead),
                           isDead ? "" : fmt::format("Age {}", AGE_BABY + 1));
}

AvatarType CustomizeAvatarModal::SelectedCategory() const {
    return avatarCategoryTypeMap.begin()[categoryButtons.Get()].first;
}

void CustomizeAvatarModal::ShowCategory() {
    lastCategory = categoryButtons.Get();
    const AvatarType type = SelectedCategory();
    const CustomizeCategoryItemData& category = avatarCategoryTypeMap.at(type);

    const auto wear = [this, type](const ToggleListData& part) {
        previewAvatarData = Wearing(previewAvatarData, type, part.id);
        UpdateModal();
    };
    // Kept in a local because the loop below runs over a vector inside this map, which has to
    // outlive it.
    const auto partSets = GetPartsMapForType(type);
    std::vector<CustomizeAvatarData> parts;
    for (const std::string& id : partSets.at(DEFAULT_DROPDOWN_OPTION))
        parts.push_back({{.id = id, .onToggled = wear}, fmt::format("{} {}", category.name, parts.size() + 1)});
    categoryOptionsListAdapter.SetItems<CustomizeAvatarListObj>(parts);

    std::vector<ui::Option> palettes = PalettesOf(type);
    // The dropdown shows when a second palette exists, owned or locked: hair and outfits have two,
    // facial hair has one. The size is read before the list is moved away.
    paletteDropdown.SetActive(category.hasColors && palettes.size() > 1);
    paletteDropdown.Offer(std::move(palettes));
    // Set before ListColors, which reads the dropdown's text. If the look wears a bright colour,
    // no swatch is marked until that palette is chosen.
    paletteDropdown = 0;
    colorLabel = category.name + " Color";
    colorLabel.SetActive(category.hasColors);
    ListColors();
    UpdateModal();
}

// A locked palette drops back to the basic one and opens a purchase. Once bought, this runs again
// with the same index, finds the item owned and shows its colours.
void CustomizeAvatarModal::ChoosePalette(int index) {
    const std::vector<ui::Option> palettes = PalettesOf(SelectedCategory());
    const auto item = ItemFor(palettes.at(index).text);
    const bool isOwned = !item || LpUtils::HasItem(*item);
    // Offered anew so that the lock is gone after a purchase.
    paletteDropdown.Offer(palettes);
    paletteDropdown = isOwned ? index : 0;
    ListColors();
    UpdateModal();
    if (isOwned) return;
    // The purchase answers later, so its callbacks hold the modal to keep `this` valid until then.
    const ModalPtr keepAlive = shared_from_this();
    // An ad that was watched on the way has changed the balance.
    LifePointsManager::instance->BuyItem(
        *item, [this, keepAlive, index] { ChoosePalette(index); }, [this, keepAlive] { UpdateModal(); });
}

void CustomizeAvatarModal::ListColors() {
    const AvatarType type = SelectedCategory();
    const auto palettes = GetColorMapForType(type);
    std::vector<CustomizeAvatarColorData> swatches;
    if (avatarCategoryTypeMap.at(type).hasColors)
        for (const Color color : palettes.at(paletteDropdown.GetText())) {
            const auto dye = [this, type, color](const ToggleListData&) {
                ColorOf(previewAvatarData, type) = color;
                UpdateModal();
            };
            // Swatches carry no id; UpdateModal recognises the chosen one by its colour.
            swatches.push_back({{.onToggled = dye}, fmt::format("Color {}", swatches.size() + 1), color});
        }
    colorOptionsListAdapter.SetItems<CustomizeColorListObj>(swatches);
}

// Each part is drawn on the current preview, so a new skin or hair colour shows in all the
// pictures of the list. The records are changed in place, and the lists must be refreshed after
// that.
void CustomizeAvatarModal::UpdateModal() {
    const AvatarType type = SelectedCategory();
    previewAvatar.UpdateObj(previewAvatarData);
    for (const auto& part : RecordsOf<CustomizeAvatarData>(categoryOptionsListAdapter.Data())) {
        part->picture = PictureOf(Wearing(previewAvatarData, type, part->id));
        part->isSelected = part->id == PartOf(previewAvatarData, type);
    }
    for (const auto& swatch : RecordsOf<CustomizeAvatarColorData>(colorOptionsListAdapter.Data()))
        swatch->isSelected = swatch->color == ColorOf(previewAvatarData, type);
    categoryOptionsListAdapter.Refresh();
    colorOptionsListAdapter.Refresh();

    // With a cost of 3 and a balance of 1, two are missing and the button says "2 LP short". A
    // look edited for a callback ignores the balance.
    const int cost = TotalCost(), missing = cost - Account().lifePoints;
    lpDispText = NumbersWithCommas(Account().lifePoints);
    totalCostText = NumbersWithCommas(cost);
    if (callback || missing <= 0) saveBtn.SetInteractable(true);
    else saveBtn.SetInteractable(false, fmt::format("{} LP short", missing));
}

// Draws from the basic palettes alone, so it can't hand out a colour that has to be bought. It
// changes just the preview, and Reset undoes it.
void CustomizeAvatarModal::Randomize() {
    using ZtUtils::GetRandomFromList;
    AvatarData& look = previewAvatarData;
    look.bodyType = GetRandomFromList(allBodyTypes);
    look.faceType = GetRandomFromList(allFaceTypes);
    look.hairID = std::stoi(GetRandomFromList(allHairIDs));
    look.outfitID = std::stoi(GetRandomFromList(allOutfitIDs));
    look.hairColor = look.facialHairColor = GetRandomFromList(basicHairColors);
    look.outfitColor = GetRandomFromList(basicOutfitColors);
    look.facialHairID = GetRandomFromList(allFacialHairs);
    UpdateModal();
}

// Part and colour count separately: new hair in a new colour costs 2, and going back to the first
// hair and colour costs 0.
int CustomizeAvatarModal::CostOf(AvatarType type) const {
    const bool hasNewPart = PartOf(previewAvatarData, type) != PartOf(initAvatarData, type);
    const bool hasNewColor =
        avatarCategoryTypeMap.at(type).hasColors && ColorOf(previewAvatarData, type) != ColorOf(initAvatarData, type);
    return (hasNewPart + hasNewColor) * GetAvatarTypeLpCost(type);
}

// Skin and face can add 1 each and the other three categories 2 each, so a full change costs 8.
int CustomizeAvatarModal::TotalCost() const {
    int cost = 0;
    for (const auto& [type, category] : avatarCategoryTypeMap) cost += CostOf(type);
    return cost;
}

void CustomizeAvatarModal::Save() {
    if (callback) return Answer(0, [this] { callback(previewAvatarData); });
    const int cost = TotalCost(), balance = Account().lifePoints;
    std::string question =
        fmt::format("Save changes to your avatar for {}?", ZtUtils::StringLPColor(NumbersWithCommas(cost) + " LP"));
    // The warning depends on hair or outfit being part of the price; a new face alone doesn't
    // bring it up.
    if (Life().age < AGE_TEEN && CostOf(AvatarType::HAIR) + CostOf(AvatarType::OUTFIT) > 0)
        question += fmt::format("\n\n<i>Your hair and clothes will change again at {}.</i>", AGE_TEEN);
    ModalManager::instance->CreateLPBuyModal(
        "Change Look", question, NumbersWithCommas(balance), NumbersWithCommas(balance - cost), "mirror",
        {{"Save", [this, keepAlive = shared_from_this()] { BuyLook(); }}, {"Cancel"}});
}

void CustomizeAvatarModal::BuyLook() {
    // Checked again on confirmation, since the balance may have changed while the question was
    // open.
    if (TotalCost() > Account().lifePoints) return UpdateModal();
    Answer(0, [this] {
        // The payment and the new look both come before the save, so that they are stored
        // together.
        LpUtils::ChangeLp(-TotalCost(), false);
        // A new record replaces the old one, so whoever still holds the old pointer keeps the
        // former look.
        Life().avatarData = std::make_shared<AvatarData>(previewAvatarData);
        PlayerStatsManager::instance->UpdatePlayerStats();
        SaveDataManager::instance->SaveLifeAndAccount();
        ModalManager::instance->CreateAvatarConfirmModal("Fresh Look", "Your look has changed!", previewAvatarData, {},
                                                         {.turn = Turn::AT_ONCE});
    });
}
