import type { Doll, Stuff } from '../../doll.ts'
import { dice } from '../brush.ts'
import { flat } from '../figure.ts'
import { boundsOf } from './outlines.ts'
import { scales } from './patterns.ts'
import { form, groundShadow, type Layer, patch, shine, stroke } from './pen.ts'

// Who has no drawing of his own for a large size: the small figure's shapes with fine lines, light, and a coat.

const OPACITY: Partial<Record<Stuff, number>> = { blush: 0.34, gloss: 0.5, sheen: 0.25, weave: 0.55, glint: 0.9 }

/** Short hairs that lie backwards. */
function fur(d: string): Layer {
  const { left, top, right, bottom } = boundsOf(d)
  const roll = dice(Math.round(left + bottom))
  let hairs = ''
  for (let y = top; y < bottom; y += 7) {
    for (let x = left; x < right; x += 9) {
      const [at, up] = [x + roll() * 9, y + roll() * 7]
      hairs += `M${at.toFixed(1)} ${up.toFixed(1)}Q${(at - 4).toFixed(1)} ${(up + 0.4).toFixed(1)} ${(at - 6).toFixed(1)} ${(up + 3).toFixed(1)}`
    }
  }
  return stroke('coat', hairs, 1, 'tail', 0.5)
}

const coats: Readonly<Record<string, (d: string) => readonly Layer[]>> = {
  beast: d => [fur(d)],
  bird: d => [scales('coat', boxOf(d), 9, 0.8, 0.5)],
  snake: d => [scales('coat', boxOf(d), 6, 0.8, 0.55)],
}
const coated = new Set<Stuff>(['robe', 'dim', 'trim'])

function boxOf(d: string): [number, number, number, number] {
  const { left, top, right, bottom } = boundsOf(d)
  return [left, top, right - left, bottom - top]
}

function layerOf(doll: Doll, stuff: Stuff, d: string): Layer {
  if (stuff === 'halo') {
    const [x = 0, y = 0, across = 1] = d.split(' ').map(Number)
    return shine('halo', x, y, across)
  }
  if (stuff === 'shade') {
    const { left, top, right, bottom } = boundsOf(d)
    return groundShadow((left + right) / 2, (top + bottom) / 2, (right - left) / 2, (bottom - top) / 2)
  }
  if (flat.has(stuff)) return patch(stuff, d, OPACITY[stuff])
  const coat = coated.has(stuff) ? (coats[doll.name]?.(d) ?? []) : []
  return form(stuff, d, coat, { depth: 4 })
}

const known = new Map<string, readonly Layer[]>()

export function refined(doll: Doll, shapes: string): readonly Layer[] {
  const key = `${doll.name} ${shapes}`
  let layers = known.get(key)
  if (!layers) {
    layers = shapes.split('+').flatMap(shape => (doll.shapes[shape] ?? []).map(([stuff, d]) => layerOf(doll, stuff, d)))
    known.set(key, layers)
  }
  return layers
}
