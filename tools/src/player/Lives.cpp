/*
 * Plays a life year by year under a LifeWatcher, with restarts strewn in, and turns the outcome
 * into a report; the rest writes reports as a sentence, as JSON or as a summary of many lives. In
 * PlayLife a year runs from the style's own doings to the birthday, with a moment for a restart
 * after each. At a death the report is filled before the style goes on, because then another life
 * may be in place. The loop hangs on the life's id, so a life that goes on under the same id stays
 * in the same report.
 */
#include "player/Lives.h"

#include "core/GameData.h"
#include "core/SecureGameData.h"
#include "life/assets/AssetManager.h"
#include "player/LifeWatcher.h"
#include "player/PlayStyle.h"
#include "player/Player.h"
#include "player/SavedLife.h"
#include "save/Json.h"

#include <fmt/ranges.h>

#include <chrono>
#include <map>

namespace {

// A prime, and counted over all lives, so that the restarts come at every age: after a year, and before the next, when
// what was done between them must be saved as well.
constexpr int MOMENTS_BETWEEN_RESTARTS = 59;
constexpr int OLDEST_AGE = 200;

struct Stopwatch {
    double Seconds() const { return std::chrono::duration<double>(std::chrono::steady_clock::now() - start).count(); }
    std::chrono::steady_clock::time_point start = std::chrono::steady_clock::now();
};

struct JsonLine {
    std::string style, cause;
    int age = 0, lifePoints = 0, careerYears = 0;
    double netWorth = 0;
    std::optional<int> firstHomeAge;
    std::optional<std::string> career;
    std::vector<int> events;
    std::map<std::string, double> figures;
    FIELDS(style, age, cause, netWorth, firstHomeAge, career, careerYears, lifePoints, events, figures)
};

std::string CauseOfDeath(const GameData& life) {
    if (life.deathWasSuicide) return "own hand";
    constexpr std::pair<const char*, const char*> CAUSES[] = {
        {"by the hands of", "a villain"}, {"old age", "old age"}, {"poor health", "health"}, {"I was ", "sudden"}};
    for (const auto& [words, cause] : CAUSES)
        if (life.fpDeathMsg.find(words) != std::string::npos) return cause;
    return "other";
}

// Needs at least one report, which Summarize sees to. With an even number the median is the upper
// of the middle two: 3 for 1, 2, 3 and 10.
template <class Value> std::string Spread(const std::vector<LifeReport>& reports, Value LifeReport::* field) {
    std::vector<double> values;
    for (const LifeReport& report : reports) values.push_back(report.*field);
    std::ranges::sort(values);
    return fmt::format("least {:.4g}, median {:.4g}, most {:.4g}\n", values.front(), values[values.size() / 2],
                       values.back());
}

std::string Share(const std::vector<LifeReport>& reports, bool LifeReport::* field) {
    const auto count = std::ranges::count(reports, true, field);
    return fmt::format("{} ({:.1f} %)\n", count, 100.0 * count / reports.size());
}

// Lives with 2, 0 and 4 children, the first and last of them married by 50, give 2.00 and 3.00.
// With nobody married the second is 0, not a division by zero.
std::string AverageChildren(const std::vector<LifeReport>& reports) {
    double ofAll = 0, ofMarried = 0;
    for (const LifeReport& report : reports) {
        ofAll += report.children;
        if (report.wasMarriedBy50) ofMarried += report.children;
    }
    const auto married = std::ranges::count(reports, true, &LifeReport::wasMarriedBy50);
    return fmt::format("{:.2f} on average, {:.2f} of those married by 50\n", ofAll / reports.size(),
                       married ? ofMarried / married : 0);
}

std::string Tallies(const std::vector<LifeReport>& reports) {
    std::map<std::string, std::map<std::string, int>> sums;
    for (const LifeReport& report : reports)
        for (const auto& [what, why] : report.turns) sums[what][why]++;
    std::string text;
    for (const auto& [what, reasons] : sums) {
        std::vector<std::string> counts;
        for (const auto& [why, count] : reasons) counts.push_back(fmt::format("{} {}", why, count));
        text += fmt::format("{:18}{}\n", what, fmt::join(counts, ", "));
    }
    std::map<std::string, std::vector<double>> figures;
    for (const LifeReport& report : reports)
        for (const auto& [what, value] : report.figures) figures[what].push_back(value);
    for (auto& [what, values] : figures) {
        std::ranges::sort(values);
        // The percent stays below 100, so the index stays inside. Ten values give the places 1, 5
        // and 9; a single value serves for all three. Lives without the figure are not among the
        // values.
        const auto at = [&](size_t percent) { return values[values.size() * percent / 100]; };
        text += fmt::format("{:18}median {:.0f}, from {:.0f} to {:.0f} in eight of ten, of {} lives\n", what, at(50),
                            at(10), at(90), values.size());
    }
    return text;
}

}  // namespace

