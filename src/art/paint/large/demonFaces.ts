import { form, type Layer, patch, ridges, stroke } from './pen.ts'

// What single faces are known by, in the drawing of the small figure's head.

/** Hair that stands on end like a flame. */
export const risingHair: readonly Layer[] = [
  form(
    'hair',
    'M72 76C54 58 56 36 66 20C68 32 74 36 80 36C74 18 86 0 98 -12C96 4 102 14 108 18C110 4 118 -6 130 -10C124 8 128 18 134 26C138 20 144 16 150 14C152 34 150 54 138 72Z',
    [
      stroke(
        'hairDark',
        'M82 62Q66 46 68 30M92 56Q82 34 92 10M104 52Q100 32 104 22M116 52Q116 20 124 0M128 56Q134 40 144 24',
        2.4,
        'tail',
        0.7,
      ),
      ridges('hair', 'M76 54Q66 40 68 32M98 44Q88 26 95 4M122 40Q118 18 126 0', 3),
    ],
    { line: 0.9, depth: 4 },
  ),
]

/** The thunder god carries a living snake between his teeth. */
export const snakeInMouth: readonly Layer[] = [
  stroke('#17382c', 'M84 128C78 118 84 108 96 106C106 104 122 108 134 104C146 100 150 108 146 116', 7.4, 'even'),
  stroke('#4fae7a', 'M84 128C78 118 84 108 96 106C106 104 122 108 134 104C146 100 150 108 146 116', 5.2, 'even'),
  stroke('#dff2b0', 'M83 122C82 113 88 109 96 107.6C106 105.6 122 109.6 134 105.6', 1.3, 'both', 0.9),
  form('#4fae7a', 'M141 114C146 110 152 112 153 118C153 124 149 129 146 129C142 127 139 119 141 114Z', [
    patch('#ffd24a', 'M146.6 117L150.6 118L147.4 120.4Z'),
  ]),
  stroke('#d8302a', 'M147 128V134L145 137M147 134L149 137', 0.9, 'even'),
  form('#fffaf0', 'M104 100.6L106.6 110L109.6 101.4ZM122.8 101.4L125.8 109.6L128.2 100Z', [], { line: 0.7, depth: 1 }),
]

/** Two small fangs in a smile. */
export const tigerTeeth: readonly Layer[] = [
  form('#fffaf0', 'M110.4 102L111.8 106.4L113.4 102.4ZM117.4 102.4L118.8 106L120 101.6Z', [], { line: 0.5, depth: 0 }),
]
