/*
 * Builds one passive skill for each stronghold, and the text for its effect. strongholds.ts
 * matches skills to regions by position, so both lists need the same order and length.
 */
import { SkillType } from '#scene/kinds.ts'
import { describe } from '../../skills/describe.ts'
import { always, Do } from '../../skills/kit.ts'
import type { Effect, Skill } from '../../skills/skill.ts'

/** What the heroes get in the abyss for each stronghold that was taken, in their order. */
const blessings: readonly [name: string, ...effects: Effect[]][] = [
  ['扶桑朝晖', Do.raise('atk', 8)],
  ['青丘灵佑', Do.raise('dodge', 8)],
  ['迷谷指路', Do.raise('hit', 10), Do.raise('atk', 5)],
  ['云梦水气', Do.raise('hp', 12)],
  ['建木天梯', Do.raise('damagePer', 8)],
  ['涿鹿战鼓', Do.raise('crit', 10)],
  ['度朔桃符', Do.raise('redPer', 8)],
  ['烛照幽冥', Do.raise('atk', 12)],
  ['昆仑玉露', Do.raise('hp', 15)],
  ['流沙不侵', Do.raise('redPer', 10)],
  ['天柱重立', Do.raise('atk', 12), Do.raise('hp', 12)],
]

const FIRST_ID = 51_001

export const skills: Skill[] = blessings.map(([name, ...effects], index) => ({
  id: FIRST_ID + index,
  type: SkillType.Passive,
  name,
  icon: `skill_blessing_${index + 1}`,
  power: [0],
  does: () => [always(...effects)],
}))

/**
 * Drops the first "and gives itself" from the description, because strongholds.ts puts "the whole
 * party" before the effect.
 */
export const blessingText = (skill: Skill): string => describe(skill).join('').replace('并使自身', '')
