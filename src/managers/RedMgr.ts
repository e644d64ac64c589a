import { log, type Node } from '#engine'
import { FunEnums } from '#enums/FunEnums.ts'
import { ItemTypeEnums } from '#enums/ItemTypeEnums.ts'
import { TeamEnumMulti } from '#enums/TeamEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Num } from '#types'
import { num, sameId } from '#utils/num.ts'
import { isRecord } from '#utils/record.ts'
import { DBMgr } from './DBMgr.ts'
import { type RedDotKey, RedDotKeys } from './RedDotKeys.ts'
import { RedStyleMgr } from './RedStyleMgr.ts'
import * as account from './red/account.ts'
import * as activities from './red/activities.ts'
import * as bag from './red/bag.ts'
import { checks } from './red/checks.ts'
import * as contests from './red/contests.ts'
import * as creatures from './red/creatures.ts'
import * as gear from './red/gear.ts'
import * as guild from './red/guild.ts'
import * as heroes from './red/heroes.ts'
import { badgesOf } from './red/items.ts'
import * as mainline from './red/mainline.ts'
import * as souls from './red/souls.ts'
import * as summons from './red/summons.ts'
import * as talents from './red/talents.ts'
import * as teams from './red/teams.ts'
import * as towers from './red/towers.ts'
import * as treasures from './red/treasures.ts'
import * as worldmap from './red/worldmap.ts'
import { funmapping, serchange } from './redTables.ts'

declare module '#types' {
  interface Events {
    /** A badge was worked out anew. */
    UPDATERED: [key: RedDotKey, about?: Num]
    /** The button between city and idle strip has to look at its badge. */
    UPDATEMAINRED: []
    /** The flag of the daily activity came. */
    UPDATEDAILYDOEFFECT: []
  }
}

type Timer = ReturnType<typeof setTimeout>

interface Binding {
  readonly group: string
  readonly key: RedDotKey
  readonly node: Node
}

/** Keys below the first one belong to the main screen; those of activities end before the next, and so on. */
const FIRST_ACTIVITY = 100
const AFTER_ACTIVITIES = 9999
const SECOND_LEVEL = 1_000_000
const THIRD_LEVEL = 100_000_000

/** Group of the main screen's badges. */
const MAIN = 'main'
/** From this number on a server's flag is a badge key or an activity. */
const FIRST_KEY_FLAG = 1000
/** Circulation of the activities of the rotating store. */
const STORE_ROTATION = 4

/** Milliseconds in which changes of items, and then refreshes, are gathered. */
const ITEMS_DELAY = 500
const BATCH_DELAY = 50

/**
 * Notification badges. A window binds the nodes of its badges to keys; from then on each shows while its condition in
 * red/checks.ts holds. Whoever changes what a condition reads asks for a refresh, which comes soon after, once for all
 * that asked, and takes in the badges above the key.
 */
export class RedMgr extends RedDotKeys {
  /** The windows whose features keep badges off while they are closed. */
  static readonly funmapping = funmapping
  /** What the server says that there is, by badge key; activities and flags without a badge by their own numbers. */
  static readonly serverRed = new Set<number>()
  /** Windows whose feature has opened, and that weren't seen since. */
  static readonly openred = new Set<string>()
  /** The badge that is due when the count of an item changes. */
  static readonly needItems = new Map<string, RedDotKey>()
  /** Races whose totem was seen since the last login. */
  static raceTotemShowedMap: Partial<Record<Num, boolean>> = {}
  /** Answers of customer service that the player hasn't read. */
  static helpcount = 0
  /** The windows of the arena, the three-team competition and the alchemy quiet their badges for the rest of the run. */
  static isClickArenaRed = false
  static isClickMultiRed = false
  static isShowGuildAlchemyRed = true
  /** For the looks of these badges: the last hero whose equipment was looked at has better pieces in the bag... */
  static isEquip = false
  /** ...and whose artifact was looked at last. */
  static roleId: Num | undefined
  /** Teams that fight together, by their types: those of the three-team competition, and of the world boss. */
  static readonly pvpMulti = TeamEnumMulti.pvpMultiAtk
  static readonly bossMulti = TeamEnumMulti.actBossMulti
  /** Badges on which that of the button between city and idle strip depends. */
  static readonly mainUIRed: ReadonlySet<RedDotKey> = new Set([
    RedMgr.SUMMON,
    RedMgr.SHOP,
    RedMgr.COMPETITION,
    RedMgr.XUNXIAN,
    RedMgr.DAOYUN,
    RedMgr.FAST,
    RedMgr.PQ,
    RedMgr.CHAPTERREWARD,
  ])

