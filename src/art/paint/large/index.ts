import { cast } from '../../cast.ts'
import type { Doll } from '../../doll.ts'
import { dressOf, seedOf } from '../../dress.ts'
import { dollWith } from '../../stances.ts'
import { weaponOf } from '../../wardrobe.ts'
import type { Canvas, Painter } from '../brush.ts'
import { colors, within as cutOut } from '../figure.ts'
import { creatureOf } from './creatures/index.ts'
import { dyesOf } from './dyes.ts'
import { heroes } from './heroes.ts'
import { monsters } from './monsters.ts'
import { type Dyes, drawAt, type Layer } from './pen.ts'
import { refined } from './refined.ts'
import { drawTurned } from './shafts.ts'
import { personOf } from './strangers.ts'
import { bustOf, cutOutsOf, fullLengthOf } from './views.ts'

export { ground } from './grounds/index.ts'
export { chapterMap } from './maps.ts'
export { treasure } from './treasures/index.ts'

/** Heads are drawn too large for most; they shrink towards the neck. */
const HEAD_SCALE = 0.86
const NECK = [100, 108] as const
/** Small figures, up to this scale of the drawing, have larger heads, so that their faces can be read. */
const SMALL_SCALE = 0.85
const SMALL_HEADS = 1.16

/** Somebody with all colours worked out. */
interface Painted {
  readonly doll: Doll
  readonly name: string
  readonly dyes: Dyes
}

/** People with a drawing of their own. */
const figures = { ...monsters, ...heroes }

const known = new Map<string, Painted>()

function painted(name: string, kind: string = cast[name]?.doll ?? 'person'): Painted {
  let one = known.get(name)
  if (!one) {
    const seed = seedOf(name)
    const dress = dressOf(seed)
    const doll = dollWith(weaponOf(cast[name] ?? {}, seed), kind)
    const dyes = { ...colors(dress), ...dyesOf(dress, figures[name]?.dyes) }
    one = { doll, name, dyes }
    known.set(name, one)
  }
  return one
}

function layersOf({ doll, name }: Painted, limb: string, shapes: string): readonly Layer[] {
  const own = doll.name === 'person' ? (heroes[name]?.limbs ?? personOf(name)) : creatureOf(doll.name, name)
  return own?.[limb] ?? refined(doll, shapes)
}

/** Degrees by which a joint is turned at rest, with those above it. */
function turnOf(doll: Doll, joint: string): number {
  const [, , above, angle = 0] = doll.joints[joint]!
  return above ? turnOf(doll, above) + angle : angle
}

interface LimbView {
  /** How much larger than others heads are drawn. */
  readonly heads?: number
  /** Degrees by which the limb is going to be turned; unless given, as at rest. */
  readonly turn?: number
}

function drawLimb(ctx: Canvas, one: Painted, limb: string, shapes: string, view: LimbView = {}): void {
  const { doll, name, dyes } = one
  const { heads = 1, turn = turnOf(doll, doll.limbs[limb]!.joint) } = view
  ctx.save()
  if (doll.name === 'person' && limb === 'head') {
    const [x, y] = NECK
    const scale = (figures[name]?.headScale ?? HEAD_SCALE) * heads
    ctx.translate(x, y)
    ctx.scale(scale, scale)
    ctx.translate(-x, -y)
  }
  drawTurned(turn, () => {
    for (const layer of layersOf(one, limb, shapes)) layer(ctx, dyes)
  })
  ctx.restore()
}

/** Whether there is anything on a limb, which `text` names as for `limb`. */
export function isBare(text: string): boolean {
  const [kind, part = '', shapes = '', name = ''] = text.split(' ')
  return !layersOf(painted(name, kind), part, shapes).length
}

export const limb: Painter = (ctx, width, height, { text = '' }) => {
  const [kind, part = '', shapes = '', name = '', turn] = text.split(' ')
  const one = painted(name, kind)
  const box = one.doll.limbs[part]?.box
  if (!box) return
  const heads = width / box[2] < SMALL_SCALE ? SMALL_HEADS : 1
  within(ctx, width, height, box, () =>
    drawLimb(ctx, one, part, shapes, { heads, turn: turn ? Number(turn) : undefined }),
  )
}

const within: typeof cutOut = (ctx, width, height, box, draw) =>
  cutOut(ctx, width, height, box, () => drawAt(width / box[2], draw))

/** Turns the canvas as a joint and those above it are turned at rest. */
function turnAtRest(ctx: Canvas, doll: Doll, joint: string): void {
  const [x, y, above, angle = 0] = doll.joints[joint]!
  if (above) turnAtRest(ctx, doll, above)
  if (!angle) return
  ctx.translate(x, y)
  ctx.rotate((-angle * Math.PI) / 180)
  ctx.translate(-x, -y)
}

function drawAtRest(ctx: Canvas, name: string): void {
  const one = painted(name)
  for (const [part, { joint, hidden }] of Object.entries(one.doll.limbs)) {
    if (hidden) continue
    ctx.save()
    turnAtRest(ctx, one.doll, joint)
    drawLimb(ctx, one, part, part === 'shadow' ? part : '')
    ctx.restore()
  }
}

/** About how high the dolls are drawn. */
const DOLL_HEIGHT = 190

export function drawFigure(ctx: Canvas, name: string, height: number): void {
  const { origin } = painted(name).doll
  const scale = height / DOLL_HEIGHT
  ctx.scale(scale, scale)
  ctx.translate(-origin[0], -origin[1])
  drawAt(scale, () => drawAtRest(ctx, name))
}

export const fullLength: Painter = (ctx, width, height, { text = '' }) => {
  within(ctx, width, height, fullLengthOf(painted(text).doll, text), () => drawAtRest(ctx, text))
}

export const bust: Painter = (ctx, width, height, { text = '' }) => {
  const one = painted(text)
  const { box, limbs } = bustOf(text)
  within(ctx, width, height, box, () => {
    for (const part of limbs) drawLimb(ctx, one, part, '')
  })
}

/** A beast at rest; `variant` picks the cut-out. */
export const likeness: Painter = (ctx, width, height, { text = '', variant = 0 }) => {
  const box = cutOutsOf(painted(text).doll, text)[variant]
  if (box) within(ctx, width, height, box, () => drawAtRest(ctx, text))
}
