import { ItemTypeEnums } from '#enums/ItemTypeEnums.ts'
import type { ChatLineRecord } from '#managers/chat/messages.ts'
import type { NewsValues } from '#managers/chat/news.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { Num } from '#types'
import { num } from '#utils/num.ts'
import { infoOf, type Player } from './Player.ts'

// The lines that all on a game server or in a guild read: what players write there, and the news of the server itself.

declare module './types.ts' {
  interface World {
    /** The latest lines of the game server, and of each guild. */
    worldChat: ChatLineRecord[]
    guildChat: ById<ChatLineRecord[]>
  }
}

export const MAX_KEPT_LINES = 50
const LEGENDS: readonly number[] = [ItemTypeEnums.ROLE, ItemTypeEnums.GUBAO]
const SYSTEM = 0

export function sayInWorld({ turn, sId }: Player, chatWorld: ChatLineRecord): void {
  const people = turn.everybody.filter(role => role.sId === sId)
  addLine(turn.editWorld(sId, 'worldChat'), chatWorld)
  turn.push(
    people.map(({ uId }) => uId),
    12702,
    { chatWorld },
  )
}

export function sayInGuild({ turn, sId }: Player, guild: number, chatGuild: ChatLineRecord): void {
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

/** What fills a line; unless it says otherwise, the line is about the player himself. */
type Values<K extends keyof NewsValues> = Omit<NewsValues[K], 'name1'> & { name1?: string }

/** Tells everybody on the game server; the line runs over their screens, too. */
export function tellWorld<K extends keyof NewsValues>(player: Player, type: K, values: Values<K>): void {
  sayInWorld(player, newsLine(player, type, values))
}

export function tellGuild<K extends keyof NewsValues>(player: Player, guild: number, type: K, values: Values<K>): void {
  sayInGuild(player, guild, newsLine(player, type, values))
}

function newsLine({ info }: Player, type: number, values: object): ChatLineRecord {
  return { uId: SYSTEM, type, chatExtData: JSON.stringify({ name1: info.baseInfo.name, ...values }) }
}

const LEGENDARY_QUALITY = 5

function isLegend(item: Num = 0): boolean {
  const row = DBMgr.data.itemsDB[item]
  return row !== undefined && LEGENDS.includes(row.type) && row.quality >= LEGENDARY_QUALITY
}

/** Of these items, what everybody has to hear of: heroes and treasures of the highest qualities, but no materials. */
export const legendsAmong = (items: readonly Num[]): number[] => items.filter(isLegend).map(num)

/** The same for heroes or treasures, by their own ids. */
export const legendsById = (ids: readonly number[]): number[] => ids.filter(id => isLegend(DBMgr.idToItemId(id)))
