// Telling a friend that it is more than friendship.
#include "core/texts/Figures.h"
#include "life/people/SocialManager/Telling.h"
#include "life/people/love/Partner.h"
#include "ui/Theme.h"
#include "ui/tabs/TabManager.h"

using namespace Telling;
using namespace ZtUtils;

namespace {

// A percentage, used in place of FRIEND_CONFESS_SUCCESS_RATE when the friend and the player share
// a gender.
constexpr int SAME_GENDER_SUCCESS_RATE = 35;
// Stored as a positive number and negated at both uses, so the warning in the question and the
// loss after a refusal are the same 30.
constexpr int HAPPINESS_AT_STAKE = 30;
constexpr int HAPPINESS_OF_LOVE = 60;

// Each text is the tail of a sentence: Story puts the pronoun in front of it, so a new reply has
// to read on from He or She.
std::string Reply(const Person& person, bool isSameGender, bool isLoved) {
    if (isLoved) return "also feels the same way about you!\n\nYou are now <b>dating</b>";
    if (!isSameGender) return "%confess_reject% and just wanted to stay good friends.\n\nYou were <b>friend-zoned</b>";
    // Only equal genders get this far, so the person's own gender also names the player's.
    return fmt::format(
        "tells you that {} has no interest in {}s and just wanted to stay friends...\n\n"
        "You were <b>friend-zoned</b>",
        person.HeOrShe(), ToLower(person.gender));
}

std::string Story(const Person& person, bool isSameGender, bool isLoved) {
    // The replacement runs over the finished text, so it resolves the placeholder that Reply may
    // bring in as well as the one for the place.
    return ReplaceStrings(fmt::format("After hanging out at %datePlace% you {} and confessed to your {}, {}!\n\n{} {}",
                                      isSameGender ? "came out" : "went to a quiet place",
                                      person.GetRelationToPlayer(true), person.GetFirstName(true), person.HeOrShe(true),
                                      Reply(person, isSameGender, isLoved)));
}

// What the partner so far makes of it, told to the player or by the player.
std::string BreakupLine(const char* your, const char* you) {
    // Reads the partner still held by Life, so callers have to build this line before SetPartner
    // puts somebody else there. Without a partner it is empty and adds nothing to their text.
    if (!Life().HasPartner()) return {};
    const Partner& partner = *Life().partner;
    return "\n\n" + StringRed(fmt::format("{} {}, {} found out about the new relationship and broke up with {}", your,
                                          partner.GetRelationToPlayer(), partner.GetFirstName(true), you));
}

// As on the dating cards, nobody is left, or forgotten, with a single press.
ModalPtr AskToConfess(Person& person) {
    const auto partner = Life().partner;
    const std::string next = person.GetFirstName(true), before = partner ? partner->GetFirstName(true) : "";
    std::string question = fmt::format("Do you want to confess your love to {}?", next);
    if (partner && partner->isDead)
        question = fmt::format(
            "You're still mourning the death of your previous partner {}... Move on and confess your love to {}?",
            before, next);
    else if (partner) question += fmt::format(" If it is returned, {} will leave you.{}", before, LostWith(*partner));
    // With a partner, living or dead, the face and title are about that partner; the friend's face
    // appears only to a single player. Yes carries no action because HandlePersonConfess awaits
    // the answer and goes on from there.
    return ShowWithFace(
        partner ? *partner : person, partner ? "In a Relationship" : "Confession",
        Lines({question, StatChangeFormat("If it fails", NumbersWithCommasColored(-HAPPINESS_AT_STAKE, true,
                                                                                  " Happiness, and no second try"))}),
        {{"Yes", {}, ButtonThemeType::RED_BUTTON}, {"No"}}, {.turn = Turn::AT_ONCE});
}

void StartDating(const Person& person, const std::string& resultLines) {
    SocialManager& social = *SocialManager::instance;
    const auto partner = Partner::FromFriend(person);
    // Tested before the diary, the partner or the friends list is touched, so a refusal leaves all
    // three as they were.
    if (!SocialUtils::MayDate(*partner)) return;
    // A musician is a partner under their own name.
    const std::string stageName = person.GetFirstName(true), name = partner->GetFirstName(true);
    // Written before SetPartner, while BreakupLine can still find the one being left. A friend
    // known as Nova whose partner name is Ann appears as Ann (Nova).
    EventsManager::AddEvent(fmt::format("I confessed my love to {} and started officially dating!{}{}",
                                        stageName == name ? name : name + " (" + stageName + ")",
                                        BreakupLine("My", "me"), resultLines));
    social.SetPartner(partner);
    // The button's lambda holds its own pointer to the person, so this reference outlives the
    // removal from the list.
    social.RemoveFriend(person);
    social.HidePersonDetails();
    TabManager::instance->CloseAllPanels();
    ShowAndSave();
}

void StayFriends(Person& person, const std::string& resultLines) {
    // This is what makes the refusal final: HandlePersonConfess turns away anyone with the flag
    // set.
    person.isFriendzoned = true;
    EventsManager::AddEvent(
        fmt::format("I confessed my love to {} but ended up rejected and in the <b>friend zone</b>!{}",
                    person.GetFirstName(true), resultLines));
    ShowAndSave();
}

}  // namespace

Task<> SocialManager::HandlePersonConfess(PersonPtr person) {
    if (!SocialUtils::CanConfess(person.get()) || !SocialUtils::MayDate(*person)) co_return;
    if (person->isMarried || person->isFriendzoned) co_return;
    const PartnerPtr partner = Life().partner;
    // Time may pass while the question is open. It named the partner who would be left, so an
    // answer given under a different partner no longer holds and is dropped before energy or
    // happiness changes.
    if (!co_await AskToConfess(*person) || Life().partner != partner) co_return;

    const auto energy = SocialUtils::HandleSocialEnergyForAction(SocialAction::CONFESS);
    const bool isSameGender = ToLower(person->gender) == ToLower(Life().gender);
    // The override is tested first and skips the roll altogether.
    const bool isLoved =
        confessAlwaysSucceeds ||
        HandleWholeRoll(isSameGender ? SAME_GENDER_SUCCESS_RATE : SocialUtils::FRIEND_CONFESS_SUCCESS_RATE);
    ChangeHappiness(isLoved ? HAPPINESS_OF_LOVE : -HAPPINESS_AT_STAKE);

    const std::string story = Story(*person, isSameGender, isLoved);
    // Has to come after ChangeHappiness to report its change. The same lines go into the modal now
    // and into the diary when its button is pressed.
    const std::string resultLines =
        "\n" + AppendNewLineIfNotEmpty(StatChange::GetStatChangeString(true)) + energy.Lines();
    const ThemeDataClass& theme = Colors();
    if (isLoved) {
        // The friend becomes a partner only when the button runs StartDating. Until then the
        // former partner is still in Life, which is why BreakupLine works here.
        ShowWithFace(*person, "Confession", story + BreakupLine("Your", "you") + resultLines,
                     {{OKAY, [=] { StartDating(*person, resultLines); }}},
                     {.bkgColor = theme.posGreenColor, .turn = Turn::AT_ONCE});
    } else {
        Modals().CreateGenericConfirmModal(
            "Confession", story + resultLines, "no_love", [=] { StayFriends(*person, resultLines); }, Turn::AT_ONCE,
            theme.negRedColor);
    }
}
