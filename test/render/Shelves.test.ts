/*
 * Fills and empties a 512 square at random for 3000 rounds, checking each new place against those
 * still held, then gives everything back.
 */
import { expect, test } from 'vitest'
import { Shelves } from '#src/render/Shelves.ts'

test('places never overlap, are used again, and the whole square comes back', () => {
  const shelves = new Shelves(512)
  const held: { x: number; y: number; width: number; height: number }[] = []
  let seed = 7
  const dice = (sides: number) => {
    // A fixed seed makes each run the same: 7 becomes 337897, so the first box is 10 + 337897 % 90
    // = 47 wide.
    seed = (seed * 48271) % 2147483647
    return seed % sides
  }
  let refused = 0
  for (let round = 0; round < 3000; round++) {
    const [width, height] = [10 + dice(90), 10 + dice(50)]
    const place = shelves.take(width, height)
    if (place) {
      const box = { ...place, width, height }
      const clash = held.find(
        o => box.x < o.x + o.width && o.x < box.x + width && box.y < o.y + o.height && o.y < box.y + height,
      )
      expect(clash).toBeUndefined()
      expect(box.x + width <= 512 && box.y + height <= 512).toBe(true)
      held.push(box)
    } else refused++
    if (!place || held.length > 60) {
      // With nothing held the index is NaN, splice takes nothing out, and gone stays undefined.
      const [gone] = held.splice(dice(held.length), 1)
      if (gone) shelves.give(gone.x, gone.y, gone.width)
    }
  }
  expect(refused).toBeLessThan(300)
  for (const { x, y, width } of held) shelves.give(x, y, width)
  expect(shelves.used).toBe(0)
  expect(shelves.take(512, 512)).toEqual({ x: 0, y: 0 })
})
