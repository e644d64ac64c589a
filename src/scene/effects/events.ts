import type { Row } from '#model/db.ts'
import type { Num } from '#types'
import type { RoleBase } from '../RoleBase.ts'
import type { RoleVo } from '../vos/RoleVo.ts'
import type { SkillEffectVo } from '../vos/SkillEffectVo.ts'

/** A fighter that joins a running fight. */
export interface SummonRequest {
  /** Row of `RoleDB`. */
  id: Num
  lv: number
  /** Milliseconds; 0 for as long as it lives. */
  lifetime?: number
  /** Without one it joins the enemies. */
  camp?: number
  /** The test tools ask: it counts as a monster of the wave. */
  test?: boolean
  /** Where it appears; without it where the enemies do. */
  offset?: [x: number, y: number]
  /** Animation that it plays before it acts. */
  startani?: string
  /** True hides its health bar. */
  hpbar?: boolean
}

// What the rules of the battle ask of the battle scene, and tell it.
declare module '#types' {
  interface Events {
    /** The caster is to cast this skill now, or as soon as it can. */
    EXESKILLNOW: [skill: Row<'SkillDB'>, caster: RoleBase, target: RoleBase | undefined]
    CREATEENEMYBYID: [request: SummonRequest]
    /** Fallen heroes of the caster's side come back, with so many ten-thousandths of their health. */
    RELIFEHERO: [caster: RoleBase, count: number, healthShare: number]
    CREATEIMAGE: [host: RoleBase, share: number, dx: number, y: number, lifetimeMs: number, limit: number]
    /** A clone is gone; without one, the oldest of that name is to go. */
    CLEARCLONE: [clone: RoleBase | undefined, name?: string]
    /** A hit killed a fighter of the opposing side. */
    HURTDIE: [victim: RoleBase, attacker: RoleBase]
    /** A fighter of the idle strip was hit. */
    HANGUPHIT: [fighter: RoleBase, skill: Row<'SkillDB'> | undefined]
    /** The hero gets as many cards as the first value says. */
    CREATESKILLICON: [hero: RoleVo, values: readonly Num[]]
    UPDATEENERGY: [hero: RoleBase]
    /** The fighter's `creattime` changed. */
    CHANGECREATTIME: [fighter: RoleBase]
    CHANGECLEARTYPE: [camp: number, heroId: number, clearType: number]
    /** The hero was silenced, or is so no longer. */
    CANSKILLCHANGE: [hero: RoleBase]
    REFRESHACTIONSPEED: [fighter: RoleBase]
    /** The record is pooled: it stands for the rage only as long as it is `held`. */
    BOSSANGRY: [rage: SkillEffectVo]
    /** How full the rage bar is; without values it hides. */
    BOSSRAGEPROGRESS: [
      ratio?: number,
      watched?: Row<'SkillEffectDB'>,
      shown?: boolean,
      stacks?: number,
      rage?: SkillEffectVo,
    ]
    SKILLCHANGEBG: [visual: Row<'SkillVFXDB'>]
    SKILLFLOATEFFECT: [visual: Row<'SkillVFXDB'>, caster?: RoleBase]
  }
}
