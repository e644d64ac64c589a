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
  // Going by the other form both ways keeps the way back the mirror of the way there.
  if ((add ? this.objectType : this.turnedrole?.objectType) !== CampEnums.PLAYER) return
  const growth = { lv: this.lv, starLv: this.star, realmLv: this.realmLv }
  const own = skillsOf(this.resBase.id, growth)
  if (add) {
    for (const id of own) this.addPassive(skillRow(id))
    return
  }
  // The other form always has the skills of one star. Each set is worked out as it was when it was registered.
  const other = this.turnedrole ? skillsOf(this.turnedrole.id, growth, 1) : []
  const [leaving, coming] = this.turned ? [own, other] : [other, own]
  for (const id of leaving) this.removePassive(skillRow(id))
  for (const id of coming) this.addPassive(skillRow(id))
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
