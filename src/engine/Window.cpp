#include "engine/Window.h"

#include "engine/Device.h"
#include "engine/Files.h"
#include "engine/Loop.h"
#include "engine/Sound.h"
#include "engine/qt/Application.h"
#include "engine/qt/Looks.h"
#include "engine/qt/Reading.h"
#include "engine/qt/ScreenItem.h"
#include "engine/qt/TabOrder.h"

#include <poll.h>
#include <unistd.h>

#include <QIcon>
#include <QNetworkInformation>
#include <QQmlContext>
#include <QQuickWindow>
#include <QSocketNotifier>
#include <atomic>
#include <csignal>
#include <fstream>

// What Qt's own tests call, so that a touch takes the same way as a player's.
namespace QTest {
Q_GUI_EXPORT QPointingDevice* createTouchDevice(QInputDevice::DeviceType, QInputDevice::Capabilities);
}
Q_GUI_EXPORT void qt_handleTouchEvent(QWindow*, const QPointingDevice*, const QList<QEventPoint>&,
                                      Qt::KeyboardModifiers);

namespace engine {
namespace {

constexpr QSize FIRST_SIZE(450, 900), LEAST_SIZE(360, 560);
constexpr double LONGEST_FRAME = 0.25;
// Enough for a hidden game to finish saving, and to be back before the eye is.
constexpr int FRAME_RATE_WHILE_HIDDEN = 4;
constexpr std::chrono::milliseconds LONGEST_WAIT_FOR_PICTURE(300), LONGEST_WAIT_FOR_FACES(3000);
constexpr std::chrono::seconds BETWEEN_LOOKS_AT_MEMORY(10);
Style currentStyle;
std::atomic<bool> isAskedToEnd = false;

// Ctrl+C, a closed terminal or a shutdown end the game as closing its window does, so that it saves. A second Ctrl+C
// ends it at once.
void ListenForTheEnd() {
    for (const int number : {SIGINT, SIGTERM, SIGHUP}) {
        struct sigaction action = {};
        sigaction(number, nullptr, &action);
        if (action.sa_handler == SIG_IGN) continue;  // as under nohup
        action.sa_handler = [](int) { isAskedToEnd = true; };
        action.sa_flags = SA_RESTART | (number == SIGINT ? SA_RESETHAND : 0);
        sigaction(number, &action, nullptr);
    }
}

// Qt passes no warning of the system on, so the kernel is asked.
void LookAtMemory() {
    std::ifstream figures("/proc/meminfo");
    int64_t kilobytes = 0;
    for (std::string word; figures >> word;)
        if (word == "MemAvailable:" && figures >> kilobytes) return device->NoteFreeMemory(int(kilobytes >> 10));
}

struct Desktop : Device {
    Desktop() {
        platform = QSysInfo::prettyProductName().toStdString();
#ifdef Q_OS_ANDROID
        androidApiLevel = QNativeInterface::QAndroidApplication::sdkVersion();
#endif
        name = QSysInfo::currentCpuArchitecture().toStdString() + " desktop";
        memoryMegabytes = int(sysconf(_SC_PHYS_PAGES) * sysconf(_SC_PAGE_SIZE) >> 20);
        groupSeparator = QLocale().groupSeparator().toStdString();
        decimalMark = QLocale().decimalPoint().toStdString();
    }
    void CopyToClipboard(const std::string& text) override {
        QGuiApplication::clipboard()->setText(QString::fromStdString(text));
    }
    void OpenLink(const std::string& address) override { QDesktopServices::openUrl(QString::fromStdString(address)); }
    // Online unless the system is sure that it isn't.
    bool IsOnline() override {
        static const bool canTell =
            QNetworkInformation::loadBackendByFeatures(QNetworkInformation::Feature::Reachability);
        return !canTell ||
               QNetworkInformation::instance()->reachability() != QNetworkInformation::Reachability::Disconnected;
    }
    void Quit() override { QCoreApplication::quit(); }
};

QQuickItem* FindItem(QQuickItem* item, const std::function<bool(QQuickItem*)>& fits) {
    if (!item->isVisible()) return nullptr;
    if (fits(item)) return item;
    for (QQuickItem* child : item->childItems())
        if (QQuickItem* found = FindItem(child, fits)) return found;
    return nullptr;
}

// What was put off comes before what is deleted, as in a running game.
void HandleEvents() {
    QCoreApplication::processEvents();
    QCoreApplication::sendPostedEvents();
    QCoreApplication::sendPostedEvents(nullptr, QEvent::DeferredDelete);
}

Window::Point Between(Window::Point from, Window::Point to, double share) {
    return {std::lerp(from.x, to.x, share), std::lerp(from.y, to.y, share)};
}

void SendTouch(QWindow& window, QEventPoint::State state, Window::Point point) {
    static const auto* const finger =
        QTest::createTouchDevice(QInputDevice::DeviceType::TouchScreen, QInputDevice::Capability::Position);
    const QPointF at(point.x, point.y);
    qt_handleTouchEvent(&window, finger, {QEventPoint(0, state, at, window.mapToGlobal(at))}, {});
    HandleEvents();
}

bool IsLoading(QQuickItem* item) {
    constexpr int LOADING = 2;  // Image.Loading
    return item->inherits("QQuickImage") && item->property("status").toInt() == LOADING;
}

struct Canvas : QQuickWindow {
    Canvas() { contentItem()->installEventFilter(this); }

