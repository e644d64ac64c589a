import { Component, Node, type Point, RichText, stage } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Layer } from '#koru/ui/window.ts'
import { GuideMgr } from '#managers/GuideMgr.ts'
import type { GuideStep } from '#managers/guide/steps.ts'
import { nodeOf } from './guide/Aim.ts'
import { freePlace } from './guide/freePlace.ts'
import { SktBase } from './SktBase.ts'

/** Kinds of steps: with words; over the whole screen until the next tap. */
const STEP_WITH_WORDS = 5
const STEP_UNTIL_NEXT_TAP = 22

/** A hint that the player passes over is seen for so long, and then fades. */
const SECONDS = { shown: 10, fading: 1 }
/** Between the words and the sides of their bubble. */
const BUBBLE_PADDING = 20

/**
 * A ring around something that the player may tap, or not. Only the newest one is seen, for a while. The others still wait
 * for the tap on their target, since it brings the next step.
 */
export class UnforceGuide extends Node {
  readonly #step: GuideStep
  readonly #target: Node
  #bubble: Node | undefined
  /** From the target's middle to the bubble's; chosen when the hint is first seen. */
  #bubblePlace: Point | undefined
  #secondsSeen = 0
  #isOutdated = false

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
    this.use(Component).schedule(seconds => this.#follow(seconds))
    const screen = stage.root.need(Layer.MAIN)
    for (const old of screen.children) if (old instanceof UnforceGuide) old.#makeRoom(this)
    this.opacity = 0
    screen.add(this)
    this.#follow(0)
  }

  /** A step that comes up again takes the place of its old ring. */
  #makeRoom(newer: UnforceGuide): void {
    if (newer.#step.data === this.#step.data) this.destroy()
    else this.#isOutdated = true
    this.opacity = 0
  }

  /** The bubble is as wide as its words. */
  #speak(bubble: Node, words: string): void {
    const text = bubble.need('richtext', RichText)
    text.text = words
    const left = Math.min(...text.spans.map(({ x }) => x))
    const width = Math.ceil(Math.max(...text.spans.map(span => span.x + span.width)) - left) + 1
    text.node.width = width
    bubble.width = width + 2 * BUBBLE_PADDING
    bubble.active = true
    this.#bubble = this.add(bubble)
  }

  #placeBubble(bubble: Node): void {
    this.#bubblePlace ??= freePlace(this.#target, this.#screenOfTarget(), bubble)
    bubble.place(this.#bubblePlace.x, this.#bubblePlace.y)
  }

  /** The window that holds the target, or the main screen. */
  #screenOfTarget(): Node {
    let node: Node | undefined = this.#target
    while (node && !node.get(UIBase)) node = node.parent
    return node ?? stage.root.need(Layer.MAIN)
  }

  #follow(seconds: number): void {
    const target = this.#target
    if (!target.valid) {
      this.destroy()
      return
    }
    const { x, y } = this.parent?.toLocal(target.toWorld()) ?? this
    this.place(x, y)
    const isSeen = !this.#isOutdated && target.activeInTree && !this.#isCovered()
    if (isSeen && this.#bubble) this.#placeBubble(this.#bubble)
    if (isSeen && this.#step.data.fun !== STEP_UNTIL_NEXT_TAP) this.#secondsSeen += seconds
    const fadedFor = Math.max(0, this.#secondsSeen - SECONDS.shown)
    this.opacity = isSeen ? 255 * Math.max(0, 1 - fadedFor / SECONDS.fading) : 0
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
