/*
 * Opens the labyrinth ranking for a grown player, with one row of the copy table as the event's
 * parameter. The reads pair node paths in the list and in the player's own rank with their texts.
 */
import { rows } from '#db/ChaosLabyrinthCopyDB.ts'
import type { Sample } from '#src/dev/sample.ts'

/**
 * Slice keeps the single row wrapped in an array, so param stays a list.
 */
const payload = { param: Object.values(rows).slice(0, 1) }

export default [
  {
    name: 'ranked',
    event: 'CHAOSLABYRINTHRANK',
    payload,
    player: { grown: true },
    reads: {
      'rank/scrollView/view/content/3/main/lab_rank': '4',
      'rank/scrollView/view/content/0/main/hasbody/rewards': '600 40 5',
      'rank/scrollView/view/content/1/main/hasbody/rewards': '450 30 4',
      'rank/myRank/hasRank/rankLbl': '24',
      'rank/myRank/hasRank/diffLbl': '3',
      'rank/myRank/hasRank/timeLbl': '01:00',
      'rank/myRank/hasRank/rewards': '190 13 2',
    },
  },
] satisfies Sample[]
