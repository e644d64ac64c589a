/*
 * Paints the screens of the heavenly gate and builds its effects. An effect is a collage of named
 * layers with plays that move those layers by name, so a name in a play has to match a layer. The
 * gate is split into light, two doors and an arch, which lets the doors open while the arch stands
 * still. A swarm supplies both layers and moves, and both halves have to go into the same collage.
 * Doors, light and sparks share the measures in DOOR.
 */
import { collage, type Layer, type Play } from '#art/collage.ts'
import { type Art, knob, painting, tag, word } from '#art/looks.ts'
import {
  box,
  type Canvas,
  darker,
  dice,
  disc,
  glow,
  letter,
  type Painter,
  rim,
  ring,
  sheer,
  wash,
} from '#art/paint/brush.ts'
import { drawMotif, type Motif } from '#art/paint/emblems.ts'
import { roof, stairs, tower } from '#art/paint/halls.ts'
import { gilt, rays, scroll } from '#art/paint/ornaments.ts'
import { cloud } from '#art/paint/scene.ts'
import {
  beamLayer,
  flashLayer,
  haloLayer,
  raysLayer,
  scatter,
  screenFlash,
  spin,
  swarm,
  twinkleAt,
  waveLayer,
} from '#art/sparks.ts'
import { cinnabar, fonts, gold, indigo, jade, plum } from '#art/style.ts'

/**
 * The keys become part of the play names, such as tmqy_blue and bao_blue, and their order is the
 * rank. Blue, purple and orange bursts last 0.5, 0.65 and 0.8 seconds, and their sparks are given
 * 80, 130 and 180 as reach, so reordering the keys changes the effects.
 */
const LIGHTS = { blue: '#5fb8ff', purple: '#c07bff', orange: '#ffb93c' }
const DAWN = ['#27447e', '#7b9fd0', '#fbdcb4'] as const
const DUSK = ['#0c1433', '#1f3266', '#55508c'] as const
/**
 * Size of one wing, and the height of the doorway's middle, counted upwards from the centre of the
 * effect. The arch's middle is at 33, so the doors sit 95 lower: 220 to 470 in its picture, down
 * to the foot of the pillars. Two wings are 184 wide, exactly the gap between the inner pillars.
 * Change these only together with the arch.
 */
const DOOR = { w: 92, h: 250, y: -62 }

/** A heap of round clouds whose foot is at x, y. */
function billow(ctx: Canvas, x: number, y: number, w: number, [top, bottom]: readonly [string, string]): void {
  // Seeded by the position, so a heap looks the same whenever it is painted at the same spot.
  const roll = dice(Math.round(x + y))
  ctx.beginPath()
  for (let puff = 0; puff < 7; puff++) {
    // The sine makes the middle puffs the largest: for a width of 100 the middle radius is 16 to
    // 19, the outer ones about 9 to 12.
    const radius = w * (0.07 + 0.09 * Math.sin(((puff + 0.5) / 7) * Math.PI) + roll() * 0.03)
    const at = x + w * (puff / 6 - 0.5) * 0.76
    // Starts a new subpath, so no line is drawn from one puff to the next. All puffs are filled
    // together with one wash, so their outlines do not show inside the heap.
    ctx.moveTo(at + radius, y)
    ctx.arc(at, y - radius * 0.2, radius, 0, Math.PI * 2)
  }
  // The wash ends fully sheer below the foot, so the heap melts into whatever lies under it.
  ctx.fillStyle = wash(ctx, [top, bottom, sheer(bottom, 0)], y - w * 0.2, y + w * 0.14)
  ctx.fill()
}

