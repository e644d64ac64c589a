/*
 * Fills the reward pieces of the sheet: side tabs, a track of three tiers, a short and a long
 * reward strip, and the claim buttons. `STAGES` drives both the track and the button rows, so the
 * three states appear in the same order in each.
 */
import { Stage, showStage } from '#common/claims.ts'
import { showRewardStrip } from '#common/rewardStrip.ts'
import { showTierDot, spreadSlots, type Tier, TierTrack } from '#common/TierTrack.ts'
import { Label } from '#engine'
import { DynamicMenu } from '#koru/ui/DynamicMenu.ts'
import type { Sample } from '#src/dev/sample.ts'

const STAGES = [Stage.CLAIMED, Stage.CLAIMABLE, Stage.UNDER_WAY]
/**
 * Pairs of item id and amount. The ids cycle through 3, 4 and 5, so `items(4)` has the ids 3, 4,
 * 5, 3, each with 10.
 */
const items = (count: number) => Array.from({ length: count }, (_, index) => [3 + (index % 3), 10] as const)

export default [
  {
    name: 'pieces',
    after(root) {
      const tabs = ['闯关有礼', '战力比拼'].map((name, index) => ({ id: index * 100, name, label: '' }))
      new DynamicMenu(root.need('cebian/menueScrv/view/content'), 0, tabs, false)
      const slots = root.need('sheet/track')
      new TierTrack<Tier>(slots, {
        cell: 'content',
        claim() {},
        draw(slot, { stage }) {
          // The slots read 10, 20 and 30.
          slot.need('lb', Label).text = 10 * (slot.index + 1)
          showTierDot(slot.need('dian'), stage !== Stage.UNDER_WAY)
        },
      }).show(STAGES.map(stage => ({ prize: [4, 100], stage })))
      spreadSlots(slots, 800)
      showRewardStrip(root.need('sheet/few'), items(3))
      showRewardStrip(root.need('sheet/many'), items(7))
      // The three rows share one name, so they are collected by a filter. `STAGES` must have an
      // entry for each of them, as the `!` below hides a gap from the type checker.
      const rows = root.need('sheet').children.filter(({ name }) => name === 'row')
      for (const [index, row] of rows.entries()) showStage(row, ['go', 'get', 'geted'], STAGES[index]!)
    },
  },
] satisfies Sample[]
