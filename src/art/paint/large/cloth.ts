/*
 * Draws a clothed body in pieces, as tables from a style name to layers: torso, upper arm, forearm
 * with hand, skirt and leg. The pieces lie in one coordinate space and overlap at the joints; an
 * upper arm reaches down to about y 151, and a forearm starts at about 134. Arm pieces pass form
 * an open edge path beside the closed outline, and both repeat the same numbers, so they have to
 * change together. Far limbs have tables of their own, with dyes such as robeFar. Within a list,
 * later layers cover earlier ones.
 */
import { hem, stitched } from './patterns.ts'
import { folds, form, type Layer, patch, placed, ridges, stroke } from './pen.ts'

// Clothes, limb by limb, in the drawing of the small figure. A limb gets no line where it joins the next one: elbows,
// shoulders and waists show no seam when they turn.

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
 * Broad torso outline, about 50 wide at y 144. The jacket of vest copies its side curves number by
 * number, and the sashes of robe and vest are cut to its width, so a change here has to be carried
 * over to them.
 */
const MAN =
  'M77 115C83 107.6 91 105 96 101.4L111 101.4C117 105 123 107.6 126.6 113.6C128.6 122 126.6 134 126.4 144L127.4 158.6C110 162.4 92 162.4 75 158.6L76 144C75 134 74 122 77 115Z'
/**
 * Narrow torso outline, drawn in to 39 at y 138 (81.4 to 120.4) and widening again to 46 at the
 * bottom. gown, silk and bib use it. The cloth of silk copies its lower edge, and the gown's sash
 * starts at this waist, higher than the one on the broad outline.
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
 * The band follows d, but its creases are fixed between y 150 and 160 and do not move with it. A
 * new band therefore has to lie around that height to carry them. It comes back as a list so that
 * callers can spread it as the last layers of a torso, over the lower edge of the cloth.
 */
const sash = (d: string): readonly Layer[] => [
  form('sash', d, [folds('sash', 'M76 150Q100 155.6 127 150.4M78 155.4Q100 159.6 124 156', 1.6, 'both')], {
    line: 0.8,
    depth: 2,
  }),
]

/**
 * Each list starts with the neck, so that the body covers its lower end; the robe and the gown
 * then paint skin again inside the crossed collar. silk and vest lay a whole skin torso first and
 * put the cloth over it, which is why their openings need no cut-outs. The sash comes last.
 * satisfies checks the values and still keeps the exact style names as keys, so an unknown style
 * is a type error.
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

/**
 * Closed outline of the wide upper arm, 25 across at y 121 to 124. It serves both the sleeve and
 * the bare arm, so the two have the same silhouette.
 */
const ARM =
  'M73 121C72 109 79 104.6 87 105.6C95.6 107 99 114 98 124L97.4 145C94 153.4 79 153.4 74.4 146C71.6 138 72 129 73 121Z'
/**
 * The outline without its curve across the elbow: up one side, over the shoulder and down the
 * other, left open. Both ends run about 1 past the corners of ARM, so the line fades out within
 * the part that the forearm overlaps. With the closing curve added, a line would cross the elbow.
 */
const ARM_EDGE = 'M74.6 147C71.6 138 72 129 73 121C72 109 79 104.6 87 105.6C95.6 107 99 114 98 124L97.4 146'
/**
 * Narrower arm, 20 across where ARM has 25. It ends at the same height, y 145 to 146, and within
 * the width of a forearm's top, so the same forearms fit under both builds and need no slim
 * drawings.
 */
const SLIM_ARM =
  'M76 121C75 110.6 80.6 106.4 87 107.4C94 108.6 97 115 96 124L95.6 145C92 152 80.6 152 77 146C74.8 138 75 129 76 121Z'
/**
 * Open at the elbow in the same way as ARM_EDGE, with the control points of SLIM_ARM. If the two
 * paths drift apart, the line no longer sits on the border of the fill.
 */
