/*
 * Paints the screen on which heroes are placed for battle: sheets of glass, places on the ground,
 * marks for the hero cards, and three collages. A painter is a function of the context and the
 * size. `groundRing` takes a colour first and returns such a painter, so the same ring serves the
 * empty place and the light under a hero. Several painters move the origin or change how colours
 * blend, so the order of their steps matters.
 */
import { collage } from '#art/collage.ts'
import {
  type Art,
  badge,
  bubble,
  digits,
  flag,
  hoop,
  item,
  knob,
  mark,
  medallion,
  painting,
  room,
  seal,
  stamp,
  tag,
} from '#art/looks.ts'
import { box, disc, glow, type Painter, rim, ring, sheer, wash } from '#art/paint/brush.ts'
import { drawSign } from '#art/paint/signs.ts'
import { cinnabar, gold, grey, indigo, ink, jade, leaf, paper, quality } from '#art/style.ts'

/**
 * A circle of radius 8.5 around 12,12, with a bar from 6,6 to 18,18 that ends almost exactly on
 * it. It is a `line` and so gets stroked, while the two arrows below are filled shapes.
 */
const BARRED = { line: 'M12 3.5A8.5 8.5 0 1 0 12.01 3.5ZM6 6L18 18' }
const ARROW = { fill: 'M1 10H14V6L23 12L14 18V14H1Z' }
const BOTH_WAYS = { fill: 'M12 1L18 8H14V16H18L12 23L6 16H10V8H6Z' }

/** A dark sheet through which the backdrop shows. */
const glass = (color: string, opacity: number, edge: string = gold.deep) =>
  painting(
    60,
    36,
    (ctx, w, h) => {
      // The corner radius of 10 stays within the borders of 14 declared below, so the corners keep
      // their shape when the sheet is stretched; 32 by 8 remain in the middle to give way.
      box(ctx, 0, 0, w, h, 10, sheer(color, opacity))
      rim(ctx, 0, 0, w, h, 10, sheer(edge, 0.9), 1.5)
    },
    { borders: [14, 14, 14, 14] },
  )

/** A ring of light that lies on the ground. */
const groundRing =
  (color: string, fromBottom: number): Painter =>
  (ctx, w, h) => {
    // The outer ring is 7 wide, so 3.5 of it lie beyond the radius; the 4 keeps that inside the
    // picture. A width of 180 gives a radius of 86.
    const radius = w / 2 - 4
    ctx.save()
    // Move first, then flatten: in the opposite order the distance to the centre would be squeezed
    // as well and the ring would land near the top.
    ctx.translate(w / 2, h - fromBottom)
    // Makes a circle look as if it lay on the ground. A radius of 86 becomes about 22 in height,
    // which fits the 28 on either side of the centre in the picture for the hero's light.
    ctx.scale(1, 0.26)
    disc(ctx, 0, 0, radius, glow(ctx, 0, 0, radius, [sheer(color, 0.1), sheer(color, 0.55)]))
    ring(ctx, 0, 0, radius, color, 7)
    ring(ctx, 0, 0, radius * 0.76, sheer(color, 0.7), 4)
    // Callers go on drawing: the plus in an empty place would come out flattened and displaced if
    // the old coordinates were not brought back.
    ctx.restore()
  }

const emptyPlace: Painter = (ctx, w, h, look) => {
  // A column of light that grows from clear at the top to 0.4 at the bottom. It ends at h - 30,
  // the height of the ring's centre on the next line, so it seems to rise from the ring; the
  // numbers belong together.
  box(ctx, 22, 20, w - 44, h - 50, 30, wash(ctx, [sheer(paper.light, 0), sheer(paper.light, 0.4)], 20, h - 30))
  groundRing(paper.light, 30)(ctx, w, h, look)
  drawSign(ctx, 'plus', w / 2, h / 2, 60, paper.light, sheer(ink.deep, 0.6))
}

const placedMark: Painter = (ctx, w, h) => {
  box(ctx, 0, 0, w, h, 9, sheer(ink.black, 0.35))
  rim(ctx, 0, 0, w, h, 9, leaf, 4)
  // A centre 20 from both edges and a radius of 15 leave 5 around the disc. It covers a piece of
  // the rim's inner side, so it has to follow the rim.
  disc(ctx, w - 20, 20, 15, jade.deep)
  drawSign(ctx, 'tick', w - 20, 20, 24, '#d9ffc4')
}

/** Dark over the hero list and along the upper and lower edge, clear where the heroes stand. */
const leaderShade: Painter = (ctx, w, h) => {
  const [dark, clear] = [sheer(ink.black, 0.72), sheer(ink.black, 0)]
  box(ctx, 0, 0, w, h, 0, dark)
  // From here on drawing erases: the opacity of what is painted decides how much of the dark sheet
  // goes, and its colour plays no part.
  ctx.globalCompositeOperation = 'destination-out'
  // In a picture of 425 by 185 the opening is centred on about 257,105. With a radius of 127 it
  // reaches from 130 to 385 across, so the dark stays widest on the left.
  ctx.translate(w * 0.605, h * 0.57)
  ctx.scale(1, 0.5)
  // Repeating the solid colour keeps most of the opening fully clear and pushes the fade out to
  // its rim. This has to stay the last step, since the erasing mode and the flattened coordinates
  // remain set.
  disc(ctx, 0, 0, w * 0.3, glow(ctx, 0, 0, w * 0.3, [ink.black, ink.black, ink.black, ink.black, clear]))
}

/**
 * The last values equal the first, so the motion can repeat without a jump. The rings under heroes
 * and the emblem of a partial bonus share it.
 */
