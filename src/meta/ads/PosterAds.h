// The stand-in where there is no ads service: posters from the game's own town. It fills rewarded ads only.
#pragma once
#include "meta/ads/AdServices.h"

struct PosterAds : AdsService {
    // When each of the last ones was seen to its end, in seconds since 1970.
    static constexpr char PREF_WATCHED[] = "posters watched";

    bool Offers(AdKind kind) const override { return kind == AdKind::REWARDED; }
    bool NeedsNetwork() const override { return false; }
    Task<bool> Initialize(bool) override { co_return true; }
    // Null once the limit is reached.
    Task<std::shared_ptr<Ad>> Load(AdKind kind) override;
};
