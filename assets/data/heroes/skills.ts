import { SkillType } from '#scene/kinds.ts'
import { always, Do } from '../skills/kit.ts'
import { plainAttack } from '../skills/plainAttack.ts'
import type { Effect, Skill } from '../skills/skill.ts'
import { fightsFromAfar, type Hero, type Named, numberOf } from './hero.ts'

// The ids of a hero's skills: his own id, then 001 for the plain attack, 011 to 031 for the cards, 041 and 051 for the
// passive skills. Each but the plain attack has three levels.

export const attackId = ({ id }: Hero) => id * 1000 + 1
export const cardIds = ({ id }: Hero) => [11, 21, 31].map(slot => id * 1000 + slot)
export const passiveIds = ({ id }: Hero) => [41, 51].map(slot => id * 1000 + slot)
export const weaponSkillIds = (hero: Hero) => [1, 2, 3].map(slot => 74000 + numberOf(hero) * 10 + slot)

const CLEARS = ['一消', '二消', '三消']

/** The power of three levels, from that of the first. */
const levels = (power: number) => [power, power * 1.5, power * 2]

const tempering = (name: string, effect: Effect): Named => ({ name, does: () => [always(effect)] })

/** The second and third skill of an artifact go by its hero's occupation. */
const temperings: Readonly<Record<Hero['occupation'], readonly Named[]>> = {
  warrior: [tempering('饮血', Do.raise('vampireValuePer', 8)), tempering('无双', Do.raise('damagePer', 10))],
  guard: [tempering('坚甲', Do.raise('def', 20)), tempering('不朽', Do.raise('hp', 12))],
  healer: [tempering('仁心', Do.raise('salvageEffect', 15)), tempering('长生', Do.raise('redPer', 10))],
  hunter: [tempering('鹰眼', Do.raise('crit', 8)), tempering('疾风', Do.raise('atk', 12))],
  mage: [tempering('通玄', Do.raise('IgnoDef', 15)), tempering('道法', Do.raise('damagePer_Magic', 12))],
}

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
    linksTerms: true,
    intro: `${CLEARS[slot]}：${action.intro}`,
  }))
  const passiveSkills = passives.map((passive, slot) => ({
    ...passive,
    id: passiveIds(hero)[slot] ?? 0,
    type: SkillType.Passive,
    icon: `skill_${key}_${slot + 1}`,
    power: levels(60),
    linksTerms: true,
  }))
  const weaponSkills = (weapon ? [weapon.skill, ...temperings[occupation]] : []).map((skill, slot) => ({
    ...skill,
    id: weaponSkillIds(hero)[slot] ?? 0,
    type: SkillType.Passive,
    icon: `skill_${key}_${slot + 3}`,
    power: [120],
  }))
  return [plainAttack(id, element, fightsFromAfar(hero), damage), ...cardSkills, ...passiveSkills, ...weaponSkills]
}
