// Requests to servers. This one is its own double: it reaches no network, notes what was sent, and answers as a test
// tells it to. The game on a display gets the real client of MakeHttpsClient. Main thread only.
#pragma once
#include "util/Task.h"

#include <functional>
#include <memory>
#include <optional>
#include <string>
#include <vector>

namespace engine {

struct HttpRequest {
    std::string url;
    std::optional<std::string> json;  // It makes the request a POST, even when it is empty.
    std::optional<std::string> bearerToken;
    double mostSeconds = 10;     // From Send to the last byte.
    size_t mostBytes = 1 << 20;  // Of the answer.
    bool isPut = false;          // In place of a POST.
};

struct HttpResponse {
    bool IsOk() const { return failure.empty() && status >= 200 && status < 300; }
    // What went wrong, for a log.
    std::string Problem() const { return failure.empty() ? "HTTP status " + std::to_string(status) : failure; }

    int status = 0;  // 0 when none came.
    std::string body, contentType;
    std::string failure;  // Why no whole answer came. There is no body then.
};

struct Http {
    virtual ~Http() = default;
    // Never throws: whatever goes wrong is in the response.
    virtual Task<HttpResponse> Send(HttpRequest request) {
        sent.push_back(request);
        co_return answer ? co_await answer(request) : HttpResponse{.failure = "There is no network"};
    }
    // Breaks off all that is under way, so that no server holds up the end of the game.
    virtual void CancelAll() {}

    std::vector<HttpRequest> sent;
    std::function<Task<HttpResponse>(const HttpRequest&)> answer;
};

inline std::unique_ptr<Http> http = std::make_unique<Http>();

// Speaks only HTTPS, and only to a server whose certificate is in order. It follows no redirect and keeps no cookie, so
// a token goes nowhere but to the address of its own request. Requests go out one at a time, in the order of Send.
// A certificate, as PEM, is trusted in place of the system's authorities.
std::unique_ptr<Http> MakeHttpsClient(std::string trustedCertificate = {});

}  // namespace engine
