/*
 * Checks the meshes by their area: a gap makes the sum too small, and an overlap makes it too
 * large.
 */
import { expect, test } from 'vitest'
import { line, type Mesh, sector, sliced, whole } from '#src/render/mesh.ts'

const box = { x: -60, y: -20, width: 120, height: 40 }

/** What the triangles cover, each counted by itself. */
function area({ positions: p, indices }: Mesh): number {
  let sum = 0
  for (let i = 0; i < indices.length; i += 3) {
    const [ax, ay, bx, by, cx, cy] = indices.slice(i, i + 3).flatMap(at => [p[at * 2]!, p[at * 2 + 1]!])
    // The absolute value keeps triangles of opposite winding from cancelling each other out.
    sum += Math.abs((bx! - ax!) * (cy! - ay!) - (cx! - ax!) * (by! - ay!)) / 2
  }
  return sum
}

test('two sectors that make up a full turn cover the picture once', () => {
  for (const start of [0, 0.125, 0.25, 0.6, 0.9]) {
    for (const share of [0.01, 0.25, 0.4, 0.875, 0.99]) {
      // The second start may lie past a full turn, as 0.9 + 0.99 = 1.89 does, and has to wrap
      // around.
      const both = area(sector(box, whole, start, share)) + area(sector(box, whole, start + share, 1 - share))
      expect(both).toBeCloseTo(120 * 40, 1)
    }
  }
})

test.each([
  ['roomy', 120, 40],
  ['lower than its rims', 120, 10],
  ['narrower than its rims', 8, 40],
])('a sliced picture fills a box that is %s, and no more', (_, width, height) => {
  const mesh = sliced({ x: 0, y: 0, width, height }, whole, { width: 50, height: 50 }, [20, 12, 20, 12])
  expect(area(mesh)).toBeCloseTo(width * height, 2)
})

// The repeated point makes a stretch of no length. Two legs of 100 at width 4 still have to give
// 800.
test('a line keeps its width around a corner', () => {
  const bent = line(
    [
      { x: 0, y: 0 },
      { x: 100, y: 0 },
      { x: 100, y: 0 },
      { x: 100, y: 100 },
    ],
    false,
    4,
  )
  expect(bent && area(bent)).toBeCloseTo(800, 1)
})
