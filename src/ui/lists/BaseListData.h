// Any record on its way through a list, together with the kind of row that shows it. The record derives from nothing.
//
//     friendsList.SetItems(ListOf<PersonListObj>(friends));
//     friendsList.OnBaseListDataSelected = [](const BaseListData& picked) { Visit(picked.As<Person>()); };
#pragma once
#include "engine/Screen.h"

#include <typeinfo>

class BaseListData {
public:
    // How the rows of one kind are made and filled.
    struct RowKind {
        // Keeps a row that is of this kind already.
        void (*make)(std::shared_ptr<ui::Screen>& row);
        std::function<void(ui::Screen& row, const BaseListData& data)> fill;
    };

    BaseListData() = default;
    // Without a kind of row it only stands for its record, which is enough for a selection.
    template <class T> BaseListData(std::shared_ptr<T> shared, std::shared_ptr<const RowKind> rowKind = {})
        : rowKind(std::move(rowKind)) {
        using Plain = std::remove_const_t<T>;
        if (!shared) return;
        given = const_cast<Plain*>(shared.get());
        wholeType = &typeid(*static_cast<Plain*>(given));
        castGiven = Cast<Plain>;
        if constexpr (std::is_polymorphic_v<Plain>) record = {shared, dynamic_cast<void*>(static_cast<Plain*>(given))};
        else record = {shared, given};
    }

    // The record as its own class, as what it was listed as, or as a base that this names as its BaseRecord (which
    // DERIVED_FIELDS does). Null for any other class.
    template <class T> std::shared_ptr<T> As() const {
        if (!record) return nullptr;
        if (typeid(T) == *wholeType) return std::static_pointer_cast<T>(record);
        if (void* found = castGiven(given, typeid(T))) return {record, static_cast<T*>(found)};
        return nullptr;
    }

    explicit operator bool() const { return record != nullptr; }
    // The same record, whatever shows it.
    bool operator==(const BaseListData& other) const { return record == other.record; }

    const std::shared_ptr<void>& GetRecord() const { return record; }
    const RowKind* GetRowKind() const { return rowKind.get(); }

private:
    template <class T> static void* Cast(void* pointer, const std::type_info& wanted) {
        if (wanted == typeid(T)) return pointer;
        if constexpr (requires { requires !std::same_as<T, typename T::BaseRecord>; }) {
            using Base = typename T::BaseRecord;
            return Cast<Base>(static_cast<Base*>(static_cast<T*>(pointer)), wanted);
        }
        return nullptr;
    }

    std::shared_ptr<void> record;
    std::shared_ptr<const RowKind> rowKind;
    void* given = nullptr;
    const std::type_info* wholeType = nullptr;
    void* (*castGiven)(void*, const std::type_info&) = nullptr;
};

using ListItems = std::vector<BaseListData>;

namespace lists {

template <class T> std::shared_ptr<T> Shared(std::shared_ptr<T> record) { return record; }
template <class T> std::shared_ptr<T> Shared(T record) { return std::make_shared<T>(std::move(record)); }

template <class Row, class T, class... Wire> std::shared_ptr<const BaseListData::RowKind> RowKindOf(Wire... wire) {
    const auto make = [](std::shared_ptr<ui::Screen>& row) {
        const ui::Screen* old = row.get();
        if (!old || typeid(*old) != typeid(Row)) row = std::make_shared<Row>();
    };
    const auto fill = [wire...](ui::Screen& screen, const BaseListData& data) {
        Row& row = static_cast<Row&>(screen);
        const std::shared_ptr<T> record = data.As<T>();
        if constexpr (requires { row.UpdateObj(record); }) row.UpdateObj(record);
        else row.UpdateObj(*record);
        (wire(row, record), ...);
    };
    return std::make_shared<BaseListData::RowKind>(BaseListData::RowKind{make, fill});
}

}  // namespace lists

// Records as rows of one kind: shared records stay themselves, plain ones are copied. A Row shows one with
// UpdateObj(const T&), or UpdateObj(std::shared_ptr<T>) when its buttons need it. After that `wire(row, record)` may
// give it actions.
template <class Row, class Records, class... Wire> ListItems ListOf(const Records& records, Wire... wire) {
    using T = typename decltype(lists::Shared(*std::begin(records)))::element_type;
    const auto kind = lists::RowKindOf<Row, T>(wire...);
    ListItems items;
    items.reserve(std::size(records));
    for (const auto& record : records) items.emplace_back(lists::Shared(record), kind);
    return items;
}

// One record, for a list with several kinds of row.
template <class Row, class T, class... Wire> BaseListData ItemOf(T record, Wire... wire) {
    auto shared = lists::Shared(std::move(record));
    return {shared, lists::RowKindOf<Row, typename decltype(shared)::element_type>(wire...)};
}

// Those of the records that are a T.
template <class T> std::vector<std::shared_ptr<T>> RecordsOf(const ListItems& items) {
    std::vector<std::shared_ptr<T>> records;
    for (const BaseListData& item : items)
        if (auto record = item.As<T>()) records.push_back(std::move(record));
    return records;
}
