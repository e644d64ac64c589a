/*
 * Builds the table of pictures, icons and animated effects for the soul screens, keyed by folder
 * and asset name. Small painters draw on a canvas, `lit` wraps them as glowing layers, and
 * `collage` joins layers with named plays. A play moves layers through strings of `time:value`
 * steps, where time runs from 0 to 1 over the play's `seconds`. The names of layers in a play's
 * `moves` must match the keys of the layers given to the same collage. Nothing here keeps state,
 * but painters share one canvas context, so they undo their shifts and turns.
 */
import { collage, type Play } from '#art/collage.ts'
import {
  type Art,
  badge,
  byQuality,
  cell,
  choice,
  each,
  hoop,
  item,
  knob,
  light,
  mark,
  medallion,
  octagon,
  painting,
  plate,
  scene,
  seal,
  stamp,
  tab,
  tag,
  veil,
  word,
} from '#art/looks.ts'
import { box, disc, glow, letter, type Painter, ring, sheer } from '#art/paint/brush.ts'
import type { Motif } from '#art/paint/emblems.ts'
import type { Outlines } from '#art/paint/motifs.ts'
import { glass, halo, rays } from '#art/paint/ornaments.ts'
import { altar } from '#art/paint/rooms.ts'
import { cinnabar, fonts, gold, indigo, ink, jade, paper, plum, quality } from '#art/style.ts'
import { suiteIcon, suites } from '../data/souls.ts'

/**
 * Keyed by the suites' own keys, so a suite added to the data needs a row here as well; the icon
 * table looks up a row for each suite and unpacks it. The first colour fills the medallion, the
 * second draws the motif on it.
 */
const emblems: Record<(typeof suites)[number]['key'], [thing: Motif, ground: string, color: string]> = {
  houtu: ['stone', '#6b4a26', gold.base],
  fentian: ['flame', cinnabar.deep, '#ff9a4a'],
  pojun: ['spear', '#5a2a3a', cinnabar.light],
  xuanjia: ['armor', ink.base, indigo.light],
  buzhou: ['mountain', '#3c4a52', paper.shade],
  ganlin: ['drop', jade.deep, '#7fd0f0'],
  changsheng: ['herb', '#2f5d35', '#a8e08a'],
  jinglei: ['drum', plum.deep, gold.light],
  guanri: ['bow', '#874914', gold.light],
  fuyao: ['cloud', '#2f7088', paper.light],
  tanlang: ['paw', '#30305c', plum.light],
  taotie: ['cauldron', '#3a2519', jade.light],
  zhenhai: ['shield', indigo.deep, indigo.light],
  niepan: ['feather', '#8c3a52', '#ffb07a'],
  kaitian: ['taiji', gold.deep, paper.base],
  zhanhun: ['banner', '#402020', cinnabar.base],
}

const SOUL_LIGHT = '#9fe8ff'
/**
 * Layers that are tinted are drawn in white, so that the colour of a play alone decides how they
 * look.
 */
const WHITE = '#ffffff'
const frame = (grade: number) => quality(grade).frame

/** A ring of trigrams between two circles. */
const trigrams: Painter = (ctx, w) => {
  const radius = w / 2
  for (const share of [0.98, 0.8]) ring(ctx, radius, radius, radius * share, WHITE, 2)
  ctx.translate(radius, radius)
  for (let sign = 0; sign < 8; sign++) {
    for (const line of [0, 1, 2]) {
      const y = -radius * (0.94 - 0.04 * line)
      // Pairs of start and length, as shares of the radius. A whole line runs from -0.1 to 0.1; a
      // broken one covers the same span with a gap from -0.02 to 0.02.
      const parts =
        (sign >> line) & 1
          ? [[-0.1, 0.2]]
          : [
              [-0.1, 0.08],
              [0.02, 0.08],
            ]
      for (const [x = 0, length = 0] of parts) box(ctx, radius * x, y, radius * length, radius * 0.022, 0, WHITE)
    }
    ctx.rotate(Math.PI / 4)
  }
  // Eight turns of 45 degrees make a full circle, so only the shift is left to undo. With another
  // number of signs the turn would have to be undone too.
  ctx.translate(-radius, -radius)
}

