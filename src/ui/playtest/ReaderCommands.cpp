// The game as a blind player gets it, and by keyboard alone.
#include "engine/Reader.h"
#include "player/Commands.h"
#include "player/Player.h"
#include "util/Errors.h"

namespace {

void PrintTranscript(Player& player, Words&) {
    player.Window().Draw();
    // fputs writes the text as it stands, so braces or percent signs in it are not taken for
    // formatting.
    std::fputs(engine::reader::Transcript().c_str(), stdout);
    for (const std::string& unread : engine::reader::FindUnread(engine::reader::Screens::FILLED))
        Errors::Report(unread);
}

// The line of the transcript that has the keyboard.
std::string Reached() {
    std::istringstream transcript(engine::reader::Transcript());
    // std::ws eats indentation and blank lines before each read, so the line comes back without
    // leading spaces. The first match wins.
    for (std::string line; std::getline(transcript >> std::ws, line);)
        if (line.ends_with(" focused")) return line;
    return "nothing";
}

void PressKeys(Player& player, Words& words) {
    // An empty word ends the list.
    for (std::string key; !(key = words.Next()).empty();) {
        player.Window().PressKey(key);
        // Settle comes between the press and the look, so the dialog and the focus are read after
        // it.
        player.Window().Settle();
        fmt::print("{} => {}{}\n", key, player.HasDialog() ? "[dialog] " : "", Reached());
    }
}

const Enlist<Command> COMMANDS = {
    {"reader", "prints what a screen reader gets, and reports what it misses", PrintTranscript},
    {"key KEY...", "presses these keys, as in Shift+Tab Return, and prints what has the keyboard after each",
     PressKeys},
};

}  // namespace
