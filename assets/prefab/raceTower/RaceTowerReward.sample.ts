/*
 * Opens the boss reward popup for a new and a grown player, expecting one finished goal (10/10)
 * and one still under way (12/15).
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { RaceTowerModel } from '#modules/raceTower/RaceTowerModel.ts'
import type { Sample } from '#src/dev/sample.ts'

/**
 * As the popup is dispatched in the request's callback, the tower's data is asked for first.
 */
const open = (id: number) => () =>
  RaceTowerModel.rqstInfoData(() => UIMgr.dispatch(UIEnums.RACETOWERREWARD, 'RACETOWERREWARD', id))

export default [
  { name: 'new', player: { checkpoint: 405, heroLevel: 25 }, open: open(101) },
  {
    name: 'grown',
    player: { grown: true },
    open: open(101),
    reads: {
      'scrollView/view/content/1/name': '通关神族塔第10层(10/10)',
      'scrollView/view/content/1/rewards': '3 100',
      'scrollView/view/content/2/name': '通关神族塔第15层(12/15)',
      'scrollView/view/content/2/rewards': '2 150',
    },
  },
] satisfies Sample[]
