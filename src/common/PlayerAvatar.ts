import { fontFiles } from '#art/style.ts'
import type { TouchInfo } from '#engine'
import { Component, Label, Node, Skeleton, Sprite } from '#engine'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Num } from '#types'
import { int, num, sameId } from '#utils/num.ts'
import { showImage } from '#utils/showImage.ts'

type Maybe = Num | null | undefined

/** Digits of a frame's serial number. */
const DIGITS = 5

/** A frame's serial number as it is shown; empty where the frame has none. */
export function serialText(serial: string | null | undefined): string {
  return serial && int(serial) > 0 ? serial.padStart(DIGITS, '0') : ''
}

/** A player's portrait, with the level, frame and title that he wears; a tap tells about another player. See `Avatar` in the kit. */
export class PlayerAvatar extends Component {
  /** A tap tells about his three teams. */
  isMultiPvp = false

  readonly #picture = this.need('head/icon', Sprite)
  readonly #frame = this.need('headFrame', Skeleton)
  readonly #title = this.need('headTitle', Skeleton)
  readonly #level = this.need('lvNode')
  #player: Num = 0

  /** Shows a player by what his record says; `serial` is the number of a frame that not everybody has. */
  updateView(
    player: Num,
    head: Maybe,
    level: Maybe,
    frame: Maybe,
    title?: Maybe,
    clickable = true,
    serial?: string | null,
  ): void {
    this.#player = player
    showImage(this.#picture, `icon/${UserModel.instance.userHead(head ?? 0)}`)
    this.#level.active = num(level ?? 0) > 0
    this.#level.need('lv', Label).text = level ?? ''
    play(this.#frame, 'headFrames', num(frame ?? 0) ? DBMgr.row('HeadsFrameDB', frame ?? 0)?.icon : undefined)
    play(this.#title, 'headTitles', num(title ?? 0) ? DBMgr.row('HeadsTitleDB', title ?? 0)?.icon : undefined)
    this.#number(serialText(serial))
    if (clickable) this.node.on('touchend', this.#tap, this)
    else this.node.off('touchend', this.#tap, this)
  }

  #number(serial: string): void {
    const { node } = this.#frame
    const known = node.find('lab', Label)
    if (!known && !serial) return
    const label = known ?? numberPlate(node)
    label.node.active = serial !== ''
    label.text = serial
  }

  #tap(touch: TouchInfo): void {
    if (sameId(this.#player, UserModel.instance.uId)) return
    // the row in which it lies may be a button of its own
    touch.stop()
    if (this.isMultiPvp) TipMgr.multiInfo(this.#player)
    else TipMgr.friendTip(this.#player)
  }

  /** Size of the portrait and its frame; level and title keep theirs. */
  set scaleValue(scale: number) {
    for (const part of ['bg', 'head', 'headFrame']) this.need(part).scale = scale
  }
}

function play(skeleton: Skeleton, folder: string, icon: string | undefined): void {
  skeleton.node.active = icon !== undefined
  const path = `${folder}/${icon}`
  if (!icon || skeleton.src === path) return
  skeleton.data = undefined
  ResMgr.loadSpine(path, skeleton, () => skeleton.setAnimation(0, 'animation', true))
}

function numberPlate(frame: Node): Label {
  const node = frame.add(new Node('lab'))
  node.place(-7.369, -44)
  node.anchorX = 0
  node.scale = 1.17647
  return node.use(Label, { font: fontFiles.serif, size: 13, lineHeight: 13, outline: '#416d2a', outlineWidth: 1 })
}
