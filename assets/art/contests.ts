/*
 * Draws the pictures for two contest windows and their backdrops and icons, and hands them over
 * under the names by which they are looked up. Builders at the top make a banner, a ringside view,
 * an entrance or a set of numerals from a colour, a size or a seed, and the export at the end
 * calls them with the values for each window. Three collages combine layers with named animations
 * and go under `effect`. The back of the card is both a layer of one collage and a still picture,
 * so a change to it shows in both places.
 */
import { collage } from '#art/collage.ts'
import {
  type Art,
  choice,
  each,
  flag,
  item,
  mark,
  medallion,
  painting,
  plate,
  row,
  scene,
  sigil,
  tag,
  veil,
  word,
} from '#art/looks.ts'
import { box, darker, disc, glow, lighter, oval, rim, sheer, wash } from '#art/paint/brush.ts'
import { drawMotif } from '#art/paint/emblems.ts'
import { hall, stairs } from '#art/paint/halls.ts'
import { type Mood, moods } from '#art/paint/moods.ts'
import { cinnabar, gold, indigo, ink, jade, plum, races } from '#art/style.ts'
import { raceBonuses } from '#assets/data/features/pvp/skills.ts'

/** A hanging scroll for a rival: silk in the colour of his side, with rods at both ends. */
const banner = (w: number, h: number, color: string) =>
  painting(w, h, (ctx, width, height) => {
    // The silk is inset by 8 at the sides and ends 10 short of the top and bottom, so the rods
    // drawn last at full width stick out beyond it and hide both of its ends. At a height of 336
    // the silk runs from 10 to 326, and the rods from 2 to 16 and from 320 to 334.
    box(
      ctx,
      8,
      10,
      width - 16,
      height - 20,
      4,
      wash(ctx, [darker(color, 0.35), color, darker(color, 0.55)], 10, height),
    )
    // The light fades to the silk's own colour at zero opacity, so it leaves no edge. Its radius
    // ends just before the panel does: at a height of 336 it is centred on about 108 and reaches
    // 309, while the panel ends at 312.
    box(
      ctx,
      18,
      24,
      width - 36,
      height - 48,
      4,
      glow(ctx, width / 2, height * 0.32, height * 0.6, [sheer(lighter(color, 0.5), 0.5), sheer(color, 0)]),
    )
    rim(ctx, 18, 24, width - 36, height - 48, 4, sheer(gold.base, 0.7), 2)
    // A rod is 14 tall, hence the 16: the lower one stops 2 above the bottom edge, just as the
    // upper one starts 2 below the top.
    for (const y of [2, height - 16]) {
      // The gradient runs from y to y + 14, so both rods show it in full; fixed coordinates would
      // leave one of them in a single flat colour.
      box(ctx, 0, y, width, 14, 7, wash(ctx, [gold.light, gold.base, gold.deep], y, y + 14))
    }
  })

/** Landscapes for a hall that stands alone: others would stick out behind it and between the panels. */
const dusk: Mood = { ...moods.dusk, has: ['moon', 'clouds'] }
/**
 * The spread makes a copy in which `has` alone is replaced, so the shared `moods.heaven` keeps its
 * own list for other pictures.
 */
const heaven: Mood = { ...moods.heaven, has: ['sun', 'clouds', 'birds'] }

/** A stone stage before a hall, seen from the stands. */
const ringside = (mood: Mood, tiles: string, seed: number) =>
  scene(mood, {
    seed,
    over(ctx, w, h) {
      hall(ctx, w / 2, h * 0.7, 620, 2, tiles)
      // The stairs begin at h * 0.7, the height at which the hall stands. Both numbers must change
      // together, or a gap opens between them.
      stairs(ctx, w / 2, h * 0.7, h * 0.82, 300, 420)
      // The edge of the stage. This oval is as wide as the lit one but sits 2% of the height
      // lower, so once the next line has covered it, a dark crescent remains below. Drawn
      // afterwards, it would hide the stone.
      oval(ctx, w / 2, h * 0.92, w * 0.4, 92, darker('#8d8272', 0.35))
      oval(ctx, w / 2, h * 0.9, w * 0.4, 88, wash(ctx, ['#b8ab95', '#8d8272'], h * 0.8, h))
      // Three quarters of the stage's width, in the colour of the hall's tiles; at 0.35 opacity
      // the shading of the stone still shows through.
      oval(ctx, w / 2, h * 0.9, w * 0.3, 62, sheer(tiles, 0.35))
    },
  })

