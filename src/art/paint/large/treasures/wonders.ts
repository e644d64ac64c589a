/*
 * Draws the seal, the pearls, the fan and the banner as lists of layers in which later entries
 * cover earlier ones. Many joints depend on that: parts overlap a little, and the one in front is
 * painted last. Outlines that also need ink in small pictures are constants, used once by `rimmed`
 * and again by the body. The ring of pearls is 23 copies around the large one, alternating in size
 * and colour; as 23 is odd, the first and the last, which are neighbours, look alike.
 */
import { oval } from '../../../doll.ts'
import { inscription } from '../headgear.ts'
import { hem, stitched } from '../patterns.ts'
import { bead, form, type Layer, patch, placed, shine, stroke } from '../pen.ts'
import { around, rimmed } from './shapes.ts'

// Treasures of stone, pearls, feathers and silk, each in a box of 100 x 100.

const LOW_PEAK = 'M56 50L66 24L71 28L77 17L89 50Z'
/**
 * Painted after LOW_PEAK, so it stands in front where the two overlap between x 56 and 72. Both
 * end in a flat line at y 50 that the clouds cover. The snow and the shaded slope inside it repeat
 * its summit points, for example 40 6 and 52 12, and must change with them.
 */
const HIGH_PEAK = 'M12 50L22 30L27 33L40 6L47 17L52 12L72 50Z'
/**
 * Puffs along the top, a plain bent line below. That lower edge isn't meant to be seen: the golden
 * ledge and then BLOCK are painted over it.
 */
const CLOUDS =
  'M8 53C7 46 14 43 18 46C20 40 29 40 31 45C36 41 43 43 44 47C49 42 57 42 59 47C64 42 72 43 73 47C78 42 87 43 88 47C93 47 95 51 92 55L50 60Z'
/**
 * The top edge bows up to y 57.5 in the middle, while the ledge above it reaches down to 59.5, so
 * the two overlap and nothing shows between them. The hems and the light left side are drawn to
 * these edges by hand.
 */
const BLOCK = 'M11 60Q50 55 89 60L87 90Q50 96 13 90Z'

/** Half of the mountain that once held up the sky, cut to a seal. */
export const seal: readonly Layer[] = [
  shine('#ffb45a', 50, 84, 48, 0.75),
  rimmed(LOW_PEAK, HIGH_PEAK, CLOUDS, BLOCK),
  // the peaks that are left of it
  form('#7d93a0>#48606c', LOW_PEAK, [stroke('#dfeef2', 'M66 24L62 36M77 17L74 30', 1.6, 'tail')], {
    line: 1,
    depth: 4,
  }),
  form(
    '#92a9b2>#54707a',
    HIGH_PEAK,
    [
      patch('#f4fafa', 'M40 6L47 17L52 12L58 23L53 21L50 28L45 22L41 30L37 22L31 25Z', 0.95),
      patch('#2c4450', 'M52 12L72 50H56L53 36L58 30Z', 0.32),
      stroke('#2c4450', 'M37 28L32 44M45 30L47 46M24 36L21 48M59 32L62 46', 1.1, 'tail', 0.6),
    ],
    { line: 1.1, depth: 4 },
  ),
  // clouds at their feet
  form(
    '#fbf3dc>#d8c79a',
    CLOUDS,
    [stroke('#a98c4e', 'M18 46C22 47 21 51 17 51M44 47C48 48 47 52 43 52M73 47C77 48 76 52 72 52', 1.1)],
    { line: 0.9, depth: 2.4 },
  ),
  form('#e9c069>#b5782c', 'M7 55Q50 49 93 55L88 62Q50 57 12 62Z', [], { line: 1, depth: 2 }),
  form(
    '#c98f3c>#7c4a1c',
    BLOCK,
    [
      patch('#ffe3a0', 'M11 60Q22 58.4 33 57.6L34 93L13 90Z', 0.2),
      ...hem('#f0cf7e', 'M13 65Q50 60 87 65', 2.2, '#7c4a1c'),
      ...hem('#f0cf7e', 'M14 86Q50 92 86 86', 2.2, '#7c4a1c'),
      ...stitched('coil', '#ffe09a', [24, 76, 0.72], [76, 76, -0.72]),
    ],
    { line: 1.2, depth: 4 },
  ),
  form('#a8301f', 'M36 66Q50 64.6 64 66V86Q50 88 36 86Z', [inscription('番天', 50, 71.6, 9, '#ffe9b0')], {
    line: 0.9,
    depth: 1.6,
  }),
  // what it has struck
  ...[
    [6, 94, 3.4, 10],
    [95, 92, 4, 40],
    [21, 98, 2.4, 70],
    [80, 98, 2.6, 0],
  ].map(([x = 0, y = 0, size = 1, angle = 0]) =>
    placed(x, y, size / 4, angle, form('#b98a54>#6d4526', 'M-4 1L-1 -4L4 -2L3 3L-2 4Z', [], { line: 0.9, depth: 1.4 })),
  ),
]

