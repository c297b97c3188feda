// Answers the addresses that PictureOf gives with painted portraits.
#pragma once

#include <QCache>
#include <QQuickImageProvider>
#include <mutex>

namespace engine {

class PortraitProvider : public QQuickImageProvider {
public:
    static constexpr char NAME[] = "portrait";

    PortraitProvider();

    // The id is what follows "image://portrait/".
    QImage requestImage(const QString& id, QSize* size, const QSize& requestedSize) override;

private:
    std::mutex mutex;  // Qt asks from a loading thread too
    QCache<std::pair<QString, int>, QImage> painted;
};

}  // namespace engine
