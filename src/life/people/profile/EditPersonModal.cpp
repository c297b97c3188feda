/*
 * Fills a form from a person, or from the player when the person pointer is null, and writes it
 * back after a confirmation. Show sets the person before Fill, since nearly every later step
 * branches on that pointer. Until saving, the new look lives in tempAvatarData and the other
 * values in the widgets. StatSliders picks the stats for both filling and writing, which keeps the
 * two in step. ApplyChanges asks first, then writes the person or the player, marks the life as
 * sandbox, refreshes the top display and saves.
 */
#include "life/people/profile/EditPersonModal.h"

#include "core/GameData.h"
#include "core/actions/Asking.h"
#include "life/character/BaseStatUtils.h"
#include "life/character/avatar/AvatarManager.h"
#include "life/character/avatar/CustomizeAvatarModal.h"
#include "life/people/SocialManager.h"
#include "life/people/love/Partner.h"
#include "ui/Palette.h"
#include "ui/home/HomeScreenManager.h"
#include "ui/modal/ModalManager.h"
#include "util/ZtUtils/RichText.h"

#include <fmt/format.h>

namespace {

constexpr IntRange STAT_RANGE = {0, 100}, KARMA_RANGE = {-50, 50};
// The order must match the entries of genderChoice, Male then Female, because Fill and
// SelectedGender turn a gender into an index and back through this array.
constexpr Gender GENDERS[] = {Gender::male, Gender::female};

}  // namespace

// Only wiring that holds for anyone belongs here: the person is not set until after construction,
// so whatever depends on them waits for Fill.
EditPersonModal::EditPersonModal() {
    SetBkgColor(PALETTE.social);
    AnswerWith(cancelBtn, ModalAnswer::CLOSED);
    saveBtn.onClick = [this] { ApplyChanges(); };
    firstNameText.onEnter = lastNameText.onEnter = [this] { CheckNames(); };
    // The picker starts from the temporary look and hands its result to HandleAvatarChanged, so
    // the person keeps the old look if the form is cancelled.
    changeAvatarBtn.onClick = [this] {
        CustomizeAvatarModal::ShowModal(tempAvatarData, [this](const AvatarData& look) { HandleAvatarChanged(look); });
    };
}

void EditPersonModal::Show(std::shared_ptr<Person> person) {
    const auto modal = std::make_shared<EditPersonModal>();
    modal->person = std::move(person);
    modal->Fill();
    ModalManager::instance->Show(modal, Turn::AT_ONCE);
}

// Three stats are shared; another person adds happiness and health, the player adds karma. The
// pointers lead to this modal's own members, so the list must not outlive it.
std::vector<std::pair<Stat, SliderContainer*>> EditPersonModal::StatSliders() {
    std::vector<std::pair<Stat, SliderContainer*>> sliders = {
        {Stat::appearance, &appearanceSlider}, {Stat::charisma, &charismaSlider}, {Stat::intelligence, &intSlider}};
    if (person) sliders.insert(sliders.end(), {{Stat::happiness, &happinessSlider}, {Stat::health, &healthSlider}});
    else sliders.emplace_back(Stat::karma, &karmaSlider);
    return sliders;
}

void EditPersonModal::Fill() {
    GameData& life = Life();
    titleText = person ? "Edit Person" : "Edit Yourself";
    firstNameText = person ? person->GetFirstName() : life.firstName;
    lastNameText = person ? person->GetSurname() : life.surrName;
    const Gender gender = person ? person->GetGender() : life.GetGender();
    // Index 0 or 1 marks the matching entry. Any other gender gives -1, nothing chosen, and saving
    // then leaves the gender alone.
    genderChoice = gender == GENDERS[0] ? 0 : gender == GENDERS[1] ? 1 : -1;

    closenessSlider.SetActive(person != nullptr);
    closenessSlider.Configure("Closeness", 0, Person::MAX_CLOSENESS);
    if (person) closenessSlider.SetSliderValue(person->GetCloseness());
    // These three depend on whose form it is, so they are all hidden first and the loop below
    // shows the ones that apply: karma for the player, happiness and health for somebody else.
    for (SliderContainer* slider : {&happinessSlider, &healthSlider, &karmaSlider}) slider->SetActive(false);
    for (const auto& [stat, slider] : StatSliders()) {
        slider->SetActive(true);
        slider->Configure(BaseStatUtils::GetDispName(stat), stat == Stat::karma ? KARMA_RANGE : STAT_RANGE);
        slider->SetSliderValue(person ? person->GetStat(stat) : life.stats[stat]);
    }

    // The avatar is brought up to date before the next line copies it, so the temporary look
    // starts from the updated one.
    person ? AvatarManager::UpdatePersonAvatar(*person) : AvatarManager::UpdatePlayerAvatar();
    HandleAvatarChanged(person ? *person->avatarData : *life.avatarData);
    CustomizeAvatarModal::Offer(changeAvatarBtn, person ? person->age : life.age, person && person->isDead);
}

