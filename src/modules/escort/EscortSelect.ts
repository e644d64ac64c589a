/*
 * Lets the player draw, redraw or buy the ship for the next voyage, edit the team, and depart. The
 * server picks the ship; its reply is stored in `Escort.serverDataMap` first, and then the
 * highlight runs round the slots until it stops on that ship. Buttons, prices and rewards are
 * derived from the stored ship by `showShip`, which therefore has to run after the data changes.
 * Drawing, buying, departing and team editing are refused while a request is pending or the
 * highlight is moving.
 */
import { Label, type Node, Skeleton, Sprite } from '#engine'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { TeamEnums } from '#enums/TeamEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { isLocked, lockDuringRequest } from '#koru/ui/locks.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DateUtil } from '#koru/utils/DateUtil.ts'
import { MINUTE } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { fillRow } from '#modules/tips/rewardList.ts'
import { Escort } from './Escort.ts'
import type { ShipRecord } from './messages.ts'
import { bestShipPrice, refreshPrice, shipRows } from './rules.ts'

const STEP_SECONDS = 0.06
/** The highlight passes so many ships before it looks for the drawn one. */
const MAX_ROLL_COUNT = 10
const TEAM_SIZE = 3
const REWARDS_WIDTH = 500
const BEST_SHIP_EFFECT = 'uiEft_ysxg_gj'
/** The first draw is free, and each one raises the price of the next: a reopened window waits for the last one, too. */
const shipLock = {}

/** Draws the ship of the next voyage, and sends it off. */
export class EscortSelect extends UIBase {
  /**
   * `escortIds` and `slots` share one order: `escortIds[0]` belongs to the node `ship1`. A further
   * row in the table needs a further `ship` node in the layout.
   */
  private readonly escortIds = shipRows().map(({ id }) => id)
  private readonly slots = this.escortIds.map((_, index) => this.need(`ship${index + 1}`))
  private readonly effect = this.need('effectBoom', Skeleton)
  /** The highlighted slot, from 1 on. */
  private currentIndex = -1
  /**
   * Stays undefined until the first roll, which is how `roll` recognises it.
   */
  private targetIndex: number | undefined
  private rollCount = 0
  private rolling = false

  override init(): void {
    this.popup = Entrance.POP
    this.effect.node.active = false
    this.tap('dk_common_menhei80', this.hide)
    this.tap('btnYangFan', this.refresh)
    this.tap('btnRefresh', this.refresh)
    this.tap('btnBuy', this.buyBest)
    this.tap('btnDepart', this.depart)
    this.tap('btnTeam', this.editTeam)
    for (const [index, slot] of this.slots.entries()) {
      const { name = '', image = '' } = shipRows()[index] ?? {}
      slot.need('ship', Sprite).src = `ui/escort#${image}`
      slot.need('name', Label).text = name
      this.tap(slot, () => this.preview(slot))
    }
    this.showShip()
  }

  private get ship(): ShipRecord | null | undefined {
    return Escort.serverDataMap?.escort
  }

  /**
   * The lock covers the request, and `rolling` covers the animation that follows the reply.
   */
  private get isBusy(): boolean {
    return this.rolling || isLocked(shipLock)
  }

  /**
   * Slot numbers begin at 1, so the number of slots is also the number of the last one. This
   * relies on `shipRows` listing the best ship last.
   */
  private get isBestChosen(): boolean {
    return this.currentIndex === this.slots.length
  }

  /** The window was reopened while its ship was being drawn. */
  override flushData(): void {
    if (!this.rolling) this.showShip()
  }

  private showShip(): void {
    const { ship } = this
    const row = ship?.id ? DBMgr.row('EscortDB', ship.id) : undefined
    // `indexOf` counts from 0 and slots from 1, hence the added 1: the third id highlights slot 3.
    if (row) this.highlight(this.escortIds.indexOf(row.id) + 1)
    for (const name of ['timeNd', 'btnRefresh', 'btnDepart', 'rewards']) this.need(name).active = row !== undefined
    for (const name of ['btnYangFan', 'unSelectLbl']) this.need(name).active = !row
    // Buying the best ship is offered only once some ship is drawn, and no longer when that ship
    // is the best.
    this.need('btnBuy').active = row !== undefined && !this.isBestChosen
    this.need('btnBuy/price', Label).text = bestShipPrice()
    this.need('btnRefresh/price', Label).text = refreshPrice(ship?.refreshNum)
    if (!row) return
    fillRow(this.need('rewards'), row.rewards1, REWARDS_WIDTH)
    this.need('timeNd/timeLbl', Label).text = DateUtil.secondsFormat(row.time * MINUTE)
  }

  private highlight(index: number): void {
    this.currentIndex = index
    for (const [place, slot] of this.slots.entries()) slot.need('selected').active = place + 1 === index
  }

