// A page of things to choose from, each with a line about it: the help topics, the visual guides, the cheats.
#pragma once
#include "ui/modal/HelpModal.h"
#include "ui/widgets/ActionButtons.h"

struct MenuModal : HelpModal {
    MenuModal(std::string title, std::string intro, std::string imagePath) {
        SetStory(std::move(title), std::move(intro), std::move(imagePath));
        confirmBtn = "Close";
        AnswerWith(confirmBtn, ModalAnswer::CLOSED);
    }

    void Offer(const ActionButtonWithDescData& data, bool closes = true) {
        const auto row = std::make_shared<ActionButtonWithDesc>();
        row->UpdateObj(data);
        if (closes) AnswerWith(row->button, 0, data.btnAction);
        sections.Add(row);
    }
};
