/*
 * Builds the parts of a snake as lists of layers under string keys, to be stacked by whoever draws
 * the doll. Most parts repeat one recipe: an outline in the robe dye, scales over the whole body,
 * a lighter patch for the belly, then short strokes across that belly. The main head stands apart
 * as `skull`, because `otherHead` also shrinks it onto a neck of its own for the two crowds. Lists
 * are made once, when the module loads, so `skull` and `otherHead` must stand above the record
 * that uses them.
 */
import { eyeAt } from './faces.ts'
import { headgear } from './headgear.ts'
import { scales } from './patterns.ts'
import { folds, form, type Layer, patch, placed, ridges, stroke } from './pen.ts'
import { humanHead } from './people.ts'

// Shapes of the doll "snake", drawn for a large size under the names of the small ones. Neck and throat have no line
// where they meet.

const plates = (d: string): Layer => stroke('#5a4030', d, 0.9, 'both', 0.55)

/**
 * Serves twice, as the main head at full size and at 0.44 in `otherHead`, where the point 140 62
 * of this drawing is brought to the x and y asked for. With x 66 and y 50 the shift is 66 - 61.6 =
 * 4.4 and 50 - 27.28 = 22.72. Those two numbers are written out there, so moving the head within
 * this drawing pulls the small heads off their necks. The fangs come after the head so that they
 * show over the jaw, and their roots follow the mouth line, which has to move with them.
 */
const skull: readonly Layer[] = [
  form(
    'robe',
    'M107 74C102 44 122 33 144 34C160 35 170 42 176 50C186 50 200 58 200 70C196 82 176 90 152 91C130 98 110 92 107 74Z',
    [
      scales('coat', [104, 34, 50, 60], 7, 0.8, 0.45),
      patch('lit', 'M146 82C170 84 190 78 200 68C198 88 168 94 148 93C138 92 132 90 128 87C134 84 140 82 146 82Z', 0.9),
      folds('robe', 'M158 44Q172 50 184 54M124 84Q132 78 146 78', 3.4),
      stroke('#2a1a1a', 'M200 70C190 78 172 82 152 79Q144 78 138 82', 1.3),
      patch('#2a1a1a', 'M188 58Q192 56 194 60Q190 62 188 58Z'),
      ridges('lit', 'M122 46Q136 37 152 40', 3.4),
    ],
  ),
  form('#fffaf0', 'M166 80L169.4 92L174 79ZM184 76L186.4 86L190 73Z', [], { line: 0.7, depth: 1 }),
  eyeAt('fierce', '#f0b030', 156, 58, 1.2, 1.25),
  stroke('hairDark', 'M168 54C160 44 150 42 138 46', 4.4, 'tail'),
  stroke('gold', 'M192 64C204 58 204 44 194 40M188 72C204 80 202 92 194 98', 2, 'tail'),
]

/** One of many heads, on a neck that rises from the coils. */
const otherHead = (x: number, y: number, root: number): readonly Layer[] => [
  form(
    'robe',
    `M${root - 12} 168C${x - 20} ${y + 70} ${x - 22} ${y + 40} ${x - 11} ${y}L${x + 8} ${y + 4}C${x - 2} ${y + 40} ${x + 4} ${y + 66} ${root + 12} 160Z`,
    [scales('coat', [Math.min(x, root) - 24, y, Math.abs(x - root) + 50, 170 - y], 7, 0.8, 0.5)],
  ),
  placed(x - 140 * 0.44, y - 62 * 0.44, 0.44, 0, ...skull),
]

/**
 * Being typed by plain strings, this record does not let the compiler catch a misspelt part. In
 * `neck` and `throat` the `edge` path copies just the two long sides of the outline, leaving the
 * ends open; reshape a side and its copy must follow. `face` shifts headgear by 41 and 5 to fit a
 * human head set at 146 66. For the crowds, the third argument is where the neck is rooted, and
 * the scales get a box as x, y, width, height: 66, 50, 100 gives 42, 50, 84, 120, which covers the
 * slanting neck. Its height is 170 - y, so y must stay below 170.
 */
