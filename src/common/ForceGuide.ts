import {
  Component,
  inRect,
  intersects,
  Label,
  marks,
  type Node,
  RichText,
  stage,
  stopTweens,
  type TouchInfo,
  type TouchType,
  tween,
} from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { TimeMgr, type TimerId } from '#koru/ticker/TimeMgr.ts'
import { GuideMgr } from '#managers/GuideMgr.ts'
import type { FightStep, GuideStep, GuideTarget } from '#managers/guide/steps.ts'
import { UserModel } from '#model/UserModel.ts'
import { Global } from '#src/Global.ts'
import { Aim, nodeOf } from './guide/Aim.ts'
import { pointAt } from './guide/finger.ts'
import { forward } from './guide/forward.ts'
import { reveal } from './guide/reveal.ts'
import { copyOf, Twin } from './guide/Twin.ts'

/** Kinds of steps that are unlike the others, by `fun` of their row. */
const Kind = {
  /** The cover can't be seen. */
  CLEAR: 1,
  /** A tap anywhere will do. */
  ANYWHERE: 4,
  DRAG: 6,
  /** The copy deals with its touches itself. */
  ALONE: 7,
} as const

/** Milliseconds. */
const WARNING_TIME = 2000
const POINTER_TIME = 2000
const REDRAW_DELAY = 50

/** Seconds that a target may take to come into sight, and the least width and height to be seen and tapped. */
const SEARCH_TIME = 3
const LEAST = 10

/** Taps beside the target after which the player may leave, and the level that it takes on phones. */
const MAX_MISSED_TAPS = 8
const SKIP_LEVEL = 5

/** The words stand below the finger, or above it where the screen ends; long ones keep at least the gap to it. */
const WORDS_BELOW = 120
const WORDS_ABOVE = 215
const LOWEST = 218
const GAP = 60

/** Windows whose rewards suffer from being copied: they draw them anew. */
const redraws: Readonly<Record<string, 'CHAOSUPDATEREWARD' | 'ACTIVITYBOSSREWARD' | undefined>> = {
  'ChaosLabyrinthDifficulty/progress': 'CHAOSUPDATEREWARD',
  'ActivityWorldBoss/UI_bottom/content': 'ACTIVITYBOSSREWARD',
}

/**
 * Locks the screen for a step of the tutorial: only a live copy of the step's target gets the finger, and what is done
 * to it happens to the target. One lives as long as the main screen.
 */
export class ForceGuide {
  readonly #layer: Node
  readonly #finger: Node
  readonly #talk: Node
  readonly #cover: Node
  readonly #warning: Node
  /** The pattern of the button that skips. */
  readonly #button: Node
  #step: GuideStep | undefined
  /** The step's target, then the others. */
  #aims: readonly Aim[] = []
  /** What hangs at the finger in a drag. */
  #dragged: Node | undefined
  #skip: Node | undefined
  #misses = 0
  /** Seconds without anything to tap. */
  #lost = 0
  /** This step, not the story, holds the fight. */
  #holds = false
  #warned: TimerId | undefined
  #life: TimerId | undefined

