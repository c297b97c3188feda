#include "engine/qt/EmojiProvider.h"

#include <QPainter>
#include <algorithm>
#include <cmath>
#include <numbers>
#include <span>

namespace engine {
namespace {

constexpr int MOST_BYTES_KEPT = 8 << 20, LEAST_SIDE = 8;
constexpr double FONT_SIZE_PER_SIDE = 0.64;
// The font holds its pictures at this size. Larger ones are stretched, and have to be sharpened again.
constexpr int FONT_OWN_SIZE = 109;
constexpr double SHARPNESS_PER_STRETCH = 3, MOST_SHARPNESS = 4;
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

QImage Scaled(const QImage& image, QSize size) {
    return image.scaled(size, Qt::IgnoreAspectRatio, Qt::SmoothTransformation);
}

// Every channel of every pixel becomes the least, or the most, of those around it.
template <class Pick> QImage Spread(const QImage& image, Pick pick) {
    QImage spread = image.copy();
    for (const qsizetype step : {qsizetype(sizeof(QRgb)), image.bytesPerLine()}) {
        const QImage before = spread.copy();
        const uchar* from = before.constBits();
        uchar* to = spread.bits();
        for (qsizetype i = step, end = before.sizeInBytes() - step; i < end; i++)
            to[i] = pick(from[i], pick(from[i - step], from[i + step]));
    }
    return spread;
}

// Stretching smears every edge. Each pixel is pushed away from what a blurred copy has in its place, but never beyond
// the colours on either side of its edge: so edges become crisp again, and get no halo.
QImage Enlarged(const QImage& small, QSize size) {
    // By way of a size in between, which rounds off the steps of a slanted edge.
    QImage image = Scaled(Scaled(small, (small.size() + size) / 2), size);
    const QImage blurred = Scaled(Scaled(image, small.size()), size);
    const QImage least = Scaled(Spread(small, [](uchar a, uchar b) { return a < b ? a : b; }), size);
    const QImage most = Scaled(Spread(small, [](uchar a, uchar b) { return a > b ? a : b; }), size);
    const auto pixelsOf = [](const QImage& other) { return reinterpret_cast<const QRgb*>(other.constBits()); };
    const QRgb *soft = pixelsOf(blurred), *low = pixelsOf(least), *high = pixelsOf(most);
    auto* pixels = reinterpret_cast<QRgb*>(image.bits());
    const double sharpness =
        std::min(MOST_SHARPNESS, SHARPNESS_PER_STRETCH * (double(size.width()) / small.width() - 1));
    for (qsizetype i = 0, count = qsizetype(size.width()) * size.height(); i < count; i++) {
        if (pixels[i] == soft[i]) continue;
        const auto push = [&](int (*channel)(QRgb), int limit) {
            const int pushed = channel(pixels[i]) + int(sharpness * (channel(pixels[i]) - channel(soft[i])));
            return std::min({std::max(pushed, channel(low[i])), channel(high[i]), limit});
        };
        const int alpha = push(qAlpha, 255);
        pixels[i] = qRgba(push(qRed, alpha), push(qGreen, alpha), push(qBlue, alpha), alpha);
    }
    return image;
}

QImage PaintEmoji(const QString& family, const QString& emoji, int side) {
    const int paintedSide = std::min(side, int(std::ceil(FONT_OWN_SIZE / FONT_SIZE_PER_SIDE)));
    QImage image = Blank({paintedSide, paintedSide});
    QFont font(family);
    font.setPixelSize(int(paintedSide * FONT_SIZE_PER_SIDE));
    QPainter painter(&image);
    painter.setFont(font);
    painter.drawText(image.rect(), Qt::AlignCenter, emoji);
    painter.end();
    return paintedSide < side ? Enlarged(image, {side, side}) : image;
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
    else if (asked.startsWith("dark/") && IsDark(image)) image = WithEdge(image, RIM);
    painted.insert({id, side}, new QImage(image), image.sizeInBytes());
    return image;
}

}  // namespace engine
