/*
 * Plays a running Game by reading its tree of fields and using the controls in it. Look finds a
 * field by its path, Need turns a missing or locked one into an exception, and the presses end in
 * LetRun, which settles the engine, draws the window if there is one and calls onRest. AnswerAll
 * gets through dialogs by repeating UseAnyControl, which gathers the controls in front and picks
 * one by weight. The screens are reached through AppScreen::instance, so Restart has to come
 * before any looking or pressing.
 */
#include "player/Player.h"

#include "careers/sports/live/MatchPace.h"
#include "engine/Device.h"
#include "engine/Loop.h"
#include "meta/tutorial/playtest/Newcomer.h"
#include "ui/AppScreen.h"

#include <fmt/format.h>

#include <charconv>

namespace {

// After the first 200 answers in a row the first control gives way to random ones, and after 2000
// the dialog counts as a trap.
constexpr int MOST_ANSWERS_IN_A_ROW = 2000, MOST_FIRST_ANSWERS_IN_A_ROW = 200;
constexpr int MOST_OPTIONS_SHOWN = 8;
// However long a list is, it draws no more of the presses than so many buttons beside it.
constexpr double MOST_WEIGHT_OF_A_LIST = 5;
constexpr double LONGEST_MOTION = 0.35, LONGEST_POSTER = 5.5, LONGEST_WAIT_OF_A_SAVE = 11;

using ui::Kind;

// Direct children only. As the searches below go through here, a hidden field hides all that is in
// it.
std::vector<ui::Field*> Seen(ui::Field& field) {
    auto children = ui::ChildrenOf(field);
    std::erase_if(children, [](ui::Field* child) { return !child->IsActive(); });
    return children;
}

// Depth first. `visit` says whether to look inside.
void Walk(ui::Field& field, const std::function<bool(ui::Field&)>& visit) {
    // The field it starts from isn't visited. A false from `visit` closes that one branch while
    // its siblings are still visited, so a search has to go on saying false once it is done.
    for (ui::Field* child : Seen(field))
        if (visit(*child)) Walk(*child, visit);
}

// The field itself, or the first of that kind inside it.
template <class F> F* FirstIn(ui::Field& field) {
    F* found = dynamic_cast<F*>(&field);
    // Testing `found` first keeps a later field from overwriting the first one.
    Walk(field, [&](ui::Field& inside) { return !found && !(found = dynamic_cast<F*>(&inside)); });
    return found;
}

template <class Number = int> std::optional<Number> AsNumber(std::string_view text) {
    Number number = 0;
    const auto read = std::from_chars(text.data(), text.data() + text.size(), number);
    // The whole text must be the number: "2" is 2, but "2nd" and an empty text are nothing.
    return read.ec == std::errc() && read.ptr == text.data() + text.size() ? std::optional(number) : std::nullopt;
}

// The cast is unchecked, so it is for texts, pictures and buttons only.
std::string TextOf(ui::Field& field) { return ui::PlainText(static_cast<ui::Text&>(field).Get()); }

ui::Field* Step(ui::Field& from, const std::string& name) {
    if (name.empty()) return nullptr;  // Rows, and buttons without a label, would answer to it.
    // In a list a number is only ever an index. One out of range finds nothing, and isn't tried as
    // a name or label.
    if (const auto index = AsNumber(name); index && from.GetKind() == Kind::LIST) {
        auto& list = static_cast<ui::List&>(from);
        return *index >= 0 && *index < list.Count() ? list.GetRow(*index).get() : nullptr;
    }
    // A direct child of that name wins over a deeper field that comes earlier. Labels are only
    // compared in the walk below, where the first match in depth counts.
    for (ui::Field* child : Seen(from))
        if (child->GetName() == name) return child;
    ui::Field* found = nullptr;
    Walk(from, [&](ui::Field& field) {
        if (!found && (field.GetName() == name || (field.GetKind() == Kind::BUTTON && TextOf(field) == name)))
            found = &field;
        return !found;
    });
    return found;
}

std::string ValueOf(ui::Field& field) {
    switch (field.GetKind()) {
        case Kind::TEXT:
            return TextOf(field);
        case Kind::PICTURE:
            return TextOf(field).empty() ? "" : "(" + TextOf(field).substr(0, 30) + ")";
        case Kind::BUTTON:
            if (const std::string& extra = static_cast<ui::Button&>(field).GetExtraText(); !extra.empty())
                return "[" + TextOf(field) + "] " + ui::PlainText(extra);
            return "[" + TextOf(field) + "]";
        case Kind::TOGGLE:
            return static_cast<ui::Toggle&>(field).Get() ? "[on]" : "[off]";
        case Kind::SLIDER:
            return fmt::format("{:g}", static_cast<ui::Slider&>(field).Get());
        case Kind::INPUT:
            return "[" + static_cast<ui::Input&>(field).Get() + "_]";
        case Kind::CHOICE: {
            const auto& choice = static_cast<ui::Choice&>(field);
            std::string options;
            // The count in front is that of all offers, even when only the first eight are written
            // out.
            for (int i = 0; i < std::min<int>(choice.GetOffers().size(), MOST_OPTIONS_SHOWN); i++)
                options += (i ? " | " : "") + ui::PlainText(choice.GetOffers()[i].text);
            return fmt::format("[{}] of {}: {}", ui::PlainText(choice.GetText()), choice.GetOffers().size(), options);
        }
        case Kind::SCREEN:
            return static_cast<ui::Screen&>(field).Name();
        // They have nothing to say themselves, so Outline drops them when they are empty.
        case Kind::LIST:
        case Kind::SLOT:
            return "";
    }
}

// With what would open it, on one line.
std::string LineOf(ui::Field& field) {
    std::string line = ValueOf(field);
    std::ranges::replace(line, '\n', ' ');
    return line + (field.IsInteractable() ? "" : " locked " + ui::PlainText(field.GetNeed()));
}

std::string Outline(ui::Field& field, const std::string& indent) {
    std::string lines;
    int index = 0;
    for (ui::Field* child : ui::ChildrenOf(field)) {
        // Hidden rows are counted before they are skipped, so the numbers stay good as paths: with
        // row 1 hidden, the others are still 0 and 2.
        const std::string name =
            field.GetKind() == Kind::LIST ? std::to_string(index++) : std::string(child->GetName());
        if (!child->IsActive()) continue;
        // What fills a slot is shown in its place, but under the slot's name, which was taken
        // above.
        if (child->GetKind() == Kind::SLOT && !Seen(*child).empty()) child = Seen(*child).front();
        const std::string inside = Outline(*child, indent + "  ");
        // A screen's name alone is not worth a line, so an empty one is left out too.
        if (inside.empty() && (ValueOf(*child).empty() || child->GetKind() == Kind::SCREEN)) continue;
        lines += fmt::format("{}{}: {}\n{}", indent, name, LineOf(*child), inside);
    }
    return lines;
}

// One candidate for a press. The field is only borrowed, and may be gone after the next press, so
// controls are gathered anew each time.
struct Control {
    ui::Field* field;
    double weight = 1;
};

double WeightOf(const std::vector<Control>& controls) {
    double sum = 0;
    for (const Control& control : controls) sum += control.weight;
    return sum;
}

// A slider that nothing listens to is a meter.
bool CanBeEntered(ui::Field& field) {
    const auto* enterable = dynamic_cast<ui::Enterable*>(&field);
    return enterable && (field.GetKind() != Kind::SLIDER || enterable->onEnter);
}

std::vector<Control> ControlsIn(ui::Field& parent, std::initializer_list<std::string_view> leftAlone,
                                bool onlyButtons) {
    std::vector<Control> controls;
    for (ui::Field* field : Seen(parent)) {
        // Skipping a field skips all that is inside it, so a locked panel or one to be left alone
        // yields no controls.
        if (!field->IsInteractable() || std::ranges::count(leftAlone, field->GetName())) continue;
        // To post an outcome is no answer to it: only who means to presses that.
        if (field->GetName() == "socialMediaPostBtn") continue;
        if (field->GetKind() == Kind::BUTTON || (!onlyButtons && CanBeEntered(*field))) controls.push_back({field});
        std::ranges::copy(ControlsIn(*field, leftAlone, onlyButtons), std::back_inserter(controls));
    }
    // Twenty buttons in a list weigh 0.25 each, 5 together, so a lone button beside the list gets
    // one press in six rather than one in 21. Inner lists are scaled first and keep their
    // proportions here.
    if (const double weight = WeightOf(controls); parent.GetKind() == Kind::LIST && weight > MOST_WEIGHT_OF_A_LIST)
        for (Control& control : controls) control.weight *= MOST_WEIGHT_OF_A_LIST / weight;
    return controls;
}

// The one that lies so far along all their weights.
ui::Field* ControlAt(const std::vector<Control>& controls, double fraction) {
    // With weights 1, 1 and 0.5, a fraction of 0.5 starts at 1.25. The first control leaves 0.25,
    // the second takes it below zero and is chosen. The last one stands in if rounding leaves a
    // rest, so the controls must not be empty.
    double rest = fraction * WeightOf(controls);
    for (const Control& control : controls)
        if ((rest -= control.weight) < 0) return control.field;
    return controls.back().field;
}

std::vector<ui::Field*> InFront(ui::Screen& front) {
    std::vector<ui::Field*> screens = {&front};
    // The overlays come after the front screen, so Look prefers a field in front to one of the
    // same name in an overlay.
    std::ranges::copy(Seen(AppScreen::instance->overlays), std::back_inserter(screens));
    return screens;
}

}  // namespace

