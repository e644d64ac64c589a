/*
 * Offers three ways to grow stronger, each with a figure of how things stand and a button that
 * leads there. `ways` and the entries of the prefab are joined by index alone, both when drawing
 * and when a button is tapped. The window sends no requests: it reads the scene and user models
 * when it starts and again each second.
 */
import { Button, Label, type TouchInfo } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DateUtil } from '#koru/utils/DateUtil.ts'
import { SECOND_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'

function idleTime(): string {
  // Without idle data both times are 0, and the result is a duration of 0.
  const { startTime = 0, lastCalculateTime = 0 } = SceneModel.hangupdata ?? {}
  const now = Math.floor(UserModel.instance.servertime / SECOND_MS)
  // All three values are in seconds. The time stops growing at `lastCalculateTime`: with a start
  // of 1000 and a last calculation at 4600, it is 1000 at 2000 but stays 3600 at 9000.
  return DateUtil.secondsFormat(Math.min(now, lastCalculateTime) - startTime)
}

function quickBattlesLeft(): string {
  const { fastNum = 0, freeFastNum = 0 } = SceneModel.hangupdata ?? {}
  const total = SceneModel.fastPanelUseTotalNum + SceneModel.fastPanelfreeTotalNum
  // Both kinds of battle share one pool: totals of 3 and 2 with one of each used give 3/5.
  return `${total - fastNum - freeFastNum}/${total}`
}

/** In the order of the entries in the prefab. */
const ways = [
  { feature: Feature.IDLE_INCOME, window: UIEnums.HANGUPPROFIT, figure: idleTime },
  { feature: Feature.QUICK_BATTLE, window: UIEnums.FASTPANEL, figure: quickBattlesLeft },
  {
    feature: Feature.GUIXU,
    window: UIEnums.GUIXU,
    // A function, so that the storey is read at each update and not once when the module loads.
    figure: () => SceneModel.guixuName(UserModel.instance.maxGuiXuStorey),
  },
] as const

const OPEN_CAPTION = { color: '#FFF7DD', outline: '#A15E2A' } as const
const LOCKED_CAPTION = { color: '#ffffff', outline: '#565857' } as const

/** Ways to grow, for a player whose level is too low for the next checkpoint. */
export class Recomend extends UIBase {
  private readonly entries = this.need('content').children

  override init(): void {
    this.popup = Entrance.POP
    this.tap('bg', this.hide)
    for (const entry of this.entries) this.tap(entry.need('btn'), this.btnHandler)
  }

  override start(): void {
    this.schedule(() => this.updateView(), 1)
    // Fills the window at once instead of leaving the first figures to the timer.
    this.updateView()
  }

  /** Once a second: the idle strip asks for these figures every minute, whatever is open. */
  updateView(): void {
    this.need('lv', Label).text = DBMgr.data.ThreadCheckpointsDB[UserModel.instance.curCheckpointId]?.leaderLv ?? ''
    ways.forEach(({ feature, figure }, i) => {
      const entry = this.entries[i]
      if (!entry) return
      const isOpen = SceneModel.funOpen(feature)
      const { color, outline } = isOpen ? OPEN_CAPTION : LOCKED_CAPTION
      const caption = entry.need('btn/label', Label)
      caption.text = isOpen ? DBMgr.getLang(1338 /* 前往 */) : DBMgr.getLang(1314 /* 未解锁 */)
      caption.node.color = color
      caption.outline = outline
      entry.need('btn', Button).interactable = isOpen
      // A locked way has no figure, and the empty string also hides its heading.
      const reached = isOpen ? figure() : ''
      entry.need('what').active = reached !== ''
      entry.need('label', Label).text = reached
    })
  }

  btnHandler({ currentTarget: button }: TouchInfo): void {
    // The entry is the button's parent, and its place among its siblings picks the way; -1 finds
    // none.
    const way = ways[button.parent?.index ?? -1]
    // `updateView` stores the locked state in the button, and a tap on a locked one ends here.
    if (!way || !button.need('', Button).interactable) return
    this.hide()
    UIMgr.show(way.window)
  }
}
