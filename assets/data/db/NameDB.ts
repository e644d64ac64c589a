/*
 * Supplies two pools of name parts, told apart by `type`, from which a random name can be put
 * together.
 */
import type { Rows } from '#model/db.ts'

/** Parts of a random name. */
export interface NameRow {
  id: number
  /** 1 first part, 2 second part. */
  type: number
  name1: string
}

/**
 * Rows 1 to 12 are first parts and rows 13 to 24 second parts, which makes 12 × 12 = 144 pairings.
 * First parts have one or two characters and second parts two, so a joined name has three or four;
 * longer parts would lengthen it.
 */
export const rows: Rows<NameRow> = {
  1: { id: 1, type: 1, name1: '云' },
  2: { id: 2, type: 1, name1: '青' },
  3: { id: 3, type: 1, name1: '子' },
  4: { id: 4, type: 1, name1: '南宫' },
  5: { id: 5, type: 1, name1: '慕容' },
  6: { id: 6, type: 1, name1: '东方' },
  7: { id: 7, type: 1, name1: '陆' },
  8: { id: 8, type: 1, name1: '沈' },
  9: { id: 9, type: 1, name1: '白' },
  10: { id: 10, type: 1, name1: '顾' },
  11: { id: 11, type: 1, name1: '苏' },
  12: { id: 12, type: 1, name1: '叶' },
  13: { id: 13, type: 2, name1: '无涯' },
  14: { id: 14, type: 2, name1: '听雨' },
  15: { id: 15, type: 2, name1: '长歌' },
  16: { id: 16, type: 2, name1: '若水' },
  17: { id: 17, type: 2, name1: '逐月' },
  18: { id: 18, type: 2, name1: '归尘' },
  19: { id: 19, type: 2, name1: '知秋' },
  20: { id: 20, type: 2, name1: '望舒' },
  21: { id: 21, type: 2, name1: '惊鸿' },
  22: { id: 22, type: 2, name1: '扶摇' },
  23: { id: 23, type: 2, name1: '照夜' },
  24: { id: 24, type: 2, name1: '问渠' },
}
