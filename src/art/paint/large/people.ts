import { eyes, features } from './faces.ts'
import { hairstyles } from './hair.ts'
import { type Layer, placed } from './pen.ts'

/** The middle of a head in the drawing of people. */
const MIDDLE = [108, 76] as const

/** The head of a man on another body, around a point. */
export const humanHead = (x: number, y: number, scale: number): Layer =>
  placed(
    x - MIDDLE[0] * scale,
    y - MIDDLE[1] * scale,
    scale,
    0,
    ...hairstyles.skull,
    ...features.man,
    ...eyes('fierce', '#c8862a'),
    ...features.sternBrows,
    ...features.nose,
    ...features.stern,
    ...hairstyles.swept,
  )
