import { Http } from '#koru/net/Http.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { targetIndex } from '#model/ActivityModel.ts'
import { onOtherPlayer } from '#model/featureState.ts'
import type { Num } from '#types'
import { int, sameId } from '#utils/num.ts'
import { getActivity, getShopBubbleData } from './event.ts'

declare module '#types' {
  interface Messages {
    14304: { ask: { copyId: Num; minRank?: number; maxRank?: number }; answer: RealmRanking }
  }
}

export interface RealmRanking {
  /** With the difficulty as `value1` and the damage as `value2`. */
  rankList?: { name: string; value1: number; value2: number }[] | null
  /** 0 for a player who isn't ranked. */
  userRank: number
}

/** The difficulty whose boss can't be killed. */
export const ENDLESS = 7

/** The boss of the secret realm. */
export class DaoyunModel {
  /** False once its window was open. */
  static isFirstClick = true
  /** The copy of this term, and the player's difficulty in it; absent until the server told it. */
  static info: { currCopyId: number; hard: number } | undefined
  /** How many players are ranked. */
  static rankNum = 0

  static getActivity = getActivity
  static getShopBubbleData = getShopBubbleData

  /** Ranks up to this one are shown as numbers, worse ones as a share. */
  static get showNumRank(): number {
    return int(DBMgr.setting('YISHOULAIXI_SHOW_RANK'))
  }

  static sendDaoyunRank(copyId: Num, minRank?: number, maxRank?: number): Promise<RealmRanking> {
    const ask = { copyId, ...(minRank !== undefined && { minRank }), ...(maxRank !== undefined && { maxRank }) }
    return new Promise(resolve => Http.send(14304, ask, resolve))
  }

  /** The row of a copy at a difficulty. */
  static getConfigId(
    copyId: Num | undefined = this.info?.currCopyId,
    hard: Num | undefined = this.info?.hard,
  ): number | undefined {
    const rows = this.info ? Object.values(DBMgr.data.DaoYunSecretRealmRewardDB) : []
    return rows.find(row => sameId(row.copyId, copyId) && sameId(row.hard, hard))?.id
  }

  /** A row's bosses with their levels, and the first one's health. */
  static getBossInfo(id: Num = 0) {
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

  /** Damage as a share of the boss's health, cut to two decimals or to none. */
  static getPercent(damage: number, life: number, hard: Num, floored = false): number {
    const base = sameId(hard, ENDLESS) ? (life * int(DBMgr.setting('ACTIVITY_ENDLESSBOSS_LIFEBASIC'))) / 10_000 : life
    const hundredths = base > 0 ? Math.floor((damage * 10_000) / base) : 0
    return floored ? Math.floor(hundredths / 100) : hundredths / 100
  }

  /** Place in the rank list of the next rank that is worth fighting for; -1 for none. */
  static getTargetRank(rank: number): number {
    return targetIndex(
      rank,
      DBMgr.setting('DAOYUNSECRETREALRANKTIPS')
        .split('|')
        .map(text => int(text)),
    )
  }
}

onOtherPlayer(() => {
  DaoyunModel.info = undefined
  DaoyunModel.rankNum = 0
})