  private refresh(): void {
    if (this.isBusy) return
    if (this.isBestChosen) {
      TipMgr.langTip(1950 /* 已经是最好的云舟了 */)
      return
    }
    const refreshes = this.ship?.refreshNum ?? 0
    // Gold is checked only if a ship is already drawn and at least one refresh is counted;
    // otherwise the request goes out without this check.
    if (this.ship?.id && refreshes > 0 && !TipMgr.checkItem(ItemEnums.GOLD, refreshPrice(refreshes))) return
    const roll = this.whileOpen(this.roll)
    lockDuringRequest(shipLock, () =>
      Http.send(14003, {}, ({ escort }) => {
        // The new ship is stored even if the window has closed meanwhile; only the animation goes
        // through `whileOpen`.
        this.keepShip(escort)
        roll(escort)
      }),
    )
  }

  private keepShip(escort: ShipRecord): void {
    if (Escort.serverDataMap) Escort.serverDataMap.escort = escort
  }

  private roll(escort: ShipRecord): void {
    // The first roll begins at slot 1; later ones go on from the slot highlighted last.
    if (this.targetIndex === undefined) this.currentIndex = 1
    this.targetIndex = this.escortIds.indexOf(escort.id ?? 0) + 1
    this.rollCount = 0
    this.rolling = true
    this.schedule(this.rollOn, STEP_SECONDS)
  }

  private readonly rollOn = (): void => {
    for (const slot of this.slots) slot.need('shipGray').active = true
    this.highlight(this.currentIndex)
    // Both conditions must hold. With four ships, a roll from slot 1 to slot 3 passes slot 3 at
    // count 10, which is not yet above the limit, and stops there at count 14, on the fifteenth
    // step.
    if (this.rollCount > MAX_ROLL_COUNT && this.currentIndex === this.targetIndex) {
      this.unschedule(this.rollOn)
      this.rolling = false
      this.finish()
      return
    }
    // Wraps round from the last slot to the first: with four slots, 4 becomes (4 % 4) + 1 = 1.
    this.currentIndex = (this.currentIndex % this.slots.length) + 1
    this.rollCount++
  }

  /**
   * Common end of a roll and of a purchase: it redraws the controls from the stored ship, and
   * plays the effect over the last slot if the best ship was won.
   */
  private finish(): void {
    this.showShip()
    if (!this.isBestChosen) return
    const { effect } = this
    effect.node.active = true
    effect.node.x = this.slots.at(-1)?.x ?? 0
    effect.setCompleteListener(() => {
      effect.node.active = false
      this.showShip()
    })
    effect.setAnimation(0, BEST_SHIP_EFFECT, false)
  }

  private buyBest(): void {
    if (this.isBusy || !TipMgr.checkItem(ItemEnums.GOLD, bestShipPrice())) return
    // A bought ship is known beforehand, so the highlight jumps to it without a roll.
    const show = this.whileOpen((escort: ShipRecord) => {
      this.highlight(this.escortIds.indexOf(escort.id ?? 0) + 1)
      this.finish()
    })
    lockDuringRequest(shipLock, () =>
      Http.send(14004, {}, ({ escort }) => {
        this.keepShip(escort)
        show(escort)
      }),
    )
  }

  private depart(): void {
    const data = Escort.serverDataMap
    if (this.isBusy || !data) return
    if (!this.ship?.id) {
      TipMgr.langTip(1872 /* 请先选择一艘云舟 */)
      return
    }
    // A missing team gives no heroes. An empty id list splits into one empty entry, which is still
    // fewer than three.
    const heroes = UserModel.instance.getTeam(TeamEnums.TYPE21)?.teamHeroIdList.split(',') ?? []
    // The full team is demanded only before the very first voyage; once `totalEscortNum` is above
    // 0, this check is passed with fewer heroes.
    if (data.totalEscortNum <= 0 && heroes.length < TEAM_SIZE) {
      TipMgr.langTip(1886 /* 请先布置好三名英雄的护… */)
      return
    }
    const leave = this.whileOpen(this.hide)
    lockDuringRequest(shipLock, () =>
      Http.send(14005, {}, ({ escort, escortNum }) => {
        // The shared data is updated before the event goes out, so listeners find the ship that
        // has just departed.
        if (Escort.serverDataMap) Object.assign(Escort.serverDataMap, { escort, escortNum })
        MsgMgr.emit('ESCORTSHIPSELECTDEPARTHANDLE')
        leave()
      }),
    )
  }

  private editTeam(): void {
    if (this.isBusy) return
    UIMgr.dispatch(UIEnums.NEWEMBATTLE, 'NEWEMBATTLE', {
      type: TeamEnums.TYPE21,
      save: true,
      bg: DBMgr.setting('ARENA_SCENE'),
      cb: () => UIMgr.hide(UIEnums.NEWEMBATTLE),
    })
  }

  private preview(slot: Node): void {
    // Reads the slot number from the last character of the node's name, so `ship3` gives 3. This
    // holds for up to nine ships.
    const index = Number(slot.name.at(-1))
    const shipId = this.escortIds[index - 1]
    // The highlighted ship has no preview; a tap on it does nothing.
    if (index === this.currentIndex || !shipId) return
    UIMgr.dispatch(UIEnums.ESCORTSHIPPREVIEW, 'ESCORTSHIPPREVIEW', { shipId })
  }
}
