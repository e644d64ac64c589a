/*
 * Builds the players and souls for the tests beside it. Wanted describes a soul by the few values
 * a test cares for, and giveSouls turns it into a record through the server's own functions,
 * answering ids in the order asked.
 */
import { soulItemId } from '#assets/data/souls.ts'
import { rows as unlocks } from '#db/FunctionUnlockDB.ts'
import { Feature } from '#enums/Feature.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import type { PlayerSetup } from '#model/gm.ts'
import type { SoulRecord } from '#model/LoginSnapshot.ts'
import type { Player } from '#server/kit.ts'
import { addSoul, raiseSoul, wearSoul } from '#server/souls.ts'

/** A hunter, for whom suites 9 and 8 are recommended, and another hero. */
export const [HOUYI, KUAFU] = [1001, 1004]
export const { COIN, SOULSPAR: SPAR } = ItemEnums
export const [DEW, LAMP, EPIC_SHARD, LEGENDARY_SHARD] = [164, 165, 166, 167]

/** A player who has just reached the souls. */
export const reached = (items: PlayerSetup['items'] = {}): PlayerSetup => ({
  team: [HOUYI, KUAFU, 1003],
  checkpoint: unlocks[Feature.SOULS]?.parameter[0],
  items: { [COIN]: 1e6, [SPAR]: 10_000, [DEW]: 5, [LAMP]: 1, ...items },
})

export interface Wanted {
  suite?: number
  quality?: number
  slot?: number
  /** The number of its first sub attributes. */
  born?: number
  lv?: number
  wearer?: number
  set?: Partial<SoulRecord>
}

/** Gives the souls, and answers their ids. */
export function giveSouls(player: Player, wanted: readonly Wanted[]): number[] {
  return wanted.map(({ suite = 1, quality = 5, slot = 1, born = 4, lv = 0, wearer, set }) => {
    const soul = addSoul(player, soulItemId(suite, quality, slot), born)
    // Raises step by step instead of setting lv, so the sub attributes that levels bring come
    // along.
    while (soul.lv < lv) raiseSoul(soul)
    if (wearer) wearSoul(player, wearer, soul)
    // The given set comes last and overrides what the steps before have filled in.
    return Object.assign(soul, set).id
  })
}

/**
 * Odd suites fill slots 1 to 4, even ones 5 and 6.
 */
export const wholeSuite = (suite: number, more: Wanted = {}): Wanted[] =>
  (suite % 2 ? [1, 2, 3, 4] : [5, 6]).map(slot => ({ suite, slot, ...more }))

export const PENDING = {
  resetSubAttrList: ['hp', 'atk', 'def', 'hit'],
  resetSubAttrMap: { hp: 0, atk: 0, def: 0, hit: 0 },
}
