#include "life/assets/contracts/ContractDetailsComponent.h"

#include "ui/modal/ModalRows.h"

void ContractFigureObj::UpdateObj(const ContractDetails::Figure& figure) {
    labelText = figure.label;
    valueText = figure.value;
}

void ContractDetailsComponent::UpdateComponent(const Contract& contract) {
    const ContractDetails details = contract.GetDetails();
    std::vector<GenericTextData> texts;
    for (const auto& line : details.lines) texts.push_back({line.text, line.iconName});
    lines.Show<GenericTextListObj>(texts);
    figures.Show<ContractFigureObj>(details.figures);
    SetActive(lines.Count() + figures.Count() > 0);
}
