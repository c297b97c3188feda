// Gives an emoji the edge that it needs to be seen: a darker shade of its own colours on a light ground, and on a dark
// one a pale rim, if it is dark itself. It is painted, since the software renderer runs no shaders.
#pragma once

#include <QCache>
#include <QQuickImageProvider>
#include <mutex>

namespace engine {

class EmojiProvider : public QQuickImageProvider {
public:
    static constexpr char NAME[] = "emoji";

    EmojiProvider();

    // The id is "light" or "dark", the font and the emoji, with "/" between them. The emoji fills two thirds of the
    // image.
    QImage requestImage(const QString& id, QSize* size, const QSize& requestedSize) override;

private:
    std::mutex mutex;  // Qt asks from a loading thread too
    QCache<std::pair<QString, int>, QImage> painted;
};

}  // namespace engine