LifeReport PlayLife(Player& player, PlayStyle& style, bool restarts) {
    static int moments = 0;
    player.answers = Player::Answers::RANDOM;
    player.AnswerAll();
    if (!HasLife()) player.NewLife();
    style.GoOnAfterDeath();

    LifeReport report{.name = Life().GetFullName(), .generation = Life().generationNum};
    const Stopwatch stopwatch;
    LifeWatcher watcher(player, report);
    const auto restartNowAndThen = [&] {
        // Moments are counted only when restarts are wanted. With two in each round of the loop,
        // the 59th is the first one of round 30 and the 118th the second one of round 59.
        if (!restarts || ++moments % MOMENTS_BETWEEN_RESTARTS != 0) return;
        const Stopwatch restart;
        RestartAndCompare(player);
        report.restarts++;
        // Goes below zero for now; the whole time is added at the end. Restarts of 3 s in a life
        // of 10 s leave -3 + 10 = 7.
        report.seconds -= restart.Seconds();
    };
    for (const Guid id = Life().id; Life().id == id;) {
        style.SpendTheYear();
        restartNowAndThen();
        // The style may have lost the life in SpendTheYear. Then there is no birthday, and the
        // death is handled below.
        if (!Life().isDead) watcher.WatchYear([&] { style.GrowOlder(); });
        if (Life().age > OLDEST_AGE) throw std::runtime_error("This life doesn't end");
        restartNowAndThen();
        if (!Life().isDead) continue;

        // All of this must be read before GoOnAfterDeath. If the life goes on under the same id,
        // the next death overwrites it.
        report.ageAtDeath = Life().age;
        report.lastWords = ui::PlainText(Life().fpDeathMsg);
        report.revivals = Life().anotherYearsInitCount;
        report.money = Life().money;
        watcher.CheckSave();
        report.diary = watcher.ReadDiary();
        report.netWorth = AssetManager::instance->CalculateNetWorth(Life());
        report.lifePoints = Account().lifePoints;
        report.cause = CauseOfDeath(Life());
        style.GoOnAfterDeath();
        // Only a death that ended the life is tallied; one that was followed by a revival is not.
        if (Life().id != id) report.turns.push_back({"causes of death", report.cause});
    }
    // Life() is the next one by now, so a higher generation means that a child went on.
    report.hadHeir = Life().generationNum > report.generation;
    report.seconds += stopwatch.Seconds();
    return report;
}

void LiveUpTo(Player& player, PlayStyle& style, int age) {
    if (age > OLDEST_AGE / 2) throw std::runtime_error("Hardly anybody gets that old");
    player.answers = Player::Answers::RANDOM;
    player.AnswerAll();
    if (!HasLife()) player.NewLife();
    // GoOnAfterDeath runs before each look at the age, so the loop can't end on a dead life. A
    // death on the way may start again from a lower age. The year at the wished age is spent too,
    // but a life that is already that old is left as it is.
    for (style.GoOnAfterDeath(); Life().age < age; style.GoOnAfterDeath()) {
        style.GrowOlder();
        if (!Life().isDead) style.SpendTheYear();
    }
}

std::string LifeReport::ToString() const {
    return fmt::format(
        "{}, generation {}, died at {} with ${:.0f}: {} children, {} events, {} repeats, {} revivals, {} restarts, "
        "{:.2f} s. \"{}\"",
        name, generation, ageAtDeath, money, children, differentEvents, repeatedEvents, revivals, restarts, seconds,
        lastWords);
}

std::string LifeReport::ToJson() const {
    JsonLine line{.style = style,
                  .cause = cause,
                  .age = ageAtDeath,
                  .lifePoints = lifePoints,
                  .netWorth = netWorth,
                  .firstHomeAge = firstHomeAge,
                  .events = events,
                  .figures = figures};
    // The career with the most years wins. Between equals it is the first by name, as the map is
    // sorted and only a greater number replaces it. Without careers the field stays empty and the
    // years 0.
    for (const auto& [career, years] : yearsInCareers)
        if (years > line.careerYears) line.career = career, line.careerYears = years;
    return json::Write(line);
}

std::string Summarize(const std::vector<LifeReport>& reports) {
    std::string text = fmt::format("\n{} lives\n", reports.size());
    if (reports.empty()) return text;
    text += "age at death      " + Spread(reports, &LifeReport::ageAtDeath);
    text += "different events  " + Spread(reports, &LifeReport::differentEvents);
    text += "repeats           " + Spread(reports, &LifeReport::repeatedEvents);
    text += "generation        " + Spread(reports, &LifeReport::generation);
    text += "seconds a life    " + Spread(reports, &LifeReport::seconds);
    text += "money at death    " + Spread(reports, &LifeReport::money);
    text += "heirs             " + Share(reports, &LifeReport::hadHeir);
    text += "married by 50     " + Share(reports, &LifeReport::wasMarriedBy50);
    text += "children          " + AverageChildren(reports);
    return text + Tallies(reports);
}
