/**
 * Turns a share of time into a share of way, from 0 at the start to 1 at the end. The base curves
 * are the accelerating halves; `out` and `inOut` derive the other courses from them, and only the
 * bounce is written directly in its slowing form.
 */
const { PI, cos, sin, sqrt } = Math

const quad = (t: number) => t * t
const cubic = (t: number) => t * t * t
const quart = (t: number) => t * t * t * t
const sine = (t: number) => 1 - cos((t * PI) / 2)
const circ = (t: number) => 1 - sqrt(Math.max(0, 1 - t * t))
/**
 * At 0 the power alone would give 2 ** -10, about 0.001, so the start is set by hand.
 */
const expo = (t: number) => (t === 0 ? 0 : 2 ** (10 * t - 10))
/**
 * Leaves the range 0 to 1: at 0.5 it is about -0.088, a step backwards first.
 */
const back = (t: number) => t * t * (2.70158 * t - 1.70158)
const elastic = (t: number) => (t === 0 || t === 1 ? t : -(2 ** (10 * t - 10)) * sin(((t * 10 - 10.75) * 2 * PI) / 3))
/**
 * Four parabolas that meet at height 1, with low points of 0.75, 0.9375 and 0.984375 between the
 * hits.
 */
const bounceOut = (t: number): number => {
  const n = 7.5625
  if (t < 1 / 2.75) return n * t * t
  if (t < 2 / 2.75) return n * (t - 1.5 / 2.75) ** 2 + 0.75
  if (t < 2.5 / 2.75) return n * (t - 2.25 / 2.75) ** 2 + 0.9375
  return n * (t - 2.625 / 2.75) ** 2 + 0.984375
}

type Ease = (t: number) => number
/**
 * Plays a curve backwards and upside down: `quadOut` at 0.25 is 1 - 0.75 * 0.75 = 0.4375.
 */
const out = (f: Ease) => (t: number) => 1 - f(1 - t)
const inOut = (f: Ease) => (t: number) => (t < 0.5 ? f(2 * t) / 2 : 1 - f(2 - 2 * t) / 2)

/** Courses of a movement: share of its time to share of its way. */
export const easings = {
  linear: (t: number) => t,
  quadIn: quad,
  quadOut: out(quad),
  quadInOut: inOut(quad),
  cubicIn: cubic,
  cubicOut: out(cubic),
  cubicInOut: inOut(cubic),
  quartIn: quart,
  quartOut: out(quart),
  quartInOut: inOut(quart),
  sineIn: sine,
  sineOut: out(sine),
  sineInOut: inOut(sine),
  circIn: circ,
  circOut: out(circ),
  circInOut: inOut(circ),
  expoIn: expo,
  expoOut: out(expo),
  expoInOut: inOut(expo),
  backIn: back,
  backOut: out(back),
  backInOut: inOut(back),
  elasticIn: elastic,
  elasticOut: out(elastic),
  bounceOut,
} as const

export type Easing = keyof typeof easings
