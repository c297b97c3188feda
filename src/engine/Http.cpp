/*
 * Sends HTTPS requests from the network lane and hands each answer back through a Task. Send packs
 * all that a request needs into a shared Exchange, so the job doesn't touch the client, which may
 * be gone by then. Exchange::Run blocks its thread in an event loop of its own until the reply
 * ends, grows too large, runs out of time or is canceled. What goes wrong comes back as a text in
 * failure.
 */
#include "engine/Http.h"

#include "engine/Loop.h"
#include "engine/qt/Application.h"

#include <QNetworkAccessManager>
#include <QNetworkReply>
#include <QSslConfiguration>
#include <atomic>

namespace engine {
namespace {

// A cancellation only sets a flag and can't wake the loop, so this is about how long it may go
// unnoticed.
constexpr std::chrono::milliseconds CHECK_INTERVAL(20);
constexpr char TOO_LATE[] = "The server did not answer in time";

// One request, as the network's thread sees it.
struct Exchange {
    HttpResponse Run() const;
    QNetworkRequest Describe() const;
    // Null while it may go on.
    const char* ReasonToStop() const {
        return *isCancelled ? "The request was canceled" : deadline.hasExpired() ? TOO_LATE : nullptr;
    }

    HttpRequest request;
    std::string trustedCertificate;
    QDeadlineTimer deadline;
    std::shared_ptr<const std::atomic<bool>> isCancelled;
};

QNetworkRequest Exchange::Describe() const {
    QNetworkRequest described(QUrl(QString::fromStdString(request.url), QUrl::StrictMode));
    // A redirect is returned as the answer, so the token isn't carried on to another address.
    described.setAttribute(QNetworkRequest::RedirectPolicyAttribute, QNetworkRequest::ManualRedirectPolicy);
    // A packed answer could unfold to any size.
    described.setRawHeader("Accept-Encoding", "identity");
    if (request.json) described.setRawHeader("Content-Type", "application/json");
    if (request.bearerToken)
        described.setRawHeader("Authorization", QByteArray::fromStdString("Bearer " + *request.bearerToken));

    QSslConfiguration tls = QSslConfiguration::defaultConfiguration();
    tls.setPeerVerifyMode(QSslSocket::VerifyPeer);
    tls.setProtocol(QSsl::TlsV1_2OrLater);
    // Replaces the default authorities rather than adding to them.
    if (!trustedCertificate.empty())
        tls.setCaCertificates(QSslCertificate::fromData(QByteArray::fromStdString(trustedCertificate)));
    described.setSslConfiguration(tls);
    return described;
}

HttpResponse Exchange::Run() const {
    if (!request.url.starts_with("https://")) return {.failure = "The address is not an HTTPS address"};
    // A line break would end the header and let the token begin another.
    if (request.bearerToken && request.bearerToken->find_first_of("\r\n") != std::string::npos)
        return {.failure = "The token is malformed"};
    // What was canceled or ran out of time in the queue opens no connection.
    if (const char* reason = ReasonToStop()) return {.failure = reason};

    QEventLoop loop;
    QNetworkAccessManager manager;
    const QByteArray body = QByteArray::fromStdString(request.json.value_or(""));
    // The manager owns its replies too. Declared after it, this one is deleted first, and not
    // twice.
    const std::unique_ptr<QNetworkReply> reply(request.isPut  ? manager.put(Describe(), body)
                                               : request.json ? manager.post(Describe(), body)
                                                              : manager.get(Describe()));
    HttpResponse response;
    const auto stop = [&](const char* reason) {
        if (response.failure.empty()) response.failure = reason;
        loop.quit();
    };
    const auto takeBytes = [&] {
        // Checked before reading: with 900 bytes held and a limit of 1000, another 100 fit, and
        // 101 stop the request.
        if (response.body.size() + reply->bytesAvailable() > request.mostBytes) stop("The answer is too large");
        else if (reply->bytesAvailable() > 0) response.body += reply->readAll().toStdString();
    };
    QTimer watch;
    QObject::connect(&watch, &QTimer::timeout, &loop, [&] {
        if (const char* reason = ReasonToStop()) stop(reason);
    });
    QObject::connect(reply.get(), &QNetworkReply::readyRead, &loop, takeBytes);
    QObject::connect(reply.get(), &QNetworkReply::finished, &loop, &QEventLoop::quit);
    watch.start(CHECK_INTERVAL);
    // A reply that ended before the connections were made may send no further signal to end the
    // wait.
    if (!reply->isFinished()) loop.exec();
    takeBytes();
    // The reply outlives the response and the lambdas, which a late signal would still call.
    reply->disconnect(&loop);

    // 0 when no answer came, so the test below takes an error then as a failure, while a 404
    // passes with its body.
    response.status = reply->attribute(QNetworkRequest::HttpStatusCodeAttribute).toInt();
    response.contentType = reply->rawHeader("Content-Type").toStdString();
    // Qt also calls it an error when a server says no.
    if (response.failure.empty() && reply->error() != QNetworkReply::NoError && response.status < 400)
        response.failure = reply->errorString().toStdString();
    if (!response.failure.empty()) response.body.clear();
    return response;
}

class HttpsClient : public Http {
public:
    explicit HttpsClient(std::string trustedCertificate) : trustedCertificate(std::move(trustedCertificate)) {
        StartApplication();
    }
    // Running requests share the flag and stop at their next check; nothing here waits for them.
    ~HttpsClient() override { *isCancelled = true; }

    Task<HttpResponse> Send(HttpRequest request) override {
        const double seconds = request.mostSeconds;
        const auto exchange = std::make_shared<Exchange>(
            Exchange{std::move(request), trustedCertificate, QDeadlineTimer(qint64(seconds * 1000)), isCancelled});
        const Task<HttpResponse> result;
        const auto response = std::make_shared<HttpResponse>();
        // The limit also holds for a request that still waits behind a slow one.
        const Subscription limit = After(seconds, [result] { result.Finish({.failure = TOO_LATE}); });
        StartJob(
            Lane::NETWORK, [exchange, response] { *response = exchange->Run(); },
            [result, response, limit](std::exception_ptr error) {
                result.Finish(error ? HttpResponse{.failure = "The request failed"} : std::move(*response));
            });
        return result;
    }

    // Requests sent so far hold the old flag, and later ones get a fresh one that isn't set.
    void CancelAll() override { *std::exchange(isCancelled, std::make_shared<std::atomic<bool>>()) = true; }

private:
    std::string trustedCertificate;
    std::shared_ptr<std::atomic<bool>> isCancelled = std::make_shared<std::atomic<bool>>();
};

}  // namespace

std::unique_ptr<Http> MakeHttpsClient(std::string trustedCertificate) {
    return std::make_unique<HttpsClient>(std::move(trustedCertificate));
}

}  // namespace engine
