/*
 * Computes the weekly rewards from a band's step, so that gold and coins grow in proportion to it.
 */
import { ItemEnums } from '#enums/ItemEnums.ts'
import type { Links, Pair } from '#model/db.ts'
import { byId } from '../byId.ts'
import { rankBands } from '../features/pvp/rankBands.ts'

/** Rewards by rank in combat power, paid each week. */
export interface CombatEffectivenessRewardRow {
  id: number
  ranking: number[]
  reward: Pair[]
}

export const links: Links<CombatEffectivenessRewardRow> = { reward: 'pairs' }

/**
 * Step 4 gives 120 gold, 32000 coins and no `CHOUKA`; step 5 gives 150, 40000 and one. The
 * condition keeps out pairs with a count of zero or less.
 */
export const rows = byId<CombatEffectivenessRewardRow>(
  rankBands([1, 2, 3, 10, 20, 30], step => [
    [ItemEnums.GOLD, 30 * step],
    [ItemEnums.COIN, 8000 * step],
    ...(step > 4 ? [[ItemEnums.CHOUKA, step - 4] as Pair] : []),
  ]),
)
