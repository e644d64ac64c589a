import type { Attr, Links, Pair, Rows } from '#model/db.ts'

/** A level of a race's totem, counted by its place in the race. */
export interface RaceTotemAttributeRow {
  id: number
  /** Race. */
  type: number
  attribute: Attr[]
  consumeItemsID: Pair[]
  display: number
}

export const links: Links<RaceTotemAttributeRow> = { consumeItemsID: 'pairs' }

export const rows: Rows<RaceTotemAttributeRow> = {
  100: {
    id: 100, type: 1, attribute: [['hp', '0'], ['atk', '0'], ['physicsDef', '0'], ['magicDef', '0']], consumeItemsID: [[214, '10'], [215, '2']], display: 0,
  },
  101: {
    id: 101, type: 1, attribute: [['hp', '80'], ['atk', '8'], ['physicsDef', '4'], ['magicDef', '4']], consumeItemsID: [[214, '20'], [215, '4']],
    display: 0,
  },
  102: {
    id: 102, type: 1, attribute: [['hp', '160'], ['atk', '16'], ['physicsDef', '8'], ['magicDef', '8']], consumeItemsID: [[214, '30'], [215, '6']],
    display: 0,
  },
  103: {
    id: 103, type: 1, attribute: [['hp', '240'], ['atk', '24'], ['physicsDef', '12'], ['magicDef', '12']], consumeItemsID: [[214, '40'], [215, '8']],
    display: 0,
  },
  104: {
    id: 104, type: 1, attribute: [['hp', '320'], ['atk', '32'], ['physicsDef', '16'], ['magicDef', '16']], consumeItemsID: [[214, '50'], [215, '10']],
    display: 0,
  },
  105: { id: 105, type: 1, attribute: [['hp', '400'], ['atk', '40'], ['physicsDef', '20'], ['magicDef', '20']], consumeItemsID: [], display: 0 },
  300: {
    id: 300, type: 3, attribute: [['hp', '0'], ['atk', '0'], ['physicsDef', '0'], ['magicDef', '0']], consumeItemsID: [[214, '10'], [215, '2']], display: 0,
  },
  301: {
    id: 301, type: 3, attribute: [['hp', '80'], ['atk', '8'], ['physicsDef', '4'], ['magicDef', '4']], consumeItemsID: [[214, '20'], [215, '4']],
    display: 0,
  },
  302: {
    id: 302, type: 3, attribute: [['hp', '160'], ['atk', '16'], ['physicsDef', '8'], ['magicDef', '8']], consumeItemsID: [[214, '30'], [215, '6']],
    display: 0,
  },
  303: {
    id: 303, type: 3, attribute: [['hp', '240'], ['atk', '24'], ['physicsDef', '12'], ['magicDef', '12']], consumeItemsID: [[214, '40'], [215, '8']],
    display: 0,
  },
  304: {
    id: 304, type: 3, attribute: [['hp', '320'], ['atk', '32'], ['physicsDef', '16'], ['magicDef', '16']], consumeItemsID: [[214, '50'], [215, '10']],
    display: 0,
  },
  305: { id: 305, type: 3, attribute: [['hp', '400'], ['atk', '40'], ['physicsDef', '20'], ['magicDef', '20']], consumeItemsID: [], display: 0 },
  400: {
    id: 400, type: 4, attribute: [['hp', '0'], ['atk', '0'], ['physicsDef', '0'], ['magicDef', '0']], consumeItemsID: [[214, '10'], [215, '2']], display: 0,
  },
  401: {
    id: 401, type: 4, attribute: [['hp', '80'], ['atk', '8'], ['physicsDef', '4'], ['magicDef', '4']], consumeItemsID: [[214, '20'], [215, '4']],
    display: 0,
  },
  402: {
    id: 402, type: 4, attribute: [['hp', '160'], ['atk', '16'], ['physicsDef', '8'], ['magicDef', '8']], consumeItemsID: [[214, '30'], [215, '6']],
    display: 0,
  },
  403: {
    id: 403, type: 4, attribute: [['hp', '240'], ['atk', '24'], ['physicsDef', '12'], ['magicDef', '12']], consumeItemsID: [[214, '40'], [215, '8']],
    display: 0,
  },
  404: {
    id: 404, type: 4, attribute: [['hp', '320'], ['atk', '32'], ['physicsDef', '16'], ['magicDef', '16']], consumeItemsID: [[214, '50'], [215, '10']],
    display: 0,
  },
  405: { id: 405, type: 4, attribute: [['hp', '400'], ['atk', '40'], ['physicsDef', '20'], ['magicDef', '20']], consumeItemsID: [], display: 0 },
  500: {
    id: 500, type: 5, attribute: [['hp', '0'], ['atk', '0'], ['physicsDef', '0'], ['magicDef', '0']], consumeItemsID: [[214, '10'], [215, '2']], display: 0,
  },
  501: {
    id: 501, type: 5, attribute: [['hp', '80'], ['atk', '8'], ['physicsDef', '4'], ['magicDef', '4']], consumeItemsID: [[214, '20'], [215, '4']],
    display: 0,
  },
  502: {
    id: 502, type: 5, attribute: [['hp', '160'], ['atk', '16'], ['physicsDef', '8'], ['magicDef', '8']], consumeItemsID: [[214, '30'], [215, '6']],
    display: 0,
  },
  503: {
    id: 503, type: 5, attribute: [['hp', '240'], ['atk', '24'], ['physicsDef', '12'], ['magicDef', '12']], consumeItemsID: [[214, '40'], [215, '8']],
    display: 0,
  },
  504: {
    id: 504, type: 5, attribute: [['hp', '320'], ['atk', '32'], ['physicsDef', '16'], ['magicDef', '16']], consumeItemsID: [[214, '50'], [215, '10']],
    display: 0,
  },
  505: { id: 505, type: 5, attribute: [['hp', '400'], ['atk', '40'], ['physicsDef', '20'], ['magicDef', '20']], consumeItemsID: [], display: 0 },
  600: {
    id: 600, type: 6, attribute: [['hp', '0'], ['atk', '0'], ['physicsDef', '0'], ['magicDef', '0']], consumeItemsID: [[214, '10'], [215, '2']], display: 0,
  },
  601: {
    id: 601, type: 6, attribute: [['hp', '80'], ['atk', '8'], ['physicsDef', '4'], ['magicDef', '4']], consumeItemsID: [[214, '20'], [215, '4']],
    display: 0,
  },
  602: {
    id: 602, type: 6, attribute: [['hp', '160'], ['atk', '16'], ['physicsDef', '8'], ['magicDef', '8']], consumeItemsID: [[214, '30'], [215, '6']],
    display: 0,
  },
  603: {
    id: 603, type: 6, attribute: [['hp', '240'], ['atk', '24'], ['physicsDef', '12'], ['magicDef', '12']], consumeItemsID: [[214, '40'], [215, '8']],
    display: 0,
  },
  604: {
    id: 604, type: 6, attribute: [['hp', '320'], ['atk', '32'], ['physicsDef', '16'], ['magicDef', '16']], consumeItemsID: [[214, '50'], [215, '10']],
    display: 0,
  },
  605: { id: 605, type: 6, attribute: [['hp', '400'], ['atk', '40'], ['physicsDef', '20'], ['magicDef', '20']], consumeItemsID: [], display: 0 },
}
