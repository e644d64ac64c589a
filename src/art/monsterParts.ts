/*
 * Holds the vector shapes that turn a general doll into a particular monster, in one table each
 * for beasts, birds, snakes and persons, keyed by the part's name. A part is a list of pairs: a
 * name such as "robe" or "gold", then a string that is as a rule an SVG path. The order of a list
 * counts, since hair or skin comes first and eyes and teeth after it. Small helpers build the
 * shapes that repeat, such as tails, faces and necks. They run once, while the module loads, so
 * the constant helpers have to stand above the tables that call them.
 */
import type { Shapes } from './doll.ts'
import { oval } from './doll.ts'

// What single monsters are known by, each in the drawing of its doll.

type Parts = Readonly<Record<string, Shapes>>

/**
 * Puts several circles of one radius into a single path string, so that a whole pattern is one
 * entry with one colour. No separator is needed, and callers append further "M…" commands
 * directly. Without places the result is an empty string.
 */
const dots = (radius: number, ...places: (readonly [number, number])[]) =>
  places.map(([x, y]) => oval(x, y, radius)).join('')

/** Tails that curl away from a beast's rump, long and short in turn, each with a coloured tip. */
function tails(count: number, width: number): Shapes {
  // Sorts the numbers by parity alone. The sort is stable, so both groups stay in ascending order:
  // five tails give 0, 2, 4, 1, 3. The even ones are the long ones, so the short tails end up
  // later in the list than the long tails they stand between.
  const longFirst = Array.from({ length: count }, (_, i) => i).sort((a, b) => (a % 2) - (b % 2))
  // Each tail gives two shapes, and flattening them keeps the result an ordinary part: five tails
  // become ten entries, nine become eighteen.
  return longFirst.flatMap((i): Shapes => {
    // Spreads the tails evenly from 1.45 to 3.55 radians, from nearly upright to pointing left and
    // a little down. Five tails stand 0.525 apart, nine about 0.26. The count must be at least 2:
    // with a single tail this is 0 / 0, and NaN would get into the path.
    const angle = 1.45 + (i / (count - 1)) * 2.1
    // The same parity as in the sorting above decides the length, so the two have to change
    // together. With an odd count both outermost tails are long.
    const [cos, sin, length] = [Math.cos(angle), Math.sin(angle), i % 2 ? 70 : 96]
    // Turns a place on the tail into a point of the drawing. `share` runs from 0 at the root to 1
    // at the full length; `aside` counts in widths across it. A positive `aside` lies to the left
    // of an upright tail and below one that points left.
    const at = (share: number, aside: number) => {
      // Only the length differs between long and short tails; the width is the same, so short ones
      // look stouter.
      const [along, across] = [share * length, aside * width]
      // Rotates the place around the root at 72 104, which all tails share. The sine is subtracted
      // for y because y grows downwards in SVG. For tail 2 of 5, with angle 2.5, length 96 and
      // width 11, at(0.72, 1) has 69.12 along and 11 across and gives "10 71".
      return `${Math.round(72 + along * cos - across * sin)} ${Math.round(104 - along * sin - across * cos)}`
    }
    // The end of the outline, bending over from one side of the tail to the other. It has no "M"
    // of its own and only fits behind the point at(0.72, 1), where both shapes below arrive before
    // they use it.
    const tip = `Q${at(0.95, 0.7)} ${at(1, -1.1)}Q${at(0.85, -0.3)} ${at(0.68, -0.4)}`
    // The first shape is the whole tail, out along one side and back along the other to the root.
    // The second repeats just the end in the trim colour, closed by a straight line. Both use the
    // same string, so their outer edges match exactly and no robe colour shows around the tip.
    return [
      ['robe', `M${at(0, 0)}Q${at(0.4, 1.3)} ${at(0.72, 1)}${tip}Q${at(0.4, -0.5)} ${at(0, 0)}Z`],
      ['trim', `M${at(0.72, 1)}${tip}Z`],
    ]
  })
}

