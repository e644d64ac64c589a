import { Component, Node, RichText, stage } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Layer } from '#koru/ui/window.ts'
import { GuideMgr } from '#managers/GuideMgr.ts'
import type { GuideStep } from '#managers/guide/steps.ts'
import { nodeOf } from './guide/Aim.ts'
import { SktBase } from './SktBase.ts'

/** Kinds of steps: with words; over the whole screen until the next tap. */
const STEP_WITH_WORDS = 5
const STEP_UNTIL_NEXT_TAP = 22

/** Between the words and the sides of the screen. */
const SIDE = 20

/** A ring around something that the player may tap, or not. */
export class UnforceGuide extends Node {
  readonly #step: GuideStep
  readonly #target: Node
  #bubble: Node | undefined

  constructor(step: GuideStep, bubble: Node) {
    super('UnforceGuide')
    this.#step = step
    this.#target = nodeOf(step.node)
    const { fun, lb } = step.data
    this.add(SktBase.create('effect/XinShouYinDao1', true, '', false))
    if (fun === STEP_WITH_WORDS) this.#speak(bubble, lb)
    else bubble.destroy()
    if (fun === STEP_UNTIL_NEXT_TAP) {
      // wherever the target is, the screen is covered
      this.resize(2 * stage.width, 2 * stage.height)
      this.on('touchend', this.destroy, this)
    }
    // before the target itself, which may end with its window
    this.#target.on('touchend', this.#done, this, { capture: true })
    MsgMgr.on('HIDE', this.#leave, this)
    this.use(Component).schedule(() => this.#follow())
    const screen = stage.root.need(Layer.MAIN)
    for (const old of screen.children) if (old instanceof UnforceGuide) old.#makeRoom(this)
    screen.add(this)
    this.#follow()
  }

  /** A step that comes up again takes the place of its old ring. Other rings stay, but only the newest one speaks. */
  #makeRoom(newer: UnforceGuide): void {
    if (newer.#step.data === this.#step.data) this.destroy()
    else if (newer.#bubble && this.#bubble) this.#bubble.active = false
  }

  #speak(bubble: Node, words: string): void {
    bubble.need('richtext', RichText).text = words
    bubble.active = true
    this.#bubble = this.add(bubble)
  }

  /** The words stand half their height above the target's middle, or hang as far below it where the screen ends. */
  #arrange(bubble: Node): void {
    const { width, height } = bubble
    const side = stage.width / 2 - width / 2 - SIDE
    const off = height / 2
    const fits = this.y + off + height < stage.height / 2
    bubble.anchorY = fits ? 0 : 1
    bubble.place(Math.max(-side, Math.min(side, this.x)) - this.x, fits ? off : -off)
  }

  #follow(): void {
    const target = this.#target
    if (!target.valid) {
      this.destroy()
      return
    }
    const { x, y } = this.parent?.toLocal(target.toWorld()) ?? this
    this.place(x, y)
    if (this.#bubble) this.#arrange(this.#bubble)
    this.opacity = target.activeInTree && !this.#isCovered() ? 255 : 0
  }

  /** The player has turned to something else: a window, the story or the idle strip lies over the target. */
  #isCovered(): boolean {
    const target = this.#target
    const { x, y, width, height } = target.worldBounds
    const touched = stage.touches.at(x + width / 2, y + height / 2)
    for (let node = touched; node; node = node.parent) if (node === target || node === this) return false
    return true
  }

  #done(): void {
    this.destroy()
    GuideMgr.pass(this.#step)
  }

  /** A window has closed: perhaps the one that the target was in. */
  #leave(window: string): void {
    const [path = ''] = this.#step.data.funparams
    const name = window.slice(window.lastIndexOf('/') + 1)
    if (name && path.includes(name)) this.destroy()
  }

  override destroy(): void {
    MsgMgr.off('HIDE', this.#leave, this)
    this.#target.off('touchend', this.#done, this)
    super.destroy()
  }
}
