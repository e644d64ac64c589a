import type { Rows } from '#model/db.ts'

/** What the difference in power does to the enemies, by bands; row 100 + mode. */
export interface BattlePowerSuppressRow {
  id: number
  /** Band limits in ten-thousandths of the enemy's power; -1 is the last band. */
  BattlePowerPer: number[]
  AttritubePer: number[]
  AttritubePlus1: number[]
  AttritubePlus2: number[]
  skillID: number[]
  /** The band that applies; the fight writes it. */
  index?: number
}

export const rows: Rows<BattlePowerSuppressRow> = {
  101: {
    id: 101, BattlePowerPer: [6000, 8000, -1], AttritubePer: [2500, 1000, 0], AttritubePlus1: [1500, 500, 0], AttritubePlus2: [0, 0, 0], skillID: [0, 0, 0],
  },
  102: {
    id: 102, BattlePowerPer: [6000, 8000, -1], AttritubePer: [2500, 1000, 0], AttritubePlus1: [1500, 500, 0], AttritubePlus2: [0, 0, 0], skillID: [0, 0, 0],
  },
  103: {
    id: 103, BattlePowerPer: [6000, 8000, -1], AttritubePer: [2500, 1000, 0], AttritubePlus1: [1500, 500, 0], AttritubePlus2: [0, 0, 0], skillID: [0, 0, 0],
  },
  104: {
    id: 104, BattlePowerPer: [6000, 8000, -1], AttritubePer: [2500, 1000, 0], AttritubePlus1: [1500, 500, 0], AttritubePlus2: [0, 0, 0], skillID: [0, 0, 0],
  },
  105: {
    id: 105, BattlePowerPer: [6000, 8000, -1], AttritubePer: [2500, 1000, 0], AttritubePlus1: [1500, 500, 0], AttritubePlus2: [0, 0, 0], skillID: [0, 0, 0],
  },
  106: {
    id: 106, BattlePowerPer: [6000, 8000, -1], AttritubePer: [2500, 1000, 0], AttritubePlus1: [1500, 500, 0], AttritubePlus2: [0, 0, 0], skillID: [0, 0, 0],
  },
  107: {
    id: 107, BattlePowerPer: [6000, 8000, -1], AttritubePer: [2500, 1000, 0], AttritubePlus1: [1500, 500, 0], AttritubePlus2: [0, 0, 0], skillID: [0, 0, 0],
  },
  108: {
    id: 108, BattlePowerPer: [6000, 8000, -1], AttritubePer: [2500, 1000, 0], AttritubePlus1: [1500, 500, 0], AttritubePlus2: [0, 0, 0], skillID: [0, 0, 0],
  },
  109: {
    id: 109, BattlePowerPer: [6000, 8000, -1], AttritubePer: [2500, 1000, 0], AttritubePlus1: [1500, 500, 0], AttritubePlus2: [0, 0, 0], skillID: [0, 0, 0],
  },
  110: {
    id: 110, BattlePowerPer: [6000, 8000, -1], AttritubePer: [2500, 1000, 0], AttritubePlus1: [1500, 500, 0], AttritubePlus2: [0, 0, 0], skillID: [0, 0, 0],
  },
}
