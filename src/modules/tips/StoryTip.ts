/*
 * On STORYTIP the picture plays its entrance once with the caption hidden, then a timer starts the
 * looping animation and fades the caption in. The start time noted by the same handler decides
 * whether a tap may close the window yet.
 */
import { Skeleton, tween } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Entrance, Layer } from '#koru/ui/window.ts'
import { Global } from '#src/Global.ts'
import { Dialog } from './Dialog.ts'

declare module '#types' {
  interface Events {
    STORYTIP: []
  }
}

/** Milliseconds until the entrance is over. */
const ENTRANCE = 3000

/** Celebrates a new entry of the atlas. It can't be sent away before it has been seen. */
export class StoryTip extends Dialog {
  protected override layer = Layer.CANVAS
  private readonly picture = this.need('tujian_1', Skeleton)
  private readonly caption = this.need('wenzidi')
  private began = 0
  private timer: ReturnType<typeof setTimeout> | undefined

  override init(): void {
    this.popup = Entrance.ZOOM
    this.hear('STORYTIP', this.play)
    this.tap('bg', this.hide)
  }

  private play(): void {
    Global.platform?.stopBGM()
    MsgMgr.emit('PLOTSOUND', 'huodetujian')
    this.began = Date.now()
    this.caption.active = false
    this.picture.setAnimation(0, 'chuxian')
    // Without this, a second STORYTIP during the entrance would leave the older timer running, and
    // it would cut the new entrance short.
    clearTimeout(this.timer)
    this.timer = setTimeout(() => this.rest(), ENTRANCE)
    this.show()
  }

  private rest(): void {
    // Hiding doesn't cancel the timer, so it can fire when the window is gone.
    if (!this.valid) return
    this.picture.setAnimation(0, 'xunhuan', true)
    this.caption.active = true
    this.caption.opacity = 0
    tween(this.caption).to(0.2, { opacity: 255 }).start()
  }

  override hide(): void {
    if (Date.now() - this.began >= ENTRANCE) super.hide()
  }
}
