// The stand-in where there is no ads service: posters from the game's own town. They fill only the ads that the player
// asks for. A rewarded one can be left, without the reward; the other pays for a trip to the movies.
#pragma once
#include "meta/ads/AdServices.h"

struct PosterAds : AdsService {
    // When each of the last ones was seen to its end, in seconds since 1970.
    static constexpr char PREF_WATCHED[] = "posters watched";

    bool Offers(AdKind kind) const override { return kind == AdKind::REWARDED || kind == AdKind::INTERSTITIAL; }
    bool NeedsNetwork() const override { return false; }
    Task<bool> Initialize(bool) override { co_return true; }
    // Null once the limit of rewarded ones is reached.
    Task<std::shared_ptr<Ad>> Load(AdKind kind) override;
};
