/*
 * Shows one ore point and lets the player send a creature to gather there or to rob whoever
 * gathers. The opening message gives the home and the point; a request then adds the player's
 * creatures and the one at work. Selecting a creature changes the shown time and the total
 * aptitude that is compared before the order goes out. A timer counts a running gathering down and
 * closes the window at its end.
 */
import { Label, type Node } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { secondsUntil } from '#koru/utils/serverClock.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Events } from '#types'
import { showCard } from '../cards.ts'
import { aptitudeSum, WorkState } from '../rules.ts'
import { clockText, isMe, itemNameOf, oreOf, showOre } from './looks.ts'
import type { Gatherer, OrePointRecord, PointDetails } from './messages.ts'
import { gatherSeconds, robSeconds, speedOf } from './rules.ts'

/** One ore point: what it yields, who gathers it, and whom the player can send. */
export class CreaturGatherInfos extends UIBase {
  private readonly cells = this.need('creatures').children
  private home = 0
  private point: OrePointRecord = { point: 0, distance: 0, realDistance: 0 }
  private details: PointDetails = {}
  private selected: Gatherer | undefined
  /** Seconds that the running gathering has left, now and when the window opened. */
  private _surplustime = 0
  private openLeftTime = 0
  /** Seconds that a robbery would take, and whether the label shows those. */
  private _upStartTime = 0
  private upTime = false
  /** The total aptitudes of the creature that gathers now, and of its challenger. */
  private _gathererZz = 0
  private _pirateZz = 0

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('CREATURGATHERINFOS', this.updateView)
    this.hear('CREATURGATHERCB', this.returnToMap)
    this.tap('dk_common_menhei80', this.hide)
    this.tapRequest('btnGather', this.on_btnGather_tap)
    for (const [index, cell] of this.cells.entries()) this.tap(cell, () => this.select(index))
  }

  updateView({ uid, itemData }: Events['CREATURGATHERINFOS'][0]): boolean {
    const ore = oreOf(itemData.oreId)
    if (!ore) return false
    this.home = uid
    this.point = itemData
    showOre(this.need('ore'), ore, true)
    this.need('nameLbl', Label).text = itemNameOf(ore)
    // Sets the remaining time that `updateTimer` needs: at 0 its ticks do nothing.
    this.updateFinshTime()
    this.flushData()
    this.schedule(() => this.updateTimer(), 1)
    return true
  }

  override flushData(): void {
    const { home: uId, point } = this
    this.request(13710, { uId, point: point.point, oreId: point.oreId ?? 0 }, details => {
      this.details = details
      // The reply brings new objects, so the selection is found again by id; `updateCreaturList`
      // compares by identity and would miss the old one. A creature absent from the reply is
      // deselected.
      this.selected = details.creaturList?.find(({ id }) => id === this.selected?.id)
      this.updateCreaturList()
      const { creatur, collectName } = details
      // A creature of the home's owner goes on the gatherer's side, any other on the pirate's.
      if (creatur?.uId === uId) this.updateGatherCard(creatur, collectName)
      else if (creatur) this.updatePirateCard(creatur, collectName)
    })
  }

  updateCreaturList(): void {
    const creatures = this.details.creaturList ?? []
    this.need('empty').active = !creatures.length
    for (const [index, cell] of this.cells.entries()) {
      const creature = creatures[index]
      cell.active = !!creature
      if (!creature) continue
      showCard(cell, creature)
      cell.need('tag').active = creature.workState === WorkState.GATHERING
      cell.need('selected').active = creature === this.selected
    }
  }

  private select(index: number): void {
    const creature = this.details.creaturList?.[index]
    if (!creature || creature.workState === WorkState.GATHERING) return
    if (isMe(this.details.collectuId)) return void TipMgr.langTip(1731 /* 你的灵兽已在这里采集 */)
    this.selected = creature
    this.updateCreaturList()
    if (isMe(this.home)) this.updateGatherCard(creature)
    else this.updatePirateCard(creature)
    this.updateFinshTime()
  }

  updateGatherCard(creature: Gatherer, name?: string | null): void {
    this.showSide(this.need('gatherer'), creature, name)
  }

  updatePirateCard(creature: Gatherer, name?: string | null): void {
    this.showSide(this.need('pirate'), creature, name)
  }

  private showSide(side: Node, creature: Gatherer, name: string | null | undefined): void {
    side.need('card').active = true
    showCard(side.need('card'), creature)
    side.need('nameLbl', Label).text = name ?? ''
    // The card's side follows the home, but the total follows who gathers now: a robber already at
    // work has his card on the pirate's side and his total in `_gathererZz`.
    if (creature.uId === this.details.collectuId) this._gathererZz = aptitudeSum(creature)
    else this._pirateZz = aptitudeSum(creature)
  }

  /**
   * A free point shows how long a gathering would take, with or without a selection. A busy one
   * shows the time left, or, once a creature is selected, the time of a robbery, which the next
   * tick of `updateTimer` displays.
   */
  updateFinshTime(): void {
    const { point, selected } = this
    const ore = oreOf(point.oreId)
    if (!point.finishTime) {
      if (ore) this.showSeconds(gatherSeconds(ore, point.distance, selected))
    } else if (!selected) {
      this._surplustime = secondsUntil(point.finishTime)
      this.openLeftTime = this._surplustime
      this.showSeconds(this._surplustime)
    } else {
      // Adds the way covered since `openLeftTime` was noted: a distance of 100, 10 seconds gone
      // and a speed of 2 give 120.
      const x = point.realDistance + (this.openLeftTime - this._surplustime) * speedOf(selected)
      this._upStartTime = robSeconds(x, isMe(this.home), selected)
      this.upTime = true
    }
  }

  updateTimer(): void {
    // Without a running gathering there is nothing to count, and the window must not close by
    // itself.
    if (this._surplustime <= 0) return
    const left = Math.max(0, secondsUntil(this.point.finishTime))
    // Uses the seconds that really passed, even if a tick came late: from 30 left to 28, the value
    // grows by 2.
    this._upStartTime += this._surplustime - left
    this._surplustime = left
    this.showSeconds(this.upTime ? this._upStartTime : left)
    if (left === 0) this.hide()
  }

  private showSeconds(seconds: number): void {
    this.need('timeLbl', Label).text = clockText(seconds)
  }

  /**
   * Without a selection, the button closes the window if the player already gathers here, and
   * otherwise asks for a choice. With one, an occupied point is refused only to a lower total
   * aptitude; an equal one may go.
   */
  on_btnGather_tap(): void {
    const { collectuId } = this.details
    if (!this.selected) {
      if (isMe(collectuId)) this.hide()
      else TipMgr.langTip(1730 /* 请先选择一只灵兽 */)
    } else if (collectuId && this._pirateZz < this._gathererZz) TipMgr.langTip(1701 /* 资质低于对方的灵兽，… */)
    else {
      const order = { creaturId: this.selected.id, collectUId: this.home, collectPoint: this.point.point }
      this.request(13706, order, this.returnToMap)
    }
  }

  private returnToMap(): void {
    this.hide()
    MsgMgr.emit('CREATURGATHERSBMAP', this.home)
  }
}
