import type { Rows } from '#model/db.ts'

/** A quality of creatures, with the aptitude it needs; one row each. */
export interface CreaturaptitudeRow {
  id: number
  quality: number
  haloSkill: number
  hp: number
  atk: number
  physicsDef: number
  magicDef: number
  physicsDefPen: number
  magicDefPen: number
}

export const rows: Rows<CreaturaptitudeRow> = {
  1: { id: 1, quality: 1, haloSkill: 72011, hp: 0, atk: 0, physicsDef: 0, magicDef: 0, physicsDefPen: 0, magicDefPen: 0 },
  2: { id: 2, quality: 2, haloSkill: 72012, hp: 300, atk: 25, physicsDef: 10, magicDef: 10, physicsDefPen: 4, magicDefPen: 4 },
  3: { id: 3, quality: 3, haloSkill: 72013, hp: 600, atk: 50, physicsDef: 20, magicDef: 20, physicsDefPen: 8, magicDefPen: 8 },
  4: { id: 4, quality: 4, haloSkill: 72014, hp: 900, atk: 75, physicsDef: 30, magicDef: 30, physicsDefPen: 11, magicDefPen: 11 },
  5: { id: 5, quality: 5, haloSkill: 72015, hp: 1200, atk: 100, physicsDef: 40, magicDef: 40, physicsDefPen: 15, magicDefPen: 15 },
}
