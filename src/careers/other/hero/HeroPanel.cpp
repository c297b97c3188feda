/*
 * Fills the hero screen from a HeroData record and passes its buttons on to the code that acts on
 * them. The constructor wires the buttons, and Update then redraws the hero, the world, the
 * sidekick and the ranking from the same record. The panel changes nothing in that record itself.
 * A separate function builds the window for a new rank.
 */
#include "careers/other/hero/HeroPanel.h"

#include "careers/other/StandingListObj.h"
#include "careers/other/hero/HeroData.h"
#include "careers/other/hero/HeroManager.h"
#include "careers/other/hero/sidekicks/Sidekicks.h"
#include "careers/other/hero/villains/Battles.h"
#include "core/actions/Telling.h"

using namespace Telling;
using namespace ZtUtils;

namespace {

constexpr int PLACES_ON_BOARD = 4;

// From UNRANKED on, the exact number is hidden. The result has no \"#\", which the caller adds
// where it wants one.
std::string PlaceOf(const HeroData& hero) {
    return hero.playerHeroRanking >= HeroData::UNRANKED ? "100+" : std::to_string(hero.playerHeroRanking);
}

}  // namespace

HeroPanel::HeroPanel() {
    trainToggle.onEnter = [this] { HeroManager::instance->ToggleTraining(trainToggle.Get()); };
    patrolBtn.onClick = Battles::GoPatrol;
    actionBtn.onClick = [] { HeroManager::instance->ShowActionPanel(); };
    recruitBtn.onClick = [] { Sidekicks::RecruitSideKick(); };
    helpButton.onClick = [] { Modals().CreateHelpModal(HelpModalType::HERO); };
}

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
    // The untouched key picks the icon, while the label above shows the same key in title case.
    heroTypeIcon = PowerTypeKey(hero.powerType);
    peopleSavedObj = NumbersWithCommas(hero.peopleSaved);
    villainsDefeatedObj = NumbersWithCommas(hero.villainsDefeated);
    heroWorldRankingObj = "#" + PlaceOf(hero);
    heroSalaryObj = MoneyFormat(hero.salary) + "/yr";

    const auto sidekick = hero.GetActiveSidekick();
    // There may be no active sidekick, so the pointer is tested before both uses, and the icon
    // falls back to \"sidekick\".
    activeSideKickNameObj = sidekick ? sidekick->heroName : "None";
    activeSideKickTypeIcon = sidekick ? PowerTypeKey(sidekick->powerType) : "sidekick";
    trainToggle = hero.isTraining;
}

void HeroPanel::UpdateWorldPanel(const HeroData& hero) {
    const WorldStats& world = hero.worldStats;
    threatLevelObj = world.threatLevel;
    threatLevelObj.SetColor(world.GetColor());
    // The world has no villain rank of its own: it is worked out here from the strongest villain's
    // power, and gives both letter and color.
    const Rank strongest = CalculateRank(world.GetMaxVillainPowerLevel());
    maxVillainRankObj = "Rank " + strongest.GetLetter();
    maxVillainRankObj.SetColor(strongest.GetColor());
    villainPresence = world.villainWorldPower;
}

// Sorts a copy of the rivals by falling power and fits the player in by ranking, not by comparing
// power. With ten rivals, a player ranked 2 goes in at index 1 and the fourth rival drops out. A
// player ranked 50 leaves the first four rivals as they are and gets a fifth row that reads 50.
void HeroPanel::HandleTopHeroesDisplay(const HeroData& hero) {
    std::vector<TopHero> rivals = hero.HeroTop10;
    std::ranges::stable_sort(rivals, std::greater(), &TopHero::power);
    std::vector<StandingListData> board;
    for (const TopHero& rival : rivals) board.push_back({{}, rival.name, NumbersWithCommas(rival.power)});

    const StandingListData own{PlaceOf(hero), hero.heroName, NumbersWithCommas(hero.powerLevel), true};
    // The limit by board size keeps the insertion inside the vector. Without rivals it is 0, and a
    // ranked player is appended below instead.
    const bool isOnBoard = hero.playerHeroRanking <= std::min(PLACES_ON_BOARD, int(board.size()));
    if (isOnBoard) board.insert(board.begin() + hero.playerHeroRanking - 1, own);
    board.resize(std::min<size_t>(board.size(), PLACES_ON_BOARD));
    // Numbering comes before the player is appended, or a place such as \"100+\" would be
    // overwritten with 5.
    for (size_t i = 0; i < board.size(); i++) board[i].place = std::to_string(i + 1);
    if (!isOnBoard) board.push_back(own);
    rankObjList.Show<StandingListObj>(board);
}

ModalPtr CreateHeroRankUpModal(std::string desc, const Rank& prevRank, const Rank& newRank) {
    const auto modal = Modals().Open<HeroRankUpModal>();
    modal->SetStory("Rank Up", std::move(desc), HeroManager::Hero().avatarPath);
    modal->SetBkgColor(newRank.GetColor());
    modal->Celebrate();
    // With the close button hidden, the confirm button is left to give the answer, which is 0.
    modal->closeBtn.SetActive(false);
    modal->prevRank = prevRank.GetIcon();
    modal->newRank = newRank.GetIcon();
    modal->ranksText = fmt::format("From Rank {} to Rank {}", prevRank.GetLetter(), newRank.GetLetter());
    modal->AnswerWith(modal->confirmBtn, 0);
    return modal;
}
