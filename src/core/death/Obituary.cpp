/*
 * Composes the farewell to the player and the single line for the diary. Obituary::Of settles the
 * cause of death first and then appends the paragraphs in reading order. The helpers above it
 * return either text that begins with a blank line or nothing at all, so a part that doesn't apply
 * leaves no gap. Chance decides a cause that wasn't given and the number of funeral guests, so two
 * calls for one life can differ. OfSuicide uses none of these paragraphs and adds where to find
 * help instead.
 */
#include "core/death/Obituary.h"
#include "careers/sports/SportsTexts.h"

#include "careers/hero/HeroData.h"
#include "core/GameData.h"
#include "core/actions/EventUtils.h"
#include "core/texts/PlaceNames.h"
#include "life/activities/work/Job.h"
#include "life/people/children/Child.h"
#include "life/people/family/Parent.h"
#include "life/people/love/Partner.h"
#include "progression/SpecialCareers.h"
#include "util/ZtUtils.h"

#include <fmt/ranges.h>

using namespace ZtUtils;

namespace {

constexpr double ABSURD_DEATH_CHANCE = 20;

constexpr size_t WELL_TRAVELLED_COUNTRIES = 3, MOST_CHILDREN_NAMED = 6;

// The absurd ones befall people who have a home and go out: not in a cell, and nobody laughs at a death on the street.
std::string SuddenCause(const GameData& life) {
    const bool mayBeAbsurd = life.HasResidence() && !life.isJailed;
    return ReplaceStrings(HandleRoll(ABSURD_DEATH_CHANCE) && mayBeAbsurd ? "%death_reason%." : "%natural_death%.");
}

std::string Work(const GameData& life) {
    // A present job at a company is told alone, without the years of earlier work.
    if (life.currJob && life.currJob->company)
        return fmt::format("\n\nYou worked at {} as {}.", life.currJob->company->name,
                           PrependAOrAn(life.currJob->title));
    if (!life.enteredT2List.empty()) return {};
    int years = 0;
    // Sums over all levels of all fields: 3 and 2 years in one field and 4 in another make "9
    // years".
    for (const auto& [field, yearsByLevel] : life.workSpecHistory)
        for (const auto& [level, count] : yearsByLevel) years += count;
    return years == 0 ? "" : fmt::format("\n\nYou had a job for {}.", StringWithCount(years, "year"));
}

std::string Houses(const GameData& life) {
    return life.ownedHouses.size() < 2 ? "" : fmt::format("\n\nYou owned {} houses.", life.ownedHouses.size());
}

// Also those who went before.
std::string Family(const GameData& life) {
    std::vector<std::string> lines, children;
    // A first year that isn't complete yet counts as 0 and is left out, so the text never says "0
    // years".
    if (life.partner && life.yearsWithPartner > 0)
        lines.push_back(fmt::format("You shared {} with your {}, {}.", StringWithCount(life.yearsWithPartner, "year"),
                                    life.partner->GetRelationToPlayer(), life.partner->GetFirstName()));
    for (const auto& child : life.children) children.push_back(child->GetFirstName());
    // Six children are still named one by one; from seven on only their number is told.
    if (!children.empty())
        lines.push_back(fmt::format("You were a parent to {}.", children.size() > MOST_CHILDREN_NAMED
                                                                    ? fmt::format("{} children", children.size())
                                                                    : PrettyListString(children)));
    return lines.empty() ? "" : fmt::format("\n\n{}", fmt::join(lines, " "));
}

std::string Travels(const GameData& life) {
    // Older saves don't tell who has emigrated, but the parents live where they did.
    const bool livesAbroad = life.parent1 && life.parent1->country != life.country;
    // The sentence about never travelling would be untrue for somebody who has been abroad or
    // lives away from the first parent's country, so they get no paragraph.
    if (life.travelled.empty())
        return life.hasBeenAbroad || livesAbroad ? "" : "\n\nYou did not travel and did not see much of the world...";
    std::vector<std::string> countries;
    for (const std::string& country : life.travelled) countries.push_back(WithArticle(country));
    return fmt::format("\n\n{} You went to {}.",
                       life.travelled.size() < WELL_TRAVELLED_COUNTRIES
                           ? "You were a tourist who saw a bit of the world."
                           : "You were well traveled and saw many parts of the world.",
                       PrettyListString(countries));
}

std::string Funeral(const GameData& life) {
    // Only living children with some closeness left come to the funeral.
    const int children = int(
        std::ranges::count_if(life.children, [](const auto& child) { return !child->isDead && child->closeness > 0; }));
    int guests = RandomRange(0, life.stats.at(Stat::charisma));
    // A draw of 2 with four such children becomes 4, so that the guests are never fewer than the
    // children among them. A draw of 0 stays 0 and is dealt with below.
    if (guests > 0) guests = std::max(guests, children);  // They are among them.
    std::string text = guests == 0 ? "\n\nNobody attended your funeral"
                                   : fmt::format("\n\n{} attended your funeral",
                                                 guests == 1 ? "1 person" : fmt::format("{} people", guests));
    // With guests the partner is added to their sentence. Without any, the partner's own sentence
    // replaces the one that says nobody came.
    if (life.HasPartner()) {
        const std::string name = life.partner->GetFullName();
        const std::string who = life.partner->GetRelationToPlayer() + ", " + name;
        if (guests > 0) text += " along with your " + who;
        else text = fmt::format("\n\nYour {}, attended your funeral", who);
    }
    text += ".";
    // Children did come, so "Nobody attended" would contradict the line that follows. A draw of 0
    // with two close children and no partner leaves just "2 of your children came to send you
    // off."
    if (guests == 0 && children > 0 && !life.HasPartner()) text.clear();

    if (children == 1) text += "\n\nYour child came to send you off.";
    if (children > 1) text += fmt::format("\n\n{} of your children came to send you off.", children);
    return text;
}

}  // namespace

