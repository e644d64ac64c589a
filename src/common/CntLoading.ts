import { type Node, stage } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { Layer } from '#koru/ui/window.ts'
import { GameTool } from '#utils/GameTool.ts'

declare module '#types' {
  interface Events {
    /** A question on the login screen; without `labels` it closes with its answer. */
    LOGINALERT: [text: string, answer?: (ok: boolean) => void, labels?: AlertLabels]
    LOGINALERTHIDE: []
  }
}

/** Texts and size of the buttons; without `cancel` there is only one. */
export interface AlertLabels {
  ok: string
  cancel?: string
  w?: number
  h?: number
}

/** What the player is asked when the connection stays away. */
export const netTexts = { question: '网络连接失败，是否重新连接？', again: '重新连接', back: '返回登录' } as const

const REPLY_TIMEOUT_MS = 10_000

/** Turns while the game server does not answer, and after a while asks the player what to do. */
export class CntLoading {
  private readonly node: Node
  private timer: ReturnType<typeof setTimeout> | undefined

  constructor(node: Node) {
    this.node = node
  }

  show(): void {
    if (this.node.active) return
    this.node.active = true
    // the end of a fight must not end the wait, so this is no timer of `TimeMgr`
    clearTimeout(this.timer)
    this.timer = setTimeout(() => this.ask(), REPLY_TIMEOUT_MS)
    // first of all, because this event also empties the bus
    MsgMgr.on('CHANGESERVERS', this.hide, this, true)
  }

  private ask(): void {
    const { question, again, back } = netTexts
    MsgMgr.emit('LOGINALERT', question, ok => this.answer(ok), { ok: again, ...(isInGame() && { cancel: back }) })
  }

  private answer(again: boolean): void {
    if (again) Http.reSend()
    else if (isInGame()) GameTool.changeServer()
    // a silent server must not keep him from choosing another one
    else Http.endLogin()
  }

  hide(): void {
    if (!this.node.active) return
    this.node.active = false
    clearTimeout(this.timer)
    MsgMgr.off('CHANGESERVERS', this.hide, this)
    UIMgr.hide(UIEnums.ALERT)
    MsgMgr.emit('LOGINALERTHIDE')
  }
}

const isInGame = () => stage.find(Layer.MAIN) !== undefined
