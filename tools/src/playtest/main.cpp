// Drives the real game by commands on standard input.
#include "core/GameData.h"
#include "core/actions/MoneyChange.h"
#include "core/stats/PlayerStatsManager.h"
#include "engine/Loop.h"
#include "player/Commands.h"
#include "player/Lives.h"
#include "player/Photographer.h"
#include "player/PlayStyle.h"
#include "player/Player.h"
#include "player/Reach.h"
#include "player/TemporaryHome.h"
#include "save/SaveDataManager.h"
#include "ui/gallery/Gallery.h"
#include "util/Chance.h"
#include "util/Errors.h"
#include "util/ZtUtils/Enums.h"

#include <fmt/format.h>
#include <unistd.h>

#include <iostream>
#include <map>

namespace {

constexpr char OPTIONS[] =
    R"(tools/playtest [--seed N] [--home DIR] [--window] [--shots DIR]
               [--lives N | --dynasty N] [--style S] [--draw] [--diaries] [--json] [--reach]
  --seed N    the same seed and commands live the same life
  --home DIR  the private folder; without it, an empty one that is thrown away
  --window    shows the game, which can be played by hand while no command waits
  --shots DIR pictures each tab, page and dialog that is met, at its emptiest and its fullest, for tools/sheets
  --lives N   plays N whole lives and checks each of their years, instead of reading commands
  --dynasty N the same for N generations of one family, which fails if it dies out
  --style S   one of the styles below, several joined by +, or all: each in turn. +hasty cuts sports short,
              and +brief plays childhoods only
  --draw      draws these lives out of sight, in windows of all sizes, to find QML warnings
  --diaries   prints their diaries
  --json      prints a line of JSON for each, and no summary
  --reach     ends with the screens that were never opened and the achievements that never moved or ended
Every reported error and QML warning is printed, and makes the exit status 1.
A FIELD is a name that `screen` prints or a button's label; dots lead into screens and lists: friends.0.selectBtn.
Words that belong together stand in "quotes".
)";

// Borrowed from main, which owns it, because commands are handed nothing but the player and their
// words. It is null without --shots, so its users test it first.
Photographer* photographer = nullptr;  // For --shots.

void TakeShot(Player& player, Words& words) {
    if (photographer) photographer->Shot(words.Rest());
    else player.Shot(words.Rest());
}

void SetAnswers(Player& player, Words& words) {
    const std::string way = words.Next();
    if (way == "random") player.answers = Player::Answers::RANDOM;
    else if (way == "first") player.answers = Player::Answers::FIRST;
    else if (way == "ask") player.answers = Player::Answers::ASK;
    else throw std::runtime_error("Answers are random, first or ask");
}

void NewLife(Player& player, Words& words) {
    const std::string firstName = words.Next(), lastName = words.Next(), rest = words.Rest();
    // The last word is the gender and what stands before it the country, which may thus have
    // blanks: "United States female" is cut at 13.
    const size_t lastBlank = rest.rfind(' ');
    if (lastBlank == rest.npos) throw std::runtime_error("A life needs two names, a country and a gender");
    player.NewLife(firstName, lastName, rest.substr(0, lastBlank), rest.substr(lastBlank + 1));
}

void PrintLife(Player&, Words&) {
    const GameData& life = Life();
    std::string stats;
    for (const auto& [stat, value] : life.stats)
        stats += fmt::format(R"({}"{}": {})", stats.empty() ? "" : ", ", ZtUtils::EnumName(stat), value);
    // Doubled braces print as single ones, so the outer pair and the one around the stats are the
    // JSON's own. The whole life stays on one line, for scripts that read line by line.
    fmt::print("{{\"age\": {}, \"isDead\": {}, \"money\": {}, \"stats\": {{{}}}}}\n", life.age, life.isDead, life.money,
               stats);
}

void GiveMoney(Player&, Words& words) {
    double amount = 0;
    // What is left over after the number counts as a mistake too, so "12 coins" is refused before
    // any money moves.
    if (!(words >> amount) || !words.Rest().empty()) throw std::runtime_error("An amount is a number, such as -12.50");
    MoneyChange::ChangeMoney(amount);
    // No button of the game was pressed, so the stats and the save are brought up to date here.
    PlayerStatsManager::instance->UpdatePlayerStats();
    SaveDataManager::instance->Save();
}

