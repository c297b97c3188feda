// For tools/playtest and the gallery: a musician at once, the career's switches, and the dialogs of its frame.
#include "careers/music/MusicSwitches.h"
#include "careers/music/MusicianData.h"
#include "careers/music/awards/AwardCeremonyModal.h"
#include "careers/music/awards/Awards.h"
#include "careers/music/awards/AwardsListObj.h"
#include "careers/music/busking/Busking.h"
#include "careers/music/concerts/MusicVenue.h"
#include "careers/music/entry/BecomeMusicianModal.h"
#include "careers/music/entry/Entry.h"
#include "careers/music/genres/MusicGenreListObj.h"
#include "careers/music/panel/MusicianSettingsModal.h"
#include "careers/music/playtest/BeMusician.h"
#include "careers/music/practice/Lessons.h"
#include "careers/music/practice/Practice.h"
#include "careers/music/skills/SkillCards.h"
#include "careers/music/skills/SkillLevels.h"
#include "core/actions/Telling.h"
#include "player/Commands.h"
#include "progression/ProgressionUtils.h"
#include "ui/gallery/Exhibits.h"
#include "ui/modal/ListModalData.h"

using namespace MusicianUtils;
using namespace Telling;

namespace {

// Turns the player into a musician of a chosen level, or opens one of the career's dialogs at
// once, and enlists both in static lists next to the switches. The command writes the skills first
// and enters the career afterwards. The dialogs for entry, genres and skills are enlisted
// directly; the others go through AsMusician, as they work on a musician's record or its generated
// awards and venues.
void MakeMusician(Player&, Words& words) {
    const int level = AsNumber(words.Next(), 1);
    // A level begins at the experience required for the one before it, hence the minus one: level
    // 5 gets the requirement for level 4, and level 1 that for level 0. Only skills already in the
    // map are written.
    for (const MusicSkillType skill : ZtUtils::GetKeys(GetPlayerMusicSkillMap()))
        GetPlayerMusicSkillMap()[skill] = GetSkillExpReqForLevel(level - 1);
    BeMusician();
}

// Returns a copy of the list, but its pointers lead to the same awards as those in the musician's
// record. Needs at least one generated award, since the first is changed.
MusicianData::List<MusicAward> SomeAwards() {
    GenerateYearlyAwards();
    // A new id belongs to nobody, so the first award is certain to have a winner other than the
    // player.
    SafeGetMusicianData().generatedYearlyAwards.front()->winnerId = Guid::NewGuid();
    return SafeGetMusicianData().generatedYearlyAwards;
}

void ShowEntry() { Modals().Open<BecomeMusicianModal>()->UpdateModal(0, "", true, true); }
void ShowGenres() { ViewAllGenres(false); }
void ShowSkills() { ShowSkillsGridModal(GetPlayerMusicSkillMap(), false); }
void ShowPractice() { PracticeSong(); }
void ShowCeremony() { Modals().Open<AwardCeremonyModal>()->UpdateModal(SomeAwards()); }
void ShowTrophies() {
    // The trophies are only there to be looked at, so no row can be selected.
    Modals().CreateNewListModal({.selectionMode = SelectionMode::DISABLED,
                                 .titleText = "Awards",
                                 .dataList = ListOf<AwardsListObj>(SomeAwards())});
}
// Takes the first generated venue; at() throws if there is none.
void ShowBusk() { HandleOngoingBusk(SafeGetMusicianData().generatedVenues.at(0)); }

const Enlist<Command> COMMANDS = {
    {"musician LEVEL", "enters the music career, with every skill at that level", MakeMusician}};

const Enlist<Switch> SWITCHES = {
    OWN_SWITCH(ignoreFocusUsage),
    OWN_SWITCH(instantSongCreate),
    OWN_SWITCH(maxQuality),
    OWN_SWITCH(maxPopularity),
    OWN_SWITCH(recordLabelAlwaysAccepts),
    OWN_SWITCH(disableAlbumRecordLabelCheck),
    OWN_SWITCH(inviteAlwaysAccept),
    OWN_SWITCH(guestPerfAlwaysAccept),
    OWN_SWITCH(gigAlwaysAccept),
    OWN_SWITCH(alwaysPerfectTOURPerformance),
    OWN_SWITCH(alwaysSuccessBusk),
    OWN_SWITCH(alwaysDiscoveredInBusk),
    OWN_SWITCH(alwaysNominated),
    OWN_SWITCH(alwaysWinAwards),
    OWN_SWITCH(disableAwardCeremony),
};

// AsMusician takes its function as a template argument, so a dialog that needs data, such as
// HandleOngoingBusk with its venue, gets a small function of its own above.
const Enlist<Exhibit> EXHIBITS = {
    {"Stage name", ShowEntry, true},
    {"Genres", ShowGenres, true},
    {"Music skills", ShowSkills, true},
    {"Music lesson", AsMusician<TakeLessons>, true},
    {"Song practice", AsMusician<ShowPractice>, true},
    {"Award ceremony", AsMusician<ShowCeremony>, true},
    {"Music awards", AsMusician<ShowTrophies>, true},
    {"Musician settings", AsMusician<MusicianSettingsModal::Show>, true},
    {"Busking corners", AsMusician<ShowBuskLocationList>, true},
    {"Busking", AsMusician<ShowBusk>, true},
};

}  // namespace
