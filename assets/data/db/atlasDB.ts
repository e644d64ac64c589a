import type { Attr, Rows } from '#model/db.ts'

/** A level of a hero's page in the picture book; its attributes count for every hero. */
export interface AtlasRow {
  id: number
  heroId: number
  atlasLv: number
  atlasAddition: Attr[]
  proportion: number
  direction: number
  deviation: number[]
}

export const rows: Rows<AtlasRow> = {
  10011: { id: 10011, heroId: 1001, atlasLv: 1, atlasAddition: [['hp', '60'], ['atk', '6']], proportion: 10000, direction: 0, deviation: [0, 0] },
  10012: { id: 10012, heroId: 1001, atlasLv: 2, atlasAddition: [['hp', '120'], ['atk', '12']], proportion: 10000, direction: 0, deviation: [0, 0] },
  10013: { id: 10013, heroId: 1001, atlasLv: 3, atlasAddition: [['hp', '180'], ['atk', '18']], proportion: 10000, direction: 0, deviation: [0, 0] },
  10021: { id: 10021, heroId: 1002, atlasLv: 1, atlasAddition: [['hp', '60'], ['atk', '6']], proportion: 10000, direction: 0, deviation: [0, 0] },
  10022: { id: 10022, heroId: 1002, atlasLv: 2, atlasAddition: [['hp', '120'], ['atk', '12']], proportion: 10000, direction: 0, deviation: [0, 0] },
  10023: { id: 10023, heroId: 1002, atlasLv: 3, atlasAddition: [['hp', '180'], ['atk', '18']], proportion: 10000, direction: 0, deviation: [0, 0] },
  10031: { id: 10031, heroId: 1003, atlasLv: 1, atlasAddition: [['hp', '40'], ['atk', '4']], proportion: 10000, direction: 0, deviation: [0, 0] },
  10032: { id: 10032, heroId: 1003, atlasLv: 2, atlasAddition: [['hp', '80'], ['atk', '8']], proportion: 10000, direction: 0, deviation: [0, 0] },
  10033: { id: 10033, heroId: 1003, atlasLv: 3, atlasAddition: [['hp', '120'], ['atk', '12']], proportion: 10000, direction: 0, deviation: [0, 0] },
  10041: { id: 10041, heroId: 1004, atlasLv: 1, atlasAddition: [['hp', '40'], ['atk', '4']], proportion: 10000, direction: 0, deviation: [0, 0] },
  10042: { id: 10042, heroId: 1004, atlasLv: 2, atlasAddition: [['hp', '80'], ['atk', '8']], proportion: 10000, direction: 0, deviation: [0, 0] },
  10043: { id: 10043, heroId: 1004, atlasLv: 3, atlasAddition: [['hp', '120'], ['atk', '12']], proportion: 10000, direction: 0, deviation: [0, 0] },
  10051: { id: 10051, heroId: 1005, atlasLv: 1, atlasAddition: [['hp', '60'], ['atk', '6']], proportion: 10000, direction: 0, deviation: [0, 0] },
  10052: { id: 10052, heroId: 1005, atlasLv: 2, atlasAddition: [['hp', '120'], ['atk', '12']], proportion: 10000, direction: 0, deviation: [0, 0] },
  10053: { id: 10053, heroId: 1005, atlasLv: 3, atlasAddition: [['hp', '180'], ['atk', '18']], proportion: 10000, direction: 0, deviation: [0, 0] },
  10061: { id: 10061, heroId: 1006, atlasLv: 1, atlasAddition: [['hp', '60'], ['atk', '6']], proportion: 10000, direction: 0, deviation: [0, 0] },
  10062: { id: 10062, heroId: 1006, atlasLv: 2, atlasAddition: [['hp', '120'], ['atk', '12']], proportion: 10000, direction: 0, deviation: [0, 0] },
  10063: { id: 10063, heroId: 1006, atlasLv: 3, atlasAddition: [['hp', '180'], ['atk', '18']], proportion: 10000, direction: 0, deviation: [0, 0] },
  10071: { id: 10071, heroId: 1007, atlasLv: 1, atlasAddition: [['hp', '40'], ['atk', '4']], proportion: 10000, direction: 0, deviation: [0, 0] },
  10072: { id: 10072, heroId: 1007, atlasLv: 2, atlasAddition: [['hp', '80'], ['atk', '8']], proportion: 10000, direction: 0, deviation: [0, 0] },
  10073: { id: 10073, heroId: 1007, atlasLv: 3, atlasAddition: [['hp', '120'], ['atk', '12']], proportion: 10000, direction: 0, deviation: [0, 0] },
  10081: { id: 10081, heroId: 1008, atlasLv: 1, atlasAddition: [['hp', '20'], ['atk', '2']], proportion: 10000, direction: 0, deviation: [0, 0] },
  10082: { id: 10082, heroId: 1008, atlasLv: 2, atlasAddition: [['hp', '40'], ['atk', '4']], proportion: 10000, direction: 0, deviation: [0, 0] },
  10083: { id: 10083, heroId: 1008, atlasLv: 3, atlasAddition: [['hp', '60'], ['atk', '6']], proportion: 10000, direction: 0, deviation: [0, 0] },
  10091: { id: 10091, heroId: 1009, atlasLv: 1, atlasAddition: [['hp', '20'], ['atk', '2']], proportion: 10000, direction: 0, deviation: [0, 0] },
  10092: { id: 10092, heroId: 1009, atlasLv: 2, atlasAddition: [['hp', '40'], ['atk', '4']], proportion: 10000, direction: 0, deviation: [0, 0] },
  10093: { id: 10093, heroId: 1009, atlasLv: 3, atlasAddition: [['hp', '60'], ['atk', '6']], proportion: 10000, direction: 0, deviation: [0, 0] },
  10101: { id: 10101, heroId: 1010, atlasLv: 1, atlasAddition: [['hp', '40'], ['atk', '4']], proportion: 10000, direction: 0, deviation: [0, 0] },
  10102: { id: 10102, heroId: 1010, atlasLv: 2, atlasAddition: [['hp', '80'], ['atk', '8']], proportion: 10000, direction: 0, deviation: [0, 0] },
  10103: { id: 10103, heroId: 1010, atlasLv: 3, atlasAddition: [['hp', '120'], ['atk', '12']], proportion: 10000, direction: 0, deviation: [0, 0] },
  10111: { id: 10111, heroId: 1011, atlasLv: 1, atlasAddition: [['hp', '20'], ['atk', '2']], proportion: 10000, direction: 0, deviation: [0, 0] },
  10112: { id: 10112, heroId: 1011, atlasLv: 2, atlasAddition: [['hp', '40'], ['atk', '4']], proportion: 10000, direction: 0, deviation: [0, 0] },
  10113: { id: 10113, heroId: 1011, atlasLv: 3, atlasAddition: [['hp', '60'], ['atk', '6']], proportion: 10000, direction: 0, deviation: [0, 0] },
  10121: { id: 10121, heroId: 1012, atlasLv: 1, atlasAddition: [['hp', '20'], ['atk', '2']], proportion: 10000, direction: 0, deviation: [0, 0] },
  10122: { id: 10122, heroId: 1012, atlasLv: 2, atlasAddition: [['hp', '40'], ['atk', '4']], proportion: 10000, direction: 0, deviation: [0, 0] },
  10123: { id: 10123, heroId: 1012, atlasLv: 3, atlasAddition: [['hp', '60'], ['atk', '6']], proportion: 10000, direction: 0, deviation: [0, 0] },
}
