// What the dialogs at the careers' doors share.
#pragma once
#include "careers/ceo/companies/Companies.h"
#include "util/ZtUtils/Formats.h"

#include <fmt/format.h>

namespace ProgressionUtils {

inline std::string HowToBecomeCEO() {
    return fmt::format(
        "To become a <b>CEO</b>, promote from an <b>EVP</b> position at any job, or <b>start your own company</b> in "
        "the careers tab, with {} and without a job!",
        ZtUtils::MoneyFormat(Companies::MIN_INVESTMENT));
}

}  // namespace ProgressionUtils
