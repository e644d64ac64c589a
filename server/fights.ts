import { Ret } from '#koru/net/Ret.ts'
import type { Player } from './Player.ts'
import { ensure } from './refusal.ts'
import type { Fights } from './types.ts'

declare module './types.ts' {
  interface Notes {
    /** The ticket of the fight under way, under its mode. */
    fight?: Partial<Fights>
  }
}

/** Notes that a fight has begun, with what its end has to know. A fight that was left without a result is forgotten. */
export function beginFight<M extends keyof Fights>({ notes }: Player, mode: M, ticket: Fights[M]): void {
  notes.fight = { [mode]: ticket }
}

/** Answers what `beginFight` noted, once: a result without a fight of this mode is refused. */
export function endFight<M extends keyof Fights>({ notes }: Player, mode: M): Fights[M] {
  const ticket = notes.fight?.[mode]
  ensure(ticket !== undefined, '战斗已结束', Ret.BAD_FIGHT)
  delete notes.fight
  return ticket
}
