/*
 * Draws one product of a limited gift's chain and handles the tap on it. What it shows follows
 * from comparing the product's place, sort, with the number already taken, which is read from
 * UserModel at each use instead of being kept here. The callback given to buyProduct emits an
 * event that the cells listen to, so each redraws itself from the current count.
 */
import { Component } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { GameTool } from '#utils/GameTool.ts'
import { buyProduct, showBuyButton } from './buyProduct.ts'
import { type ChainEntry, contentsOf, isFree } from './chain.ts'

declare module '#types' {
  interface Events {
    /** A product of a chain was taken. */
    REFRESHLIMITEDPACKAGEITEM: []
  }
}

/** The arrow between two products points to the right by itself. */
const ARROWS = {
  right: { scaleX: 1, angle: 0, x: -162, y: -7 },
  left: { scaleX: -1, angle: 0, x: 157, y: 7 },
  down: { scaleX: -1, angle: 90, x: 0, y: 90 },
} as const

/** One product of a chain. */
export class limitGiftItem extends Component implements ListCell<ChainEntry> {
  private entry: ChainEntry | undefined

  override onLoad(): void {
    MsgMgr.on('REFRESHLIMITEDPACKAGEITEM', this.updateView, this)
    this.atEnd(() => MsgMgr.off('REFRESHLIMITEDPACKAGEITEM', this.updateView, this))
    onRequestTap(this.need('btn'), () => this.buy())
  }

  showItem(entry: ChainEntry): void {
    this.entry = entry
    this.updateView()
  }

  /** How many products of the chain the player has taken; nothing once the gift is gone. */
  private get taken(): number | undefined {
    return this.entry && UserModel.instance.limimtGift[this.entry.setId]?.buyNum
  }

  private updateView(): void {
    const { entry, taken } = this
    if (!entry) return
    this.node.active = entry.sort !== undefined
    if (entry.sort === undefined) return
    // Products are taken in the order of sort. With taken at 2, those with sort 1 and 2 are over,
    // 3 is next and gets the red dot if it is free, and 4 is locked, as 2 < 3.
    this.need('over').active = taken === undefined || taken >= entry.sort
    this.need('red').active = taken === entry.sort - 1 && isFree(entry)
    // Once the gift is gone the cell is marked as over and loses its red dot; arrow, goods, button
    // and lock stay as last drawn.
    if (taken === undefined) return
    const { sort, dir, setId } = entry
    this.need('dir').active = dir !== undefined
    if (dir) Object.assign(this.need('dir'), ARROWS[dir])
    GameTool.updateItems(this.need('wupin'), contentsOf(entry, setId))
    showBuyButton(this.need('btn'), entry)
    this.need('lock').active = taken < sort - 1
  }

  private buy(): void {
    const { entry, taken } = this
    if (entry?.sort === undefined || taken === undefined || taken >= entry.sort) return
    if (taken < entry.sort - 1) TipMgr.langTip(2233 /* 请先领取前面的礼包 */)
    else void buyProduct(this, entry.setId, entry.id, () => MsgMgr.emit('REFRESHLIMITEDPACKAGEITEM'))
  }
}
