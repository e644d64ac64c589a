/*
 * Works out which store event is current and answers the pages' questions about it: looks, packs,
 * tasks and rewards are found in the tables by its id. It also keeps the server's last replies and
 * reads purchase counts from them, giving 0 until one has come. The goods setters take raw rows
 * and store them arranged, those with a grade by tier and the others as a sorted list. One
 * instance is shared, so this state outlasts the windows.
 */
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import type { Pair, Row } from '#model/db.ts'
import type { ById, TaskRecord } from '#model/LoginSnapshot.ts'
import type { ActivityShopInfo } from '#modules/shop/activityShop.ts'
import type { Num } from '#types'
import { sameId } from '#utils/num.ts'
import type { SubTaskState } from './messages.ts'
import { storeEvents } from './rules.ts'

type Activity = Row<'activityDB'>
type Goods = Row<'activityShopDB'>
type Task = Row<'TaskDB'>

const TIMER = { taskTimerBg: 'dk_jbfs_xiaoheidi', taskTimerColor: '#E1E5FF' }

/** How each event looks, and where its draws are made. */
const packageTypeMap = {
  24001: {
    ...TIMER,
    goUIName: 2217,
    goUI: UIEnums.SUMMON,
    taskBg: 'dk_bfs_soushen',
    titleImg: 'dk_jbfs_shoushen',
    huobi: ItemEnums.HEROBI,
  },
  24002: {
    ...TIMER,
    goUIName: 2219,
    goUI: UIEnums.GUBAOCALL,
    taskBg: 'dk_bfs_gubao',
    titleImg: 'dk_jbfs_gubao',
    huobi: ItemEnums.GUBAOBI,
  },
  24003: {
    ...TIMER,
    goUIName: 2218,
    goUI: UIEnums.WEAPONSUMMON,
    taskBg: 'dk_bfs_shenbing',
    titleImg: 'dk_jbfs_shebing',
    huobi: ItemEnums.DUANZAOBI,
  },
} as const

type EventId = keyof typeof packageTypeMap
/**
 * Lets the compiler accept a plain number as a key of the map once it has been found there.
 */
const isEventId = (id: number): id is EventId => id in packageTypeMap

/** The store rotation: which of its events runs, what belongs to that one, and what the server last said of it. */
export class StoreActivityModel {
  static #instance: StoreActivityModel | undefined

  /** The last replies, as the pages received them. */
  SubTaskData: SubTaskState | undefined
  redeemData: ActivityShopInfo | undefined
  shopData: ActivityShopInfo | undefined
  /**
   * The last event found running; undefined until there has been one.
   */
  #current: number | undefined
  #tiers: ById<Goods[]> = {}
  #shopGoods: Goods[] = []

  static get instance(): StoreActivityModel {
    StoreActivityModel.#instance ??= new StoreActivityModel()
    return StoreActivityModel.#instance
  }

  /** The same list as the tables hold; the preview sorts it. */
  get activityList(): Activity[] {
    return DBMgr.activetyLoopCirculateMap[4] ?? []
  }

  /** Between two events it is the last one; before the first of all there is none. */
  get curActivityId(): number | undefined {
    // Looks again at each read, so callers need not refresh first and do not see an event that has
    // since been replaced.
    this.refreshCurActivityId()
    return this.#current
  }

  refreshCurActivityId(): void {
    // Takes the first running event in table order. If 24001 has ended and nothing else runs, the
    // id stays 24001, so having an id does not mean that the event is open; `isCurActivityIsValid`
    // tells that.
    this.#current = this.activityList.find(({ id }) => ActivityModel.activityIsValid(id))?.id ?? this.#current
  }

  isCurActivityIsValid(): boolean {
    const id = this.curActivityId
    return id !== undefined && ActivityModel.activityIsValid(id)
  }

  checkActivityValid(showTip = false): boolean {
    const isValid = this.isCurActivityIsValid()
    // The tip appears just for callers that ask for it; the others get the answer silently.
    if (!isValid && showTip) TipMgr.langTip(1464 /* 已结束 */)
    return isValid
  }

