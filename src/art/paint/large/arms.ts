/*
 * Holds the layers for upper arms, forearms and hands, in tables keyed by the cut of the sleeve.
 * Near and far side have tables of their own, with their own outlines and, for cloth and skin,
 * darker-side dyes that end in Far. An upper arm reaches down to about y 151 and a forearm starts
 * near 134, so the two overlap around the elbow and no hole opens there when they turn. Lists are
 * painted from first to last, which is why a hand stands before the sleeve that covers its wrist.
 */
import { hem } from './patterns.ts'
import { folds, form, type Layer, patch, ridges, stroke } from './pen.ts'

// Arms, sleeves and hands, in the drawing of the doll "person". A limb gets no line where it joins the next one, so that
// shoulders and elbows show no seam when they turn.

export const ARM =
  'M73 120C72 109 79 104.6 87 105.6C95.6 107 99.4 114 98.2 123C99 131 97.4 138 97 145C94 153.4 79 153.4 75 146C74.6 138 71.6 130 73 120Z'
/**
 * The part of ARM that gets a line: from 75.2 147 up over the shoulder and down to 97 146. The
 * curve under the elbow is left out. It repeats the points of the outline, so whoever changes ARM
 * must change this too, or line and colour drift apart.
 */
export const ARM_EDGE =
  'M75.2 147C74.6 138 71.6 130 73 120C72 109 79 104.6 87 105.6C95.6 107 99.4 114 98.2 123C99 131 97.4 138 97 146'
/**
 * A few units narrower than ARM on either side, about x 76 to 96 in place of 73 to 98, but with
 * the elbow at the same height, so the same forearms fit it.
 */
const SLIM_ARM =
  'M76 121C75 110.6 80.6 106.4 87 107.4C94 108.6 97 115 96 124L95.6 145C92 152 80.6 152 77 146C74.8 138 75 129 76 121Z'
/**
 * Open at the elbow like ARM_EDGE, and tied to SLIM_ARM in the same way.
 */
const SLIM_EDGE = 'M77.2 147C74.8 138 75 129 76 121C75 110.6 80.6 106.4 87 107.4C94 108.6 97 115 96 124L95.6 146'
/**
 * Serves cloth and bare skin alike, as the far side has no slim cut.
 */
export const FAR_ARM =
  'M107 121C107 110 112 106.6 119.6 107.4C128 109 130.6 114 130 124L129.4 145C126 152 112 152 108.4 146C105.6 138 106 129 107 121Z'
/**
 * Begins and ends at y 146, just where the elbow's curve sets in, so that the curve stays without
 * a line.
 */
export const FAR_EDGE =
  'M108.4 146C105.6 138 106 129 107 121C107 110 112 106.6 119.6 107.4C128 109 130.6 114 130 124L129.4 146'

/**
 * A sleeve and a bare arm of the same width share one outline and one edge; dye, marks and depth
 * make the difference. The bare ones add a gold band as separate layers after the arm, so the band
 * is not part of the form and has to follow the arm's width by its own numbers: 73 to 97.8 on the
 * wide arm, 76 to 96 on the slim one.
 */
export const arms = {
  sleeve: [
    form(
      'robe',
      ARM,
      [
        folds('robe', 'M97 128Q86 128 80 118M97 139Q86 142 78 134M90 150Q84 148 77 143', 3.4),
        ridges('robe', 'M93 112Q96 118 95 130', 2.6),
      ],
      { edge: ARM_EDGE },
    ),
  ],
  slimSleeve: [
    form(
      'robe',
      SLIM_ARM,
      [folds('robe', 'M95 130Q87 129 82 120M95 140Q86 142 80 135', 2.8), ridges('robe', 'M91 113Q94 118 93 128', 2)],
      { edge: SLIM_EDGE },
    ),
  ],
  bare: [
    form(
      'skin',
      ARM,
      [
        stroke('lineSkin', 'M94 120Q96 130 91 137M79 128Q81 136 85 139', 0.9, 'both', 0.7),
        patch('shadeSkin', 'M72 112Q80 124 78 140Q84 148 92 146V156H70Z', 0.4),
      ],
      { edge: ARM_EDGE, depth: 2.4 },
    ),
    ...hem('gold', 'M73 130.4Q86 136 97.8 130', 3.6, 'trim'),
  ],
  slimBare: [
    form('skin', SLIM_ARM, [patch('shadeSkin', 'M74 112Q82 124 80 140Q84 148 92 146V156H70Z', 0.35)], {
      edge: SLIM_EDGE,
      depth: 2,
    }),
    ...hem('gold', 'M76 129.4Q86 134 96 129', 2.6, 'trim'),
  ],
} satisfies Readonly<Record<string, readonly Layer[]>>

