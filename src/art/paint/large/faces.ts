/*
 * Builds the painted parts of a face as layers, functions that take a canvas context and the dyes
 * and paint when they are called. A head starts with the ear and lays one of four outlines over
 * it. Eyes and brows are drawn around a point, once as they stand and once mirrored and narrowed
 * for the far side. Noses, mouths and marks are given straight in the drawing's coordinates, so
 * they fit only while the four outlines keep their place. The table of features is filled when the
 * module loads, whereas eyes are built on request from a kind and an iris colour.
 */
import { darker, lighter, oval, sheer, wash } from '../brush.ts'
import { outline } from './outlines.ts'
import { form, type Layer, patch, placed, shine, stroke } from './pen.ts'

// Faces, turned to the right. All of them lie in the drawing of the doll "person".

const MAN =
  'M84 77C84 88 86 95 93 101C99 106 107 110.5 114 110C120 109 127 101.5 130.5 93.5C133 88 133.4 84 133 78C133 60 125 50 108 50C92 50 84 61 84 77Z'
/**
 * Shares the crown with MAN, down to 84 77 on the left and 133 78 on the right; the jaw is what
 * differs, fuller at the corner and with the chin at 111.8 instead of 110.
 */
const WARRIOR =
  'M84 77C84 89 85.4 97 91.6 104C98 109.6 107 112.4 114 111.8C121 111 128.8 104 131.6 95.4C133.6 89 133.8 84 133 78C133 60 125 50 108 50C92 50 84 61 84 77Z'
const WOMAN =
  'M84.5 77C84.5 87 88 95 95 101C101 106.5 108 111 113.6 110.4C118.6 109.4 125.6 101.6 129.6 93.6C132 88.4 132.8 84 132.4 78C132 60 124 50 108 50C92 50 84.5 61 84.5 77Z'
/**
 * The chin ends at 109 and the cheeks swell lower and wider than in the other outlines. The crown
 * still passes 108 50, which keeps hair and features that suit one outline in place on the next.
 */
const CHILD =
  'M82.5 78C81.5 90 87 99 95 104C101 107.6 108 109.8 114 109C121 107.6 129 101 132.4 93C134.6 87 134.4 82 134 77C133 60 125 50 108 50C92 50 84 61 82.5 78Z'

/**
 * The ear reaches right to about 85, slightly past the face's left edge near 84, so the face has
 * to be painted after it to cover the seam.
 */
const ear: Layer = form(
  'skin',
  'M85 78C80 74 75.6 77 76.4 83C77 89 80.4 94 85 92Z',
  [stroke('shadeSkin', 'M84 81C80.6 78.6 78.6 81 79.6 85C80 88 82 89 84 88.6', 1, 'both', 0.8)],
  { line: 0.7, depth: 2 },
)

/**
 * The shade under the hair spans 80 to 136, wider than each of the four outlines, so one patch
 * serves them all. The cheeks argument is the strength of the blush, from 0.08 for the warrior to
 * 0.4 for the girl; the nearer cheek gets the larger spot, 9 against 7.
 */
const head = (d: string, cheeks: number): readonly Layer[] => [
  ear,
  form(
    'skin',
    d,
    [
      // under the hair and along the jaw
      patch('shadeSkin', 'M80 50H136V66C124 60 112 66 104 70C96 74 90 78 88 92L84 96Z', 0.34),
      stroke('shadeSkin', 'M86 92C92 102 104 109 114 109C121 107 127 100 131 92', 4, 'both', 0.3),
      shine('#e0604e', 98, 95, 9, cheeks),
      shine('#e0604e', 127, 94, 7, cheeks),
    ],
    { line: 0.75, depth: 0 },
  ),
]

/**
 * The table of eyes is a Record over this union, so a new kind does not compile until it has an
 * entry there.
 */
type EyeKind = 'hero' | 'phoenix' | 'maid' | 'child' | 'fierce' | 'old' | 'beast'

interface Eye {
  /**
   * Has to be a closed path: it is filled as the eyeball and then used as the clip for iris, pupil
   * and lid shadow.
   */
  readonly white: string
  /**
   * Drawn twice, first broad and faint inside the white as a shadow, then at lidWidth as the dark
   * lid, whose ends may run past the white.
   */
  readonly lid: string
  readonly lidWidth: number
  readonly crease: string
  readonly lower: string
  /**
   * The last two numbers are half sizes, since the colour wash runs from y - high to y + high. The
   * first one counts only for an eye that is not mirrored.
   */
  readonly iris: readonly [x: number, y: number, across: number, high: number]
  /**
   * Left out by a kind whose lid is enough by itself; the stroke is then skipped.
   */
  readonly lashes?: string
}

