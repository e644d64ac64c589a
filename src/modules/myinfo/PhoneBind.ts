/*
 * Leads from a main page, with the reward and the state of the binding, to a check page for the
 * phone number and the code. The main page is drawn from the answer kept in
 * `SceneModel.phonebind`. `askForCode` has a code sent and starts the countdown on its button,
 * while `confirm` submits number and code. Success leads to `claim`, which collects the reward
 * from the game server, reports the award time to the account service and closes this window and
 * the profile.
 */
import { showAvailable } from '#common/showAvailable.ts'
import { EditBox, Label, Sprite } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DateUtil } from '#koru/utils/DateUtil.ts'
import { SECOND_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { Global } from '#src/Global.ts'
import { isRecent } from '#utils/isRecent.ts'
import { updateItems } from '#utils/itemCells.ts'
import { askAccountService } from './accountService.ts'
import { phoneReward } from './rules.ts'

const TAP_LOCK_MS = 2000
const RESEND_SECONDS = 60

/**
 * The year is part of the result, so the same month of another year doesn't count as this one.
 */
const monthOf = (time: number) => DateUtil.dateFormat('Y-M', time)

/** Binds a phone number to the account, or verifies the bound one, for a reward in each month. */
export class PhoneBind extends UIBase {
  private readonly phone = this.need('check/editbox', EditBox)
  private readonly code = this.need('check/editbox1', EditBox)
  private readonly _rewards = phoneReward()
  /** Seconds until another code can be asked for. */
  private _time = 0
  private codeSentAt = 0
  /** The last accepted taps on the confirm button and on the button that asks for a code. */
  private _click1 = 0
  private _click2 = 0
  /** This month's reward is claimed. */
  private _geted = false

  override init(): void {
    this.popup = Entrance.ZOOM
    this.tap('main/bind', this.showCheckPage)
    this.tap('main/cancel', this.showCheckPage)
    this.tap('main/ok', () => this._geted || this.showCheckPage())
    this.tap('check/btn', this.askForCode)
    this.tap('check/ok', this.confirm)
    this.tap('check/cancel', this.hide)
    this.showMainPage()
  }

  private showMainPage(): void {
    const { lastTime = 0, awardTime = 0 } = SceneModel.phonebind ?? {}
    const isBound = lastTime > 0
    // The service's times are in seconds and `servertime` is in milliseconds, so `awardTime` is
    // scaled before the months are compared. An unbound account never counts as rewarded.
    this._geted = isBound && monthOf(awardTime * SECOND_MS) === monthOf(UserModel.instance.servertime)
    const shown = { bind: !isBound, ok: isBound, cancel: isBound, geted: this._geted }
    for (const [name, isShown] of Object.entries(shown)) this.need(`main/${name}`).active = isShown
    if (this._geted) showAvailable(this.need('main/ok'), 'lb', false)
    updateItems(this.need('main/content'), this._rewards, true, { geted: this._geted })
  }

  private showCheckPage(): void {
    this.need('main').active = false
    this.need('check').active = true
  }

  /**
   * Two brakes apply: a tap within two seconds of the last accepted one is dropped, and while the
   * countdown runs no further code is asked for. The countdown starts only with the service's
   * answer, so the first brake covers the time before it.
   */
  private askForCode(): void {
    if (isRecent(this._click2, TAP_LOCK_MS)) return
    this._click2 = Date.now()
    if (this._time > 0) return
    const phone = this.phone.text.trim()
    if (phone) askAccountService('sendVerifySelf', { phone }, this.whileOpen(this.startCountdown))
    else TipMgr.langTip(2004 /* 请输入手机号 */)
  }

  private startCountdown(): void {
    // Two requests can be out before the first is answered. The second answer then only moves the
    // starting time, since another call of `countDown` would leave two chains of timers running.
    const isRunning = this._time > 0
    this.codeSentAt = Date.now()
    if (!isRunning) this.countDown()
  }

  private countDown(): void {
    // Worked out from the clock, not by subtracting one, so late timers don't lengthen the wait:
    // 15.4 seconds after the start it gives 60 - 15 = 45. At 0 or below the button gets its usual
    // look back and no further timer is set.
    this._time = RESEND_SECONDS - Math.round((Date.now() - this.codeSentAt) / SECOND_MS)
    const isWaiting = this._time > 0
    const frame = isWaiting ? 'btn_wanjiaxinxi_yanzhenma2' : 'btn_wanjiaxinxi_yanzhenma'
    ResMgr.loadSpriteFrame('ui/PlayerInfo1', frame, this.need('check/btn', Sprite))
    this.need('check/btn/lb', Label).text = isWaiting ? `${this._time}s` : DBMgr.getLang(2006 /* 获取验证码 */)
    if (isWaiting) setTimeout(this.whileOpen(this.countDown), SECOND_MS)
  }

  private confirm(): void {
    if (isRecent(this._click1, TAP_LOCK_MS)) return
    this._click1 = Date.now()
    const fields = { phone: this.phone.text.trim(), verify: this.code.text.trim() }
    if (!fields.phone) TipMgr.langTip(2004 /* 请输入手机号 */)
    else if (!fields.verify) TipMgr.langTip(2005 /* 请输入验证码 */)
    else askAccountService('bindPhoneSelf', { ...fields, serverId: Global.platform?.curserver?.id }, () => this.claim())
  }

  /** A binding is rewarded even if the window was closed while the service answered. */
  private claim(): void {
    // A phone can be verified again in a month already rewarded; then nothing is claimed and the
    // windows stay open.
    if (this._geted) return
    Http.send(11433, {}, () => {
      // Set only when the server has replied, so a request without a reply doesn't block another
      // attempt.
      this._geted = true
      TipMgr.showItems(this._rewards)
      askAccountService('updateAwardTimeSelf', { awardTime: Math.floor(UserModel.instance.servertime / SECOND_MS) })
      UIMgr.hide(UIEnums.PHONEBIND)
      // The profile drops `phonebind` when it ends, and with it the `awardTime` that this claim
      // has made out of date.
      UIMgr.hide(UIEnums.MYINFO)
    })
  }
}
