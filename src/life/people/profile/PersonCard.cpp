/*
 * Fills the rows that present a person in lists and on other screens. PersonCard writes the fields
 * common to them, and the other cards call it and then replace or add their own, so that call has
 * to come before their changes to the same fields.
 */
#include "life/people/profile/PersonCard.h"

#include "life/people/Person.h"
#include "life/people/SocialManager.h"
#include "ui/widgets/TagData.h"
#include "util/ZtUtils/RichText.h"

#include <fmt/ranges.h>

namespace {

// "Close Friend, 31, Friend-zoned": who it is comes first.
std::string TagsAndAge(const Person& person) {
    std::vector<std::string> words;
    for (const TagData& tag : person.GetStatusTags())
        words.push_back(tag.bkgColor ? ZtUtils::StringColor(tag.text, *tag.bkgColor) : tag.text);
    // The bool counts as 0 or 1, so the age goes after the first tag, or to the front when there
    // is none. Without tags, someone aged 31 reads "31", or "died at 31" if dead.
    words.insert(words.begin() + !words.empty(), fmt::format("{}{}", person.isDead ? "died at " : "", person.age));
    return fmt::to_string(fmt::join(words, ", "));
}

}  // namespace

void PersonCard::UpdateObj(const Person& person) {
    ID = person.id.ToString();
    avatarObj.UpdateObj(person, false);
    nameText = person.GetFullName();
    tagsText = TagsAndAge(person);
    jobText = person.GetDescDetails1();
    eduText = person.GetDescDetails2();
    heartMeter = person.GetCloseness();
}

void PersonCardMini::UpdateObj(const Person& person, std::string role) {
    PersonCard::UpdateObj(person);
    // Must follow the call above, which has just put the person's own description into this field.
    jobText = std::move(role);
}

void ParentCard::UpdateObj(const std::shared_ptr<Person>& parent) {
    noParentsText.SetActive(!parent);
    selectBtn.SetActive(parent != nullptr);
    // The handler keeps its own shared pointer to the parent. With no parent the button is
    // inactive, so the null is not passed on by a press.
    selectBtn.onClick = [parent] { SocialManager::instance->ShowPersonDetails(parent); };
    // Shown again as well as hidden, so a card that was empty recovers when it is given a parent.
    for (ui::Field* field :
         std::initializer_list<ui::Field*>{&avatarObj, &nameText, &tagsText, &jobText, &eduText, &heartMeter})
        field->SetActive(parent != nullptr);
    if (parent) PersonCard::UpdateObj(*parent);
}

void PersonListObj::UpdateObj(const Person& person) {
    PersonCard::UpdateObj(person);
    const Relationship role = person.GetRelationship();
    const bool showsStats = !person.isDead && (role == Relationship::FRIEND || role == Relationship::SIBLING);
    appearanceText.SetActive(showsStats);
    intelligenceText.SetActive(showsStats);
    appearanceText = std::to_string(person.GetStat(Stat::appearance));
    // Intelligence stays masked until it is unlocked for this person, while appearance is shown as
    // it is.
    intelligenceText =
        person.GetUnlockableStat(Stat::intelligence) ? std::to_string(person.GetStat(Stat::intelligence)) : "????";
}
