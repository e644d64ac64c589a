/*
 * Draws the art of the idle-fight strip: the hand scroll and its markers, the buttons, the spirit
 * with her loot, the chest and the effects around them. Painters are turned into pictures once and
 * several are shared, such as the spirit, who is an icon and part of two effects. Collages then
 * move these pictures by steps of `time:value`, with time as a share of the play. Plays meant to
 * run on and on end as they began, either back at their start or shifted by exactly one period of
 * a repeating picture.
 */
import { collage, type Motion, type Play } from '#art/collage.ts'
import {
  type Art,
  badge,
  choice,
  item,
  knob,
  light,
  mark,
  medallion,
  painting,
  plate,
  disc as round,
  scene,
  seal,
  tag,
  word,
} from '#art/looks.ts'
import {
  box,
  darker,
  dice,
  disc,
  glow,
  letter,
  lighter,
  type Painter,
  rim,
  ring,
  shape,
  sheer,
  wash,
} from '#art/paint/brush.ts'
import { drawMotif, type Motif } from '#art/paint/emblems.ts'
import { gilt, glint, rays } from '#art/paint/ornaments.ts'
import { mist } from '#art/paint/rocks.ts'
import { cinnabar, fonts, gold, indigo, ink, jade, leaf, paper } from '#art/style.ts'

/** A rod of the hand scroll, or the silk that is rolled around it. */
const roller =
  (color: string, slip: boolean): Painter =>
  (ctx, w, h) => {
    // Dark at both edges with the light left of the middle, which makes the flat box look round.
    const shaded = (base: string) =>
      wash(ctx, [darker(base, 0.4), lighter(base, 0.2), base, darker(base, 0.5)], 0, w, true)
    box(ctx, w * 0.25, 0, w * 0.5, h, 8, shaded(gold.deep))
    // The silk leaves 30 of the rod free at each end. The gold bands sit 44 from the top and, as
    // 52 includes their height of 8, 44 from the bottom.
    box(ctx, 0, 30, w, h - 60, 6, shaded(color))
    for (const y of [44, h - 52]) box(ctx, 0, y, w, 8, 0, shaded(gold.base))
    if (!slip) return
    // The slip is measured in pixels for a roller 120 wide; the bare rod, 40 wide, has no room for
    // it and passes `slip` as false.
    box(ctx, 12, h / 2 - 215, 56, 210, 3, paper.light)
    rim(ctx, 15, h / 2 - 212, 50, 204, 2, cinnabar.base, 1.2)
  }

const pin: Painter = (ctx, w, h) => {
  // The point is drawn before the head, whose disc covers its upper edge. At 62 by 75 the head
  // ends at 62 and the point at 75.
  shape(ctx, [
    [w / 2 - 12, h - 20],
    [w / 2, h],
    [w / 2 + 12, h - 20],
  ])
  ctx.fillStyle = cinnabar.deep
  ctx.fill()
  disc(ctx, w / 2, w / 2, w / 2, cinnabar.deep)
  disc(ctx, w / 2, w / 2, w / 2 - 3, gold.pale)
  ring(ctx, w / 2, w / 2, w / 2 - 4, gold.base, 3)
}

const marker = (color: string, motif: Motif, accent: string) =>
  painting(42, 42, (ctx, w) => {
    // A darker disc 2 wider than the next one serves as the outline.
    disc(ctx, w / 2, w / 2, w / 2, darker(color, 0.5))
    disc(ctx, w / 2, w / 2, w / 2 - 2, wash(ctx, [lighter(color, 0.3), darker(color, 0.15)], 0, w))
    ring(ctx, w / 2, w / 2, w / 2 - 4, sheer(gold.light, 0.8), 1.2)
    drawMotif(ctx, motif, w / 2, w / 2, w * 0.62, accent)
  })

