import type { Attr, Links, Pair, Rows } from '#model/db.ts'

/** A level of an artifact: row = the hero's `weaponLvUpID` + level. */
export interface WeaponLvUpRow {
  id: number
  baseAttribute: Attr[]
  requireLevelItemsID: Pair[]
}

export const links: Links<WeaponLvUpRow> = { requireLevelItemsID: 'pairs' }

export const rows: Rows<WeaponLvUpRow> = {
  1000: { id: 1000, baseAttribute: [['atk', '0'], ['hp', '0']], requireLevelItemsID: [[228, '10'], [3, '500']] },
  1001: { id: 1001, baseAttribute: [['atk', '12'], ['hp', '110']], requireLevelItemsID: [[228, '15'], [3, '1000']] },
  1002: { id: 1002, baseAttribute: [['atk', '24'], ['hp', '220']], requireLevelItemsID: [[228, '20'], [3, '1500']] },
  1003: { id: 1003, baseAttribute: [['atk', '36'], ['hp', '330']], requireLevelItemsID: [[228, '25'], [3, '2000']] },
  1004: { id: 1004, baseAttribute: [['atk', '48'], ['hp', '440']], requireLevelItemsID: [[228, '30'], [3, '2500']] },
  1005: { id: 1005, baseAttribute: [['atk', '60'], ['hp', '550']], requireLevelItemsID: [[228, '35'], [3, '3000']] },
  1006: { id: 1006, baseAttribute: [['atk', '72'], ['hp', '660']], requireLevelItemsID: [[228, '40'], [3, '3500']] },
  1007: { id: 1007, baseAttribute: [['atk', '84'], ['hp', '770']], requireLevelItemsID: [[228, '45'], [3, '4000']] },
  1008: { id: 1008, baseAttribute: [['atk', '96'], ['hp', '880']], requireLevelItemsID: [[228, '50'], [3, '4500']] },
  1009: { id: 1009, baseAttribute: [['atk', '108'], ['hp', '990']], requireLevelItemsID: [[228, '55'], [3, '5000']] },
  1010: { id: 1010, baseAttribute: [['atk', '120'], ['hp', '1100']], requireLevelItemsID: [[228, '60'], [3, '5500']] },
  1011: { id: 1011, baseAttribute: [['atk', '132'], ['hp', '1210']], requireLevelItemsID: [[228, '65'], [3, '6000']] },
  1012: { id: 1012, baseAttribute: [['atk', '144'], ['hp', '1320']], requireLevelItemsID: [[228, '70'], [3, '6500']] },
  1013: { id: 1013, baseAttribute: [['atk', '156'], ['hp', '1430']], requireLevelItemsID: [[228, '75'], [3, '7000']] },
  1014: { id: 1014, baseAttribute: [['atk', '168'], ['hp', '1540']], requireLevelItemsID: [[228, '80'], [3, '7500']] },
  1015: { id: 1015, baseAttribute: [['atk', '180'], ['hp', '1650']], requireLevelItemsID: [[228, '85'], [3, '8000']] },
  1016: { id: 1016, baseAttribute: [['atk', '192'], ['hp', '1760']], requireLevelItemsID: [[228, '90'], [3, '8500']] },
  1017: { id: 1017, baseAttribute: [['atk', '204'], ['hp', '1870']], requireLevelItemsID: [[228, '95'], [3, '9000']] },
  1018: { id: 1018, baseAttribute: [['atk', '216'], ['hp', '1980']], requireLevelItemsID: [[228, '100'], [3, '9500']] },
  1019: { id: 1019, baseAttribute: [['atk', '228'], ['hp', '2090']], requireLevelItemsID: [[228, '105'], [3, '10000']] },
  1020: { id: 1020, baseAttribute: [['atk', '240'], ['hp', '2200']], requireLevelItemsID: [] },
}
