// A table whose rows stand in many files, so that an area joins it without editing a shared line:
//
//     const Enlist<Exhibit> EXHIBITS = {{"Medal", ShowMedal}, {"Podium", ShowPodium}};
//
// It is for what tries the game out. The game's own tables, in which order matters, stand in app/.
#pragma once
#include <algorithm>
#include <initializer_list>
#include <string_view>
#include <vector>

template <class Row> class Enlist {
public:
    Enlist(std::initializer_list<Row> rows, std::string_view file = __builtin_FILE()) {
        Table& table = TheTable();
        const auto place = std::ranges::upper_bound(table.files, file);
        table.rows.insert(table.rows.begin() + (place - table.files.begin()), rows);
        table.files.insert(place, rows.size(), file);
    }

    // In the order of their files' names, however the program was linked. Complete once main has begun.
    static const std::vector<Row>& All() { return TheTable().rows; }

private:
    struct Table {
        std::vector<Row> rows;
        std::vector<std::string_view> files;
    };
    static Table& TheTable() {
        static Table table;
        return table;
    }
};
