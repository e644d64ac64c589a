/*
 * Decides what a fighter's immunities hold off: a share of a hit's damage, or an effect as a
 * whole. The damage check also uses up the immunities it draws on and may mark the packet as
 * cancelled, so it has to run once per hit.
 */
import { DamageEnums } from '#enums/DamageEnums.ts'
import type { Row } from '#model/db.ts'
import { int, WHOLE } from '#utils/num.ts'
import { roundDown } from '../../chance.ts'
import { EffectType } from '../../kinds.ts'
import { CANCELLED, type DamagePacket, fitsDamage, Hit } from '../packets.ts'
import type { RoleVo } from '../RoleVo.ts'

export function checkImmune(vo: RoleVo, packet: DamagePacket): number {
  const damage = Math.abs(packet[Hit.Value])
  let cancelledShare = 0
  for (const immunity of vo.effectsOfType(EffectType.DamageImmunity)) {
    const [filter, share, uses] = immunity.params
    if (!fitsDamage(filter, packet[Hit.DamageKind])) continue
    // Shares add up but stop at the whole: 60% and 70% hold off all of 500 damage, not 650.
    cancelledShare = Math.min(cancelledShare + share, WHOLE)
    immunity.count++
    if (cancelledShare === WHOLE && filter !== DamageEnums.REAL) packet[Hit.Kind] = CANCELLED + filter
    // Zero uses means no limit. An immunity that fits is counted even when earlier ones already
    // cover the hit.
    if (uses > 0 && immunity.count >= uses) vo.removeBuff(immunity)
  }
  return roundDown((damage * cancelledShare) / WHOLE)
}

/** The column of an effect that an immunity's row lists values of, by the row's first value. */
const IMMUNITY_COLUMNS: Partial<Record<number, 'effectType1' | 'id' | 'effectType2'>> = {
  1: 'effectType1',
  2: 'id',
  3: 'effectType2',
}

export function immuneEffect(vo: RoleVo, effect: Row<'SkillEffectDB'>): boolean {
  return vo.effectsOfType(EffectType.EffectImmunity).some(({ base }) =>
    base.effectType2Par.some(([mode, ...listed]) => {
      const column = IMMUNITY_COLUMNS[int(mode)]
      return column !== undefined && listed.some(value => int(value) === effect[column])
    }),
  )
}
