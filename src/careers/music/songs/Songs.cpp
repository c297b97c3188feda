#include "careers/music/songs/Songs.h"

#include "careers/music/Focus.h"
#include "careers/music/MusicianManager.h"
#include "careers/music/albums/Albums.h"
#include "careers/music/charts/Covers.h"
#include "careers/music/genres/Genres.h"
#include "careers/music/groups/MusicGroup.h"
#include "careers/music/skills/SkillGains.h"
#include "careers/music/skills/SkillLevels.h"
#include "careers/music/songs/Features.h"
#include "careers/music/songs/NewSongModal.h"
#include "careers/music/songs/RecordsPage.h"
#include "careers/music/songs/Sides.h"
#include "careers/music/songs/Song.h"
#include "core/actions/MoneyChange.h"
#include "core/actions/Telling.h"
#include "life/fame/FamousPerson.h"
#include "progression/achievements/AchievementManager.h"
#include "ui/Theme.h"
#include "ui/images/MusicianImgHelper.h"
#include "ui/widgets/ActionButtons.h"

using namespace MusicianUtils;
using namespace Telling;
using namespace ZtUtils;
using MusicianImgHelper::GetPath;

namespace {

constexpr int PERFECT_QUALITY = 100;
constexpr double SONG_QUALITY_FOCUS_MULTI = 0.2, SONG_QUALITY_SKILL_MULTI = 4;
constexpr std::pair<int, const char*> QUALITY_FROM[] = {{99, "Perfect"}, {80, "Excellent"}, {61, "Great"},
                                                        {41, "Good"},    {20, "Average"},   {INT_MIN, "Poor"}};
constexpr int AUTO_SONG_FOCUS = 50, AUTO_SONG_NUMBERS = 5000;

ModalPtr AskWriteOrCover(bool isGroup) {
    const ThemeDataClass& theme = Colors();
    return Modals().CreateTwoButtonSelectionModal("Choose to...",
                                                  {.btnText = "Write a Song",
                                                   .desc = "Write an original song",
                                                   .icon = GetPath(MusicianIcon::SONG),
                                                   .btnColor = theme.sliderGreen},
                                                  {.btnText = "Cover A Song",
                                                   .desc = "Create a cover of a popular song",
                                                   .icon = GetPath(MusicianIcon::SONG_TOP_CHART),
                                                   .btnColor = theme.coverSongColor},
                                                  isGroup ? theme.groupColor : theme.musicianColor);
}

std::shared_ptr<Song> AddDraft(const SongIdea& idea) {
    const Side side = Side::Of(idea.isGroup);
    const auto song = std::make_shared<Song>();
    song->id = Guid::NewGuid();
    song->name = idea.name;
    song->artistId = side.artistId;
    song->artistName = side.artistName;
    song->isGroup = side.isGroup;
    song->genre = idea.genre;
    song->quality = CalcSongQuality(idea);
    if (idea.featuredArtist) {
        song->featuredArtistId = idea.featuredArtist->id;
        song->featuredArtistName = idea.featuredArtist->GetFullName();
    }
    song->createdAge = Life().age;
    song->draftNum = SafeGetMusicianData().GetUnreleasedSongsCount() + 1;
    side.drafts[song->id] = song;
    return song;
}

}  // namespace

