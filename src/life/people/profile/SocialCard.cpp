/*
 * Fills a dating app profile from a candidate, choosing how to word their education.
 */
#include "life/people/profile/SocialCard.h"

#include "life/activities/school/EduUtils.h"
#include "life/people/love/Partner.h"
#include "staticdata/EduLevel.h"

#include <fmt/format.h>

void SocialCard::UpdateContent(const Partner& candidate) {
    // "Completed" needs a known education of at least high school level and no higher studies
    // under way; the first test also guards against a null `edu`.
    const bool hasFinished =
        candidate.edu && candidate.edu->level >= EduUtils::HIGH_SCHOOL_LEVEL && !candidate.studyingHigherEdu;
    avatar.UpdateObj(candidate, false);
    socialName = fmt::format("{}, {}", candidate.GetFirstName(), candidate.age);
    job = candidate.GetDescDetails1();
    education = (hasFinished ? "Completed " : "") + candidate.GetDescDetails2();
    description = candidate.zedevuDesc;
    appearanceSlider = candidate.GetStat(Stat::appearance);
}
