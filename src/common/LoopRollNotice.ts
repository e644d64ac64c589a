import { Component, RichText, tween } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { LoopNotice } from '#model/LoginSnapshot.ts'
import { UserModel } from '#model/UserModel.ts'
import type { NoticeChange } from '#model/user/offers.ts'
import { mayLinesRun } from './runningLines.ts'

/** Pixels in a second. */
const SPEED = 150
/** Seconds between two looks for a notice that is due. */
const LOOK_TIME = 1

interface RollNoticeEntry {
  record: LoopNotice
  /** It rolls now. */
  stat: boolean
  /** Seconds until it may roll again; they count once it has rolled by. */
  intervalTime: number
}

/** The bar in which the server's notices roll by, each again and again while it holds. */
export class LoopRollNotice extends Component {
  private readonly rollNotice = this.need('rollNotice')
  private readonly mask = this.need('rollNotice/mask')
  private readonly text = this.need('rollNotice/mask/rt_1', RichText)
  /** In a ring: the last one that is due rolls first, and after each roll the first one moves to the end. */
  private ring: RollNoticeEntry[] = []
  private running = false
  private lookTime = 0

  /** Takes the notices that the login brought. */
  init(): void {
    const { loopNoticeMap, servertime } = UserModel.instance
    this.ring = Object.values(loopNoticeMap)
      .filter(({ endTime }) => endTime > servertime)
      .sort((a, b) => a.id - b.id)
      .map(entryOf)
    this.node.active = true
  }

  override onEnable(): void {
    this.text.node.x = this.mask.width / 2
    this.rollNotice.active = this.running
    MsgMgr.on('ROLLNOTICEUPDATE', this.change, this)
  }

  override onDisable(): void {
    MsgMgr.off('ROLLNOTICEUPDATE', this.change, this)
  }

  private change({ value, loopNotice }: { value: NoticeChange; loopNotice: LoopNotice }): void {
    const at = this.ring.findIndex(({ record }) => record.id === loopNotice.id)
    const held = this.ring[at]
    if (value === 3) this.ring = this.ring.filter(entry => entry !== held)
    else if (!held) this.ring.push(entryOf(loopNotice))
    else if (value === 2) held.record = loopNotice
    else this.ring[at] = entryOf(loopNotice)
  }

  override update(dt: number): void {
    for (const entry of this.ring) if (!entry.stat && entry.intervalTime > 0) entry.intervalTime -= dt
    if (!this.running && !this.ring.length) return
    const mayRun = mayLinesRun()
    // the text rests while its bar is away
    this.rollNotice.active = this.running && mayRun
    if (this.running || !mayRun) return
    if (this.lookTime > 0) {
      this.lookTime -= dt
      return
    }
    this.lookTime = LOOK_TIME
    this.rollNext()
  }

  /** The next one rolls by, or the bar goes away until one is due. */
  private rollNext(): void {
    const now = UserModel.instance.servertime
    this.ring = this.ring.filter(({ record }) => record.endTime > now)
    const due = this.ring.findLast(
      ({ stat, intervalTime, record }) => !stat && intervalTime <= 0 && record.startTime <= now,
    )
    this.running = due !== undefined
    this.rollNotice.active = this.running
    if (due) this.roll(due)
  }

  private roll(entry: RollNoticeEntry): void {
    const { node } = this.text
    this.text.text = entry.record.content
    entry.stat = true
    entry.intervalTime = entry.record.intervalTime
    const way = node.width + this.mask.width
    node.x = this.mask.width / 2
    tween(node)
      .by(way / SPEED, { x: -way })
      .call(() => {
        entry.stat = false
        const [first, ...rest] = this.ring
        if (first) this.ring = [...rest, first]
        this.rollNext()
      })
      .start()
  }
}

function entryOf(record: LoopNotice): RollNoticeEntry {
  return { record, stat: false, intervalTime: 0 }
}
