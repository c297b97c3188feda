#include "careers/hero/sidekicks/Sidekicks.h"

#include "careers/hero/HeroData.h"
#include "careers/hero/HeroManager.h"
#include "careers/hero/HeroUtils.h"
#include "careers/hero/sidekicks/SidekickScreens.h"
#include "core/actions/Asking.h"
#include "core/actions/MoneyChange.h"
#include "core/texts/DistinctDraws.h"
#include "core/texts/Figures.h"
#include "staticdata/DatabaseHelper.h"

using namespace Telling;
using namespace ZtUtils;

namespace {

constexpr int MAX_SIDEKICK_GEN = 15, MOST_YEARS_OLDER = 5;
constexpr double LEAST_SHARE_OF_POWER = 0.3;
constexpr int LEAST_COST_PER_POWER = 9, MOST_COST_PER_POWER = 12;
constexpr IntRange DRAWN_STAT = {1, 99};

std::shared_ptr<Sidekick> OnCard() {
    const auto& team = HeroManager::Hero().sidekicks;
    const int index = HeroManager::instance->displayedSidekick;
    return index >= 0 && index < std::ssize(team) ? team[index] : nullptr;
}

// Null for none, as is somebody who has left the team.
void SetActive(const std::shared_ptr<Sidekick>& sidekick) {
    HeroData& hero = HeroManager::Hero();
    const auto found = std::ranges::find(hero.sidekicks, sidekick);
    hero.activeSidekickIndex = found == hero.sidekicks.end() ? -1 : int(found - hero.sidekicks.begin());
}

void Activate(const std::shared_ptr<Sidekick>& sidekick) {
    SetActive(sidekick);
    Modals().CreateGenericConfirmModal(
        "Sidekick",
        fmt::format("{} is now your active sidekick and will follow you on patrols!\n\nYou can also let them take on a "
                    "villain.{}",
                    Bold(sidekick->heroName), Life().IsMinor() ? "" : " Each fight that they lose wounds you."),
        sidekick->avatarPath);
    ShowAndSave();
}

}  // namespace

std::shared_ptr<Sidekick> Sidekick::Create(Gender gender, int minAge, int maxAge) {
    auto sidekick = std::make_shared<Sidekick>();
    sidekick->Generate(gender, {}, minAge, maxAge);
    for (const Stat stat : {Stat::appearance, Stat::sanity, Stat::health, Stat::intelligence, Stat::charisma})
        sidekick->stats[stat] = RandomRangeInclusive(DRAWN_STAT);
    return sidekick;
}

std::vector<std::shared_ptr<Sidekick>> Sidekicks::GenerateSidekicks(const HeroData& hero, int age) {
    DatabaseHelper& database = *DatabaseHelper::instance;
    // A child is out at night with another, not with a grown-up.
    const int oldest = age < GameData::ADULT_AGE ? GameData::ADULT_AGE - 1 : age + MOST_YEARS_OLDER;
    std::set<std::string> team = {hero.heroName};
    for (const auto& sidekick : hero.sidekicks) team.insert(sidekick->heroName);
    DistinctDraws names(team), powers;
    std::vector<std::shared_ptr<Sidekick>> registry;
    while (std::ssize(registry) < MAX_SIDEKICK_GEN) {
        const auto sidekick = registry.emplace_back(Sidekick::Create(Gender::any, age, oldest));
        const PowerType type = sidekick->powerType = HeroUtils::CalculatePowerType(sidekick->stats);
        const int power = sidekick->powerLevel =
            RandomRange(int(LEAST_SHARE_OF_POWER * std::max(0, hero.powerLevel)), std::max(0, hero.powerLevel));
        sidekick->rank = CalculateRank(power);
        sidekick->heroName = names.Next([&] { return database.GetRandomHeroName(type); });
        sidekick->powerName = powers.Next([&] { return database.GetRandomPower(type); });
        sidekick->cost = std::floor(RandomRange(1.0 * LEAST_COST_PER_POWER * power, 1.0 * MOST_COST_PER_POWER * power));
        sidekick->avatarPath = HeroUtils::GetRandomAvatarPath(sidekick->GetGender());
    }
    return registry;
}

Task<> Sidekicks::RecruitSideKick() {
    const auto candidates = GenerateSidekicks(HeroManager::Hero(), Life().age);
    const BaseListData offer = co_await PickOffer({.title = "Sidekick Registry",
                                                   .means = BalanceLine(),
                                                   .offers = ListOf<SidekickListObj>(candidates),
                                                   .takeText = "Recruit",
                                                   .leaveText = "Cancel"});
    if (!offer) co_return;

    const auto sidekick = offer.As<Sidekick>();
    const std::string name = Bold(sidekick->heroName);
    if (!MoneyChange::HasEnoughMoney(sidekick->cost)) {
        Modals().CreateGenericConfirmModal(
            "Can't Afford",
            fmt::format("You do not have enough money to recruit {}!\n\nBalance: {}\nCost: {}", name,
                        MoneyBalanceFormat(Life().money), MoneyRed(sidekick->cost)),
            "broke");
        co_return;
    }

    auto& team = HeroManager::Hero().sidekicks;
    team.push_back(sidekick);
    HeroManager::instance->displayedSidekick = int(team.size()) - 1;
    MoneyChange::ChangeMoney(-sidekick->cost);
    const std::string price = MoneyChangeFormat(-sidekick->cost);
    EventsManager::AddEvent(fmt::format("{} has joined my team!\n{}", name, price));
    HeroUtils::UpdateAchievements(HeroManager::Hero());
    ShowAndSave();

    if (co_await Modals().CreateBasicModal(
            "Sidekick",
            fmt::format("{0} has joined your team!\n{1}\n\nWould you like to set {0} as your active sidekick?\n\n(You "
                        "can only set one official sidekick at a time)",
                        name, price),
            sidekick->avatarPath, {{"Set Active"}, {"Maybe Later"}}))
        Activate(sidekick);
}

void Sidekicks::ToggleActiveSidekick(bool flag) {
    if (flag && OnCard()) return Activate(OnCard());
    SetActive(nullptr);
    ShowAndSave();
}

void Sidekicks::ChangeSideKick(bool isNext) {
    HeroManager::instance->displayedSidekick += isNext ? 1 : -1;
    HeroManager::instance->UpdateTab();
}

Task<> Sidekicks::DismissSideKick() {
    const auto sidekick = OnCard();
    if (!sidekick) co_return;
    const std::string name = Bold(sidekick->heroName);
    if (!co_await Modals().CreateBasicModal(
            "Dismiss", fmt::format("Are you sure you want to dismiss {} after all you have been through?", name),
            "dismiss", {{"Dismiss", {}, ButtonThemeType::RED_BUTTON}, {"Never Mind"}}))
        co_return;

    const auto active = HeroManager::Hero().GetActiveSidekick();
    if (std::erase(HeroManager::Hero().sidekicks, sidekick) == 0) co_return;
    SetActive(active);
    HeroManager::instance->displayedSidekick--;
    Modals().CreateGenericConfirmModal("Team Change", name + " has left the team.", "sidekick");
    EventsManager::AddEvent(name + " has left the team.");
    ShowAndSave();
}
