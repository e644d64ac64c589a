/*
 * Draws one boss as open or closed and reports taps on him. `showItem` compares his closing time
 * with the server's clock and derives the look, the red dot and the countdown from that. The cell
 * doesn't redraw itself when the time runs out; it emits `GUILDBOSSREST` and leaves the rest to
 * the listeners.
 */
import { Countdown } from '#common/Countdown.ts'
import { Component, Label, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { DateUtil } from '#koru/utils/DateUtil.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { UserModel } from '#model/UserModel.ts'
import { bossRole, GuildBoss } from './GuildBoss.ts'

export interface BossEntry extends Row<'GuildCopyDB'> {
  /** Until when he is open, in milliseconds. */
  closesAt: number
  attempts: number
}

const LOOKS = {
  open: { frame: 'dk_gonghuiboss_xuanze1', name: '#ffeccf', time: '#8fe0a0' },
  closed: { frame: 'dk_gonghuiboss_xuanze2', name: '#b8b2a8', time: '#b8b2a8' },
} as const

/** One boss in the list, with the time for which he is still open. */
export class GuildBossTabItem extends Component implements ListCell<BossEntry> {
  /**
   * Public because the tap event hands over the cell itself, and listeners read the place in the
   * list from it.
   */
  index = 0

  override onLoad(): void {
    this.node.on('touchend', () => MsgMgr.emit('GUILDBOSSTABHANDLE', this))
  }

  showItem(boss: BossEntry, index: number): void {
    this.index = index
    // At the very millisecond of closing he already counts as closed.
    const isOpen = boss.closesAt > UserModel.instance.servertime
    const look = isOpen ? LOOKS.open : LOOKS.closed
    this.need('frame', Sprite).src = `ui/GuildBoss#${look.frame}`
    this.need('name', Label).text = bossRole(boss)?.name ?? ''
    this.need('name').color = look.name
    this.need('time').color = look.time
    this.need('icon', Sprite).src = `icon/${boss.monsterIcon}`
    this.need('icon', Sprite).grey = !isOpen
    this.need('selected').active = index === GuildBoss._selectIndex
    // Marks a boss who can be fought now: attempts that are left don't count once he is closed.
    this.need('red').active = isOpen && boss.attempts > 0
    if (isOpen) Countdown.start(this.need('time'), boss.closesAt, { format, ended: () => MsgMgr.emit('GUILDBOSSREST') })
    else {
      // A countdown begun when the cell showed an open boss would otherwise go on writing over the
      // text set below.
      Countdown.stop(this.need('time'))
      this.need('time', Label).text = format(0)
    }
  }
}

/**
 * Serves both the running countdown and the closed state: zero or less gives the locked text
 * instead of a time.
 */
const format = (seconds: number) => (seconds > 0 ? DateUtil.secondsFormat(seconds) : DBMgr.getLang(1314 /* 未解锁 */))
