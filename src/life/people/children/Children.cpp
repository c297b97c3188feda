// What the player can do as a parent, apart from spending time.
#include "life/assets/residence/ResidenceData.h"
#include "life/people/SocialManager/Telling.h"
#include "life/people/children/Child.h"
#include "save/SaveDataManager.h"
#include "util/GenderUtils.h"

using namespace Telling;
using namespace ZtUtils;

namespace {

bool IsYoung(const SocialManager::ChildPtr& child) { return child->age < GameData::ADULT_AGE; }

// The texts of one parting: title and question belong to the first window, and result is shown
// once the player has agreed.
struct Farewell {
    std::string title, question, result;
};

// Death is tested before age, so a child who died at 10 gets "Move On" and not "New Family".
// "Disown" is left for living children who have reached ADULT_AGE.
Farewell FarewellTo(const Child& child) {
    const std::string name = child.GetFirstName(true), relation = child.GetRelationToPlayer();
    if (child.isDead)
        return {"Move On", fmt::format("Do you want to move on and forget about your {}, {}?", relation, name),
                fmt::format("You've moved on from the death of your {}, {}.", relation, name)};
    // Nobody under 18 is left without a family.
    if (child.age < GameData::ADULT_AGE)
        return {"New Family", fmt::format("Should your {} {} grow up in another family?", relation, name),
                fmt::format("{} lives with a new family now. They had hoped for a child for years.", name)};
    return {"Disown",
            fmt::format("Are you sure you want to <b>disown</b> your {} {}? All hope may not be lost for this child...",
                        relation, name),
            fmt::format("{} has been disowned. Do you think that was the right decision?", name)};
}

}  // namespace

SocialManager::ChildPtr SocialManager::GetDisplayedChild() {
    const auto& children = Life().children;
    if (children.empty()) return nullptr;
    // The corrected index is written back, so other readers of displayedChild get it too. If it is
    // 2 and only two children are left, it becomes 1. With no children it is left as it was.
    displayedChild = std::clamp(displayedChild, 0, int(children.size()) - 1);
    return children[displayedChild];
}

std::vector<SocialManager::ChildPtr> SocialManager::GetAliveChildren() {
    return SocialUtils::GetAliveFromNPCList(Life().children);
}

bool SocialManager::HasYoungChild() { return std::ranges::any_of(GetAliveChildren(), IsYoung); }

// The filter works on a separate list, so Life().children is not touched. HasYoungChild tells
// whether there is anyone to draw from.
SocialManager::ChildPtr SocialManager::GetYoungChild() {
    std::vector<ChildPtr> children = GetAliveChildren();
    std::erase_if(children, std::not_fn(IsYoung));
    return GetRandomFromList(children);
}

void SocialManager::RenameChild(const ChildPtr& child) {
    // The pointer is captured by value because the window calls back after this method has
    // returned, and the child must still exist then.
    const auto rename = [child](const std::string& name) {
        child->SetFirstName(name);
        ShowAndSave();
    };
    const auto makeUpName = [child] {
        return SocialUtils::DrawChildsName(GenderUtils::GetDBGenderString(child->GetGender()));
    };
    Modals().CreateSingleInputModal({.title = "Rename Child",
                                     .fieldLabel = "Given Name",
                                     .placeHolder = "Name",
                                     .iconPath = "rename",
                                     .confirmBtnText = "Rename",
                                     .onConfirm = rename,
                                     .onRandomize = makeUpName});
}

void SocialManager::Disown(ChildPtr child, bool showModal) {
    // A null child stands for the one on display, and without children nothing happens.
    if (!child) child = GetDisplayedChild();
    if (!child) return;
    // Without the window both the question and the goodbye are skipped.
    if (!showModal) return ActuallyDisown(child);

    const Farewell farewell = FarewellTo(*child);
    // The child and its texts are captured by value, since they are used after this method has
    // ended. Nothing is removed at "Do It": that only opens the goodbye, and ActuallyDisown runs
    // from the button there.
    const auto sayGoodbye = [=, this] {
        ShowWithFace(*child, "Goodbye", farewell.result, {{OKAY, [=, this] { ActuallyDisown(child); }}});
    };
    Modals().CreatePriorityBasicModal(farewell.title,
                                      farewell.question + LosesHostText(*child) +
                                          "\n\n<i>This action will remove your child from your life forever</i>",
                                      "no_love", {{"Do It", sayGoodbye, ButtonThemeType::RED_BUTTON}, {"Never Mind"}},
                                      {.showClose = true});
}

void SocialManager::ActuallyDisown(ChildPtr child, bool updateTab) {
    auto& children = Life().children;
    // The child is looked up by id. If it is no longer in the list, the method returns before it
    // changes anything, so a second call for the same child has no effect.
    const auto place =
        std::find_if(children.begin(), children.end(), [&](auto& each) { return each->id == child->id; });
    if (place == children.end()) return;
    // The tab stays with the child that it shows.
    if (place - children.begin() < displayedChild) displayedChild--;
    // The index is adjusted before this, because erasing makes place invalid. With child 2 on
    // display, removing child 0 turns the index into 1, which is the same child. If the displayed
    // child itself goes, the index stays and GetDisplayedChild corrects it when needed. The child
    // parameter is a pointer of its own, so PartWith can still use it.
    children.erase(place);
    PartWith(Life(), *child);
    HidePersonDetails();
    if (updateTab) UpdateTab();
    SaveDataManager::instance->Save(false);
}
