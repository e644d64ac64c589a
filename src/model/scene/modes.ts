import type { RivalEntry } from '#managers/db/robots.ts'
import type { CompetitionRival } from '#modules/competition/messages.ts'
import type { Num } from '#types'
import type { Row } from '../db.ts'
import type { ById, CreaturRecord, WeaponRecord } from '../LoginSnapshot.ts'
import type { RivalTeamData, RobotHeroData } from './RivalTeam.ts'

// What a feature hands over for its fight: mostly the stage's own row, to which feature and fight add what they need.

export interface ArenaResult {
  win: boolean
  currRank: number
  rewardMap: ById<number> | null
  /** For a rank that the player never held before. */
  mhrRewardMap?: ById<number> | null
  itemNumMap?: ById<number> | null
}

export interface ArenaFight {
  base: RivalEntry & { teamCreatur?: CreaturRecord; creaturAttr?: ById<number> }
  data: RivalTeamData
  enemyFight: number
  currRank?: number
  revenge?: boolean
  /** For the result window. */
  result?: ArenaResult
  gubaoMarkupType?: number
}

/** Three fights, team against team. */
export interface CompetitionFight {
  base: RivalEntry & Partial<Pick<CompetitionRival, 'rank' | 'tianDaoId' | 'rivalHeadsFrame' | 'rivalHeadsFrameExt'>>
  data: { multiStartChallengeResultList: RivalTeamData[] }
  /** Power of the three teams. */
  fights: number[]
}

/** Damage dealt, taken and healed, by the fighter's name. */
export interface FightCounts {
  hurtlist: ById<number>
  injuredlist: ById<number>
  treatmentlist: ById<number>
}

export interface MatchResult {
  /** 1 won, 0 lost. */
  result: number
  count: FightCounts
}

export interface SeriesResult {
  win: boolean
  ownScore: number
  rivalScore: number
  addScore: number
  reduceScore: number
}

export interface SageFight {
  name: string
  base: Row<'SageRobotsDB'>
  data: RivalTeamData
  /** The seat. */
  point: number
  isCrossServer: boolean
}

export type EscortFight = Row<'EscortDB'> & {
  /** The robbed player; made-up ones have negative ids. */
  uId: number
  data: RivalTeamData
}

export type TowerFight = Row<'GuixuChapterDB'> & {
  robotdata?: RivalTeamData
  /** The passive that the monsters get against a weak team; 0 for none. */
  zlbuff?: number
}

export type RaceTowerFight = Row<'RaceChapterDB'> & {
  robotdata?: RivalTeamData
  /** The result window's countdown started it. */
  isAuto?: boolean
}

export type KunlunFight = Row<'KunLunDengXianRewardDB'> & {
  kunLunHeroMap?: ById<{ extraHp: number; totalHp: number; fightValue: number }>
  /** Health that the enemies have left, in ten-thousandths. */
  enemyMap?: ById<{ per: number }>
  dieList?: Num[]
  /** Fighters stand still. */
  isStop?: boolean
  battleList?: string[]
  robotdata?: RivalTeamData
  /** Health that each hero had left. */
  resultData?: ById<number>
}

/** A hero of the expedition, the player's own or a hired one. His attributes stand beside these. */
export interface ExpeditionHero {
  /** Of a hired hero; his own is longer than any hero's. */
  id?: number
  roleId: number
  heroId?: number
  lv: number
  starLv: number
  spSkillId?: number
  spSkillLv?: number
  weaponStarLv?: number
  /** Health left in ten-thousandths, of a hired hero and of the player's own. */
  currHp?: number
  expeditionHp?: number
  /** Where he was hired. */
  nodeId?: number
  hp?: number
  initHp?: number
  ignoDef?: number
  /** A text: the ornaments' skills under `oSkillMap`. */
  equipInfo?: string
}

export interface ExpeditionResult {
  win: boolean
  itemNumMap?: ById<number> | null
  dropItemMap: ById<number> | null
  expedition?: { stamina: number }
}

export interface ExpeditionFight {
  sceneImage: string
  event: Row<'ExpeditionEventDB'>
  data: { nodeId: number; monsterMap: ById<ExpeditionHero> }
  team: Num[]
  gubao: number
}

export type RealmBossFight = Row<'DaoYunSecretRealmRewardDB'> & {
  /** Health of the boss. */
  hp: number
  data?: { damage: number; rank: number; rewardItemMap: ById<number> | null }
}

export interface WorldBossFight {
  buffId: number
  base: Row<'WorldBOSSDB'>
  /** What the player did to it before. */
  damage: number
  /** Two bosses, one after the other. */
  isBossMultiType: boolean
  /** 1 in the second fight. */
  index?: number
  hp?: number
  isEnd?: boolean
}

export type LabyrinthFight = Row<'ChaosLabyrinthCopyRewardDB'> & { enterName: string }

export type SecretAreaFight = Row<'SecretareaCheckpointsDB'> & {
  citiao: number[]
  monster: Row<'SecretareaMonsterDB'>
  monsterWaveID: number[]
}

export type DailyFight = Row<'CopyEverydayCheckpointsDB'> & {
  copyDaily?: { maxCheckpointId: number }
  isFirst?: boolean
}

export type GuildBossFight = Row<'GuildCopyDB'> & {
  /** The player's best damage so far; after the fight, whether he has beaten it. */
  isNewRocord: number | boolean
  /** The damage of this fight, as its bar counts it. */
  hurt?: number
  /** How far it is towards the next reward, as a share and as a text; the drops so far. */
  bbp?: number
  bbpn?: string
  bbd?: string
}

export interface GuildDuelFight extends RivalTeamData {
  rivalId: number
  /** Stars that are fought for. */
  starNum: number
  extort: boolean | number
  /** Attribute -> ten-thousandths that the player's heroes gain. */
  addRate: ById<number>
  time: number
  /** The reply to the result. */
  data?: { rewardMap: ById<number> | null }
}

export type StrongholdFight = Row<'strongholdLevelDB'> & {
  /** The damage of the fight, and what it took from the stronghold. */
  alldamage?: number
  worlddamage?: number
}

export interface WorldFeatureFight {
  base: Row<'WorldfunctionDB'>
}

export type HeroTrialFight = Row<'newHeroActivityTrialDB'> & {
  activId: number
  /** The bonus of the hero whom the event is about. */
  trialAdd?: Row<'newHeroActivityTrialAddDB'>
}

export type LessonFight = Row<'TeachTollgateDB'> & {
  heroMap?: ById<RobotHeroData>
  weaponMap?: ById<WeaponRecord>
  /** The player passed it before. */
  review?: boolean
}

export interface PrefaceFight {
  /** Hero and his level. */
  hero: string[]
  scene: string
  sound: string
  monsters: string[]
}

/** A hero whom a checkpoint lends to players who don't have him. */
export interface LentHero {
  id: string
  lv: string
  /** His talent. */
  sp: string
  /** Chance of his cards in ten-thousandths. */
  per: string
}
