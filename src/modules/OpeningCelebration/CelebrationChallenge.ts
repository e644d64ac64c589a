/*
 * Shows one day of the challenge at a time: its tasks, its two gifts and whether it is past,
 * current or still ahead. Choosing a day sends a request, and its answer sets `info` and `chosen`
 * together before everything is drawn from them. Claims and purchases then change `info` in place
 * and redraw only their own part. What can be used depends on comparing the chosen day with
 * `today`, which is read again at each `flushData`.
 */
import { Countdown } from '#common/Countdown.ts'
import { Stage } from '#common/claims.ts'
import { twoUnitsText } from '#common/timeLeft.ts'
import { Label, type Node, ScrollView, Sprite } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { type Standing, standingOf } from '#modules/Daily/standing.ts'
import { BoundRows } from '#utils/BoundRows.ts'
import { updateItems } from '#utils/itemCells.ts'
import { CelebrationBase } from './CelebrationBase.ts'
import { CHALLENGE_ACTIVITY, type ChallengeDay, type ChallengeGift, type ChallengeInfo } from './challenge.ts'
import { isFarAhead, latestDay } from './days.ts'
import { writeLabel } from './writeLabel.ts'

const TASK_BAR_LENGTH = 248
const LOCKED_COLOR = '#383736'

/** Tasks that count on their own day alone, and two gifts for each day. */
export class CelebrationChallenge extends CelebrationBase {
  protected readonly curActivityId = CHALLENGE_ACTIVITY
  /**
   * A day's place in this list also picks its gift from `gifts`, so both tables must run in the
   * same order.
   */
  private readonly days = Object.values(DBMgr.data.SevenDaysChallengeTaskDB)
  private readonly gifts = Object.values(DBMgr.data.SevenDaysGiftDB)
  private today = ActivityModel.activityOpenDays(CHALLENGE_ACTIVITY)
  private chosen = latestDay(this.days, this.today)
  /** The player has chosen a day himself, and stays with it. */
  private hasChosen = false
  /**
   * The answer for the chosen day. Until the first one arrives, claims and purchases return at
   * once.
   */
  private info: ChallengeInfo | undefined

  private readonly tabs = new BoundRows<ChallengeDay>(this.need('submenu/view/content'), (tab, day) => {
    this.tapRequest(tab, () => this.chooseDay(day()))
  })
  private readonly tasks = new BoundRows<Standing>(this.need('scrollView/view/content'), (row, entry) => {
    onRequestTap(row.need('pulic_btn_yellow'), () => this.claimTask(entry()))
    this.tap(row.need('pulic_btn_zi'), () => this.goTo(entry().task.getWayID))
  })

  override init(): void {
    super.init()
    this.tap('gift1/pulic_btn_red', this.buyGift)
    this.tapRequest('gift2/pulic_btn_red', this.orderGift)
  }

  /**
   * Tabs and captions need only the tables, so they are drawn before the answer to `load` brings
   * the tasks and gifts.
   */
  override start(): void {
    this.drawTabs()
    this.drawCaptions()
    const { chosen } = this
    if (!chosen) return
    // The third of seven days, at index 2, scrolls to 2/7 of the way.
    this.need('submenu', ScrollView).scrollToShare({ x: this.days.indexOf(chosen) / this.days.length })
    this.countDown()
    this.load(chosen)
  }

  override flushData(): void {
    super.flushData()
    this.today = ActivityModel.activityOpenDays(CHALLENGE_ACTIVITY)
    this.countDown()
    // A day the player picked survives the refresh; otherwise the page moves on with the calendar.
    const day = this.hasChosen ? this.chosen : latestDay(this.days, this.today)
    if (day) this.load(day)
  }

  private get isOver(): boolean {
    return ActivityModel.activityEndRemainder(CHALLENGE_ACTIVITY) <= 0
  }

  private countDown(): void {
    // With seven days, day 8 starts no countdown.
    if (this.today > this.days.length) return
    Countdown.start(this.need('lab_timer'), SceneModel.getEveryDayRefreshTime(), { format: twoUnitsText })
  }

