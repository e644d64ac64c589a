import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { Reply } from '#koru/net/protocol.ts'
import { TipMgr } from './TipMgr.ts'

const NOTICE = '您目前为未成年人账号，已被纳入防沉迷系统。根据国家新闻出版署'
const HOURS = `${NOTICE}发布《关于进一步严格管理 切实防止未成年人沉迷网络游戏的通知》，每周五、周六、周日和法定节假日每日20时至21时向未成年人提供1小时网络游戏服务`
const PAYMENT = `${NOTICE}《关于防止未成年人沉迷网络游戏的通知》，`

const ADULT = 3
/** The stages end before these years of age. */
const stages = [8, 16, 18]
/** Friday, Saturday, Sunday. */
const days = [5, 6, 0]
const PLAY_HOUR = 20
const CHECK = 10_000

/**
 * The limits for minors: when they may play and what they may pay. An account whose age nobody knows counts as grown up.
 */
export class IndulgeMgr {
  static readonly INDULGETIP = 'INDULGETIP'
  static readonly tip1 = '本游戏不为未满12周岁的玩家提供游戏服务！'
  static readonly tip2 = `${HOURS}。`
  static readonly tip3 = `${HOURS}，其他时间段本游戏将无法为未成年人用户提供游戏服。`
  static readonly tip5 =
    `${PAYMENT}游戏中12周岁以上未满16周岁的用户，单次充值金额不得超过50元人民币，每月充值金额不得超过200元人民币。`
  static readonly tip6 =
    `${PAYMENT}游戏中16周岁以上未满18周岁的用户，单次充值金额不得超过100元人民币，每月充值金额不得超过400元人民币。`
  static readonly tip7 = `${PAYMENT}您已超出支付上限，无法继续充值。`

  /** In years. */
  static age: number | undefined
  /** What the account has paid in this month and in all, in yuan. */
  static monthAmt: number | undefined
  static payTotalNum = 0
  private static clockLead = 0
  private static watch: ReturnType<typeof setInterval> | undefined

  /** Single and monthly payments up to which a stage may go, and what it is told. */
  private static readonly caps = [
    { once: 0, month: 0, tip: '' },
    { once: 50, month: 200, tip: this.tip5 },
    { once: 100, month: 400, tip: this.tip6 },
  ]

  /** The gateway's clock, in milliseconds. */
  static get servertime(): number {
    return Date.now() + this.clockLead
  }
  static set servertime(time: number) {
    this.clockLead = time - Date.now()
  }

  /** 0 to 2 for minors, 3 for adults. */
  static getAgeStage(): number {
    const { age } = this
    const stage = age === undefined ? -1 : stages.findIndex(end => age < end)
    return stage < 0 ? ADULT : stage
  }

  static isUnderAge(): boolean {
    return this.getAgeStage() < ADULT
  }

  /** Whether the account may play now; a minor is told the hours. */
  static get canLogin(): boolean {
    if (!this.isUnderAge()) return true
    if (!this.isPlayTime()) {
      this.notCanOnlineTip()
      return false
    }
    MsgMgr.emit(this.INDULGETIP, { str: this.tip2 })
    this.update()
    return true
  }

  private static isPlayTime(): boolean {
    const now = new Date(this.servertime)
    return days.includes(now.getDay()) && now.getHours() === PLAY_HOUR
  }

  /** Tells a minor in the game when his time is over, again and again until he leaves. */
  static update(): void {
    clearInterval(this.watch)
    this.watch = setInterval(() => {
      if (this.isUnderAge() && !this.isPlayTime()) this.arriveOutTimeTip()
    }, CHECK)
  }

  /** For the return to the login screen: the next login asks anew. */
  static clearAll(): void {
    clearInterval(this.watch)
  }

  /** Whether a payment in yuan is allowed. Minors are asked first; `callback` never hears of one that is refused. */
  static isCanRcharge(amount: number, callback: (goesOn: boolean) => void): void {
    const cap = this.caps[this.getAgeStage()]
    if (!cap) callback(true)
    else if (amount <= cap.once && (this.monthAmt ?? Number.NaN) + amount <= cap.month) TipMgr.alert(cap.tip, callback)
    else this.overLimit()
  }

  /** Tells why the game server lets nobody in, where age is the reason. */
  static onErrCb({ data: { ret } }: Reply): void {
    if (ret === 400) this.notCanOnlineTip()
    if (ret === 402) this.notFukllTwelveTip()
  }

  static notFukllTwelveTip(): void {
    this.leave(this.tip1)
  }

  static notCanOnlineTip(): void {
    this.leave(this.tip3)
  }

  static arriveOutTimeTip(): void {
    this.leave(this.tip3)
  }

  static overLimit(): void {
    MsgMgr.emit(this.INDULGETIP, { str: this.tip7 })
  }

  /** The notice's only button ends the game. */
  private static leave(str: string): void {
    MsgMgr.emit(this.INDULGETIP, { str, exit: true })
  }
}