/** A sky above a sea of clouds, with palaces far away. */
const cloudSea =
  (sky: readonly string[], clouds: readonly [string, string], hasStairs: boolean): Painter =>
  (ctx, w, h) => {
    // One sequence serves stars and clouds, four rolls for each star. Changing the number of stars
    // therefore also moves the clouds. The towers take no rolls, so with the same size both skies
    // get the same arrangement.
    const roll = dice(3)
    box(ctx, 0, 0, w, h, 0, wash(ctx, sky, 0, h * 0.7))
    for (let i = 0; i < 70; i++) disc(ctx, roll() * w, roll() * h * 0.3, 0.5 + roll(), sheer('#ffffff', roll() * 0.7))
    // The far towers are painted before the clouds, so that the rows cover their feet.
    for (const [x, size] of hasStairs ? [[90, 110] as const, [1560, 130] as const] : []) {
      tower(ctx, x, 450, size, 3, '#f3e2c0', '#8fa6c8')
    }
    // Rows from back to front, each lower and with larger heaps, so the nearer covers the farther.
    for (const [foot, size] of [
      [470, 260],
      [550, 340],
      [640, 420],
      [730, 500],
    ] as const) {
      // Fills everything below the row with the lower cloud colour, so neither sky nor earlier
      // rows show between the heaps. It runs past the lower edge, where the picture cuts it off.
      box(ctx, 0, foot - 10, w, h, 0, clouds[1])
      // Starts up to half a heap outside the left edge and ends half a heap beyond the right one.
      // The step is 0.62 of the size, less than a heap's width, so neighbours overlap.
      for (let x = -roll() * size * 0.5; x < w + size / 2; x += size * 0.62)
        billow(ctx, x, foot + roll() * 24, size, clouds)
    }
    if (hasStairs) stairs(ctx, w / 2 - 30, 530, h, 300, 560)
    box(ctx, 0, h - 150, w, 150, 0, wash(ctx, [sheer('#1a2450', 0), sheer('#1a2450', 0.75)], h - 150, h))
  }

/** Four pillars under three golden roofs; the doors are layers of their own. */
const archway: Painter = (ctx, w, h) => {
  const [x, foot] = [w / 2, h - 30]
  // The offset counts from the middle of the arch, while top is a height in the picture; pillars
  // of any height end at the same foot.
  const pillar = (offset: number, top: number, wide: number) => {
    const left = x + offset - wide / 2
    box(ctx, left, top, wide, foot - top, 0, wash(ctx, ['#b9c4d4', '#fffdf4', '#9aa8c0'], left, left + wide, true))
    for (const y of [top + 70, foot - 56]) box(ctx, left - 2, y, wide + 4, 10, 3, gilt(ctx, y, y + 10))
    box(ctx, left - 8, foot - 26, wide + 16, 28, 4, wash(ctx, ['#f3ecdc', '#a9a290'], foot - 26, foot))
  }
  const beam = (offset: number, y: number, wide: number, high: number) => {
    box(ctx, x + offset - wide / 2, y, wide, high, 3, wash(ctx, [cinnabar.base, cinnabar.deep], y, y + high))
    rim(ctx, x + offset - wide / 2, y, wide, high, 3, gold.base, 2)
  }
  // The order within a side matters: the inner pillar, from 92 to 128, is painted last and hides
  // the inner end of the side beam, which stops at 95. The roof likewise covers the upper edge of
  // the beam.
  for (const side of [-1, 1]) {
    pillar(side * 206, 230, 26)
    beam(side * 160, 232, 130, 34)
    scroll(ctx, x + side * 138, 251, 50, side, gold.light)
    roof(ctx, x + side * 168, 234, 190, 50, '#d6a23c')
    pillar(side * 110, 130, 36)
  }
  // The main beam reaches 140 to either side and lies across the tops of the inner pillars. Each
  // roof follows its beam, from the lower to the upper.
  beam(0, 130, 280, 92)
  roof(ctx, x, 136, 400, 70, '#d6a23c')
  beam(0, 56, 150, 22)
  roof(ctx, x, 60, 250, 50, '#d6a23c')
  box(ctx, x - 72, 148, 144, 60, 6, indigo.deep)
  rim(ctx, x - 72, 148, 144, 60, 6, gilt(ctx, 148, 208), 4)
  letter(ctx, '天门', x, 178, { size: 42, fill: gold.light, font: fonts.brush })
  // Clouds come last and cover the feet of the pillars.
  for (const side of [-1, 1]) billow(ctx, x + side * 172, foot - 2, 190, ['#ffffff', '#e4def0'])
}

