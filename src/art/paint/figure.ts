import { cast } from '../cast.ts'
import type { Doll, Limb, Stuff } from '../doll.ts'
import { dolls } from '../dolls.ts'
import { type Dress, dressOf, seedOf } from '../dress.ts'
import type { Role } from '../role.ts'
import { cinnabar, gold, ink } from '../style.ts'
import { limbsOf } from '../wardrobe.ts'
import { type Canvas, darker, glow, type Ink, lighter, mix, type Painter, sheer, wash } from './brush.ts'

/** Drawn without an outline of their own. */
export const flat: ReadonlySet<Stuff> = new Set<Stuff>([
  'blush',
  'gloss',
  'mark',
  'lips',
  'shine',
  'shade',
  'glow',
  'sheen',
  'glint',
  'weave',
  'ray',
  'halo',
])

export function colors({ robe, trim, hair, skin, steel }: Dress): Record<Stuff, string> {
  return {
    robe,
    lit: lighter(robe, 0.2),
    dim: darker(robe, 0.28),
    trim,
    skin,
    blush: sheer('#e0705a', 0.34),
    hair,
    gloss: sheer(lighter(hair, 0.5), 0.5),
    gold: '#e0ad4e',
    steel: steel ?? mix('#b4c0c7', robe, 0.14),
    wood: '#7b5236',
    red: cinnabar.base,
    white: '#fbf5e6',
    ink: ink.deep,
    boot: mix(ink.base, robe, 0.2),
    mark: ink.black,
    lips: '#c2402f',
    shine: '#ffffff',
    shade: sheer(ink.black, 0.28),
    glow: lighter(gold.light, 0.5),
    sheen: '#ffffff40',
    glint: sheer(mix(hair, '#a8744a', 0.6), 0.9),
    weave: sheer(lighter(trim, 0.2), 0.55),
    ray: '#ffffff',
    halo: lighter(trim, 0.5),
  }
}

/** Outlines, read once. */
const outlines = new Map<string, Path2D>()

function outline(path: string): Path2D {
  let found = outlines.get(path)
  if (!found) {
    found = new Path2D(path)
    outlines.set(path, found)
  }
  return found
}

/** A light that fades towards its edge. */
function halo(ctx: Canvas, [x = 0, y = 0, across = 1, high = 1]: readonly number[], color: string): void {
  ctx.save()
  ctx.translate(x, y)
  ctx.scale(across, high)
  ctx.fillStyle = glow(ctx, 0, 0, 1, [sheer(color, 0.75), sheer(color, 0.3), sheer(color, 0.08), sheer(color, 0)])
  ctx.fillRect(-1, -1, 2, 2)
  ctx.restore()
}

function inkOf(ctx: Canvas, stuff: Stuff, dye: string, [x, y, w, h]: Limb['box']): Ink {
  if (stuff === 'ray') {
    // it has to be gone before the ray ends
    return glow(ctx, x + w / 2, y + h / 2, w * 0.44, [
      sheer(dye, 0.6),
      sheer(dye, 0.34),
      sheer(dye, 0.12),
      sheer(dye, 0),
    ])
  }
  return flat.has(stuff) ? dye : wash(ctx, [lighter(dye, 0.14), darker(dye, 0.1)], y, y + h)
}

/** A limb of a paper figure: `text` names doll, limb and shapes, `variant` is the seed of the dress. */
export const limb: Painter = (ctx, width, height, { text = '', variant = 0, color }) => {
  const [name = '', part = '', shapes = ''] = text.split(' ')
  const doll = dolls[name]
  const box = doll?.limbs[part]?.box
  if (!doll || !box) return
  within(ctx, width, height, box, () => drawLimb(ctx, doll, box, shapes, dressOf(variant), color))
}

/** The cut-out of a doll's drawing that a portrait shows, and its limbs from back to front. */
interface View {
  box: Limb['box']
  parts: readonly string[]
}

const busts: Readonly<Record<NonNullable<Role['doll']>, View>> = {
  person: { box: [45, 10, 120, 120], parts: ['cape', 'mane', 'farArm', 'skirt', 'torso', 'head', 'arm'] },
  beast: { box: [128, 4, 132, 132], parts: ['farFore', 'trunk', 'fore', 'wing', 'head'] },
  snake: { box: [80, 2, 126, 126], parts: ['farCrowd', 'crowd', 'farWing', 'neck', 'wing', 'throat', 'head'] },
  bird: { box: [98, 20, 126, 126], parts: ['aura', 'farWing', 'trunk', 'wing', 'head'] },
}
/** One without a head has his face on his chest. */
const CHEST: View = { box: [62, 84, 84, 84], parts: ['farArm', 'arm', 'skirt', 'head', 'torso'] }
/** A beast without any face shows whole. */
const FACELESS: View = { box: [34, 0, 172, 172], parts: ['farHind', 'farFore', 'trunk', 'hind', 'fore', 'wing'] }

