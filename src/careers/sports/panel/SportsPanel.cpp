/*
 * Sets up the four tabs, each with its page's UpdateObj, and lets the Career page's badge switch
 * to the tournaments.
 */
#include "careers/sports/panel/SportsPanel.h"

SportsPanel::SportsPanel(bool isCoach) {
    Configure({{"Career", [this] { careerPage.UpdateObj(); }, &careerPage},
               {"Manage", [this] { managePage.UpdateObj(); }, &managePage, isCoach},
               {"Tournaments", [this] { bigMatchesPage.UpdateObj(); }, &bigMatchesPage},
               {"Rankings", [this] { rankingsPage.UpdateObj(); }, &rankingsPage}});
    careerPage.bmNotifBadge.onClick = [this] { ToggleTab(BIG_MATCHES); };
}