  /**
   * The old day stays on screen until the answer comes. Setting `chosen` earlier would draw the
   * new day's tasks against the old day's records.
   */
  private load(day: ChallengeDay): void {
    this.request(13692, { configId: day.id }, info => {
      this.info = info
      this.chosen = day
      this.drawTabs()
      this.draw()
    })
  }

  private draw(): void {
    this.drawCaptions()
    this.drawTasks()
    this.drawGifts()
  }

  private get isToday(): boolean {
    return this.chosen?.days === this.today
  }

  private get isAhead(): boolean {
    return (this.chosen?.days ?? 0) > this.today
  }

  private drawCaptions(): void {
    this.need('lab_1').active = this.isToday
    this.need('lab_timer').active = this.isToday
    const note = this.need('lab_2', Label)
    // Past and future days share this one label, which takes the place of the timer.
    note.node.active = !this.isToday
    note.text = this.isAhead ? DBMgr.getLang(1727 /* 活动尚未开始 */) : DBMgr.getLang(1728 /* 活动已结束 */)
  }

  // --- days

  private drawTabs(): void {
    this.tabs.fill(this.days, (tab, day) => {
      const isChosen = day === this.chosen
      // Grey and the lock are separate tests: the lock marks every day after today, while grey
      // marks the tabs that `chooseDay` refuses.
      const isGrey = isFarAhead(day, this.today)
      tab.need('', Sprite).grey = isGrey
      tab.need('choose').active = isChosen
      tab.need('dk_qrtz_suo').active = day.days > this.today
      const color = isChosen ? '#973918' : isGrey ? '#bebebe' : '#ffe5bb'
      writeLabel(tab.need('lab_1', Label), day.name, { color })
    })
  }

  private chooseDay(day: ChallengeDay): void {
    if (isFarAhead(day, this.today)) return
    // This is set even when the tapped day is already chosen, which pins that day for later
    // refreshes.
    this.hasChosen = true
    if (day !== this.chosen) this.load(day)
  }

  // --- tasks

  private drawTasks(): void {
    // Ids without a row in `TaskDB` are dropped by the empty array.
    const tasks = this.chosen?.taskId.flatMap(id => DBMgr.data.TaskDB[id] ?? []) ?? []
    const entries = tasks.map(task => standingOf(task, this.info?.taskSevenChallengeMap))
    this.tasks.fill(entries, (row, entry) => this.drawTask(row, entry))
  }

  private drawTask(row: Node, { task, progress, need, stage }: Standing): void {
    updateItems(row.need('itemContent'), task.rewardItemsId)
    row.need('lab_1', Label).text = task.name
    row.need('lab_2', Label).text = `${progress}/${need}`
    // Progress of 3 out of 4 gives 186 of 248; the cap keeps a surplus from running past the end.
    row.need('btn_common_jdtda3').width = TASK_BAR_LENGTH * Math.min(1, progress / need)
    const isClaimed = stage === Stage.CLAIMED
    const stamp = row.need('dk_common_bqk')
    // On a past day each task carries the stamp, claimed or not, and neither button. Today only
    // claimed tasks carry it, and on a day ahead none does.
    stamp.active = !this.isAhead && (isClaimed || !this.isToday)
    stamp.need('', Sprite).src = `ui/CelebrationPublic#${isClaimed ? 'dk_common_bqk' : 'dk_common_bqkh'}`
    const words = isClaimed ? DBMgr.getLang(1719 /* 已完成 */) : DBMgr.getLang(1718 /* 未完成 */)
    writeLabel(stamp.need('lb', Label), words, { color: isClaimed ? '#629b19' : '#cb4e48' })
    row.need('pulic_btn_zi').active = this.isToday && stage === Stage.UNDER_WAY
    const claim = row.need('pulic_btn_yellow')
    // A day ahead shows this button on all its tasks, grey and with the locked caption. Today it
    // appears only once the task can be claimed.
    claim.active = this.isAhead || (this.isToday && stage === Stage.CLAIMABLE)
    showButton(claim, !this.isAhead, DBMgr.getLang(1103 /* 领取 */), '#623b0e')
  }

