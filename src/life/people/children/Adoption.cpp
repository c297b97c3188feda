// Taking in a child from the orphanage.
#include "core/stats/PlayerStatusUtils.h"
#include "core/texts/DistinctDraws.h"
#include "core/texts/Figures.h"
#include "life/assets/residence/Residence.h"
#include "life/character/avatar/AvatarManager.h"
#include "life/people/SocialManager/Telling.h"
#include "life/people/children/Child.h"
#include "life/people/family/Parent.h"
#include "life/people/love/Partner.h"
#include "life/people/together/OfferRows.h"
#include "progression/achievements/AchievementManager.h"
#include "staticdata/DatabaseHelper.h"
#include "staticdata/NameRows.h"
#include "ui/Palette.h"
#include "ui/modal/ListModal.h"
#include "util/GenderUtils.h"

using namespace Telling;
using namespace ZtUtils;

namespace {

// Both ends are possible, so an orphan is from 5 to 14 years old.
constexpr IntRange ORPHAN_AGE = {5, 14}, ADOPTION_JOY = {5, 9};

void JoinFamily(const std::shared_ptr<Child>& child, const std::string& changes) {
    GameData& life = Life();
    EventsManager::AddEvent(
        Trim(fmt::format("I adopted {} from the orphanage!\n{}", child->GetFirstName(true), changes)));
    // The child has to be in the list before the lines below, which use the list's size for the
    // achievement and for the child's position.
    life.children.push_back(child);
    AchievementManager::UpdateAchievement(AchievementUtils::ADOPTION, 1, true);
    AchievementManager::UpdateAchievement(AchievementUtils::CHILDREN, double(life.children.size()), false);
    MoveIn(life, Relationship::CHILD, *child);
    // The position of the child just added: with three children now, it is 2. Adding another child
    // before this line would make it point to the wrong one.
    SocialManager::instance->displayedChild = int(life.children.size()) - 1;
    ShowAndSave();
}

void TakeHome(const std::shared_ptr<Child>& child) {
    // A partner becomes the child's other parent, marked as not biological. Without one,
    // realParent stays as the orphan list left it.
    if (Life().HasPartner()) {
        child->realParent = Parent::From(*Life().partner);
        child->realParent->isBiological = false;
    }
    child->closeness = 0;
    // The surname is replaced to fit the player's family; the first name that the player saw in
    // the list stays.
    child->SetLastName(DatabaseHelper::instance->GetFamilySurname(child->gender, Life().surrName, Life().country));
    child->SaveBodyDataToHistory();
    child->UpdateCost();

    ChangeHappiness(ADOPTION_JOY);
    StatChange::ChangeStat(Stat::karma, RandomRangeInclusive(ADOPTION_JOY));
    // Read after both changes, so the same text can report happiness and karma in the dialog and
    // in the diary entry.
    const std::string changes = StatChange::GetStatChangeString(true);
    ShowWithFace(*child, "Adopted",
                 fmt::format("{} has been adopted from the orphanage!\n{}", child->GetFirstName(true), changes),
                 {{OKAY}});
    JoinFamily(child, changes);
}

}  // namespace

void SocialManager::AdoptChild() {
    // Too young a player gets no message, unlike the two refusals below.
    if (Life().age < MIN_AGE_TO_ADOPT) return;
    // Homelessness is tested before space, so a homeless player is told about that even with too
    // many children. Only children who live at home count towards maxChildren, and reaching that
    // number is enough to refuse.
    if (PlayerStatusUtils::IsHomeless()) {
        Modals().CreateGenericRedModal(
            "Homeless", "Your adoption was denied due to the fact that you are <b>homeless</b>...", "homeless");
    } else if (std::ranges::count_if(Life().children, &Child::LivesAtHome) >= maxChildren) {
        Modals().CreateGenericRedModal("Too Many", "You cannot fit any more children in your house.");
    } else {
        // The orphans are generated on opening, so coming back later shows other children.
        Modals().CreateNewListModal(
            {.selectionMode = SelectionMode::SINGLE_SELECT_NO_CLOSE,
             .titleText = "Brindle Orphanage",
             .emptyText = "No Children Available",
             .dataList = ListOf<AdoptChildListObj>(GenerateChildAdoptionList()),
             .OnBaseListDataSelected = OnPick<Child>([this](auto orphan) { AdoptOrphan(orphan); }),
             .bkgColor = PALETTE.social});
    }
}

// The pointer is taken by value because this coroutine goes on after the dialog is answered, and
// the child has to outlive the list it was picked from.
Task<> SocialManager::AdoptOrphan(ChildPtr orphan) {
    // Nobody there is too young for school by the next birthday.
    const double upkeep = orphan->GetDiet().cost + orphan->GetEduPlan().cost;
    const ModalPtr question =
        ShowWithFace(*orphan, "Adopt",
                     fmt::format("Would you like to adopt {}, who is <b>{}</b> and moves out at <b>{}</b>?\n{}{}",
                                 orphan->GetFirstName(true), orphan->age, SocialUtils::MOVE_OUT_AGE,
                                 StatChangeFormat("Upkeep", MoneyDisplayFormat(-upkeep, false, "/yr")), MoneyAtHand()),
                     {{.text = "Adopt", .extraText = Homes::FullHomeText()}, {"Never Mind"}},
                     {.showClose = true, .turn = Turn::AT_ONCE});
    // Nothing about the child or the player has changed up to here, so declining needs no undoing.
    if (!co_await question) co_return;
    // The list may be gone by the time the answer comes, hence the check. It closes before
    // TakeHome opens its own dialog.
    if (const auto orphanage = Modals().Find<ListModal>()) orphanage->Close();
    TakeHome(orphan);
}

std::vector<SocialManager::ChildPtr> SocialManager::GenerateChildAdoptionList() {
    std::vector<ChildPtr> orphans;
    // Two separate draws, so that neither a name nor a description repeats within one list.
    DistinctDraws names, descriptions;
    while (std::ssize(orphans) < SocialUtils::MAX_ADOPTION_CHILD_GEN) {
        ChildPtr child;
        // A try makes a whole new child and overwrites the last one, so when a name is accepted,
        // child holds the orphan who bears it.
        names.Next([&] {
            const int age = RandomRangeInclusive(ORPHAN_AGE);
            child = Child::Create(GenderUtils::RandomGender(), nullptr, false, age);
            return child->GetFirstName();
        });
        child->adoptionDesc = descriptions.Next([] { return ReplaceStrings("%adoption_desc%"); });
        // It comes from where its name does, and looks it.
        child->country = child->name->regionCountry.country;
        // Any avatar made before the country was set is dropped, so the update below starts
        // without one.
        child->avatarData = nullptr;
        AvatarManager::UpdatePersonAvatar(*child);
        child->UpdateEdu();
        orphans.push_back(child);
    }
    return orphans;
}
