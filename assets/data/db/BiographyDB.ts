/*
 * Takes each hero's story from the hero's own definition, where `tale` holds the allusion first
 * and the biography second.
 */
import type { Rows } from '#model/db.ts'
import { ofHeroes } from '../heroes/rows.ts'

/** A hero's story. */
export interface BiographyRow {
  id: number
  allusion: string
  biography: string
}

export const rows: Rows<BiographyRow> = ofHeroes(({ id, tale: [allusion, biography] }) => ({ id, allusion, biography }))
