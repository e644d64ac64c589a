import { Label, type Node } from '#engine'
import { type AlertLabels, CntLoading, netTexts } from './common/CntLoading.ts'
import { Global } from './Global.ts'
import { MsgMgr } from './koru/manager/MsgMgr.ts'

/** The login screen: everything between the splash and the main screen. The boot component makes the only one. */
export class StartPop {
  static readonly tip1 = '账号密码不能为空'
  static readonly tip3 = '请先阅读并同意各项协议'
  static readonly tip5 = '名字或身份证不能为空'
  static readonly tip6 = '实名认证成功！'
  static readonly nettip1 = netTexts.question
  static readonly nettip2 = netTexts.again
  static readonly nettip3 = netTexts.back
  static readonly lang1 = '无'
  static readonly lang3 = '是否确定退出游戏？'
  static readonly lang4 = '开服'
  static readonly lang5 = '相同账号无法同时多次登录！'
  static readonly lang6 = '发现最新版本，请点击下载按钮前往商店更新。'
  static readonly lang7 = '前往下载'

  readonly #canvas: Node
  #spinner: CntLoading | undefined
  #answer: ((ok: boolean) => void) | undefined

  constructor(canvas: Node) {
    this.#canvas = canvas
    canvas.need('loading/ui/btn_denglu_kaishiyouxi').on('touchend', () => Global.platform?.login(), this)
    canvas.need('pop/alert/ok').on('touchend', () => this.#answer?.(true), this)
    canvas.need('pop/alert/cancel').on('touchend', () => this.#answer?.(false), this)
    this.#listen()
    this.updateSound()
  }

  /** Back from the game; the event bus has been emptied. `full` when the account changed too. */
  changeServer(full: boolean): void {
    if (full) this.#canvas.need('loading/ui/server').active = false
    this.#listen()
    this.updateSound()
  }

  #listen(): void {
    MsgMgr.on('LOGINTIP', this.showServer, this)
    MsgMgr.on('SERVERSCMP', this.showServer, this)
    MsgMgr.on('NETERROR', this.#netError, this)
    MsgMgr.on('LOGINALERT', this.showAlert, this)
    MsgMgr.on('LOGINALERTHIDE', this.hideAlert, this)
  }

  #netError(lost: boolean): void {
    this.#spinner ??= new CntLoading(this.#canvas.need('cntloading'))
    if (lost) this.#spinner.show()
    else this.#spinner.hide()
  }

  /** Chooses a server where none is chosen, and shows it. */
  showServer(): void {
    const channel = Global.platform
    if (!channel?.gatewaydata || !channel.servers) return
    channel.curserver ??= Object.values(channel.servers.serverMap)[0]
    const row = this.#canvas.need('loading/ui/server')
    row.active = true
    row.need('server', Label).text = channel.curserver?.name ?? ''
  }

  /** Asks over everything else. With `labels` the question stays after "ok". */
  showAlert(text: string, answer?: (ok: boolean) => void, labels?: AlertLabels, _closes = true): void {
    const alert = this.#canvas.need('pop/alert')
    alert.active = true
    alert.need('panel/lb', Label).text = text
    alert.need('cancel').active = Boolean(labels?.cancel)
    if (labels) alert.need('ok/lb', Label).text = labels.ok
    this.#answer = answer
  }

  hideAlert(): void {
    this.#canvas.need('pop/alert').active = false
  }

  updateSound(): void {
    MsgMgr.emit('CHANGESTARTSOUND')
  }
}