  get #look() {
    const id = this.curActivityId ?? 0
    // An unknown event, or none at all, borrows the look of 24001, so the getters below have
    // something to return.
    return packageTypeMap[isEventId(id) ? id : 24001]
  }

  get taskBg(): string {
    return this.#look.taskBg
  }

  get taskTimerColor(): string {
    return this.#look.taskTimerColor
  }

  get taskTimerBg(): string {
    return this.#look.taskTimerBg
  }

  get titleImg(): string {
    return this.#look.titleImg
  }

  get goUI() {
    return this.#look.goUI
  }

  get goUIName(): string {
    // The map holds a language number, and the text is looked up at each read.
    return DBMgr.getLang(this.#look.goUIName)
  }

  get redeemHuobi(): number {
    return this.#look.huobi
  }

  get activityName(): string {
    return String(DBMgr.data.activityDB[this.curActivityId ?? 0]?.name ?? '')
  }

  get activitePackageLsit(): readonly Row<'packageDB'>[] {
    // Without an event the id 0 is looked up, and a missing entry gives an empty list; the task
    // and rank getters do the same.
    return DBMgr.payGiftPackActMap[this.curActivityId ?? 0] ?? []
  }

  /** The milestones of the event's points. */
  get subPiontTask(): readonly Task[] {
    // Goes by way of `storeEvents`, which names the task type of an event's milestones;
    // `subtaskGroupMap` does so for its tasks.
    return DBMgr.taskType[storeEvents[this.curActivityId ?? 0]?.milestones ?? 0] ?? []
  }

  /** The chains of tasks beside the wheels. */
  get subtaskGroupMap(): ById<Task[]> {
    return DBMgr.taskTypeGroup[storeEvents[this.curActivityId ?? 0]?.tasks ?? 0] ?? {}
  }

  get rankRewardList(): readonly Row<'StoreRankingRewardsDB'>[] {
    return DBMgr.StoreRankingRewardsActMap[this.curActivityId ?? 0] ?? []
  }

  getMyRankReward(rank: number): Row<'StoreRankingRewardsDB'> | undefined {
    return DBMgr.getStoreRankingReward(rank, this.curActivityId ?? 0)
  }

  getRewards(wheel: number): Pair[] | undefined {
    const id = this.curActivityId
    // Wheel and event must both match, and the first such row wins; without one the result is
    // undefined.
    return Object.values(DBMgr.data.StoreGradesRewardDB).find(row => row.round === wheel && row.getactivityID === id)
      ?.reward
  }

  get taskStoreGradesMap(): ById<TaskRecord> {
    return this.SubTaskData?.taskStoreGradesMap ?? {}
  }

  set taskStoreGradesMap(records: ById<TaskRecord>) {
    // Replaces the whole reply and creates it if none has come yet.
    this.SubTaskData = { taskStoreGradesMap: records }
  }

  get redeemExchangeMap(): ActivityShopInfo['activityShopBuyMap'] {
    return this.redeemData?.activityShopBuyMap ?? {}
  }

  geRedeemExchangeNum(id: Num): number {
    // Goods without an entry count as not bought.
    return this.redeemExchangeMap[id]?.buyNum ?? 0
  }

  /** The goods of each tier of the redemption. */
  get redeemConfigpGradeMap(): ById<Goods[]> {
    return this.#tiers
  }

  /**
   * Starts afresh each time, so tiers of an earlier event do not linger. Rows with grade 0 are
   * left out: grades 1, 0, 2, 1 give tier 1 two goods and tier 2 one, in the order of the rows.
   */
  set redeemConfigpGradeMap(rows: readonly Goods[]) {
    this.#tiers = {}
    for (const row of rows.filter(({ grade }) => grade)) {
      const tier = this.#tiers[row.grade] ?? []
      tier.push(row)
      this.#tiers[row.grade] = tier
    }
  }

  get shopBuyMap(): ActivityShopInfo['activityShopBuyMap'] {
    return this.shopData?.activityShopBuyMap ?? {}
  }

  getShopBuyNum(id: Num): number {
    return this.shopBuyMap[id]?.buyNum ?? 0
  }

  get shopConfigMap(): Goods[] {
    return this.#shopGoods
  }

  set shopConfigMap(rows: readonly Goods[]) {
    // Takes what the tiers leave out, the rows without a grade. `filter` has already made a new
    // array, so sorting does not touch the one passed in.
    this.#shopGoods = rows.filter(({ grade }) => !grade).sort((a, b) => a.sort - b.sort)
  }

  getShopConfig(id: Num, rows: readonly Goods[]): Goods | undefined {
    // Searches the rows it is given and not the stored goods, so the caller decides where to look.
    return rows.find(row => sameId(row.id, id))
  }
}