/** The nearer eye around its middle; the outer corner lies to the left. */
const eyeKinds: Readonly<Record<EyeKind, Eye>> = {
  hero: {
    white: 'M-7.4 -1.6Q-2.6 -5.4 3 -3.4Q6 -1.8 7 2.6Q2.4 4.8 -2.8 3.8Q-6 2.4 -7.4 -1.6Z',
    lid: 'M-8.8 -3Q-7.4 -2.6 -6.4 -3.4Q-2.2 -6.6 3.2 -4.2Q6.2 -2.6 7.6 3',
    lidWidth: 3,
    crease: 'M-6.4 -6Q-1.8 -8.4 4.4 -6',
    lower: 'M-5.6 3Q-1 5.6 4.6 4.2',
    iris: [0.6, -0.5, 3.4, 4.3],
  },
  phoenix: {
    white: 'M-7.6 -1.2Q-2.6 -6 3 -3.8Q6 -2 7 2.6Q2.4 5.2 -2.8 4Q-6 2.6 -7.6 -1.2Z',
    lid: 'M-10.6 -4.4Q-8.4 -2 -6.6 -3Q-2.2 -7 3.2 -4.6Q6.2 -2.8 7.4 2.8',
    lidWidth: 2.5,
    crease: 'M-7 -5.6Q-1.8 -9 4.4 -6.4',
    lower: 'M-5.6 3Q-1 5.8 4.6 4.4',
    iris: [0.6, -0.4, 3.6, 4.7],
  },
  maid: {
    white: 'M-7.2 0Q-4.4 -7.4 1.8 -6.6Q6 -5 6.8 2.4Q3 6.6 -2 6Q-5.8 4.4 -7.2 0Z',
    lid: 'M-10.4 -3.4Q-7.8 -0.8 -6.8 -2Q-4 -8.4 2 -7.4Q6.2 -5.6 7.2 1.8',
    lidWidth: 2.3,
    crease: 'M-6.4 -6.6Q-2 -11 4 -8.8',
    lower: 'M-4.6 5Q-0.6 7.2 4 5.6',
    iris: [0.4, -0.4, 4.3, 6],
    lashes: 'M-7.4 -2.4Q-9.6 -4.6 -11.6 -6.6M-6 -4.4Q-7.6 -6.8 -9.2 -8.6',
  },
  child: {
    white: 'M-7 0Q-5 -8 1.4 -7.4Q6.4 -6 6.8 2Q3.6 7.4 -1.6 7Q-6 5.4 -7 0Z',
    lid: 'M-8.6 -1.8Q-6.8 -1.2 -6.2 -3Q-4 -9 1.6 -8.2Q6.4 -6.6 7.2 0.6',
    lidWidth: 2.4,
    crease: 'M-5 -9Q0 -11.6 4.6 -9.4',
    lower: 'M-3.6 6.6Q-0.4 8 3.4 6.8',
    iris: [0.2, -0.2, 4.8, 6.5],
  },
  fierce: {
    white: 'M-7.8 -3.4Q-1 -5.6 7 1Q6 5.4 0.6 5.4Q-5.6 4.4 -7.8 -3.4Z',
    lid: 'M-8.8 -5Q-8 -4.4 -7 -4.2Q-0.6 -5.8 7.8 1.6',
    lidWidth: 2.9,
    crease: 'M-7 -7.6Q-0.4 -9 6.6 -3.6',
    lower: 'M-6.4 1.6Q-3 6.6 4.4 5.6',
    iris: [0.6, 0.2, 2.9, 3.6],
  },
  old: {
    white: 'M-7 0Q-2.4 -3.8 3 -2.2Q5.6 -1 6.6 2.2Q2.4 4 -2.6 3.2Q-5.6 2.4 -7 0Z',
    lid: 'M-9.4 0.6Q-8 0 -6.8 -0.8Q-2.4 -4.6 3 -3Q6 -1.6 7.2 2.4',
    lidWidth: 2,
    crease: 'M-7.4 -3.4Q-2 -7 4.4 -5.2M-9.6 3.6Q-11.4 4.4 -12.4 6M-9.4 1.6Q-11.6 1.4 -13 2',
    lower: 'M-6 4Q-1 6.8 4.4 4.8',
    iris: [0.6, -0.2, 3, 3.6],
  },
  beast: {
    white: 'M-7 -1C-5 -7 2 -8 6 -3C8 0 7.6 4 6 5C1 7.6 -5 5 -7 -1Z',
    lid: 'M-8.6 0C-6 -8.6 3 -9.6 7.2 -4Q8.8 -1 9.4 4.6',
    lidWidth: 2.6,
    crease: 'M-6 -8Q0 -12.4 6.6 -8.6',
    lower: 'M-6.6 2.6C-3 7.6 3 8 7.4 5.6',
    iris: [1.2, -0.6, 5, 5.8],
  },
}

