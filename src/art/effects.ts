import { effects as known } from '#assets/effect/effects.ts'
import type { SpineAnimation, SpineData } from '#engine'
import { dress, perform } from './doll.ts'
import { effect } from './effect.ts'
import type { Light } from './lights.ts'
import { quality } from './style.ts'

/** Effects that nobody described, by words in their names. */
const words: readonly (readonly [RegExp, Light])[] = [
  [/paopao|captaintip/i, { color: '#ffffff', core: 'talk', once: 'shine', loop: 'hover', size: 2.4 }],
  [/_sl$|shengli|chenggong/i, { color: '#ffd98a', core: 'sun', spark: 'star', once: 'appear', loop: 'glow' }],
  [/_sb$|shibai/i, { color: '#9fb4c4', core: 'cloud', spark: 'dot', once: 'appear', loop: 'glow' }],
  [/xuanyun|yun$/i, { color: '#ffe08a', spark: 'star', once: 'orbit', loop: 'orbit', size: 0.8 }],
  [/yindao|^shou|shou$|dianji|hand/i, { color: '#ffe9b0', core: 'hand', once: 'tap', loop: 'tap' }],
  [
    /huo(?!de|dong)|fire|ranshao|lianhua/i,
    { color: '#ff9a4a', core: 'fire', spark: 'dot', once: 'flicker', loop: 'flicker' },
  ],
  [/(^|_)lei|shandian|bolt/i, { color: '#a8d8ff', core: 'bolt', spark: 'shard', once: 'hit', loop: 'glow' }],
  [/hit|shouji|baozha|_bao/i, { color: '#ffe2a0', core: 'flash', spark: 'star', once: 'hit', loop: 'hit', size: 0.8 }],
  [
    /(^|_|fei)jian(_|\d|$)|daoguang|slash|chongci/i,
    { color: '#fff2cf', core: 'slash', spark: 'shard', once: 'hit', loop: 'hit' },
  ],
  [/hudun|dunpai|shield/i, { color: '#a8d8ff', core: 'bubble', spark: 'dot', once: 'shine', loop: 'hover' }],
  [/zhiliao|cure|heal|huifu/i, { color: '#9cf0a0', spark: 'cross', once: 'rise', loop: 'beam', lift: 80 }],
  [
    /guangzhu|shengji|qianghua|jinjie|tisheng|lvup/i,
    { color: '#ffd98a', spark: 'star', once: 'rise', loop: 'beam', lift: 80 },
  ],
  [/qiu|orb/i, { color: '#a8f0e0', core: 'orb', spark: 'dot', once: 'shine', loop: 'glow', size: 0.6 }],
]
const plain: Light = { color: '#ffe08a', spark: 'star', once: 'shine', loop: 'glow' }

/** Qualities by the colour words that stand in names of effects and of their animations. */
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

function colorIn(name: string): string | undefined {
  const word = tone.exec(name)?.[1]
  return word && quality(tones[word.toLowerCase()] ?? 1).onInk
}

/** Animations that stay where they end: a loop follows them. */
const entry = /^(chuxian|appear)/i

/** Shapes with colours of their own. */
const solid = new Set(['arrow', 'sign', 'sun', 'cloud', 'hand', 'talk', 'lotus', 'fire'])

export function effectAt(path: string): SpineData {
  const name = path.slice(path.lastIndexOf('/') + 1)
  const light = known[name] ?? words.find(([word]) => word.test(name))?.[1] ?? plain
  const { core = '', spark = '', size = 1, lift = 0, area = [260, 240] } = light
  const color = colorIn(name) ?? light.color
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
    const move = light.named?.[animation] ?? usual
    const strike = perform(effect, move, animation, [[effect.moves[move]?.hit ?? 0.5, 'chufa']])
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
  const shares = [1, 3, 5].map(at => Number.parseInt(color.slice(at, at + 2), 16) / 255)
  const own = Object.keys(effect.limbs).indexOf('core')
  const slots = animation.slots.map(motion =>
    motion.slot === own
      ? motion
      : { ...motion, tint: motion.tint.map(key => ({ ...key, values: [...shares, ...key.values.slice(3)] })) },
  )
  return { ...animation, slots }
}
