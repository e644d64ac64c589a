/**
 * What tasks ask for: the `type` of a task's row. Its last parameter is the target; one before it names the subject,
 * such as the item. A deed is reported with `progress` by the feature in which it is done. A state is measured, by the
 * feature that lists it under `measures`. A feature may use further numbers of its own, from 400 on.
 */
export const Goal = {
  // States
  LEVEL: 301,
  CHECKPOINT: 302,
  GUIXU_FLOOR: 303,
  /** Heroes who have reached the order that is the subject, or the first. */
  HEROES_OF_ORDER: 306,
  HEROES: 307,
  HEROES_OF_LEVEL: 308,
  HEROES_OF_STARS: 309,
  DAILY_POINTS: 310,
  TREASURES: 331,
  CREATURES: 332,
  FRIENDS: 333,
  POWER: 334,
  ARENA_RANK: 335,
  MULTI_ARENA_RANK: 336,
  /** The best stage of the daily dungeon that is the subject. */
  DAILY_DUNGEON_STAGE: 341,
  /** Stars that the player, and that his guild, has taken in the day's duel. */
  DUEL_STARS: 375,
  GUILD_DUEL_STARS: 376,
  /** Attempts at the world boss today. His day of rest, on which there are none, counts as one. */
  WORLD_BOSS_DAY: 330,
  /** The best damage to the world boss in one attempt of the day. */
  WORLD_BOSS_DAMAGE: 354,

  // Deeds
  SUMMON: 304,
  HERO_LEVEL_UP: 305,
  LOGIN_DAY: 311,
  IDLE_CLAIM: 312,
  MAIN_LINE_FIGHT: 313,
  QUICK_BATTLE: 314,
  DISPATCH: 315,
  SHOP_PURCHASE: 316,
  ARENA_FIGHT: 317,
  ARENA_WIN: 318,
  GUIXU_FIGHT: 319,
  DAILY_DUNGEON_FIGHT: 320,
  GUILD_DONATION: 321,
  GUILD_BOSS_FIGHT: 322,
  GUILD_DUEL_FIGHT: 323,
  GUILD_BANQUET: 324,
  FRIEND_GIFT: 325,
  WORLD_BOSS_FIGHT: 329,
  HERO_ORDER_UP: 350,
  HERO_STAR_UP: 351,
  EQUIPMENT_WORN: 352,
  EQUIPMENT_FORGED: 353,
  ARTIFACT_LEVEL_UP: 349,
  ARTIFACT_SUMMON: 355,
  TREASURE_DRAW: 356,
  TREASURE_UPGRADE: 357,
  SOUL_ENHANCE: 358,
  CREATURE_FEED: 359,
  CREATURE_GATHER: 360,
  MULTI_ARENA_FIGHT: 361,
  ESCORT: 362,
  ESCORT_ROBBERY: 363,
  RACE_TOWER_FIGHT: 364,
  KUNLUN_FIGHT: 365,
  PENGLAI_STEP: 366,
  LABYRINTH_FIGHT: 367,
  SECRET_AREA_FIGHT: 368,
  DAOYUN_FIGHT: 369,
  STRONGHOLD_FIGHT: 371,
  PILL_REFINED: 372,
  /** A teaching fight for the first time, and the reward of a course of them. */
  LESSON_WON: 373,
  COURSE_CLAIMED: 374,
  /** A call on the board of the treasure hunt. */
  HUNT_CALL: 430,
  /** What the growth tasks of the opening celebration have brought. */
  GROWTH_VALUE: 440,
  /** A claimed task of its challenge. */
  CELEBRATION_CHALLENGE: 441,
  /** States of the hero whom the player chose for the hero pass. */
  CHOSEN_HERO_LEVEL: 472,
  CHOSEN_HERO_STARS: 473,
  /** `pay` and `grant` report these two, with the item as the subject. */
  SPEND_ITEM: 380,
  GAIN_ITEM: 381,
  /** Yuan of paid orders. */
  RECHARGE: 382,
} as const