/**
 * The face is turned, so the far eye and brow appear at 76% of the near width. Their height stays
 * the same.
 */
const FAR_EYE = 0.76

/** An eye around a point; with a negative width its outer corner lies to the right. */
export function eyeAt(kind: EyeKind, iris: string, x: number, y: number, width = 1, height = 1): Layer {
  const {
    white,
    lid,
    lidWidth,
    crease,
    lower,
    iris: [inner, level, across, high],
    lashes,
  } = eyeKinds[kind]
  // the light falls from the same side into both eyes
  const side = Math.sign(width)
  // Everything is drawn around the eye's own middle, and the scale does the mirroring. For the
  // hero eye the outer corner at -7.4 lands at 102.8 - 7.4 = 95.4 on the near side, and at 124.4 +
  // 7.4 * 0.76, about 130, on the far side.
  return (ctx, dyes) => {
    ctx.save()
    ctx.translate(x, y)
    ctx.scale(width, height)
    patch('#fffaf0', white)(ctx, dyes)
    // A second save, because a clip can only be undone by restoring. It holds the iris inside the
    // white: the hero iris starts at -0.5 - 4.3 = -4.8, while the white rises only to about -4, so
    // its top is cut off as if under the lid.
    ctx.save()
    ctx.clip(outline(white))
    // A mirrored eye takes a fixed 0.9 instead of the kind's own value. Mirrored and narrowed,
    // that puts the far iris about 0.7 to the left of its middle, towards the nose.
    const at = side < 0 ? 0.9 : inner
    oval(ctx, at, level, across + 0.7, high + 0.7, '#1b1214')
    oval(
      ctx,
      at,
      level,
      across,
      high,
      wash(ctx, [darker(iris, 0.72), iris, lighter(iris, 0.45)], level - high, level + high),
    )
    oval(ctx, at, level + 0.2, across * 0.42, high * 0.46, '#140d10')
    // the lid's shadow
    stroke('#2b1a3d', lid, 5, 'even', 0.32)(ctx, dyes)
    // Drops the clip but keeps the position and scale, since lid, lashes and crease reach beyond
    // the white.
    ctx.restore()
    // The side undoes the mirroring for the highlights. The near hero eye gets 0.6 - 1.4 = -0.8;
    // the far one gets 0.9 + 1.4 = 2.3, which the negative scale turns to the left as well.
    // Without it the two eyes would seem lit from opposite sides.
    oval(ctx, at - side * 1.4, level - high * 0.36, across * 0.3, high * 0.26, '#ffffff')
    oval(ctx, at + side * 1.4, level + high * 0.42, across * 0.18, high * 0.15, sheer('#ffffff', 0.8))
    stroke('lash', lid, lidWidth, 'both')(ctx, dyes)
    if (lashes) stroke('lash', lashes, 0.9, 'tail')(ctx, dyes)
    stroke('lineSkin', lower, 0.7, 'both', 0.8)(ctx, dyes)
    stroke('lineSkin', crease, 0.6, 'both', 0.75)(ctx, dyes)
    ctx.restore()
  }
}

/**
 * The two middles are repeated in brows, so a shift here has to be made there too or the brows
 * come loose from the eyes.
 */
export const eyes = (kind: EyeKind, iris: string): readonly Layer[] => [
  eyeAt(kind, iris, 102.8, 84),
  eyeAt(kind, iris, 124.4, 83.4, -FAR_EYE),
]

/** Both brows; the outer end lies to the left. */
const brows = (d: string, width: number, dye = 'brow', taper: 'both' | 'tail' = 'tail'): readonly Layer[] => [
  placed(102.8, 84, 1, 0, stroke(dye, d, width, taper)),
  (ctx, dyes) => {
    // The far brow is flipped and narrowed in x only. The sword brow's outer end at -11 lands at
    // 91.8 on the near side and at 124.4 + 11 * 0.76, about 132.8, on the far side.
    ctx.save()
    ctx.translate(124.4, 83.4)
    ctx.scale(-FAR_EYE, 1)
    stroke(dye, d, width, taper)(ctx, dyes)
    ctx.restore()
  },
]

