import type { Row } from '#model/db.ts'
import type { Num } from '#types'
import { int } from '#utils/num.ts'
import { DBMgr } from '../DBMgr.ts'

/** Treasures of this kind have neither levels nor stars. */
const SPECIAL = 3

export function gubaoMaxStarLv(id: Num): number {
  const row = DBMgr.data.GubaoDB[id]
  if (!row || row.type === SPECIAL) return 1
  return DBMgr.gubaoStarUpQualityMap[row.quality]?.at(-1)?.star ?? 1
}

let highest = 0

export function getGubaoMaxLv(id: Num): number {
  if (DBMgr.data.GubaoDB[id]?.type === SPECIAL) return 1
  highest ||= Math.max(...Object.keys(DBMgr.data.GubaoLvUpDB).map(Number))
  return highest
}

export function getGubaoStarUpDB(quality: Num, star: Num): Row<'GubaoStarUpDB'> | undefined {
  return DBMgr.gubaoStarUpQualityMap[quality]?.[int(star) - 1]
}

let bySkill: Record<string, Row<'GubaoDB'>> | undefined

/** The treasure behind a skill, whose last digit is its level. */
export function skill2gubao(skill: Num): Row<'GubaoDB'> | undefined {
  bySkill ??= Object.fromEntries(Object.values(DBMgr.data.GubaoDB).map(row => [row.skill, row]))
  return bySkill[10 * Math.trunc(int(skill) / 10) + 1]
}
