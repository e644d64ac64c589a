/*
 * Builds the moving parts of the summon as collages: named layers, plus plays that say how each
 * layer turns, stretches, shifts and fades over time. `draw` makes the three pulls from one
 * recipe, varied by colour and `glory`, while `byLight` makes the effects on result cards, with
 * one play per quality. Layer names tie the two halves together, so a move must use the name of a
 * layer in its collage. Swarms supply both their layers and the matching moves, and both have to
 * be spread in.
 */
import { collage, type Layer, type Play } from '#art/collage.ts'
import { type Art, painting } from '#art/looks.ts'
import { box, letter, type Painter, rim, ring, shape, sheer, wash } from '#art/paint/brush.ts'
import { gilt } from '#art/paint/ornaments.ts'
import {
  auraLayer,
  beamLayer,
  flashLayer,
  haloLayer,
  raysLayer,
  scatter,
  screenFlash,
  shining,
  spin,
  swarm,
  twinkleAt,
  waveLayer,
} from '#art/sparks.ts'
import { cinnabar, fonts, gold } from '#art/style.ts'

// What moves in the hero summon.

const WHITE = '#ffffff'
/** By the names that animations give the qualities. */
const LIGHTS = { Lan: '#5fb8ff', Zi: '#c07bff', Huang: '#ffb93c' }
/**
 * The size of the result cards in `summon.ts`, which the aura has to fit. As a constant tuple it
 * can be spread into the two arguments of `auraLayer`.
 */
const CARD = [168, 228] as const

/** The eight trigrams in a ring; `names` writes their characters in place of their lines. */
const trigrams =
  (color: string, names = false): Painter =>
  (ctx, w) => {
    const radius = w / 2
    // With the origin in the middle, each sign is drawn at the top and the canvas is turned for
    // the next. Eight passes of two π/8 turns make a full circle.
    ctx.translate(radius, radius)
    for (const [share, width] of [
      [0.98, 3],
      [0.95, 1],
      [0.76, 2],
    ] as const) {
      ring(ctx, 0, 0, radius * share, color, width)
    }
    for (const [index, name] of [...'乾兑离震巽坎艮坤'].entries()) {
      if (names) letter(ctx, name, 0, -radius * 0.855, { size: radius * 0.15, fill: color, font: fonts.brush })
      // With `names` set the list is empty, so the characters replace the lines.
      for (const line of names ? [] : [0, 1, 2]) {
        const [y, half] = [-radius * (0.82 + line * 0.05), radius * 0.11]
        // The bits of `index` choose the broken lines, bit 0 being the line nearest the centre.
        // Index 0 has three whole lines, index 7 three broken ones, and index 5, binary 101,
        // breaks the inner and outer lines but not the middle one.
        const gap = (index >> line) & 1 ? half * 0.2 : 0
        // Every line is two boxes. With no gap they run from -half to 0 and from 0 to half and
        // join into one; with a gap they stop at 0.2 of `half` on either side of the middle.
        for (const x of [-half, gap]) box(ctx, x, y, half - gap, radius * 0.026, 0, color)
      }
      // Half a step on, a small ring goes between this sign and the next; the second half step
      // completes the move.
      ctx.rotate(Math.PI / 8)
      ring(ctx, 0, -radius * 0.855, radius * 0.022, color, 2)
      ctx.rotate(Math.PI / 8)
    }
  }

/** The token that calls a hero. */
const token: Painter = (ctx, w, h) => {
  shape(ctx, [
    [w / 2, 0],
    [w, 38],
    [w - 8, h],
    [8, h],
    [0, 38],
  ])
  ctx.fillStyle = gilt(ctx, 0, h)
  ctx.fill()
  box(ctx, 16, 44, w - 32, h - 58, 8, wash(ctx, [cinnabar.base, cinnabar.deep], 44, h))
  rim(ctx, 21, 49, w - 42, h - 68, 5, gold.light, 1.5)
  ring(ctx, w / 2, 25, 8, gold.deep, 3)
  // The characters stand one above the other, at heights 94 and 160.
  for (const [line, character] of [...'求仙'].entries()) {
    letter(ctx, character, w / 2, 94 + line * 66, { size: 54, fill: gold.pale, rim: cinnabar.deep, font: fonts.brush })
  }
}

