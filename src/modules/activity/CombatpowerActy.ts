/*
 * Runs the page that rewards combat power, with some targets in a list and others along a bar.
 * start asks for the player's best power and the claimed ids, stores both in the static data, and
 * then draws list, tiers and bar from it. List cells read the same static data and report taps
 * through an event, while taps on the bar arrive at claimTier. Both ways send the same request and
 * add the id to the shared list before redrawing.
 */
import { Stage, sortByStage } from '#common/claims.ts'
import { evenFill, spreadSlots } from '#common/TierTrack.ts'
import type { Node } from '#engine'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Tool } from '#koru/utils/Tool.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import type { Events } from '#types'
import { TargetPage } from './TargetPage.ts'
import { listed, POWER_EVENT, powerTargets, stageOfTarget, type Target } from './targets.ts'

interface PowerInfo {
  /** The best combat power that the server has seen. */
  maxThreeFight: number
  awardIdList: number[]
}

declare module '#types' {
  interface Events {
    /** The button of a target in the list was tapped. */
    GETCOMBATPOWERFERACHIEVENT: [claim: { btn: Node; id: number }]
  }
}

/** What lies ahead is what the player came for. */
const ORDER = [Stage.UNDER_WAY, Stage.CLAIMABLE, Stage.CLAIMED]

/** Rewards for the combat power that the player has reached. */
export class CombatpowerActy extends TargetPage {
  /** What the page shows; its cells read it too. */
  static data: PowerInfo | undefined

  protected readonly atlas = 'ui/combatpowerActy'
  private achievements: Target[] = []
  private readonly list = this.need('scrollView', UIScrollView<Target>)

  protected get curActivityId(): number | undefined {
    return ActivityModel.getTemplateCurActivity(POWER_EVENT)
  }

  protected get targets(): readonly Target[] {
    return powerTargets(this.stage)
  }

  override init(): void {
    super.init()
    this.tap('icon_zxrw_zhileichui', this.showGrandPrize)
    this.hear('GETCOMBATPOWERFERACHIEVENT', this.claimAchievement)
  }

  override start(): void {
    const aId = this.curActivityId
    if (!aId) return
    this.request(14060, { aId }, ({ maxThreeFight, awardIdList }) => {
      // The ids are copied because later claims push into this array; a null list becomes an empty
      // one. The data must be set before the drawing calls below, which read it through value and
      // claimed.
      CombatpowerActy.data = { maxThreeFight, awardIdList: [...(awardIdList ?? [])] }
      this.achievements = listed(this.targets)
      this.showList()
      this.showTiers()
      this.showBar()
    })
  }

  override onDestroy(): void {
    // The data is static and would outlive the page. Once it is cleared, readers fall back to
    // power 0 and no claimed ids.
    CombatpowerActy.data = undefined
  }

  protected get value(): number {
    return CombatpowerActy.data?.maxThreeFight ?? 0
  }

  protected get claimed(): readonly number[] {
    return CombatpowerActy.data?.awardIdList ?? []
  }

  // --- the list

  private showList(): void {
    // Stages are worked out anew on each call, so a target just claimed moves behind those under
    // way and those still claimable.
    this.achievements = sortByStage(this.achievements, target => stageOfTarget(target, this.value, this.claimed), ORDER)
    this.list.setDataList(this.achievements)
  }

  private claimAchievement({ btn, id }: Events['GETCOMBATPOWERFERACHIEVENT'][0]): void {
    // Only ids in the list are accepted; the event does nothing for others.
    const target = this.achievements.find(one => one.id === id)
    if (!target) return
    this.request(14061, { aId: this.curActivityId ?? 0, id }, () => {
      // The id has to be recorded before showList, which derives the target's stage from it.
      CombatpowerActy.data?.awardIdList.push(id)
      this.showList()
      TipMgr.rewardFloatingText(target.reward, btn)
    })
  }

  // --- the bar, on which each target has an equal share

  protected captionOf({ condition }: Target): string {
    return Tool.formatNumFloor(condition, 1)
  }

  protected claimTier({ id, reward }: Target): void {
    this.request(14061, { aId: this.curActivityId ?? 0, id }, ({ shareResult }) => {
      CombatpowerActy.data?.awardIdList.push(id)
      // Only the tiers are redrawn: a claim leaves the player's power, and with it the bar's fill,
      // as it was.
      this.showTiers()
      TipMgr.modifyRewardDataTip(reward, shareResult)
    })
  }

  protected barShare(): number {
    return evenFill(
      this.value,
      this.tiers.map(({ condition }) => condition),
    )
  }

  protected valueText(): string {
    return Tool.formatNumFloor(this.value, 1)
  }

  protected placeSlots(holder: Node, barLength: number): void {
    // Even spacing goes with the equal shares in barShare. Change both together, or the fill no
    // longer lines up with the dots.
    spreadSlots(holder, barLength)
  }
}
