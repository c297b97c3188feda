// The game as a blind player gets it.
#include "engine/Reader.h"
#include "player/Commands.h"
#include "player/Player.h"
#include "util/Errors.h"

#include <cstdio>

const Enlist<Command> COMMANDS = {
    {"reader", "prints what a screen reader gets, and reports what it misses", [](Player& player, Words&) {
         player.Window().Draw();
         std::fputs(engine::reader::Transcript().c_str(), stdout);
         for (const std::string& unread : engine::reader::FindUnread(engine::reader::Screens::FILLED))
             Errors::Report(unread);
     }}};
