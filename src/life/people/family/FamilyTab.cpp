/*
 * Fills the family page from the current life and opens the full list of siblings. UpdateTab
 * refreshes the parents' cards and the sibling section from Life(), and nothing is kept between
 * calls. The page and the full list build their rows with the same helper, so both show the same
 * order.
 */
#include "life/people/family/FamilyTab.h"

#include "core/GameData.h"
#include "life/people/family/Parent.h"
#include "life/people/family/Sibling.h"
#include "life/people/profile/PersonDetailsModal.h"
#include "ui/Palette.h"
#include "ui/modal/ListModalData.h"
#include "ui/modal/ModalManager.h"
#include "util/ZtUtils/Formats.h"

namespace {

// The living first, the newest of them on top.
ListItems SiblingRows() {
    std::vector<std::shared_ptr<Person>> siblings;
    // Putting the living in front turns their order around, while the dead keep theirs at the end.
    // A, B (dead) and C become C, A, B.
    for (const auto& sibling : Life().siblings)
        siblings.insert(sibling->isDead ? siblings.end() : siblings.begin(), sibling);
    return ListOf<PersonListObj>(siblings);
}

}  // namespace

FamilyTab::FamilyTab() {
    firstSiblings.Configure(SelectionMode::SINGLE_SELECT, PersonDetailsModal::ShowPicked);
    viewSiblingsBtn.onClick = ShowSiblingsList;
}

void FamilyTab::UpdateTab() {
    UpdateParentsSection();
    UpdateSiblingsSection();
}

void FamilyTab::UpdateParentsSection() {
    parent1Card.UpdateObj(Life().parent1);
    parent2Card.UpdateObj(Life().parent2);
    generationCountText = ZtUtils::NumbersWithCommas(Life().generationNum);
}

void FamilyTab::UpdateSiblingsSection() {
    ListItems rows = SiblingRows();
    // Counted before the rows are cut, so the number covers all siblings, the dead among them.
    siblingCountText = std::to_string(rows.size());
    siblingCountText.SetActive(!rows.empty());
    viewSiblingsBtn.SetActive(!rows.empty());
    // The minimum keeps resize from adding empty rows when there are fewer than three.
    rows.resize(std::min(rows.size(), SIBLINGS_ON_PAGE));
    firstSiblings.SetItems(std::move(rows));
}

void FamilyTab::ShowSiblingsList() {
    ModalManager::instance->CreateNewListModal({.titleText = "Siblings",
                                                .emptyText = "No Siblings",
                                                .dataList = SiblingRows(),
                                                .OnBaseListDataSelected = PersonDetailsModal::ShowPicked,
                                                .bkgColor = PALETTE.social});
}
