/*
 * Shows one person's sheet and keeps it in step with the life. Show replaces any open sheet, fills
 * the new one and arranges the callback for its closing. UpdateModal redraws the header and then
 * only the chosen page; the tabs call it when switched, and UpdateOpen calls it when the life has
 * changed. UpdateOpen also closes the sheet of somebody who was in the life when it opened and no
 * longer is.
 */
#include "life/people/profile/PersonDetailsModal.h"

#include "life/people/SocialManager.h"
#include "life/people/love/Partner.h"
#include "life/people/profile/EditPersonModal.h"
#include "meta/lifepoints/LpUtils.h"
#include "online/FirebaseHelper.h"
#include "ui/Palette.h"
#include "ui/lists/BaseListData.h"
#include "ui/modal/ModalManager.h"
#include "ui/widgets/DisplayText.h"
#include "util/ZtUtils/Formats.h"

namespace {

// In that very role: a friend who has become the partner is another record.
bool IsInLife(const Person& person) {
    // Compares addresses, not ids: a different record under the same id does not count, and
    // neither does a lookup that finds nobody.
    return SocialUtils::GetPersonByRelationship(person.GetRelationship(), person.id).get() == &person;
}

// Both parameters are taken by value, so the coroutine owns them while it waits. A dropped answer
// skips the callback.
Task<> AfterClosing(Task<ModalAnswer> answer, ui::Action closeCallback) {
    if (!(co_await answer).wasDropped) closeCallback();
}

}  // namespace

void PersonStatsTab::UpdateObj(Person& person) {
    auto* partner = dynamic_cast<Partner*>(&person);
    // Comes before the sliders ask what is known, so that whatever it reveals shows in this same
    // refresh.
    if (partner) partner->RevealStats();
    const std::pair<Stat, ui::Slider&> sliders[] = {{Stat::health, healthSlider},
                                                    {Stat::happiness, happinessSlider},
                                                    {Stat::sanity, sanitySlider},
                                                    {Stat::appearance, appearanceSlider},
                                                    {Stat::intelligence, intelligenceSlider},
                                                    {Stat::charisma, charismaSlider}};
    for (const auto& [stat, slider] : sliders) {
        // Appearance counts as known for anybody. Any other stat that is still locked shows 0, so
        // the slider does not give its value away.
        const bool isKnown = stat == Stat::appearance || person.GetUnlockableStat(stat);
        slider = isKnown ? person.GetStat(stat) : 0;
        slider.SetInteractable(isKnown);
    }
    // A partner shows sanity in the place where others show happiness.
    happinessSlider.SetActive(!partner);
    sanitySlider.SetActive(partner != nullptr);
    bodyConditionContainer.UpdateObj(person.GetBodyData(), person.avatarData.get());
    heightWeightCard.UpdateCard(person.GetBodyData(), person.age);
}

PersonDetailsModal::PersonDetailsModal() {
    SetBkgColor(PALETTE.social);
    tabButtons.onEnter = [this] { UpdateModal(); };
    editPersonBtn.onClick = [this] { EditPersonModal::Show(person); };
}

std::shared_ptr<PersonDetailsModal> PersonDetailsModal::Show(std::shared_ptr<Person> person,
                                                             std::vector<SocialActionButtonData> specialBtns,
                                                             ui::Action closeCallback, bool hideActions) {
    FirebaseHelper::LogEvent("view_person_details");
    // Closes the sheet that is already open before making the new one, so that Find in Hide and
    // UpdateOpen has one sheet to meet.
    Hide();
    const auto modal = std::make_shared<PersonDetailsModal>();
    // Has to be read before the next line moves the pointer away, after which `person` is null.
    modal->wasInLife = IsInLife(*person);
    modal->person = std::move(person);
    modal->specialBtns = std::move(specialBtns);
    modal->hidesActions = hideActions;
    // Filled only once the person, the buttons and the hiding flag are set, since the summary page
    // reads all three.
    modal->UpdateModal();
    ModalManager::instance->Show(modal, Turn::AT_ONCE);
    AfterClosing(modal->Answered(), std::move(closeCallback));
    return modal;
}

void PersonDetailsModal::ShowPicked(const BaseListData& picked) {
    SocialManager::instance->ShowPersonDetails(picked.As<Person>());
}

void PersonDetailsModal::Hide() {
    if (const auto modal = ModalManager::instance->Find<PersonDetailsModal>()) modal->Close();
}

void PersonDetailsModal::UpdateOpen() {
    const auto modal = ModalManager::instance->Find<PersonDetailsModal>();
    if (!modal) return;
    // Somebody who was not in the life at opening, such as a stranger, would fail the check each
    // time, so only those who were in it can have left it.
    if (modal->wasInLife && !IsInLife(*modal->person)) modal->Close();
    else modal->UpdateModal();
}

void PersonDetailsModal::UpdateModal() {
    titleText = person->GetFullName();
    avatarObj.UpdateObj(*person);
    tagGroup.SetTags(person->GetStatusTags());
    heartMeter = person->GetCloseness();
    fameText = ZtUtils::NumbersWithCommas(person->fame);
    // Needs a living person and the soul editor in the player's possession.
    editPersonBtn.SetActive(!person->isDead && LpUtils::HasItem(LPItemType::SOUL_EDITOR));

    // Only the chosen page is filled. The others may hold old content, which is harmless while
    // they are hidden, because switching pages redraws through the tab handler.
    const int page = tabButtons.Get();
    if (page == SUMMARY) UpdateSummaryTab();
    if (page == STATS) statsTab.UpdateObj(*person);
    if (page == TRAITS) traitsTab.traitsListAdapter.UpdateObj(person->GetTraits(), false);
    if (page == SKILLS) skillDataBtnContainer.UpdateObj(person);
    summaryTab.SetActive(page == SUMMARY);
    statsTab.SetActive(page == STATS);
    traitsTab.SetActive(page == TRAITS);
    skillDataBtnContainer.SetActive(page == SKILLS);
}

void PersonDetailsModal::UpdateSummaryTab() {
    summaryTab.infoTextList.Show<DisplayText>(person->GetPersonInfoTextList());
    SocialActionGrid& grid = summaryTab.actionButtons;
    // With actions hidden the grid is never filled, and the count below then hides it as well.
    if (!hidesActions) grid.UpdateObj(person, specialBtns);
    grid.SetActive(grid.actionButtons.Count() > 0);
    summaryTab.hintText.SetActive(!person->isDead && !hidesActions && SocialUtils::MayBeAlone(*person));
}
