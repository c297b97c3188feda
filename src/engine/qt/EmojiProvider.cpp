#include "engine/qt/EmojiProvider.h"

#include <QPainter>
#include <cmath>
#include <numbers>
#include <span>

namespace engine {
namespace {

constexpr int MOST_BYTES_KEPT = 8 << 20, LEAST_SIDE = 8;
constexpr double FONT_SIZE_PER_SIDE = 0.64;
// The edge grows more slowly than the picture, or a large one would look like a sticker.
constexpr double EDGE_PER_ROOT_OF_SIDE = 0.15;
constexpr int STAMPS = 12;
constexpr int DARKEST_WITHOUT_RIM = 128;
constexpr QColor SHADE(92, 44, 6, 170), RIM(176, 196, 192, 190);

QImage Blank(QSize size) {
    QImage image(size, QImage::Format_ARGB32_Premultiplied);
    image.fill(Qt::transparent);
    return image;
}

QImage PaintEmoji(const QString& family, const QString& emoji, int side) {
    QImage image = Blank({side, side});
    QFont font(family);
    font.setPixelSize(int(side * FONT_SIZE_PER_SIDE));
    QPainter painter(&image);
    painter.setFont(font);
    painter.drawText(image.rect(), Qt::AlignCenter, emoji);
    return image;
}

bool IsDark(const QImage& image) {
    qint64 light = 0, ink = 0;
    for (int y = 0; y < image.height(); y++)
        for (const QRgb pixel : std::span(reinterpret_cast<const QRgb*>(image.constScanLine(y)), image.width())) {
            // The brightest channel, because a full red or blue shows well.
            light += std::max({qRed(pixel), qGreen(pixel), qBlue(pixel)});
            ink += qAlpha(pixel);
        }
    return 255 * light < DARKEST_WITHOUT_RIM * ink;
}

// A tinted copy, stamped in a circle under the picture itself.
QImage WithEdge(const QImage& picture, QColor tint) {
    QImage stamp = picture.copy(), edged = Blank(picture.size());
    QPainter painter(&stamp);
    painter.setCompositionMode(QPainter::CompositionMode_SourceAtop);
    painter.fillRect(stamp.rect(), tint);
    painter.end();

    painter.begin(&edged);
    const double width = std::max(1.0, EDGE_PER_ROOT_OF_SIDE * std::sqrt(picture.width()));
    for (int i = 0; i < STAMPS; i++) {
        const double angle = 2 * std::numbers::pi * i / STAMPS;
        painter.drawImage((width * QPointF(std::cos(angle), std::sin(angle))).toPoint(), stamp);
    }
    painter.drawImage(0, 0, picture);
    painter.end();
    return edged;
}

}  // namespace

EmojiProvider::EmojiProvider() : QQuickImageProvider(Image), painted(MOST_BYTES_KEPT) {}

QImage EmojiProvider::requestImage(const QString& id, QSize* size, const QSize& requestedSize) {
    const int side = std::max(LEAST_SIDE, requestedSize.width());
    if (size) *size = {side, side};
    const std::scoped_lock lock(mutex);
    if (const QImage* known = painted[{id, side}]) return *known;

    const QString asked = QUrl::fromPercentEncoding(id.toUtf8());
    QImage image = PaintEmoji(asked.section('/', 1, 1), asked.section('/', 2), side);
    if (asked.startsWith("light/")) image = WithEdge(image, SHADE);
    else if (IsDark(image)) image = WithEdge(image, RIM);
    painted.insert({id, side}, new QImage(image), image.sizeInBytes());
    return image;
}

}  // namespace engine
