/*
 * Expands five occupation presets into one row per hero, keyed by hero id, so a new hero gets
 * suggestions through his occupation alone.
 */
import type { Links, Rows } from '#model/db.ts'
import type { Hero } from '../heroes/hero.ts'
import { heroes } from '../heroes/index.ts'

/** The suites that suit a hero, the best first. */
export interface SoulSuggestRow {
  id: number
  /** Attribute suites. */
  SoulType4: number[]
  /** Skill suites. */
  SoulType2: number[]
}

export const links: Links<SoulSuggestRow> = { SoulType4: 'SoulSuiteDB', SoulType2: 'SoulSuiteDB' }

/**
 * The `Record` type requires an entry for every occupation.
 */
const byOccupation: Record<Hero['occupation'], Omit<SoulSuggestRow, 'id'>> = {
  warrior: { SoulType4: [3, 11], SoulType2: [12, 16] },
  guard: { SoulType4: [1, 13], SoulType2: [4, 14] },
  healer: { SoulType4: [7, 5], SoulType2: [6, 14] },
  hunter: { SoulType4: [9, 3], SoulType2: [8, 10] },
  mage: { SoulType4: [15, 3], SoulType2: [2, 16] },
}

/**
 * Heroes of one occupation share the same suite arrays; changing one in place would change them
 * all.
 */
export const rows: Rows<SoulSuggestRow> = Object.fromEntries(heroes.map(({ id, occupation }) => [id, { id, ...byOccupation[occupation] }]))
