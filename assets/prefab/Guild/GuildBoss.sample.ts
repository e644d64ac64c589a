import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { inDuel } from '#src/dev/duels.ts'
import type { Sample } from '#src/dev/sample.ts'

const show = () => UIMgr.show(UIEnums.GUILDBOSS)

export default [
  {
    name: 'fighting',
    player: { level: 30, checkpoint: 601 },
    open: inDuel('fighting', show),
    reads: {
      'tabs/scrollView/view/content/0/time': /^11:59:/,
      'left/drops/1/num': '50',
      'guildRank/rank': '4',
      'guildRank/rewards': '150 30',
      'btns/times': '剩余次数:  2',
      'btns/btnOpen': '',
      'btns/cost': '',
    },
  },
] satisfies Sample[]
