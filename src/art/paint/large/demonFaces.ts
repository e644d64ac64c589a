import { bead, form, type Layer, patch, ridges, stroke } from './pen.ts'

// What single faces are known by, in the drawing of the doll "person".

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

/** A phoenix's wings on the helmets of heaven's generals. */
export const helmetWings: readonly Layer[] = [
  form(
    'gold',
    'M84 72C66 72 50 58 46 34C54 42 60 45 65 46C59 38 57 28 58 18C66 28 73 33 79 35C76 28 76 22 78 14C88 26 94 42 94 58Z',
    [
      stroke('#6a4312', 'M84 66Q64 58 52 42M86 60Q70 46 62 28M90 56Q84 38 81 24', 1.3, 'tail', 0.85),
      ridges('gold', 'M80 70Q62 64 50 46M84 52Q72 42 64 30', 2.4),
    ],
    { line: 0.9, depth: 2.6 },
  ),
  form(
    'gold',
    'M126 56C128 38 136 24 146 12C147 20 147 26 145 32C150 30 155 26 160 20C160 40 152 58 137 68Z',
    [stroke('#6a4312', 'M132 56Q136 38 143 24M137 60Q148 48 156 34', 1.2, 'tail', 0.85)],
    { line: 0.9, depth: 2.4 },
  ),
  bead('red', 82, 66, 3.6),
  bead('red', 133, 60, 2.8),
]
