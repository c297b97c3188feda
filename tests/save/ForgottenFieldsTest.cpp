// A member that FIELDS doesn't name compiles and works, and is gone after a restart. So this reads the headers.
#include "core/GameData.h"
#include "core/SecureGameData.h"
#include "core/WorldData.h"
#include "engine/Files.h"

#include <gtest/gtest.h>

#include <fstream>
#include <regex>

namespace {

// The data members that stand above the first FIELDS of a header, each declaration on a line of its own.
std::vector<std::string> MembersIn(const std::string& header) {
    const std::regex noise(R"(\s*//.*| = (\{.*\}|[^,;])*|\{.*\}|<.*>)");
    const std::regex declaration(R"(    (?!static |using |template )[\w:]+ ([\w, ]+);)"), name(R"(\w+)");
    std::vector<std::string> members;
    std::ifstream file(engine::PackagedPath("looks") / header);  // A link to src/.
    for (std::string line; std::getline(file, line) && !line.starts_with("    FIELDS(");) {
        line = std::regex_replace(line, noise, "");
        if (std::smatch found; std::regex_match(line, found, declaration))
            members.insert(members.end(), std::sregex_token_iterator(found[1].first, found[1].second, name), {});
    }
    return members;
}

template <class T> void ExpectAllNamed(const std::string& header) {
    std::set<std::string> named;
    T().EachField([&](const char* name, const auto&) { named.insert(name); });
    const auto members = MembersIn(header);
    ASSERT_FALSE(members.empty()) << header << " can't be read";
    for (const std::string& member : members)
        EXPECT_TRUE(named.contains(member)) << member << " isn't saved: name it in the FIELDS of " << header;
}

TEST(ForgottenFields, TheLifeAndTheAccountHaveNone) {
    ExpectAllNamed<GameData>("core/GameData.h");
    ExpectAllNamed<WorldData>("core/WorldData.h");
    ExpectAllNamed<SecureGameData>("core/SecureGameData.h");
}

}  // namespace
