/*
 * Feeds the reward view its different payload shapes: a bare map of id to amount, a list of reward
 * tuples with a style and message, and maps wrapped together with a param. The param selects a
 * pass with two maps, or an alchemy result with its counts.
 */
import type { Sample } from '#src/dev/sample.ts'

const few = { 3: 50_000, 5: 2, 91001: 1 }
const many = { ...few, 4: 300, 11105: 1, 11102: 3, 20: 45, 78: 12, 79: 3, 163: 80, 7015: 1, 260141: 1, 31003: 30 }

/**
 * Display order is not key order: in 'few', item 5 with its 2 pieces is read first and the 50000
 * of item 3 comes third, as 5万. The 'cards' sample needs a list because 91001 occurs twice, which
 * a map could not hold.
 */
export default [
  {
    name: 'few',
    event: 'GETITEMS',
    payload: few,
    reads: { 'scrollview/view/content/0/num': '2', 'scrollview/view/content/2/num': '5万' },
  },
  { name: 'many', event: 'GETITEMS', payload: many },
  {
    name: 'cards',
    event: 'GETITEMS',
    payload: {
      isModify: true,
      style: 2,
      str: '首次通关第三章，额外获得',
      rewardList: [
        [3, 5000],
        [91001, 1],
        [91001, 1, 30],
        [5, 10],
      ],
      newHeroList: [],
      newGubaoList: [],
      newWeaponList: [],
      newActiveGubaoList: [],
      fromDebris: [],
    },
  },
  { name: 'a pass', event: 'GETITEMS', payload: { itemMap: few, itemMap2: many, param: { state: 2 } } },
  {
    name: 'refined',
    event: 'GETITEMS',
    payload: { itemMap: few, param: { from: 'alchemy', scuessCount: 8, sumConut: 10 } },
    reads: { 'labs/layout/count1': '8', 'labs/layout/count2': '/10' },
  },
  {
    name: 'much refined',
    event: 'GETITEMS',
    payload: { itemMap: many, param: { from: 'alchemy', scuessCount: 8, sumConut: 10 } },
  },
] satisfies Sample[]
