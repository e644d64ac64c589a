import type { Node, Sprite } from '#engine'
import type { Row } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { Num } from '#types'
import type { RoleBase } from '../RoleBase.ts'
import type { HealPacket } from '../vos/packets.ts'
import { RoleAttributes } from '../vos/RoleAttributes.ts'
import type { RoleVo } from '../vos/RoleVo.ts'
import type { SkillEffectVo } from '../vos/SkillEffectVo.ts'
import { applyEffect, executeEffect } from './apply.ts'
import { attributeAddition } from './attributes.ts'
import { countDown, countOwnClear, endSkillEffects } from './lifeCycles.ts'
import { clearStore, removeEffect } from './remove.ts'

type ByNumber<T> = Partial<Record<number, T>>

const NONE: readonly SkillEffectVo[] = []

/** The effects that a fighter holds, and the state that they put it in. */
export abstract class EffectStore extends RoleAttributes {
  /** Held effects by their id. */
  buffs: Record<Num, SkillEffectVo> = {}
  /** The same by ascending id. This list and those by type are replaced, never changed, so a walk needs no copy. */
  heldEffects = NONE
  typeBuffs: ByNumber<readonly SkillEffectVo[]> = {}
  /** Types that it holds. An instant effect leaves its mark here until the next removal. */
  _hasEffectType: ByNumber<boolean> = {}
  /** Effects by category and by type; instant ones count for good. */
  _effectType1Counts: ByNumber<number> = {}
  _effectType2Counts: ByNumber<number> = {}
  /** What the effects add to each attribute, and whether that must be summed anew. */
  _buffatt: ById<number> = {}
  _buffattdirty = false

  /** Stunned, shocked, grabbed. */
  isVertigo = false
  isVertigo1 = false
  hurtfly1 = false
  /** Roots that it holds. */
  stopmove = 0
  silent = false
  prohibitenergy = false
  /** Piercing projectiles pass through it. */
  penetrate = true
  /** Pixels: the range in place of the role's, 0 for none; what is added to the role's. */
  atkRange = 0
  addRange = 0
  /** Ten-thousandths: quicker animations, quicker cards, the chance to ignore a lethal hit. */
  actscale = 0
  creattime = 0
  avoiddie = 0
  /** Factor on a monster's energy gains. */
  energypro = 1
  /** Scale of the node before it was first resized. */
  originalScale = 0
  /** Width and height in place of the role's. */
  changeHigh: number[] | undefined
  /** The form that it turns into, and whether that skeleton is on. */
  turnedrole: Row<'RoleDB'> | undefined
  turned = false
  /** By skill id: the skill that replaces it, and the effects that say so. */
  changeSkill: ByNumber<number> = {}
  _changeSkillBuff: ByNumber<readonly SkillEffectVo[]> = {}
  /** Passive skills that effects lent it. */
  _waitRemoveSkill: Row<'SkillDB'>[] = []

  /** Damage that heals it: the filter, the ratio and the effect behind them. */
  damageChange = 0
  damageChangePro = 0
  damageChangeBuff: SkillEffectVo | undefined
  /** Damage taken while an effect stores it for a burst. */
  damageCount47 = 0
  /** Damage that it absorbs: the filter, 0 for none, and the sum so far, below 0. */
  _absorbtype = 0
  absorbhurts = 0
  /** The effect that withholds healing, and what it has gathered. */
  tempBuff: SkillEffectVo | undefined
  absorbHp = 0
  /** Healing that it has banked for teammates, by their names. */
  type88TreatmentData: ById<{ packet: HealPacket; skill: Row<'SkillDB'> | undefined }> = {}

  /** The charge bar, its fill and its seconds. */
  xuliNode: Node | undefined
  xuliSp: Sprite | undefined
  chargeLeft = 0
  chargeTotal = 0

  /** `num` is the number of hostile hits of the skill use. */
  addBuff(this: RoleVo, id: Num, source: RoleBase, target: RoleBase, skill?: Row<'SkillDB'>, num = 1): void {
    applyEffect(this, id, source, target, skill, num)
  }

  removeBuff(this: RoleVo, effect: SkillEffectVo, dispelled = false): void {
    removeEffect(this, effect, dispelled)
  }

  /** Drops all effects and the state that they set, without anything that their end would set off. */
  clearBuffs(this: RoleVo): void {
    clearStore(this)
  }

  exeBuff(this: RoleVo, effect: SkillEffectVo): void {
    executeEffect(this, effect)
  }

  /** Runs and counts down the effects that last for so many events of this kind (`Round`). */
  exeRound(this: RoleVo, kind: number): void {
    countDown(this, kind)
  }

  /** A card skill of the hero strikes: cards and hero of its clear, and of the clear before. */
  exeSkillRound(this: RoleVo, num: number, id: Num, pnum: number, pid: Num): void {
    countOwnClear(this, num, id, pnum, pid)
  }

  /** The skill is over, and so are the effects that last as long as it does. */
  skillLife(this: RoleVo, skillId: Num): void {
    endSkillEffects(this, skillId)
  }

  getBuffAddAttribute(this: RoleVo, key: string): number {
    return attributeAddition(this, key)
  }

  /** The held effects of a type: by id, but those that came since the last removal last. */
  effectsOfType(type: number): readonly SkillEffectVo[] {
    return this.typeBuffs[type] ?? NONE
  }

  /** The held effect of this type with the lowest id. */
  haveEffectType2(type: number): SkillEffectVo | undefined {
    return this._hasEffectType[type] ? this.heldEffects.find(({ base }) => base.effectType2 === type) : undefined
  }

  getEffectType1Count(category: number): number {
    return this._effectType1Counts[category] ?? 0
  }

  getEffectType2Count(type: number): number {
    return this._effectType2Counts[type] ?? 0
  }
}
