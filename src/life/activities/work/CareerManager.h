// The player's regular job: getting one, working at it, rising in it and losing it.
// Each topic has a source file in CareerManager/.
#pragma once
#include "util/BnSingletonManager.h"
#include "util/Task.h"

#include <memory>
#include <string>

struct Job;

class CareerManager : public BnSingletonManager<CareerManager> {
public:
    // Employment

    void ShowJobListings();
    void ViewCV();
    Task<> ApplyForJob(std::shared_ptr<Job> newJob);
    Task<> LeaveJob();
    // The one way to change the job, or with null to take it away. It tells nobody, and doesn't save.
    void SetJob(std::shared_ptr<Job> job);

    // Working life

    // Pays the salary.
    void YearEnd();
    void Advance() override;
    void DemandPromotion();
    // Whether asking for more would lead on to a company of one's own.
    static bool CanBecomeCEO();
    // For a choice that may cost the job.
    void RollForFired();

    // The tab

    void UpdateTab() override;
    void UpdateCareerIcon();
    // The tab's picture for the rank that the player holds.
    static std::string GetJobRankIcon();

    // For trying things out.
    bool alwaysPromote = false, disableInterviewCheck = false;
};
