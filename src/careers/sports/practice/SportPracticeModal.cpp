/*
 * Sets up the practice dialog and keeps its preview in step with the player's input. One of the
 * two Init methods runs after construction and decides the mode: sportTeam stays null for a solo
 * practice and holds the team otherwise, and UpdateSummary tells the modes apart by it. Each
 * change of the effort slider or the skill choice rebuilds the texts from the effort, the skills
 * and the player's injuries. The code here applies no damage or gain; the two buttons merely
 * answer the dialog.
 */
#include "careers/sports/practice/SportPracticeModal.h"

#include "careers/sports/SportConstants.h"
#include "careers/sports/practice/PracticeRules.h"
#include "careers/sports/tables/SportTables.h"
#include "core/GameData.h"
#include "life/character/body/BodyDataUtils.h"
#include "life/character/traits/TraitUtils.h"
#include "util/ZtUtils.h"
#include "util/ZtUtils/Tables.h"

#include <fmt/format.h>

using namespace SportsUtils;
using namespace ZtUtils;

namespace {

// In the order of the sports.
constexpr const char* SOLO_QUESTIONS[] = {
    "What would you like to practice on the court?", "What would you like to practice on the field?",
    "What would you like to improve on at the gym?", "What would you like to practice on the court?",
    "What would you like to work on at the driving range?"};

// "10-20"
std::string RangeText(double low, double high) {
    // Damage comes in negative, so both signs are dropped. The comparison is between the formatted
    // texts, so two ends that print alike give one number instead of "12-12".
    const std::string from = NumbersWithCommas(std::abs(low)), to = NumbersWithCommas(std::abs(high));
    return from == to ? from : from + "-" + to;
}

}  // namespace

SportPracticeModal::SportPracticeModal() {
    AnswerWith(confirmBtn, 0);
    AnswerWith(cancelBtn, ModalAnswer::CLOSED);
    // Both inputs share one handler. It holds this, so it is good only while the dialog stays at
    // its address.
    effortSlider.onEnter = skillChoice.onEnter = [this] { UpdateSummary(); };
}

void SportPracticeModal::InitSoloPractice(SportType sport) {
    SetStory("Solo Practice", RowOf(SOLO_QUESTIONS, sport), GetStaticData(sport).icon);
    SetBkgColor(GetStaticData(sport).sportColor);
    skills = GetStaticData(sport).skillTypes;
    std::vector<ui::Option> options;
    // The options keep the order of skills, because GetSkill uses the chosen index directly in
    // that list.
    for (const SportSkillType skill : skills)
        options.push_back({fmt::format("{} (Lvl {})", GetStaticData(skill).name, GetSportSkillLevel(skill, nullptr))});
    skillChoice.Offer(options);
    // Comes last, because UpdateSummary calls GetSkill, whose at() throws while skills is empty.
    UpdateSummary();
}

void SportPracticeModal::InitTeamPractice(TeamPtr team) {
    SetStory("Team Practice",
             "Would you like to attend team practice?\n\n<i>This helps to boost team synergy and proficiency, but "
             "tires the team</i>",
             "team_practice");
    SetBkgColor(GetStaticData(team->sportType).sportColor);
    skills = GetStaticData(team->GetPlayerPosition()).skillsList;
    // The moved-from parameter may not be used any more, so everything that reads team stands
    // above.
    sportTeam = std::move(team);
    skillChoice.SetActive(false);
    UpdateSummary();
}

void SportPracticeModal::UpdateSummary() {
    // An injury leaves nothing to learn, and nothing to wear out.
    const std::vector<BodyPartData> injuries = Life().GetBodyData().GetInjuredBodyParts();
    const int effort = injuries.empty() ? GetEffort() : 0;
    std::vector<BodyPartType> parts;
    std::vector<std::string> trained;
    // A team works on the whole list, a solo practice on a list of one, so the loop serves both.
    const std::vector<SportSkillType> practiced = sportTeam ? skills : std::vector{GetSkill()};
    for (const SportSkillType skill : practiced) {
        // Skills can share body parts, and each part is to be listed once.
        for (const BodyPartType part : GetStaticData(skill).affectedBodyPartTypes)
            if (!Contains(parts, part)) parts.push_back(part);
        if (sportTeam)
            trained.push_back(
                fmt::format("<b>{}</b> (Lvl {})", GetStaticData(skill).name, GetSportSkillLevel(skill, nullptr)));
        else
            for (const Trait trait : GetStaticData(skill).traitList)
                trained.push_back(Bold(TraitUtils::StaticData(trait).name));
    }
    trainsText = sportTeam ? fmt::format("As {} you work on one of these: {}",
                                         PrependAOrAn(GetStaticData(sportTeam->GetPlayerPosition()).name, true),
                                         CombineStringListToString(trained, ", "))
                           : "Trains " + StringListToStringWithCommas(trained, true);
    // Replaces the text just built, and names the first injury even if there are several.
    if (!injuries.empty())
        trainsText =
            StringRed(fmt::format("Your injured {} keeps you from learning anything.",
                                  BodyDataUtils::bodyPartStaticDataDict.at(injuries[0].bodyPartType).singularName));
    bodyConditionContainer.UpdateObj(Life().GetBodyData(), Life().avatarData.get(), parts);

    // Passing a base instead of the default RANDOM_BASE_GAIN lets the same rule be asked for both
    // ends of the range.
    const auto gainAt = [&](int base) {
        return sportTeam ? CalcTeamPracticeTraitGain(effort, *sportTeam, base)
                         : CalcSoloPracticeTraitGain(effort, base);
    };
    const std::string damage = RangeText(CalcPracticeBodyDamage(PRACTICE_MIN_DAMAGE, effort),
                                         CalcPracticeBodyDamage(PRACTICE_MAX_DAMAGE - 1, effort));
    const std::string gain = RangeText(gainAt(PRACTICE_TRAIT_GAIN_MIN), gainAt(PRACTICE_TRAIT_GAIN_MAX));
    bodyDamageText = effort > 0 ? StringRed(damage) : damage;
    traitGainText = effort > 0 ? StringGreen(gain) : gain;
    // Asks the slider itself and not the local effort, so an injury alone doesn't disable the
    // button.
    confirmBtn.SetInteractable(GetEffort() > 0, "Set effort");
    const double risk = CalcPracticeInjuryChance(practiced, effort);
    // Rounded up, so that a risk of 0.2 reads as 1% and not as none.
    confirmBtn.SetExtraText(risk > 0 ? fmt::format("{:.0f}% injury risk", std::ceil(risk)) : "");
}
