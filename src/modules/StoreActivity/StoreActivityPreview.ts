/*
 * Draws one row for each event in the model's list, in order of opening time. load sorts the
 * events and hands them to fillRows, and showEvent then fills each row from the event's id and the
 * row's index. The index matters as much as the id: row 0 is treated as the running event, the
 * later ones as still to open.
 */
import { Label, type Node, Sprite } from '#engine'
import { HOUR_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import type { Row } from '#model/db.ts'
import { fillRows } from '#utils/fillRows.ts'
import { GameTool } from '#utils/GameTool.ts'
import { StoreActivityModel } from './StoreActivityModel.ts'
import { StorePage } from './StorePage.ts'

const looks: Partial<Record<number, { picture: string; text: number; color: string }>> = {
  24001: { picture: 'dk_jbfs_huodong01', text: 2198, color: '#f4e9ff' },
  24002: { picture: 'dk_jbfs_huodong02', text: 2199, color: '#dcfaff' },
  24003: { picture: 'dk_jbfs_huodong03', text: 2200, color: '#fff7d7' },
}
/**
 * Used for an id without an entry in looks. Its text of 0 makes showEvent leave lb_3 empty.
 */
const OTHER_LOOK = { picture: 'dk_jbfs_huodong01', text: 0, color: '#FFFFFF' }

const DATE = 'MMdd'

/** The events in the order in which they come. */
export class StoreActivityPreview extends StorePage {
  load(): void {
    const events = StoreActivityModel.instance.activityList
    // Sorts in place, so the array that activityList returned is itself reordered.
    events.sort((a, b) => ActivityModel.activityOpenTime(a.id) - ActivityModel.activityOpenTime(b.id))
    fillRows(this.need('content'), events, showEvent)
  }
}

function showEvent(row: Node, { id }: Row<'activityDB'>, index: number): void {
  const { picture, text, color } = looks[id] ?? OTHER_LOOK
  const end = ActivityModel.activityEndTime(id) ?? 0
  // What ends at night or with the day's refresh still ends on the day before, in every time zone.
  const lastDay = end - DBMgr.refreshHour * HOUR_MS - 1
  // With a refresh hour of 5, an end at 05:00 on the 8th becomes 23:59:59.999 on the 7th, so the
  // 7th is shown as the closing day.
  const [opening, closing] = [ActivityModel.activityOpenTime(id), lastDay].map(time => GameTool.timeFormat(time, DATE))
  row.need('bg', Sprite).src = `imgs/${picture}`
  row.need('dk_common_cbq').active = index === 0
  row.need('lb_1', Label).text = `${opening}~${closing}`
  // Row 0 tells the days until its end and row 1 the days until its opening; from row 2 on the
  // label is hidden, though its text is still set.
  row.need('lb_2').active = index < 2
  row.need('lb_2', Label).text = index
    ? DBMgr.getLang(2231 /* …天后开启 */, ActivityModel.activityOpenRemainderDay(id))
    : DBMgr.getLang(2230 /* …天后结束 */, ActivityModel.activieEndRemainderDay(id))
  row.need('lb_3', Label).text = text ? DBMgr.getLang(text) : ''
  row.need('lb_3').color = color
}