// Both chances start from one number. The game's seed goes up by one with each Restart, while the
// whims run on without starting over.
Player::Player(uint64_t seed) : seed(seed), whim(seed) {}

Player::~Player() { Quit(); }

void Player::Restart() {
    // The old game has to be gone before the new one is made. The assignment below would build the
    // new one first, and the two would overlap.
    Quit();
    game = std::make_unique<Game>(seed++);
    Newcomer::SwitchTutorial();
    MatchPace::speed = MatchSpeed::MAX;  // So that a round is over when the game has come to rest.
    game->Start();
    if (window) window->Show(game->Screen());
    LetRun();
}

void Player::Kill() {
    // Time for a save to finish comes first. Then the pause handler is emptied, so that a pause
    // raised while Restart ends the game does nothing.
    engine::RunFor(LONGEST_WAIT_OF_A_SAVE);
    engine::device->onPause = [] {};
    Restart();
}

void Player::Quit() {
    // The window lets go of the screen before the game that it came from is destroyed. The
    // destructor relies on this too.
    if (window) window->Show(nullptr);
    game.reset();
}

bool Player::HasDialog() const { return AppScreen::instance->dialogs.Count() > 0 || AppScreen::instance->guide.Get(); }

ui::Screen& Player::Front() const {
    AppScreen& app = *AppScreen::instance;
    // The guide lies over the dialogs, and the last dialog over the earlier ones. Past the guide,
    // HasDialog can only mean that the list has a row, so the index below is never negative.
    if (app.guide.Get()) return *app.guide.Get();
    if (HasDialog()) return *app.dialogs.GetRow(app.dialogs.Count() - 1);
    return app.scene.Get() ? *app.scene.Get() : app;
}

