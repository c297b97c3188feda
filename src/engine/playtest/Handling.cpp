// Handles a window as a player does: waits until it rests, looks for a control, and uses mouse, finger, wheel and keys.
// The finger needs two functions that Qt keeps to itself, so the game is built without this file.
#include "engine/Loop.h"
#include "engine/Window.h"
#include "engine/qt/Application.h"
#include "engine/qt/FieldObjects.h"

#include <poll.h>

#include <QDeadlineTimer>
#include <QEventLoop>
#include <QKeySequence>
#include <QQuickItem>
#include <QQuickWindow>
#include <QSocketNotifier>
#include <QThread>
#include <QTimer>

// What Qt's own tests call, so that a touch takes the same way as a player's.
namespace QTest {
Q_GUI_EXPORT QPointingDevice* createTouchDevice(QInputDevice::DeviceType, QInputDevice::Capabilities);
}
Q_GUI_EXPORT void qt_handleTouchEvent(QWindow*, const QPointingDevice*, const QList<QEventPoint>&,
                                      Qt::KeyboardModifiers);

namespace engine {
namespace {

// Longer than any timer of the looks waits.
constexpr double LONGEST_REST = 0.6;
// What never rests, such as a spinner, isn't waited for.
constexpr int MOST_TRIES_TO_SETTLE = 20;
constexpr std::chrono::seconds LONGEST_WAIT_FOR_PICTURES(60);

// Depth first, and an item comes before its children, so of several that fit the outermost and
// earliest wins. A hidden item ends the search of its whole branch; null means that nothing
// visible fits.
QQuickItem* FindItem(QQuickItem* item, const std::function<bool(QQuickItem*)>& fits) {
    if (!item->isVisible()) return nullptr;
    if (fits(item)) return item;
    for (QQuickItem* child : item->childItems())
        if (QQuickItem* found = FindItem(child, fits)) return found;
    return nullptr;
}

bool IsLoading(QQuickItem* item) {
    constexpr int LOADING = 2;  // Image.Loading
    return item->inherits("QQuickImage") && item->property("status").toInt() == LOADING;
}

// Faces and pictures come from other threads, in real time. Tells whether there was any to wait for.
bool WaitForPictures(QQuickWindow& window) {
    // Searched anew from the root each time, because items may come and go while events are
    // handled.
    const auto isLoading = [&] { return FindItem(window.contentItem(), IsLoading) != nullptr; };
    if (!isLoading()) return false;
    // The sleep leaves time to the loading threads, and HandleEvents takes in what they have
    // finished. When patience runs out the answer is still true, since there was something to wait
    // for.
    for (const QDeadlineTimer patience(LONGEST_WAIT_FOR_PICTURES); !patience.hasExpired() && isLoading();) {
        QThread::msleep(1);
        HandleEvents();
    }
    return true;
}

// A share of 0 gives exactly from and a share of 1 exactly to.
Window::Point Between(Window::Point from, Window::Point to, double share) {
    return {std::lerp(from.x, to.x, share), std::lerp(from.y, to.y, share)};
}

// By the game's clock, or a fast machine would make a flick of every move.
struct TouchTime : QObject {
    bool eventFilter(QObject*, QEvent* event) override {
        // Now counts seconds and Qt wants milliseconds, so 1.5 becomes 1500. False lets the event
        // go on to the window.
        if (event->isPointerEvent()) static_cast<QPointerEvent*>(event)->setTimestamp(quint64(Now() * 1000));
        return false;
    }
};

void SendTouch(QWindow& window, QEventPoint::State state, Window::Point point) {
    // One device for all touches, and in each of them the point has the id 0. So a press, its
    // moves and its release belong to the same finger.
    static const auto* const finger =
        QTest::createTouchDevice(QInputDevice::DeviceType::TouchScreen, QInputDevice::Capability::Position);
    // It lives until the end of this function, so whatever HandleEvents delivers below gets the
    // game's time too. When it is destroyed, Qt takes it off the window.
    TouchTime time;
    window.installEventFilter(&time);
    const QPointF at(point.x, point.y);
    qt_handleTouchEvent(&window, finger, {QEventPoint(0, state, at, window.mapToGlobal(at))}, {});
    HandleEvents();
}

}  // namespace

bool Window::RunUntilInput(int file) {
    if (!InQt().isVisible()) return false;  // It was closed while a script went on.
    pollfd waiting{file, POLLIN};
    // Doesn't wait, only looks. Anything but 0 counts as input, including a closed pipe or an
    // error, so that the caller goes on to read and meets it there.
    if (poll(&waiting, 1, 0) != 0) return true;
    bool hasInput = false;
    const QSocketNotifier input(file, QSocketNotifier::Read);
    QObject::connect(&input, &QSocketNotifier::activated, [&] {
        // Tells this end of the loop from any other, for which the answer is false.
        hasInput = true;
        QCoreApplication::exit();
    });
    RunInRealTime();
    return hasInput;
}

void Window::Resize(int width, int height) {
    InQt().resize(width, height);
    HandleEvents();
}

// Lets the given time pass and counts the pictures shown in it. The connection belongs to the loop
// object and goes with it, so the counter is never touched after the return.
int Window::Animate(double seconds) {
    int pictures = 0;
    QEventLoop loop;
    QObject::connect(&InQt(), &QQuickWindow::frameSwapped, &loop, [&] { pictures++; });
    // On a display the looks run in real time, so a timer ends the wait: 0.6 seconds become 600
    // ms.
    if (!FollowsGameClock()) {
        QTimer::singleShot(int(seconds * 1000), &loop, &QEventLoop::quit);
        loop.exec();
        HandleEvents();
        return pictures;
    }
    // The end is fixed beforehand, and each round has to bring the game's clock closer to it.
    for (const double end = Now() + seconds; Now() < end;) {
        RunFrames();
        HandleEvents();
    }
    return pictures;
}

// The window rests once a whole LONGEST_REST passes without a new picture and nothing had to be
// loaded before it. A picture that has just arrived may move other things, so it costs another
// round. After 20 rounds, about 12 seconds of rests, it returns without complaint.
void Window::Settle() {
    for (int tries = 0; tries < MOST_TRIES_TO_SETTLE; tries++) {
        engine::Settle();
        const bool waited = WaitForPictures(InQt());
        if (Animate(LONGEST_REST) == 0 && !waited) return;
    }
}

void Window::SavePicture(const std::filesystem::path& file) {
    // Drawn first, so that pictures which only now come into sight are already loading when they
    // are waited for.
    Draw();
    WaitForPictures(InQt());
    // A hidden window and a file that can't be written end in the same error. The window isn't
    // grabbed if it is hidden.
    if (!InQt().isVisible() || !InQt().grabWindow().save(file.c_str()))
        throw std::runtime_error("Can't write " + file.string());
}

std::optional<Window::Point> Window::PlaceOf(const ui::Field& field) {
    Draw();
    // An item shows the field if its "field" property holds an object that follows this very
    // field, compared by address. Items without such a property give null here and are passed
    // over.
    const QQuickItem* item = FindItem(InQt().contentItem(), [&](QQuickItem* candidate) {
        const auto* object = qobject_cast<AnyField*>(candidate->property("field").value<QObject*>());
        return object && object->Followed() == &field;
    });
    if (!item) return {};
    // In the window's coordinates, as Click, Drag and Touch take them: an unscaled item of 100 by
    // 40 at (200, 300) gives (250, 320).
    const QPointF middle = item->mapToScene(item->boundingRect().center());
    return Point{middle.x(), middle.y()};
}

void Window::Click(Point point) {
    const QPointF at(point.x, point.y);
    for (const auto type : {QEvent::MouseButtonPress, QEvent::MouseButtonRelease}) {
        QMouseEvent event(type, at, InQt().mapToGlobal(at), Qt::LeftButton,
                          type == QEvent::MouseButtonPress ? Qt::LeftButton : Qt::NoButton, {});
        QCoreApplication::sendEvent(&InQt(), &event);
    }
}

// Press, 20 even moves, release. From x = 100 to x = 300, the fifth move has the share 0.25 and
// lands on 150. The events are handled at once, one after another, with no game time let pass
// between them.
void Window::Drag(Point from, Point to) {
    const auto send = [&](QEvent::Type type, double share, Qt::MouseButton button, Qt::MouseButton held) {
        const auto [x, y] = Between(from, to, share);
        const QPointF at(x, y);
        QMouseEvent event(type, at, InQt().mapToGlobal(at), button, held, {});
        QCoreApplication::sendEvent(&InQt(), &event);
    };
    constexpr int MOVES = 20;
    send(QEvent::MouseButtonPress, 0, Qt::LeftButton, Qt::LeftButton);
    // A move is caused by no button, but the left one has to count as held, or it would be mere
    // hovering.
    for (int move = 1; move <= MOVES; move++)
        send(QEvent::MouseMove, double(move) / MOVES, Qt::NoButton, Qt::LeftButton);
    send(QEvent::MouseButtonRelease, 1, Qt::LeftButton, Qt::NoButton);
}

void Window::Touch(Point point) {
    for (const auto state : {QEventPoint::Pressed, QEventPoint::Released}) SendTouch(InQt(), state, point);
}

// Ten moves of 0.02 seconds each make a swipe of about 0.2 seconds.
void Window::Swipe(Point from, Point to) {
    constexpr int MOVES = 10;
    constexpr double SECONDS_OF_MOVE = 0.02, SECONDS_OF_REST = 0.15;
    SendTouch(InQt(), QEventPoint::Pressed, from);
    for (int move = 1; move <= MOVES; move++) {
        SendTouch(InQt(), QEventPoint::Updated, Between(from, to, double(move) / MOVES));
        // Qt holds a finger's moves back until the next picture.
        Animate(SECONDS_OF_MOVE);
    }
    // The finger stays where it is before it lifts. Lifted straight after a move, it would flick
    // the content onward.
    Animate(SECONDS_OF_REST);
    SendTouch(InQt(), QEventPoint::Released, to);
}

void Window::TurnWheel(Point point, int clicks) {
    const QPointF at(point.x, point.y);
    // Clicks above 0 turn the wheel towards the player, which scrolls down: 3 clicks are 3 steps
    // of 120, so -360, all in one event.
    const QPoint turn(0, -clicks * QWheelEvent::DefaultDeltasPerStep);
    QWheelEvent event(at, InQt().mapToGlobal(at), {}, turn, {}, {}, Qt::NoScrollPhase, false);
    QCoreApplication::sendEvent(&InQt(), &event);
}

void Window::PressKey(const std::string& key, int repeats) {
    // What is still due, such as a change of focus, has to happen before the key arrives.
    HandleEvents();
    // Written as in a shortcut, such as "Ctrl+S". Of several combinations only the first is
    // pressed.
    const QKeyCombination keys = QKeySequence(QString::fromStdString(key))[0];
    if (keys.key() == Qt::Key_unknown) throw std::runtime_error("There is no key " + key);
    const auto send = [&](QEvent::Type type, quint64 time = 0) {
        // Only a key of a single character types something. "Return" or "Ctrl+S" carry no text.
        const char* text = key.size() == 1 ? key.c_str() : "";
        QKeyEvent event(type, keys.key(), keys.keyboardModifiers(), text);
        event.setTimestamp(time);
        QCoreApplication::sendEvent(&InQt(), &event);
    };
    send(QEvent::KeyPress);
    // Each repeat is a release and a new press, so 2 repeats make 3 presses and 3 releases in all.
    // With 0 or less the key is pressed once.
    while (repeats-- > 0)
        for (const auto type : {QEvent::KeyRelease, QEvent::KeyPress}) send(type, 1);
    send(QEvent::KeyRelease);
}

void Window::SetProperty(const std::string& objectName, const std::string& property, double value) {
    // The first visible item of that name is taken. A hidden one counts as missing.
    QQuickItem* item = FindItem(InQt().contentItem(),
                                [&](QQuickItem* candidate) { return candidate->objectName() == objectName.c_str(); });
    if (!item) throw std::runtime_error("No item is called " + objectName);
    item->setProperty(property.c_str(), value);
}

}  // namespace engine
