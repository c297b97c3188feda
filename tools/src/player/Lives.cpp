#include "player/Lives.h"

#include "core/GameData.h"
#include "core/SecureGameData.h"
#include "player/Player.h"
#include "save/DataSaver.h"
#include "ui/modal/EventModal.h"

#include <fmt/format.h>

#include <chrono>
#include <map>

namespace {

// A prime, and counted over all lives, so that the restarts come at every age.
constexpr int YEARS_BETWEEN_RESTARTS = 29;
constexpr int OLDEST_AGE = 200, MOST_TRIES_TO_GO_ON = 50;

struct Stopwatch {
    double Seconds() const { return std::chrono::duration<double>(std::chrono::steady_clock::now() - start).count(); }
    std::chrono::steady_clock::time_point start = std::chrono::steady_clock::now();
};

// All that is saved of the life, except what the clock changes.
std::string SavedText(GameData life) {
    life.lastModified.clear();
    life.playTimeSeconds = 0;
    return DataSaver::TakeSnapshot(life).ToDocument();
}

void RestartAndCompare(Player& player) {
    const std::string before = SavedText(Life());
    const int lifePoints = Account().lifePoints;
    player.Restart();
    if (Account().lifePoints != lifePoints) throw std::runtime_error("After a restart the life points are others");
    if (!HasLife()) throw std::runtime_error("After a restart the life is gone");
    const std::string after = SavedText(Life());
    if (after != before) {
        constexpr size_t AROUND = 80;
        const size_t at = std::ranges::mismatch(before, after).in1 - before.begin(), from = at - std::min(at, AROUND);
        throw std::runtime_error(fmt::format("The save is not the life.\n  lived:  {}\n  loaded: {}",
                                             before.substr(from, 2 * AROUND), after.substr(from, 2 * AROUND)));
    }
    player.AnswerAll();
}

// Until somebody is alive again: the same character, an heir or a newborn.
void GoOnAfterDeath(Player& player) {
    for (int tries = 0; Life().isDead; tries++) {
        if (tries == MOST_TRIES_TO_GO_ON) throw std::runtime_error("No way leads on from here:\n" + player.Describe());
        if (player.SeesDeath()) player.UseAnyControl();
        else player.Press("newGameBtn");
        player.AnswerAll();
    }
}

template <class Value> std::string Spread(const std::vector<LifeReport>& reports, Value LifeReport::*field) {
    std::vector<double> values;
    for (const LifeReport& report : reports) values.push_back(report.*field);
    std::ranges::sort(values);
    return fmt::format("least {:.4g}, median {:.4g}, most {:.4g}\n", values.front(), values[values.size() / 2],
                       values.back());
}

}  // namespace

LifeReport PlayLife(Player& player, bool restarts) {
    static int yearsLived = 0;
    player.answers = Player::Answers::RANDOM;
    player.AnswerAll();
    if (!HasLife()) player.NewLife();
    GoOnAfterDeath(player);

    const auto met = std::make_shared<std::map<std::string, int>>();
    player.onDialog = [met](ui::Screen& dialog) {
        if (const auto* event = dynamic_cast<EventModal*>(&dialog))
            (*met)[event->titleText.Get() + event->icon.Get()]++;
    };
    LifeReport report{.name = Life().GetFullName(), .generation = Life().generationNum};
    const Stopwatch stopwatch;
    for (const Guid id = Life().id; Life().id == id;) {
        const int age = Life().age;
        player.Age();
        if (Life().age != age + 1 || age == OLDEST_AGE)
            throw std::runtime_error(fmt::format("After the age of {} came {}", age, Life().age));
        if (restarts && ++yearsLived % YEARS_BETWEEN_RESTARTS == 0) {
            const Stopwatch restart;
            RestartAndCompare(player);
            report.restarts++;
            report.seconds -= restart.Seconds();
        }
        report.ageAtDeath = Life().age;
        report.lastWords = ui::PlainText(Life().fpDeathMsg);
        report.revivals = Life().anotherYearsInitCount;
        report.money = Life().money;
        GoOnAfterDeath(player);
    }
    report.seconds += stopwatch.Seconds();
    report.differentEvents = int(met->size());
    for (const auto& [event, times] : *met) report.repeatedEvents += times - 1;
    player.onDialog = [](ui::Screen&) {};
    return report;
}

std::string LifeReport::ToString() const {
    return fmt::format(
        "{}, generation {}, died at {} with ${:.0f}: {} events, {} repeats, {} revivals, {} restarts, "
        "{:.2f} s. \"{}\"",
        name, generation, ageAtDeath, money, differentEvents, repeatedEvents, revivals, restarts, seconds, lastWords);
}

std::string Summarize(const std::vector<LifeReport>& reports) {
    std::string text = fmt::format("\n{} lives\n", reports.size());
    if (reports.empty()) return text;
    text += "age at death      " + Spread(reports, &LifeReport::ageAtDeath);
    text += "different events  " + Spread(reports, &LifeReport::differentEvents);
    text += "repeats           " + Spread(reports, &LifeReport::repeatedEvents);
    text += "generation        " + Spread(reports, &LifeReport::generation);
    text += "seconds a life    " + Spread(reports, &LifeReport::seconds);
    return text;
}
