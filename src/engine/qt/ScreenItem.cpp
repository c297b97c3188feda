#include "engine/qt/ScreenItem.h"

#include "engine/qt/Looks.h"

#include <QQmlContext>

namespace engine {

// A look with the objects of its fields, which must outlive it.
struct ScreenItem::Drawing : QObject {
    using QObject::QObject;
    ~Drawing() override {
        // Taken out while it is whole. That may show or hide what is in it, and in Qt 6.4 a nested layout then calls on
        // the layout around it, even on one that is half destroyed.
        if (item) item->setParentItem(nullptr);
        delete item;
    }

    bool CanBeginAgain() const { return item && item->metaObject()->indexOfMethod("beginAgain()") >= 0; }
    bool IsWorthKeeping() const {
        return CanBeginAgain() && spares && !spares->findChild<QObject*>(objectName(), Qt::FindDirectChildrenOnly);
    }
    void LeaveScreen() {
        screen->Follow(nullptr);
        if (item) item->setParentItem(&wings);
    }

    QPointer<QObject> spares = &Looks::Spares();
    ScreenField* screen = nullptr;
    QQuickItem* item = nullptr;
    QQuickItem wings;  // Where the look waits while it isn't shown.
};

// A place that hasn't been laid out yet lends its look the width around it. In no width at all texts wrap at every
// word, and Qt 6.4 keeps the gaps of that in nested layouts for good.
static QSizeF SizeOfLook(const QQuickItem& place) {
    constexpr double PHONE_WIDTH = 450;
    for (const QQuickItem* around = &place; around; around = around->parentItem())
        if (around->width() > 0) return {around->width(), place.height()};
    return {PHONE_WIDTH, place.height()};
}

// Qt 6.4 loses track of a layout in another one when a text in it wraps anew, or something goes, while both are given
// their size: it keeps its gaps for as long as that size stays. So it is arranged again when all have come to rest.
static void ArrangeNestedLayouts(const QQuickItem& item) {
    const bool isLayout = item.inherits("QQuickLayout");
    for (QQuickItem* child : item.childItems()) {
        if (!child->isVisible() || qobject_cast<ScreenItem*>(child)) continue;
        ArrangeNestedLayouts(*child);
        if (isLayout && child->inherits("QQuickLayout")) child->ensurePolished();
    }
}

ScreenItem::~ScreenItem() {
    if (Drawing* drawing = std::exchange(shown, nullptr); drawing && !reuses) {
        if (drawing->IsWorthKeeping()) Spare(*drawing);
        else delete drawing;
    }
    for (QObject* child : QObjectList(children())) delete dynamic_cast<Drawing*>(child);
}

void ScreenItem::MakeAhead(ui::Screen& screen, QSizeF size) {
    ScreenItem place;
    place.setSize(size);
    if (Drawing* drawing = place.TakeSpareOrMake(screen); drawing->item) place.Spare(*drawing);
}

void ScreenItem::SetField(ScreenField* newField) {
    if (field == newField) return;
    if (field) field->disconnect(this);
    field = newField;
    if (field) connect(field, &ScreenField::screenChanged, this, &ScreenItem::Update);
    emit fieldChanged();
    Update();
}

void ScreenItem::SetRow(const QVariant& handle) {
    if (handle.value<RowHandle>().expired()) return;  // On its way out it keeps what it shows.
    row = handle.value<RowHandle>();
    Update();
}

QQuickItem* ScreenItem::Item() const { return shown ? shown->item : nullptr; }

bool ScreenItem::IsActive() const { return shown && shown->screen->property("active").toBool(); }

void ScreenItem::componentComplete() {
    QQuickItem::componentComplete();
    Update();
}

void ScreenItem::geometryChange(const QRectF& now, const QRectF& before) {
    QQuickItem::geometryChange(now, before);
    if (now.size() != before.size()) polish();
    // What it has lent stays, or a hidden look would change its width in the middle of being laid out.
    if (Item() && width() > 0) Item()->setSize(size());
}

void ScreenItem::updatePolish() {
    if (Item()) ArrangeNestedLayouts(*Item());
}

void ScreenItem::Update() {
    if (!isComponentComplete()) return;
    ui::Screen* screen = field ? field->Screen() : row.lock().get();
    if (shown && screen && shown->screen->Followed() == screen) return;
    polish();  // Asked first, it comes after the layouts.

    const auto known = screen && reuses ? made.find(typeid(*screen)) : made.end();
    if (known == made.end() || known->second != shown) PutAway();
    if (known != made.end()) {
        shown = known->second;
        // First, or a text that tells its new height here would get its width in the middle of that.
        if (Item()) Item()->setSize(SizeOfLook(*this));
        shown->screen->Follow(screen);
    } else if (screen) {
        shown = TakeSpareOrMake(*screen);
        if (reuses) made[typeid(*screen)] = shown;
    }
    if (Item()) {
        Item()->setParentItem(this);
        Item()->setSize(SizeOfLook(*this));
    }
    TakeImplicitSize();
    emit itemChanged();
    emit activeChanged();
}

// Never deleted at once: one of its own buttons may be what led here.
void ScreenItem::PutAway() {
    Drawing* drawing = std::exchange(shown, nullptr);
    if (!drawing) return;
    if (!reuses && drawing->IsWorthKeeping()) return Spare(*drawing);
    drawing->LeaveScreen();
    if (reuses) return;
    drawing->setParent(this);  // So that it goes with its place at the latest.
    drawing->deleteLater();
}

void ScreenItem::Spare(Drawing& drawing) {
    drawing.screen->disconnect(this);
    drawing.item->disconnect(this);
    drawing.LeaveScreen();
    drawing.setParent(drawing.spares);
}

ScreenItem::Drawing* ScreenItem::TakeSpareOrMake(ui::Screen& screen) {
    auto* drawing =
        static_cast<Drawing*>(Looks::Spares().findChild<QObject*>(screen.Name(), Qt::FindDirectChildrenOnly));
    if (drawing) {
        drawing->setParent(this);
        drawing->screen->Follow(&screen);
        if (drawing->CanBeginAgain()) QMetaObject::invokeMethod(drawing->item, "beginAgain");
    } else {
        drawing = Make(screen);
    }
    if (!drawing->item) {
        screen.OnLookFailed();
        return drawing;
    }
    // QML takes all children of a place that it deletes for dead, so one that may outlast it is no child of it.
    if (!reuses && drawing->CanBeginAgain()) drawing->setParent(nullptr);
    connect(drawing->screen, &AnyField::stateChanged, this, &ScreenItem::activeChanged);
    connect(drawing->item, &QQuickItem::implicitWidthChanged, this, &ScreenItem::TakeImplicitSize);
    connect(drawing->item, &QQuickItem::implicitHeightChanged, this, &ScreenItem::TakeImplicitSize);
    return drawing;
}

ScreenItem::Drawing* ScreenItem::Make(ui::Screen& screen) {
    auto* drawing = new Drawing(this);
    drawing->setObjectName(screen.Name());
    auto* context = new QQmlContext(Looks::Engine().rootContext(), drawing);
    drawing->screen = static_cast<ScreenField*>(AnyField::For(screen, drawing));
    context->setContextProperty("v", QVariant::fromValue(drawing->screen->Fields()));

    QQmlComponent* shared = Looks::Of(screen.Name());
    if (!shared) return drawing;
    // A component of its own, since a look may hold another of its kind.
    QQmlComponent component(&Looks::Engine(), shared->url());
    drawing->item = qobject_cast<QQuickItem*>(component.beginCreate(context));
    if (!drawing->item) return qWarning() << component.errorString(), drawing;
    QQmlEngine::setObjectOwnership(drawing->item, QQmlEngine::CppOwnership);
    drawing->item->setParentItem(this);
    drawing->item->setWidth(SizeOfLook(*this).width());
    component.completeCreate();
    return drawing;
}

void ScreenItem::TakeImplicitSize() {
    setImplicitSize(Item() ? Item()->implicitWidth() : 0, Item() ? Item()->implicitHeight() : 0);
}

}  // namespace engine
