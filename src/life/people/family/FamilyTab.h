// The family's page of the Social tab: the two parents, and brothers and sisters.
#pragma once
#include "life/people/profile/PersonCard.h"
#include "ui/lists/GenericListAdapter.h"

struct FamilyTab : ui::Screen {
    static constexpr size_t SIBLINGS_ON_PAGE = 3;

    FamilyTab();

    ui::Text generationCountText;
    ParentCard parent1Card, parent2Card;
    ui::Text siblingCountText;
    GenericListAdapter firstSiblings;  // The others are behind viewSiblingsBtn.
    ui::Button viewSiblingsBtn{"View All"};
    SCREEN(FamilyTab, generationCountText, parent1Card, parent2Card, siblingCountText, firstSiblings, viewSiblingsBtn)

    void UpdateTab();
    void UpdateParentsSection();
    void UpdateSiblingsSection();
    static void ShowSiblingsList();
};
