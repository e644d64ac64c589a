import type { RoleBase } from '../RoleBase.ts'

/** One hit, on its way from the damage formula to the target and to the numbers on screen. */
export type DamagePacket = [
  /** Of `DamageEnums`, or `CANCELLED` + a damage filter. */
  kind: number,
  damageKind: number,
  /** Below 0 for damage. */
  value: number,
  attacker: RoleBase,
  target: RoleBase,
  blocked?: boolean,
  blockedAmount?: number,
]

export type HealPacket = [
  amount: number,
  healer: RoleBase,
  target: RoleBase,
  kind: number,
  /** The part that fitted below the target's maximum; the target writes it. */
  effective?: number,
]

/** Slots of a damage packet. */
export const Hit = { Kind: 0, DamageKind: 1, Value: 2, Attacker: 3, Target: 4, Blocked: 5, BlockedAmount: 6 } as const
/** Slots of a heal packet. */
export const Cure = { Amount: 0, Healer: 1, Target: 2, Kind: 3, Effective: 4 } as const

/** The damage filter that lets physical, magic and real damage through alike. */
export const ANY_DAMAGE = 4
/** A hit that was absorbed or met full immunity has this kind, plus 1 for physical, 2 for magic or 4 for any damage. */
export const CANCELLED = 1000

export function fitsDamage(filter: number, damageKind: number): boolean {
  return filter === ANY_DAMAGE || filter === damageKind
}
