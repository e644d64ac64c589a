import type { Rows, StageRow } from '#model/db.ts'

/** A difficulty of a part of the labyrinth. */
export interface ChaosLabyrinthCopyRewardRow extends StageRow {
  copy: number
  harder: number
  BattlePower: number
  sceneSoundID: number
}

/** So far only the difficulties that soul casting asks for; they have no fights. Difficulty 0 is cleared from the start. */
export const rows: Rows<ChaosLabyrinthCopyRewardRow> = Object.fromEntries(
  [1, 2, 3, 4].flatMap(copy => [0, 2, 4].map(harder => {
    const id = 100 * copy + harder
    return [id, { id, copy, harder, monsterWaveID: [], time: 0, sceneImage: '', BattlePower: 0, sceneSoundID: 0 }]
  })),
)
