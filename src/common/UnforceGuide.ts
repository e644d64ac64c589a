import { Component, Node, RichText, stage } from '#engine'
import { MsgMgr } from '../koru/manager/MsgMgr.ts'
import { GuideMgr } from '../managers/GuideMgr.ts'
import type { GuideStep } from '../managers/guide/steps.ts'
import { nodeOf } from './guide/Aim.ts'
import { SktBase } from './SktBase.ts'

/** Kinds of steps: with words; over the whole screen until the next tap. */
const SPOKEN = 5
const PASSING = 22

/** Above and below the words together, and between them and the target. */
const MARGIN = 30
const GAP = 8

/** A ring around something that the player may tap, or not. */
export class UnforceGuide extends Node {
  readonly #step: GuideStep
  readonly #target: Node

  constructor(step: GuideStep, bubble: Node) {
    super('UnforceGuide')
    this.#step = step
    this.#target = nodeOf(step.node)
    const { fun, lb } = step.data
    this.add(SktBase.create('effect/XinShouYinDao1', true, '', false))
    if (fun === SPOKEN) this.#speak(bubble, lb)
    else bubble.destroy()
    if (fun === PASSING) {
      // wherever the target is, the screen is covered
      this.resize(2 * stage.width, 2 * stage.height)
      this.on('touchend', this.destroy, this)
    }
    // before the target itself, which may end with its window
    this.#target.on('touchend', this.#done, this, { capture: true })
    MsgMgr.on('HIDE', this.#leave, this)
    this.use(Component).schedule(() => this.#follow())
    const screen = stage.root.need('Canvas/MainUI')
    // a step that comes up again takes the place of its old ring
    for (const old of screen.children) if (old instanceof UnforceGuide && old.#step.data === step.data) old.destroy()
    screen.add(this)
    this.#follow()
  }

  /** The words stand above the target. */
  #speak(bubble: Node, words: string): void {
    const text = bubble.need('richtext', RichText)
    text.text = words
    bubble.active = true
    bubble.height = text.node.height + MARGIN
    bubble.place(0, (bubble.height + this.#target.height) / 2 + GAP)
    this.add(bubble)
  }

  #follow(): void {
    const target = this.#target
    if (!target.valid) {
      this.destroy()
      return
    }
    const { x, y } = this.parent?.toLocal(target.toWorld()) ?? this
    this.place(x, y)
    this.opacity = target.activeInTree ? 255 : 0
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
