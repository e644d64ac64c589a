/*
 * Sets out the colours and props of the boss fights' landscapes. A small builder turns a handful
 * of colours and a list of features into moods, which are grouped by place and exported. The
 * default table paints scenes from `caves` and `wilds` itself, while its `battleground` entries
 * are given only a name. Position in those two arrays matters: it sets both the number in a
 * picture's name and its seed, so a land inserted in the middle renames and reseeds the ones after
 * it.
 */
import { type Art, battleground, each, scene } from '#art/looks.ts'
import { type Mood, moods } from '#art/paint/moods.ts'
import { aurora, bands, crystals, floatingRock, lightning, place, strew, together, tree } from '#art/paint/wilds.ts'

/**
 * Spreads the cave mood first so that the six arguments override it. Any other field of a `Mood`
 * keeps the cave's value, even for open lands such as the snowy one. `has` replaces the cave's
 * list rather than adding to it, which is why the four labyrinth moods name 'cave' themselves.
 */
const mood = (sky: Mood['sky'], far: string, near: string, ground: string, light: string, has: Mood['has']): Mood => ({
  ...moods.cave,
  sky,
  far,
  near,
  ground,
  light,
  has,
})

/** The four parts of the labyrinth. */
export const caves = [
  mood(['#170f26', '#33204f', '#5a3a7c'], '#452f63', '#2a1c40', '#43345a', '#d0a8ff', ['cave', 'glow']),
  mood(['#1e140e', '#46301c', '#7a5428'], '#5c4226', '#38281a', '#584430', '#ffc470', ['cave', 'glow']),
  mood(['#0a171e', '#143642', '#22606a'], '#1e4852', '#122c36', '#28484e', '#80f0d8', ['cave', 'glow']),
  mood(['#200d12', '#4a1a22', '#80302e'], '#5e262a', '#38161c', '#563032', '#ff9080', ['cave', 'glow']),
] as const

/** The lands of the secret realm's four beasts, and what stands in each. */
export const wilds = [
  [{ ...moods.fire, steep: 0.7 }, { middle: strew(tree('#2a1410'), 6, bands.horizon, [140, 240]) }],
  [
    mood(['#141c34', '#2f4068', '#6a7aa0'], '#46557c', '#28304c', '#3f4860', '#f8f0a0', ['clouds']),
    { middle: strew(lightning, 4, [380, 480], [260, 380]) },
  ],
  [
    mood(['#16281e', '#34583a', '#8aa860'], '#4a7048', '#24402c', '#3c5436', '#d0f090', ['moon', 'clouds']),
    { middle: strew(tree('#1c2a1c', '#3f6a3c'), 6, bands.horizon, [160, 260]) },
  ],
  [
    mood(['#16284a', '#3f6890', '#a8d0e0'], '#7aa0c0', '#4a7098', '#a8c4d8', '#e0f8ff', ['moon', 'snow']),
    { sky: together(place(aurora('#7ff0c8'), 0.22, 170, 170), place(aurora('#7ff0c8'), 0.52, 200, 130, 4)) },
  ],
] as const

/** Where the world boss rises from the marsh, and where he shows his true form. */
export const marsh = mood(['#12262a', '#2c5450', '#8aa878'], '#42685c', '#20403c', '#3c5648', '#d8f0a8', [
  'moon',
  'clouds',
])
/**
 * Keeps the moon of `marsh` but has embers where that has clouds.
 */
export const storm = mood(['#1a0e22', '#48204a', '#b0504a'], '#63304f', '#301a34', '#463044', '#ff9a70', [
  'moon',
  'embers',
])

/** The three areas of the secret area. */
export const voids = [
  mood(['#10203a', '#2a4c78', '#7ab0c8'], '#44709a', '#264468', '#44607c', '#b0f0ff', ['stars', 'glow']),
  mood(['#2a1418', '#6a3028', '#e09050'], '#8a4a34', '#4a2620', '#664030', '#ffd890', ['stars', 'glow']),
  mood(['#1a1030', '#46307a', '#c090d0'], '#64489a', '#342460', '#524078', '#f0d0ff', ['stars', 'glow']),
] as const

/**
 * Takes only `far` from the mood, so the rocks share the colour of the distant land they float
 * before, and a change to that colour changes both.
 */
export const driftingRocks = ({ far }: Mood) => strew(floatingRock(far), 7, [160, 380], [50, 120])

/** The grounds of the bosses' fights, and the landscapes of their windows. */
export default {
  'bgs/migong1': battleground('migong1'),
  'bgs/migong2': battleground('migong2'),
  'bgs/migong3': battleground('migong3'),
  'bgs/migong4': battleground('migong4'),
  'bgs/yishou1': battleground('yishou1'),
  'bgs/yishou2': battleground('yishou2'),
  'bgs/yishou3': battleground('yishou3'),
  'bgs/yishou4': battleground('yishou4'),
  'bgs/mijing1': battleground('mijing1'),
  'bgs/mijing2': battleground('mijing2'),
  'bgs/mijing3': battleground('mijing3'),
  'bgs/shijieboss': battleground('shijieboss'),
  'bgs/shijieboss2': battleground('shijieboss2'),
  others: each(caves, (cave, index) => [
    `bg_hdmk_fubenbeijing${index + 1}`,
    scene(cave, { seed: index + 2, over: strew(crystals(cave.light), 9, [470, 520], [30, 90]) }),
  ]),
  imgs: each(wilds, ([land, things], index) => [
    `bg_dymj_beijing${index + 1}`,
    scene(land, { seed: index + 3, over: together(...Object.values(things)) }),
  ]),
} satisfies Art
