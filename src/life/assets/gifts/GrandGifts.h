// Giving away a car or a house, and the question whether a present is to be one of those.
#pragma once
#include "ui/modal/BaseModal.h"

struct Person;

struct PersonGiftModal : BaseModal {
    ui::Button miscGiftBtn{"Gift Shop"}, carBtn{"Car"}, houseBtn{"House"};
    SCREEN(PersonGiftModal, miscGiftBtn, carBtn, houseBtn)
};

// Its yes is the shop, which the caller opens. A car or a house is given from here.
ModalPtr CreatePersonGiftModal(const std::shared_ptr<Person>& person);
