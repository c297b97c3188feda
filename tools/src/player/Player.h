// Somebody who plays the real game from a script: sees what a player sees, and presses only what a player could.
// What can't be done throws, and says why.
#pragma once
#include "app/Game.h"

#include <random>

class Player {
public:
    enum class Answers { RANDOM, FIRST, ASK };

    explicit Player(uint64_t seed);
    ~Player();

    // Ends the game, if it runs, and starts it again on the same private folder.
    void Restart();
    // The same without a warning, as when the battery gives out: after the seconds that a save may take.
    void Kill();
    // Ends the game.
    void Quit();

    // The dialog in front, or else the scene.
    ui::Screen& Front() const;
    bool HasDialog() const;
    // What is to be seen, a field a line.
    std::string Describe() const;
    // The same without names and tags, to look for a sentence.
    std::string Reads() const;

    // A path is a field's name, or a button's label. Dots lead into screens, and numbers into lists:
    // "friends.2.selectBtn".
    ui::Field* Look(const std::string& path) const;
    // That field as Describe() has it: "12", or "[Recruit] $25,000 · 3 left".
    std::string Shows(const std::string& path) const;
    // Those that nothing would come of, also beneath a dialog.
    std::vector<std::string> FindIdleButtons() const;
    void Press(const std::string& path);
    void Type(const std::string& path, const std::string& text);
    // An option's text or index, or a slider's value.
    void Choose(const std::string& path, const std::string& option);

    // Through the character creator: from the title screen, after a death, or in a free slot beside a running life.
    void NewLife(const std::string& firstName = "Ada", const std::string& lastName = "Obi",
                 const std::string& country = "Ghana", const std::string& gender = "female");
    // Presses "Age" and answers what comes, that often or until death.
    void Age(int years = 1);
    bool SeesDeath() const;

    // Every press lets up to five seconds pass while the game is busy. This is for what takes longer, as a poster does.
    void Wait(double seconds);
    // Lets the game run, and answers dialogs as `answers` says until none is left but that of a death.
    void AnswerAll();
    // Uses one control of the screen in front, as `answers` says, but none in the fields named. False when there is
    // none. A slider counts as a control when it has an onEnter.
    bool UseAnyControl(std::initializer_list<std::string_view> leftAlone = {});
    // Presses it if it is there and not locked.
    bool TryPress(const std::string& path);

    // The player's own whims: a number from `least` to `most`, and true so many times in a hundred.
    int Pick(int least, int most) { return least + int(whim() % uint64_t(most - least + 1)); }
    bool Fancies(int percent) { return Pick(1, 100) <= percent; }

    // The window is opened when it is first needed, and from then on drawn after every step.
    engine::Window& Window(engine::Window::Where where = engine::Window::Where::OUT_OF_SIGHT);
    void Shot(const std::string& file);

    Answers answers = Answers::RANDOM;
    // Called with each dialog before it is answered.
    std::function<void(ui::Screen&)> onDialog = [](ui::Screen&) {};
    // Called whenever the game has come to rest.
    ui::Action onRest;

private:
    template <class F> F& Need(const std::string& path) const;
    void LetRun();

    uint64_t seed;
    std::mt19937_64 whim;  // Not the game's own chance, so that the same answers live the same life.
    std::unique_ptr<engine::Window> window;
    std::unique_ptr<Game> game;
};
