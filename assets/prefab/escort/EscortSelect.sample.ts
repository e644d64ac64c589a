/*
 * Shows the ship selection with no ship drawn, with ship 3 and with ship 5, and gives the rewards,
 * prices and travel times.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { keepSampleShip } from '#src/dev/escort.ts'
import type { Sample } from '#src/dev/sample.ts'

/**
 * An undefined ship stands for the state in which none has been drawn.
 */
const withShip = (name: string, ship: number | undefined, reads: Sample['reads']): Sample => ({
  name,
  reads,
  player: { grown: true },
  open() {
    // The ship is stored before the page is shown, so the page already finds it when it opens.
    keepSampleShip(ship)
    UIMgr.show(UIEnums.ESCORTSELECT)
  },
})

export default [
  withShip('empty', undefined, { btnYangFan: '扬帆起航', btnRefresh: '', btnBuy: '', btnDepart: '' }),
  withShip('drawn', 3, {
    rewards: '4.5万 4500 20 20',
    'btnRefresh/price': '20',
    'btnBuy/price': '200',
    'timeNd/timeLbl': '00:25:00',
    btnYangFan: '',
  }),
  withShip('best', 5, { btnBuy: '', btnYangFan: '', 'timeNd/timeLbl': '00:35:00' }),
] satisfies Sample[]
