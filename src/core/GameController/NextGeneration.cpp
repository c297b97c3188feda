// Going on as a child: the clock is turned back to its childhood, and the one who died is its parent again.
// Whatever the new life takes from the old one is copied, so that the old one is whole until the new one is.
#include "core/GameController.h"
#include "core/GameData.h"
#include "core/generations/GenerationsHelper.h"
#include "core/texts/PlaceNames.h"
#include "life/activities/school/EduUtils.h"
#include "life/character/OtherSkills.h"
#include "life/character/avatar/AvatarManager.h"
#include "life/people/children/Child.h"
#include "life/people/family/Parent.h"
#include "life/people/family/Sibling.h"
#include "life/people/love/Partner.h"
#include "life/people/pets/Pet.h"
#include "meta/ads/AdsHelper.h"
#include "online/FirebaseHelper.h"
#include "progression/achievements/AchievementManager.h"
#include "staticdata/EduLevel.h"
#include "ui/modal/ModalManager.h"
#include "util/GenderUtils.h"
#include "util/ZtUtils.h"

#include <fmt/format.h>

namespace {

constexpr int MIN_PARENT_AGE = 21;

std::shared_ptr<AvatarData> Younger(const std::shared_ptr<AvatarData>& avatar, int age) {
    return avatar ? std::make_shared<AvatarData>(GenerationsHelper::AvatarAtAge(*avatar, age)) : nullptr;
}

std::shared_ptr<Parent> ParentFromOldLife(const Succession& succession) {
    const auto& [oldLife, child, life] = succession;
    const auto parent =
        Parent::Create(GenderUtils::IsMale(oldLife.gender) ? Gender::male : Gender::female, oldLife.country);
    if (oldLife.GetGender() == Gender::they) parent->SetGender(Gender::they);
    parent->SetFirstName(oldLife.firstName);
    parent->SetLastName(oldLife.surrName);
    parent->age = std::min(oldLife.age, std::max(MIN_PARENT_AGE, oldLife.age + life.age - child.age));
    parent->deathAge = oldLife.age;
    parent->avatarData = Younger(oldLife.avatarData, parent->age);
    *parent->edu = EduUtils::GetSchooling(oldLife);
    parent->job = oldLife.currJob;
    // Jail came late, if at all, and who had no work at the end may find some.
    if (!oldLife.isJailed && (oldLife.currJob || oldLife.InT2Career())) parent->t2JobTitle = oldLife.GetJobTitle();
    parent->money = oldLife.money;
    if (oldLife.bodyData) {
        parent->GetBodyData().SetHeight(oldLife.bodyData->GetHeight());
        parent->GetBodyData().SetWeight(oldLife.bodyData->GetWeight());
    }
    return parent;
}

// The family's record of an adopted child begins with the adoption.
int AgeOnArrival(const Child& child) {
    return child.isBiological || child.bodyDataHistory.empty() ? 0 : child.bodyDataHistory.begin()->first;
}

std::shared_ptr<Parent> OtherParent(const Succession& succession) {
    const auto& [oldLife, child, life] = succession;
    const Partner* partner = oldLife.partner.get();
    const Person *record = child.realParent.get(), *source = record ? record : partner;
    // Who still is the partner keeps today's work and studies where the clock turns back only days.
    const bool isAsToday = life.age == child.age && oldLife.HasPartner() && partner->id == source->id;
    if (isAsToday) source = partner;
    if (!source) return nullptr;

    const auto parent = Parent::From(*source);
    // The child's record of its other parent is as old as on the day that the child came; a partner has aged since.
    const int ageDiff = source->isDead ? source->playerAgeDiff : source->age - oldLife.age;
    const int age = source == record ? source->age + life.age - AgeOnArrival(child) : life.parent1->age + ageDiff;
    parent->hadParted = !partner || partner->id != source->id;
    // Older saves know it only from the partner's grave.
    const bool isWidowed = !parent->hadParted && partner->isDead;
    parent->deathAge = isWidowed ? partner->age : source->deathAge;
    parent->isDead = parent->deathAge > 0 && age > parent->deathAge;
    parent->age = parent->isDead ? parent->deathAge : std::max(MIN_PARENT_AGE, age);
    parent->avatarData = Younger(source->avatarData, parent->age);
    // Whoever was still studying when the child came has long had the degree.
    parent->edu = source->edu ? std::make_shared<EduLevel>(*source->edu) : nullptr;
    if (!isAsToday) parent->HandleEduForAge();
    return parent;
}

void TakeBodyOf(const Child& child, GameData& life) {
    if (const BodyData* then = child.GetBodyAt(life.age)) life.SetBodyData(*then);
    else life.InitBodyData();
}

}  // namespace

