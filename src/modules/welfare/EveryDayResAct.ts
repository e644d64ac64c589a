/*
 * Shows today's gathered resources and offers sharing buttons with their rewards. Loading, a
 * flush, a change of items and a finished share all lead to the same list request, whose reply
 * fills both lists, the percentage and the share buttons. A lock keeps these triggers from
 * overlapping, and a timer opens it if no reply arrives. Sharing is handed to the current
 * platform; if a reward was open when the share began, success claims it before the page
 * refreshes.
 */
import { Label, stopTweens } from '#engine'
import { GameEnum } from '#enums/GameEnum.ts'
import { Http } from '#koru/net/Http.ts'
import { TimeMgr } from '#koru/ticker/TimeMgr.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { IOSPlatform } from '#platform/IOSPlatform.ts'
import { LocalPlatform } from '#platform/LocalPlatform.ts'
import { TarvoPlatform } from '#platform/TarvoPlatform.ts'
import { Global } from '#src/Global.ts'
import { GameTool } from '#utils/GameTool.ts'
import { type Stack, stacksOf, totalsByKind } from './resources.ts'
import { canShare, E_SHAREPLATFORM_GETREWARD_CODE, SHARE_FLAGS, type ShareTarget } from './sharing.ts'
import { DAILY_RESOURCES_ACTIVITY, WelfareActivityBase } from './WelfareActivityBase.ts'

/**
 * Changes of items wait this long before a request. In a burst each one schedules its own call,
 * and the lock drops those that come while a request is pending.
 */
const REFRESH_DELAY_SECONDS = 0.5
/** After this time another request may follow, even if the last one is still unanswered. */
const REFRESH_LOCK_SECONDS = 1
const BADGE_DELAY_MS = 100
/**
 * The share of players surpassed is capped here, so the label can't read 100%.
 */
const BEST_PERCENT = 99.99

/**
 * The type check demands a button for each share target, so a new target without one fails to
 * compile.
 */
const BUTTONS = {
  OSTRASHARETYPE_WECHAT: 'btnWxShare',
  OSTRASHARETYPE_QQ: 'btnQQShare',
  TAPTAP: 'btnTapTapShare',
} as const satisfies Record<ShareTarget, string>
const TARGETS = Object.keys(BUTTONS) as ShareTarget[]

/** What the player has gathered today, where there is more of it, and rewards for sharing the game. */
export class EveryDayResAct extends WelfareActivityBase {
  override curActivityId = DAILY_RESOURCES_ACTIVITY
  private readonly stacks = this.need('alreadyScrollview', UIScrollView<Stack>)
  private readonly kinds = this.need('itemGroupScrollView', UIScrollView<Stack>)
  private isRefreshing = false

  override onLoad(): void {
    this.tapRequest('btnWxShare', this.onClickShareWx)
    this.tapRequest('btnQQShare', this.onClickShareQQ)
    this.tapRequest('btnTapTapShare', this.onClickShareTapTap)
    this.hear('COMMONITEMCHANGE', () => this.scheduleOnce(() => this._refreshGetRewardList(), REFRESH_DELAY_SECONDS))
    this.refresh()
  }

  override flushData(): void {
    super.flushData()
    this.refresh()
  }

  private refresh(): void {
    this.showShareButtons()
    this._refreshGetRewardList()
  }

  private showShareButtons(): void {
    for (const target of TARGETS) this.showShareButton(target)
  }

  private showShareButton(target: ShareTarget): void {
    const button = this.need(BUTTONS[target])
    const { platform: channel } = Global
    const isOnTapTap = channel instanceof TarvoPlatform && channel.channel === 'taptap'
    // TapTap's button shows only on its own channel or in local play; the other two depend on the
    // general rule for sharing.
    button.active = target === 'TAPTAP' ? isOnTapTap || channel instanceof LocalPlatform : canShare()
    const bubble = button.need('bubble')
    bubble.need('propLab', Label).text = DBMgr.getChanelShareRewardVal
    // Read before the next line overwrites it: the wobble starts only when the bubble turns
    // visible, so repeated refreshes don't start a second tween on top of the first.
    const isWobbling = bubble.active
    bubble.active = RedMgr.getServerRed(SHARE_FLAGS[target])
    bubble.need('red').active = bubble.active
    GameTool.setRedDotImgByType(GameEnum.RedDotTypeEnum.GIFT, bubble.need('red'))
    if (bubble.active && !isWobbling) GameTool.itemFinishTween(bubble)
    else if (!bubble.active) {
      // Stopping the tween can leave the bubble tilted, so the angle is reset as well.
      stopTweens(bubble)
      bubble.angle = 0
    }
  }