void SetSwitch(Player&, Words& words) {
    std::map<std::string_view, bool*> switches;
    // flag() gives a reference, so the stored address leads to the switch itself and writing
    // through it takes effect at once. The map also sorts the list by name.
    for (const Switch& row : Enlist<Switch>::All()) switches[row.name] = &row.flag();
    const std::string name = words.Next(), state = words.Next();
    if (name.empty())
        for (const auto& [known, isOn] : switches) fmt::print("{} {}\n", known, *isOn ? "on" : "off");
    else if (switches.contains(name) && (state == "on" || state == "off")) *switches.at(name) = state == "on";
    else throw std::runtime_error("A switch is turned on or off, and `switch` alone lists them");
}

// The first word of the usage is the name by which Obey finds a command, and the whole of it is
// what the help prints. The lambdas capture nothing, so they turn into plain function pointers and
// the table can be constexpr.
constexpr Command COMMANDS[] = {
    {"new FIRST LAST COUNTRY male|female", "begins a life in the character creator", NewLife},
    {"age [N]", "presses Age, N times or until death",
     [](Player& player, Words& words) {
         const std::string years = words.Next();
         player.Age(years.empty() ? 1 : AsNumber(years));
     }},
    {"live STYLE AGE", "plays in that style up to that age, in as many lives as that takes",
     [](Player& player, Words& words) {
         // The style is read in a statement of its own because C++ doesn't fix the order in which
         // the arguments of one call are evaluated; the age might otherwise be read first.
         const std::string style = words.Next();
         LiveUpTo(player, *MakePlayStyle(style, player), AsNumber(words.Next()));
     }},
    {"life", "prints the current life in a line of JSON", PrintLife},
    {"money AMOUNT", "gives the player that much, or takes it, to try what has a price", GiveMoney},
    {"switch [NAME on|off]", "forces or forbids what is left to chance, until a restart; alone, lists them", SetSwitch},
    {"answers random|first|ask", "how the dialogs of new and age are answered; ask leaves them open", SetAnswers},
    {"answer", "answers the open dialogs in that way", [](Player& player, Words&) { player.AnswerAll(); }},
    {"press FIELD", "presses a button or a switch", [](Player& player, Words& words) { player.Press(words.Rest()); }},
    {"type FIELD TEXT", "types into an input",
     [](Player& player, Words& words) {
         // Read ahead of the call, or Rest might take the field's name along with the text.
         const std::string field = words.Next();
         player.Type(field, words.Rest());
     }},
    {"choose FIELD OPTION", "picks an option by its text or index, or sets a slider",
     [](Player& player, Words& words) {
         const std::string field = words.Next();
         player.Choose(field, words.Rest());
     }},
    {"wait SECONDS", "lets them pass, as for a poster: a script's clock moves only with its commands",
     [](Player& player, Words& words) { player.Wait(AsNumber(words.Next())); }},
    {"screen", "prints what is visible", [](Player& player, Words&) { fmt::print("{}", player.Describe()); }},
    {"shot FILE.png", "saves a picture of it", TakeShot},
    {"size WIDTH HEIGHT", "resizes the window",
     [](Player& player, Words& words) {
         // With "size 800 600", reading both numbers inside the call could swap width and height.
         const int width = AsNumber(words.Next(), 1);
         player.Window().Resize(width, AsNumber(words.Next(), 1));
     }},
    {"gallery [PAGE|DIALOG]", "opens the gallery of parts, widgets and dialogs",
     [](Player&, Words& words) {
         Gallery::Open(words.Rest());
         engine::Settle();
     }},
    {"restart", "ends the game and starts it again", [](Player& player, Words&) { player.Restart(); }},
    {"quit", "ends the game", [](Player&, Words&) { std::cin.setstate(std::ios::failbit); }},
};

// The commands of this table come first, so they win over an enlisted one of the same name, as
// Obey runs the first match.
std::vector<Command> AllCommands() {
    std::vector<Command> all(std::begin(COMMANDS), std::end(COMMANDS));
    std::ranges::copy(Enlist<Command>::All(), std::back_inserter(all));
    return all;
}