  private goTo(way: number): void {
    // Without a way the page stays open.
    if (!way) return
    this.hide()
    UserModel.instance.itemWay(way)
  }

  private claimTask({ task, stage }: Standing): void {
    // The button is also visible on days ahead, so the day and the stage are checked again here.
    if (!this.info || !this.isToday || stage !== Stage.CLAIMABLE) return
    this.request(13693, { taskId: task.id }, () => {
      // The record is looked up in the `info` of the moment the answer arrives. If another day has
      // been loaded meanwhile, the task may have no record there.
      const record = this.info?.taskSevenChallengeMap[task.id]
      if (record) record.state = true
      this.drawTasks()
      TipMgr.showItems(Object.fromEntries(task.rewardItemsId))
    })
  }

  // --- gifts

  private get gift(): ChallengeGift | undefined {
    return this.chosen && this.gifts[this.days.indexOf(this.chosen)]
  }

  private drawGifts(): void {
    const { gift, info } = this
    if (!gift || !info) return
    const yuan = DBMgr.data.RechargeDB[gift.pice2]?.price ?? 0
    // The first price is a plain amount for the gold gift, the second a recharge price with its
    // unit: 6 becomes 6元.
    const prices = [gift.price[0]?.[1] ?? 0, `${yuan}${DBMgr.getLang(1337 /* 元 */)}`]
    const isBought = [info.goldGiftList.includes(gift.id), info.rechargeGiftList.includes(gift.id)]
    // Index 0 is the gold gift and 1 the recharge gift, but their nodes are numbered from 1.
    for (const [index, item] of [gift.article1, gift.article2].entries()) {
      const box = this.need(`gift${index + 1}`)
      box.need('lab_1', Label).text = index ? gift.tag2 : gift.tag1
      box.need('lab_3', Label).text = prices[index] ?? ''
      updateItems(box.need('items'), item.slice(0, 1))
      const button = box.need('pulic_btn_red')
      // The order decides the caption: a bought gift says so even after the end, and the end
      // outranks a day that is still ahead.
      if (isBought[index]) showButton(button, false, '', '', DBMgr.getLang(1732 /* 已购买 */))
      else if (this.isOver) showButton(button, false, '', '', DBMgr.getLang(1464 /* 已结束 */))
      else showButton(button, !this.isAhead, DBMgr.getLang(1725 /* 购买 */), '#fff4d1')
    }
  }

  /**
   * Nothing is requested here. The tip makes the purchase and calls `bought`, which adds the id to
   * the list so that the redraw shows the gift as bought.
   */
  private buyGift(): void {
    const { gift, info } = this
    if (!gift || !info || this.isAhead || this.isOver || info.goldGiftList.includes(gift.id)) return
    const bought = this.whileOpen((giftId: number) => {
      this.info?.goldGiftList.push(giftId)
      this.drawGifts()
    })
    UIMgr.dispatch(UIEnums.CELEBRATIONBUYGIFTTIP, 'CELEBRATIONBUYGIFTTIP', { giftId: gift.id, cb: bought })
  }

  private orderGift(): void {
    const { gift, info } = this
    if (!gift || !info || this.isAhead || this.isOver || info.rechargeGiftList.includes(gift.id)) return
    // The answer to 13695 only brings the order. The gift is marked as bought when `paid` is
    // called, not when the order is made.
    const paid = this.whileOpen(() => {
      this.info?.rechargeGiftList.push(gift.id)
      this.drawGifts()
    })
    this.request(13695, { giftId: gift.id }, order => TipMgr.rechargeCheckTip(order.rechargeId, order.orderId, paid))
  }
}

/** A button that can be used says `text`; any other one is grey and says why. */
function showButton(
  button: Node,
  isUsable: boolean,
  text: string,
  color: string,
  reason = DBMgr.getLang(1314 /* 未解锁 */),
): void {
  // `color` applies to a usable button only; any other one takes `LOCKED_COLOR`.
  const caption = button.need('lb', Label)
  button.need('', Sprite).grey = !isUsable
  caption.outlined = isUsable
  writeLabel(caption, isUsable ? text : reason, { color: isUsable ? color : LOCKED_COLOR })
}
