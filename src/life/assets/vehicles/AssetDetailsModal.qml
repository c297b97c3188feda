import Game

ModalSheet {
    pictureSize: 220

    Stars { field: v.starContainer; size: 22 }
    Each { field: v.descTextList }
    footer: AnswerRow {
        QuietButton { field: v.sellBtn; icon: "cash" }
        PrimaryButton { field: v.driveBtn }
    }
}
