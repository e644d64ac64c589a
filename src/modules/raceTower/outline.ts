import type { Point } from '#engine'

/** Whether a point lies in the polygon with these corners: a line from it crosses the outline an odd number of times. */
export function isWithin(corners: readonly Point[], { x, y }: Point): boolean {
  const crosses = ({ x: fromX, y: fromY }: Point, index: number) => {
    const { x: toX, y: toY } = corners[(index + 1) % corners.length]!
    return fromY > y !== toY > y && x < fromX + ((toX - fromX) * (y - fromY)) / (toY - fromY)
  }
  return corners.filter(crosses).length % 2 === 1
}
