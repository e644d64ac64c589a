import type { Doll, Stuff } from '../../doll.ts'
import { flat } from '../figure.ts'
import { boundsOf } from './outlines.ts'
import { fur, scales } from './patterns.ts'
import { form, groundShadow, type Layer, patch, shine } from './pen.ts'
import { people } from './people.ts'

// Shapes of the small figures for a large size. Most have a drawing of their own under the same name; the others get fine
// lines, light and a coat.

const drawn: Readonly<Record<string, Readonly<Record<string, readonly Layer[]>>>> = {
  person: people,
}

const OPACITY: Partial<Record<Stuff, number>> = { blush: 0.34, gloss: 0.5, sheen: 0.25, weave: 0.55, glint: 0.9 }

type Box = readonly [x: number, y: number, width: number, height: number]

const coats: Readonly<Record<string, (box: Box) => Layer>> = {
  beast: box => fur('coat', box),
  bird: box => scales('coat', box, 9, 0.8, 0.5),
  snake: box => scales('coat', box, 6, 0.8, 0.55),
}
const coated = new Set<Stuff>(['robe', 'dim', 'trim'])

function layerOf({ name }: Doll, stuff: Stuff, d: string): Layer {
  if (stuff === 'halo') {
    const [x = 0, y = 0, across = 1] = d.split(' ').map(Number)
    return shine('halo', x, y, across)
  }
  const { left, top, right, bottom } = boundsOf(d)
  if (stuff === 'shade') {
    return groundShadow((left + right) / 2, (top + bottom) / 2, (right - left) / 2, (bottom - top) / 2)
  }
  if (flat.has(stuff)) return patch(stuff, d, OPACITY[stuff])
  const coat = coated.has(stuff) ? coats[name] : undefined
  return form(stuff, d, coat ? [coat([left, top, right - left, bottom - top])] : [])
}

const known = new Map<string, readonly Layer[]>()

export function refined(doll: Doll, shapes: string): readonly Layer[] {
  const key = `${doll.name} ${shapes}`
  let layers = known.get(key)
  if (!layers) {
    layers = shapes
      .split('+')
      .flatMap(
        shape => drawn[doll.name]?.[shape] ?? (doll.shapes[shape] ?? []).map(([stuff, d]) => layerOf(doll, stuff, d)),
      )
    known.set(key, layers)
  }
  return layers
}
