// A crime boss's career: the organization, its three trades, and how much attention it has drawn.
#pragma once
#include "progression/T2Data.h"
#include "util/OrderedMap.h"

#include <memory>

enum class CrimIncomeType { DRUGS, EXTORTION, ARMS_TRADE };

// One line of income.
struct CrimTrade {
    CrimIncomeType type;
    const char *displayText, *icon, *achievement;
    const char* proficiencyRankTitles[3];

    static const CrimTrade& Of(CrimIncomeType type);
};
// In the order of CrimIncomeType.
extern const CrimTrade CRIM_TRADES[3];

struct CriminalEmpire {
    static constexpr int MAX_NOTORIETY = 5, MAX_PROFICIENCY = 100;

    // A handful of goons who know a little of everything.
    static std::shared_ptr<CriminalEmpire> Create();
    // 0 to 2.
    static int CalcProficiencyRank(int proficiency);

    int GetProficiency(CrimIncomeType type) const;
    std::string GetRankTitle(CrimIncomeType type) const;
    std::vector<CrimTrade> GetTradesToLearn() const;
    // The boss's cut, a year.
    double CalculatePotentialProfits() const;
    void CalcUpdateTotalStrength();
    void CalculateGangSize();
    // How many of the larger sizes it has reached.
    int GetSizeRank() const;

    // Each gives the line that tells of the change, or nothing for none.
    std::string NotorietyGain(int amountToGain);
    std::string GoonCountChange(int changeAmount);
    std::string GainProficiency(CrimIncomeType cit, int gain);

    int goonCount = 1, notoriety = 0;
    std::string orgName, gangSize;
    double totalStrength = 0;
    OrderedMap<CrimIncomeType, int> criminalProficiency;
    int currYearRecruitCount = 0, currYearTrainCount = 0;
    int toldSizeRank = 0;  // The highest that the diary knows of.
    FIELDS(goonCount, notoriety, orgName, gangSize, totalStrength, criminalProficiency, currYearRecruitCount,
           currYearTrainCount, toldSizeRank)
};

struct CriminalData : T2Data {
    std::shared_ptr<CriminalEmpire> empire;
    int numMissionSuccess = 0, numMissionFail = 0;
    std::vector<std::string> pastMissions;  // Titles, the latest last. Each comes again after all others of its kind.
    DERIVED_FIELDS(T2Data, empire, numMissionSuccess, numMissionFail, pastMissions)
};
