import type { Node } from '#engine'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import type { PlayerSetup } from '#model/gm.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { giveSouls, HOUYI, reached, type Wanted } from './fixture.ts'

/** Logs in with these souls, and answers their ids. All questions are on again, and a lost request is lost for good. */
export async function withSouls(wanted: readonly Wanted[], items?: PlayerSetup['items']): Promise<number[]> {
  let ids: number[] = []
  await game.login(reached(items))
  await game.edit(player => {
    ids = giveSouls(player, wanted)
  })
  Http.requestNum = 0
  Object.assign(SceneModel, {
    panelheroid: HOUYI,
    heroSoulOneDisboardTip: true,
    heroSoulOneFirmUpTip: true,
    soulRoulRefineConfirmTip: true,
    soulRoulReBacktraceConfirmTip: true,
  })
  return ids
}

export const saved = (id: number | undefined) => game.player.info.soulMap[id ?? 0]!
export const isOpen = (window: string) => UIMgr.isShow(window)

/** Taps, and lets entrances end. */
export async function press(at: string | Node, seconds = 0.5): Promise<void> {
  await game.tap(at)
  await game.pass(seconds)
}

/** Taps, and waits for the replies alone. */
export async function pressQuickly(at: string | Node): Promise<void> {
  client.tap(at)
  await game.settle()
}

export const cellsOf = (list: string): Node[] =>
  client.node(`${list}/view/content`).children.filter(cell => cell.activeInTree)
