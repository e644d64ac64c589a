import type { Rows } from '#model/db.ts'

/** Bonus of a line-up, by the clear symbols or the races of its heroes. */
export interface AureoleRow {
  id: number
  /** 1 by clear symbols, 2 by races. */
  type: number
  name: string
  desc: string
  /** The symbol or race of each place; a first 0 asks for heroes of one race. */
  parameter: number[]
  /** How many places must be held. */
  number: number
  skillid: number
}

export const rows: Rows<AureoleRow> = {
  1: { id: 1, type: 1, name: '三才合一', desc: '三种消除标签各一名，攻击力+9%', parameter: [1, 2, 3], number: 3, skillid: 73011 },
  11: { id: 11, type: 2, name: '同族同心', desc: '两名同族英雄，生命上限+8%', parameter: [0], number: 2, skillid: 73021 },
  12: { id: 12, type: 2, name: '血脉相连', desc: '三名同族英雄，生命上限+12%', parameter: [0], number: 3, skillid: 73031 },
}
