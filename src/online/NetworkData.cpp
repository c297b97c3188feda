/*
 * Turns what the backend tells into the types the game plays with. Byte fields arrive as a list of
 * numbers or as base 64 text, and both end up as plain bytes. An event's ranges are rolled once,
 * on conversion, so the resulting ZtEvent holds fixed numbers, and actions that the backend left
 * out become default ones.
 */
#include "online/NetworkData.h"

#include "save/json/Reader.h"
#include "staticdata/ZtEvent.h"
#include "util/ZtUtils/Rolls.h"

#include <openssl/evp.h>

namespace NetworkData {
namespace {

constexpr int SERVER_EVENT_IDS = 20000;

int Roll(std::optional<int> min, std::optional<int> max) {
    // One end alone counts as no range: a minimum of 5 without a maximum gives 0.
    return min && max ? ZtUtils::RandomRangeInclusive(*min, *max) : 0;
}

EventAction ActionOf(const std::optional<EventActionData>& told) {
    return told ? told->ToEventAction() : EventAction();
}

}  // namespace

void Bytes::Read(json::Reader& reader) {
    clear();
    if (reader.TakeNull()) return;
    if (reader.Peek() == '[') {
        for (bool more = reader.Open('['); more; more = reader.Next(']'))
            push_back(uint8_t(reader.Integer(0, UINT8_MAX)));
        return;
    }
    const std::string text = reader.Text();
    // Base 64 makes three bytes out of four letters, so the text's own length is room enough until
    // the last resize.
    resize(text.size());
    const int length = EVP_DecodeBlock(data(), reinterpret_cast<const uint8_t*>(text.data()), int(text.size()));
    // The decoder counts padding as bytes: "TQ==" gives a length of 3, less 2, so one byte
    // remains. Malformed text gives -1, which is below any padding and so fails.
    const int padding = text.ends_with("==") ? 2 : text.ends_with('=');
    if (length < padding) reader.Fail("the bytes are not in base 64");
    resize(length - padding);
}

EventAction EventActionData::ToEventAction() const {
    return {.actionString = actionString,
            .originalActionString = actionString,
            .karma = Roll(karmaMin, karmaMax),
            .health = Roll(healthMin, healthMax),
            .money = moneyMin && moneyMax ? ZtUtils::RandomRange(*moneyMin, *moneyMax) : 0,
            .happiness = Roll(happinessMin, happinessMax),
            .appearance = Roll(appearanceMin, appearanceMax),
            .charisma = Roll(charismaMin, charismaMax),
            .intelligence = Roll(intMin, intMax),
            .jobEffect = jobEffect,
            .jobEffectChance = jobEffectChance,
            .jail_chance = double(jailChance),
            .jail_type = jailReason,
            .injuryChance = double(injuryChance),
            .result = actionResultString,
            .relationship = Roll(relationMin, relationMax)};
}

ZtEvent EventResponseData::ToZtEvent() const {
    return {.eventId = -ZtUtils::RandomRange(0, SERVER_EVENT_IDS),
            .eventType = eventType,
            .eventString = eventString,
            .eventTitle = eventTitle,
            .posAction = ActionOf(actions.posAction),
            .negAction = ActionOf(actions.negAction),
            .neuAction = ActionOf(actions.neuAction),
            .socialMediaTopic = TopicOfDbId(socialMediaTopicId),
            .isServerEvent = true,
            .eventImgURL = iconURL,
            .serverImgName = iconName};
}

}  // namespace NetworkData
