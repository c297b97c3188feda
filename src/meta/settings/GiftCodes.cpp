/*
 * Takes a gift code from a dialog, sends it to the backend with the player's sign-in token, and
 * adds the life points that the answer names. Any outcome without a positive amount becomes one
 * failure dialog, whose reason is worked out from the response. On success the balance changes
 * first, then the account is saved, and only then is the player told.
 */
#include "meta/settings/GiftCodes.h"

#include "core/actions/Telling.h"
#include "engine/Http.h"
#include "meta/lifepoints/LpUtils.h"
#include "online/FirebaseHelper.h"
#include "online/Services.h"
#include "save/Json.h"
#include "save/SaveDataManager.h"
#include "ui/modal/SingleInputModal.h"
#include "ui/widgets/LoadingSpinner.h"

using Telling::Modals;

namespace GiftCodes {
namespace {

constexpr char REDEEM_PATH[] = "/verified/redeem";
// 4 << 10 is 4096 bytes, ample for an answer from which a single number is read.
constexpr size_t MOST_BYTES_IN_ANSWER = 4 << 10;
constexpr int MOST_LETTERS_IN_CODE = 64;
constexpr int BAD_REQUEST = 400, NOT_SIGNED_IN = 401, TOO_MANY_REQUESTS = 429, SERVER_ERROR = 500;
constexpr char SIGN_IN_FIRST[] =
    "A gift needs somebody to go to. Sign in behind the cloud in the top bar, and try again.";

struct CouponObj {
    std::string code;
    FIELDS(code)
};

struct Gift {
    int amount = 0;
    FIELDS(amount)
};

// Whatever stands in for a backend that is down may say 200 too, but it names no amount.
int AmountIn(const engine::HttpResponse& response) try {
    // A failed status and an unreadable body both come down to 0, which RedeemCode treats as a
    // failure.
    return response.IsOk() ? json::Read<Gift>(response.body).amount : 0;
} catch (const std::exception&) { return 0; }

const char* WhyNot(const engine::HttpResponse& response) {
    // This goes first, because without a connection there is no status worth judging.
    if (!response.failure.empty()) return "There is no connection. Please try again later.";
    if (response.status == NOT_SIGNED_IN) return SIGN_IN_FIRST;
    // 400 and 404 blame the code. 401 has been handled above, and 429 and 500 fall through to the
    // advice to try later, as does a success that named no amount.
    if (response.status >= BAD_REQUEST && response.status < SERVER_ERROR && response.status != TOO_MANY_REQUESTS)
        return "Invalid Code";
    return "The code could not be checked. Please try again later.";
}

void TellOfFailure(const char* reason) {
    Modals().CreateCouponResponseModal("Failed", reason, "error", {{OKAY}}, false);
}

}  // namespace

bool AreOffered() { return !online::services.addresses.backend.empty(); }

Task<> AskForCode() {
    const auto modal =
        Modals().CreateSingleInputModal({.title = "Gift Code",
                                         .description = "Somebody gave you a code? It is worth life points.",
                                         .fieldLabel = "Code",
                                         .iconPath = "wrapped_gift",
                                         .confirmBtnText = "Enter"});
    modal->inputField.SetMostLetters(MOST_LETTERS_IN_CODE);
    // The code is passed by value, so RedeemCode keeps its own copy across its waits, whatever
    // becomes of the dialog. It isn't awaited and reports its result itself.
    if (co_await modal) RedeemCode(modal->inputField.Get());
}

Task<> RedeemCode(std::string codeToUse) {
    const auto spinner = LoadingSpinner::Show();
    const std::string token = co_await FirebaseHelper::instance->GetAuthToken();
    // Without a token no request is sent, so the code stays unused.
    if (token.empty()) co_return TellOfFailure(SIGN_IN_FIRST);

    const engine::HttpResponse response =
        co_await engine::http->Send({.url = online::services.addresses.backend + REDEEM_PATH,
                                     .json = json::Write(CouponObj{codeToUse}),
                                     .bearerToken = token,
                                     .mostBytes = MOST_BYTES_IN_ANSWER,
                                     .isPut = true});
    const int amount = AmountIn(response);
    // A negative amount has to stop here too, or ChangeLp would take points away.
    if (amount <= 0) co_return TellOfFailure(WhyNot(response));

    // Told not to save, since the save below does it with an argument that ChangeLp doesn't pass.
    LpUtils::ChangeLp(amount, false);
    // The code is used up, so this can't wait for the next save.
    SaveDataManager::instance->SaveSecureOnly(true);
    const std::string points = ZtUtils::StringLPColor(ZtUtils::NumbersWithCommas(amount));
    Modals().CreateCouponResponseModal("Code Redeemed", "Successfully redeemed " + points + " Life Points", "lp_icon",
                                       {{"Great!"}}, false);
}

}  // namespace GiftCodes
