/*
 * Runs the dialog in which a song is planned. UpdateModal gathers the stars, wires the widgets and
 * sets their first values; after that, entering a name, moving the slider, picking a genre or
 * inviting a star ends in Validate, which redraws the choices and decides which buttons work.
 * GetIdea gathers the current state into a SongIdea, both for the quality preview and for whoever
 * opened the modal. A genre has to be chosen before a star can be invited.
 */
#include "careers/music/songs/NewSongModal.h"

#include "careers/music/Focus.h"
#include "careers/music/MusicNames.h"
#include "careers/music/MusicianManager.h"
#include "careers/music/charts/Charts.h"
#include "careers/music/genres/Genres.h"
#include "careers/music/genres/MusicGenreListObj.h"
#include "careers/music/groups/MusicGroup.h"
#include "careers/music/labels/Labels.h"
#include "careers/music/songs/FeaturedArtistListObj.h"
#include "careers/music/songs/Features.h"
#include "careers/music/songs/Sides.h"
#include "core/actions/Telling.h"
#include "core/texts/DistinctDraws.h"
#include "life/fame/FamousPerson.h"
#include "ui/Theme.h"
#include "ui/images/MusicianImgHelper.h"
#include "ui/modal/ListModalData.h"

using namespace MusicianUtils;
using namespace Telling;
using namespace ZtUtils;
using MusicianImgHelper::GetPath;

void NewSongModal::UpdateModal(bool withGroup, std::optional<MusicGenre> genre) {
    isGroup = withGroup;
    candidates = GetFamousMusiciansDataList();
    const ThemeDataClass& theme = Colors();
    SetStory(isGroup ? "New Group Song" : "New Song", {}, GetPath(MusicianIcon::NEW_SONG));
    SetBkgColor(isGroup ? theme.groupColor : theme.musicianColor);
    // The genre handed in may be locked, or be Idol while this is a solo song. It is then dropped,
    // and the modal starts without a choice.
    if (genre && IsAllowed(*genre)) chosenGenre = genre;

    songNameInput.onEnter = focusSlider.onEnter = [this] { Validate(); };
    randomizeBtn.onClick = [this] { songNameInput.Enter(NewTitles().Next(GetRandomSongName)); };
    genreContentView.UpdateNoSelectionTexts("Select Genre", "Your skill in it makes the song");
    genreContentView.btn.onClick = [this] { ShowGenreSelectModal(); };
    featuredContentView.UpdateNoSelectionTexts("Feature", "Borrow a star's skill and fame");
    featuredContentView.btn.onClick = [this] { ShowFeatureModal(); };
    // The upper end is raised to the minimum if the player has less focus than that, so the range
    // shrinks to a single value instead of turning upside down.
    focusSlider.Offer({NEW_SONG_MIN_FOCUS, double(std::max(NEW_SONG_MIN_FOCUS, SafeGetMusicianData().focus))});
    focusSlider = NEW_SONG_MIN_FOCUS;
    AnswerWith(createBtn, 0);
    AnswerWith(cancelBtn, ModalAnswer::CLOSED);
    Validate();
}

SongIdea NewSongModal::GetIdea() const {
    // Without a choice the genre is just the enum's zero value, so test chosenGenre before relying
    // on it. Validate does so for the quality and for the create button.
    return {songNameInput.Get(), chosenGenre.value_or(MusicGenre{}), ToInt(focusSlider.Get()), featuredArtist, isGroup};
}

bool NewSongModal::IsAllowed(MusicGenre genre) const {
    return (isGroup || genre != MusicGenre::IDOL) && !GetGenreData(genre).IsLocked();
}

void NewSongModal::ShowGenreSelectModal() {
    // The callback uses this, so it also holds a shared pointer that keeps the modal alive for as
    // long as the list may call back.
    const auto choose = [this, alive = shared_from_this()](auto row) { ChooseGenre(row->genre); };
    Modals().CreateNewListModal(
        {.selectionMode = SelectionMode::SINGLE_SELECT_CLOSE,
         .titleText = "Select Genre",
         .emptyText = "No Genres Available",
         .extraInfoText = isGroup ? "Currently showing your <b>group</b> skills for each genre" : "",
         .dataList = GetGenreRows(Side::Of(isGroup).skills),
         .OnBaseListDataSelected = OnPick<MusicGenreListData>(choose),
         .bkgColor = bkg.GetColor()});
}

