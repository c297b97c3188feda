// The pictures of the cloud's dialogs.
#pragma once

namespace CloudIcons {

inline constexpr char SYNCED[] = "cloud_synced", UNSYNCED[] = "cloud_unsynced", SYNCING[] = "cloud_syncing",
                      DOWNLOAD[] = "cloud_download";

}  // namespace CloudIcons
