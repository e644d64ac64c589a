import { TreasureKind } from '#enums/TreasureKind.ts'
import type { Row } from '#model/db.ts'
import type { Num } from '#types'
import { int } from '#utils/num.ts'
import { DBMgr } from '../DBMgr.ts'

const { SPECIAL } = TreasureKind

/** A treasure at a level and a star. */
export interface Growth {
  id: Num
  lv: Num
  starLv: Num
}

/** The attribute rows of a treasure at its level. `ofStar` picks what its star adds out of one of their lists. */
function levelRows({ id, lv, starLv }: Growth) {
  const treasure = DBMgr.data.GubaoDB[id]
  const grows = treasure?.type !== SPECIAL
  const rows = treasure?.attribute.flatMap(first => DBMgr.data.GubaoAttritubeDB[first + (grows ? int(lv) : 0)] ?? [])
  const ofStar = (byStar: readonly number[]) => (grows ? int(byStar[Math.max(1, int(starLv)) - 1] ?? byStar.at(-1)) : 0)
  return { rows: rows ?? [], ofStar }
}

/** What a treasure gives to every hero. Rows that the table lacks are skipped. */
export function treasurePairs(treasure: Growth): [key: string, value: number][] {
  const { rows, ofStar } = levelRows(treasure)
  return rows.flatMap(({ gradeAttribute: [grade], starAttribute }) =>
    grade ? [[grade[0], int(grade[1]) + ofStar(starAttribute)]] : [],
  )
}

export function treasureScore(treasure: Growth): number {
  const { rows, ofStar } = levelRows(treasure)
  return rows.reduce((sum, { gradeScore, starScore }) => sum + gradeScore + ofStar(starScore), 0)
}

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
