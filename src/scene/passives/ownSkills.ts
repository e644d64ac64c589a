import { CampEnums } from '#enums/CampEnums.ts'
import { heroSkills, weaponSkills } from '#managers/att/skills.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { RoleVo } from '../vos/RoleVo.ts'

const skillRow = (id: number | undefined) => DBMgr.data.SkillDB[id ?? 0]

/**
 * Registers the passive lines of a hero's own skills, card skills included. With `add` off, a transformation has just
 * begun or ended, and they change places with those of the other form.
 */
export function playerPassive(this: RoleVo, add = true): void {
  if (this.resBase.objectType !== CampEnums.PLAYER) return
  const growth = { lv: this.lv, starLv: this.star, realmLv: this.realmLv }
  // Only another hero's form has skills of its own, and always those of one star.
  const form = this.turned && this.turnedrole?.objectType === CampEnums.PLAYER ? this.turnedrole : this.resBase
  if (!add && form === this.passiveForm?.role) return
  if (!add) for (const id of this.passiveForm?.skills ?? []) this.removePassive(skillRow(id))
  const skills = skillsOf(form.id, growth, form === this.resBase ? this.star : 1)
  for (const id of skills) this.addPassive(skillRow(id))
  this.passiveForm = { role: form, skills }
}

function skillsOf(...hero: Parameters<typeof heroSkills>): number[] {
  const { passive, active } = heroSkills(...hero)
  return [...passive, ...active]
}

/** Moves a hero's weapon to another star, for the test tools. */
export function changeWeapon(this: RoleVo, starLv: number): void {
  if (!this.weapon) return
  for (const id of weaponSkills(this.weapon).reverse()) this.removePassive(skillRow(id))
  this.weapon = { ...this.weapon, starLv }
  for (const id of weaponSkills(this.weapon).reverse()) this.addPassive(skillRow(id))
  this.view.changeSkin()
  this.clearBuffs()
  this.checkPassive30()
}
