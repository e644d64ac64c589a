/*
 * Shows the summon result for one artifact and for ten heroes without making a real draw. The
 * helper show puts made-up results where the window expects them, and the waits let the reveal
 * play before anything is read.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { NewHeroActyModel } from '#modules/NewHeroActy/NewHeroActyModel.ts'
import type { DrawResult } from '#modules/summon/messages.ts'
import type { Sample } from '#src/dev/sample.ts'

/**
 * Items 237 and 78 appear in the second and third purse, as 12 and 20.
 */
const player = { grown: true, items: { 78: 20, 237: 12 } }

function show(results: DrawResult[]): void {
  // Set before the dispatch, so the pool is already there when the window opens.
  NewHeroActyModel.summonRspdData = { cardPoolId: 56001 }
  UIMgr.dispatch(UIEnums.NEWHEROACTYSUMMONRESULT, 'NEWHEROACTYSUMMONRESULT', results)
}

export default [
  {
    name: 'artifact',
    player,
    // A function, so the shared model is changed when the sample opens and not when the module
    // loads.
    open: () => show([{ addWeapon: true, additemNumMap: { 15023: 1 }, showIdx: 0 }]),
    after: (_, wait) => wait(4),
  },
  {
    name: 'ten',
    player,
    // The order counts: the results at index 1 and 4 bring 20 and 40 pieces, which the reads
    // expect on the cards 1 and 4.
    open: () =>
      show([
        { roleId: 1009 },
        { roleId: 1003, additemNumMap: { 31003: 20 } },
        { roleId: 1022 },
        { roleId: 1011, additemNumMap: { 78: 10 } },
        { roleId: 1015, additemNumMap: { 31015: 40 } },
        { roleId: 1012 },
        { roleId: 1020 },
        { roleId: 1004, additemNumMap: { 78: 10 } },
        { roleId: 1019 },
        { roleId: 1010 },
      ]),
    // Ten cards get a longer wait than the single one, 7 against 4.
    after: (_, wait) => wait(7),
    reads: {
      'content/1/tx_kuang/lb': '20',
      'content/4/tx_kuang/lb': '40',
      'huobi/item1/label': '12',
      'huobi/item2/label': '20',
      'btnTen/cost/valueLbl': '10',
    },
  },
] satisfies Sample[]
