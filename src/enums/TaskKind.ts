/** `typeTask` of `TaskDB`. A guided task is the one on the main screen's bar. */
export const TaskKind = {
  MAIN: 1,
  DAILY: 2,
  DAILY_BOX: 3,
  ACHIEVEMENT: 4,
  ACHIEVEMENT_MILESTONE: 5,
  GUIDED: 6,
  PREVIEW: 7,
  TITLE: 8,
  COMPETITION: 11,
  /** The treasure hunt's: those of each day, and the one beside its board. */
  HUNT: 15,
  HUNT_MAIN: 16,
  GUILD: 21,
  GUILD_MILESTONE: 22,
  GUILD_DUEL: 29,
  MONUMENT: 54,
  WORLD_BOSS: 536,
  /** The opening celebration's growth tasks, and the milestones of their bar. */
  GROWTH: 567,
  GROWTH_MILESTONE: 568,
  /** Those of its challenge. */
  CHALLENGE: 569,
  /** The growth tasks of the hero pass. */
  HERO_PASS: 572,
  HERO_COLLECTION: 574,
} as const
