/*
 * Keeps what is fixed about each career in one table: its words, icons and colour, the
 * achievements that unlock it, its item and its least age. The table is built on first use and
 * then only read. Some callers walk it in order, as for the list of careers and the check for new
 * unlocks; others look up a single entry by type. An entry alone doesn't put a career on offer, as
 * that takes a row in SpecialCareers too.
 */
#include "progression/Tier2StaticData.h"

#include "progression/achievements/AchievementUtils.h"
#include "ui/AnimationManager.h"
#include "ui/Theme.h"

#include <algorithm>

namespace {

// A field that is left out keeps the default of the struct, and that often carries meaning.
// Without `requiredAchievements`, as for the Musician and the Pro Coach, the career counts as
// unlocked from the start. Without `pathItem`, as for the CEO, no item is asked for. Without
// `glitchIcon` the entry dialog shows `entryIcon` instead, and the celebration shows "unlock". C++
// wants the fields named in the order in which the struct declares them.
std::vector<Tier2StaticData> MakeTable() {
    using namespace AchievementUtils;
    // The colours are taken while the table is being built, so the theme must be ready by the
    // first call of GetValidTier2s.
    const ThemeDataClass& theme = Colors();
    // The order here is the order of the buttons in the list. An `invitation` ends in a space
    // because the title and a question mark are put right behind it: "Clutch the emblem and become
    // a " turns into "Clutch the emblem and become a Hero?". An `itemHint` takes the item and then
    // the title. It is needed only where the celebration can appear for a career with an item, so
    // the Musician and the sports do without.
    return {
        {.type = Tier2Type::CEO,
         .displayString = "CEO",
         .personTitleString = "CEO",
         .desc = "Start your own company",
         .achievementType = AchievementType::CEO,
         .color = theme.ceo,
         .icon = "ceo",
         .requiredAchievements = {JOBS, CHARISMA},
         .invitation = "Enter <b>special</b> career path: ",
         .entryIcon = "ceoIcon2",
         .glitchIcon = AnimationManager::ceoIconGlitchObj},
        {.type = Tier2Type::HERO,
         .displayString = "Hero",
         .personTitleString = "Hero",
         .desc = "Become a symbol of justice",
         .achievementType = AchievementType::HERO,
         .color = theme.hero,
         .icon = "hero",
         .requiredAchievements = {KARMA_GOOD},
         .pathItem = LPItemType::JUSTICE,
         .invitation = "Clutch the emblem and become a ",
         .entryIcon = "heroCape",
         .glitchIcon = AnimationManager::heroIconGlitchObj,
         .refusal = "Perhaps you are <b>not mature enough</b> to understand its power.",
         .itemHint = "Touch the <b>{}</b> from <b>Brindle Shop</b> and become a {}?"},
        {.type = Tier2Type::CRIMINAL,
         .displayString = "Criminal",
         .personTitleString = "Criminal",
         .desc = "Start your own criminal organization",
         .achievementType = AchievementType::CRIMINAL,
         .color = theme.criminal,
         .icon = "bandit",
         .requiredAchievements = {KARMA_BAD, JAIL_COMPLETE},
         .pathItem = LPItemType::OUTLAW_MASK,
         .minAge = 18,
         .invitation = "Don the mask and become a ",
         .entryIcon = "bandit",
         .glitchIcon = AnimationManager::criminalGlitchObj,
         .refusal = "Perhaps you are <b>not mature enough</b> to wear it.",
         .itemHint = "Don the <b>{}</b> from <b>Brindle Shop</b> and become a {}?"},
        {.type = Tier2Type::TUBER,
         .displayString = TUBER_TITLE,
         .personTitleString = TUBER_TITLE,
         .desc = std::string("Start your own video channel on ") + TUBER_SERVICE_NAME,
         .achievementType = AchievementType::TUBER,
         .color = theme.tuber,
         .icon = "tuber",
         .requiredAchievements = {CHARISMA},
         .pathItem = LPItemType::WEBCAM,
         .invitation = "Dust off the camera and become a ",
         .entryIcon = "tuber",
         .refusal = "The webcam doesn't turn on. Perhaps you are <b>not mature enough</b> to operate it.",
         .itemHint = "Install the <b>{}</b> from <b>Brindle Shop</b> and create content as a {}?"},
        {.type = Tier2Type::MUSICIAN,
         .displayString = "Musician",
         .personTitleString = "Musician",
         .desc = "Become a professional musician",
         .achievementType = AchievementType::MUSICIAN,
         .color = theme.musician,
         .icon = "musician",
         .pathItem = LPItemType::MUSICIAN_PATH_ITEM,
         .invitation = "Listen to the golden record and become a ",
         .entryIcon = "golden_record",
         .refusal = "Perhaps you are <b>not mature enough</b> to understand it."},
        {.type = Tier2Type::LEADER,
         .displayString = "Leader",
         .personTitleString = "Leader",
         .desc = "Become the leader of a nation",
         .achievementType = AchievementType::LEADER,
         .color = theme.leader,
         .icon = "podium",
         .requiredAchievements = {CHARISMA, GRAD_ART, GRAD_BSNS, GRAD_ENG, GRAD_SCI},
         .pathItem = LPItemType::PODIUM,
         .minAge = 18,
         .invitation = "Step out from the masses and become a ",
         .entryIcon = "podium",
         .refusal = "Perhaps you are <b>not mature enough</b> to step up to it.",
         .itemHint = "Step up to the <b>{}</b> from <b>Brindle Shop</b> and become a {}?"},
        {.type = Tier2Type::BASKETBALL,
         .displayString = "Basketball",
         .personTitleString = "Pro Basketball Player",
         .desc = "Become a professional basketball player",
         .achievementType = AchievementType::BASKETBALL,
         .color = theme.basketballPrimary,
         .icon = "sport_basketball",
         .requiredAchievements = SportAchievement::Amateur::Basketball::GetAll(),
         .pathItem = LPItemType::BASKETBALL_PRO,
         .invitation = "Join a sports League and become a ",
         .entryIcon = "baller_blueprint"},
        {.type = Tier2Type::SOCCER,
         .displayString = "Soccer",
         .personTitleString = "Pro Soccer Player",
         .desc = "Become a professional soccer player",
         .achievementType = AchievementType::SOCCER,
         .color = theme.soccerPrimary,
         .icon = "sport_soccer",
         .requiredAchievements = SportAchievement::Amateur::Soccer::GetAll(),
         .pathItem = LPItemType::SOCCER_PRO,
         .invitation = "Join a sports League and become a ",
         .entryIcon = "prospect_pass"},
        {.type = Tier2Type::TEAM_COACH,
         .displayString = "Pro Coach",
         .personTitleString = "Pro Coach",
         .desc = "Become a professional Sports Coach",
         .achievementType = AchievementType::PRO_COACH,
         .color = theme.sportsColor,
         .icon = "coach_clipboard",
         .pathItem = LPItemType::COACH_PATH,
         .minAge = 18,
         .invitation = "Apply for a position in a sports League as a ",
         .entryIcon = "coach_clipboard"},
    };
}

}  // namespace

const std::vector<Tier2StaticData>& ProgressionUtils::GetValidTier2s() {
    // Built at the first call and not at the program's start, when the theme and other globals it
    // reads might not be there yet. It is built once, and the language makes that hold across
    // threads too. As it never changes afterwards, references and pointers into it stay good while
    // the program runs.
    static const auto TABLE = MakeTable();
    return TABLE;
}

// Null for a career that has no entry, such as NONE. The plain facts have a fallback for that,
// while the dialogs use the result directly and so need a career from the table.
const Tier2StaticData* ProgressionUtils::GetStaticData(Tier2Type career) {
    const auto& table = GetValidTier2s();
    const auto found = std::ranges::find(table, career, &Tier2StaticData::type);
    return found == table.end() ? nullptr : &*found;
}
