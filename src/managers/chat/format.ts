import { RichText } from '#engine'
import { flog } from '#koru/utils/flog.ts'
import type { TableName } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Num } from '#types'
import { int } from '#utils/num.ts'
import { isRecord } from '#utils/record.ts'
import { DBMgr } from '../DBMgr.ts'
import { ChatNews } from './news.ts'

/** One line of the chat: what a player wrote, or with a `type` above 0 what the server has to tell. */
export interface ChatRecord {
  type?: number
  /** The number of a face in braces stands for that face. */
  content?: string
  /** What fills the server's text, as JSON. */
  chatExtData?: string

  // Added by `format`
  chatExtDataJson?: Record<string, unknown>
  formatcontent?: string
  /** It holds faces. */
  face?: boolean
}

/** The faces are numbered from 1 to this. */
export const FACES = 42

type Values = Record<string, unknown>

/** Names come from players: they must not bring markup of their own. */
const name = (key: string) => (values: Values) => RichText.escape(String(values[key] ?? ''))

/** The names of one or several rows. */
const rows =
  (table: TableName, key: string, column = 'name') =>
  (values: Values) =>
    [values[key] ?? []]
      .flat()
      .map(id => textOf(DBMgr.data[table][String(id)], column))
      .join(',')

function textOf(row: object | undefined, column: string): string {
  return isRecord(row) ? String(row[column] ?? '') : ''
}

const one = name('name1')

/** The server's lines by type: a language text, and what fills it. */
const lines: Readonly<Record<number, readonly [language: number, ...values: ((values: Values) => string)[]]>> = {
  [ChatNews.ARENA_TOP]: [1614, one],
  [ChatNews.HEROES]: [1611, one, rows('RoleDB', 'rIdList', 'alias')],
  [ChatNews.TREASURES]: [1612, one, rows('GubaoDB', 'gIdList')],
  [ChatNews.GUIXU_STOREY]: [1613, one, ({ id }) => SceneModel.guixuName(id as Num)],
  [ChatNews.GUILD_LEADER]: [1615, one],
  [ChatNews.BANQUET]: [1616, one, rows('GuildBanquetDB', 'dishId')],
  [ChatNews.STRONGHOLD]: [1679, rows('strongholdDB', 'shId')],
  [ChatNews.CREATURE]: [1656, one, rows('CreaturroleDB', 'creaturNo')],
  [ChatNews.CREATURE_OF_TWO]: [1657, one, name('name2'), rows('CreaturroleDB', 'creaturNo')],
  [ChatNews.ARTIFACT_LINE]: [1911, one, rows('WeaponRefitDB', 'refitId')],
  [ChatNews.CHEST]: [2208, one, rows('itemsDB', 'itemIdList')],
  [ChatNews.SAGE_SEAT]: [2258, one, name('name2'), name('name3')],
  [ChatNews.SAGE_SEAT_KEPT]: [2259, one, name('name2')],
  [ChatNews.TREASURE_HUNT]: [2305, one, name('name2')],
}

/** The text of a chat line with its markup; empty for a line of the server that says nothing to this client. */
export function format(record: ChatRecord): string {
  if (record.type || record.chatExtData) record.formatcontent = told(record)
  record.formatcontent ??= written(record)
  return record.formatcontent
}

/** A line from outside without what `format` adds, so that it can't bring markup of its own. */
export function unformatted<T extends ChatRecord>(record: T): T {
  return { ...record, formatcontent: undefined, chatExtDataJson: undefined, face: undefined }
}

function told(record: ChatRecord): string {
  const { type = 0 } = record
  record.chatExtDataJson ??= readValues(record.chatExtData)
  const values = record.chatExtDataJson
  // it also tells how far the world map is open
  if (type === ChatNews.STRONGHOLD) {
    const reached = int(values.shId as Num)
    // old lines are read again whenever the chat scrolls
    if (reached > UserModel.instance.maxShId) UserModel.instance.maxShId = reached
    if (!DBMgr.data.strongholdDB[reached]) return ''
  }
  const [language, ...fill] = lines[type] ?? []
  return language ? DBMgr.getLang(language, ...fill.map(value => value(values))) : ''
}

/** What fills a line of the server. */
export function readValues(json = ''): Values {
  try {
    const values: unknown = JSON.parse(json)
    if (isRecord(values)) return values
  } catch {}
  flog.log('chat line without values', json)
  return {}
}

function written(record: ChatRecord): string {
  const text = RichText.escape(record.content ?? '')
  const shown = text.replace(/\{(\d+)\}/g, (code, digits) => {
    const face = Number(digits)
    return face >= 1 && face <= FACES ? `<img src='icon_bq${face}' />` : code
  })
  if (shown !== text) record.face = true
  return shown
}