bool GameController::NewGameAsChild(const Child& child, int chosenAge) {
    const std::shared_ptr<const GameData> oldLife = gameData;
    const std::string childWord = ZtUtils::ToLower(child.GetRelationToPlayer());
    try {
        ReplaceLife([&](GameData& life) {
            const Succession succession{*oldLife, child, life};
            life.firstName = child.GetFirstName();
            life.surrName = child.GetSurname();
            life.gender = ZtUtils::ToLower(child.gender);
            // Where it grew up. Who was grown when the family moved abroad has stayed behind.
            life.country = child.isBiological ? child.country : oldLife->country;
            life.displayCountry = life.country == oldLife->country ? oldLife->displayCountry : life.country;
            life.age = chosenAge;
            life.isGenerations = true;
            life.generationNum = oldLife->generationNum + 1;
            life.avatarData = Younger(child.avatarData, chosenAge);
            if (child.otherSkills) life.SafeGetOtherSkills().SetTraits(child.otherSkills->traitExpMap);
            life.SafeGetOtherSkills().InitTraitPointsMap();
            TakeBodyOf(child, life);
            BeginLife(life, &child);
            EduUtils::SetSchoolingForAge(life);

            life.parent1 = ParentFromOldLife(succession);
            life.parent2 = OtherParent(succession);
            for (const auto& parent : {life.parent1, life.parent2}) {
                if (!parent) continue;
                parent->closeness = child.closeness;
                parent->isBiological = child.isBiological;
            }

            for (const auto& old : oldLife->pets) {
                if (old->isDead) continue;
                const auto& pet = life.pets.emplace_back(std::make_shared<Pet>(*old));
                pet->feedCount = pet->playCount = 0;
                if (!pet->isUndead) pet->age = std::max(pet->age + life.age - child.age, 0);
            }
            life.previousCountryNames = oldLife->previousCountryNames;
            life.ownedHeirlooms = oldLife->ownedHeirlooms;
            for (Heirloom& heirloom : life.ownedHeirlooms) heirloom.generationsCount++;

            life.eventLog += fmt::format(
                "\n\nI woke up as my {0}, <b>{1}</b> <b>{2}</b>.\nI'm a {3} from {4}.\n\nI'm the {0} of {5}{6}.",
                childWord, life.firstName, life.surrName, GenderWord(life), WithArticle(life.displayCountry),
                life.parent1->GetFullName(true), life.parent2 ? " and " + life.parent2->GetFullName(true) : "");
            for (const auto& step : steps.nextGeneration) step(succession);
            for (const auto* siblings : {&life.siblings, &life.siblingsToSpawn})
                for (const auto& sibling : *siblings) sibling->avatarData = Younger(sibling->avatarData, sibling->age);
        });
    } catch (...) {
        FirebaseHelper::LogEvent("error_new_gen_child");
        ModalManager::instance->HandleError(
            std::current_exception(), "Error with gen child.",
            "Unfortunately, there was a problem <b>starting your child's life</b>. Nothing was lost.", true);
        return false;
    }

    const std::string by =
        child.age > chosenAge ? ZtUtils::StringWithCount(child.age - chosenAge, "year") : "a few days";
    ModalManager::instance->DropAllModals();
    AvatarManager::UpdatePlayerAvatar();
    ModalManager::instance->CreateAvatarModal(
        "Generations",
        fmt::format(
            "You woke up as your {}, <b>{}</b> <b>{}</b> at <b>{} old</b>!\n\n<i>Time has turned back {}, and {} is "
            "alive again.</i>",
            childWord, gameData->firstName, gameData->surrName, ZtUtils::StringWithCount(chosenAge, "year"), by,
            oldLife->firstName),
        *gameData->avatarData, {{"Ok"}});
    AchievementManager::UpdateAchievement(AchievementUtils::GENERATIONS, 1, true);
    AchievementManager::UpdateAchievement(AchievementUtils::GENERATION_NUM, gameData->generationNum, false);
    AdsHelper::instance->HandleAdBetweenLives(true);
    return true;
}
