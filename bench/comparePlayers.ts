import { type ScrollView, stage } from '#engine'
import type { Figure } from '#src/dev/contract.ts'

const PLAYERS = [
  { heroes: 20, items: 100 },
  { heroes: 200, items: 3000 },
] as const
export type Wealth = (typeof PLAYERS)[number]
export const RICH_PLAYER = PLAYERS[1]

const REPEATS = 30
/** As far as the short lists go. */
const SCROLL = { frames: 100, step: 11 }

export function timed(act: () => void): number {
  const start = performance.now()
  act()
  return performance.now() - start
}

export function scrollDownAndUp(list: ScrollView): void {
  for (let frame = 0; frame <= SCROLL.frames; frame++) {
    list.scrollTo({ y: SCROLL.step * Math.min(frame, SCROLL.frames - frame) })
    stage.step()
  }
}

const median = (values: number[]) => values.sort((a, b) => a - b)[values.length >> 1]!

/** `play` answers the milliseconds for the sort, for the opening without it, and for scrolling. */
export async function comparePlayers(
  play: (player: Wealth) => Promise<number[]>,
  subject: (player: Wealth) => string,
): Promise<Figure[]> {
  const plays: number[][][] = [[], []]
  // the two players take turns, so that whatever else the machine does meets both
  for (let n = 0; n < REPEATS; n++) {
    for (const [k, player] of PLAYERS.entries()) {
      // the first opening only makes or ends the cells by which he differs from the other one
      await play(player)
      plays[k]!.push(await play(player))
    }
  }
  return ['sorts', 'opens', 'scrolls'].flatMap((act, n) =>
    PLAYERS.map((player, k) => ({
      what: `${subject(player)} ${act}`,
      value: median(plays[k]!.map(times => times[n]!)),
      unit: `ms (${act})`,
    })),
  )
}
