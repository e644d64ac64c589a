import { GameEnum } from '#enums/GameEnum.ts'
import { ItemTypeEnums } from '#enums/ItemTypeEnums.ts'
import { Tool } from '#koru/utils/Tool.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { type Price, toPrice } from '#modules/summon/rules.ts'
import type { Num } from '#types'
import { int } from '#utils/num.ts'

// The artifact summon's numbers, for its windows and for the server.

export type ForgeKind = 'one' | 'five'

const pool = () => DBMgr.row('WeaponSummonDB', 1)

export const forgePrice = (kind: ForgeKind): Price =>
  toPrice(pool()?.[kind === 'one' ? 'consumeOne' : 'consumeFive'][0])

/** Drops with their chances, the best first. */
export const forgeTiers = () => pool()?.weapon ?? []

export const forgeGuarantee = () => int(DBMgr.setting('WEAPONSUMMON_GUARANTEES'))

/** After how many draws each wish slot opens. */
export const wishLocks = () => Tool.str2Array(DBMgr.setting('WEAPONSUMMON_WISHLOCK')).map(([, draws]) => int(draws))

export const isArtifact = (item: Num) => DBMgr.data.itemsDB[item]?.type === ItemTypeEnums.WEAPON

export function isOrangeArtifact(item: Num): boolean {
  return isArtifact(item) && DBMgr.data.itemsDB[item]?.quality === GameEnum.ItemQualityEnum.orange
}
