// A member that FIELDS doesn't name compiles and works, and is gone after a restart. So this asks the compiler for the
// members of every record that a save can hold. One that is left out on purpose is named in its record:
//     static constexpr auto NOT_SAVED = {"cachedRank", "onChanged"};
#include "save/SavedRecords.h"

#include <gmock/gmock.h>

#include <typeindex>

namespace {

// Listens to __builtin_dump_struct, which prints a record with its bases, and those members whole that are aggregates.
struct MemberNames {
    template <class... More> void operator()(std::string_view format, const More&... more) {
        if (format.starts_with("%s%s %s =")) {
            if constexpr (sizeof...(more) >= 3) Note(std::get<2>(std::tie(more...)));
            opensMember = format.ends_with('=');
        } else if (format.ends_with("{\n")) {
            insideMember.push_back(std::exchange(opensMember, false));
        } else if (format.ends_with("}\n")) {
            insideMember.pop_back();
        }
    }
    void Note(const auto& name) {
        if constexpr (std::convertible_to<decltype(name), std::string>)
            if (std::ranges::count(insideMember, true) == 0) names.insert(name);
    }

    std::multiset<std::string> names;
    std::vector<bool> insideMember;
    bool opensMember = false;
};

template <class Table> struct Search {
    template <class T> void Enter() {
        if constexpr (Record<T>) {
            if (entered.insert(typeid(T)).second) EnterRecord<T>();
        } else if constexpr (json::Shared<T>) {
            json::AnyKindOf<Table, std::remove_const_t<typename T::element_type>>([this]<class Kind> {
                this->template Enter<Kind>();
                return false;
            });
        } else if constexpr (json::Map<T>) {
            Enter<typename T::mapped_type>();
        } else if constexpr (json::Optional<T> || json::Sequence<T>) {
            Enter<typename T::value_type>();
        }
    }

    template <class T> void EnterRecord() {
        const auto record = std::make_unique<T>();
        MemberNames members;
        __builtin_dump_struct(record.get(), members);
        record->EachField([&]<class Member>(const char* name, const Member&) {
            if (const auto found = members.names.find(name); found != members.names.end()) members.names.erase(found);
            else faults.push_back(std::string(json::TypeName<T>()) + "::" + name + " is saved twice");
            this->template Enter<Member>();
        });
        StrikeExceptions<T>(members.names);
        // The standard library keeps its own, as in enable_shared_from_this.
        std::erase_if(members.names, [](const std::string& name) { return name.starts_with('_'); });
        for (const std::string& name : members.names)
            faults.push_back(std::string(json::TypeName<T>()) + "::" + name + " isn't saved");
    }

    template <class T> static void StrikeExceptions(std::multiset<std::string>& names) {
        if constexpr (requires { T::NOT_SAVED; })
            for (const char* name : T::NOT_SAVED) names.erase(name);
        if constexpr (requires { typename T::BaseRecord; }) StrikeExceptions<typename T::BaseRecord>(names);
    }

    std::set<std::type_index> entered;
    std::vector<std::string> faults;
};

TEST(ForgottenFields, NoRecordOfTheLifeOrTheAccountHasOne) {
    Search<SavedKinds> search;
    search.Enter<GameData>();
    search.Enter<SecureGameData>();
    for (const std::string& fault : search.faults) ADD_FAILURE() << fault << ": see its FIELDS or DERIVED_FIELDS";
}

struct Place {
    int x = 0, forgotten = 0;
    FIELDS(x)
};
struct Thing {
    static constexpr auto NOT_SAVED = {"cache"};
    std::string name, cache;
    FIELDS(name)
};
struct Sound : Thing {
    Place place;
    DERIVED_FIELDS(Thing, place)
};
struct WithoutItsBase : Thing {
    OrderedMap<int, std::shared_ptr<Sound>> sounds;
    FIELDS(sounds)
};

TEST(ForgottenFields, AreFoundHoweverDeepTheyLie) {
    Search<json::Kinds<>> search;
    search.Enter<std::vector<WithoutItsBase>>();
    EXPECT_THAT(search.faults,
                testing::ElementsAre("Place::forgotten isn't saved", "WithoutItsBase::name isn't saved"));
}

}  // namespace
