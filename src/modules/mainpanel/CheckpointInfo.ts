/*
 * Shows the next main line checkpoint with its first rewards, its idle rates and its place within
 * its section. Opening or flushing runs showHandler, which draws everything from currentCheckpoint
 * and then picks between two buttons: an ordinary fight, or a crush when the combat power
 * suffices. An animated opening first draws the section one step back and then slides to the
 * present place. A CRUSHNOTENOUGH event withdraws the crush offer, and later refreshes of the same
 * window keep it withdrawn.
 */
import { playClick } from '#common/AudioBtn.ts'
import { Label, tween } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { lastGoalWithTip, showClearanceTip } from '#modules/activity/clearanceTip.ts'
import {
  type Checkpoint,
  checkpointBefore,
  currentCheckpoint,
  pointNumber,
  sectionOf,
} from '#modules/hangup/checkpoints.ts'
import { centerItems } from '#modules/tips/rewardList.ts'
import { fillRows } from '#utils/fillRows.ts'
import { GameTool } from '#utils/GameTool.ts'
import { crushCheckpoint } from './crush.ts'
import { ratesOf, rateText, showRateIcon } from './rates.ts'
import { canCrush } from './rules.ts'

/** More first rewards than these scroll. */
const REWARDS_IN_VIEW = 5
/** The way through a section. Its bar is drawn at half the scale, from this x on. */
export const TRACK = { width: 1074, scale: 0.5, x: -240 } as const
/**
 * Shared by the bar and the marker, so that both start and arrive together.
 */
const STEP = { delay: 0.5, seconds: 1 }

/** The gate to the next fight of the main line: its place in the story, and what it brings. */
export class CheckpointInfo extends UIBase {
  /**
   * Read once, as the window is constructed; refreshes go on using the same value.
   */
  private readonly maxCheckpointIdShow = lastGoalWithTip()
  /** It opens right after a win, and shows the step that was made. */
  private isAnimated = false
  /**
   * Outlives a refresh: without it, flushData would run initBtn and offer the crush again.
   */
  private hasCrushFailed = false

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('CHECKPOINTINFO', this.showHandler)
    this.hear('CRUSHNOTENOUGH', this.showChanllengeBtn)
    this.tap('blackBg', this.hide)
    this.tap('btn', this.btnHandler)
    this.tapRequest('btn2', this.btnHandler2)
  }

  showHandler(animated = false): void {
    this.isAnimated = animated
    this.updateView()
    this.zandorActTipsShow()
    this.initBtn()
    // Only the drawing above may animate; a later call of updateView alone must show the final
    // place at once.
    this.isAnimated = false
  }

  override flushData(): void {
    this.showHandler()
  }

  updateView(): void {
    const current = currentCheckpoint()
    if (!current) return
    const section = sectionOf(current)
    // The section is titled by its first checkpoint, not by the current one; an empty section
    // falls back to the current one.
    const { pointName, desc } = section[0] ?? current
    this.need('Title', Label).text = pointName
    this.need('info', Label).text = desc
    this.need('wenbendi').active = desc !== ''
    this.showRewards(current)
    this.showRates(current)
    this.showSection(section, section.indexOf(current))
    this.showTrack(section.length > 1, current)
  }

  private showRewards({ firstReward }: Checkpoint): void {
    GameTool.updateItems(this.need('scrollview/view/content'), firstReward)
    if (firstReward.length <= REWARDS_IN_VIEW) centerItems(this.need('scrollview'))
  }

  private showRates(current: Checkpoint): void {
    const before = ratesOf(checkpointBefore(current.id))
    for (const [index, rate] of ratesOf(current).entries()) {
      if (!rate) continue
      showRateIcon(this.need(`layout/icon${index + 1}`), rate)
      this.need(`layout/add${index + 1}`, Label).text = rateText(rate)
      // The arrow marks a rate that has grown over the checkpoint before. A rate that was missing
      // there counts as 0, so a new one gets the arrow too.
      this.need(`layout/up${index + 1}`).active = rate.amount > (before[index]?.amount ?? 0)
    }
  }

  private showSection(section: readonly Checkpoint[], place: number): void {
    // A section of four gives steps of 1074 / 3 = 358, which puts the dots at 0, 179, 358 and 537.
    // A single checkpoint would divide by zero, hence the 0.
    const step = section.length > 1 ? TRACK.width / (section.length - 1) : 0
    const [dots, bar, marker] = [this.need('dots'), this.need('bar'), this.need('linger')]
    fillRows(dots, section, (dot, { id }, index) => {
      const isPassed = UserModel.instance.maxCheckpointId >= id
      dot.x = index * step * TRACK.scale
      dot.need('pass').active = isPassed
      dot.need('nopass').active = !isPassed
      dot.need('nopass/lb', Label).text = index + 1
    })
    const markerX = (at: number) => TRACK.x + at * step * TRACK.scale
    const from = this.isAnimated ? Math.max(0, place - 1) : place
    // The width takes the full step because the bar itself is drawn at half scale; the marker's x
    // has to apply the scale. Only so does the bar end where the marker stands.
    bar.width = step * from
    marker.x = markerX(from)
    // Also ends here when animated at the first place, since there is no earlier dot to come from.
    if (from === place) return
    tween(bar)
      .delay(STEP.delay)
      .to(STEP.seconds, { width: step * place })
      .start()
    tween(marker)
      .delay(STEP.delay)
      .to(STEP.seconds, { x: markerX(place) })
      .start()
  }

  /** A checkpoint that is a section by itself has no way to show, and its number stands in that place. */
  private showTrack(shown: boolean, current: Checkpoint): void {
    for (const name of ['groove', 'bar', 'dots', 'linger']) this.need(name).active = shown
    this.need('alone').active = !shown
    this.need('alone/name', Label).text =
      `${DBMgr.data.ThreadChapterDB[current.chapterId]?.name} ${pointNumber(current)}`
  }

  zandorActTipsShow(): void {
    showClearanceTip(this.need('tips'), this.maxCheckpointIdShow)
  }

  /**
   * Leaves both buttons as they are while there is no checkpoint or the crush feature is closed.
   */
  initBtn(): void {
    const current = currentCheckpoint()
    if (!current || !SceneModel.funOpen(Feature.CRUSH)) return
    this.offerCrush(!this.hasCrushFailed && canCrush(AttMgr.totalFight, current))
  }

  showChanllengeBtn(): void {
    this.hasCrushFailed = true
    this.offerCrush(false)
  }

  private offerCrush(offered: boolean): void {
    this.need('btn').active = !offered
    this.need('btn2').active = offered
  }

  btnHandler(): void {
    playClick()
    this.hide()
    SceneModel.startFight()
  }

  /**
   * The window is not closed here: crushCheckpoint calls the wrapped hide once the reply has moved
   * the player on.
   */
  btnHandler2(): void {
    crushCheckpoint(this.whileOpen(this.hide))
  }
}
