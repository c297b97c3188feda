// Gold, platinum and diamond: what a song or an album earns by its sales.
#pragma once
#include "util/Fields.h"

#include <string>

enum class CertificationType { GOLD, PLATINUM, DIAMOND };

struct MusicCertification {
    bool operator==(const MusicCertification&) const = default;
    // "Gold", "3x Platinum"
    std::string GetDisplayString() const;

    CertificationType certificationType = CertificationType::GOLD;
    int times = 1;
    FIELDS(certificationType, times)
};
