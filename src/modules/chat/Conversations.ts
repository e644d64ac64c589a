import { platform } from '#engine'
import { Http } from '#koru/net/Http.ts'
import { flog } from '#koru/utils/flog.ts'
import { ChatMgr } from '#managers/ChatMgr.ts'
import { unformatted } from '#managers/chat/format.ts'
import type { PrivateLineRecord } from '#managers/chat/messages.ts'
import { UserModel } from '#model/UserModel.ts'
import { isRecord } from '#utils/record.ts'

type Lines = readonly PrivateLineRecord[]

/** The player's private conversations, as the device keeps them. */
export class Conversations {
  private readonly key = `chat0${UserModel.instance.uId}`
  /** By the contact's id, the oldest line first. */
  private stored = readStore(platform.storage.get(this.key))

  /** All lines with a contact, with those that could not be stored. */
  linesOf(fId: number): Lines {
    const known = this.stored.get(`${fId}`) ?? []
    // the server sends lines again whose read mark it has not got
    const isNew = (line: PrivateLineRecord) => !known.some(other => isSameLine(line, other))
    return [...known, ...(ChatMgr.chats[3][fId] ?? []).filter(isNew)]
  }

  /** Moves a contact's new lines onto the device. Only then is the server told that it may drop them. */
  storeNewLines(fId: number): void {
    if (!ChatMgr.chats[3][fId]?.length) return
    const all = new Map(this.stored).set(`${fId}`, this.linesOf(fId))
    if (!this.write(JSON.stringify(Object.fromEntries(all)))) return
    this.stored = all
    delete ChatMgr.chats[3][fId]
    Http.send(12707, { fId })
  }

  /** Answers whether the device has taken the text: one that is full may fail with or without an error. */
  private write(text: string): boolean {
    try {
      platform.storage.set(this.key, text)
    } catch {
      flog.log('the private conversations could not be stored')
    }
    return platform.storage.get(this.key) === text
  }
}

function isSameLine(one: PrivateLineRecord, other: PrivateLineRecord): boolean {
  return one.sendTime === other.sendTime && one.sendUId === other.sendUId && one.content === other.content
}

/** What can't be read counts as empty. */
function readStore(text: string | undefined): Map<string, Lines> {
  let store: unknown
  try {
    store = JSON.parse(text || '{}')
  } catch {
    flog.log('the private conversations could not be read')
  }
  const entries = isRecord(store) ? Object.entries(store) : []
  return new Map(entries.map(([fId, lines]) => [fId, Array.isArray(lines) ? lines.filter(isLine).map(readLine) : []]))
}

function isLine(line: unknown): line is PrivateLineRecord {
  return isRecord(line) && typeof line.content === 'string'
}

/** A line that was stored after it was drawn may hold its faces as images. No other markup is taken from the device. */
function readLine(line: PrivateLineRecord): PrivateLineRecord {
  const content = line.face ? line.content?.replace(/<img src='icon_bq(\d+)' \/>/g, '{$1}') : line.content
  return { ...unformatted(line), content }
}
