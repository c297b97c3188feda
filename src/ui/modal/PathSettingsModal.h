// What the settings of every special career start from: a way out, and its cheats where cheats are shown.
#pragma once
#include "ui/modal/BaseModal.h"
#include "util/ZtUtils/Platform.h"

struct PathCheatListObj : ui::Screen {
    struct Cheat {
        std::string text;
        ui::Action action;
    };

    ui::Button button;
    SCREEN(PathCheatListObj, button)

    void UpdateObj(const Cheat& cheat) {
        button = cheat.text;
        button.onClick = cheat.action;
    }
};

struct PathSettingsModal : BaseModal {
    PathSettingsModal() {
        AnswerWith(cancelBtn, ModalAnswer::CLOSED);
        debugContainer.SetActive(ZtUtils::ShouldShowCheats());
    }

    ui::List debugContainer;
    ui::Button cancelBtn{"Close"};
    SCREEN_FIELDS(debugContainer, cancelBtn)

    void OfferCheats(const std::vector<PathCheatListObj::Cheat>& cheats) {
        if (debugContainer.IsActive()) debugContainer.Show<PathCheatListObj>(cheats);
    }
};
