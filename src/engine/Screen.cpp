/*
 * Holds what the screens show as a tree of fields, to which observers attach to hear of changes.
 * The game assigns values directly, which runs none of the player's actions. What the player does
 * comes through Click and the Enter methods, which first ask CanBeUsed and then run the actions.
 * Screens, slots and lists form the branches, and ChildrenOf walks them all alike. Rows of a list
 * are filled only when GetRow asks for them, and replaced screens and rows live on until the next
 * frame.
 */
#include "engine/Screen.h"

#include "engine/Loop.h"
#include "util/Errors.h"

#include <algorithm>
#include <cmath>
#include <unordered_map>

namespace ui {

// Runs a copy, since an action may replace itself.
static void RunAsPlayer(Action action) {
    engine::NoteActivity();
    Errors::Guard(action);
}

// An empty action does nothing, where a plain std::function would throw.
void Action::operator()() const {
    if (*this) function::operator()();
}

// Field and observer point at each other without owning, so both ends change together. Null only
// detaches.
void Observer::Observe(Field* newField) {
    if (field) std::erase(field->observers, this);
    field = newField;
    if (field) field->observers.push_back(this);
}

Field::Field(Kind kind) : kind(kind) {}

Field::~Field() {
    // Otherwise an observer that outlives its field would later take itself off a destroyed list.
    for (Observer* observer : observers) observer->field = nullptr;
}

void Field::SetActive(bool on) { Change(isActive, on); }

void Field::SetInteractable(bool on, std::string newNeed) {
    // The need goes first, so that it is in place when the field becomes locked.
    Change(need, std::move(newNeed));
    Change(isInteractable, on);
}

void Field::SetColor(std::optional<Color> newColor) { Change(color, newColor); }

void Field::Changed() {
    // Going backwards, an observer that drops itself shifts only those already told. One added
    // meanwhile is not told of this change.
    engine::NoteActivity();
    // By index, since a look that answers the change may add or drop observers.
    for (size_t i = observers.size(); i-- > 0;)
        if (i < observers.size()) observers[i]->OnChanged();
}

Text::Text(Kind kind, std::string text) : Field(kind), text(std::move(text)) {}

void Text::operator=(std::string newText) { Change(text, std::move(newText)); }

Button::Button(std::string label) : Text(Kind::BUTTON, std::move(label)) {}

Button::~Button() = default;

// Whether it can be used is asked once, before both actions.
void Button::Click() {
    if (!CanBeUsed()) return;
    if (onAnyClick) RunAsPlayer([this] { onAnyClick(*this); });
    RunAsPlayer(onClick);
}

void Enterable::Entered() {
    if (GetKind() == Kind::TOGGLE || GetKind() == Kind::CHOICE) RunAsPlayer(onAnySwitch);
    RunAsPlayer(onEnter);
}

void Toggle::Enter(bool on) {
    if (!CanBeUsed() || on == isOn) return;
    *this = on;
    Entered();
}

void Slider::operator=(double newValue) {
    // Not a number becomes the lower end, which also wins if the ends are crossed.
    Change(value, std::isnan(newValue) ? ends.from : std::max(ends.from, std::min(newValue, ends.to)));
}

void Slider::Offer(Ends newEnds) {
    // The value is assigned again to fit the new ends: 80 becomes 50 when they are 0 to 50.
    Change(ends, newEnds);
    *this = value;
}

void Slider::Enter(double newValue) {
    if (!CanBeUsed()) return;
    const double before = value;
    // Steps count from the lower end: from 5 in steps of 10, 22 becomes 25. The upper end is
    // exempt, so 25 can be reached on a slider from 0 to 25 in steps of 10.
    const bool snaps = ends.step > 0 && newValue < ends.to;
    *this = snaps ? ends.from + std::round((newValue - ends.from) / ends.step) * ends.step : newValue;
    // Compared after snapping, so a movement within one step runs no action.
    if (value != before) Entered();
}

Choice::Choice(std::vector<Option> options) : Enterable(Kind::CHOICE), options(std::move(options)) {}

std::string Choice::GetText() const { return index >= 0 && index < std::ssize(options) ? options[index].text : ""; }

void Choice::Offer(std::vector<Option> newOptions) {
    // An index beyond the new options falls back to the first. With no options at all it is 0 and
    // GetText is empty.
    if (index >= std::ssize(newOptions)) *this = 0;
    Change(options, std::move(newOptions));
}

void Choice::Enter(int newIndex) {
    if (!CanBeUsed() || newIndex == index || newIndex < 0 || newIndex >= std::ssize(options)) return;
    *this = newIndex;
    Entered();
}

// Unlike the other controls, this runs its actions even when the text is the same.
void Input::Enter(std::string newText) {
    if (!CanBeUsed()) return;
    *this = std::move(newText);
    Entered();
}

Screen::Screen() : Field(Kind::SCREEN) {}

Screen::~Screen() = default;

// Depth first, the field itself before its children, and the first match wins. Searching a list
// fills its rows.
static Field* FindIn(Field& field, std::string_view name) {
    if (field.GetName() == name) return &field;
    if (field.GetKind() == Kind::SCREEN && static_cast<Screen&>(field).Name() == name) return &field;
    for (Field* child : ChildrenOf(field))
        if (Field* found = FindIn(*child, name)) return found;
    return nullptr;
}

Field* Screen::Find(std::string_view name) { return FindIn(*this, name); }

// Names stand in the order of the fields, and there must be one for each. From "title, age" the
// first round takes "title" and leaves ", age", whose comma and blank the second skips.
bool Screen::AddFields(std::string_view names, std::initializer_list<Field*> named) {
    fields.insert(fields.end(), named);
    for (Field* field : named) {
        names.remove_prefix(names.find_first_not_of(", "));
        field->fieldName = names.substr(0, names.find(','));
        names.remove_prefix(field->fieldName.size());
    }
    return true;
}

void Slot::operator=(std::shared_ptr<Screen> newScreen) {
    // The click that replaces the screen may come from a button on it.
    engine::KeepUntilNextFrame(screen);
    Change(screen, std::move(newScreen));
}

List::List() : Field(Kind::LIST) {}

List::~List() = default;

// Rows are handed on to new entries with the same record and filled again, so that what shows a
// row can stay.
void List::operator=(std::vector<Entry> newEntries) {
    std::unordered_map<const void*, std::shared_ptr<Screen>> rows;
    for (const Entry& entry : entries)
        if (entry.row && entry.fill) rows.emplace(entry.record.get(), entry.row);
    for (Entry& entry : newEntries) {
        entry.isFilled = false;
        if (entry.row || rows.empty()) continue;
        // Extracting gives each old row away once, so two entries with one record never share it.
        if (auto found = rows.extract(entry.record.get())) entry.row = std::move(found.mapped());
    }
    if (!entries.empty()) engine::KeepUntilNextFrame(std::make_shared<std::vector<Entry>>(std::move(entries)));
    entries = std::move(newEntries);
    Changed();
}

void List::Add(Entry entry) {
    entries.push_back(std::move(entry));
    Changed();
}

void List::Remove(const void* record) {
    const auto found = std::ranges::find_if(
        entries, [=](const Entry& entry) { return entry.record.get() == record || entry.row.get() == record; });
    if (found == entries.end()) return;
    // Moved out before erasing, since the row's own action may be what removes it.
    engine::KeepUntilNextFrame(std::make_shared<Entry>(std::move(*found)));
    entries.erase(found);
    Changed();
}

// Only marks the rows; each is filled when next asked for.
void List::Refresh() {
    for (Entry& entry : entries) entry.isFilled = false;
    Changed();
}

void List::Refresh(int index) {
    entries.at(index).isFilled = false;
    // A row not made yet is left to the first GetRow.
    if (entries[index].row) GetRow(index);
}

void List::ScrollTo(int index) {
    // The count makes a second request for the same index differ from the first.
    scroll = {index, scroll.count + 1};
    Changed();
}

const std::shared_ptr<Screen>& List::GetRow(int index) {
    Entry& entry = entries.at(index);
    // Marked before filling, so that a fill which asks for its own row does not start over. It
    // must not add or remove entries, since `entry` points into the list.
    if (entry.fill && !std::exchange(entry.isFilled, true)) entry.fill(entry.row);
    return entry.row;
}

std::vector<Field*> ChildrenOf(Field& field) {
    if (field.GetKind() == Kind::SCREEN) return static_cast<Screen&>(field).Fields();
    std::vector<Field*> children;
    if (field.GetKind() == Kind::SLOT) {
        if (const auto& screen = static_cast<Slot&>(field).Get()) children.push_back(screen.get());
    } else if (field.GetKind() == Kind::LIST) {
        auto& list = static_cast<List&>(field);
        for (int i = 0; i < list.Count(); i++)
            if (const auto& row = list.GetRow(i)) children.push_back(row.get());
    }
    return children;
}

}  // namespace ui
