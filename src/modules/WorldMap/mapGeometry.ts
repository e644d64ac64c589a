import type { Point } from '#engine'

// How a large map lies in its viewport. Both have their anchor in the middle, and y runs upwards.

export interface Extent {
  width: number
  height: number
}

/** How far each edge of the map has come inside the viewport; below 0 it is outside. */
function gapsOf({ x, y }: Point, map: Extent, view: Extent) {
  const [across, up] = [(view.width - map.width) / 2, (view.height - map.height) / 2]
  return { left: across + x, right: across - x, top: up - y, bottom: up + y }
}

/** The place next to the wanted one at which no edge is inside. */
export function keepCovered(at: Point, map: Extent, view: Extent): Point {
  const { left, right, top, bottom } = gapsOf(at, map, view)
  const shift = (back: number, forth: number) => (forth > 0 ? forth : back > 0 ? -back : 0)
  return { x: at.x + shift(left, right), y: at.y + shift(bottom, top) }
}

/** Moves the map by what leaves it covered: each axis moves wholly or not at all. */
export function panned(at: Point, by: Point, map: Extent, view: Extent): Point {
  const { left, right, top, bottom } = gapsOf({ x: at.x + by.x, y: at.y + by.y }, map, view)
  return { x: left <= 0 && right <= 0 ? at.x + by.x : at.x, y: top <= 0 && bottom <= 0 ? at.y + by.y : at.y }
}

/** Two decimals, the rest cut off. What is a hair below a hundredth only through its binary form counts as that one. */
export const cutScale = (scale: number): number => Math.trunc(scale * 100 + 1e-6) / 100
