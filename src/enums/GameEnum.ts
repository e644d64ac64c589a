/** Small numbers that config tables, server and windows share. */
export const GameEnum = {
  /** The four collections of picture scrolls. */
  huiJuanEnum: { godPicture: 1, zandorStory: 2, monsterMagazine: 3, godGraph: 4 },
  /** A reward is not earned yet, can be claimed, or has been. */
  rewardEnum: { cannot: 0, can: 1, has: 2 },
  /** Quality of heroes. */
  RoleQualityEnum: { white: 1, green: 2, blue: 3, purple: 4, orange: 5, red: 6 },
  CreaturQualityEnum: { white: 1, green: 2, blue: 3, purple: 4, orange: 5, red: 6 },
  ItemQualityEnum: { white: 1, green: 2, blue: 3, purple: 4, orange: 5, red: 6 },
  GuildSkiiEffectEnum: { one: 1, two: 2, three: 3, four: 4, five: 5, six: 6, seven: 7, eight: 8, nine: 9, ten: 10 },
  AlchemyListStateEnum: { canUnlock: 1, canRefine: 2, notEnough: 3, lock: 4 },
  /** Looks of a badge. */
  RedDotTypeEnum: { MARK: 0, GIFT: 1, YELLOW: 2, NEW: 3, FULL: 4 },
  /** The player's own part in an auction. */
  AuctionTagStatusEnum: {
    Empty: 0,
    Bidding: 1,
    Leading: 2,
    Outbid: 3,
    AuctionSuccess: 4,
    Sold: 5,
    FailedAuction: 6,
    AuctionFail: 7,
  },
  AuctionStatusEnum: { NotStarted: 1, InProgress: 2, Ended: 3 },
  newHeroActWelfareStateEnum: { notOPen: 0, Ended: 1, canGet: 2, hasGet: 3, go: 4 },
} as const

/** `GameEnum['rewardEnum']` is the type of that group's values. */
export type GameEnum = { [K in keyof typeof GameEnum]: (typeof GameEnum)[K][keyof (typeof GameEnum)[K]] }