/** A human face, turned to the right, around a point. */
const humanFace = (x: number, y: number): Shapes => [
  ['hair', oval(x - 6, y - 4, 34, 35)],
  ['skin', oval(x + 4, y + 4, 26, 28)],
  ['hair', `M${x - 26} ${y + 8}q-4 -40 30 -38q28 0 27 26q-10 -14 -26 -14q-18 4 -22 28Z`],
  ['mark', `${oval(x + 1, y + 5, 3.8, 5.6)}${oval(x + 20, y + 5, 3.4, 5.4)}M${x + 3} ${y + 20}q9 3 17 -1q-8 8 -17 1Z`],
  ['mark', `M${x - 8} ${y - 7}l16 5l-1 3l-15 -4ZM${x + 28} ${y - 6}l-13 4l1 3l12 -3Z`],
  ['shine', dots(1.5, [x + 2, y + 3], [x + 21, y + 3])],
]

/**
 * Coordinates are those of the beast's drawing, with its head on the right, so a part can't be
 * moved to another table unchanged. Names such as "face" and "bands" return for birds with other
 * shapes. The annotation allows any string as a key: the compiler won't notice when a part is
 * renamed here but not where it is asked for.
 */
export const beastParts: Parts = {
  // On the trunk, or in its place
  spots: [
    ['hair', dots(4.4, [84, 96], [104, 88], [122, 102], [140, 88], [100, 112], [150, 108], [126, 122], [74, 114])],
  ],
  bands: [
    [
      'hair',
      'M84 80Q98 98 90 122Q86 100 76 84ZM110 77Q126 98 116 128Q112 100 100 78ZM138 76Q154 96 144 124Q140 98 128 76Z',
    ],
  ],
  shell: [
    ['trim', 'M52 122Q52 54 122 52Q186 54 190 118Q124 140 52 122Z'],
    [
      'dim',
      'M102 76L124 66L146 78L142 102L120 110L100 100ZM68 108Q70 86 88 74L90 104L78 116ZM158 78Q174 90 176 108L164 116L154 102Z',
    ],
    ['gold', 'M50 118Q124 134 192 114L192 124Q124 146 50 128Z'],
  ],
  sack: [
    ['robe', 'M54 110Q52 52 122 50Q194 50 196 108Q194 152 122 152Q56 152 54 110Z'],
    ['lit', 'M78 136Q130 150 186 122Q176 152 122 152Q92 152 78 136Z'],
    ['trim', 'M150 100Q148 80 166 80Q184 82 182 100Q178 116 162 112Q172 108 174 98Q174 88 166 88Q158 90 160 100Z'],
  ],
  wing: [
    ['trim', 'M140 94Q96 98 70 74Q52 58 42 26Q60 38 72 36Q64 22 68 6Q84 26 98 26Q98 16 104 8Q142 42 150 84Z'],
    ['white', 'M138 88Q110 86 92 68Q110 68 118 64Q104 54 104 42Q128 56 144 80Z'],
  ],
  soleLeg: [
    ['robe', 'M100 122H146Q144 150 136 162L138 180H108L110 162Q102 148 100 122Z'],
    ['ink', 'M106 178H140L144 192H102Z'],
  ],
  fiveTails: tails(5, 11),
  nineTails: tails(9, 13),
  whip: [['robe', 'M74 114Q34 124 24 96Q20 76 32 62Q30 50 18 48Q42 42 42 66Q32 92 52 98Q62 100 76 96Z']],

  // On the head, or in its place
  face: humanFace(196, 72),
  crown: [['gold', 'M168 48L166 20L182 34L194 12L206 34L222 22L220 50Q194 38 168 48Z']],
  tusks: [['white', 'M192 94Q184 112 196 126Q196 108 202 96ZM214 94Q218 112 232 118Q224 104 222 90Z']],
  longEars: [
    ['robe', 'M170 58Q138 34 146 10Q172 14 186 48ZM190 46Q180 18 196 9Q214 20 208 48Z'],
    ['blush', 'M172 48Q154 34 154 20Q168 26 178 46ZM196 42Q192 26 197 18Q205 28 203 42Z'],
  ],
  roundEars: [
    ['robe', `${oval(168, 48, 12)}${oval(208, 42, 11)}`],
    ['blush', `${oval(168, 47, 6)}${oval(208, 40, 5)}`],
  ],
  droopingEars: [['dim', 'M174 58Q144 50 136 72Q156 84 178 72Z']],
  muzzle: [
    ['trim', 'M212 92Q214 72 236 72Q255 76 254 96Q252 116 230 115Q212 112 212 92Z'],
    ['mark', `${oval(236, 88, 2.8, 4)}${oval(247, 87, 2.2, 4)}M222 104Q236 109 250 102Q238 113 222 104Z`],
  ],
  bolt: [['gold', 'M196 14L178 44H190L184 66L208 34H196L208 14Z']],
  brow: [
    [
      'hair',
      'M186 48H208V52H199V55H206V59H199V62H194V59H188V55H194V52H186ZM160 80L180 86L161 90ZM164 96L182 96L169 104Z',
    ],
  ],
  blaze: [['white', 'M158 78Q158 44 194 44Q222 46 227 70Q214 58 198 62Q184 72 192 90Q188 108 204 112Q162 116 158 78Z']],
  beak: [
    ['robe', 'M160 112Q170 96 176 76Q182 52 208 54Q232 58 230 84Q226 102 204 104Q196 120 178 126Z'],
    ['gold', 'M222 70Q246 72 254 94Q238 90 220 96Z'],
    ['white', oval(210, 74, 8)],
    ['mark', `${oval(212, 74, 3.8, 5)}M198 61L221 66L220 70L198 66Z`],
  ],
  maw: [
    ['robe', 'M140 84Q136 30 196 30Q250 32 254 76L250 122Q226 140 186 138Q142 132 140 84Z'],
    ['ink', 'M168 86Q210 72 253 80L250 116Q220 132 190 126Q168 116 168 86Z'],
    ['red', 'M186 118Q208 98 240 116Q216 132 186 118Z'],
    ['white', 'M174 84L181 100L188 81L196 96L203 79L211 96L218 78L226 95L233 78L241 96L250 80Z'],
    ['white', 'M180 118L186 106L194 126ZM222 126L230 110L236 122ZM240 120L246 104L250 116Z'],
    ['gold', `${oval(190, 58, 12, 9)}${oval(232, 56, 10, 8)}`],
    [
      'mark',
      `${oval(193, 58, 3.4, 7)}${oval(234, 56, 3, 6)}M172 42L206 50L205 55L172 48ZM246 42L220 49L221 54L246 47Z`,
    ],
    ['weave', 'M148 84Q146 62 162 62Q172 66 168 76Q162 70 156 74Q152 86 162 98Q150 98 148 84Z'],
  ],
}

