import { GUILD_PLAYER as player } from '#src/dev/guilds.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'open to all', player, event: 'GUILDDETAILS', payload: 1 },
  { name: 'asks first', player, event: 'GUILDDETAILS', payload: 2 },
] satisfies Sample[]