const gathering = swarm('in', 22, 44)
const bursting = swarm('out', 28, 70)

/**
 * The token rises into a ring and gathers light. That is pale for every pull; only when the token bursts does it take
 * the colour of the best hero, with more rays and a longer glory the better he is.
 */
function draw(name: string, animation: string, color: string, glory: number) {
  // Switches off tinting, so the layer keeps its own colours while the rest take the play's
  // `color`. This is what hides the quality until the burst.
  const pale = (layer: Layer): Layer => ({ ...layer, tinted: false })
  const layers: Record<string, Layer> = {
    calm: pale(shining(painting(520, 520, trigrams(sheer('#bfe0ff', 0.9))))),
    names: pale(shining(painting(380, 380, trigrams(sheer('#bfe0ff', 0.7), true)))),
    glow: haloLayer(600),
    rays: raysLayer(700, 20),
    moreRays: raysLayer(700, 12),
    beam: beamLayer(260, 500, 120),
    ring: shining(painting(520, 520, trigrams(WHITE))),
    wave: waveLayer(300),
    ...Object.fromEntries(Object.entries(gathering.layers).map(([part, layer]) => [part, pale(layer)])),
    shine: pale(haloLayer(360)),
    token: { picture: painting(124, 220, token) },
    core: pale(haloLayer(300)),
    ...bursting.layers,
    flash: flashLayer,
  }
  // Times are shares of the whole play, so a longer play slows everything alike. The turning point
  // is about .55: the calm rings are gone by .58 and the token by .62, while the tinted parts stay
  // invisible until .55 or later. Moving one of these times alone would show the colour early or
  // leave a gap. At `glory` 0 the beam and `moreRays` never appear; at 1 they reach 1 and .7. The
  // closing flash ends at .6, not at zero.
  const moves: Play<string>['moves'] = {
    calm: { turn: '0:0 .56:-200', stretch: '0:.3,.3 .2:1,1 .48:1,1 .56:.6,.6', fade: '0:0 .15:1 .54:1 .58:0' },
    names: { turn: '0:0 .56:260', stretch: '0:.2,.2 .25:1,1 .48:1,1 .56:.5,.5', fade: '0:0 .2:1 .54:1 .58:0' },
    ...gathering.moves((at, luck) => {
      // `luck` staggers the sparks: with 0 one flies from .06 to .32, with 1 from .28 to .54, so
      // even the latest arrives before the burst. Each stays invisible until its start.
      const [from, until] = [0.06 + luck * 0.22, 0.32 + luck * 0.22]
      return {
        shift: `${from}:${at(560)} ${until}:0,0`,
        fade: `0:0 ${from}:0 ${from + 0.08}:1 ${until - 0.02}:1 ${until}:0`,
      }
    }),
    shine: { stretch: '0:.4,.4 .54:1.5,1.5', fade: '0:0 .2:.2 .54:.8 .6:0' },
    token: {
      shift: '0:0,-460 .2:0,16 .28:0,0',
      turn: '0:-40 .2:0 .32:0 .36:4 .4:-5 .43:6 .46:-7 .49:8 .52:-8 .55:0',
      stretch: '0:.6,.6 .2:1,1 .5:1.1,1.1 .55:.9,.9 .62:1.9,1.9',
      fade: '0:1 .56:1 .62:0',
    },
    core: { stretch: '.5:.2,.2 .6:1.6,1.6 1:1,1', fade: '0:0 .5:0 .58:1 1:.9' },
    glow: { stretch: '.55:.3,.3 .68:2.2,2.2', fade: '0:0 .55:0 .62:1' },
    rays: { turn: '.55:0 1:40', stretch: '.55:.2,.2 .68:1.9,1.9', fade: `0:0 .55:0 .62:${0.4 + glory * 0.5}` },
    moreRays: { turn: '.55:0 1:-50', stretch: '.6:.2,.2 .8:2.6,2.6', fade: `0:0 .6:0 .7:${glory * 0.7}` },
    beam: { stretch: '.55:.1,1 .64:1.4,2.2 1:.8,2.2', fade: `0:0 .55:0 .6:${glory}` },
    ring: { turn: '.55:0 1:70', stretch: '.55:.6,.6 .7:1.2,1.2 1:1.35,1.35', fade: '0:0 .55:0 .6:1' },
    wave: { stretch: '.56:.3,.3 .8:5.5,5.5', fade: '0:0 .56:0 .58:1 .8:0' },
    ...bursting.moves(scatter(360 + glory * 260, 0.56)),
    flash: screenFlash('0:0 .88:0 .97:.85 1:.6'),
  }
  // Lasts 1.9 seconds at `glory` 0, 2.18 at 0.4 and 2.6 at 1.
  return collage(name, layers, { [animation]: { seconds: 1.9 + glory * 0.7, color, moves } })
}

