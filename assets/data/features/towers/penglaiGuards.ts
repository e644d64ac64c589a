import type { ExpeditionLineupRow } from '#db/ExpeditionLineupDB.ts'
import { lineUp } from './enemies.ts'

const LINE_UPS = 18
/** The first treasures can be met by anybody; later line-ups bring the finer ones. */
const TREASURES = 4

export const lineUpRows: ExpeditionLineupRow[] = Array.from({ length: LINE_UPS }, (_, turn) => ({
  id: turn + 1,
  ranks: lineUp(turn).map(hero => hero.id),
  gubao: (turn % TREASURES) + 1,
}))
