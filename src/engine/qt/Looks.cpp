/*
 * Finds the game's QML files, registers them with Qt as types under their base names, and hands
 * out compiled components for them by name. The first Looks registers everything through Files(),
 * whose result is kept for the rest of the program. Of() compiles a look when it is first asked
 * for, while ReadAll() goes through the same files in the background, one step per turn of the
 * event loop. The static functions work on the one living Looks through `current`, so it must
 * exist before they are called.
 */
#include "engine/qt/Looks.h"

#include "engine/Files.h"
#include "engine/ReadingAhead.h"
#include "engine/qt/EmojiProvider.h"
#include "engine/qt/FieldObjects.h"
#include "engine/qt/News.h"
#include "engine/qt/PortraitProvider.h"
#include "engine/qt/Reading.h"
#include "engine/qt/ScreenItem.h"
#include "util/Errors.h"

#include <QAccessible>
#include <QCoreApplication>
#include <QDirIterator>

namespace engine {
namespace {

constexpr char MODULE[] = "Game";

// `Paints.of("lamp")`
class Paints : public QObject {
    Q_OBJECT

public:
    Q_INVOKABLE QColor of(const QString& name) const {
        // Looked up anew at each call. A binding that calls this isn't evaluated again when the
        // style changes, since a method has no change signal.
        const Color color = CurrentStyle().color(name.toStdString());
        return QColor::fromRgbF(color.r, color.g, color.b, color.a);
    }
};

// `Readers.listen`: whether a screen reader runs. And what it is told.
class Readers : public QObject, QAccessible::ActivationObserver {
    Q_OBJECT
    Q_PROPERTY(bool listen MEMBER listen NOTIFY changed)

public:
    Readers() { QAccessible::installActivationObserver(this); }
    ~Readers() override { QAccessible::removeActivationObserver(this); }

    Q_INVOKABLE bool hasWords(QQuickItem* thing) const { return !reading::SpeechOf(*thing).name.isEmpty(); }
    Q_INVOKABLE QStringList linesOf(QQuickItem* place, bool onlyTextsInSight) const {
        return reading::LinesOf(*place, onlyTextsInSight);
    }
    Q_INVOKABLE QString newIn(const QStringList& lines, const QStringList& before, int mostWords) const {
        return reading::NewIn(lines, before, mostWords);
    }

signals:
    void changed();

private:
    void accessibilityActiveChanged(bool areActive) override {
        if (std::exchange(listen, areActive) != areActive) emit changed();
    }

