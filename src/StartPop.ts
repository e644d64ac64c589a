/*
 * Runs the login screen from the first tap to the entry into the game. The start button leads
 * through a chain of checks to the channel's login; the answers come back over the event bus,
 * where the gateway's login and the server list each bring the screen a step further. The channel
 * object holds the chosen server and the lists, while the `active` flags of the nodes serve as
 * state too: a hidden server row means that a server must be chosen anew. The screen outlives a
 * game, so `changeServer` has to register its listeners again.
 */
import { Label, type Node, platform, RichText, Sprite, tween, Widget } from '#engine'
import { type AlertLabels, CntLoading, netTexts } from './common/CntLoading.ts'
import { UIEnums } from './enums/UIEnums.ts'
import { Global } from './Global.ts'
import { MsgMgr } from './koru/manager/MsgMgr.ts'
import { UIMgr } from './koru/manager/UIMgr.ts'
import { Http } from './koru/net/Http.ts'
import type { Reply } from './koru/net/protocol.ts'
import { IndulgeMgr } from './managers/IndulgeMgr.ts'
import { TipMgr } from './managers/TipMgr.ts'
import { AgeTip } from './modules/login/AgeTip.ts'
import { LoginAlert } from './modules/login/LoginAlert.ts'
import { RealName } from './modules/login/RealName.ts'
import { StartButton } from './modules/login/StartButton.ts'
import { chooseServer } from './modules/servers/choice.ts'
import { keepRole } from './modules/servers/roles.ts'
import { openingText, opensLater, serversOf, statusIcon } from './modules/servers/status.ts'
import type { PlatformBase } from './platform/PlatformBase.ts'
import { settings } from './settings.ts'

/** Taps on a corner of the background that open the steps of the start. */
const STEP_TAPS = 5
/** Question to the SDK: whether it has a user centre. */
const USER_CENTRE = '259'
/**
 * The `ret` in a login's reply that opens the real-name panel instead of the usual handling of
 * errors.
 */
const NEED_REAL_NAME = 401
/** At the gateway, and at a game server. */
const LOGIN = 10001

/** What the links of the agreement row ask the SDK for. */
const agreements: Readonly<Record<string, string>> = {
  1: 'showOstraServiceAgreement',
  2: 'showOstraPrivacyAgreement',
  3: 'showOstraChild_Privacy',
}

/**
 * Told when the login request itself was lost, see `gatewayLost`.
 */
const GATEWAY_LOST = '网络连接失败，请检查网络后重试'
const NO_LIST = '正在获取服务器列表，请稍候'
const NO_SERVER = '暂时没有可以进入的服务器，请稍后再试'
const ONLY_PHONE = '请在手机版本中查看'

/** The login screen: everything between the splash and the main screen. The boot component makes the only one. */
export class StartPop {
  static readonly tip1 = '账号密码不能为空'
  static readonly tip3 = '请先阅读并同意各项协议'
  static readonly tip5 = '名字或身份证不能为空'
  static readonly tip6 = '实名认证成功！'
  /**
   * These three share their wording with the loading spinner's module; change them there.
   */
  static readonly nettip1 = netTexts.question
  static readonly nettip2 = netTexts.again
  static readonly nettip3 = netTexts.back
  static readonly lang1 = '无'
  static readonly lang3 = '是否确定退出游戏？'
  static readonly lang4 = '开服'
  static readonly lang5 = '相同账号无法同时多次登录！'
  static readonly lang6 = '发现最新版本，请点击下载按钮前往商店更新。'
  static readonly lang7 = '前往下载'

  private readonly canvas: Node
  private readonly startButton: StartButton
  /**
   * While this row is hidden, `showServer` ignores an earlier choice and chooses again.
   */
  private readonly server: Node
  /**
   * Visible means that consent is still asked for: `start` then insists on the tick.
   */
  private readonly agreement: Node
  /**
   * Its `active` flag is the tick itself; there is no other field for it.
   */
  private readonly ticked: Node
  private readonly userCentre: Node
  private readonly logout: Node
  private readonly version: Label
  private readonly limit: Node
  private readonly alert: LoginAlert
  private readonly realName: RealName
  private readonly ageTip: AgeTip
  /**
   * Made at the first network event, see `netError`.
   */
  private spinner: CntLoading | undefined
  private stepTaps = 0
  /** The limit that is shown ends the game. */
  private exits = false

