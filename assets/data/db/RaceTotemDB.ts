/*
 * Gives each race's totem its name and flavour text, under the race numbers that `gifts` in
 * `RaceTotemAttributeDB` uses.
 */
import type { Rows } from '#model/db.ts'

/** The totem of a race, by the race. */
export interface RaceTotemRow {
  id: number
  name: string
  /**
   * Two lines parted by a newline; the second hints at the race's own special attribute, such as
   * dodging for race 4.
   */
  explan: string
}

/**
 * There is no race 2, so the keys run 1, 3, 4, 5, 6.
 */
export const rows: Rows<RaceTotemRow> = {
  1: { id: 1, name: '九天神木', explan: '建木通天，众神由此上下。\n图腾越盛，神族越难撼动。' },
  3: { id: 3, name: '薪火之鼎', explan: '一点薪火，代代相传。\n图腾越盛，人族出手越准。' },
  4: { id: 4, name: '青丘灵印', explan: '山林百兽，皆有灵性。\n图腾越盛，妖族身法越轻。' },
  5: { id: 5, name: '幽都魂灯', explan: '长夜不灭，照引归魂。\n图腾越盛，鬼族越善夺取生机。' },
  6: { id: 6, name: '九黎战旗', explan: '战旗所指，山河变色。\n图腾越盛，魔族杀意越烈。' },
}
