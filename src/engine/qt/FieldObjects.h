// What QML sees of a field: an object that follows it, and keeps its last state once the field is gone.
// There is a class for each kind of field, so that a part which is given the wrong kind says so.
#pragma once
#include "engine/Window.h"

#include <QAbstractListModel>
#include <QJSValue>

namespace engine {

const Style& CurrentStyle();

class AnyField : public QObject, public ui::Observer {
    Q_OBJECT
    Q_PROPERTY(bool active MEMBER active NOTIFY stateChanged)
    Q_PROPERTY(bool enabled MEMBER enabled NOTIFY stateChanged)
    Q_PROPERTY(QString need MEMBER need NOTIFY stateChanged)
    Q_PROPERTY(QVariant color MEMBER color NOTIFY stateChanged)
    Q_PROPERTY(QVariant value READ Value WRITE Enter NOTIFY valueChanged)
    Q_PROPERTY(QVariant offers MEMBER offers NOTIFY offersChanged)

public:
    static AnyField* For(ui::Field& field, QObject* parent);
    // From now on shows another field of the same kind, or none.
    virtual void Follow(ui::Field* newField);
    const ui::Field* Followed() const { return field; }
    void OnChanged() final;
    Q_INVOKABLE void click();

signals:
    void stateChanged();
    void valueChanged();
    void offersChanged();

protected:
    virtual void Read() = 0;
    virtual void Write(const QVariant&) {}
    void SetValue(QVariant newValue);
    void SetOffers(QVariant newOffers);
    template <class F> F& As() const { return static_cast<F&>(*field); }

private:
    QVariant Value() const { return value; }
    void Enter(const QVariant& entered);

    bool active = true, enabled = true;
    QString need;
    QVariant color, value, offers;
};

class TextField : public AnyField {
    Q_OBJECT
    Q_PROPERTY(QString plain READ Plain NOTIFY valueChanged)
    QString Plain() const;

protected:
    void Read() override;
};

// Its label can be shown like any text. What it offers is its second line.
class ButtonField : public TextField {
    Q_OBJECT
    void Read() override;
};

class PictureField : public AnyField {
    Q_OBJECT
    void Read() override;
};

class InputField : public AnyField {
    Q_OBJECT
    void Read() override;
    void Write(const QVariant& entered) override;
};

class ToggleField : public AnyField {
    Q_OBJECT
    void Read() override;
    void Write(const QVariant& entered) override;
};

class SliderField : public AnyField {
    Q_OBJECT
    void Read() override;
    void Write(const QVariant& entered) override;
};

class ChoiceField : public AnyField {
    Q_OBJECT
    void Read() override;
    void Write(const QVariant& entered) override;
    std::optional<std::vector<ui::Option>> options;
};

// A nested screen or a slot.
class ScreenField : public AnyField {
    Q_OBJECT
    Q_PROPERTY(QJSValue fields READ Fields CONSTANT)

public:
    void Follow(ui::Field* newField) override;
    ui::Screen* Screen() const;
    // An object with the screen's fields by name. Asking it for one that isn't there is an error.
    QJSValue Fields();

signals:
    void screenChanged();

private:
    void Read() override;
    const ui::Screen* lastScreen = nullptr;
    std::vector<AnyField*> children;
    QJSValue fields;
};

using RowHandle = std::weak_ptr<ui::Screen>;

// The rows of a list, for a view.
class RowModel : public QAbstractListModel {
    Q_OBJECT

public:
    explicit RowModel(AnyField& owner) : QAbstractListModel(&owner), owner(owner) {}
    int rowCount(const QModelIndex& = {}) const override { return int(records.size()); }
    QHash<int, QByteArray> roleNames() const override { return {{0, "screen"}}; }
    QVariant data(const QModelIndex& index, int role) const override;
    void Update(const ui::List& list);

private:
    AnyField& owner;
    std::vector<const void*> records;
};

// Its value is the number of rows.
class ListField : public AnyField {
    Q_OBJECT
    Q_PROPERTY(QObject* rows READ Rows CONSTANT)
    Q_PROPERTY(int scrollIndex READ ScrollIndex NOTIFY scrollAsked)

signals:
    void scrollAsked();

private:
    void Read() override;
    QObject* Rows() const { return rows; }
    int ScrollIndex() const { return scroll.index; }
    RowModel* rows = new RowModel(*this);
    ui::List::Scroll scroll;
};

}  // namespace engine

Q_DECLARE_METATYPE(engine::RowHandle)
