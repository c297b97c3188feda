// A name, a title and a government.
import Game

ModalSheet {
    pictureSize: 120

    Input { field: v.nameInput; label: "Nation Name"; hint: "Name"; error: v.errorText.active ? v.errorText.value : "" }
    DropDown { field: v.titleDropdown; label: "Your Title" }
    ListRow {
        field: v.selectGovtStyleBtn
        raised: true; least: 64
        picture: v.govtStyleIcon.value; label: v.govtStyleText.value; caption: v.govtStyleDescText.value
        tail: Picture { name: "chevron-right" }
    }
    footer: PrimaryButton { field: v.createBtn }
}
