import { across, crane, drift, living, type Piece, sway } from './living.ts'

/** A lantern with somebody's wish, which rises from the palace and is lost in the sky. */
const wish = (i: number, x: number, size: number): Piece => ({
  name: `wish${i}`,
  at: [x, 40],
  starts: i / 5,
  scale: [size, size],
  look: ['lantern', 40, 52],
  shift: { from: [-24, -20], to: [70, 330], course: across },
  turn: { from: [-5, -5], to: [5, 5], course: sway(9, i / 5) },
  fades: true,
})

/** A petal on the wind. */
const petal = (i: number, x: number, y: number, size: number): Piece => ({
  name: `petal${i}`,
  at: [x, y],
  starts: (i * 0.37) % 1,
  scale: [size, size],
  look: ['petal', 24, 18],
  shift: { from: [-240, 440], to: [360, -420], course: at => (at * 4) % 1 },
  turn: { from: [0, 0], to: [360, 360], course: at => (at * 17 + i / 3) % 1 },
})

/** What moves in and over the town of the main screen. */
export const zhucheng = living('effect/ZhuCheng', [
  drift('mist1', 70, 0.2, [1, 1]),
  {
    name: 'loner',
    at: [0, 250],
    scale: [-1, 1],
    starts: 0.4,
    shift: { from: [940, -20], to: [-940, 30], course: across },
  },
  ...crane('lone', 'loner', [0, 0], 0.34, 1.1),
  ...[-150, 128, -60, 176, 20].map((x, i) => wish(i, x, 0.5 + ((i * 2) % 5) * 0.08)),
  { name: 'flock', at: [0, 110], starts: 0.25, shift: { from: [-980, -40], to: [980, 130], course: across } },
  ...crane('first', 'flock', [0, 0], 0.56, 0),
  ...crane('second', 'flock', [-90, 32], 0.48, 1.7),
  ...crane('third', 'flock', [-112, -28], 0.5, 3.1),
  drift('mist2', -60, 0.7, [1.2, 0.9], -1),
  drift('mist3', -190, 0.45, [1.5, 1.3]),
  drift('mist4', -290, 0.05, [1.6, 1.6], -1),
  ...[-560, -330, -90, 120, 340, 560].map((x, i) => petal(i, x, -40 + (i % 3) * 50, 0.8 + (i % 3) * 0.25)),
])
