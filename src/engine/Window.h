// The window of the game. Plain C++ outside, Qt Quick inside. The game runs just as well without one.
#pragma once
#include "engine/Screen.h"

#include <filesystem>

class QQuickWindow;

namespace engine {

// What the looks ask of the game.
struct Style {
    // The colour of that name, for Theme.qml.
    std::function<Color(std::string_view name)> color;
    // What shows a picture's key: an emoji, the name of a control's icon, or the address of a picture.
    std::function<std::string(const std::string& key)> picture;
};

class Window {
public:
    enum class Where { ON_DISPLAY, OUT_OF_SIGHT };

    // One on the display also makes engine::device and engine::sound the real ones. Every complaint of a look goes to
    // Errors::Report.
    Window(Where where, Style style);
    ~Window();

    void Show(std::shared_ptr<ui::Screen> screen);
    // Makes a look now, out of sight, and keeps it for the first screen of that name that is shown.
    void MakeAhead(ui::Screen& screen);
    // Runs the game's frames in real time, until the window is closed or the system asks the program to end.
    void Run();

    // Draws what is to be seen now, without running a frame of the game.
    void Draw();

    // For tests and tools. Most of it stands in engine/playtest/, which is no part of the game.

    // Runs the game's frames until there is something to read from that file, and none if there is already. False when
    // the window has been closed.
    bool RunUntilInput(int file);
    // Shows a look that has no file. It finds the fields of `screen` as `v`.
    void ShowLook(const std::string& qml, std::shared_ptr<ui::Screen> screen = {});
    void Resize(int width, int height);
    // Lets the game and its looks go on until nothing moves any more.
    void Settle();
    // Lets them go on for that long, frame by frame, and tells how many pictures that took. On a display the game
    // waits.
    int Animate(double seconds);
    void SavePicture(const std::filesystem::path& file);
    // Where the look has put the control of that field, if it is in sight.
    struct Point {
        double x, y;
    };
    std::optional<Point> PlaceOf(const ui::Field& field);
    void Click(Point point);
    void Touch(Point point);
    void Drag(Point from, Point to);
    // The same with a finger, which rests before it lifts, so that nothing glides on.
    void Swipe(Point from, Point to);
    // A mouse's wheel, by so many of its clicks downwards.
    void TurnWheel(Point point, int clicks);
    // "Return", "Tab", "Escape", "Space", "A" ... Held down, it repeats that often.
    void PressKey(const std::string& key, int repeats = 0);
    // Of the item with that objectName.
    void SetProperty(const std::string& objectName, const std::string& property, double value);

private:
    void RunInRealTime();
    QQuickWindow& InQt();

    struct Inside;
    std::unique_ptr<Inside> inside;
};

}  // namespace engine
