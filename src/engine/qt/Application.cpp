#include "engine/qt/Application.h"

#include "engine/Loop.h"
#include "util/Errors.h"

#include <QAnimationDriver>
#include <QGuiApplication>

namespace engine {
namespace {

// The game's clock jumps over its waits. To the looks each jump is but one slow frame, or nobody could ever see what
// shows only for a moment.
constexpr double LONGEST_FRAME = 0.25;

class GameClock : public QAnimationDriver {
public:
    GameClock() {
        install();
        endless.start();
    }
    void GoOn() {
        time += std::min(Now() - std::exchange(last, Now()), LONGEST_FRAME);
        advanceAnimation();
    }
    // Since it was started, as Qt wants it.
    qint64 elapsed() const override { return std::llround((time - beginning) * 1000); }

protected:
    void start() override {
        beginning = time;
        QAnimationDriver::start();
    }

private:
    // Where nothing ran but timers, Qt would wait for them in real time.
    struct : QAbstractAnimation {
        int duration() const override { return -1; }
        void updateCurrentTime(int) override {}
    } endless;
    double time = 0, beginning = 0, last = Now();
};

GameClock* gameClock = nullptr;

}  // namespace

// Qt would abort here, with the advice to install the game again.
[[noreturn]] static void EndWithoutDisplay() {
    std::fputs("No window can be opened: there is no display, or it doesn't answer.\n", stderr);
    std::exit(EXIT_FAILURE);
}

static void OnMessage(QtMsgType type, const QMessageLogContext& context, const QString& text) {
    if (type == QtFatalMsg && text.contains("no Qt platform plugin")) EndWithoutDisplay();
    // What Qt says about this machine's drivers and folders is no fault of the game.
    const bool isAboutMachine = QByteArray(context.category).startsWith("qt.qpa");
    if (text.startsWith("QStandardPaths")) return;
    // The application lasts as long as the process, and so does what Qt has kept for its thread.
    if (text.startsWith("QThreadStorage")) return;
    // A name in a script that our own font lacks. Qt goes on to one that has it.
    if (text.contains("OpenType support missing")) return;
    // Since 6.11. What can be pressed has a lock of its own in place of Qt's, by the same name.
    if (text.startsWith("Member enabled of the object")) return;
    if (type == QtDebugMsg || type == QtInfoMsg || isAboutMachine) std::fprintf(stderr, "%s\n", qPrintable(text));
    else Errors::Report(text.toStdString());
}

void StartApplication(bool isOnDisplay) {
    if (QCoreApplication::instance()) return;
    if (!isOnDisplay) {
        qputenv("QT_QPA_PLATFORM", "offscreen");
        qputenv("QT_QPA_UPDATE_IDLE_TIME", "0");  // Or each picture would come some real time after its moment.
    }
    if (qgetenv("QT_QPA_PLATFORM") == "offscreen") { qputenv("QT_QUICK_BACKEND", "software"); }
    // Qt would make machine code of whatever has run three times, as all in a list has while it first opens.
    qputenv("QV4_JIT_CALL_THRESHOLD", "200");
    qInstallMessageHandler(OnMessage);
    static int argc = 1;
    static char name[] = "brindle", *argv[] = {name, nullptr};
    static auto* const application = new QGuiApplication(argc, argv);
    application->setApplicationDisplayName("Brindle Life");
    std::setlocale(LC_NUMERIC, "C");  // Qt has set the player's, which would change how saves are written.
    if (!isOnDisplay) gameClock = new GameClock;
}

void HandleEvents() {
    if (gameClock) gameClock->GoOn();
    QCoreApplication::processEvents();
    // What was put off comes before what is deleted, as in a running game.
    QCoreApplication::sendPostedEvents();
    QCoreApplication::sendPostedEvents(nullptr, QEvent::DeferredDelete);
}

bool FollowsGameClock() { return gameClock; }

}  // namespace engine
