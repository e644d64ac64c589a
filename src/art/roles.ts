import type { SpineData } from '#engine'
import { Actor } from './acting.ts'
import { cast } from './cast.ts'
import { type Costume, dress } from './doll.ts'
import { heroOf, seedOf } from './dress.ts'
import type { Role } from './role.ts'
import { dollWith } from './stances.ts'
import { limbsOf, weaponOf } from './wardrobe.ts'

/** Heights of a hero in the fight and of a portrait. */
const HERO = 160
const PORTRAIT = 500

/** How high each doll is drawn. */
const heights = { person: 196, beast: 176, snake: 176, bird: 176 } as const

/** How far strikes reach that have no effect of their own; who is not described may be an archer. */
const REACH = 320
const FAR_REACH = 700

const beasts: readonly Role[] = Object.values(cast).filter(role => role.doll && !role.ahead)

/** Somebody whom no description names. */
function stranger(name: string, seed: number): Role {
  return /^(mons|boss|guai|pet|creatur|lingshou)/i.test(name) ? beasts[seed % beasts.length]! : {}
}

/** A fighter ("role/") stands on its place; a portrait ("roleBig/") lies around it. */
export function roleAt(path: string): SpineData {
  const file = path.slice(path.lastIndexOf('/') + 1)
  const name = heroOf(file)
  const seed = seedOf(name)
  const known = cast[name]
  const role = known ?? stranger(file, seed)
  const { doll: kind = 'person', size = 1, ranged = false } = role
  const weapon = weaponOf(role, seed)
  const doll = dollWith(weapon, kind)
  const big = path.startsWith('roleBig/')
  const height = big ? PORTRAIT : HERO * size
  const costume: Costume = {
    seed,
    limbs: limbsOf(doll, role, seed),
    who: name,
    skins: kind === 'person' ? { yibao: { aura: 'aura' } } : {},
    scale: height / heights[kind],
    lift: big ? -height / 2 : 0,
    ahead: path.startsWith('role/') ? (role.ahead ?? 0) : 0,
  }
  const reach = known ? REACH : FAR_REACH
  const actor = new Actor(doll, weapon, ranged)
  const strikes = ['atk', 'skill1', 'skill2', 'skill3'].map(strike =>
    actor.strike(strike, ranged || strike === 'skill3' ? 'chuangjian' : 'chufa'),
  )
  return {
    name: path,
    ...dress(doll, costume, { colliderAtk: [reach / 2 - 20, height / 2, reach, height], dy: [0, 0, 1, 1] }),
    animations: [...(big ? ['animation'] : []), ...['wait', 'move', 'death', 'stun']]
      .map(animation => actor.plain(animation))
      .concat(known ? strikes : []),
    missing: (animation, loop) => actor.improvise(animation, loop),
  }
}
