import { Feature } from '#enums/Feature.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { DebugMgr } from '#koru/manager/DebugMgr.tsx'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { serverClock } from '#koru/utils/serverClock.ts'
import { HOUR, MINUTE } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { Global } from '#src/Global.ts'
import type { Num } from '#types'
import { int, sameId } from '#utils/num.ts'
import { type Patch, recordsOf } from '#utils/patch.ts'
import type { Row } from './db.ts'
import type * as Player from './LoginSnapshot.ts'
import type { ActiveGubaoRecord, ById, LoginAdditionInfo, LoginSnapshot } from './LoginSnapshot.ts'
import { SceneModel } from './SceneModel.ts'
import { mendCollections } from './user/collections.ts'
import { current } from './user/current.ts'
import { forgetPlayer } from './user/forget.ts'
import * as heroes from './user/heroes.ts'
import * as items from './user/items.ts'
import { itemWay } from './user/itemWay.ts'
import * as offers from './user/offers.ts'
import type { CommonActivities } from './user/PlayerCache.ts'
import { PlayerData } from './user/PlayerData.ts'
import * as profile from './user/profile.ts'
import * as tasks from './user/tasks.ts'
import * as treasures from './user/treasures.ts'

/**
 * The client's copy of the player: the login snapshot and the replies that belong to it, kept current by patches. Members
 * that are read as the server names them are listed in user/PlayerData.ts, what is kept beside them in user/PlayerCache.ts.
 */
export class UserModel extends PlayerData {
  static readonly instance = new UserModel()

  /** Absent until a player has entered a game server. */
  get logindata(): LoginSnapshot | undefined {
    return current.login
  }
  set logindata(login: LoginSnapshot | undefined) {
    if (!profile.isSamePlayer(current.login, login)) forgetPlayer()
    current.login = login
    if (login) mendCollections(login.loginAdditionInfo)
    if (Global.isLocal) Object.assign(globalThis, { user: this })
  }

  /** The player's data; there is none before the first login. */
  get info(): LoginAdditionInfo {
    if (!current.login) throw new Error('No player has logged in yet')
    return current.login.loginAdditionInfo
  }

  get uId(): number {
    return current.login?.uId ?? 0
  }

  /** This login made the role. */
  get isNewUser(): boolean {
    return current.login?.newUser ?? false
  }

  /** The server's clock, in milliseconds. */
  get servertime(): number {
    return serverClock.now
  }
  set servertime(time: number) {
    serverClock.now = time
  }

  /** Until a login has told the server's time, `servertime` is the device's. */
  get knowsServerTime(): boolean {
    return serverClock.isKnown
  }

  /** Seconds until the last one of the day. */
  get dayEndTime(): number {
    const now = new Date(this.servertime)
    return HOUR * (23 - now.getHours()) + MINUTE * (59 - now.getMinutes()) + 59 - now.getSeconds()
  }

  /** A new game day has begun. Nothing is reset here: the server's patches bring what the day changes. */
  changeDay(): void {}

  // The player

  get userLv(): number {
    return this.info.baseInfo.userLv
  }
  set userLv(lv: number) {
    profile.setLevel(this, lv)
  }

  /** Reads as a picture's name, and is set to a picture's id. */
  get userPic(): string {
    return this.userHead(this.userPicId)
  }
  set userPic(id: number) {
    this.info.baseInfo.userPic = id
  }

  get headModel(): string {
    return this.info.baseInfo.headModel || '1'
  }
  set headModel(id: string) {
    this.info.baseInfo.headModel = id
  }

  userHead = profile.userHead

  /** The skeleton of a figure that stands for a player. */
  heroSetQForm(model: Num = this.headModel): string {
    return profile.figure(model)
  }

  getSelfSettingVal(key: string): boolean {
    return Boolean(this.selfSetting[key])
  }

  // Heroes

  /** Heroes without an occupation skill get one soon after. */
  get heroMap(): ById<Player.HeroRecord> {
    SceneModel.useOccupationSkill(this.info.heroMap)
    return this.info.heroMap
  }
  set heroMap(map: ById<Player.HeroRecord>) {
    this.info.heroMap = map
  }

  get shareHeroLv(): number {
    return heroes.lowestOfMain(this, this.info.heroMap)
  }

  get shareWeaponLv(): number {
    return heroes.lowestOfMain(this, this.weaponMap)
  }

  get shareEquipscore(): number {
    return heroes.weakestEquipped(this)?.score ?? 0
  }

  get shareEquips(): ById<Player.EquipSlotRecord> | undefined {
    return heroes.weakestEquipped(this)?.equips
  }

