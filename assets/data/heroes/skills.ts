import { SkillType } from '#scene/kinds.ts'
import { Do } from '../skills/kit.ts'
import { plainAttack } from '../skills/monsters.ts'
import type { Skill } from '../skills/skill.ts'
import { fightsFromAfar, type Hero, numberOf } from './hero.ts'

// The ids of a hero's skills: his own id, then 001 for the plain attack, 011 to 031 for the cards, 041 and 051 for the
// passive skills. Each but the plain attack has three levels.

export const attackId = ({ id }: Hero) => id * 1000 + 1
export const cardIds = ({ id }: Hero) => [11, 21, 31].map(slot => id * 1000 + slot)
export const passiveIds = ({ id }: Hero) => [41, 51].map(slot => id * 1000 + slot)
export const weaponSkillId = (hero: Hero) => 74001 + numberOf(hero) * 10

const CLEARS = ['一消', '二消', '三消']

/** The power of three levels, from that of the first. */
const levels = (power: number) => [power, power * 1.5, power * 2]

export function skillsOf(hero: Hero): Skill[] {
  const { id, key, element, occupation, cards, passives, weapon } = hero
  const damage = occupation === 'healer' || occupation === 'mage' ? Do.magic : Do.physical
  const cardSkills = [cards.one, cards.two, cards.three].map((action, slot) => ({
    ...action,
    id: cardIds(hero)[slot] ?? 0,
    type: SkillType.Card,
    name: cards.name,
    icon: `skill_${key}`,
    power: levels(80 + 40 * slot),
    intro: `${CLEARS[slot]}：${action.intro}`,
  }))
  const passiveSkills = passives.map((passive, slot) => ({
    ...passive,
    id: passiveIds(hero)[slot] ?? 0,
    type: SkillType.Passive,
    icon: `skill_${key}_${slot + 1}`,
    power: levels(60),
  }))
  const weaponSkills = weapon
    ? [{ ...weapon, id: weaponSkillId(hero), type: SkillType.Passive, icon: `weapon_${key}`, power: levels(120) }]
    : []
  return [plainAttack(id, element, fightsFromAfar(hero), damage), ...cardSkills, ...passiveSkills, ...weaponSkills]
}
