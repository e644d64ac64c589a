/*
 * Builds a table of headwear and head growths in which an entry is a list of layers: functions
 * that paint when called with a canvas context and a table of dyes. Small makers turn a few
 * numbers into a petal ring, a leaf, a plume or a horn, and the entries mix these with outlines
 * written as path strings in the coordinates of the head. Within a list, what lies behind comes
 * first; a hanging thread, for instance, precedes its beads. Dyes are names or hex codes,
 * sometimes two joined by ">". Names are resolved only while painting, so the same lists serve
 * figures of different colours.
 */
import { fonts } from '../../style.ts'
import { hem, scales } from './patterns.ts'
import { bead, folds, form, type Layer, patch, placed, ridges, shine, stroke } from './pen.ts'

// What is worn on the head or grows there, in the drawing of the doll "person".

/** Characters, one below the other. Figures are mirrored too: only such as read the same from both sides. */
export const inscription =
  (words: string, x: number, y: number, size: number, dye: string): Layer =>
  (ctx, dyes) => {
    // The font must be set before fillText runs, since canvas draws with whatever is current. A
    // font string that canvas cannot parse is ignored without an error, and the characters would
    // then appear in the font left by earlier painting. None of the four settings made here is put
    // back by this function.
    ctx.font = `bold ${size}px ${fonts.brush}`
    // Makes x the middle of the column instead of its left edge, so characters of different widths
    // stay in line below one another. The tall hat can therefore pass x = 105 without knowing how
    // wide its characters turn out.
    ctx.textAlign = 'center'
    // Makes y the middle of the first character, not of the whole column, which grows downwards
    // from there. The tall hat passes y = 2 and size 19, so its two characters are centred at 2
    // and at 2 + 19 * 1.04 = 21.76. A single character stays exactly at y, whatever its size.
    ctx.textBaseline = 'middle'
    // A name found in dyes gives the figure's own colour; any other string is used as a colour
    // itself, which is how '#a8261c' works. A pair joined by ">" does not belong here: canvas
    // ignores a fillStyle it cannot parse and keeps the previous one. The next line needs its
    // leading semicolon, or its bracket would be read as an index into dye. Spreading the string
    // there splits it by code points, so rare characters outside the basic plane stay whole; an
    // empty string paints nothing.
    ctx.fillStyle = dyes[dye] ?? dye
    ;[...words].forEach((word, i) => void ctx.fillText(word, x, y + i * size * 1.04))
  }

/** Beads on a thread that hang from a pin. */
const dangle = (x: number, y: number, length: number, dye: string): readonly Layer[] => [
  stroke('gold', `M${x} ${y}V${y + length}`, 0.8, 'even'),
  ...[0.3, 0.62, 1].map(share => bead(dye, x, y + length * share, share === 1 ? 1.9 : 1.3)),
]

/**
 * One petal is drawn pointing up from the origin and repeated at five angles 72 degrees apart,
 * which closes the circle of 360. The inner placing only turns; the outer one moves and sizes the
 * whole flower. Petals reach 11 units from the middle, so scale 0.95 gives a radius of about 10.5.
 * The gold bead comes last because it has to cover the spot where the petals meet.
 */
const flower = (x: number, y: number, scale: number, dye: string): Layer =>
  placed(
    x,
    y,
    scale,
    0,
    ...[0, 72, 144, 216, 288].map(angle =>
      placed(
        0,
        0,
        1,
        angle,
        form(dye, 'M0 -1C-6 -4 -5 -11 0 -11C5 -11 6 -4 0 -1Z', [stroke('#ffffff', 'M0 -3V-9', 1, 'both', 0.5)], {
          line: 0.7,
          depth: 1.6,
        }),
      ),
    ),
    bead('gold', 0, 0, 2.4),
  )

/**
 * The stem end is the origin and the tip lies at y = -21, so x and y say where the leaf is
 * attached and angle 0 points it straight up. Negative angles lean left and positive ones right.
 * The wreath relies on this: it picks the lighter green when the angle is above 0, the darker one
 * otherwise. At its scale of 0.9 a leaf is 18.9 units long. The veins keep their dark green
 * whatever dye is passed.
 */
