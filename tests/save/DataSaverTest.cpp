// The files themselves: their form, and what is left of them after the worst.
#include "save/SaveTest.h"

#include <openssl/evp.h>
#include <sys/ptrace.h>
#include <sys/wait.h>
#include <unistd.h>

namespace {

using DataSaver::Place;
using DataSaver::Source;
using testing::ElementsAre;

// A thread of an earlier test may hold a lock of the sanitizer's allocator at the moment of a fork. The child then
// waits for ever, and is killed where it stands.
constexpr int SECONDS_UNTIL_STUCK = 10, MOST_STUCK_CHILDREN = 3;

// A save is marked by its lifePoints, such as 1 for the older and 2 for the newer, so the number
// that Load gives back tells which file it came from.
struct SaveFile : EngineTest {
    static DataSaver::Snapshot Points(int lifePoints) {
        SecureGameData account;
        account.lifePoints = lifePoints;
        return DataSaver::TakeSnapshot(account);
    }
    // Leaves the file and its backup with the same mark, so whatever differs later was done by the
    // step under test.
    static void Save(int lifePoints, const Place& to) {
        DataSaver::SaveData(Points(lifePoints), to.path);
        DataSaver::CreateBackup(to.path);
    }
    static int Load(const Place& from) { return DataSaver::LoadData<SecureGameData>(from).record->lifePoints; }

    // Runs `work` in a process of its own, and kills that when it enters or leaves a system call for the n-th time.
    // False when it came to its end before.
    bool KillAtStep(int step, const std::function<void()>& work) {
        // What `work` changes in memory stays in the child, so the tests judge it by the files
        // that it leaves on the disk.
        const pid_t child = fork();
        if (child == 0) {
            if (ptrace(PTRACE_TRACEME, 0, nullptr, nullptr) != 0) _exit(1);
            // The child stops itself before `work` begins, so that the parent has it in hand from
            // the start. Step 0 kills it right here, with nothing done yet.
            raise(SIGSTOP);
            alarm(SECONDS_UNTIL_STUCK);
            work();
            _exit(0);
        }
        int status = 0;
        // Each turn handles one stop of the child. While steps are left, PTRACE_SYSCALL lets it
        // run to the next entry or exit of a system call; after that it is killed, and the next
        // waitpid reports the death and ends the loop. The alarm shows up as a stop too, and marks
        // the child as stuck.
        while (waitpid(child, &status, 0) == child && WIFSTOPPED(status)) {
            const bool isStuck = WSTOPSIG(status) == SIGALRM;
            stuckChildren += isStuck;
            step-- > 0 && !isStuck ? ptrace(PTRACE_SYSCALL, child, nullptr, nullptr) : kill(child, SIGKILL);
        }
        // A stuck child counts as killed, so the caller goes on to the next step. Without this
        // limit, work that hangs by itself would keep AfterEveryKill going for ever.
        if (stuckChildren > MOST_STUCK_CHILDREN) throw std::runtime_error("The work never ends");
        // Exit code 1 means that the child couldn't be traced, which must not pass for work that
        // was done.
        EXPECT_TRUE(WIFSIGNALED(status) ? WTERMSIG(status) == SIGKILL : WEXITSTATUS(status) == 0) << status;
        return WIFSIGNALED(status);
    }

    // All that `look` finds after a kill at each step of `work`.
    template <class Look> auto AfterEveryKill(std::function<void()> prepare, std::function<void()> work, Look look) {
        std::set<decltype(look())> found;
        // The first child to outlive its steps ends the loop, but `look` still runs after it. So
        // `found` also holds the outcome of work that was left to finish.
        for (int step = 0, wasKilled = true; wasKilled; step++) {
            for (const auto& name : SaveFileNames()) std::filesystem::remove(engine::PrivateFolder() / name);
            prepare();
            wasKilled = KillAtStep(step, work);
            found.insert(look());
        }
        return found;
    }