/** One wing. Its hinge is in the middle of the picture, so that it opens by getting narrow. */
const door = (side: number): Layer => ({
  x: side * DOOR.w,
  y: DOOR.y,
  picture: painting(2 * DOOR.w, DOOR.h, ctx => {
    // The wing fills only the half of the picture that is nearer the middle of the gate: the left
    // wing's picture spans -184 to 0, and the wing -92 to 0. The picture's centre is thus the
    // hinge, and narrowing pulls the free edge towards it.
    const left = side < 0 ? DOOR.w : 0
    box(ctx, left, 0, DOOR.w, DOOR.h, 0, wash(ctx, [cinnabar.base, darker(cinnabar.deep, 0.2)], 0, DOOR.h))
    rim(ctx, left, 0, DOOR.w, DOOR.h, 0, gold.deep, 3)
    for (let stud = 0; stud < 18; stud++) {
      const line = Math.floor(stud / 3)
      // Three studs in each of six rows. From the fourth row on they are 42 lower, which leaves a
      // gap between 88 and 162 for the ring at 126.
      disc(ctx, left + 20 + (stud % 3) * 26, 24 + line * 32 + (line > 2 ? 42 : 0), 5, gold.light)
    }
    // The ring sits 24 from the free edge, which is on the right of the left wing and on the left
    // of the right one.
    ring(ctx, left + DOOR.w / 2 - side * 22, 126, 13, gold.light, 4)
  }),
})

/**
 * Kept as a constant because the gate needs its layers and opening needs its moves.
 */
const outpour = swarm('spark', 24, 56, DOOR.y)

/**
 * Times are shares of the play's length. The doors narrow from .9 to .06 by .55, and the flash
 * begins only at .7, after they stand open. The burst's layer is 600 wide, so dividing by its
 * half, 300, makes it grow to the reach: 320 gives about 1.07 and 520 about 1.73.
 */
const opening = (reach: number): Play<string> => ({
  seconds: 1,
  color: '#ffd98a',
  moves: {
    rays: spin(30),
    inside: {},
    left: { stretch: '0:.9,1 .55:.06,1' },
    right: { stretch: '0:.9,1 .55:.06,1' },
    arch: {},
    glow: { stretch: '0:.3,.8 .8:1.8,1.8', fade: '0:.4 .6:1' },
    burst: { turn: '0:0 1:24', stretch: `.15:.2,.2 .8:${reach / 300},${reach / 300}`, fade: '0:0 .15:0 .5:.9' },
    ...outpour.moves(scatter(reach, 0.2)),
    flash: screenFlash('0:0 .7:0 1:.8'),
  },
})

/** A prize that floats in a bubble of light. */
const showpiece = (motif: Motif, color: string, text: string) =>
  painting(116, 124, (ctx, w) => {
    disc(
      ctx,
      w / 2,
      56,
      54,
      glow(ctx, w / 2, 56, 54, [sheer('#ffffff', 0.95), sheer(gold.light, 0.6), sheer(gold.light, 0.2)]),
    )
    ring(ctx, w / 2, 56, 53, sheer('#ffffff', 0.8), 2)
    drawMotif(ctx, motif, w / 2, 54, 72, color)
    // The text lies on the lower edge of the bubble, so it is drawn last and has a wide dark rim
    // to stay readable.
    letter(ctx, text, w / 2, 110, { size: 19, fill: '#fff6df', rim: indigo.deep, rimWidth: 5, font: fonts.plain })
  })

const giftSheet: Painter = (ctx, w, h, look) => {
  box(ctx, 0, 0, w, h, 18, wash(ctx, ['#6a8fc8', '#2f4a86', '#1c2a56'], 0, w, true))
  ctx.save()
  // Clips to the current path, which is the sheet with round corners that box has just drawn.
  // Nothing that begins another path may come in between, or the cloud and the rays would be cut
  // to that shape.
  ctx.clip()
  cloud(ctx, 170, h - 70, 380, '#ffffff')
  // Moves the middle of the rays to 170, 200, close behind the chest. The restore below ends both
  // the shift and the clip.
  ctx.translate(-50, -20)
  rays(18)(ctx, 440, 440, look)
  ctx.restore()
  drawMotif(ctx, 'chestopen', 170, 215, 220, cinnabar.base)
  // The scrolls stand at 420 and 620, mirrored around 520, the middle of the part to the right of
  // the chest.
  for (const side of [-1, 1]) scroll(ctx, w / 2 + 130 + side * 100, 76, 80, side, gold.base)
  rim(ctx, 0, 0, w, h, 18, gilt(ctx, 0, h), 5)
  rim(ctx, 9, 9, w - 18, h - 18, 11, sheer(gold.light, 0.5), 1)
}

/**
 * Used by the bursts in TianMen_WuPin; the stars below belong to TianMen_XinYuan.
 */
const splash = swarm('spark', 12, 40)
const stars = swarm('star', 6, 40)

