import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Num } from '#types'
import { pickOne } from '#utils/pickOne.ts'

/** The music of boss waves and of fights against a line-up. */
export const BOSS_THEME = '2101'

/** A fight that runs unattended behind the main screen is silent. */
export function playSound(id: Num): void {
  if (!SceneModel.istrusteeship()) MsgMgr.emit('SOUND', id)
}

export function playOneOf(ids: readonly number[] | undefined): void {
  const id = ids && pickOne(ids)
  if (id !== undefined) playSound(id)
}
