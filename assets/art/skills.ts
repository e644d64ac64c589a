import type { Light } from '#art/lights.ts'
import { type Art, painting } from '#art/looks.ts'
import { ring, sheer, wash } from '#art/paint/brush.ts'

/** What skills are made of: a colour, the picture in the middle and the sparks around it. */
const elements = {
  blade: { color: '#fff2cf', core: 'slash', spark: 'shard' },
  arrow: { color: '#ffe2a0', core: 'arrow', spark: 'shard' },
  earth: { color: '#e8b868', core: 'boulder', spark: 'shard' },
  fire: { color: '#ff8a3c', core: 'fire', spark: 'dot' },
  ice: { color: '#58b0e8', core: 'crescent', spark: 'star' },
  water: { color: '#1c78ff', core: 'drop', spark: 'dot' },
  wind: { color: '#30d0a0', core: 'gust', spark: 'petal' },
  thunder: { color: '#ffe860', core: 'bolt', spark: 'shard' },
  shadow: { color: '#7a30e0', core: 'skull', spark: 'dot' },
  wood: { color: '#48c020', core: 'leaf', spark: 'petal' },
  light: { color: '#ffe08a', core: 'lotus', spark: 'star' },
  charm: { color: '#f04098', core: 'orb', spark: 'petal' },
} as const satisfies Record<string, Partial<Light>>

export type Element = keyof typeof elements

const moving = (move: string) => ({ once: move, loop: move })

/** The forms that every element takes; the effect "fire_shot" is the form "shot" of the element "fire". */
const forms = {
  hit: { ...moving('hit'), size: 0.6 },
  shot: { ...moving('fly'), size: 0.6, area: [80, 80] },
  fall: { ...moving('fall'), size: 0.9, lift: 80 },
  pillar: { once: 'rise', loop: 'beam', lift: 80 },
  quake: { ...moving('quake'), size: 1.3, lift: 100, area: [420, 260] },
  seal: { once: 'spin', loop: 'glow', core: 'sign', size: 2.4, area: [1600, 720] },
} as const satisfies Record<string, Partial<Light>>

/** Where an element's usual picture makes no sense in a form. */
const exceptions: Readonly<Record<string, Partial<Light>>> = {
  arrow_hit: { core: 'flash' },
  earth_hit: { core: 'flash' },
  fire_fall: { core: 'sun' },
  water_pillar: { core: 'bubble' },
  light_hit: { core: 'flash' },
  light_shot: { core: 'orb' },
  thunder_fall: moving('strike'),
}

const elemental = Object.entries(elements).flatMap(([element, stuff]) =>
  Object.entries(forms).map(([form, shape]): [string, Light] => {
    const name = `${element}_${form}`
    return [name, { ...stuff, ...shape, ...exceptions[name] }]
  }),
)

const mark = (color: string, core: string): Light => ({ color, core, ...moving('hover'), size: 0.22 })

const NIGHT = '#10284a'
const STARLIGHT = '#bfe8ff'

/** Dusk falls behind the fighters while a creature casts, and rings of light spread in it. */
const dusk = painting(1700, 760, (ctx, w, h) => {
  ctx.fillStyle = wash(ctx, [sheer(NIGHT, 0.7), sheer(NIGHT, 0.5), sheer(NIGHT, 0.15)], 0, h)
  ctx.fillRect(0, 0, w, h)
  for (const step of [1, 2, 3, 4]) ring(ctx, w / 2, h * 0.42, 85 * step, sheer(STARLIGHT, 0.4 / step), 10 / step)
})

/** The effects of skills, and of what they leave on a fighter. */
export default {
  imgs: { spirit_back: dusk },
  effect: {
    ...Object.fromEntries(elemental),
    glow: { color: '#ffd98a', spark: 'dot', once: 'rise', loop: 'beam', size: 1.4, lift: 80 },
    // Lights add up, so a dark colour leaves the fighter inside the bubble visible.
    shield: { color: '#2c5f96', core: 'bubble', spark: 'dot', once: 'shine', loop: 'hover', size: 1.3 },
    burn: { color: '#ff9a4a', core: 'fire', spark: 'dot', ...moving('flicker'), size: 0.6 },
    poison: { color: '#58a020', core: 'skull', spark: 'dot', ...moving('flicker'), size: 0.5 },
    buff_rise: { color: '#ffb060', spark: 'star', once: 'rise', loop: 'beam', size: 0.6, lift: 50 },
    buff_fall: { color: '#9a80c8', spark: 'shard', ...moving('hit'), size: 0.6, lift: 70 },
    buff_regen: { color: '#70c878', spark: 'cross', ...moving('flicker'), size: 0.6 },
    mark_silence: mark('#c8a0ff', 'talk'),
    mark_disarm: mark('#ff9a80', 'slash'),
    mark_root: mark('#e8b868', 'boulder'),
    mark_slow: mark('#a8e4ff', 'drop'),
    mark_doom: mark('#d070ff', 'skull'),
  },
} satisfies Art