const breathing = { fade: '0:.7 .5:1 1:.7', stretch: '0:1,1 .5:1.05,1.05 1:1,1' }

/** Under a hero; its animations are his quality less two. */
const heroLight = collage(
  'uiEft_buzhenguang',
  Object.fromEntries(
    [1, 2, 3, 4].map(n => [`ring${n}`, { picture: painting(180, 56, groundRing(quality(n + 2).onInk, 28)) }]),
  ),
  Object.fromEntries([1, 2, 3, 4].map(n => [n, { seconds: 2, moves: { [`ring${n}`]: breathing } }])),
)

/**
 * One sign at one size in two colourings, so a change of state does not shift it: `weijihuo` shows
 * the dull one at rest, `banjihuo` lets the lit one breathe, and `quanjihuo` turns it once in 3
 * seconds, back to where it started.
 */
const bonusEmblem = collage(
  'uiEft_buzhenjh',
  {
    dull: { picture: medallion('taiji', { w: 54, color: ink.soft, accent: grey }) },
    lit: { picture: medallion('taiji', { w: 54 }) },
  },
  {
    weijihuo: { seconds: 1, moves: { dull: {} } },
    banjihuo: { seconds: 2, moves: { lit: breathing } },
    quanjihuo: { seconds: 3, moves: { lit: { turn: '0:0 1:-360' } } },
  },
)

/** The words of the advice ride on "bone". */
const adviceBubble = collage(
  'uiEft_duizhangtishi',
  { bone: { picture: bubble({ w: 420, h: 110, tail: 'middle' }) } },
  {
    stay: { seconds: 0.3, moves: { bone: { stretch: '0:.2,.2 .67:1.06,1.06 1:1,1' } } },
    appear: { seconds: 2, moves: { bone: { shift: '0:0,0 .5:0,4 1:0,0' } } },
    hide: { seconds: 0.2, moves: { bone: { fade: '0:1 1:0' } } },
  },
)

/**
 * The painters get their sizes here. `leaderShade` works in shares of its size, whereas
 * `emptyPlace` and `placedMark` have fixed margins: an empty place takes 44 off the width and 50
 * off the height for its column of light, so it cannot be made much smaller.
 */
export default {
  'ui/embattle1': {
    dk_buzhen_liebiao: glass('#1c2a28', 0.9),
    dk_buzhen_zhiyexz: glass(ink.black, 0.96),
    dk_buzhen_shaixuan: glass(jade.base, 0.8, gold.light),
    dk_buzhen_mianban: glass('#1c2a28', 0.84),
    dk_buzhen_difang: glass('#3a1c18', 0.84),
    dk_buzhen_jingyong: glass(cinnabar.deep, 0.9, cinnabar.light),
    dk_buzhen_jingyongdachen: glass(jade.deep, 0.9, jade.light),
    dk_buzhen_mh: painting(425, 185, leaderShade),
    dk_buzhen_yuan: hoop(jade.deep, { w: 88 }),
    btn_buzhen_lashen: knob('up', { w: 40 }),
    btn_buzhen_jin: knob(BARRED, { w: 36, color: cinnabar.base }),
    icon_buzhen_qi: item('banner', { w: 60, color: cinnabar.base }),
    icon_buzhen_tuijian: item('scroll', { w: 60 }),

    img_buzhen_kongwei: painting(180, 240, emptyPlace),
    icon_buzhen_duizhang: tag(cinnabar.base, { w: 72, h: 30, text: '队长' }),
    bq_buzhen_zhuzhan: tag(jade.base, { text: '助阵' }),

    dk_buzhen_kadi: painting(102, 56, (ctx, w, h) =>
      box(ctx, 0, 0, w, h, 0, wash(ctx, [sheer(ink.black, 0), sheer(ink.black, 0.7), sheer(ink.black, 0.8)], 0, h)),
    ),
    dk_buzhen_xuanzhong: painting(110, 146, placedMark),
    icon_buzhen_jin: mark(BARRED, { w: 54, color: cinnabar.light }),
    bq_plxj_yizhenwang: tag(ink.base, { w: 88, h: 28, text: '已阵亡' }),
    bq_plxj_zhu: seal('助', { w: 26, color: jade.base }),
    bq_buzhen_tuijian: flag(cinnabar.base, { w: 58, h: 22, text: '推荐' }),
    bq_buzhen_duiwu: tag(indigo.base, { w: 86, h: 26 }),

    wz_buzhen_zpz: stamp('装配中', { color: jade.base }),
    wz_buzhen_szz: stamp('上阵中', { color: jade.base }),
    wz_buzhen_caiji: stamp('采集中', { color: indigo.base }),
    img_buzhen_zhuayin: item('paw', { w: 110, color: paper.shade }),

    icon_buzhen_dian: badge({ w: 16, color: grey }),
    icon_buzhen_dian2: badge({ w: 22, color: leaf, sign: 'tick' }),
    icon_buzhen_kezhi: mark(ARROW, { w: 64, color: cinnabar.base }),
    icon_buzhen_huke: mark(BOTH_WAYS, { w: 64, color: gold.base }),
  },
  'ui/HeroList': {},
  'ui/public': digits('zd', { w: 24, h: 34 }),
  icon: {
    monsterTag_qun: seal('群', { color: cinnabar.base }),
    monsterTag_kong: seal('控', { color: indigo.base }),
    monsterTag_zhao: seal('召', { color: jade.base }),
  },
  imgs: { buzhen: room({ color: jade.deep }) },
  effect: {
    uiEft_buzhenguang: heroLight,
    uiEft_buzhenjh: bonusEmblem,
    uiEft_duizhangtishi: adviceBubble,
  },
} satisfies Art
