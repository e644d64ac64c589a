/*
 * Draws the reward chests, the pictures that announce features, and the small effects of the task
 * window. One table of previews feeds both the round icons and the larger scenes, so a row added
 * there gives both. The chest's layers and its looks are exported apart from each other, so that a
 * collage can join them and add animation names of its own, as `HuoYueBaoXiang` does with its
 * boxes.
 */
import { collage } from '#art/collage.ts'
import { type Art, each, item, light, medallion, painting, scene } from '#art/looks.ts'
import { drawMotif } from '#art/paint/emblems.ts'
import { rays } from '#art/paint/ornaments.ts'
import { cinnabar, gold } from '#art/style.ts'

/**
 * Name, emblem and mood of the scene; the icon uses only the first two.
 */
const previews = [
  ['kuaisu', 'hourglass', 'desert'],
  ['fangshi', 'coins', 'dusk'],
  ['paiqian', 'scroll', 'forest'],
  ['shenbing', 'sword', 'fire'],
  ['shangren', 'boat', 'sea'],
  ['gubao', 'cauldron', 'underworld'],
  ['lingshou', 'paw', 'forest'],
  ['migong', 'taiji', 'cave'],
  ['qunxian', 'banner', 'heaven'],
  ['yishou', 'bone', 'night'],
] as const

/** White rays would not show on the window's paper. */
const AMBER = '#ff9d1c'
const shining = { picture: painting(170, 170, rays(12, AMBER)) }
const still = { seconds: 1 }
/**
 * Shakes during the first .4 and then rests, about half a second of shaking in a play of 1.2
 * seconds. It ends at 0, where it began, so it can repeat.
 */
const WIGGLE = { turn: '0:0 .1:-8 .2:8 .3:-6 .4:0 1:0' }
/**
 * Twelve rays stand 30 degrees apart, so after this turn the picture looks as it did at the start.
 * Another number of rays needs another angle.
 */
const SPIN = { turn: '0:0 1:30', steady: true }
/**
 * The empty moves still matter: they name the chest as part of this look without moving it.
 */
const closed = { ...still, moves: { chest: {} } }
const ready = { seconds: 1.2, moves: { shining: SPIN, chest: WIGGLE } }

/** A chest of rewards: shut, to be claimed, and empty. */
export const chestParts = { shining, chest: { picture: item('chest') }, open: { picture: item('chestopen') } }
/**
 * The layer names in these looks must match the keys of `chestParts`.
 */
export const chestLooks = { 1: closed, 2: ready, 3: { ...still, moves: { open: {} } } }

/** Tasks, achievements and the previews of features. */
export default {
  'ui/funPreview': {
    img_yugao_baoxiang: item('chest'),
    img_yugao_baoxiang2: item('chestopen'),
    ...each(previews, ([key, motif]) => [`icon_yugao_${key}`, medallion(motif)]),
  },
  others: each(previews, ([key, motif, mood]) => [
    `yugao_${key}`,
    scene(mood, { w: 340, h: 280, over: (ctx, w, h) => drawMotif(ctx, motif, w / 2, h * 0.44, 150, gold.base) }),
  ]),
  effect: {
    uiEft_rwwc: light('glow', { size: 0.6 }),
    HuoYueBaoXiang: collage('HuoYueBaoXiang', chestParts, {
      ...chestLooks,
      ...{ box1a: closed, box1b: ready, box2a: closed, box2b: ready, box3a: closed, box3b: ready },
    }),
    uiEft_richangzl: collage(
      'uiEft_richangzl',
      { shining, token: { picture: medallion('token', { color: cinnabar.deep }) } },
      {
        uiEft_richangzl1: { ...still, moves: { token: {} } },
        uiEft_richangzl: { seconds: 1.2, moves: { shining: SPIN, token: WIGGLE } },
      },
    ),
  },
} satisfies Art
