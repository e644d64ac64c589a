import type { Rows } from '#model/db.ts'
import type { Num } from '#types'
import { skillTables } from '../skills/index.ts'

/** What a skill does to a fighter that it reaches. */
export interface SkillEffectRow {
  id: number
  /** Category: 1 damage, 2 healing, 3 gain, 4 loss, 5 control. */
  effectType1: number
  /** Effect kind, 1 to 111. */
  effectType2: number
  effectType2Par: Num[][]
  /** How long it lasts: 1 at once, 2 for a time, 3 to 6 counted, 7 while a skill lasts, 8 until used. */
  lifeCycleType: number
  /** Milliseconds, a count or a skill id, by `lifeCycleType`. */
  lifeCyclePar: number
  StackingLayers?: number
  StackResetTimer?: number
  /** 0: a random cleanse can't remove it. */
  Expel?: number
  /** Under which heading a fighter's effects list it: 1 helps, 2 harms. `Name`, `desc` and `vfxBuffIcon` are its entries. */
  effectType0?: number
  Name?: string[]
  desc?: string[]
  vfxSkillName?: string
  vfxBuff?: string
  vfxBuffType?: number
  vfxBuffScale?: number
  vfxBuffPos?: string
  vfxBufffixed?: number
  tier?: number
  vfxparam?: string[]
  vfxCommonBuff?: string
  vfxBuffIcon?: string[]
  vfxBigBuffIcon?: string[]
  vfxBuffVoiceID?: number
  vfxBuffSoundID?: number[]
  mirroring1?: number
}

export const rows: Rows<SkillEffectRow> = skillTables.effects
