// A new name, or a new gender. Both are free, at any age.
#include "core/actions/Asking.h"
#include "life/activities/misc/MiscManager.h"
#include "life/character/avatar/AvatarManager.h"
#include "life/character/avatar/AvatarUtils.h"
#include "save/SaveSlotUtils.h"
#include "ui/modal/DoubleInputModal.h"
#include "ui/modal/DropdownModal.h"
#include "ui/tabs/TabManager.h"

using namespace Telling;
using namespace ZtUtils;

namespace {

// Inclusive: at 4 the story says the parents decided, from 5 on it is the player's own doing.
constexpr int LAST_AGE_NAMED_BY_PARENTS = 4;

// The order matters: ChangeGender uses the index both to preselect the present gender and to read
// the choice. The lower-case `name` is what SetGender receives, so it is more than a label.
constexpr struct {
    const char *name, *identity, *pronouns, *icon;
} GENDERS[] = {{"Male", "male", "he/him", "male_symbol"},
               {"Female", "female", "she/her", "female_symbol"},
               {"They", "nonbinary", "they/them", "change_gender"}};

void OfferOwnName(DoubleInputModal& modal) {
    modal.firstLabelText = "First Name";
    modal.secondLabelText = "Last Name";
    modal.firstInput = Life().firstName;
    modal.secondInput = Life().surrName;
    // Nothing differs yet, so there is nothing to confirm until a name is edited.
    modal.confirmBtn.SetInteractable(false);
    modal.firstInput.onEnter = modal.secondInput.onEnter = [&modal] {
        const GameData& life = Life();
        modal.errorText.SetActive(false);
        modal.errorText = modal.firstInput.Get().empty() ? "Given Name Required" : "Last Name Required";
        // One changed name is enough, and typing the old ones back switches the button off again.
        // ChangeName stores the result of the same Edited calls, so button and outcome agree.
        modal.confirmBtn.SetInteractable(Edited(modal.firstInput, life.firstName) != life.firstName ||
                                         Edited(modal.secondInput, life.surrName) != life.surrName);
    };
}

// The same person in the same colours, with another cut and other clothes.
AvatarData Restyled(const GameData& life) {
    const AvatarData& before = *life.avatarData;
    // Works on a copy, so the life keeps its present look until the player accepts the new one.
    AvatarData look = before;
    AvatarManager::RandomizeHairAndOutfit(look, life.age, life.GetGender(), true);
    // The colours are put back after the randomizing, so whatever it chose for them does not
    // count.
    look.hairColor = before.hairColor;
    look.facialHairColor = before.facialHairColor;
    look.outfitColor = before.outfitColor;
    if (life.GetGender() == Gender::female) look.facialHairID = AvatarUtils::NO_FACIAL_HAIR;
    return look;
}

// The list of lives shows the name and the face too.
void ShowNewSelf() {
    TabManager::instance->CloseAllPanels();
    SaveSlotUtils::UpdateCurrentSaveSlot();
    ShowAndSave();
}

}  // namespace

Task<> MiscManager::ChangeName() {
    const auto modal = Modals().CreateDoubleInputModal("Change Name", "rename", "Rename");
    OfferOwnName(*modal);
    if (!co_await modal) co_return;

    GameData& life = Life();
    // Copied before the names are overwritten, because the story tells both the old and the new
    // one.
    const std::string before = life.GetFullName(true);
    life.firstName = Edited(modal->firstInput, life.firstName);
    life.surrName = Edited(modal->secondInput, life.surrName);
    EventsManager::AddEvent(
        fmt::format("{} from {} to {}.",
                    life.age > LAST_AGE_NAMED_BY_PARENTS ? "I changed my name" : "My parents decided to change my name",
                    before, life.GetFullName(true)));
    ShowNewSelf();
}

// Gender and look are two separate steps. The gender is set, told and saved first, so turning down
// the new look, or leaving that dialog, does not undo it.
Task<> MiscManager::ChangeGender() {
    constexpr char TITLE[] = "Change Gender";
    std::vector<ui::Option> options;
    for (const auto& gender : GENDERS) options.push_back({gender.name, gender.icon});
    const auto modal =
        Modals().CreateDropDownModal(TITLE, "Would you like to identify as another gender?", "change_gender",
                                     {{"Change"}, {"Never Mind"}}, options, {.showClose = true});
    const Gender before = Life().GetGender();
    modal->dropdown = before == Gender::male ? 0 : before == Gender::female ? 1 : 2;
    if (!co_await modal) co_return;

    const auto& chosen = GENDERS[modal->dropdown.Get()];
    Life().SetGender(ToLower(chosen.name));
    // One text for two readers: "I" and "My" for the story of the life, "You" and "Your" for the
    // dialogs.
    const auto story = [&](const char* who, const char* my) {
        return fmt::format("{} now identify as <b>{}</b>. {} pronouns are {}.", who, chosen.identity, my,
                           chosen.pronouns);
    };
    EventsManager::AddEvent(story("I", "My"));
    ShowNewSelf();

    // How somebody looks is their own choice, so a new look is only offered.
    const Gender now = Life().GetGender();
    // Choosing the gender one already has also ends here: it is told, but brings no new look. The
    // same goes for `they`, and for an age at which ShouldGetStatic says yes.
    if (now == before || now == Gender::they || AvatarManager::ShouldGetStatic(Life().age, false)) {
        Modals().CreateGenericConfirmModal(TITLE, story("You", "Your"), chosen.icon);
        co_return;
    }
    // Drawn once and kept, because Restyled is random. A second call could give another look than
    // the one shown in the offer.
    const AvatarData look = Restyled(Life());
    const ModalPtr offer = Modals().CreateAvatarModal(
        TITLE, story("You", "Your") + "\n\nWould you like this new look too?", look, {{"New Look"}, {"Keep My Look"}});
    if (!co_await offer) co_return;
    // Puts a new object in place instead of writing into the old one, so anybody who still holds
    // the old avatar sees no change.
    Life().avatarData = std::make_shared<AvatarData>(look);
    ShowNewSelf();
}
