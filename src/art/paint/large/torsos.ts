/*
 * Builds the upper-body clothes as lists of layers, one list per garment key. Order in a list is
 * order of painting: the neck comes first so that the body laid over it hides its lower end, and
 * the sash comes last to cover the waist. Names such as 'robe', 'trim' or 'skin' stand for colours
 * chosen elsewhere, while values like '#1d1212' are fixed. Two outlines, MAN and WOMAN, serve as
 * cloth in some garments and as bare skin in others.
 */
import { hem, stitched } from './patterns.ts'
import { folds, form, type Layer, patch, ridges, stroke } from './pen.ts'

// Clothes of the upper body, in the drawing of the doll "person".

const neck: Layer = form(
  'skin',
  'M94 92H111L112 112Q103 120 93 112Z',
  [
    patch('shadeSkin', 'M92 90H114V102Q104 110 96 104Z', 0.5),
    stroke('lineSkin', 'M101 112Q103 108 104.6 107M98 104Q99 110 102 113', 0.6, 'both', 0.6),
  ],
  { line: 0.7, depth: 1.4 },
)

/**
 * Runs from the collar at y 101.4 down to the hem, whose corners are at y 158.6. The vest uses it
 * as skin and repeats its side edges in the two jacket panels, so a change here has to be copied
 * there or skin will show beside the cloth.
 */
const MAN =
  'M77 115C83 107.6 91 105 96 101.4L111 101.4C117 105 123 107.6 126.6 113.6C128.6 122 126.6 134 126.4 144L127.4 158.6C110 162.4 92 162.4 75 158.6L76 144C75 134 74 122 77 115Z'
/**
 * Narrows to 39 units at y 138 (x 81.4 to 120.4) and widens to 46 at the hem. The silk dress
 * copies the hem and the left waist point, and the sashes of this figure are cut to that waist, so
 * they move together.
 */
const WOMAN =
  'M80 115C85 108.6 93 106 97 101.4L109.6 101.4C114 105.6 119 108.6 122.6 113.6C126.4 121 124.6 130 120.4 138C119.4 143 121.8 152 123.6 158.6C108 162 92 162 77.6 158.6C80 150 82.6 144 81.4 138C76.4 130 77 121 80 115Z'

/** Crossed over the chest, the left side on top, with the collar of the shirt showing. */
const collars = (under: string): readonly Layer[] => [
  patch(under, 'M95 100L112 100L117 106L104 131L90 106Z'),
  patch('shadeSkin', 'M96 100H111L104.6 116Z'),
  patch('skin', 'M97.6 100H109.6L104.4 113.4Z'),
  ...hem('trim', 'M94 100.6Q99 116 107.4 128', 5.4),
  stroke('#1d1212', 'M113.6 103Q106 124 88 147', 8, 'even', 0.22),
  ...hem('trim', 'M112.6 101.4Q105.4 122 86 146', 5.8),
]

/**
 * The outline comes from the caller because waists differ, but the two fold lines are fixed
 * between y 150 and about 158. An outline that leaves that band no longer matches its folds.
 */
const sash = (d: string): readonly Layer[] => [
  form('sash', d, [folds('sash', 'M76 150Q100 155.6 127 150.4M78 155.4Q100 159.6 124 156', 1.6, 'both')], {
    line: 0.8,
    depth: 2,
  }),
]

/**
 * With `satisfies` the value is checked as lists of layers, yet the exact keys stay known to the
 * type checker. Skin has to precede the cloth that partly covers it. In the bib the neck cords
 * also come before the red cloth, so their ends at y 114 disappear under its upper edge.
 */
