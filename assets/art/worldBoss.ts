/*
 * Builds the art of the world boss: medals, buttons and bands for its window, runes, and moving
 * collages for the grounds, the bosses and a chest. The grounds share one recipe, backdrop, which
 * sets a mood and its props behind a pulsing halo. The bosses share another, towering, which is
 * run over the list of boss data so that a new entry there gets its effect here. Motion is written
 * as key strings, a time from 0 to 1 followed by values, whatever number of seconds the play
 * lasts.
 */
import { collage } from '#art/collage.ts'
import {
  type Art,
  button,
  choice,
  each,
  fullLength,
  item,
  light,
  medal,
  medallion,
  painting,
  rune,
  scene,
  seal,
  sigil,
  tag,
  word,
} from '#art/looks.ts'
import { disc, glow, type Painter, sheer, wash } from '#art/paint/brush.ts'
import type { Mood } from '#art/paint/moods.ts'
import {
  billow,
  boulder,
  crack,
  flowers,
  lightning,
  type Prop,
  place,
  pool,
  strew,
  together,
  tree,
} from '#art/paint/wilds.ts'
import { cinnabar, gold, indigo, jade, plum } from '#art/style.ts'
import { worldBosses } from '#assets/data/features/bosses/monsters.ts'
import { marsh, storm } from './bossGrounds.ts'

const TIERS = ['壹', '贰', '叁', '肆', '伍', '陆']
/**
 * Runs in step with TIERS: a numeral and its colour are matched by index, so a tier added to one
 * list needs an entry in the other.
 */
const TIER_COLORS = [jade.base, jade.deep, indigo.base, plum.base, cinnabar.base, gold.deep]

/** The players stand in rows from the middle of the screen on, so the ground begins above it. */
const HORIZON = 0.42
/** Trees at both sides and behind the boss, where nobody stands. */
const SIDES = [
  [0.03, 372, 250],
  [0.135, 318, 120],
  [0.56, 308, 90],
  [0.68, 330, 210],
  [0.79, 318, 150],
  [0.88, 352, 240],
  [0.97, 330, 180],
] as const
/**
 * The last argument differs from spot to spot, 7, 20, 33 and on to 85, so that the same prop need
 * not come out alike at its neighbours.
 */
const atSides = (prop: Prop) => together(...SIDES.map(([at, y, high], i) => place(prop, at, y, high, 7 + i * 13)))

/** A landscape that breathes: light rises and falls behind what stands in it. */
function backdrop(name: string, animation: string, mood: Mood, props: Painter[], glare = 0.5) {
  // A square canvas with a disc of half its width just touches the edges, and the light has faded
  // to nothing there, so no border shows when the layer is added to the land.
  const halo = painting(900, 900, (ctx, w) => {
    disc(ctx, w / 2, w / 2, w / 2, glow(ctx, w / 2, w / 2, w / 2, [sheer(mood.light, glare), sheer(mood.light, 0)]))
  })
  // HORIZON is written after the spread mood and so wins over a horizon the mood may bring. Just
  // the halo has tracks, and they end on the values they began with: at half of the 5 seconds it
  // is 1.15 times as large and at full strength, then it sinks back to 0.6 without a jump.
  return collage(
    name,
    {
      land: { picture: scene({ ...mood, horizon: HORIZON }, { seed: 5, over: together(...props) }) },
      halo: { picture: halo, x: 230, y: 60, additive: true },
    },
    {
      [animation]: {
        seconds: 5,
        moves: { land: {}, halo: { stretch: '0:1,1 .5:1.15,1.15 1:1,1', fade: '0:.6 .5:1 1:.6' } },
      },
    },
  )
}

/**
 * Widens by 2% while it flattens by 2%, which keeps the bulk about equal, and returns to rest at
 * the end so that the play can repeat smoothly.
 */
const BREATH = { stretch: '0:1,1 .5:1.02,.98 1:1,1', shift: '0:0,0 .5:0,5 1:0,0' }
/**
 * Starts 260 away, overshoots by 20 at 0.7 and settles at 0. That is the pose in which BREATH
 * begins, so a waiting play can follow without a jerk.
 */
const ENTRANCE = { shift: '0:0,-260 .7:0,20 1:0,0', fade: '0:0 .4:1 1:1' }

/** The boss as he towers over the players. */
const towering = (name: string, figure: string) =>
  collage(
    name,
    { boss: { picture: fullLength(figure), y: 200 } },
    {
      wait: { seconds: 3, moves: { boss: BREATH } },
      wait2: { seconds: 3, moves: { boss: BREATH } },
      dengchang: { seconds: 1.4, moves: { boss: ENTRANCE } },
      dengchang2: { seconds: 1.4, moves: { boss: ENTRANCE } },
    },
  )

/** A band over the widest screen, which fades towards one side. */
const band = (h: number, ...colors: string[]) =>
  painting(1720, h, (ctx, w) => {
    // The wash runs from top to bottom, so the order of the colours decides which edge fades.
    // Clear, tinted, clear gives a strip that vanishes at both edges; two colours fade from one
    // edge to the other.
    ctx.fillStyle = wash(ctx, colors, 0, h)
    ctx.fillRect(0, 0, w, h)
  })

/**
 * One prop for two pictures, the moving marsh and the still scene in the window, so that their
 * plants match.
 */
