import { heroes } from '#assets/role/heroes.ts'
import { people } from '#assets/role/people.ts'
import type { Look } from '#engine'
import { importWithRetry } from '#platform/reimport.ts'
import type { Canvas, Painter } from './brush.ts'
import { item } from './emblems.ts'
import * as small from './figure.ts'
import type { Mood } from './moods.ts'
import { scene } from './scene.ts'

// Large figures and the grounds of fights are drawn for their size. Those drawings are a file of their own, which only
// fights wait for: until it is here, the drawings of the small figures and plain hills stand in.

type Drawings = typeof import('./large/index.ts')

let drawings: Drawings | undefined
let loading: Promise<void> | undefined
/** There is a screen that wants them, even where the last try has failed. */
let isWanted = false
let missed = false

export const largeFigures = {
  /** Paints everything anew once the drawings are here; set by the screen. */
  repaint(): void {},

  load(): Promise<void> {
    isWanted = true
    loading ??= importWithRetry(() => import('./large/index.ts')).then(
      file => {
        drawings = file
        if (missed) largeFigures.repaint()
      },
      () => {
        // The next large figure asks for them again.
        loading = undefined
      },
    )
    return loading
  },

  /** Calls back when they are here or can't be had: at once where nothing has to be waited for. */
  whenLoaded(done: () => void): void {
    if (drawings || !isWanted) done()
    else void largeFigures.load().then(done)
  },

  /** Waits for drawings that were missed. */
  async settled(): Promise<void> {
    if (missed) await loading
  },
}

function take(): Drawings | undefined {
  if (!drawings) {
    missed = true
    void largeFigures.load()
  }
  return drawings
}

/** A limb of a figure under "roleBig/": `text` names doll, limb, shapes and who it is. */
export const largeLimb: Painter = (...box) => (take()?.limb ?? small.limb)(...box)

/** Hills in the mist, as plain as fit every place. */
const mist: Mood = {
  sky: ['#5c6c74', '#8d9b9a', '#c0c4b8'],
  far: '#98a4a1',
  near: '#6a7a77',
  ground: '#5c6963',
  light: '#f4ecd2',
  steep: 0.3,
  has: [],
}

/** One layer of a fight's ground. Until the drawings are here, the sky shows hills in the mist, and the rest is empty. */
export const ground: Painter = (ctx, width, height, look) => {
  const drawn = take()
  if (drawn) drawn.ground(ctx, width, height, look)
  else if (look.text?.endsWith(' sky')) scene(ctx, width, height, { ...look, mood: mist })
}

/** Somebody from head to foot, for a picture of his own. */
export const fullLength: Painter = (...box) => (take()?.fullLength ?? small.likeness)(...box)

/** Heroes and players have simple heads, like the fighters; monsters and creatures look out of theirs in full. */
const isSimpleHead = (name: string) => name in heroes || name in people

export const bust: Painter = (ctx, width, height, look) => {
  const draw = isSimpleHead(look.text ?? '') ? small.bust : (take()?.bust ?? small.bust)
  draw(ctx, width, height, look)
}

const FINE_KINDS = new Set(['heroCard', 'fullLength', 'likeness', 'treasure'])

/** Whether somebody's picture is drawn as finely as a large figure. That takes ten times as long as a panel or an icon. */
export const isFine = ({ kind, text = '' }: Look): boolean =>
  FINE_KINDS.has(kind) || (kind === 'bust' && !isSimpleHead(text))

/** A creature on its card, or its head. */
export const likeness: Painter = (...box) => (take()?.likeness ?? small.likeness)(...box)

/** One that a team fires as its ultimate: `text` names it. Its motif stands in for the drawing. */
export const treasure: Painter = (...box) => (take()?.treasure ?? item)(...box)

/** From this height on, a figure is drawn as a large one. */
const LARGE = 100

/** The whole figure of somebody who is described in assets/role, with the feet at 0, 0. */
export function drawFigure(ctx: Canvas, name: string, height: number): void {
  const draw = height >= LARGE ? take()?.drawFigure : undefined
  ;(draw ?? small.drawSmallFigure)(ctx, name, height)
}
