// The life of a crime boss: the way in and out, the yearly cut, and what money buys for the organization.
#pragma once
#include "util/BnSingletonManager.h"
#include "util/Task.h"

#include <memory>
#include <vector>

struct CareerRow;
struct CriminalEmpire;
struct CriminalMission;

class CriminalManager : public BnSingletonManager<CriminalManager> {
public:
    // One lesson a year, so that a boss has to choose a trade.
    static constexpr int goonRecruitLimit = 3, profTrainLimit = 1, missionRefreshLimit = 3;
    static constexpr double goonRecruitmentCost = 25'000, profTrainCost = 40'000;

    static CareerRow MakeCareerRow();
    // The player's.
    static CriminalEmpire& Empire();

    void BecomeCriminal();
    // A boss whose save lacks the organization gets a new one.
    void InitObjects();
    // The police come for an organization at the height of its notoriety.
    void YearEnd();
    void Advance() override;
    void UpdateTab() override;

    void ShowCriminalActionPanel();
    Task<> CreateOrgName(bool canExit);
    Task<> RecruitGoons();
    Task<> TrainProficiency();
    Task<> LeaveCriminal();

    // Missions, in missions/. The offers aren't saved: each start of the game brings new ones.
    void RefreshMissions();
    void LookForNewLeads();
    Task<> OpenMission(std::shared_ptr<CriminalMission> mission);
    void StartMission(CriminalMission mission, int successRate);

    std::vector<std::shared_ptr<CriminalMission>> missionList;

private:
    static void InitCriminal();
    static void TellOfLeaving();
};
