/*
 * Runs the growth page, where claimed tasks raise a growth value and that value unlocks
 * milestones. One answer holds the records for all days, so changing the day redraws without a
 * request. Tasks, tab dots and milestones are all derived from `info`, `today` and `isOver`; a
 * claim writes its result into `info` and redraws. Before the first answer the tabs and milestones
 * are drawn from the tables alone.
 */
import { Countdown } from '#common/Countdown.ts'
import { Stage, sortByStage, stageOf } from '#common/claims.ts'
import { SktBase } from '#common/SktBase.ts'
import { spreadSlots, type Tier, TierTrack } from '#common/TierTrack.ts'
import { captionedTimeLeft } from '#common/timeLeft.ts'
import { Label, type Node, ScrollView, Skeleton, Sprite } from '#engine'
import { onRequestTap } from '#koru/ui/locks.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { ActivityGroup } from '#model/scene/activities.ts'
import { UserModel } from '#model/UserModel.ts'
import { type Standing, standingOf } from '#modules/Daily/standing.ts'
import { showBigFigure } from '#modules/hero/heroLooks.ts'
import { BoundRows } from '#utils/BoundRows.ts'
import { updateItems } from '#utils/itemCells.ts'
import { edgeShift } from '#utils/screenEdges.ts'
import { isFarAhead, latestDay } from './days.ts'
import { GROWTH_TEMPLATE, type GrowthInfo, type GrowthRow, growthDays, growthMilestones } from './growth.ts'
import { writeLabel } from './writeLabel.ts'

/**
 * Stands in when `getWarOrderConfig` finds no activity.
 */
const FIRST_ACTIVITY = 13_001
const TASK_BAR_LENGTH = 467
const GROWTH_BAR_LENGTH = 1784
/** The growth bar is drawn at half its length. */
const SHOWN_BAR_LENGTH = GROWTH_BAR_LENGTH / 2

const tabLooks = {
  chosen: { color: '#FFF5E6', outline: '#A07756' },
  grey: { color: '#f0f0f0', outline: '#5e5e5e' },
  usual: { color: '#e1f3ff', outline: '#537b8a' },
}
const claimLooks = {
  claimable: { color: '#FFF7DD', outline: '#a15e2a' },
  locked: { color: '#ffffff', outline: '#565857' },
}

interface Milestone extends Tier {
  id: number
  /**
   * The growth that the milestone needs, not what the player has.
   */
  growth: number
  gleams: boolean
}

/** Tasks for each day of the celebration. Those that are claimed fill a growth bar with rewards of its own. */
export class CelebrationGrowTask extends UIBase {
  /**
   * This has to stay above the fields below, since their initial values are read with it.
   */
  private readonly activityId =
    SceneModel.getWarOrderConfig(ActivityGroup.CELEBRATION, GROWTH_TEMPLATE, true)?.id ?? FIRST_ACTIVITY
  private today = ActivityModel.activityOpenDays(this.activityId)
  private readonly days = growthDays(this.activityId)
  private readonly milestones = growthMilestones(this.activityId)
  private chosen = latestDay(this.days, this.today)
  /** The player has chosen a day himself, and stays with it. */
  private hasChosen = false
  /** Nothing can be claimed or chosen before it is there. */
  private info: GrowthInfo | undefined

  private readonly tabs = new BoundRows<GrowthRow>(this.need('subMenu/view/content'), (tab, day) => {
    this.tap(tab, () => this.chooseDay(day()))
  })
  private readonly tasks = new BoundRows<Standing>(this.need('scrollView/view/content'), (row, entry) => {
    onRequestTap(row.need('pulic_btn_yellow'), () => this.claimTask(entry()))
    this.tap(row.need('btnGo'), () => UserModel.instance.itemWay(entry().task.getWayID))
  })
  private readonly track = new TierTrack<Milestone>(this.need('reward'), {
    cell: 'content',
    claim: ({ id }) => this.claimMilestone(id),
    draw: drawMilestone,
  })

  override init(): void {
    this.popup = Entrance.POP
    this.tap('title/btn_common_back', this.hide)
  }