  checkMainHeroMeetUpRealmLv(realm: number): boolean {
    return heroes.checkMainHeroMeetUpRealmLv(this, realm)
  }

  checkNewHero(): void {
    heroes.checkNewHero(this)
  }

  addHero(_id: Num): void {
    heroes.addHero(this)
  }

  updateHero(results: readonly Player.HeroResult[] | undefined): void {
    heroes.updateHero(this, results)
  }

  updateHeroList(): void {
    heroes.updateHeroList(this)
  }

  saveChangeData(change: Patch | undefined): void {
    heroes.saveChangeData(this, change)
  }

  updateOrnament(ornaments: Player.OrnamentRecord | readonly Player.OrnamentRecord[]): void {
    heroes.updateOrnament(this, ornaments)
  }

  removeOrnament(ids: readonly Num[]): void {
    heroes.removeOrnament(this, ids)
  }

  getHeroSoul(hero: Num) {
    return this.heroSoulMap[hero]
  }

  getRaceLv(race: Num): number {
    return this.raceLvMap[race] ?? 0
  }

  /** The pills that a hero ate: star level -> pill -> how many. */
  getRolePelletInfo(hero: Num): ById<ById<{ num: number }>> {
    return this.pelletInfoMap[hero] ?? {}
  }

  getRolePelletEatNum(hero: Num, star: Num, pill: Num): number {
    return this.getRolePelletInfo(hero)[star]?.[pill]?.num ?? 0
  }

  getTeam(type: Num): Player.TeamRecord | undefined {
    return this.info.teamMap[type]
  }

  setTeam(type: Num, team: Player.TeamRecord): void {
    this.info.teamMap[type] = team
  }

  // Items

  getItemNum(id: Num): number {
    return this.itemNumMap[id] ?? 0
  }

  getItemNumFormat(id: Num): string {
    return DBMgr.formatNum(this.getItemNum(id))
  }

  getPanaceaNumById(id: Num): number {
    return this.getItemNum(id)
  }

  get panaceaMap(): ById<number> {
    return items.herbs(this)
  }

  get gold(): number {
    return this.getItemNum(ItemEnums.GOLD)
  }

  get formatGold(): string {
    return String(this.gold)
  }

  get coin(): number {
    return this.getItemNum(ItemEnums.COIN)
  }

  get formatCoin(): string {
    return this.getItemNumFormat(ItemEnums.COIN)
  }

  updateItem(counts: ById<number> | null | undefined): void {
    items.updateItem(this, counts)
  }

  /** Leads the player to where an item is to be had: a row of `ItemsGetWayDB`. */
  itemWay(id: Num): void {
    itemWay(this, id)
  }

  getVoucherPrice = items.getVoucherPrice

  isEnoughVoucher(amount: Num): boolean {
    return this.getItemNum(ItemEnums.VOUCHER) >= this.getVoucherPrice(amount)
  }

  getSummonNum(pool: Num): number {
    return items.getSummonNum(this, pool)
  }

  setSummonNum(draws: ById<number> | null | undefined): void {
    items.setSummonNum(this, draws)
  }

  // Treasures and creatures

  updateGubaoMap(value: Player.GubaoRecord | readonly Player.GubaoResult[] | undefined): void {
    treasures.updateGubaoMap(this, value)
  }

  isHadGubao(id: Num): boolean {
    return treasures.isHadGubao(this, id)
  }

  getSumGuBaoStar(): number {
    return treasures.getSumGuBaoStar(this)
  }

  getGubaoTypeList(type: number): string[] {
    return treasures.getGubaoTypeList(this, type)
  }

  gubaoAtts = treasures.gubaoAtts

  /** Item -> bonus on its rewards in one kind of play. */
  gubaoMarkup(mode: Num): ById<number> {
    return this.oAMap[mode] ?? {}
  }

  setGubaoSuiteMap(suite: Num, record: Player.GubaoSuiteRecord): void {
    this.gubaoSuiteMap[suite] = record
  }

  updateActiveGubaoMap(record: ActiveGubaoRecord | undefined): void {
    if (record) this.activeGubaoMap[record.id] = record
  }

  getActiveGubaoStar(id: Num): number {
    return this.activeGubaoMap[id]?.star ?? 0
  }

  /** Teams may take an active treasure along. */
  get teamGubaoUnlock(): boolean {
    return Object.keys(this.activeGubaoMap).length > 0
  }

  /** A reply without creatures leaves the player those that he has. */
  get creaturMap(): ById<Player.CreaturRecord> {
    this.info.creaturMap ??= {}
    return this.info.creaturMap
  }
  set creaturMap(map: ById<Player.CreaturRecord> | null | undefined) {
    if (map) this.info.creaturMap = map
  }

