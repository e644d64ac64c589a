import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { PlayerSetup } from '#model/gm.ts'
import type { Player } from '#server/kit.ts'
import type { HangUp } from '#src/HangUp.ts'
import { MainUI } from '#src/MainUI.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'

export const strip = (): HangUp => client.get('Canvas/MainUI', MainUI)._hangup
export const isOpen = (id: string) => UIMgr.isShow(id)
export const isInputBlocked = () => client.node('Canvas').children.some(({ name }) => /allMask|Blocker/.test(name))

/** Marks the boxes of the checkpoints that he has passed as claimed. */
export function claimBoxes({ info: { mainLineInfoResult: line } }: Player): void {
  line.boxAwardIdList = DBMgr.checkpointrewards.flatMap(({ id }) => (id <= line.maxCheckpointId ? id : []))
}

/** On the strip, with the march under way. */
export async function enterStrip(setup: PlayerSetup = {}, edit?: (player: Player) => void): Promise<void> {
  await game.login(setup, { main: true, edit })
  await game.pass(1.1)
}
