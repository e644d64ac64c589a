/*
 * Turns a name into the layers of a figure's limbs. A name with an entry in `monsters` gets that
 * drawing; for others a seed made from the name picks outfit, hair and weapon from the tables
 * here. Results are kept by name, so repeated calls return the same object, which callers share
 * and must not change.
 */
import { cast } from '../../cast.ts'
import { dressOf, seedOf } from '../../dress.ts'
import type { Weapon } from '../../role.ts'
import { weaponOf } from '../../wardrobe.ts'
import { demonArms, leaning } from './demonArms.ts'
import { eyes, features as f } from './faces.ts'
import { hairstyles as h } from './hair.ts'
import { headgear as g } from './headgear.ts'
import { monsters } from './monsters.ts'
import { armoured, type Figure, gowned, robed } from './outfits.ts'
import type { Layer } from './pen.ts'
import { staffs } from './staffs.ts'
import { tools } from './tools.ts'
import { weapons } from './weapons.ts'

// People who are no heroes. Those without a drawing of their own are dressed by chance.

const held: Readonly<Record<Weapon, readonly Layer[]>> = {
  sword: weapons.demonSword,
  blade: leaning(demonArms.sabre),
  spear: demonArms.lance,
  staff: staffs.gnarledStaff,
  fan: tools.flameFan,
  bow: weapons.sunBow,
  hammer: leaning(demonArms.ironHammer),
  axe: leaning(weapons.plainAxe),
  brush: tools.goldBrush,
  orb: tools.moon,
}

/** Hair and what is worn on it, by `Dress.style`. */
const tops: readonly (readonly Layer[])[] = [
  [...h.combed, ...g.hairpin],
  h.parted,
  [...h.combed, ...g.crownPin],
  h.bangs,
  [...h.swept, ...g.headband],
  [...h.longBeard, ...h.combed],
  g.helmet,
  g.hood,
]
const maleFace = [...f.man, ...eyes('hero', '#5a4030'), ...f.swordBrows, ...f.nose, ...f.calm]
const femaleFace = [...f.woman, ...eyes('maid', '#4a6a8a'), ...f.willowBrows, ...f.nose, ...f.lips]
/**
 * A style listed here also gets `h.tied` in place of `h.skull`. Style 3 thus has buns behind tied
 * hair, while style 4 has nothing behind.
 */
const behind: Readonly<Record<number, readonly Layer[]>> = { 0: h.knot, 2: h.knot, 3: h.buns, 5: h.knot }

const known = new Map<string, Figure['limbs']>()

export function personOf(name: string): Figure['limbs'] {
  let limbs = known.get(name)
  if (!limbs) {
    limbs = monsters[name]?.limbs ?? dressed(name)
    known.set(name, limbs)
  }
  return limbs
}

function dressed(name: string): Figure['limbs'] {
  const seed = seedOf(name)
  const role = cast[name] ?? {}
  const { woman, style } = dressOf(seed)
  const weapon = weaponOf(role, seed)
  // Style 6 is tested first, so it means armour for women too. The keys below the spread replace
  // those of the outfit.
  return {
    ...(style === 6 ? armoured : woman ? gowned : robed),
    mane: style === 1 || (woman && style === 3) ? h.long : [],
    weapon: weapon === 'nothing' ? [] : held[weapon],
    head: [
      ...(behind[style] ?? []),
      ...(behind[style] ? h.tied : h.skull),
      ...(woman ? femaleFace : maleFace),
      ...(tops[style] ?? h.combed),
    ],
  }
}
