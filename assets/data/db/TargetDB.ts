import type { Rows } from '#model/db.ts'

/** Whom a line of a skill reaches. */
export interface TargetRow {
  id: number
  /** Whose fighters count, 1 to 11: the caster, allies, allies but the caster, the captain, enemies, ... */
  target: number
  /** How they are chosen, 0 to 18: all, those in the rectangle, the nearest, the weakest, ... */
  targetType: number
  par: number[]
}

export const rows: Rows<TargetRow> = {
  1: { id: 1, target: 5, targetType: 1, par: [] },
  2: { id: 2, target: 1, targetType: 0, par: [] },
  3: { id: 3, target: 2, targetType: 0, par: [] },
  4: { id: 4, target: 5, targetType: 7, par: [1200] },
  5: { id: 5, target: 5, targetType: 0, par: [] },
  6: { id: 6, target: 2, targetType: 3, par: [1] },
  7: { id: 7, target: 5, targetType: 17, par: [2] },
  8: { id: 8, target: 5, targetType: 15, par: [0, 3] },
  9: { id: 9, target: 6, targetType: 0, par: [] },
  10: { id: 10, target: 3, targetType: 0, par: [] },
  11: { id: 11, target: 5, targetType: 6, par: [1600] },
  12: { id: 12, target: 5, targetType: 3, par: [1] },
}
