/*
 * Shows the day's gains for a player who has none yet, and for one who has just claimed what had
 * built up.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import type { Sample, Wait } from '#src/dev/sample.ts'

/** Claims what is waiting, so that the day has brought something. */
async function harvest(wait: Wait): Promise<void> {
  Http.send(14078)
  Http.send(15414, { type: 1 })
  Http.send(10113)
  // The three requests go out together, and the view is shown only after this wait, so that it
  // finds their gains already counted.
  await wait()
  UIMgr.show(UIEnums.EVERYDAYRESACT)
}

export default [
  { name: 'nothing yet', player: { checkpoint: 110 } },
  { name: 'after a harvest', player: { checkpoint: 206, day: 9 }, open: harvest },
] satisfies Sample[]
