import Game

StatMeter { field: v.slider; icon: v.icon.value; label: `${v.nameText.value} · ${v.rankText.value}` }
