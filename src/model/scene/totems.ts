import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Num } from '#types'
import { num } from '#utils/num.ts'
import { UserModel } from '../UserModel.ts'
import { SceneLooks } from './SceneLooks.ts'

const levelsOf = (race: Num) => DBMgr.raceTotemAttrMap[race] ?? []

/** The first row is that of a totem without a level. */
export function isRaceTotemMaxLv(race: Num): boolean {
  return UserModel.instance.getRaceLv(race) >= levelsOf(race).length - 1
}

/** Whether a race's totem can reach a level. It may not run too far ahead of the other races'. */
export function checkUpRaceTotemCondition(race: Num, level: number, tell = true): boolean {
  if (isRaceTotemMaxLv(race)) return false
  const lowest = Math.min(...SceneLooks.heroRaceTypeArr.map(one => UserModel.instance.getRaceLv(one)))
  const lead = num(DBMgr.setting('TOTEMLEVEL_MAX_DIFFERENCE'))
  if (level - lowest > lead) {
    if (tell) TipMgr.langTip(2142 /* 各族图腾等级相差不能… */, lead)
    return false
  }
  const row = levelsOf(race)[level - 1]
  return row !== undefined && TipMgr.checkItems(row.consumeItemsID, tell)
}
