import { cast } from '../../cast.ts'
import type { Doll } from '../../doll.ts'
import { dolls } from '../../dolls.ts'
import { dressOf, seedOf } from '../../dress.ts'
import { limbsOf } from '../../wardrobe.ts'
import type { Canvas, Painter } from '../brush.ts'
import { bustOf, colors, cutOutsOf, turnAtRest, within } from '../figure.ts'
import { creatureOf } from './creatures/index.ts'
import { dyesOf } from './dyes.ts'
import { heroes } from './heroes.ts'
import { monsters } from './monsters.ts'
import type { Dyes } from './pen.ts'
import { refined } from './refined.ts'
import { personOf } from './strangers.ts'

export { ground } from './grounds/index.ts'
export { treasure } from './treasures/index.ts'

/** Of a head against the small figure's, which has the same neck. */
const HEAD_SCALE = 0.86
const NECK = [100, 108] as const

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
    const dress = dressOf(seedOf(name))
    const doll = dolls[kind]!
    const dyes = { ...colors(dress), ...dyesOf(dress, figures[name]?.dyes) }
    one = { doll, name, dyes }
    known.set(name, one)
  }
  return one
}

function drawLimb(ctx: Canvas, { doll, name, dyes }: Painted, limb: string, shapes: string): void {
  const isPerson = doll.name === 'person'
  const own = isPerson ? (heroes[name]?.limbs ?? personOf(name)) : creatureOf(doll.name, name)
  ctx.save()
  if (isPerson && limb === 'head') {
    const [x, y] = NECK
    const scale = figures[name]?.headScale ?? HEAD_SCALE
    ctx.translate(x, y)
    ctx.scale(scale, scale)
    ctx.translate(-x, -y)
  }
  for (const layer of own?.[limb] ?? refined(doll, shapes)) layer(ctx, dyes)
  ctx.restore()
}

export const limb: Painter = (ctx, width, height, { text = '' }) => {
  const [kind, part = '', shapes = '', name = ''] = text.split(' ')
  const one = painted(name, kind)
  const box = one.doll.limbs[part]?.box
  if (box) within(ctx, width, height, box, () => drawLimb(ctx, one, part, shapes))
}

function drawAtRest(ctx: Canvas, name: string): void {
  const one = painted(name)
  const seed = seedOf(name)
  const limbs = limbsOf(cast[name] ?? {}, dressOf(seed), seed)
  for (const [part, { joint, hidden }] of Object.entries(one.doll.limbs)) {
    if (hidden) continue
    ctx.save()
    turnAtRest(ctx, one.doll, joint)
    drawLimb(ctx, one, part, limbs[part] ?? '')
    ctx.restore()
  }
}

/** About how high the dolls are drawn. */
const DOLL_HEIGHT = 190

export function drawFigure(ctx: Canvas, name: string, height: number): void {
  const { origin } = painted(name).doll
  ctx.scale(height / DOLL_HEIGHT, height / DOLL_HEIGHT)
  ctx.translate(-origin[0], -origin[1])
  drawAtRest(ctx, name)
}

/** What a picture of its own shows of a drawing: its side, and the room to the left of the feet and below them. */
const views = {
  person: { side: 236, left: 113, below: 5 },
  beast: { side: 270, left: 135, below: 20 },
} as const

export const fullLength: Painter = (ctx, width, height, { text = '' }) => {
  const { name, origin } = painted(text).doll
  const { side, left, below } = name === 'person' ? views.person : views.beast
  const box = [origin[0] - left, origin[1] + below - side, side, side] as const
  within(ctx, width, height, box, () => drawAtRest(ctx, text))
}

/** Head and shoulders, in the cut-out that the small drawing has. */
export const bust: Painter = (ctx, width, height, { text = '' }) => {
  const one = painted(text)
  const { limbs, view } = bustOf(text)
  within(ctx, width, height, view.box, () => {
    for (const part of view.parts) drawLimb(ctx, one, part, limbs[part] ?? '')
  })
}

/** A beast at rest; `variant` picks the cut-out. */
export const likeness: Painter = (ctx, width, height, { text = '', variant = 0 }) => {
  const box = cutOutsOf(painted(text).doll, text)[variant]
  if (box) within(ctx, width, height, box, () => drawAtRest(ctx, text))
}
