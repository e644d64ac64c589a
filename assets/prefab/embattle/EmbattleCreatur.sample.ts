/*
 * Shows the creature picker over two edited teams, then again without a grown player.
 */
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { editTwoTeams } from '#src/dev/formations.ts'
import type { Sample } from '#src/dev/sample.ts'

/**
 * The teams are set up first, so the window finds them when it opens.
 */
function open() {
  editTwoTeams()
  UIMgr.show('prefab/embattle/EmbattleCreatur')
}

export default [
  {
    name: 'teams',
    player: { grown: true },
    open,
    reads: {
      'ScrollView/view/content/0/fightLbl': '7681',
      'ScrollView/view/content/0/zzLbl': '3782',
      'ScrollView/view/content/1/zzLbl': '4848',
    },
  },
  { name: 'empty', open },
] satisfies Sample[]