    const Place place = SaveFiles::OfAccount();
    int stuckChildren = 0;
};

TEST_F(SaveFile, IsGzipInsideAesWithAFreshVector) {
    const auto snapshot = Points(3);
    DataSaver::SaveData(snapshot, place.path);
    const std::string file = *engine::ReadFile(place.path);
    DataSaver::SaveData(snapshot, place.path);
    EXPECT_NE(file, engine::ReadFile(place.path));

    const auto* bytes = reinterpret_cast<const unsigned char*>(file.data());
    unsigned char key[16], plain[32];
    int length = 0;
    // The first 16 bytes of the file serve twice, as salt for the key and as the cipher's initial
    // vector; the encrypted text starts at byte 16. DataSaver has no part in this, so changing its
    // reading and writing together still fails here.
    PKCS5_PBKDF2_HMAC_SHA1("vexoRmaKe1tpOlgrIn5Q&zud", 24, bytes, 16, 100, 16, key);
    EVP_CIPHER_CTX* context = EVP_CIPHER_CTX_new();
    EVP_DecryptInit(context, EVP_aes_128_cbc(), key, bytes);
    // Two blocks go in, but OpenSSL holds back the last while padding is on, so only the first 16
    // bytes of `plain` are filled.
    EVP_DecryptUpdate(context, plain, &length, bytes + 16, 32);
    EVP_CIPHER_CTX_free(context);
    EXPECT_EQ(std::string(plain, plain + 16), DataSaver::SaveDataToByteArray(snapshot).substr(0, 16));
    EXPECT_THAT(std::string(plain, plain + 2), "\x1F\x8B");
    EXPECT_THAT(DataSaver::Unwrap(file),
                testing::StartsWith(R"({"data":{"__type":"SecureGameData,Brindle","value":{"id":)"));
}

TEST_F(SaveFile, LoadsInEveryWrappingOfEarlierVersions) {
    using DataSaver::Compress, DataSaver::Encrypt;
    const std::string document = Points(3).ToDocument(), bare = R"({"lifePoints" : 3})";
    // All four go to the same path, so the loader must tell from the bytes how many layers to take
    // off, from none to four. The last also lacks the outer "data" object.
    for (const std::string& file : {document, Compress(document), Encrypt(Compress(Compress(document))),
                                    Encrypt(Compress(Encrypt(Compress(bare))))}) {
        engine::WriteFile(place.path, file);
        EXPECT_EQ(Load(place), 3);
    }
    std::filesystem::remove(place.path);
    engine::WriteFile(place.legacyPath, DataSaver::EncryptDecrypt(R"({"$id":"0","version":"é😀","lifePoints":4})"));
    const auto legacy = DataSaver::LoadData<SecureGameData>(place);
    EXPECT_EQ(legacy.source, Source::LEGACY_FILE);
    EXPECT_EQ(legacy.record->version, "é😀");
}

TEST_F(SaveFile, IsNeverMistakenForAnEmptyRecord) {
    // None of these may come back as a GameData full of defaults. The last is a sound document,
    // but of another record.
    for (const std::string& text : {std::string(R"({"error":"busy"})"), std::string(R"({"data":null})"),
                                    std::string(R"({"data":{"__type":"GameData,x"}})"), Points(1).ToDocument()})
        EXPECT_THROW(DataSaver::FromDocument<GameData>(text), std::runtime_error) << text;
}

TEST_F(SaveFile, ThatUnpacksWithoutEndIsRefused) {
    // Blanks after a JSON value are allowed, so nothing but the unpacked size, 65 MiB from a small
    // file, can be the reason to refuse it.
    const std::string bomb = DataSaver::Compress(R"({"lifePoints":1})" + std::string(65 << 20, ' '));
    EXPECT_THAT([&] { DataSaver::Unwrap(bomb); },
                testing::ThrowsMessage<std::runtime_error>(testing::HasSubstr("large")));
}

TEST_F(SaveFile, SurvivesAKillAtEveryStepOfAWrite) {
    const auto look = [&] {
        const engine::Path unfinished = place.path.string() + ".tmp";
        // Has to be asked before Load, which clears the .tmp away. If it holds anything, it must
        // be the whole new save, and Load has to take it.
        const bool isWritten = !engine::ReadFile(unfinished).value_or("").empty();
        const int points = Load(place);
        EXPECT_TRUE(!isWritten || points == 2) << "A whole save was passed over";
        EXPECT_EQ(ReadSave<SecureGameData>(place.path)->lifePoints, points);
        return std::pair(points, ReadSave<SecureGameData>(BackupOf(place))->lifePoints);
    };
    // The kill came before the new file counted, between SaveData and CreateBackup, or after both.
    // A pair of 1 and 2 would mean a backup newer than its file.
    EXPECT_THAT(AfterEveryKill([&] { Save(1, place); }, [&] { Save(2, place); }, look),
                ElementsAre(std::pair(1, 1), std::pair(2, 1), std::pair(2, 2)));
}

TEST_F(SaveFile, SurvivesAKillAtEveryStepOfARecovery) {
    // Load repairs the damaged file from its backup. Wherever that is cut short, a second Load
    // must still find 1.
    EXPECT_THAT(
        AfterEveryKill([&] { Save(1, place), Damage(place.path); }, [&] { Load(place); }, [&] { return Load(place); }),
        ElementsAre(1));
}

TEST_F(SaveFile, SeveralAreSwappedAllOrNothingWhereverTheKillComes) {
    const Place other = SaveFiles::OfLife(1);
    const auto swap = [&] {
        // A kill between these two leaves a 2 staged for `other` but none for `place`, and the
        // outcome must then be 1 and 1.
        DataSaver::Stage(Points(2), other.path), DataSaver::Stage(Points(2), place.path);
        DataSaver::FinishSwap({other}, place);
    };
    const auto look = [&] { return DataSaver::FinishSwap({other}, place), std::pair(Load(other), Load(place)); };
    EXPECT_THAT(AfterEveryKill([&] { Save(1, other), Save(1, place); }, swap, look),
                ElementsAre(std::pair(1, 1), std::pair(2, 2)));
}

TEST_F(SaveFile, HalfWrittenIsNoDamage) {
    Save(1, place);
    // 96 bytes are six whole cipher blocks, so the length alone doesn't show that the text is cut.
    engine::WriteFile(place.path.string() + ".tmp",
                      DataSaver::Encrypt(DataSaver::SaveDataToByteArray(Points(2))).substr(0, 96));
    EXPECT_EQ(DataSaver::LoadData<SecureGameData>(place).source, Source::FILE);
    EXPECT_EQ(Load(place), 1);
    EXPECT_THAT(SaveFileNames(), ElementsAre("snekXX.dat", "snekXX.dat.bac"));
}

TEST_F(SaveFile, CutOrFlippedAnywhereGivesWayToItsBackup) {
    Save(1, place);
    // What fills whole blocks is followed by one of mere padding, where a flip may do no harm.
    std::string newer;
    do newer = DataSaver::SaveDataToByteArray(Points(2));
    while (newer.size() % 16 == 0);
    const std::string good = DataSaver::Encrypt(newer);
    for (size_t at = 0; at < good.size(); at++) {
        std::string flipped = good;
        // Flips one bit, a different one from byte to byte: bit 0 at byte 0, bit 2 at byte 10.
        flipped[at] ^= char(1 << at % 8);
        // At 0 the cut leaves an empty file, which must count as damaged and not as absent.
        for (const std::string& damaged : {good.substr(0, at), flipped}) {
            ASSERT_ANY_THROW(DataSaver::DeserializeCloudByteArray<SecureGameData>(damaged)) << at;
            if (at % 16 != 0) continue;  // The disk is slow, so only once for each block of the cipher.
            engine::WriteFile(place.path, damaged);
            // A backup made from a damaged file would destroy the only good copy.
            EXPECT_ANY_THROW(DataSaver::CreateBackup(place.path)) << at;
            const auto loaded = DataSaver::LoadData<SecureGameData>(place);
            ASSERT_EQ(loaded.source, Source::BACKUP) << at;
            ASSERT_EQ(engine::ReadFile(place.path), engine::ReadFile(BackupOf(place)));
            // The damaged bytes are set aside, not lost, when the backup takes their place.
            ASSERT_EQ(engine::ReadFile(place.path.string() + ".old1"), damaged);
            std::filesystem::remove(place.path.string() + ".old1");
        }
    }
}

TEST_F(SaveFile, DamageIsNotAbsenceAndIsLeftAsItIs) {
    EXPECT_EQ(DataSaver::LoadData<SecureGameData>(place).source, Source::NONE);
    Save(1, place);
    Damage(place.path), Damage(BackupOf(place));
    EXPECT_ANY_THROW(Load(place));
    EXPECT_THAT(SaveFileNames(), ElementsAre("snekXX.dat", "snekXX.dat.bac"));
}

TEST_F(SaveFile, DigestsTellAChangedText) {
    EXPECT_THAT(DataSaver::Hash("abc"), testing::StartsWith("ba7816bf8f01cfea"));
    DataSaver::SaveHash("abc", true);
    EXPECT_TRUE(DataSaver::VerifyHash("abc", true));
    EXPECT_FALSE(DataSaver::VerifyHash("abd", true));
    // Nothing was saved under `false` here, and a text without a stored digest passes.
    EXPECT_TRUE(DataSaver::VerifyHash("abd", false));
}

}  // namespace
