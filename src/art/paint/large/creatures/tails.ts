/*
 * Makes the tails of beasts as lists of layers that all start near the rump, so that the trunk can
 * join them there. Three ways of drawing feed the table: the outline `LONG` with different
 * patterns inside, one bushy tail that is turned and scaled into fans, and a tuft whose dyes can
 * be exchanged for flames. The remaining tails are built from locks and strokes. Within each list
 * the order decides what lies in front, so the entries can't be sorted freely.
 */
import { scales } from '../patterns.ts'
import { form, type Layer, patch, placed, ridges, shine, stroke } from '../pen.ts'
import { lock, locks, pelt } from './pelts.ts'

// Tails of the doll "beast". They grow out of the rump at 74, 104.

const LONG =
  'M80 112C54 124 22 112 18 82C16 62 32 52 30 38C29 30 22 29 16 32C10 24 22 14 34 19C50 26 50 46 44 60C37 76 42 88 54 92C64 95 74 94 82 94Z'

/** Bushy, with a tip of its own colour. */
const bushy: readonly Layer[] = [
  form(
    'robe',
    'M-6 2C-8 -14 -22 -30 -22 -52C-22 -74 -2 -82 6 -104C12 -92 22 -74 20 -54C18 -34 6 -18 6 2Z',
    [
      patch(
        'trim',
        'M-28 -50C-22 -56 -20 -64 -18 -70C-15 -64 -12 -62 -8 -58C-6 -64 -3 -70 -1 -76C2 -70 5 -64 10 -60C12 -64 13 -70 15 -74C17 -66 20 -62 26 -58V-112H-28Z',
      ),
      stroke(
        'coat',
        'M-2 0C-4 -22 -13 -34 -12 -56M2 0C2 -22 8 -34 7 -52M-5 -8C-10 -24 -18 -36 -18 -50',
        1.6,
        'both',
        0.4,
      ),
      stroke('#ffffff', 'M-16 -54C-14 -70 -2 -82 4 -96M-8 -62C-6 -72 -2 -78 2 -84', 2.4, 'both', 0.6),
      stroke('#4a3a4a', 'M12 -56C14 -70 12 -80 9 -90M3 -60C5 -70 6 -78 6 -86', 1.5, 'both', 0.3),
    ],
    { line: 0.9, depth: 5 },
  ),
]

/**
 * The bushy tail is drawn upwards from 0, 0 and its tip is 104 high, so a length of 100 leaves it
 * at its own size. Negative angles lean it to the left, away from the body. With -52 and 98 the
 * tip comes to lie near -1, 41. The tails of a fan share the same drawing and differ only in angle
 * and size.
 */
const bush = (angle: number, length: number): Layer => placed(76, 108, length / 100, angle, ...bushy)

/** A flame-shaped tuft on a long tail. */
const tufted = (dye = 'hair', dark = 'hairDark', light = 'hairLight'): readonly Layer[] => [
  form('robe', 'M80 113C48 120 24 108 26 82L38 78C40 94 56 98 80 95Z', [...pelt([20, 76, 60, 40], 0.2)], { depth: 3 }),
  form(
    dye,
    'M34 98C18 98 2 86 0 66C6 72 12 73 15 69C4 56 8 34 22 20C21 34 27 42 33 40C32 28 40 16 50 12C46 26 54 38 51 52C57 56 60 66 52 78C50 88 44 97 34 98Z',
    [
      stroke(dark, 'M34 94Q14 90 6 74M36 88Q16 68 20 36M40 84Q36 58 46 24M44 86Q54 76 51 60', 2, 'both', 0.55),
      stroke(light, 'M26 80Q16 64 18 44M40 70Q38 50 43 34M12 80Q8 76 5 72', 2.4, 'both', 0.8),
      stroke(light, 'M33 92Q24 80 28 62M40 90Q46 78 44 66', 3.4, 'tail', 0.5),
    ],
    { depth: 4 },
  ),
]