namespace MusicianUtils {

Task<> HandleNewSong() {
    if (Switches().instantSongCreate) {
        CreateAutoSong();
        ShowAndSave();
        co_return;
    }
    std::string withGroup = "Use the combined skill of your group";
    if (const int members = Side::Of(true).memberCount; members > 1)
        withGroup += fmt::format(", and split the royalties {} ways for good", members);
    const auto isGroup = co_await AskSide("Create Song...", withGroup, "Rely on your own musical skills");
    if (!isGroup) co_return;
    const ModalAnswer writes = co_await AskWriteOrCover(*isGroup);
    if (writes.IsClosed()) co_return;
    if (!writes) {
        ShowListOfCoverableSongs(*isGroup);
        co_return;
    }
    if (!CheckFocus(NEW_SONG_MIN_FOCUS)) co_return;
    const auto modal = CreateNewSongModal(*isGroup);
    if (co_await modal) CreateSong(modal->GetIdea());
}

std::shared_ptr<Song> CreateSong(const SongIdea& idea, bool showModal) {
    MusicianManager::instance->lastUsedGenre = idea.genre;
    if (!CheckFocus(idea.focus)) return nullptr;
    if (idea.featuredArtist && !Switches().inviteAlwaysAccept && !CheckArtistFee(*idea.featuredArtist)) return nullptr;

    const auto song = AddDraft(idea);
    MusicGroup* group = song->isGroup ? SafeGetMusicianData().group.get() : nullptr;
    const std::string others = group ? group->GetMembersString() : "";
    const double gain = GetSkillGainFromSong(idea.focus);
    std::string story = fmt::format(" wrote a new {} song, {}{}!\n\nThe overall song quality was {}\n",
                                    BoldText(GetGenreData(idea.genre).displayName), BoldText(song->name),
                                    idea.featuredArtist ? " featuring " + BoldText(song->featuredArtistName) : "",
                                    GetQualityString(song->quality));
    if (!others.empty()) story += "Skills improved for group members!\n";
    story += AppendNewLineIfNotEmpty(GetGenreSkillGainString(idea.genre, gain));
    if (idea.featuredArtist) {
        const double fee = GetArtistFee(*idea.featuredArtist);
        MoneyChange::ChangeMoney(-fee);
        story += MoneyChangeFormat(-fee) + "\n";
    }
    story += UseFocusAndGetChangeString(idea.focus);

    if (showModal) {
        Modals().CreateGenericConfirmModal("New Song", (others.empty() ? "You" : "You and " + others) + story,
                                           GetPath(MusicianIcon::NEW_SONG));
        EventsManager::AddEvent((others.empty() ? "I" : others + " and I") + story);
    }
    if (group) group->GainSkillExpForGenreForMembers(idea.genre, gain);
    else GainSkillExpForGenre(idea.genre, gain);
    if (song->quality == PERFECT_QUALITY)
        AchievementManager::UpdateAchievement(AchievementUtils::SONG_QUALITY, 1, true);
    if (showModal) ShowRecordsAndSave(RecordsPage::UNRELEASED);
    return song;
}

std::shared_ptr<Song> CreateAutoSong() {
    return CreateSong({.name = fmt::format("AUTO-song #{}", RandomRange(0, AUTO_SONG_NUMBERS)),
                       .genre = RandomEnumValue<MusicGenre>(),
                       .focus = AUTO_SONG_FOCUS,
                       .isGroup = SafeGetMusicianData().IsInGroup()},
                      false);
}

Task<> DeleteSong(std::shared_ptr<Song> song) {
    if (IsOnAlbum(*song)) co_return;
    const MusicGenreData& genre = GetGenreData(song->genre);
    const YesNoModalData question = {
        .title = "Delete Song",
        .description = fmt::format("Are you sure you want to delete your {} song, {}?\n\n"
                                   "<i>The song will be deleted permanently</i>",
                                   BoldText(genre.displayName), song->GetDisplaySongName()),
        .imagePath = genre.iconName,
        .yesText = "Delete",
        .noText = "Cancel",
        .isDangerous = true};
    if (!co_await Modals().CreateGenericYesNoModal(question)) co_return;
    // What was kept from a former group lies among the player's own.
    for (const bool isGroup : {true, false}) Side::Of(isGroup).drafts.erase(song->id);
    ShowAndSave();
}

int CalcSongQuality(int focus, double genreSkillLevel) {
    return std::min(PERFECT_QUALITY,
                    ToInt(focus * SONG_QUALITY_FOCUS_MULTI + genreSkillLevel * SONG_QUALITY_SKILL_MULTI));
}

int CalcSongQuality(const SongIdea& idea) {
    if (Switches().maxQuality) return PERFECT_QUALITY;
    MusicSkillExpMap skills = Side::Of(idea.isGroup).skills;
    if (idea.featuredArtist) skills = GetCombinedSkillMap(skills, GetPersonMusicSkillMap(*idea.featuredArtist));
    return CalcSongQuality(idea.focus, GetSkillLevelFromGenre(idea.genre, skills));
}

std::string GetQualityString(int quality) {
    const auto word = std::ranges::find_if(QUALITY_FROM, [=](const auto& row) { return quality >= row.first; });
    const Color color = ColorFromGradient(Colors().goodGradient, quality / 100.0);
    return BoldText(StringColor(fmt::format("{} ({})", quality, word->second), color));
}

bool HasRightsToSong(const Song& song) {
    const auto& group = SafeGetMusicianData().group;
    return !song.isGroup || (group && group->id == song.artistId);
}

}  // namespace MusicianUtils
