/*
 * Describes three states of the escort page for a grown player, with text given for node paths
 * under reads. Each state first runs settle, which closes the arrival page; the last two then
 * replace the ship data with keepSampleShip and wait once more.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { keepSampleShip } from '#src/dev/escort.ts'
import type { Sample, Wait } from '#src/dev/sample.ts'

/** The grown player's last ship has come in. */
async function settle(wait: Wait): Promise<void> {
  // The waits stand on both sides of the hide: the page gets time to appear before it is hidden,
  // and the caller goes on only after the second wait.
  await wait(1)
  UIMgr.hide(UIEnums.ESCORTSUCESS)
  await wait(1)
}

export default [
  {
    name: 'harbour',
    player: { grown: true },
    after: (_root, wait) => settle(wait),
    reads: {
      'timeGroup/timeLbl': '12点-22点',
      'tag2/surplusRobLbl': '5',
      escortLbl: '今日剩余护送次数：3',
      btnEscortGray: '',
      escortInfos: '',
    },
  },
  {
    name: 'used up',
    player: { grown: true },
    // robNum 5 and escortNum 3 use up the 5 robberies and 3 escorts that the harbour state still
    // shows, so both counts read 0.
    async after(_root, wait) {
      await settle(wait)
      keepSampleShip(undefined, undefined, { robNum: 5, escortNum: 3 })
      await wait(1)
    },
    reads: {
      'tag2/surplusRobLbl': '0',
      escortLbl: '今日剩余护送次数：0',
      btnEscort: '',
      escortInfos: '',
    },
  },
  {
    name: 'under way',
    player: { grown: true },
    async after(_root, wait) {
      await settle(wait)
      // The pattern in reads fixes the hour and minute but not the seconds, which differ with the
      // moment of reading.
      keepSampleShip(4, 12)
      await wait(1)
    },
    reads: {
      'escortInfos/timeLbl': /^00:17:/,
      'escortInfos/robLbl': '1',
      'escortInfos/rewards': '5.1万 5100 26 34 26',
      btnEscort: '',
    },
  },
] satisfies Sample[]
