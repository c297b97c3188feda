/*
 * Lists the names of the companies in companyList, in its order.
 */
#include "careers/other/ceo/CEO.h"

std::vector<std::string> CEO::GetCompanyNames() const {
    std::vector<std::string> names;
    for (const auto& company : companyList) names.push_back(company->name);
    return names;
}
