import { DBMgr } from '#managers/DBMgr.ts'
import type { Pair, Row } from '#model/db.ts'
import type { HeroRecord } from '#model/LoginSnapshot.ts'
import { int } from '#utils/num.ts'

type Role = Row<'RoleDB'>

/** The two skills that the hero windows show: 1 is the active one, 2 the first passive one. */
export const SKILL_SLOTS = [1, 2] as const
export type SkillSlot = (typeof SKILL_SLOTS)[number]

/** What the next star takes: his own fragments first, then the materials. Nothing at his last star. */
export function starUpCost({ roleId, starLv }: Pick<HeroRecord, 'roleId' | 'starLv'>): Pair[] | undefined {
  const role = DBMgr.data.RoleDB[roleId]
  const star = DBMgr.heroStarUp(roleId, starLv)
  if (!role || !star || starLv >= role.maxStar) return undefined
  const cost: Pair[] = [[role.debrisItemsID, star.requirDebris], ...star.materialConsumption]
  return cost.filter(([item, count]) => int(item) && int(count))
}

/** The first level of a hero's skill. Its row has the name, the icon and the texts of all levels. */
export function firstSkillId(role: Role, slot: SkillSlot): number {
  return (slot === 1 ? role.activeSkillLvGroupId : role.passiveSkillLvGroupId)[0] ?? 0
}

export function skillLevelAt(role: Role, slot: SkillSlot, stars: number): number {
  return int(DBMgr.heroStarUp(role.id, stars)?.skillLv[slot - 1], 1)
}

export function skillIdAt(role: Role, slot: SkillSlot, stars: number): number {
  return firstSkillId(role, slot) + skillLevelAt(role, slot, stars) - 1
}

/** The next star that raises the skill. */
export function nextSkillStar(role: Role, slot: SkillSlot, stars: number): number | undefined {
  const level = skillLevelAt(role, slot, stars)
  for (let star = stars + 1; star <= role.maxStar; star++) if (skillLevelAt(role, slot, star) !== level) return star
  return undefined
}

/** What a skill does at a level, by the id of its first level. */
export function skillText(firstId: number, level: number): string {
  const row = DBMgr.data.SkillDB[firstId]
  return (level > 1 ? row?.skillDes2[level - 2] : row?.skillDes) ?? ''
}
