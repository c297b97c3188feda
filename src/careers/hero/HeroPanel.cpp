/*
 * Fills the hero's tab and connects its controls to the code that acts on them. Data flows one way
 * on an update, from the hero record into the widgets, and clicks go back through HeroManager,
 * Battles and Sidekicks. The panel changes no hero data itself. The dialog for a new rank is built
 * here too, for the yearly turn to open.
 */
#include "careers/hero/HeroPanel.h"

#include "careers/hero/HeroData.h"
#include "careers/hero/HeroManager.h"
#include "careers/hero/HeroUtils.h"
#include "careers/hero/sidekicks/Sidekicks.h"
#include "careers/hero/villains/Battles.h"
#include "careers/standings/Standings.h"
#include "core/actions/Telling.h"

using namespace Telling;
using namespace ZtUtils;

namespace {

constexpr int PLACES_ON_BOARD = 4;

}  // namespace

// The switch's handler keeps a pointer to this panel, so the panel must stay at one address while
// the handler can run.
HeroPanel::HeroPanel() {
    trainToggle.onEnter = [this] { HeroManager::instance->ToggleTraining(trainToggle.Get()); };
    patrolBtn.onClick = Battles::GoPatrol;
    actionBtn.onClick = [] { HeroManager::instance->ShowActionPanel(); };
    recruitBtn.onClick = [] { Sidekicks::RecruitSideKick(); };
    helpButton.onClick = [] { Modals().CreateHelpModal(HelpModalType::HERO); };
}

// Shows stored values without checking them. UpdateTab has to refresh the ranking and rank and
// clamp the sidekick index first.
void HeroPanel::Update(const HeroData& hero, int displayedSidekick) {
    UpdateHeroPanel(hero);
    UpdateWorldPanel(hero);
    sidekickPanel.UpdateSidekickPanel(hero, displayedSidekick);
    HandleTopHeroesDisplay(hero);
}

void HeroPanel::UpdateHeroPanel(const HeroData& hero) {
    heroAvatarObj = hero.avatarPath;
    heroRankObj = hero.rank.GetIcon();
    heroRankText = "Rank " + hero.rank.GetLetter();
    heroPowerLevelObj = NumbersWithCommas(hero.powerLevel);
    heroNameObj = hero.heroName;
    heroPowerObj = hero.powerName;
    heroTypeObj = ToTitleCase(PowerTypeKey(hero.powerType));
    heroTypeIcon = PowerTypeKey(hero.powerType);
    peopleSavedObj = NumbersWithCommas(hero.peopleSaved);
    villainsDefeatedObj = NumbersWithCommas(hero.villainsDefeated);
    heroWorldRankingObj = "#" + Standings::PlaceText(hero.playerHeroRanking, HeroData::LAST_PLACE);
    // Worked out from the present power instead of read from hero.salary, which holds the last
    // pay. A power of 500 shows 50,000 + 5 * 500 = 52,500 a year.
    heroSalaryObj = MoneyFormat(HeroUtils::CalculateSalary(hero)) + "/yr";

    // Null also covers an index of -1 or one past the end, and both texts then fall back to the
    // wording for no sidekick.
    const auto sidekick = hero.GetActiveSidekick();
    activeSideKickNameObj = sidekick ? sidekick->heroName : "None";
    activeSideKickTypeIcon = sidekick ? PowerTypeKey(sidekick->powerType) : "sidekick";
    // Puts the switch back to what the record says, for instance after the player flipped it and
    // then declined to train.
    trainToggle = hero.isTraining;
}

void HeroPanel::UpdateWorldPanel(const HeroData& hero) {
    const WorldStats& world = hero.worldStats;
    threatLevelObj = world.threatLevel;
    threatLevelObj.SetColor(world.GetColor());
    // Uses the same scale as the hero's own rank, so the two letters on the tab can be compared
    // directly.
    const Rank strongest = CalculateRank(world.GetMaxVillainPowerLevel());
    maxVillainRankObj = "Rank " + strongest.GetLetter();
    maxVillainRankObj.SetColor(strongest.GetColor());
    villainPresence = world.villainWorldPower;
}

// The player isn't in HeroTop10, so they are passed separately, along with the place already
// stored by HandlePlayerHeroRanking.
void HeroPanel::HandleTopHeroesDisplay(const HeroData& hero) {
    std::vector<Standings::Entrant> rivals;
    for (const TopHero& rival : hero.HeroTop10) rivals.push_back({rival.name, double(rival.power)});
    rankObjList.Show<RankListObj>(Standings::MakeBoard(rivals, {hero.heroName, double(hero.powerLevel)},
                                                       hero.playerHeroRanking, HeroData::LAST_PLACE, PLACES_ON_BOARD,
                                                       [](double power) { return NumbersWithCommas(power); }));
}

// Takes the picture from the player's record, so it throws when there is no hero. The ranks come
// from the caller, because the record already holds the new one by then.
ModalPtr CreateHeroRankUpModal(std::string desc, const Rank& prevRank, const Rank& newRank) {
    const auto modal = Modals().Open<HeroRankUpModal>();
    modal->SetStory("Rank Up", std::move(desc), HeroManager::Hero().avatarPath);
    modal->SetBkgColor(newRank.GetColor());
    modal->Celebrate();
    // With the close button hidden, the dialog is answered through Okay.
    modal->closeBtn.SetActive(false);
    modal->prevRank = prevRank.GetIcon();
    modal->newRank = newRank.GetIcon();
    modal->ranksText = fmt::format("From Rank {} to Rank {}", prevRank.GetLetter(), newRank.GetLetter());
    modal->AnswerWith(modal->confirmBtn, 0);
    return modal;
}
