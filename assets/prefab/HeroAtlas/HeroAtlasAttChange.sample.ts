/*
 * Opens the window that reports raised atlas bonuses and checks the former totals, the new ones
 * and the rise.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { storeRaised } from '#modules/HeroAtlas/pages.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'raised',
    open() {
      // Stored before the dispatch, since the new totals come from these levels: 9 + 6 = 15 levels
      // at 3 attack make 45, which is 33 above the 12 sent as the former total.
      storeRaised({ 1001: { aHeroId: 1001, aLv: 9 }, 1002: { aHeroId: 1002, aLv: 6 } })
      UIMgr.dispatch(UIEnums.HEROATLASATTCHANGE, 'HEROATLASATTCHANGE', { atk: 12, hp: 120 })
    },
    after: (_root, wait) => wait(1),
    reads: {
      'leftPanel/att1/valueLbl': '12',
      'leftPanel/att2/valueLbl': '120',
      'rightPanel/layout1/att2': '45（',
      'rightPanel/layout1/att3': ' 33）',
      'rightPanel/layout2/att2': '450（',
    },
  },
] satisfies Sample[]
