/*
 * Changes a fighter's health and shows the outcome: new values are clamped and death is settled,
 * heals are cut down and booked, and shields are added up for the bar. Passives run in the middle
 * of these steps and may change the same fighter again, so state is read anew after them.
 */
import { CampEnums } from '#enums/CampEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { Row } from '#model/db.ts'
import { SkillModel } from '#model/SkillModel.ts'
import { WHOLE } from '#utils/num.ts'
import { roundDown } from '../../chance.ts'
import { Round } from '../../effects/lifeCycles.ts'
import { EffectType, LifeCycle } from '../../kinds.ts'
import { Cure, type HealPacket } from '../packets.ts'
import type { RoleVo } from '../RoleVo.ts'

export function setHealth(vo: RoleVo, wanted: number): void {
  if (vo.isDie) return
  let health = Math.max(Math.min(wanted, vo.hp), 0)
  if (health === 0) {
    vo.checkPassive52()
    // The passive may have ended the fighter already; going on would run the death steps twice.
    if (vo.isDie) return
    if (vo.effect53()) {
      vo.checkPassive53()
      if (vo.isDie) return
      // Read after the passives: a rescue that heals must not be written over.
      health = vo.curHp
    }
  }
  health = Math.floor(health)
  vo._curhp = health
  // Runs after the new health is stored, so the passive sees it, even at 0.
  vo.checkPassive7()
  if (health > 0) return

  vo.view.die()
  vo.checkPassive50()
  for (const effect of vo.heldEffects) {
    if (effect.base.lifeCycleType === LifeCycle.PerHealReceived) vo.removeBuff(effect)
  }
}

export function treatment(vo: RoleVo, packet: HealPacket): boolean {
  if (vo._hasEffectType[EffectType.Invulnerable] || vo._hasEffectType[EffectType.Banish]) return false
  if (vo.tempBuff) {
    const withheld = (packet[Cure.Amount] * vo.tempBuff.params[0]) / WHOLE
    packet[Cure.Amount] -= roundDown(withheld)
    vo.absorbHp += withheld
  }
  const [amount] = packet
  // Must come before the health rises. With 900 of 1000 health, a heal of 250 has 100 effective.
  packet[Cure.Effective] = vo.isDie ? 0 : Math.min(vo.hp - vo.curHp, amount)
  if (!vo.isAll) vo.curHp += amount
  vo.exeRound(Round.HealReceived)
  SkillModel.enemyPassive(vo.view)
  vo.type88Treatment(packet)
  return true
}

export function countShield(vo: RoleVo): void {
  let left = 0
  let full = 0
  for (const effect of vo.heldEffects) {
    const size = effect.shield > 0 ? effect.shieldNum : 0
    // A used-up shield leaves both sums. Shields with 30 of 100 and 50 of 100 left show 0.4.
    if (size === 0) continue
    left += effect.shield
    full += size
  }
  vo.view.updateShield(full > 0 ? Math.min(left / full, 1) : 0)
}

/** On the idle strip hits are only counted. */
export function hangUpHurt(vo: RoleVo, skill: Row<'SkillDB'> | undefined): void {
  if (vo.view.camp === CampEnums.ENEMYCAMP && vo.hanguplife > 0) {
    vo.hanguplife--
    if (vo.hanguplife === 0) vo.view.die()
  }
  MsgMgr.emit('HANGUPHIT', vo.view, skill)
}
