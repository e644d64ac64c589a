/*
 * Paints one limb of a doll by cutting its box out of the doll's drawing. The look's text names
 * doll, limb and shapes; within maps the box onto the picture, and drawLimb strokes and fills the
 * layers in the colours of the dress. Parsed paths are kept in a map for as long as the module
 * lives, so painting a shape again needs no new parsing.
 */
import type { Doll, Limb, Stuff } from '../doll.ts'
import { dolls } from '../dolls.ts'
import { type Dress, dressOf } from '../dress.ts'
import { cinnabar, gold, ink } from '../style.ts'
import { type Canvas, darker, glow, type Ink, lighter, mix, type Painter, sheer, wash } from './brush.ts'

/** Drawn without an outline of their own. */
export const flat: ReadonlySet<Stuff> = new Set<Stuff>([
  'blush',
  'mark',
  'shine',
  'shade',
  'glow',
  'sheen',
  'ray',
  'halo',
])

export function colors({ robe, trim, skin, steel }: Dress): Record<Stuff, string> {
  return {
    robe,
    lit: lighter(robe, 0.2),
    dim: darker(robe, 0.28),
    trim,
    skin,
    blush: sheer('#e0705a', 0.34),
    gold: '#e0ad4e',
    steel: steel ?? mix('#b4c0c7', robe, 0.14),
    wood: '#7b5236',
    red: cinnabar.base,
    white: '#fbf5e6',
    ink: ink.deep,
    mark: ink.black,
    shine: '#ffffff',
    shade: sheer(ink.black, 0.28),
    glow: lighter(gold.light, 0.5),
    sheen: '#ffffff40',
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
  // Stretches a circle of radius 1 into an oval, so the square of 2 by 2 below covers all of it.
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
  // Flat stuffs keep their dye untouched: lighter and darker read only six hex digits and would
  // drop the opacity that blush, shade and sheen carry.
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

/** Has a cut-out of a doll's drawing fill the picture. */
export function within(ctx: Canvas, width: number, height: number, [x, y, w, h]: Limb['box'], draw: () => void): void {
  ctx.save()
  ctx.beginPath()
  ctx.rect(0, 0, width, height)
  ctx.clip()
  // Each axis has its own scale, so a picture with other proportions than the box stretches the
  // limb.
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
  // All thick outlines come before the first fill. The fills then cover the lines between
  // adjoining layers, and the heavy contour stays only around the whole.
  for (const [stuff, path] of layers) if (!flat.has(stuff)) ctx.stroke(outline(path))
  ctx.lineWidth = 1
  ctx.strokeStyle = sheer(ink.deep, 0.5)
  for (const [stuff, path] of layers) {
    // A stuff without an entry among the dyes is itself the colour, and must be #rrggbb since
    // inkOf shades it.
    const dye = dyes[stuff] ?? stuff
    // The path of a halo isn't SVG but four numbers: middle x and y, then both radii. It must not
    // get as far as outline.
    if (stuff === 'halo') {
      halo(ctx, path.split(' ').map(Number), light ?? dye)
      continue
    }
    ctx.fillStyle = inkOf(ctx, stuff, dye, box)
    ctx.fill(outline(path))
    if (!flat.has(stuff)) ctx.stroke(outline(path))
  }
}
