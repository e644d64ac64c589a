import { Component, Label, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { DateUtil } from '#koru/utils/DateUtil.ts'
import { SECOND_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { bossRole, GuildBoss } from './GuildBoss.ts'
import type { GuildBossState } from './messages.ts'

type Entry = Row<'GuildCopyDB'> & Partial<Pick<GuildBossState, 'copyInfoMap' | 'extraMap'>>

const LOOKS = {
  open: { frame: 'dk_gonghuiboss_xuanze1', name: '#ffeccf', time: '#8fe0a0' },
  closed: { frame: 'dk_gonghuiboss_xuanze2', name: '#b8b2a8', time: '#b8b2a8' },
} as const

/** One boss in the list, with the time for which he is still open. */
export class GuildBossTabItem extends Component implements ListCell<Entry> {
  index = 0
  private secondsLeft = 0
  private wait = 0

  override onLoad(): void {
    this.node.on('touchend', () => MsgMgr.emit('GUILDBOSSTABHANDLE', this))
  }

  showItem(boss: Entry, index: number): void {
    this.index = index
    this.wait = 0
    this.secondsLeft = Math.floor((boss.copyInfoMap?.[boss.id] ?? 0) / SECOND_MS)
    const isOpen = this.secondsLeft > 0
    const look = isOpen ? LOOKS.open : LOOKS.closed
    this.need('frame', Sprite).src = `ui/GuildBoss#${look.frame}`
    this.need('name', Label).text = bossRole(boss)?.name ?? ''
    this.need('name').color = look.name
    this.need('time').color = look.time
    this.need('icon', Sprite).src = `icon/${boss.monsterIcon}`
    this.need('icon', Sprite).grey = !isOpen
    this.need('selected').active = index === GuildBoss._selectIndex
    this.need('red').active = isOpen && (boss.extraMap?.[boss.id] ?? 0) > 0
    this.showTime()
  }

  private showTime(): void {
    this.need('time', Label).text =
      this.secondsLeft > 0 ? DateUtil.secondsFormat(this.secondsLeft) : DBMgr.getLang(1314 /* 未解锁 */)
  }

  override update(dt: number): void {
    if (this.secondsLeft <= 0) return
    if (this.wait > 0) {
      this.wait -= dt
      return
    }
    this.wait = 1
    this.secondsLeft--
    this.showTime()
    if (this.secondsLeft === 0) MsgMgr.emit('GUILDBOSSREST')
  }
}
