/*
 * Gives each currency an icon made of a shape, a colour and sometimes a character. Some shapes are
 * named motifs, the others are outlines written here: pairs of a paint and an SVG path, which
 * `item` accepts in place of a name. The paths keep to a square of 64, and later pairs lie over
 * earlier ones. The part painted `own` takes the colour given to `item`, which lets one outline
 * serve several currencies.
 */
import { type Art, item } from '#art/looks.ts'
import { motifs, type Outlines } from '#art/paint/motifs.ts'
import { gold, indigo, ink, jade, leaf, paper, plum } from '#art/style.ts'

// What players pay with. Purses and prices show it small and without the character that tells items apart in their cells,
// so no two may look alike.

/** Before two crossed swords. */
const duelCoin: Outlines = [
  ['steel', 'M3 3L14 5L56 47L47 56L5 14ZM61 3L50 5L8 47L17 56L59 14Z'],
  ['gold', 'M42 57L57 42L61 46L46 61ZM22 57L7 42L3 46L18 61Z'],
  ['own', 'M32 14A18 18 0 1 0 32.1 14ZM26 26H38V38H26Z'],
  ['lit', 'M32 14A18 18 0 0 0 15 38L20 36A13 13 0 0 1 32 19Z'],
]

/** Shaped like a spade, as the oldest money. */
const spadeCoin: Outlines = [
  ['own', 'M24 4H40V18L54 22Q58 40 55 60H40L38 46Q32 41 26 46L24 60H9Q6 40 10 22L24 18ZM32 9A4 4 0 1 0 32.1 9Z'],
  ['lit', 'M24 4H29V20L15 25Q12 40 14 60H9Q6 40 10 22L24 18Z'],
  ['dim', 'M30 22H34V40H30ZM18 28H21V50H18ZM43 28H46V50H43Z'],
]

/**
 * The wings come first so that the coin covers their inner ends. Its circle stops 0.1 beside its
 * start, because an SVG arc that ends where it began draws nothing. The square runs in the
 * opposite direction to the circle and so cuts a hole in it.
 */
const wingedCoin: Outlines = [
  ['pale', 'M24 34Q8 36 2 14Q12 18 20 18Q10 12 10 5Q24 8 29 22ZM40 34Q56 36 62 14Q52 18 44 18Q54 12 54 5Q40 8 35 22Z'],
  ['own', 'M32 21A19 19 0 1 0 32.1 21ZM26 34H38V46H26Z'],
  ['lit', 'M32 21A19 19 0 0 0 14 46L19 44A14 14 0 0 1 32 26Z'],
]

/** In the flame of a spirit. */
const spiritCoin: Outlines = [
  ['own', 'M34 1Q35 12 45 18L50 10Q62 30 56 46Q48 62 32 62Q14 61 9 46Q5 32 14 17L21 24Q22 10 34 1Z'],
  ['lit', 'M33 12Q36 20 43 25L48 22Q55 36 49 46Q44 56 32 56Q19 55 15 45Q12 36 16 27L24 32Q25 20 33 12Z'],
  ['gold', 'M32 29A14 14 0 1 0 32.1 29ZM28 39H36V47H28Z'],
]

/**
 * The first outline is the whole pebble. Four facets that meet at 34,32 are laid over it and leave
 * the lower right free, where the icon's own colour shows as the fifth.
 */
const fiveColors: Outlines = [
  ['own', 'M10 46L14 20L32 8L50 18L58 42L44 56L20 57Z'],
  ['red', 'M14 20L32 8L34 32Z'],
  ['gold', 'M32 8L50 18L34 32Z'],
  ['pale', 'M50 18L58 42L34 32Z'],
  ['jade', 'M20 57L10 46L14 20L34 32Z'],
]

/**
 * The coin reaches down to 25 and the anvil starts at 22, so the anvil, listed later, hides the
 * coin's lower edge and the coin seems to stand behind it.
 */
const anvil: Outlines = [
  ['gold', 'M36 3A11 11 0 1 0 36.1 3ZM33 11H39V17H33Z'],
  ['own', 'M4 22H58Q56 35 42 37V44L52 52V60H14V52L24 44V37Q8 36 4 22Z'],
  ['lit', 'M4 22H58L57 27H7Z'],
]

/**
 * Three pieces of cane with gaps of 3 between them, at 21 and 42, for the joints. The lit strip is
 * broken at the same heights; a single long strip would bridge the gaps.
 */
const bamboo: Outlines = [
  ['own', 'M25 3H37V21H25ZM25 24H37V42H25ZM25 45H37V62H25Z'],
  ['lit', 'M25 3H29V21H25ZM25 24H29V42H25ZM25 45H29V62H25Z'],
  ['dim', 'M37 24Q44 8 60 8Q58 24 37 26ZM25 45Q18 28 4 28Q4 44 25 47Z'],
]

/**
 * Takes the paths of the charm's first two outlines and drops their paints, so the shape follows
 * the motif while the colours are set anew below. This relies on the paper being first in the
 * motif and the writing second.
 */
const [[, strip], [, writing]] = motifs.charm
/** Dyed paper with light ink: the one of gold is money. */
const dyedCharm: Outlines = [
  ['own', strip],
  ['pale', writing],
]

/**
 * Where a shape is used more than once, the colour has to tell the items apart, as the character
 * is not shown everywhere: the three tokens are plum, ink and pale paper, the two dyed charms jade
 * and indigo.
 */
export default {
  icon: {
    Item_6: item('token', { color: plum.base, text: '万' }),
    Item_11: item(dyedCharm, { color: jade.base, text: '派' }),
    Item_12: item(duelCoin, { color: '#c4512f' }),
    Item_20: item('drop', { color: jade.base, text: '玉' }),
    Item_28: item(spadeCoin, { color: '#a9dcb4' }),
    Item_30: item('flower', { color: '#f2a0b0', text: '桃' }),
    Item_39: item('book', { color: indigo.base, text: '秘' }),
    Item_74: item(bamboo, { color: leaf }),
    Item_75: item('token', { color: ink.base, text: '群' }),
    Item_213: item('jade', { color: paper.light, text: '长' }),
    Item_221: item('stone', { color: gold.base, text: '化' }),
    Item_222: item(dyedCharm, { color: indigo.base, text: '祈' }),
    Item_225: item(wingedCoin, { color: '#4f9fd0' }),
    Item_226: item(spiritCoin, { color: plum.base }),
    Item_228: item(anvil, { color: '#7d8a94' }),
    Item_237: item('token', { color: paper.light, text: '限' }),
    Item_20300: item(fiveColors, { color: indigo.base, text: '五' }),
  },
} satisfies Art