  override onLoad(): void {
    this.need('title').x -= edgeShift()
    this.need('wz_czrw_biaoti', Sprite).src = `ui/CelebrationGrowTask#${this.milestones?.title}`
    const hero = DBMgr.data.RoleDB[this.milestones?.heroShow ?? 0]
    if (hero) showBigFigure(this.need('Hero', Skeleton), hero)
    // When the time runs out, the redraw takes away the claim buttons and red dots, because
    // `isOver` is then part of every stage drawn.
    Countdown.start(this.need('lab_timer'), ActivityModel.activityEndTime(this.activityId) ?? 0, {
      format: captionedTimeLeft,
      roundDown: true,
      ended: () => this.draw(),
    })
    this.drawTabs()
    this.drawMilestones()
    const last = this.days.length - 1
    const place = this.chosen ? this.days.indexOf(this.chosen) : 0
    // The share runs from 0 for the first day to 1 for the last: index 3 of seven days gives 3/6,
    // the middle. A single day would divide by zero, hence the test.
    this.need('subMenu', ScrollView).scrollToShare({ x: last > 0 ? place / last : 0 })
  }

  override start(): void {
    this.flushData()
  }

  override flushData(): void {
    this.request(13690, { aId: this.activityId }, info => {
      // `info` and `today` come first because `hasClaim` reads both. Unless the player has picked
      // a day, the page opens on the earliest one with something to claim, and on the latest day
      // if there is none.
      this.info = info
      this.today = ActivityModel.activityOpenDays(this.activityId)
      if (!this.hasChosen) this.chosen = this.days.find(day => this.hasClaim(day)) ?? latestDay(this.days, this.today)
      this.draw()
    })
  }

  /** From then on there is nothing to do or to claim. */
  private get isOver(): boolean {
    return ActivityModel.activityEndRemainder(this.activityId) <= 0
  }

  private draw(): void {
    this.drawTabs()
    this.drawTasks()
    this.drawMilestones()
  }

  // --- days

  private drawTabs(): void {
    this.tabs.fill(this.days, (tab, day) => {
      const isChosen = day === this.chosen
      const isGrey = isFarAhead(day, this.today)
      const ground = tab.need('', Sprite)
      ground.src = `ui/CelebrationGrowTask#btn_czrw_tianshu${isChosen ? 1 : 2}`
      ground.grey = isGrey
      const caption = tab.need('lab_1', Label)
      // Being chosen outranks being grey, so the open day keeps its bright caption.
      writeLabel(caption, day.name, tabLooks[isChosen ? 'chosen' : isGrey ? 'grey' : 'usual'])
      tab.need('dk_common_lock').active = day.days > this.today
      tab.need('red').active = this.hasClaim(day)
    })
  }

  private chooseDay(day: GrowthRow): void {
    // `hasChosen` is set before the check for the same day, so tapping the open tab also keeps it
    // through later answers.
    if (!this.info || isFarAhead(day, this.today)) return
    this.hasChosen = true
    if (day === this.chosen) return
    this.chosen = day
    this.drawTabs()
    this.drawTasks()
    // The new day's list would otherwise keep the scroll position of the old one.
    this.need('scrollView', ScrollView).scrollTo('top')
  }

  private standingsOf({ taskId }: GrowthRow): Standing[] {
    // Task ids without a row in `TaskDB` add nothing to the list.
    return taskId.flatMap(id => {
      const task = DBMgr.data.TaskDB[id]
      return task ? standingOf(task, this.info?.taskSevenGrowMap) : []
    })
  }

  private hasClaim(day: GrowthRow): boolean {
    // A task on a later day may already be complete, but it gives no red dot until its day has
    // come.
    if (this.isOver || day.days > this.today) return false
    return this.standingsOf(day).some(({ stage }) => stage === Stage.CLAIMABLE)
  }

  // --- tasks

  private drawTasks(): void {
    const { chosen, isOver } = this
    if (!chosen) return
    const isReached = chosen.days <= this.today
    const entries = sortByStage(this.standingsOf(chosen), ({ stage }) => stage)
    this.tasks.fill(entries, (row, entry) => drawTask(row, entry, isReached, isOver))
  }

  private claimTask({ task, stage }: Standing): void {
    const { chosen } = this
    // The claim button is also shown, grey, for tasks that cannot be claimed yet, so a tap on it
    // ends here.
    if (!chosen || chosen.days > this.today || stage !== Stage.CLAIMABLE) return
    this.request(13691, { taskId: task.id }, ({ growValue }) => {
      const record = this.info?.taskSevenGrowMap[task.id]
      if (record) record.state = true
      // The new growth can unlock milestones, so the whole page is redrawn and not just the task
      // list.
      if (this.info) this.info.growValue = growValue
      this.draw()
      TipMgr.showItems(Object.fromEntries(task.rewardItemsId))
    })
  }

