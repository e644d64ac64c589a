/*
 * Opens the dispatch popup in the states a mission passes through: offered, under way and
 * returned. Offers differ by event and by whether someone is then named for them.
 */
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Sample } from '#src/dev/sample.ts'
import { worldEvent } from '#src/dev/worldEvents.ts'

const HOUYI = 1001

/** A mission as it is offered; with `choose` somebody is named for it. */
const offer = (name: string, eventId: number, choose?: () => number | string | undefined): Sample => ({
  name,
  player: { grown: true },
  event: 'WOLRDPATCH',
  payload: worldEvent(eventId),
  reads: { [choose ? 'btnGray' : 'pulic_btn_yellow']: '' },
  // The choice is made only once the popup is open, when the player's creatures exist to pick
  // from. Object keys are strings, hence the conversion to a number.
  after: () => choose && MsgMgr.emit('WORLDDISPATCHFINISH', Number(choose())),
})

export default [
  offer('any hero', 51501),
  offer('hero', 51501, () => HOUYI),
  offer('creature wanted', 51505),
  offer('creature', 51504, () => Object.keys(UserModel.instance.creaturMap)[0]),
  offer('treasure wanted', 51507),
  offer('talent', 51512),
  offer('friend', 51513, () => HOUYI),
  {
    name: 'away',
    player: { grown: true },
    event: 'WOLRDPATCH',
    // A getter, so the start time is taken from the server clock when the payload is read, not
    // when the module loads.
    get payload() {
      // Server time is in milliseconds, the start in seconds. Having begun an hour ago, the
      // mission shows just under two hours left.
      return worldEvent(51506, { dValue: 999, dStartTime: Math.floor(UserModel.instance.servertime / 1000) - 3600 })
    },
    reads: { pulic_btn_yellow: '', btnGray: '', 'barbg/time': /^01:59:/ },
  },
  {
    name: 'back',
    player: { grown: true },
    event: 'WOLRDPATCH',
    payload: worldEvent(51501, { dValue: HOUYI }),
    reads: { pulic_btn_zi: '', pulic_btn_yellow: '' },
  },
] satisfies Sample[]
