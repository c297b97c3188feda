/*
 * Works out what a child takes over from the life that ends, both as a preview for the list of
 * heirs and as the real handover. The preview functions read the current life through Life(),
 * while the Inherit steps read the old life and write the new one from a Succession. Both sides
 * share the percentage, the closeness limit and the list of property, which keeps the promise and
 * the outcome in step. The steps also append paragraphs to the new life's eventLog, which begin
 * with a blank line.
 */
#include "core/generations/GenerationsHelper.h"

#include "careers/music/skills/SkillLevels.h"
#include "core/GameData.h"
#include "core/LifeSteps.h"
#include "core/texts/Figures.h"
#include "life/assets/houses/Owning.h"
#include "life/assets/vehicles/VehicleUtils.h"
#include "life/character/OtherSkills.h"
#include "life/character/avatar/AvatarUtils.h"
#include "life/character/traits/TraitUtils.h"
#include "life/people/children/Child.h"
#include "life/people/family/Parent.h"
#include "progression/SpecialCareers.h"
#include "util/ZtUtils.h"
#include "util/ZtUtils/Needs.h"

#include <fmt/format.h>

namespace {

constexpr int CLOSE_TO_PARENT = 50, CLOSENESS_PER_HEART = 10;
constexpr int MIN_TRAITS_INHERITED = 3;
constexpr IntRange TRAIT_LEVELS_INHERITED_PCT = {5, 20};
constexpr int MAX_TRAIT_LEVELS_INHERITED = 15;
constexpr int MUSIC_SKILLS_INHERITED = 2;
constexpr IntRange MUSIC_EXP_INHERITED_PCT = {10, 49}, MUSIC_LEVELS_INHERITED = {1, 5};

// "mother", "step-father"
std::string RelationWord(const Succession& succession) {
    return ZtUtils::ToLower(succession.newLife.parent1->GetMotherOrFather());
}

// The kinds of it that a close child inherits.
std::vector<std::string> GetFamilyProperty(const GameData& life, const Child& child) {
    std::vector<std::string> kinds;
    // One car gives "Car" and three give "Cars", while aircraft pass an empty ending and stay the
    // same. A count of 0 adds nothing.
    const auto add = [&](const std::string& one, size_t count, const char* ending = "s") {
        if (count > 0) kinds.push_back(one + (count > 1 ? ending : ""));
    };
    add("Home", Homes::GetFamilyHeritage(life, child).size());
    add("Car", AssetUtils::GetFamilyCars(life, child).size());
    add("Boat", life.ownedBoats.size());
    add("Aircraft", life.ownedAircraft.size(), "");
    return kinds;
}

}  // namespace

bool GenerationsHelper::CheckCanInherit(const Child& child) {
    // A career with an empty inheritance has nothing to hand on. One without a canInherit sets no
    // condition of its own.
    const CareerRow* career = SpecialCareers::Of(Life());
    return career && !career->inheritance.empty() && (!career->canInherit || career->canInherit(Life(), child));
}

std::string GenerationsHelper::GetT2InheritString(const Child& child) {
    if (!CheckCanInherit(child)) return {};
    // CheckCanInherit has already ruled out a null career.
    const CareerRow& career = *SpecialCareers::Of(Life());
    return career.heirsShare ? career.heirsShare(Life(), child) : career.inheritance;
}

bool GenerationsHelper::CheckInheritanceCloseness(const Child& child) { return child.closeness > CLOSE_TO_PARENT; }

bool GenerationsHelper::IsCloseEnoughToInherit(const Child& child) { return child.closeness >= CLOSE_TO_PARENT; }

int GenerationsHelper::GetInheritancePct(const Child& child, double oldMoney) {
    // A balance of exactly 0 counts as money, not as debt.
    return oldMoney < 0 ? 100 : RoundToInt(child.GetMaxInheritancePct());
}

std::string GenerationsHelper::GetMaxInheritanceDispString(const Child& child) {
    const bool isDebt = Life().money < 0;
    const int pct = GetInheritancePct(child, Life().money);
    return fmt::format("{} Inheritance: {}", isDebt ? "Debt" : "Wealth",
                       ZtUtils::Bold(ZtUtils::StringConditionColor(fmt::format("{}%", pct), !isDebt && pct > 0)));
}

std::string GenerationsHelper::GetAssetsInheritString(const Child& child) {
    // Property goes to one side as a whole. At a closeness of 50 it lands in gets, while the
    // career's legacy, which asks for more than 50, lands in misses.
    std::vector<std::string> gets, misses;
    (IsCloseEnoughToInherit(child) ? gets : misses) = GetFamilyProperty(Life(), child);
    const std::string legacy = GetT2InheritString(child);
    const bool missesLegacy = !legacy.empty() && !CheckInheritanceCloseness(child);
    if (!legacy.empty()) (missesLegacy ? misses : gets).push_back(legacy);
    // 50 at 10 per heart makes 5 hearts. If both property and legacy are out of reach, they share
    // one line with the stricter "over 5 hearts".
    const std::string needs = fmt::format("{}: {}{} hearts", ZtUtils::PrettyListString(misses),
                                          missesLegacy ? "over " : "", CLOSE_TO_PARENT / CLOSENESS_PER_HEART);
    return Lines({gets.empty() ? "" : "Inherit " + ZtUtils::PrettyListString(gets),
                  misses.empty() ? "" : ZtUtils::Needed(needs, false)});
}

