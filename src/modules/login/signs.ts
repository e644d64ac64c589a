/**
 * Holds the model drawings that the recognizer measures a player's drawing against; the key of the
 * nearest one is its answer. Two helpers turn short number lists into strokes, and a sign is a
 * list of these. The recognizer scales and centres each sign, so proportions matter, not the place
 * in the box: the half-note may reach down to y 104.
 */
type Stroke = readonly (readonly [x: number, y: number])[]

/** Part of a circle from one angle to another, in degrees clockwise from the right. */
function arc(x: number, y: number, radius: number, from = 0, to = 360): Stroke {
  // Seventeen points make 16 equal steps with both ends included, so -90 to 90 goes by 11.25
  // degrees. A `from` above `to` runs anticlockwise: 180 to 0 passes the bottom at 90.
  return Array.from({ length: 17 }, (_, i) => {
    const turn = ((from + ((to - from) * i) / 16) * Math.PI) / 180
    return [x + radius * Math.cos(turn), y + radius * Math.sin(turn)]
  })
}

/**
 * Takes x and y in turn: line(5, 0, 95, 0) gives [5, 0] and [95, 0]. A last x without its y gets
 * 0.
 */
const line = (...numbers: number[]): Stroke =>
  numbers.flatMap((x, i) => (i % 2 ? [] : [[x, numbers[i + 1] ?? 0] as const]))

/** What can be drawn on the age notice, as strokes in a box of 100, y running downwards. */
export const signs: Readonly<Record<string, readonly Stroke[]>> = {
  T: [line(5, 0, 95, 0), line(50, 0, 50, 100)],
  N: [line(10, 100, 10, 0), line(10, 0, 90, 100, 90, 0)],
  D: [line(20, 0, 20, 100), [[20, 0], [35, 0], ...arc(35, 50, 50, -90, 90), [20, 100]]],
  P: [line(20, 0, 20, 100), [[20, 0], [45, 0], ...arc(45, 28, 28, -90, 90), [20, 56]]],
  X: [line(0, 0, 100, 100), line(0, 100, 100, 0)],
  H: [line(10, 0, 10, 100), line(10, 50, 80, 50), line(80, 0, 80, 100)],
  I: [line(50, 0, 50, 100), line(10, 0, 90, 0), line(10, 100, 90, 100)],
  exclamation: [line(50, 0, 50, 78), line(50, 98, 50, 100)],
  line: [line(0, 50, 100, 50)],
  'five-point star': [line(8, 100, 50, 0, 92, 100, 0, 36, 100, 36, 8, 100)],
  null: [arc(50, 50, 40, -60, 300), line(90, 5, 10, 95)],
  arrowhead: [line(0, 50, 92, 50), line(30, 0, 100, 50, 30, 100)],
  pitchfork: [[[10, 0], [10, 20], ...arc(50, 20, 40, 180, 0), [90, 0]], line(50, 0, 50, 100)],
  'six-point star': [line(0, 76, 50, 0, 100, 76, 0, 76), line(0, 24, 50, 100, 100, 24, 0, 24)],
  asterisk: [line(0, 20, 100, 80), line(100, 20, 0, 80), line(50, 0, 50, 100)],
  'half-note': [line(70, 0, 70, 80), arc(46, 82, 22, 0, 360)],
}
