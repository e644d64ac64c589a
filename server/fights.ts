import { Ret } from '#koru/net/Ret.ts'
import { entryOf } from './handlers.ts'
import type { Player } from './Player.ts'
import { ensure } from './refusal.ts'
import type { Fights } from './types.ts'

declare module './types.ts' {
  interface Notes {
    /** The fights under way, one of each mode: the ascent of Kunlun goes on by itself beside any other. */
    fights?: { [M in keyof Fights]?: { ticket: Fights[M]; run: FightRun | undefined } }
  }
}

/** Names the run, week or day to which a fight belongs. */
export type FightRun = number | string

/** Notes that a fight has begun, with what its end has to know. One of the same mode that was left without a result is forgotten. */
export function beginFight<M extends keyof Fights>(player: Player, mode: M, ticket: Fights[M]): void {
  const fight = { [mode]: { ticket, run: runOf(player, mode) } }
  player.notes.fights = { ...player.notes.fights, ...fight }
}

/** Answers what `beginFight` noted, once: a result without a fight of this mode is refused, and so is one from an ended run. */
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