/**
 * Makes a play for each entry of `LIGHTS` and adds the colour itself, which is why callers leave
 * it out. Only `Huang` is passed as best; renaming that key would silently drop the extra rays and
 * the faster twinkling.
 */
const byLight = (play: (isBest: boolean) => Omit<Play<string>, 'color'>) =>
  Object.fromEntries(Object.entries(LIGHTS).map(([name, color]) => [name, { ...play(name === 'Huang'), color }]))

const twinkles = swarm('star', 8, 46)
/**
 * The shards fly out by 70 to 120 until .4, then all end at 64,-42, the same point the glow moves
 * to.
 */
const shards = swarm('shard', 12, 40)

/**
 * Rays turn by whole gaps between them, so a repeat starts without a jump: 16 rays are 22.5
 * degrees apart and turn 45, 12 rays are 30 apart and turn 60. The idle ring makes one full turn
 * in 90 seconds, 4 degrees a second.
 */
export default {
  effect: {
    ChouKa_DaiJi: collage(
      'ChouKa_DaiJi',
      { ring: shining(painting(560, 560, trigrams(WHITE))) },
      { idle: { seconds: 90, color: '#b88a3c', moves: { ring: spin(-360) } } },
    ),
    ChouKa1: draw('ChouKa1', 'animation2', LIGHTS.Huang, 1),
    ChouKa2: draw('ChouKa2', 'animation2', LIGHTS.Lan, 0),
    ChouKa3: draw('ChouKa3', 'animation', LIGHTS.Zi, 0.4),
    ChouKa_JieGuo_Guang_Xia: collage<string>(
      'ChouKa_JieGuo_Guang_Xia',
      { rays: raysLayer(470, 16), aura: auraLayer(...CARD) },
      byLight(isBest => ({
        seconds: 3,
        moves: { aura: { fade: '0:1 .5:.55 1:1' }, ...(isBest && { rays: spin(45) }) },
      })),
    ),
    ChouKa_JieGuo_Guang_Shang: collage<string>(
      'ChouKa_JieGuo_Guang_Shang',
      twinkles.layers,
      byLight(isBest => ({ seconds: isBest ? 1.5 : 3, moves: twinkles.moves(twinkleAt(100)) })),
    ),
    ChouKa_JieGuo_SuiPian: collage<string>(
      'ChouKa_JieGuo_SuiPian',
      { glow: haloLayer(260), ...shards.layers },
      byLight(() => ({
        seconds: 0.55,
        moves: {
          glow: { shift: '.4:0,0 1:64,-42', stretch: '0:.5,.5 .3:1,1.3 1:.4,.4', fade: '0:0 .2:1' },
          ...shards.moves((at, luck) => ({ shift: `0:0,0 .4:${at(70 + luck * 50)} 1:64,-42`, fade: '0:0 .1:1' })),
        },
      })),
    ),
    uiEft_soushen_baoxiang: collage(
      'uiEft_soushen_baoxiang',
      { rays: raysLayer(110, 12) },
      { animation: { seconds: 2, color: gold.light, moves: { rays: spin(60) } } },
    ),
  },
  particles: {
    ChouKa_lizi: {
      color: gold.light,
      rate: 12,
      life: [3, 6],
      speed: [30, 90],
      direction: [75, 105],
      size: [8, 22],
      area: [1100, 30],
      additive: true,
    },
  },
} satisfies Art
