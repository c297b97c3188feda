// What a chief executive's career saves: the companies, and the place on the rich list.
#pragma once
#include "careers/ceo/Company.h"
#include "progression/T2Data.h"

#include <memory>

struct CEO : T2Data {
    struct Rival {
        std::string name;
        double worth = 0;
        FIELDS(name, worth)
    };

    static constexpr int LAST_PLACE = 1000, UNRANKED = 1001;

    std::vector<std::string> GetCompanyNames() const;
    // That of the largest company, as far as a story cares.
    int GetLargestStaff() const;
    void GenerateForbisTop10();
    void AdvanceForbisTop10();
    // Stores the place that so much money earns, and counts it for the achievement.
    void HandlePlayerForbisRanking(double money);

    std::vector<Rival> Forbis10;                        // the others at the top of the rich list
    int ranking = 0;                                    // 1 to 1000, and 1001 for whoever isn't on it
    int yearBeginningRank = 0;                          // the one that the diary last told
    std::vector<std::shared_ptr<Company>> companyList;  // in the order they were acquired
    bool createdCompanyThisYear = false;
    DERIVED_FIELDS(T2Data, Forbis10, ranking, yearBeginningRank, companyList, createdCompanyThisYear)
};
