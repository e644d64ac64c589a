/*
 * Opens the reward popup for a ranked and an unranked player. The popup is given its rankings from
 * outside, so they are requested first and it is dispatched from the reply.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { askRankings } from '#modules/activityworldboss/stages.ts'
import type { Sample } from '#src/dev/sample.ts'

const open = () =>
  askRankings(1, rankings => UIMgr.dispatch(UIEnums.ACTIVITYWORLDBOSSREWARD, 'ACTIVITYWORLDBOSSREWARD', rankings))

/**
 * Rank 14 falls in the row 11-30, so the player's own rewards match that row's 130 6.
 */
export default [
  {
    name: 'ranked',
    player: { grown: true, day: 2 },
    open,
    reads: {
      'scrollView/view/content/0/rewards': '400 20 3',
      'scrollView/view/content/3/rankLbl': '4-10',
      'scrollView/view/content/4/rankLbl': '11-30',
      'scrollView/view/content/4/rewards': '130 6',
      'own/ranked/rank': '14',
      'own/ranked/rewards': '130 6',
    },
  },
  { name: 'unranked', player: { checkpoint: 503, day: 2 }, open },
] satisfies Sample[]
