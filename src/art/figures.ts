import type { SpineData } from '#engine'
import { effectAt } from './effects.ts'
import { roleAt } from './roles.ts'

/** The stand-in for the skeleton at a path: every path has one. */
export function figureAt(path: string): SpineData {
  return /^role(Big)?\//.test(path) ? roleAt(path) : effectAt(path)
}
