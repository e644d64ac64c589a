import { armourTorso, farPauldron, farVambrace, pauldron, tassets, vambrace } from './armour.ts'
import { arms, farArms, farForearms, forearms } from './arms.ts'
import { backs } from './backs.ts'
import { beings } from './beings.ts'
import { farLegs, legs } from './legs.ts'
import type { Dyes, Layer } from './pen.ts'
import { skirts } from './skirts.ts'
import { torsos } from './torsos.ts'

export interface Figure {
  readonly dyes?: Dyes
  /** Children have large heads, giants small ones. */
  readonly headScale?: number
  /** What each limb of the doll "person" consists of, from back to front. */
  readonly limbs: Readonly<Record<string, readonly Layer[]>>
}

export type Limbs = Figure['limbs']

export const robed: Limbs = {
  farLeg: farLegs.shoes,
  leg: legs.shoes,
  farArm: farArms.sleeve,
  farElbow: farForearms.wide,
  skirt: skirts.robe,
  torso: torsos.robe,
  arm: arms.sleeve,
  elbow: forearms.wide,
}
export const gowned: Limbs = { ...robed, skirt: skirts.gown, torso: torsos.gown, arm: arms.slimSleeve }
export const silken: Limbs = { ...gowned, torso: torsos.silk }
export const armoured: Limbs = {
  farLeg: farLegs.boots,
  leg: legs.boots,
  farArm: farPauldron,
  farElbow: [...farForearms.sleeved, ...farVambrace],
  skirt: tassets,
  torso: armourTorso,
  arm: pauldron,
  elbow: [...forearms.sleeved, ...vambrace],
  cape: backs.cape,
}
/** A serpent's body in place of legs. */
export const serpentine: Limbs = { leg: [], farLeg: [], skirt: beings.serpent }
/** Dressed for work or the hunt. */
export const light: Limbs = {
  farLeg: farLegs.boots,
  leg: legs.boots,
  farArm: farArms.bare,
  farElbow: farForearms.bound,
  skirt: skirts.tunic,
  torso: torsos.vest,
  arm: arms.bare,
  elbow: forearms.bound,
}
