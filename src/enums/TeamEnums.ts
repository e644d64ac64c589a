/** Team types: `teamType` of a saved team, and the keys of the player's team map. */
export class TeamEnums {
  /** The config names these three when the main screen starts; until then there is none. */
  static PVE = 0
  static PVP_ATK = 0
  static PVP_DEF = 0
  /** The trial of the new-hero event: the id of the activity that runs. */
  static DEMONLORDTRIAL = 0

  /** Penglai expedition */
  static readonly PL_PVE = 4
  /** Competition of three teams: attack, then defence */
  static readonly TYPE5 = 5
  static readonly TYPE6 = 6
  static readonly TYPE7 = 7
  static readonly TYPE8 = 8
  static readonly TYPE9 = 9
  static readonly TYPE10 = 10
  /** World boss */
  static readonly PVE_ACT_BOSS1 = 11
  static readonly PVE_ACT_BOSS2 = 12
  static readonly PVE_KUNLUN = 13
  /** Escort of ships */
  static readonly TYPE21 = 21
  static readonly PVE_WORLDMAP = 31
  static readonly RACETOWER1 = 41
  static readonly RACETOWER2 = 42
  static readonly RACETOWER3 = 43
  static readonly RACETOWER4 = 44
  static readonly RACETOWER5 = 45
  static readonly CHAOS1 = 51
  static readonly CHAOS2 = 52
  static readonly CHAOS3 = 53
  static readonly CHAOS4 = 54
  static readonly DAOYUN1 = 61
  static readonly DAOYUN2 = 62
  static readonly DAOYUN3 = 63
  static readonly DAOYUN4 = 64
  static readonly DAOYUN1_2 = 65
  static readonly DAOYUN2_2 = 66
  static readonly DAOYUN3_2 = 67
  static readonly DAOYUN4_2 = 68
  static readonly GUILDBOSS = 71
  static readonly SAGECONTENDTEAM = 81
  static readonly GUILDDUEL = 91
  static readonly GUILDDUELDEF = 92
}

/** Modes in which one player leads several teams. */
export const TeamEnumMulti = {
  pvpMultiAtk: [5, 6, 7],
  pvpMultiDef: [8, 9, 10],
  actBossMulti: [11, 12],
} as const

/** Copy of the chaos labyrinth -> its team type. */
export const chaosTeams: Partial<Record<number | string, number>> = { 1: 51, 2: 52, 3: 53, 4: 54 }

/** Copy of the Daoyun secret realm -> the types of its first and second team. */
export const daoyunTeams: Partial<Record<number | string, readonly [first: number, second: number]>> = {
  1: [61, 65],
  2: [62, 66],
  3: [63, 67],
  4: [64, 68],
}
