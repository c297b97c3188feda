/*
 * Serves HTTPS on the loopback address from one thread, so that a client can be tested against
 * whole, broken and missing answers. The constructor makes a certificate, binds a port and only
 * then starts the thread, so url and certificatePem are complete before anyone can use them. For
 * each connection Serve does the handshake, ReadRequest collects head and body, and the handler's
 * Answer decides how much is sent back. Connections are taken one after another and carry one
 * request each. The destructor ends the wait for the next connection and joins the thread.
 */
#include "online/TlsServer.h"

#include "util/ZtUtils/Strings.h"

#include <arpa/inet.h>
#include <fmt/format.h>
#include <netinet/tcp.h>
#include <openssl/ssl.h>
#include <openssl/x509v3.h>
#include <unistd.h>

#include <csignal>

namespace {

// A client that falls silent would otherwise hold the only thread, and with it the destructor's
// join.
constexpr timeval LONGEST_SILENCE = {.tv_sec = 4};
constexpr int MOST_CONNECTIONS = 2000;
constexpr size_t MOST_BYTES = 16 << 20;
constexpr long DAY = 24 * 3600;

template <class T> auto Own(T* thing, void (*release)(T*)) { return std::shared_ptr<T>(thing, release); }

bool ReadMore(SSL* tls, std::string& bytes) {
    char piece[16384];
    // The limit is checked before the read, so the last piece may pass it by up to 16,383 bytes.
    // Limit, timeout, error and end of stream all give false.
    const int count = bytes.size() < MOST_BYTES ? SSL_read(tls, piece, sizeof piece) : 0;
    if (count > 0) bytes.append(piece, count);
    return count > 0;
}

std::optional<TlsServer::Request> ReadRequest(SSL* tls) {
    std::string bytes;
    size_t headEnd;
    while ((headEnd = bytes.find("\r\n\r\n")) == bytes.npos)
        if (!ReadMore(tls, bytes)) return {};
    // Moves headEnd past the blank line to where the body starts. For "GET / HTTP/1.1" with its
    // line ends it goes from 14 to 18.
    const std::string head = bytes.substr(0, headEnd += 4);
    constexpr std::string_view LENGTH = "content-length:";
    const size_t lengthAt = ZtUtils::ToLower(head).find(LENGTH);
    const size_t length = lengthAt == head.npos ? 0 : std::stoul(head.substr(lengthAt + LENGTH.size()));
    while (bytes.size() < headEnd + length)
        if (!ReadMore(tls, bytes)) return {};
    return {{ZtUtils::Split(head, ' ').at(1), head, bytes.substr(headEnd)}};
}

}  // namespace

TlsServer::TlsServer(Handler handler, Certificate certificate)
    : handler(std::move(handler)), context(Own(SSL_CTX_new(TLS_server_method()), SSL_CTX_free)) {
    // Writing to a client that has left then returns an error instead of ending the whole test
    // process.
    std::signal(SIGPIPE, SIG_IGN);
    MakeCertificate(certificate);

    // No port is given, so the system picks a free one; getsockname reads it back for the url.
    sockaddr_in address{.sin_family = AF_INET, .sin_addr = {htonl(INADDR_LOOPBACK)}};
    socklen_t size = sizeof address;
    auto* const anyAddress = reinterpret_cast<sockaddr*>(&address);
    listener = socket(AF_INET, SOCK_STREAM | SOCK_CLOEXEC, 0);
    if (bind(listener, anyAddress, size) || listen(listener, 8) || getsockname(listener, anyAddress, &size))
        throw std::runtime_error("The test's server can't listen");
    url = fmt::format("https://127.0.0.1:{}", ntohs(address.sin_port));
    thread = std::thread([this] {
        for (int served = 0; served < MOST_CONNECTIONS; served++) {
            const int connection = accept(listener, nullptr, nullptr);
            if (connection < 0) return;
            Serve(connection);
            close(connection);
        }
    });
}

TlsServer::~TlsServer() {
    shutdown(listener, SHUT_RDWR);
    // Joined before the close, so that the descriptor can't be given to something else while the
    // thread still uses it.
    thread.join();
    close(listener);
}

void TlsServer::MakeCertificate(const Certificate& wanted) {
    const auto key = Own(EVP_EC_gen("P-256"), EVP_PKEY_free);
    const auto owner = Own(X509_new(), X509_free);
    X509* const certificate = owner.get();
    X509_set_version(certificate, X509_VERSION_3);
    ASN1_INTEGER_set(X509_get_serialNumber(certificate), 1);
    X509_gmtime_adj(X509_getm_notBefore(certificate), -DAY);
    // A negative number makes a certificate that has already expired.
    X509_gmtime_adj(X509_getm_notAfter(certificate), wanted.secondsLeft);
    X509_set_pubkey(certificate, key.get());
    X509_NAME* const subject = X509_get_subject_name(certificate);
    X509_NAME_add_entry_by_txt(subject, "CN", MBSTRING_ASC, reinterpret_cast<const uint8_t*>("Test server"), -1, -1, 0);
    // Issuer and subject are the same, so a client accepts it only if it is given certificatePem
    // to trust.
    X509_set_issuer_name(certificate, subject);
    const auto name =
        Own(X509V3_EXT_conf_nid(nullptr, nullptr, NID_subject_alt_name, wanted.name), X509_EXTENSION_free);
    X509_add_ext(certificate, name.get(), -1);
    // Signing has to come after every field is set, because the signature covers them.
    if (!X509_sign(certificate, key.get(), EVP_sha256()) || !SSL_CTX_use_certificate(context.get(), certificate) ||
        !SSL_CTX_use_PrivateKey(context.get(), key.get()))
        throw std::runtime_error("The test's server has no certificate");

    const auto memory = Own(BIO_new(BIO_s_mem()), BIO_vfree);
    PEM_write_bio_X509(memory.get(), certificate);
    char* text = nullptr;
    const long length = BIO_get_mem_data(memory.get(), &text);
    // text points into memory's own buffer, so it is copied before that is released.
    certificatePem.assign(text, length);
}

void TlsServer::Serve(int connection) {
    const int on = 1;
    setsockopt(connection, IPPROTO_TCP, TCP_NODELAY, &on, sizeof on);
    for (const int limit : {SO_RCVTIMEO, SO_SNDTIMEO})
        setsockopt(connection, SOL_SOCKET, limit, &LONGEST_SILENCE, sizeof LONGEST_SILENCE);
    const auto tls = Own(SSL_new(context.get()), SSL_free);
    SSL_set_fd(tls.get(), connection);
    const auto request = SSL_accept(tls.get()) == 1 ? ReadRequest(tls.get()) : std::nullopt;
    if (!request) return;

    const Answer answer = handler(*request);
    if (answer.delivery == Delivery::NEVER) {
        std::string untilClientLeaves;
        // Holds the connection open without a word until the client leaves or the time limit
        // strikes.
        ReadMore(tls.get(), untilClientLeaves);
        return;
    }
    // Content-Length names the full size even for HALF: a body of 10 bytes is announced as 10 and
    // cut to 5, so the client can tell that the rest is missing.
    const std::string bytes = fmt::format(
        "HTTP/1.1 {} Test\r\nConnection: close\r\nContent-Length: {}\r\n{}\r\n{}", answer.status, answer.body.size(),
        answer.headers, answer.body.substr(0, answer.body.size() / (answer.delivery == Delivery::HALF ? 2 : 1)));
    SSL_write(tls.get(), bytes.data(), int(bytes.size()));
    SSL_shutdown(tls.get());
}
