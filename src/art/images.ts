import type { Look, StandIn } from '#engine'
import { dressOf, heroOf, seedOf } from './dress.ts'
import { cinnabar, gold, indigo, jade, plum } from './style.ts'
import type { Subject } from './subjects.ts'
import { thingOf } from './things.ts'
import { captionOf } from './words.ts'

type Draw = (name: string, subject: Subject | undefined) => StandIn

const dyes = [jade.base, cinnabar.base, indigo.base, plum.base, gold.base] as const
const dyeOf = (name: string) => dyes[seedOf(name) % dyes.length] ?? jade.base

const still = (width: number, height: number, look: Look): StandIn => ({ width, height, look })

/** Landscapes by what a name speaks of, in the painter's order. */
const moods = [
  /shan|mountain|chapter|zhangjie/,
  /gong|dian|tian|xian|palace|kunlun|sage|shengren|penglai/,
  /dong|cave|hundun|migong|labyrinth|mijing/,
  /hai|sea|long|shui|chuan|ship|escort/,
  /huo|fire|mo|moyu|demon|boss|lian/,
  /xue|snow|bing/,
  /ye|night|yue|gui|youming|denglu|login/,
  /lin|forest|zhu|cun|yao|wood/,
  /meng|dream|wan|guixu|fengbei/,
] as const

function moodOf(name: string): number {
  const found = moods.findIndex(words => words.test(name.toLowerCase()))
  return found < 0 ? seedOf(name) % moods.length : found
}

const scene = (width: number, height: number, name: string): StandIn =>
  still(width, height, { kind: 'scene', variant: moodOf(name), size: seedOf(name) % 9973 })

/** A person, a beast or a creature, by who it is or by how the name begins. */
function being(name: string, size: number, subject?: Subject): StandIn | undefined {
  const is = subject?.is
  const variant = seedOf(heroOf(name))
  // a card's picture fills the card
  const side = /^\w+card_/i.test(name) ? 150 : size
  if (is === 'hero' || (!is && /^(hero(card)?|head|role|tx|q)_/i.test(name))) {
    return still(side, side, { kind: 'portrait', variant })
  }
  const tame = is === 'creature' || (!is && /^(pet|creatur|lingshou)/i.test(name))
  if (!tame && is !== 'monster' && (is || !/^(mons|boss|guai)/i.test(name))) return undefined
  return still(side, side, { kind: 'beast', color: dressOf(variant).robe, variant, size: tame ? 1 : 0 })
}

const runes = [...'风雷火水山泽天地云月星龙虎鹤霜雪岚影']

function skill(name: string, subject?: Subject): StandIn | undefined {
  if (subject ? subject.is !== 'skill' : !/^(skill|jn|jineng|buff)/i.test(name)) return undefined
  const seed = seedOf(name)
  const text = subject?.name[0] ?? (captionOf(name)[0] || runes[seed % runes.length])
  return still(76, 76, {
    kind: 'skill',
    color: dyeOf(name),
    text,
    variant: seed % 97,
    size: /^buff/i.test(name) ? 1 : 0,
  })
}

/** An item: its thing and, to tell pills from pills, the first character of its name. */
function item(name: string, size: number, subject?: Subject, usual = ''): StandIn {
  const words = subject?.name ?? name
  const text = `${thingOf(words) || usual} ${[...words].find(character => character > '\u2e80') ?? ''}`
  return still(size, size, { kind: 'item', color: dyeOf(words), text, variant: seedOf(name) % 16 })
}

/** How cards are cleared: any number, three, or after somebody else. */
const clears: Readonly<Record<string, string>> = { symbol_1: '任', symbol_2: '三', symbol_3: '追' }

/** Single images by their folder. */
export const images: Readonly<Record<string, Draw>> = {
  icon(name, subject) {
    const small = name.endsWith('_xiao')
    const shown = being(name, 94, subject) ?? skill(name, subject) ?? item(name, small ? 34 : 74, subject)
    return small ? { ...shown, width: 34, height: 34 } : shown
  },
  yibao: (name, subject) => item(name, 260, subject, 'sword'),
  roleBig: (name, subject) =>
    being(subject || /^[a-z]+_/i.test(name) ? name : `hero_${name}`, 460, subject) ??
    still(460, 460, { kind: 'beast', variant: seedOf(name), size: 1 }),
  heroname(name, subject) {
    const text = subject?.name ?? heroOf(name)
    return still(Math.max(2, text.length) * 40, 52, { kind: 'word', text, color: gold.base })
  },
  tiandao: (name, subject) =>
    still(120, 120, { kind: 'skill', color: dyeOf(name), text: subject?.name[0] ?? '道', variant: seedOf(name) % 97 }),
  painting: name => scene(260, 380, name),
  imgs: name => scene(1680, 720, name),
  others(name) {
    if (name.startsWith('logo')) return still(520, 190, { kind: 'logo', text: '沧海志异', color: gold.base })
    if (name === 'denglu') return still(1680, 720, { kind: 'seascape' })
    if (name === 'zhucheng_gong') return still(1800, 772, { kind: 'city' })
    const clear = clears[name]
    return clear ? still(84, 84, { kind: 'skill', color: dyeOf(name), text: clear }) : scene(1680, 720, name)
  },
  bgs: name => scene(1680, 720, name),
}

/** Layers of a stage lie in the stage's own folder: "bgs/kunlun/far". */
export function layer(stage: string, name: string): StandIn {
  return still(1600, 720, { kind: 'scene', variant: moodOf(stage), size: seedOf(stage) % 9973, text: name })
}
