// Somebody's sheet, and which buttons it has.
#include "core/GameData.h"
#include "core/stats/PlayerStatusUtils.h"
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

// What a button asks for: the text to show and whether it is fulfilled. A button with an unmet one
// is still listed; leaving a button out is up to the functions below.
struct Requirement {
    std::string text;
    bool isMet = true;
};

Requirement AgeRequirement(int needed, int age) { return {fmt::format("Age {}", needed), age >= needed}; }

// Collects the buttons for one person. Unless a button asks for something else, both have to be old enough to
// socialize.
struct ButtonList {
    // A requirement of its own replaces the check on age instead of adding to it. Without one the
    // younger of the two counts: a player of 20 and a sibling of 3 give "Age 5", not met.
    void Add(SocialAction action, std::string label, const std::string& icon, ui::Action run,
             std::optional<Requirement> own = {}) {
        const Requirement need = own.value_or(AgeRequirement(MIN_AGE_TO_SOCIALIZE, std::min(Life().age, person->age)));
        buttons.push_back({{std::move(label), "icon:" + icon, std::move(run), need.text, need.isMet}, action});
    }
    // An operation of the manager, done with this person.
    ui::Action With(auto operation) const {
        // The action copies the shared pointer instead of using this list, which is gone by the
        // time the button is pressed.
        return [operation, person = person] { (SocialManager::instance->*operation)(person); };
    }

    SocialManager::PersonPtr person;
    Buttons buttons;
};

bool IsYoungChild(const Person& person) { return person.Is<Child>() && person.age < SocialUtils::ADULT_AGE; }

void AddBasicActions(ButtonList& list) {
    const Person& person = *list.person;
    const bool isDate = person.Is<Partner>(), isYoungChild = IsYoungChild(person);
    // A partner whom the player may not date gets no button here at all, while anybody else keeps
    // Spend Time.
    if (!isDate || SocialUtils::MayDate(person))
        list.Add(SocialAction::SPEND_TIME, isDate ? "Date" : "Spend Time", isDate ? "heart" : "coffee",
                 list.With(&SocialManager::HandleSpendTimeAction));
    list.Add(SocialAction::GIFT, "Gift", "gift", list.With(&SocialManager::HandleGifting));
    list.Add(SocialAction::ARGUE, "Argue", "comment-alert", list.With(&SocialManager::HandlePersonArgue));
    // Only the wording and the icon differ: both go to HandlePersonAssault, which decides with
    // MayStrike whether it comes to blows or to shouting.
    list.Add(SocialAction::FIGHT, isYoungChild ? "Discipline" : "Fight", isYoungChild ? "timer-sand" : "sword",
             list.With(&SocialManager::HandlePersonAssault));
}

// One place for both: a friend who becomes the partner changes the one for the other.
void AddLove(ButtonList& list) {
    const Person& person = *list.person;
    // The first obstacle found is the one shown, and marriage goes before the friend zone. Both
    // lock the button whatever the closeness; otherwise closeness has to reach MAX_CLOSENESS.
    if (SocialUtils::CanConfess(&person) && SocialUtils::MayDate(person))
        list.Add(SocialAction::CONFESS, "Confess", "heart", list.With(&SocialManager::HandlePersonConfess),
                 person.isMarried       ? Requirement{"Married", false}
                 : person.isFriendzoned ? Requirement{"Friend-zoned", false}
                                        : Requirement{"Max Closeness", person.closeness >= Person::MAX_CLOSENESS});
    if (list.person == Life().partner && SocialUtils::MayHaveSex(person))
        list.Add(SocialAction::SEX, "Make Love", "weather-night",
                 [] { SocialManager::instance->HandlePartnerSexButton(); });
}