  // --- milestones

  private drawMilestones(): void {
    // The three lists belong together by index: each task id has its prize and its gleam at the
    // same place.
    const { taskId = [], items = [], effect = [] } = this.milestones ?? {}
    const growth = this.info?.growValue ?? 0
    const tiers = taskId.map((id, index): Milestone => {
      const task = DBMgr.data.TaskDB[id]
      const need = task ? DBMgr.getTaskProNeed(task) : 0
      // Growth of 50 reaches a need of 40. After the end nothing counts as reached, while ids in
      // `rewardList` are still passed on as claimed.
      const stage = stageOf(growth >= need && !this.isOver, this.info?.rewardList?.includes(id))
      return { id, growth: need, prize: items[index], stage, gleams: !!effect[index] }
    })
    this.track.show(tiers)
    spreadSlots(this.need('reward'), SHOWN_BAR_LENGTH)
    this.need('lab_1', Label).text = growth
    // The bar is measured against the last milestone: 60 of 240 gives 446 of 1784. The fallback of
    // 1 avoids dividing by zero when there are no tiers or the last one needs nothing.
    this.need('btn_common_jdtx3').width = GROWTH_BAR_LENGTH * Math.min(1, growth / (tiers.at(-1)?.growth || 1))
  }

  private claimMilestone(configId: number): void {
    this.request(13696, { configId }, ({ rewardList, itemNumMap, shareResult }) => {
      // The answer brings the whole list of claimed milestones, which replaces the old one. Tasks
      // do not depend on it, so only the track is redrawn.
      if (this.info) this.info.rewardList = rewardList
      this.drawMilestones()
      TipMgr.modifyRewardDataTip(itemNumMap, shareResult)
    })
  }
}

/**
 * Exactly one of the two buttons and the stamp is active, because each is worked out from the ones
 * before it. A reached task under way shows `btnGo`; other unclaimed tasks show the claim button,
 * grey unless claimable. Claimed tasks, and all tasks after the end, show the stamp.
 */
function drawTask(row: Node, { task, progress, need, stage }: Standing, isReached: boolean, isOver: boolean): void {
  updateItems(row.need('itemContent'), task.rewardItemsId)
  row.need('lab_1', Label).text = task.name
  row.need('lab_2', Label).text = `${DBMgr.formatNum(progress)}/${DBMgr.formatNum(need)}`
  row.need('btn_common_jdtda3').width = TASK_BAR_LENGTH * Math.min(1, progress / need)
  const [go, claim, stamp] = [row.need('btnGo'), row.need('pulic_btn_yellow'), row.need('dk_common_bqk')]
  go.active = isReached && !isOver && stage === Stage.UNDER_WAY
  claim.active = stage !== Stage.CLAIMED && !isOver && !go.active
  stamp.active = !go.active && !claim.active
  // After the end an unclaimed task carries the stamp too, so the picture tells the two apart.
  stamp.need('', Sprite).src =
    stage === Stage.CLAIMED ? 'ui/public#bq_common_yilingqu' : 'ui/CelebrationGrowTask#dk_common_bqk'
  const isClaimable = isReached && stage === Stage.CLAIMABLE
  claim.need('', Sprite).grey = !isClaimable
  claim.need('red').active = isClaimable
  const text = isClaimable ? DBMgr.getLang(1103 /* 领取 */) : DBMgr.getLang(1314 /* 未解锁 */)
  writeLabel(claim.need('lb', Label), text, claimLooks[isClaimable ? 'claimable' : 'locked'])
}

function drawMilestone(slot: Node, { growth, stage, gleams }: Milestone): void {
  slot.need('lb2', Label).text = growth
  const holder = slot.need('effect')
  // The effect is added once per slot; without the test for children each redraw would stack
  // another one.
  if (gleams && !holder.children.length) {
    const gleam = holder.add(SktBase.create('effect/uiEft_jianglitubiao', true, 'uiEft_jiangli1', false))
    gleam.scale = 0.7
  }
  // A claimed milestone only hides its effect, which stays in the slot.
  holder.active = gleams && stage !== Stage.CLAIMED
}
