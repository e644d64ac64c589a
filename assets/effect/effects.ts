/*
 * Describes each skill effect as data: a colour, an optional core shape, a spark shape and the
 * motions for playing once and in a loop, with optional size, lift and area. Entries are looked up
 * by skeleton name, so a key must match that name exactly. The shared pieces are spread first in
 * an entry, which lets its own fields override them. Those without a `core`, such as `cure` and
 * `glow`, have just sparks and motion.
 */
import type { Light } from '#art/lights.ts'

/**
 * Used by the five `hit_` effects, which move the same way once or looped. Without `as const` the
 * fields would widen to `string`.
 */
const hit = { once: 'hit', loop: 'hit' } as const
/**
 * Motion and height for `cure`, `blessing` and `glow`. A change to `lift` here moves all three.
 */
const standing = { once: 'rise', loop: 'beam', lift: 80 } as const

/** Effects of the skills by the name of their skeleton. */
export const effects: Readonly<Record<string, Light>> = {
  hit_blade: { ...hit, color: '#fff2cf', core: 'slash', spark: 'shard', size: 0.8 },
  hit_arrow: { ...hit, color: '#ffe2a0', core: 'flash', spark: 'shard', size: 0.6 },
  hit_fire: { ...hit, color: '#ffa04a', core: 'fire', spark: 'dot', size: 0.8 },
  hit_magic: { ...hit, color: '#b79cff', core: 'flash', spark: 'star', size: 0.7 },
  hit_claw: { ...hit, color: '#ff9a80', core: 'claws', spark: 'shard', size: 0.9 },

  arrow: { color: '#ffe2a0', core: 'arrow', spark: 'shard', once: 'fly', loop: 'fly', size: 0.7, area: [80, 60] },
  orb: { color: '#b79cff', core: 'orb', spark: 'dot', once: 'fly', loop: 'fly', size: 0.6, area: [80, 80] },

  quake: { color: '#f2c37a', core: 'cloud', spark: 'shard', once: 'quake', loop: 'quake', lift: 80, area: [360, 200] },
  arrows: { color: '#ffe2a0', core: 'arrow', spark: 'shard', once: 'fall', loop: 'fall', lift: 80, area: [160, 220] },
  sunfall: {
    color: '#ff9a3c',
    core: 'sun',
    spark: 'dot',
    once: 'fall',
    loop: 'fall',
    size: 1.2,
    lift: 96,
    area: [200, 240],
  },
  spell: {
    color: '#a6b8ff',
    core: 'sign',
    spark: 'star',
    once: 'spin',
    loop: 'glow',
    size: 0.8,
    lift: 80,
    area: [160, 200],
  },
  storm: {
    color: '#9fe0f0',
    core: 'bolt',
    spark: 'shard',
    once: 'strike',
    loop: 'strike',
    size: 1.2,
    lift: 96,
    area: [200, 240],
  },
  cure: { ...standing, color: '#9cf0a0', spark: 'cross', area: [160, 200] },
  blessing: { ...standing, color: '#ffe08a', core: 'lotus', spark: 'petal', area: [160, 200] },
  seal: { color: '#ffd98a', core: 'sign', spark: 'star', once: 'spin', loop: 'glow', size: 2.4, area: [1600, 720] },
  glow: { ...standing, color: '#ffd98a', spark: 'dot', size: 1.4 },
  spirit: {
    color: '#a8f0e0',
    core: 'orb',
    spark: 'petal',
    once: 'shine',
    loop: 'glow',
    size: 1.6,
    lift: 120,
    area: [700, 300],
  },

  shield: { color: '#a8d8ff', core: 'bubble', spark: 'dot', once: 'shine', loop: 'hover', size: 0.9 },
  burn: { color: '#ff9a4a', core: 'fire', spark: 'dot', once: 'flicker', loop: 'flicker', size: 0.6 },
  poison: { color: '#a4d860', core: 'skull', spark: 'dot', once: 'flicker', loop: 'flicker', size: 0.5 },
}
