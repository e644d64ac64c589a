import { Component, Node, RichText, Sprite, stage } from '#engine'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { Layer } from '#koru/ui/window.ts'
import { GuideMgr } from '#managers/GuideMgr.ts'
import type { GuideStep } from '#managers/guide/steps.ts'
import { num } from '#utils/num.ts'
import { Aim } from './guide/Aim.ts'
import { speech } from './guide/speech.ts'

/** Covers every screen, wherever the target is. */
const SIZE = 5000

/** Frames a part of the screen and says something about it, until the next tap. */
export class RectGuide extends Node {
  readonly #step: GuideStep
  #timer: ReturnType<typeof setTimeout> | undefined

  constructor(step: GuideStep) {
    super('RectGuide')
    this.#step = step
    const { funparams, coordinates = [], lb } = step.data
    const [width, height, x, y, , time] = funparams
    const aim = new Aim(step.node, stage.root.need(Layer.MAIN))
    this.resize(SIZE, SIZE)
    this.place(aim.spot.x, aim.spot.y)
    this.use(Component).schedule(() => this.#follow(aim))
    const frame = this.add(new Node('frame'))
    frame.place(num(x), num(y))
    frame.resize(num(width), num(height))
    frame.use(Sprite, { natural: false, mode: 'sliced', src: 'ui/guide#dk_xsyd_tishi' })
    const box = this.add(
      speech({
        text: lb,
        color: '#3a3741',
        bubble: { x: -18, y: -35, width: 492, height: 124 },
        speaker: { x: -190, y: 0 },
        words: { x: 27, y: -35, width: 330, lineHeight: 26 },
      }),
    )
    box.place(coordinates[0] ?? 0, coordinates[1] ?? 0)
    const text = box.need('richtext', RichText)
    ResMgr.loadFont('ttf/FZSSKSJT', undefined, font => {
      if (text.valid) text.font = font
    })
    // the tap that brought it must not take it away
    setTimeout(() => this.on('touchend', this.#done, this), 1)
    if (num(time)) this.#timer = setTimeout(() => this.#done(), num(time))
  }

  /** The target may still be on its way. */
  #follow(aim: Aim): void {
    aim.look()
    this.place(aim.spot.x, aim.spot.y)
  }

  #done(): void {
    clearTimeout(this.#timer)
    if (!this.valid) return
    this.destroy()
    GuideMgr.pass(this.#step)
  }
}
