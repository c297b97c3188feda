// The pictures of saving and the cloud.
#pragma once
#include "ui/images/ImageKeys.h"

// clang-format off
enum class SettingsIcon {
    CLOUD_SYNCED, CLOUD_UNSYNCED, CLOUD_SYNCING, SAVE, CLOUD_DOWNLOAD, REPAIR
};
// clang-format on

namespace SettingsImgHelper {

inline constexpr auto icons = ImageKeysOf<SettingsIcon>({
    {SettingsIcon::CLOUD_SYNCED, "cloud_synced"},
    {SettingsIcon::CLOUD_UNSYNCED, "cloud_unsynced"},
    {SettingsIcon::CLOUD_SYNCING, "cloud_syncing"},
    {SettingsIcon::SAVE, "save"},
    {SettingsIcon::CLOUD_DOWNLOAD, "cloud_download"},
    {SettingsIcon::REPAIR, "repair"},
});

inline std::string GetPath(SettingsIcon icon) { return icons[icon]; }

}  // namespace SettingsImgHelper