// The try covers the whole function, so a failed command is reported with its line and the next
// one still runs. The report is counted at the end of main and makes the exit status 1.
void Obey(Player& player, const std::string& line) try {
    Words words(line);
    const std::string name = words.Next();
    // Lets a script have blank lines and remarks.
    if (name.empty() || name.starts_with('#')) return;
    // "money AMOUNT" is compared as "money". A usage without a blank, such as "life", makes find
    // return npos, and substr then takes all of it.
    for (const Command& command : AllCommands())
        if (command.usage.substr(0, command.usage.find(' ')) == name) return command.run(player, words);
    throw std::runtime_error("There is no such command. --help lists them.");
} catch (const std::exception& error) { Errors::Report(line + ": " + error.what()); }

// While the next command is being typed, a window that is watched can be played by hand.
void ObeyInput(Player& player, bool isWatched) {
    // Must come before the first read, as setvbuf may only be called on a stream that hasn't been
    // used. It reaches std::cin too, which by default reads through stdin.
    if (isWatched) std::setvbuf(stdin, nullptr, _IONBF, 0);  // Lines in a buffer would be hidden from the window.
    // Ends when a read fails at the end of the input or when quit sets the failbit. A last line
    // without a line break is still obeyed, since it sets only the eofbit. The flush after each
    // round lets a program at the other end of a pipe see the answer before it sends more.
    for (std::string line; std::cin; std::fflush(stdout)) {
        if (isWatched && !player.Window().RunUntilInput(STDIN_FILENO)) break;
        if (std::getline(std::cin, line)) Obey(player, line);
        if (photographer) photographer->Look();
    }
}

// What the options ask of PlayLives. With lives at 0 main reads commands instead, and for a
// dynasty the lives are its generations.
struct Series {
    int lives = 0;
    std::string style = "random";
    bool isDynasty = false;
    bool printsDiaries = false, printsJson = false, printsReach = false;
};

// What stops one life would stop the next, so it ends them all.
void PlayLives(Player& player, const Series& series) {
    const auto styles = series.style == "all" ? StyleNames() : std::vector{series.style};
    std::vector<LifeReport> reports;
    // Made only on demand, as it watches for as long as it exists. It stands outside the try so
    // that the list can still be printed after a failure.
    std::optional<Reach> reach;
    if (series.printsReach) reach.emplace(player);
    // Depends on the number of finished reports: with three styles, the fourth life finds 3
    // reports and gets style 3 % 3 = 0, the first again. Until the report is pushed, this names
    // the life being played, also in the catch below.
    const auto style = [&] { return styles[reports.size() % styles.size()]; };
    try {
        while (std::ssize(reports) < series.lives) {
            // A new style object is made for each life, so none carries anything over. The report
            // gets the name without "+dynast".
            LifeReport report = PlayLife(player, *MakePlayStyle(style() + (series.isDynasty ? "+dynast" : ""), player));
            report.style = style();
            if (reach) reach->Note(report);
            // The diary is taken out of the report whether it is printed or not, so a long series
            // doesn't keep all those texts until the summary.
            if (const std::string diary = std::exchange(report.diary, {}); series.printsDiaries)
                fmt::print("{}", diary);
            if (series.printsJson) fmt::print("{}\n", report.ToJson());
            else fmt::print("{:4}  {}\n", reports.size() + 1, report.ToString());
            std::fflush(stdout);
            // Comes after the life's line is printed, so the last of the family is still seen,
            // though not in the summary. The final generation needs an heir as well.
            if (series.isDynasty && !report.hadHeir) throw std::runtime_error("The family has died out");
            reports.push_back(std::move(report));
        }
    } catch (const std::exception& error) {
        Errors::Report(fmt::format("life {} ({}): {}", reports.size() + 1, style(), error.what()));
    }
    // Also reached after an error, and then covers the lives that were finished.
    if (!series.printsJson) fmt::print("{}", Summarize(reports));
    if (reach) fmt::print("{}", reach->ListWhatWasMissed());
}

