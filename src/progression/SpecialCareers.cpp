/*
 * Finds the row of a career and runs the steps it has filled in, passing over empty ones. The rows
 * belong to the singleton, and the pointers handed out lead into its vector, so they hold only
 * while that isn't changed. Most steps go to the row of the current career, which therefore has to
 * be cleared last when leaving.
 */
#include "progression/SpecialCareers.h"

#include "core/GameData.h"
#include "meta/lifepoints/LpUtils.h"
#include "progression/ProgressionUtils.h"
#include "ui/tabs/PanelType.h"
#include "util/ZtUtils/Enums.h"

#include <algorithm>

namespace {

// Takes the step as a pointer to a member, so one function serves each plain step.
void Run(CareerRow::Action CareerRow::* step) {
    if (const CareerRow* row = SpecialCareers::Of(Life()); row && row->*step) (row->*step)();
}

}  // namespace

const CareerRow* SpecialCareers::Find(Tier2Type career) {
    if (!instance) return nullptr;
    const auto found = std::ranges::find(instance->rows, career, &CareerRow::type);
    return found == instance->rows.end() ? nullptr : &*found;
}

const CareerRow* SpecialCareers::Of(const GameData& life) {
    return life.InT2Career() ? Find(*life.currentTier2) : nullptr;
}

PanelType SpecialCareers::PanelTypeOf(Tier2Type career) {
    // The two enums are matched by the names of their values, so a career and its panel must be
    // spelled alike.
    for (const PanelType panel : ZtUtils::GetEnumValues<PanelType>())
        if (ZtUtils::EnumName(panel) == ZtUtils::EnumName(career)) return panel;
    throw std::logic_error(fmt::format("{} has no value in PanelType.h", ZtUtils::EnumName(career)));
}

bool SpecialCareers::CanBeBornInto(Tier2Type career) {
    const CareerRow* row = Find(career);
    const auto item = LpUtils::GetItemForT2Type(career);
    return row && row->comeOfAge && ProgressionUtils::InCompletedTierList(career) && (!item || LpUtils::HasItem(*item));
}

void SpecialCareers::YearEnd() { Run(&CareerRow::yearEnd); }

Task<> SpecialCareers::Year() {
    // The row is looked up once, so both parts of the year belong to the same career even if the
    // first changes it.
    const CareerRow* row = Of(Life());
    if (row && row->year.plain) row->year.plain();
    if (row && row->year.awaited) co_await row->year.awaited();
}

void SpecialCareers::ComeOfAge() { Run(&CareerRow::comeOfAge); }

void SpecialCareers::InitPathObjects() { Run(&CareerRow::initObjects); }

void SpecialCareers::Leave() {
    Run(&CareerRow::leave);
    if (const CareerRow* row = Of(Life()); row && row->dropRecord) row->dropRecord(Life());
    ProgressionUtils::HandleTier2Leave();
}

void SpecialCareers::DropRecordsOfOthers(GameData& life) {
    // For a life in no career nothing equals the empty optional, so each row's record is dropped.
    for (const CareerRow& row : instance->rows)
        if (row.type != life.currentTier2 && row.dropRecord) row.dropRecord(life);
}
