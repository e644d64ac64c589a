import { introduce } from '#art/subjects.ts'
import { assets } from '#engine'
import type { Row, TableName, Tables } from '#model/db.ts'
import { Global } from '#src/Global.ts'
import type { Num } from '#types'
import { int, num } from '#utils/num.ts'
import { readBundle } from './db/bundle.ts'
import { CachedLookups } from './db/CachedLookups.ts'
import { dispatchGradeInfo, dispatchWeight } from './db/dispatch.ts'
import { drop } from './db/drops.ts'
import {
  getRoleStarMax,
  getRoleUnlock,
  heroSkillStar,
  heroStarUp,
  heroStarUpAddition,
  orderUp,
  roleAttributePill,
  roleOrderSkill,
  weaponAttsOpen,
  weaponLvUp,
  weaponorderUp,
  weaponSkillOpen,
} from './db/heroes.ts'
import { roleStarIndexes } from './db/indexes.ts'
import {
  getRechargeDisCount,
  heroItemIdToRoleId,
  idToItemId,
  itemEquip,
  itemToDebrisItemId,
  itemToDebrisReturnNumber,
  recharge2Data,
} from './db/items.ts'
import { tellOnce } from './db/notices.ts'
import { activityToStageValue, getEscortRankingData, getGuildRankReward, getStoreRankingReward } from './db/ranks.ts'
import { formatData, formatMultiRobot } from './db/robots.ts'
import { type Setting, setting } from './db/settings.ts'
import { getTaskPro, getTaskProNeed } from './db/tasks.ts'
import { formatContent, formatNum, formatNum2, getLang, getStarLvName } from './db/texts.ts'
import { getGubaoMaxLv, getGubaoStarUpDB, gubaoMaxStarLv, skill2gubao } from './db/treasures.ts'

/** Players on one server while the tables are still on their way. */
const USUAL_SERVER = 2000

/**
 * The config tables: `DBMgr.data.TaskDB[id]`. Rows are shared by everybody and never copied. The indexes over them are
 * listed in db/indexes.ts, the settings that are read here in db/settings.ts.
 */
export class DBMgr extends CachedLookups {
  /** Absent until `parse` has run. */
  static data: Tables
  static inited = false
  private static roleStars: ReturnType<typeof roleStarIndexes> | undefined

  /** Reads the loaded bundle, once in a run. Without it there is no game: a `BundleError` says what is wrong. */
  static parse(packed = assets.get('bytes', 'data/db')?.data): void {
    if (this.inited) return
    this.data = readBundle(packed)
    this.inited = true
    countMapPoints(this.data)
    introduce(this.data)
    if (Global.isLocal) Object.assign(globalThis, { db: this.data })
  }

  /** A row that ought to be there: a missing one is named in the log, once. */
  static row<T extends TableName>(table: T, id: Num): Row<T> | undefined {
    const row: Row<T> | undefined = this.data[table][id]
    if (!row) tellOnce(`找不到配置：${table} ${id}`)
    return row
  }

  /** A setting's text. */
  static setting(name: Setting): string {
    return setting(this, name)
  }

  /** A setting that names a price, as "item|count". */
  static priceSetting(name: Setting): [item: number, count: number] {
    const [item, count] = this.setting(name).split('|')
    return [int(item), int(count)]
  }

  /** Builds the three indexes over the heroes' stars together. The first read of any of them does so. */
  static setRoleStarData(): ReturnType<typeof roleStarIndexes> {
    this.roleStars = roleStarIndexes(this)
    return this.roleStars
  }

  static get roleStarSkill1Up(): Record<string, Row<'RoleStarUpDB'>> {
    return (this.roleStars ?? this.setRoleStarData()).roleStarSkill1Up
  }

  static get roleStarSkill2Up(): Record<string, Row<'RoleStarUpDB'>> {
    return (this.roleStars ?? this.setRoleStarData()).roleStarSkill2Up
  }

  static get starUp(): Record<string, Row<'RoleStarUpDB'>> {
    return (this.roleStars ?? this.setRoleStarData()).starUp
  }

  /** Sorted anew at every read: windows reorder this list and change the rows' `sort`. */
  static get activeGuBaoArr(): Row<'ActiveGubaoDB'>[] {
    return this.activeGuBaoRows.sort((a, b) => a.sort - b.sort || a.id - b.id)
  }

  /** Hour at which the game day begins. */
  static get refreshHour(): number {
    return int(this.setting('REFRESH_TIME'))
  }

  /** Server day from which stages of daily dungeons may be cleared without a fight. */
  static get openServerDayByDayilyCopy(): number {
    return int(this.setting('LILIAN_SKIP_DAY')) || 9999
  }

  static get crushPowerRatioByDailyCopy(): number {
    return num(this.setting('LILIAN_POWER_VERITY')) / 10_000
  }

  static get getChanelShareRewardVal(): number {
    return num(this.setting('WEIXINQQTAPTAP_REWARD'))
  }

  /** Players at which a game server counts as full. */
  static get packedNum(): number {
    return this.data ? int(this.setting('SERVER_ADVANCEMAX_NUM')) : USUAL_SERVER
  }

  static getLang = getLang
  static formatContent = formatContent
  static formatNum = formatNum
  static formatNum2 = formatNum2
  static getStarLvName = getStarLvName

  static drop = drop
  static getTaskPro = getTaskPro
  static getTaskProNeed = getTaskProNeed
  static dispatchGradeInfo = dispatchGradeInfo
  static dispatchWeight = dispatchWeight
  static formatData = formatData
  static formatMultiRobot = formatMultiRobot

  static heroStarUp = heroStarUp
  static heroSkillStar = heroSkillStar
  static heroStarUpAddition = heroStarUpAddition
  static getRoleStarMax = getRoleStarMax
  static orderUp = orderUp
  static weaponLvUp = weaponLvUp
  static weaponorderUp = weaponorderUp
  static roleAttributePill = roleAttributePill
  static getRoleUnlock = getRoleUnlock
  static roleOrderSkill = roleOrderSkill
  static weaponSkillOpen = weaponSkillOpen
  static weaponAttsOpen = weaponAttsOpen

  static itemEquip = itemEquip
  static itemToDebrisItemId = itemToDebrisItemId
  static itemToDebrisReturnNumber = itemToDebrisReturnNumber
  static heroItemIdToRoleId = heroItemIdToRoleId
  static idToItemId = idToItemId
  static recharge2Data = recharge2Data
  static getRechargeDisCount = getRechargeDisCount

  static gubaoMaxStarLv = gubaoMaxStarLv
  static getGubaoMaxLv = getGubaoMaxLv
  static getGubaoStarUpDB = getGubaoStarUpDB
  static skill2gubao = skill2gubao

  static getGuildRankReward = getGuildRankReward
  static getStoreRankingReward = getStoreRankingReward
  static getEscortRankingData = getEscortRankingData
  static activityToStageValue = activityToStageValue
}

/** The main line's rows count their map points through all chapters; players read them from 1 on in each chapter. */
function countMapPoints({ ThreadCheckpointsDB }: Tables): void {
  const last = new Map<number, number>()
  let before = 0
  for (const row of Object.values(ThreadCheckpointsDB)) {
    if (!last.has(row.chapterId)) before = last.get(row.chapterId - 1) ?? before
    last.set(row.chapterId, row.plotPoint)
    row.plotIndex = row.plotPoint - before
  }
}
