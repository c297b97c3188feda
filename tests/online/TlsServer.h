// A small HTTPS server on 127.0.0.1, with a certificate of its own, that misbehaves when it is told to.
#pragma once
#include <functional>
#include <memory>
#include <string>
#include <thread>

struct ssl_ctx_st;

class TlsServer {
public:
    struct Request {
        std::string path, head, body;
    };
    enum class Delivery { WHOLE, HALF, NEVER };
    struct Answer {
        int status = 200;
        std::string body;
        std::string headers;  // Each with its line end.
        Delivery delivery = Delivery::WHOLE;
    };
    // Runs on the server's thread, for one request at a time.
    using Handler = std::function<Answer(const Request&)>;
    struct Certificate {
        const char* name = "IP:127.0.0.1";
        long secondsLeft = 3600;
    };

    explicit TlsServer(Handler handler) : TlsServer(std::move(handler), Certificate()) {}
    TlsServer(Handler handler, Certificate certificate);
    ~TlsServer();

    std::string url, certificatePem;

private:
    void MakeCertificate(const Certificate& wanted);
    void Serve(int connection);

    Handler handler;
    std::shared_ptr<ssl_ctx_st> context;
    int listener = -1;
    std::thread thread;
};
