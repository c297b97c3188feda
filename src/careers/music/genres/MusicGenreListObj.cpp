/*
 * Shows how good the player or the group is at each genre. GetGenreRows pairs the genres with one
 * set of skills and sorts them, and MusicGenreListObj draws a row and offers the purchase if its
 * genre is locked. ViewAllGenres opens them as a list for looking only.
 */
#include "careers/music/genres/MusicGenreListObj.h"

#include "careers/music/MusicianData.h"
#include "careers/music/genres/Genres.h"
#include "careers/music/groups/MusicGroup.h"
#include "careers/music/skills/SkillLevels.h"
#include "core/actions/Telling.h"
#include "meta/lifepoints/LPItemType.h"
#include "meta/lifepoints/LifePointsManager.h"
#include "ui/Theme.h"
#include "ui/modal/ListModal.h"
#include "ui/modal/ListModalData.h"

using namespace MusicianUtils;

namespace {

// The list that it was bought from stays open, and shows them unlocked.
void ShowBuyMoreGenresModal() {
    // Held weakly, because the list may be closed before the purchase is through. Then lock()
    // gives nothing, the cast gives null and no refresh is tried. The cast also covers a front
    // modal that isn't a list.
    const std::weak_ptr<BaseModal> openList = Telling::Modals().Front();
    LifePointsManager::instance->BuyItem(LPItemType::MUSICIAN_MORE_GENRES, [openList] {
        if (const auto list = std::dynamic_pointer_cast<ListModal>(openList.lock())) list->list.listAdapter.Refresh();
    });
}

}  // namespace

void MusicGenreListObj::UpdateObj(const MusicGenreListData& data) {
    const MusicGenreData& genre = GetGenreData(data.genre);
    // Rounded to a whole level, so the text and the slider move in steps of one.
    const double level = GetSkillLevelFromGenre(data.genre, data.skillExpMap);
    icon = genre.iconName;
    nameText = genre.displayName;
    descText = fmt::format("Level {}", level);
    avgSkillSlider = level * 100 / MAX_SKILL_LEVEL;
    skillSlidersContainer.UpdateSliders(data.genre, data.skillExpMap);

    selectBtn = genre.displayName;
    selectBtn.SetInteractable(!genre.IsLocked());
    expandBtn.SetActive(!genre.IsLocked());  // Also in a list to pick from, which a purchase mustn't close.
    unlockMoreGenresBtn.SetActive(genre.IsLocked());
    unlockMoreGenresBtn.onClick = ShowBuyMoreGenresModal;
}

ListItems MusicianUtils::GetGenreRows(const MusicSkillExpMap& skills) {
    std::vector<MusicGenreListData> rows;
    for (const MusicGenreData& data : GetGenres()) rows.push_back({data.genre, skills});
    // False sorts before true, which puts the expansion genres last, and the minus sign puts high
    // levels first. Two decimals keep 3.75 ahead of 3.5, though both rows read "Level 4". Equal
    // ones stay in the order of the table.
    std::ranges::stable_sort(rows, {}, [&](const MusicGenreListData& row) {
        return std::pair(GetGenreData(row.genre).isExpansion, -GetSkillLevelFromGenre(row.genre, skills, 2));
    });
    return ListOf<MusicGenreListObj>(rows);
}

void MusicianUtils::ViewAllGenres(bool isGroup) {
    const ThemeDataClass& theme = Colors();
    // Without a group this is null even if the group was asked for, and the title, skills and
    // colour fall back to the player's.
    const auto group = isGroup ? SafeGetMusicianData().group : nullptr;
    Telling::Modals().CreateNewListModal(
        {.selectionMode = SelectionMode::DISABLED_EXPANDABLE,
         .titleText = group ? "Group Genre" : "Genre",
         .emptyText = "No Genres Available",
         .dataList = GetGenreRows(group ? group->combinedSkillExpMap : GetPlayerMusicSkillMap()),
         .bkgColor = group ? theme.groupColor : theme.musicianColor});
}