const fightButton = (words: string, color: string, motif: Motif) =>
  painting(230, 80, (ctx, w, h) => {
    // Three boxes lie on one another: a dark base that shows 4 at the bottom as thickness, a gilt
    // edge, and the face. The face leaves 5 of gilt above and below.
    box(ctx, 0, 2, w, h - 2, 38, darker(color, 0.6))
    box(ctx, 1, 0, w - 2, h - 4, 38, gilt(ctx, 0, h))
    box(ctx, 6, 5, w - 12, h - 14, 33, wash(ctx, [lighter(color, 0.25), color, darker(color, 0.3)], 0, h))
    drawMotif(ctx, motif, 48, h / 2 - 2, 52, gold.light)
    // The words are centred on 140 and kept within 124, so they begin at 78 at the earliest, clear
    // of the motif, which ends at 74.
    letter(ctx, words, 140, h / 2 - 2, {
      size: 40,
      within: 124,
      fill: gold.pale,
      rim: darker(color, 0.6),
      font: fonts.brush,
    })
  })

/** The spirit who gathers the idle income: a round little thing with a sprout on her head. */
const sprite: Painter = (ctx, w, h) => {
  // The middle of the body. With a radius of 31 and 32 left below, the body just stays inside the
  // picture.
  const [x, y] = [w / 2, h - 32]
  ctx.fillStyle = leaf
  // The sprout is rooted 26 above the middle, inside the body, so the discs drawn after it hide
  // the joint.
  ctx.fill(new Path2D(`M${x} ${y - 26}q-22 -4 -20 -22q18 0 20 16q4 -20 22 -18q-2 20 -22 24`))
  disc(ctx, x, y, 31, jade.deep)
  disc(ctx, x, y, 29, wash(ctx, ['#ffffff', jade.pale, jade.light], y - 29, y + 34))
  for (const side of [-1, 1]) {
    disc(ctx, x + 6 + side * 10, y - 3, 3.6, ink.deep)
    disc(ctx, x + 7 + side * 10, y - 4.4, 1.2, '#ffffff')
    disc(ctx, x + 5 + side * 17, y + 7, 4.6, sheer(cinnabar.light, 0.7))
  }
  Object.assign(ctx, { strokeStyle: ink.deep, lineWidth: 1.8, lineCap: 'round' })
  ctx.stroke(new Path2D(`M${x + 2} ${y + 6}q4 5 8 0`))
}

const raft: Painter = (ctx, w, h) => {
  // All the puffs are drawn larger in blue first and then in white. Drawing both colours puff by
  // puff would leave blue lines inside the cloud.
  for (const [color, grow] of [
    [indigo.light, 2],
    ['#ffffff', 0],
  ] as const) {
    for (let puff = 0; puff < 7; puff++) {
      // The puffs swell towards the middle: 14 at the ends, 22 at the fourth. With the blue rim
      // that one reaches 52, the full height of the picture, so a larger puff would be cut off.
      const radius = 14 + 6 * Math.sin((puff / 6) * Math.PI) + (puff % 2) * 2
      disc(ctx, 18 + (puff * (w - 36)) / 6, h / 2 + grow, radius + grow, color)
    }
  }
}

const shine: Painter = (ctx, w) =>
  disc(
    ctx,
    w / 2,
    w / 2,
    w / 2,
    glow(ctx, w / 2, w / 2, w / 2, [gold.light, sheer(gold.light, 0.7), sheer(gold.light, 0)]),
  )

const spiritPicture = painting(70, 84, sprite)
/**
 * Ends at the height where it began, so it can repeat without a jerk.
 */
const bob = (height: number): Motion => ({ shift: `0:0,0 0.5:0,${height} 1:0,0` })

/** Her load grows with the stage; on the march she bobs faster than while the heroes fight. */
const LOADS = [['bag'], ['chest'], ['chest', 'bag2'], ['hoard', 'bag2', 'ingot', 'shine']] as const
/**
 * Yields two plays for each stage: `3dang` takes 0.7 seconds and `3dang_1` takes 1.8, with the
 * same moves. The third load names `chest` and `bag2`, so both get an entry beside the raft and
 * the body. A load may name only layers that exist in `spirit`.
 */
