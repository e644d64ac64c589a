/*
 * Opens the tower page for a new and a grown player and lists the texts expected at given node
 * paths. The new player is expected to find the sweep button, the grown one the challenge button.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { RaceTowerModel } from '#modules/raceTower/RaceTowerModel.ts'
import type { Sample } from '#src/dev/sample.ts'

/**
 * The page is dispatched from the callback of rqstInfoData, so it opens after the tower's data has
 * been asked for.
 */
const open = (id: number) => () => RaceTowerModel.rqstInfoData(() => UIMgr.dispatch(UIEnums.RACETOWER, 'RACETOWER', id))

export default [
  {
    name: 'new',
    player: { checkpoint: 405, heroLevel: 25 },
    open: open(101),
    reads: {
      'info/btnSweep': '',
      'btn_boss_reward/cell': '2',
      'btn_boss_reward/progressBar/lb': '0/5',
      'scrollView/view/content/0/floor0/locked/prize/num': '38',
      'scrollView/view/content/0/floor1/locked/prize/num': '14',
    },
  },
  {
    name: 'grown',
    player: { grown: true },
    open: open(101),
    reads: {
      'info/btnChallenge': '',
      'info/power/num': '34450',
      'info/head/layer': '第13层',
      'info/rewards': '5600 10 46',
      'info/today': '今日已通关：0/10',
    },
  },
] satisfies Sample[]
