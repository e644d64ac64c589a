import { DamageEnums } from '#enums/DamageEnums.ts'
import type { Row } from '#model/db.ts'
import { shareOf } from '../../chance.ts'
import { layerOf, standingIn } from '../../fighter/sides.ts'
import { EffectType } from '../../kinds.ts'
import type { RoleBase } from '../../RoleBase.ts'
import { Cure, type HealPacket } from '../../vos/packets.ts'
import type { RoleVo } from '../../vos/RoleVo.ts'
import type { SkillEffectVo } from '../../vos/SkillEffectVo.ts'
import { bonusByEffectCount } from './matching.ts'

// What a fighter's held effects make of the healing that it receives.

/** The scope of a bank that serves the captain alone. */
const CAPTAIN_ONLY = 2

export function healingByEffects(vo: RoleVo, heal: SkillEffectVo): number {
  return bonusByEffectCount(vo, EffectType.HealingByEffects, heal)
}

/** Puts a share of a heal aside for the teammates, who get it when the effect ends. */
export function bankHealing(vo: RoleVo, [amount]: HealPacket): void {
  for (const { params, skill } of vo.effectsOfType(EffectType.BankHeals)) {
    const [share, scope] = params
    const heroes = standingIn(layerOf(vo.view.camp)).filter(one => one.isPlayer && !one.isAll && one !== vo.view)
    if (scope !== CAPTAIN_ONLY) {
      for (const hero of heroes) vo.setType88TreatmentData(shareOf(amount, share), hero, skill)
      continue
    }
    const captain = heroes.find(hero => hero.captain)
    if (!captain) continue
    vo.setType88TreatmentData(shareOf(amount, share), captain, skill)
    return
  }
}

export function addToBank(vo: RoleVo, amount: number, target: RoleBase, skill: Row<'SkillDB'> | undefined): void {
  const banked = vo.type88TreatmentData[target.name]
  if (banked) banked.packet[Cure.Amount] += amount
  else vo.type88TreatmentData[target.name] = { packet: [amount, vo.view, target, DamageEnums.CURE], skill }
}

export function payOutBank({ target: { vo } }: SkillEffectVo): void {
  const bank = Object.values(vo.type88TreatmentData)
  vo.type88TreatmentData = {}
  for (const { packet, skill } of bank) {
    const hero = packet[Cure.Target]
    if (!hero.isDie && !hero.isAll) hero.treatment(packet, skill)
  }
}
