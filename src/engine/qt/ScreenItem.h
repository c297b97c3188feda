// The place where a screen is drawn with its look: the window, a part of another screen, a row, a dialog.
// The look finds the screen's fields as `v`, gets the size of this item, and gives it its implicit size.
// Where looks aren't reused, one with a function `beginAgain()` outlasts its place, for the next screen of its name.
#pragma once
#include "engine/qt/FieldObjects.h"

#include <QPointer>
#include <QQuickItem>
#include <map>
#include <typeindex>

namespace engine {

class ScreenItem : public QQuickItem {
    Q_OBJECT
    // What it shows: a nested screen or a slot, or else a row of a list.
    Q_PROPERTY(engine::ScreenField* field READ Field WRITE SetField NOTIFY fieldChanged)
    Q_PROPERTY(QVariant screen READ Row WRITE SetRow NOTIFY screenChanged)
    // Whether a look that was made for one screen serves the next of the same class, as is best for rows.
    Q_PROPERTY(bool reuses MEMBER reuses)
    Q_PROPERTY(QQuickItem* item READ Item NOTIFY itemChanged)
    Q_PROPERTY(bool active READ IsActive NOTIFY activeChanged)

public:
    ~ScreenItem() override;
    void SetRow(const QVariant& handle);
    // Makes the look of that screen now, for the first place that will show one of its name.
    static void MakeAhead(ui::Screen& screen, QSizeF size);

signals:
    void fieldChanged();
    void screenChanged();
    void itemChanged();
    void activeChanged();

protected:
    void componentComplete() override;
    void geometryChange(const QRectF& now, const QRectF& before) override;
    void updatePolish() override;

private:
    struct Drawing;

    ScreenField* Field() const { return field; }
    void SetField(ScreenField* newField);
    QVariant Row() const { return QVariant::fromValue(row); }
    QQuickItem* Item() const;
    bool IsActive() const;
    void Update();
    void PutAway();
    void Spare(Drawing& drawing);
    Drawing* TakeSpareOrMake(ui::Screen& screen);
    Drawing* Make(ui::Screen& screen);
    void TakeImplicitSize();

    QPointer<ScreenField> field;
    RowHandle row;
    bool reuses = true;
    Drawing* shown = nullptr;
    std::map<std::type_index, Drawing*> made;
};

}  // namespace engine
