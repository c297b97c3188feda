/*
 * Fills the career's first page and opens what lies behind its buttons. The constructor connects
 * the buttons once, and Update copies the musician's present state into the texts, tiles and genre
 * list. The tiles and the action panel share GroupIcon, LabelIcon and the functions they open, so
 * both show the same picture and lead to the same place. Whether there is a group or a label
 * decides the wording in both.
 */
#include "careers/music/MusicianData.h"
#include "careers/music/awards/Awards.h"
#include "careers/music/entry/Entry.h"
#include "careers/music/genres/MusicGenreListObj.h"
#include "careers/music/groups/Groups.h"
#include "careers/music/groups/MusicGroup.h"
#include "careers/music/labels/Labels.h"
#include "careers/music/labels/RecordLabel.h"
#include "careers/music/panel/MusicianPanel.h"
#include "careers/music/panel/MusicianSettingsModal.h"
#include "careers/music/practice/Lessons.h"
#include "careers/music/practice/Practice.h"
#include "careers/music/skills/SkillCards.h"
#include "careers/music/skills/SkillLevels.h"
#include "core/actions/Telling.h"
#include "ui/Theme.h"
#include "ui/images/MusicianImgHelper.h"
#include "util/DebugUtils.h"

using namespace MusicianUtils;
using namespace Telling;
using namespace ZtUtils;
using MusicianImgHelper::GetPath;

namespace {

// The others are behind "All".
constexpr int GENRES_ON_PAGE = 5;

// Looks for the label at the moment of the press, so one handler serves both cases and need not be
// replaced when the musician signs or leaves.
void OpenLabel() {
    if (SafeGetMusicianData().HasRecordLabel()) ViewRecordLabel();
    else OpenRecordLabelList();
}

std::string GroupIcon() {
    return GetPath(SafeGetMusicianData().group ? MusicianIcon::GROUP_BAND : MusicianIcon::MUSIC_GROUP);
}

std::string LabelIcon() {
    // Null without a label. The autograph then stands in for the picture of the label's tier.
    const auto label = SafeGetMusicianData().GetRecordLabel();
    return label ? GetRecordLabelTierImage(label->tier) : GetPath(MusicianIcon::AUTOGRAPH);
}

void ShowActionPanel() {
    // The grid is put together anew at each opening, so its captions, icons and colours fit the
    // group and label of that moment. It does not follow later changes while it is open.
    const MusicianData& musician = SafeGetMusicianData();
    const bool isSigned = musician.HasRecordLabel();
    Modals().CreateButtonGridModal(
        "Musician Actions", {{"Change\nStage Name", "rename", [] { ChangeStageName(); }},
                             {"Take\nLesson", GetPath(MusicianIcon::MUSIC_LESSON), [] { TakeLessons(); }},
                             {"Practice\nSong", GetPath(MusicianIcon::STUDIO), [] { PracticeSong(); }},
                             {musician.group ? "View\nGroup Details" : "Join/Form\nGroup", GroupIcon(), ShowGroups,
                              musician.group ? Colors().groupColor : Colors().musicianColor},
                             {isSigned ? "View\nRecord Label" : "Sign with\nRecord Label", LabelIcon(), OpenLabel,
                              isSigned ? Colors().focusColor : Colors().musicianColor},
                             {"End\nCareer", GetPath(MusicianIcon::MIC_DROP), [] { Retire(); }, Colors().darkRed}});
}

// The label goes to the tile's text and to the button itself, so the two cannot differ. The call
// is the short prompt, such as "Details" or "Search".
void Fill(IconButtonWithCTA& tile, std::string icon, const std::string& label, const char* call) {
    tile.icon = std::move(icon);
    tile.labelText = label;
    tile.btn = label;
    tile.ctaText = call;
}

}  // namespace

// Reads nothing of the musician: the handlers ask for the data when they are pressed. Anything
// that depends on the career belongs in Update.
MusicCareerPage::MusicCareerPage() {
    avatar.editBtn = "Change stage name";
    avatar.editBtn.SetActive(true);
    avatar.editBtn.onClick = [] { ChangeStageName(); };
    groupIconBtn.btn.onClick = ShowGroups;
    recordLabelIconBtn.btn.onClick = OpenLabel;
    awardsIconBtn.btn.onClick = ViewAwards;
    actionBtn.onClick = ShowActionPanel;
    viewSkillsBtn.onClick = OpenMusicSkills;
    musicianTypeBtn.onClick = [] { ViewAllGenres(false); };
    helpBtn.onClick = [] { Modals().CreateHelpModal(HelpModalType::MUSICIAN); };
    // Only a debug build shows the button, since the cheats are all that lies behind it.
    settingsBtn.SetActive(DebugUtils::IsDebug());
    settingsBtn.onClick = MusicianSettingsModal::Show;
}

// The widgets hold copies, so this must run again after a change of name, group, label or awards,
// or the page shows the old state.
void MusicCareerPage::Update() {
    const MusicianData& musician = SafeGetMusicianData();
    avatar.SetAvatar(musician.avatarID);
    artistNameText = musician.stageName;
    musicianTypeText = musician.musicianTitle;
    numSongText = NumbersWithCommas(musician.GetReleasedSongsCount());
    totalPlaysText = NumbersWithCommasShortened(musician.GetAllSongsTotalPlays(), false);
    totalSkillsText = NumbersWithCommas(GetTotalSkillLevel(GetPlayerMusicSkillMap()));
    focusSliderContainer.Update();

    // The group and the label may both be null. The tiles then read "Solo Artist" with
    // "Join/Form", and "No Label" with "Search".
    const auto& group = musician.group;
    const auto label = musician.GetRecordLabel();
    const int awards = int(musician.awards.size());
    Fill(groupIconBtn, GroupIcon(), group ? group->name : "Solo Artist", group ? "Details" : "Join/Form");
    Fill(recordLabelIconBtn, LabelIcon(), label ? label->name : "No Label", label ? "Details" : "Search");
    Fill(awardsIconBtn, GetPath(MusicianIcon::MUSICAL_AWARD), awards ? StringWithCount(awards, "Award") : "No Awards",
         "View");
    // Without awards there is nothing to view, so the tile stays visible but cannot be pressed.
    awardsIconBtn.SetInteractable(awards > 0);

    genreListAdapter.SetItems(GetElements(GetGenreRows(GetPlayerMusicSkillMap()), GENRES_ON_PAGE));
}
