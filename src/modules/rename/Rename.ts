/*
 * Lets a new player choose a name, starting from a random one. The button sends what is typed, and
 * `finish` runs after the server accepts it. While `SceneModel.preface` is set the window waits
 * for the prologue's cue and leaves with an animation; otherwise it shows and closes at once.
 */
import { EditBox, Skeleton } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Layer, ZOrder } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { pickOne } from '#utils/pickOne.ts'
import { playOnce } from '#utils/playOnce.ts'
import { namingCue } from './cue.ts'
import { limitToName, sendName, typedName } from './naming.ts'

const NAME_PARTS = [1, 2]
const ROLL_UP = '5'

/** A new player writes his name on the scroll. Only a name that the server accepts closes it. */
export class Rename extends UIBase {
  protected override layer = Layer.CANVAS
  private readonly _rename = this.need('rename')
  private readonly _bg = this.need('bg', Skeleton)
  private readonly _eb = this.need('rename/editbox', EditBox)

  override init(): void {
    this.node.z = ZOrder.NAMING
    limitToName(this._eb)
    this.tapRequest('rename/btn', this.btnHandler)
    this.tap('rename/random', this.randomHandler)
    // Serves a window that was loaded before the cue; `show` covers one loaded after it.
    this.hear('PREFACERENAME', () => {
      this.node.active = true
    })
    this.randomHandler()
  }

  override show(): void {
    super.show()
    this.node.active = !SceneModel.preface || namingCue.isGiven
  }

  randomHandler(): void {
    // One random part of each type, joined in order; a type without parts adds nothing.
    this._eb.text = NAME_PARTS.map(type => {
      const parts = DBMgr.names[type] ?? []
      return pickOne(parts)?.name1 ?? ''
    }).join('')
  }

  btnHandler(): void {
    const name = typedName(this._eb)
    // An empty name has already brought up a toast, so nothing is sent.
    if (name) sendName(name, this.whileOpen(this.finish))
  }

  private finish(): void {
    if (!SceneModel.preface) {
      this.hide()
      return
    }
    this._rename.active = false
    playOnce(this._bg, ROLL_UP, () => {
      // Cleared only when the scroll has rolled up, just before the window closes.
      SceneModel.preface = undefined
      this.hide()
    })
  }
}
