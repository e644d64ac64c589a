/*
 * Runs the page that rewards cleared tower storeys, with targets in a list and along a bar. start
 * fetches the highest storey and the claimed ids, and everything drawn follows from these two
 * fields. Each list cell gets a ready-made record and sends its own claim, then reports back
 * through the record's callback. Claims on the bar are sent by the page itself.
 */
import { Stage, sortByStage } from '#common/claims.ts'
import type { Node } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import { TargetPage } from './TargetPage.ts'
import { listed, stageOfTarget, storeyPlace, type Target, TOWER_EVENT, towerTargets } from './targets.ts'

/** A target of the list, as its cell shows it. */
export interface StoreyTarget {
  /**
   * A snapshot taken when the list is built. The three flags at the end come from a single stage,
   * so no two of them are true together.
   */
  id: number
  activity: number
  maxStorey: number
  /** Tells the page that it was claimed. */
  cb(id: number): void
  isGet: boolean
  isCanGet: boolean
  isNotReached: boolean
}

/** Rewards for the storeys of the Guixu tower that the player has cleared. */
export class GuixuActivity extends TargetPage {
  protected override readonly returnsToOpener = true
  protected readonly atlas = 'ui/guixuactivity'
  protected claimed: readonly number[] = []
  private maxStorey = 0
  private readonly list = this.need('scrollView', UIScrollView<StoreyTarget>)

  protected get curActivityId(): number | undefined {
    return ActivityModel.getTemplateCurActivity(TOWER_EVENT)
  }

  protected get targets(): readonly Target[] {
    return towerTargets(this.stage)
  }

  override init(): void {
    super.init()
    this.tap('icon_gxcg_zixuan', this.showGrandPrize)
    this.bindGoButton('btn_go_guixu', UIEnums.GUIXU)
  }

  override start(): void {
    const aId = this.curActivityId
    if (!aId) return
    this.request(13206, { aId }, ({ maxStorey, awardIdList }) => {
      // Both fields must be set before the calls below, since stages, captions and fill are
      // computed from them.
      this.maxStorey = maxStorey
      this.claimed = awardIdList ?? []
      this.showList()
      this.showTiers()
      this.showBar()
    })
  }

  protected get value(): number {
    return this.maxStorey
  }

  // --- the list

  private showList(): void {
    const targets = sortByStage(listed(this.targets), target => stageOfTarget(target, this.maxStorey, this.claimed))
    this.list.setDataList(targets.map(target => this.recordOf(target)))
    this.list.beginAt(0)
  }

  private recordOf(target: Target): StoreyTarget {
    const state = stageOfTarget(target, this.maxStorey, this.claimed)
    return {
      id: target.id,
      activity: this.curActivityId ?? 0,
      maxStorey: this.maxStorey,
      cb: this.whileOpen((id: number) => {
        // A new array replaces the old one, which may be the answer's own and is typed as
        // read-only. showList then builds fresh records, so the claimed target comes back with
        // isGet set.
        this.claimed = [...this.claimed, id]
        this.showList()
      }),
      isGet: state === Stage.CLAIMED,
      isCanGet: state === Stage.CLAIMABLE,
      isNotReached: state === Stage.UNDER_WAY,
    }
  }

  // --- the bar, which is as long as the way to its last storey

  protected captionOf({ condition }: Target): number {
    return storeyPlace(condition)
  }

  protected claimTier({ id, reward }: Target): void {
    this.request(13207, { aId: this.curActivityId ?? 0, id }, () => {
      this.claimed = [...this.claimed, id]
      this.showTiers()
      TipMgr.modifyRewardDataTip(reward)
    })
  }

  private shareOf(storey: number): number {
    // The share is the storey's place divided by that of the last tier: place 10 of 40 gives 0.25.
    // The fallback to 1 keeps the divisor from being 0.
    return storeyPlace(storey) / (storeyPlace(this.tiers.at(-1)?.condition ?? 0) || 1)
  }

  protected barShare(): number {
    return this.shareOf(this.maxStorey)
  }

  protected valueText(): number {
    return storeyPlace(this.maxStorey)
  }

  protected placeSlots(holder: Node, barLength: number): void {
    for (const [index, { condition }] of this.tiers.entries()) {
      // Slots and tiers are matched by index; a tier without a slot is skipped.
      const slot = holder.children[index]
      // Uses the same shareOf as the fill, so the bar reaches a slot just when the player's storey
      // has the same place as its target.
      if (slot) slot.x = barLength * this.shareOf(condition)
    }
  }
}
