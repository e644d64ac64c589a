import type { Rows } from '#model/db.ts'
import type { Num } from '#types'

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

export const rows: Rows<SkillVFXRow> = {
  1: {
    action: 'atk', actionType: 0, actionParam: [], vfxAttackType: 0, vfxparam: [], vfxHit: ['hit_blade'], actionSoundID: [4001], vfxHitScale: 1,
    vfxHitPos: 2,
  },
  2: {
    action: 'atk', actionType: 0, actionParam: [], vfxAttackType: 2, vfxparam: ['900', ''], vfxAttack: 'arrow', pos: [60, 70], bulletSize: [80, 60],
    vfxHit: ['hit_arrow'], vfxHitScale: 1, vfxHitPos: 2, actionSoundID: [4002],
  },
  3: {
    action: 'atk', actionType: 0, actionParam: [], vfxAttackType: 2, vfxparam: ['700', ''], vfxAttack: 'orb', pos: [60, 80], bulletSize: [80, 80],
    vfxHit: ['hit_magic'], vfxHitScale: 1, vfxHitPos: 2, actionSoundID: [4003],
  },
  11: {
    action: 'skill1', actionType: 0, actionParam: [], vfxAttackType: 0, vfxparam: [], vfxHit: ['hit_blade'], vfxHitScale: 1.2, vfxHitPos: 2,
    actionSoundID: [4011],
  },
  12: {
    action: 'skill2', actionType: 1, actionParam: ['240', '300', '150'], vfxAttackType: 0, vfxparam: [], vfxHit: ['hit_blade'], vfxHitScale: 1.3,
    vfxHitPos: 2, actionSoundID: [4012],
  },
  13: {
    action: 'skill3', actionType: 0, actionParam: [], vfxAttackType: 1, vfxparam: [''], vfxAttack: 'quake', tier1: 1, pos: [120, 0], vfxHit: ['hit_blade'],
    vfxHitScale: 1.5, vfxHitPos: 2, screenShake1: [200, 300, 6], actionSoundID: [4013],
  },
  21: {
    action: 'skill1', actionType: 0, actionParam: [], vfxAttackType: 2, vfxparam: ['1000', ''], vfxAttack: 'arrow', pos: [60, 70], bulletSize: [100, 60],
    vfxHit: ['hit_arrow'], vfxHitScale: 1.2, vfxHitPos: 2, actionSoundID: [4021],
  },
  22: {
    action: 'skill2', actionType: 0, actionParam: [], vfxAttackType: 22, vfxparam: ['8', '', '0'], vfxAttack: 'arrows', vfxHit: ['hit_arrow'],
    vfxHitScale: 1.2, vfxHitPos: 2, actionSoundID: [4022],
  },
  23: {
    action: 'skill3', actionType: 0, actionParam: [], vfxAttackType: 22, vfxparam: ['5', '', '0'], vfxAttack: 'sunfall', vfxHit: ['hit_fire'],
    vfxHitScale: 1.5, vfxHitPos: 2, screenShake1: [300, 300, 6], actionSoundID: [4023],
  },
  31: {
    action: 'skill1', actionType: 0, actionParam: [], vfxAttackType: 22, vfxparam: ['4', '', '0'], vfxAttack: 'spell', vfxHit: ['hit_magic'],
    vfxHitScale: 1.2, vfxHitPos: 2, actionSoundID: [4031],
  },
  32: {
    action: 'skill2', actionType: 0, actionParam: [], vfxAttackType: 22, vfxparam: ['8', '', '0'], vfxAttack: 'spell', vfxHit: ['hit_magic'],
    vfxHitScale: 1.3, vfxHitPos: 2, actionSoundID: [4032],
  },
  33: {
    action: 'skill3', actionType: 0, actionParam: [], vfxAttackType: 22, vfxparam: ['5', '', '0'], vfxAttack: 'storm', vfxHit: ['hit_magic'],
    vfxHitScale: 1.5, vfxHitPos: 2, screenShake1: [300, 300, 6], actionSoundID: [4033],
  },
  41: { action: 'skill1', actionType: 0, actionParam: [], vfxAttackType: 22, vfxparam: ['6', '', '0'], vfxAttack: 'cure', actionSoundID: [4041] },
  42: { action: 'skill2', actionType: 0, actionParam: [], vfxAttackType: 22, vfxparam: ['3', '', '0'], vfxAttack: 'cure', actionSoundID: [4042] },
  43: { action: 'skill3', actionType: 0, actionParam: [], vfxAttackType: 22, vfxparam: ['3', '', '0'], vfxAttack: 'blessing', actionSoundID: [4043] },
  51: { action: '', actionType: 0, actionParam: [], vfxAttackType: 0, vfxparam: [] },
  61: {
    action: '', actionType: 0, actionParam: [], vfxAttackType: 1, vfxparam: [''], vfxAttack: 'seal', vfxAttack2: 'glow', screenShake1: [400, 500, 10],
    actionSoundID: [4061],
  },
  71: { action: 'atk', actionType: 0, actionParam: [], vfxAttackType: 1, vfxparam: [''], vfxAttack: 'spirit', actionSoundID: [4071] },
  81: {
    action: 'skill1', actionType: 0, actionParam: [], vfxAttackType: 0, vfxparam: [], vfxHit: ['hit_claw'], vfxHitScale: 1.5, vfxHitPos: 2,
    screenShake1: [200, 300, 8], actionSoundID: [4081],
  },
}
