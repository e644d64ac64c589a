/*
 * Draws the entries of two lists of stage types and reports which open one was tapped. The base
 * class does the drawing and the checks, and its two subclasses differ only in the event they
 * send. The selected place lives in the shared model and is written before the event, so listeners
 * can read it there. A tap does not redraw the cells: the mark moves when the list shows its items
 * again.
 */
import { Component, Label, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { int } from '#utils/num.ts'
import { HunDunModel as Model } from './HunDunModel.ts'

/** An entry of a list of stage types that are open on some weekdays only. */
export interface TypeEntry {
  /** Weekdays from 1 to 7, Sunday. */
  sort: readonly number[]
  name: string
  icon: string
}

const SUNDAY = 7
/** Language id before Monday's. */
const BEFORE_MONDAY = 1368
/**
 * The icon is greyed by comparing with the `CLOSED` object itself, so a look must be one of these
 * two and not a copy.
 */
const OPEN = { frame: 1, title: '#ffe9b0', time: '#8ff09a' }
const CLOSED = { frame: 2, title: '#b4b0ac', time: '#9a9692' }

export function isOpenAt({ sort }: TypeEntry, time: number): boolean {
  const now = new Date(time)
  // `getDay` gives 0 for Sunday, which becomes 7 here. Day and hour are read in the device's time
  // zone, and an entry listed for today stays closed until the hour in the setting.
  return sort.includes(now.getDay() || SUNDAY) && now.getHours() >= int(DBMgr.setting('SECRETAREA_TIME'))
}

/** When an entry is open, as its line says. */
export function timeLine(entry: TypeEntry, time: number): string {
  if (isOpenAt(entry, time)) return DBMgr.getLang(1569 /* 今日开启 */)
  // Days 1 and 3 read the texts 1369 and 1371; the first two characters of each are kept and
  // joined with a slash.
  const days = entry.sort.map(day => DBMgr.getLang<number>(BEFORE_MONDAY + day).slice(0, 2))
  return days.join('/') + DBMgr.getLang(1315 /* 可开启 */)
}

abstract class TypeCell extends Component implements ListCell<TypeEntry> {
  private entry: TypeEntry | undefined
  private index = 0

  override onLoad(): void {
    this.node.on('touchend', () => this.choose())
  }

  showItem(entry: TypeEntry, index: number): void {
    const now = UserModel.instance.servertime
    const look = isOpenAt(entry, now) ? OPEN : CLOSED
    this.entry = entry
    this.index = index
    this.need('', Sprite).src = `ui/HunDun#dk_hdmk_xuanzeboss${look.frame}`
    this.need('icon', Sprite).src = `icon/${entry.icon}`
    this.need('icon', Sprite).grey = look === CLOSED
    this.need('name', Label).text = entry.name
    this.need('name').color = look.title
    this.need('time', Label).text = timeLine(entry, now)
    this.need('time').color = look.time
    this.need('selected').active = index === Model.typeSelectIndex
  }

  private choose(): void {
    if (!this.entry) return
    const now = UserModel.instance.servertime
    // Checked again on the tap, because the hour or the day may have changed since the cell was
    // drawn. A closed entry only tells when it opens and leaves the selection as it was.
    if (!isOpenAt(this.entry, now)) return void TipMgr.showTip(timeLine(this.entry, now))
    Model.typeSelectIndex = this.index
    this.announce(this.index)
  }

  protected abstract announce(index: number): void
}

export class HundunTypeItem extends TypeCell {
  protected override announce(): void {
    MsgMgr.emit('HUNDUNTYPEITEM')
  }
}

export class HunduntabItem extends TypeCell {
  protected override announce(index: number): void {
    MsgMgr.emit('HUNDUNTABITEM', index)
  }
}
