/*
 * Sorts the records of one fight into what the statistics window reads, then opens it with a
 * single report and no opponents. Hero figures go into the report, while the treasure goes into
 * `SceneModel`, where `Statistics` looks for it.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { FightCounts } from '#model/scene/modes.ts'
import type { FighterInfo } from '#model/scene/records.ts'
import { UserModel } from '#model/UserModel.ts'
import type { FightData } from '#scene/modes/summary.ts'

const HERO = 1

/** Opens the statistics of a recorded fight against a boss: what each of the player's team did. */
export function showStatistics({ dataList }: FightData): void {
  const counts: FightCounts = { hurtlist: {}, injuredlist: {}, treatmentlist: {} }
  const list: FighterInfo[] = []
  // The model is shared, so a treasure from an earlier fight would otherwise show up in this one.
  for (const key of ['gubao1', 'gubao2', 'gubao1hurts', 'gubao2hurts', 'gubao1treatment', 'gubao2treatment'] as const)
    SceneModel[key] = {}
  for (const { roleType, roleId, damage, bear, cure } of dataList) {
    if (roleType === HERO) {
      // Must match the key that `Statistics` builds from the role id.
      const name = `player${roleId}`
      const hero = UserModel.instance.heroMap[roleId]
      counts.hurtlist[name] = damage
      counts.injuredlist[name] = bear
      counts.treatmentlist[name] = cure
      // A hero the player does not have gets no row, as level and stars are taken from `heroMap`.
      if (hero) list.push({ roleId: hero.roleId, lv: hero.lv, star: hero.starLv })
    } else {
      // Key 1 belongs to the first report. Each such record replaces the one before, so the last
      // treasure counts.
      SceneModel.gubao1 = { 1: roleId }
      SceneModel.gubao1hurts = { [roleId]: damage }
      SceneModel.gubao1treatment = { [roleId]: cure }
    }
  }
  UIMgr.dispatch(UIEnums.STATISTICS, 'STATISTICS', { isPVP: false, datas: [{ win: true, counts, list, list1: [] }] })
}
