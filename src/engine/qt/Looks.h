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
    // Its children are looks that are made and wait for a screen.
    static QObject& Spares() { return *current->spares; }
    // The fields of a screen, made to complain when a look asks for one that isn't there.
    static QJSValue Guarded(const QJSValue& fields, const QString& screenName);

private:
    inline static Looks* current = nullptr;
    QQmlEngine qml;
    QJSValue guard;
    QHash<QString, QQmlComponent*> components;
    std::unique_ptr<QObject> spares = std::make_unique<QObject>();
};

}  // namespace engine
