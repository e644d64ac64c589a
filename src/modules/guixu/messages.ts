import type { ById, CreaturRecord } from '#model/LoginSnapshot.ts'
import type { GainResult } from '#model/scene/rewards.ts'

export interface TowerRecord {
  /** The highest storey cleared, now and when the last game day ended; 0 for none. */
  maxStorey: number
  yesterdayMaxStorey: number
  /** The boss rewards that were claimed, and the pagodas whose reward of today was. */
  awardIdList: number[] | null
  awardTowerIdList: number[] | null
  userRank?: number
}

/** Somebody who has cleared a floor, and with whom. */
export interface PassRecord {
  uId: number
  userName: string
  userPic: number
  userLv: number
  userHeadsFrame: number
  tianDaoId: number
  fightValue: number
  team: { gubaoId?: number }
  teamCreatur?: CreaturRecord
  heroMap: ById<{ roleId: number; lv: number; starLv: number }>
}

declare module '#types' {
  interface Messages {
    10701: { ask: object; answer: TowerRecord }
    /** Claims one boss reward, and all that are due. */
    10704: { ask: { id: number }; answer: { awardIdList: number[]; shareResult?: GainResult } }
    10711: { ask: object; answer: { awardIdList: number[]; rewardMap: ById<number>; shareResult?: GainResult } }
    /** Who has cleared this storey. */
    10705: { ask: { id: number }; answer: { recordFightValueList: PassRecord[] | null } }
    /** Restores the tickets that are due. The time is in seconds. */
    10709: { ask: object; answer: { lastAdmissionRestoreTime: number } }
    /** Skips the next storey; with a list it claims the daily rewards of those pagodas instead. */
    10710: {
      ask: { towerIdList?: number[] }
      answer: {
        dropItem?: ById<number>
        shareResult?: GainResult
        userLv: number
        userExp: number
        awardTowerIdList?: number[]
        itemNumMap?: ById<number>
      }
    }
  }
  interface Events {
    /** A tower's boss reward was claimed. */
    BOSSREWARDCLAIMED: []
    /** The daily reward of this pagoda is to be claimed. */
    guixutaRaward: [pagoda: { id: number }]
  }
}
