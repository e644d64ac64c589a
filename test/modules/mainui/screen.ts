import { vi } from 'vitest'
import type { Node } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { PlayerSetup } from '#model/gm.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'

/** A node of the main screen. */
export const main = (path: string): Node => client.node('Canvas/MainUI').need(path)

/** Those of the main screen's nodes that can be seen. */
export const shown = (paths: readonly string[]): string[] => paths.filter(path => main(path).activeInTree)

export async function enterCity(setup: PlayerSetup = {}): Promise<void> {
  await game.login(setup, { main: true })
  MsgMgr.emit('GOMAINWAY', true)
  await game.settle()
}

/** Lists the windows that are asked for from now on, in place of opening them. */
export function spyOnWindows(): string[] {
  const opened: string[] = []
  vi.spyOn(UIMgr, 'dispatch').mockImplementation(id => void opened.push(id))
  return opened
}
