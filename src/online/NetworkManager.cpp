/*
 * Carries requests to the backend and turns their outcome into a value or nothing. The account,
 * life, deletion and event methods go through Call, which writes the body on a worker, gets the
 * token, posts, reads the answer on a worker and then sends off the time taken. Each Endpoint says
 * how long a request may last, how large its answer may be, and whether a failure goes to
 * ModalManager or only to the log. Pictures take a path of their own, without a token or a
 * measurement.
 */
#include "online/NetworkManager.h"

#include "core/year/ServerEvents.h"
#include "engine/Http.h"
#include "engine/Loop.h"
#include "online/FirebaseHelper.h"
#include "online/NetworkData.h"
#include "online/RemoteConfigHelper.h"
#include "online/Services.h"
#include "save/Json.h"
#include "ui/modal/ModalManager.h"
#include "util/DebugUtils.h"
#include "util/Errors.h"

#include <fmt/format.h>
#include <openssl/evp.h>

using namespace NetworkData;

namespace {

struct Endpoint {
    const char* path;
    const char* context;  // For the report of a failure. Null: it is only logged.
    // Values are given in order, so an endpoint that sets mostBytes has to give mostSeconds too,
    // as GET_EVENT does: 3 seconds and 64 KiB instead of 60 seconds and 32 MiB.
    double mostSeconds = 60;
    size_t mostBytes = 32 << 20;
};

constexpr Endpoint GET_ACCOUNT = {"/verified/getSecureGameData", "Error getting secure game data from server", 20};
constexpr Endpoint GET_LIFE = {"/verified/getGameData", "Error getting game data from server"};
constexpr Endpoint UPDATE_ACCOUNT = {"/verified/updateSecureGameData", "Error sending secure data to server", 20};
constexpr Endpoint UPDATE_LIFE = {"/verified/updateGameData", "Error sending game data to server"};
constexpr Endpoint DELETE_DATA = {"/verified/deleteData", "Error deleting cloud data", 20};
// The year goes on meanwhile, and its event comes from the database when this one is late.
constexpr Endpoint GET_EVENT = {"/verified/events/getEvent", nullptr, 3, 64 << 10};
constexpr Endpoint LOG_TIME = {"/verified/logging/requestResponseData", "Error sending a response time", 3, 64 << 10};

constexpr int NOT_FOUND = 404;
constexpr size_t MOST_BYTES_IN_PICTURE = 2 << 20;
// The kind is told from the first bytes of the body, not from the address or a header of the
// answer.
constexpr struct {
    std::string_view signature, type;
} PICTURE_KINDS[] = {{"\x89PNG\r\n\x1A\n", "image/png"}, {"\xFF\xD8\xFF", "image/jpeg"}};

const std::string& Backend() { return online::services.addresses.backend; }

// Saves are megabytes as JSON, so messages are written and read away from the main thread.
template <class Job> auto Aside(Job job) { return engine::OnWorker(std::move(job), engine::Lane::DISK); }

void NoteFailure(const Endpoint& endpoint, std::exception_ptr error) {
    if (endpoint.context) ModalManager::instance->HandleError(error, endpoint.context);
    else DebugUtils::Log(endpoint.path + (": " + Errors::Describe(error)));
}

Task<engine::HttpResponse> Post(const Endpoint& endpoint, std::string body, std::string authToken) {
    return engine::http->Send(
        {Backend() + endpoint.path, std::move(body), std::move(authToken), endpoint.mostSeconds, endpoint.mostBytes});
}

Task<> LogResponseTime(std::string authToken, ResponseTimeData measured) {
    // Goes through Post rather than Call, or each measurement would be measured and sent in its
    // turn, without end.
    const engine::HttpResponse response = co_await Post(LOG_TIME, json::Write(measured), authToken);
    // When the call itself didn't get through, that has been reported.
    if (!response.IsOk() && measured.responseCode != 0)
        NoteFailure(LOG_TIME, std::make_exception_ptr(std::runtime_error(response.Problem())));
}

// For a call without a body, and one whose answer is only its status.
struct Nothing {};

template <class Response, class Request> Task<std::optional<Response>> Call(Endpoint endpoint, Request request) try {
    // Without a backend the caller gets the same as after a failure, but nothing is reported.
    if (Backend().empty()) co_return std::nullopt;
    std::string body;
    if constexpr (!std::same_as<Request, Nothing>)
        body = co_await Aside([request = std::move(request)] { return json::Write(request); });
    const std::string authToken = co_await FirebaseHelper::instance->GetAuthToken();

    // The clock starts once the body is written and the token is there, so only the request is
    // timed. A quarter of a second is told as 250.
    const double start = engine::Now();
    engine::HttpResponse response = co_await Post(endpoint, std::move(body), authToken);
    ResponseTimeData measured = {Backend() + endpoint.path, response.status, int64_t((engine::Now() - start) * 1000)};
    constexpr bool IS_SAVE =
        std::same_as<Response, SecureGameDataResponseData> || std::same_as<Response, GameDataResponseData>;
    // A 404 to a request for a save means that there is none, and gives an empty save. For other
    // calls it is a failure.
    const bool hasNoSave = IS_SAVE && response.status == NOT_FOUND;
    std::optional<Response> answer;
    try {
        if (!response.IsOk() && !hasNoSave) throw std::runtime_error(response.Problem());
        // Whatever stands in for a backend that is down may say 200 or 404, and knows nothing of saves.
        if (response.body.starts_with('<')) throw std::runtime_error("The answer is a web page");
        // An answer that holds a default value is a success with nothing in it. One that holds no
        // value is a failure.
        if constexpr (std::same_as<Response, Nothing>) answer.emplace();
        else if (hasNoSave) answer.emplace();
        else answer = co_await Aside([text = std::move(response.body)] { return json::Read<Response>(text); });
    } catch (...) {
        // Caught here and not further below, so that a request with a bad answer still has its
        // time told.
        NoteFailure(endpoint, std::current_exception());
        // A call that may fail in silence has no status to show for it.
        if (!endpoint.context) measured.responseCode = 0;
    }
    // Not awaited, so the caller gets its answer without waiting for the measurement to arrive.
    LogResponseTime(authToken, measured);
    co_return answer;
} catch (...) {
    // Reached when writing the body, getting the token or sending the request throws. No time is
    // told then.
    NoteFailure(endpoint, std::current_exception());
    co_return std::nullopt;
}

// "https://host" of the backend.
std::string Origin() { return Backend().substr(0, Backend().find('/', std::string_view("https://").size())); }

// An address that holds the picture itself.
std::string DataAddress(std::string_view type, std::string_view bytes) {
    // The macro leaves room for the closing null that EVP_EncodeBlock writes, and the line with
    // the format reads up to that null.
    std::vector<uint8_t> letters(EVP_ENCODE_LENGTH(bytes.size()));
    EVP_EncodeBlock(letters.data(), reinterpret_cast<const uint8_t*>(bytes.data()), int(bytes.size()));
    return fmt::format("data:{};base64,{}", type, reinterpret_cast<const char*>(letters.data()));
}

}  // namespace

