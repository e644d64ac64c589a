import type { Move, Steps } from '../doll.ts'

// How the pieces of a skill move. A movement shows only the limbs that it fades in.

export const BITS = 8
export const SPIKES = 5

function numbered(name: string, count: number, make: (i: number) => Steps): Record<string, Steps> {
  return Object.fromEntries(Array.from({ length: count }, (_, i) => [`${name}${i}`, make(i)]))
}
/** `turn` spreads the bits evenly around a circle, in radians. */
const eachBit = (make: (turn: number, i: number) => Steps, count = BITS) =>
  numbered('bit', count, i => make(((i + 0.3) / count) * Math.PI * 2, i))
const allBits = (steps: Steps, count = BITS) => eachBit(() => steps, count)
const eachSpike = (make: (i: number) => Steps) => numbered('spike', SPIKES, make)

const point = (x: number, y: number) => `${Math.round(x)},${Math.round(y)}`
const around = (turn: number, x: number, y = x) => point(Math.cos(turn) * x, Math.sin(turn) * y)

/** An emblem with its bright inside and the glow around it. */
const emblem = (steps: Steps) => ({ body: steps, inside: steps, glow: steps })
/** The burst where something comes down. */
const flash = (steps: Steps) => ({ flash: steps, flashInside: steps })
const INSIDE = { inside: '0:.56,.56', flashInside: '0:.6,.6' }

/** Bits leave the middle in all directions. */
const scatter = (far: number, from = 0) =>
  eachBit(
    (turn, i) =>
      `0:${around(turn, far * 0.35)} ${from}:${around(turn, far * 0.35)} 1:${around(turn, far * (i % 2 ? 1 : 0.75))}`,
  )
/** Each bit points the way that it scatters. */
const outwards = eachBit(turn => `0:${Math.round((turn * 180) / Math.PI)}`)
/** Bits are thrown up from the ground and come down again. */
const splash = (wide: number, high: number, from: number) =>
  eachBit((turn, i) => {
    const x = Math.cos(turn) * wide
    return `0:${point(x * 0.3, 0)} ${from}:${point(x * 0.3, 0)} ${(from + 1) / 2}:${point(x * 0.6, high * (i % 2 ? 1 : 0.6))} 1:${point(x, 10)}`
  })
/** Bits drift from one height to another, each in a stretch of the time of its own. */
function drift(from: number, to: number, wide: number, count = BITS): Pick<Move, 'shift' | 'fade'> {
  const start = (i: number) => (((i * 3) % count) / count) * 0.45
  return {
    shift: eachBit((turn, i) => {
      const x = Math.cos(turn) * wide
      return `0:${point(x, from)} ${start(i)}:${point(x, from)} ${start(i) + 0.55}:${point(x, to)}`
    }, count),
    fade: eachBit((_, i) => `0:0 ${start(i)}:0 ${start(i) + 0.1}:1 ${start(i) + 0.4}:1 ${start(i) + 0.55}:0`, count),
  }
}
/** Bits go round in a flat circle. */
const circling = (wide: number, high: number, count: number) =>
  eachBit(
    turn => Array.from({ length: 13 }, (_, k) => `${k / 12}:${around(turn + (k * Math.PI) / 6, wide, high)}`).join(' '),
    count,
  )

const rising = drift(10, 190, 56)
const lingering = drift(-30, 70, 42, 5)

