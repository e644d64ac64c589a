import { Component, Label, type Node, Skeleton, stopTweens, tween } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import { showIdleFigure } from '../figures.ts'
import { kindOf } from '../rules.ts'
import { clockText, isMe, oreOf, secondsUntil, showOre } from './looks.ts'
import type { OrePointRecord } from './messages.ts'

export const LINE_LENGTH = 300
/** Where the owner's creature pulls an ore to; a visitor's pulls it as far to the left. */
export const LANE_END = 240

/** One point of the gathering map: its ore, and the creature that pulls it from either end. */
export class OreLane extends Component {
  readonly point = this.need('point')
  record: OrePointRecord | undefined
  private readonly gatherer = this.need('gatherer')
  private readonly pirate = this.need('pirate')
  private puller: Node | undefined
  private secondsLeft = 0

  showOre(record: OrePointRecord | undefined): void {
    this.record = record
    const ore = oreOf(record?.oreId)
    stopTweens(this.point)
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

    const line = puller.need('line')
    stopTweens(line)
    line.scaleX = (-side * Math.abs(puller.x - this.point.x)) / LINE_LENGTH
    tween(line).to(this.secondsLeft, { scaleX: 0 }).start()
    tween(this.point)
      .to(this.secondsLeft, { x: side * LANE_END })
      .start()
  }

  /** A second has passed. Answers whether it was the gathering's last. */
  countDown(): boolean {
    if (!this.puller || this.secondsLeft <= 0) return false
    this.showSeconds(this.secondsLeft - 1)
    return this.secondsLeft === 0
  }

  private showSeconds(seconds: number): void {
    this.secondsLeft = seconds
    if (this.puller) this.puller.need('timeLbl', Label).text = clockText(seconds)
  }
}
