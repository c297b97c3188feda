// What a contract says of itself, as a part of any screen.
#pragma once
#include "engine/Screen.h"
#include "life/assets/contracts/Contract.h"

struct ContractFigureObj : ui::Screen {
    ui::Text labelText, valueText;
    SCREEN(ContractFigureObj, labelText, valueText)

    void UpdateObj(const ContractDetails::Figure& figure);
};

struct ContractDetailsComponent : ui::Screen {
    ui::List lines, figures;
    SCREEN(ContractDetailsComponent, lines, figures)

    // It hides when there is nothing to say.
    void UpdateComponent(const Contract& contract);
};