void GenerationsHelper::InheritFortune(const Succession& succession) {
    const auto& [oldLife, child, life] = succession;
    const int pct = GetInheritancePct(child, oldLife.money);
    // Dividing by 100.0 keeps the fraction: 60% of 1000 is 600, where 60 / 100 in whole numbers
    // would be 0. This replaces the new life's money and doesn't add to it.
    life.money = Round(oldLife.money * (pct / 100.0), 2);

    // Without property there was nothing to miss, so the sentence about it is left out.
    const bool hadProperty = !GetFamilyProperty(oldLife, child).empty();
    const bool isClose = IsCloseEnoughToInherit(child);
    life.eventLog +=
        fmt::format("\n\nI'm <b>{}</b> to my {}{}", isClose ? "close" : "not close", RelationWord(succession),
                    isClose || !hadProperty ? "." : ", so I didn't inherit any vehicles or properties...");
    if (pct > 0)
        life.eventLog +=
            fmt::format("\n\nI inherited {} of the family fortune{}\n{}", ZtUtils::StringGreen(fmt::format("{}%", pct)),
                        life.money < 0 ? ZtUtils::StringRed(" including their debts...") : "!",
                        ZtUtils::MoneyChangeFormat(life.money));
}

void GenerationsHelper::InheritMusicSkills(const Succession& succession) {
    using namespace MusicianUtils;
    using namespace ZtUtils;
    const auto& [oldLife, child, life] = succession;
    if (!child.isBiological) {
        life.eventLog +=
            fmt::format("\n\nI didn't inherit any {} because I wasn't my {}'s {}.", StringLPColor("musical skills"),
                        RelationWord(succession), StringRed("<b>biological child</b>"));
        return;
    }

    const MusicSkillExpMap old =
        oldLife.playerOtherSkills ? oldLife.playerOtherSkills->GetMusicSkillExpDict() : InitSkillExpMap();
    std::vector<MusicSkillType> best = GetKeys(old);
    // Highest experience first. Skills that tie keep the order they had.
    std::ranges::stable_sort(best, std::greater(), [&](MusicSkillType skill) { return old.at(skill); });
    for (const MusicSkillType skill : GetElements(best, MUSIC_SKILLS_INHERITED)) {
        // A roll of 30 with a closeness of 80 gives 0.3 * 1.8 = 0.54 of the parent's experience.
        // The clamp then keeps it between levels 1 and 5, so even a skill without experience comes
        // over at level 1.
        const double share = RandomRangeInclusive(MUSIC_EXP_INHERITED_PCT) / 100.0 * (1 + child.closeness / 100.0);
        GetPlayerMusicSkillMap(life)[skill] =
            std::clamp(old.at(skill) * share, GetSkillExpReqForLevel(MUSIC_LEVELS_INHERITED.min),
                       GetSkillExpReqForLevel(MUSIC_LEVELS_INHERITED.max));
    }
    life.eventLog += fmt::format("\n\nI {} some {} from my <b>biological {}</b>.", StringGreen("inherited"),
                                 StringLPColor("musical skill"), RelationWord(succession));
}

void GenerationsHelper::InheritTraits(const Succession& succession) {
    const auto& [oldLife, child, life] = succession;
    if (!child.isBiological) return;

    const int count = ZtUtils::RandomRangeInclusive(MIN_TRAITS_INHERITED, int(ALL_TRAITS.size()));
    std::vector<std::string> names;
    for (const Trait trait : ZtUtils::GetRandomFromList(ALL_TRAITS, count)) {
        const double experience =
            oldLife.playerOtherSkills ? ZtUtils::GetValue(oldLife.playerOtherSkills->traitExpMap, trait) : 0;
        // Rounds down: a parent at level 40 with a roll of 15 passes 6 levels, and one below level
        // 5 passes 0 even with a roll of 20.
        const int levels =
            TraitUtils::GetTraitLevel(experience) * ZtUtils::RandomRangeInclusive(TRAIT_LEVELS_INHERITED_PCT) / 100;
        double& own = life.GetTraits()[trait];
        const int before = TraitUtils::GetTraitLevel(own);
        // Added to what the child has, unlike the music skills, which are overwritten.
        own += TraitUtils::GetTraitExpLevelReq(std::min(levels, MAX_TRAIT_LEVELS_INHERITED));
        // Compared by level, so a trait that gained too little isn't named in the diary.
        if (TraitUtils::GetTraitLevel(own) > before) names.push_back(TraitUtils::StaticData(trait).name);
    }
    if (!names.empty())
        life.eventLog +=
            fmt::format("\n\nI {} some {} from my <b>biological {}</b>.", ZtUtils::StringGreen("inherited"),
                        ZtUtils::PrettyListString(names), RelationWord(succession));
    life.SafeGetOtherSkills().InitTraitPointsMap();
}

AvatarData GenerationsHelper::AvatarAtAge(AvatarData avatar, int age) {
    using namespace AvatarUtils;
    // The colour follows from hairID, so the same face gets the same one on each call. An ID of 7
    // with 5 colours gives index 2. The list must not be empty.
    if (age < AGE_WHITE_HAIR && avatar.hairColor == WHITE_HAIR)
        avatar.hairColor = avatar.facialHairColor = basicHairColors[size_t(avatar.hairID) % basicHairColors.size()];
    if (age < AGE_TEEN) {
        avatar.facialHairID = NO_FACIAL_HAIR;
        if (!ZtUtils::Contains(childOutfitIDs, avatar.outfitID))
            avatar.outfitID = childOutfitIDs[size_t(avatar.outfitID) % childOutfitIDs.size()];
    }
    FitToAge(avatar, age, false);
    return avatar;
}
