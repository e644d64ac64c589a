import type { SkillRow } from '#db/SkillDB.ts'
import type { SkillEffectRow } from '#db/SkillEffectDB.ts'
import type { SkillVFXRow } from '#db/SkillVFXDB.ts'
import type { Node } from '#engine'
import type { RoleBase } from '../RoleBase.ts'
import type { SkillBase } from '../skills/SkillBase.ts'
import type { DamagePacket, HealPacket } from '../vos/packets.ts'

// What fighters, their states and their skill objects tell the battle controller.
declare module '#types' {
  interface Events {
    HURTNUM: [packet: DamagePacket, skill: SkillRow | undefined, effect: SkillEffectRow | undefined]
    TREATMENT: [packet: HealPacket, skill: SkillRow | undefined]
    UPDATEBOSSHP: [boss: RoleBase, animate: boolean]
    UPDATEBOSSENERGY: [boss: RoleBase]
    UPDATEPLAYERHP: [hero: RoleBase]
    UPDATEPLAYERENERGY: [hero: RoleBase]
    /** A hero's energy is full: he gets a card of his occupation skill. */
    CREATETALENTICON: [hero: RoleBase]
    HPBARBUFF: [effect: SkillEffectRow, shown: boolean, bearer: RoleBase, stacks?: number]

    /** A cast asks for its skill objects. */
    CREATESKILL: [skill: SkillRow, caster: RoleBase, target?: RoleBase]
    /** A strike, by the caster's own animation or by one of his skill objects. */
    EXESKILL: [
      skillId: number | undefined,
      caster: RoleBase,
      object?: SkillBase,
      noDamage?: RoleBase[],
      firstLineOnly?: boolean,
    ]
    FLOOREFFECT: [x: number, visual: SkillVFXRow, scaleX?: number, ground?: Node]
    GUBAOYUN: [effect: string | undefined]
    SHAKE: [seconds?: number, strength?: number]

    /** A fighter of the player's side began an attack. */
    TRANFORMEND: []
    /** The two sides met, once in each wave. */
    FACETOFACE: []
    /** The heroes reached a boss that waited for them. */
    BOSSPROFACE: []
    /** A fighter begins to fall. */
    PLAYERREADYDIE: [fighter: RoleBase]
    ENEMYREADYDIE: [fighter: RoleBase]
    BOSSDIE: [boss: RoleBase]
    /** A fighter has fallen. */
    PLAYERDIE: [fighter: RoleBase]
    ENEMYDIE: [fighter: RoleBase]
  }
}
