/** `type` of a row of `GubaoDB`. */
export const TreasureKind = {
  /** Its skill is an active one, of `SkillDB`. */
  SUPREME: 1,
  /** Its skill adds attributes, most often by a condition. */
  ANCIENT: 2,
  /** Has neither levels nor stars. */
  SPECIAL: 3,
} as const

/** `skillType` of a row of `GubaoSkillDB`. From the third one on they are what special treasures do; the server sees to them. */
export const TreasureSkillType = {
  FOR_ALL: 1,
  /** For the heroes of an occupation or a race. */
  LIMITED: 2,
  EXTRA_DRAWS: 3,
  DAILY_GIFT: 4,
  /** Raises an item that a kind of play pays: `RewardBonus`, item, and the share in ten-thousandths. */
  REWARD_BONUS: 5,
} as const

/** A treasure's card is the item with its id plus this. */
export const TREASURE_CARD_OFFSET = 1_000_000
