/*
 * Sets a person's height and weight beside the figures worked out for the given age, with the
 * average height in feet and inches under imperial units.
 */
#include "life/character/body/HeightWeightCard.h"

#include "life/character/body/BodyDataUtils.h"

using namespace BodyDataUtils;

void HeightWeightCard::UpdateCard(const BodyData& bodyData, int age) {
    heightText = bodyData.GetHeightDisplay();
    avgHeightText = "Avg: " + GetHeightDisplay(CalcHeightForAge(bodyData, age), false, true);
    weightText = bodyData.GetWeightDisplay();
    avgWeightText = "Avg: " + GetWeightDisplay(CalcWeightForAge(bodyData, age), false);
}