const outcomes = {
  dk_jjc_chenggong: row({ color: '#f7ebcb', accent: gold.base }),
  dk_jjc_shibai: row({ color: '#dfe4e3', accent: '#9aa8ad' }),
  wz_jjc_cg: flag(cinnabar.base, { text: '胜', w: 56, h: 34 }),
  wz_jjc_sb: flag('#6d7f88', { text: '负', w: 56, h: 34 }),
}

/** The battles that a side has won, as a large numeral. */
const counts = (prefix: string, color: string) =>
  each([0, 1, 2, 3], wins => [`${prefix}${wins}`, word(String(wins), { h: 76, color })])

/**
 * The seed is used twice: it varies the landscape and is also passed to `hall`, in the position
 * where the ringside view has a fixed 2. Picking another seed for the sky therefore touches the
 * building too.
 */
const entrance = (color: string, seed: number, mood: Mood) =>
  scene(mood, {
    w: 460,
    h: 470,
    seed,
    over(ctx, w, h) {
      hall(ctx, w / 2, h * 0.72, 300, seed, color)
      stairs(ctx, w / 2, h * 0.72, h * 0.88, 130, 220)
      // Shade over the lowest 120, from clear to 0.8 black. At a height of 470 it starts at 350,
      // shortly below the top of the stairs, so they sink into the dark.
      box(ctx, 0, h - 120, w, 120, 0, wash(ctx, [sheer(ink.black, 0), sheer(ink.black, 0.8)], h - 120, h))
      // The frame comes after the shade, which would otherwise dull its lower edge.
      rim(ctx, 0, 0, w, h, 0, gold.base, 5)
    },
  })

/** A chest of the week's victories: shut, shaking, and empty. */
const chest = collage(
  'uiEft_sjdj_baoxiang',
  {
    light: {
      picture: painting(110, 110, (ctx, w) =>
        disc(ctx, w / 2, w / 2, w / 2, glow(ctx, w / 2, w / 2, w / 2, ['#ffffffcc', '#ffffff00'])),
      ),
      tinted: true,
    },
    shut: { picture: item('chest', { w: 64, h: 64, color: indigo.base }) },
    full: { picture: item('chest', { w: 68, h: 68, color: cinnabar.base }) },
    open: { picture: item('chestopen', { w: 64, h: 64, color: ink.faint }) },
  },
  {
    1: { seconds: 1, moves: { shut: {} } },
    2: {
      seconds: 1.4,
      color: '#ffd76a',
      moves: {
        light: { stretch: '0:.8,.8 .5:1.15,1.15 1:.8,.8' },
        full: { turn: '0:0 .1:-9 .2:8 .3:-6 .4:0 1:0' },
      },
    },
    3: { seconds: 1, moves: { open: {} } },
  },
)

/**
 * The front of the card further down repeats this size, the corner radius of 16 and the outer rim,
 * so the outline stays the same when one replaces the other. Change them in both.
 */
const cardBack = painting(220, 320, (ctx, w, h) => {
  box(ctx, 0, 0, w, h, 16, wash(ctx, [indigo.deep, plum.deep, indigo.deep], 0, h))
  rim(ctx, 8, 8, w - 16, h - 16, 12, gold.base, 4)
  rim(ctx, 30, 30, w - 60, h - 60, 8, sheer(gold.light, 0.5), 2)
  // The radius of the glow equals that of its oval, 78, so the light has faded to nothing where
  // the shape ends. It has to come before the sign, which is drawn on top of it.
  oval(ctx, w / 2, h / 2, 78, 78, glow(ctx, w / 2, h / 2, 78, [sheer(gold.light, 0.8), sheer(gold.base, 0)]))
  drawMotif(ctx, 'taiji', w / 2, h / 2, 110, gold.base)
})

/** It turns on its edge, and then glows around the card's front. */
const turning = collage(
  'uiEft_sjdj_fanpai',
  { back: { picture: cardBack }, rim: { picture: choice({ w: 240, h: 340 }) } },
  {
    fan2: { seconds: 0.3, moves: { back: { stretch: '0:1,1 1:0.02,1.06' } } },
    fan3: { seconds: 1.6, moves: { rim: { fade: '0:.3 .5:1 1:.3' } } },
  },
)

/**
 * Shared by both outcomes. A track lists moments as shares of the duration, each with its value:
 * with 0.6 seconds the words shrink from 2.2 times their size to normal within 0.24 seconds, and
 * are opaque after 0.18.
 */