/**
 * Fans run from both outer sides inwards: `nine` starts with -112 and -14 and ends with a shorter
 * tail at -62, which covers the middle. The locks of `plume` follow the same order, and the bends
 * of its outer locks have opposite signs so that their tips curve towards each other. In `spiked`
 * the spikes come before the body, which hides their roots. `curl` strokes one path at 11 and then
 * at 9, leaving an outline of 1 on either side. `satisfies` checks that each entry is a list of
 * layers and still keeps the exact names for callers.
 */
export const tails = {
  cat: [
    form(
      'robe',
      LONG,
      [...pelt([10, 30, 70, 84], 0.2), ridges('lit', 'M74 98Q44 98 32 82Q28 66 38 50Q42 36 34 25', 3)],
      { depth: 4 },
    ),
  ],
  tiger: [
    form(
      'robe',
      LONG,
      [
        ...pelt([10, 30, 70, 84], 0.2),
        stroke(
          'hair',
          'M66 120Q60 104 66 90M50 120Q44 106 50 90M34 116Q34 100 44 86M18 96Q28 92 40 80M14 76Q28 78 44 72M22 58Q34 64 48 58M26 44Q38 48 52 42',
          5,
          'both',
          0.9,
        ),
        patch('hair', 'M8 10H46V28L36 32L30 26L24 36L8 38Z', 0.95),
        ridges('lit', 'M74 98Q44 98 32 82', 2.6),
      ],
      { depth: 4 },
    ),
  ],
  /** Clouds of fur, the outer ones behind. */
  nine: [
    bush(-112, 88),
    bush(-14, 82),
    bush(-98, 96),
    bush(-28, 96),
    bush(-84, 98),
    bush(-42, 100),
    bush(-70, 99),
    bush(-56, 102),
    bush(-62, 84),
  ],
  five: [bush(-106, 86), bush(-10, 84), bush(-82, 96), bush(-34, 98), bush(-58, 98)],
  brush: [bush(-52, 98)],
  /** Tongues of hair that stand up behind the back, as lucky beasts have them. */
  plume: [
    lock(78, 114, -84, 62, { bend: 0.45, width: 0.2 }),
    lock(80, 108, -8, 66, { bend: -0.4, width: 0.2 }),
    lock(78, 112, -66, 80, { bend: 0.4, width: 0.17 }),
    lock(80, 109, -24, 86, { bend: -0.35, width: 0.17 }),
    lock(79, 111, -46, 98, { bend: 0.3, width: 0.16 }),
  ],
  tuft: tufted(),
  burning: [shine('#ff8a2c', 28, 58, 56, 0.5), ...tufted('#ffc83a>#e8402a', '#c8301c', '#fff2b0')],
  /** Of goats and hares. */
  short: [
    lock(72, 112, -112, 30, { dye: 'robe', dark: 'coat', light: 'lit', bend: 0.3, width: 0.34 }),
    lock(72, 108, -44, 34, { dye: 'robe', dark: 'coat', light: 'lit', bend: -0.3, width: 0.34 }),
    lock(74, 111, -78, 40, { dye: 'robe', dark: 'coat', light: 'lit', bend: 0.2, width: 0.32 }),
  ],
  /** Scaled, with spikes along it. */
  spiked: [
    ...locks(
      { width: 0.34, bend: 0.1 },
      [21, 75, -82, 19],
      [27, 57, -62, 20],
      [33, 40, -84, 17],
      [28, 95, -118, 19],
      [43, 106, -140, 17],
    ),
    form(
      'robe',
      LONG,
      [
        scales('coat', [4, 10, 80, 110], 9, 1, 0.6),
        patch('lit', 'M82 94Q44 96 34 82Q38 96 52 104Q66 110 82 108Z', 0.5),
      ],
      { depth: 4 },
    ),
  ],
  curl: [
    stroke('#2a1a1a', 'M82 106C54 114 32 100 38 78C44 62 64 68 60 82C57 90 48 88 49 80', 11, 'tail'),
    stroke('robe', 'M82 106C54 114 32 100 38 78C44 62 64 68 60 82C57 90 48 88 49 80', 9, 'tail'),
    stroke('lit', 'M78 103C54 108 38 98 41 80C46 68 58 70 58 80', 2.4, 'both', 0.8),
    lock(50, 80, 20, 18),
    lock(50, 80, -40, 16),
  ],
} satisfies Readonly<Record<string, readonly Layer[]>>
