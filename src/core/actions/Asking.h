// The questions and the plain news that many areas have in common, each as one step of an action. For source files.
#pragma once
#include "core/actions/Telling.h"
#include "ui/modal/ListModalData.h"

namespace Telling {

// News that waits its turn, with one word to go on.
ModalPtr Tell(std::string title, std::string text, std::string icon, std::optional<Color> color = {},
              Turn turn = Turn::NORMAL, std::string word = OKAY);

// Asks, in red, before a career or a contract is given up.
Task<bool> ConfirmGivingUp(std::string title, std::string question, std::string icon, std::string yesText,
                           std::string noText = "Never Mind");

// A name or a number, with `offered` in the line to begin with, which is taken whole. Nothing when the dialog was left.
Task<std::optional<std::string>> AskForText(SingleInputModalData question, std::string offered = {});
// What became of a name that stood in that line. Untouched it stays as it is, even one longer than can be typed.
std::string Edited(const ui::Input& input, const std::string& name);

// One row of a list. Null when the list was left without a pick.
Task<BaseListData> PickRow(ListModalData list);
template <class Record> Task<std::shared_ptr<Record>> PickFrom(ListModalData list) {
    const BaseListData picked = co_await PickRow(std::move(list));
    co_return picked.As<Record>();
}

struct OfferListData {
    std::string title;
    std::string means;  // What the player has to pay with.
    ListItems offers;
    std::string emptyText;
    std::string takeText, leaveText;
    std::optional<Color> bkgColor;
};
// A list of offers, of which one is marked and then taken with a button. Null when none was.
Task<BaseListData> PickOffer(OfferListData list);

}  // namespace Telling
