/*
 * Draws the mirror, tripod, bell and sword as lists of layers, painted from back to front. A glow
 * comes first, then `rimmed` inks the silhouettes if the dyes hold a rim colour, and the bodies
 * follow and cover the inner half of that ink; moved later, the ink would lie on top of the
 * picture. Shapes that come in pairs are drawn once and placed with sizes 1 and -1. The mirror and
 * the tripod are also shrunk as a whole, with an offset that keeps them centred: 6 + 0.88 * 50 =
 * 50 for the mirror.
 */
import { oval } from '../../../doll.ts'
import { hem, pendant, stitched } from '../patterns.ts'
import { bead, form, type Layer, patch, placed, shadow, shine, stroke } from '../pen.ts'
import { around, rimmed } from './shapes.ts'

// Treasures that were cast, each in a box of 100 x 100.

const PLUME = 'M0 2C8 -8 20 -12 34 -8C28 -6 26 -3 26 0C32 0 37 3 40 9C34 7 28 8 24 11C16 12 6 10 0 8Z'

/** The mirror of the Queen Mother of the West: her snowy mountain stands in it. */
export const mirror: readonly Layer[] = [
  placed(
    6,
    1,
    0.88,
    0,
    shine('#a9d8ff', 50, 44, 50, 0.75),
    rimmed(oval(50, 46, 37)),
    ...[1, -1].map(side => placed(50, 12, side, 0, rimmed(PLUME))),
    ...pendant(50, 84, '#8fe0c8', '#3f6fb0'),
    // plumes of her bird
    ...[-1, 1].map(side =>
      placed(
        50,
        12,
        side,
        0,
        form('#fbe39c>#c9842c', PLUME, [stroke('#7c4a1c', 'M4 3Q16 -6 28 -6M6 6Q20 1 34 6', 1, 'tail', 0.8)], {
          line: 1,
          depth: 2,
        }),
      ),
    ),
    form('#f7dc92>#b26f26', oval(50, 46, 37), [], { line: 1.3, depth: 4 }),
    form('#2f5f74>#1c3c50', oval(50, 46, 32.5), [], { line: 0.6, depth: 0 }),
    ...around(50, 46, 8, () => [
      ...stitched('cloud', '#f6d78a', [0, -28.6, 0.44]),
      placed(0, 0, 1, 22.5, bead('#7fe0c4', 0, -28.8, 1.9)),
    ]),
    form(
      '#f2fbff>#7fb0d8',
      oval(50, 46, 24),
      [
        shine('#ffffff', 60, 34, 14, 0.9),
        patch('#fffbe4', oval(60, 35, 5.6)),
        patch('#8fb4d6', 'M22 62L36 44L42 50L54 36L78 62V74H22Z', 0.55),
        form(
          '#6f97c0>#b8d6ec',
          'M22 70L34 53L39 57L50 40L56 48L60 45L78 70Z',
          [
            patch('#ffffff', 'M50 40L56 48L60 45L65 52L61 51L58 55L54 51L50 57L46 51L42 53Z', 0.95),
            patch('#ffffff', 'M34 53L39 57L36 59L33 58L30 61Z', 0.9),
          ],
          { line: 0.6, depth: 2 },
        ),
        patch('#ffffff', 'M22 66C30 60 36 66 42 63C50 59 58 66 64 62C70 60 76 64 78 62V74H22Z', 0.85),
        patch('#ffffff', 'M30 28L44 20L28 54L26 46Z', 0.45),
        patch('#ffffff', 'M47 20L51 19L30 62L28 58Z', 0.4),
      ],
      { line: 1, depth: 3 },
    ),
    bead('#e2503c', 50, 12, 5),
    ...[
      [12, 20, 1],
      [90, 66, 1.2],
      [8, 70, 0.8],
      [92, 26, 0.7],
    ].map(([x = 0, y = 0, size = 1]) =>
      placed(x, y, size, 0, patch('#ffffff', 'M0 -7Q0.8 -0.8 7 0Q0.8 0.8 0 7Q-0.8 0.8 -7 0Q-0.8 -0.8 0 -7Z', 0.9)),
    ),
  ),
]

/**
 * Front wall of the tripod, painted after the herbs and the front legs so that it hides the tops
 * of those legs. Its upper edge sags to y 44 in the middle, exactly where the front of BOWL_RIM
 * lies. The outer 0.94 scale makes room for the sprout: the top leaf ends at y 9 - 15 = -6, which
 * becomes 6 - 0.94 * 6 = 0.36, just inside the box.
 */