const stamped = { stretch: '0:2.2,2.2 .4:1,1', fade: '0:0 .3:1' }
/**
 * `sl` names the words of victory and `sb` those of defeat, so an animation picks its layer by
 * naming it. A layer that stands still is named too, with an empty motion, as in the chest above.
 */
const outcome = collage(
  'uiEft_sjdj_jieguo',
  {
    won: { picture: word('斗法胜利', { h: 76, color: gold.base }) },
    lost: { picture: word('斗法失败', { h: 76, color: '#8fa0a8' }) },
  },
  { sl: { seconds: 0.6, moves: { won: stamped } }, sb: { seconds: 0.6, moves: { lost: stamped } } },
)

/**
 * Both windows spread `outcomes`, so its four pictures are available under either. The two calls
 * of `counts` add four names for each side, such as `dk_sjdj_wfbf_0` to `dk_sjdj_wfbf_3`. The
 * icons at the end follow the list of race bonuses: their names come from the id, their colours
 * from the race.
 */
export default {
  effect: { uiEft_sjdj_baoxiang: chest, uiEft_sjdj_fanpai: turning, uiEft_sjdj_jieguo: outcome },
  'ui/Arena': {
    ...outcomes,
    dk_jjc_duishou: banner(212, 336, cinnabar.deep),
    dk_jjc_ziji: plate({ w: 1160, h: 92, opacity: 78 }),
    btn_jjc_zhanbao: medallion('scroll', { color: indigo.deep, accent: gold.base }),
    btn_jjc_jiangli: medallion('chest', { color: cinnabar.deep, accent: gold.base }),
    btn_jjc_fangshou: medallion('shield', { color: jade.deep, accent: gold.base }),
    btn_jjc_paihangbang: medallion('banner', { color: plum.deep, accent: gold.base }),
    btn_jjc_shop: medallion('bag', { color: gold.deep, accent: gold.light }),
    btn_jjc_huodong: medallion('token', { color: cinnabar.base, accent: gold.light }),
  },
  'ui/Competition': {
    ...outcomes,
    img_sjdj_rukou1: entrance(cinnabar.deep, 1, dusk),
    img_sjdj_rukou2: entrance(jade.deep, 2, heaven),
    dk_sjdj_duishou: banner(262, 372, indigo.deep),
    dk_sjdj_xuanzhong: choice(),
    dk_sjdj_duiwu1: veil({ color: '#20485a', opacity: 84, radius: 10 }),
    dk_sjdj_duiwu2: veil({ color: '#6b2a22', opacity: 84, radius: 10 }),
    wz_sjdj_vs: word('对决', { h: 76, color: cinnabar.light }),
    bq_sjdj_shenli: tag(cinnabar.base, { text: '胜', w: 52, h: 30 }),
    bq_sjdj_shibai: tag('#6d7f88', { text: '负', w: 52, h: 30 }),
    ...counts('dk_sjdj_wfbf_', '#7fc4e8'),
    ...counts('dk_sjdj_dfbf_', '#ee8a74'),
    img_sjdj_kapai: cardBack,
    img_sjdj_kapai2: painting(220, 320, (ctx, w, h) => {
      box(ctx, 0, 0, w, h, 16, wash(ctx, ['#fbf5e6', '#ecd9ae'], 0, h))
      rim(ctx, 8, 8, w - 16, h - 16, 12, gold.base, 4)
      // At a height of 320 the light is centred on 128 and reaches from 32 to 224, which leaves
      // the lowest 96 as plain paper.
      oval(ctx, w / 2, h * 0.4, 96, 96, glow(ctx, w / 2, h * 0.4, 96, [sheer(gold.light, 0.9), sheer(gold.light, 0)]))
    }),
  },
  imgs: {
    bg_contests: scene({ ...moods.night, has: ['stars', 'moon', 'clouds'] }, { seed: 3 }),
    bg_arena: ringside(dusk, cinnabar.deep, 5),
    bg_competition: ringside(heaven, jade.deep, 9),
  },
  icon: {
    gongneng_doufa: medallion('sword', { w: 140, color: cinnabar.deep, accent: gold.light }),
    icon_jifen_xiao: mark('flag', { w: 28, h: 28, color: gold.base }),
    ...each(raceBonuses, ({ id, race }) => [`skill_contest_${id}`, sigil('banner', { color: races[race] })]),
  },
} satisfies Art
