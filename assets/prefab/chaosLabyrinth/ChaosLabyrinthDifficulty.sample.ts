/*
 * Checks the difficulty window for a player with nine stars and for a new one.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { ChaosLabyrinthModel } from '#modules/chaosLabyrinth/ChaosLabyrinthModel.ts'
import type { Sample } from '#src/dev/sample.ts'

/**
 * Returns an open function that dispatches from the callback of rqstData, so the window finds the
 * model's data already loaded.
 */
const copy = (copyId: number) => () =>
  ChaosLabyrinthModel.rqstData(() =>
    UIMgr.dispatch(UIEnums.CHAOSLABYRINTHDIFFICULTY, 'CHAOSLABYRINTHDIFFICULTY', copyId),
  )

/**
 * A tier reads as its reward and then the stars it asks for, 6, 12 and, at index 4, 30. A sum of 9
 * thus lies past the first tier and short of the second.
 */
export default [
  {
    name: 'cleared',
    player: { grown: true },
    open: copy(2),
    reads: {
      'right/btnChallengeGray': '',
      'right/powerLbl': '37450',
      'right/double/state2/countLbl': '3次',
      'right/btnChallenge/consume/num': '1',
      'progress/sumLbl': '9',
      'progress/content/0': '40 6',
      'progress/content/1': '10 12',
      'progress/content/4': '5 30',
      'btnRank/tip/rankLbl': '第14名',
    },
  },
  {
    name: 'new',
    player: { checkpoint: 408 },
    open: copy(1),
    reads: { 'right/rewards/0': '50', 'progress/sumLbl': '0', 'huobi/lb_2': '10/10' },
  },
] satisfies Sample[]
