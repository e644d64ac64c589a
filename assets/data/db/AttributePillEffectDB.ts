/*
 * Gives the attribute and the amount for the pills that `AttributePillDB` names: five of pill
 * 27011 come to 5 × 8 = 40 `atk`.
 */
import type { Rows } from '#model/db.ts'

/** What one pill adds. */
export interface AttributePillEffectRow {
  id: number
  attrName: string
  attrValue: number
}

export const rows: Rows<AttributePillEffectRow> = {
  27011: { id: 27011, attrName: 'atk', attrValue: 8 },
  27012: { id: 27012, attrName: 'hp', attrValue: 80 },
  27021: { id: 27021, attrName: 'atk', attrValue: 16 },
  27022: { id: 27022, attrName: 'hp', attrValue: 160 },
  27031: { id: 27031, attrName: 'atk', attrValue: 24 },
  27032: { id: 27032, attrName: 'hp', attrValue: 240 },
}
