import { platform } from '#engine'
import { askOrFail } from '#koru/net/askOrFail.ts'
import { Http } from '#koru/net/Http.ts'
import { flog } from '#koru/utils/flog.ts'
import { Tool } from '#koru/utils/Tool.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { targetIndex } from '#model/ActivityModel.ts'
import { onOtherPlayer } from '#model/featureState.ts'
import { getEveryDayRefreshTime } from '#model/scene/days.ts'
import { UserModel } from '#model/UserModel.ts'
import type { ActivityShopInfo } from '#modules/shop/activityShop.ts'
import type { Answer, Num } from '#types'
import { int, sameId } from '#utils/num.ts'
import { getActivity, getOpenHours, getShopBubbleData, getShopDB } from './event.ts'
import type { RealmInfo, RealmRanking } from './messages.ts'
import { getIsReceive, getRankRewardDB, getRewardDB } from './rewards.ts'
import {
  allowedFights,
  getBossInfo,
  getPercent,
  getProgress,
  getRankList,
  lifeOf,
  RewardKind,
  realmRowOf,
  toFixedTwo,
} from './rules.ts'

const SEEN_COPY_KEY = 'daoyunCopyId'

/** The beast of the secret realm, a new one each term. */
export class DaoyunModel {
  /** The player's state as the screen shows it: after a fight that of before, until its outcome has been played. */
  static info: RealmInfo | undefined
  /** The state as the server told it last. */
  static currInfo: RealmInfo | undefined
  /** The state that the screen showed before the last fight; none after a term's end. */
  static perInfo: RealmInfo | undefined
  /** How many players are ranked. */
  static rankNum = 0
  /** The ranked damage in percent, by which the daily rewards are claimed. */
  static dayHurt = 0
  /** The open event, and its stage: in the second the players stand around the beast. */
  static activityId = 0
  static stageId = 1
  /** When the term ends, in milliseconds. */
  static activityEndTime = 0
  /** What the reward window opens with. */
  static showRewardType: number = RewardKind.DAY
  /** False once its window was open. */
  static isFirstClick = true
  static shopData: ActivityShopInfo | undefined

  static getActivity = getActivity
  static getOpenHours = getOpenHours
  static getShopDB = getShopDB
  static getShopBubbleData = getShopBubbleData
  static getRewardDB = getRewardDB
  static getRankRewardDB = getRankRewardDB
  static getIsReceive = getIsReceive
  static getRankList = getRankList
  static getBossInfo = getBossInfo
  static getPercent = getPercent
  static getProgress = getProgress
  static toFixedTwo = toFixedTwo

  /** `failed` is called when there is no answer. */
  static sendDaoyunInfo(failed?: () => void): Promise<RealmInfo> {
    flog.log('进入界面详情')
    return new Promise(resolve => {
      const keep = (reply: Answer<14301>) => {
        this.info = Tool.deepClone(reply)
        this.currInfo = Tool.deepClone(reply)
        this.rankNum = reply.rankNum
        resolve(reply)
      }
      askOrFail(
        answered => Http.send(14301, {}, answered),
        keep,
        () => failed?.(),
      )
    })
  }

  static sendDaoyunRankReward(): Promise<Answer<14303>> {
    flog.log('道蕴排名奖励')
    return new Promise(resolve =>
      Http.send(14303, {}, reply => {
        if (this.currInfo) this.currInfo.achieve = reply.achieve
        if (Object.keys(reply.rewardMap ?? {}).length) TipMgr.modifyRewardDataTip(reply.rewardMap ?? undefined)
        resolve(reply)
      }),
    )
  }

  static sendDaoyunRank(copyId: Num, minRank?: number, maxRank?: number): Promise<RealmRanking> {
    flog.log('道蕴排行榜')
    const ask = { copyId, ...(minRank !== undefined && { minRank }), ...(maxRank !== undefined && { maxRank }) }
    return new Promise(resolve => Http.send(14304, ask, resolve))
  }

  static sendDaoyunRecord(): Promise<Answer<14305>> {
    flog.log('道蕴战斗记录列表')
    return new Promise(resolve => Http.send(14305, {}, resolve))
  }

  static sendDaoyunShop(activityId: number): Promise<ActivityShopInfo> {
    return new Promise(resolve =>
      Http.send(14315, { activityId }, reply => {
        this.shopData = { activityShopBuyMap: {}, ...reply }
        resolve(this.shopData)
      }),
    )
  }

  /** The row of a copy at a difficulty. */
  static getConfigId(
    copyId: Num | undefined = this.info?.currCopyId,
    hard: Num | undefined = this.info?.hard,
  ): number | undefined {
    return this.info && realmRowOf(copyId, hard)?.id
  }

  static getBossName(copyId: Num): string {
    const rows = Object.values(DBMgr.data.DaoYunSecretRealmRewardDB)
    return rows.find(row => sameId(row.copyId, copyId))?.copyName ?? ''
  }

  /** Attempts that are left, and all that there are. */
  static getChallengeCount(): [left: number, allowed: number] | undefined {
    return this.info && [Math.max(0, allowedFights() - this.info.fightNum), allowedFights()]
  }

  /** Whether this device has not yet shown the entrance of the open copy's beast. */
  static isFirstEnter(): boolean {
    return !sameId(platform.storage.get(SEEN_COPY_KEY) ?? undefined, this.info?.currCopyId)
  }

  static rememberEntrance(): void {
    platform.storage.set(SEEN_COPY_KEY, String(this.info?.currCopyId))
  }

  /** Ranks up to this one are shown as numbers, worse ones as a share. */
  static get showNumRank(): number {
    return int(DBMgr.setting('YISHOULAIXI_SHOW_RANK'))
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

  /** Takes the damage that ranks the player, in percent at the shown difficulty, for the daily rewards. Answers it. */
  static updateDayHurt(): number {
    const { info, currInfo } = this
    const damage = currInfo?.maxDamage ? currInfo.rankMaxDamage : 0
    this.dayHurt = info ? getPercent(damage, lifeOf(info.currCopyId, info.hard), info.hard) : 0
    return this.dayHurt
  }

  /** A countdown: "1天05时", or a clock on the last day. */
  static formatDate(milliseconds: number): string {
    return Tool.formatDate(milliseconds)
  }

  /** Milliseconds until the next game day. */
  static getRefreshTime(): number {
    return getEveryDayRefreshTime() - UserModel.instance.servertime
  }

  /** "2025/3/7", on the device's calendar. */
  static getTime(time: number, separator = '/'): string {
    const date = new Date(time)
    return [date.getFullYear(), date.getMonth() + 1, date.getDate()].join(separator)
  }
}

onOtherPlayer(() => {
  Object.assign(DaoyunModel, { info: undefined, currInfo: undefined, perInfo: undefined, shopData: undefined })
  Object.assign(DaoyunModel, { rankNum: 0, dayHurt: 0 })
})
