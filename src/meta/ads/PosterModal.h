// A poster to look at for five seconds. It answers yes by itself when they are over; the cross of one that has a reward
// forgoes it.
#pragma once
#include "engine/Loop.h"
#include "ui/modal/BaseModal.h"

struct Poster {
    const char *name, *slogan, *smallPrint, *picture;
    Color color;
};

struct PosterModal : BaseModal {
    static constexpr int SECONDS = 5;

    ui::Text smallPrintText, countdownText;
    ui::Slider watched;
    SCREEN(PosterModal, smallPrintText, countdownText, watched)

    void UpdateObj(const Poster& poster, bool isRewarded);

private:
    void OnShow() override { CountFrom(SECONDS); }
    void OnHide() override { tick = nullptr; }
    void CountFrom(int secondsLeft);

    bool isRewarded = true;
    engine::Subscription tick;
};
