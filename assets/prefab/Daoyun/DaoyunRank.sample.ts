/*
 * Opens the beast ranking through the realm window and checks list rows against the player's own
 * line. Rows count from 0, so row 3 shows rank 4, and rewards are read as numbers joined by
 * spaces.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { openFromRealm } from '#src/dev/realm.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'grown',
    player: { grown: true },
    open: openFromRealm(UIEnums.DAOYUNRANK),
    reads: {
      'rank/scrollView/view/content/0/main/hasbody/rewards': '600 12 500',
      'rank/scrollView/view/content/1/main/hasbody/rewards': '450 9 380',
      'rank/scrollView/view/content/3/main/lab_rank': '4',
      'rank/myRank/hasRank/rankLbl': '22',
      'rank/myRank/hasRank/hurtLbl': '40%',
      'rank/myRank/hasRank/rewards': '140 3 120',
    },
  },
  { name: 'new', player: { checkpoint: 507 }, open: openFromRealm(UIEnums.DAOYUNRANK) },
] satisfies Sample[]
