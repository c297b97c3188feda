/*
 * Loads the CSV and YAML texts of a folder and turns them into tables of rows. ReadTables picks a
 * reader by a file's ending, and for YAML also by its path, and hands it a Source that refers to
 * the shared tables and problems. The Source methods check the shape of a node and, after a
 * complaint, give back what is usable or nothing, so that one run can find many problems. CSV
 * files must go first, because stories look up rows that come from them.
 */
#include "gamedata/Reading.h"

#include "gamedata/Readers.h"

#include <fmt/ranges.h>
#include <yaml-cpp/yaml.h>

#include <algorithm>
#include <fstream>
#include <sstream>

namespace gamedata {
namespace {

// Parsing errors end up here, and so does a YAML exception from a reader. The rest of that file is
// then skipped, while rows already made from it stay.
void ReadYaml(const Source& source, const std::string& text) {
    try {
        const YAML::Node root = YAML::Load(text);
        if (source.file.starts_with("events/")) ReadStories(source, root);
        else if (source.file.starts_with("names/")) ReadNames(source, root);
        else if (source.file == "phrases.yaml") ReadPhrases(source, root);
        else source.problems.push_back({{source.file}, "No table is made from this file. Move it, or delete it."});
    } catch (const YAML::Exception& error) {
        // The parser counts lines from 0 and people from 1.
        source.problems.push_back({{source.file, error.mark.line + 1},
                                   fmt::format("This is no YAML: {}. A text that holds \": \" or begins with a sign "
                                               "must stand in quotes.",
                                               error.msg)});
    }
}

}  // namespace

DataFiles LoadDataFiles(const std::filesystem::path& folder) {
    DataFiles files;
    for (const auto& entry : std::filesystem::recursive_directory_iterator(folder)) {
        if (entry.path().extension() != ".csv" && entry.path().extension() != ".yaml") continue;
        const std::ifstream file(entry.path());
        // Unlike bad content, a file that can't be opened ends the whole load.
        if (!file) throw std::runtime_error(fmt::format("Can't read {}.", entry.path().string()));
        // The name is relative to the folder, as in "events/x.yaml", because ReadYaml tells the
        // forms apart by how it begins.
        files[entry.path().lexically_relative(folder)] = (std::ostringstream() << file.rdbuf()).str();
    }
    return files;
}

Tables ReadTables(const DataFiles& files, Problems& problems) {
    Tables tables = EmptyTables();
    // Two passes, since the map is sorted by name: in a single one "events/..." would come before
    // "tables/jail_type.csv", and no charge would be found.
    for (const auto& [file, text] : files)
        if (file.ends_with(".csv")) ReadCsv({file, tables, problems}, text);
    for (const auto& [file, text] : files)
        if (file.ends_with(".yaml")) ReadYaml({file, tables, problems}, text);
    return tables;
}

std::string Source::Stem() const { return std::filesystem::path(file).stem(); }

Origin Source::At(const YAML::Node& node) const { return {file, std::max(1, node.Mark().line + 1)}; }

void Source::Complain(const YAML::Node& node, std::string text) const {
    problems.push_back({At(node), std::move(text)});
}

// Of keys that stand twice the first is kept. A vector holds them, since a map would sort them.
std::vector<std::pair<std::string, YAML::Node>> Source::Entries(const YAML::Node& block) const {
    std::vector<std::pair<std::string, YAML::Node>> entries;
    if (!block.IsMap()) {
        Complain(block, "Lines of the form \"key: value\" must stand here.");
        return entries;
    }
    for (const auto& entry : block) {
        const std::string& key = entry.first.Scalar();
        if (std::any_of(entries.begin(), entries.end(), [&](const auto& earlier) { return earlier.first == key; }))
            Complain(entry.first, fmt::format("\"{}\" stands here twice. Keep one.", key));
        else entries.emplace_back(key, entry.second);
    }
    return entries;
}

// A missing key is reported but not put into the result, so a caller must check for it before
// at().
std::map<std::string, YAML::Node> Source::Block(const YAML::Node& block, std::initializer_list<std::string_view> keys,
                                                std::initializer_list<std::string_view> optionalKeys) const {
    std::map<std::string, YAML::Node> values;
    for (const auto& [key, value] : Entries(block)) {
        if (std::count(keys.begin(), keys.end(), key) || std::count(optionalKeys.begin(), optionalKeys.end(), key))
            values.emplace(key, value);
        else Complain(value, fmt::format("\"{}\" means nothing here. Is it one of {}?", key, fmt::join(keys, ", ")));
    }
    // What is no map has had its complaint from Entries; without IsMap each key would add another.
    for (const std::string_view key : keys)
        if (block.IsMap() && !values.contains(std::string(key))) Complain(block, fmt::format("Add \"{}:\".", key));
    return values;
}

// An empty list is a problem too.
std::vector<YAML::Node> Source::List(const YAML::Node& list) const {
    if (list.IsSequence() && list.size() > 0) return {list.begin(), list.end()};
    Complain(list, "A list must stand here, each entry after a \"- \".");
    return {};
}

// A key with nothing after it is no scalar and draws the complaint, while a quoted empty text
// passes here.
std::string Source::Text(const YAML::Node& node) const {
    if (node.IsScalar()) return node.Scalar();
    Complain(node, "A text must stand here. If it holds \": \" or begins with a sign, put it in quotes.");
    return {};
}

}  // namespace gamedata
