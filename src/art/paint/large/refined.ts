/*
 * Turns one shape of a doll into layers, each piece by its stuff: a light, a ground shadow, a flat
 * patch or a shaded form.
 */
import type { Doll, Stuff } from '../../doll.ts'
import { flat } from '../figure.ts'
import { boundsOf } from './outlines.ts'
import { form, groundShadow, type Layer, patch, shine } from './pen.ts'

// What all figures of a doll share: their shadow and the lights around them.

const OPACITY: Partial<Record<Stuff, number>> = { sheen: 0.25 }

function layerOf(stuff: Stuff, d: string): Layer {
  // A halo holds three numbers, not a path, so it must return before boundsOf.
  if (stuff === 'halo') {
    const [x = 0, y = 0, across = 1] = d.split(' ').map(Number)
    return shine('halo', x, y, across)
  }
  const { left, top, right, bottom } = boundsOf(d)
  if (stuff === 'shade') {
    return groundShadow((left + right) / 2, (top + bottom) / 2, (right - left) / 2, (bottom - top) / 2)
  }
  return flat.has(stuff) ? patch(stuff, d, OPACITY[stuff]) : form(stuff, d)
}

const known = new Map<string, readonly Layer[]>()

export function refined({ name, shapes }: Doll, shape: string): readonly Layer[] {
  // Dolls of the same name share their layers, whatever their shapes hold.
  const key = `${name} ${shape}`
  let layers = known.get(key)
  if (!layers) {
    layers = (shapes[shape] ?? []).map(([stuff, d]) => layerOf(stuff, d))
    known.set(key, layers)
  }
  return layers
}