/** Twenty-four pearls: one holds the sea, the others stand around it. */
export const pearls: readonly Layer[] = [
  shine('#7fe0f4', 50, 48, 50, 0.75),
  rimmed(oval(50, 48, 27)),
  stroke('#fff2c4', 'M50 9C74 9 89 28 89 48C89 70 72 87 50 87C28 87 11 70 11 48C11 28 26 9 50 9', 1.2, 'even', 0.8),
  ...around(50, 48, 23, index => [bead(index % 2 ? '#eefaff' : '#9fdcf0', 0, -39, index % 2 ? 4.2 : 3.5)]),
  form(
    '#bff0fa>#1f6f9c',
    oval(50, 48, 27),
    [
      patch('#0f4f7c', 'M20 56C28 46 34 60 42 54C50 47 56 62 64 54C70 48 76 56 80 54V80H20Z', 0.8),
      patch('#2f9cc0', 'M20 62C28 54 34 66 44 60C52 54 58 68 66 61C72 56 76 62 80 60V80H20Z', 0.9),
      // a wave that stands up in it
      form(
        '#e9fbff>#3fa9cc',
        'M26 66C30 50 40 40 54 40C64 40 70 46 69 53C68 59 60 60 58 55C60 56 63 55 63 52C62 47 54 47 50 52C46 58 50 66 60 70C48 76 34 74 26 66Z',
        [stroke('#1f6f9c', 'M32 64C36 54 42 47 52 45M40 68C40 60 43 54 48 50', 1.2, 'tail', 0.7)],
        { line: 0.8, depth: 2 },
      ),
      ...[
        [66, 42, 1.3],
        [71, 47, 1],
        [61, 36, 1],
      ].map(([x = 0, y = 0, size = 1]) => patch('#ffffff', oval(x, y, size), 0.95)),
      shine('#ffffff', 40, 34, 18, 0.75),
      patch('#ffffff', 'M31 37C34 29 42 25 49 26C43 28 37 32 34 39Z', 0.9),
    ],
    { line: 1.2, depth: 6 },
  ),
]

/**
 * Grows upwards from its turning point at 0, 0, with the quill starting 8 units above it. It is
 * the same on both sides of x 0, so feathers on the left and right of the fan need only an angle,
 * not a mirrored copy.
 */
const FEATHER = 'M-2 -8C-9 -28 -11 -52 -5 -66C-3 -70 3 -70 5 -66C11 -52 9 -28 2 -8Z'
/**
 * Starts at y 76, behind the bird's head, which is painted later and reaches down to y 88. The
 * upper end is therefore out of sight.
 */
const HANDLE = 'M46.4 76H53.6L52.6 98H47.4Z'
/**
 * Used for the ink as well as for the feathers, since the ink would no longer fit the shapes if
 * the two differed. It keeps the fan in the box: a feather reaches about 69 units from its turning
 * point, and at 56 degrees and full size its tip would lie near x -7; scaled, it ends near x 2.5.
 */
const FEATHER_SCALE = 0.83
/**
 * Listed from the outside in, because later feathers cover earlier ones and the middle one has to
 * lie on top. The order also sets the colours: `index % 4 < 2` takes the entries two by two, so
 * the pair at 56 degrees is light, the pair at 42 darker, and so on to a light one in the middle.
 * The ink of the whole fan is laid down before the first feather, or it would run across its
 * neighbours.
 */
