/*
 * Carries the game's fields to the looks and the player's entries back. Each object follows one
 * field: when it changes, OnChanged compares the common state and then Read copies the rest into
 * value and offers, while Enter passes an entry to Write. Signals are sent only for what differs.
 * They may run code of the looks that makes the object follow another field or none, which is why
 * field is checked again after some of them. Screens make objects for their fields when first
 * asked, and lists go through a row model.
 */
#include "engine/qt/FieldObjects.h"

#include "engine/Markup.h"
#include "engine/qt/Looks.h"
#include "util/Errors.h"

#include <QColor>
#include <QQmlEngine>

namespace engine {

static QString Styled(const std::string& text) {
    return QString::fromStdString(ToStyledText(text, CurrentStyle().color("soft")));
}

// No key means no picture, and the style isn't asked for one.
static QString Pictured(const std::string& key) {
    return key.empty() ? QString() : QString::fromStdString(CurrentStyle().picture(key));
}

static AnyField* ObjectOf(ui::Kind kind) {
    switch (kind) {
        case ui::Kind::TEXT:
            return new TextField;
        case ui::Kind::PICTURE:
            return new PictureField;
        case ui::Kind::BUTTON:
            return new ButtonField;
        case ui::Kind::INPUT:
            return new InputField;
        case ui::Kind::TOGGLE:
            return new ToggleField;
        case ui::Kind::SLIDER:
            return new SliderField;
        case ui::Kind::CHOICE:
            return new ChoiceField;
        case ui::Kind::LIST:
            return new ListField;
        // A slot and a screen share one kind of object, and ScreenField::Screen tells them apart.
        case ui::Kind::SLOT:
        case ui::Kind::SCREEN:
            return new ScreenField;
    }
}

AnyField* AnyField::For(ui::Field& field, QObject* parent) {
    AnyField* object = ObjectOf(field.GetKind());
    object->setParent(parent);
    // By this the tutorial finds what it points at.
    object->setObjectName(QString::fromUtf8(field.GetName().data(), field.GetName().size()));
    // The object belongs to its parent. Without this the garbage collector of QML might delete it
    // while the parent still uses it.
    QQmlEngine::setObjectOwnership(object, QQmlEngine::CppOwnership);
    object->Follow(&field);
    return object;
}

void AnyField::Follow(ui::Field* newField) {
    // Null is allowed: OnChanged then stops at once, and the last values stay as they were.
    Observe(newField);
    OnChanged();
}

void AnyField::OnChanged() {
    if (!field) return;
    const auto& given = field->GetColor();
    const auto now =
        std::tuple(field->IsActive(), field->IsInteractable(), Styled(field->GetNeed()),
                   given ? QVariant(QColor::fromRgbF(given->r, given->g, given->b, given->a)) : QVariant());
    // All four are replaced before the one signal, so nobody sees a new colour with an old state.
    if (auto shown = std::tie(active, enabled, need, color); shown != now) {
        shown = now;
        emit stateChanged();
    }
    // A receiver of stateChanged may have taken the field away.
    if (field) Read();
}

void AnyField::click() {
    if (field && field->GetKind() == ui::Kind::BUTTON) As<ui::Button>().Click();
}

void AnyField::SetValue(QVariant newValue) {
    // The new value is in place before the signal, and an equal one sends none, so bindings don't
    // run for nothing.
    if (std::exchange(value, newValue) != newValue) emit valueChanged();
}

void AnyField::SetOffers(QVariant newOffers) {
    if (std::exchange(offers, newOffers) != newOffers) emit offersChanged();
}

void AnyField::Enter(const QVariant& entered) {
    // An entry that comes after the field has gone is dropped.
    if (field) Write(entered);
}

void TextField::Read() { SetValue(Styled(As<ui::Text>().Get())); }

QString TextField::Plain() const { return field ? QString::fromStdString(ui::PlainText(As<ui::Text>().Get())) : ""; }

void ButtonField::Read() {
    // A button has no offers of its own, so its extra text travels there. The signal for it may
    // end the following, hence the check before the text is read.
    SetOffers(Styled(As<ui::Button>().GetExtraText()));
    if (field) TextField::Read();
}

void PictureField::Read() { SetValue(Pictured(As<ui::Picture>().Get())); }

void InputField::Read() {
    // The limit goes out before the text, so that a longer text isn't measured by the old limit.
    SetOffers(As<ui::Input>().GetMostLetters());
    SetValue(QString::fromStdString(As<ui::Input>().GetAsTyped()));
}

void InputField::Write(const QVariant& entered) { As<ui::Input>().Enter(entered.toString().toStdString()); }

void ToggleField::Read() { SetValue(As<ui::Toggle>().Get()); }

void ToggleField::Write(const QVariant& entered) { As<ui::Toggle>().Enter(entered.toBool()); }

void SliderField::Read() {
    const auto& ends = As<ui::Slider>().GetOffers();
    // The ends go before the value. If a slider from 0 to 10 now reaches 50 and stands at 30, the
    // 30 must not meet the old end.
    SetOffers(QVariantMap{{"from", ends.from}, {"to", ends.to}, {"step", ends.step}});
    SetValue(As<ui::Slider>().Get());
}

void SliderField::Write(const QVariant& entered) { As<ui::Slider>().Enter(entered.toDouble()); }

void ChoiceField::Read() {
    // The list is built again only if the offers differ from those last seen, so a mere change of
    // choice leaves it alone. It goes out before the value that refers to it.
    if (options != As<ui::Choice>().GetOffers()) {
        options = As<ui::Choice>().GetOffers();
        QVariantList list;
        for (const auto& option : *options)
            list << QVariantMap{{"text", Styled(option.text)}, {"picture", Pictured(option.picture)}};
        SetOffers(list);
    }
    SetValue(As<ui::Choice>().Get());
}

void ChoiceField::Write(const QVariant& entered) { As<ui::Choice>().Enter(entered.toInt()); }

// Null without a field, and also for a slot that is empty.
ui::Screen* ScreenField::Screen() const {
    if (!field) return nullptr;
    return field->GetKind() == ui::Kind::SLOT ? As<ui::Slot>().Get().get() : &As<ui::Screen>();
}

void ScreenField::Follow(ui::Field* newField) {
    // Forgotten first, so that Read announces the screen even if it is the same as before.
    lastScreen = nullptr;
    AnyField::Follow(newField);
    // The objects already handed out are kept and matched by position, so the new screen must have
    // the same fields in the same order. Without a field, they all let go of theirs.
    for (size_t i = 0; i < children.size(); i++) children[i]->Follow(field ? Screen()->Fields()[i] : nullptr);
}

void ScreenField::Read() {
    SetValue(Screen() != nullptr);
    if (std::exchange(lastScreen, Screen()) != Screen()) emit screenChanged();
}

QJSValue ScreenField::Fields() {
    // Made once and then kept, since Follow turns the same objects to another screen. A slot gets
    // none of its own.
    if (!fields.isUndefined() || !field || field->GetKind() != ui::Kind::SCREEN) return fields;
    QJSValue named = Looks::Engine().newObject();
    for (ui::Field* child : Screen()->Fields()) {
        children.push_back(For(*child, this));
        const auto name = child->GetName();
        named.setProperty(QString::fromUtf8(name.data(), name.size()), Looks::Engine().newQObject(children.back()));
    }
    return fields = Looks::Guarded(named, Screen()->Name());
}

QVariant RowModel::data(const QModelIndex& index, int) const {
    auto* list = static_cast<ui::List*>(const_cast<ui::Field*>(owner.Followed()));
    const int row = index.row();
    // In the middle of Update the view may ask for a row that has moved. It is told again afterwards.
    if (!list || row < 0 || row >= std::min(list->Count(), rowCount()) || list->Get()[row].record.get() != records[row])
        return QVariant::fromValue(RowHandle());
    RowHandle handle;
    Errors::Guard([&] { handle = list->GetRow(row); });
    return QVariant::fromValue(handle);
}

// Only the rows that are too many or too few go and come, where the difference ends, so that the view stays where it
// is.
void RowModel::Update(const ui::List& list) {
    std::vector<const void*> now;
    // The addresses serve only to tell rows apart.
    for (const auto& entry : list.Get()) now.push_back(entry.record.get());
    const int oldCount = rowCount(), newCount = list.Count(), fewer = std::min(oldCount, newCount);
    // Rows are compared from the end. From A B C D to A C D, fewer is 3 and two rows agree, D and
    // C. So first is 3 - 2 = 1 and last is 1 + 1 - 1 = 1, and just row 1, B, is removed.
    int sameAtEnd = 0;
    while (sameAtEnd < fewer && records[oldCount - 1 - sameAtEnd] == now[newCount - 1 - sameAtEnd]) sameAtEnd++;
    const int first = fewer - sameAtEnd, last = first + std::abs(newCount - oldCount) - 1;

    if (newCount > oldCount) beginInsertRows({}, first, last);
    if (newCount < oldCount) beginRemoveRows({}, first, last);
    // Has to happen between begin and end, because Qt's views count on the old rows before and on
    // the new ones after. With equal counts neither is called, and only the signal below tells of
    // the change.
    records = std::move(now);
    if (newCount > oldCount) endInsertRows();
    if (newCount < oldCount) endRemoveRows();
    // A record that stayed in place may still have new contents, so every row is read again. If
    // the list was or becomes empty, there is nothing to tell.
    if (fewer > 0 && rowCount() > 0) emit dataChanged(index(0), index(rowCount() - 1));
}

void ListField::Read() {
    // The rows come before their number, so whoever hears of the new number finds the rows there.
    rows->Update(As<ui::List>());
    SetValue(rows->rowCount());
    if (!field) return;
    const auto asked = As<ui::List>().GetScroll();
    // Compared by count and not by place, so asking for the same place twice scrolls twice.
    if (std::exchange(scroll, asked).count != asked.count) emit scrollAsked();
}

}  // namespace engine
