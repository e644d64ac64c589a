import { platform } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Sample } from '#src/dev/sample.ts'

/** The player has seen the intro of these stages. */
function openAgain(activity: number): void {
  platform.storage.set(`WorldBoss${UserModel.instance.uId}`, JSON.stringify({ act: activity }))
  UIMgr.show(UIEnums.ACTIVITYWORLDBOSS)
}

export default [
  { name: 'grown', player: { grown: true, day: 2 }, open: () => openAgain(11001) },
  { name: 'newcomer', player: { checkpoint: 503, day: 1 } },
  { name: 'second stage', player: { grown: true, day: 5 }, open: () => openAgain(11002) },
  { name: 'sealed', player: { grown: true, day: 7 }, open: () => openAgain(11002) },
] satisfies Sample[]
