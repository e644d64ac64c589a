import { guildOf } from '#server/guilds/guilds.ts'
import { liveOn } from '#server/guilds/madeUp.ts'
import { join, removeMember } from '#server/guilds/membership.ts'
import type { Player } from '#server/Player.ts'

/** Takes a player into the first guild of made-up players: for the `edit` of `game.login`. */
export function joinGuild(player: Player): void {
  liveOn(player)
  if (!guildOf(player, player.uId)) join(player, { id: 1 }, player.uId)
}

/** Grown players are in a guild. */
export function leaveGuild(player: Player): void {
  const guild = guildOf(player, player.uId)
  if (guild) removeMember(player, guild, player.uId)
}