const leaf = (x: number, y: number, angle: number, scale = 1, dye = '#7aa84a'): Layer =>
  placed(
    x,
    y,
    scale,
    angle,
    form(
      dye,
      'M0 0C-7 -5 -7 -15 0 -21C7 -15 7 -5 0 0Z',
      [stroke('#2f5a2a', 'M0 -1V-19M0 -6L-4 -10M0 -6L4 -10M0 -11L-3.6 -15M0 -11L3.6 -15', 0.7, 'both', 0.8)],
      { line: 0.7, depth: 2 },
    ),
  )

/**
 * Grows from its quill at x, y, like a leaf from its stem. The outline is 31 units tall but the
 * scale is length / 30, so a plume comes out slightly longer than asked: length 54 gives scale 1.8
 * and about 55.8 units. Width grows by the same factor, so long plumes are also broad. In the dye
 * pair the tip colour stands first, although it is the last parameter; swapping the two turns the
 * feather's colouring round.
 */
const plume = (x: number, y: number, angle: number, length: number, dye: string, tip: string): Layer =>
  placed(
    x,
    y,
    length / 30,
    angle,
    form(
      `${tip}>${dye}`,
      'M0 0C-7 -8 -8 -22 1 -31C7 -22 7 -8 0 0Z',
      [
        stroke(
          '#2a1a1a',
          'M0 0Q0 -16 1 -28M0 -8L-5 -14M0 -8L5 -14M0 -14L-5 -20M0 -14L5 -20M0.4 -20L-3 -25M0.4 -20L4 -25',
          0.7,
          'both',
          0.55,
        ),
      ],
      { line: 0.7, depth: 2 },
    ),
  )

/**
 * Unlike leaf and plume, a horn is not placed: outline and rings are both given in the coordinates
 * of the head. Moving or reshaping one means editing both strings, or the rings slide off the
 * horn. Each M in rings starts a separate groove. Left and right horns are drawn separately, not
 * mirrored, so a change to one side does not reach the other.
 */
const horn = (d: string, rings: string, dye = '#efe3c4'): Layer =>
  form(dye, d, [stroke('#6f5636', rings, 1, 'both', 0.7)], { line: 0.9, depth: 4 })

/** Horsehair that blows behind a helmet. */
const crest: readonly Layer[] = [
  form('red', 'M100 32C92 8 64 2 46 20C40 30 40 40 44 50C52 36 62 34 74 38C84 40 94 38 100 36Z', [
    folds('red', 'M98 32Q76 14 52 32M96 34Q78 26 58 34', 3),
    ridges('red', 'M90 18Q70 10 56 20', 2.4),
  ]),
]

/**
 * Stands apart from the table because two entries use it: alone, and after the crest, which comes
 * first so that the steel covers its root. A change here shows in both. The outline runs up and
 * over the skull, then back along an inner curve, leaving the face open. The front spike is widest
 * at y = 46, from x = 106 to 121, and the bead sits in the middle of that width. Its dye is the
 * name robe, so the stone follows the colour of the clothes.
 */
const bareHelmet: readonly Layer[] = [
  form(
    'steel',
    'M72 96C60 56 74 34 105 32C137 34 144 58 138.6 90L131.6 84C132 68 122 58 106 58C92 60 85 70 86 96Q80 104 72 96Z',
    [scales('#1d1a22', [66, 64, 24, 44], 7), ridges('steel', 'M80 54Q88 42 102 38M120 40Q130 46 134 58', 4)],
  ),
  ...hem('gold', 'M79 72Q106 46 137.4 68', 5.4, '#7a4c14'),
  form('gold', 'M108 32L112 18L116 32L121 46L113.6 58L106 46Z', [], { line: 0.8, depth: 2.4 }),
  bead('robe', 113.6, 46, 3.4),
]

/**
 * Satisfies checks that every entry is a list of layers yet keeps the exact keys, so a misspelt
 * name fails to compile. The face is turned to the right: several brow ornaments centre near x =
 * 113.6, not midway along their bands. The moonPin beads follow a parabola that is 62 at x = 70
 * and 142 and highest at 106; x = 92 gives 62 - 0.0108 * 22 * 50 = 50.1, just above the band. In
 * the wreath, the zero defaults cover numbers the type cannot promise; its rows supply all three.
 */