  constructor(canvas: Node) {
    const ui = canvas.need('loading/ui')
    // as on all other screens, a long one keeps its margins free
    if (Global.isLong) Object.assign(canvas.need('loading', Widget), { left: Global.longdis, right: Global.longdis })
    const pop = canvas.need('pop')
    this.canvas = canvas
    this.startButton = new StartButton(ui.need('btn_denglu_kaishiyouxi'), () => {
      sound()
      this.start()
    })
    this.server = ui.need('server')
    this.agreement = ui.need('xieyi')
    this.ticked = this.agreement.need('gou')
    this.userCentre = ui.need('btns/btn_denglu_kehuzhongxin')
    this.logout = ui.need('btns/btn_denglu_tuichudenglu')
    this.version = ui.need('ver', Label)
    this.limit = pop.need('tip')
    this.alert = new LoginAlert(pop.need('alert'), sound)
    // The callback is the step that `afterGateway` leaves out when it shows this panel.
    this.realName = new RealName(pop.need('realname'), sound, () => this.enterScreen())
    this.ageTip = new AgeTip(pop.need('agetip'), pop.need('fxlogin'), sound)
    this.bind(ui)
    // Hidden until there is something to show: `afterGateway` and `showServer` bring up the
    // account's nodes, `tick` the tick and `showLimit` the limit.
    for (const node of [this.server, this.agreement, this.ticked, this.userCentre, this.logout, this.limit]) {
      node.active = false
    }
    this.updateVersion()
    this.listen()
    MsgMgr.on('EXEFORCEUPDATE', this.forceUpdate, this)
    this.updateSound()
  }

  /** Back from the game; the event bus has been emptied. `full` when the account changed too. */
  changeServer(full: boolean): void {
    // A mere change of server keeps the row, and with it the current choice. With `full` the row
    // goes, so the next `showServer` chooses for the new account.
    this.server.active = !full
    if (full) {
      this.userCentre.active = false
      this.logout.active = false
      this.ticked.active = false
    }
    // The button may still be held from the login that led into the game.
    this.startButton.free()
    this.listen()
    this.updateSound()
  }

  /**
   * To be called once for each life of the bus: the arrow function below is a new one at every
   * call, so a repeat could not be recognised as the same listener.
   */
  private listen(): void {
    MsgMgr.on('LOGINTIP', this.afterGateway, this)
    MsgMgr.on('loginCmp', keepRole)
    // in the game, its list would note another server as his
    MsgMgr.on('loginCmp', () => UIMgr.hide(UIEnums.SERVERS))
    // The list may come before or after the gateway's answer; `showServer` waits until both are
    // there.
    MsgMgr.on('SERVERSCMP', this.showServer, this)
    MsgMgr.on(IndulgeMgr.INDULGETIP, this.showLimit, this)
    MsgMgr.on('NETERROR', this.netError, this)
    MsgMgr.on('GATEWAYLOST', this.gatewayLost, this)
    MsgMgr.on('LOGINALERT', this.showAlert, this)
    MsgMgr.on('LOGINALERTHIDE', this.hideAlert, this)
    MsgMgr.on('onLoginFailure', this.showStart, this)
    MsgMgr.on('UPDATEVERSION', this.updateVersion, this)
  }

  private bind(ui: Node): void {
    const tap = (node: Node, run: () => void) => {
      node.on('touchend', () => {
        sound()
        run()
      })
    }
    tap(this.server, () => UIMgr.show(UIEnums.SERVERS))
    tap(this.agreement.need('dk_common_gouxuan'), () => this.tick())
    tap(ui.need('icon_denglu_shilingtishi'), () => this.ageTip.show())
    tap(ui.need('btns/btn_denglu_kefu'), () => phone(channel => channel.customerService()))
    tap(ui.need('btns/btn_denglu_gonggao'), () => UIMgr.dispatch(UIEnums.NOTICE, 'GAMENOTICE'))
    tap(ui.need('btns/btn_denglu_shengyin'), () => this.switchSound())
    // On iOS the SDK's function is called by its own name, elsewhere its name goes as an argument
    // to `callSDKFun`.
    tap(this.userCentre, () => {
      if (Global.isIOS) Global.platform?.callSDK('showUserCenter')
      else Global.platform?.callSDK('callSDKFun', 'showUserCenter')
    })
    tap(this.logout, () => this.leaveAccount())
    tap(this.limit.need('btn_common_yellow'), () => this.endLimit())
    tap(this.limit.need('pulic_btn_close'), () => this.hideLimit())
    // The second argument picks the entry of `agreements`: 2 asks for the privacy agreement.
    this.agreement.need('richtext', RichText).handlers = {
      agreement: (_, which) => phone(channel => channel.callSDK('callSDKFun', agreements[which] ?? '')),
    }
    // Bound without `tap`, as is the corner below, so these touches make no button sound.
    this.canvas.need('loading/jumpNode').on('touchend', () => {
      if (Global.isIOS) Global.platform?.callSDK('openUrl', settings.filingSite)
      else platform.openAddress(settings.filingSite)
    })
    this.canvas.need('bg/logNode').on('touchend', () => this.openLog())
  }

