import { Label, RichText, Skeleton, Sprite, tween, Z_MAX } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { TickerMgr } from '#koru/ticker/TickerMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance, Layer } from '#koru/ui/window.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Attr, Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { int } from '#utils/num.ts'
import { playThenLoop } from '#utils/playOnce.ts'
import { TreasureSound } from './sounds.ts'

/** When the light has opened and the treasure appears in it, in seconds. */
const APPEARS_AT = 0.46
const SLIDE_FROM_X = 350
const SLIDE_SECONDS = 0.3
const SLIDE_INTERVAL = 0.1
/** The texts in the order in which they slide in, each with its final x. */
const PARTS = [
  ['t1', 31],
  ['atts', 31],
  ['t2', 31],
  ['des', 53],
  ['fgx', 0],
  ['pro', 53],
] as const
/** The next popup of a chain is a new instance of the same window, so this one has to be gone first. */
const HAND_OVER_SECONDS = 0.02

export interface Revealed {
  row: Pick<Row<'GubaoDB'>, 'name' | 'img' | 'quality'>
  /** The first two are shown. */
  attributes: readonly Attr[]
  description: string
  /** The combat power is computed anew when the popup closes. */
  isShowFight: boolean
}

/** Base of the popups that celebrate a new treasure or active treasure; their prefab is a `<Reveal>`. */
export abstract class TreasureReveal extends UIBase {
  protected override layer: string = Layer.TOP
  protected override undisturbed = true
  protected override _popup: Entrance = Entrance.ZOOM

  /** Fills the popup and plays its entrance. `next` runs after it has closed. */
  protected reveal({ row, attributes, description, isShowFight }: Revealed, next?: () => void): void {
    MsgMgr.emit('SOUND', TreasureSound.OBTAINED)
    this.node.z = Z_MAX
    this.need('img', Sprite).src = `icon/${row.img}`
    this.need('name/lab', Label).text = row.name
    this.need('name/lab').color = SceneModel.qualityColorHeidi[row.quality] ?? '#ffffff'
    this.need('des', RichText).text = description
    for (const line of [1, 2]) this.showAttribute(line, attributes[line - 1])
    this.playEntrance()
    this.tap('dk_common_menhei80', () => {
      this.hide()
      if (isShowFight) AttMgr.updateFight()
      if (next) TickerMgr.setTimeout(HAND_OVER_SECONDS, next)
    })
  }

  private showAttribute(line: number, attribute: Attr | undefined): void {
    const name = this.need(`atts/attname${line}`, Label)
    const value = this.need(`atts/att${line}`, Label)
    name.text = attribute ? `${DBMgr.getLang(attribute[0])}：` : ''
    value.text = attribute ? AttMgr.formatValue(attribute[0], int(attribute[1])) : ''
    value.node.x = name.node.x + name.node.width
  }

  private playEntrance(): void {
    playThenLoop(this.need('uiEft_jiesuanty', Skeleton), 'huodegubao')

    const picture = this.need('img')
    const name = this.need('name')
    picture.opacity = name.opacity = 0
    const appear = () => {
      picture.opacity = name.opacity = 255
      picture.scale = 1.2
    }
    tween(picture).delay(APPEARS_AT).call(appear).to(0.2, { scale: 1 }).start()

    for (const [index, [path, x]] of PARTS.entries()) {
      const part = this.need(path)
      part.opacity = 0
      part.x = SLIDE_FROM_X
      const startsAt = APPEARS_AT + (index + 1) * SLIDE_INTERVAL
      tween(part).delay(startsAt).to(SLIDE_SECONDS, { x, opacity: 255 }).start()
    }
  }
}
