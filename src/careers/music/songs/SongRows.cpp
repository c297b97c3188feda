#include "careers/music/songs/SongRows.h"

#include "careers/music/albums/Albums.h"
#include "careers/music/genres/Genres.h"
#include "careers/music/market/Certifications.h"
#include "careers/music/practice/Practice.h"
#include "careers/music/songs/Release.h"
#include "careers/music/songs/Song.h"
#include "careers/music/songs/Songs.h"
#include "core/texts/Figures.h"
#include "ui/images/MusicianImgHelper.h"
#include "util/ZtUtils.h"

#include <fmt/format.h>

using namespace MusicianUtils;
using namespace ZtUtils;

std::string DescribeRecord(MusicGenre genre, const std::string& artistName, bool isGroup) {
    return fmt::format("{} · {} · {}", GetGenreData(genre).displayName, artistName, isGroup ? "Group" : "Solo");
}

void RecordFigures::UpdateObj(double plays, double revenue, double saleUnits,
                              const std::optional<MusicCertification>& held) {
    numPlaysText = plays > 0 ? NumbersWithCommasShortened(plays, false) : "N/A";
    revenueText = MoneyBalanceFormat(revenue, true) + "/yr";
    soldUnitsText = NumbersWithCommasShortened(saleUnits, false);
    certLabelText.SetActive(held.has_value());
    soldUnitsIcon = MusicianImgHelper::GetPath(MusicianIcon::RECORD_SILVER);
    if (!held) return;
    const CertificationStaticData& certification = GetCertificationData(held->certificationType);
    certLabelText = held->GetDisplayString();
    certLabelText.SetColor(certification.color);
    soldUnitsIcon = certification.iconName;
}

void SongRow::ShowSong(const Song& song) {
    icon = GetGenreData(song.genre).iconName;
    songNameText = song.GetDisplaySongName();
    descText = DescribeRecord(song.genre, song.artistName, song.isGroup);
    qualitySlider = song.quality;
    popularitySlider = song.popularity;
    songMasterSlider = song.mastery;
    popularitySlider.SetActive(song.isReleased);
    songMasterSlider.SetActive(song.isReleased);
}

void UnreleasedSongListObj::UpdateObj(std::shared_ptr<Song> song) {
    ShowSong(*song);
    releaseBtn.SetExtraText(HasRightsToSong(*song) ? fmt::format("-{} focus", SONG_RELEASE_FOCUS_COST) : "No Rights");
    releaseBtn.onClick = [song] { ReleaseSong(song); };
    deleteBtn.SetInteractable(!IsOnAlbum(*song), "On an album");
    deleteBtn.onClick = [song] { DeleteSong(song); };
}

void ReleasedSongListObj::UpdateObj(std::shared_ptr<Song> song) {
    ShowSong(*song);
    if (song->certification) icon = GetSongCertificationIcon(song->certification);
    figures.UpdateObj(song->GetTotalPlays(), song->GetTotalRevenue(), song->GetTotalSaleUnits(), song->certification);
    figures.platformIconsContainer.UpdateIcons(song->platformPlaysMap, false);
    MarkOnceAYear(promoteBtn, song->promotedThisYear, fmt::format("-{} focus", SONG_PROMOTE_FOCUS_COST));
    promoteBtn.onClick = [song] { PromoteSong(song); };
    practiceBtn.onClick = [song] { PracticeSong(song); };
    viewPlatformsBtn.onClick = [song] { ShowPlatformBreakdown(*song); };
}

void AlbumSongListObj::UpdateObj(const Song& song) {
    ShowSong(song);
    songMasterSlider.SetActive(false);
    descText = fmt::format("{} · {} · {}", GetGenreData(song.genre).displayName, song.isGroup ? "Group" : "Solo",
                           song.isReleased ? "Released" : "Unreleased") +
               (song.GetTotalPlays() > 0 ? " · " + NumbersWithCommasShortened(song.GetTotalPlays()) + " plays" : "");
}
