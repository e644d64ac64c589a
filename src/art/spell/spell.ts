import type { SpineAnimation, SpineData } from '#engine'
import { type Doll, dress, type Limb, type Move, perform } from '../doll.ts'
import { lighter, tintOf } from '../paint/brush.ts'
import { BITS, moves, SPIKES, type SpellMove } from './moves.ts'
import { type BadgeSign, type Bit, type Emblem, INSIDE, type Spike, shapes } from './shapes.ts'

/**
 * The stand-in of a skill's effect. Unlike the lights of the windows it is inked and opaque like the fighters, so that
 * it can be read on a pale ground and in a crowd. Every animation of it is the one movement, and strikes once.
 */
export interface Spell {
  readonly move: SpellMove
  readonly color: string
  readonly emblem?: Emblem | BadgeSign
  readonly bit?: Bit
  readonly spike?: Spike
  readonly size?: number
  /** How far its middle is above the place where it is put. */
  readonly lift?: number
  /** Width and height of where it strikes, and how far the middle of that is above its place. */
  readonly area?: readonly [width: number, height: number, lift?: number]
}

const SQUARE: Limb['box'] = [18, 18, 164, 164]
const USUAL_AREA = [260, 240, 80] as const
/** Limbs that are almost white. */
const BRIGHT = new Set(['inside', 'flashInside', 'beam'])

const names = (name: string, count: number) => Array.from({ length: count }, (_, i) => `${name}${i}`)
const bitNames = names('bit', BITS)
const spikeNames = names('spike', SPIKES)
const limb = (joint: string, box: Limb['box'] = SQUARE): Limb => ({ joint, box, hidden: true })
const joints = (above: string, list: string[]) =>
  Object.fromEntries(list.map(name => [name, [100, 100, above] as const]))

export const spell: Doll = {
  name: 'spell',
  origin: [100, 100],
  joints: {
    root: [100, 100, ''],
    ...joints('root', ['floor', 'column', 'seal', 'ring', 'flash', 'core', ...spikeNames, ...bitNames]),
    ...joints('core', ['tail', 'inside']),
    ...joints('flash', ['flashInside']),
  },
  limbs: {
    floor: limb('floor', [0, 72, 200, 56]),
    column: limb('column', [40, -120, 120, 260]),
    beam: limb('column', [78, -112, 44, 244]),
    seal: limb('seal', [0, 0, 200, 200]),
    ring: limb('ring'),
    bubble: limb('ring'),
    ...Object.fromEntries(spikeNames.map(name => [name, limb(name, [54, -14, 92, 120])])),
    ...Object.fromEntries(bitNames.map(name => [name, limb(name, [80, 80, 40, 40])])),
    glow: limb('core'),
    tail: limb('tail', [-36, 72, 172, 56]),
    body: limb('core'),
    inside: limb('inside'),
    flash: limb('flash'),
    flashInside: limb('flashInside'),
  },
  shapes,
  moves,
}

function shapeOf(limbName: string, { emblem = 'burst', bit = 'dot', spike = 'rock' }: Spell): string {
  if (bitNames.includes(limbName)) return bit
  if (spikeNames.includes(limbName)) return spike
  return { body: emblem, inside: emblem + INSIDE, flash: 'burst', flashInside: `burst${INSIDE}` }[limbName] ?? limbName
}

export function spellAt(path: string, look: Spell): SpineData {
  const { size = 1, lift = 0, area: [width, height, areaLift = 0] = USUAL_AREA } = look
  const move: Move = moves[look.move]
  const limbs = Object.fromEntries(Object.keys(move.fade ?? {}).map(name => [name, shapeOf(name, look)]))
  const costume = { seed: 0, limbs, light: '#ffffff', scale: size, lift }
  const animation = dyed(perform(spell, look.move, 'animation', [[move.hit ?? 0.5, 'chufa']]), look.color)
  return {
    name: path,
    ...dress(spell, costume, { colliderAtk: [0, areaLift, width, height] }),
    animations: [animation],
    missing: name => ({ ...animation, name }),
  }
}

function dyed(animation: SpineAnimation, color: string): SpineAnimation {
  const limbNames = Object.keys(spell.limbs)
  const slots = animation.slots.map(motion => {
    const dye = BRIGHT.has(limbNames[motion.slot] ?? '') ? lighter(color, 0.8) : color
    const shares = tintOf(dye)
    return { ...motion, tint: motion.tint.map(key => ({ ...key, values: [...shares, ...key.values.slice(3)] })) }
  })
  return { ...animation, slots }
}