    bool listen = QAccessible::isActive();
};

// The class name comes with its namespace, and what follows the last colon is registered:
// "engine::AnyField" becomes "AnyField". QML can name these types but not create them.
template <class... Kinds> void RegisterFields() {
    (qmlRegisterUncreatableType<Kinds>(MODULE, 1, 0, strrchr(Kinds::staticMetaObject.className(), ':') + 1, ""), ...);
}

// Qt goes on using a compiled look after a part that it has aliases into has changed, and they then miss their
// properties. So while looks are read from disk, a change to any of them begins a new cache.
void UseCacheOf(qint64 lastChange) {
    // The folder is named after the newest change, so a folder that doesn't exist yet means that a
    // look has changed, and the older caches go. The path must be set before the first look is
    // compiled.
    QDir caches(PackagedPath("compiled-looks").c_str());
    const QString current = caches.absoluteFilePath(QString::number(lastChange));
    if (!QDir(current).exists()) caches.removeRecursively();
    qputenv("QML_DISK_CACHE_PATH", QFile::encodeName(current));
}

QHash<QString, QUrl> RegisterAll() {
    RegisterFields<AnyField, TextField, ButtonField, PictureField, InputField, ToggleField, SliderField, ChoiceField,
                   ListField, ScreenField>();
    qmlRegisterType<ScreenItem>(MODULE, 1, 0, "ScreenItem");
    qmlRegisterSingletonType<Paints>("Game.Paints", 1, 0, "Paints", [](QQmlEngine*, QJSEngine*) { return new Paints; });
    qmlRegisterSingletonType<Readers>("Game.Readers", 1, 0, "Readers",
                                      [](QQmlEngine*, QJSEngine*) { return new Readers; });

    const bool areInside = QDir(":/looks").exists();
    QHash<QString, QUrl> files;
    qint64 lastChange = 0;
    QDirIterator found(areInside ? ":/looks" : QDir(PackagedPath("looks").c_str()).canonicalPath(), {"*.qml"},
                       QDir::Files, QDirIterator::Subdirectories);
    while (found.hasNext()) {
        const QString path = found.next(), name = found.fileInfo().baseName();
        // Folders don't count towards the name, so two files in different folders can clash. The
        // one found later takes the entry in `files`.
        if (files.contains(name)) Errors::Report("Two looks are called " + name.toStdString() + ". Rename one.");
        if (!areInside) lastChange = std::max(lastChange, found.fileInfo().lastModified().toMSecsSinceEpoch());
        // A resource path begins with a colon, so ":/looks/A.qml" becomes "qrc:/looks/A.qml".
        files[name] = areInside ? QUrl("qrc" + path) : QUrl::fromLocalFile(path);
        if (name == "Theme") qmlRegisterSingletonType(files[name], MODULE, 1, 0, "Theme");
        else qmlRegisterType(files[name], MODULE, 1, 0, qPrintable(name));
    }
    if (!areInside) UseCacheOf(lastChange);
    return files;
}

const QHash<QString, QUrl>& Files() {
    static const auto files = RegisterAll();
    return files;
}

}  // namespace

Looks::Looks() {
    current = this;
    Files();
    qml.addImageProvider(PortraitProvider::NAME, new PortraitProvider);
    qml.addImageProvider(EmojiProvider::NAME, new EmojiProvider);
    // Symbols pass unchecked, as the QML engine itself may ask for them. The stack's first line is
    // this handler, so the second tells where the look asked.
    guard = qml.evaluate(R"((fields, screen) => new Proxy(fields, { get(fields, name) {
        if (name in fields || typeof name !== "string") return fields[name]
        throw new Error(`${screen} has no field ${name}: ${Error().stack.split("\n")[1]}`)
    }}))");
}

Looks::~Looks() {
    // What was made from the components goes before them, and both go before the engine, which is
    // destroyed last as a member.
    spares.reset();
    qDeleteAll(components);
    current = nullptr;
}

QQmlComponent* Looks::Of(const QString& name) {
    if (!Files().contains(name)) {
        Errors::Report("The screen " + name.toStdString() + " has no look. Write " + name.toStdString() + ".qml.");
        return nullptr;
    }
    // A reference into the hash, so the new component is stored. One that failed stays too: it is
    // reported at each call but not compiled again.
    QQmlComponent*& component = current->components[name];
    if (!component) component = new QQmlComponent(&Engine(), Files()[name]);
    if (component->isReady()) return component;
    Errors::Report(component->errorString().toStdString());
    return nullptr;
}

void Looks::ReadAll() {
    if (!current->readAhead.empty()) return;
    current->unread = Files().values();
    current->ReadNext();
}

void Looks::ReadNext() {
    // The URL stays in `unread` until its component is done, so IsReading() holds during the last
    // one as well. `unread` mustn't be empty here.
    auto& look = *readAhead.emplace_back(new QQmlComponent(&qml, unread.last(), QQmlComponent::Asynchronous));
    const auto goOn = [this] {
        unread.removeLast();
        if (IsReading()) ReadNext();
    };
    // Queued, so that the next look isn't begun from within this one's signal. Single, because a
    // second change of status would remove a URL that hasn't been read.
    const auto once = Qt::ConnectionType(Qt::QueuedConnection | Qt::SingleShotConnection);
    // A component that is already done sends no further signal, so its step is posted by hand. A
    // failed look also counts as done, and the reading goes on.
    if (look.isLoading()) QObject::connect(&look, &QQmlComponent::statusChanged, &look, goOn, once);
    else QMetaObject::invokeMethod(&look, goOn, Qt::QueuedConnection);
}

void ReadLooksAhead() { Looks::ReadAll(); }

void WaitForLooks() {
    while (Looks::IsReading()) QCoreApplication::processEvents(QEventLoop::WaitForMoreEvents);
}

QJSValue Looks::Guarded(const QJSValue& fields, const QString& screenName) {
    return current->guard.call({fields, screenName});
}

}  // namespace engine

#include "Looks.moc"