// As who turns the phone and drags the window about.
void ResizeNowAndThen(Player& player, uint64_t seed) {
    constexpr int RESTS_AT_A_SIZE = 8, LEAST_WIDTH = 320, MOST_WIDTH = 1200, LEAST_HEIGHT = 480, MOST_HEIGHT = 1600;
    // The generator lives in the lambda, which must be mutable for it to move on. It starts from
    // the run's seed, so a repeated run gets its sizes again.
    player.onRest = [&player, whim = std::mt19937_64(seed)]() mutable {
        // Both ends are included: for 1 to 8 it is 1 plus a remainder from 0 to 7, so about one
        // rest in eight changes the size.
        const auto pick = [&](int least, int most) { return least + int(whim() % uint64_t(most - least + 1)); };
        if (pick(1, RESTS_AT_A_SIZE) == 1)
            player.Window().Resize(pick(LEAST_WIDTH, MOST_WIDTH), pick(LEAST_HEIGHT, MOST_HEIGHT));
    };
}

// Hands the status back for main to return: 0 after --help, but 1 after an unknown option or one
// whose value is missing.
int PrintHelp(int status) {
    fmt::print("{}Styles:\n", OPTIONS);
    for (const std::string& style : StyleNames()) fmt::print("  {:12} {}\n", style, DescribeStyle(style));
    fmt::print("Commands, on standard input:\n");
    for (const Command& command : AllCommands()) fmt::print("  {:36} {}\n", command.usage, command.meaning);
    return status;
}

}  // namespace

// An exception that gets this far has already destroyed the locals when the handler runs, so the
// temporary folder is cleared before the message is printed.
int main(int argc, char** argv) try {
    // Declared first and so destroyed last, after the player and the photographer. With --home
    // another folder takes its place, and the destructor removes just the temporary one.
    const TemporaryHome home;
    // At most six digits, short enough to be typed again from the message that main prints after
    // errors.
    uint64_t seed = Chance::FreshSeed() % 1'000'000;
    auto where = engine::Window::Where::OUT_OF_SIGHT;
    Series series;
    bool draws = false;
    std::string shots;
    for (int i = 1; i < argc; i++) {
        const std::string_view option = argv[i];
        // An option that needs a value but stands last matches none of the branches and ends in
        // the help.
        const bool hasValue = i + 1 < argc;
        if (option == "--seed" && hasValue) seed = AsNumber<uint64_t>(argv[++i]);
        else if (option == "--home" && hasValue) engine::SetPrivateFolder(argv[++i]);
        else if (option == "--lives" && hasValue) series.lives = AsNumber(argv[++i], 1);
        else if (option == "--dynasty" && hasValue) series.lives = AsNumber(argv[++i], 1), series.isDynasty = true;
        else if (option == "--style" && hasValue) series.style = argv[++i];
        else if (option == "--shots" && hasValue) shots = argv[++i];
        else if (option == "--draw") draws = true;
        else if (option == "--diaries") series.printsDiaries = true;
        else if (option == "--json") series.printsJson = true;
        else if (option == "--reach") series.printsReach = true;
        else if (option == "--window") where = engine::Window::Where::ON_DISPLAY;
        else return PrintHelp(option != "--help");
    }

    Player player(seed);
    const bool isWatched = where == engine::Window::Where::ON_DISPLAY;
    // A plain series of lives opens no window here, while commands get one even when it is out of
    // sight.
    if (series.lives == 0 || draws || isWatched) player.Window(where);
    // Declared after the player it works with, so it is destroyed before it.
    const auto ownPhotographer = shots.empty() ? nullptr : std::make_unique<Photographer>(player, shots);
    photographer = ownPhotographer.get();
    // Must be set before PlayLives, where a Reach wraps whatever onRest holds; set later, it would
    // push the watcher out. With --shots the window keeps its size from here.
    if (draws && !photographer) ResizeNowAndThen(player, seed);
    player.Restart();
    if (series.lives > 0) PlayLives(player, series);
    else ObeyInput(player, isWatched);
    player.Quit();

    // Taken after Quit, so that errors reported while the game ends count as well.
    const size_t errors = Errors::TakeReported().size();
    if (errors) fmt::print(stderr, "{} errors with --seed {}\n", errors, seed);
    // A yes or no instead of the number, since an exit status keeps only its lowest eight bits and
    // 256 errors would look like success.
    return errors > 0;
} catch (const std::exception& error) {
    fmt::print(stderr, "error: {}\n", error.what());
    return 1;
}
