import type { Attr, Rows } from '#model/db.ts'

/** An awakening of the soul vessels. */
export interface SoulWakeRow {
  id: number
  /** The level that all four vessels need for it. */
  soulVesselLevel: number
  baseAttribute: Attr[]
}

export const rows: Rows<SoulWakeRow> = {
  1: { id: 1, soulVesselLevel: 3, baseAttribute: [['atk', 30], ['hp', 300]] },
  2: { id: 2, soulVesselLevel: 6, baseAttribute: [['physicsDef', 25], ['magicDef', 25]] },
  3: { id: 3, soulVesselLevel: 10, baseAttribute: [['atk', 100], ['hp', 1000]] },
}