/** A star falls onto the cell, and bursts. */
const cellPlays = Object.entries(LIGHTS).flatMap(([name, color], rank): [string, Play<string>][] => [
  [
    `tmqy_${name}`,
    {
      seconds: 0.35,
      color,
      moves: {
        tail: { shift: '0:0,420 1:0,0', steady: true },
        glow: { shift: '0:0,420 1:0,0', stretch: '0:.4,.4', steady: true },
      },
    },
  ],
  [
    `bao_${name}`,
    {
      seconds: 0.5 + rank * 0.15,
      color,
      moves: {
        glow: { stretch: `0:.5,.5 .3:${1 + rank * 0.4},${1 + rank * 0.4}`, fade: '0:1 1:0' },
        wave: { stretch: `0:.3,.3 1:${1 + rank * 0.5},${1 + rank * 0.5}`, fade: '0:1 1:0' },
        ...splash.moves(scatter(80 + rank * 50)),
      },
    },
  ],
])

/**
 * In the gate's idle play the doors and the glow end with the values they began with, so it can
 * repeat without a jump. The plays 1 and 10 differ only in the reach given to opening.
 */
export default {
  imgs: {
    bg_tianmen: painting(1680, 720, cloudSea(DAWN, ['#fff6e6', '#c3bcdc'], true)),
    bg_tianmen_jieguo: painting(1680, 720, cloudSea(DUSK, ['#55599a', '#2a3166'], false)),
  },
  'ui/heavenlyGateSummon': {
    icon_tmqy_1: showpiece('jade', jade.base, '仙玉大奖'),
    icon_tmqy_2: showpiece('chest', plum.base, '兵刃匣'),
    icon_tmqy_3: showpiece('orb', plum.base, '精魄'),
    img_tmqy_xiangyun: painting(380, 170, (ctx, w) => billow(ctx, w / 2, 95, w, ['#ffffff', '#f3dcc0'])),
    btn_tmqy_jiaohuan: knob({ line: 'M8 19V5M4 9L8 5L12 9M16 5V19M12 15L16 19L20 15' }, { w: 46, color: jade.base }),
    dk_tmqy_libao: painting(780, 400, giftSheet),
    bq_tmqy_chaozhi: tag(cinnabar.base, { w: 170, h: 48 }),
  },
  effect: {
    TianMen: collage<string>(
      'TianMen',
      {
        rays: raysLayer(900, 24, 40),
        inside: { picture: painting(2 * DOOR.w, DOOR.h, (ctx, w, h) => box(ctx, 0, 0, w, h, 0, '#fff3c8')), y: DOOR.y },
        left: door(-1),
        right: door(1),
        arch: { picture: painting(560, 500, archway), y: 33 },
        glow: haloLayer(400, 0, DOOR.y),
        burst: raysLayer(600, 18, DOOR.y),
        ...outpour.layers,
        flash: flashLayer,
      },
      {
        idle: {
          seconds: 5,
          color: '#ffd98a',
          moves: {
            rays: spin(30, { fade: '0:.6' }),
            inside: {},
            left: { stretch: '0:.94,1 .5:.88,1 1:.94,1' },
            right: { stretch: '0:.94,1 .5:.88,1 1:.94,1' },
            arch: {},
            glow: { stretch: '0:.3,.8', fade: '0:.3 .5:.7 1:.3' },
          },
        },
        1: opening(320),
        10: opening(520),
      },
    ),
    TianMen_JieGuo: collage<string>(
      'TianMen_JieGuo',
      { glow: haloLayer(300, 0, 268), title: { picture: word('天赐鸿福', { h: 76 }), y: 268 }, flash: flashLayer },
      {
        animation: {
          seconds: 0.7,
          color: '#b8863a',
          moves: {
            glow: { stretch: '0:.5,.3 .6:2.4,.6' },
            title: { stretch: '0:2,2 .4:.95,.95 .6:1,1', fade: '0:0 .3:1' },
            flash: screenFlash('0:.8 .6:0'),
          },
        },
      },
    ),
    TianMen_WuPin: collage<string>(
      'TianMen_WuPin',
      { tail: beamLayer(60, 240, 90), glow: haloLayer(200), wave: waveLayer(160), ...splash.layers },
      Object.fromEntries(cellPlays),
    ),
    TianMen_XinYuan: collage<string>(
      'TianMen_XinYuan',
      { glow: haloLayer(220), rays: raysLayer(280, 16), ...stars.layers },
      {
        animation: {
          seconds: 2,
          color: LIGHTS.orange,
          moves: { glow: {}, rays: spin(45), ...stars.moves(twinkleAt(72)) },
        },
      },
    ),
  },
} satisfies Art
