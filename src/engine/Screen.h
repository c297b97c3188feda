// What a screen offers, without saying how it looks. Plain C++: a test fills, reads and presses it directly.
// The game sets fields with =. The player's changes come through Enter and Click, and only those run listeners, so
// fields that set each other can't go round in circles.
#pragma once
#include "util/Color.h"
#include "util/TypedText.h"

#include <functional>
#include <memory>
#include <optional>
#include <string>
#include <vector>

namespace ui {

// What a press leads to. It may start a coroutine but not be one: its captures would be gone after the first wait.
struct Action : std::function<void()> {
    Action() = default;
    Action(std::nullptr_t) {}
    template <class F>
        requires std::is_void_v<std::invoke_result_t<F&>>
    Action(F f) : function(std::move(f)) {}
    // An empty action does nothing.
    void operator()() const;
};

class Field;

// Whoever draws a field. Either of the two may go first.
class Observer {
public:
    Observer() = default;
    Observer(const Observer&) = delete;
    virtual ~Observer() { Observe(nullptr); }
    virtual void OnChanged() = 0;

protected:
    void Observe(Field* newField);
    Field* field = nullptr;
    friend class Field;
};

enum class Kind { TEXT, PICTURE, BUTTON, TOGGLE, SLIDER, CHOICE, INPUT, LIST, SLOT, SCREEN };

// One thing on a screen.
class Field {
public:
    Field(const Field&) = delete;
    Field& operator=(const Field&) = delete;
    virtual ~Field();

    // Whether it is there at all.
    void SetActive(bool on);
    bool IsActive() const { return isActive; }
    // A locked field is seen but not used. `need` says what would open it: "Age 18".
    void SetInteractable(bool on, std::string need = {});
    bool IsInteractable() const { return isInteractable; }
    const std::string& GetNeed() const { return need; }
    // Only for a colour that a rule decides. Without one, the look decides.
    void SetColor(std::optional<Color> newColor);
    const std::optional<Color>& GetColor() const { return color; }

    Kind GetKind() const { return kind; }
    // Its name in the screen that holds it.
    std::string_view GetName() const { return fieldName; }

protected:
    explicit Field(Kind kind);
    void Changed();
    template <class T> void Change(T& state, T newState) {
        if (state == newState) return;
        state = std::move(newState);
        Changed();
    }
    bool CanBeUsed() const { return isActive && isInteractable; }

private:
    Kind kind;
    bool isActive = true, isInteractable = true;
    std::string need;
    std::optional<Color> color;
    std::string_view fieldName;
    std::vector<Observer*> observers;
    friend class Observer;
    friend class Screen;
};

// May hold the tags <b> <i> <u> <s> <size=N> <color=#RRGGBBAA> <nobr>, and <figure> for a label with its
// value: "<figure><i>Happiness:</i> +4</figure>".
class Text : public Field {
public:
    Text(std::string text = {}) : Text(Kind::TEXT, std::move(text)) {}
    void operator=(std::string newText);
    const std::string& Get() const { return text; }

protected:
    Text(Kind kind, std::string text);

private:
    std::string text;
};

// Its text is the key of an icon, or the address of a picture.
struct Picture : Text {
    Picture(std::string key = {}) : Text(Kind::PICTURE, std::move(key)) {}
    void operator=(std::string key) { Text::operator=(std::move(key)); }
};

// Its text is its label.
struct Button : Text {
    Button(std::string label = {});
    ~Button() override;
    void operator=(std::string label) { Text::operator=(std::move(label)); }
    // Does nothing while it is hidden or locked. What the action throws ends in Errors::Lost.
    void Click();
    // A second line under the label: a price, a chance. Empty for none.
    void SetExtraText(std::string line) { Change(extraText, std::move(line)); }
    const std::string& GetExtraText() const { return extraText; }

    Action onClick;
    // Runs before the action of every button: its sound, its analytics.
    inline static std::function<void(const Button&)> onAnyClick;

private:
    std::string extraText;
};

// A field whose value the player can change.
struct Enterable : Field {
    Action onEnter;
    // Runs before that of every toggle and choice: its sound.
    inline static Action onAnySwitch;

protected:
    using Field::Field;
    void Entered();
};

class Toggle : public Enterable {
public:
    Toggle(bool isOn = false) : Enterable(Kind::TOGGLE), isOn(isOn) {}
    void operator=(bool on) { Change(isOn, on); }
    bool Get() const { return isOn; }
    void Enter(bool on);

private:
    bool isOn;
};

// A number between two ends, to slide or only to show: 0 to 100 unless it offers others.
class Slider : public Enterable {
public:
    struct Ends {
        double from = 0, to = 100, step = 1;  // Step 0: any value.
        bool operator==(const Ends&) const = default;
    };
    Slider() : Enterable(Kind::SLIDER) {}
    void operator=(double newValue);
    double Get() const { return value; }
    void Offer(Ends newEnds);
    const Ends& GetOffers() const { return ends; }
    void Enter(double newValue);

private:
    double value = 0;
    Ends ends;
};

struct Option {
    std::string text, picture;
    bool operator==(const Option&) const = default;
};

// One of several: a drop-down, tabs or tiles, as the look likes. Its value is an index, -1 for none.
class Choice : public Enterable {
public:
    Choice(std::vector<Option> options = {});
    void operator=(int newIndex) { Change(index, newIndex); }
    int Get() const { return index; }
    std::string GetText() const;
    void Offer(std::vector<Option> newOptions);
    const std::vector<Option>& GetOffers() const { return options; }
    void Enter(int newIndex);

private:
    int index = 0;
    std::vector<Option> options;
};

// A line to type in. The game only ever gets it cleaned.
class Input : public Enterable {
public:
    Input(int mostLetters = MOST_LETTERS_IN_NAME) : Enterable(Kind::INPUT), mostLetters(mostLetters) {}
    void operator=(std::string newText) { Change(typed, std::move(newText)); }
    std::string Get() const { return CleanTypedText(typed, mostLetters); }
    const std::string& GetAsTyped() const { return typed; }
    void SetMostLetters(int most) { Change(mostLetters, most); }
    int GetMostLetters() const { return mostLetters; }
    void Enter(std::string newText);

private:
    std::string typed;
    int mostLetters;
};

// Fields that belong together. A screen can be a field of another.
class Screen : public Field {
public:
    Screen();
    ~Screen() override;
    // The name of its look.
    virtual const char* Name() const = 0;
    const std::vector<Field*>& Fields() const { return fields; }
    // Its look is missing or broken, which has been reported. This is told while drawing: change no screen in it.
    virtual void OnLookFailed() {}