  get creaturFeedMap(): { lv: number; exp: number } | undefined {
    return this.info.creaturFeedMap[this.uId]
  }

  get creaturLv(): number {
    return this.creaturFeedMap?.lv ?? 1
  }

  getCreaturStarLv(kind: Num): number {
    return this.creaturStarMap[kind]?.star ?? 1
  }

  get isUnlockCreatur(): boolean {
    return SceneModel.funOpen(Feature.CREATURES)
  }

  // Progress

  /** The highest cleared checkpoint of the main line, 0 before the first. */
  get maxCheckpointId(): number {
    return this.info.mainLineInfoResult.maxCheckpointId
  }
  set maxCheckpointId(id: number) {
    this.info.mainLineInfoResult.maxCheckpointId = id
    Global.platform?.setSuperProperties()
  }

  get threadCheckpoints(): Row<'ThreadCheckpointsDB'> | undefined {
    return DBMgr.data.ThreadCheckpointsDB[this.maxCheckpointId || 101]
  }

  /** The checkpoint to play next; after the last one it stays there. */
  get curCheckpointId(): number {
    const ids = DBMgr.checkpointIds
    return ids.find(id => id > this.maxCheckpointId) ?? ids.at(-1) ?? 0
  }

  get awardIdList(): number[] {
    return this.info.mainLineInfoResult.awardIdList
  }
  set awardIdList(ids: number[]) {
    this.info.mainLineInfoResult.awardIdList = ids
  }

  get boxAwardIdList(): number[] {
    return this.info.mainLineInfoResult.boxAwardIdList
  }
  set boxAwardIdList(ids: number[]) {
    this.info.mainLineInfoResult.boxAwardIdList = ids
  }

  /** The highest stronghold of the world map that was passed. */
  get getWorldPassMaxShId(): number {
    return this.maxShId - 1
  }

  /** The stronghold that holds a level, if it was passed. */
  getWorldMax(level: number): Row<'strongholdDB'> | undefined {
    return Object.values(DBMgr.data.strongholdDB).find(
      ({ id, levelId: [first = 0, end = 0] }) => first <= level && level < end && id <= this.getWorldPassMaxShId,
    )
  }

  get inGang(): boolean {
    return (this.guildMember?.guild ?? 0) > 0
  }

  get guildLv(): number {
    return int(this.info.gLv)
  }
  set guildLv(lv: number) {
    this.info.gLv = lv
  }

  updateSagePoint(points: number, refresh = false): void {
    profile.updateSagePoint(this, points, refresh)
  }

  dailyTaskListSort(one: Row<'TaskDB'>, other: Row<'TaskDB'>): number {
    return tasks.dailyTaskListSort(this, one, other)
  }

  curAchievementTask(group: readonly Row<'TaskDB'>[]): Player.TaskRecord | undefined {
    return tasks.curAchievementTask(this, group)
  }

  curAchievementTaskArr(rebuild = false): Player.TaskRecord[] {
    return tasks.curAchievementTaskArr(this, rebuild)
  }

  // Activities, payments, notices

  getActivityInfo(id: Num): Player.ActivityInfo | undefined {
    return recordsOf(this.activityInfoList).find(info => sameId(info.id, id))
  }

  set comActInfoMap(reply: CommonActivities) {
    this.comActivityInfoMap = reply
  }

  get payTotalNum(): number {
    return this.info.payTotalNum
  }
  set payTotalNum(total: number) {
    this.info.payTotalNum = total
    Global.platform?.callSDK('updateHelp')
  }

  /** Reads in milliseconds, and is set in seconds as the server tells it. */
  get highValueUserCreateTime(): number {
    return (this.info.payVipTime ?? 0) * 1000
  }
  set highValueUserCreateTime(seconds: number) {
    this.info.payVipTime = seconds
  }

  /** The gift offers that still hold, by their set; what is set joins them. */
  get limimtGift(): ById<Player.GiftOffer> {
    return offers.currentOffers(this)
  }
  set limimtGift(more: ById<Player.GiftOffer>) {
    offers.addOffers(this, more)
  }

  updateLoopNoticeMap(change: offers.NoticeChange, notice: Player.LoopNotice | undefined): void {
    offers.updateLoopNoticeMap(this, change, notice)
  }

  // For developers, from the console of a local build

  /** Opens the inspector of the scene's nodes. */
  debug(): void {
    DebugMgr.show()
  }

  debug1(): void {
    DebugMgr.hide()
  }

  /** Lists what is loaded. */
  cache(): void {
    console.log([...ResMgr.assets.keys()])
  }
}
