/*
 * Feeds written-out strokes to recognize and expects the name of the sign, with strokes in
 * differing order and direction, or undefined where no stroke has any extent.
 */
import { expect, test } from 'vitest'
import { recognize } from '#modules/login/recognizer.ts'

/** Strokes as a hand draws them: "x,y x,y | x,y x,y", y running downwards. */
function draw(text: string) {
  // The part before the first bar becomes stroke 1 and the next one stroke 2, so "10,10 | 80,80"
  // is two strokes of one point.
  return text.split('|').flatMap((stroke, i) =>
    stroke
      .trim()
      .split(' ')
      .map(point => point.split(',').map(Number))
      .map(([x = 0, y = 0]) => ({ x, y, stroke: i + 1 })),
  )
}

test.each([
  ['X', '310,120 372,170 430,236 | 436,118 380,172 305,240'],
  ['X', '436,118 305,240 | 430,236 310,120'],
  ['H', '100,100 97,200 104,300 | 240,96 238,305 | 101,204 170,198 236,201'],
  ['I', '100,50 180,53 | 140,52 143,120 138,200 | 98,203 185,198'],
  ['T', '20,20 90,24 160,18 | 88,22 92,90 89,170'],
  ['line', '10,50 200,60'],
])('a hand-drawn %s is known, whichever stroke comes first: %s', (sign, strokes) => {
  expect(recognize(draw(strokes))).toBe(sign)
})

test('a tap is no drawing', () => {
  expect(recognize(draw('10,10'))).toBeUndefined()
  expect(recognize(draw('10,10 10,10 | 80,80'))).toBeUndefined()
})
