/** What became of a hit or a cure, one kind at a time, and the types of damage. */
export const DamageEnums = {
  NOMAL: 0,
  CRIT: 1,
  DODGE: 2,
  CURE: 8,
  SUCKBLOOD: 16,
  REBOUND: 32,
  PARRY: 64,
  CRITCURE: 128,

  PHYSICS: 1,
  MAGIC: 2,
  REAL: 3,
} as const

export type DamageEnums = (typeof DamageEnums)[keyof typeof DamageEnums]
