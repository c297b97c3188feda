#include "careers/music/practice/Bandmates.h"

#include "careers/music/MusicianData.h"
#include "careers/music/groups/GroupRows.h"
#include "careers/music/groups/MusicGroup.h"
#include "careers/music/skills/SkillGains.h"
#include "core/actions/Telling.h"
#include "core/texts/Figures.h"
#include "life/people/Person.h"
#include "life/people/SocialUtils.h"
#include "ui/Theme.h"
#include "ui/images/MusicianImgHelper.h"
#include "ui/modal/ListModal.h"
#include "ui/modal/ListModalData.h"
#include "ui/widgets/ActionButtons.h"

using namespace MusicianUtils;
using namespace Telling;
using namespace ZtUtils;

namespace {

constexpr int GROUP_CLOSENESS_GAIN = 5;

}  // namespace

Task<std::optional<Bandmates>> Bandmates::Invite(const char* advice) {
    const auto group = SafeGetMusicianData().group;
    if (!group) co_return Bandmates();
    const auto list =
        Modals().CreateNewListModal({.selectionMode = SelectionMode::MULTI_SELECT,
                                     .titleText = "Invite Members",
                                     .emptyText = "No Available Group Members",
                                     .extraInfoText = advice,
                                     .dataList = ListOf<GroupMemberListObj>(group->GetMembersDataList(true)),
                                     .bkgColor = Colors().groupColor});
    if (!co_await list || !IsMusician(Life())) co_return std::nullopt;
    co_return Bandmates{RecordsOf<Person>(list->GetSelectedItems())};
}

Task<std::optional<Bandmates>> Bandmates::AskWhether(const char* title, const char* withGroup, const char* solo,
                                                     MusicianIcon soloIcon, const char* advice) {
    if (!SafeGetMusicianData().group) co_return Bandmates();
    const ModalPtr question =
        Modals().CreateTwoButtonSelectionModal(title,
                                               {.btnText = "With Group",
                                                .desc = withGroup,
                                                .icon = MusicianImgHelper::GetPath(MusicianIcon::GROUP_BAND),
                                                .btnColor = Colors().groupColor},
                                               {.btnText = "Solo",
                                                .desc = solo,
                                                .icon = MusicianImgHelper::GetPath(soloIcon),
                                                .btnColor = Colors().musicianColor});
    const ModalAnswer answer = co_await question;
    if (answer.IsClosed() || !IsMusician(Life())) co_return std::nullopt;
    if (!answer) co_return Bandmates();
    co_return co_await Invite(advice);
}

std::string Bandmates::Describe() const {
    return members.empty() ? "<b>alone</b>" : "with " + BoldText(StringWithCount(std::ssize(members), "group member"));
}

std::string Bandmates::GrowCloser() const {
    if (members.empty()) return {};
    return OnNewLine(SocialUtils::ChangeClosenessAndGetChangeString(members, GROUP_CLOSENESS_GAIN));
}

double Bandmates::GetClosenessBonus(double perCloseness) const {
    double bonus = 1;
    for (const auto& member : members) bonus += member->GetCloseness() * perCloseness;
    return Round(bonus, 2);
}

std::string Bandmates::TellOfBonus(double bonus, const char* session, const char* whose) {
    if (bonus <= 1) return {};
    return fmt::format("\n\nThe {} was <b>{}%</b> more effective due to {} <b>closeness</b> to some members!", session,
                       RoundToInt(bonus * 100 - 100), whose);
}

void Bandmates::LearnWithPlayer(MusicSkillType skill, double gain) const {
    const auto group = SafeGetMusicianData().group;
    if (group && !members.empty()) group->GainSkillExpAllMembers(skill, gain, members);
    else GainSkillExp(skill, gain);
}