export const torsos = {
  robe: [
    neck,
    form('robe', MAN, [
      folds('robe', 'M79 126Q86 136 84 148M122 124Q117 136 119 148M90 118Q91 130 88 140', 4),
      ridges('robe', 'M117 112Q123 120 121 134', 3),
      ...collars('under'),
    ]),
    ...sash('M75.4 145.4Q100 151.4 126.8 145.2L127.4 157.8Q102 164 75 158Z'),
  ],
  gown: [
    neck,
    form('robe', WOMAN, [
      folds('robe', 'M82 126Q89 134 86 146M119 122Q114 132 117 144', 3.4),
      ridges('robe', 'M115 112Q121 118 119 128', 2.6),
      ...collars('under'),
    ]),
    ...sash('M80.8 139Q101 145.4 121 138.8L123.6 157.4Q101 163 77.4 157.8Z'),
  ],
  /** A gown tied over the breast, with bare shoulders under thin cloth. */
  silk: [
    neck,
    form(
      'skin',
      WOMAN,
      [
        stroke('lineSkin', 'M92 112Q100 115 103 118Q108 114 116 111', 0.8, 'both', 0.7),
        patch('shadeSkin', 'M78 120H128V126H78Z', 0.25),
      ],
      { depth: 2 },
    ),
    form(
      'robe',
      'M79.6 121Q92 116.6 103 121Q114 116 124.4 120C124 130 119.6 134 120.4 140L123.6 158.6C108 162 92 162 77.6 158.6L81.4 138C79 132 79 128 79.6 121Z',
      [
        folds('robe', 'M90 122Q92 134 88 146M103 122Q103 136 104 146M115 121Q112 134 116 146', 3),
        ...hem('trim', 'M79.6 121.6Q92 117.6 103 122Q114 117 124.6 121', 3.6),
      ],
    ),
    ...sash('M80.8 140Q101 146.4 121 139.8L123.6 157.4Q101 163 77.4 157.8Z'),
  ],
  /** A short jacket that leaves the chest half bare. */
  vest: [
    neck,
    form('skin', MAN, [
      stroke(
        'lineSkin',
        'M92 111Q100 114 105 119Q111 114 119 111M104.6 121Q105 134 104 144M86 129Q95 134 103 130M106 130Q114 133.6 122 128M97 138Q101 139 104 138M106 138Q110 139 114 137.6',
        0.9,
        'both',
        0.75,
      ),
      patch(
        'shadeSkin',
        'M84 128Q95 136 104 131Q114 136 124 127Q120 133 114 135Q108 135 104.6 133Q98 137 90 134Z',
        0.5,
      ),
    ]),
    form(
      'robe',
      'M77 115C82 108.6 88 106.4 93 104L98 118Q97 138 90 161L75 158.6L76 144C75 134 74 122 77 115ZM114 103.6C120 106.4 124 109 126.6 113.6C128.6 122 126.6 134 126.4 144L127.4 158.6L120 160Q121 130 114 103.6Z',
      [folds('robe', 'M82 124Q88 138 84 152M90 116Q92 134 87 152M123 120Q121 138 123 152', 3)],
    ),
    ...hem('trim', 'M93.6 104Q99 128 90.6 150', 4),
    ...hem('trim', 'M114 103.6Q121.6 126 120.6 150', 3.2),
    ...sash('M75.4 145.4Q100 151.4 126.8 145.2L127.4 157.8Q102 164 75 158Z'),
  ],
  /** A child's bib, tied around neck and waist. */
  bib: [
    neck,
    form('skin', WOMAN, [stroke('lineSkin', 'M90 111Q98 114 102 118', 0.8, 'both', 0.6)], { depth: 2 }),
    stroke('trim', 'M95 103Q97 110 98 114M112 103Q112 110 111 114', 1.8, 'even'),
    form('red', 'M96 112Q104.6 115.6 113 112L125 134L124 159H77L81 134Z', [
      folds('red', 'M86 132Q90 146 88 158M118 128Q114 146 116 158', 3),
      ...stitched('flower', '#ffe3a0', [105, 132, 0.9], [92, 146, 0.5], [117, 146, 0.5]),
      ...hem('gold', 'M95 112Q104.6 116 114 112', 3),
    ]),
    ...sash('M78.6 145.4Q101 151.4 122 145.2L124 157.8Q101 163 77.4 158Z'),
  ],
} satisfies Readonly<Record<string, readonly Layer[]>>
