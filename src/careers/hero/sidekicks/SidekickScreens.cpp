#include "careers/hero/sidekicks/SidekickScreens.h"

#include "careers/hero/HeroData.h"
#include "careers/hero/sidekicks/Sidekicks.h"
#include "util/ZtUtils.h"

using namespace ZtUtils;

void SidekickFacts::Update(const Sidekick& sidekick) {
    const Rank rank = CalculateRank(sidekick.powerLevel);
    avatar = sidekick.avatarPath;
    rankIcon = rank.GetIcon();
    rankText = "Rank " + rank.GetLetter();
    typeIcon = PowerTypeKey(sidekick.powerType);
    typeText = ToTitleCase(PowerTypeKey(sidekick.powerType));
    genderText = sidekick.GetGender() == Gender::male ? "Male" : "Female";
    nameText = sidekick.heroName;
    powerText = sidekick.powerName;
    powerLevelText = NumbersWithCommas(sidekick.powerLevel);
    powerLevelText.SetColor(rank.GetColor());
    costText = MoneyRed(sidekick.cost) + "/yr";
}

void SidekickListObj::UpdateObj(const Sidekick& sidekick) {
    facts.Update(sidekick);
    facts.costText = MoneyRed(sidekick.cost) + " now and yearly";
}

SidekickCard::SidekickCard() {
    activeToggle.onEnter = [this] { Sidekicks::ToggleActiveSidekick(activeToggle.Get()); };
    previousBtn.onClick = [] { Sidekicks::ChangeSideKick(false); };
    nextBtn.onClick = [] { Sidekicks::ChangeSideKick(true); };
    dismissBtn.onClick = [] { Sidekicks::DismissSideKick(); };
}

void SidekickCard::UpdateSidekickPanel(const HeroData& hero, int displayedSidekick) {
    const int count = int(hero.sidekicks.size());
    SetActive(count > 0);
    if (count == 0) return;
    const Sidekick& sidekick = *hero.sidekicks.at(displayedSidekick);
    facts.Update(sidekick);
    statusText = sidekick.status;
    charisma = sidekick.GetStat(Stat::charisma);
    intelligence = sidekick.GetStat(Stat::intelligence);
    appearance = sidekick.GetStat(Stat::appearance);
    activeToggle = displayedSidekick == hero.activeSidekickIndex;
    statusText.SetActive(!activeToggle.Get());
    selectorText = fmt::format("{} of {}", displayedSidekick + 1, count);
    previousBtn.SetActive(count > 1);
    nextBtn.SetActive(count > 1);
    previousBtn.SetInteractable(displayedSidekick > 0);
    nextBtn.SetInteractable(displayedSidekick < count - 1);
}
