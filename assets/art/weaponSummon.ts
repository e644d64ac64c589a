/*
 * Paints a furnace in a cavern and animates the forging of a weapon and the cards that come of it.
 * Painters make the single pictures, layers place them around the middle of the screen, and plays
 * move the layers by name, at times given as shares of the whole. A play's names therefore have to
 * match its collage's layers. Fire, furnace and swarms of sparks are built once and shared by
 * several effects, so a change to one of them shows in each of those.
 */
import { collage, type Layer, type Motion, type Play } from '#art/collage.ts'
import { type Art, painting, scene, tag, word } from '#art/looks.ts'
import { box, type Canvas, disc, glow, type Painter, ring, sheer, wash } from '#art/paint/brush.ts'
import { drawMotif } from '#art/paint/emblems.ts'
import { cardGround, cardRim, gilt, scroll } from '#art/paint/ornaments.ts'
import { altar } from '#art/paint/rooms.ts'
import {
  auraLayer,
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
import { cinnabar, gold, indigo, ink, jade, plum, quality } from '#art/style.ts'

const CAVERN = {
  sky: ['#140a0a', '#3d1610', '#a3401a'],
  far: '#5a2416',
  near: '#24100d',
  ground: '#33201a',
  light: '#ff9a3c',
  steep: 0.9,
  has: ['cave', 'glow', 'embers'],
} as const
/**
 * The purple and orange cards take these colours in each of their effects; blue is used only for
 * the glow.
 */
const LIGHTS = { orange: '#ffb93c', purple: '#c07bff', blue: '#5fb8ff' }
const FIRE = '#ff7a2c'
/**
 * Width and height. "as const" makes it a pair of known length, without which it could not be
 * spread into calls that take two numbers.
 */
const CARD = [184, 284] as const
/** How far the furnace's mouth lies above the middle of the screen. */
const MOUTH = 50

/**
 * Hangs a chain from just above the upper edge to its end. The links are evenly spaced sideways,
 * but the sine lets them fall fast at first and level out: with toY 320, the middle link already
 * lies at 320 * 0.71 - 10, about 216, and the last at 310.
 */
function chain(ctx: Canvas, fromX: number, toX: number, toY: number): void {
  // 31 links, since both ends count. Even ones are large and light-less, odd ones small and
  // brighter, so the chain begins and ends with a large one.
  for (let link = 0; link <= 30; link++) {
    const share = link / 30
    ring(
      ctx,
      fromX + (toX - fromX) * share,
      toY * Math.sin((share * Math.PI) / 2) - 10,
      link % 2 ? 7 : 11,
      link % 2 ? '#6b4a38' : '#3a2820',
      5,
    )
  }
}

/** A bronze tripod with fire behind its window. */
const furnace: Painter = (ctx, w, h) => {
  // One wash across the whole picture, so that legs, handles and belly share the same sheen
  // instead of each starting its own.
  const bronze = wash(ctx, ['#23302b', '#5d7a62', '#b59a58', '#4c6552', '#1c2622'], 20, w - 20, true)
  // Fills first and strokes afterwards; the other way round the fill would hide the inner half of
  // the line.
  const outline = (path: string, fill: string | CanvasGradient = bronze) => {
    const shape = new Path2D(path)
    Object.assign(ctx, { fillStyle: fill, strokeStyle: ink.black, lineWidth: 4, lineJoin: 'round' })
    ctx.fill(shape)
    ctx.stroke(shape)
  }
  // From back to front: side legs and handles, then the belly over their ends, then the middle leg
  // and the rim over the belly.
  outline('M92 230Q100 280 66 312H116Q130 280 150 250Z M328 230Q320 280 354 312H304Q290 280 270 250Z')
  outline('M62 110Q6 100 10 30L14 6H44L40 40Q40 72 70 76Z M358 110Q414 100 410 30L406 6H376L380 40Q380 72 350 76Z')
  outline('M66 62Q28 170 90 232Q210 306 330 232Q392 170 354 62Z')
  outline('M186 262L180 318H240L234 262Z')
  outline('M48 40H372Q380 56 366 72H54Q40 56 48 40Z', gilt(ctx, 40, 72))
  for (let stud = 0; stud < 11; stud++) disc(ctx, 75 + stud * 27, 92, 5, gold.base)
  for (const side of [-1, 1]) scroll(ctx, w / 2 + side * 62, h * 0.55, 80, side, sheer(gold.light, 0.8))
  // The gilt disc is 9 wider than the fiery one and remains as a frame. The fire's glow has its
  // centre a little lower than the disc, so the window is brightest below its middle.
  disc(ctx, w / 2, h * 0.54, 54, gilt(ctx, 120, 230))
  disc(ctx, w / 2, h * 0.54, 45, glow(ctx, w / 2, h * 0.58, 50, ['#fff2b0', '#ff9a2c', '#a32a10']))
  drawMotif(ctx, 'flame', w / 2, h * 0.54, 58, cinnabar.base)
}

/** The furnace's place: a platform between chains, and old blades in the ground. */
const smithy: Painter = (ctx, w, h) => {
  // Glow, chains, altar and blades are all placed from this x, 70 left of the middle.
  const x = w / 2 - 70
  disc(ctx, x, 320, 480, glow(ctx, x, 320, 480, [sheer(FIRE, 0.5), sheer(FIRE, 0.12), sheer(FIRE, 0)]))
  for (const side of [-1, 1]) chain(ctx, x + side * 640, x + side * 205, 320)
  altar(ctx, x, 548, 700, FIRE)
  for (const [offset, size, lean] of [
    [-500, 130, -0.2],
    [-410, 170, 0.1],
    [-640, 110, 0.2],
    [760, 150, 0.15],
  ] as const) {
    // Each blade gets its own origin and angle; without save and restore the moves would add up
    // from one blade to the next.
    ctx.save()
    ctx.translate(x + offset, 500)
    // The lean is in radians on top of 135 degrees: -0.2 gives about 124.
    ctx.rotate(0.75 * Math.PI + lean)
    drawMotif(ctx, 'sword', 0, 0, size, ink.soft)
    ctx.restore()
  }
  // Comes last, so that it darkens whatever reaches into the lowest 130 as well.
  box(ctx, 0, h - 130, w, 130, 0, wash(ctx, [sheer(ink.black, 0), sheer(ink.black, 0.7)], h - 130, h))
}

const flame = (w: number, h: number, x: number, colors: readonly string[]): Layer => ({
  x,
  y: MOUTH,
  additive: true,
  // its lower half is empty, so that it stretches from its foot
  picture: painting(w, 2 * h, ctx => {
    // The path and its wash are drawn on a field of 100 by 100 and scaled to the flame's size. For
    // the middle flame, 200 by 210, the picture is 420 high and the foot lies at 210, its exact
    // middle, which the layer puts at the furnace's mouth. Colours run from tip to foot.
    ctx.scale(w / 100, h / 100)
    ctx.fillStyle = wash(ctx, colors, 0, 100)
    ctx.fill(new Path2D('M20 100Q-6 70 22 42Q24 58 32 58Q28 24 56 0Q52 28 70 44Q76 38 76 28Q106 66 80 100Z'))
  }),
})

const RED_FIRE = [sheer('#e8341c', 0.5), '#e8541c', '#ff9a2c']
/**
 * These names are also the ones that burning moves; rename them in both.
 */
const fire = {
  left: flame(150, 130, -80, RED_FIRE),
  right: flame(150, 140, 80, RED_FIRE),
  middle: flame(200, 210, 0, RED_FIRE),
  heart: flame(120, 120, 0, [sheer('#ffb43c', 0.6), '#ffe28a']),
}
/**
 * The picture's top lies at 162 - 62 = 100 above the middle of the screen, and its rim, painted
 * from 40 to 72, between 60 and 28. That is where MOUTH has to be for the flames to rise out of
 * it.
 */
const furnaceLayer: Layer = { picture: painting(420, 324, furnace), y: -62 }

/** Flickers so many times in an animation. */
function flicker(times: number, offset: number, height = 1): Motion {
  // An odd number of steps, so that the first and the last have the same shape and the animation
  // can repeat. With times 2 they fall on 0, .25, .5, .75 and 1. Times has to be at least 1, or
  // the share is a division by zero.
  const steps = Array.from({ length: 2 * times + 1 }, (_, step) => {
    // Narrow and tall takes turns with wide and low. An offset of 1 swaps them, and a height of
    // 1.25 turns 1.14 and 0.9 into 1.425 and 1.125.
    const stretch = (step + offset) % 2 ? `.94,${1.14 * height}` : `1.04,${0.9 * height}`
    return `${step / (2 * times)}:${stretch}`
  })
  return { stretch: steps.join(' ') }
}

/**
 * Different counts keep the flames from moving as one: burning(6) flickers 7, 7, 6 and 8 times.
 * Left and right share a rhythm but start in opposite shapes.
 */
const burning = (times: number, height = 1) => ({
  left: flicker(times + 1, 0, height),
  right: flicker(times + 1, 1, height),
  middle: flicker(times, 0, height),
  heart: flicker(times + 2, 1, height),
})

const floating = (motif: 'sword' | 'spear' | 'bow' | 'fan', color: string, x: number, y: number): Layer => ({
  x,
  y,
  picture: painting(110, 110, (ctx, w) => {
    disc(ctx, w / 2, w / 2, w / 2, glow(ctx, w / 2, w / 2, w / 2, [sheer(gold.light, 0.55), sheer(gold.light, 0)]))
    drawMotif(ctx, motif, w / 2, w / 2, 88, color)
  }),
})

/** Its handle's end is in the middle of the picture, where it turns. */
const hammer = painting(640, 180, ctx => {
  // The handle ends at 330, just past the picture's middle of 320. The head is painted after it
  // and covers its other end.
  box(ctx, 60, 79, 270, 22, 8, wash(ctx, ['#a8703c', '#4a2c1a'], 79, 101))
  box(ctx, 6, 10, 112, 160, 14, ink.black)
  box(ctx, 10, 14, 104, 152, 11, wash(ctx, ['#4b555c', '#c2ccd0', '#56626a'], 10, 114, true))
  for (const y of [34, 132]) box(ctx, 6, y, 112, 14, 3, gilt(ctx, y, y + 14))
})

/**
 * Shares of the animation at which the hammer lands. The glow, rays, beam, wave and blade in
 * forging have these moments written into their own strings, so they have to be moved along by
 * hand.
 */
const STRIKES = [0.16, 0.34, 0.55]
/**
 * Each blow gets a larger swarm than the one before. The number in the prefix keeps the names
 * apart; otherwise the later swarm would overwrite the earlier one when they are merged.
 */
const sparks = STRIKES.map((_, strike) => swarm(`spark${strike}_`, 12 + strike * 6, 40 + strike * 12, MOUTH + 30))

/** Three blows of the hammer; at the last one the fire becomes a column of light. */
function forging(color: string, glory: number): Play<string> {
  // For each blow: raised, down, and a slight rebound. The first gives about .1:-62 .16:6 .19:-4.
  // Blows have to lie more than .09 apart, or the times would no longer ascend.
  const swings = STRIKES.map(at => `${at - 0.06}:-62 ${at}:6 ${at + 0.03}:-4`).join(' ')
  // With glory 0 it lasts 2.1 seconds, the rays reach 0.3 and the blade is left out, as spreading
  // 0 adds nothing. With glory 1 it lasts 2.7, the rays reach 1 and the blade rises. Sparks of one
  // blow run until the next begins, those of the last until the end.
  return {
    seconds: 2.1 + glory * 0.6,
    color,
    moves: {
      dark: screenFlash('0:0 .12:1'),
      ...burning(9, 1.25),
      furnace: { stretch: STRIKES.map(at => `${at - 0.005}:1,1 ${at + 0.015}:1.04,1.01 ${at + 0.06}:1,1`).join(' ') },
      hammer: { turn: `0:-30 ${swings} .7:-50`, fade: '0:0 .05:1 .6:1 .7:0' },
      ...Object.assign(
        {},
        ...sparks.map(({ moves }, n) => moves(scatter(260 + n * 170, STRIKES[n], n < 2 ? STRIKES[n + 1] : 1))),
      ),
      glow: { stretch: '.55:1,1 .7:2.4,2.4', fade: '0:0 .155:0 .17:.7 .3:0 .335:0 .35:.8 .5:0 .545:0 .57:1' },
      rays: { turn: '.55:0 1:40', stretch: '.55:.2,.2 .7:2,2', fade: `0:0 .55:0 .62:${0.3 + glory * 0.7}` },
      beam: { stretch: '.55:.2,1 .64:1.3,1.4', fade: '0:0 .55:0 .6:1' },
      wave: { stretch: '.55:.3,.3 .8:5.5,5.5', fade: '0:0 .55:0 .57:1 .8:0' },
      ...(glory && {
        blade: { shift: '.58:0,-60 .82:0,150', turn: '0:45', stretch: '.58:.6,.6 .82:2,2', fade: '0:0 .58:0 .66:1' },
      }),
      flash: screenFlash('0:0 .88:0 .97:.85 1:.6'),
    },
  }
}

const cardOf = (color: string) =>
  painting(...CARD, (...brush) => {
    // The ground has to come first, or it would cover the rim.
    cardGround(color)(...brush)
    cardRim(color)(...brush)
  })

/**
 * Layers and moves have to be taken from the same swarm, as its names tie them together.
 */
const twinkles = swarm('star', 8, 46, 20)
const burst = swarm('spark', 14, 48)
/**
 * Gives one play to both colours. Its type leaves out the colour, which is set here.
 */
const lit = (play: Omit<Play<string>, 'color'>) => ({
  sbck_orange: { ...play, color: LIGHTS.orange },
  sbck_purple: { ...play, color: LIGHTS.purple },
})
/**
 * Glow and card light flare up within the first fifth of 0.6 seconds and then fade as they grow.
 * Reach is handed to the sparks' scatter and rises from blue, 150, to orange, 240.
 */
const cardGlow = (color: string, reach: number): Play<string> => ({
  seconds: 0.6,
  color,
  moves: {
    glow: { stretch: '0:.6,.9 .3:1,1.4', fade: '0:0 .2:.8 1:0' },
    aura: { stretch: '0:1,1 1:1.2,1.15', fade: '0:0 .15:1 1:0' },
    ...burst.moves(scatter(reach)),
  },
})

/**
 * What both kinds of embers share; rate, speed and area are added where they are used.
 */
const embers = { color: '#ffb45c', life: [2, 4], direction: [65, 115], size: [8, 20], additive: true } as const

/**
 * Collages with a swarm are typed with plain strings, because the swarm makes its layers' names
 * while running. The idle one names all its layers itself, so it needs no such type; there,
 * neighbouring weapons bob in opposite time.
 */
export default {
  imgs: {
    bg_shenduanlu: scene(CAVERN, { seed: 4, over: smithy }),
    bg_shenduanlu_jieguo: scene(CAVERN, {
      seed: 6,
      // A dark sheet over the whole cavern in place of the smithy, so that what is laid on top
      // stands out.
      over: (ctx, w, h) => box(ctx, 0, 0, w, h, 0, sheer('#0d0606', 0.62)),
    }),
  },
  'ui/weaponSummon': {
    dk_shenduanlu_cheng: cardOf(quality(5).frame),
    dk_shenduanlu_zhi: cardOf(quality(4).frame),
    dk_shenduanlu_daoju: cardOf(indigo.base),
    wz_chuanshuoshenbing: word('传说神兵', { h: 80, color: quality(5).onInk }),
    bq_xinshenbing: tag(cinnabar.base, { w: 150, h: 50, text: '新神兵' }),
  },
  effect: {
    ShenDuanLu_DaiJi: collage(
      'ShenDuanLu_DaiJi',
      {
        glow: haloLayer(520, 0, 130),
        ...fire,
        furnace: furnaceLayer,
        bow: floating('bow', cinnabar.base, -270, 150),
        sword: floating('sword', indigo.base, -130, 250),
        spear: floating('spear', jade.base, 130, 250),
        fan: floating('fan', plum.base, 270, 150),
      },
      {
        idle: {
          seconds: 4,
          color: FIRE,
          moves: {
            glow: { fade: '0:.5 .5:.8 1:.5' },
            ...burning(6),
            furnace: {},
            bow: { shift: '0:0,0 .5:0,14 1:0,0' },
            sword: { shift: '0:0,14 .5:0,0 1:0,14' },
            spear: { shift: '0:0,0 .5:0,14 1:0,0' },
            fan: { shift: '0:0,14 .5:0,0 1:0,14' },
          },
        },
      },
    ),
    ShenDuanLu_DuanZao: collage<string>(
      'ShenDuanLu_DuanZao',
      {
        dark: { picture: painting(100, 100, (ctx, w, h) => box(ctx, 0, 0, w, h, 0, sheer('#0d0606', 0.7))) },
        rays: raysLayer(700, 20, MOUTH + 80),
        beam: beamLayer(300, 520, MOUTH + 220),
        glow: haloLayer(460, 0, MOUTH + 40),
        ...fire,
        blade: floating('sword', gold.base, 0, MOUTH),
        furnace: furnaceLayer,
        hammer: { picture: hammer, x: 258, y: MOUTH + 116 },
        wave: waveLayer(300, MOUTH),
        ...Object.assign({}, ...sparks.map(({ layers }) => layers)),
        flash: flashLayer,
      },
      { normal: forging('#8fc8ff', 0), orange: forging(LIGHTS.orange, 1) },
    ),
    ShenDuanLu_KaXia: collage<string>(
      'ShenDuanLu_KaXia',
      { rays: raysLayer(560, 16), aura: auraLayer(...CARD) },
      lit({ seconds: 3, moves: { rays: spin(45), aura: { fade: '0:1 .5:.55 1:1' } } }),
    ),
    ShenDuanLu_KaShang: collage<string>(
      'ShenDuanLu_KaShang',
      twinkles.layers,
      lit({ seconds: 1.6, moves: twinkles.moves(twinkleAt(90)) }),
    ),
    ShenDuanLu_KaGuang: collage<string>(
      'ShenDuanLu_KaGuang',
      { glow: haloLayer(280), aura: auraLayer(...CARD), ...burst.layers },
      { blue: cardGlow(LIGHTS.blue, 150), purple: cardGlow(LIGHTS.purple, 190), orange: cardGlow(LIGHTS.orange, 240) },
    ),
    ShenDuanLu_XinShenBing: collage<string>(
      'ShenDuanLu_XinShenBing',
      { glow: haloLayer(760), rays: raysLayer(900, 24), ...twinkles.layers },
      {
        animation: {
          seconds: 3,
          color: '#d9932c',
          moves: { glow: { fade: '0:.8 .5:1 1:.8' }, rays: spin(30), ...twinkles.moves(twinkleAt(250)) },
        },
      },
    ),
  },
  particles: {
    ShenDuanLu_huoxing: { ...embers, rate: 16, speed: [50, 130], area: [240, 20] },
    ShenDuanLu_yujin: { ...embers, rate: 18, speed: [60, 160], area: [1300, 20] },
  },
} satisfies Art
