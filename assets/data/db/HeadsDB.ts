import type { Rows } from '#model/db.ts'

/** A portrait of the player; row 15 stands in for unknown ones. */
export interface HeadsRow {
  id: number
  icon: string
  des: string
  /** Days; 0 for ever. */
  time: number
  show: number
  /** First entry: the hero that brings it. */
  condition1: number[]
}

export const rows: Rows<HeadsRow> = {
  1: { id: 1, icon: 'Hero_houyi', des: '获得后羿后解锁', time: 0, show: 1, condition1: [1001] },
  2: { id: 2, icon: 'Hero_xingtian', des: '获得刑天后解锁', time: 0, show: 1, condition1: [1002] },
  3: { id: 3, icon: 'Hero_jingwei', des: '获得精卫后解锁', time: 0, show: 1, condition1: [1003] },
  4: { id: 4, icon: 'Hero_kuafu', des: '获得夸父后解锁', time: 0, show: 1, condition1: [1004] },
  5: { id: 5, icon: 'Hero_change', des: '获得嫦娥后解锁', time: 0, show: 1, condition1: [1005] },
  6: { id: 6, icon: 'Hero_zhongkui', des: '获得钟馗后解锁', time: 0, show: 1, condition1: [1006] },
  7: { id: 7, icon: 'Hero_nvjiao', des: '获得女娇后解锁', time: 0, show: 1, condition1: [1007] },
  8: { id: 8, icon: 'Hero_mengpo', des: '获得孟婆后解锁', time: 0, show: 1, condition1: [1008] },
  9: { id: 9, icon: 'Hero_shigandang', des: '获得石敢当后解锁', time: 0, show: 1, condition1: [1009] },
  10: { id: 10, icon: 'Hero_wangliang', des: '获得魍魉后解锁', time: 0, show: 1, condition1: [1010] },
  11: { id: 11, icon: 'Hero_fengbo', des: '获得风伯后解锁', time: 0, show: 1, condition1: [1011] },
  12: { id: 12, icon: 'Hero_baiyuan', des: '获得白猿后解锁', time: 0, show: 1, condition1: [1012] },
  15: { id: 15, icon: 'Head_traveller', des: '初始头像', time: 0, show: 1, condition1: [] },
}