export const headgear = {
  /** A band around the brow whose ends blow away behind the head. */
  headband: [
    form(
      'robe',
      'M80 68C66 62 58 70 46 66C50 74 60 78 70 76C60 82 56 92 46 94C58 98 74 90 82 76Z',
      [folds('robe', 'M78 70Q64 72 52 69M79 75Q66 84 54 92', 2.4)],
      { line: 0.8, depth: 2 },
    ),
    form(
      'robe',
      'M77 68.6Q106 49 137.4 67L137.4 74.6Q106 57.4 77.6 77Z',
      [folds('robe', 'M80 74Q106 56 136 72', 1.6, 'both'), ...hem('trim', 'M77 69.6Q106 50.4 137.4 68', 1.4)],
      { line: 0.8, depth: 2 },
    ),
    form('gold', 'M113 53L118 59L125 61L118.6 64.6L114.6 71L110 64.6L103 62L109.6 58.6Z', [], { line: 0.8, depth: 2 }),
    bead('red', 114, 61.8, 3),
  ],
  moonPin: [
    form('#e9eef6', 'M97 24C84 20 78 34 86 42C92 47 101 44 103 38C96 41 89 36 91 30C92 27 94 25 97 24Z', [], {
      line: 0.8,
      depth: 2,
    }),
    bead('#bcd0f4', 98, 34, 2.6),
    form('#e9eef6', 'M78 62Q106 42 137 60L136.6 63.4Q106 46.4 78.6 66Z', [], { line: 0.6, depth: 1 }),
    form('#dfe8fa', 'M113.6 50L117 57L113.6 64L110.2 57Z', [], { line: 0.7, depth: 1.6 }),
    ...[84, 92, 124, 132].map(x => bead('#f4f8ff', x, 62 - 0.018 * (x - 70) * (142 - x) * 0.6, 1.5)),
    ...dangle(74, 62, 22, '#bcd0f4'),
    ...dangle(79, 62, 17, '#f4f8ff'),
  ],
  flowerPins: [flower(83, 50, 0.95, '#e88aa0'), flower(74, 60, 0.66, '#f6c8cc'), ...dangle(72, 66, 18, '#e88aa0')],
  lotusRibbons: [
    form('red', 'M82 50C74 46 66 52 58 50C64 58 72 60 82 54ZM84 54C80 62 74 66 72 74C80 72 86 64 87 56Z', [], {
      line: 0.7,
      depth: 1.6,
    }),
    form('red', 'M118 43C124 48 130 48 138 54C138 46 130 40 120 39Z', [], { line: 0.7, depth: 1.6 }),
    flower(84, 50, 0.6, '#f3a0b4'),
    flower(119, 41, 0.56, '#f3a0b4'),
    form('gold', 'M80 66Q106 50 136 65L136 68Q106 54 80.4 70Z', [], { line: 0.6, depth: 1 }),
    bead('red', 113.6, 57.6, 2.6),
  ],
  featherPins: [
    plume(72, 54, -62, 32, '#3f87b6', '#e9f6fb'),
    plume(74, 58, -96, 26, '#2f6a9a', '#e8503a'),
    plume(126, 44, 34, 24, '#3f87b6', '#e9f6fb'),
    bead('gold', 76, 56, 3),
    bead('red', 126, 44, 2.4),
  ],
  foxEars: [
    form(
      'hair',
      'M74 66C64 46 64 26 68 10C84 18 96 32 102 46Z',
      [
        patch('#d9607a', 'M77 56C70 42 70 30 72 20C82 26 90 36 94 46Z', 0.85),
        stroke('#fffaf0', 'M78 58Q80 44 75 28M84 54Q84 42 78 32M90 50Q88 42 82 36', 2, 'tail'),
      ],
      { line: 0.9, depth: 3 },
    ),
    form(
      'hair',
      'M110 44C114 28 124 14 138 6C144 22 144 44 139 62Z',
      [
        patch('#d9607a', 'M116 44C120 32 128 22 135 16C138 28 138 42 136 54Z', 0.85),
        stroke('#fffaf0', 'M121 46Q122 34 131 22M128 50Q128 38 134 28', 2, 'tail'),
      ],
      { line: 0.9, depth: 3 },
    ),
    ...[flower(86, 56, 0.72, '#d9485e')],
    ...dangle(79, 62, 18, '#f6d27a'),
  ],
  bonePin: [
    form('#d8cba8', 'M66 36L132 20L133 23.4L67 39.6Z', [], { line: 0.7, depth: 1 }),
    // the red lilies that grow along the river of the dead
    placed(
      126,
      24,
      0.9,
      10,
      ...[-70, -45, -20, 5, 30, 55, 80].map(angle =>
        placed(
          0,
          0,
          1,
          angle,
          stroke('#d23a34', 'M0 0C-2 -8 4 -14 9 -12', 2.2, 'tail'),
          stroke('#e8705a', 'M0 0Q1 -12 6 -18', 0.7, 'tail'),
        ),
      ),
    ),
    ...dangle(68, 38, 20, '#8fb0b0'),
  ],
  hairpin: [
    form('gold', 'M72 37L126 25.6L126.8 29.4L72.8 40.8Z', [], { line: 0.8, depth: 1 }),
    bead('trim', 128, 27, 3.4),
  ],
  /** The small cap over the knot of men of rank. */
  crownPin: [
    form(
      'gold',
      'M92 43C86 36 88 27 95 25C97 17 112 17 114 25C121 27 122 36 116 43Q104 37 92 43Z',
      [stroke('#6a4312', 'M98 39Q94 30 99 24M104 38V21M110 39Q115 30 109 24', 1, 'both', 0.8)],
      { line: 0.8, depth: 2.4 },
    ),
    form('gold', 'M74 37L136 26L136.4 29L74.4 40.4Z', [], { line: 0.7, depth: 1 }),
    bead('#7fc4a4', 104, 31, 2.8),
    bead('trim', 136, 27.6, 2.6),
  ],
  judgeCap: [
    form(
      '#26222c',
      'M70 50C54 40 34 42 26 52C38 60 58 60 74 58ZM138 46C150 36 158 36 164 42C160 54 150 56 137 54Z',
      [stroke('gold', 'M70 52Q48 44 32 52M140 49Q152 41 160 44', 1)],
      { line: 0.9, depth: 2 },
    ),
    form(
      '#2c2733',
      'M73 66C70 44 74 38 84 37C82 14 92 8 105 8C120 8 127 16 125 36C136 38 140 48 138.6 64Q106 46 73 66Z',
      [
        ridges('#4a4458', 'M90 14Q86 26 88 36M118 38Q130 42 134 54', 3),
        folds('#2c2733', 'M84 38Q104 32 125 37', 3, 'both'),
      ],
    ),
    ...hem('gold', 'M73 62Q106 43 139 60', 5, '#7a4c14'),
    form('#7fc4a4', 'M98 20H114V34H98Z', [patch('#ffffff', 'M100 22H107V28H100Z', 0.4)], { line: 0.9, depth: 2 }),
    ...hem('gold', 'M97 19H115V35H97Z', 1.6),
  ],
  strawHat: [
    form('#d9b060>#a87838', 'M40 70C52 56 82 28 100 16C122 28 148 50 162 66C124 50 78 52 40 70Z', [
      stroke(
        '#7a5222',
        'M100 17Q70 42 48 66M100 17Q84 40 66 61M100 17Q96 40 88 56M100 17Q108 38 112 54M100 17Q122 38 136 58M100 17Q132 42 154 63',
        0.9,
        'both',
        0.8,
      ),
      stroke('#7a5222', 'M84 30Q102 23 118 30M70 42Q102 32 134 44M55 56Q102 40 150 58', 0.8, 'both', 0.6),
    ]),
    ...hem('#8a5a28', 'M39 70.6Q78 50 102 52Q128 52 163 67', 2.6, '#e8c884'),
    stroke('red', 'M80 62C80 82 90 104 104 112M136 62C136 82 130 100 118 110', 1.4, 'even'),
  ],
  tallHat: [
    form('#f6f2e8', 'M74 62C78 36 82 4 88 -16Q106 -22 122 -16C128 8 134 36 138 60Q106 44 74 62Z', [
      folds('#e6e0d2', 'M84 50Q88 16 92 -12M130 50Q124 16 120 -12', 4),
      ridges('#ffffff', 'M98 40Q98 10 100 -14', 3),
    ]),
    inscription('大吉', 105, 2, 19, '#a8261c'),
    form(
      '#2b2730',
      'M73 62.6Q106 42 139 60.6L139 67Q106 50.6 73.4 70Z',
      [stroke('#8f8a9a', 'M76 65Q106 47 137 63', 0.8)],
      { line: 0.8, depth: 1.4 },
    ),
  ],
  wreath: [
    ...[
      [78, 74, -66],
      [84, 64, -34],
      [95, 57, -52],
      [106, 53, -20],
      [112, 53, 34],
      [122, 56, 18],
      [131, 62, 60],
      [136, 70, 40],
    ].map(([x = 0, y = 0, angle = 0]) => leaf(x, y, angle, 0.9, angle > 0 ? '#8fbf54' : '#6a9a44')),
    bead('red', 90, 61, 2.4),
    bead('red', 117, 54, 2.4),
    bead('#e8b83a', 101, 55, 2),
  ],
  bullHorns: [
    horn('M84 50C66 50 52 36 56 8C64 24 78 32 96 38Z', 'M68 42Q74 36 76 30M62 34Q68 28 70 22M58 24Q62 20 63 16'),
    horn(
      'M118 38C134 34 144 20 144 0C156 22 152 44 134 54Z',
      'M136 32Q142 36 146 42M141 24Q147 26 151 30M144 14Q149 16 151 18',
    ),
  ],
  warHorns: [
    horn(
      'M82 56C54 60 34 40 38 2C48 28 66 38 92 40Z',
      'M64 52Q70 44 72 36M52 44Q60 36 62 30M44 32Q50 26 53 20M40 18Q44 15 46 11',
      '#c8b48c',
    ),
    horn(
      'M124 40C146 36 156 16 152 -10C172 20 166 52 138 60Z',
      'M142 36Q150 42 152 50M150 26Q157 31 161 38M153 14Q160 18 164 22',
      '#c8b48c',
    ),
  ],
  antlers: [
    form(
      '#a87848',
      'M86 48C76 40 66 40 56 44C60 38 66 35 70 34C64 28 54 26 46 28C52 22 62 22 68 26C66 18 66 10 70 2C74 10 74 20 76 28C82 32 90 38 94 42Z',
      [stroke('#5a3618', 'M90 44Q78 34 70 28M76 32Q72 20 70 8', 0.9, 'both', 0.7)],
    ),
    form(
      '#a87848',
      'M116 42C122 36 128 30 132 26C132 16 134 8 140 0C142 10 140 18 139 24C146 20 154 20 160 25C152 25 146 28 142 32C148 34 152 38 154 43C144 40 134 42 126 48Z',
      [stroke('#5a3618', 'M120 44Q132 32 138 26M137 28Q138 14 140 6', 0.9, 'both', 0.7)],
    ),
  ],
  flames: [
    form(
      '#ffb43a>#d8382a',
      'M72 72C54 54 58 32 68 20C68 32 74 36 80 36C74 18 86 2 98 -8C96 8 102 16 108 20C110 8 118 0 128 -4C122 10 128 20 134 28C138 22 142 18 148 18C150 36 150 54 138 70C126 48 86 48 72 72Z',
      [
        patch(
          '#ffe27a',
          'M84 54C76 42 80 32 88 24C90 34 96 38 100 38C98 26 102 18 108 30C112 36 118 34 122 26C124 36 130 42 128 54C114 46 98 46 84 54Z',
          0.8,
        ),
        stroke('#fff6c8', 'M90 48Q88 38 90 32M106 44Q106 34 104 28M121 46Q124 38 122 34', 2.4, 'tail', 0.8),
      ],
      { line: 0.8, depth: 0 },
    ),
    shine('#ff9a3a', 106, 30, 46, 0.24),
  ],
  plumes: [
    plume(88, 48, -64, 44, '#e8763a', '#fff0d8'),
    plume(92, 44, -38, 50, '#d8502c', '#ffd98a'),
    plume(100, 42, -14, 54, '#e8763a', '#fff0d8'),
    plume(110, 42, 10, 48, '#d8502c', '#ffd98a'),
    plume(120, 45, 34, 40, '#e8763a', '#fff0d8'),
  ],
  /** Holds the plumes, before the hair. */
  plumeBand: [
    form('gold', 'M78 60Q106 40 137 58L137 64Q106 47.4 78.6 67Z', [], { line: 0.8, depth: 1.4 }),
    bead('#5aa8d8', 113.6, 52.6, 3.4),
  ],
  /** The beak of the feathered people. */
  beak: [
    form(
      '#f2b23a>#c87a1c',
      'M108.6 90C114 86 121 86.6 126 90C134 92 140 97 143 103.6C136 101.6 130 102 124 104C118 106 111 104 108.6 98Z',
      [stroke('#7a4210', 'M110 98.6Q124 96 141 102.6', 1.1), patch('#7a4210', 'M121 91.6L125 93L121.6 94Z')],
      { line: 0.8, depth: 2.4 },
    ),
  ],
  halfMask: [
    form(
      '#fbf6ec',
      'M114 55C130 52 137 62 134 82C132.6 92 126 102 118 108C113 104 113.6 98 117.4 95C113 90 112 84 115 78C111 72 111 62 114 55Z',
      [
        patch('#1d1418', 'M119.4 83Q124 77.6 130 81Q127 87.6 122 87Z'),
        stroke('#b3261f', 'M118 74Q125 68 132 73M121 92Q124 97 122 103M126 90Q128 94 127 98', 1.7, 'tail'),
        patch('#b3261f', 'M122 58Q126 62 123 68Q119 63 122 58Z'),
      ],
      { line: 0.8, depth: 2 },
    ),
    flower(82, 54, 1.05, '#c8304a'),
    flower(72, 64, 0.7, '#7a2a6a'),
    ...dangle(71, 70, 18, '#e8788a'),
  ],
  /** A phoenix crown, with snakes for its pins. */
  serpentCrown: [
    stroke(
      '#7a4c14',
      'M84 46C70 44 58 34 62 22C66 14 76 18 72 26M128 42C142 38 152 26 147 15C142 8 133 13 138 20',
      4.6,
      'tail',
    ),
    stroke(
      '#f2c95a',
      'M84 46C70 44 58 34 62 22C66 14 76 18 72 26M128 42C142 38 152 26 147 15C142 8 133 13 138 20',
      3,
      'tail',
    ),
    bead('#4fae8a', 72.6, 26, 2.4),
    bead('#4fae8a', 138, 20, 2.4),
    form(
      'gold',
      'M80 57C74 46 78 36 87 37C87 26 94 22 99 25C100 15 111 13 114 23C121 19 127 24 126 33C135 33 139 43 135 54Q106 39 80 57Z',
      [
        stroke(
          '#6a4312',
          'M84 51C82 44 88 41 91 45M95 44C91 36 96 30 102 35M107 38C103 26 111 22 115 31M117 40C117 32 124 31 126 38M127 47C127 41 133 41 133 48',
          1,
          'both',
          0.8,
        ),
      ],
    ),
    ...hem('#fff0c0', 'M80 56Q106 38.6 135.4 53', 2.2),
    form('#4fae8a', 'M106 26L111 33L106 41L101 33Z', [patch('#ffffff', 'M106 27L109 32L105 33Z', 0.6)], {
      line: 0.7,
      depth: 1.6,
    }),
    bead('#d8483a', 91, 43, 2.2),
    bead('#d8483a', 124, 40, 2.2),
    form('#e8c35a', 'M106 50L110 57L106 65L102 57Z', [], { line: 0.7, depth: 1.4 }),
    ...dangle(78, 58, 24, '#4fae8a'),
    ...dangle(83, 57, 17, '#d8483a'),
    ...dangle(136, 55, 22, '#4fae8a'),
  ],
  bareHelmet,
  helmet: [...crest, ...bareHelmet],
  hood: [
    form(
      'robe>robeDeep',
      'M62 116C48 52 66 26 104 24C150 28 152 66 141 102L132 96C137 62 128 50 108 49C88 50 82 66 85 108Q74 120 62 116Z',
      [
        folds('robe', 'M98 28Q70 46 70 106M110 27Q82 44 78 108M122 30Q136 46 137 92', 5),
        ridges('robe', 'M84 36Q68 54 68 84', 4),
        ...hem('trim', 'M85.6 107C81 66 88 50 108 48.4C128 50 137.6 62 132.6 96', 4.4),
      ],
    ),
  ],
} satisfies Readonly<Record<string, readonly Layer[]>>