    // The first field of that name, hidden or not: depth first, the screen itself first, through slots and rows.
    Field* Find(std::string_view name);
    template <class F> F* Find(std::string_view name) { return dynamic_cast<F*>(Find(name)); }

protected:
    template <class... F> bool NameFields(const char* names, F&... named) { return AddFields(names, {&named...}); }

private:
    bool AddFields(std::string_view names, std::initializer_list<Field*> named);
    std::vector<Field*> fields;
};

// Names the fields of a base for screens, which has no look of its own. It stands below them.
#define SCREEN_FIELDS(...) const bool areNamed = NameFields(#__VA_ARGS__ __VA_OPT__(, ) __VA_ARGS__);

// Names a screen's look (the QML file of that name) and its fields. Those of a base class are there already.
#define SCREEN(Type, ...)                                                                         \
    const char* Name() const override {                                                           \
        static_assert(std::is_same_v<decltype(this), const Type*>, "SCREEN names another class"); \
        return #Type;                                                                             \
    }                                                                                             \
    SCREEN_FIELDS(__VA_ARGS__)

// The place for one screen that comes and goes: the scene, the open tab.
class Slot : public Field {
public:
    Slot() : Field(Kind::SLOT) {}
    void operator=(std::shared_ptr<Screen> newScreen);
    const std::shared_ptr<Screen>& Get() const { return screen; }

private:
    std::shared_ptr<Screen> screen;
};

// Shows records, each as the kind of row that it was given. A row is made when it first comes into sight and kept while
// its record is in the list, so that what was opened, chosen or typed in it stays.
class List : public Field {
public:
    struct Entry {
        // A screen that is its own row.
        template <std::derived_from<Screen> S> Entry(std::shared_ptr<S> screen) : record(screen), row(screen) {}
        Entry(std::shared_ptr<void> record, std::function<void(std::shared_ptr<Screen>& row)> fill)
            : record(std::move(record)), fill(std::move(fill)) {}

        std::shared_ptr<void> record;
        std::function<void(std::shared_ptr<Screen>& row)> fill;
        std::shared_ptr<Screen> row;
        bool isFilled = false;
    };

    // A record as a Row, which shows it with UpdateObj(record). After that `wire(row, record)` may give it actions.
    template <class Row, class Record, class Wire> static Entry Of(std::shared_ptr<Record> record, Wire wire) {
        return {std::const_pointer_cast<std::remove_const_t<Record>>(record),
                [record, wire](std::shared_ptr<Screen>& row) {
                    if (!dynamic_cast<Row*>(row.get())) row = std::make_shared<Row>();
                    static_cast<Row&>(*row).UpdateObj(*record);
                    wire(static_cast<Row&>(*row), record);
                }};
    }
    template <class Row, class Record> static Entry Of(std::shared_ptr<Record> record) {
        return Of<Row>(std::move(record), [](Row&, const auto&) {});
    }

    List();
    ~List() override;
    // A list is set whole. The view finds what changed, and stays where it is.
    void operator=(std::vector<Entry> newEntries);
    // `people.Show<PersonListObj>(friends)`: shared records, or plain ones, which are copied.
    template <class Row, class Records, class... Wire> void Show(const Records& records, Wire... wire) {
        std::vector<Entry> newEntries;
        for (const auto& record : records) {
            if constexpr (requires { record.use_count(); }) newEntries.push_back(Of<Row>(record, wire...));
            else newEntries.push_back(Of<Row>(std::make_shared<std::decay_t<decltype(record)>>(record), wire...));
        }
        *this = std::move(newEntries);
    }
    void Add(Entry entry);
    void Remove(const void* record);
    void Clear() { *this = std::vector<Entry>(); }
    // Records have changed: all rows, or that one, show them anew.
    void Refresh();
    void Refresh(int index);
    void ScrollTo(int index);

    int Count() const { return int(entries.size()); }
    const std::vector<Entry>& Get() const { return entries; }
    const std::shared_ptr<Screen>& GetRow(int index);
    template <class Row> Row& At(int index) { return dynamic_cast<Row&>(*GetRow(index)); }

    // For the view: the row last asked for, and how often one was.
    struct Scroll {
        int index = -1, count = 0;
    };
    Scroll GetScroll() const { return scroll; }

private:
    std::vector<Entry> entries;
    Scroll scroll;
};

// What lies directly in a screen, a slot or a list.
std::vector<Field*> ChildrenOf(Field& field);

// A text without its tags.
std::string PlainText(std::string_view tagged);

}  // namespace ui
