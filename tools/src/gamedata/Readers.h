// One reader for each form that data is written in.
#pragma once
#include "gamedata/Tables.h"

#include <yaml-cpp/node/node.h>

#include <initializer_list>

namespace gamedata {

// A file while it is read. A value of the wrong shape is a problem, and reads as empty.
struct Source {
    // Its name without folder and ending.
    std::string Stem() const;
    Origin At(const YAML::Node& node) const;
    void Complain(const YAML::Node& node, std::string text) const;

    // The entries of a block, in their order.
    std::vector<std::pair<std::string, YAML::Node>> Entries(const YAML::Node& block) const;
    // The same by name, for a block that may hold these keys only and must hold all but the optional ones.
    std::map<std::string, YAML::Node> Block(const YAML::Node& block, std::initializer_list<std::string_view> keys,
                                            std::initializer_list<std::string_view> optionalKeys = {}) const;
    std::vector<YAML::Node> List(const YAML::Node& list) const;
    std::string Text(const YAML::Node& node) const;

    std::string file;
    Tables& tables;
    Problems& problems;
};

void ReadCsv(const Source& source, std::string_view text);
void ReadNames(const Source& source, const YAML::Node& root);
void ReadPhrases(const Source& source, const YAML::Node& root);
// After the tables, since a charge is written by its name.
void ReadStories(const Source& source, const YAML::Node& root);

}  // namespace gamedata