std::string Player::Describe() const {
    std::string text;
    for (ui::Field* screen : InFront(Front())) text += ValueOf(*screen) + "\n" + Outline(*screen, "  ");
    return text;
}

std::string Player::Reads() const {
    std::string text;
    for (ui::Field* screen : InFront(Front()))
        Walk(*screen, [&](ui::Field& field) {
            // A button gives its label, but not the extra text that Describe adds.
            if (field.GetKind() == Kind::TEXT || field.GetKind() == Kind::BUTTON) text += TextOf(field) + "\n";
            return true;
        });
    return text;
}

ui::Field* Player::Look(const std::string& path) const {
    for (ui::Field* field : InFront(Front())) {
        // The whole path is tried as one name first, so that a label with a dot in it can be
        // found.
        if (ui::Field* whole = Step(*field, path)) return whole;
        // "friends.2.selectBtn" is cut at 7 and 9 into three steps, each looking inside the last
        // one's field. A step that finds nothing ends the walk, and the next screen is tried from
        // the start of the path.
        for (size_t from = 0; field && from <= path.size();) {
            const size_t dot = std::min(path.find('.', from), path.size());
            field = Step(*field, path.substr(from, dot - from));
            from = dot + 1;
        }
        if (field) return field;
    }
    return nullptr;
}

