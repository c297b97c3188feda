/*
 * Checks how files are replaced and read, and how preferences outlast a reload from their file in
 * the test's home folder. What tells the cases apart is whether a call throws, gives nothing, or
 * leaves a report with Errors.
 */
#include "engine/Preferences.h"
#include "support/GameTest.h"

namespace {

using Files = EngineTest;
using testing::SizeIs;
namespace Preferences = engine::Preferences;

TEST_F(Files, AFailedReplacementLeavesTheOldFile) {
    const auto file = home.folder / "life";
    engine::ReplaceFile(file, "old");
    // /dev/full fails writes as a full disk does, so the new text is lost on its way through
    // life.tmp, before life is touched.
    std::filesystem::create_symlink("/dev/full", home.folder / "life.tmp");
    EXPECT_THROW(engine::ReplaceFile(file, "new"), std::system_error);
    EXPECT_EQ(engine::ReadFile(file), "old");
    // This succeeds only if the failed try left nothing in the way at life.tmp.
    engine::ReplaceFile(file, "new");
    EXPECT_EQ(engine::ReadFile(file), "new");
}

TEST_F(Files, AbsenceIsToldFromFailure) {
    EXPECT_EQ(engine::ReadFile(home.folder / "nothing"), std::nullopt);
    EXPECT_THROW(engine::ReadFile(home.folder), std::system_error);
    EXPECT_THROW(engine::ReadFile(home.folder / std::string(1000, 'a')), std::system_error);
    EXPECT_EQ(engine::ReadAsset("nothing"), "");
    EXPECT_THAT(Errors::TakeReported(), SizeIs(1));
}

TEST_F(Files, PreferencesLast) {
    Preferences::SetInt("Volume", 3);
    Preferences::SetString("Name", "Åsa \"O\"");
    Preferences::SetInt("Gone", 1);
    Preferences::DeleteKey("Gone");
    Preferences::Reload();
    EXPECT_EQ(Preferences::GetInt("Volume", 9), 3);
    EXPECT_EQ(Preferences::GetString("Name"), "Åsa \"O\"");
    EXPECT_FALSE(Preferences::HasKey("Gone"));
}

TEST_F(Files, DamagedPreferencesAreReportedOnceAndHaveTheirDefaults) {
    for (const char* damaged : {"{\"Volume\": 3", "{\"Volume\": \"loud\"}"}) {
        // Reload comes before the damage is written, so the file must be read at the first Get
        // after it.
        Preferences::Reload();
        engine::WriteFile(home.folder / "preferences.json", damaged);
        EXPECT_EQ(Preferences::GetInt("Volume", 9), 9);
        EXPECT_EQ(Preferences::GetInt("Volume", 8), 8);
        EXPECT_THAT(Errors::TakeReported(), SizeIs(1)) << damaged;
    }
}

}  // namespace
