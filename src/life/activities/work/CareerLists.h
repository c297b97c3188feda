// The rows of the three lists that the Career tab opens.
#pragma once
#include "ui/lists/BaseListObj.h"

struct CvListData;
struct JobListData;
struct JobRequirement;
struct SpecialCareerListData;

struct JobRequirementObj : ui::Screen {
    ui::Text text;
    ui::Toggle isMet;
    SCREEN(JobRequirementObj, text, isMet)

    void UpdateObj(const JobRequirement& requirement);
};

struct JobListObj : SelectableListObj {
    ui::Picture icon;
    ui::Text jobTitleText, specTypeText, salaryText, companyText, ceoText, companySizeText;
    ui::List requirements;
    ui::Toggle meetsReq;  // All of them.
    SCREEN(JobListObj, icon, jobTitleText, specTypeText, salaryText, companyText, ceoText, companySizeText,
           requirements, meetsReq)

    void UpdateObj(const JobListData& data);
};

// The years at one level.
struct CvYearsObj : ui::Screen {
    ui::Text levelText, yearsText;
    SCREEN(CvYearsObj, levelText, yearsText)

    void UpdateObj(const std::pair<int, int>& yearsAtLevel);
};

struct CvListObj : SelectableListObj {
    ui::Picture icon;
    ui::Text specNameText, totalWorkYearsText;
    ui::Text lockedSpeqText;  // There while the degree is missing.
    ui::List specYearsTextList;
    SCREEN(CvListObj, icon, specNameText, totalWorkYearsText, lockedSpeqText, specYearsTextList)

    void UpdateObj(const CvListData& data);
};

// A locked career can be picked too: its action says how it opens.
struct SpecialCareerListObj : SelectableListObj {
    ui::Picture icon;
    ui::Text btnText, descText;
    ui::Text lockReqText;  // There while it is locked.
    SCREEN(SpecialCareerListObj, icon, btnText, descText, lockReqText)

    void UpdateObj(const SpecialCareerListData& data);
};
