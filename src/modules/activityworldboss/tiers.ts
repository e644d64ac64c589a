/*
 * Turns damage into rewards on show, for two separate records: the player's own best and the
 * server's highest. The own tiers go through a TierTrack, which is made once by makeTierTrack and
 * then refilled by showTiers with each new info.
 */
import { Stage, stageOf } from '#common/claims.ts'
import { type Tier as Slot, showTierDot, spreadSlots, TierTrack } from '#common/TierTrack.ts'
import { Label, type Node, ProgressBar, Skeleton, Sprite } from '#engine'
import { Tool } from '#koru/utils/Tool.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Num } from '#types'
import type { WorldBossInfo } from './messages.ts'
import { type Tier, tierProgress } from './rules.ts'

// The rewards for damage on the event's screen: the player's own row, and the server's box.

const BAR_LENGTH = 1916

export type TierSlot = Slot & { row: Tier }

export function makeTierTrack(holder: Node, claim: (tier: TierSlot) => void): TierTrack<TierSlot> {
  return new TierTrack<TierSlot>(holder, {
    cell: 'content',
    claim,
    draw: (slot, { row, stage }) => {
      // A claimed tier keeps the same dot as one ready to claim, since both are past UNDER_WAY.
      showTierDot(slot.need('dian'), stage !== Stage.UNDER_WAY)
      slot.need('lb', Label).text = Tool.formatNum(row.damage, 1)
    },
  })
}

export function showTiers(track: TierTrack<TierSlot>, holder: Node, tiers: readonly Tier[], info: WorldBossInfo): void {
  const { harm = 0, rewardList } = info
  // A tier counts as reached from its exact damage on, and only the first entry of its Reward is
  // used as the prize.
  track.show(
    tiers.map(row => ({
      row,
      prize: row.Reward[0],
      stage: stageOf(harm >= row.damage, rewardList?.includes(row.id)),
    })),
  )
  spreadSlots(holder, holder.width)
}

/** Equal steps lead from tier to tier, whatever their damage; the emblem is that of the last one reached. */
export function showDamageBar(panel: Node, damage: number, tiers: readonly Tier[]): void {
  // With tiers at 100 and 300, damage 200 gives next 1 and share 0.5; a step is 958, so the bar is
  // 958 + 479 = 1437 long and the emblem is that of the first tier. Damage 400 gives share 1.5 and
  // length 2395, which counts as full and is cut to 1916.
  const { next, share } = tierProgress(damage, tiers)
  const step = BAR_LENGTH / Math.max(1, tiers.length)
  const length = next * step + step * share
  const isFull = length >= BAR_LENGTH
  const emblem = tiers[isFull ? next : Math.max(0, next - 1)]?.icon
  panel.need('damage', Label).text = Tool.formatNum(damage, 1)
  panel.need('track/bar').width = Math.min(BAR_LENGTH, length)
  panel.need('emblem', Sprite).src = `ui/ActivityWorldBoss#${emblem}`
}

export function showServerBox(box: Node, activity: Num, { maxDamage, topHarmRewardList }: WorldBossInfo): void {
  const tiers = DBMgr.worldBossDamageServerRewardList(activity) ?? []
  const top = maxDamage ?? 0
  const isDue = tiers.some(({ id, damage }) => damage <= top && !topHarmRewardList?.includes(id))
  // The bar covers just the step to the next tier, so it starts again from 0 whenever a tier is
  // reached; beyond the last tier the share exceeds 1 and is capped.
  box.need('progressBar', ProgressBar).progress = Math.min(1, tierProgress(top, tiers).share)
  box.need('damage', Label).text = Tool.formatNum(top, 1)
  box.need('chest', Skeleton).setAnimation(0, isDue ? 'anmation2' : 'animation', true)
}
