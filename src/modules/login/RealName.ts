import { EditBox, type Node, stage } from '#engine'
import { Http } from '#koru/net/Http.ts'
import { Layer } from '#koru/ui/window.ts'
import { IndulgeMgr } from '#managers/IndulgeMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { Global } from '#src/Global.ts'
import { StartPop } from '#src/StartPop.ts'
import { isPrivate } from '#utils/address.ts'

declare module '#types' {
  interface GatewayMessages {
    /** Checks who somebody is; answers the age in years. */
    13410: { ask: { name: string; idNum: string }; answer: { age: number } }
  }
}

const IN_GAME = '游戏错误请重启游戏！'
const UNSAFE = '当前网络连接不安全，无法提交实名信息'

/** Asks the player for name and identity number, which leave the device only by a connection that nobody can read. */
export class RealName {
  private readonly node: Node
  private readonly boxes: readonly EditBox[]
  private readonly passed: () => void

  constructor(node: Node, sound: () => void, passed: () => void) {
    this.node = node
    this.passed = passed
    this.boxes = ['editbox1', 'editbox2'].map(name => node.need(`${name}/EditBox`, EditBox))
    node.need('btn_common_yellow').on('touchend', () => {
      sound()
      this.submit()
    })
    for (const name of ['btn_cancel', 'pulic_btn_close']) node.need(name).on('touchend', () => this.cancel())
    node.active = false
  }

  /** Whether the channel lets nobody in before the check, and this account has not passed it. */
  get isDue(): boolean {
    const reply = Global.platform?.gatewaydata
    return Global.realAuth && reply !== undefined && Number(reply.loginAdditionInfo.baseInfo.realAuth) === 0
  }

  show(): void {
    this.node.active = true
  }

  private hide(): void {
    for (const box of this.boxes) box.text = ''
    this.node.active = false
  }

  private cancel(): void {
    this.hide()
    Global.isLogin = false
  }

  private submit(): void {
    const [name = '', idNum = ''] = this.boxes.map(box => box.text.trim())
    // the data of a game that has ended is still there
    if (stage.find(Layer.MAIN)) TipMgr.showTip(IN_GAME)
    else if (!name || !idNum) TipMgr.showTip(StartPop.tip5)
    else if (!isPrivate(Http.url)) TipMgr.showTip(UNSAFE)
    else Http.sendEarly(13410, { name, idNum }, ({ age }) => this.pass(age))
  }

  private pass(age: number): void {
    TipMgr.showTip(StartPop.tip6)
    IndulgeMgr.age = age
    this.hide()
    const wasDue = this.isDue
    const reply = Global.platform?.gatewaydata
    if (reply) Object.assign(reply.loginAdditionInfo.baseInfo, { realAuth: 1, age })
    if (wasDue) this.passed()
  }
}