    bool event(QEvent* event) override {
        const QEvent::Type type = event->type();
        if (type == QEvent::TouchBegin || type == QEvent::MouseButtonPress) reading::isTouched = true;
        if (type == QEvent::KeyRelease) {
            const auto& release = static_cast<const QKeyEvent&>(*event);
            releasedKey = release.key();
            releaseTime = release.timestamp();
        }
        if (type == QEvent::KeyPress) {
            const auto& press = static_cast<const QKeyEvent&>(*event);
            if (IsUnmarkedRepeat(press)) {
                QKeyEvent repeat(type, press.key(), press.modifiers(), press.text(), true);
                return this->event(&repeat);
            }
            reading::isTouched = false;
            // A control leaves Tab to the window. Anything else, such as a spinner, may take it for itself.
            const QQuickItem* reached = activeFocusItem();
            if (reached && reached->activeFocusOnTab() && GoesOnByTab(*event)) return true;
        }
        // Qt's own timer would draw once more what Window::Draw is about to, and the more often the slower a frame is.
        return (isAboutToDraw && type == QEvent::UpdateRequest) || QQuickWindow::event(event);
    }
    // Keys that nobody has taken.
    bool eventFilter(QObject*, QEvent* event) override {
        return event->type() == QEvent::KeyPress && GoesOnByTab(*event);
    }
    bool GoesOnByTab(const QEvent& key) { return GoOnByTab(*this, static_cast<const QKeyEvent&>(key)); }
    // A display tells of a held key by a release and a press at once, and Qt doesn't always see that they belong
    // together.
    bool IsUnmarkedRepeat(const QKeyEvent& press) const {
        constexpr quint64 LONGEST_MILLISECONDS = 5;
        return !press.isAutoRepeat() && press.timestamp() != 0 && press.key() == releasedKey &&
               press.timestamp() - releaseTime <= LONGEST_MILLISECONDS;
    }

    bool isAboutToDraw = false;
    int releasedKey = 0;
    quint64 releaseTime = 0;
};

}  // namespace

const Style& CurrentStyle() { return currentStyle; }

struct Window::Inside {
    void SetRoot(QQmlComponent& component) {
        root.reset(qobject_cast<QQuickItem*>(component.create(context.get())));
        if (!root) throw std::runtime_error(component.errorString().toStdString());
        root->setParentItem(window.contentItem());
        root->setSize(window.size());
    }
    // Qt would crash on a window that has been closed.
    QImage Grab() { return window.isVisible() ? window.grabWindow() : QImage(); }