const spiritPlays = LOADS.flatMap((load, index) => {
  const moves = { raft: bob(5), body: { ...bob(9), turn: '0:-4 0.5:4 1:-4' } }
  const play = (seconds: number) => ({
    seconds,
    moves: { ...moves, ...Object.fromEntries(load.map(part => [part, bob(6)])) },
  })
  return [[`${index + 1}dang`, play(0.7)] as const, [`${index + 1}dang_1`, play(1.8)] as const]
})

/**
 * `bag`, `chest` and `hoard` lie almost on the same spot, which works because no load holds two of
 * them. `bag2` and `ingot` have places of their own, since the last load carries them along with
 * the hoard.
 */
const spirit = collage(
  'UI_linger',
  {
    shine: { picture: painting(150, 150, shine), x: -48, y: 62 },
    bag2: { picture: item('bag', { w: 56, color: cinnabar.base }), x: -100, y: 48 },
    bag: { picture: item('bag', { w: 56, color: gold.base }), x: -46, y: 48 },
    chest: { picture: item('chest', { w: 72, color: cinnabar.base }), x: -52, y: 54 },
    hoard: { picture: item('chestopen', { w: 84, color: cinnabar.base }), x: -52, y: 60 },
    ingot: { picture: item('ingot', { w: 40, color: gold.base }), x: -98, y: 84 },
    body: { picture: spiritPicture, x: 14, y: 68 },
    raft: { picture: painting(180, 52, raft), x: -38, y: 16 },
  },
  Object.fromEntries(spiritPlays),
)

/**
 * `way` must equal the period of the band's picture. After 600 pixels of mist, or 400 of streaks,
 * the band looks as it did at the start, and the jump back can't be seen.
 */
const drift = (way: number, seconds: number): Play<'band'> => ({
  seconds,
  moves: { band: { shift: `0:0,0 1:${-way},0`, steady: true } },
})

/** Mist between the map and the road; it repeats after 600 pixels. */
const mistBand = painting(2800, 110, (ctx, w, h) => {
  // The step is the period that `drift` relies on, so the two change together. The second, fainter
  // bank is shifted by 280 to fill the gaps between the first ones.
  for (let x = 0; x <= w + 600; x += 600) {
    mist(ctx, x, h / 2, 620, 100, 0.9)
    mist(ctx, x + 280, h / 2 + 14, 460, 70, 0.8)
  }
})

/** Streaks of speed, which repeat after 400 pixels. */
const streaks = painting(2600, 250, (ctx, w, h) => {
  for (let x = 0; x < w; x += 400) {
    // The dice start anew from the same seed in each section, so all sections get the same sixteen
    // streaks. Made once outside the loop, they would give each section different ones, and the
    // band would jump when it repeats.
    const roll = dice(5)
    for (let line = 0; line < 16; line++) {
      const [from, long] = [x + roll() * 400, 90 + roll() * 200]
      // Each streak is white at its left end and fades out to the right, so it seems to race left,
      // the way the band moves.
      box(ctx, from, roll() * h, long, 3, 2, wash(ctx, ['#ffffff', sheer(gold.light, 0)], from, from + long, true))
    }
  }
})

const bowWave = painting(420, 170, (ctx, w, h) => {
  ctx.fillStyle = wash(ctx, [sheer(gold.base, 0), sheer(gold.light, 0.25), sheer(gold.pale, 0.85)], 0, w, true)
  // The curve's control point lies outside the picture, at 530 for a width of 420, but the curve
  // goes only halfway there: it bulges from 290 to 410 and isn't cut.
  ctx.fill(new Path2D(`M0 0H${w - 130}Q${w + 110} ${h / 2} ${w - 130} ${h}H0Z`))
})

const coin = painting(40, 40, (ctx, w) => {
  disc(ctx, w / 2, w / 2, w / 2, gold.deep)
  disc(ctx, w / 2, w / 2, w / 2 - 2, gilt(ctx, 0, w))
  ring(ctx, w / 2, w / 2, w / 2 - 6, sheer(gold.deep, 0.6), 1.5)
  // The square hole is painted in dark gold, not cut out.
  box(ctx, w / 2 - 5, w / 2 - 5, 10, 10, 1, gold.deep)
})