Obituary Obituary::Of(const GameData& life, const std::string& deathString) {
    // These words stand from oldAgeStartValue on, and `deathString` then goes unread. At 69 it is
    // used, or a cause is drawn if it is empty.
    Obituary obituary{"You have died from old age.", "I have died from old age."};
    if (life.age < EventUtils::oldAgeStartValue) {
        // Kept in one variable, so that the player and the diary are told the same draw.
        const std::string cause = deathString.empty() ? SuddenCause(life) : deathString;
        obituary = {"You were " + cause, "I was " + cause};
    }
    // Comes after the age check because a villain's deed replaces whatever cause was set there,
    // old age included.
    if (life.heroData && life.heroData->killedByVillain) {
        const std::string fall =
            " have been killed by the hands of " + life.heroData->killedByVillain->villainName + ".";
        obituary = {"You" + fall, "I" + fall};
    }

    // Refers to the member itself, so the paragraphs below end up in the returned obituary while
    // `diaryLine` remains one sentence.
    std::string& text = obituary.text;
    if (!life.leaderObitString.empty()) text += "\n\n" + life.leaderObitString;
    text += EventUtils::GetPrintableObitString(life.obitDataList);
    text += SportsUtils::GenerateEndOfLifeSportObitString();
    // Not all careers have an obituary function, and one that yields only blanks adds no
    // paragraph.
    if (const CareerRow* career = SpecialCareers::Of(life); career && career->obituary)
        if (const std::string summary = Trim(career->obituary(life)); !summary.empty()) text += "\n\n" + summary;
    text += Work(life);
    text += Houses(life);
    text += Family(life);
    text += Travels(life);
    text += Funeral(life);
    return obituary;
}

std::string Obituary::WhereToFindHelp() {
    return fmt::format(
        "If you are thinking about suicide, or are worried about somebody who is, please talk to someone today: {}",
        WHO_HELPS);
}

Obituary Obituary::OfSuicide(const GameData& life) {
    // A depression may also have taken the last of a health that old age or the street had worn down.
    const Obituary plain = life.isDepressed ? Obituary{"Depression took a toll on your health, and you died of it.",
                                                       "I died of my depression."}
                                            : Obituary{"You ended your life.", "I ended my life."};
    // The help goes to the player only; the diary keeps the plain line.
    return {fmt::format("{}\n\n{}", plain.text, WhereToFindHelp()), plain.diaryLine};
}