/** Small heads on necks that rise from a bird's shoulders. */
const flock = (...heads: (readonly [number, number])[]): Shapes =>
  heads.flatMap(
    ([x, y]): Shapes => [
      ['dim', `M134 124Q${x - 22} ${y + 44} ${x - 9} ${y}H${x + 5}Q${x - 6} ${y + 44} 152 118Z`],
      ['gold', `M${x + 8} ${y - 6}q12 2 16 9q-8 2 -17 2Z`],
      ['robe', oval(x, y, 12, 11)],
      ['trim', oval(x + 3, y - 2, 3.4)],
    ],
  )

/**
 * In "flock" each head takes four shapes, the neck first, so that the head's oval comes after the
 * neck's flat top. For the head at 98 52 that top runs from x 89 to 103, within the oval's 86 to
 * 110. The "halo" of "sun" is an exception among the shapes: it holds four bare numbers instead of
 * a path, so code that reads these strings can't treat them all as paths.
 */
export const birdParts: Parts = {
  face: [['robe', 'M132 120Q130 96 146 88L172 106Q160 124 146 126Z'], ...humanFace(164, 76)],
  flock: flock([98, 52], [112, 24], [138, 8], [166, 10], [192, 24], [206, 50], [126, 46], [156, 36]),
  fishHead: [
    ['trim', 'M130 92Q128 64 146 58Q146 72 158 70Q160 84 172 92Z'],
    ['robe', 'M130 96Q176 76 208 112Q212 120 204 124L210 132Q186 160 140 158Q122 128 130 96Z'],
    ['lit', 'M150 140Q180 142 204 124L210 132Q186 160 140 158Z'],
    ['white', oval(180, 112, 9)],
    ['mark', `${oval(182, 112, 4.4)}M150 100Q164 122 150 146Q158 122 150 100Z`],
  ],
  fishTail: [
    ['trim', 'M52 134Q30 112 6 114Q18 134 20 146Q14 160 10 180Q36 174 54 150Z'],
    ['robe', 'M88 118Q62 134 44 136V150Q64 152 90 162Z'],
  ],
  scales: [['weave', dots(5, [88, 128], [104, 120], [104, 140], [120, 130], [120, 150], [88, 146])]],
  bands: [
    [
      'trim',
      'M84 102Q78 134 88 162L76 155Q68 132 74 112ZM112 92Q104 132 114 168L100 167Q92 130 99 95ZM140 96Q134 130 142 161L129 166Q121 130 127 93Z',
    ],
  ],
  thirdLeg: [['gold', 'M98 154H104V178L108 186L104 189L100 184L96 189L94 185L98 179Z']],
  sun: [
    ['halo', '116 112 100 100'],
    ['gold', `${oval(116, 112, 80)}M44 112a72 72 0 1 1 144 0a72 72 0 1 1 -144 0Z`],
    ['glow', oval(116, 112, 66)],
  ],
}

