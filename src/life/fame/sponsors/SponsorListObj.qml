import Game

SponsorPlate { Look { field: v.sponsorDetailsComponent } }
