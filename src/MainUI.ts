import { Component, Label, Sprite, Widget } from '#engine'
import { TouXian } from './common/TouXian.ts'
import { Global } from './Global.ts'
import { MsgMgr } from './koru/manager/MsgMgr.ts'
import { ResMgr } from './koru/manager/ResMgr.ts'
import { DBMgr } from './managers/DBMgr.ts'
import { TestMgr } from './managers/TestMgr.ts'
import { SceneModel } from './model/SceneModel.ts'
import { UserModel } from './model/UserModel.ts'
import { bindBadges } from './modules/mainui/badges.ts'
import { Curtain } from './modules/mainui/Curtain.tsx'
import { initChat } from './modules/mainui/chat.ts'
import { askDailyTasks, startClock, tickGameTime } from './modules/mainui/clock.ts'
import { settleFirstRecharge } from './modules/mainui/firstrecharge.ts'
import { hostGuides } from './modules/mainui/guides.ts'
import { endNotices, readyNotices } from './modules/mainui/notices.ts'
import { takeIn } from './modules/mainui/orders.ts'
import { readSettings, settle } from './modules/mainui/settings.ts'
import { playSound } from './modules/mainui/sounds.ts'
import { checkFunOpen, initFunLock } from './modules/mainui/unlocks.ts'
import { RewardFloatingTextMgr } from './modules/RewardFloatingTextMgr.ts'

declare module '#types' {
  interface Events {
    /** The player has a new name. */
    RENAMECMP: []
  }
}

const CITY_MUSIC = 1001
const EXP_WIDTH = 175
/** Seconds: the screen comes first, then the push channel. */
const CHAT_DELAY = 2

/** The main screen: host of all windows, and the clock of game time. One lives from each login to the return. */
export class MainUI extends Component {
  private readonly _topleft = this.need('topui')
  private readonly _topright = this.need('topright')
  private readonly _bg = this.need('bg')
  private readonly _head = this.need('topui/head')
  private readonly _headicon = this.need('topui/head/touXiang/head/icon', Sprite)
  private readonly level = this.need('topui/head/touXiang/lblLv', Label)
  private readonly touXian = this.need('topui/head/TouXian', TouXian)
  private readonly gold = this.need('topright/gold', Label)
  private readonly coin = this.need('topright/coin', Label)
  private readonly curtain = new Curtain()
  private readonly _orders = new Set<string>()

  override start(): void {
    Global.platform?.enterGame()
    settle()
    readSettings()
    if (Global.platform) {
      Global.platform.enabledBgm = Global.bgm
      Global.platform.enabledSound = Global.sound
    }
    if (Global.isLocal) void TestMgr.instance
    UserModel.instance.updateHeroList()
    this.initPos()
    bindBadges(this.node)
    this.listen()
    hostGuides(this.node)
    readyNotices(this)
    new RewardFloatingTextMgr(this.need('top'))
    this.updateTop()
    this.updateHead()
    this.showName()
    MsgMgr.emit('SOUND', CITY_MUSIC)
    this.scheduleOnce(initChat, CHAT_DELAY)
    initFunLock()
    settleFirstRecharge()
    askDailyTasks()
    startClock(this)
    Global.platform?.setRoleInfo()
  }

  override onDisable(): void {
    endNotices()
    this.curtain.destroy()
  }

  private listen(): void {
    MsgMgr.on('STARTGAME', this.startGame, this)
    MsgMgr.on('ENDBLACK', this.endBlack, this)
    MsgMgr.on('ENDGAME', this.endGame, this)
    MsgMgr.on('FULL_SCREEN', this.fullScreen, this)
    MsgMgr.on('CHECKFUNOPEN', checkFunOpen)
    MsgMgr.on('UPDATEFIRSTCHARGEBTN', settleFirstRecharge)
    MsgMgr.on('UPDATECOIN', this.updateTop, this)
    MsgMgr.on('UPDATEGOLD', this.updateTop, this)
    MsgMgr.on('UPDATELV', this.updateTop, this)
    MsgMgr.on('HEADCHANGE', this.updateHead, this)
    MsgMgr.on('RENAMECMP', this.showName, this)
    MsgMgr.on('RECHARGECB', this.rechargeCb, this)
    MsgMgr.on('SOUND', playSound)
    MsgMgr.on('PLOTSOUND', this.otherSound, this)
    MsgMgr.on('PLOTBGM', this.otherBgm, this)
  }

  override update(dt: number): void {
    tickGameTime(dt)
  }

  /** Long screens have round corners and a notch. */
  private initPos(): void {
    const inset = Global.isLong ? Global.longdis : 0
    const [left, right] = [this._topleft.get(Widget), this._topright.get(Widget)]
    if (left) left.left = 16 + inset
    if (right) right.right = 14 + inset
  }

  private startGame(): void {
    this.curtain.drop()
    this.fullScreen(true, true)
  }

  private endBlack(): void {
    this.curtain.lift()
  }

  /** The battle has torn its fight down by now. */
  private endGame(): void {
    this.endBlack()
    if (SceneModel.istrusteeship()) return
    MsgMgr.emit('SOUND', CITY_MUSIC)
    this.updateTop()
    this.fullScreen(false)
  }

  /** A window covers the whole screen: what lies behind it need not be drawn. Fights see to that themselves. */
  private fullScreen(on: boolean, force = false): void {
    if ((SceneModel.running && !force) || SceneModel.istrusteeship()) return
    for (const node of [this._bg, this._topleft, this._topright]) node.active = !on
  }

  private updateTop(): void {
    const user = UserModel.instance
    const need = DBMgr.data.LeaderLvUpDB[user.userLv]?.requirExp
    // the last level needs no more
    this._head.need('bar').width = EXP_WIDTH * (need ? Math.min(1, user.userExp / need) : 1)
    this.level.text = `${user.userLv}`
    this.gold.text = user.formatGold
    this.coin.text = user.formatCoin
    Global.platform?.setSuperProperties()
  }

  private updateHead(): void {
    ResMgr.loadImage(`icon/${UserModel.instance.userPic}`, this._headicon)
  }

  private showName(): void {
    const { maxTianDaoId, userName } = UserModel.instance
    this.touXian.updateView(maxTianDaoId, userName)
  }

  /** The news of an order may come by several ways. */
  private rechargeCb(order: { orderId?: string }, shared?: object): void {
    const { orderId } = order
    if (orderId && this._orders.has(orderId)) return
    if (orderId) this._orders.add(orderId)
    takeIn(order, shared)
  }

  private otherSound(name: string): void {
    Global.platform?.playSound(name)
  }

  private otherBgm(name: string): void {
    Global.platform?.playBGM(name)
  }
}
