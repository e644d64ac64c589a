import { type Node, Sprite } from '#engine'
import { onRequestTap } from '#koru/ui/locks.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Num } from '#types'
import { BoundRows } from '#utils/BoundRows.ts'
import { markCell, Stage } from './claims.ts'
import { ItemView } from './ItemView.ts'

export interface Tier {
  /** The item and its count that the tier's cell shows. */
  prize: readonly Num[] | undefined
  stage: Stage
}

interface Options<T> {
  /** Path in a slot of the node that holds the item cell and takes the tap. */
  cell: string
  /** Further members of each item cell, such as its scale. */
  look?: Partial<ItemView>
  /** A tap on a claimed tier says nothing. */
  isSilentWhenClaimed?: boolean
  /** For a tap on a tier that can be claimed; the cell is locked until the request has ended. */
  claim(tier: T): void
  /** Draws what else a slot shows: caption, dot, marks. */
  draw?(slot: Node, tier: T): void
}

/** A row of rewards along a bar. A tap claims a tier where it can be claimed, and otherwise tells about its item. */
export class TierTrack<T extends Tier> {
  readonly #slots: BoundRows<T>
  readonly #options: Options<T>

  /** The slots are copies of the first child of `holder`. */
  constructor(holder: Node, options: Options<T>) {
    this.#options = options
    this.#slots = new BoundRows(holder, (slot, tier) => onRequestTap(slot.need(options.cell), () => this.#tap(tier())))
  }

  show(tiers: readonly T[]): void {
    const { cell, look, draw } = this.#options
    this.#slots.fill(tiers, (slot, tier) => {
      const [id = 0, num = 0] = tier.prize ?? []
      const view = Object.assign(ItemView.in(slot.need(cell)), { id, num, showtip: false }, look)
      markCell(view, tier.stage)
      draw?.(slot, tier)
    })
  }

  #tap(tier: T): void {
    const { claim, isSilentWhenClaimed } = this.#options
    if (tier.stage === Stage.CLAIMABLE) claim(tier)
    else if (tier.stage !== Stage.CLAIMED || !isSilentWhenClaimed) TipMgr.itemTip(tier.prize?.[0] ?? 0)
  }
}

/** Lights the dot that stands for a tier on the bar. */
export function showTierDot(dot: Node, isReached: boolean, atlas = 'ui/public'): void {
  dot.need('', Sprite).src = `${atlas}#dk_vexo_jiedian${isReached ? 2 : 1}`
}

/** The fill, from 0 to 1, of a bar on which each of these rising targets has an equal share. */
export function evenFill(value: number, targets: readonly number[]): number {
  const next = targets.findIndex(target => target >= value)
  if (next < 0) return targets.length ? 1 : 0
  const previous = targets[next - 1] ?? 0
  return (next + (value - previous) / (targets[next]! - previous || 1)) / targets.length
}

/** Puts each shown slot at the end of its equal share of a bar that begins at the holder's anchor. */
export function spreadSlots(holder: Node, barLength: number): void {
  const slots = holder.children.filter(slot => slot.active)
  for (const [index, slot] of slots.entries()) slot.x = (barLength * (index + 1)) / slots.length
}
