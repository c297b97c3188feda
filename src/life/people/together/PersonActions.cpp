// Somebody's sheet, and which buttons it has.
#include "core/GameData.h"
#include "life/character/avatar/AvatarManager.h"
#include "life/people/SocialManager.h"
#include "life/people/children/Child.h"
#include "life/people/family/Parent.h"
#include "life/people/love/Partner.h"
#include "life/people/profile/PersonDetailsModal.h"
#include "life/people/together/SocialActionButton.h"
#include "util/Errors.h"

#include <fmt/format.h>

namespace {

constexpr int MIN_AGE_TO_SOCIALIZE = 5, MAX_AGE_TO_RENAME = 15;

using Buttons = std::vector<SocialActionButtonData>;

struct Requirement {
    std::string text;
    bool isMet = true;
};

Requirement AgeRequirement(int needed, int age) { return {fmt::format("Age {}", needed), age >= needed}; }

// Collects the buttons for one person. Unless a button asks for something else, both have to be old enough to
// socialize.
struct ButtonList {
    void Add(SocialAction action, std::string label, const std::string& icon, ui::Action run,
             std::optional<Requirement> own = {}) {
        const Requirement need = own.value_or(AgeRequirement(MIN_AGE_TO_SOCIALIZE, std::min(Life().age, person->age)));
        buttons.push_back({{std::move(label), "icon:" + icon, std::move(run), need.text, need.isMet}, action});
    }
    // An operation of the manager, done with this person.
    ui::Action With(auto operation) const {
        return [operation, person = person] { (SocialManager::instance->*operation)(person); };
    }

    SocialManager::PersonPtr person;
    Buttons buttons;
};

void AddBasicActions(ButtonList& list) {
    const Person& person = *list.person;
    if (SocialUtils::CanConfess(&person) && SocialUtils::MayDate(person))
        list.Add(SocialAction::CONFESS, "Confess", "heart", list.With(&SocialManager::HandlePersonConfess),
                 person.isFriendzoned ? Requirement{"Friend-zoned", false}
                                      : Requirement{"Max Closeness", person.closeness >= Person::MAX_CLOSENESS});

    const bool isDate = person.Is<Partner>();
    if (!isDate || SocialUtils::MayDate(person))
        list.Add(SocialAction::SPEND_TIME, isDate ? "Date" : "Spend Time", isDate ? "heart" : "coffee",
                 list.With(&SocialManager::HandleSpendTimeAction));
    list.Add(SocialAction::GIFT, "Gift", "gift", list.With(&SocialManager::HandleGifting));
    list.Add(SocialAction::ARGUE, "Argue", "comment-alert", list.With(&SocialManager::HandlePersonArgue));
    list.Add(SocialAction::FIGHT, person.Is<Child>() && person.age < SocialUtils::ADULT_AGE ? "Discipline" : "Fight",
             "sword", list.With(&SocialManager::HandlePersonAssault));
}

void AddPartnerActions(ButtonList& list, const Partner& partner) {
    if (SocialUtils::MayHaveSex(partner))
        list.Add(SocialAction::SEX, "Make Love", "weather-night",
                 [] { SocialManager::instance->HandlePartnerSexButton(); });
    if (partner.isMarried || !SocialManager::MayMarry(partner)) return;
    if (!partner.isEngaged)
        list.Add(
            SocialAction::PROPOSE, "Propose", "diamond", [] { SocialManager::instance->Propose(); },
            Requirement{fmt::format("Satisfaction {}", SocialUtils::PARTNER_PROPOSAL_REQ),
                        partner.satisfaction >= SocialUtils::PARTNER_PROPOSAL_REQ});
    if (partner.isEngaged || SocialManager::instance->skipWeddingCheck)
        list.Add(SocialAction::WEDDING, "Wedding", "flower", [] { SocialManager::instance->Wedding(); });
}

void AddCutTies(ButtonList& list) {
    const Person& person = *list.person;
    if (!SocialUtils::CanCutTies(&person)) return;
    const char* label = person.isDead           ? "Move On"
                        : person.Is<Child>()    ? "Disown"
                        : !person.Is<Partner>() ? "Cut Ties"
                        : person.isMarried      ? "Divorce"
                                                : "Break Up";
    std::optional<Requirement> need;
    if (person.isDead) need = AgeRequirement(MIN_AGE_TO_SOCIALIZE, Life().age);
    else if (person.Is<Parent>()) need = AgeRequirement(SocialUtils::MOVE_OUT_AGE, Life().age);
    list.Add(SocialAction::CUT_TIES, label, "content-cut", list.With(&SocialManager::HandleCutTies), need);
}

}  // namespace

void SocialManager::ShowPersonDetails(const PersonPtr& person) { ShowPersonDetails(person, {}); }

void SocialManager::ShowPersonDetails(const PersonPtr& person, const Buttons& specialBtns,
                                      std::function<void()> callback, bool hideActions) {
    if (!person) return Errors::Report("A person's sheet was to be shown, but there is no person.");
    AvatarManager::UpdatePersonAvatar(*person);
    PersonDetailsModal::Show(person, specialBtns, std::move(callback), hideActions);
}

void SocialManager::HidePersonDetails() { PersonDetailsModal::Hide(); }

Buttons SocialManager::GetPersonActions(const PersonPtr& person, const Buttons& specialBtns) {
    ButtonList list{person};
    if (person->isDead) {
        list.Add(SocialAction::VISIT_GRAVE, SocialUtils::STR_VISIT_GRAVE, "flower",
                 list.With(&SocialManager::VisitGrave), AgeRequirement(MIN_AGE_TO_SOCIALIZE, Life().age));
        // Of the special things, only parting is left.
        for (const auto& button : specialBtns)
            if (button.socialAction == SocialAction::CUT_TIES) list.buttons.push_back(button);
    } else {
        AddBasicActions(list);
        list.buttons.insert(list.buttons.end(), specialBtns.begin(), specialBtns.end());
        if (person == Life().partner) AddPartnerActions(list, *Life().partner);
        if (const auto child = std::dynamic_pointer_cast<Child>(person); child && child->age <= MAX_AGE_TO_RENAME)
            list.Add(SocialAction::RENAME_CHILD, "Rename", "pencil", [this, child] { RenameChild(child); });
    }
    AddCutTies(list);
    return list.buttons;
}
