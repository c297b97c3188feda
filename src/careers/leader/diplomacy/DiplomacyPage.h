// The nations of the world, beneath the player's own.
#pragma once
#include "careers/leader/LeaderData.h"
#include "ui/lists/GenericListAdapter.h"
#include "ui/lists/SortingObject.h"

// What any list says of a nation.
struct CountryRow : SelectableListObj {
    ui::Picture flagIcon;
    ui::Text rankText, nameText, sizeText, populationText, wealthText, militaryText, goodsText, nukesText;
    ui::Text relationsText, relationsFlavText, atWarText;  // The last two have the colour of friend or foe.
    SCREEN_FIELDS(flagIcon, rankText, nameText, sizeText, populationText, wealthText, militaryText, goodsText,
                  nukesText, relationsText, relationsFlavText, atWarText)

    void UpdateObj(const NpcCountry& npc);
};

// It folds open on its figures and on what can be done.
struct CountryListingObj : CountryRow {
    ui::Button tradeBtn{"Trade"}, giftBtn{"Gift"}, bribeBtn{"Bribe"}, warBtn{"War"}, warStatusBtn{"War Status"};
    SCREEN(CountryListingObj, tradeBtn, giftBtn, bribeBtn, warBtn, warStatusBtn)

    void UpdateObj(const NpcCountry& npc);
};

struct DiplomacyPage : ui::Screen {
    ui::Picture flagIcon;
    ui::Text nameText, rankText, sizeText, militaryText, goodsText, atWarText, conqueredCountText;
    ui::Button ownCountryInfoBtn{"War Status"};
    SortingObject sortingObject;
    GenericListAdapter countryListAdapter{SelectionMode::DISABLED_EXPANDABLE};
    SCREEN(DiplomacyPage, flagIcon, nameText, rankText, sizeText, militaryText, goodsText, atWarText,
           conqueredCountText, ownCountryInfoBtn, sortingObject, countryListAdapter)

    void Update();

private:
    void OfferSorts();
    template <class Key> SortingItem SortBy(std::string text, bool isDescending, Key key);
    void ShowList();

    // The list is sorted anew once a year. In between its rows stay where the player has found them.
    Guid sortedNation;
    int sortedYear = 0;
};
