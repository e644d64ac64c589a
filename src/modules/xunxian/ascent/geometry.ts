import type { Point } from '#engine'

// The path climbs to the right, a step for each tollgate.

const START = { x: 1.139, y: -148.75 }
export const STEP = { x: 757.04, y: 219.74 }
/** Where a hero stops before a guard, and where a beaten guard lies. */
export const REACH = { x: 124.4, y: 33.88 }
/** Fallen heroes lie this far on the way to the next tollgate. */
export const FALLEN_SHARE = 0.8

export const stepsFrom = ({ x, y }: Point, steps: number): Point => ({ x: x + steps * STEP.x, y: y + steps * STEP.y })
export const placeOnPath = (tollgate: number): Point => stepsFrom(START, tollgate)