void AddMarriage(ButtonList& list, const Partner& partner) {
    if (partner.isMarried || !SocialManager::MayMarry(partner)) return;
    if (!partner.isEngaged) {
        // Has to be the last button added until its note is set through back() below.
        list.Add(
            SocialAction::PROPOSE, "Propose", "diamond", [] { SocialManager::instance->Propose(); },
            Requirement{fmt::format("Satisfaction {}", SocialUtils::PARTNER_PROPOSAL_REQ),
                        partner.satisfaction >= SocialUtils::PARTNER_PROPOSAL_REQ});
        // Nobody marries somebody without a home, or minds being asked.
        if (!PlayerStatusUtils::IsHomeless())
            list.buttons.back().note = fmt::format(
                "A no: {} heart", SocialUtils::PROPOSAL_REJECTED_SATISFACTION / SocialUtils::SATISFACTION_A_HEART);
    }
    // With skipWeddingCheck set, a partner who is not engaged can show Propose and Wedding side by
    // side.
    if (partner.isEngaged || SocialManager::instance->skipWeddingCheck)
        list.Add(SocialAction::WEDDING, "Wedding", "flower", [] { SocialManager::instance->Wedding(); });
}

void AddCutTies(ButtonList& list) {
    const Person& person = *list.person;
    if (!SocialUtils::CanCutTies(&person)) return;
    const bool hasNewFamily = IsYoungChild(person) && !person.isDead;
    // The first match wins, so the order matters. A dead child gives "Move On" and not "Disown",
    // since death is asked before the kind of person; a living grown-up child gives "Disown".
    const char* label = hasNewFamily            ? "New Family"
                        : person.isDead         ? "Move On"
                        : person.Is<Child>()    ? "Disown"
                        : !person.Is<Partner>() ? "Cut Ties"
                        : person.isMarried      ? "Divorce"
                                                : "Break Up";
    std::optional<Requirement> need;
    // For the dead only the player's age counts. For the living an age from AgeToPartFrom does, if
    // it is above 0; otherwise need stays empty and Add falls back on the ages of both.
    if (person.isDead) need = AgeRequirement(MIN_AGE_TO_SOCIALIZE, Life().age);
    else if (const int age = SocialUtils::AgeToPartFrom(person); age > 0) need = AgeRequirement(age, Life().age);
    list.Add(SocialAction::CUT_TIES, label, hasNewFamily ? "home" : "content-cut",
             list.With(&SocialManager::HandleCutTies), need);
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

// Whatever comes and goes with age, love and marriage stands behind what is always there. So a button keeps its place,
// and no blow comes to where a kindness was.
Buttons SocialManager::GetPersonActions(const PersonPtr& person, const Buttons& specialBtns) {
    ButtonList list{person};
    const auto addSpecial = [&] { list.buttons.insert(list.buttons.end(), specialBtns.begin(), specialBtns.end()); };
    if (person->isDead) {
        // Asks for the player's age alone. The usual check would take the lower of the two ages
        // and lock the grave of somebody who died younger than 5.
        list.Add(SocialAction::VISIT_GRAVE, SocialUtils::STR_VISIT_GRAVE, "flower",
                 list.With(&SocialManager::VisitGrave), AgeRequirement(MIN_AGE_TO_SOCIALIZE, Life().age));
        // Of the special things, only parting is left.
        for (const auto& button : specialBtns)
            if (button.socialAction == SocialAction::CUT_TIES) list.buttons.push_back(button);
        AddCutTies(list);
        return list.buttons;
    }

    const bool mayBeAlone = SocialUtils::MayBeAlone(*person), canCutTies = SocialUtils::CanCutTies(person.get());
    if (mayBeAlone) AddBasicActions(list);
    // Adds nothing when ties cannot be cut; then the special buttons take its place, ahead of love
    // instead of behind it.
    AddCutTies(list);
    // Who is no more than a bandmate is parted from there.
    if (!canCutTies) addSpecial();
    if (mayBeAlone) AddLove(list);
    if (canCutTies) addSpecial();
    // person is not null here, so the match also proves that there is a partner to dereference.
    if (person == Life().partner) AddMarriage(list, *Life().partner);
    if (const auto child = std::dynamic_pointer_cast<Child>(person); child && child->age <= MAX_AGE_TO_RENAME)
        list.Add(SocialAction::RENAME_CHILD, "Rename", "pencil", [this, child] { RenameChild(child); });
    return list.buttons;
}
