/*
 * Opens the guild boss ranking in a running duel and expects the player's guild in fourth place,
 * with the same 184 points in its own row below. List indexes start at 0, so the row at index 3
 * carries rank 4.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { inDuel } from '#src/dev/duels.ts'
import type { Sample } from '#src/dev/sample.ts'

const show = () => UIMgr.show(UIEnums.GUILDBOSSRANK)

export default [
  {
    name: 'fighting',
    player: { level: 30, checkpoint: 601 },
    open: inDuel('fighting', show),
    reads: {
      'rank/scrollView/view/content/3/main/lab_rank': '4',
      'rank/myRank/hasRank/rankLbl': '4',
      'rank/myRank/hasRank/points': '184',
    },
  },
] satisfies Sample[]
