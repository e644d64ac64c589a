import type { Row } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { CompetitionFight, ExpeditionHero, LessonFight, PrefaceFight } from '#model/scene/modes.ts'
import type { Num } from '#types'
import type { RealmBossRecord } from '../chaosLabyrinth/events.ts'

declare module '#types' {
  interface Events {
    NEWEMBATTLE: [options: EmbattleOptions]
  }
}

/** One enemy; either id is his row of `RoleDB`. */
export interface EnemyRecord {
  heroId?: number
  roleId?: number
  lv: number
  starLv?: number
  /** Set on heroes of the expedition. */
  nodeId?: number
}

/** What a mode's table says of its boss: his tags with their meanings, and line-ups that suit, each with a tag. */
export interface BossAdvice {
  bossTages: string[]
  bossTagesDec?: string[]
  heroId: number[][]
  heroTages: string[]
}

/** The enemies as the line-up window shows them. */
export interface EnemyPreview {
  name: string
  /** Monsters with their levels, or heroes by id. */
  heroMap: Num[][] | ById<EnemyRecord>
  battlePower: Num | number[]
  /** Whom to show, in this order; else all of them. */
  heroids?: number[]
  multipvp?: CompetitionFight
  /** The window that asks and its stage, for the story. */
  form?: string
  formid?: number
}

/** What the line-up window is opened with: which teams are put together, for which fight, and what holds in it. */
export interface EmbattleOptions {
  /** Type of the team shown first; lessons and the prologue have none. */
  type?: number
  isMulti?: boolean
  /** Teams put together at once, a tab for each. */
  teamList?: readonly number[]
  /** The teams are only kept, no fight follows. */
  save?: boolean
  /** The fight may begin, or the teams are kept. */
  cb?: () => void
  bg?: string
  enemyInfo?: EnemyPreview
  /** Checkpoint of the main line. */
  checkpoints?: number
  /** A hero that is lent for this fight, and his level. */
  sphero?: string[]
  preface?: Pick<PrefaceFight, 'hero' | 'scene'>
  guide?: LessonFight
  jobs?: { scenebuff: Num[][]; desc: string }
  /** The mode that asks, where nothing else names it. */
  from?: 'hundun'
  raceTowerChapter?: number
  guixuChapter?: number
  maxworld?: string
  /** The guards of an expedition's node. */
  monsterMap?: ById<ExpeditionHero>
  isTest?: boolean
  /** A ship can be robbed until then, in milliseconds. */
  fromData?: { name: 'escort'; endTime: number }
  hundun?: {
    chaosLabyrinthCopyRewardTb: Row<'ChaosLabyrinthCopyRewardDB'>
    chaosLabyrinthBossInfoTb: BossAdvice
  }
  daoyun?: { rewardDB: RealmBossRecord; infoDB: BossAdvice }
  trial?: { infoDB: BossAdvice }
  addInfo?: { describe: string[] }
  /** The hero whom the event is about. */
  recommendId?: number
}
