import type { Costume } from './doll.ts'
import type { Dress } from './dress.ts'
import type { Role, Weapon } from './role.ts'

type Limbs = Costume['limbs']

/** What the dolls consist of where a role says nothing else. */
const bodies: Readonly<Record<NonNullable<Role['doll']>, Limbs>> = {
  person: { shadow: 'shadow', farLeg: 'farLeg', leg: 'leg' },
  beast: {
    shadow: 'shadow',
    tail: 'brush',
    farHind: 'farHind',
    farFore: 'farFore',
    trunk: 'trunk',
    hind: 'leg',
    fore: 'foreLeg',
    head: 'skull+ears+fangs',
    swing: 'swing',
  },
  snake: {
    shadow: 'shadow',
    tail: 'tail',
    coils: 'coils',
    neck: 'neck',
    throat: 'throat',
    head: 'skull+tongue',
    swing: 'swing',
  },
  bird: {
    shadow: 'shadow',
    farWing: 'farWing',
    tail: 'tail',
    farLeg: 'farLeg',
    leg: 'leg',
    trunk: 'trunk',
    head: 'skull+crest',
    wing: 'wing',
    swing: 'swing',
  },
}

const clothes: Readonly<Record<NonNullable<Role['wears']>, Limbs>> = {
  robe: { torso: 'robe', skirt: 'gown', arm: 'arm', elbow: 'sleeve', farArm: 'farArm', farElbow: 'farSleeve' },
  armor: {
    torso: 'armor',
    skirt: 'tunic',
    arm: 'pauldron',
    elbow: 'cuff',
    farArm: 'farArm',
    farElbow: 'farCuff',
    cape: 'cape',
  },
  fur: { torso: 'fur', skirt: 'loin', arm: 'arm', elbow: 'paw', farArm: 'farArm', farElbow: 'farPaw' },
  light: {
    torso: 'bareChest',
    skirt: 'kilt',
    arm: 'bareArm',
    elbow: 'forearm+bracer',
    farArm: 'farBareArm',
    farElbow: 'farForearm+farBracer',
  },
}

const weapons: readonly Weapon[] = ['sword', 'spear', 'staff', 'fan', 'blade', 'hammer', 'brush', 'orb', 'bow', 'axe']
const blades = new Set<string>(['sword', 'blade', 'axe', 'hammer', 'spear', 'nothing'])

export function weaponOf(role: Role, seed: number): Weapon | 'nothing' {
  return role.holds ?? weapons[(seed >>> 5) % weapons.length]!
}

/** Styles of `Dress` that leave the forehead free. */
const combed = new Set([0, 2, 5])

/** The shapes of all limbs of a role. */
export function limbsOf(role: Role, { style, woman }: Dress, seed: number): Limbs {
  const { doll = 'person' } = role
  if (doll !== 'person') return { ...bodies[doll], ...role.limbs }
  const weapon = weaponOf(role, seed)
  const face = woman ? 'woman' : style === 5 ? 'elder' : 'man'
  const hair = combed.has(style) ? 'combed' : woman ? 'locks' : 'fringe'
  return {
    ...bodies.person,
    ...clothes[role.wears ?? (style === 6 ? 'armor' : 'robe')],
    mane: style === 1 || (woman && style === 3) ? 'long' : '',
    head: `skull+face+${face}+${hair}+style${style}${role.hat ? `+${role.hat}` : ''}`,
    weapon: weapon === 'nothing' ? '' : weapon,
    swing: blades.has(weapon) ? 'swing' : 'burst',
    ...role.limbs,
  }
}