const BOWL = 'M13 38Q50 50 87 38C90 56 82 74 50 76C18 74 10 56 13 38Z'
/**
 * A full oval, 12 to 88 wide and 26 to 44 high. The dark opening painted over it spans 19 to 81
 * and 29 to 41, which leaves a lip 7 units wide at the sides and 3 at front and back.
 */
const BOWL_RIM = 'M12 35C12 29 30 26 50 26C70 26 88 29 88 35C88 41 70 44 50 44C30 44 12 41 12 35Z'
/**
 * Here x counts from the middle of the tripod, not from the edge of the box: placed at x 50 with
 * side 1 the foot covers x 73 to 86, and with side -1 it covers 14 to 27. The upper end needs no
 * neat finish, since the bowl is painted over it.
 */
const LEG = 'M17 62C26 64 33 58 34 52C38 64 35 76 32 84C31 89 34 92 36 95H23C24 84 24 74 17 62Z'
/**
 * One closed line that goes up the outside and back down the inside, leaving a gap from x 26 to 30
 * that is open at the bottom. The feet stop at y 34, within the rim, which is painted later and
 * hides them. As with LEG, x counts from the middle.
 */
const EAR = 'M20 34V14Q20 10 24 10H32Q36 10 36 14V34H30V17H26V34Z'

/** The tripod in which a hundred herbs were tried. */
export const tripod: readonly Layer[] = [
  placed(
    3,
    6,
    0.94,
    0,
    shine('#9ff0a0', 50, 30, 44, 0.7),
    rimmed(BOWL, BOWL_RIM),
    ...[1, -1].map(side => placed(50, 0, side, 0, rimmed(LEG, EAR))),
    ...[-1, 1].map(side => placed(50, 0, side, 0, form('#6fa58a>#3a6a58', EAR, [], { line: 1.1, depth: 2.2 }))),
    // the leg behind
    form('#3f6f5c>#24463c', 'M44 70H56L54 92H46Z', [], { line: 1, depth: 2 }),
    form('#8fc4a4>#4a8068', BOWL_RIM, [], {
      line: 1.2,
      depth: 2,
    }),
    form(
      '#173a2c',
      'M19 35C19 31 33 29 50 29C67 29 81 31 81 35C81 39 67 41 50 41C33 41 19 39 19 35Z',
      [shine('#c8ffb0', 50, 38, 26, 0.95)],
      { line: 0.7, depth: 0 },
    ),
    // what grows out of it
    stroke('#4f8f3c', 'M50 38C50 28 49 20 51 8M50 28C44 24 40 20 37 15M51 24C57 20 61 18 65 12', 1.9, 'tail'),
    ...[
      [51, 9, 0, 1],
      [37, 16, -52, 0.85],
      [65, 13, 44, 0.85],
      [45, 25, -70, 0.62],
      [57, 21, 72, 0.62],
    ].map(([x = 0, y = 0, angle = 0, size = 1]) =>
      placed(
        x,
        y,
        size,
        angle,
        form(
          '#d6f48a>#5fa83c',
          'M0 3C-7 -2 -6 -10 0 -15C6 -10 7 -2 0 3Z',
          [stroke('#3a6a24', 'M0 2V-11', 0.8, 'tail')],
          {
            line: 0.9,
            depth: 1.8,
          },
        ),
      ),
    ),
    bead('#f0604c', 42, 33, 3),
    bead('#f0604c', 59, 32, 2.6),
    ...[-1, 1].map(side =>
      placed(
        50,
        0,
        side,
        0,
        form('#5f9a80>#2f5a4a', LEG, [...stitched('coil', '#d8e8a0', [27, 74, 0.46])], { line: 1.1, depth: 2.6 }),
      ),
    ),
    form(
      '#7fb898>#34604f',
      BOWL,
      [
        ...hem('#c9d98a', 'M12 45Q50 57 88 45', 2, '#4a6a3a'),
        // a mask of the old bronzes
        patch(
          '#1f4436',
          'M24 53C33 52 41 56 46 62C40 67 29 65 24 53ZM76 53C67 52 59 56 54 62C60 67 71 65 76 53Z',
          0.75,
        ),
        stroke(
          '#e8e4a0',
          'M19 56C20 48 28 50 24 53C33 51 42 55 47 62M81 56C80 48 72 50 76 53C67 51 58 55 53 62',
          1.7,
          'even',
        ),
        stroke(
          '#e8e4a0',
          'M50 54V65M44 72V67C47 65 53 65 56 67V72M36 71C39 71 41 70 42 67M64 71C61 71 59 70 58 67',
          1.5,
          'even',
        ),
        patch('#ffffff', 'M15 44Q18 62 30 71Q18 66 14 52Z', 0.35),
      ],
      { line: 1.2, depth: 5 },
    ),
    bead('#ffd468', 36, 59.4, 2.6),
    bead('#ffd468', 64, 59.4, 2.6),
  ),
]

