// The pages that explain the game, and the notes on what is new in it.
#pragma once
#include "ui/modal/ModalData.h"

struct HelpSection {
    std::string icon, title, text;
    bool operator==(const HelpSection&) const = default;
};

struct HelpPage {
    std::string icon, title;
    std::string intro;  // One line: it also stands in the list of topics.
    std::vector<HelpSection> sections;
};

const HelpPage& HelpPageOf(HelpModalType type);

// A section for every line that starts with "Version", with the lines below it.
std::vector<HelpSection> ParseReleaseNotes(std::string_view notes);
