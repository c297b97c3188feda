// The musician's tab, through which everything of the career is reached.
#pragma once
#include "careers/music/charts/ChartsPage.h"
#include "careers/music/concerts/PerformPage.h"
#include "careers/music/songs/RecordsPage.h"
#include "life/fame/socialmedia/SocialMediaAvatar.h"
#include "ui/lists/GenericListAdapter.h"
#include "ui/tabs/GenericTabPanel.h"
#include "ui/widgets/IconButtonWithCTA.h"

// The focus that is left, and the way to more.
struct MusicFocusBar : ui::Screen {
    MusicFocusBar();

    ui::Slider slider;
    ui::Text sliderValue;
    ui::Button refillBtn{"Refill"};
    SCREEN(MusicFocusBar, slider, sliderValue, refillBtn)

    void Update();
};

// Who the musician is, and the doors to group, label and awards.
struct MusicCareerPage : ui::Screen {
    MusicCareerPage();

    SocialMediaAvatar avatar;
    ui::Text artistNameText, musicianTypeText, numSongText, totalPlaysText, totalSkillsText;
    MusicFocusBar focusSliderContainer;
    IconButtonWithCTA groupIconBtn, recordLabelIconBtn, awardsIconBtn;
    ui::Button actionBtn{"Actions"}, viewSkillsBtn{"Skills"}, musicianTypeBtn{"All"};
    ui::Button helpBtn{"Help"}, settingsBtn{"Settings"};
    GenericListAdapter genreListAdapter{SelectionMode::DISABLED_EXPANDABLE};
    SCREEN(MusicCareerPage, avatar, artistNameText, musicianTypeText, numSongText, totalPlaysText, totalSkillsText,
           focusSliderContainer, groupIconBtn, recordLabelIconBtn, awardsIconBtn, actionBtn, viewSkillsBtn,
           musicianTypeBtn, helpBtn, settingsBtn, genreListAdapter)

    void Update();
};

struct MusicianPanel : GenericTabPanel {
    enum Page { CAREER, RECORDS, PERFORM, CHARTS };

    MusicianPanel();
    static MusicianPanel& Get();

    MusicFocusBar focusSliderContainer;  // Above every page but the first, which has its own.
    MusicCareerPage careerPage;
    RecordsPage recordsPage;
    PerformPage performPage;
    ChartsPage chartsPage;
    SCREEN(MusicianPanel, focusSliderContainer, careerPage, recordsPage, performPage, chartsPage)

private:
    template <class P> PanelTabHelper SubTab(const char* label, P& page);
};
