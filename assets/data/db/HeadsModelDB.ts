import type { Rows } from '#model/db.ts'

/** A figure that stands for the player. */
export interface HeadsModelRow {
  id: number
  roleId: number
  desc: string
  time: number
  show: number
}

export const rows: Rows<HeadsModelRow> = {
  1: { id: 1, roleId: 1001, desc: '初始形象', time: 0, show: 1 },
  2: { id: 2, roleId: 1002, desc: '获得刑天后解锁', time: 0, show: 1 },
  3: { id: 3, roleId: 1003, desc: '获得精卫后解锁', time: 0, show: 1 },
  4: { id: 4, roleId: 1004, desc: '获得夸父后解锁', time: 0, show: 1 },
  5: { id: 5, roleId: 1005, desc: '获得嫦娥后解锁', time: 0, show: 1 },
  6: { id: 6, roleId: 1006, desc: '获得钟馗后解锁', time: 0, show: 1 },
  7: { id: 7, roleId: 1007, desc: '获得女娇后解锁', time: 0, show: 1 },
  8: { id: 8, roleId: 1008, desc: '获得孟婆后解锁', time: 0, show: 1 },
  9: { id: 9, roleId: 1009, desc: '获得石敢当后解锁', time: 0, show: 1 },
  10: { id: 10, roleId: 1010, desc: '获得魍魉后解锁', time: 0, show: 1 },
  11: { id: 11, roleId: 1011, desc: '获得风伯后解锁', time: 0, show: 1 },
  12: { id: 12, roleId: 1012, desc: '获得白猿后解锁', time: 0, show: 1 },
}