    std::shared_ptr<ui::Screen> screen;
    Looks looks;
    Canvas window;
    std::unique_ptr<QQmlContext> context;
    std::unique_ptr<QQuickItem> root;
};

Window::Window(Where where, Style style) {
    StartApplication(where == Where::ON_DISPLAY);
    if (where == Where::ON_DISPLAY) {
        device = std::make_unique<Desktop>();
        sound = MakeSpeakers();
    }
    // Every tap is one of its own. Qt would take a quick second one for a double click, and no button would get it.
    QGuiApplication::styleHints()->setMouseDoubleClickInterval(0);
    // Qt's own way of drawing letters on a GPU makes light ones on a dark ground thin and pale.
    QQuickWindow::setTextRenderType(QQuickWindow::NativeTextRendering);
    reading::Install();
    currentStyle = std::move(style);
    inside = std::make_unique<Inside>();

    QQuickWindow& window = inside->window;
    const Color ground = currentStyle.color("ground");
    window.setColor(QColor::fromRgbF(ground.r, ground.g, ground.b));
    window.setMinimumSize(LEAST_SIZE);
    if (where == Where::ON_DISPLAY) window.setIcon(QPixmap(AssetPath("icons/app.svg").c_str()));
    const bool mustFit = where == Where::ON_DISPLAY && QGuiApplication::platformName() != "offscreen";
    window.resize(mustFit ? FIRST_SIZE.boundedTo(window.screen()->availableSize() * 0.92) : FIRST_SIZE);
    for (auto resized : {&QWindow::widthChanged, &QWindow::heightChanged})
        QObject::connect(&window, resized, [this] {
            if (inside->root) inside->root->setSize(inside->window.size());
        });
    QObject::connect(qGuiApp, &QGuiApplication::applicationStateChanged, &window, [](Qt::ApplicationState state) {
        if (state != Qt::ApplicationActive) device->onPause();
    });
    window.show();
    window.requestActivate();
}

Window::~Window() {
    sound = std::make_unique<Sound>();
    qGuiApp->disconnect(&inside->window);
    HandleEvents();
}

void Window::Show(std::shared_ptr<ui::Screen> screen) {
    inside->root.reset();
    inside->screen = std::move(screen);
    if (!inside->screen) return;
    ShowLook("ScreenItem {}");
    static_cast<ScreenItem&>(*inside->root).SetRow(QVariant::fromValue(RowHandle(inside->screen)));
}

void Window::MakeAhead(ui::Screen& screen) { ScreenItem::MakeAhead(screen, inside->window.size()); }

void Window::Run() {
    ListenForTheEnd();
    RunInRealTime();
}

bool Window::RunUntilInput(int file) {
    if (!inside->window.isVisible()) return false;  // It was closed while a script went on.
    pollfd waiting{file, POLLIN};
    if (poll(&waiting, 1, 0) != 0) return true;
    bool hasInput = false;
    const QSocketNotifier input(file, QSocketNotifier::Read);
    QObject::connect(&input, &QSocketNotifier::activated, [&] {
        hasInput = true;
        QCoreApplication::exit();
    });
    RunInRealTime();
    return hasInput;
}

void Window::RunInRealTime() {
    using Clock = std::chrono::steady_clock;
    QTimer frames;
    QObject::connect(&frames, &QTimer::timeout, [this, &frames, last = Clock::now()]() mutable {
        const Clock::time_point now = Clock::now();
        RunFrame(std::min(std::chrono::duration<double>(now - std::exchange(last, now)).count(), LONGEST_FRAME));
        if (isAskedToEnd.exchange(false)) QCoreApplication::exit();
        const bool isSeen = inside->window.isExposed() && inside->window.visibility() != QWindow::Minimized;
        if (const int interval = 1000 / (isSeen ? device->frameRate : FRAME_RATE_WHILE_HIDDEN);
            interval != frames.interval())
            frames.setInterval(interval);
    });
    // The first picture comes before the first frame's work, unless the window is slow to appear.
    const auto start = [&] { frames.start(); };
    QObject::connect(&inside->window, &QQuickWindow::frameSwapped, &frames, start, Qt::SingleShotConnection);
    QTimer::singleShot(LONGEST_WAIT_FOR_PICTURE, &frames, start);
    QTimer memory;
    memory.callOnTimeout(LookAtMemory);
    memory.start(BETWEEN_LOOKS_AT_MEMORY);
    QCoreApplication::exec();
}

void Window::Resize(int width, int height) {
    inside->window.resize(width, height);
    HandleEvents();
}

void Window::Draw() {
    // On a display a thread draws, and what it has missed it would never show.
    inside->window.isAboutToDraw = QGuiApplication::platformName() == "offscreen";
    HandleEvents();
    inside->window.isAboutToDraw = false;
    inside->Grab();
}

int Window::Animate(double seconds) {
    int pictures = 0;
    QEventLoop loop;
    QObject::connect(&inside->window, &QQuickWindow::frameSwapped, &loop, [&] { pictures++; });
    QTimer::singleShot(int(seconds * 1000), &loop, &QEventLoop::quit);
    loop.exec();
    HandleEvents();
    return pictures;
}

void Window::SavePicture(const std::filesystem::path& file) {
    // The faces of a list are painted on another thread.
    inside->Grab();
    for (const QDeadlineTimer patience(LONGEST_WAIT_FOR_FACES);
         !patience.hasExpired() && FindItem(inside->window.contentItem(), IsLoading);)
        Animate(0.005);
    if (!inside->Grab().save(file.c_str())) throw std::runtime_error("Can't write " + file.string());
}

std::optional<Window::Point> Window::PlaceOf(const ui::Field& field) {
    Draw();
    const QQuickItem* item = FindItem(inside->window.contentItem(), [&](QQuickItem* candidate) {
        const auto* object = qobject_cast<AnyField*>(candidate->property("field").value<QObject*>());
        return object && object->Followed() == &field;
    });
    if (!item) return {};
    const QPointF middle = item->mapToScene(item->boundingRect().center());
    return Point{middle.x(), middle.y()};
}

void Window::Click(Point point) {
    const QPointF at(point.x, point.y);
    for (const auto type : {QEvent::MouseButtonPress, QEvent::MouseButtonRelease}) {
        QMouseEvent event(type, at, inside->window.mapToGlobal(at), Qt::LeftButton,
                          type == QEvent::MouseButtonPress ? Qt::LeftButton : Qt::NoButton, {});
        QCoreApplication::sendEvent(&inside->window, &event);
    }
}

void Window::Drag(Point from, Point to) {
    const auto send = [&](QEvent::Type type, double share, Qt::MouseButton button, Qt::MouseButton held) {
        const auto [x, y] = Between(from, to, share);
        const QPointF at(x, y);
        QMouseEvent event(type, at, inside->window.mapToGlobal(at), button, held, {});
        QCoreApplication::sendEvent(&inside->window, &event);
    };
    constexpr int MOVES = 20;
    send(QEvent::MouseButtonPress, 0, Qt::LeftButton, Qt::LeftButton);
    for (int move = 1; move <= MOVES; move++)
        send(QEvent::MouseMove, double(move) / MOVES, Qt::NoButton, Qt::LeftButton);
    send(QEvent::MouseButtonRelease, 1, Qt::LeftButton, Qt::NoButton);
}

void Window::Touch(Point point) {
    for (const auto state : {QEventPoint::Pressed, QEventPoint::Released}) SendTouch(inside->window, state, point);
}

void Window::Swipe(Point from, Point to) {
    constexpr int MOVES = 10;
    constexpr double SECONDS_OF_MOVE = 0.02, SECONDS_OF_REST = 0.15;
    SendTouch(inside->window, QEventPoint::Pressed, from);
    for (int move = 1; move <= MOVES; move++) {
        SendTouch(inside->window, QEventPoint::Updated, Between(from, to, double(move) / MOVES));
        // Qt holds a finger's moves back until the next picture.
        Animate(SECONDS_OF_MOVE);
    }
    Animate(SECONDS_OF_REST);
    SendTouch(inside->window, QEventPoint::Released, to);
}

void Window::TurnWheel(Point point, int clicks) {
    const QPointF at(point.x, point.y);
    const QPoint turn(0, -clicks * QWheelEvent::DefaultDeltasPerStep);
    QWheelEvent event(at, inside->window.mapToGlobal(at), {}, turn, {}, {}, Qt::NoScrollPhase, false);
    QCoreApplication::sendEvent(&inside->window, &event);
}

void Window::PressKey(const std::string& key, int repeats) {
    HandleEvents();
    const QKeyCombination keys = QKeySequence(QString::fromStdString(key))[0];
    if (keys.key() == Qt::Key_unknown) throw std::runtime_error("There is no key " + key);
    const auto send = [&](QEvent::Type type, quint64 time = 0) {
        const char* text = key.size() == 1 ? key.c_str() : "";
        QKeyEvent event(type, keys.key(), keys.keyboardModifiers(), text);
        event.setTimestamp(time);
        QCoreApplication::sendEvent(&inside->window, &event);
    };
    send(QEvent::KeyPress);
    while (repeats-- > 0)
        for (const auto type : {QEvent::KeyRelease, QEvent::KeyPress}) send(type, 1);
    send(QEvent::KeyRelease);
}

void Window::ShowLook(const std::string& qml, std::shared_ptr<ui::Screen> screen) {
    inside->root.reset();
    inside->context = std::make_unique<QQmlContext>(Looks::Engine().rootContext());
    if (screen) {
        inside->screen = std::move(screen);
        auto* object = static_cast<ScreenField*>(AnyField::For(*inside->screen, inside->context.get()));
        inside->context->setContextProperty("v", QVariant::fromValue(object->Fields()));
    }
    QQmlComponent component(&Looks::Engine());
    component.setData("import QtQuick\nimport Game\n" + QByteArray::fromStdString(qml), {});
    inside->SetRoot(component);
}

void Window::SetProperty(const std::string& objectName, const std::string& property, double value) {
    QQuickItem* item = FindItem(inside->window.contentItem(),
                                [&](QQuickItem* candidate) { return candidate->objectName() == objectName.c_str(); });
    if (!item) throw std::runtime_error("No item is called " + objectName);
    item->setProperty(property.c_str(), value);
}

}  // namespace engine
