/*
 * Checks company figures without any screen: how staff numbers set size and salaries, and whether
 * a career survives being written to JSON and read back.
 */
#include "careers/ceo/CEO.h"
#include "save/Json.h"
#include "support/GameTest.h"

// The rate applies to the whole staff, not just to those above the threshold. At 499 people it is
// 3,000 each, or 1,497,000; one more makes it 50,000 each, or 25,000,000.
TEST(Companies, TheSalaryBillJumpsWithTheSizeClass) {
    const struct {
        double employees;
        const char* size;
        double upkeep;
    } cases[] = {{1, "Startup", 0},
                 {10, "Startup", 10'000},
                 {11, "Small Business", 33'000},
                 {499, "Small Business", 1'497'000},
                 {500, "Local Competitor", 25e6},
                 {1'500, "Mid-size Business", 112.5e6},
                 {10'000, "Iconic Enterprise", 1e9},
                 {500'000, "Megacorporation", 1e11}};
    for (const auto& c : cases) {
        Company company{.employeeCount = c.employees};
        company.GenCorporateSize();
        EXPECT_EQ(company.corporateSizeName, c.size) << c.employees;
        EXPECT_EQ(company.employeeUpkeep, c.upkeep) << c.employees;
    }
}

TEST(Companies, ACareerReadsBackWithThemInTheirOrder) {
    CEO career;
    career.Forbis10 = {{"Ada Obi", 2e9}};
    // The names are out of alphabetical order, so sorting on the way would be noticed.
    for (const char* name : {"Wren", "Auk"})
        career.companyList.push_back(std::make_shared<Company>(Company{.name = name, .products = {{.name = "Ink"}}}));
    const auto read = json::Read<CEO>(json::Write(career));
    EXPECT_THAT(read.GetCompanyNames(), testing::ElementsAre("Wren", "Auk"));
    EXPECT_EQ(read.companyList.at(1)->products.at(0).name, "Ink");
    EXPECT_EQ(read.Forbis10.at(0).worth, 2e9);
}
