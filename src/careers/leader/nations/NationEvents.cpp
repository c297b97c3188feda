#include "careers/leader/nations/NationEvents.h"

#include "careers/leader/LeaderHelper.h"
#include "careers/leader/nations/CountryStatChangeObj.h"
#include "core/actions/Telling.h"
#include "core/diary/DiaryStory.h"
#include "staticdata/ZtEvent.h"
#include "ui/modal/EventModal.h"

using namespace LeaderHelper;
using namespace ZtUtils;
using Telling::Modals;

namespace {

constexpr char OTHER_COUNTRY[] = "{other_country}";
constexpr int BROKE_HAPPINESS = -5;

// Nobody has an enemy to dinner.
std::shared_ptr<NpcCountry> GetRandomNeighbor() {
    NpcCountries neighbors = Leader().npcCountries;
    std::erase_if(neighbors, [](const auto& npc) { return Leader().IsEnemy(*npc); });
    return GetRandomFromList(neighbors);
}

struct Choice {
    std::string deed, result;
    CountryStatChangeObj change;
};

void ShowCountryBrokeModal(double unpayableCost, const std::string& deed) {
    const std::string name = NationName(), cost = MoneyFormat(unpayableCost);
    Telling::ChangeHappiness(BROKE_HAPPINESS);
    Modals().CreateEventResultModal(
        "Broke",
        fmt::format("{} does not have enough money to <b>see it through</b>! {} is more than what is in {} "
                    "treasury.\n{}",
                    name, cost, AppendPossessiveForName(name), Telling::StatLine()),
        "broke", {{OKAY}});
    Telling::Conclude(
        fmt::format("{0} wanted to <b>{1}</b> but {0} did not have enough money to see it through! {2} "
                    "was more than what {0} had in its treasury.",
                    name, deed, cost));
}

void LeaderEventResults(const Choice& choice) {
    const double cost = -choice.change.Get(CountryStat::TREASURY);
    if (cost > 0 && Nation().treasury < cost) return ShowCountryBrokeModal(cost, choice.deed);
    Log(choice.result);
    choice.change.PrintCountryStatChangeToLog();
    Modals().CreateEventResultModal(Trim(choice.result + "\n\n" + choice.change.CountryStatChangeString()));
    choice.change.HandleCountryStatChange();
}

void ShowPreview(EventModalButton& button, const CountryStatChangeObj& change) {
    for (const auto& [stat, amount] : change.changeDict)
        if (amount != 0)
            button.AddPreview(
                GovtUtils::GetIconForCountryStat(stat),
                NumberChangeDisplayFormatOnDark(amount, true, "", stat == CountryStat::TREASURY ? "$" : ""));
}

}  // namespace

void NationEvents::HandleEvent(const ZtEvent& event) {
    const auto other = HasNation() ? GetRandomNeighbor() : nullptr;
    if (!other || !Contains(event.eventString, OTHER_COUNTRY)) return;
    const auto complete = [&](const std::string& text) {
        const std::string amount = MoneyDisplayNoSign(event.leaderPosAction.treasury);
        return Trim(ReplaceAll(ReplaceStrings(ReplaceAll(text, "{treasury_amount}", amount)), OTHER_COUNTRY,
                               other->GetDispName(false)));
    };
    const std::string story = complete(event.eventString);
    const DiaryStory inDiary(story);

    std::vector<CountryStatChangeObj> changes;
    std::vector<EventChoice> buttons;
    for (const LeaderEventAction* action : {&event.leaderPosAction, &event.leaderNegAction, &event.leaderNeuAction}) {
        if (action->action_string.empty()) continue;
        const Choice choice = {action->action_string, complete(action->result),
                               CountryStatChangeObj::FromAction(*action, other->id)};
        // The year that brought the story may have brought the leader down as well.
        const auto choose = [choice, inDiary, nationID = Nation().id] {
            if (!Leads(nationID)) return;
            inDiary.GoOn([&] { LeaderEventResults(choice); });
            FinishAction();
        };
        changes.push_back(choice.change);
        buttons.push_back({ToTitleCase(choice.deed), choose});
    }

    const auto modal = std::static_pointer_cast<EventModal>(Modals().CreateEventModal(
        event.eventTitle, story, event.eventIcon, std::move(buttons), GetCountryFlagIconName(other->name)));
    if (EventModal::HasAllSeeingEye())
        for (int i = 0; i < std::ssize(changes); i++) ShowPreview(modal->modalBtns.At<EventModalButton>(i), changes[i]);
}
