/*
 * Offers the cheats of the music career as a list of buttons. Most are plain functions wrapped by
 * WithoutFocus, which lifts the cost in focus while the cheat runs, then shows and saves the
 * result. Cheat mode is different: it sets a group of switches that stay as they are until it is
 * toggled again.
 */
#include "careers/music/panel/MusicianSettingsModal.h"

#include "careers/music/MusicSwitches.h"
#include "careers/music/MusicianData.h"
#include "careers/music/charts/Charts.h"
#include "careers/music/entry/Entry.h"
#include "careers/music/groups/FamousMusicians.h"
#include "careers/music/skills/SkillGains.h"
#include "careers/music/skills/SkillLevels.h"
#include "careers/music/songs/Release.h"
#include "careers/music/songs/Song.h"
#include "careers/music/songs/Songs.h"
#include "core/actions/Telling.h"

using namespace MusicianUtils;
using namespace Telling;

namespace {

// The button texts in Show spell out 10 and 50 themselves, so change them together with these
// numbers.
constexpr int SOME_EXP = 200, SOME_LEVEL = 10, MANY_DRAFTS = 50;

void ToggleCheatMode() {
    MusicSwitches& all = Switches();
    // One switch speaks for all: the rest take the opposite of its present value, so a mixed set
    // becomes uniform after one press. Show picks its caption by the same switch.
    const bool isOn = !all.ignoreFocusUsage;
    for (bool* flag : {&all.inviteAlwaysAccept, &all.guestPerfAlwaysAccept, &all.recordLabelAlwaysAccepts,
                       &all.disableAlbumRecordLabelCheck, &all.ignoreFocusUsage, &all.gigAlwaysAccept,
                       &all.instantSongCreate, &all.alwaysDiscoveredInBusk, &all.maxQuality, &all.maxPopularity})
        *flag = isOn;
}

void DebugInit() {
    InitMusician(0, "test");
    MusicianData& musician = SafeGetMusicianData();
    // The first entry names the tuple type, and the other two take it over.
    for (const auto& [name, genre, quality] :
         {std::tuple("test", MusicGenre::EDM, 20), {"test2", MusicGenre::RAP, 40}, {"test3", MusicGenre::HIPHOP, 60}}) {
        const auto song = std::make_shared<Song>();
        song->id = Guid::NewGuid();
        song->name = name;
        song->artistId = musician.artistId;
        song->artistName = musician.stageName;
        song->genre = genre;
        song->quality = quality;
        musician.songs[song->id] = song;
    }
}

void MakeNewStars() {
    GenerateFamousMusiciansAndGroups(true);
    GenerateTopSongsOfYear();
    GenerateTopSongsAllTime();
}

void SetAllSkills(double exp) {
    // Every skill gets the same experience. The title is stored and not worked out when shown, so
    // it has to be renewed afterwards, from the new values.
    for (const MusicSkillType skill : ZtUtils::GetKeys(GetPlayerMusicSkillMap())) GetPlayerMusicSkillMap()[skill] = exp;
    SafeGetMusicianData().musicianTitle = GetMusicianTypeStringFromSkills(GetPlayerMusicSkillMap(), true);
}

void WriteManyDrafts() {
    for (int i = 0; i < MANY_DRAFTS; i++) CreateAutoSong();
}

void ReleaseAllDrafts() {
    std::vector<MusicPlatform> everywhere;
    // Uses every streaming platform and does not ask GetMaxPlatforms, so the record label sets no
    // limit here.
    for (const MusicPlatformStaticData& row : GetStreamingPlatforms()) everywhere.push_back(row.platform);
    for (const auto& draft : SafeGetMusicianData().GetAllUnreleasedSongs()) ReleaseSongAndGetPlays(draft, everywhere);
}

ui::Action WithoutFocus(void (*cheat)()) {
    return [cheat] {
        // Remembers the old value instead of just switching off afterwards, so cheat mode, if it
        // was on, is still on when the cheat is done.
        const bool wasIgnored = std::exchange(Switches().ignoreFocusUsage, true);
        cheat();
        Switches().ignoreFocusUsage = wasIgnored;
        ShowAndSave();
    };
}

}  // namespace

void MusicianSettingsModal::Show() {
    const auto modal = Modals().Open<MusicianSettingsModal>(Turn::AT_ONCE);
    modal->titleText = "Musician Settings";
    // Cheat mode must not go through WithoutFocus. That would set ignoreFocusUsage before the
    // toggle reads it and put the old value back afterwards, so the mode could never be turned on.
    // Its caption is chosen once, when the dialog opens.
    modal->OfferCheats({
        {Switches().ignoreFocusUsage ? "Turn Off Cheat Mode" : "Turn On Cheat Mode",
         [me = modal.get()] { me->Answer(0, ToggleCheatMode); }},
        {"Init Musician", WithoutFocus(DebugInit)},
        {"Generate all famous musicians & groups", WithoutFocus(MakeNewStars)},
        {"Gain Skill Exp", WithoutFocus([] { GainSkillExp(MusicSkillType::GUITAR, SOME_EXP); })},
        {"All skills Level 10", WithoutFocus([] { SetAllSkills(GetSkillExpReqForLevel(SOME_LEVEL - 1)); })},
        {"Reset all skills", WithoutFocus([] { SetAllSkills(0); })},
        {"Create 50 Unreleased", WithoutFocus(WriteManyDrafts)},
        {"Release all unreleased songs", WithoutFocus(ReleaseAllDrafts)},
    });
}
