import type { Rows } from '#model/db.ts'
import { titleRows } from '../features/hallPages/collection.ts'
import { sageTitles } from '../features/pvp/sage.ts'
import { table } from '../table.ts'

/** A title under the name. */
export interface HeadsTitleRow {
  id: number
  icon: string
  /** How it is obtained, and what it says of its bearer. */
  desc1: string
  desc2: string
  /** Days; 0 for ever. */
  time: number
  /** Not 0: it is listed only for who owns it. */
  show: number
  /** The local server gives it to who has passed this checkpoint. */
  checkpoint: number
}

const ofTheMainLine: Rows<HeadsTitleRow> = {
  1: { id: 1, icon: 'title_sun', desc1: '通关第一章后获得', desc2: '射日之后，人间重有昼夜。', time: 0, show: 0, checkpoint: 110 },
  2: { id: 2, icon: 'title_moon', desc1: '通关第四章后获得', desc2: '行过山海，月照归人。', time: 0, show: 0, checkpoint: 410 },
}

export const rows: Rows<HeadsTitleRow> = table('HeadsTitleDB', ofTheMainLine, sageTitles, titleRows)
