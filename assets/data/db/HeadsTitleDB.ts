import type { Rows } from '#model/db.ts'

/** A title under the name. */
export interface HeadsTitleRow {
  id: number
  icon: string
  desc1: string
  desc2: string
  time: number
  show: number
}

export const rows: Rows<HeadsTitleRow> = {
  1: { id: 1, icon: 'title_sun', desc1: '通关第一章后获得', desc2: '射日之后，人间重有昼夜。', time: 0, show: 1 },
}
