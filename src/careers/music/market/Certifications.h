// Who earns which certification, how it is shown, and the yearly check that hands them out.
#pragma once
#include "careers/music/market/MusicCertification.h"
#include "util/Color.h"

#include <optional>
#include <string>

struct CertificationStaticData {
    // In sale units.
    double GetCertificationReq(bool isSong) const { return isSong ? songReq : albumReq; }

    CertificationType certificationType;
    std::string displayName, iconName, songIconName, albumIconName;
    Color color;
    double songReq = 0, albumReq = 0;
    bool hasMultiples = false;
};

namespace MusicianUtils {

const CertificationStaticData& GetCertificationData(CertificationType type);
// The highest that so many units reach.
std::optional<MusicCertification> GetCertification(double saleUnits, bool isSong);
std::string GetSongCertificationIcon(const std::optional<MusicCertification>& certification);
std::string GetAlbumCertificationIcon(const std::optional<MusicCertification>& certification);

// After the year's plays and sales.
void CheckCertifications();

}  // namespace MusicianUtils