/**
 * Pieces of one colour share an entry, as both antlers do, each closed by its own "Z". The
 * whiskers need two entries because they have two colours.
 */
export const snakeParts: Parts = {
  antlers: [
    [
      'gold',
      'M124 42L106 30L92 32L102 23L96 10L110 20L116 9L118 25L134 37ZM142 37L142 22L134 10L147 17L156 9L153 23L152 38Z',
    ],
  ],
  mane: [['hair', 'M122 94L100 102L104 88L86 86L98 74L85 62L102 58L96 44L116 44L128 60Z']],
  whiskers: [
    ['hair', 'M146 88Q156 90 166 89Q160 100 148 104Q150 96 146 88Z'],
    ['gold', 'M184 60Q186 42 200 36Q192 46 188 61Z'],
  ],
  brow: [['trim', 'M122 44L132 62L124 60ZM112 56L126 72L114 70ZM134 38L140 52L132 48Z']],
}

/**
 * These heads are turned slightly to the right. Where both eyes are ovals, the right one is
 * narrower, and pupils sit a little right of the middle: the tiger's left eye is at x 100, its
 * pupil at 102. A new head should keep to this to match the others. "risenHair" reaches up to y
 * -2, just above the zero line, while "wisp" belongs far lower, from about y 148 down.
 */