std::string Player::Shows(const std::string& path) const {
    ui::Field* field = Look(path);
    return field ? LineOf(*field) : "nothing";
}

// A path to a screen stands for the first control of that kind in it.
template <class F> F& Player::Need(const std::string& path) const {
    if (path.empty()) throw std::runtime_error("Name a field, or a button's label");
    ui::Field* field = Look(path);
    if (!field) throw std::runtime_error(fmt::format("There is no {} on this screen:\n{}", path, Describe()));
    // It is the first of its kind even when locked: then this throws, and doesn't look for an open
    // one further on.
    F* control = FirstIn<F>(*field);
    if (!control) throw std::runtime_error(path + " can't be used in that way");
    if (!control->IsInteractable()) throw std::runtime_error(path + " is locked. " + control->GetNeed());
    return *control;
}

std::vector<std::string> Player::FindIdleButtons() const {
    std::vector<std::string> idle;
    // It starts at the whole app, so the scene beneath a dialog is searched as well. Locked fields
    // are not entered.
    Walk(*AppScreen::instance, [&](ui::Field& field) {
        if (field.GetKind() == Kind::BUTTON && field.IsInteractable() && !static_cast<ui::Button&>(field).onClick)
            idle.push_back(fmt::format("{} [{}]", field.GetName(), TextOf(field)));
        return field.IsInteractable();
    });
    return idle;
}

void Player::Press(const std::string& path) {
    // A toggle has to be named itself, while for a button the path may lead to what surrounds it.
    // Need looks again in both cases, to refuse a locked one.
    if (auto* toggle = dynamic_cast<ui::Toggle*>(Look(path))) Need<ui::Toggle>(path).Enter(!toggle->Get());
    else Need<ui::Button>(path).Click();
    LetRun();
}

void Player::Type(const std::string& path, const std::string& text) {
    Need<ui::Input>(path).Enter(text);
    LetRun();
}

void Player::Choose(const std::string& path, const std::string& option) {
    auto& control = Need<ui::Enterable>(path);
    if (auto* choice = dynamic_cast<ui::Choice*>(&control)) {
        const auto& offers = choice->GetOffers();
        const auto found = std::ranges::find(offers, option, [](auto& offer) { return ui::PlainText(offer.text); });
        // The text goes before the index: among "10", "20" and "30", the option "10" is the first,
        // while "1" matches no text and so means "20". Anything else becomes -1 and throws below.
        const int index = found != offers.end() ? int(found - offers.begin()) : AsNumber(option).value_or(-1);
        if (index < 0 || index >= std::ssize(offers)) throw std::runtime_error(path + " doesn't offer " + option);
        choice->Enter(index);
    } else {
        // The first control may also be a text input. Asking for a slider makes that throw, unless
        // the path leads to a slider as well.
        auto& slider = Need<ui::Slider>(path);
        const auto value = AsNumber<double>(option);
        if (!value) throw std::runtime_error(path + " is a slider, and takes a number");
        slider.Enter(*value);
    }
    LetRun();
}

void Player::Wait(double seconds) {
    engine::RunFor(seconds);
    LetRun();
}