/** Beams from the middle towards the slots at these angles. */
const beams =
  (...degrees: number[]): Painter =>
  (ctx, w) => {
    ctx.save()
    ctx.translate(w / 2, w / 2)
    for (const angle of degrees) {
      // Without its own save, each angle would be added to the one before it. Zero points right,
      // and angles grow clockwise because y runs down.
      ctx.save()
      ctx.rotate((angle * Math.PI) / 180)
      // A faint bar 18 wide lies under a solid core 4 wide, both centred on the axis and reaching
      // from the middle to the edge.
      box(ctx, 0, -9, w / 2, 18, 9, sheer(WHITE, 0.25))
      box(ctx, 0, -2, w / 2, 4, 2, WHITE)
      ctx.restore()
    }
    ctx.restore()
  }

const lit = (w: number, painter: Painter, h = w) => ({ picture: painting(w, h, painter), tinted: true, additive: true })
/**
 * 0 and 360 degrees are the same position, so a repeat starts where the last turn ended. At 40
 * seconds that is 9 degrees a second.
 */
const turning = { turn: '0:0 1:360', fade: '0:.55', steady: true }

/** The circle in which a soul floats. */
const circle = (name: string) =>
  collage(
    name,
    { light: lit(520, halo), circle: lit(420, trigrams) },
    { animation: { seconds: 40, color: SOUL_LIGHT, moves: { light: { fade: '0:.4' }, circle: turning } } },
  )

/** Light that gathers in a soul and breaks out of it, in the colour of each animation. */
function surge(name: string, colors: Record<string, string>, size = 460) {
  // The timings overlap on purpose of effect: the circle shrinks and is gone at .45, the light
  // peaks at .5, and the rays stay hidden until .4 and then burst outwards. In 0.8 seconds the
  // rays thus start to show after 0.32. Moving one of these times alone opens a gap or blurs the
  // break-out.
  const play = (color: string): Play<'circle' | 'light' | 'rays'> => ({
    seconds: 0.8,
    color,
    moves: {
      circle: { stretch: '0:1.2,1.2 .45:.3,.3', turn: '0:0 .45:-120', fade: '0:0 .15:1 .45:0' },
      light: { stretch: '0:.4,.4 .55:1.2,1.2', fade: '0:0 .5:1 1:0' },
      rays: { stretch: '0:.3,.3 .4:.3,.3 1:1.3,1.3', fade: '0:0 .4:0 .55:1 1:0' },
    },
  })
  const layers = { circle: lit(size, trigrams), light: lit(size, halo), rays: lit(size, rays(16)) }
  // The keys of `colors` become the names of the animations, so one set of layers can serve
  // several outcomes, as `cg` and `sb` do for `qianghua_gongneng`.
  return collage(name, layers, Object.fromEntries(Object.entries(colors).map(([key, color]) => [key, play(color)])))
}

/** The ring behind the slots of an active suite. */
function suiteRing(number: number, w: number, h: number) {
  const color = gold.base
  const layers = { light: { picture: painting(w, h, halo), tinted: true } }
  // `jihuo` ends at fade .6 and size 1, which is where `yijihuo` begins, so the pulse can follow
  // the activation without a jump. Change both ends together. The number is part of both animation
  // names, for example `jihuo2` in `uiEft_shenhun2`.
  return collage(`uiEft_shenhun${number}`, layers, {
    [`yijihuo${number}`]: { seconds: 2.4, color, moves: { light: { fade: '0:.6 .5:1 1:.6' } } },
    [`jihuo${number}`]: {
      seconds: 0.7,
      color,
      moves: { light: { fade: '0:0 .3:1 1:.6', stretch: '0:.3,.3 .4:1.3,1.3 1:1,1' } },
    },
  })
}

/**
 * The words shrink from 1.8 to their own size in the first fifth, hold, and fade from .8 on. In a
 * play of 0.7 seconds they land after 0.14.
 */
const stamped = { stretch: '0:1.8,1.8 .2:1,1', fade: '0:0 .15:1 .8:1 1:0' }
/**
 * Shared by the four plays of `zhuhun_changzhu`, so the light and circle behave alike whichever
 * beams are shown.
 */
const forge = { light: { fade: '0:.4' }, circle: turning }
/**
 * `to` also picks the turn. `fading(0, 1)` turns its beams by 360 degrees, so they arrive at the
 * very angle that the lasting plays show; `fading(1, 0)` turns them by 90 while they vanish.
 */
const fading = (from: number, to: number) => ({ fade: `0:${from} 1:${to}`, turn: `0:0 1:${to ? 360 : 90}` })

