import type { Num } from '#types'
import { int } from '#utils/num.ts'
import { DBMgr } from '../DBMgr.ts'

/** A property of a dispatch level beside that of the next one. */
export interface GradeEntry {
  /** Language id of its name. */
  lang: number
  cur: Num
  next?: Num
}

const properties = [
  ['weightFive', 1135, (bonus: number) => dispatchWeight(5, bonus)],
  ['weightSix', 1136, (bonus: number) => dispatchWeight(6, bonus)],
  ['consumeReduce', 1137, (share: number) => `${Math.trunc(share / 100)}%`],
  ['Refresh', 1138, (count: number) => count],
  ['timeReduce', 1139, (share: number) => share],
] as const

/** What a dispatch level gives, and what the next one would. At the top level there is no next. */
export function dispatchGradeInfo(level: Num, onlyChanged = false, skipZeros = false): GradeEntry[] {
  const { [int(level)]: now, [int(level) + 1]: next } = DBMgr.data.DispatchGradeDB
  if (!now) return []
  return properties.flatMap(([name, lang, show]) => {
    const after = next?.[name]
    if (onlyChanged && after === now[name]) return []
    if (skipZeros && !now[name] && !after) return []
    return after === undefined ? { lang, cur: show(now[name]) } : { lang, cur: show(now[name]), next: show(after) }
  })
}

/** By how many percentage points a star's missions come more often when each of them weighs more by the bonus. */
export function dispatchWeight(star: Num, bonus: number): string {
  const missions = Object.values(DBMgr.data.TaskDispatchDB)
  const total = missions.reduce((sum, row) => sum + row.weight, 0)
  const count = missions.filter(row => row.star === int(star)).length
  return `${((100 * count * bonus) / total).toFixed(2)}%`
}
