/*
 * Opens the tower ranking at page 301 for a grown player; the row at index 3 is expected to show
 * rank 4 as a plain number.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'grown',
    player: { grown: true },
    open: () => UIMgr.jumpPage(UIEnums.RACETOWERRANK, 301),
    reads: {
      'rank/scrollView/view/content/0/main/hasBody/storey': '人族塔-25层',
      'rank/myRank/hasRank/storey': '人族塔-7层',
      'rank/myRank/hasRank/rankLbl': '27',
      'rank/scrollView/view/content/3/main/lab_rank': '4',
    },
  },
] satisfies Sample[]
