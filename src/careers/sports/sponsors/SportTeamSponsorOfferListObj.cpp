/*
 * Fills a row with a sponsor's icon, name and yearly pay, plus the stars a team needs to sign.
 */
#include "careers/sports/sponsors/SportTeamSponsorOfferListObj.h"

#include "careers/sports/contracts/SportContracts.h"
#include "core/GameData.h"
#include "core/WorldData.h"
#include "life/fame/sponsors/SponsorData.h"
#include "util/ZtUtils/Formats.h"

#include <fmt/format.h>

void SportTeamSponsorOfferListObj::UpdateObj(const SportTeamSponsorOfferListData& data) {
    const SportTeamSponsorOffer& offer = *data.offer;
    // Tiers count from 0 and stars from 1, so tier 2 shows 3 stars.
    const int stars = offer.sportTeamOfferTier + 1;
    GenericIconListObj::UpdateObj({offer.GetIcon(), Life().GetWorldData().GetSponsorData(offer.sponsorGuid)->name,
                                   ZtUtils::MoneyFormat(offer.GetAmount()) + "/yr"});
    starContainer.Offer({.to = SportsUtils::Constants::NUMBER_OF_SPORT_TEAM_TIERS});
    starContainer = stars;
    lockedText = fmt::format("{}-star Teams Only", stars);
    // The text is set either way, but shown only on a locked offer.
    lockedText.SetActive(data.isLocked);
}
