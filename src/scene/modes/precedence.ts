import type { ModeField } from '#model/scene/forget.ts'
import type { ModeRules } from './BattleMode.ts'

/**
 * A feature sets one mode field, but some fields outlive their fight. Where two are set, the first one in the question's
 * list answers it; a mode that isn't listed leaves the question to the main line.
 */
export const precedence: Record<keyof ModeRules, readonly ModeField[]> = {
  team: [
    'pvp', 'penglaixianjing', 'multipvp', 'ActivityWorldBoss', 'chaosLabyrinth', 'escort', 'worldSrongHold',
    'kunlun', 'guildDuel', 'trial', 'guildBoss', 'daoyun', 'raceTower', 'sage',
  ],
  plan: [
    'pvp', 'multipvp', 'escort', 'penglaixianjing', 'guixu', 'kunlun', 'daoyun', 'guildDuel', 'trial', 'raceTower',
    'copy', 'chaosLabyrinth', 'preface', 'hundun', 'guide', 'guildBoss', 'testModel', 'worldSrongHold',
    'ActivityWorldBoss', 'sage', 'WorldUnlockFunc',
  ],
  entrance: [
    'escort', 'guixu', 'kunlun', 'guildDuel', 'penglaixianjing', 'testModel', 'pvp', 'multipvp', 'sage', 'copy',
    'chaosLabyrinth', 'preface', 'hundun', 'guide', 'guildBoss', 'worldSrongHold', 'ActivityWorldBoss',
    'WorldUnlockFunc', 'raceTower', 'daoyun', 'trial',
  ],
  music: [
    'escort', 'guixu', 'pvp', 'multipvp', 'sage', 'guildDuel', 'testModel', 'penglaixianjing', 'kunlun', 'copy',
    'chaosLabyrinth', 'preface', 'hundun', 'guide', 'guildBoss', 'worldSrongHold', 'ActivityWorldBoss',
    'WorldUnlockFunc', 'daoyun', 'raceTower', 'trial',
  ],
  dungeon: [
    'pvp', 'multipvp', 'guixu', 'copy', 'chaosLabyrinth', 'penglaixianjing', 'guildBoss', 'worldSrongHold',
    'escort', 'ActivityWorldBoss',
  ],
  result: [
    'pvp', 'multipvp', 'escort', 'WorldUnlockFunc', 'guixu', 'kunlun', 'daoyun', 'guildDuel', 'copy',
    'chaosLabyrinth', 'hundun', 'guide', 'penglaixianjing', 'guildBoss', 'worldSrongHold', 'ActivityWorldBoss',
    'trial', 'raceTower', 'sage',
  ],
  report: [
    'pvp', 'sage', 'multipvp', 'guixu', 'copy', 'raceTower', 'daoyun', 'chaosLabyrinth', 'penglaixianjing',
    'guildBoss', 'worldSrongHold', 'escort', 'ActivityWorldBoss',
  ],
  back: [
    'pvp', 'guixu', 'copy', 'chaosLabyrinth', 'guide', 'guildBoss', 'penglaixianjing', 'worldSrongHold',
    'ActivityWorldBoss', 'WorldUnlockFunc', 'escort', 'raceTower', 'daoyun', 'guildDuel', 'sage', 'trial',
  ],
  leave: [
    'copy', 'multipvp', 'chaosLabyrinth', 'penglaixianjing', 'guildBoss', 'worldSrongHold', 'ActivityWorldBoss',
    'WorldUnlockFunc', 'escort', 'kunlun', 'raceTower', 'daoyun', 'sage', 'guildDuel', 'trial',
  ],
}
