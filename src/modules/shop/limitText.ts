import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { Limit } from './rules.ts'

/** By `limitType` of goods. */
const CURRENT_PERIOD = {
  [Limit.DAILY]: 1217,
  [Limit.WEEKLY]: 1218,
  [Limit.MONTHLY]: 1219,
  [Limit.LIFETIME]: 1663,
} as const

const isNamed = (type: number): type is keyof typeof CURRENT_PERIOD => type in CURRENT_PERIOD

/** "今日限购：1/3"; nothing for a limit of another kind. */
export function currentLimitText(type: number, count: number, limit: number): string {
  return isNamed(type) ? DBMgr.getLang(CURRENT_PERIOD[type], `${count}/${limit}`) : ''
}

/** "每日限购 1/3", as gift packs have it, but with the shops' own words for a lifetime. */
export function periodLimitText(type: number, count: number, limit: number): string {
  if (type === Limit.LIFETIME) return currentLimitText(type, count, limit)
  return SceneModel.packBuyLimitLang(type, limit, count)
}
