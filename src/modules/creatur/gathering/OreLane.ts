import { Component, Label, type Node, Skeleton } from '#engine'
import { secondsUntil } from '#koru/utils/serverClock.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { showIdleFigure } from '../figures.ts'
import { kindOf } from '../rules.ts'
import { clockText, isMe, oreOf, showOre } from './looks.ts'
import type { OrePointRecord } from './messages.ts'

export const LINE_LENGTH = 300
/** Where the owner's creature pulls an ore to; a visitor's pulls it as far to the left. */
export const LANE_END = 240

/** How an ore moves towards its puller: places of the ore, and the length that the line begins with. */
interface Pull {
  from: number
  to: number
  line: number
  begun: number
  ended: number
}

/** One point of the gathering map: its ore, and the creature that pulls it from either end. */
export class OreLane extends Component {
  readonly point = this.need('point')
  record: OrePointRecord | undefined
  private readonly gatherer = this.need('gatherer')
  private readonly pirate = this.need('pirate')
  private puller: Node | undefined
  private pull: Pull | undefined
  private secondsLeft = 0

  showOre(record: OrePointRecord | undefined): void {
    this.record = record
    const ore = oreOf(record?.oreId)
    this.pull = undefined
    this.point.active = !!ore
    if (!record || !ore) return
    this.point.x = record.realDistance
    showOre(this.point, ore)
  }

  /** `owner` is whose home this is. */
  showPuller(owner: number): void {
    const { collectUId, collectCreaturNo, collectUsername, finishTime } = this.record ?? {}
    const kind = collectUId && collectCreaturNo ? kindOf({ creaturNo: collectCreaturNo }) : undefined
    const side = collectUId === owner ? 1 : -1
    const puller = kind && (side > 0 ? this.gatherer : this.pirate)
    this.puller = puller
    for (const figure of [this.gatherer, this.pirate]) figure.active = figure === puller
    if (!kind || !puller) return

    showIdleFigure(puller.need('spine', Skeleton), kind)
    const name = isMe(collectUId) ? '' : `${collectUsername ?? ''}${DBMgr.getLang(1621 /* 的 */)}${kind.name}`
    this.pirate.need('nameLbl', Label).text = name
    this.showSeconds(Math.max(0, secondsUntil(finishTime)))

    const { x } = this.point
    const line = (-side * Math.abs(puller.x - x)) / LINE_LENGTH
    this.pull = { from: x, to: side * LANE_END, line, begun: UserModel.instance.servertime, ended: finishTime ?? 0 }
    this.drawPull()
  }

  override update(): void {
    this.drawPull()
  }

  private drawPull(): void {
    if (!this.pull || !this.puller) return
    const { from, to, line, begun, ended } = this.pull
    const share = ended > begun ? Math.min(1, (UserModel.instance.servertime - begun) / (ended - begun)) : 1
    this.point.x = from + (to - from) * share
    this.puller.need('line').scaleX = line * (1 - share)
  }

  /** Answers whether the gathering has ended since the last call. */
  countDown(): boolean {
    if (!this.puller || this.secondsLeft <= 0) return false
    this.showSeconds(Math.max(0, secondsUntil(this.record?.finishTime)))
    return this.secondsLeft === 0
  }

  private showSeconds(seconds: number): void {
    this.secondsLeft = seconds
    if (this.puller) this.puller.need('timeLbl', Label).text = clockText(seconds)
  }
}
