// The program that players start.
//   --home DIR        keeps saves and preferences there
//   --first-picture   ends once the first screen is drawn, to check or time the start
#include "app/Game.h"
#include "app/LooksAhead.h"
#include "engine/Files.h"
#include "engine/Loop.h"
#include "online/Services.h"
#include "util/Chance.h"
#include "util/Errors.h"

#include <cstdio>

int main(int argc, char** argv) try {
    bool endsAtFirstPicture = false;
    for (int i = 1; i < argc; i++) {
        const std::string_view option = argv[i];
        if (option == "--home" && i + 1 < argc) engine::SetPrivateFolder(argv[++i]);
        else if (option == "--first-picture") endsAtFirstPicture = true;
        else throw std::runtime_error("Unknown option " + std::string(option) + ". There is --home DIR.");
    }

    engine::Window window(engine::Window::Where::ON_DISPLAY, Game::Style());
    online::Connect();
    Game game(Chance::FreshSeed());
    game.Start();
    window.Show(game.Screen());
    MakeLooksAhead(window);
    endsAtFirstPicture ? window.Draw() : window.Run();
    window.Show(nullptr);
    return endsAtFirstPicture && !Errors::TakeReported().empty();
} catch (const std::exception& error) {
    std::fprintf(stderr, "Brindle Life can't go on: %s\n", error.what());
    return 1;
}
