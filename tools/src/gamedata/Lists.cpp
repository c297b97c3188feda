// Plain lists of words: the names of a culture, and the phrases of each key.
#include "gamedata/Readers.h"

#include <fmt/format.h>
#include <yaml-cpp/yaml.h>

#include <set>

namespace gamedata {
namespace {

std::vector<YAML::Node> DifferentTexts(const Source& source, const YAML::Node& list) {
    std::vector<YAML::Node> texts;
    std::set<std::string> seen;
    for (const YAML::Node& entry : source.List(list)) {
        const std::string text = source.Text(entry);
        if (text.empty()) continue;
        if (seen.insert(text).second) texts.push_back(entry);
        else source.Complain(entry, fmt::format("\"{}\" is in this list twice. Delete one.", text));
    }
    return texts;
}

}  // namespace

// A row holds a given name and a surname. They are paired so that each of either is in some row.
void ReadNames(const Source& source, const YAML::Node& root) {
    const auto lists = source.Block(root, {"male", "female", "surnames"});
    if (lists.size() < 3) return;
    const auto surnames = DifferentTexts(source, lists.at("surnames"));
    size_t nextSurname = 0;
    for (const char* gender : {"male", "female"}) {
        const auto givenNames = DifferentTexts(source, lists.at(gender));
        if (givenNames.empty() || surnames.empty()) continue;
        for (size_t index = 0; index < std::max(givenNames.size(), (surnames.size() + 1) / 2); index++) {
            const YAML::Node& given = givenNames[index % givenNames.size()];
            Row& row = source.tables.at("Name").Add(source.At(given));
            row["gender"] = gender;
            row["name_set"] = source.Stem();
            row["given_name"] = given.Scalar();
            row["surname"] = surnames[nextSurname++ % surnames.size()].Scalar();
        }
    }
}

void ReadPhrases(const Source& source, const YAML::Node& root) {
    for (const auto& [key, list] : source.Entries(root)) {
        for (const YAML::Node& phrase : DifferentTexts(source, list)) {
            Row& row = source.tables.at("string_replace").Add(source.At(phrase));
            row["to_replace"] = key;
            row["result"] = phrase.Scalar();
        }
    }
}

}  // namespace gamedata
