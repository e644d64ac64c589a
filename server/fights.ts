import { Ret } from '#koru/net/Ret.ts'
import { MINUTE_MS } from '#koru/utils/time.ts'
import { entryOf } from './handlers.ts'
import type { Player } from './Player.ts'
import { ensure } from './refusal.ts'
import type { Fights } from './types.ts'

declare module './types.ts' {
  interface Notes {
    /** The fights under way: one that the player attends to, and maybe one that goes on by itself. */
    fights?: { [M in keyof Fights]?: { ticket: Fights[M]; run: FightRun | undefined } }
  }
}

/** Names the run, week or day to which a fight belongs. */
export type FightRun = number | string

/** Where fights end at a certain hour, the result of one that was begun in time is taken for so long afterwards. */
export const LATE_RESULT_MS = 5 * MINUTE_MS

/** The ascent of Kunlun goes on in the background. */
const UNATTENDED: keyof Fights = 'kunlun'

/** Notes that a fight has begun, with what its end has to know. One that was left without a result is forgotten. */
export function beginFight<M extends keyof Fights>(player: Player, mode: M, ticket: Fights[M]): void {
  const others = Object.entries(player.notes.fights ?? {}).filter(
    ([one]) => (one === UNATTENDED) !== (mode === UNATTENDED),
  )
  player.notes.fights = { ...Object.fromEntries(others), [mode]: { ticket, run: runOf(player, mode) } }
}

/**
 * Answers what `beginFight` noted, once: a result without a fight of this mode is refused, and so is one from an ended run.
 */
export function endFight<M extends keyof Fights>(player: Player, mode: M): Fights[M] {
  const { fights } = player.notes
  const fight = fights?.[mode]
  ensure(fight, '战斗已结束', Ret.BAD_FIGHT)
  ensure(fight.run === runOf(player, mode), '这场战斗所属的赛程已经结束', Ret.FIGHT_OVER)
  delete fights?.[mode]
  return fight.ticket
}

const runOf = (player: Player, mode: keyof Fights): FightRun | undefined =>
  entryOf(player.turn, feature => feature.fightRuns?.[mode])?.(player)