void Player::AnswerAll() {
    LetRun();
    for (int count = 0; answers != Answers::ASK && HasDialog() && !SeesDeath(); count++) {
        // It is called before every answer, so more than once for a dialog that stays. The mode is
        // read after it, so a handler may still change `answers` for this one.
        onDialog(Front());
        // A first control may lead nowhere, as one that folds a row does.
        const Answers wished = answers;
        if (count >= MOST_FIRST_ANSWERS_IN_A_ROW) answers = Answers::RANDOM;
        // Nobody is born to a special career by a whim: that life would no longer be of its style.
        const bool hasAnswered = count < MOST_ANSWERS_IN_A_ROW && UseAnyControl({"startAsChoice"});
        // Random answers are lent for a single press, and the mode is put back before anything is
        // thrown here.
        answers = wished;
        if (!hasAnswered) throw std::runtime_error("The player is stuck in this dialog:\n" + Describe());
    }
}

bool Player::TryPress(const std::string& path) {
    ui::Field* field = Look(path);
    if (!field || !field->IsInteractable()) return false;
    // Checks beforehand what Press would throw for: it takes a toggle itself, or else the first
    // button inside, which must not be locked.
    if (const ui::Field* button = FirstIn<ui::Button>(*field);
        !dynamic_cast<ui::Toggle*>(field) && !(button && button->IsInteractable()))
        return false;
    Press(path);
    return true;
}

bool Player::UseAnyControl(std::initializer_list<std::string_view> leftAlone) {
    // Toggles, inputs, sliders and choices are only used in RANDOM. The other modes see buttons
    // alone.
    auto controls = ControlsIn(Front(), leftAlone, answers != Answers::RANDOM);
    if (controls.empty()) {
        // It may end by itself, as a poster does.
        const ui::Field* const before = &Front();
        // The old screen may be destroyed meanwhile, so only its address is compared afterwards.
        // Another one in front counts as an answer.
        Wait(LONGEST_POSTER);
        return &Front() != before;
    }

    // The first answer is not the cross, unless there is no other.
    std::ranges::stable_partition(controls, [](const Control& each) { return each.field->GetName() != "closeBtn"; });
    // The upper 53 bits, as many as a double holds exactly, give a number from 0 up to but not
    // including 1.
    const auto fraction = [this] { return double(whim() >> 11) * 0x1p-53; };
    ui::Field* control = answers == Answers::FIRST ? controls.front().field : ControlAt(controls, fraction());
    // A slider from 0 to 100 is entered with -10 to 110: a fraction of 0.05 gives -4, and 0.95
    // gives 104. A choice without offers is left as it is, but still counts as used.
    if (auto* button = dynamic_cast<ui::Button*>(control)) button->Click();
    else if (auto* toggle = dynamic_cast<ui::Toggle*>(control)) toggle->Enter(!toggle->Get());
    else if (auto* input = dynamic_cast<ui::Input*>(control)) input->Enter(whim() % 2 ? "Robin" : "Sam");
    else if (auto* slider = dynamic_cast<ui::Slider*>(control))
        // A little beyond both ends, so that the ends themselves come up often.
        slider->Enter(std::lerp(slider->GetOffers().from, slider->GetOffers().to, fraction() * 1.2 - 0.1));
    else if (auto* choice = dynamic_cast<ui::Choice*>(control); !choice->GetOffers().empty())
        choice->Enter(int(whim() % choice->GetOffers().size()));
    LetRun();
    return true;
}

engine::Window& Player::Window(engine::Window::Where where) {
    // `where` only matters in the call that opens the window. A game that already runs is shown at
    // once, and later ones by Restart.
    if (!window) {
        window = std::make_unique<engine::Window>(where, Game::Style());
        if (game) window->Show(game->Screen());
    }
    return *window;
}

void Player::Shot(const std::string& file) {
    if (file.empty()) throw std::runtime_error("A picture needs the name of a file");
    Window().Draw();
    // Motions get their time to run out, so that the picture doesn't catch them halfway.
    Window().Animate(LONGEST_MOTION);
    Window().SavePicture(file);
}

void Player::LetRun() {
    // The order lets onRest find a settled game and a window that is up to date. A handler that
    // presses something would end up here again, and be called from within itself.
    engine::Settle();
    if (window) window->Draw();
    onRest();
}