/**
 * `guajibx1` only bobs, while `guajibx2` shakes and swells in front of the turning rays. A turn of
 * 60 degrees is two steps of twelve even rays, so the repeat doesn't show.
 */
const chest = collage(
  'guajibx',
  {
    shine: { picture: painting(110, 110, rays(12)) },
    chest: { picture: item('chest', { w: 58, color: cinnabar.base }) },
  },
  {
    guajibx1: { seconds: 2.4, moves: { chest: bob(2) } },
    guajibx2: {
      seconds: 1.2,
      moves: {
        shine: { turn: '0:0 1:60', steady: true },
        chest: { turn: '0:0 0.1:-10 0.25:10 0.4:-6 0.5:0 1:0', stretch: '0:1,1 0.2:1.15,1.15 0.5:1,1 1:1,1' },
      },
    },
  },
)

/** The seal of a new chapter swells and bursts, over the rolled-up scroll. */
const unseal = collage(
  'juanzhoujiesuo',
  {
    rays: { picture: painting(520, 520, rays(16)), x: -118, y: 6, additive: true },
    seal: { picture: seal('封', { w: 40, square: true, color: cinnabar.base }), x: -124, y: 3 },
    flash: { picture: painting(200, 200, glint), x: -124, y: 3, additive: true },
    title: { picture: word('新章开启', { h: 64 }), x: -100, y: -250 },
  },
  {
    animation: {
      seconds: 1.6,
      moves: {
        seal: {
          turn: '0:0 0.1:-12 0.2:12 0.3:-12 0.4:0',
          stretch: '0:1,1 0.4:1.6,1.6 0.55:4,4',
          fade: '0:1 0.4:1 0.55:0',
        },
        flash: { stretch: '0:0,0 0.35:0.3,0.3 0.5:2,2 0.8:0,0' },
        rays: { turn: '0:0 1:40', fade: '0:0 0.35:0 0.5:0.9 1:0' },
        title: { fade: '0:0 0.35:0 0.5:1 0.9:1 1:0' },
      },
    },
  },
)

/**
 * Starts and ends at the same faint 0.25. Effects spread it into their own moves and add a stretch
 * where they need one.
 */
const breathe: Motion = { fade: '0:0.25 0.5:1 1:0.25' }

/**
 * In `effect` the key is the asset's name, while the first argument of `collage` may differ from
 * it, as with `kuaisu`. The drifts show the range of speed: the mist covers 600 pixels in 14
 * seconds, about 43 a second, the streaks 400 in 0.18, over 2200 a second. The falling coin
 * narrows from 0.5 to 0.12 of its width and back at constant height, which looks like spinning.
 */
