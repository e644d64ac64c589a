import { FunEnums } from '#enums/FunEnums.ts'
import type { HeroRecord, WeaponRecord } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Num } from '#types'
import { int } from '#utils/num.ts'
import { DBMgr } from '../DBMgr.ts'

export type HeroGrowth = Pick<HeroRecord, 'starLv' | 'lv' | 'realmLv'>

/** The orders count skill slots so that the first passive one is the second. */
const FIRST_PASSIVE_SLOT = 2

/** A hero's skills at the levels that a star gives them; the passive ones as far as his order has opened them. */
export function heroSkills(
  hero: Num,
  { starLv, lv, realmLv }: HeroGrowth,
  star = starLv,
): { active: number[]; passive: number[] } {
  const role = DBMgr.data.RoleDB[hero]
  const levels = DBMgr.heroStarUp(hero, star)?.skillLv ?? []
  const atLevel = (first: Num, entry: number) => int(first) + int(levels[entry], 1) - 1
  const slots = (SceneModel.funOpen(FunEnums.FUN60, false, lv, starLv) && role?.passiveSkillLvGroupId) || []
  const locked = slots.findIndex((_, slot) => realmLv < DBMgr.roleOrderSkill(hero, FIRST_PASSIVE_SLOT + slot))
  return {
    active: (role?.activeSkillLvGroupId ?? []).map(first => atLevel(first, 0)),
    passive: (locked < 0 ? slots : slots.slice(0, locked)).map((first, slot) => atLevel(first, slot + 1)),
  }
}

/** The skills of a weapon at its star. */
export function weaponSkills({ heroId, starLv }: Pick<WeaponRecord, 'heroId' | 'starLv'>): number[] {
  const form = DBMgr.data.WeaponDB[DBMgr.data.RoleDB[heroId]?.weaponID[starLv] ?? 0]
  return form?.SkillID.filter(id => id > 0) ?? []
}
