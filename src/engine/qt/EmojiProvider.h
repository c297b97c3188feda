// Paints an emoji once: as a letter, Qt would unpack its picture for every text that shows it. It gets the edge that it
// needs to be seen: a darker shade of its own colours on a light ground, and on a dark one a pale rim, if it is dark
// itself. That is painted too, since the software renderer runs no shaders.
#pragma once

#include <QCache>
#include <QQuickImageProvider>
#include <mutex>

namespace engine {

class EmojiProvider : public QQuickImageProvider {
public:
    static constexpr char NAME[] = "emoji";

    EmojiProvider();

    // The id is "light", "dark" or "bare" for no edge, the font and the emoji, with "/" between them. The emoji fills
    // two thirds of the image.
    QImage requestImage(const QString& id, QSize* size, const QSize& requestedSize) override;

private:
    std::mutex mutex;  // Qt asks from a loading thread too
    QCache<std::pair<QString, int>, QImage> painted;
};

}  // namespace engine
