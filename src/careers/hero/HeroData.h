// A super hero's career: the power, the deeds, the team, the rivals, and the world that needs saving.
#pragma once
#include "careers/hero/sidekicks/Sidekick.h"
#include "careers/hero/villains/Villain.h"
#include "progression/T2Data.h"

struct TopHero {
    std::string name;
    int power = 0;
    FIELDS(name, power)
};

struct HeroData : T2Data {
    static constexpr int LAST_PLACE = 100, UNRANKED = 101;

    // Null for none, also when the index leads nowhere.
    std::shared_ptr<Sidekick> GetActiveSidekick() const;

    std::string heroName, avatarPath;
    int powerLevel = 0;
    Rank rank;  // As it was last shown or announced.
    int worldRank = 0;
    double peopleSaved = 0;
    int villainsDefeated = 0;
    PowerType powerType = PowerType::PHYSICAL;
    std::string powerName;
    std::vector<std::shared_ptr<Sidekick>> sidekicks;
    double salary = 0, totalEarnings = 0;
    bool isTraining = false;
    int activeSidekickIndex = -1;
    WorldStats worldStats;
    double sidekickExpenses = 0;
    int totalTrainGains = 0, totalTrainYears = 0;  // Of this stretch of training.
    std::optional<Villain> killedByVillain;
    std::optional<SpottedVillain> spotted;  // Until the hero has fought or run.
    int yearBeginningRank = 0, runCount = 0;
    std::vector<TopHero> HeroTop10;
    int playerHeroRanking = UNRANKED;
    DERIVED_FIELDS(T2Data, heroName, avatarPath, powerLevel, rank, worldRank, peopleSaved, villainsDefeated, powerType,
                   powerName, sidekicks, salary, totalEarnings, isTraining, activeSidekickIndex, worldStats,
                   sidekickExpenses, totalTrainGains, totalTrainYears, killedByVillain, yearBeginningRank, runCount,
                   HeroTop10, playerHeroRanking, spotted)
};

inline std::shared_ptr<Sidekick> HeroData::GetActiveSidekick() const {
    const bool isThere = activeSidekickIndex >= 0 && activeSidekickIndex < std::ssize(sidekicks);
    return isThere ? sidekicks[activeSidekickIndex] : nullptr;
}
