/*
 * Draws what hangs from the waist, as lists of layers picked by key. Later layers cover earlier
 * ones, so the cloth comes first and the ends of a belt or sash follow. The leafy kinds are built
 * from `petal`, which takes one shape hanging from its own origin, sets it along the waist and
 * turns it so that the tip flares outward. `gauze` is a function because its dyes come from the
 * caller, and it shares the waistline of the robe so that it can lie over it. Outlines, folds and
 * trims are separate paths in the same coordinates, so they have to move together.
 */
import { fur, hem } from './patterns.ts'
import { folds, form, type Layer, patch, placed, ridges, stroke } from './pen.ts'

// Skirts, and tunics as far as they hang below the belt, in the drawing of the doll "person".

/** Turned around the waist. */
const petal = (angle: number, length: number, dye: string, vein: string): Layer =>
  placed(
    100 + angle * 0.62,
    146,
    length / 46,
    -angle * 0.55,
    form(
      dye,
      'M-8 0C-16 16 -13 34 0 46C13 34 16 16 8 0Z',
      [stroke(vein, 'M0 4V42M-4 6Q-8 24 -3 38M4 6Q8 24 3 38', 0.8, 'both', 0.5)],
      { depth: 3 },
    ),
  )

/** The ends of the belt, which hang down in front. */
const girdle: readonly Layer[] = [
  form(
    'sash',
    'M97 150L94 196L100 191L105 199L110 191L115 196L111 150Z',
    [folds('sash', 'M102 152Q99 178 99.6 190M107.6 152Q109 176 110 190', 3)],
    { line: 0.8, depth: 2.4 },
  ),
]

/**
 * Outline shared by `robe` and `gown`. It runs down the left side from the waist at 76 146, along
 * the wavy hem from left to right, up the right side to 126 146, and back along a waist that sags
 * a little. Both users lay a trim over the lower edge with a path of its own, from 53 205 to 147
 * 205.4, which is not derived from this one. Change the hem here and both trims need the same
 * change, or the border leaves the edge of the cloth.
 */
const SKIRT =
  'M76 146C71 164 61 187 53.6 207C58 212.6 63 209 68.6 213C76 218 84 213.6 91 217.4C99 221 108 215.6 116 218.4C124 220.6 132 213.6 146.4 207.6C140 188 131 165 126 146C110 151 92 151 76 146Z'

/**
 * `satisfies` checks that each value is a list of layers but keeps the exact keys, so a misspelt
 * garment fails to compile. The petal kinds have two rows: a longer one first, then a shorter one
 * whose angles fall between, which covers the gaps near the waist. For angle 34 and length 50,
 * `petal` starts at x 100 + 34 * 0.62 = 121.08, turns by -18.7 degrees and scales by 50 / 46,
 * about 1.09. In `lotus` the second row ends with angle 0, out of order, so that the middle petal
 * lies over its neighbours.
 */
