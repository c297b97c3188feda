// Gold, platinum and diamond: what a song or an album earns by its sales.
#pragma once
#include "util/Fields.h"

enum class CertificationType { GOLD, PLATINUM, DIAMOND };

struct MusicCertification {
    bool operator==(const MusicCertification&) const = default;

    CertificationType certificationType = CertificationType::GOLD;
    int times = 1;
    FIELDS(certificationType, times)
};