export const moves = {
  /** Where a blow lands. */
  hit: {
    seconds: 0.42,
    hit: 0.2,
    turn: { core: '0:-12 1:8', ...outwards },
    stretch: {
      ...INSIDE,
      core: '0:.4,.4 .2:1.05,1.05 .7:1.15,1.15',
      ring: '0:.3,.3 .7:1.2,1.2',
      ...allBits('0:1.5,1.5 1:.6,.6'),
    },
    shift: scatter(120),
    fade: { ...emblem('0:1 .35:1 .65:0'), ring: '0:1 .3:.9 .7:0', ...allBits('0:1 .6:1 1:0') },
  },
  fly: {
    seconds: 0.4,
    hit: 0.5,
    stretch: { ...INSIDE, core: '0:1,1 .5:1.06,.92 1:1,1', ...allBits('0:1.2,1.2 1:.3,.3', 4) },
    shift: {
      tail: '0:-44,0',
      ...eachBit(
        (_, i) => `0:${point(-50 - 16 * i, (i % 3) * 16 - 16)} 1:${point(-110 - 22 * i, (i % 3) * 26 - 26)}`,
        4,
      ),
    },
    fade: { ...emblem('0:1'), tail: '0:1', ...allBits('0:1 .6:.8 1:0', 4) },
  },
  /** Turns on the spot: whirls, and what circles a fighter. */
  whirl: {
    seconds: 0.6,
    hit: 0.5,
    turn: { core: '0:0 .25:-90 .5:-180 .75:-270 1:-360' },
    stretch: INSIDE,
    shift: circling(80, 80, 4),
    fade: { ...emblem('0:1'), ...allBits('0:1', 4) },
  },
  /** Comes down from the sky and bursts on the ground. */
  fall: {
    seconds: 0.9,
    hit: 0.5,
    turn: { core: '0:-68', ...outwards },
    stretch: {
      ...INSIDE,
      floor: '0:.7,.7 .48:.5,.5 .7:1.2,1.2 1:1.4,1.3',
      flash: '0:.2,.2 .48:.2,.2 .6:1.1,1.1 .85:1.3,1.3',
      ...allBits('0:1.2,1.2'),
    },
    shift: { core: '0:-230,620 .62:10,20', tail: '0:-44,0', flash: '0:0,60', ...splash(130, 150, 0.5) },
    fade: {
      ...emblem('0:0 .12:1 .5:1 .56:0'),
      tail: '0:0 .12:1 .5:1 .56:0',
      floor: '0:0 .2:.5 .48:.5 .52:1 1:0',
      ...flash('0:0 .48:0 .5:1 .62:1 .78:0'),
      ...allBits('0:0 .48:0 .52:1 .85:1 1:0'),
    },
  },
  /** Lightning. */
  strike: {
    seconds: 0.7,
    hit: 0.3,
    turn: { core: '0:-96', ...outwards },
    stretch: {
      ...INSIDE,
      core: '0:2.8,1.5',
      column: '0:.6,2',
      floor: '0:.4,.4 .28:.4,.4 .6:1.1,1.1 1:1.3,1.3',
      flash: '0:.2,.2 .26:.2,.2 .4:1,1 .7:1.2,1.2',
      ...allBits('0:1.2,1.2'),
    },
    shift: { core: '0:0,230', flash: '0:0,40', ...splash(110, 130, 0.3) },
    fade: {
      body: '0:0 .2:0 .24:1 .36:1 .4:.3 .46:1 .7:0',
      inside: '0:0 .2:0 .24:1 .36:1 .4:.3 .46:1 .7:0',
      column: '0:0 .2:.3 .3:.8 .8:0',
      floor: '0:0 .2:.5 .3:1 1:0',
      ...flash('0:0 .26:0 .3:1 .46:1 .62:0'),
      ...allBits('0:0 .28:0 .32:1 .8:1 1:0'),
    },
  },
  /** A pillar of light around a fighter, who stays in sight. */
  pillar: {
    seconds: 1,
    hit: 0.4,
    stretch: { floor: '0:.3,.3 .4:.9,.9 1:1,1', column: '0:.3,.5 .35:1.2,1.15 1:.7,1.3' },
    shift: rising.shift,
    fade: { floor: '0:0 .15:1 .7:.9 1:0', column: '0:0 .3:.8 .6:.7 1:0', beam: '0:0 .35:.6 .8:0', ...rising.fade },
  },
  /** The ground breaks open, from the caster onwards. */
  quake: {
    seconds: 0.8,
    hit: 0.25,
    stretch: {
      floor: '0:.5,.5 .4:2,1.3 1:2.2,1.4',
      ...eachSpike(i => {
        const [from, high] = [i * 0.06, 0.9 + ((i * 2) % 5) * 0.2]
        return `0:1,0 ${from}:1,0 ${from + 0.14}:1.1,${high * 1.15} ${from + 0.24}:1.1,${high} .76:1.1,${high} 1:1,0`
      }),
      ...allBits('0:1.2,1.2'),
    },
    shift: { ...eachSpike(i => `0:${point((i - 2) * 66, i % 2 ? -10 : 2)}`), ...splash(210, 190, 0.1) },
    fade: { floor: '0:1 .6:.9 1:0', ...eachSpike(() => '0:1 .85:1 1:0'), ...allBits('0:0 .12:1 .8:1 1:0') },
  },
  /** A treasure's seal opens over the field. */
  seal: {
    seconds: 1.2,
    hit: 0.5,
    turn: { seal: '0:0 1:-150', core: '0:90', ...outwards },
    stretch: {
      ...INSIDE,
      seal: '0:.2,.2 .3:1,1 .46:.92,.92 .56:1.15,1.15 1:1.3,1.3',
      core: '0:.1,.1 .3:.5,.5 .46:.44,.44 .56:.7,.7 1:.8,.8',
      ring: '0:.5,.5 .48:.5,.5 1:3,3',
      ...allBits('0:.9,.9'),
    },
    shift: scatter(260, 0.48),
    fade: {
      ...emblem('0:0 .2:1 .75:1 1:0'),
      seal: '0:0 .15:1 .7:1 1:0',
      ring: '0:0 .48:0 .52:1 1:0',
      ...allBits('0:0 .48:0 .52:1 .85:1 1:0'),
    },
  },
  /** A ring that lies on the ground for a time. */
  field: {
    seconds: 1.6,
    hit: 0.5,
    stretch: { floor: '0:2,1.4 .5:2.06,1.5 1:2,1.4' },
    shift: drift(0, 90, 160).shift,
    fade: { floor: '0:.8 .5:1 1:.8', ...drift(0, 90, 160).fade },
  },

  // What stays on a fighter, or passes over him

  bubble: {
    seconds: 1.6,
    hit: 0.5,
    stretch: { ring: '0:1,1 .5:1.04,1.03 1:1,1' },
    fade: { bubble: '0:.75 .5:1 1:.75' },
  },
  /** Bits go up around his middle. */
  linger: { seconds: 1.1, hit: 0.5, ...lingering },
  /** The same from his feet, and downwards to them. */
  lift: { seconds: 0.9, hit: 0.4, ...drift(20, 160, 48, 5) },
  sink: { seconds: 0.9, hit: 0.4, ...drift(160, 20, 48, 5) },
  circle: {
    seconds: 1.1,
    hit: 0.5,
    stretch: allBits('0:1.2,1.2', 3),
    shift: circling(40, 10, 3),
    fade: allBits('0:1', 3),
  },
  flicker: {
    seconds: 0.3,
    hit: 0.5,
    turn: { core: '0:-80 .49:-80 .5:-104 1:-104' },
    stretch: { ...INSIDE, core: '0:1.1,1.2 .5:1.2,1.5 1:1.1,1.2' },
    shift: scatter(90),
    fade: { ...emblem('0:1'), ...allBits('0:1 1:0') },
  },
  badge: { seconds: 1.2, hit: 0.5, shift: { core: '0:0,0 .5:0,12 1:0,0' }, fade: { body: '0:1' } },
} as const satisfies Record<string, Move>

export type SpellMove = keyof typeof moves
