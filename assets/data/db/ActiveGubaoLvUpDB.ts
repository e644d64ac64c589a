import type { Attr, Links, Pair, Rows } from '#model/db.ts'

/** The level that all active treasures share, and what reaching it costs. */
export interface ActiveGubaoLvUpRow {
  id: number
  Attribute: Attr[]
  consumeItemsID: Pair[]
  /** 1: this level is a breakthrough. */
  orderUp: number
}

export const links: Links<ActiveGubaoLvUpRow> = { consumeItemsID: 'pairs' }

export const rows: Rows<ActiveGubaoLvUpRow> = {
  1: { id: 1, Attribute: [['hp', '50'], ['atk', '5']], consumeItemsID: [[227, '5'], [3, '800']], orderUp: 0 },
  2: { id: 2, Attribute: [['hp', '100'], ['atk', '10']], consumeItemsID: [[227, '10'], [3, '1600']], orderUp: 0 },
  3: { id: 3, Attribute: [['hp', '150'], ['atk', '15']], consumeItemsID: [[227, '15'], [3, '2400']], orderUp: 0 },
  4: { id: 4, Attribute: [['hp', '200'], ['atk', '20']], consumeItemsID: [[227, '20'], [3, '3200']], orderUp: 0 },
  5: { id: 5, Attribute: [['hp', '250'], ['atk', '25']], consumeItemsID: [[227, '25'], [3, '4000']], orderUp: 1 },
  6: { id: 6, Attribute: [['hp', '300'], ['atk', '30']], consumeItemsID: [[227, '30'], [3, '4800']], orderUp: 0 },
  7: { id: 7, Attribute: [['hp', '350'], ['atk', '35']], consumeItemsID: [[227, '35'], [3, '5600']], orderUp: 0 },
  8: { id: 8, Attribute: [['hp', '400'], ['atk', '40']], consumeItemsID: [[227, '40'], [3, '6400']], orderUp: 0 },
  9: { id: 9, Attribute: [['hp', '450'], ['atk', '45']], consumeItemsID: [[227, '45'], [3, '7200']], orderUp: 0 },
  10: { id: 10, Attribute: [['hp', '500'], ['atk', '50']], consumeItemsID: [[227, '50'], [3, '8000']], orderUp: 1 },
  11: { id: 11, Attribute: [['hp', '550'], ['atk', '55']], consumeItemsID: [[227, '55'], [3, '8800']], orderUp: 0 },
  12: { id: 12, Attribute: [['hp', '600'], ['atk', '60']], consumeItemsID: [[227, '60'], [3, '9600']], orderUp: 0 },
  13: { id: 13, Attribute: [['hp', '650'], ['atk', '65']], consumeItemsID: [[227, '65'], [3, '10400']], orderUp: 0 },
  14: { id: 14, Attribute: [['hp', '700'], ['atk', '70']], consumeItemsID: [[227, '70'], [3, '11200']], orderUp: 0 },
  15: { id: 15, Attribute: [['hp', '750'], ['atk', '75']], consumeItemsID: [[227, '75'], [3, '12000']], orderUp: 1 },
  16: { id: 16, Attribute: [['hp', '800'], ['atk', '80']], consumeItemsID: [[227, '80'], [3, '12800']], orderUp: 0 },
  17: { id: 17, Attribute: [['hp', '850'], ['atk', '85']], consumeItemsID: [[227, '85'], [3, '13600']], orderUp: 0 },
  18: { id: 18, Attribute: [['hp', '900'], ['atk', '90']], consumeItemsID: [[227, '90'], [3, '14400']], orderUp: 0 },
  19: { id: 19, Attribute: [['hp', '950'], ['atk', '95']], consumeItemsID: [[227, '95'], [3, '15200']], orderUp: 0 },
  20: { id: 20, Attribute: [['hp', '1000'], ['atk', '100']], consumeItemsID: [[227, '100'], [3, '16000']], orderUp: 1 },
}
