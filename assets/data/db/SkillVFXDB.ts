import type { Rows } from '#model/db.ts'
import type { Num } from '#types'
import { skillTables } from '../skills/index.ts'

/** How a skill looks: the caster's animation and movement, and the effect that it sends out. */
export interface SkillVFXRow {
  /** The caster's animation; empty for none. */
  action: string
  /** 0 stands, 1 dashes, 2 jumps, 3 rushes, 4 charges, 5 dashes in a loop. */
  actionType: number
  actionParam: Num[]
  actionSoundID?: number[]
  /** Delay in ms, duration in ms, strength. */
  screenShake1?: number[]
  screenShake?: number[]
  /** The kind of effect object, 0 to 22; 0 for none. */
  vfxAttackType: number
  vfxparam: Num[]
  vfxAttack?: string
  vfxAttackScale?: number
  vfxAttackPos?: Num
  vfxAttackSoundID?: number[]
  Mirror?: number
  tier1?: number
  pos?: number[]
  bulletSize?: number[]
  isPierce?: number
  isLockTarget?: number
  vfxAttack2?: string
  vfxAttackScale2?: number
  vfxAttack2SoundID?: number[]
  tier2?: number
  pos2?: number[]
  vfxBackdrop?: string
  vfxBackdropScale?: number
  vfxBackdroptier?: number
  vfxBackdropSoundID?: number[]
  pos3?: number[]
  vfxPiaozi?: string
  vfxPiaoziScale?: number
  PiaoziDeviate?: number[]
  /** Effect and, where given, its animation. */
  vfxHit?: string[]
  vfxHitScale?: number
  /** 1 head, 3 feet, else where the blow lands. */
  vfxHitPos?: number
  vfxHitRotate?: number
  vfxHitSoundID?: number[]
}

export const rows: Rows<SkillVFXRow> = skillTables.visuals