  constructor(layer: Node, button: Node) {
    this.#layer = layer
    this.#button = button
    this.#finger = layer.need('quan')
    this.#talk = layer.need('talk')
    this.#cover = layer.need('blackBg')
    this.#warning = layer.need('warring')
    this.#warning.active = false
    MsgMgr.on('FORCE_GUIDE', this.guideHandler, this)
    MsgMgr.on('FIGHT_GUIDE', this.fightHandler, this)
    MsgMgr.on('ADDGUIDETARGET', this.addTarget, this)
    MsgMgr.on('FORCE_GUIDE_CLOSE', this.close, this)
    layer.use(Component).schedule(dt => this.#watch(dt))
  }

  /** Shows a step of the tutorial. */
  guideHandler(step?: GuideStep): void {
    if (!step) {
      this.close()
      return
    }
    const { fun, lb } = step.data
    this.#misses = 0
    this.#begin(step)
    this.#lock(fun === Kind.CLEAR ? 0 : 255)
    this.#finger.active = fun !== Kind.ANYWHERE
    this.#highlightTarget(step.node)
    if (fun === Kind.DRAG && step.node2)
      this.#aims = [...this.#aims, new Twin(step.node2, this.#layer, step.data.funparams[0])]
    this.#say(lb)
    this.#hold(step.pause)
  }

  /** Shows a step at the skill cards: a finger that leaves by itself, or a card that has to be tapped. */
  fightHandler(step?: FightStep): void {
    if (!step) {
      this.close()
      return
    }
    const { fun, lb, time = 0 } = step
    this.#begin(step)
    this.#finger.active = true
    if (fun === 1) {
      this.#cover.active = false
      this.#aims = [new Aim(step.node, this.#layer)]
      this.#life = TimeMgr.setTimeout(() => this.close(), time > 0 ? time : POINTER_TIME)
    } else {
      this.#lock(255)
      this.#highlightTarget(step.node)
    }
    this.#say(lb)
    this.#hold(step.pause)
  }

  /** One more target for the step on show. */
  addTarget({ node }: { node: GuideTarget }): void {
    if (this.#layer.active && this.#step) this.#highlightTarget(node)
  }

  close(): void {
    if (!this.#layer.active) return
    this.#skip?.destroy()
    this.#skip = undefined
    this.#cover.off('touchend', this.#miss, this)
    this.#layer.active = false
    this.#hold(false)
    this.#clear()
    this.#step = undefined
  }

  #begin(step: GuideStep): void {
    this.#step = step
    this.#lost = 0
    this.#clear()
    this.#warning.active = false
    this.#layer.active = true
  }

  /** Ends what the step before has put up. */
  #clear(): void {
    // an old finger must not take the next step along when its time is over
    clearTimeout(this.#life)
    stopTweens(this.#finger)
    this.#dragged?.destroy()
    this.#dragged = undefined
    for (const aim of this.#aims) aim.end()
    this.#aims = []
    const { funparams = [] } = this.#step?.data ?? {}
    const event = funparams.length === 1 ? redraws[funparams[0] ?? ''] : undefined
    if (event) TimeMgr.setTimeout(() => MsgMgr.emit(event), REDRAW_DELAY)
  }

  #lock(opacity: number): void {
    // fingers that are down already would still reach what is covered now
    stage.touches.cancelAll()
    this.#cover.active = true
    this.#cover.opacity = opacity
    this.#cover.on('touchend', this.#miss, this)
  }

  /** A step that needs no pause must not inherit one. */
  #hold(pause = false): void {
    if (pause) {
      GuideMgr.pause = true
      MsgMgr.emit('GAMEPAUSE')
    } else if (this.#holds) {
      MsgMgr.emit('GAMERESUME')
      GuideMgr.pause = false
    }
    this.#holds = pause
  }

  #highlightTarget(target: GuideTarget): void {
    const { fun, funparams } = this.#step!.data
    reveal(nodeOf(target))
    const twin = new Twin(target, this.#layer, funparams[0])
    this.#aims = [...this.#aims, twin]
    // before whatever is in the copy hears of it
    const hear = (type: TouchType, run: (touch: TouchInfo) => void) => twin.node.on(type, run, this, { capture: true })
    if (fun === Kind.DRAG) {
      hear('touchmove', touch => this.#drag(touch, twin))
      hear('touchend', () => this.#drop())
      hear('touchcancel', () => this.#drop())
    } else if (fun !== Kind.ALONE) hear('touchend', touch => this.#tap(touch, twin.target))
  }

  // --- what the player does

  #tap(touch: TouchInfo, target: GuideTarget): void {
    const step = this.#step
    if (!step) return
    this.close()
    // the next step is known before the target hears of the tap
    GuideMgr.pass(step)
    forward(touch, target, step)
  }

  #miss(touch: TouchInfo): void {
    const { data, node, fightguide, preface } = this.#step!
    if (data.fun === Kind.ANYWHERE) {
      this.#tap(touch, node)
      return
    }
    clearTimeout(this.#warned)
    this.#warning.active = true
    // the end of a fight must not leave the mark there
    this.#warned = setTimeout(() => {
      this.#warning.active = false
    }, WARNING_TIME)
    const inBrowser = !Global.isNative && !Global.isWeChat
    // the story goes on only behind its opening battle
    const mayLeave = !fightguide && !preface && (inBrowser || UserModel.instance.userLv >= SKIP_LEVEL)
    if (++this.#misses >= MAX_MISSED_TAPS && mayLeave && !this.#skip) this.#offerSkip()
  }

  #offerSkip(): void {
    const button = copyOf(this.#button)
    // over the cover, but never in the way of a target
    button.z = this.#cover.z
    button.place(stage.width / 2 - 100, stage.height / 2 - 100)
    button.need('label', Label).text = '跳过'
    button.on('touchend', () => {
      const step = this.#step!
      this.close()
      GuideMgr.passPhaseGuide(step)
    })
    this.#skip = this.#layer.add(button)
  }

  #drag(touch: TouchInfo, twin: Twin): void {
    this.#dragged ??= this.#layer.add(copyOf(twin.node))
    this.#dragged.place(this.#dragged.x + touch.dx, this.#dragged.y + touch.dy)
  }

  #drop(): void {
    const dragged = this.#dragged
    const slot = this.#aims[1]
    this.#dragged = undefined
    if (dragged && slot instanceof Twin && inRect(slot.node.bounds, dragged.x, dragged.y)) this.#seat()
    dragged?.destroy()
  }

  /** The hero list has the last word: it says when the hero sits. */
  #seat(): void {
    const step = this.#step!
    const place = Number(step.node2?.name.at(-1))
    MsgMgr.emit('SETMAINHEROS', heroOf(step.node), UserModel.instance.mainHeroList[place - 1], () => {
      if (step !== this.#step) return
      this.close()
      GuideMgr.pass(step)
    })
  }

  // --- how it looks

  #say(words: string): void {
    this.#talk.active = words !== ''
    this.#talk.need('richtext', RichText).text = words
    this.#arrange()
  }

  /** Finger, warning and words go where the target is. */
  #arrange(): void {
    const [first, goal] = this.#aims
    if (!first || !this.#step) return
    const { coordinates = [], fun } = this.#step.data
    const { x, y } = first.spot
    const { width, height } = this.#talk
    this.#warning.place(x, y)
    pointAt(this.#finger, first.spot)
    const isHigh = y >= LOWEST + height / 2 - stage.height / 2
    const clear = GAP + height / 2
    const beside = isHigh ? y - Math.max(WORDS_BELOW, clear) : y + Math.max(WORDS_ABOVE, clear)
    const side = stage.width / 2 - width / 2 - Global.longdis
    const [wordsX, wordsY] = coordinates
    if (wordsX !== undefined && wordsY !== undefined) this.#talk.place(wordsX, wordsY)
    else {
      const next = (first.node.height + height) / 2
      const around = y + next + height / 2 > stage.height / 2 ? y - next : y + next
      this.#talk.place(Math.max(-side, Math.min(side, x)), this.#finger.active ? beside : around)
    }
    if (fun !== Kind.DRAG || !goal) return
    stopTweens(this.#finger)
    tween(this.#finger)
      .repeat(again => again.to(0.01, { x, y }).to(1, { ...goal.spot }))
      .start()
  }

  /** Goes along with the target, and lets go of the player when there is nothing left that he could do. */
  #watch(dt: number): void {
    // the first fight of all uses the layer too
    if (!this.#step) return
    const seen = this.#aims.map(aim => aim.look())
    if (seen.includes('moved')) this.#arrange()
    this.#lost = this.#aims.some(aim => inSight(aim.node)) ? 0 : this.#lost + dt
    if (!seen.includes('gone') && this.#lost < SEARCH_TIME) return
    this.close()
    GuideMgr.drop()
  }
}

function inSight({ worldBounds }: Node): boolean {
  const screen = { x: 0, y: 0, width: stage.width, height: stage.height }
  return worldBounds.width > LEAST && worldBounds.height > LEAST && intersects(worldBounds, screen)
}

function heroOf(target: GuideTarget): number {
  const { base } = marks(target)
  return base && 'id' in base ? Number(base.id) : 0
}