// Saving needs both names, so emptying either field locks the button until it is filled again.
void EditPersonModal::CheckNames() {
    saveBtn.SetInteractable(!firstNameText.Get().empty() && !lastNameText.Get().empty());
}

// The starting look and the picker's result both come through here, which keeps the preview equal
// to what would be saved.
void EditPersonModal::HandleAvatarChanged(const AvatarData& avatarData) {
    tempAvatarData = avatarData;
    avatarObject.UpdateObj(tempAvatarData);
}

void EditPersonModal::ApplyChanges() {
    std::string question = fmt::format("Are you sure you want to save the changes on <b>{}</b>?",
                                       person ? person->GetFullName() : "yourself");
    // The warning appears until the life has been marked once; later edits ask the plain question.
    if (!Life().usedNpcSandbox)
        question += ZtUtils::Italicize("\n\nYou will enter <b>Sandbox Mode</b>. Goals still count.");
    // The question outlasts this call, so the callback holds a shared pointer to the modal; with
    // only the raw `this` it could run on a destroyed form.
    const auto save = [this, keepAlive = shared_from_this()] {
        Answer(0, [this] {
            person ? WritePerson() : WritePlayer();
            // The same list that filled the sliders is walked again, so a hidden slider is never
            // written. The cast to int drops any fraction: 49.8 becomes 49.
            for (const auto& [stat, slider] : StatSliders())
                (person ? person->stats : Life().stats)[stat] = int(slider->GetAdjustedValue());
            Life().usedNpcSandbox = true;
            HomeScreenManager::instance->UpdateTopDisplay();
            Telling::ShowAndSave();
        });
    };
    ModalManager::instance->CreateGenericYesNoModal({.title = "Save",
                                                     .description = question,
                                                     .imagePath = "save",
                                                     .onConfirm = save,
                                                     .yesText = "Save",
                                                     .noText = "Cancel",
                                                     .options = {.showClose = true, .turn = Turn::AT_ONCE}});
}

// The age is never written: it decides what people may do together.
void EditPersonModal::WritePerson() {
    person->SetFirstName(Telling::Edited(firstNameText, person->GetFirstName()));
    person->SetLastName(Telling::Edited(lastNameText, person->GetSurname()));
    // For a partner the closeness slider sets satisfaction, and their closeness field is left as
    // it was.
    auto* partner = dynamic_cast<Partner*>(person.get());
    (partner ? partner->satisfaction : person->closeness) = int(closenessSlider.GetAdjustedValue());
    // A new object replaces the old one instead of being written into it, so anyone else who holds
    // the old pointer keeps the old look.
    person->avatarData = std::make_shared<AvatarData>(tempAvatarData);
    if (const auto gender = SelectedGender()) person->SetGender(*gender);
}

void EditPersonModal::WritePlayer() {
    GameData& life = Life();
    life.firstName = Telling::Edited(firstNameText, life.firstName);
    life.surrName = Telling::Edited(lastNameText, life.surrName);
    life.avatarData = std::make_shared<AvatarData>(tempAvatarData);
    // The life takes its gender as a word, unlike a person. The inner comparison runs only when a
    // gender is chosen, so "female" cannot come from an empty choice.
    if (const auto gender = SelectedGender()) life.SetGender(gender == Gender::male ? "male" : "female");
}

// Turns the chosen index back into a gender: 0 is male, 1 is female, and a negative index gives no
// value, which callers take as leaving it unchanged.
std::optional<Gender> EditPersonModal::SelectedGender() const {
    return genderChoice.Get() < 0 ? std::nullopt : std::optional(GENDERS[genderChoice.Get()]);
}
