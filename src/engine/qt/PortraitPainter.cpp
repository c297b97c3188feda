#include "engine/qt/PortraitPainter.h"

#include <fmt/format.h>
#include <QDir>
#include <QFile>
#include <QMap>
#include <QPainter>
#include <QSvgRenderer>
#include <QXmlStreamReader>
#include <QtMath>
#include <map>
#include <mutex>
#include <set>

#include "engine/Files.h"
#include "util/Errors.h"

namespace engine {
namespace {

// All files are drawn in this frame. Children are the same parts with a large head on small shoulders.
constexpr QRectF FRAME(0, 0, 200, 200), CHILD_HEAD(10, 36, 180, 180), CHILD_TORSO(26, 50, 148, 148);

// The head turns around the neck, a little differently for every mood.
constexpr QPointF NECK(100, 150);
const QMap<std::string, int> TILT = {
    {"face_happy", -4}, {"face_bigger_smile", -2}, {"face_smile", 2}, {"face_unhappy", 4}};

// A pale edge, as if cut out of paper, keeps dark hair and dark skin apart from a dark screen.
// The paper's shadow does the same for fair hair and fair skin in a lit window.
constexpr QColor EDGE(0xff, 0xf2, 0xdc), SHADOW(0x3a, 0x18, 0x04, 0x58);
constexpr double EDGE_WIDTH = 3;
constexpr int EDGE_STAMPS = 12;
constexpr QPointF SHADOW_OFFSET(3.5, 1.5);

// The light comes from a lamp on the upper left. Pure white hair would melt into the edge, so it is silver.
constexpr QColor LAMPLIGHT(0xff, 0xf0, 0xd8), SILVER(0xd9, 0xd6, 0xe4), INK(0x1c, 0x10, 0x1e);

// How much lighter or darker than the skin a hair is at least, of 255.
constexpr int HAIR_CONTRAST = 36;

// Painted larger and scaled down: where two colours share a border, no third one glimmers through.
constexpr int OVERSAMPLING = 2;
// The edge is the dearest step. From this size on it is wide enough to be added after scaling down.
constexpr int WHOLE_PIXEL_EDGE_FROM = 110;

// ---- Colours

using Colors = QMap<QByteArray, QColor>;

QColor Mix(QColor from, QColor to, float part) {
    const auto mix = [part](float a, float b) { return a + (b - a) * part; };
    return QColor::fromRgbF(mix(from.redF(), to.redF()), mix(from.greenF(), to.greenF()),
                            mix(from.blueF(), to.blueF()));
}

// The colour as seen through tinted glass.
QColor Through(QColor tint, QColor color) {
    return QColor::fromRgbF(color.redF() * tint.redF(), color.greenF() * tint.greenF(), color.blueF() * tint.blueF());
}

// Hair as light as the skin would make a mask of the face, so it is taken darker.
QColor ApartFrom(QColor skin, QColor hair) {
    const int skinGray = qGray(skin.rgb()), hairGray = qGray(hair.rgb());
    const int contrast = std::min(HAIR_CONTRAST, skinGray / 2);
    if (hair == Qt::white || std::abs(hairGray - skinGray) >= contrast) return hair;
    // Seen through itself, a colour grows deeper and not muddy: blond turns to honey.
    for (int step = 0; step < 24 && qGray(hair.rgb()) > skinGray - contrast; ++step)
        hair = Mix(hair, Through(hair, hair), 0.15f);
    return hair;
}

// 0 for every fair skin, rising to 1 for the darkest.
float Depth(QColor skin) { return std::clamp((170 - qGray(skin.rgb())) / 100.f, 0.f, 1.f); }

// Every name that a file may put in braces, so that one colour of the portrait gives all its tones.
Colors MakeColors(const Portrait& portrait) {
    const QColor skin(portrait.skin.c_str()), cloth(portrait.outfitColor.c_str());
    Colors colors;
    const auto addDye = [&colors](const QByteArray& name, QColor color) {
        if (color == Qt::white) color = SILVER;
        colors[name] = color;
        colors[name + "-shade"] = Through("#c4b8d0", color);
        colors[name + "-light"] = Mix(color, LAMPLIGHT, 0.22f);
    };
    addDye("hair", ApartFrom(skin, portrait.hairColor.c_str()));
    addDye("beard", ApartFrom(skin, portrait.facialHairColor.c_str()));
    addDye("cloth", cloth);
    colors["pale"] = Mix(cloth, LAMPLIGHT, 0.62f);
    colors["pale-shade"] = Mix(cloth, LAMPLIGHT, 0.34f);

    colors["skin"] = skin;
    colors["skin-light"] = Mix(skin, LAMPLIGHT, 0.3f);
    colors["skin-shade"] = Through("#dfb4ac", skin);
    colors["skin-deep"] = Through("#b98a8c", skin);
    colors["skin-line"] = Through("#7a3c44", skin);

    // The deeper the skin, the darker the lines and the more light beside them: a mood must show on everybody.
    const float depth = Depth(skin);
    const QColor brow = Mix(Through("#b4a4ac", colors["hair"]), colors["skin-line"], 0.25f);
    const bool isBrowPale = qGray(brow.rgb()) > qGray(skin.rgb()) + 40;
    colors["brow"] = Mix(brow, isBrowPale ? colors["hair"] : INK, depth * 0.85f);
    colors["mouth"] = Mix(colors["skin-line"], INK, depth * 0.7f);
    colors["lip"] = Mix(Mix(skin, "#c8384c", 0.5f), "#b86a60", depth * 0.7f);
    colors["lid"] = Mix(skin, "#f0b080", depth * 0.2f);
    return colors;
}

// ---- Parts

// An SVG text cut at its braces: every second piece is the name of a colour.
using Layer = QByteArrayList;

struct Part {
    Layer back, front;  // what is in neither group is in front
};

Layer Cut(QByteArray svg) { return svg.replace('}', '{').split('{'); }

Part ReadPart(QByteArray svg) {
    const QByteArray back = "<g id=\"back\"", front = "<g id=\"front\"", hidden = " display=\"none\"";
    Part part;
    if (svg.contains(back)) part.back = Cut(QByteArray(svg).replace(front, front + hidden));
    part.front = Cut(svg.replace(back, back + hidden));
    return part;
}

bool IsWhole(const QByteArray& svg) {
    QXmlStreamReader xml(svg);
    while (!xml.atEnd()) xml.readNext();
    return !xml.hasError();
}

// A damaged file is left out, and is reported like a missing one when somebody wears it.
const std::map<QString, Part>& AllParts() {
    static const auto parts = [] {
        std::map<QString, Part> read;
        for (const QFileInfo& file : QDir(AssetPath("faces/parts").c_str()).entryInfoList({"*.svg"})) {
            const auto svg = QByteArray::fromStdString(ReadAsset("faces/parts/" + file.fileName().toStdString()));
            if (IsWhole(svg)) read[file.baseName()] = ReadPart(svg);
        }
        read["none"] = {};
        return read;
    }();
    return parts;
}

// The part of the same kind whose number is nearest, such as hair_17 for hair_20.
QString NeighbourOf(const QString& missing, QString nearest) {
    const auto number = [](const QString& name) { return name.section('_', 1).toUInt(); };
    const auto distance = [&](const QString& name) { return std::abs(qint64(number(name)) - number(missing)); };
    for (const auto& [name, part] : AllParts())
        if (name.section('_', 0, 0) == missing.section('_', 0, 0) && distance(name) < distance(nearest)) nearest = name;
    return nearest;
}

const Part& FindPart(const std::string& wanted, const std::string& usual) {
    const QString name = wanted.c_str();
    if (const auto found = AllParts().find(name); found != AllParts().end()) return found->second;

    const QString neighbour = NeighbourOf(name, usual.c_str());
    const auto found = AllParts().find(neighbour);
    static std::mutex mutex;
    static std::set<QString> reported;
    const std::lock_guard lock(mutex);
    if (reported.insert(name).second)
        Errors::Report(fmt::format("The part {} of the faces is missing or damaged, so {} stands in.", wanted,
                                   found != AllParts().end() ? neighbour.toStdString() : "nothing"));
    return found != AllParts().end() ? found->second : AllParts().at("none");
}

// ---- Painting

void Draw(QPainter& painter, const Layer& layer, const Colors& colors, const QRectF& frame) {
    if (layer.isEmpty()) return;
    QByteArray svg = layer[0];
    for (int i = 1; i + 1 < layer.size(); i += 2) {
        if (!colors.contains(layer[i]))
            Errors::Report("A part of the faces asks for an unknown colour: " + layer[i].toStdString());
        svg += colors.value(layer[i]).name().toLatin1() + layer[i + 1];
    }
    QSvgRenderer(svg).render(&painter, frame);
}

void DrawPerson(QPainter& painter, const Portrait& portrait) {
    const Colors colors = MakeColors(portrait);
    if (!portrait.picture.empty()) return Draw(painter, FindPart(portrait.picture, "baby").front, colors, FRAME);

    const Portrait usual;
    const Part &body = FindPart(portrait.body, usual.body), &hair = FindPart(portrait.hair, usual.hair),
               &outfit = FindPart(portrait.outfit, usual.outfit);
    const bool isChild = portrait.body == "body_child";
    const bool isOld = !isChild && QColor(portrait.hairColor.c_str()) == Qt::white;
    const auto onTorso = [&](const Layer& layer) { Draw(painter, layer, colors, isChild ? CHILD_TORSO : FRAME); };
    const auto onHead = [&](const Layer& layer) {
        painter.save();
        painter.translate(NECK);
        painter.rotate(TILT.value(portrait.face));
        painter.translate(-NECK);
        Draw(painter, layer, colors, isChild ? CHILD_HEAD : FRAME);
        painter.restore();
    };

    onHead(hair.back);
    onTorso(outfit.back);
    onTorso(body.back);
    onTorso(outfit.front);
    onHead(body.front);
    if (isOld) onHead(FindPart("wrinkles", "none").front);
    onHead(FindPart(portrait.facialHair, usual.facialHair).front);
    onHead(FindPart(portrait.face, usual.face).front);
    onHead(hair.front);
}

QImage ClearImage(int size) {
    QImage image(size, size, QImage::Format_ARGB32_Premultiplied);
    image.fill(Qt::transparent);
    return image;
}

QImage ShapeOf(QImage image, QColor color) {
    QPainter painter(&image);
    painter.setCompositionMode(QPainter::CompositionMode_SourceIn);
    painter.fillRect(image.rect(), color);
    painter.end();
    return image;
}

// Stamps the person's shape all around in the edge's colour, the person on top and the shadow below.
QImage CutOut(const QImage& person, double scale) {
    const QImage shape = ShapeOf(person, EDGE);
    QImage paper = ClearImage(person.width());
    QPainter painter(&paper);
    for (int stamp = 0; stamp < EDGE_STAMPS; ++stamp) {
        const double angle = 2 * M_PI * stamp / EDGE_STAMPS;
        painter.drawImage((QPointF(std::cos(angle), std::sin(angle)) * EDGE_WIDTH * scale).toPoint(), shape);
    }
    painter.drawImage(0, 0, person);
    painter.setCompositionMode(QPainter::CompositionMode_DestinationOver);
    painter.drawImage((SHADOW_OFFSET * scale).toPoint(), ShapeOf(paper, SHADOW));
    painter.end();
    return paper;
}

}  // namespace

QImage Paint(const Portrait& portrait, int size) {
    const double scale = size * OVERSAMPLING / FRAME.width();
    QImage person = ClearImage(size * OVERSAMPLING);
    QPainter painter(&person);
    painter.setRenderHint(QPainter::Antialiasing);
    painter.scale(scale, scale);
    DrawPerson(painter, portrait);
    painter.end();
    const auto shrink = [size](const QImage& image) { return image.scaledToWidth(size, Qt::SmoothTransformation); };
    return size < WHOLE_PIXEL_EDGE_FROM ? shrink(CutOut(person, scale)) : CutOut(shrink(person), scale / OVERSAMPLING);
}

}  // namespace engine
