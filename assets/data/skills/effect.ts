import type { SkillEffectRow } from '#db/SkillEffectDB.ts'
import { type EffectType, LifeCycle } from '#scene/kinds.ts'
import type { Num } from '#types'
import type { Effect } from './skill.ts'

// What the builders of effects share.

/** `effectType1`: cleanses, immunities and triggers pick effects by it. */
export const Category = { Damage: 1, Healing: 2, Gain: 3, Loss: 4, Control: 5, Trait: 6 } as const

/** Whose attribute an amount is taken from. */
export const SOURCE = 1
export const BEARER = 2

/** Longer than any fight. */
export const WHOLE_FIGHT = 3600

export type Columns = Partial<Omit<SkillEffectRow, 'id'>>

/** Tables count in ten-thousandths, skills are written in percent. */
export const share = (percent: number) => Math.round(percent * 100)

/** An effect that acts once, unless `columns` give it a life. */
export function effect(
  category: number,
  type: EffectType,
  values: readonly Num[],
  words: Effect['words'],
  ...columns: Columns[]
): Effect {
  const row = { effectType1: category, effectType2: type, effectType2Par: [values.map(String)] }
  return { row: Object.assign({ ...row, lifeCycleType: LifeCycle.Instant, lifeCyclePar: 0 }, ...columns), words }
}

/** Held for so many seconds and shown by an icon; what lasts for the whole fight is a trait, and has none. */
export function lasting(seconds: number, icon: string): Columns {
  const life = { lifeCycleType: LifeCycle.Timed, lifeCyclePar: seconds * 1000 }
  if (seconds === WHOLE_FIGHT) return { ...life, effectType1: Category.Trait, Expel: 0 }
  return { ...life, Expel: 1, vfxBuffIcon: [`buff_${icon}`], vfxBigBuffIcon: [`buff_${icon}`] }
}

export const during = (seconds: number) => (seconds === WHOLE_FIGHT ? '' : `，持续${seconds}秒`)

const Shown = { Looping: 2, Once: 4 } as const
const Place = { Body: '2', Feet: '3' } as const

/** An effect skeleton around the bearer for as long as the effect is held. */
export const wrappedIn = (vfxBuff: string): Columns => ({ vfxBuff, vfxBuffType: Shown.Looping, vfxBuffPos: Place.Body })
/** One that rises from the bearer's feet once. */
export const flashing = (vfxBuff: string): Columns => ({ vfxBuff, vfxBuffType: Shown.Once, vfxBuffPos: Place.Feet })
/** A small mark over the bearer's head. */
export const marked = (name: string): Columns => ({ vfxCommonBuff: `mark_${name}` })
