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

#include <unistd.h>

#include <QIcon>
#include <QNetworkInformation>
#include <QQmlContext>
#include <QQuickWindow>
#include <atomic>
#include <csignal>
#include <fstream>

namespace engine {
namespace {

constexpr QSize FIRST_SIZE(450, 900), LEAST_SIZE(360, 420), LEAST_SIZE_ON_LOW_SCREEN(360, 300);
// On a lower screen the window takes all the room there is, and lies on its side when it is made smaller. That needs
// less height than a narrow page with the areas' buttons below it.
constexpr int LEAST_HEIGHT_UPRIGHT = 560;
// For the title bar, and for a panel: Wayland doesn't tell of those.
constexpr QSize AROUND_WINDOW(40, 85);
constexpr double LONGEST_FRAME = 0.25;
// Enough for a hidden game to finish saving, and to be back before the eye is.
constexpr int FRAME_RATE_WHILE_HIDDEN = 4;
// A busy display may lose sight of the window for a moment, and the music must not stutter then.
constexpr double SECONDS_HIDDEN_BEFORE_SILENCE = 0.5;
constexpr std::chrono::milliseconds LONGEST_WAIT_FOR_PICTURE(300);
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
        sound->Pause(true);  // The game may start minimised.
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
    window.setTitle(QGuiApplication::applicationDisplayName());
    if (where == Where::ON_DISPLAY) window.setIcon(QPixmap(AssetPath("icons/app.svg").c_str()));
    const bool mustFit = where == Where::ON_DISPLAY && QGuiApplication::platformName() != "offscreen";
    const QSize room = mustFit ? window.screen()->availableSize() - AROUND_WINDOW : FIRST_SIZE;
    const bool isLow = room.height() < LEAST_HEIGHT_UPRIGHT;
    window.setMinimumSize(isLow ? LEAST_SIZE_ON_LOW_SCREEN : LEAST_SIZE);
    window.resize((isLow ? FIRST_SIZE.transposed() : FIRST_SIZE).boundedTo(room));
    for (auto resized : {&QWindow::widthChanged, &QWindow::heightChanged})
        QObject::connect(&window, resized, [this] {
            if (inside->root) inside->root->setSize(inside->window.size());
        });
    QObject::connect(qGuiApp, &QGuiApplication::applicationStateChanged, &window, [](Qt::ApplicationState state) {
        if (state != Qt::ApplicationActive) device->onPause();
    });
    isLow ? window.showMaximized() : window.show();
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

void Window::RunInRealTime() {
    using Clock = std::chrono::steady_clock;
    QTimer frames;
    Subscription silence;
    QObject::connect(&frames, &QTimer::timeout, [this, &frames, &silence, last = Clock::now()]() mutable {
        const Clock::time_point now = Clock::now();
        RunFrame(std::min(std::chrono::duration<double>(now - std::exchange(last, now)).count(), LONGEST_FRAME));
        if (isAskedToEnd.exchange(false)) QCoreApplication::exit();
        const bool isSeen = inside->window.isExposed() && inside->window.visibility() != QWindow::Minimized;
        const int interval = 1000 / (isSeen ? device->frameRate : FRAME_RATE_WHILE_HIDDEN);
        if (interval == frames.interval()) return;
        frames.setInterval(interval);
        silence = isSeen ? nullptr : After(SECONDS_HIDDEN_BEFORE_SILENCE, [] { sound->Pause(true); });
        if (isSeen) sound->Pause(false);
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

void Window::Draw() {
    // On a display a thread draws, and what it has missed it would never show.
    inside->window.isAboutToDraw = QGuiApplication::platformName() == "offscreen";
    HandleEvents();
    inside->window.isAboutToDraw = false;
    inside->Grab();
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

QQuickWindow& Window::InQt() { return inside->window; }

}  // namespace engine
