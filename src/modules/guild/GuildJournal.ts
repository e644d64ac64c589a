/*
 * Fetches the guild's log once on opening and writes it as rich text, with a date line above the
 * entries of each day. `draw` clones two template nodes into the scroll content, while `logText`
 * makes the words of an entry from a text row and the JSON in its record.
 */
import { clone, Label, type Node, RichText } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { isRecord } from '#utils/record.ts'
import type { GuildLogRecord, LogParams } from './messages.ts'

const ACTOR_COLOR = '#409a43'
const Kind = { REMOVED: 3, OFFICE: 4, RENAMED: 6 } as const

/** What has happened in the guild, by days, the latest first. */
export class GuildJournal extends UIBase {
  private readonly content = this.need('scrollView/view/content')
  private readonly dateTitle = this.need('datetitle')
  private readonly entry = this.need('rizhi')

  override init(): void {
    this.popup = Entrance.POP
    this.tap('dk_common_menhei80', this.hide)
    this.request(12505, {}, ({ guildLogList }) => this.draw(guildLogList ?? []))
  }

  private draw(logs: readonly GuildLogRecord[]): void {
    // Equals no date, so the first entry gets a date line too.
    let lastDay = ''
    this.content.clear()
    this.need('wu').active = !logs.length
    // Copied first, because `reverse` works in place and the list belongs to the caller.
    for (const log of [...logs].reverse()) {
      const time = new Date(log.logTime)
      // The compared string includes the year, though the title shows only month and day.
      // `getMonth` counts from 0, so 9 March becomes 3-9.
      if (time.toDateString() !== lastDay) {
        this.add(this.dateTitle).need('date', Label).text = `${time.getMonth() + 1}-${time.getDate()}`
      }
      lastDay = time.toDateString()
      this.add(this.entry).need('richLbl', RichText).text = `【${time.getHours()}:${time.getMinutes()}】${logText(log)}`
    }
  }

  private add(template: Node): Node {
    const copy = this.content.add(clone(template))
    copy.active = true
    return copy
  }
}

/** Names are other players' words, and the text is a rich one. */
export function logText({ type, ext }: GuildLogRecord): string {
  const { uName1 = '', uName2 = '', gName1 = '', position1, position2 } = readParams(ext)
  const officeName = (position = 0) => DBMgr.data.GuildPostDB[position]?.name ?? ''
  // What follows the actor among the values for the text, in this order; a type not listed here
  // passes the actor alone.
  const more: Readonly<Record<number, readonly string[]>> = {
    [Kind.REMOVED]: [RichText.escape(uName2)],
    [Kind.OFFICE]: [officeName(position1), officeName(position2)],
    [Kind.RENAMED]: [RichText.escape(gName1)],
  }
  const actor = `<color=${ACTOR_COLOR}>${RichText.escape(uName1)}</color>`
  return DBMgr.formatContent(DBMgr.row('GuildjournalDB', type)?.text ?? '', [actor, ...(more[type] ?? [])])
}

/**
 * Broken JSON, or JSON that is no record, gives an empty object, so one bad entry does not stop
 * the whole journal.
 */
function readParams(ext: string): LogParams {
  try {
    const params: unknown = JSON.parse(ext)
    return isRecord(params) ? params : {}
  } catch {
    return {}
  }
}
