import Game

SponsorPlate {
    Look { field: v.sponsorDetailsComponent }
    Body { field: v.sponsorReqText }
}
