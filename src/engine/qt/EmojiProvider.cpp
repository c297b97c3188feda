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
constexpr double SHARPNESS = 0.8;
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

// Pushes every pixel away from what a copy with fewer pixels has in its place.
void Sharpen(QImage& image, double stretch) {
    const auto scaled = [](const QImage& from, QSize to) {
        return from.scaled(to, Qt::IgnoreAspectRatio, Qt::SmoothTransformation);
    };
    const QImage blurred = scaled(scaled(image, image.size() / (1.25 * stretch)), image.size());
    for (int y = 0; y < image.height(); y++) {
        const auto* soft = reinterpret_cast<const QRgb*>(blurred.constScanLine(y));
        for (QRgb& pixel : std::span(reinterpret_cast<QRgb*>(image.scanLine(y)), image.width())) {
            const QRgb other = *soft++;
            if (pixel == other) continue;
            const auto push = [&](int (*channel)(QRgb), int most) {
                return std::clamp(channel(pixel) + int(SHARPNESS * (channel(pixel) - channel(other))), 0, most);
            };
            const int alpha = push(qAlpha, 255);
            pixel = qRgba(push(qRed, alpha), push(qGreen, alpha), push(qBlue, alpha), alpha);
        }
    }
}

QImage PaintEmoji(const QString& family, const QString& emoji, int side) {
    QImage image = Blank({side, side});
    QFont font(family);
    font.setPixelSize(int(side * FONT_SIZE_PER_SIDE));
    QPainter painter(&image);
    painter.setFont(font);
    painter.drawText(image.rect(), Qt::AlignCenter, emoji);
    painter.end();
    if (font.pixelSize() > FONT_OWN_SIZE) Sharpen(image, double(font.pixelSize()) / FONT_OWN_SIZE);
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
