#include "careers/music/songs/Sides.h"

#include "careers/music/groups/MusicGroup.h"
#include "careers/music/skills/SkillLevels.h"
#include "core/actions/Telling.h"
#include "ui/Theme.h"
#include "ui/images/MusicianImgHelper.h"
#include "ui/widgets/ActionButtons.h"

using namespace MusicianUtils;

Side Side::Of(bool isGroup) {
    MusicianData& solo = SafeGetMusicianData();
    if (MusicGroup* group = isGroup ? solo.group.get() : nullptr)
        return {true,
                group->id,
                group->name,
                group->GetMemberCount(),
                group->combinedSkillExpMap,
                group->songs,
                group->releasedSongs,
                group->coveredSongs,
                group->albums,
                group->songsIdsInAlbum};
    return {false,      solo.artistId,      solo.stageName,       1,           GetPlayerMusicSkillMap(),
            solo.songs, solo.releasedSongs, solo.newCoveredSongs, solo.albums, solo.songsIdsInAlbum};
}

Task<std::optional<bool>> MusicianUtils::AskSide(std::string title, std::string groupDesc, std::string soloDesc) {
    if (!SafeGetMusicianData().group) co_return false;
    const ThemeDataClass& theme = Colors();
    const ActionButtonWithDescData withGroup = {.btnText = "With Group",
                                                .desc = groupDesc,
                                                .icon = MusicianImgHelper::GetPath(MusicianIcon::GROUP_BAND),
                                                .btnColor = theme.groupColor};
    const ActionButtonWithDescData solo = {.btnText = "Solo",
                                           .desc = soloDesc,
                                           .icon = MusicianImgHelper::GetPath(MusicianIcon::SONG),
                                           .btnColor = theme.musicianColor};
    const ModalAnswer answer = co_await Telling::Modals().CreateTwoButtonSelectionModal(title, withGroup, solo);
    if (answer.IsClosed()) co_return std::nullopt;
    co_return answer.button == 0;
}