Task<NetworkManager::Payload> NetworkManager::GetSecureGameData() {
    const auto response = co_await Call<SecureGameDataResponseData>(GET_ACCOUNT, Nothing());
    // A save that doesn't exist comes through as an empty string, a failed request as nothing.
    // Callers must keep the two apart, or a lost connection would look like an empty cloud.
    co_return response ? Payload(response->data.ToString()) : std::nullopt;
}

Task<NetworkManager::Payload> NetworkManager::GetGameData(int slotNum) {
    const auto response = co_await Call<GameDataResponseData>(GET_LIFE, GameDataRequestData{slotNum});
    co_return response ? Payload(response->data.data.ToString()) : std::nullopt;
}

Task<bool> NetworkManager::UpdateSecureGameData(std::string data, bool shouldOverride) {
    const SecureGameDataRequestData request{shouldOverride, Bytes(data)};
    co_return (co_await Call<Nothing>(UPDATE_ACCOUNT, request)).has_value();
}

Task<bool> NetworkManager::UpdateGameData(int slotNum, std::string gameData, bool shouldOverride) {
    const GameDataRequestData request{slotNum, Bytes(gameData), shouldOverride};
    co_return (co_await Call<Nothing>(UPDATE_LIFE, request)).has_value();
}

Task<bool> NetworkManager::DeleteCloudData() { co_return (co_await Call<Nothing>(DELETE_DATA, Nothing())).has_value(); }

Task<std::optional<ZtEvent>> NetworkManager::GetEvent(int eventType, int age) {
    const auto response = co_await Call<EventResponseData>(GET_EVENT, EventRequestData{eventType, age});
    if (!response || response->eventString.empty()) co_return std::nullopt;
    co_return response->ToZtEvent();
}

std::shared_ptr<ServerEvents> NetworkManager::MakeServerEvents() {
    // The switch and the backend are looked up whenever isOn is asked, so a configuration that
    // arrives later still counts. The picture origin is fixed here, so the addresses must be set
    // before.
    return std::make_shared<ServerEvents>(
        ServerEvents{.isOn = [] { return !Backend().empty() && RemoteConfigHelper::instance->useServerEvents; },
                     .fetch = [](int eventType, int age) { return instance->GetEvent(eventType, age); },
                     .pictureOrigin = Origin()});
}

Task<> NetworkManager::LoadImageFromUrl(std::string url, std::weak_ptr<ui::Picture> uiImage) try {
    // The slash closes the host name. Without it, a longer name that begins with ours would match
    // too.
    if (Backend().empty() || !url.starts_with(Origin() + "/")) throw std::runtime_error("It is not on our host");
    const engine::HttpResponse response = co_await engine::http->Send({.url = url, .mostBytes = MOST_BYTES_IN_PICTURE});
    if (!response.IsOk()) throw std::runtime_error(response.Problem());
    const auto kind = std::ranges::find_if(PICTURE_KINDS,
                                           [&](const auto& each) { return response.body.starts_with(each.signature); });
    if (kind == std::end(PICTURE_KINDS)) throw std::runtime_error("It is neither a PNG nor a JPEG");
    // The picture may have gone while the answer was on its way, and then the result is dropped.
    if (const auto picture = uiImage.lock()) *picture = DataAddress(kind->type, response.body);
} catch (const std::exception& error) { DebugUtils::LogError(std::string("Error loading image: ") + error.what()); }
