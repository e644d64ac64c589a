import { easings, matrixOf, type SpineAnimation, type SpineData, SpriteFrame } from '#engine'
import { keysOf, type Steps } from './doll.ts'
import type { Picture } from './looks.ts'
import { tintOf } from './paint/brush.ts'

/** One picture of a collage, at its place from the middle. */
export interface Layer {
  readonly picture: Picture
  readonly x?: number
  readonly y?: number
  readonly additive?: boolean
  /** It is painted in white and greys, and takes the colour of the animation. */
  readonly tinted?: boolean
}

/** What a layer does in an animation. Without `fade` it shows all the time; `steady` moves don't ease in and out. */
export interface Motion {
  readonly shift?: Steps
  readonly turn?: Steps
  readonly stretch?: Steps
  readonly fade?: Steps
  readonly steady?: boolean
}

/** An animation. Layers that it doesn't name are hidden. */
export interface Play<Name extends string> {
  readonly seconds: number
  readonly color?: string
  readonly moves: { readonly [layer in Name]?: Motion }
}

const REST = { x: 0, y: 0, angle: 0, scaleX: 1, scaleY: 1 }
const WHITE = [1, 1, 1]

/**
 * An effect that is made of a feature's own pictures, from back to front: titles, frames, marks. The first animation also
 * plays for names that it lacks.
 */
export function collage<Name extends string>(
  name: string,
  layers: Readonly<Record<Name, Layer>>,
  plays: Readonly<Record<string, Play<NoInfer<Name>>>>,
): SpineData {
  const parts = Object.entries<Layer>(layers)
  const animate = ([animation, { seconds, color, moves }]: [string, Play<string>]): SpineAnimation => {
    const dye = color ? tintOf(color) : WHITE
    const moving = parts.flatMap(([part, layer], index) => (moves[part] ? { index, layer, ...moves[part] } : []))
    return {
      name: animation,
      duration: seconds,
      events: [],
      order: [],
      bones: moving.map(({ index, shift, turn, stretch, steady }) => {
        const keys = (steps = '') => keysOf(steps, seconds, [], steady ? easings.linear : undefined)
        return { bone: index, shift: keys(shift), turn: keys(turn), stretch: keys(stretch) }
      }),
      slots: moving.map(({ index, layer, fade = '0:1' }) => ({
        slot: index,
        picture: [],
        tint: keysOf(fade, seconds, layer.tinted ? dye : WHITE),
      })),
    }
  }
  const animations = Object.entries<Play<string>>(plays).map(animate)
  return {
    name: `effect/${name}`,
    bones: parts.map(([part, { x = 0, y = 0 }]) => ({ ...REST, name: part, parent: -1, x, y })),
    slots: parts.map(([part, { additive = false }], bone) => ({
      name: part,
      bone,
      picture: 0,
      tint: [...WHITE, 0],
      additive,
    })),
    skins: [
      {
        name: '',
        slots: parts.map(([part, { picture }]) => [
          { name: part, frame: new SpriteFrame(`collage#${name} ${part}`, picture), matrix: matrixOf(REST) },
        ]),
      },
    ],
    animations,
    missing: wanted => animations[0] && { ...animations[0], name: wanted },
  }
}
