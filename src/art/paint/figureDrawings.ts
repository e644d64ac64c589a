import type { Look, Node } from '#engine'
import { importWithRetry } from '#platform/reimport.ts'
import { paper } from '../style.ts'
import { box, type Canvas, type Painter } from './brush.ts'
import type { Mood } from './moods.ts'
import { scene } from './scene.ts'

// The drawings of all figures and of the grounds of fights are a file of their own, which comes behind the main screen.
// Until it is here, pictures have an empty place where somebody belongs, and fights have plain hills.

type Drawings = typeof import('./large/index.ts')

const RETRY_DELAY_MS = 5000

let drawings: Drawings | undefined
let loading: Promise<void> | undefined
/** Something was painted without them. */
let missed = false

async function fetchDrawings(): Promise<void> {
  while (!drawings) {
    const tried = importWithRetry(() => import('./large/index.ts'))
    drawings = await tried.catch(() => undefined)
    // Nobody is to be seen until they are here, so a bad line doesn't end it.
    if (!drawings) await new Promise(resolve => setTimeout(resolve, RETRY_DELAY_MS))
  }
  if (missed) figureDrawings.repaint()
}

export const figureDrawings = {
  /** Paints everything anew once the drawings are here; set by the screen. */
  repaint(): void {},

  load(): Promise<void> {
    loading ??= fetchDrawings()
    return loading
  },

  /** Calls back once everybody who hangs in a node now is painted, or after so long; set by the screen. */
  whenPainted(_node: Node, done: () => void, _maxWaitMs?: number): void {
    done()
  },

  /** Waits for drawings that were missed. */
  async settled(): Promise<void> {
    if (missed) await loading
  },
}

function take(): Drawings | undefined {
  if (!drawings) {
    missed = true
    void figureDrawings.load()
  }
  return drawings
}

/** A limb of somebody: `text` names doll, limb, shape, who it is, and its turn in degrees where that isn't his. */
export const drawnLimb: Painter = (...box) => take()?.limb(...box)

/** A limb on which somebody has nothing, as far as that is known yet. */
export const isBareLimb = ({ kind, text = '' }: Look): boolean => kind === 'drawnLimb' && !!drawings?.isBare(text)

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

/** The land behind a chapter's route. Until the drawings are here, the scroll is empty. */
export const chapterMap =
  (chapter: number): Painter =>
  (ctx, width, height) => {
    const drawn = take()
    if (drawn) drawn.chapterMap(ctx, chapter)
    else box(ctx, 0, 0, width, height, 0, paper.base)
  }

/** Somebody from head to foot, for a picture of his own. */
export const fullLength: Painter = (...box) => take()?.fullLength(...box)

/** Head and shoulders. */
export const bust: Painter = (...box) => take()?.bust(...box)

const FINE_KINDS = new Set(['drawnLimb', 'fullLength', 'bust', 'likeness', 'artifact', 'treasure'])

/** Whether a picture shows somebody, what he holds or a treasure. That takes ten times as long as a panel or an icon. */
export const isFine = ({ kind }: Look): boolean => FINE_KINDS.has(kind)

/** A creature on its card, or its head. */
export const likeness: Painter = (...box) => take()?.likeness(...box)

/** One that a team fires as its ultimate: `text` names it. */
export const treasure: Painter = (...box) => take()?.treasure(...box)

/** The whole figure of somebody who is described in assets/role, with the feet at 0, 0. */
export function drawFigure(ctx: Canvas, name: string, height: number): void {
  take()?.drawFigure(ctx, name, height)
}
