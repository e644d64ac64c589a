import type { Rows } from '#model/db.ts'
import { Suppression } from '#scene/modes/suppression.ts'
import { byId } from '../byId.ts'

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

/** Up to this share of the enemy's power, he gains so much attack and defence, damage, and luck; in ten-thousandths. */
type Band = readonly [upTo: number, attributes: number, damage: number, luck?: number]

const FIRST_ROW = 100

function suppression(mode: number, ...bands: Band[]): BattlePowerSuppressRow {
  const all: Band[] = [...bands, [-1, 0, 0]]
  return {
    id: FIRST_ROW + mode,
    BattlePowerPer: all.map(([upTo]) => upTo),
    AttritubePer: all.map(([, attributes]) => attributes),
    AttritubePlus1: all.map(([, , damage]) => damage),
    AttritubePlus2: all.map(([, , , luck = 0]) => luck),
    skillID: all.map(() => 0),
  }
}

export const rows: Rows<BattlePowerSuppressRow> = byId([
  suppression(Suppression.mainLine, [6000, 2500, 1500], [8000, 1000, 500]),
  suppression(Suppression.dailyDungeon, [5000, 3000, 2000], [7000, 1500, 1000], [8500, 500, 250]),
  // the abyss weighs on the weak by a passive of its own: GUIXU_INTENSIFY_STATE
  suppression(Suppression.guixuTower, [5000, 1500, 1000], [7500, 500, 500]),
  suppression(Suppression.labyrinth, [6000, 2500, 1500, 500], [8000, 1000, 500, 200]),
  // wounds last there, which is hard enough
  suppression(Suppression.expedition, [5000, 1500, 750], [7000, 500, 250]),
  suppression(Suppression.kunlun, [5000, 2000, 1000], [7500, 750, 400]),
  suppression(Suppression.raceTower, [6000, 2000, 1500], [8000, 800, 500]),
  suppression(Suppression.realmBoss, [5000, 2500, 2000, 500], [8000, 1000, 750, 200]),
  // players and their like: only a hopeless fight is shortened
  suppression(Suppression.arena, [4000, 1500, 1000], [6000, 500, 250]),
  suppression(Suppression.sageSeat, [6000, 2500, 1500, 500], [9000, 1000, 500, 250]),
])
