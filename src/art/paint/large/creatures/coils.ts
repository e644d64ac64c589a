/*
 * Builds the snake from coils, tail, neck and throat, each a list of forms with their own inner
 * layers. Scales go down before the lighter belly, the cross strokes and the rhombs, so that these
 * stay visible on top of them. The wide lower coil comes before the narrower upper one, which
 * therefore rests on it. Neck and throat pass an open edge path that follows just their two
 * flanks, because a line across the ends would cut the body where the pieces meet. The satisfies
 * clause checks the limbs against Limbs yet keeps their exact type.
 */
import type { Limbs } from '../outfits.ts'
import { scales } from '../patterns.ts'
import { form, type Layer, patch, ridges, shadow, shine, stroke } from '../pen.ts'

// Bodies of the doll "snake".

/** Scales with a row of rhombs along the back and plates below. */
export const hide = (box: readonly [number, number, number, number], size = 8): readonly Layer[] => [
  scales('coat', box, size, 1, 0.5),
]

/**
 * Turns each place into a closed rhomb around x and y, 18 times size wide and 10 times size high,
 * and joins them into the path of a single patch, so that they share one colour and one opacity.
 * The place 44, 184 with size 0.9 gives corners at x 35.9 and 52.1 and at y 179.5 and 188.5. The
 * paths need no separator, since each starts with an absolute M and ends with Z.
 */
const rhombs = (...places: readonly (readonly [x: number, y: number, size: number])[]): Layer =>
  patch(
    'trim',
    places
      .map(([x, y, size]) => `M${x - 9 * size} ${y}L${x} ${y - 5 * size}L${x + 9 * size} ${y}L${x} ${y + 5 * size}Z`)
      .join(''),
    0.6,
  )

/** Where neck and throat come out of what is below them. */
const NECK_FOOT = [178, 169] as const
/**
 * The throat's skin and the lighter strip inside it both get this point as their root; change it
 * here and they stay together, whereas a separate value for one would part them. The const
 * assertion keeps it a pair instead of a plain number array.
 */
const THROAT_FOOT = [127, 117] as const

/** Two coils on the ground, the neck that rises from them, and the tail's end. */
export const serpentBody = {
  coils: [
    form(
      'robe',
      'M24 184C24 165 70 160 112 160C154 160 196 165 196 184C196 202 150 208 110 208C66 208 24 202 24 184Z',
      [
        shine('lit', 84, 172, 60, 0.7),
        ...hide([20, 158, 180, 52]),
        patch('lit', 'M26 193Q70 205 112 204Q160 204 196 191Q188 212 110 212Q34 212 26 193Z', 0.75),
        stroke(
          'coat',
          'M50 199L46 207M70 202L67 209M92 203L90 210M114 203L114 210M136 203L138 210M158 201L162 208M178 197L184 205',
          1,
          'both',
          0.6,
        ),
        rhombs([44, 184, 0.9], [70, 190, 1], [98, 192, 1.05], [126, 192, 1.05], [154, 190, 1], [178, 183, 0.9]),
        shadow(112, 176, 70, 0.35),
      ],
      { depth: 5 },
    ),
    form(
      'robe',
      'M52 167C54 152 84 146 112 146C142 146 170 152 170 167C168 182 142 186 112 186C80 186 54 182 52 167Z',
      [
        shine('lit', 92, 154, 44, 0.8),
        ...hide([46, 144, 130, 46]),
        patch('lit', 'M56 175Q84 184 112 183Q144 183 168 173Q160 190 112 190Q62 190 56 175Z', 0.75),
        stroke('coat', 'M74 180L71 187M94 182L92 189M114 182L114 189M134 181L137 188M152 178L157 185', 1, 'both', 0.6),
        rhombs([74, 168, 0.9], [98, 172, 1], [124, 172, 1], [148, 167, 0.9]),
        shadow(116, 158, 32, 0.5),
      ],
      { depth: 5 },
    ),
  ],
  tail: [
    form(
      'robe',
      'M68 204C40 202 12 192 5 150C18 170 34 178 50 180C62 182 68 190 68 204Z',
      [
        ...hide([2, 146, 68, 60], 7),
        patch('trim', 'M0 146L16 168L8 178ZM20 172L30 178L24 190ZM38 178L48 181L42 196Z', 0.6),
        ridges('robe', 'M14 172Q30 188 56 190', 2.6),
      ],
      { depth: 4 },
    ),
  ],
  neck: [
    form(
      'robe',
      'M87 166C82 140 86 122 101 110C103 101 109 96 117 96C126 96 132 103 132 111C127 130 133 146 140 166C138 174 126 178 113 178C100 178 89 174 87 166Z',
      [
        ...hide([78, 92, 66, 74]),
        form('lit', 'M119 180C110 146 113 124 122 94L144 100C128 132 133 152 144 180Z', [], {
          line: 0,
          depth: 0,
          root: NECK_FOOT,
        }),
        stroke(
          'coat',
          'M116 112Q124 116 133 113M114 122Q122 126 130 124M113 132Q122 136 131 134M114 142Q123 146 133 144M115 152Q125 156 135 154M117 161Q127 165 137 163',
          1,
          'both',
          0.6,
        ),
        rhombs([97, 118, 0.7], [94, 136, 0.75], [96, 154, 0.75]),
      ],
      { edge: 'M87 168C82 140 86 122 101 110M131 102C126 122 132 146 140 168', depth: 4, root: NECK_FOOT },
    ),
  ],
  throat: [
    form(
      'robe',
      'M99 114C93 86 104 68 120 56L150 78C136 92 131 102 133 114C131 122 125 127 116 127C107 127 101 122 99 114Z',
      [
        ...hide([90, 52, 66, 62]),
        form('lit', 'M122 128C114 98 122 82 134 64L152 76C136 94 133 106 137 128Z', [], {
          line: 0,
          depth: 0,
          root: THROAT_FOOT,
        }),
        stroke('coat', 'M123 86Q131 91 140 88M119 96Q127 100 135 98M118 106Q126 110 134 108', 1, 'both', 0.6),
        rhombs([106, 94, 0.65]),
        shadow(136, 78, 24, 0.4),
      ],
      { edge: 'M99 114C92 86 104 68 119 57M148 80C136 93 131 104 132 114', depth: 4, root: THROAT_FOOT },
    ),
  ],
} satisfies Limbs
