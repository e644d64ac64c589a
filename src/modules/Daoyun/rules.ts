import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import type { Num } from '#types'
import { int, sameId, WHOLE } from '#utils/num.ts'

// The rules of the secret realm, for windows and server alike.

/** The difficulty whose boss can't be killed. */
export const ENDLESS = 7

/** Pages of the reward window. */
export const RewardKind = { DAY: 1, RANK: 2 } as const

/** A bar on which the milestones have equal shares. It keeps clear of the reward at each of them. */
export const STRIP_WIDTH = 985
const STRIP_GAP = 25

export type RealmRow = Row<'DaoYunSecretRealmRewardDB'>

export interface RealmBoss {
  /** The bosses with their levels. */
  heroMap: number[][]
  rewardDb: RealmRow
  infoDb: Row<'DaoYunSecretRealmInfoDB'> | undefined
  /** The first one's health. */
  hp: number
}

/** Copies in the order in which they take their terms. */
export const getRankList = (): string[] => DBMgr.setting('DAOYUNSECRETREALMOPENID').split('|')

export const allowedFights = (): number => int(DBMgr.setting('DAOYUNSECRETREALMCHACHALLENGTIMES'))

/** The row of a copy at a difficulty. */
export function realmRowOf(copyId: Num | undefined, hard: Num | undefined): RealmRow | undefined {
  return Object.values(DBMgr.data.DaoYunSecretRealmRewardDB).find(
    row => sameId(row.copyId, copyId) && sameId(row.hard, hard),
  )
}

export function getBossInfo(id: Num = 0): RealmBoss | undefined {
  const { DaoYunSecretRealmRewardDB, DaoYunSecretRealmInfoDB, MonsterWaveDB, AttritubeDB } = DBMgr.data
  const rewardDb = DaoYunSecretRealmRewardDB[id]
  if (!rewardDb) return undefined
  const heroMap = rewardDb.monsterWaveID.map(wave => {
    const { monsterID = [], monsterLevel = [] } = MonsterWaveDB[wave] ?? {}
    return [monsterID[0] ?? 0, monsterLevel[0] ?? 1]
  })
  const [monster = 0, level = 1] = heroMap[0] ?? []
  const { hp = 0, hp_grow = 0 } = AttritubeDB[monster] ?? {}
  return {
    heroMap,
    rewardDb,
    infoDb: DaoYunSecretRealmInfoDB[id],
    hp: Math.floor(hp + ((level - 1) * hp_grow) / 100),
  }
}

/** The health of a copy's boss at a difficulty. */
export const lifeOf = (copyId: Num, hard: Num): number => getBossInfo(realmRowOf(copyId, hard)?.id)?.hp ?? 0

/** Damage in whole ten-thousandths of the boss's health, which is how milestones are counted. */
export function damageShare(damage: number, life: number, hard: Num): number {
  const base = sameId(hard, ENDLESS) ? (life * int(DBMgr.setting('ACTIVITY_ENDLESSBOSS_LIFEBASIC'))) / WHOLE : life
  return base > 0 ? Math.floor((damage * WHOLE) / base) : 0
}

/** Damage as a percentage of the boss's health, cut to two decimals or to none. */
export function getPercent(damage: number, life: number, hard: Num, floored = false): number {
  const share = damageShare(damage, life, hard)
  return floored ? Math.floor(share / 100) : share / 100
}

/** How far the damage fills the milestones' strip, from 0 to 1. It passes each milestone exactly when that is reached. */
export function getProgress(milestones: readonly number[], hard: Num, damage: number, life: number): number {
  const share = damageShare(damage, life, hard)
  const part = STRIP_WIDTH / milestones.length
  const reached = milestones.filter(milestone => share >= milestone).length
  const next = milestones[reached]
  if (next === undefined) return 1
  const last = milestones[reached - 1] ?? 0
  const room = part - (reached ? 2 : 1) * STRIP_GAP
  const from = reached ? part * reached + STRIP_GAP : 0
  return Math.min(1, (from + ((share - last) / (next - last)) * room) / STRIP_WIDTH)
}

/** Cuts a number down to so many decimals. What is only a binary fraction short of a digit counts as that digit. */
export function toFixedTwo(value: number, digits = 2): number {
  const scale = 10 ** digits
  return Math.floor(Number((value * scale).toPrecision(12))) / scale
}

/** Whether the damage at the player's difficulty, in percent, is enough for a daily reward. */
export function isDayRewardReached(row: Row<'DaoYunDayRankRewardDB'>, hard: number, percent: number): boolean {
  return hard > row.hardId || (hard >= row.hardId && row.hardPer / 100 <= percent)
}
