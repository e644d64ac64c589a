import type { Rows } from '#model/db.ts'

/** A part of the labyrinth. */
export interface ChaosLabyrinthCopyRow {
  copyId: number
  copyName: string
}

export const rows: Rows<ChaosLabyrinthCopyRow> = {
  1: { copyId: 1, copyName: '混沌之窟' },
  2: { copyId: 2, copyName: '梼杌之窟' },
  3: { copyId: 3, copyName: '饕餮之窟' },
  4: { copyId: 4, copyName: '穷奇之窟' },
}
