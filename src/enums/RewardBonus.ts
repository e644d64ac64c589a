/** Kinds of play whose rewards treasures can raise. Reward windows mark what is raised for their own kind and for all. */
export const RewardBonus = {
  ALL: 0,
  MAIN_ON_HOOK: 1,
  MAIN_LEVLE: 2,
  GUIXU_ON_HOOK: 3,
  DAILYCOPY: 4,
  WORLDMAP_ON_HOOK: 5,
  PENGLAIFIGHT: 6,
  ARENA: 7,
  GUILDBANQUEST: 8,
  COMPETITION: 9,
} as const
