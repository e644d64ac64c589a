import { eyes, features as f } from '../faces.ts'
import { hairstyles as h } from '../hair.ts'
import { headgear as g } from '../headgear.ts'
import { form, type Layer, patch, placed, shine, stroke } from '../pen.ts'
import { mane } from './pelts.ts'

// Human faces on the bodies of beasts, birds and serpents, in the drawing of people's heads.

/** The middle of a head in the drawing of people. */
const MIDDLE = [108, 76] as const

/** Puts such a head onto another body. */
export const headAt = (x: number, y: number, scale: number, layers: readonly Layer[]): readonly Layer[] => [
  placed(x, y, scale, 0, placed(-MIDDLE[0], -MIDDLE[1], 1, 0, ...layers)),
]

const tusks: Layer = form(
  '#fffdf2>#d8c090',
  'M101 106C94 98 94 88 98 80C100 90 104 97 109 101ZM126 104C132 97 133 88 129 80C127 89 123 96 119 100Z',
  [],
  { line: 0.7, depth: 1.4 },
)

/** Hair that nobody has ever combed, around the whole head. */
const shock = mane({ on: [106, 74, 24, 26], from: -140, to: 40, count: 12, length: 26 }, { width: 0.34 })

export const mythFaces = {
  /** Keeps the mountain of the gods and its rules. */
  warden: [
    ...h.skull,
    ...f.warrior,
    ...eyes('fierce', '#d8902a'),
    ...f.sternBrows,
    ...f.nose,
    ...h.fullBeard,
    ...h.combed,
    ...g.serpentCrown,
  ],
  /** Stands before nine gates and looks east. */
  sentinel: [
    ...h.skull,
    ...f.warrior,
    ...eyes('fierce', '#5a9a4a'),
    ...f.bushyBrows,
    ...f.broadNose,
    ...f.stern,
    ...f.warPaint,
    ...h.goatee,
    ...h.combed,
    ...g.crownPin,
  ],
  /** Looks after a garden in the clouds. */
  gardener: [
    ...h.skull,
    ...f.man,
    ...eyes('hero', '#3a7a5a'),
    ...f.swordBrows,
    ...f.nose,
    ...f.smile,
    ...h.parted,
    ...g.wreath,
  ],
  /** Nobody could ever teach him anything. */
  brute: [
    ...shock,
    ...h.skull,
    ...f.warrior,
    ...eyes('fierce', '#e0a02a'),
    ...f.bushyBrows,
    ...f.broadNose,
    ...f.fangs,
    ...f.warPaint,
    ...h.swept,
    tusks,
  ],
  /** A shadow in the fog. */
  wraith: [
    ...shock,
    ...h.skull,
    ...f.warrior,
    ...eyes('fierce', '#8ae04a'),
    ...f.sternBrows,
    ...f.nose,
    ...f.fangs,
    stroke(
      '#8ae04a',
      'M94 93Q97 99 95 106M128 92Q126 98 128 103M108 56Q113 62 113 70M119 56Q115 62 115 70',
      2,
      'tail',
      0.85,
    ),
    ...h.swept,
    shine('#b8f07a', 102, 84, 11, 0.4),
    shine('#b8f07a', 125, 83, 9, 0.35),
  ],
  /** Walks through snow with his tail in his mouth. */
  snowman: [
    ...h.skull,
    ...f.warrior,
    ...eyes('phoenix', '#3a90d8'),
    ...f.bushyBrows,
    ...f.nose,
    ...f.calm,
    ...f.flowerMark,
    ...h.goatee,
    ...h.knot,
    ...h.combed,
    ...g.moonPin,
  ],

  /** Jumps when she sees anybody. */
  pheasant: [
    ...h.skull,
    ...f.girl,
    ...eyes('child', '#5fa0c8'),
    ...f.softBrows,
    ...f.nose,
    ...f.smile,
    ...h.bangs,
    ...g.featherPins,
  ],
  /** A woman by day, a bird by night. */
  nightbird: [
    ...h.skull,
    ...f.woman,
    ...eyes('maid', '#a84a7a'),
    ...f.willowBrows,
    ...f.nose,
    ...f.lips,
    ...f.flowerMark,
    ...h.parted,
    ...g.bonePin,
  ],
  /** The god of the northern sea, with two green snakes in his ears. */
  seaLord: [
    ...h.skull,
    ...f.warrior,
    ...eyes('fierce', '#3fb0a0'),
    ...f.sternBrows,
    ...f.broadNose,
    ...f.stern,
    ...h.goatee,
    ...h.combed,
    ...g.crownPin,
    ...[
      'M80 92C68 94 62 104 70 110C78 114 78 124 68 126',
      'M133 90C142 94 144 104 137 108C130 112 134 122 142 120',
    ].flatMap(d => [
      stroke('#1f4a34', d, 6.4, 'tail'),
      stroke('#5fbf7a', d, 4.4, 'tail'),
      stroke('#c8f0a0', d, 1.2, 'tail'),
    ]),
  ],

  /** A god who died, came back, and is hungry ever since. */
  fallenGod: [
    ...shock,
    ...h.skull,
    ...f.warrior,
    ...eyes('fierce', '#e0503a'),
    ...f.sternBrows,
    ...f.nose,
    ...f.fangs,
    patch(
      '#5a1f4a',
      'M90 92C96 98 96 106 92 112C88 106 86 98 90 92ZM130 90C126 96 126 104 128 108C132 102 133 96 130 90ZM113.6 54L118 62L113.6 72L109.4 62Z',
      0.85,
    ),
    ...h.swept,
  ],
  /** The god of the thunder marsh drums on his belly. */
  thunderer: [
    ...h.skull,
    ...f.warrior,
    ...eyes('fierce', '#f2c02a'),
    ...f.bushyBrows,
    ...f.broadNose,
    ...h.fullBeard,
    ...h.combed,
    ...g.crownPin,
  ],
} satisfies Readonly<Record<string, readonly Layer[]>>
