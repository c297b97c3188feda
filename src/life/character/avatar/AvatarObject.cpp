/*
 * Turns a stored look into the picture, the grave flag and the age tag of a face on screen; the
 * version for a person ages a copy and hands it to the other.
 */
#include "life/character/avatar/AvatarObject.h"

#include "life/character/avatar/AvatarUtils.h"
#include "life/people/Person.h"
#include "util/ZtUtils/Formats.h"

AvatarObject::AvatarObject() {
    genderSymbol.SetActive(false);
    ageText.SetActive(false);
}

void AvatarObject::UpdateObj(const AvatarData& avatarData, int age, std::optional<Gender> gender) {
    portrait = AvatarUtils::PictureOf(avatarData);
    isDead = avatarData.staticAvatarPath == AvatarUtils::DEAD_PICTURE;

    // A newborn of age 0 still gets a tag, since a missing age is -1.
    const bool hasTag = age != NO_AGE && gender;
    genderSymbol.SetActive(hasTag);
    ageText.SetActive(hasTag);
    if (!hasTag) return;
    genderSymbol = gender == Gender::male ? "gender-male" : "gender-female";
    ageText = ZtUtils::NumbersWithCommas(age);
}

void AvatarObject::UpdateObj(const Person& person, bool showGenderAndAge) {
    // A copy, so that drawing somebody leaves their stored record as it was.
    AvatarData today = person.avatarData ? *person.avatarData : AvatarData();
    AvatarUtils::FitToAge(today, person.age, person.isDead);
    if (person.age >= AvatarUtils::AGE_WHITE_HAIR) AvatarUtils::WhitenHair(today);
    UpdateObj(today, showGenderAndAge ? person.age : NO_AGE, person.GetGender());
    // This comes last because the call above also sets the portrait.
    if (!person.isDead && !person.avatarPath.empty()) portrait = person.avatarPath;
}

void AvatarObject::UpdateInjuredState(bool inBadCondition) { isInjured = inBadCondition; }
