import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import type { WindowId } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { PlayerSetup } from '#model/gm.ts'
import type { WeaponRecord } from '#model/LoginSnapshot.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Wait } from './sample.ts'

// What the sample cases of the artifact's windows share.

export const HOUYI = 1001
/** His artifact has two stars and one recast line; he has the stars for all further ones. */
export const smith: PlayerSetup = { grown: true, team: [HOUYI, 1002, 1013], stars: { [HOUYI]: 12 } }

/** Changes only the client's record, for a look. */
export function pretend(changes: Partial<WeaponRecord>): void {
  Object.assign(UserModel.instance.weaponMap[HOUYI] ?? {}, changes)
}

/** Has the server refine his artifact up to a star. */
export async function refineTo(star: number, wait: Wait): Promise<void> {
  for (let from = UserModel.instance.weaponMap[HOUYI]?.starLv ?? 0; from < star; from++) {
    Http.send(10204, { heroId: HOUYI })
    await wait(0.1)
  }
}

type HeroEvent = 'YIBAOQIANGHUA' | 'YIBAOTUPOTIP' | 'YIBAOJINGCU' | 'YIBAOCHONGZHU' | 'TOTEM'

/** Opens a window that takes a hero's row. */
export function openFor(window: WindowId, event: HeroEvent, hero = HOUYI): void {
  const role = DBMgr.row('RoleDB', hero)
  if (role) UIMgr.dispatch(window, event, role)
}
