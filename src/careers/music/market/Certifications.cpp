/*
 * Turns sale units into certifications and hands them out. CheckCertifications() runs one Audit
 * over the released songs and then the albums, which stores each new certification on its record
 * and gathers the news. It then reports the totals to the achievements and, if anything changed,
 * shows one modal for all of it. The table in LowestFirst() decides both what is earned and how it
 * looks.
 */
#include "careers/music/market/Certifications.h"

#include "careers/music/MusicianData.h"
#include "careers/music/albums/Album.h"
#include "careers/music/songs/Song.h"
#include "core/actions/Telling.h"
#include "progression/achievements/AchievementManager.h"
#include "ui/Theme.h"
#include "ui/images/MusicianImgHelper.h"
#include "util/ZtUtils/Tables.h"

using namespace MusicianUtils;
using namespace Telling;
using namespace ZtUtils;
using MusicianImgHelper::GetPath;

namespace {

// Counted for songs and albums apart, so the news can name up to ten records.
constexpr int MOST_LISTED = 5;

// The rows must follow the enum's order, since GetCertificationData() uses the type as an index,
// and must rise in what they ask, since GetCertification() keeps the last row that fits. The table
// is built on the first call and kept, so references into it stay valid.
std::span<const CertificationStaticData> LowestFirst() {
    using enum CertificationType;
    using enum MusicianIcon;
    const ThemeDataClass& theme = Colors();
    static const CertificationStaticData TABLE[] = {
        {GOLD, "Gold", GetPath(CERTIFIED_GOLD), GetPath(SONG_EMPTY_GOLD), GetPath(ALBUM_GOLD), theme.goldColor, 500'000,
         250'000},
        {PLATINUM, "Platinum", GetPath(CERTIFIED_PLAT), GetPath(SONG_EMPTY_PLAT), GetPath(ALBUM_PLAT),
         theme.platinumColor, 1'000'000, 1'000'000, true},
        {DIAMOND, "Diamond", GetPath(CERTIFIED_DIAMOND), GetPath(SONG_EMPTY_DIAMOND), GetPath(ALBUM_DIAMOND),
         theme.diamondColor, 10'000'000, 10'000'000, true},
    };
    // A new type without a row fails to compile instead of being looked up past the end.
    static_assert(std::size(TABLE) == ROWS_BY<CertificationType>);
    return TABLE;
}

std::string NameOf(const Song& song) { return song.GetDisplaySongName(); }
std::string NameOf(const Album& album) { return album.GetDisplayName(); }

// One year's check, of the songs and then of the albums.
struct Audit {
    // Gives how many of them hold a certification now.
    template <class Record> int Certify(const MusicianData::List<Record>& records, const std::string& noun) {
        // These two start over for each kind of record, while the members below add up over both
        // calls.
        int certified = 0, changed = 0;
        std::vector<std::string> lines = {ToTitleCase(noun) + "s:"};
        for (const auto& record : records) {
            auto& held = record->certification;
            const auto earned = GetCertification(record->GetTotalSaleUnits(), std::is_same_v<Record, Song>);
            // A change in the number of times counts as well, such as 2x to 3x Platinum. A record
            // that earns nothing now keeps what it holds.
            if (earned && earned != held) {
                // Past the fifth only the line is left out; the certification is still stored and
                // counted.
                if (++changed <= MOST_LISTED)
                    lines.push_back(NameOf(*record) + ": " + (held ? held->GetDisplayString() + " → " : "") +
                                    BoldText(StringGreen(earned->GetDisplayString())));
                held = earned;
                highestNew = std::max(highestNew, earned->certificationType);
            }
            // Counts what is held from earlier years too, not just what is new.
            certified += held.has_value();
            diamonds += held && held->certificationType == CertificationType::DIAMOND;
        }
        // With 8 changes, five are named and the last line speaks of 3 more.
        if (const int more = changed - MOST_LISTED; more > 0)
            lines.push_back(fmt::format("... and {} more {}{}", BoldText(more), noun, AddSIfPluralOrNone(more)));
        // The lines already hold their heading, so the count of changes decides whether there is
        // news.
        if (changed > 0) news += "\n\n" + CombineStringListToString(lines, "\n");
        return certified;
    }

    std::string news;
    // The lowest type is a harmless start, as this is read only when there is news.
    CertificationType highestNew = CertificationType::GOLD;
    int diamonds = 0;
};

}  // namespace

std::string MusicCertification::GetDisplayString() const {
    return (times > 1 ? fmt::format("{}x ", times) : "") + GetCertificationData(certificationType).displayName;
}

namespace MusicianUtils {

const CertificationStaticData& GetCertificationData(CertificationType type) { return LowestFirst()[size_t(type)]; }

// Later rows overwrite earlier ones. A song with 2,500,000 units fits Gold five times, stored as 1
// because Gold has no multiples, then Platinum twice, and Diamond not at all: the result is 2x
// Platinum. Below Gold the result is empty.
std::optional<MusicCertification> GetCertification(double saleUnits, bool isSong) {
    std::optional<MusicCertification> highest;
    for (const CertificationStaticData& row : LowestFirst())
        if (const int times = FloorToInt(saleUnits / row.GetCertificationReq(isSong)); times >= 1)
            highest = {row.certificationType, row.hasMultiples ? times : 1};
    return highest;
}

std::string GetSongCertificationIcon(const std::optional<MusicCertification>& certification) {
    return certification ? GetCertificationData(certification->certificationType).songIconName
                         : GetPath(MusicianIcon::SONG_EMPTY);
}

std::string GetAlbumCertificationIcon(const std::optional<MusicCertification>& certification) {
    return certification ? GetCertificationData(certification->certificationType).albumIconName
                         : GetPath(MusicianIcon::ALBUM);
}

void CheckCertifications() {
    using namespace AchievementUtils::MusicAchievement;
    const MusicianData& musician = SafeGetMusicianData();
    Audit audit;
    const int songs = audit.Certify(musician.GetAllReleasedSongs(), "song");
    const int albums = audit.Certify(musician.GetAllAlbums(), "album");
    // Comes before the early return, so the totals are reported even in a year without news.
    AchievementManager::UpdateMultipleAchievements(
        {{CERTIFIED_SONG, songs}, {CERTIFIED_ALBUM, albums}, {DIAMOND_CERT, audit.diamonds}}, false);
    if (audit.news.empty()) return;

    // Of several new certifications, the highest lends the modal its icon and colour.
    const CertificationStaticData& best = GetCertificationData(audit.highestNew);
    Modals().CreateBasicModal(
        "Certified", "Congrats! Some of your records have received <b>certifications</b> from the MIAA" + audit.news,
        best.iconName, {{"Close"}}, {.bkgColor = best.color});
    EventsManager::AddEvent("Some of my records have received certifications from the MIAA!" + audit.news);
}

}  // namespace MusicianUtils
