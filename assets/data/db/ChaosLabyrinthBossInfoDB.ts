import type { OpenRow, Rows } from '#model/db.ts'

/** What is known of a boss of the labyrinth. */
export interface ChaosLabyrinthBossInfoRow extends OpenRow {
  id: number
  copy: number
}

export const rows: Rows<ChaosLabyrinthBossInfoRow> = {}
