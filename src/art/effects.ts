/*
 * Turns the description of a light into an effect that can be played. effectAt dresses the shared
 * effect doll in the light's shapes and hands back an empty animation list, so a clip is made only
 * when missing is asked for a name. Each request picks a move, sets the cues on it and passes the
 * result through tinted, which recolours it but leaves the core slot alone.
 */
import type { SpineAnimation, SpineData } from '#engine'
import { dress, perform } from './doll.ts'
import { effect } from './effect.ts'
import type { Light } from './lights.ts'
import { tintOf } from './paint/brush.ts'
import { quality } from './style.ts'

/** Qualities by the colour words that stand in names of animations. */
const tones: Readonly<Record<string, number>> = {
  bai: 1,
  lv: 2,
  lan: 3,
  blue: 3,
  zi: 4,
  purple: 4,
  cheng: 5,
  huang: 5,
  orange: 5,
  hong: 6,
}
const tone = new RegExp(`(?:^|_|\\d)(${Object.keys(tones).join('|')})(?:_|\\d|$)`, 'i')

/**
 * The first colour word with an edge, underscore or digit on both sides counts, in either case:
 * "hit_Lan2" gives quality 3, "island" gives undefined.
 */
function colorIn(name: string): string | undefined {
  const word = tone.exec(name)?.[1]
  return word && quality(tones[word.toLowerCase()] ?? 1).onInk
}

/** Animations that stay where they end: a loop follows them. */
const entry = /^(chuxian|appear)/i

/** Shapes with colours of their own. */
const solid = new Set(['arrow', 'sign', 'sun', 'cloud', 'hand', 'talk', 'lotus', 'fire'])

export function effectAt(path: string, light: Light): SpineData {
  const { color, core = '', spark = '', size = 1, lift = 0, area = [260, 240] } = light
  const limbs = {
    floor: 'floor',
    pillar: 'pillar',
    rays: 'rays',
    ring: 'ring',
    halo: 'halo',
    [solid.has(core) ? 'core' : 'light']: core,
    ...Object.fromEntries(Object.keys(effect.limbs).flatMap(limb => (limb.startsWith('spark') ? [[limb, spark]] : []))),
  }
  const play = (animation: string, loop: boolean) => {
    const usual = loop ? light.loop : entry.test(animation) ? 'appear' : light.once
    // A move named for this very animation wins, even over the loop's.
    const move = light.named?.[animation] ?? usual
    const hit = effect.moves[move]?.hit ?? 0.5
    const cues = ['chufa'].concat(light.cue ?? []).map((event): [number, string] => [hit, event])
    const strike = perform(effect, move, animation, cues)
    return tinted(strike, colorIn(animation) ?? color)
  }
  const [width, height] = area
  return {
    name: path,
    ...dress(
      effect,
      { seed: 0, limbs, light: '#ffffff', scale: size, lift },
      { colliderAtk: [0, lift, width, height] },
    ),
    animations: [],
    missing: (animation, loop) => play(animation || 'animation', loop),
  }
}

/** The lights in another colour; pictures with colours of their own keep them. */
function tinted(animation: SpineAnimation, color: string): SpineAnimation {
  const shares = tintOf(color)
  const own = Object.keys(effect.limbs).indexOf('core')
  // Slots are matched by their place among the limbs. Only the first three values of a key change;
  // later ones carry over.
  const slots = animation.slots.map(motion =>
    motion.slot === own
      ? motion
      : { ...motion, tint: motion.tint.map(key => ({ ...key, values: [...shares, ...key.values.slice(3)] })) },
  )
  return { ...animation, slots }
}
