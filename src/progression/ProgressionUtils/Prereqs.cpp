// What stands between the player and a career, and where each of those things can be had.
#include "core/GameData.h"
#include "life/character/SkillsPanel.h"
#include "meta/lifepoints/LifePointsManager.h"
#include "meta/lifepoints/LpUtils.h"
#include "progression/PrereqModal.h"
#include "progression/ProgressionUtils.h"
#include "progression/SpecialCareers.h"
#include "progression/Tier2StaticData.h"
#include "progression/achievements/AchievementManager.h"
#include "ui/Theme.h"
#include "ui/modal/ModalManager.h"
#include "ui/tabs/TabManager.h"
#include "util/ZtUtils/Formats.h"
#include "util/ZtUtils/RichText.h"
#include "util/ZtUtils/Strings.h"

#include <fmt/ranges.h>

using namespace ZtUtils;
using enum T2PrereqType;

namespace ProgressionUtils {
namespace {

constexpr int COACH_SKILLS_SUB_TAB = 1;

// Without a heading of its own the career must be in the static table, as the pointer is used
// untested. Titles are put in lower case within the sentence, "hero", but CEO is an abbreviation
// and stays as it is.
std::string HeadingOf(const T2PrereqCheckData& missing) {
    if (!missing.customPrereqModalString.empty()) return missing.customPrereqModalString;
    const std::string& title = GetStaticData(missing.tier2Type)->personTitleString;
    return "Complete the following to become a " + Bold(missing.tier2Type == Tier2Type::CEO ? title : ToLower(title));
}

// Turns the findings into lines in a fixed order: achievements, item, age, then the career's own
// lines as they were given.
std::vector<CustomPrereq> LinesOf(const T2PrereqCheckData& missing) {
    std::vector<CustomPrereq> lines;
    if (missing.missingPrereqs.contains(ACHIEVEMENTS)) {
        const auto& own = missing.customMissingPrereqStrings;
        lines.push_back({ACHIEVEMENTS, "trophy",
                         own.contains(ACHIEVEMENTS) ? own.at(ACHIEVEMENTS)
                                                    : PrereqActionWordStyle("Complete") + " the achievements for " +
                                                          GetT2DisplayString(missing.tier2Type)});
    }
    if (missing.missingPrereqs.contains(LPITEM)) {
        // Whoever puts LPITEM into the set must also fill in lpItemType, which is what names the
        // item here.
        const LPItem& item = LpUtils::GetData(missing.lpItemType);
        lines.push_back({LPITEM, item.iconPath, PrereqActionWordStyle("Obtain") + " the " + item.name});
    }
    if (missing.missingPrereqs.contains(AGE))
        lines.push_back({AGE, "timepiece", GenerateNotOldEnoughPrereqString(missing.age)});
    lines.insert(lines.end(), missing.customMissingPrereqs.begin(), missing.customMissingPrereqs.end());
    return lines;
}

}  // namespace

std::string PrereqActionWordStyle(const std::string& word) {
    return Bold(StringColor(word, Colors().preReqActionWord));
}

std::string GenerateNotOldEnoughPrereqString(int ageRequired) {
    return fmt::format("{} age {}", PrereqActionWordStyle("Reach"), ageRequired);
}

T2PrereqCheckData GetMissingT2PrereqData(Tier2Type career) {
    // A career with its own check replaces the general one entirely; its answer is not added to
    // what follows.
    if (const CareerRow* row = SpecialCareers::Find(career); row && row->prereqs) return row->prereqs();
    const auto item = LpUtils::GetItemForT2Type(career);
    // NONE stands in when the career has no item. LPITEM is then not inserted below, so no line
    // asks for it.
    T2PrereqCheckData missing{
        .tier2Type = career, .age = GetTier2MinAge(career), .lpItemType = item.value_or(LPItemType::NONE)};
    if (!CheckTier2Unlocked(career)) missing.missingPrereqs.insert(ACHIEVEMENTS);
    if (item && !LpUtils::HasItem(*item)) missing.missingPrereqs.insert(LPITEM);
    // At 16, with the achievements done and the item owned, a career from 18 is missing only AGE,
    // and the line reads "Reach age 18".
    if (Life().age < missing.age) missing.missingPrereqs.insert(AGE);
    return missing;
}

std::string GetMissingBesideItemLine(Tier2Type career) {
    T2PrereqCheckData missing = GetMissingT2PrereqData(career);
    // Works on its own copy, and takes out just the general line about the item. Lines that the
    // career adds itself stay.
    missing.missingPrereqs.erase(LPITEM);
    std::vector<std::string> steps;
    for (const CustomPrereq& line : LinesOf(missing)) steps.push_back(line.dispString);
    return steps.empty() ? "" : "\n" + StatChangeFormat("To use it", fmt::format("{}", fmt::join(steps, " · ")));
}

void GenerateMissingPrereqModal(const T2PrereqCheckData& missing) {
    // Copied, because the callback runs when a line is pressed, and by then `missing` may be gone.
    const Tier2Type career = missing.tier2Type;
    const auto modal = ModalManager::instance->Open<PrereqModal>(Turn::AT_ONCE);
    modal->SetStory("", HeadingOf(missing), GetT2Icon(career));
    modal->Init(LinesOf(missing), [career](T2PrereqType type) { HandleT2PrereqTypeAction(type, career); });
}

// Sends the player to where the missing thing can be had. Each kind matches one branch.
void HandleT2PrereqTypeAction(T2PrereqType type, Tier2Type career) {
    if (type == LPITEM) {
        if (const auto item = LpUtils::GetItemForT2Type(career)) LifePointsManager::instance->BuyItem(*item);
        return;
    }
    if (type == ACHIEVEMENTS) AchievementManager::instance->LinkToAchievement(career);
    // Years can't be fetched anywhere, so the panels just close and the player is back at their
    // life.
    if (type == AGE) TabManager::instance->CloseAllPanels();
    if (type != COACH_LEVEL) return;
    // Toggling can also close the panel if it was open already. Hence the question whether it is
    // open before reaching into it.
    TabManager::instance->ToggleTab(PanelType::SKILLS, COACH_SKILLS_SUB_TAB);
    if (TabManager::instance->IsOpen(PanelType::SKILLS))
        TabManager::instance->GetPanel<SkillsPanel>(PanelType::SKILLS)
            ->skillDataBtnContainer.ToggleCoachSkillsDataBtn(true);
}

}  // namespace ProgressionUtils
