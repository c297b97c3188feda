// Whatever goes wrong ends here: in a report, in a message if the player should know, and in a game that goes on.
#include "util/Errors.h"

#include "engine/Device.h"
#include "online/ReportingManager.h"
#include "ui/modal/ListingsModal.h"
#include "ui/modal/ModalManager/State.h"
#include "util/ZtUtils/Platform.h"
#include "util/ZtUtils/RichText.h"

namespace {

constexpr char UNEXPLAINED[] = "An error has occurred!";

// Gives the number under which support finds the report.
std::string SendReport(std::exception_ptr error, const std::string& internalMsg) {
    const std::string cause = error ? Errors::Describe(error) : "";
    const std::string text = internalMsg + (internalMsg.empty() || cause.empty() ? "" : ": ") + cause;
    Errors::Report(text);
    const std::string reportID = ReportingManager::GenerateReportID();
    if (ReportingManager::instance)
        ReportingManager::instance->ReportError(reportID, "VERSION: " + engine::AppVersion() + " ERROR: " + text, true);
    return reportID;
}

// What has failed may be the flow that was to bring its rows. A flow that keeps its failure from the player calls
// StopWaiting itself.
void FreeListings() {
    if (const auto listings = ModalManager::instance->Find<ListingsModal>()) listings->StopWaiting();
}

}  // namespace

void ModalManager::HandleError(std::exception_ptr error, const std::string& internalMsg, const std::string& displayMsg,
                               bool showModal, ui::Action onConfirm) try {
    const std::string reportID = SendReport(error, internalMsg);
    if (!showModal) return;
    FreeListings();
    CreateErrorReportModal(displayMsg.empty() ? UNEXPLAINED : displayMsg, reportID, onConfirm);
} catch (...) { Errors::Report("While handling an error: " + Errors::Describe(std::current_exception())); }

ModalPtr ModalManager::CreateErrorReportModal(const std::string& desc, const std::string& reportID,
                                              ui::Action onConfirm, Turn turn) {
    const std::string idLine = reportID.empty() ? "" : "\n<i>Report ID:</i> " + ZtUtils::BoldText(reportID);
    return CreateGenericRedModal("Error", desc + "\n\n" + ZtUtils::GetReportInfoString() + idLine, "error", onConfirm,
                                 turn);
}

// It doesn't wait for its turn, since what failed may be the dialog that the queues wait for. And a failure that comes
// again in every frame is told once.
void ModalManager::HandleLostError(std::exception_ptr error) {
    const std::string reportID = SendReport(error, "");
    FreeListings();
    if (const ModalPtr last = state->lostErrorModal.lock(); last && last->IsOpen()) return;
    state->lostErrorModal = CreateErrorReportModal(UNEXPLAINED, reportID, {}, Turn::AS_CURRENT);
}
