import { DESIGN_HEIGHT, Label, make, type Node, stage, stopTweens, tween } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { FILL } from '#kit'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { ZOrder } from '#koru/ui/window.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { beginDuel } from '#modules/xunxian/duel.ts'

const TIMEOUT_MS = 10_000
const FADE_SECONDS = 0.3

const ornament = (side: number) => (
  <sprite src="ui/game#dk_zhandou_zhandoukaishi" x={162 * side} y={100} scaleX={-side} />
)

const piece = () => (
  <sprite name="curtain" src="ui/main#black" w={stage.width} h={DESIGN_HEIGHT} z={ZOrder.CURTAIN} widget={FILL} blocks>
    {[-1, 1].map(ornament)}
    <label name="title" font="ttf/FZSSKSJT" size={37} color="#ffffff" y={95} />
  </sprite>
)

/** The black screen with the fight's title, behind which the battle gets ready. */
export class Curtain {
  private _black: Node | undefined
  /** A plain timer: the fight before may end, and cancel those of `TimeMgr`, after this curtain has come down. */
  private _blacktimeout: ReturnType<typeof setTimeout> | undefined

  /** A duel on Kunlun has an introduction in its place. `timedOut` runs unless the curtain is lifted in time. */
  drop(timedOut: () => void): void {
    if (SceneModel.kunlun) {
      // Of an unattended duel the last introduction may still be there: nobody has closed it for this one.
      UIMgr.hide(UIEnums.KUNLUNDUIJUE)
      UIMgr.show(UIEnums.KUNLUNDUIJUE)
      UIMgr.ifLoadFails(UIEnums.KUNLUNDUIJUE, beginDuel)
    } else {
      this._black ??= stage.canvas.add(make(piece()))
      stopTweens(this._black)
      this._black.need('title', Label).text = SceneModel.enterName
      this._black.active = true
      this._black.opacity = 255
    }
    clearTimeout(this._blacktimeout)
    this._blacktimeout = setTimeout(() => {
      this.lift()
      timedOut()
    }, TIMEOUT_MS)
  }

  lift(): void {
    clearTimeout(this._blacktimeout)
    const curtain = this._black
    if (!curtain?.active) return
    stopTweens(curtain)
    tween(curtain)
      .to(FADE_SECONDS, { opacity: 0 })
      .call(() => {
        curtain.active = false
      })
      .start()
  }

  /** It hangs on the canvas, which outlives the main screen. */
  destroy(): void {
    clearTimeout(this._blacktimeout)
    this._black?.destroy()
  }
}
