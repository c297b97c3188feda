/*
 * Leads a chief executive's career from its beginnings to retirement and inheritance.
 * MakeCareerRow hands these steps to the game as callbacks, and most of them work on the record in
 * Life().ceoData. InitCEO has to make that record before OwnCompany can add to it, because Ceo()
 * throws without one. OwnCompany and LoseCompany keep Life().totalCompanies in step with the list,
 * and displayedCompany is a position in that list which GetDisplayedCompany brings into range.
 */
#include "careers/ceo/CEOManager.h"

#include "careers/ceo/CEO.h"
#include "careers/ceo/CEOPanel.h"
#include "careers/ceo/companies/Companies.h"
#include "careers/standings/Standings.h"
#include "core/LifeSteps.h"
#include "core/actions/Asking.h"
#include "core/actions/EventUtils.h"
#include "core/actions/MoneyChange.h"
#include "core/generations/GenerationsHelper.h"
#include "life/activities/work/Job.h"
#include "life/people/children/Child.h"
#include "life/people/family/Parent.h"
#include "meta/lifepoints/LpUtils.h"
#include "progression/ProgressionUtils.h"
#include "progression/SpecialCareers.h"
#include "save/Clone.h"
#include "staticdata/EventType.h"
#include "ui/Theme.h"
#include "ui/tabs/TabManager.h"

using namespace Telling;
using namespace ZtUtils;
using Companies::CompanyWord;

