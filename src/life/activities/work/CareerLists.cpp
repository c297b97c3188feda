/*
 * Fills the rows of the career lists from plain data: job offers, the years worked in each
 * specialization, and the special careers. A row's UpdateObj copies the data into its texts, icons
 * and toggles, and a row with a list inside hands the nested data on to rows of their own. Nothing
 * here decides whether a requirement is met or a career is open; that arrives with the data.
 */
#include "life/activities/work/CareerLists.h"

#include "life/activities/work/CareerUtils.h"
#include "progression/SpecialCareerListData.h"
#include "util/ZtUtils/Formats.h"
#include "util/ZtUtils/Strings.h"

#include <fmt/format.h>

void JobRequirementObj::UpdateObj(const JobRequirement& requirement) {
    text = requirement.text;
    isMet = requirement.isMet;
    // The toggle is a mark for the player to read. It can't be clicked, or they could tick off a
    // requirement by hand.
    isMet.SetInteractable(false);
}

void JobListObj::UpdateObj(const JobListData& data) {
    ID = data.jobTitle;
    icon = data.iconName;
    jobTitleText = data.jobTitle;
    specTypeText = data.specType;
    salaryText = ZtUtils::MoneyFormat(data.salary) + "/yr";
    companyText = data.companyName;
    ceoText = data.ceoName;
    companySizeText = data.companySizeString;
    requirements.Show<JobRequirementObj>(data.requirements);
    meetsReq = data.meetsReq;
    meetsReq.SetInteractable(false);
}

void CvYearsObj::UpdateObj(const std::pair<int, int>& yearsAtLevel) {
    // The first number is the level, the second the years spent at it.
    levelText = CareerUtils::GetSeniorityName(yearsAtLevel.first);
    yearsText = ZtUtils::StringWithCount(yearsAtLevel.second, "year");
}

void CvListObj::UpdateObj(const CvListData& data) {
    ID = data.specName;
    icon = data.iconName;
    specNameText = data.specName;
    totalWorkYearsText = data.totalWorkHistoryYears;
    lockedSpeqText = fmt::format("Complete specialization in <b><u>{}</u></b> to unlock", data.specName);
    // The locked text and the expand button take turns. Both are set on each update, so a row that
    // is filled again doesn't keep its former state.
    lockedSpeqText.SetActive(data.specLocked);
    expandBtn.SetActive(!data.specLocked);
    const auto& years = data.workSpecHistoryYearsDict;
    // Show is given a vector here, so the entries are copied into pairs of level and years, in the
    // order of the dictionary.
    specYearsTextList.Show<CvYearsObj>(std::vector<std::pair<int, int>>(years.begin(), years.end()));
}

void SpecialCareerListObj::UpdateObj(const SpecialCareerListData& data) {
    const ActionButtonWithDescData& button = data.buttonData;
    ID = button.btnText;
    icon = button.icon;
    // An icon without a tint of its own takes the colour of the button.
    icon.SetColor(button.iconTint ? button.iconTint : button.btnColor);
    btnText = button.btnText;
    descText = button.desc;
    // The description and the requirement share the same flag, so one of them is shown and the
    // other hidden.
    descText.SetActive(button.isUnlocked);
    lockReqText = button.reqText;
    lockReqText.SetActive(!button.isUnlocked);
}
