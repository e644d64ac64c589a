import type { ChatLineRecord } from '#managers/chat/messages.ts'
import type { NewsValues } from '#managers/chat/news.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { infoOf, type Player } from './Player.ts'

// The lines that all on a game server or in a guild read: what players write there, and the news of the server itself.

declare module './types.ts' {
  interface World {
    /** The latest lines of the game server, and of each guild. */
    worldChat: ChatLineRecord[]
    guildChat: ById<ChatLineRecord[]>
  }
}

type Place = Pick<Player, 'turn' | 'sId'>

const MAX_KEPT_LINES = 50
const SYSTEM = 0

export function sayInWorld({ turn, sId }: Place, chatWorld: ChatLineRecord): void {
  const people = turn.everybody.filter(role => role.sId === sId)
  addLine(turn.editWorld(sId, 'worldChat'), chatWorld)
  turn.push(
    people.map(({ uId }) => uId),
    12702,
    { chatWorld },
  )
}

export function sayInGuild({ turn, sId }: Place, guild: number, chatGuild: ChatLineRecord): void {
  const members = turn.everybody.filter(role => role.sId === sId && infoOf(role).slefMember?.guild === guild)
  const lists = turn.editWorld(sId, 'guildChat')
  lists[guild] ??= []
  addLine(lists[guild], chatGuild)
  turn.push(
    members.map(({ uId }) => uId),
    12704,
    { chatGuild },
  )
}

function addLine(lines: ChatLineRecord[], line: ChatLineRecord): void {
  if (lines.push(line) > MAX_KEPT_LINES) lines.shift()
}

/** Tells everybody on the game server: the line runs over the screens, too. Names need no escaping. */
export function tellWorld<K extends keyof NewsValues>(place: Place, type: K, values: NewsValues[K]): void {
  sayInWorld(place, newsLine(type, values))
}

export function tellGuild<K extends keyof NewsValues>(place: Place, guild: number, type: K, values: NewsValues[K]) {
  sayInGuild(place, guild, newsLine(type, values))
}

const newsLine = (type: number, values: object): ChatLineRecord => ({
  uId: SYSTEM,
  type,
  chatExtData: JSON.stringify(values),
})