/**
 * Just two cuts, against four on the near side: a name such as slimSleeve has no entry of its own
 * here.
 */
export const farArms = {
  sleeve: [
    form('robeFar', FAR_ARM, [folds('robeFar', 'M129 130Q118 130 111 120M129 140Q118 142 110 136', 3)], {
      edge: FAR_EDGE,
    }),
  ],
  bare: [
    form('skinFar', FAR_ARM, [stroke('lineSkin', 'M126 122Q127 131 122 137', 0.8, 'both', 0.7)], {
      edge: FAR_EDGE,
      depth: 2,
    }),
  ],
} satisfies Readonly<Record<string, readonly Layer[]>>

/** A fist around the shaft of whatever is held. */
export const fist: Layer = form(
  'skin',
  'M78.6 173C82 170 89.6 170 92.6 173C95 176.4 94.4 183 91 185.4C86.4 187 80.6 186.6 78 183.4C75.6 179.6 76 175 78.6 173Z',
  [
    stroke(
      'lineSkin',
      'M82 175.4Q81 180 82.4 185M85.8 175Q85 180 86.2 185.6M89.4 175.4Q89 180 89.8 184.6',
      0.8,
      'both',
      0.85,
    ),
    patch('shadeSkin', 'M76 182Q85 186 95 181V189H76Z', 0.45),
  ],
  { line: 0.75, depth: 1.6 },
)

/** A hand at rest, its fingers a little bent. */
export const restingHand: Layer = form(
  'skinFar',
  'M112.6 170C116 167.6 121 168 123.4 171C125 175 124.6 179 123 182C121.6 185.6 119 187 116.6 186.4L114 184.6C111.6 182 110.6 180 111 176C108.6 177.6 107.6 176.4 109 173.6Z',
  [
    stroke(
      'lineSkin',
      'M115 178Q115 182 116.6 185.6M118.6 178Q119 182 119 185.4M121.4 177Q122 180 121.8 183',
      0.7,
      'both',
      0.8,
    ),
  ],
  { line: 0.75, depth: 1.4 },
)

/**
 * One outline for skin and cloth. The shade follows the dye: skin takes shadeSkin, whatever else
 * is passed takes robeDeep, so a dye of another hue would still get the robe's shade. The edge
 * consists of two separate side lines, which leaves both elbow and wrist open.
 */
const forearm = (dye: string): Layer =>
  form(
    dye,
    'M75 145C75 137 80 133.6 86 133.6C92.6 133.6 97 138 97 145L93.4 174Q85 177 78 174Z',
    [patch(dye === 'skin' ? 'shadeSkin' : 'robeDeep', 'M74 140Q80 156 80 176H74Z', 0.35)],
    { edge: 'M96.8 143L93.4 172M78 173L75.2 144', depth: 0 },
  )
/**
 * Starts at y 151, well below the elbow, so the joint stays free to turn. The bound and the
 * sleeved forearm hold this very layer, and a change shows in both.
 */
const bracer = form(
  'leather',
  'M75.4 151Q86 156 96 150.6L93.6 173.6Q85.6 177 78 173.6Z',
  [stroke('gold', 'M76 156.6Q86 161 95.6 156M77 163Q86 167 94.8 162.4M77.6 169Q86 172.6 94 168.6', 1.1, 'even')],
  { line: 0.8, depth: 2.4 },
)
/**
 * Has no shade patch, so unlike the near forearm it need not choose one by dye.
 */
const farForearm = (dye: string): Layer =>
  form(dye, 'M108 145C108 138 113 135 118.6 135C125 135 129 139 129 145L125 172Q118 175 111.6 172Z', [], {
    edge: 'M128.8 143L125 171M111.6 171L108.2 144',
    depth: 0,
  })
/**
 * Two gold lines in place of the three on the near side, and slightly fainter.
 */
