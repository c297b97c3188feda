// A backend on this machine, reached by the real client over TLS, and a game that can sign in to it.
#pragma once
#include "engine/Http.h"
#include "online/DeveloperSignIn.h"
#include "online/NetworkData.h"
#include "online/TlsServer.h"
#include "save/Json.h"
#include "save/SaveTest.h"
#include "save/cloud/CloudServicesHelper.h"

#include <mutex>

// What a server can do wrong. A LATE one does what it is asked, but its answer never comes in time.
enum class Fault { NONE, LATE, REFUSED, HALF, NOT_JSON, CUT_SAVE, OTHER_RECORD };

struct Backend {
    static constexpr int ACCOUNT = -1, ANYTHING_ELSE = -2;

    // The slot that a request is about.
    static int SubjectOf(std::string_view path, const std::string& body) {
        if (path.ends_with("SecureGameData")) return ACCOUNT;
        return path.ends_with("GameData") ? json::Read<NetworkData::GameDataRequestData>(body).slotNum : ANYTHING_ELSE;
    }

    Fault FaultFor(std::string_view path, const std::string& body) const {
        const bool isHit = path.find(faultyVerb) != path.npos && SubjectOf(path, body) == faultySubject;
        return isHit ? fault : Fault::NONE;
    }

    TlsServer::Answer Handle(const TlsServer::Request& request) {
        using namespace NetworkData;
        using enum TlsServer::Delivery;
        const Fault now = FaultFor(request.path, request.body);
        const int subject = SubjectOf(request.path, request.body);
        if (request.head.find("Bearer token\r\n") == std::string::npos) return {401};
        if (now == Fault::REFUSED) return {503, "{}"};
        if (now == Fault::NOT_JSON) return {200, "<html>Back soon</html>"};

        std::string answer = "{}";
        if (request.path == "/verified/deleteData") saves.clear();
        else if (request.path.starts_with("/verified/update")) {
            saves[subject] = json::Read<GameDataRequestData>(request.body).data.ToString();
            uploads.push_back(subject);
        } else if (saves.contains(subject)) {
            std::string save = saves.at(now != Fault::OTHER_RECORD ? subject : subject == ACCOUNT ? 0 : ACCOUNT);
            if (now == Fault::CUT_SAVE) save.resize(save.size() / 2);
            const SlotData slot{1, Bytes(save)};
            answer = subject == ACCOUNT ? json::Write(slot) : json::Write(GameDataResponseData{slot});
        } else if (saysNotFound && subject != ANYTHING_ELSE) return {404, "{}"};
        return {200, answer, "", now == Fault::LATE ? NEVER : now == Fault::HALF ? HALF : WHOLE};
    }

    std::map<int, std::string> saves;
    std::vector<int> uploads;
    bool saysNotFound = false;  // For a save that it lacks.
    Fault fault = Fault::NONE;
    std::string faultyVerb;
    int faultySubject = ACCOUNT;
};

// Ada's life in slot 0, on screen. She has not signed in yet.
struct CloudTest : SaveTest {
    static constexpr double PATIENCE_WITH_LATE_ANSWER = 0.3;

    CloudTest() {
        online::services = {.addresses = {server.url},
                            .gameServices = std::make_shared<online::DeveloperGameServices>(),
                            .account = std::make_shared<online::DeveloperAccount>("token")};
        engine::http->answer = [this](engine::HttpRequest request) {
            const std::lock_guard guard(lock);
            if (backend.FaultFor(request.url, *request.json) == Fault::LATE)
                request.mostSeconds = PATIENCE_WITH_LATE_ANSWER;
            return client->Send(request);
        };
        EXPECT_TRUE(Restart());
    }
    ~CloudTest() override { player.Quit(); }

    static CloudServicesHelper& Cloud() { return *CloudServicesHelper::instance; }

    // Once no request is on its way.
    Backend& Server() {
        engine::WaitFor(engine::Lane::NETWORK);
        const std::lock_guard guard(lock);
        return backend;
    }
    void Break(const char* verb, int subject, Fault fault) {
        Server().fault = fault, backend.faultyVerb = verb, backend.faultySubject = subject;
    }
    void Mend() {
        Server().fault = Fault::NONE;
        Errors::TakeReported();
    }
    std::shared_ptr<GameData> LifeInCloud(int slotID = 0) {
        return DataSaver::DeserializeCloudByteArray<GameData>(Server().saves.at(slotID));
    }

    // What another phone has left there: Kofi in slot 0, and Esi, who is played, in slot 2.
    void PutOtherAccountInCloud() {
        SecureGameData account;
        account.currentSaveSlot = 2;
        for (const auto& [slotID, name] : {std::pair{0, "Kofi"}, {2, "Esi"}}) {
            const auto life = LifeOnDisk();
            life->firstName = name;
            account.saveSlotsList.push_back(SaveSlotUtils::Summarize(*life, slotID));
            Server().saves[slotID] = DataSaver::SaveDataToByteArray(DataSaver::TakeSnapshot(*life));
        }
        Server().saves[Backend::ACCOUNT] = DataSaver::SaveDataToByteArray(DataSaver::TakeSnapshot(account));
    }

    // Everything on a phone, so that a test can have two and pick up one or the other.
    using Phone = std::map<engine::Path, std::string>;
    // Ends the game, starts it on that phone, and gives the one that was put down.
    Phone SwitchTo(const Phone& next) {
        Phone last;
        Restart([&] {
            engine::WaitFor(engine::Lane::DISK);
            for (const auto& file : std::filesystem::directory_iterator(engine::PrivateFolder()))
                if (file.is_regular_file()) last[file] = engine::ReadFile(file).value();
            for (const auto& [file, bytes] : last) std::filesystem::remove(file);
            for (const auto& [file, bytes] : next) engine::WriteFile(file, bytes);
        });
        return last;
    }

    void Press(std::initializer_list<const char*> buttons) {
        for (const char* button : buttons) player.Press(button);
    }
    void SignIn() { Press({"cloudIconBtn", "signInBtn"}); }
    // Until an automatic upload has had its chance.
    static void WaitForSync() {
        for (int seconds = 0; seconds < CloudServicesHelper::AUTO_CLOUD_SAVE_SECONDS + 1; seconds++)
            engine::RunFrame(1);
        engine::Settle();
    }
    static void Earn(double money) {
        Life().money = money;
        Saves().Save();
    }

private:
    std::mutex lock;
    Backend backend;
    TlsServer server{[this](const TlsServer::Request& request) {
        const std::lock_guard guard(lock);
        return backend.Handle(request);
    }};
    std::unique_ptr<engine::Http> client = engine::MakeHttpsClient(server.certificatePem);
};
