import { TipMgr } from '#managers/TipMgr.ts'
import { allowedLead, levelsOf, runsTooFarAhead } from '#modules/RaceTotem/rules.ts'
import type { Num } from '#types'
import { UserModel } from '../UserModel.ts'

/** The first row is that of a totem without a level. */
export function isRaceTotemMaxLv(race: Num): boolean {
  return UserModel.instance.getRaceLv(race) >= levelsOf(race).length - 1
}

/** Whether a race's totem can reach a level. It may not run too far ahead of the other races'. */
export function checkUpRaceTotemCondition(race: Num, level: number, tell = true): boolean {
  if (isRaceTotemMaxLv(race)) return false
  if (runsTooFarAhead(UserModel.instance.raceLvMap, level)) {
    if (tell) TipMgr.langTip(2142 /* 各族图腾等级相差不能… */, allowedLead())
    return false
  }
  const row = levelsOf(race)[level - 1]
  return row !== undefined && TipMgr.checkItems(row.consumeItemsID, tell)
}
