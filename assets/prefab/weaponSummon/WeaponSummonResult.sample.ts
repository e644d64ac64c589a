/*
 * Opens the summon result through its event, once with a single drop and once with five. The draw
 * button checked afterwards matches the call state: the single draw costs 1, the fivefold draw 5.
 */
import type { DropList } from '#modules/weaponSummon/WeaponSummonModel.ts'
import type { Sample } from '#src/dev/sample.ts'

/**
 * Each entry maps an item id to its count, and the order decides the card: the 40 shows up on
 * card0 and the 8000 on card4.
 */
const five: DropList = [{ 227: 40 }, { 15001: 1 }, { 7015: 1 }, { 15005: 1 }, { 3: 8000 }]

export default [
  {
    name: 'one',
    event: 'WEAPONSUMMONRESULT',
    payload: { callState: 'one', dropList: [{ 15002: 1 }] },
    after: (_, wait) => wait(2),
    reads: { 'btnOne/cost/num': '1' },
  },
  {
    name: 'five',
    event: 'WEAPONSUMMONRESULT',
    payload: { callState: 'five', dropList: five },
    // The cards start inactive, so the counts can be read only after they have been dealt.
    after: (_, wait) => wait(2),
    reads: { 'cards/card0/item/ItemView/num': '40', 'cards/card4/item/ItemView/num': '8000', 'btnFive/cost/num': '5' },
  },
] satisfies Sample[]