export default {
  'ui/main': {
    dk_guaji_juanzhou: painting(120, 780, roller(jade.base, true)),
    dk_guaji_zhougan: painting(40, 780, roller(jade.deep, false)),
    icon_guaji_shen: seal('封', { w: 60, square: true, color: cinnabar.base }),
    dk_guaji_touxiang: painting(62, 75, pin),
    icon_guaji_yitongguan: marker(cinnabar.base, 'banner', gold.light),
    icon_guaji_weitongguan: marker('#66706e', 'sword', paper.base),
    btn_guaji_zhandou: fightButton('战斗', cinnabar.base, 'sword'),
    btn_guaji_xiayizhang: fightButton('下一章', jade.base, 'scroll'),
    icon_zhucheng_renwu: item('scroll', { w: 40, color: gold.base }),
    icon_guaji_linger: spiritPicture,
    icon_guaji_tisheng: mark('up', { w: 22, color: leaf }),
    icon_guaji_guodian: badge({ w: 34, color: jade.base, sign: 'tick' }),
    icon_guaji_dian: round(ink.soft, { w: 34 }),
    dk_guaji_wenben: plate({ opacity: 62, ends: 'round' }),
    an_zhuxian_yulan: knob('search'),
    wz_guaji_kuaisu: word('快速战斗', { h: 64 }),
  },
  icon: {
    icon_tongbi_fei: { ...coin, width: 56, height: 56 },
    icon_wanjiajingyang_fei: badge({ w: 34, color: leaf, sign: 'up' }),
  },
  imgs: {
    guanqia_beijing: scene('mountains', { w: 820, h: 190, seed: 6 }),
    kuaisu_beijing: scene('dusk', {
      w: 580,
      h: 200,
      over: (ctx, w, h) => {
        drawMotif(ctx, 'drum', w / 2, h * 0.56, 130, cinnabar.base)
        // The banners stand 140 to either side of the drum and on the same height, placed from the
        // middle so that they stay even at any width.
        for (const side of [-1, 1]) drawMotif(ctx, 'banner', w / 2 + side * 140, h * 0.56, 110, gold.base)
      },
    }),
  },
  effect: {
    UI_linger: spirit,
    guajibx: chest,
    juanzhoujiesuo: unseal,
    guajiyun: collage('guajiyun', { band: { picture: mistBand, x: 300 } }, { zhengchangsudu: drift(600, 14) }),
    'kuaisuzhandou-beijing': collage(
      'kuaisu',
      { band: { picture: streaks, x: 200, y: -150 } },
      { animation: drift(400, 0.18) },
    ),
    'kuaisuzhandou-chongci': collage(
      'chongci',
      { wave: { picture: bowWave, x: -120, y: 62 } },
      { animation: { seconds: 0.2, moves: { wave: { ...breathe, stretch: '0:1,1 0.5:1.04,1.08 1:1,1' } } } },
    ),
    'kuaisuzhandou-shouji': light('burst', { size: 1.1 }),
    GuaJiJinBiDiaoLuo: collage(
      'jinbi',
      { coin: { picture: coin } },
      { animation: { seconds: 0.4, moves: { coin: { stretch: '0:0.5,0.5 0.5:0.12,0.5 1:0.5,0.5' } } } },
    ),
    GuaJiShouQuJinBiFanKui: light('burst', { color: gold.light, size: 0.16 }),
    guajizhixian: collage(
      'zhixian',
      {
        shine: { picture: painting(130, 130, shine), additive: true },
        book: { picture: medallion('book', { w: 66, color: cinnabar.deep, accent: gold.light }) },
        name: { picture: tag(cinnabar.base, { text: '支线' }), y: -36 },
      },
      { animation: { seconds: 1.4, moves: { shine: breathe, book: bob(6), name: {} } } },
    ),
    guajizhandou: collage(
      'zhandou',
      { shine: { picture: painting(130, 130, shine), additive: true } },
      { zhandou: { seconds: 1.8, moves: { shine: { ...breathe, stretch: '0:2.5,1.05' } } } },
    ),
    guajiquan: collage(
      'quan',
      { ring: { picture: painting(240, 90, (ctx, w, h) => rim(ctx, 0, 0, w, h, h / 2, gold.pale, 5)) } },
      { animation: { seconds: 0.9, moves: { ring: { stretch: '0:1,1 1:1.35,1.8', fade: '0:1 1:0' } } } },
    ),
    uiEft_zxrwklq: collage(
      'renwu',
      { frame: { picture: choice({ w: 348, h: 52 }) } },
      { uiEft_zxrwklq: { seconds: 1.2, moves: { frame: breathe } } },
    ),
    uiEft_zhuxian_linger: collage(
      'zhuxian',
      { body: { picture: spiritPicture } },
      {
        uiEft_zhuxian_linger: { seconds: 0.5, moves: { body: { ...bob(10), stretch: '0:0.45,0.45' } } },
        uiEft_zhuxian_linger_loop: { seconds: 2, moves: { body: { ...bob(3), stretch: '0:0.45,0.45' } } },
      },
    ),
  },
  particles: {
    uiEft_zhuxian_lizi: {
      color: gold.light,
      rate: 12,
      life: [0.5, 0.9],
      speed: [30, 70],
      direction: [0, 360],
      size: [10, 20],
    },
  },
} satisfies Art
