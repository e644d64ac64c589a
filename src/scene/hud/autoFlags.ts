import { platform } from '#engine'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'

declare module '#types' {
  interface Events {
    /** The settings of auto battle were closed. */
    AUTOHIDE: []
  }
}

/** What plays by itself: the cards, the treasure's ultimate, the creature's skill. */
export type AutoFlag = 'auto' | 'auto1' | 'auto2'

/** The choice holds for this player on this device; the main screen reads it back. */
export function storeAutoFlag(flag: AutoFlag, on: boolean): void {
  SceneModel[flag] = on
  platform.storage.set(`VY_${flag}${UserModel.instance.uId}`, on ? '1' : '0')
}
