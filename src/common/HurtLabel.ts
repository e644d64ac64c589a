import { Node, Sprite, stopTweens, tween } from '#engine'
import { CampEnums } from '#enums/CampEnums.ts'
import { DamageEnums } from '#enums/DamageEnums.ts'
import { ObjectPool } from '#koru/manager/ObjectPool.ts'
import { fightTimers, type TimerId } from '#koru/ticker/TimeMgr.ts'
import { Tool } from '#koru/utils/Tool.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { HurtStyle } from '#model/scene/hurtset.ts'
import { SpriteNumber } from './SpriteNumber.ts'

/** What a label needs of the fighter over whom it stands. */
export interface HurtTarget {
  readonly camp: number
  readonly valid: boolean
  /** Its critical labels that are still on show. */
  hurts?: HurtLabel[]
}

const { CRIT, DODGE, CURE, CRITCURE, PARRY, REBOUND, SUCKBLOOD } = DamageEnums
const ATLAS = 'ui/game'
const LIFE_MS = 1000
/** Kinds from here on tell of an immunity, without a number. */
const FIRST_IMMUNITY = 1000
/** Critical labels push those before them up, and off at the ceiling. */
const STACK = { y: 205, scatter: 30, step: 35, ceiling: 360 }
const FADE_SECONDS = 0.2

/** Sizes of the number over the player's fighters and over enemies, and of the word before it where that differs. */
const USUAL_SCALE = 0.8
const scales: Readonly<Record<number, readonly [own: number, enemy: number, head?: number]>> = {
  [CRIT]: [1.3, 1.3],
  [CURE]: [0.8, 0.49],
  [CRITCURE]: [0.8, 0.7],
  [PARRY]: [0.6, 0.6, 1],
  [REBOUND]: [0.6, 0.6, 1],
  [SUCKBLOOD]: [0.53, 0.53, 1],
}

/** By a style's animation: labels that float up, with where they rest and end, and those that pop up and stay. */
const flights = {
  1: { headRest: 150, end: 150, seconds: 0.5, fadeAt: 0.4 },
  3: { headRest: 100, end: 120, seconds: 0.76, fadeAt: 0.6 },
} as const
const pops = { 2: { seconds: 0.05, fadeAt: 0.4 }, 4: { seconds: 0.1, fadeAt: 0.6 } } as const

/** Above a million in ten-thousands: "d" is the point and "w" the unit. */
export function hurtText(value: number): string {
  const amount = Math.floor(Math.abs(value))
  if (amount <= 1_000_000) return String(amount)
  const tenth = Math.floor((amount % 10_000) / 1000)
  return `${Math.floor(amount / 10_000)}${tenth ? `d${tenth}` : ''}w`
}

/** The number or word that flies up from a fighter who is hit or healed. It gives itself back to its pool. */
export class HurtLabel extends Node {
  readonly #head = this.add(new Node('head')).use(Sprite)
  readonly #number = this.add(new SpriteNumber())
  /** Lies over a critical number for a moment. */
  readonly #flash = this.add(new SpriteNumber())
  #target: HurtTarget | undefined
  #style: HurtStyle | undefined
  #completed: (() => void) | undefined
  #timer: TimerId | undefined

  constructor() {
    super('Hurt')
    this.#flash.sheet2(ATLAS, 'icon_zhandou_bai', '0123456789c', 26, 26)
  }

  static create(kind: number, damageType: number, value: number, target: HurtTarget): HurtLabel {
    const pooled = ObjectPool.shift<HurtLabel>('HurtLabel')
    const label = pooled?.valid ? pooled : new HurtLabel()
    label.#dress(kind, damageType, value, target)
    return label
  }

  /** Labels that wait for the next fight let go of the pictures that they showed last. */
  static erasePooled(): void {
    for (const label of ObjectPool.list.HurtLabel ?? []) {
      if (!(label instanceof HurtLabel) || !label.valid) continue
      label.#head.frame = undefined
      label.#number.erase()
      label.#flash.erase()
    }
  }

