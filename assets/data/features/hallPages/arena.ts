import type { CompetitiveactivityRow } from '#db/CompetitiveactivityDB.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { rankBands } from '../pvp/rankBands.ts'

const { CHOUKA, GOLD, ARENAMONEY } = ItemEnums
const RANKS = [1, 2, 3, 10, 20, 50, 100]

/** A week of climbing is worth several of the arena's evenings. */
export const arenaEventBands: CompetitiveactivityRow[] = rankBands(RANKS, step => [
  [CHOUKA, step],
  [GOLD, 50 * step],
  [ARENAMONEY, 100 * step],
]).map(({ reward, ...band }) => ({ ...band, activityId: 1, Reward: reward }))