const farBracer = form(
  'leatherFar',
  'M108.4 151Q118 156 128.4 150.6L125.2 171.6Q118 174.6 111.4 171.6Z',
  [stroke('gold', 'M109.4 156.6Q118 161 127.6 156M110 163Q118 167 126.8 162.4', 1.1, 'even', 0.8)],
  { line: 0.8, depth: 2 },
)

/**
 * The fist begins near y 171 and the plain forearm runs to about 175, so painting the fist first
 * lets the wrist cover its upper end. The wide sleeve has one layer more below: the lining, then
 * the fist, then the cloth, which makes the hand come out of the sleeve's mouth. Leather goes on
 * last, over skin or cloth.
 */
export const forearms = {
  /** A wide sleeve that hangs down from the wrist. */
  wide: [
    patch('lining', 'M104 167.6C101 178 84 184 63 187C70 178 92 168 104 167.6Z'),
    fist,
    form(
      'robe',
      'M74.4 146C74 137 80 133 86 133C93 133 97.4 138 97.8 146C99.6 153 102 161 104.4 168C98 171 91.6 172.4 85.6 174.6C78 178.6 70 184.6 62 187C61 178 64 168 68 160C71 154 73.4 150 74.4 146Z',
      [
        folds('robe', 'M95 142Q84 150 68 180M97 152Q86 160 76 177M99 160Q92 164 86 172', 3.6),
        ridges('robe', 'M80 146Q74 158 68 172', 3),
        ...hem('trim', 'M105 167Q94 170.6 85 173.4Q74 178.6 62 186', 6.4),
      ],
      {
        edge: 'M97.6 143C99 152 102 161 104.4 168C98 171 91.6 172.4 85.6 174.6C78 178.6 70 184.6 62 187C61 178 64 168 68 160C71 154 73.4 150 74.6 144',
        depth: 0,
      },
    ),
  ],
  /** Leather around the bare forearm, or over a sleeve. */
  bound: [fist, forearm('skin'), bracer],
  sleeved: [fist, forearm('robe'), bracer],
  bare: [
    fist,
    form(
      'skin',
      'M75 145C75 137 80 133.6 86 133.6C92.6 133.6 97 138 97 145L92.8 174Q85 177 79 174Z',
      [patch('shadeSkin', 'M74 140Q80 156 80 176H74Z', 0.4)],
      { edge: 'M96.8 143L92.8 173M79 173L75.2 144', depth: 0 },
    ),
    ...hem('gold', 'M78 168.4Q86 171.6 93.6 168', 3, 'trim'),
  ],
} satisfies Readonly<Record<string, readonly Layer[]>>

/**
 * The same four names as in forearms, so one name finds a match on both sides. The hand is the
 * resting one, as only the near fist is drawn to hold something. The wide sleeve sits some 34
 * units to the right of the near one, its lower tip at 96 instead of 62, and trails to the same
 * side.
 */
export const farForearms = {
  wide: [
    patch('lining', 'M138 167C134 178 118 184 97 187C104 178 126 168 138 167Z'),
    restingHand,
    form(
      'robeFar',
      'M107.6 146C107 138 112 134.6 118.6 134.6C126 134.6 129.6 139 130 146C132 153 135 161 138.4 167C131 170.6 125 172 119 174C111 178 104 184 96 186.6C95.6 178 98 168 102 160C105 154 107 150 107.6 146Z',
      [
        folds('robeFar', 'M128 143Q117 150 102 180M130 153Q119 160 110 177', 3.4),
        ...hem('trimFar', 'M139 166.4Q128 170 118.6 173Q108 178 96 186', 6),
      ],
      {
        edge: 'M129.8 143C131.6 152 135 161 138.4 167C131 170.6 125 172 119 174C111 178 104 184 96 186.6C95.6 178 98 168 102 160C105 154 107 150 107.8 144',
        depth: 0,
      },
    ),
  ],
  bound: [restingHand, farForearm('skinFar'), farBracer],
  sleeved: [restingHand, farForearm('robeFar'), farBracer],
  bare: [
    restingHand,
    form('skinFar', 'M108 145C108 138 113 135 118.6 135C125 135 129 139 129 145L124.4 172Q118 175 112 172Z', [], {
      edge: 'M128.8 143L124.4 171M112 171L108.2 144',
      depth: 0,
    }),
    ...hem('gold', 'M111.6 166.4Q118 169.4 125.4 166', 3, 'trim'),
  ],
} satisfies Readonly<Record<string, readonly Layer[]>>
