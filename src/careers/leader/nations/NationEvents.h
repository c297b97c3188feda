// The life events that a leader has with another nation. Their choices change the nations, not the person.
#pragma once

struct ZtEvent;

namespace NationEvents {

// Picks the other nation, writes the story into the diary and opens its dialog. Nothing happens in a world that is
// empty or all at war with the player.
void HandleEvent(const ZtEvent& event);

}  // namespace NationEvents
