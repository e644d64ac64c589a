import { easings, type Key, matrixOf, type SpineData, SpriteFrame } from '#engine'
import type { Picture } from './looks.ts'

/** Seconds, and the values that are reached then. */
type Keys = readonly (readonly [time: number, ...values: number[]])[]

/** What one picture does in an animation: shift [x, y], turn [degrees], stretch [x, y], fade [share]. */
export type Motion = Partial<Record<'shift' | 'turn' | 'stretch' | 'fade', Keys>>

const keysOf = (keys: Keys = []): Key[] => keys.map(([time, ...values]) => ({ time, values, ease: easings.sineInOut }))

/** An effect made of a few pictures, from back to front. Each animation shows only those that it moves. */
export function puppet<Part extends string>(
  name: string,
  pictures: Record<Part, Picture>,
  animations: Record<string, Partial<Record<Part, Motion>>>,
): SpineData {
  const parts = Object.entries<Picture>(pictures)
  const rest = { x: 0, y: 0, angle: 0, scaleX: 1, scaleY: 1 }
  const attach = ([part, picture]: [string, Picture]) => [
    { name: part, frame: new SpriteFrame(`${name}#${part}`, picture), matrix: matrixOf(rest) },
  ]
  return {
    name,
    bones: parts.map(([part]) => ({ name: part, parent: -1, ...rest })),
    slots: parts.map(([part], bone) => ({ name: part, bone, picture: 0, tint: [1, 1, 1, 1], additive: false })),
    skins: [{ name: '', slots: parts.map(attach) }],
    animations: Object.entries(animations).map(([animation, byPart]) => {
      const motions = parts.map(([part]) => new Map<string, Motion | undefined>(Object.entries(byPart)).get(part))
      const times = motions.flatMap(motion => Object.values(motion ?? {}).flatMap(keys => keys.map(([time]) => time)))
      return {
        name: animation,
        duration: Math.max(...times),
        events: [],
        order: [],
        bones: motions.map((motion, bone) => ({
          bone,
          shift: keysOf(motion?.shift),
          turn: keysOf(motion?.turn),
          stretch: keysOf(motion?.stretch),
        })),
        slots: motions.map((motion, slot) => ({
          slot,
          picture: [],
          tint: keysOf(motion?.fade ?? [[0, motion ? 1 : 0]]).map(key => ({
            ...key,
            values: [1, 1, 1, ...key.values],
          })),
        })),
      }
    }),
  }
}
