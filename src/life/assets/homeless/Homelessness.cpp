/*
 * Stops the year for a player who has no home or too small a one, and applies what was left
 * unsolved as a step of the year. The two checks put a modal behind an advance blocker; the two
 * handlers take happiness and health, or take away children without room. Check and handler share
 * their tests, SleepsRough and ChildrenWithoutRoom, so a change to either test shifts the warning
 * and the penalty together. Who lacks room is read from needsHousing in the residence data.
 */
#include "life/assets/homeless/Homelessness.h"

#include "core/actions/Telling.h"
#include "core/stats/PlayerStatusUtils.h"
#include "life/assets/HomeManager.h"
#include "life/assets/residence/Moving.h"
#include "life/assets/residence/Residence.h"
#include "life/people/SocialManager.h"
#include "life/people/children/Child.h"
#include "life/people/love/Partner.h"
#include "progression/achievements/AchievementManager.h"
#include "ui/Palette.h"
#include "ui/images/AssetsImgHelper.h"
#include "ui/images/SocialImgHelper.h"

#include <fmt/ranges.h>

using namespace Telling;
using namespace ZtUtils;

namespace {

constexpr IntRange HAPPINESS_LOSS_RANGE = {5, 10}, HEALTH_LOSS_RANGE = {1, 5};

// A homeless prisoner is spared both the question and the yearly loss, as both start with this
// test.
bool SleepsRough() { return PlayerStatusUtils::IsHomeless() && !Life().isJailed; }

// Holds the year until the player has answered. The first answer looks for a home, and then the year doesn't happen.
void HoldTheYear(AdvanceBlockerType type, std::string title, std::string story, ModalButtonList otherAnswers) {
    // Must stay a reference to the manager's own blocker: the answers capture it and run after
    // this function has returned, when a local copy would be gone.
    AdvanceBlockerData& blocker = EventsManager::instance->GetAdvanceBlockerData(type);
    blocker.Block();
    ModalButtonList answers = {{"Find Housing", [&blocker] {
                                    blocker.Cancel();
                                    Homes::ShowHousingSelectionModal();
                                }}};
    for (const BasicModalButtonData& answer : otherAnswers)
        answers.push_back({answer.text, [&blocker, action = answer.action] {
                               // The action goes first, so that a flag such as
                               // ignoreHomelessThisYear is set before the year is let go on.
                               action();
                               blocker.Unblock();
                           }});
    Modals().CreateBasicModal(title, story, AssetsImgHelper::GetPath(AssetsIcon::GREEN_HOUSE), answers,
                              {.bkgColor = PALETTE.assets});
}

// Those who would be taken away for it. Who is 18 can wait for a room.
std::vector<std::shared_ptr<Child>> ChildrenWithoutRoom() {
    // A copy of the list, so that the filter below removes nobody from the life itself.
    auto children = Life().children;
    std::erase_if(children, [](const auto& child) {
        return child->age >= GameData::ADULT_AGE || !Life().residenceData->needsHousing.contains(child->id);
    });
    return children;
}

// HasPartner is asked first, because the id is read through the partner.
bool IsPartnerWithoutRoom() {
    return Life().HasPartner() && Life().residenceData->needsHousing.contains(Life().partner->id);
}

// Children take precedence, and the partner is only named when no child lacks room. That last part
// reads the partner untested, so it relies on the caller having found at least one of the two.
std::string NeedsHousingStory() {
    const char* what = Life().residenceData->IsHomeless() ? "find a place" : "move to a larger place";
    std::vector<std::string> children;
    // Each entry brings its own closing comma, so two of them joined read "your son, X, and your
    // daughter, Y, will be adopted".
    for (const auto& child : ChildrenWithoutRoom())
        children.push_back(fmt::format("your {}, {},", child->GetRelationToPlayer(), child->GetFirstName()));
    if (!children.empty())
        return fmt::format(
            "You need to {} to accommodate your immediate family members!\n\n<i>If "
            "you do not, {} will be adopted and taken out of your custody!</i>",
            what, fmt::join(children, " and "));
    return fmt::format(
        "You need to {} to accommodate your partner!\n\n<i>Until you do, {} has to live "
        "somewhere else.</i>",
        what, Life().partner->GetFirstName());
}

}  // namespace

namespace Homes {

// Either way of ignoring only silences the question. HandleHomeless doesn't look at those flags,
// so the loss still comes each year.
void CheckHomeless() {
    if (!SleepsRough() || HomeManager::instance->ignoreHomelessThisYear || Life().ignoreHomelessThisLife) return;
    HoldTheYear(AdvanceBlockerType::HOMELESS, "Homelessness",
                "You are currently homeless...\n\n<i>Being homeless will cause you to lose happiness and health each "
                "year</i>",
                {{"Ignore", [] { HomeManager::instance->ignoreHomelessThisYear = true; }},
                 {"Ignore This Life", [] {
                      Life().ignoreHomelessThisLife = true;
                      ShowAndSave();
                  }}});
}

void CheckNeedsHousing() {
    if (!Life().residenceData || Life().isJailed) return;
    // Has to come before the two tests below, which read needsHousing from this same residence
    // data.
    UpdateHousehold(*Life().residenceData);
    if (ChildrenWithoutRoom().empty() && !IsPartnerWithoutRoom()) return;
    HoldTheYear(AdvanceBlockerType::NEEDS_HOUSING, "Needs Housing", NeedsHousingStory(), {{"Carry On"}});
}

void HandleHomeless() {
    if (!SleepsRough()) return;
    // Raised before it is passed on, so the first homeless year is reported as 1.
    AchievementManager::UpdateAchievement(AchievementUtils::HousingAchievement::STREET_LIFE, ++Life().homelessDuration,
                                          false);
    ChangeHappiness(-RandomRangeInclusive(HAPPINESS_LOSS_RANGE));
    StatChange::ChangeStat(Stat::health, -RandomRangeInclusive(HEALTH_LOSS_RANGE));
    // The loss of health just above may have ended the life. The modal is then left out, while the
    // line below is still written.
    if (!Life().isDead)
        Modals().CreateGenericRedModal("Homelessness",
                                       "You are suffering the effects of homelessness...\n\n" + StatLine(),
                                       AssetsImgHelper::GetPath(AssetsIcon::HOMELESS), {}, Turn::NORMAL);
    Conclude("I am feeling the effects of being <b>homeless</b>...");
}

void HandleHasNeedsHousing() {
    // Nobody looks for a home from a cell, and nobody was asked to.
    if (!Life().residenceData || Life().isJailed) return;
    UpdateHousehold(*Life().residenceData);
    // This list holds its own pointers, so the loop at the end can disown the children without
    // disturbing what it walks through. A partner without room isn't in it and stays with the
    // player.
    const auto children = ChildrenWithoutRoom();
    if (children.empty()) return;

    std::vector<std::string> names;
    for (const auto& child : children) names.push_back(child->GetFirstName(true));
    const std::string news =
        fmt::format("adequate living space for {}. Child protection services have taken custody of {}.",
                    PrettyListString(names), children.size() == 1 ? children.front()->HimOrHer() : "them");
    Modals().CreateGenericRedModal("Custody Lost", "You have not provided " + news,
                                   SocialImgHelper::GetPath(SocialIcon::CUT_TIES));
    EventsManager::AddEvent("I did not provide " + news);
    for (const auto& child : children) {
        MoveOut(Life(), *child);  // They were taken, and so keep no home that was a gift to them.
        SocialManager::instance->ActuallyDisown(child, false);
    }
}

}  // namespace Homes
