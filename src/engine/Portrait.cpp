// A portrait's way to the screen: into an address, and from the address into pixels.

#include "engine/Portrait.h"

#include <array>

#include "engine/qt/PortraitPainter.h"
#include "engine/qt/PortraitProvider.h"

namespace engine {
namespace {

// An address is these fields in this order, a slash before each.
constexpr std::array PARTS = {&Portrait::body,   &Portrait::face,       &Portrait::hair,
                              &Portrait::outfit, &Portrait::facialHair, &Portrait::picture};
constexpr std::array COLORS = {&Portrait::skin, &Portrait::hairColor, &Portrait::outfitColor,
                               &Portrait::facialHairColor};

constexpr int USUAL_SIZE = 200, LARGEST_SIZE = 1024;

// Some 150 faces of a list on a sharp phone.
constexpr int CACHE_BYTES = 16 << 20;

Portrait PortraitAt(const QString& id) {
    Portrait portrait;
    const QStringList fields = id.split('/');
    int next = 0;
    for (const auto part : PARTS) portrait.*part = fields.value(next++).toStdString();
    for (const auto color : COLORS)
        if (const QString text = '#' + fields.value(next++); QColor(text).isValid())
            portrait.*color = text.toStdString();
    return portrait;
}

}  // namespace

std::string PictureOf(const Portrait& portrait) {
    std::string address = std::string("image://") + PortraitProvider::NAME;
    for (const auto part : PARTS) address += '/' + portrait.*part;
    for (const auto color : COLORS) address += '/' + portrait.*color;
    std::erase(address, '#');  // it would end the address
    return address;
}

PortraitProvider::PortraitProvider() : QQuickImageProvider(Image), painted(CACHE_BYTES) {}

QImage PortraitProvider::requestImage(const QString& id, QSize* size, const QSize& requestedSize) {
    const int asked = std::max(requestedSize.width(), requestedSize.height());
    const int pixels = asked > 0 ? std::min(asked, LARGEST_SIZE) : USUAL_SIZE;
    if (size) *size = {pixels, pixels};

    std::unique_lock lock(mutex);
    if (const QImage* known = painted.object({id, pixels})) return *known;
    // The main thread must not wait for a face that the loading thread paints.
    lock.unlock();
    const QImage image = Paint(PortraitAt(id), pixels);
    lock.lock();
    painted.insert({id, pixels}, new QImage(image), image.sizeInBytes());
    return image;
}

}  // namespace engine