  // After the gateway's login

  private afterGateway(): void {
    const channel = Global.platform
    if (!channel) return
    this.startButton.free()
    // The row appears only if nothing is stored under the key; for an official channel it is left
    // as it is.
    if (!channel.isOfficial) this.agreement.active = !platform.storage.get(Global.xieyikey)
    this.logout.active = true
    // On iOS the button shows without a question. Elsewhere the SDK answers in text, so it is
    // compared with '1' and not with a number.
    this.userCentre.active = Global.isIOS || channel.callSDKBack('funSupport', USER_CENTRE) === '1'
    // Version 1.0.25 and player 123 give `1.0.25(123)`.
    this.version.text = `${Global.hotVersion}(${Global.playerId})`
    // While the real name is due, neither server nor notices are shown.
    if (this.realName.isDue) this.realName.show()
    else this.enterScreen()
  }

  /** The account may play: shows where, and what is new. */
  private enterScreen(): void {
    this.showServer()
    // Missing notices count as an empty map, so no window opens.
    if (Object.keys(Global.platform?.notices?.noticeMap ?? {}).length) UIMgr.dispatch(UIEnums.NOTICE, 'GAMENOTICE')
  }

  /** Chooses a server where none is chosen yet, and shows how it is. */
  showServer(): void {
    const channel = Global.platform
    // Returns quietly until both the gateway's data and the list have arrived; the later of the
    // two events completes the row.
    if (!channel?.gatewaydata || !channel.servers) return
    const { curserver } = channel
    if (!this.server.active || !curserver) channel.curserver = chooseServer(channel)
    // a list that has come anew knows the server's state of today
    else channel.curserver = serversOf(channel.servers).find(({ id }) => id === curserver.id) ?? curserver
    // Read again, because `curserver` above still holds the value from before the choice. It can
    // be undefined: then the row shows a placeholder without a tag, and the next call tries again.
    const chosen = channel.curserver
    this.server.active = true
    this.server.need('server', Label).text = chosen?.name ?? StartPop.lang1
    this.server.need('tag').active = chosen !== undefined
    if (!chosen) return
    const icon = statusIcon(chosen, 'row')
    this.server.need('tag', Sprite).src = `ui/login#${icon}`
  }

  // The start button

  private start(): void {
    const channel = Global.platform
    if (!channel) return
    const { curserver } = channel
    // Only the first obstacle is dealt with at each tap. The update comes first, since it bars
    // everything else, then consent, opening time and real name. A missing server matters only
    // once the gateway has answered, and not with a test account; without gateway data the tap
    // goes on to the login.
    if (channel.needUpdate) this.forceUpdate()
    else if (this.agreement.active && !this.ticked.active) this.askAgreement()
    else if (curserver && opensLater(curserver)) this.showAlert(openingText(curserver))
    else if (this.realName.isDue) this.realName.show()
    else if (channel.gatewaydata && !curserver && !Global.testid) this.fetchServers(channel)
    else this.login(channel)
  }

  private login(channel: PlatformBase): void {
    // Drops taps while a login is under way.
    if (!this.startButton.isFree) return
    // Held before the request goes out. `afterGateway`, `gatewayLost` and `changeServer` free the
    // button again.
    const endWait = this.startButton.hold()
    Http.track(() => channel.login(reply => this.loginFailed(reply)), endWait)
  }

  /** There is nowhere to go yet: says so and asks again. */
  private fetchServers(channel: PlatformBase): void {
    // A list without a choice gives `NO_SERVER`, no list at all `NO_LIST`. The new list only fills
    // the row; the player has to tap start again.
    TipMgr.showTip(channel.servers ? NO_SERVER : NO_LIST)
    channel.getServers()
  }

  /**
   * Without a reply nothing is done here.
   */
  private loginFailed(reply: Reply | undefined): void {
    if (reply?.data.ret === NEED_REAL_NAME) this.realName.show()
    else if (reply) IndulgeMgr.onErrCb(reply)
  }

  private showStart(): void {
    this.startButton.show()
  }

