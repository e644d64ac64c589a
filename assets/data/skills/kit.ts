import type { Effect, Line, Target, Trigger } from './skill.ts'
import { self } from './targets.ts'
import { placed } from './triggers.ts'

// All that a skill is written with: on(To.nearest, Do.magic(130), Do.stun(1)).

export * as Do from './effects.ts'
export * as To from './targets.ts'
export * as When from './triggers.ts'
export * as Look from './visuals.ts'

/** The colour of the banner by which a passive skill tells its name. */
const BANNER = '#ffe2a0'

/** A line that runs with the cast. */
export const on = (target: Target, ...effects: Effect[]): Line => ({ target, effects })

/** A passive line. Its first effect shows the skill's name, unless that effect is shared with other skills. */
export function when(trigger: Trigger, target: Target, ...effects: Effect[]): Line {
  const announced = (effect: Effect, index: number) =>
    index || effect.id || trigger === placed ? effect : { ...effect, row: { ...effect.row, vfxSkillName: BANNER } }
  return { trigger, target, effects: effects.map(announced) }
}

/** What a fighter has from the start of the fight on. */
export const always = (...effects: Effect[]): Line => ({ trigger: { ...placed, words: '' }, target: self, effects })
