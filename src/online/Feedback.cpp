// The player's letter to the makers.
#include "BuildSettings.h"
#include "engine/Device.h"
#include "online/FirebaseHelper.h"
#include "util/ZtUtils.h"

#include <fmt/format.h>

namespace ZtUtils {

void StartFeedback(std::string_view body) {
    FirebaseHelper::LogEvent("settings_feedback");
    // Subject and body are escaped, so that a space or an "&" in them can't break up the link. An
    // empty body adds no parameter.
    std::string link =
        fmt::format("mailto:{}?subject={}", BuildSettings::SUPPORT_MAIL, MyEscapeURL("Brindle Life Feedback"));
    if (!body.empty()) link += "&body=" + MyEscapeURL(body);
    engine::device->OpenLink(link);
}

}  // namespace ZtUtils
