import type { ArenaRankingRow } from '#db/ArenaRankingDB.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { rankBands } from './rankBands.ts'

const { ARENAMONEY, GOLD } = ItemEnums

/** What each evening brings by the rank on the ladder. */
export const arenaRankingRows: ArenaRankingRow[] = rankBands([1, 2, 3, 10, 20, 40, 60, 80, 100], step => [
  [ARENAMONEY, 20 + 30 * step],
  [GOLD, 5 * step],
]).map(({ reward, ...band }) => ({ ...band, dayReward: reward }))
