/*
 * Shows the result screen after one summon and after ten, the ten mixing plain heroes with ones
 * that bring items.
 */
import type { Sample } from '#src/dev/sample.ts'

/**
 * The item id derives from the hero: 1003 gives 20 of item 31003, whereas essence uses item 78 for
 * everyone.
 */
const fragments = (roleId: number) => ({ roleId, additemNumMap: { [30000 + roleId]: 20 } })
const essence = (roleId: number) => ({ roleId, additemNumMap: { 78: 10 } })
const ten = [
  { roleId: 1009 },
  fragments(1003),
  { roleId: 1022 },
  essence(1011),
  fragments(1015),
  fragments(1012),
  { roleId: 1020 },
  essence(1004),
  { roleId: 1019 },
  fragments(1025),
]

export default [
  { name: 'one', event: 'SUMMONRESULT', payload: [{ roleId: 1007 }], after: (_, wait) => wait(4) },
  {
    name: 'ten',
    event: 'SUMMONRESULT',
    payload: ten,
    player: { items: { 78: 20, 5: 4 } },
    after: (_, wait) => wait(7),
  },
] satisfies Sample[]
