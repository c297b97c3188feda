#include "careers/hero/villains/Battles.h"

#include "careers/hero/HeroData.h"
#include "careers/hero/HeroManager.h"
#include "careers/hero/HeroUtils.h"
#include "core/actions/Telling.h"
#include "core/diary/DiaryStory.h"
#include "core/texts/Figures.h"
#include "core/texts/HealthRisk.h"
#include "life/character/body/BodyDataUtils.h"
#include "life/people/SocialUtils.h"
#include "meta/lifepoints/LpUtils.h"
#include "progression/achievements/AchievementManager.h"
#include "save/SaveDataManager.h"
#include "staticdata/CareerRows.h"
#include "staticdata/DatabaseHelper.h"
#include "staticdata/EverydayRows.h"

using namespace HeroUtils;
using namespace Telling;
using namespace ZtUtils;

namespace {

constexpr int PATROL_ENCOUNTER_BASE_CHANCE = 50;
constexpr int WEAKEST_VILLAIN = 500, VILLAIN_POWER_SPREAD = 3000;
constexpr int BASE_WIN_CHANCE = 60, POWER_PER_PERCENT = 100, TYPE_ADVANTAGE = 30;
constexpr int OVERWHELMING_LEAD = 8000, HOPELESS_CHANCE = 2, SURE_CHANCE = 98;
constexpr int ENCOUNTER_BASE_GAIN = 250, DEFEAT_GAIN = ENCOUNTER_BASE_GAIN / 4, BODY_DAMAGE = 15;
constexpr IntRange DEFEAT_PRESENCE = {5, 10}, DEFEAT_HEALTH = {5, 10};

// A villain strikes adults only.
bool IsHurtByDefeat() { return SocialUtils::MayStrike(Life().age, SocialUtils::ADULT_AGE); }

std::string DescribeMatchup(PowerType fighter, PowerType villain) {
    const std::string matchup = TypeIsStrong(fighter, villain) ? "▲ Type advantage"
                                : TypeIsWeak(fighter, villain) ? "▼ Type disadvantage"
                                                               : "Even types";
    const std::string risk = IsHurtByDefeat() ? HealthRisk(DEFEAT_HEALTH.max) : "";
    return risk.empty() ? matchup : matchup + ". " + risk;
}

ModalPtr CreateVillainEncounterModal(std::string title, std::string description, const Villain& villain) {
    const auto modal = Modals().Open<VillainEncounterModal>(Turn::EVENT);
    modal->SetStory(std::move(title), std::move(description), villain.avatarPath);
    modal->SetBkgColor(villain.rank.GetColor());
    modal->closeBtn.SetActive(false);
    modal->villainName = villain.villainName;
    modal->rankIcon = villain.rank.GetIcon();
    modal->rankText = villain.rank.GetLetter();
    modal->typeIcon = PowerTypeKey(villain.powerType);
    modal->typeText = ToTitleCase(PowerTypeKey(villain.powerType));
    modal->powerLevelText =
        LpUtils::HasItem(LPItemType::POWER_SCOUTER) ? NumbersWithCommas(villain.powerLevel) : "????";

    modal->villainType = villain.powerType;
    modal->AnswerWith(modal->fightBtn, VillainEncounterModal::FIGHT);
    modal->AnswerWith(modal->sidekickBtn, VillainEncounterModal::SIDEKICK);
    modal->AnswerWith(modal->runBtn, VillainEncounterModal::RUN);
    return modal;
}

std::string GetHeroInjuryString() {
    const BodyPartType part = BodyDataUtils::HurtRandomPart(BODY_DAMAGE);
    return fmt::format("You came home with your {} {} ({}).", BodyDataUtils::GetRandomSpot(part, Life().age),
                       DatabaseHelper::instance->GetInjury().past_tense,
                       Bold(BodyDataUtils::bodyPartStaticDataDict.at(part).singularName));
}

void Win(HeroData& hero, const Villain& villain, const Sidekick* sidekick) {
    const int presence = hero.worldStats.ChangeVillainWP(-5 * villain.powerLevel / 1000);
    const int gain = ENCOUNTER_BASE_GAIN + std::max(0, villain.powerLevel - hero.powerLevel) / 4;
    const int saved = RandomRange(villain.powerLevel / 100, villain.powerLevel / 50);
    hero.powerLevel += gain;
    hero.villainsDefeated++;
    hero.peopleSaved += saved;

    const auto deed = [&](const char* who, const char* whose) {
        if (!sidekick)
            return fmt::format("{} overwhelmed {} with {} {}", who, Bold(villain.villainName), ToLower(whose),
                               hero.powerName);
        return fmt::format("{} sidekick {} overwhelmed {} with their {}", whose, Bold(sidekick->heroName),
                           Bold(villain.villainName), sidekick->powerName);
    };
    const std::string figures = Lines({PowerLevelChangeString(gain), VillainWorldPowerChangeString(presence),
                                       StatChangeFormat("People Saved", NumbersWithCommasColored(saved))});
    Modals().CreateEventResultModal(deed("You", "Your") + "\n\n" + figures, "victory");
    EventsManager::AddEvent(deed("I", "My") + "\n" + figures);
    HeroUtils::UpdateRank(hero);
}

void Lose(HeroData& hero, const Villain& villain, const Sidekick* sidekick) {
    const bool isHurt = IsHurtByDefeat();
    const std::string injury = isHurt ? GetHeroInjuryString() : "";
    const int presence = hero.worldStats.ChangeVillainWP(RandomRangeInclusive(DEFEAT_PRESENCE));
    hero.powerLevel += DEFEAT_GAIN;
    if (isHurt) {
        const int wound = RandomRangeInclusive(DEFEAT_HEALTH);
        if (Life().stats.at(Stat::health) - wound < 1) hero.killedByVillain = villain;
        StatChange::ChangeStat(Stat::health, -wound);
        if (Life().isDead) return;
    }
    // The safe years after a revival have held.
    hero.killedByVillain.reset();

    const std::string name = Bold(villain.villainName),
                      power = AppendPossessiveForName(name) + " " + villain.powerString;
    const std::string figures = Lines({PowerLevelChangeString(DEFEAT_GAIN), VillainWorldPowerChangeString(presence)});
    const std::string sent = sidekick ? "sidekick " + Bold(sidekick->heroName) : "";
    Modals().CreateEventResultModal(
        fmt::format("{}{} proved too strong!\n\n{}", sidekick ? "You sent your " + sent + " but " : "", power,
                    Lines({injury, figures, StatLine()})),
        "defeat");
    const std::string fight = sidekick
                                  ? fmt::format("I sent my {} to fight {}, but {} overpowered us.", sent, name, power)
                                  : fmt::format("I decided to fight {}, but {} overpowered me.", name, power);
    Conclude(Lines({Trim(fight + " " + SecondToFirstPerson(injury)), figures}));
    HeroUtils::UpdateRank(hero);
}

void Run(HeroData& hero, const Villain& villain) {
    const std::string name = Bold(villain.villainName);
    Modals().CreateEventResultModal(fmt::format("You decide not to deal with {}.\n\nYou got away safely!", name),
                                    "run");
    EventsManager::AddEvent(fmt::format("I decided not to deal with {}... {} got away safely.", name,
                                        hero.GetActiveSidekick() ? "We" : "I"));
    AchievementManager::UpdateAchievement(AchievementUtils::VILLAIN_RUN, ++hero.runCount, false);
}

// After a restart the story is no longer at hand, and the outcome goes to the end of the diary.
Task<> FaceSpottedVillain(std::optional<DiaryStory> inDiary) {
    const SpottedVillain spotted = *HeroManager::Hero().spotted;
    const ModalAnswer answer =
        co_await CreateVillainEncounterModal("Villain Spotted", spotted.scenario, spotted.villain);
    if (answer.IsClosed() || !Life().heroData) co_return;

    const auto decide = [&] {
        HeroData& hero = HeroManager::Hero();
        hero.spotted.reset();
        if (answer.button == VillainEncounterModal::RUN) Run(hero, spotted.villain);
        else if (answer.button == VillainEncounterModal::FIGHT) Battles::VillainBattle(spotted.villain, nullptr);
        else Battles::VillainBattle(spotted.villain, hero.GetActiveSidekick().get());
    };
    if (inDiary) inDiary->GoOn(decide);
    else decide();
    ShowAndSave();
}

}  // namespace

