/*
 * Makes heads and head pieces by laying new shapes over heads borrowed from other modules. The
 * borrowed layers are shared, so nothing here alters them: `redyed` wraps each one in a function
 * that, when painted, merges its own dyes over those of the caller. The given dyes win, and names
 * it does not mention keep the caller's colour. Within a list, what must stay visible, such as
 * eyes, teeth and mouth, comes after the face it lies on.
 */
import { beings } from './beings.ts'
import { glare } from './demonHeads.ts'
import { inscription } from './headgear.ts'
import { bead, type Dyes, form, type Layer, patch, placed, ridges, stroke } from './pen.ts'

// Heads of apes, tree spirits and men of stone, turned to the right, in the drawing of the doll "person".

/** A fin where people have an ear. */
export const earFin: readonly Layer[] = [
  form(
    'trim',
    'M89 86C80 80 70 66 54 56C56 64 60 68 62 72C56 72 50 72 46 74C54 78 60 82 64 85C60 88 57 92 56 97C68 96 82 96 90 94Z',
    [
      stroke('#ffffff', 'M86 86Q72 74 60 62M84 89Q66 82 52 75M85 92Q72 92 61 95', 1.3, 'tail', 0.75),
      stroke('#1d4a52', 'M86 84Q76 72 66 65M84 90.6Q72 87 62 85', 0.8, 'tail', 0.6),
    ],
    { line: 0.9, depth: 2.4 },
  ),
]

/** A spell that binds the dead, pasted to the forehead. */
export const spellPaper: readonly Layer[] = [
  form(
    '#f8dc7a>#e0b04a',
    'M102 50L121 48L123 92Q113 97 104 93Z',
    [
      inscription('冥', 112, 63, 15, '#b3261f'),
      stroke('#b3261f', 'M106 53L118 52M108 74L117 73.6M112.6 74V90M107 82Q112 79 118 82', 1.4, 'both', 0.9),
    ],
    { line: 0.8, depth: 2 },
  ),
]

/** The same with other colours. */
const redyed = (dyes: Dyes, layers: readonly Layer[]): readonly Layer[] =>
  layers.map(
    (layer): Layer =>
      (ctx, own) =>
        layer(ctx, { ...own, ...dyes }),
  )

/**
 * The leaf is drawn around its own origin, tip upward, reaching 15 to either side and above and 13
 * below, so x and y give the point it turns about rather than a corner. At scale 1.7 it is about
 * 51 wide. A negative angle leans the tip to the left and a positive one to the right.
 */
const mapleLeaf = (x: number, y: number, scale: number, angle: number, dye: string): Layer =>
  placed(
    x,
    y,
    scale,
    angle,
    form(
      dye,
      'M0 -15L3.4 -8L8.6 -11.6L8 -4.4L15 -3L8.6 2.4L10 9L1.4 5.4L0.8 13H-0.8L-1.4 5.4L-10 9L-8.6 2.4L-15 -3L-8 -4.4L-8.6 -11.6L-3.4 -8Z',
      [stroke('#7a1f14', 'M0 10V-13M0 4L12 -2.6M0 4L-12 -2.6M0 0L7.6 -9.6M0 0L-7.6 -9.6', 0.8, 'both', 0.7)],
      { line: 0.7, depth: 1.6 },
    ),
  )

/**
 * In `waterApe` only the borrowed ape is wrapped by `redyed`; the eyes and mouth added after it
 * are painted with the caller's dyes. `maple` puts four leaves and the twigs before the bark, so
 * that the bark hides their lower parts, and three more leaves at the end to lie on the brow. Its
 * rows mix numbers and strings, so each destructured item has the type of either; `Number` and
 * `String` settle that for the compiler and leave the values as they are.
 */
export const spiritHeads = {
  whiteEaredApe: [
    ...beings.ape,
    form(
      '#fffaf0',
      'M74 74C65 71 62 82 67 90C72 95 80 92 81 87Z',
      [patch('#e0b0a0', 'M74 78C69 77 68 83 71 87Q76 88 77 85Z')],
      {
        line: 0.9,
        depth: 1.6,
      },
    ),
  ],
  /** A white head with golden eyes and snowy teeth. */
  waterApe: [
    ...redyed({ robe: '#ffffff', shadeSkin: '#7ab0b8', lineSkin: '#1d4a54' }, beings.ape),
    ...glare('#f0b01c'),
    form(
      '#4a1418',
      'M99 98Q114 101.6 130 96.4Q127 107.6 114 108Q102 107 99 98Z',
      [patch('#fffaf0', 'M99 97L102.6 103L106 100L109.6 104L113.6 100.6L117.6 104L121 100L124.6 102.4L130 96Z')],
      { line: 0.9, depth: 0 },
    ),
    form('#fffaf0', 'M102 99.6L105 107.6L107.8 100.4ZM122 100L124.8 106.6L127 98Z', [], { line: 0.6, depth: 0.8 }),
  ],
  maple: [
    ...[
      [76, 50, 1.5, -50, '#c8402a'],
      [92, 34, 1.7, -22, '#e0702c'],
      [134, 46, 1.5, 46, '#c8402a'],
      [120, 32, 1.7, 20, '#d8502c'],
    ].map(([x, y, scale, angle, dye]) => mapleLeaf(Number(x), Number(y), Number(scale), Number(angle), String(dye))),
    stroke('#5a3c28', 'M92 50C88 40 80 36 76 28M118 48C122 36 130 34 134 24M84 62C74 60 68 54 60 56', 5, 'tail'),
    form(
      '#a07850>#6a4830',
      'M80 64L77 86L82 102L92 108L98 115L112 112L122 116L128 106L136 98L137 74L131 54L120 50L110 44L98 50L86 52Z',
      [
        stroke(
          '#2a1810',
          'M88 54Q84 74 88 104M98 50Q96 62 92 70M122 52Q128 64 130 74M110 46Q108 58 112 68M104 104Q106 110 104 114M132 86Q130 98 126 106',
          1.6,
          'both',
          0.7,
        ),
        ridges('#e0b888', 'M84 62Q80 82 86 100M116 50Q118 58 117 66', 3),
      ],
      { line: 1, depth: 4 },
    ),
    ...glare('#ff9a2a'),
    form('#5a3c28', 'M88 74L112 79L112 84L90 80ZM137 72L117 78.6L117.4 83L135 79Z', [], { line: 0.8, depth: 1.2 }),
    form('#a07850', 'M110 97L113 84L118 83L127 92L120 97Z', [], { line: 0.8, depth: 1.6 }),
    form(
      '#23120c',
      'M96 99L103 103.6L110 102L118 104.6L125 102L131 97L127 107L119 110L112 108.6L104 110L98 106Z',
      [patch('#ff9a2a', 'M99 103L104 106L111 104.6L118 107L128 101L125 106L118 109L111 107L104 108.6Z')],
      {
        line: 0.9,
        depth: 0,
      },
    ),
    mapleLeaf(104, 40, 1.3, -6, '#f0a03a'),
    mapleLeaf(82, 58, 1, -70, '#e8863a'),
    mapleLeaf(128, 50, 1, 60, '#f0a03a'),
  ],
  /** Grown out of a wall: the same stone as the guardian of the mountain, without his spell. */
  golem: [...beings.stoneHead, bead('#b89ae0', 113, 56, 5)],
} satisfies Readonly<Record<string, readonly Layer[]>>
