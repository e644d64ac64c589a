import { type Art, light, painting } from '#art/looks.ts'
import { ring, sheer, wash } from '#art/paint/brush.ts'
import type { Spell } from '#art/spell/spell.ts'

/** What skills are made of: a colour, what flies, what sprays and what breaks out of the ground. */
export const elements = {
  blade: { color: '#d6e6f5', emblem: 'crescent', bit: 'shard', spike: 'crystal' },
  arrow: { color: '#ffc94d', emblem: 'arrow', bit: 'shard', spike: 'crystal' },
  earth: { color: '#d39a52', emblem: 'boulder', bit: 'shard', spike: 'rock' },
  fire: { color: '#ff6a22', emblem: 'comet', bit: 'ember', spike: 'blaze' },
  ice: { color: '#7fdcff', emblem: 'icicle', bit: 'star', spike: 'crystal' },
  water: { color: '#2f8cff', emblem: 'drop', bit: 'dot', spike: 'surge' },
  wind: { color: '#2fdcc0', emblem: 'gust', bit: 'petal', spike: 'surge' },
  thunder: { color: '#ffe42e', emblem: 'bolt', bit: 'shard', spike: 'crystal' },
  shadow: { color: '#8f48ee', emblem: 'wisp', bit: 'ember', spike: 'blaze' },
  wood: { color: '#4fd63a', emblem: 'leaf', bit: 'petal', spike: 'rock' },
  light: { color: '#ffd65c', emblem: 'sun', bit: 'star', spike: 'blaze' },
  charm: { color: '#ff5fa8', emblem: 'heart', bit: 'petal', spike: 'blaze' },
} as const satisfies Record<string, Partial<Spell>>

export type Element = keyof typeof elements

/** The forms that every element takes; the effect "fire_shot" is the form "shot" of the element "fire". */
const forms = {
  hit: { move: 'hit', emblem: 'burst', size: 0.55 },
  shot: { move: 'fly', size: 0.6, area: [80, 80] },
  whirl: { move: 'whirl', size: 0.6, area: [120, 120] },
  fall: { move: 'fall', size: 0.9 },
  pillar: { move: 'pillar' },
  quake: { move: 'quake', size: 1.1, area: [420, 260, 100] },
  field: { move: 'field', area: [400, 200, 80] },
  seal: { move: 'seal', size: 2.4, lift: 190, area: [1600, 720] },
} as const satisfies Record<string, Partial<Spell>>

/** Where an element's usual picture makes no sense in a form. */
const exceptions: Readonly<Record<string, Partial<Spell>>> = {
  blade_hit: { emblem: 'slash', size: 0.75 },
  fire_seal: { emblem: 'sun' },
  thunder_fall: { move: 'strike' },
}

const elemental = Object.entries(elements).flatMap(([element, stuff]) =>
  Object.entries(forms).map(([form, shape]): [string, Spell] => {
    const name = `${element}_${form}`
    return [name, { ...stuff, ...shape, ...exceptions[name] }]
  }),
)

const badge = (color: string, emblem: Spell['emblem']): Spell => ({ move: 'badge', color, emblem, size: 0.26 })

/** What effects leave on a fighter. */
export const states = {
  shield: { move: 'bubble', color: '#58c4ff', size: 1.35 },
  burn: { move: 'linger', color: elements.fire.color, bit: 'ember', size: 1.15 },
  poison: { move: 'linger', color: '#a45fe0', bit: 'dot', size: 1.1 },
  buff_regen: { move: 'linger', color: '#5be860', bit: 'cross', size: 0.8 },
  jiaxue: { move: 'lift', color: '#5be860', bit: 'cross' },
  buff_rise: { move: 'lift', color: '#ffa92e', bit: 'up' },
  buff_fall: { move: 'sink', color: '#9a80e8', bit: 'down' },
  buff_xuanyun: { move: 'circle', color: '#ffd83a', bit: 'star', lift: -14 },
  Sb_qilin_hit: { move: 'flicker', color: elements.thunder.color, emblem: 'bolt', bit: 'shard', lift: 85 },
  mark_silence: badge('#d2b0ff', 'speech'),
  mark_disarm: badge('#ff9a80', 'sword'),
  mark_root: badge('#f0c070', 'anchor'),
  mark_slow: badge('#a8e4ff', 'hourglass'),
  mark_doom: badge('#f080ff', 'skull'),
} as const satisfies Record<string, Spell>

const NIGHT = '#10284a'
const STARLIGHT = '#bfe8ff'

/** Dusk falls behind the fighters while a creature casts, and rings of light spread in it. Its middle is their ground line. */
const dusk = painting(1700, 1120, (ctx, w, h) => {
  ctx.fillStyle = wash(ctx, [sheer(NIGHT, 0.7), sheer(NIGHT, 0.5), sheer(NIGHT, 0.15)], 0, h)
  ctx.fillRect(0, 0, w, h)
  for (const step of [1, 2, 3, 4]) ring(ctx, w / 2, h * 0.4, 85 * step, sheer(STARLIGHT, 0.4 / step), 10 / step)
})

/** The effects of skills, and of what they leave on a fighter. */
export default {
  imgs: { spirit_back: dusk },
  effect: { ...Object.fromEntries(elemental), ...states, glow: light('pillar', { spark: 'dot', size: 1.4 }) },
} satisfies Art
