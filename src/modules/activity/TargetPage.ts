import { showTierDot, type Tier, TierTrack } from '#common/TierTrack.ts'
import { Label, type Node, ProgressBar } from '#engine'
import { TipMgr } from '#managers/TipMgr.ts'
import { HallPage } from './HallPage.ts'
import { onBar, stageOfTarget, type Target } from './targets.ts'

interface TargetTier extends Tier {
  target: Target
}

const CELL_LOOK = { scale: 0.65, y: 4 }

/** A page that rewards targets on the way to ever more of something: some along a bar, the others in a list. */
export abstract class TargetPage extends HallPage {
  /** The atlas with the dots of the bar. */
  protected abstract readonly atlas: string
  protected abstract readonly targets: readonly Target[]
  /** How far the player is, in what the `condition` of the targets counts. */
  protected abstract readonly value: number
  /** Ids of targets. */
  protected abstract readonly claimed: readonly number[]

  private readonly track = new TierTrack<TargetTier>(this.need('LevelsReward/reward'), {
    cell: 'content',
    look: CELL_LOOK,
    claim: ({ target }) => this.claimTier(target),
    draw: (slot, { target }) => this.drawSlot(slot, target),
  })

  protected abstract captionOf(target: Target): string | number
  protected abstract claimTier(target: Target): void
  /** Between 0 and 1. */
  protected abstract barShare(): number
  protected abstract valueText(): string | number
  /** Puts the slots where their targets are on the bar. */
  protected abstract placeSlots(holder: Node, barLength: number): void

  protected get tiers(): readonly Target[] {
    return onBar(this.targets)
  }

  protected showTiers(): void {
    this.track.show(
      this.tiers.map(target => ({
        target,
        prize: target.reward[0],
        stage: stageOfTarget(target, this.value, this.claimed),
      })),
    )
    this.placeSlots(this.need('LevelsReward/reward'), this.bar.length)
  }

  private drawSlot(slot: Node, target: Target): void {
    slot.need('lb_1', Label).text = this.captionOf(target)
    showTierDot(slot.need('dk_vexo_jiedian1'), this.value >= target.condition, this.atlas)
  }

  private get bar(): ProgressBar {
    return this.need('LevelsReward/progressBar', ProgressBar)
  }

  protected showBar(): void {
    this.bar.progress = this.barShare()
    this.need('LevelsReward/lab_pro', Label).text = this.valueText()
  }

  protected showGrandPrize(): void {
    const [prize] = this.tiers.at(-1)?.reward ?? []
    if (prize) TipMgr.itemTip(prize[0])
  }
}
