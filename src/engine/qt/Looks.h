// All QML files of the game, by name. Each is known to the others as `import Game`.
#pragma once
#include <QQmlComponent>
#include <QQmlEngine>
#include <memory>

namespace engine {

class Looks {
public:
    Looks();
    ~Looks();

    static QQmlEngine& Engine() { return current->qml; }
    // Reports a look that is missing or wrong, and gives none for it.
    static QQmlComponent* Of(const QString& name);
    // Reads every look on Qt's own thread, one after the other, so that one that is wanted now never waits for long.
    static void ReadAll();
    static bool IsReading() { return !current->unread.isEmpty(); }
    // Its children are looks that are made and wait for a screen.
    static QObject& Spares() { return *current->spares; }
    // The fields of a screen, made to complain when a look asks for one that isn't there.
    static QJSValue Guarded(const QJSValue& fields, const QString& screenName);

private:
    void ReadNext();

    inline static Looks* current = nullptr;
    QQmlEngine qml;
    QJSValue guard;
    QHash<QString, QQmlComponent*> components;
    QList<QUrl> unread;                                     // The last is being read.
    std::vector<std::unique_ptr<QQmlComponent>> readAhead;  // Qt forgets what nobody holds.
    std::unique_ptr<QObject> spares = std::make_unique<QObject>();
};

}  // namespace engine
