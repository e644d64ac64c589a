/** Kinds of fighters (`objectType`) and the two sides of a fight (`camp`). */
export const CampEnums = {
  NEUTRAL: 0,
  PLAYER: 1,
  BOSS: 2,
  ELITEMONSTER: 3,
  MONSTER: 4,
  HIDEMONSTER: 5,
  SPBOSS: 7,

  SELFCAMP: 1,
  ENEMYCAMP: 2,
} as const

export type CampEnums = (typeof CampEnums)[keyof typeof CampEnums]