/** What a portrait of somebody consists of. */
export function bustOf(name: string) {
  const dress = dressOf(seedOf(name))
  const role = cast[name] ?? {}
  const { doll: kind = 'person' } = role
  const limbs = limbsOf(role, dress, seedOf(name))
  const view = limbs.head === 'stump' ? CHEST : limbs.head ? busts[kind] : FACELESS
  return { doll: dolls[kind]!, dress, limbs, view: role.face ? { ...view, box: role.face } : view }
}

/** The head and shoulders of the figure that `text` names, so that a portrait is whom the fight shows. */
export const bust: Painter = (ctx, width, height, { text = '' }) => {
  const { doll, dress, limbs, view } = bustOf(text)
  within(ctx, width, height, view.box, () => {
    for (const part of view.parts) {
      const box = doll.limbs[part]?.box
      if (box) drawLimb(ctx, doll, box, limbs[part] ?? '', dress)
    }
  })
}

/** The cut-outs of the drawing of the beast with this name: all of it, a card's upright one, and its head. */
export function cutOutsOf({ origin: [x, y], limbs }: Doll, name: string): Limb['box'][] {
  const [left = 0, top = 0, w = 0, h = 0] = limbs.head?.box ?? []
  return [
    [x - 135, y - 250, 270, 270],
    [left + w - 150, top - 8, 150, 200],
    cast[name]?.face ?? [left + w / 2 - 60, top + h / 2 - 60, 120, 120],
  ]
}

/** The beast that `text` names, at rest, as its figure looks; `variant` picks the cut-out. */
export const likeness: Painter = (ctx, width, height, { text = '', variant = 0 }) => {
  const role = cast[text] ?? {}
  const doll = dolls[role.doll ?? '']
  const cutOut = doll && cutOutsOf(doll, text)[variant]
  if (!doll || !cutOut) return
  within(ctx, width, height, cutOut, () => drawAtRest(ctx, doll, text))
}

/** About how high the dolls are drawn. */
const DOLL_HEIGHT = 190

/** The whole figure of somebody who is described in assets/role, with the feet at 0, 0. */
export function drawSmallFigure(ctx: Canvas, name: string, height: number): void {
  const doll = dolls[cast[name]?.doll ?? 'person']
  if (!doll) return
  ctx.scale(height / DOLL_HEIGHT, height / DOLL_HEIGHT)
  ctx.translate(-doll.origin[0], -doll.origin[1])
  drawAtRest(ctx, doll, name)
}

/** Turns the canvas as a joint and those above it are turned at rest. */
export function turnAtRest(ctx: Canvas, doll: Doll, joint: string): void {
  const [x, y, above, angle = 0] = doll.joints[joint]!
  if (above) turnAtRest(ctx, doll, above)
  if (!angle) return
  ctx.translate(x, y)
  ctx.rotate((-angle * Math.PI) / 180)
  ctx.translate(-x, -y)
}

function drawAtRest(ctx: Canvas, doll: Doll, name: string): void {
  const seed = seedOf(name)
  const dress = dressOf(seed)
  const limbs = limbsOf(cast[name] ?? {}, dress, seed)
  for (const [part, { joint, box, hidden }] of Object.entries(doll.limbs)) {
    if (hidden) continue
    ctx.save()
    turnAtRest(ctx, doll, joint)
    drawLimb(ctx, doll, box, limbs[part] ?? '', dress)
    ctx.restore()
  }
}

/** Has a cut-out of a doll's drawing fill the picture. */
export function within(ctx: Canvas, width: number, height: number, [x, y, w, h]: Limb['box'], draw: () => void): void {
  ctx.save()
  ctx.beginPath()
  ctx.rect(0, 0, width, height)
  ctx.clip()
  ctx.scale(width / w, height / h)
  ctx.translate(-x, -y)
  draw()
  ctx.restore()
}

function drawLimb(ctx: Canvas, doll: Doll, box: Limb['box'], shapes: string, dress: Dress, light?: string): void {
  const dyes = colors(dress)
  const layers = shapes.split('+').flatMap(shape => doll.shapes[shape] ?? [])
  ctx.lineJoin = 'round'
  ctx.lineWidth = 4.4
  ctx.strokeStyle = ink.deep
  for (const [stuff, path] of layers) if (!flat.has(stuff)) ctx.stroke(outline(path))
  ctx.lineWidth = 1
  ctx.strokeStyle = sheer(ink.deep, 0.5)
  for (const [stuff, path] of layers) {
    const dye = dyes[stuff] ?? stuff
    if (stuff === 'halo') {
      halo(ctx, path.split(' ').map(Number), light ?? dye)
      continue
    }
    ctx.fillStyle = inkOf(ctx, stuff, dye, box)
    ctx.fill(outline(path))
    if (!flat.has(stuff)) ctx.stroke(outline(path))
  }
}