// What was shown before it that year may have cost health.
void VillainEncounterModal::OnShow() {
    if (!Life().heroData) return;
    const HeroData& hero = HeroManager::Hero();
    const auto sidekick = hero.GetActiveSidekick();
    fightBtn.SetExtraText(DescribeMatchup(hero.powerType, villainType));
    sidekickBtn.SetActive(sidekick != nullptr);
    if (sidekick) sidekickBtn.SetExtraText(DescribeMatchup(sidekick->powerType, villainType));
}

int Battles::CalculateWinChance(int fighterPL, PowerType fighterPT, const Villain& villain) {
    const int lead = fighterPL - villain.powerLevel;
    if (std::abs(lead) >= OVERWHELMING_LEAD) return lead < 0 ? HOPELESS_CHANCE : SURE_CHANCE;
    const int edge = TypeIsStrong(fighterPT, villain.powerType) - TypeIsWeak(fighterPT, villain.powerType);
    return BASE_WIN_CHANCE + lead / POWER_PER_PERCENT + edge * TYPE_ADVANTAGE;
}

void Battles::GoPatrol() {
    const HeroData& hero = HeroManager::Hero();
    const int presence = hero.worldStats.villainWorldPower;
    if (hero.isTraining) {
        Modals().CreateGenericConfirmModal(
            "Training In Progress", "You are too busy with your <b>training</b> to go on patrol...", "hero_training");
    } else if (presence > 0 &&
               (HandleWholeRoll(PATROL_ENCOUNTER_BASE_CHANCE + presence / 2) || presence == WorldStats::MAX_PRESENCE)) {
        VillainEncounter();
    } else {
        const auto sidekick = hero.GetActiveSidekick();
        const std::string with = sidekick ? " with " + Bold(sidekick->heroName) : "";
        Modals().CreateGenericConfirmModal(
            "Patrol",
            fmt::format("You went on patrol{}, but {}", with,
                        presence > 0 ? "nothing special happened..." : "there is no villain left to find."),
            "zzz");
        ShowAndSave();
    }
}