  private static _binds: Binding[] = []
  /** Refreshes that wait for the next batch, with the hero, race or skill that they are about. */
  private static readonly _updates = new Map<RedDotKey, Num | undefined>()
  private static _updatetime: Timer | undefined
  private static readonly needUpdate = new Set<RedDotKey>()
  private static _delayCheckTime: Timer | undefined

  /** The main screen starts: takes in the flags of the login. */
  static init(): void {
    const { redTipList, heroMap } = UserModel.instance.info
    for (const flag of redTipList) this.serverRed.add(serchange.get(flag) ?? flag)
    this._binds = this._binds.filter(({ group }) => group !== MAIN)
    MsgMgr.on('UPDATESERVERRED', this.updateSerRed, this)
    MsgMgr.on('SHOW', this.uiShow, this)
    MsgMgr.on('HIDE', this.uiHide, this)
    for (const { id, debrisItemsID } of DBMgr.herolist) {
      if (!heroMap[id]) this.needItems.set(String(debrisItemsID), this.HERO)
    }
  }

  /**
   * Ties a badge's node to a key until the window that names the group hides. `about` serves for now only: later
   * refreshes bring their own.
   */
  static bindRed(key: RedDotKey, node: Node, group = '', about?: Num): void {
    const home = key < FIRST_ACTIVITY ? MAIN : group
    if (!home) log.warn('绑定的对象未传入模块名', key)
    if (!this._binds.some(one => one.key === key && one.node === node && one.group === home)) {
      this._binds.push({ group: home, key, node })
    }
    this.paint(key, node, this.isRed(key, about), about)
  }

  /** A row that stood for another activity before follows only this one from now on. */
  static bindAtyRed(activity: Num, node: Node, group?: string, about?: Num): void {
    const key = this.rootAtyId(activity)
    this._binds = this._binds.filter(one => one.node !== node || one.key === key)
    this.bindRed(key, node, group, about)
  }

  /** Asks for a refresh. Of several requests for a key the last one says what it is about. */
  static updateRed(key: RedDotKey, about?: Num): void {
    this._updates.set(key, about)
    // No timer of the fight: its end must not swallow the batch.
    this._updatetime ??= setTimeout(() => this.exeUpdates(), BATCH_DELAY)
  }

  /** What is asked for from here on goes into the next batch. */
  private static exeUpdates(): void {
    this._updatetime = undefined
    const due = [...this._updates].sort(([a], [b]) => a - b)
    this._updates.clear()
    this._binds = this._binds.filter(({ node }) => node.valid)
    const done = new Set<RedDotKey>()
    for (const [key, about] of due) {
      try {
        this.exeUpdateRed(key, about, done)
      } catch (cause) {
        log.warn('更新红点警告', cause)
      }
    }
  }

  /** Main badges are about nothing in particular: once in a batch, when they are `done`, is enough. */
  private static exeUpdateRed(key: RedDotKey, about: Num | undefined, done: Set<RedDotKey>): void {
    MsgMgr.emit('UPDATERED', key, about)
    const activity = this.rootAtyId(key)
    if (this.isAty(activity)) {
      this.updatesubRed(activity, about)
      for (const entry of entriesOf(key)) this.updateRed(entry)
      return
    }
    const [main, ...below] = levelsOf(key)
    if (!done.has(main)) {
      done.add(main)
      this.updatesubRed(main, about)
      if (this.mainUIRed.has(main)) MsgMgr.emit('UPDATEMAINRED')
    }
    for (const level of below) this.updatesubRed(level, about)
  }

  private static updatesubRed(key: RedDotKey, about: Num | undefined): void {
    const bound = this._binds.filter(one => one.key === key && one.node.valid)
    if (!bound.length) return
    const red = this.isRed(key, about)
    for (const { node } of bound) this.paint(key, node, red, about)
  }