export const skirts = {
  robe: [
    form('robe>robeDeep', SKIRT, [
      folds('robe', 'M82 150Q76 182 62 210M90 152Q88 186 78 214M121 151Q128 184 138 210M115 152Q120 186 126 216', 7),
      ridges('robe', 'M85 156Q80 184 70 208M119 156Q126 186 132 208', 3.4),
      ...hem('trim', 'M53 205Q60 209.6 68.6 211Q79 215.4 91 215.4Q104 218.4 116 216.4Q130 213.6 147 205.4', 7),
    ]),
    form(
      'under',
      'M99 149L92 217.6C100 220.6 108 216.4 116 218.2L121.6 217.2L113.4 149Z',
      [
        folds('under', 'M102 152Q99 186 97 217M107 152Q107 190 108 217M111 152Q115 186 116.6 216', 3.4),
        ...hem('trim', 'M91 212Q106 217 123 212', 4),
      ],
      { line: 0.7, depth: 2 },
    ),
    ...hem('trim', 'M99 150Q96.6 188 91.6 216', 3),
    ...hem('trim', 'M113.4 150Q117.6 188 122 216', 3),
  ],
  gown: [
    form('robe>robeDeep', SKIRT, [
      folds(
        'robe',
        'M80 152Q74 182 60 209M86 152Q82 186 72 213M92 152Q90 190 86 215M99 153Q99 190 99 218M108 153Q111 190 112 217M115 152Q121 188 125 216M121 151Q130 184 138 209',
        5.6,
      ),
      ridges('robe', 'M83 158Q78 184 67 209M96 160Q94 190 93 214M118 158Q126 186 132 210M105 160Q106 190 106 214', 2.8),
      ...hem('trim', 'M53 205Q60 209.6 68.6 211Q79 215.4 91 215.4Q104 218.4 116 216.4Q130 213.6 147 205.4', 6),
    ]),
    // the ends of the sash
    form('sash', 'M101 150L97 196L102.6 191L106 199L109.4 150Z', [folds('sash', 'M104 152Q103 178 104 194', 2.4)], {
      line: 0.7,
      depth: 2,
    }),
    form('sash', 'M108 150L113 188L117 182.6L121 186L114.6 150Z', [folds('sash', 'M111.6 152Q115 170 117 182', 2)], {
      line: 0.7,
      depth: 2,
    }),
  ],
  tunic: [
    form(
      'robe>robeDeep',
      'M75 146C72 158 66 172 62 186C68 191 74 187.6 80 191C88 195 96 191 102 193.6C110 196 118 191 124 192C130 191 134 188 138.6 185C134 170 129 158 126 146C110 151 92 151 75 146Z',
      [
        folds(
          'robe',
          'M82 150Q78 170 70 188M91 152Q90 174 84 191M120 151Q126 170 130 188M112 152Q116 174 117 191',
          5.6,
        ),
        ridges('robe', 'M86 156Q82 174 77 187M117 156Q121 172 124 188', 2.8),
        ...hem('trim', 'M61.6 184Q72 189 81 189Q92 192.4 102 191.6Q114 192.4 124 190Q132 188 139 183.6', 5.4),
      ],
    ),
    form(
      'sash',
      'M97 150L93 199L99 194L105 201L110.6 194L116 198L111.4 150Z',
      [folds('sash', 'M102 152Q99 178 99.6 194M107.6 152Q109 178 110 194', 3)],
      { line: 0.8, depth: 2.4 },
    ),
  ],
  leaves: [
    ...[-38, -24, -10, 6, 20, 34].map(angle => petal(angle, 50, '#6f9a48>#3f6a34', '#2a4a22')),
    ...[-42, -30, -17, -4, 10, 23, 36, 44].map(angle => petal(angle, 41, '#a8cc62>#5f9044', '#2f5a2a')),
    ...girdle,
  ],
  feathers: [
    ...[-38, -24, -10, 6, 20, 34].map(angle => petal(angle, 52, '#7fb8d8>#3f7fa8', '#1f3f5a')),
    ...[-42, -30, -17, -4, 10, 23, 36, 44].map(angle => petal(angle, 42, '#ffffff>#e8863c', '#7a3a1a')),
    ...girdle,
  ],
  /** The skin of a tiger. */
  pelt: [
    form(
      '#d89a4a>#a8642c',
      'M75 146C71 160 64 174 60 188L69 185L72 194L80 188L85 199L92 191L99 202L106 192L113 200L119 190L127 196L130 186L140 187C135 172 129 158 126 146C110 151 92 151 75 146Z',
      [
        fur('#6a3a1a', [58, 148, 84, 52], 0.5),
        stroke(
          '#3a2018',
          'M74 152Q80 160 76 170M84 152Q92 164 84 176M72 174Q80 178 82 186M95 154Q100 166 94 180M112 153Q108 166 114 178M124 152Q117 162 122 172M134 172Q126 178 124 188M103 184Q99 190 101 198',
          4,
          'both',
          0.85,
        ),
        ridges('#d89a4a', 'M80 156Q74 172 70 184M118 156Q124 172 130 184', 2.6),
      ],
    ),
    ...girdle,
  ],
  /** Petals and leaves of the lotus from which he was made. */
  lotus: [
    ...[-34, -20, -6, 8, 22, 36].map(angle => petal(angle, 50, '#5fae7a>#2f7a58', '#c9f0c0')),
    ...[-40, -26, -13, 14, 27, 40, 0].map(angle => petal(angle, 43, '#fff0f0>#e8708a', '#c8405f')),
    ...girdle,
  ],
} satisfies Readonly<Record<string, readonly Layer[]>>

/** Thin cloth over a skirt. */
export const gauze = (dye: string, hemDye = 'trim'): readonly Layer[] => [
  patch(
    dye,
    'M76 146C72 158 65 172 60 184Q69 191 78 186Q88 193 98 187Q108 193 118 187Q128 192 140 183C135 170 130 158 126 146C110 151 92 151 76 146Z',
    0.5,
  ),
  stroke(
    '#fffaf0',
    'M82 150Q76 168 70 184M92 152Q90 170 88 186M110 152Q112 170 112 186M120 150Q126 168 130 184',
    2,
    'both',
    0.3,
  ),
  ...hem(hemDye, 'M60 183Q69 190 78 185Q88 192 98 186Q108 192 118 186Q128 191 140 182', 2.4),
]
