// The gallery's dialogs that show or change one person.
#include "core/GameData.h"
#include "life/character/SkillsManager.h"
#include "life/character/avatar/CustomizeAvatarModal.h"
#include "life/people/family/FamilyTab.h"
#include "life/people/friends/Friend.h"
#include "life/people/profile/EditPersonModal.h"
#include "life/people/profile/PersonDetailsModal.h"
#include "ui/gallery/Exhibits.h"

namespace {

// Nobody of this life, so that nobody of it is changed.
std::shared_ptr<Person> Stranger() { return Friend::Create(Gender::any, 20, 60, Life().age); }

// Opens the sheet on a fresh stranger, then turns it to the page through the tab control, whose
// onEnter handler redraws the sheet.
void ShowPerson(int page, bool isDead = false) {
    const auto person = Stranger();
    // Set before Show, because the sheet reads it while it is being filled: a dead person gets no
    // edit button and no hint about spending time together.
    person->isDead = isDead;
    PersonDetailsModal::Show(person)->tabButtons.Enter(page);
}

// Each entry pairs a title with the action that opens its dialog. The look exhibit passes an empty
// callback, so the look chosen there goes nowhere.
const Enlist<Exhibit> EXHIBITS = {
    {"Person", [] { ShowPerson(PersonDetailsModal::SUMMARY); }, true},
    {"Person's stats", [] { ShowPerson(PersonDetailsModal::STATS); }, true},
    {"Person's traits", [] { ShowPerson(PersonDetailsModal::TRAITS); }, true},
    {"Dead person", [] { ShowPerson(PersonDetailsModal::SUMMARY, true); }, true},
    {"Siblings", FamilyTab::ShowSiblingsList, true},
    {"Edit person", [] { EditPersonModal::Show(Stranger()); }, true},
    {"Change look", [] { CustomizeAvatarModal::ShowModal(*Stranger()->avatarData, [](const AvatarData&) {}); }, true},
    {"Reset traits", [] { SkillsManager::instance->ResetAllTraits(); }, true},
};

}  // namespace