// A genre that isn't allowed leaves the earlier choice in place.
void NewSongModal::ChooseGenre(MusicGenre genre) {
    if (IsAllowed(genre)) chosenGenre = genre;
    else
        Modals().CreateGenericRedModal("No Group", "The <b>Idol</b> genre is only available for groups!",
                                       GetGenderedIdolIcon(Life().GetGender()));
    Validate();
}

void NewSongModal::ShowFeatureModal() {
    const auto invite = [this, alive = shared_from_this()](auto artist) { Invite(artist); };
    // The list gets the candidates left at this moment, so a star asked earlier in this modal is
    // missing when it opens again.
    Modals().CreateNewListModal({.selectionMode = SelectionMode::SINGLE_SELECT_EXPANDABLE,
                                 .titleText = "Feature",
                                 .emptyText = "No Musicians Available",
                                 .extraInfoText = GetRecordLabelHelpBannerText(),
                                 .dataList = ListOf<FeaturedArtistListObj>(candidates),
                                 .OnBaseListDataSelected = OnPick<FamousPerson>(invite),
                                 .bkgColor = Colors().focusColor});
}

// The star leaves the candidates before the answer is known, so even one the player couldn't pay
// isn't offered again in this modal. An acceptance replaces an earlier guest, while a refusal
// keeps them. The reference must not point into candidates, because std::erase shifts and destroys
// elements there; the callback passes its own copy. chosenGenre.value() throws without a genre,
// which the disabled feature button prevents.
void NewSongModal::Invite(const std::shared_ptr<FamousPerson>& artist) {
    std::erase(candidates, artist);
    if (CheckFeaturedArtistInvitation(chosenGenre.value(), *artist)) featuredArtist = artist;
    Validate();
}

// Safe to repeat at any time, as it derives everything shown from the current choices and changes
// none of them. Call it after any change to the genre, guest, name or focus, or the texts and
// buttons go stale.
void NewSongModal::Validate() {
    const SongIdea idea = GetIdea();
    if (chosenGenre) {
        const MusicGenreData& genre = GetGenreData(*chosenGenre);
        genreContentView.UpdateSelectedObj(fmt::format("{} · Level {}", genre.displayName,
                                                       GetSkillLevelFromGenre(genre.genre, Side::Of(isGroup).skills)),
                                           genre.GetDesc(), genre.iconName);
    }
    if (featuredArtist)
        featuredContentView.UpdateSelectedObj("ft. " + featuredArtist->GetFullName(),
                                              MoneyDisplayFormat(-GetArtistFee(*featuredArtist)),
                                              GetPath(MusicianIcon::INVITE));
    genreContentView.ToggleSelectedView(chosenGenre.has_value());
    featuredContentView.ToggleSelectedView(featuredArtist != nullptr);
    const bool isMinor = Life().IsMinor();
    // For a minor the age is given as the reason, even if the genre is missing too.
    featuredContentView.btn.SetInteractable(chosenGenre && !isMinor, isMinor ? "Age 18" : "Decide on a genre first");
    focusText = GetFocusPriceText(idea.focus);
    qualityText = chosenGenre ? GetQualityString(CalcSongQuality(idea)) : "?";
    createBtn.SetInteractable(chosenGenre && !idea.name.empty());
}

// UpdateModal has to follow the opening, since the handlers, the slider's range and the candidates
// are set there.
std::shared_ptr<NewSongModal> CreateNewSongModal(bool isGroup) {
    const auto modal = Modals().Open<NewSongModal>(Turn::AT_ONCE);
    modal->UpdateModal(isGroup, MusicianManager::instance->lastUsedGenre);
    return modal;
}