  private static paint(key: RedDotKey, node: Node, red: boolean, about: Num | undefined): void {
    node.active = red
    if (red) RedStyleMgr.updateRedStyle(key, node, about)
  }

  /** Whether a badge shows. */
  static isRed(key: RedDotKey, about?: Num): boolean {
    return this.isOpen(key) && (checks.get(key)?.(key, about) ?? false)
  }

  /** Whether the server says that there is something. */
  static getServerRed(key: RedDotKey): boolean {
    return this.isOpen(key) && this.serverRed.has(key)
  }

  private static isOpen(key: RedDotKey): boolean {
    const window = funmapping.get(key)
    return window === undefined || SceneModel.checkFunction(window, false)
  }

  /** Takes in flags of the server: their numbers with 1 for on. */
  static updateSerRed(flags: unknown): void {
    if (!isRecord(flags)) return
    const numbers = Object.keys(flags).map(Number)
    for (const flag of numbers.sort((a, b) => a - b)) {
      const badge = flag < FIRST_KEY_FLAG ? serchange.get(flag) : flag
      if (Number(flags[flag]) === 1) this.serverRed.add(badge ?? flag)
      else this.serverRed.delete(badge ?? flag)
      if (badge !== undefined) this.updateRed(badge)
    }
    this.notifyUpdateRed(flags)
  }

  private static notifyUpdateRed(flags: object): void {
    if ('66' in flags || '67' in flags) return
    if ('12' in flags) this.updateRed(this.GUIXUTIANZHU)
    else if ('132' in flags) MsgMgr.emit('UPDATEDAILYDOEFFECT')
  }

  /** The count of an item has changed. */
  static checkItemRed(item: Num): void {
    const row = DBMgr.data.itemsDB[item]
    const badges = row ? badgesOf(row) : []
    for (const badge of badges) this.needUpdate.add(badge)
    // Pills wait for the next change of something else.
    if (badges.length && row?.type !== ItemTypeEnums.PILL) this.delayCheck()
  }

  static checkGubaoRed(): void {
    this.needUpdate.add(this.GUBAO)
    this.delayCheck()
  }

  /** Here too the end of a fight must not swallow what was gathered. */
  private static delayCheck(): void {
    this._delayCheckTime ??= setTimeout(() => {
      this._delayCheckTime = undefined
      for (const key of this.needUpdate) this.updateRed(key)
      this.needUpdate.clear()
    }, ITEMS_DELAY)
  }

  /** A feature has opened. */
  static checkFunOpenRed(feature: Num): void {
    const window = FunEnums.funMapping.get(num(feature))
    if (window) this.updateWindow(window)
  }

  static uiShow(id: string): void {
    if (this.openred.delete(id)) this.updateWindow(id)
  }

  static uiHide(id: string): void {
    this._binds = this._binds.filter(({ group }) => group !== id)
  }

  /** Refreshes the first badge that leads to a window. */
  private static updateWindow(id: string): void {
    const badge = [...funmapping].find(([, window]) => window === id)
    if (badge) this.updateRed(badge[0])
  }

  static isAty(key: RedDotKey): boolean {
    return FIRST_ACTIVITY <= key && key < AFTER_ACTIVITIES
  }

  /** The badge of an activity, which it shares with the others of its template; 0 for none. */
  static rootAtyId(id: Num): RedDotKey {
    const number = num(id)
    if (DBMgr.data.activityDB[id]) return 100 * Math.floor(number / 1000)
    return number % 100 === 0 ? number : 0
  }

  // The conditions themselves, for windows that ask without a badge key, or about one hero, treasure or team