export const personParts: Parts = {
  horse: [
    ['hair', 'M92 36Q60 44 62 78L54 92L68 92L62 112L82 104L96 60Z'],
    ['skin', 'M86 48L84 20L102 40ZM108 40L118 16L124 46Z'],
    ['skin', 'M78 72Q78 38 106 38Q128 40 134 62L152 96Q154 116 134 116Q118 112 108 100L86 104Q76 92 78 72Z'],
    ['trim', 'M122 98Q134 86 148 88Q158 112 138 116Q126 114 122 98Z'],
    ['hair', 'M92 44Q108 30 122 44L116 62L106 50L98 58Z'],
    ['gold', oval(110, 72, 7, 5)],
    ['mark', `${oval(112, 72, 2.4, 3.6)}${oval(143, 99, 2.6, 4)}M100 62L120 67L119 71L100 66Z`],
  ],
  bones: [
    ['white', 'M78 76Q76 44 108 44Q138 46 137 78Q136 92 128 96V110H98V98Q80 94 78 76Z'],
    [
      'mark',
      `${oval(104, 80, 8, 9)}${oval(126, 80, 6.4, 8.6)}M116 88L120 96H112ZM105 101h2v9h-2ZM113 101h2v9h-2ZM121 101h2v9h-2Z`,
    ],
    ['glow', dots(2.6, [105, 81], [126, 81])],
  ],
  tiger: [
    ['skin', `${oval(80, 52, 11)}${oval(130, 48, 10)}`],
    ['skin', 'M72 80Q70 42 106 42Q142 42 142 80Q144 112 110 114Q74 112 72 80Z'],
    ['white', 'M98 100Q100 86 118 86Q138 86 138 100Q134 114 116 114Q100 112 98 100Z'],
    ['gold', `${oval(100, 76, 7, 5)}${oval(128, 75, 6, 5)}${oval(114, 57, 5, 8)}`],
    [
      'mark',
      `${dots(2.6, [102, 76], [129, 75], [114, 57])}M112 88H126L119 96ZM104 102Q119 106 134 101Q120 111 104 102Z`,
    ],
    ['mark', 'M72 74L90 80L73 83ZM75 92L92 90L79 100ZM90 64L108 71L107 74L90 68ZM138 64L122 70L123 73L138 68Z'],
    ['white', 'M106 103L109 115L113 105ZM126 104L130 114L132 102Z'],
  ],
  /** The head of a furnace, with the fire in its mouth. */
  furnace: [
    ['dim', 'M76 60L74 86Q78 112 112 114Q138 110 139 84L138 58Q108 44 76 60Z'],
    ['gold', 'M73 66Q107 44 141 64L140 54Q106 36 74 57ZM94 98Q115 94 132 97Q129 110 113 111Q98 109 94 98Z'],
    ['glow', 'M92 78L110 85L108 90Q97 89 92 78ZM135 77L119 85L121 89Q130 88 135 77Z'],
    ['mark', 'M102 95H104V111H102ZM112 95H114V112H112ZM122 95H124V110H122Z'],
  ],
  /** A head of cast bronze with an iron brow. */
  bronze: [
    ['gold', 'M84 72L62 64L66 78L62 90L72 99L86 99Z'],
    ['skin', 'M82 58L80 90Q88 112 114 113Q132 108 135 91L136 58Q108 44 82 58Z'],
    ['steel', 'M80 68L82 54Q108 38 136 54L137 67Q108 52 80 68Z'],
    ['glow', 'M94 80Q103 78 111 86Q101 90 94 80ZM133 79Q125 77 118 85Q127 89 133 79Z'],
    ['mark', 'M90 74L113 80L112 84L90 78ZM136 73L117 79L118 83L135 77ZM97 101Q114 104 129 99L127 105Q113 108 99 106Z'],
  ],
  /** Hair that stands on end like a flame. */
  risenHair: [
    [
      'hair',
      'M72 76Q54 50 66 22Q70 36 80 38Q74 16 94 -2Q92 18 104 24Q108 6 126 -2Q118 18 130 30Q138 22 148 18Q152 46 138 72Z',
    ],
  ],
  chisels: [['white', 'M102 98L105 138L113 100ZM121 100L128 136L132 97Z']],
  wrath: [
    [
      'hair',
      'M86 92Q100 100 116 96Q128 98 135 90Q140 112 128 120L126 134L116 126L106 140L100 124L88 124Q82 108 86 92Z',
    ],
    ['white', `${oval(105, 82, 8, 8.4)}${oval(126, 82, 6.6, 8.4)}M106 101Q118 104 128 100Q118 112 106 101Z`],
    ['mark', `${dots(3, [107, 83], [127, 83])}M90 64L116 76L114 82L90 72ZM138 64L118 76L120 82L138 72Z`],
  ],
  longTongue: [['red', 'M110 100H122Q130 122 122 142Q112 144 114 132Q118 116 110 100Z']],
  charm: [
    ['gold', 'M106 48H124L126 96H108Z'],
    ['lips', 'M110 56H121V59H117V66H122V69H117V90H114V69H110V66H114V59H110Z'],
  ],
  foliage: [
    [
      'trim',
      `${oval(74, 42, 20, 15)}${oval(132, 36, 20, 15)}${oval(90, 22, 22, 16)}${oval(116, 18, 20, 15)}${oval(104, 36, 24, 13)}`,
    ],
  ],
  fins: [['trim', 'M82 80L56 62L62 78L52 84L64 90L60 102L82 92Z']],
  wisp: [
    ['robe', 'M75 148Q100 156 126 148Q134 186 104 204Q82 216 54 208Q80 200 76 184Q70 166 75 148Z'],
    ['lit', 'M102 153L120 150Q124 182 98 198Q108 176 102 153Z'],
  ],
}
