/*
 * Turns the list of blessings into rows, taking name, icon and text from each blessing's skill and
 * the quality from the blessing itself.
 */
import type { Links, Rows } from '#model/db.ts'
import { blessings } from '../features/towers/penglaiSkills.ts'
import { describe } from '../skills/describe.ts'

/** A blessing of the expedition. */
export interface ExpeditionStrengthenRow {
  id: number
  name: string
  desc: string
  quality: number
  icon: string
  /** The passive skill that it grants. */
  skillId: number
}

export const links: Links<ExpeditionStrengthenRow> = { skillId: 'SkillDB' }

/**
 * The id is the place in the list plus 1, not the skill's id, so reordering `blessings` renumbers
 * the rows.
 */
export const rows: Rows<ExpeditionStrengthenRow> = Object.fromEntries(
  blessings.map(({ quality, skill }, index) => {
    const { id: skillId, name, icon } = skill
    return [index + 1, { id: index + 1, name, desc: describe(skill).join(''), quality, icon, skillId }]
  }),
)
