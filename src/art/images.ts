import { cast } from './cast.ts'
import { dressOf, heroOf, seedOf } from './dress.ts'
import { LETTERS } from './itemLetters.ts'
import {
  artifact,
  beast,
  bust,
  fullLength,
  item,
  likeness,
  type Picture,
  portrait,
  rune,
  seal,
  sigil,
  treasure,
  word,
} from './looks.ts'
import { cinnabar, gold, indigo, jade, plum } from './style.ts'
import type { Subject } from './subjects.ts'
import { thingOf } from './things.ts'

const HEAD_SIZE = 94

const dyes = [jade.base, cinnabar.base, indigo.base, plum.base, gold.base] as const
const dyeOf = (name: string) => dyes[seedOf(name) % dyes.length] ?? jade.base

/** For items whose names speak of no thing. */
const plainMotifs = ['stone', 'gem', 'jade', 'orb'] as const

/** Who a picture shows for which the tables have no row, by how its name begins. */
function beingIn(name: string): Subject['is'] | undefined {
  if (/^(hero(card)?|head)_/i.test(name)) return 'hero'
  if (/^(pet|creatur(card)?)_/i.test(name)) return 'creature'
  return /^(mons(ter)?|boss)_/i.test(name) ? 'monster' : undefined
}

function being(name: string, is: Subject['is'] | undefined): Picture | undefined {
  const seed = seedOf(heroOf(name))
  // a card's picture fills the card
  const isCard = /^\w+card_/i.test(name)
  const w = isCard ? 150 : HEAD_SIZE
  const role = cast[heroOf(name)]
  // a hero whom players also fight against counts as a monster
  if (is && role && (!role.doll || is === 'monster')) return bust(heroOf(name), { w })
  if (is === 'creature' && role) return likeness(heroOf(name), isCard ? 'card' : 'head')
  if (is === 'hero') return portrait(seed, { w })
  if (is !== 'monster' && is !== 'creature') return undefined
  return beast(seed, { w, color: dressOf(seed).robe, tame: is === 'creature' })
}

/** An item: its thing and, to tell pills from pills, the first character of its name. */
function thing(name: string, w: number, subject: Subject | undefined): Picture | undefined {
  const [kind, owner = ''] = name.split('_')
  if (kind === 'weapon' && cast[owner]?.artifact) return artifact(owner, { w })
  const words = subject?.name ?? name
  const motif = thingOf(words) ?? (subject && plainMotifs[seedOf(name) % plainMotifs.length])
  if (kind === 'weapon' && motif) return treasure(owner, motif, { w, color: dyeOf(words) })
  return motif && item(motif, { w, color: dyeOf(words), text: [...words].find(character => character > '\u2e80') })
}

/** A hero's cards ("skill_houyi") show his emblem; his other skills ("skill_houyi_1") a character in its colour. */
function skillIcon(name: string, subject: Subject): Picture {
  const [, owner = '', slot] = name.split('_')
  const [color = dyeOf(name), motif] = cast[owner]?.emblem ?? []
  return motif && !slot ? sigil(motif, { color }) : rune(subject.name[0] ?? '', { color })
}

type Draw = (name: string, subject: Subject | undefined) => Picture | undefined

/** Images that need no entry in a table, by their folder: the row that names them says what they show. */
export const images: Readonly<Record<string, Draw>> = {
  icon(name, subject) {
    if (subject && name.startsWith('HeroName_')) return word(subject.name)
    if (subject?.is === 'skill') return skillIcon(name, subject)
    return being(name, subject?.is ?? beingIn(name)) ?? thing(name, 74, subject)
  },
  [LETTERS]: character => seal(character, { w: 24, square: true, color: cinnabar.base }),
  yibao: (name, subject) => thing(name, 260, subject),
  roleBig: name => fullLength(heroOf(name)),
  // A name of more than four characters gets smaller, to stay on its tablet.
  heroname: (_name, subject) =>
    subject && word(subject.name, { w: Math.min(52, 208 / subject.name.length), upright: true }),
}