  private askAgreement(): void {
    // The row grows by 6 percent in 0.1 seconds and is back to its size 0.2 seconds later.
    TipMgr.showTip(StartPop.tip3)
    // draws the eye to the row
    tween(this.agreement).to(0.1, { scale: 1.06 }, 'sineOut').to(0.2, { scale: 1 }, 'sineIn').start()
  }

  private tick(): void {
    // Flipped before it is stored, so the storage holds the new state, under a key for each
    // player.
    this.ticked.active = !this.ticked.active
    platform.storage.set(`GOU${Global.playerId}`, this.ticked.active ? '1' : '0')
  }

  private leaveAccount(): void {
    // Hidden before the channel logs out; the hidden server row also makes the next account choose
    // afresh.
    for (const node of [this.server, this.agreement, this.ticked, this.logout, this.userCentre]) node.active = false
    Global.platform?.loginout()
  }

  // What the player is told

  /** Asks over everything else, see `LoginAlert`. */
  showAlert(text: string, answer?: (ok: boolean) => void, labels?: AlertLabels, closes = true): void {
    this.alert.show(text, answer, labels, closes)
  }

  hideAlert(): void {
    this.alert.hide()
  }

  /** The build is too old: only the store helps. */
  private forceUpdate(): void {
    const channel = Global.platform
    if (!channel) return
    // Remembered on the channel, so each further tap on start leads back here.
    channel.needUpdate = true
    // The answer is not looked at: whichever it is, `channel.forceUpdate` runs.
    this.showAlert(StartPop.lang6, () => channel.forceUpdate(), { ok: StartPop.lang7, w: 300, h: 90 }, false)
  }

  private netError(lost: boolean): void {
    this.spinner ??= new CntLoading(this.canvas.need('cntloading'))
    if (lost) this.spinner.show()
    else this.spinner.hide()
    // the repeats go on, but the player need not wait for them
    if (lost && Http.sendparam?.id === LOGIN) this.startButton.endWait()
  }

  private gatewayLost(id: number): void {
    // Other lost requests leave the button alone.
    if (id !== LOGIN) return
    this.startButton.free()
    TipMgr.showTip(GATEWAY_LOST)
  }

  private showLimit({ str, exit = false }: { str: string; exit?: boolean }): void {
    // Kept for the later tap on the yellow button; a limit without `exit` resets it to false.
    this.exits = exit
    this.limit.need('lb', Label).text = str
    this.limit.need('btn_common_yellow/lb', Label).text = exit ? '退出游戏' : '确定'
    this.limit.active = true
  }

  private hideLimit(): void {
    this.limit.active = false
  }

  private endLimit(): void {
    this.hideLimit()
    if (this.exits) platform.restart()
  }

  private updateVersion(): void {
    this.version.text = Global.hotVersion
  }

  private openLog(): void {
    // Taps 1 to 4 only count, the fifth opens the window and the count starts over. No time limit
    // applies, so taps far apart add up.
    if (++this.stepTaps < STEP_TAPS) return
    this.stepTaps = 0
    UIMgr.show(UIEnums.STEPLOG)
  }

  // Sound

  private switchSound(): void {
    // Only `sound` decides and `bgm` follows: with music on and sounds off, one tap turns both on.
    Global.sound = !Global.sound
    Global.bgm = Global.sound
    this.updateSound()
  }

  /** Shows and keeps whether there is any sound. */
  updateSound(): void {
    // Here `sound` is the flag and hides the function of that name. The constructor comes through
    // here too and stores what `Global` holds, so saved settings must be read into `Global` before
    // the screen is made.
    const { bgm, sound } = Global
    const icon = bgm || sound ? 'btn_denglu_shengyin' : 'btn_denglu_shengyinguanbi'
    this.canvas.need('loading/ui/btns/btn_denglu_shengyin', Sprite).src = `ui/login#${icon}`
    platform.storage.set('VY_bgm', bgm ? '1' : '0')
    platform.storage.set('VY_sound', sound ? '1' : '0')
    MsgMgr.emit('CHANGESTARTSOUND')
  }
}

/**
 * Silent while there is no channel. As a constant it is set only after the class above, so no
 * screen may be made while this module is still loading.
 */
const sound = () => Global.platform?.btnSound()

/** What only the SDK on the phone can show. */
function phone(run: (channel: PlatformBase) => void): void {
  // A browser gets the tip; on a phone without a channel nothing happens.
  if (!Global.isNative && !Global.isWeChat) TipMgr.showTip(ONLY_PHONE)
  else if (Global.platform) run(Global.platform)
}
