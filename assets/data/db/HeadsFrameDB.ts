import type { Rows } from '#model/db.ts'

/** A frame around the portrait. */
export interface HeadsFrameRow {
  id: number
  icon: string
  describe: string
  /** Days; 0 for ever. */
  time: number
  /** Not 0: it is listed only for who owns it. */
  show: number
  /** The local server gives it to who has passed this checkpoint. */
  checkpoint: number
  /** Each one has a serial number, in the order in which a server's players got it. */
  numbered?: boolean
}

export const rows: Rows<HeadsFrameRow> = {
  1: { id: 1, icon: 'frame_plain', describe: '初始头像框', time: 0, show: 0, checkpoint: 0 },
  2: { id: 2, icon: 'frame_cloud', describe: '通关第二章后获得', time: 0, show: 0, checkpoint: 210 },
  3: { id: 3, icon: 'frame_fire', describe: '通关第三章后获得', time: 0, show: 0, checkpoint: 310, numbered: true },
  4: { id: 4, icon: 'frame_flower', describe: '通关1-5后获得', time: 7, show: 0, checkpoint: 105 },
}