  // Heroes
  static heroSkill3Red = heroes.heroSkill3Red
  static heroUpbtn = heroes.heroUpbtn
  static heroCanOrderUp = heroes.heroCanOrderUp
  static fbCanUp = teams.fbCanUp
  static heroCanUp = heroes.heroCanUp
  static heroStarUp = heroes.heroStarUp
  static heroCardRed = heroes.heroCardRed
  static heroCompose = heroes.heroCompose
  static heroPage = heroes.heroPage
  static herosRed = heroes.herosRed
  static atlasZhongzu = heroes.atlasZhongzu
  static getRecommendRed = heroes.getRecommendRed
  static weaponCanUp = gear.weaponCanUp
  static weaponCanStarUp = gear.weaponCanStarUp
  static heroYiBaoRed = gear.heroYiBaoRed
  static batterEquip = gear.batterEquip
  static heroBatterEquip = gear.heroBatterEquip
  static heroEquip = gear.heroEquip
  static heroPillRed = gear.heroPillRed
  static heroSoulTypeWearRed = souls.heroSoulTypeWearRed
  static heroSoulRed = souls.heroSoulRed
  static occupationCanAty = talents.occupationCanAty
  static occupationCanUp = talents.occupationCanUp
  static occupationAty = talents.occupationAty
  static occupationUp = talents.occupationUp
  static occupationCanUpAty = talents.occupationCanUpAty

  // Summons
  static summonTenRed = summons.summonTenRed
  static heroChoukaRed = summons.heroChoukaRed
  static weaponSumRed = summons.weaponSumRed
  static newHeroSummonRed = summons.newHeroSummonRed
  static summonEntranceRed = summons.summonEntranceRed

  // Treasures and creatures
  static gubaoActiveRed = treasures.gubaoActiveRed
  static isGubaoFragment = treasures.isGubaoFragment
  static gubaoLianhuaRed = treasures.gubaoLianhuaRed
  static gubaoCarRed = treasures.gubaoCarRed
  static gubaoActivePageRed = treasures.gubaoActivePageRed
  static gubaoPageRed = treasures.gubaoPageRed
  static gubaoLianHuaPage = treasures.gubaoLianHuaPage
  static zhibaoPageRed = treasures.zhibaoPageRed
  static gubaoTen = treasures.gubaoTen
  static gubaoDraw = treasures.gubaoDraw
  static guBaoSuiteRed = treasures.guBaoSuiteRed
  static gubaoisRed = treasures.gubaoisRed
  static activeGuBaoActiveRed = treasures.activeGuBaoActiveRed
  static getCreaturLvUpRed = creatures.getCreaturLvUpRed
  static getCreaturStarUpRed = creatures.getCreaturStarUpRed
  static creaturFeedEntrance = creatures.creaturFeedEntrance
  static creaturBreedingHouse = creatures.creaturBreedingHouse
  static creaturGather = creatures.creaturGather
  static creaturMainUI = creatures.creaturMainUI
  static hasCreaturAggs = creatures.hasCreaturAggs

  // Bag and teams
  static itemRed = bag.itemRed
  static box = bag.box
  static bagRed = bag.bagRed
  static equipCanCompose = bag.equipCanCompose
  static ornamentCanCompose = bag.ornamentCanCompose
  static workshopSkill = bag.workshopSkill
  static teamHeroRed = teams.teamHeroRed
  static teamActiveGubaoRed = teams.teamActiveGubaoRed
  static teamCreaturRed = teams.teamCreaturRed
  static teamRed = teams.teamRed

  // Main line and modes
  static chapterReward = mainline.chapterReward
  static huijuanRed = mainline.huijuanRed
  static pqone = mainline.pqone
  static pqlitmit = mainline.pqlitmit
  static pqRed = mainline.pqRed
  static fastRed = mainline.fastRed
  static guajiRed = mainline.guajiRed
  static mainRed = mainline.mainRed
  static hangupRed = mainline.hangupRed
  static missionRed = mainline.missionRed
  static guildTaskRed = mainline.guildTaskRed
  static maintaskRed = () => RedMgr.getServerRed(RedMgr.MAINTASK)
  static copyRed = towers.copyRed
  static lilianRed = towers.lilianRed
  static guixurdRed = towers.guixurdRed
  static getRacetowerRed = towers.getRacetowerRed
  static guixuRed = towers.guixuRed
  static getGuiXuTzRed = towers.getGuiXuTzRed
  static kunlunRestRed = towers.kunlunRestRed
  static kunlunRed = towers.kunlunRed
  static kunlunFirstRewardRed = towers.kunlunFirstRewardRed
  static penglaiClickRed = towers.penglaiClickRed
  static penglaiRed = towers.penglaiRed
  static xunxian = towers.xunxian
  static guixuslrdRed = () => RedMgr.getServerRed(RedMgr.GUIXUSLRD)
  static kunlunBoxRed = () => RedMgr.getServerRed(RedMgr.KUNLUNBOX)
  static getHunDunRed = contests.getHunDunRed
  static getHunDunFullRed = contests.getHunDunFullRed
  static getHunDunDual = contests.getHunDunDual
  static arenaRed = contests.arenaRed
  static multiRed = contests.multiRed
  static competitionRed = contests.competitionRed
  static escortEntrance = contests.escortEntrance
  static daoyunRed = () => RedMgr.getServerRed(RedMgr.DAOYUN)
  static worldstrongholdRed = worldmap.worldstrongholdRed
  static worldstrongholdBattleRed = worldmap.worldstrongholdBattleRed
  static worldExploreRed = worldmap.worldExploreRed
  static worldMapRed = worldmap.worldMapRed
  static worldAdventureFullRed = () => RedMgr.getServerRed(RedMgr.WORLDADVENTUREFUll)