namespace {

constexpr DoubleRange BORN_INHERITANCE = {750'000, 1'000'000};
// From 81 up an heir gets the whole list. A lower closeness that still passes
// CheckInheritanceCloseness brings one company.
constexpr int CLOSENESS_FOR_ALL = 81;

bool GetsAllCompanies(const Child& heir) { return heir.closeness >= CLOSENESS_FOR_ALL; }

// With three companies, an heir at closeness 85 reads "3 Companies" and a less close one who still
// inherits "1 of 3 Companies". With fewer than two companies, or an heir not close enough, it is
// the plain word.
std::string HeirsShare(const GameData& life, const Child& heir) {
    const size_t count = life.ceoData->companyList.size();
    if (count < 2 || !GenerationsHelper::CheckInheritanceCloseness(heir)) return "Company";
    return fmt::format("{}{} Companies", GetsAllCompanies(heir) ? "" : "1 of ", count);
}

// Also asked by the career that is about to begin.
Task<bool> ConfirmSteppingDown(bool isForAnother = false) {
    // The record may be absent, which counts as no companies. The question then speaks of retiring
    // alone and not of a loss.
    const size_t count = Life().ceoData ? Life().ceoData->companyList.size() : 0;
    const std::string loss = count == 0 ? "retire" : fmt::format("lose your {} after you retire", CompanyWord(count));
    co_return co_await ConfirmGivingUp(
        "Retire CEO",
        fmt::format("Are you sure you want to step down as {}? You currently own <b>{}</b> {}.\n\nYou "
                    "will {}{}.{} Are you sure?",
                    StringLPColor("CEO"), count, CompanyWord(count), loss,
                    isForAnother ? "" : " and become <b>unemployed</b>", Companies::SellFirstNote(Life())),
        "retire", "Retire");
}

// Only tells of the end and clears the count. The record itself stays, and the row's dropRecord is
// what lets go of it. Life().timeInRole must still hold the years as CEO when this runs, as the
// obituary line is made from it.
void StepDown() {
    EventsManager::AddEvent(
        fmt::format("I have stepped down as {}. I am now <b>unemployed</b>.", StringLPColor("CEO")));
    EventUtils::AddToObitData(Life(), fmt::format("You were a CEO for <b>{}</b>.", YearsSpent(Life().timeInRole)));
    Life().totalCompanies = 0;
}

// Without a record there is nothing to say, and without companies only the place is told. The
// count is put before the names from two companies on, so a single one reads as "the CEO of" its
// name.
std::string GetObituary(const GameData& life) {
    if (!life.ceoData) return {};
    const std::string rank = fmt::format("You placed <b>#{}</b> on the Forbis Wealth Ranking.",
                                         Standings::PlaceText(life.ceoData->ranking, CEO::LAST_PLACE));
    std::vector<std::string> names;
    for (const auto& company : life.ceoData->companyList) names.push_back(Bold(company->name));
    if (names.empty()) return rank;
    const std::string count =
        names.size() == 1 ? "" : fmt::format("<b>{}</b> {}: ", names.size(), CompanyWord(names.size()));
    return fmt::format("You were the CEO of {}{}. {}", count, PrettyListString(names), rank);
}

void TellOfTakingOver(const std::string& what, const std::string& predecessor) {
    const std::string text = fmt::format("I am now the <b>CEO</b> of {}, replacing {}!", what, Bold(predecessor));
    Modals().CreateEventResultModal(text, "ceoIcon2");
    EventsManager::AddEvent(text);
}

// Empty when the job has no company, since the promotion then hands over none.
std::string WhatThePromotionGives(const GameData& life) {
    if (!life.currJob || !life.currJob->company) return {};
    return fmt::format("{} becomes yours, with at least {} people and funds of {}.", Bold(life.currJob->company->name),
                       Company::LEAST_STAFF_TAKEN_OVER,
                       MoneyFormat(Company::LEAST_STAFF_TAKEN_OVER * Company::FUNDS_PER_EMPLOYEE));
}

// The door of the list of careers, which is that of a first company.
void OnCareerButton() {
    // Death is asked about first in both texts, so a dead child is told of being dead and not of
    // being too young.
    if (Life().isDead || !ProgressionUtils::CanEnterTier2WithAge(Tier2Type::CEO, Life().age)) {
        Modals().CreateGenericRedModal(
            "New Company",
            Life().isDead ? "The dead can't sign the paperwork." : "You are too young to sign the paperwork.",
            "paperstack");
        return;
    }
    Companies::CreateCompany(false);
}

}  // namespace

// The callbacks that take a GameData read the life they are given, while those that take none act
// on the current one, mostly through the singleton. Leaving is split in three: confirmLeave asks,
// leave tells, and dropRecord removes the record.
CareerRow CEOManager::MakeCareerRow() {
    return {
        .type = Tier2Type::CEO,
        .begin = [] { instance->OwnCurrentCompany(); },
        .gift = WhatThePromotionGives,
        .onButton = OnCareerButton,
        .comeOfAge = [] { instance->HandleBornCEO(); },
        .birthLine = "I was born with an affinity for <b>business and entrepreneurship</b>.",
        .confirmLeave = [] { return ConfirmSteppingDown(true); },
        .leave = StepDown,
        .dropRecord = [](GameData& life) { life.ceoData = nullptr; },
        .year = [] { instance->Advance(); },
        .eventKinds =
            [](const GameData& life) {
                // Its stories are about a company that has made something.
                const auto isAtWork = [](const auto& company) { return !company->firstProduct; };
                // One company past its first product is enough to add the CEO stories, and the
                // general ones come either way.
                return life.ceoData && std::ranges::any_of(life.ceoData->companyList, isAtWork)
                           ? std::vector<int>{EventType::GENERAL, EventType::CEO}
                           : std::vector<int>{EventType::GENERAL};
            },
        .panel = [] { return std::make_shared<CEOPanel>(); },
        .updateTab = [] { instance->UpdateTab(); },
        .opensOnFirstSubTab = true,
        .hasNews = HasDividends,
        .initObjects = [] { instance->InitObjects(); },
        .lossInPrison = GetLossInPrison,
        .obituary = GetObituary,
        .inheritance = "Company",
        .canInherit = [](const GameData& life,
                         const Child&) { return life.ceoData && !life.ceoData->companyList.empty(); },
        .heirsShare = HeirsShare,
    };
}

// Throws instead of making a record, so code that may run without one has to look at
// Life().ceoData first, as UpdateTab and GetDisplayedCompany do.
CEO& CEOManager::Ceo() {
    if (!Life().ceoData) throw std::logic_error("This life leads no company.");
    return *Life().ceoData;
}

// Leaves the heir's fields untouched when the parent had no company or the child isn't close
// enough. The early return for an empty list also guards the search for the maximum below, which
// needs at least one element.
void CEOManager::PassOnCompanies(const Succession& succession) {
    const GameData& parent = succession.oldLife;
    if (!parent.ceoData || parent.ceoData->companyList.empty()) return;
    if (!GenerationsHelper::CheckInheritanceCloseness(succession.child)) return;
    // The heir gets clones, so what happens to them later doesn't reach the parent's old life. The
    // best one is picked from the clones as well, which makes inheritedCompany the same object as
    // its entry in inheritedCompanies.
    const auto companies = Clone(parent.ceoData->companyList);
    succession.newLife.inheritedCompany =
        std::ranges::max(companies, {}, [](const auto& company) { return company->value; });
    if (GetsAllCompanies(succession.child)) succession.newLife.inheritedCompanies = companies;
}

// Replaces whatever record there was. The order matters: the rivals are drawn before the player is
// ranked against them, and yearBeginningRank is copied last, so that the first year is compared
// with the place held at the start.
void CEOManager::InitCEO() {
    const auto ceo = Life().ceoData = std::make_shared<CEO>();
    Life().totalCompanies = displayedCompany = 0;
    ceo->GenerateForbisTop10();
    ceo->HandlePlayerForbisRanking(Life().money);
    ceo->yearBeginningRank = ceo->ranking;
}

// Overwrites the name of the former CEO, so whoever wants to tell of the predecessor has to do it
// before this call.
void CEOManager::OwnCompany(std::shared_ptr<Company> company) {
    company->ceoName = Life().GetFullName();
    Ceo().companyList.push_back(std::move(company));
    Life().totalCompanies++;
}

// The erased number is subtracted, so a company that isn't on the list changes no count. Don't
// pass a reference to an element of companyList itself, because erasing moves the elements while
// they are still being compared with it.
void CEOManager::LoseCompany(const std::shared_ptr<Company>& company) {
    Life().totalCompanies -= int(std::erase(Ceo().companyList, company));
    displayedCompany = 0;
}

// The way in by promotion. The record is made even when the job has no company, and the career
// then begins with an empty list.
void CEOManager::OwnCurrentCompany() {
    InitCEO();
    const auto job = Life().currJob;
    if (!job || !job->company) return;
    // Told first, while ceoName is still the predecessor's. OwnCompany puts the player's name
    // there.
    TellOfTakingOver(Bold(job->company->name), job->company->ceoName);
    job->company->initCeoStuff(Life().GetFullName());
    // The job and the list now share one Company, so a change made through either shows in both.
    OwnCompany(job->company);
    job->title = "CEO";
    job->salary = 0;
}

// A life that already has a record is left alone, so the inheritance isn't paid a second time.
Task<> CEOManager::HandleBornCEO() {
    if (Life().ceoData) co_return;
    const double money = Round(RandomRangeInclusive(BORN_INHERITANCE));
    const auto told = [&](const char* who, const char* whoAgain, const char* whose) {
        return fmt::format(
            "{} have inherited {} from a distant relative! Now {}'ve got the financial means to start {} own company!",
            who, MoneyDisplayFormat(money), whoAgain, whose);
    };
    EventsManager::AddEvent(told("I", "I", "my"));
    MoneyChange::ChangeMoney(money);
    InitCEO();
    // The money and the record are given before the question, so closing the window only skips
    // founding a company.
    if (co_await Modals().CreateBasicModal("Inheritance", told("You", "you", "your"), "ceo", {{"Great"}}))
        co_await Companies::CreateCompany(true);
}

// Both kinds of heir take one path: an heir of the best company gets a list of one, and the loop
// below serves either case. An heir of all whose parent had just one company still reads "high"
// closeness, but the singular "their company".
Task<> CEOManager::OfferInheritance() {
    // These are copies, because the fields of the life are cleared before the companies are taken
    // over.
    const auto best = Life().inheritedCompany;
    auto companies = Life().inheritedCompanies;
    const bool getsAll = !companies.empty();
    if (!getsAll) companies = {best};
    const auto parent = Life().parent1;
    const std::string whom = parent ? parent->GetMotherOrFather() : "parent";
    const bool areMany = companies.size() > 1;
    const std::string what = areMany   ? "all their companies!"
                             : getsAll ? fmt::format("their company, {}!", Bold(companies.front()->name))
                                       : fmt::format("one company: {}.", Bold(best->name));
    const std::string offer = fmt::format(
        "Due to your <b>{} closeness</b> with your {}, you inherited {} Take over the family {}? You won't be asked "
        "again.",
        getsAll ? "high" : "moderate", whom, what, areMany ? "businesses" : "business");
    const ModalPtr question =
        Modals().CreateBasicModal("Inheritance", offer, "ceo", {{areMany ? "Inherit All" : "Inherit"}, {"No"}});
    question->NeedsAnswer();
    const ModalAnswer answer = co_await question;
    // Until it is answered the offer stands, and comes again at the next birthday.
    if (answer.wasDropped) co_return;
    // Cleared on yes and on no alike, which is what keeps the promise that the player won't be
    // asked again.
    Life().inheritedCompany = nullptr;
    Life().inheritedCompanies.clear();
    if (!answer) co_return ShowAndSave();
    // The captures by reference hold because this coroutine waits for EnterCareer, so its locals
    // outlive the callback.
    co_await ProgressionUtils::EnterCareer(Tier2Type::CEO, [&] {
        // Comes before the loop, as OwnCompany needs the record and InitCEO sets totalCompanies
        // back to 0.
        instance->InitCEO();
        for (const auto& company : companies) {
            company->BeginAnew();
            instance->OwnCompany(company);
        }
        TellOfTakingOver(companies.size() > 1 ? BoldText(double(companies.size())) + " companies" : Bold(best->name),
                         parent ? parent->GetFirstName() : whom);
        // A dead parent keeps the title they had.
        if (parent && !parent->isDead) parent->t2JobTitle = "Retired";
    });
}

// Nothing changes until the player has confirmed, and a refusal leaves without redrawing or
// saving.
Task<> CEOManager::RetireCEO() {
    if (!co_await ConfirmSteppingDown()) co_return;
    Modals().CreateGenericRedModal(
        "Stepped Down",
        fmt::format("You have stepped down as {}. You are now <b>unemployed</b>.", StringLPColor("CEO")), "retire");
    SpecialCareers::Leave();
    ShowAndSave();
}

void CEOManager::InitObjects() {
    // The old position may belong to another life's list.
    displayedCompany = 0;
    if (!Life().ceoData) {
        // Who was born to it gets theirs by coming of age, even after a death at that very age.
        if (Life().isDead || !ProgressionUtils::CanEnterTier2WithAge(Tier2Type::CEO, Life().age)) return;
        InitCEO();
    }
    // Also replaces a list whose first rival has no name. Without rivals, anybody above
    // TYCOON_WORTH would be placed first.
    if (Ceo().Forbis10.empty() || Ceo().Forbis10[0].name.empty()) Ceo().GenerateForbisTop10();
}

// Called for other careers too, hence the check. The player is ranked anew before the drawing,
// because their money may have changed since the last time and the panel shows the stored place.
void CEOManager::UpdateTab() {
    if (Life().currentTier2 != Tier2Type::CEO || !Life().ceoData) return;
    Ceo().HandlePlayerForbisRanking(Life().money);
    TabManager::instance->GetPanel<CEOPanel>(SpecialCareers::PanelTypeOf(Tier2Type::CEO))
        ->Update(Ceo(), GetDisplayedCompany());
}

// While the Money Magnet is on there is never news, as the dividends are then collected without
// the player.
bool CEOManager::HasDividends(const GameData& life) {
    return life.ceoData && !LpUtils::IsItemOn(LPItemType::MONEY_MAGNET) &&
           std::ranges::any_of(life.ceoData->companyList,
                               [](const auto& company) { return Companies::MayCollect(*company); });
}

// Each company tile holds the company that was displayed when the window opened, so it acts on
// that one even if the choice changes meanwhile. Without a company only founding and retiring are
// offered.
void CEOManager::ShowActionPanel() {
    std::vector<ModalButtonData> tiles = {{"Start Company", "founder", [] { Companies::CreateCompany(false); }}};
    if (const auto company = GetDisplayedCompany()) {
        tiles.push_back({"Rename Company", "rename", [company] { Companies::RenameCompany(company); }});
        tiles.push_back({"Invest Company", "invest", [company] { Companies::InvestCompany(company); }});
        tiles.push_back({"Sell Company", "moneybag", [company] { Companies::SellCompany(company); }});
    }
    tiles.push_back({"Retire CEO", "retire", [this] { RetireCEO(); }, Colors().darkRed});
    Modals().CreateButtonGridModal("Company Actions", std::move(tiles));
}

// The position may be out of date, so it is brought into range: 5 with two companies gives the
// second, and -1 the first. The empty list has to be sorted out before, as there is no valid range
// to clamp to.
std::shared_ptr<Company> CEOManager::GetDisplayedCompany() const {
    if (!Life().ceoData || Ceo().companyList.empty()) return nullptr;
    return Ceo().companyList[std::clamp(displayedCompany, 0, int(Ceo().companyList.size()) - 1)];
}

// Any number may be passed, since GetDisplayedCompany does the clamping.
void CEOManager::DisplaySpecificCompany(int position) {
    displayedCompany = position;
    UpdateTab();
}
