import { Label, type Node } from '#engine'
import { type AlertLabels, netTexts } from './common/CntLoading.ts'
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

  constructor(canvas: Node) {
    this.#canvas = canvas
    canvas.need('loading/ui/btn_denglu_kaishiyouxi').on('touchend', () => Global.platform?.login(), this)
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

  showAlert(_text: string, _answer?: (ok: boolean) => void, _options?: AlertLabels, _closes = true): void {}

  hideAlert(): void {}

  updateSound(): void {
    MsgMgr.emit('CHANGESTARTSOUND')
  }
}
