import { liveOn } from '#server/guilds/madeUp.ts'
import { join } from '#server/guilds/membership.ts'
import type { Player } from '#server/Player.ts'

/** Takes a player into the first guild of made-up players: for the `edit` of `game.login`. */
export function joinGuild(player: Player): void {
  liveOn(player)
  join(player, { id: 1 }, player.uId)
}