/** What a face consists of, by name. */
export const features = {
  man: head(MAN, 0.12),
  warrior: head(WARRIOR, 0.08),
  woman: head(WOMAN, 0.3),
  girl: head(CHILD, 0.4),

  swordBrows: brows('M7 -8.4Q0 -11.6 -11 -14.4', 3.4),
  sternBrows: brows('M8 -6.6Q2 -10.4 -11 -14.6', 4.4),
  willowBrows: brows('M6 -11.4Q-1 -15 -9.4 -11.6', 1.7),
  softBrows: brows('M5.6 -12.4Q-0.4 -15 -7.6 -12.6', 2),
  bushyBrows: [...brows('M8 -7Q-1 -13 -13 -12', 5), ...brows('M1 -10Q-6 -15 -12 -17M-4 -11Q-10 -14 -16 -14', 2.6)],
  longBrows: brows('M7 -8Q0 -12.6 -9 -9.6Q-13 -6 -13.6 1', 2.8),

  nose: [
    stroke('lineSkin', 'M117 87C118.4 90 119.6 92 119 93.6C118.4 94.8 117 94.8 115.6 94.4', 0.9, 'both', 0.8),
    patch('shadeSkin', 'M113.4 96Q116.4 97.6 119 95.4Q117.6 98 113.4 96Z', 0.6),
    stroke('#ffffff', 'M116.2 89Q116.8 91 116.4 92', 1.2, 'both', 0.45),
  ],
  broadNose: [
    patch('shadeSkin', 'M110 94Q113 90 117 89Q122 91 122.6 95Q118 98.6 110 94Z', 0.5),
    stroke('lineSkin', 'M116.6 86C119.6 89 122.6 92.6 122 95C120 97 113 97.4 110.4 94.4', 1.1, 'both', 0.9),
  ],

  calm: [
    stroke('lineSkin', 'M108.4 101.4Q113 102.2 116 101.2Q118.6 102 121 100.6', 1.1),
    stroke('lineSkin', 'M112.4 104.4Q115 105 117.6 104.2', 0.7, 'both', 0.5),
  ],
  smile: [
    stroke('lineSkin', 'M107.6 100Q113 103.6 116 102.8Q119.6 103 122.4 99.4', 1.2),
    stroke('lineSkin', 'M112.4 105.6Q115 106.4 117.6 105.4', 0.7, 'both', 0.5),
  ],
  stern: [
    stroke('lineSkin', 'M107.6 103Q112 100.6 116 101.2Q119.6 100.8 122 102.6', 1.5),
    stroke('lineSkin', 'M112 105Q115 105.8 118 104.8', 0.8, 'both', 0.6),
  ],
  lips: [
    patch('lips', 'M109.4 101Q113 98.8 115.2 100Q117.2 98.8 120.2 100.8Q116.4 105.4 113 104.8Q110.6 103.6 109.4 101Z'),
    stroke('#6b1f22', 'M109.2 101Q113 101.8 115.2 101.4Q117.4 101.8 120.4 100.8', 0.7),
    stroke('#ffffff', 'M112.6 103.4Q114.6 104.2 116.8 103.4', 0.8, 'both', 0.5),
  ],
  grin: [
    form(
      '#6b1f22',
      'M106 99Q115 102.6 123.4 98.4Q121.6 107 114.4 107Q108 106 106 99Z',
      [
        patch('#fffaf0', 'M106 98Q115 102.6 123.4 97.4L122.4 101.6Q115 104.6 107.4 102Z'),
        patch('#d96a62', 'M110 107Q115 103.6 120 106.4Z'),
      ],
      { line: 0.8, depth: 0 },
    ),
  ],
  fangs: [
    form(
      '#5a1a1c',
      'M104 99Q115 102 124.4 98Q123 108 114.4 108Q106 107 104 99Z',
      [patch('#fffaf0', 'M104 98Q115 102 124.4 97L123.6 100.6Q115 103.6 105 101Z')],
      { line: 0.9, depth: 0 },
    ),
    form(
      '#fffaf0',
      'M106.4 103.6Q106 97 107.6 94.6Q110 98 110.4 104ZM119.4 103.6Q119.8 98 122.2 94.8Q123.4 99 122.6 103Z',
      [],
      { line: 0.6, depth: 1 },
    ),
  ],

  flowerMark: [
    patch(
      '#c8302c',
      'M113.6 57Q116.4 61 113.8 67Q110.8 62 113.6 57ZM109.4 60Q112.4 62 112.6 66.4Q108.6 64.6 109.4 60ZM118 60Q115.2 62 115 66.4Q119 64.6 118 60Z',
      0.9,
    ),
  ],
  wrinkles: [
    stroke(
      'lineSkin',
      'M96 96Q94.6 101 97 105M125.6 95Q127 99 124.6 103M104 66Q112 63.6 121 66M106 62.6Q113 60.6 119.6 62.6',
      0.8,
      'both',
      0.6,
    ),
  ],
  stubble: [patch('#3a3030', 'M88 96Q94 100 104 99Q113 95.6 124 98.6L129 95Q125 106 115 110Q100 110 88 96Z', 0.2)],
  warPaint: [
    patch(
      '#b3261f',
      'M91 90L104 92L92 94.6ZM92 97L103 96.4L95 100.6ZM126 90L132 88L131 92ZM125 95L131 93L129 97ZM112.6 54L116 54L115.4 70L113.4 70Z',
      0.85,
    ),
  ],
} satisfies Readonly<Record<string, readonly Layer[]>>
