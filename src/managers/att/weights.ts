import { WHOLE } from '#utils/num.ts'
import { DBMgr } from '../DBMgr.ts'
import { param } from './damage.ts'

// What attributes and skills weigh in combat power, for heroes and creatures alike.

export type PointAttribute = 'hp' | 'atk' | 'physicsDef' | 'magicDef' | 'physicsDefPen' | 'magicDefPen'

const setting = (name: string) => param(`BATTLE_POWER_${name}`)

export function weightOf(name: string): number {
  return setting(name) / WHOLE
}

/** The value of a share at which it neither adds nor takes power. */
export function startOf(name: string): number {
  return setting(`INIT_${name}`)
}

export function pointsPower(value: (attribute: PointAttribute) => number): number {
  return (
    weightOf('ATK') * value('atk') +
    weightOf('HP') * value('hp') +
    weightOf('DEF') * (value('physicsDef') + value('magicDef')) +
    weightOf('DEFPEN') * (value('physicsDefPen') + value('magicDefPen'))
  )
}

export function skillPower(skills: readonly (number | undefined)[]): number {
  return skills.reduce<number>((sum, id) => sum + (DBMgr.data.SkillDB[id ?? 0]?.battlePower ?? 0), 0)
}
