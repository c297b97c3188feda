/*
 * Turns platforms into list rows, for choosing where to release and for showing what a record has
 * earned. Names, icons and descriptions come from the fixed table, while rates and reach are asked
 * for as they are this year. GetPlatformRows and PlatformsOf are a pair: the first makes the rows
 * to choose from, the second turns rows back into platforms. Both versions of
 * ShowPlatformBreakdown end in ShowBreakdown, which works on a song or an album alike.
 */
#include "careers/music/market/PlatformRows.h"

#include "careers/music/albums/Album.h"
#include "careers/music/labels/RecordLabel.h"
#include "careers/music/market/Market.h"
#include "careers/music/songs/Song.h"
#include "core/actions/Telling.h"
#include "ui/Theme.h"
#include "ui/modal/ListModalData.h"

using namespace MusicianUtils;
using namespace ZtUtils;

namespace {

// Rows handed in stand before those made from the plays, which is how an album gets its CDs to the
// top.
void ShowBreakdown(const auto& record, const std::string& totalLabel, std::vector<MusicSongPlatformData> rows = {}) {
    for (const auto& [platform, plays] : record.platformPlaysMap)
        rows.push_back({platform, plays, CalcPlatformRevenue(platform, plays)});
    const double members = record.GetRevenueDivideAmnt();
    Telling::Modals().CreateNewListModal(
        {.selectionMode = SelectionMode::DISABLED,
         .titleText = "Platforms",
         .emptyText = "No platforms",
         .extraInfoText = totalLabel + " " + BoldText(MoneyFormat(record.GetTotalRevenue()) + "/yr") +
                          (members > 1 ? "\n(Split with " + BoldText(members) + " members)" : ""),
         .dataList = ListOf<ViewPlatformListObj>(rows),
         .bkgColor = Colors().musicianColor});
}

}  // namespace

void MusicPlatformListObj::UpdateObj(const MusicPlatformStaticData& platformData) {
    const MusicPlatformDynamicData thisYear = GetPlatformThisYear(platformData.platform);
    const bool isCd = platformData.platform == MusicPlatform::CD;
    icon = platformData.iconName;
    nameText = platformData.displayName;
    selectBtn = platformData.displayName;
    descText = platformData.desc;
    royaltyRateLabel = isCd ? "/CD" : "/play";
    royaltyRateText = "$" + GeneralNumber(thisYear.royaltyRate);
    potentialPlaysText = NumbersWithDecimals(thisYear.reach) + "x";

    MusicPlatformDynamicData best;
    // The CD is kept out of the comparison. At 10 a unit against about 0.01 a play at best, it
    // would push every other royalty slider down to almost nothing.
    for (const MusicPlatformStaticData& other : GetStreamingPlatforms()) {
        const MusicPlatformDynamicData rival = GetPlatformThisYear(other.platform);
        best.reach = std::max(best.reach, rival.reach);
        best.royaltyRate = std::max(best.royaltyRate, rival.royaltyRate);
    }
    // Stops at 100, which the CD needs, as its rate lies far above the best streaming one. A rate
    // of 0.002 against a best of 0.01 gives 20. If the best is zero, the answer is 100 and nothing
    // is divided.
    const auto percentOf = [](double value, double most) { return value < most ? value / most * 100 : 100; };
    royaltyRateSlider = percentOf(thisYear.royaltyRate, best.royaltyRate);
    playsSlider = percentOf(thisYear.reach, best.reach);
}

void ViewPlatformListObj::UpdateObj(const MusicSongPlatformData& data) {
    const MusicPlatformStaticData& platform = GetPlatformData(data.platform);
    icon = platform.iconName;
    nameText = platform.displayName;
    descText = platform.desc;
    playsText = NumbersWithCommasShortened(Round(data.numPlaysOrSold), false) +
                (data.platform == MusicPlatform::CD ? " sold" : " plays");
    royaltyText = MoneyBalanceFormat(data.revenue, true);
}

void PlatformIconObj::UpdateObj(MusicPlatform platform) {
    icon = GetPlatformData(platform).iconName;
    nameText = GetPlatformData(platform).displayName;
}

void PlatformIconsContainer::UpdateIcons(const PlatformPlaysMap& platformPlaysMap, bool hasCD) {
    std::vector<MusicPlatform> platforms = GetKeys(platformPlaysMap);
    // The CD comes from the flag and not from the map, and goes in front.
    if (hasCD) AddToFront(platforms, MusicPlatform::CD);
    platformIcons.Show<PlatformIconObj>(platforms);
}

namespace MusicianUtils {

// At least one, however low the label's figure is, so a song can always be released somewhere.
int GetMaxPlatforms() { return std::max(1, ToInt(GetRecordLabelMultiplier(RecordLabelMultiType::NUM_PLATFORMS, 1))); }

std::string GetChoosePlatformsText() {
    const int most = GetMaxPlatforms();
    // The CD does not count towards the limit. With eight streaming platforms, a limit of 8 or
    // more drops the number from the text, while a limit of 2 gives "Choose 2 platforms, for
    // good".
    if (most >= std::ssize(GetStreamingPlatforms())) return BoldText("Choose as many platforms as you like, for good");
    return BoldText("Choose " + StringWithCount(most, "platform") + ", for good") +
           "\n<i>A better record label gives later songs more</i>";
}

ListItems GetPlatformRows(bool withCD) {
    ListItems rows = ListOf<MusicPlatformListObj>(GetStreamingPlatforms());
    // With the CD in front, a row's position no longer matches the enumeration, so PlatformsOf
    // reads the platform from the record behind each row.
    if (withCD) AddToFront(rows, ItemOf<MusicPlatformListObj>(GetPlatformData(MusicPlatform::CD)));
    return rows;
}

std::vector<MusicPlatform> PlatformsOf(const ListItems& rows) {
    std::vector<MusicPlatform> platforms;
    for (const auto& row : RecordsOf<MusicPlatformStaticData>(rows)) platforms.push_back(row->platform);
    return platforms;
}

void ShowPlatformBreakdown(const Song& song) { ShowBreakdown(song, "Total Song Royalty Income:"); }

void ShowPlatformBreakdown(const Album& album) {
    std::vector<MusicSongPlatformData> cds;
    // CD sales are kept in numSold, apart from the plays, so their row has to be built by hand. An
    // album without CDs hands over an empty list.
    if (album.HasCDs()) cds.push_back({MusicPlatform::CD, album.numSold, album.GetCdRevenue()});
    ShowBreakdown(album, "Total Album Income:", cds);
}

}  // namespace MusicianUtils