/** An empty slot: a dim frame around a plus. */
const emptySlot: Painter = (ctx, w) => {
  disc(ctx, w / 2, w / 2, w * 0.41, paper.aged)
  letter(ctx, '+', w / 2, w * 0.4, { size: w * 0.4, fill: jade.base, font: fonts.plain, bold: true })
}

const chosenRing: Painter = (ctx, w) => {
  // The wide stroke goes first and shows as a soft edge on both sides of the narrow one. The inset
  // of 6 leaves room for half its width, 5.5, within the picture.
  ring(ctx, w / 2, w / 2, w / 2 - 6, sheer(gold.light, 0.7), 11)
  ring(ctx, w / 2, w / 2, w / 2 - 6, cinnabar.base, 5)
}

const shrine: Painter = (ctx, w, h) => {
  // The shade is thinnest around the altar, 276 left of the middle, and grows from 0.1 to 0.5 away
  // from it. It is laid before the altar, which therefore stays undimmed.
  box(ctx, 0, 0, w, h, 0, glow(ctx, w / 2 - 276, h / 2, w * 0.5, [sheer(ink.black, 0.1), sheer(ink.black, 0.5)]))
  altar(ctx, w / 2 - 276, h / 2 + 240, 480, SOUL_LIGHT)
}

/** What is left of a soul. */
const wisp: Outlines = [
  ['own', 'M30 4Q54 10 54 34Q54 50 42 56L46 62Q22 62 12 46Q4 30 16 20Q18 28 24 26Q34 20 30 4Z'],
  ['lit', 'M34 12Q48 18 47 34Q46 46 36 50Q24 50 18 40Q14 32 17 28Q24 34 30 30Q38 24 34 12Z'],
  ['dim', 'M26 36L34 39L27 43ZM46 34L39 38L45 42Z'],
]

/**
 * The keys are the names under which the assets are found, so they are kept letter for letter.
 * Numbered entries derive their grade from the position in the list: `Item_166` to `Item_168` take
 * the frames of grades 4 to 6, `Item_7261` to `Item_7263` those of 3 to 5.
 */
