/*
 * Opens the world boss page on different days of the event: in the first stage, in the second and
 * when sealed, plus once for a newcomer. Where the intro should count as seen, a mark is stored
 * for that player first.
 */
import { platform } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Sample } from '#src/dev/sample.ts'

/** The player has seen the intro of these stages. */
function openAgain(activity: number): void {
  // The key carries the player's id, so the user must be loaded by then. The mark is written
  // before the page is shown, so that it is there when the page opens.
  platform.storage.set(`WorldBoss${UserModel.instance.uId}`, JSON.stringify({ act: activity }))
  UIMgr.show(UIEnums.ACTIVITYWORLDBOSS)
}

/**
 * The clock drops by a day with each day of a stage: 02天 on day 1, 01天 on day 2, and 01天 again on
 * day 5 in the second stage. The id given to openAgain has to be that of the stage running on the
 * sample's day.
 */
export default [
  {
    name: 'grown',
    player: { grown: true, day: 2 },
    open: () => openAgain(11001),
    reads: {
      'UI_bottom/btnReward': '',
      'UI_top/time': '01天11小时',
      'UI_bottom/damage': '15万',
      'UI_bottom/content/0/content/ItemView/num': '30',
      'UI_bottom/content/0/lb': '3万',
      'UI_bottom/content/3/lb': '18万',
      'UI_bottom/content/5/lb': '50万',
    },
  },
  {
    name: 'newcomer',
    player: { checkpoint: 503, day: 1 },
    reads: { 'UI_top/time': '02天11小时', 'UI_bottom/damage': '0' },
  },
  {
    name: 'second stage',
    player: { grown: true, day: 5 },
    open: () => openAgain(11002),
    reads: {
      'UI_top/time': '01天11小时',
      'UI_bottom/content/0/content/ItemView/num': '60',
      'UI_bottom/content/0/lb': '6万',
      'UI_bottom/content/1/content/ItemView/num': '2',
    },
  },
  {
    name: 'sealed',
    player: { grown: true, day: 7 },
    open: () => openAgain(11002),
    reads: { 'UI_left/btnTask': '', 'UI_bottom/btnBuff': '' },
  },
] satisfies Sample[]
