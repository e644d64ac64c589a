import type { Rows } from '#model/db.ts'
import type { Attribute } from './AttritubeDB.ts'

/** How a hero's attributes compare with the average, in ten-thousandths. */
export interface RoleOffsetRow extends Partial<Record<Attribute, number>> {
  id: number
}

export const rows: Rows<RoleOffsetRow> = {
  1001: { id: 1001, hp: -1500, atk: 3000, physicsDef: -2000, magicDef: -2000 },
  1002: { id: 1002, hp: 4000, atk: -2500, physicsDef: 3500, magicDef: 3000 },
  1003: { id: 1003, hp: -500, atk: -1000, physicsDef: 0, magicDef: 1000 },
  1004: { id: 1004, hp: 1500, atk: 1000, physicsDef: 1000, magicDef: -1000 },
  1005: { id: 1005, hp: -1200, atk: 2600, physicsDef: -2600, magicDef: 1500 },
  1006: { id: 1006, hp: 1500, atk: 1000, physicsDef: 1000, magicDef: -1000 },
  1007: { id: 1007, hp: -1200, atk: 2600, physicsDef: -2600, magicDef: 1500 },
  1008: { id: 1008, hp: -500, atk: -1000, physicsDef: 0, magicDef: 1000 },
  1009: { id: 1009, hp: 4000, atk: -2500, physicsDef: 3500, magicDef: 3000 },
  1010: { id: 1010, hp: -1500, atk: 3000, physicsDef: -2000, magicDef: -2000 },
  1011: { id: 1011, hp: -1200, atk: 2600, physicsDef: -2600, magicDef: 1500 },
  1012: { id: 1012, hp: 1500, atk: 1000, physicsDef: 1000, magicDef: -1000 },
}