void Battles::VillainEncounter() {
    const int most = HeroManager::Hero().worldStats.GetMaxVillainPowerLevel();
    const Villain villain = Villain::Create(RandomRange(std::max(WEAKEST_VILLAIN, most - VILLAIN_POWER_SPREAD), most));
    std::vector<int>& told = Life().toldVillainScenes;
    const VillainScenario scene = DatabaseHelper::instance->GetVillainScenario(villain.rank.letterRank, told);
    std::erase(told, scene.id);
    told.push_back(scene.id);
    const std::string scenario =
        ReplaceAll(ReplaceAll(scene.text, "^name^", villain.villainName), "^power^", villain.powerString);
    HeroManager::Hero().spotted = {villain, scenario};
    FaceSpottedVillain(DiaryStory(scenario));
    SaveDataManager::instance->Save();
}

void Battles::ResumeEncounter() {
    const GameData& life = Life();
    if (life.heroData && life.heroData->spotted && !life.isDead && !life.isJailed) FaceSpottedVillain({});
}

void Battles::VillainBattle(const Villain& villain, const Sidekick* sidekick) {
    HeroData& hero = HeroManager::Hero();
    const int chance = sidekick ? CalculateWinChance(sidekick->powerLevel, sidekick->powerType, villain)
                                : CalculateWinChance(hero.powerLevel, hero.powerType, villain);
    if (HandleWholeRoll(chance)) Win(hero, villain, sidekick);
    else Lose(hero, villain, sidekick);
    UpdateAchievements(hero);
}