  // Guild and account
  static guildBoss = guild.guildBoss
  static guildAlchemyRed = guild.guildAlchemyRed
  static gangRed = guild.guildBoss
  static guildDuelTaskRed = () => RedMgr.getServerRed(RedMgr.GUILDDUELTASK)
  static mailRed = account.mailRed
  static firendRed = account.firendRed
  static myInfoRed = account.myInfoRed
  static headRed = account.headRed
  static tianDaoTaskEntrance = account.tianDaoTaskEntrance
  static gubaoRankRed = account.gubaoRankRed
  static guiXuRankRed = account.guiXuRankRed
  static rankRed = account.rankRed
  static shopRed = account.shopRed
  static raceTotem = account.raceTotem
  static setRaceTotemShowedMap = account.setRaceTotemShowedMap
  static getRaceTotemMain = account.getRaceTotemMain
  static enhanceMainRed = account.enhanceMainRed
  /** The travelling trader has no badge. */
  static yunRed = () => false

  // Activities
  static allActivity = activities.allActivity
  static rookieGift = activities.rookieGift
  static activityRed = activities.activityRed
  static everyDayResourceRed = activities.everyDayResourceRed
  static welfareRed = activities.welfareRed
  static discountActRed = activities.discountActRed
  static CelebrationRed = activities.CelebrationRed
  static payAddBtnRed = activities.payAddBtnRed
  static getFirstChargeRed = activities.getFirstChargeRed
  static addgroup = activities.addgroup
  static limitGiftRed = activities.limitGiftRed
  static storeActSubTaskRed = activities.storeActSubTaskRed
  static storeActTaskRed = activities.storeActTaskRed
  static newHeroActyEntranceRed = activities.newHeroActyEntranceRed
  static newHeroActyPackageRed = activities.newHeroActyPackageRed
  static storeActkEntranceRed = activities.storeActTaskRed
}

/** A key and those above it, the main key first. They outgrow 32 bits. */
function levelsOf(key: RedDotKey): [main: RedDotKey, ...below: RedDotKey[]] {
  if (key < FIRST_ACTIVITY) return [key]
  if (SECOND_LEVEL <= key && key < THIRD_LEVEL) return [Math.floor(key / SECOND_LEVEL), key]
  return [Math.floor(key / THIRD_LEVEL), Math.floor(key / 100), key]
}

/** Entries of the main screen on which a change of an activity may show. */
function entriesOf(activity: number): RedDotKey[] {
  const entries = [RedMgr.WELFARE, RedMgr.ACTIVITY, RedMgr.CELEBRATION, RedMgr.DISCOUNTACT, RedMgr.NEWHEROACTY]
  if (DBMgr.activetyLoopCirculateMap[STORE_ROTATION]?.some(({ id }) => sameId(id, activity))) {
    entries.push(RedMgr.STOREACT)
  }
  if (activity === 8001) entries.push(RedMgr.MAIN_PAY_ADD_BTN)
  if (activity === 20001) entries.push(RedMgr.MAIN_PAY_ADD_BTN, RedMgr.GUIXU, RedMgr.GUIXUTIANZHU)
  return entries
}