  #dress(kind: number, damageType: number, value: number, target: HurtTarget): void {
    const style = SceneModel.hurtset[`${kind}-${damageType}`] ?? SceneModel.hurtset[kind]
    const [own = USUAL_SCALE, enemy = USUAL_SCALE, headScale] = scales[kind] ?? []
    const scale = target.camp === CampEnums.SELFCAMP ? own : enemy
    const head = this.#head.node
    const number = this.#number
    this.#target = target
    this.#style = style
    head.active = Boolean(style?.head)
    number.active = style !== undefined && kind !== DODGE && kind < FIRST_IMMUNITY
    this.#flash.active = false
    if (!style) return

    if (head.active) this.#head.src = `${ATLAS}#${style.head}`
    if (number.active) {
      number.sheet2(ATLAS, style.font, style.sheet, style.wid, style.wid)
      number.value = `${style.symbol ?? ''}${hurtText(value)}`
    }
    if (kind === CRIT || kind === CRITCURE) this.#flash.value = number.value
    number.scale = scale
    this.#flash.scale = scale
    head.scale = headScale ?? scale
    head.x = number.active ? -(number.width * scale + head.width) / 2 : 0
  }

  set completedCallBack(done: (() => void) | undefined) {
    this.#completed = done
  }

  start(): void {
    this.x += Tool.getRandomNumber(-15, 15)
    this.#timer = fightTimers.setTimeout(() => this.destroy(), LIFE_MS)
    const animation = this.#style?.animation
    if (animation === 1 || animation === 3) this.#float(flights[animation])
    else if (animation) this.#pop(pops[animation])
  }

  #float({ headRest, end, seconds, fadeAt }: (typeof flights)[keyof typeof flights]): void {
    const dip = 80 - Tool.getRandomNumber(35, 65)
    const fly = (node: Node, rest: number) => {
      if (!node.active) return
      const { scale } = node
      node.opacity = 0
      node.y = 110
      tween(node)
        .to(0.1, { y: dip, scale: scale * 1.5, opacity: 200 })
        .to(0.1, { y: rest, scale, opacity: 255 })
        .to(seconds, { y: end }, 'sineOut')
        .start()
      fade(node, fadeAt)
    }
    fly(this.#number, 100)
    fly(this.#head.node, headRest)
  }

  #pop({ seconds, fadeAt }: (typeof pops)[keyof typeof pops]): void {
    this.#stack()
    const y = STACK.y + Math.random() * STACK.scatter
    const pulse = (node: Node, restingOpacity: number) => {
      const { scale } = node
      node.y = y
      node.opacity = restingOpacity
      if (!node.active) return
      tween(node)
        .to(seconds, { scale: scale * 1.7, opacity: 255 })
        .to(0.13, { scale, opacity: restingOpacity })
        .start()
    }
    this.#flash.active = true
    pulse(this.#number, 255)
    pulse(this.#head.node, 255)
    pulse(this.#flash, 0)
    if (this.#head.node.active) fade(this.#head.node, fadeAt)
  }

  #stack(): void {
    const target = this.#target
    if (!target) return
    const standing = (target.hurts ?? []).filter(label => label.valid && label.parent)
    target.hurts = [...standing, this]
    for (const label of standing) {
      label.y += STACK.step
      if (label.y > STACK.ceiling) label.destroy()
    }
  }

  /** Back to the pool; the node itself is never torn down. */
  override destroy(): void {
    if (!this.valid || !this.parent) return
    // one that was pushed off early may be on show again by then
    clearTimeout(this.#timer)
    const target = this.#target
    if (target?.valid) target.hurts = target.hurts?.filter(label => label !== this)
    this.#target = undefined
    this.detach()
    for (const part of this.children) stopTweens(part)
    ObjectPool.push(this, 'HurtLabel')
    const done = this.#completed
    this.#completed = undefined
    done?.()
  }
}

function fade(node: Node, after: number): void {
  tween(node).delay(after).to(FADE_SECONDS, { opacity: 0 }).start()
}
