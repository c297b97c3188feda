// The lasting troubles of the player, and how they are explained.
#pragma once
#include "life/people/PersonStatus.h"

#include <string>
#include <vector>

struct PersonStatusDisplayData {
    std::string title, icon;
    std::vector<std::string> desc;  // A line for each effect.
};

namespace PlayerStatusUtils {

// Neither touches a child, who can't move out.
bool IsHomeless();
bool IsHaunted();
std::vector<PersonStatusType> GetPlayerStatuses();
std::vector<PersonStatusDisplayData> GetStatusDisplayDataList(const std::vector<PersonStatusType>& statuses);

}  // namespace PlayerStatusUtils
