// What a sponsor would pay a team, and how many stars the team needs for it.
#pragma once
#include "ui/lists/GeneralRows.h"

struct SportTeamSponsorOffer;

struct SportTeamSponsorOfferListData {
    std::shared_ptr<SportTeamSponsorOffer> offer;
    bool isLocked = false;
};

struct SportTeamSponsorOfferListObj : GenericIconListObj {
    ui::Slider starContainer;
    ui::Text lockedText;
    SCREEN(SportTeamSponsorOfferListObj, starContainer, lockedText)

    void UpdateObj(const SportTeamSponsorOfferListData& data);
};