const reeds: Prop = tree('#16282a')

/**
 * Tiers are numbered from 1 in the picture names while the lists count from 0. A collage is filed
 * under the same name that it is given as its first argument, so a rename has to touch both. For a
 * boss, the key from the data serves as the end of that name and as the figure to draw. When the
 * chest shakes, its turns end at 0.4 of 1.2 seconds, and it rests for the remainder while the
 * light goes on pulsing.
 */
export default {
  'ui/ActivityWorldBoss': {
    ...each(TIERS, (numeral, index) => [
      `wz_yslx_dengji${index + 1}`,
      medal(numeral, { color: TIER_COLORS[index], w: 58, h: 68 }),
    ]),
    ...each(TIERS, (numeral, index) => [`img_yslx_dengji${index + 1}`, medal(numeral, { color: TIER_COLORS[index] })]),
    dk_yslx_xuanzhong: choice(),
    bq_yslx_shengxiao: tag(jade.base, { text: '生效中', w: 92, h: 28 }),
    icon_yslx_diyijieduan: seal('壹', { w: 44, color: jade.deep }),
    icon_yslx_dierjiesuan: seal('贰', { w: 44, color: cinnabar.base }),
    icon_yslx_feng: seal('封', { w: 44, color: indigo.deep }),
    btn_yslx_paihang: medallion('crown', { color: indigo.deep, accent: gold.base }),
    btn_yslx_renwu: medallion('scroll', { color: jade.deep, accent: gold.base }),
    btn_yslx_zengyi: medallion('charm', { w: 86, color: plum.deep, accent: gold.base }),
    btn_yslx_tiaozhan: button(gold.base, { text: '挑战', w: 190, h: 72 }),
    wz_yslx_xinjilu: word('新纪录', { h: 26, color: gold.light }),
    bg_yslx_yun: band(260, sheer('#120a18', 0.7), sheer('#120a18', 0)),
    bg_yslx_wu: band(180, sheer('#e8f0e0', 0), sheer('#e8f0e0', 0.16), sheer('#e8f0e0', 0)),
    bg_yslx_di: band(190, sheer('#14100e', 0), sheer('#14100e', 0.75), sheer('#14100e', 0.85)),
    bg_yslx_yugao: scene(marsh, { w: 760, h: 420, over: together(strew(reeds, 4, [290, 320], [90, 160])) }),
  },
  icon: {
    gongneng_shijieboss: medallion('mountain', { w: 140, color: cinnabar.deep, accent: cinnabar.light }),
    skill_worldboss: sigil('banner'),
    shijieboss_gong: rune('攻', { color: cinnabar.base }),
    shijieboss_dun: rune('御', { color: indigo.base }),
    shijieboss_bao: rune('暴', { color: gold.deep }),
    shijieboss_fa: rune('法', { color: plum.base }),
    shijieboss_xue: rune('血', { color: cinnabar.deep }),
    shijieboss_fu: rune('封', { color: jade.deep }),
  },
  effect: {
    'shijieboss-di': backdrop('shijieboss-di', 'animation', marsh, [
      atSides(reeds),
      strew(pool('#6aa878'), 7, [330, 420], [20, 40]),
      strew(pool('#6aa878'), 8, [440, 700], [50, 120]),
    ]),
    Mons_xl_dengchang_2: backdrop('Mons_xl_dengchang_2', 'animation2', storm, [
      strew(lightning, 4, [220, 290], [160, 270]),
      strew(boulder('#281828'), 9, [308, 324], [24, 60]),
      strew(crack('#e0604a'), 14, [350, 700], [30, 110]),
    ]),
    Mons_xl_tianqing: backdrop(
      'Mons_xl_tianqing',
      'animation2',
      {
        ...marsh,
        sky: ['#7ab0d0', '#b8dce0', '#f4ecc8'],
        far: '#8ab0a0',
        near: '#5a8a70',
        ground: '#7a9a6a',
        light: '#fff4c0',
        has: ['clouds'],
      },
      [
        strew(billow('#e8f4f0'), 4, [120, 190], [50, 80]),
        atSides(tree('#3a5a44', '#5a9a60')),
        strew(flowers('#f0d8a0'), 16, [380, 700], [14, 34]),
      ],
      0.15,
    ),
    ...Object.fromEntries(worldBosses.map(({ key }) => [`shijieboss_${key}`, towering(`shijieboss_${key}`, key)])),
    uiEft_yslx_baoxiang: collage(
      'uiEft_yslx_baoxiang',
      {
        light: {
          picture: painting(150, 150, (ctx, w) =>
            disc(ctx, w / 2, w / 2, w / 2, glow(ctx, w / 2, w / 2, w / 2, [gold.light, sheer(gold.light, 0)])),
          ),
          additive: true,
        },
        chest: { picture: item('chest', { w: 96, color: cinnabar.base }) },
      },
      {
        animation: { seconds: 2, moves: { chest: {} } },
        anmation2: {
          seconds: 1.2,
          moves: { light: { stretch: '0:.8,.8 .5:1.1,1.1 1:.8,.8' }, chest: { turn: '0:0 .1:-7 .2:7 .3:-7 .4:0 1:0' } },
        },
      },
    ),
    uiEft_boss_dj: light('burst', { color: gold.light, size: 1.4 }),
  },
} satisfies Art
