/*
 * Fills one row of the album list from an album and ties its buttons to a tour, a breakdown by
 * platform and a list of its songs. The texts and sliders are copies taken at the update, so the
 * row needs another UpdateObj to show later changes.
 */
#include "careers/music/albums/AlbumListObj.h"

#include "careers/music/albums/Album.h"
#include "careers/music/market/Certifications.h"
#include "careers/music/songs/Song.h"
#include "careers/music/tours/Tours.h"
#include "core/actions/Telling.h"
#include "ui/Theme.h"
#include "ui/modal/ListModalData.h"

using namespace MusicianUtils;

void AlbumListObj::UpdateObj(std::shared_ptr<Album> album) {
    icon = GetAlbumCertificationIcon(album->certification);
    nameText = album->name;
    descText = DescribeRecord(album->genre, album->artistName, album->isGroup);
    figures.UpdateObj(album->GetTotalPlays(), album->GetTotalRevenue(), album->GetTotalSaleUnits(),
                      album->certification);
    // The CD icon needs a flag of its own, since CD sales are not in the map of plays.
    figures.platformIconsContainer.UpdateIcons(album->platformPlaysMap, album->HasCDs());
    qualitySlider = album->quality;
    popularitySlider = album->popularity;

    promoteBtn.SetExtraText("Promote it");
    // The callbacks hold the album by shared pointer, so it lives as long as the buttons can be
    // pressed.
    promoteBtn.onClick = [album] { MusicianUtils::AskTourModal(album); };
    viewPlatformsBtn.onClick = [album] { ShowPlatformBreakdown(*album); };
    viewSongsBtn.SetExtraText(ZtUtils::NumbersWithCommas(double(album->songIds.size())));
    // The songs are looked up at the press, not when the row is filled.
    viewSongsBtn.onClick = [album] {
        Telling::Modals().CreateNewListModal({.selectionMode = SelectionMode::DISABLED,
                                              .titleText = "Songs",
                                              .emptyText = "No songs",
                                              .dataList = ListOf<AlbumSongListObj>(album->GetAlbumSongs()),
                                              .bkgColor = Colors().albumColor});
    };
}
