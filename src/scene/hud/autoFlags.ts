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
const FLAGS = ['auto', 'auto1', 'auto2'] as const
export type AutoFlag = (typeof FLAGS)[number]

const keyOf = (flag: AutoFlag) => `VY_${flag}${UserModel.instance.uId}`

export function storeAutoFlag(flag: AutoFlag, on: boolean): void {
  SceneModel[flag] = on
  platform.storage.set(keyOf(flag), on ? '1' : '0')
}

/** What this player chose on this device. */
export function loadAutoFlags(): void {
  for (const flag of FLAGS) SceneModel[flag] = platform.storage.get(keyOf(flag)) === '1'
}
