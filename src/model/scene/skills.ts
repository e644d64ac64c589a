import { DBMgr } from '#managers/DBMgr.ts'
import type { Num } from '#types'
import { int } from '#utils/num.ts'
import type { Row } from '../db.ts'
import { UserModel } from '../UserModel.ts'

// What stars give to heroes and creatures.

export function isRoleMaxStarLv(hero: Num): boolean {
  const owned = UserModel.instance.info.heroMap[hero]
  return owned !== undefined && !DBMgr.heroStarUp(hero, owned.starLv + 1)
}

/** The skill that a creature casts. */
export function getCreaturMainSkillId(group: Num, star = 1): number | undefined {
  return DBMgr.creaturStarUpMap[group]?.[star - 1]?.skill
}

/** Slots above this one have skills of a single level. */
const ACTIVE_SLOTS = 3

/** The active skill of a hero for so many cards, at the level that his stars give it. */
export function realskillid(
  slot: number,
  skill: number,
  cards: number,
  hero: { starLv: number } | undefined,
  role: Pick<Row<'RoleDB'>, 'id' | 'activeSkillLvGroupId'>,
): number {
  if (slot > ACTIVE_SLOTS) return skill
  const level = int(hero && DBMgr.heroStarUp(role.id, hero.starLv)?.skillLv[0], 1)
  return (role.activeSkillLvGroupId[cards - 1] ?? 0) + level - 1
}
