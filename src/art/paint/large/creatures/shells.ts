/*
 * Draws a domed shell over a belly, and a mountain to stand on top of it, as two separate lists of
 * layers. The horn plates are made first and lie inside the form of the dome, under its shine and
 * shadow, while the rim is stroked last to cover the seam between shell and belly. The lower edge
 * of the mountain arches from about 75 at its ends to about 68 in the middle, to follow the curve
 * of the dome, so a change to one outline calls for a look at the other.
 */
import { form, type Layer, patch, ridges, shadow, shine, stroke } from '../pen.ts'

// Shells, and what is carried on them.

const HORN_PLATE = (x: number, y: number, size: number): string =>
  `M${x - 11 * size} ${y}L${x - 5 * size} ${y - 9 * size}H${x + 6 * size}L${x + 12 * size} ${y}L${x + 6 * size} ${y + 10 * size}H${x - 5 * size}Z`

/**
 * Each row is the middle and size of one six-sided plate. The first, 1.25 at 122, 84, reaches from
 * 108.25 to 137 across and from 72.75 to 96.5 down; its gold line is the same outline at 0.6 of
 * that size. `as const` keeps the rows as triples, so x, y and size are plain numbers.
 */
const shellPlates: readonly Layer[] = (
  [
    [122, 84, 1.25],
    [94, 90, 1.05],
    [150, 90, 1.05],
    [71, 106, 0.9],
    [176, 106, 0.9],
    [108, 110, 1],
    [137, 110, 1],
  ] as const
).map(([x, y, size]) =>
  form(
    'trim',
    HORN_PLATE(x, y, size),
    [
      ridges('trim', `M${x - 7 * size} ${y - 3 * size}Q${x} ${y - 9 * size} ${x + 6 * size} ${y - 5 * size}`, 2.4),
      stroke('gold', HORN_PLATE(x, y, size * 0.6), 0.9, 'even', 0.6),
    ],
    { line: 1, depth: 3 },
  ),
)

/** A shell over a soft belly. */
export const shelled: readonly Layer[] = [
  form(
    'lit',
    'M60 124C70 150 176 152 188 122Z',
    [stroke('coat', 'M76 130L78 146M96 134L97 150M118 136V152M140 135L139 150M162 132L160 146', 1, 'both', 0.5)],
    { depth: 3 },
  ),
  form(
    'trim>robeDeep',
    'M48 124C48 84 76 62 122 62C166 62 194 84 194 120Q122 144 48 124Z',
    [...shellPlates, shine('#ffffff', 98, 74, 34, 0.35), shadow(168, 128, 44, 0.4)],
    { depth: 5 },
  ),
  stroke('#5a3a14', 'M47 124Q122 146 195 120', 8.4, 'even'),
  stroke('gold', 'M47 124Q122 146 195 120', 6.2, 'even'),
  stroke('#fff0c0', 'M52 123.6Q122 143 190 119', 1.4, 'even', 0.8),
]

/** The mountain of the immortals, with pines and a hall, on the shell that carries it. */
export const carriedMountain: readonly Layer[] = [
  form(
    '#7fa898>#3f6a68',
    'M76 74C82 66 86 60 92 58C96 52 100 49 106 48C112 50 114 56 118 58C122 51 128 48 133 48C140 51 142 58 148 60C156 64 162 70 168 76Q122 62 76 74Z',
    [
      patch('#f6fbf8', 'M106 46L98 56L103 55L106 59L110 55L114 57ZM133 46L124 55L130 54L133 59L137 55L142 57Z', 0.95),
      stroke('#1f3a3c', 'M92 60Q96 66 94 70M118 59Q116 66 120 70M148 61Q146 66 150 71', 1.4, 'both', 0.6),
    ],
    { depth: 3 },
  ),
  form('#c8483a', 'M112 64L122 58L132 64L130 66H114Z', [], { line: 0.6, depth: 1 }),
  form('#f4ead2', 'M115 66H129V71H115Z', [stroke('#8a3a2a', 'M119 66V71M125 66V71', 1, 'even')], {
    line: 0.5,
    depth: 1,
  }),
  patch('#2f6a4a', 'M84 72L88 60L92 72ZM98 69L101.6 59L105 69ZM146 70L150 59L154 71ZM156 74L159 64L162 75Z'),
]