export default {
  imgs: {
    bg_shenhun: scene('underworld', { seed: 5 }),
    bg_shenhun_qianghua: scene('underworld', { seed: 2, over: shrine }),
    bg_shenhun_zhuhun: scene('cave', { seed: 4, over: shrine }),
    bg_shenhun_fenjie: scene('cave', { seed: 8 }),
  },
  'ui/public': {
    dk_paihangbang_xiaoyeqian: tab('light', { chosen: true }),
    dk_paihangbang_xuanzhongyeqian: tab('light'),
  },
  'ui/HeroSoul': {
    ...byQuality('dk_shenhun_chongzhu', ['bai', 'lv', 'lan', 'zi', 'cheng', 'hong'], grade => cell(frame(grade))),
    ...byQuality('dk_shenhun_k', ['', 1, 2, 3, 4, 5], grade => hoop(frame(grade), { w: 140 })),
    ...each([1, 2, 3, 4, 5], count => [`dk_shenhun_csbq${count}`, tag(gold.deep, { w: 36, h: 22, text: `+${count}` })]),
    ...each([1, 2, 3, 4, 5], count => [`icon_shenhun_qh${count}`, tag(gold.deep, { w: 32, h: 20, text: `+${count}` })]),
    dk_shenhun_kongwei: octagon(paper.shade, { w: 132, over: emptySlot }),
    dk_shenhun_buwei: octagon(indigo.light, { w: 132 }),
    dk_shenhun_xuanzhong: painting(148, 148, chosenRing),
    dk_shenhun_gouxuan: knob('tick', { w: 40, color: jade.base }),
    dk_shenhun_fazhen: painting(300, 300, trigrams),
    dk_shenhun_boli: painting(96, 96, glass(10, 0.97), { borders: [14, 14, 14, 14] }),
    dk_shenhun_zhezhao: veil({ opacity: 55, radius: 8 }),
    dk_shenhun_buweiming: seal(' ', { w: 34, color: ink.soft }),
    dk_shenhun_dian: badge({ w: 10, color: paper.rim }),
    dk_shenhun_xin: tag(cinnabar.base, { w: 26, h: 22, text: '新' }),
    dk_shenhun_tuijian: tag(cinnabar.base, { w: 56, h: 24, text: '推荐' }),
    dk_shenhun_zhuangpei: tag(jade.base, { w: 70, h: 24, text: '装配中' }),
    dk_shenhun_xiaojiantou: mark('down', { w: 20 }),
    dk_shenhun_yjqh1: tab('dark', { w: 92, h: 64 }),
    dk_shenhun_yjqh2: tab('dark', { chosen: true, w: 92, h: 64 }),
    dk_shenhun_xilianxuanze: choice(),
    dk_shenhun_kuangxuan: choice({ color: jade.base }),
    dk_shenhun_tishi: plate({ w: 360, h: 44 }),
    bq_shenhun_manji: stamp('已满级', { w: 170, h: 110 }),
    btn_shenhun_zhuanhua: medallion('shard', { color: plum.deep }),
    wz_shenhun_xuanzebuwei: word('请选择要铸造的部位', { h: 38 }),
    wz_shenhun_qhjg: word('强化结果', { h: 64 }),
    wz_shenhun_qhxq: word('强化详情', { h: 56 }),
  },
  icon: {
    ...each(suites, suite => {
      const [thing, color, accent] = emblems[suite.key]
      return [suiteIcon(suite), medallion(thing, { w: 112, color, accent })]
    }),
    Item_163: item('crystal', { color: '#5fb8d8' }),
    Item_164: item('bottle', { color: jade.base, text: '洗' }),
    Item_165: item('lamp', { color: indigo.base, text: '回' }),
    ...each([166, 167, 168], (id, k) => [`Item_${id}`, item(wisp, { color: frame(4 + k) })]),
    ...each([7261, 7262, 7263], (id, k) => [`Item_${id}`, item('bag', { color: frame(3 + k), text: '魂' })]),
  },
  effect: {
    uiEft_shenhun: surge('uiEft_shenhun', { yijianjihuo1: gold.light }, 360),
    uiEft_shenhun1: suiteRing(1, 400, 400),
    uiEft_shenhun2: suiteRing(2, 190, 360),
    shenhun_changzhu: circle('shenhun_changzhu'),
    qianghua_gongneng: surge('qianghua_gongneng', { cg: gold.light, sb: '#66708a' }),
    xilian_gongneng: surge('xilian_gongneng', { animation: jade.light }),
    huisu_gongneng: surge('huisu_gongneng', { huisu_gongneng: plum.light }),
    zhuhun_gongneng: surge('zhuhun_gongneng', { zhuhun_gongneng: '#ffb060' }, 560),
    qianghua_cgsb: collage(
      'qianghua_cgsb',
      {
        won: { picture: word('强化成功', { h: 54 }) },
        lost: { picture: word('强化失败', { h: 54, color: '#7c8894' }) },
      },
      {
        qianghua_chenggong: { seconds: 0.7, moves: { won: stamped } },
        qianghua_shibai: { seconds: 0.7, moves: { lost: stamped } },
      },
    ),
    qianghua_shuaxin: collage(
      'qianghua_shuaxin',
      { gleam: { picture: painting(340, 56, halo), tinted: true } },
      {
        animation: {
          seconds: 0.3,
          color: '#ffc850',
          moves: { gleam: { shift: '0:-110,0 1:110,0', fade: '0:0 .3:1 1:0' } },
        },
      },
    ),
    zhuhun_changzhu: collage(
      'zhuhun_changzhu',
      {
        light: lit(520, halo),
        circle: lit(440, trigrams),
        four: lit(280, beams(0, 90, 180, 270)),
        two: lit(280, beams(-45, 135)),
      },
      {
        zhuhun_changzhu4: { seconds: 40, color: SOUL_LIGHT, moves: { ...forge, four: {} } },
        zhuhun_changzhu2: { seconds: 40, color: SOUL_LIGHT, moves: { ...forge, two: {} } },
        zhuhun_qiehuan: {
          seconds: 0.35,
          color: SOUL_LIGHT,
          moves: { ...forge, four: fading(1, 0), two: fading(0, 1) },
        },
        zhuhun_qiehuan1: {
          seconds: 0.35,
          color: SOUL_LIGHT,
          moves: { ...forge, two: fading(1, 0), four: fading(0, 1) },
        },
      },
    ),
    zhuhun_tishi: light('ripple', { color: SOUL_LIGHT }),
  },
} satisfies Art