  private _refreshGetRewardList(): void {
    if (this.isRefreshing) return
    this.isRefreshing = true
    this.scheduleOnce(this.unlockRefresh, REFRESH_LOCK_SECONDS)
    this.request(15413, {}, ({ itemMap, rewardPer }) => {
      // The timer has to go with the reply. Otherwise, with a reply at 0.2 s and a new request at
      // 0.5 s, the old timer would open the lock at 1 s while the second request is still pending.
      this.unschedule(this.unlockRefresh)
      this.unlockRefresh()
      // in a new week the flags of the rewards come with this reply
      this.showShareButtons()
      const stacks = stacksOf(itemMap ?? {})
      const totals = totalsByKind(itemMap ?? {})
      const kinds = Object.values(DBMgr.data.resourcesbenefitDB)
      this.need('NoDataTip').active = stacks.length === 0
      this.stacks.setDataList(stacks)
      // Each kind in the table gets a cell, with 0 for what wasn't gathered today.
      this.kinds.setDataList(kinds.map(({ itemid }) => ({ itemId: itemid, itemVal: totals[itemid] ?? 0 })))
      // The reply counts in hundredths of a percent: 8765 becomes 87.65%, and 10000 is cut from
      // 100 to 99.99%.
      const percent = Math.min(rewardPer / 100, BEST_PERCENT).toFixed(2)
      this.need('getRewardTitleLayout/exceedPeopleRatio', Label).text = `${percent}%`
    })
  }

  /**
   * A field holding one arrow function, because unscheduling needs the very same function that was
   * scheduled.
   */
  private readonly unlockRefresh = (): void => {
    this.isRefreshing = false
  }

  onClickShareWx(): void {
    this.share('OSTRASHARETYPE_WECHAT')
  }

  onClickShareQQ(): void {
    this.share('OSTRASHARETYPE_QQ')
  }

  onClickShareTapTap(): void {
    this.share('TAPTAP')
  }

  private share(target: ShareTarget): void {
    // Remembered from before the share, so a share without an open reward only refreshes the page.
    const isPaid = RedMgr.getServerRed(SHARE_FLAGS[target])
    const refresh = this.whileOpen(this.refresh)
    const finish = (code: number) => {
      if (code !== 0) return
      if (isPaid) claimShare(target, refresh)
      else refresh()
    }
    const { platform: channel } = Global
    if (channel instanceof TarvoPlatform && target === 'TAPTAP') {
      // Opening the forum gets no callback, so it counts as a finished share at once.
      channel.callSDK('callSDKFun', 'showForum')
      finish(0)
    } else if (channel instanceof IOSPlatform || channel instanceof TarvoPlatform) {
      channel.shareImageByPlatform(target, finish)
    } else if (channel instanceof LocalPlatform) finish(0)
    else TipMgr.showTip('当前平台无法分享')
  }
}

/** The SDK may report a share after the page has closed: its reward is claimed all the same, once. */
function claimShare(target: ShareTarget, done: () => void): void {
  // The flag is read again here because it may have changed while the player was sharing.
  if (!RedMgr.getServerRed(SHARE_FLAGS[target])) return
  Http.send(15414, { type: E_SHAREPLATFORM_GETREWARD_CODE[target] }, ({ rewardMap, shareResult }) => {
    TipMgr.modifyRewardDataTip(rewardMap, shareResult)
    TimeMgr.setTimeout(() => RedMgr.updateRed(RedMgr.RESOURCES), BADGE_DELAY_MS)
    done()
  })
}