export const snakes: Readonly<Record<string, readonly Layer[]>> = {
  coils: [
    form(
      'robe',
      'M24 184C24 164 70 158 112 158C154 158 196 164 196 184C196 202 150 208 110 208C66 208 24 202 24 184Z',
      [
        scales('coat', [20, 156, 180, 56], 8, 0.9, 0.5),
        patch('lit', 'M28 194Q70 206 112 205Q160 205 194 192Q186 212 110 212Q36 212 28 194Z', 0.8),
        plates(
          'M50 200L46 208M70 203L67 210M92 204L90 211M114 204L114 211M136 204L138 211M158 202L162 209M178 198L184 206',
        ),
        ridges('robe', 'M40 176Q80 164 116 164', 4),
      ],
    ),
    form(
      'robe',
      'M50 166C52 148 84 142 112 142C142 142 172 150 172 166C170 182 142 186 112 186C80 186 52 182 50 166Z',
      [
        scales('coat', [46, 140, 130, 50], 8, 0.9, 0.5),
        patch('lit', 'M56 174Q84 184 112 183Q144 183 168 173Q160 190 112 190Q62 190 56 174Z', 0.8),
        plates('M74 180L71 187M94 182L92 189M114 182L114 189M134 181L137 188M152 178L157 185'),
        ridges('robe', 'M66 158Q92 148 116 148', 4),
      ],
    ),
  ],
  neck: [
    form(
      'robe',
      'M90 174C80 128 88 108 102 98L138 104C126 130 134 148 140 174C118 181 102 180 90 174Z',
      [
        scales('coat', [78, 92, 64, 90], 8, 0.9, 0.5),
        patch('lit', 'M118 180C108 146 112 122 124 96L142 102C126 132 134 150 142 178Z', 0.85),
        plates(
          'M114 116Q122 120 130 118M112 126Q120 130 129 128M112 136Q120 140 130 138M112 146Q122 150 132 148M114 156Q124 160 135 158M116 166Q126 170 138 168',
        ),
        folds('robe', 'M92 170Q86 132 102 104', 5),
      ],
      { edge: 'M90 174C80 128 88 110 100 100M134 108C126 130 134 148 140 174' },
    ),
  ],
  throat: [
    form(
      'robe',
      'M102 120C92 84 104 66 120 58L148 78C135 92 129 106 131 120C122 127 108 126 102 120Z',
      [
        scales('coat', [90, 54, 66, 74], 8, 0.9, 0.5),
        patch('lit', 'M122 128C114 98 122 82 134 66L150 76C134 94 134 106 142 124Z', 0.85),
        plates('M122 88Q130 92 138 90M119 98Q127 102 135 100M119 108Q128 112 136 110'),
      ],
      { edge: 'M101 116C92 84 104 66 118 60M146 80C134 93 129 106 131 116' },
    ),
  ],
  tail: [
    form('robe', 'M68 204C40 202 12 192 5 150C18 170 34 178 50 180C62 182 68 190 68 204Z', [
      scales('coat', [2, 146, 68, 60], 7, 0.9, 0.5),
      ridges('robe', 'M14 172Q30 188 56 190', 2.6),
    ]),
  ],
  skull,
  face: [humanHead(146, 66, 0.92), ...headgear.crownPin.map(layer => placed(41, 5, 1, 0, layer))],
  tongue: [stroke('red', 'M188 78C196 84 198 90 194 98M196 90C200 92 202 96 202 100', 2, 'tail')],
  fins: [
    form(
      'trim',
      'M116 66C96 66 84 54 84 40C94 46 102 46 106 42C100 30 106 18 120 10C120 24 128 32 138 36C126 44 118 54 116 66Z',
      [stroke('#6a4a2a', 'M114 62Q98 56 88 44M116 54Q108 40 116 18M112 58Q100 46 104 44', 1, 'both', 0.6)],
      { line: 0.8, depth: 3 },
    ),
  ],
  antlers: [
    form(
      '#f4dca0>#b07a34',
      'M126 42C116 34 104 32 92 34C96 28 102 25 106 25C102 18 98 14 92 12C102 10 110 14 114 20C114 14 114 10 116 6C122 12 122 20 122 26C128 30 134 34 138 38Z',
      [stroke('#6a4312', 'M130 40Q116 28 104 28M116 24Q114 16 108 13', 0.9, 'both', 0.7)],
      { line: 0.8, depth: 2 },
    ),
    form(
      '#f4dca0>#b07a34',
      'M140 38C140 28 138 20 132 12C140 13 144 16 147 20C150 14 154 9 160 8C158 16 156 22 154 28C154 34 153 36 152 40Z',
      [stroke('#6a4312', 'M146 38Q148 26 142 18M149 24Q152 16 156 12', 0.9, 'both', 0.7)],
      { line: 0.8, depth: 2 },
    ),
  ],
  mane: [
    placed(
      5,
      0,
      1,
      0,
      form(
        'hair',
        'M126 96C116 102 104 108 94 106C100 100 102 96 102 92C94 94 84 92 78 86C88 84 94 80 96 74C88 72 82 66 80 58C90 62 98 60 102 56C98 50 98 42 102 36C110 44 120 46 128 58Z',
        [
          stroke(
            'hairDark',
            'M122 92Q110 100 100 104M116 86Q100 90 86 87M112 76Q96 70 86 62M116 62Q106 52 104 42',
            1.4,
            'both',
            0.6,
          ),
          stroke('hairLight', 'M118 88Q108 94 104 98M110 80Q102 84 94 85', 1, 'both', 0.6),
        ],
        { line: 0.9, depth: 3 },
      ),
    ),
  ],
  crowd: [...otherHead(66, 50, 100), ...otherHead(38, 84, 92), ...otherHead(26, 124, 84)],
  farCrowd: [...otherHead(110, 30, 112), ...otherHead(152, 56, 126), ...otherHead(172, 100, 140)],
}