/**
 * The lower edge arches up to y 80.5 in the middle, so that the mouth shows beneath it. The sides
 * flare from 42 units at the top to 72 at the bottom, and the four rows of studs follow by
 * stepping out 1.1 per row: the first is at x 32 and 68, the last at 28.7 and 71.3. Hems and studs
 * have their own coordinates and must be moved along with this outline.
 */
const BELL = 'M29 27Q50 22 71 27C73 48 78 70 86 88Q50 73 14 88C22 70 27 48 29 27Z'
/**
 * The dark inside, painted before BELL. Its upper arc peaks at y 79.5, one unit above the lower
 * edge of the bell, so the two overlap and no gap opens between them.
 */
const BELL_MOUTH = 'M14 87Q50 72 86 87Q50 101 14 87Z'

/** The bell of the Emperor of the East, with his bird in the sun. */
export const bell: readonly Layer[] = [
  shine('#ffdf7a', 50, 52, 52, 0.8),
  stroke('#fff3c4', 'M10 42C4 54 3 68 7 80M90 42C96 54 97 68 93 80', 2, 'both', 0.9),
  stroke('#fff3c4', 'M17 34C11 44 9 52 9 60M83 34C89 44 91 52 91 60', 1.3, 'both', 0.7),
  rimmed(BELL, BELL_MOUTH),
  // two dragons hold it
  ...[-1, 1].map(side =>
    placed(
      50,
      0,
      side,
      0,
      stroke('#6d3f16', 'M0 7C9 3 17 8 17 17C17 22 14 24 11 24', 7, 'even'),
      stroke('#f3c55c', 'M0 7C9 3 17 8 17 17C17 22 14 24 11 24', 4.8, 'even'),
      form(
        '#ffe08a>#c9842c',
        'M5 22C7 17 13 16 18 19L24 17L21 22L25 26C18 29 9 29 5 26Z',
        [patch('#7a1f14', oval(14, 21, 1.5))],
        {
          line: 0.9,
          depth: 1.6,
        },
      ),
    ),
  ),
  bead('#e2503c', 50, 7.6, 4),
  // its inside
  form('#5a3416', BELL_MOUTH, [shadow(50, 84, 30, 0.5)], { line: 1.2, depth: 0 }),
  form(
    '#ffe694>#b8731f',
    BELL,
    [
      patch('#7c4312', 'M62 25L71 27C73 48 78 70 86 88L74 83C68 66 64 46 62 25Z', 0.3),
      ...hem('#a8501c', 'M28 33Q50 28 72 33', 2.4, '#ffe9a8'),
      ...hem('#a8501c', 'M22 66Q50 57 78 66', 2.4, '#ffe9a8'),
      ...hem('#a8501c', 'M17 82Q50 67 83 82', 2, '#ffe9a8'),
      ...stitched('cloud', '#7c4312', [31, 72, 0.5], [69, 72, -0.5], [50, 66.6, 0.42]),
      ...[37, 43, 49, 55].flatMap((y, row) =>
        [-1, 1].map(side => bead('#ffe9a8', 50 + side * (18 + row * 1.1), y, 2.2)),
      ),
      patch('#ffffff', 'M33 28L38 27C38 50 34 68 28 82L20 85C28 68 32 48 33 28Z', 0.42),
    ],
    { line: 1.3, depth: 4 },
  ),
  form(
    '#c8381c>#8a2012',
    oval(50, 46, 11),
    [
      placed(
        50,
        46,
        1.1,
        0,
        patch(
          '#ffe27a',
          'M-9 4L-4 0L-7 -8L1 -3C2 -6.4 6 -6.8 7 -4L9.4 -3L7 -2C7 2.4 4 4.4 1 4.6L2 8H0.4L-0.8 4.8H-2L-2 8H-3.6L-3.8 4.4Z',
        ),
      ),
    ],
    { line: 1, depth: 1.6 },
  ),
  ...around(50, 46, 12, () => [patch('#b8301c', 'M-1.5 -12.4L0 -15.4L1.5 -12.4Z')]),
]

