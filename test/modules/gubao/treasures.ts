import { marks, type Node } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import type { PlayerSetup } from '#model/gm.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'

export const CARD = 1_000_000
export const FRAGMENT = 32_000
/** Where treasures have opened, and where their cultivation has too. */
export const [COLLECTING, CULTIVATING] = [305, 506]

/** Logs in a player who has treasures with these stars. */
export function loginWith(stars: ById<number>, items: PlayerSetup['items'] = {}, checkpoint = CULTIVATING) {
  const records = Object.entries(stars).map(([id, starLv = 1]) => [id, { id: Number(id), lv: 0, starLv }])
  return game.login(
    { checkpoint, items },
    { edit: ({ info }) => Object.assign(info.gubaoMap, Object.fromEntries(records)) },
  )
}

const cells = () => client.cells(`${UIEnums.GUBAO}:gubao/scrollView`)
export const listed = () => cells().map(cell => marks(cell).gubaoId)
export const cellOf = (id: number): Node => cells().find(cell => marks(cell).gubaoId === id)!

/** Taps, and waits until the window that it opens has come in. */
export async function press(at: string | Node, seconds = 0.6): Promise<void> {
  await game.tap(at)
  await game.pass(seconds)
}