const SLIM_EDGE = 'M77.2 147C74.8 138 75 129 76 121C75 110.6 80.6 106.4 87 107.4C94 108.6 97 115 96 124L95.6 146'
/**
 * The far arm is a drawing of its own, not a shifted copy of the near one; it sits about 33
 * further right. There is a single width for it, whatever the build of the near arm.
 */
const FAR_ARM =
  'M107 121C107 110 112 106.6 119.6 107.4C128 109 130.6 114 130 124L129.4 145C126 152 112 152 108.4 146C105.6 138 106 129 107 121Z'
/**
 * Runs around the shoulder and stops at y 146 on both sides, again leaving the elbow without a
 * line.
 */
const FAR_EDGE =
  'M108.4 146C105.6 138 106 129 107 121C107 110 112 106.6 119.6 107.4C128 109 130.6 114 130 124L129.4 146'

/**
 * The slim styles change the outline and soften the folds but keep the order of layers. On bare
 * arms the gold band is added after the form, as layers of its own, and follows the width of the
 * arm by hand: 73 to 97.8 on the wide one, 76 to 96 on the slim one. A new outline needs its band
 * redrawn as well.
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
 * There are just two styles here, so slimSleeve and slimBare have no entry of the same name; code
 * that looks up the far arm by the near style has to map them to sleeve and bare. The far bare arm
 * wears no gold band.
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
const fist: Layer = form(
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
const restingHand: Layer = form(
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
 * Shades the near forearm to suit its dye: exactly 'skin' takes shadeSkin, and any other name
 * takes robeDeep, so forearm('robe') gets the cloth shadow. The edge is two separate strokes, one
 * down each side, which leaves both the elbow and the wrist open; the hand and the upper arm join
 * there without a seam.
 */
const forearm = (dye: string): Layer =>
  form(
    dye,
    'M75 145C75 137 80 133.6 86 133.6C92.6 133.6 97 138 97 145L93.4 174Q85 177 78 174Z',
    [patch(dye === 'skin' ? 'shadeSkin' : 'robeDeep', 'M74 140Q80 156 80 176H74Z', 0.35)],
    { edge: 'M96.8 143L93.4 172M78 173L75.2 144', depth: 0 },
  )
/**
 * Its corners lie on the sides of the forearm, from y 151 down to the wrist, so it looks wrapped
 * around the arm. The same layer object serves bound and sleeved; a change shows in both.
 */
const bracer = form(
  'leather',
  'M75.4 151Q86 156 96 150.6L93.6 173.6Q85.6 177 78 173.6Z',
  [stroke('gold', 'M76 156.6Q86 161 95.6 156M77 163Q86 167 94.8 162.4M77.6 169Q86 172.6 94 168.6', 1.1, 'even')],
  { line: 0.8, depth: 2.4 },
)
/**
 * Takes a dye that is already the far one, such as 'skinFar', and does not convert near names. No
 * shadow patch is added here. The edge again follows the two sides and leaves elbow and wrist
 * open.
 */
const farForearm = (dye: string): Layer =>
  form(dye, 'M108 145C108 138 113 135 118.6 135C125 135 129 139 129 145L125 172Q118 175 111.6 172Z', [], {
    edge: 'M128.8 143L125 171M111.6 171L108.2 144',
    depth: 0,
  })
/**
 * The far counterpart of the bracer, with two gold lines instead of three and those a little
 * fainter. It is cut to the sides of farForearm, so the two have to keep the same slope.
 */
const farBracer = form(
  'leatherFar',
  'M108.4 151Q118 156 128.4 150.6L125.2 171.6Q118 174.6 111.4 171.6Z',
  [stroke('gold', 'M109.4 156.6Q118 161 127.6 156M110 163Q118 167 126.8 162.4', 1.1, 'even', 0.8)],
  { line: 0.8, depth: 2 },
)

