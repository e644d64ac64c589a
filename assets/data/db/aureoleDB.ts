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
  2: { id: 2, type: 1, name: '随心所欲', desc: '三名任意英雄，攻击力+5%', parameter: [1, 1, 1], number: 3, skillid: 73041 },
  3: { id: 3, type: 1, name: '连珠贯日', desc: '三名三消英雄，暴击率+8%', parameter: [2, 2, 2], number: 3, skillid: 73051 },
  4: { id: 4, type: 1, name: '前呼后应', desc: '一名三消、两名追击，伤害+7%', parameter: [2, 3, 3], number: 3, skillid: 73061 },
  11: { id: 11, type: 2, name: '同族同心', desc: '两名同族英雄，生命上限+8%', parameter: [0], number: 2, skillid: 73021 },
  12: { id: 12, type: 2, name: '血脉相连', desc: '三名同族英雄，生命上限+12%', parameter: [0], number: 3, skillid: 73031 },
}
