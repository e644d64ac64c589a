import type { Rows } from '#model/db.ts'

/** A frame around the portrait. */
export interface HeadsFrameRow {
  id: number
  icon: string
  describe: string
  time: number
  show: number
}

export const rows: Rows<HeadsFrameRow> = {
  1: { id: 1, icon: 'frame_plain', describe: '初始头像框', time: 0, show: 1 },
  2: { id: 2, icon: 'frame_cloud', describe: '通关第二章后获得', time: 0, show: 1 },
}
