// What the dialogs at the careers' doors share.
#pragma once

namespace ProgressionUtils {

inline constexpr char HOW_TO_BECOME_CEO[] =
    "To become a <b>CEO</b>, promote from an <b>EVP</b> position at any job or "
    "<b>start your own company</b> in the careers tab!";

}  // namespace ProgressionUtils