const FEATHERS = [-56, 56, -42, 42, -28, 28, -14, 14, 0] as const
/**
 * Open lines, stroked twice: dark at width 4.2, then pale at 2.4, which leaves a dark edge of up
 * to 0.9 on either side. The roots at y 68 and 63 vanish under the head. Both sides are written
 * out, so a change to one has to be mirrored around x 50 by hand.
 */
const ANTLERS = 'M46 68C40 64 35 58 34 50M41 63C36 62 32 60 30 56M54 68C60 64 65 58 66 50M59 63C64 62 68 60 70 56'

/** Feathers of the wind's own bird, which has the antlers of a deer. */
export const fan: readonly Layer[] = [
  shine('#9ff0d4', 50, 48, 50, 0.6),
  stroke(
    '#e6fff6',
    'M3 62C0 34 18 8 50 4C72 2 90 14 95 32M10 78C14 86 22 92 30 94M97 54C97 66 90 80 80 86',
    2.2,
    'tail',
    0.85,
  ),
  rimmed(HANDLE),
  ...FEATHERS.map(angle => placed(50, 74, FEATHER_SCALE, angle, rimmed(FEATHER))),
  ...FEATHERS.map((angle, index) =>
    placed(
      50,
      74,
      FEATHER_SCALE,
      angle,
      form(
        index % 4 < 2 ? '#f6fffa>#5fb8a4' : '#e2faf0>#3f9488',
        FEATHER,
        [
          form('#2c7f86', 'M0 -66C6 -61 6 -50 0 -45C-6 -50 -6 -61 0 -66Z', [patch('#ffd468', oval(0, -55, 2.7))], {
            line: 0.5,
            depth: 1,
          }),
          stroke('#1f5a5a', 'M0 -8V-44', 1.1, 'tail', 0.8),
          stroke('#1f5a5a', 'M0 -20L-6 -29M0 -20L6 -29M0 -30L-8 -40M0 -30L8 -40', 0.7, 'tail', 0.5),
        ],
        { line: 1, depth: 2.4 },
      ),
    ),
  ),
  form('#8a5a34>#5a3420', HANDLE, [stroke('#e8c06a', 'M46 88L54 91M46 92L54 95', 1.3, 'even')], {
    line: 0.9,
    depth: 1.6,
  }),
  stroke('#5a3416', ANTLERS, 4.2, 'tail'),
  stroke('#fbe39c', ANTLERS, 2.4, 'tail'),
  // the bird's head
  form(
    '#ffe9a8>#b9762a',
    'M50 62C57 61 62 65 61 71C60 78 54 80 50 88C46 80 40 78 39 71C38 65 43 61 50 62Z',
    [
      patch('#7c3a16', 'M50 75L53.6 78Q51.6 83 50 88Q48.4 83 46.4 78Z', 0.85),
      patch('#1f4a50', 'M41 68L48 72.4L46 74.4Q42 73.4 41 68ZM59 68L52 72.4L54 74.4Q58 73.4 59 68Z'),
    ],
    { line: 1, depth: 2.4 },
  ),
  bead('#7fe0c4', 50, 65.6, 2.2),
]

/**
 * Ends in three points, the middle one lowest at y 98. The gold border inside the cloth traces the
 * same side edges, the right one from bottom to top, so any change to the sides is needed in both
 * places. The cloth is painted over the pole and the streamers, which show only where it leaves
 * them free.
 */
const CLOTH =
  'M22 23H78C74 38 80 50 76 64C74 74 78 82 84 90C74 90 68 86 65 79C63 87 57 93 50 98C46 92 45 86 46 79C40 88 30 92 18 90C26 82 27 74 25 64C22 50 27 38 22 23Z'
/**
 * Painted after the cloth, whose top at y 23 lies one unit above the lower edge of the rod at 24,
 * so the cloth seems to hang from behind it. The red beads cover the two ends.
 */
