/** What gives summon tickets and jade in a server's first days: the ids of `RewardTotalDB`. */
export const RewardSource = {
  MAIN_LINE: 1,
  CLEARANCE: 2,
  SIGN_IN: 3,
  GROWTH: 4,
  TOWER: 5,
  POWER: 6,
  COLLECTION: 7,
} as const