/**
 * The fist comes before the forearm in each list, so that the end of the sleeve or arm covers the
 * wrist: the fist starts at y 170 and the arm ends at about 175. In wide, the lining goes in first
 * of all, which puts the hand between the inside of the sleeve and its outer cloth. The edge of
 * that sleeve is open at the elbow only, since its mouth is a real border and needs a line.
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
 * Has the same four style names as the near forearms, so one name can pick both sides. The order
 * of layers is the same too, but the hand is the resting one, because the fist closes around
 * something held. The dyes are the far ones, except for lining and gold, which both sides share.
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

/**
 * Skirt outline shared by robe and gown, 50 wide at the waist and about 93 at the hem. Its waist
 * lies at y 146, above the lower edge of the sashes at about 158, so skirt and torso overlap. The
 * trim in both styles retraces the lower border by hand; a new hem line here needs both of those
 * paths changed.
 */
const SKIRT =
  'M76 146C71 164 61 187 53.6 207C58 212.6 63 209 68.6 213C76 218 84 213.6 91 217.4C99 221 108 215.6 116 218.4C124 220.6 132 213.6 146.4 207.6C140 188 131 165 126 146C110 151 92 151 76 146Z'

/**
 * robe and gown add their front panel or sash ends after the skirt, so these hang over its folds;
 * tunic has an outline of its own that ends higher. For lotus, six green petals of 50 go down
 * first and seven pink ones of 43 over them, so green tips show below and in the gaps. Angle 0
 * comes last to put the middle petal on top. An angle of 40 gives x 124.8, a turn of -22 and a
 * scale of 43 / 46.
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
  /** Petals and leaves of the lotus from which he was made. */
  lotus: [
    ...[-34, -20, -6, 8, 22, 36].map(angle => petal(angle, 50, '#5fae7a>#2f7a58', '#c9f0c0')),
    ...[-40, -26, -13, 14, 27, 40, 0].map(angle => petal(angle, 43, '#fff0f0>#e8708a', '#c8405f')),
    form(
      'sash',
      'M97 150L94 196L100 191L105 199L110 191L115 196L111 150Z',
      [folds('sash', 'M102 152Q99 178 99.6 190M107.6 152Q109 176 110 190', 3)],
      { line: 0.8, depth: 2.4 },
    ),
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

/**
 * Adds by to the first number of each pair that is parted by one space and keeps the second as
 * written: 'M84 168L103 168' with 16 becomes 'M100 168L119 168'. This fits absolute commands. In a
 * relative one the offset would be added again at each step, so keep lower-case commands out of
 * the paths given to it.
 */
const shift = (d: string, by: number) =>
  d.replace(/(-?\d+\.?\d*) (-?\d+\.?\d*)/g, (_, x, y) => `${Number(x) + by} ${y}`)

/** Both legs look the same; the far one lies in the shade. */
const pair = (layers: (far: number, cloth: string, shoe: string) => readonly Layer[]) =>
  [layers(0, 'trousers', 'boot'), layers(16, 'trousersFar', 'bootFar')] as const

/**
 * The trousers come first and reach down to y 216, and the shoe starts at about 211, so it covers
 * their lower end. Folds take the same dye as their form, which keeps the creases of the far leg
 * in its far shade without a second drawing.
 */
const shoes = pair((by, cloth, shoe) => [
  form(
    cloth,
    shift('M84 168L103 168L101.4 216L86 216Z', by),
    [folds(cloth, shift('M92 172Q90 196 93 214M99 176Q96 196 98 212', by), 3)],
    { line: 0.8, depth: 3 },
  ),
  form(
    shoe,
    shift(
      'M87 211C92 214 99 214 102.6 210.6C105 216 111 218 115 216C118.6 213.6 120 216 119 220C118 225 116 228 111 228.2L89 228.2C84.6 226.4 84.6 218 87 211Z',
      by,
    ),
    [
      stroke('trim', shift('M88 215.6Q96 219.6 103.6 215Q108 220 116 218', by), 1.3, 'even'),
      patch('#efe6d2', shift('M84 225.6Q100 227.4 120 224.4L118 230H84Z', by)),
    ],
    { line: 0.8, depth: 2.6 },
  ),
])

/**
 * Here the trousers stop at y 200 and the shaft of the boot begins at about 193, over them, so the
 * cloth looks tucked in. Moving the top of the boot below 200 would bare the cut end of the
 * trousers. The gold band follows that top and has to move with it.
 */
const boots = pair((by, cloth, shoe) => [
  form(
    cloth,
    shift('M84 166L103 166L102.4 200L85 200Z', by),
    [folds(cloth, shift('M90 170Q88 184 92 196M98 172Q101 184 97 196', by), 3.4)],
    { line: 0.8, depth: 3 },
  ),
  form(
    shoe,
    shift(
      'M82.6 193Q93 198 104.4 192.6C102.6 200 101 206 102 210C106 213 115 214 118 220C119.4 224 118.6 228 117 228.2L85 228.2C82.4 224 85 214 84.6 208C84 202 82.8 198 82.6 193Z',
      by,
    ),
    [
      folds(shoe, shift('M102 208Q94 210 88 206M103 214Q95 217 87 214', by), 2.6),
      ...hem('gold', shift('M82.4 195.6Q93 200.6 104 195.2', by), 3, 'trim'),
    ],
    { line: 0.8, depth: 3 },
  ),
  patch('#1f1917', shift('M84 226.2H118L117 229H85Z', by)),
])

/**
 * Turns the usual order around: the leg is painted first, from y 180, and the torn trouser end
 * falls over it down to about 200. The skin dye depends on by, where 0 means the near leg, so the
 * near offset has to stay 0. The shoe dye is not taken. wheeled spreads these layers as soon as it
 * is built, so this constant has to come before it, and changes here show there too.
 */
const barefoot = pair((by, cloth) => [
  form(
    by ? 'skinFar' : 'skin',
    shift('M86 180L101 180L100 212C104 216 112 218 115.6 222Q118 227 114 228.4L86.6 228.4Q83 222 86.4 210Z', by),
    [
      stroke(
        'lineSkin',
        shift('M111 224L110 227.6M107 223L106.4 227.6M114 225L113.4 227.6M92 184Q90 198 92 206', by),
        0.7,
        'both',
        0.8,
      ),
    ],
    { line: 0.8, depth: 2.6 },
  ),
  form(
    cloth,
    shift('M83.4 166L103.6 166L103 200L99 197.4L95 201L90 197.6L84.6 200.6Z', by),
    [folds(cloth, shift('M90 170Q88 184 91 198M98 172Q101 184 98 196', by), 3.4)],
    { line: 0.8, depth: 3 },
  ),
  ...hem('trim', shift('M88 209Q94 211.6 100.4 209', by), 2.4),
])

/** He rides on wheels of wind and fire. */
const wheeled = pair(by => [
  ...barefoot[by ? 1 : 0],
  form(
    '#ffd25a>#e8582a',
    shift(
      'M80 224C84 217 92 219 100 218.6C110 218 118 219 119.6 224C119 230 108 231.4 100 231.4C90 231.4 80 230 80 224Z',
      by,
    ),
    [
      stroke('#7a2a14', shift('M84 224.6C88 221 112 221 116 224.6C112 228.6 88 228.6 84 224.6', by), 1.4, 'even', 0.7),
      stroke('#fff2c0', shift('M86 222Q100 219.6 114 222', by), 1.4, 'both', 0.9),
    ],
    { line: 0.7, depth: 1.6 },
  ),
  stroke(
    '#ff9a3a',
    shift('M84 222C78 216 82 210 79 204M90 219C85 213 89 208 87 202M116 220C119 214 115 210 118 204', by),
    2.6,
    'tail',
    0.9,
  ),
])

/**
 * Index 0 of each pair is the near leg, drawn without an offset and in the plain dyes.
 */
export const legs = { shoes: shoes[0], boots: boots[0], barefoot: barefoot[0], wheeled: wheeled[0] }
/**
 * Index 1 is the far leg, made by the same function with an offset of 16 and the far dyes. The
 * keys match those of legs, so one style name gives two legs that belong together.
 */
export const farLegs = { shoes: shoes[1], boots: boots[1], barefoot: barefoot[1], wheeled: wheeled[1] }
