import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import type { Num } from '#types'
import { type SkillSlot, skillIdAt, skillLevelAt } from './starRules.ts'

/** Opens the window of a hero's skill at the level that he has with so many stars. */
export function tellSkill(role: Row<'RoleDB'>, slot: SkillSlot, stars: number, extra: Num = ''): void {
  TipMgr.showSkillTip(skillIdAt(role, slot, stars), skillLevelAt(role, slot, stars), extra, role.id)
}
