// The real client, against a real server on this machine.
#include "engine/Http.h"

#include "online/TlsServer.h"
#include "support/GameTest.h"

#include <atomic>

namespace {

using testing::HasSubstr;
using testing::Not;
using Answer = TlsServer::Answer;
using enum TlsServer::Delivery;

// The servers made with echo share one count, so a test can tell that none of them was reached.
struct HttpTest : EngineTest {
    static engine::HttpResponse Ask(const std::string& trusted, engine::HttpRequest request) {
        const auto client = engine::MakeHttpsClient(trusted);
        return Await(client->Send(std::move(request)));
    }

    std::atomic<int> requests = 0;
    // The request comes back as the body, which shows a test what was sent. A client that kept the
    // cookie would give itself away by sending who=ada the next time.
    const TlsServer::Handler echo = [this](const TlsServer::Request& request) {
        requests++;
        return Answer{200, request.head + request.body, "Set-Cookie: who=ada\r\n"};
    };
};

TEST_F(HttpTest, ATokenGoesOnlyWithItsOwnRequest) {
    const TlsServer server(echo);
    const auto client = engine::MakeHttpsClient(server.certificatePem);
    const auto post = Await(client->Send({server.url + "/save", "{\"a\":1}", "secret"}));
    ASSERT_TRUE(post.IsOk()) << post.Problem();
    for (const char* part : {"POST /save ", "Bearer secret", "application/json", "\r\n\r\n{\"a\":1}"})
        EXPECT_THAT(post.body, HasSubstr(part));

    // The same client asks again, now without body or token, so anything it had kept from the
    // first request would show here.
    const auto get = Await(client->Send({server.url + "/picture"}));
    EXPECT_THAT(get.body, AllOf(HasSubstr("GET /picture "), Not(HasSubstr("secret")), Not(HasSubstr("who=ada"))));
}

TEST_F(HttpTest, NothingIsSentToAServerThatCanNotProveWhoItIs) {
    const TlsServer honest(echo), impostor(echo), misnamed(echo, {.name = "DNS:elsewhere.example"}),
        expired(echo, {.secondsLeft = -60});
    // An empty trusted leaves only what the system trusts. The misnamed and the expired server are
    // asked with their own certificates trusted, so that only the name or the date can be the
    // cause. For "no TLS", substr(5) cuts "https" off the address and "http" takes its place.
    const struct {
        const char* what;
        std::string url, trusted;
    } cases[] = {
        {"another key", impostor.url, honest.certificatePem},
        {"unknown to the system", honest.url, ""},
        {"another name", misnamed.url, misnamed.certificatePem},
        {"expired", expired.url, expired.certificatePem},
        {"no TLS", "http" + honest.url.substr(5), honest.certificatePem},
    };
    for (const auto& each : cases) EXPECT_NE(Ask(each.trusted, {each.url, "{}", "secret"}).failure, "") << each.what;
    // A failure alone could also come after the token was sent. The count shows that no request
    // got as far as a handler.
    EXPECT_EQ(requests, 0);
}

TEST_F(HttpTest, ARedirectIsNotFollowed) {
    const TlsServer elsewhere(echo);
    const TlsServer server([&](const auto&) { return Answer{307, "", "Location: " + elsewhere.url + "\r\n"}; });
    // Both certificates are trusted, so a client that did follow would get through and be counted.
    // A 307 asks for the same method and body again.
    const auto response = Ask(server.certificatePem + elsewhere.certificatePem, {server.url, "{}", "secret"});
    EXPECT_EQ(response.status, 307);
    EXPECT_FALSE(response.IsOk());
    EXPECT_EQ(requests, 0);
}

TEST_F(HttpTest, OnlyAWholeAnswerWithinTheLimitsCounts) {
    // Only one thing is wrong with each answer: the half one has 500 bytes, well below the limit
    // of 1000, while the large one has 1001 and arrives whole.
    const struct {
        Answer answer;
        double mostSeconds;
        const char* problem;
    } cases[] = {
        {{503, "busy"}, 4, "503"},
        {{200, std::string(500, 'x'), "", HALF}, 4, "closed"},
        {{200, std::string(1001, 'x')}, 4, "too large"},
        {{200, "{}", "", NEVER}, 0.2, "in time"},
    };
    for (const auto& each : cases) {
        const TlsServer server([&](const auto&) { return each.answer; });
        const auto response =
            Ask(server.certificatePem, {.url = server.url, .mostSeconds = each.mostSeconds, .mostBytes = 1000});
        EXPECT_FALSE(response.IsOk());
        EXPECT_THAT(response.Problem(), HasSubstr(each.problem));
    }
}

TEST_F(HttpTest, ASilentServerHoldsUpNeitherTheNextRequestNorTheEndOfTheGame) {
    const TlsServer server([](const auto&) { return Answer{.delivery = NEVER}; });
    const auto client = engine::MakeHttpsClient(server.certificatePem);
    // The slow request goes first. If the second had to queue behind it, it would not have ended
    // after 3.5 seconds, just past its own limit of 3.
    const auto slow = client->Send({.url = server.url, .mostSeconds = 60});
    const auto hurried = client->Send({.url = server.url, .mostSeconds = 3});
    engine::RunFrame(3.5);
    ASSERT_TRUE(hurried.IsDone());
    EXPECT_THAT(hurried.Result().failure, HasSubstr("in time"));

    // Without this, the slow request would have most of its 60 seconds left to wait.
    client->CancelAll();
    EXPECT_THAT(Await(slow).failure, HasSubstr("canceled"));
}

}  // namespace