/**
 * Drawn upright around x 0 with the point at y -64; the sword is turned only when it is placed, by
 * 45 degrees at 0.9 around 53, 47. That brings the point to about x 94, y 6, in the upper right
 * corner. The darker facet inside the blade repeats the right edge of this path, so both have to
 * change together.
 */
const BLADE = 'M-8.4 32L-7.6 -44L0 -64L7.6 -44L8.4 32Z'
/**
 * The right half alone, closed by a straight edge at x 0 between y 28 and 40. The left half is a
 * second copy with size -1, which the ink needs as well, hence the separate `rimmed` for it. The
 * green bead at y 33.6 sits over the seam, and the guard covers the end of the blade at y 32.
 */
const GUARD = 'M0 28C8 27 14 24 19 19L20 24L27 21L24 27L29 31C22 36 14 34 10 38C6 40 3 40 0 40Z'
/**
 * Overlaps its neighbours at both ends: the guard, painted later, reaches down to y 40 over its
 * top at 38, and the pommel starts at y 56, one unit before its end at 57.
 */
const HILT = 'M-4 38H4L3.4 57H-3.4Z'

/**
 * A dot in the sword's own upright coordinates, in the same brown as the thin line that joins the
 * dots. That line repeats the five centres, so a star that moves needs its point in the line moved
 * too.
 */
const star = (x: number, y: number, size: number) => patch('#8a3a14', oval(x, y, size))

/** Cast by the gods from the copper of Mount Shou: sun, moon and stars above, mountains and rivers below. */
export const sword: readonly Layer[] = [
  shine('#ffe27a', 50, 50, 52, 0.75),
  stroke('#fffbe0', 'M22 14L34 26L29 30L42 42M92 60L80 54L82 62L68 60', 2, 'tail', 0.95),
  placed(
    53,
    47,
    0.9,
    45,
    rimmed(BLADE, GUARD, HILT),
    placed(0, 0, -1, 0, rimmed(GUARD)),
    ...pendant(0, 66, '#8fe0c8', '#c9382c'),
    form('#8a2a20>#4a1410', HILT, [stroke('#f3c55c', 'M-4 40L4 44M-4 45L4 49M-4 50L4 54', 1.4, 'even')], {
      line: 1,
      depth: 1.6,
    }),
    form('#ffe08a>#b8731f', 'M-6 56H6L7 61Q0 66 -7 61Z', [], { line: 1, depth: 2 }),
    form(
      '#fff6cc>#e2a93c',
      BLADE,
      [
        patch('#b8731f', 'M0 -64L7.6 -44L8.4 32H0Z', 0.34),
        stroke('#fffdf0', 'M-6.4 30L-5.8 -43L-0.8 -58', 1.6, 'both'),
        ...around(0, -34, 8, () => [patch('#b8401c', 'M-1 -4.6L0 -7L1 -4.6Z')]),
        patch('#b8401c', oval(0, -34, 3.6)),
        patch('#8a3a14', 'M1.4 -24.6C-4 -24 -4 -15.6 1.4 -15C-1 -17 -1 -22.6 1.4 -24.6Z'),
        star(-3.4, -10, 0.9),
        star(0.4, -7, 0.9),
        star(-2, -3.6, 0.9),
        star(2.6, -1.6, 0.9),
        star(-0.6, 2, 0.9),
        stroke('#8a3a14', 'M-3.4 -10L0.4 -7L-2 -3.6L2.6 -1.6L-0.6 2', 0.5, 'even'),
        patch('#8a3a14', 'M-7 17L-3.6 9L-1.4 13L1.4 7L6.4 17Z', 0.85),
        stroke('#8a3a14', 'M-7 21Q-3.6 18.6 0 21Q3.6 23.4 7 21M-7 25Q-3.6 22.6 0 25Q3.6 27.4 7 25', 0.9, 'even'),
      ],
      { line: 1.3, depth: 2 },
    ),
    // two dragon heads look outwards
    ...[-1, 1].map(side =>
      placed(
        0,
        0,
        side,
        0,
        form(
          '#ffe08a>#b8731f',
          GUARD,
          [patch('#a8301f', oval(20, 27.4, 1.4)), stroke('#7c4312', 'M4 32Q12 32 18 29', 1, 'tail')],
          { line: 1.1, depth: 2.2 },
        ),
      ),
    ),
    bead('#3fb08a', 0, 33.6, 4.6),
  ),
]
