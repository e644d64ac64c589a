import { expect } from 'vitest'
import { stage } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { WindowId } from '#koru/ui/window.ts'
import { client } from '../client.ts'
import { game } from '../launch.ts'

// What a player does between the splash and the main screen.

export const start = () => client.tap('Canvas/loading/ui/btn_denglu_kaishiyouxi')
export const inGame = () => stage.find('Canvas/MainUI') !== undefined
/** Whether a part of the start scene can be seen. */
export const sees = (path: string) => client.node(`Canvas/${path}`).activeInTree
export const offersServer = () => game.until(() => expect(sees('loading/ui/server')).toBe(true))

/** Closes a window that has opened by itself, or is about to. */
export async function close(id: WindowId): Promise<void> {
  await client.loaded()
  UIMgr.hide(id)
  client.step()
}

/** Presses start until the account is known, agrees where that is asked, and presses on to the main screen. */
export async function enter(): Promise<void> {
  await game.until(() => expect(sees('loading/ui')).toBe(true))
  if (!sees('loading/ui/server')) {
    start()
    await offersServer()
    await game.pass(3)
  }
  await close(UIEnums.NOTICE)
  if (sees('loading/ui/xieyi') && !sees('loading/ui/xieyi/gou')) client.tap('Canvas/loading/ui/xieyi/dk_common_gouxuan')
  start()
  await game.until(() => expect(inGame()).toBe(true))
}