const ROD = 'M14 18H86L88 21L86 24H14L12 21Z'
/**
 * Two bulbs with a waist at y 12, where the red band is tied. Its bottom at y 22 falls within the
 * rod, and it is painted after the rod and the pole so that it stands in front of both and hides
 * the pole's upper end.
 */
const GOURD =
  'M50 1C53 1 54 3 53 5C57 6 57 11 54 12C59 14 59 22 50 22C41 22 41 14 46 12C43 11 43 6 47 5C46 3 47 1 50 1Z'

/** It flew out of a golden gourd, and all monsters follow its shadow. */
export const banner: readonly Layer[] = [
  shine('#c080ff', 50, 52, 50, 0.65),
  rimmed(CLOTH, ROD, GOURD),
  form('#7a4a36>#4a2a24', 'M47.6 12H52.4V99H47.6Z', [], { line: 0.9, depth: 1.4 }),
  // streamers at its sides
  ...[-1, 1].map(side =>
    placed(
      50,
      0,
      side,
      0,
      form(
        '#e8c06a>#a8502c',
        'M32 22H38C41 34 34 44 39 56C41 62 44 66 47 69C40 69 35 65 33 58C29 46 36 36 32 22Z',
        [],
        { line: 0.8, depth: 1.6 },
      ),
    ),
  ),
  form(
    '#7a4aa8>#2c1848',
    CLOTH,
    [
      patch('#e8b8ff', 'M22 23H32C28 38 33 50 31 64C30 76 26 84 18 90L25 64Z', 0.22),
      stroke('#1a0c2c', 'M38 26C36 44 41 60 37 80M64 26C67 44 61 60 66 78', 2.4, 'tail', 0.45),
      ...hem('#f0c868', 'M23 27.4H77', 2.6, '#7a3a1c'),
      stroke(
        '#f0c868',
        'M84 90C78 82 74 74 76 64C80 50 74 38 78 23M18 90C26 82 27 74 25 64C22 50 27 38 22 23',
        2.4,
        'even',
      ),
    ],
    { line: 1.2, depth: 4 },
  ),
  // the eye that calls them
  shine('#ffe27a', 50, 52, 24, 0.7),
  form(
    '#ffeaa0>#e08a2c',
    'M28 52C36 40 44 37 50 37C56 37 64 40 72 52C64 63 56 67 50 67C44 67 36 63 28 52Z',
    [
      form('#3a1458', oval(50, 52, 10), [patch('#8fff9a', 'M50 43C53.4 48 53.4 56 50 61C46.6 56 46.6 48 50 43Z')], {
        line: 0.8,
        depth: 2,
      }),
      patch('#ffffff', oval(54, 47.4, 1.8), 0.95),
    ],
    { line: 1.1, depth: 2.4 },
  ),
  stroke('#f0c868', 'M50 36V31M39 39L36 34M61 39L64 34M50 68V74M40 66L37 71M60 66L63 71', 1.8, 'tail'),
  form('#c98a3c>#7a4424', ROD, [stroke('#ffe3a0', 'M17 19.6H83', 0.9)], {
    line: 1,
    depth: 1.8,
  }),
  bead('#e2503c', 13, 21, 3.6),
  bead('#e2503c', 87, 21, 3.6),
  form('#ffe9a0>#d08a2c', GOURD, [stroke('#a8301f', 'M45 11.8H55', 1.8, 'even')], { line: 1, depth: 2.4 }),
  // two of those who came
  ...[
    [12, 74, 1],
    [89, 62, -0.86],
  ].map(([x = 0, y = 0, size = 1]) =>
    placed(
      x,
      y,
      size,
      0,
      form(
        '#c8ffd0>#3fa878',
        'M-7 -5C-5 -6 -4 -9 -5 -13C-1 -11 2 -9 4 -6C9 -3 9 4 4 7C2 12 -3 15 -9 14C-6 11 -7 8 -7 6C-10 3 -10 -2 -7 -5Z',
        [patch('#123a2c', 'M-4 -1L-0.6 0.6L-3.6 2ZM5 -1L2 0.6L5 2Z')],
        { line: 0.8, depth: 1.6 },
      ),
    ),
  ),
]
