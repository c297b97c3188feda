#include "ui/lists/BaseListObj.h"

SelectableListObj::SelectableListObj() {
    expandBtn.SetActive(false);
    expandBtn.onClick = [this] { isExpanded = !isExpanded.Get(); };
    // These two only tell; the player uses the buttons.
    for (ui::Toggle* state : {&isToggled, &isExpanded}) {
        state->SetActive(false);
        state->SetInteractable(false);
    }
}
