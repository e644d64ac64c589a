/*
 * Runs the hero summon screen, where the player pulls once or ten times and can go on to the other
 * summons. On start it draws what UserModel already holds, then fetches the summon record and the
 * shop purchases in one request and shares both with SummonModel. A pull goes through confirmPull
 * and sendPull, and its reply is handed to the result window. Later news arrives as events, which
 * change the shared record in place and redraw the parts concerned. Actions that need the record
 * do nothing until it has come.
 */
import { Countdown } from '#common/Countdown.ts'
import { smallIconOf } from '#common/costs.ts'
import { Label, RichText, Sprite } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import type { ReplyData } from '#koru/net/protocol.ts'
import { askFor, Reason } from '#koru/net/reasons.ts'
import { TimedLock } from '#koru/ui/TimedLock.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import type { WindowId } from '#koru/ui/window.ts'
import { Tool } from '#koru/utils/Tool.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { GuideMgr } from '#managers/GuideMgr.ts'
import { GuideTrigger } from '#managers/guide/kinds.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { CALL_ACTIVITY, CallActivityModel } from '#modules/activity/CallActivityModel.ts'
import { StoreActivityGoIcon } from '#modules/StoreActivity/StoreActivityGoIcon.ts'
import type { Events } from '#types'
import { checkOpt } from '#utils/patch.ts'
import { isRecord } from '#utils/record.ts'
import { placeTitle } from '#utils/screenEdges.ts'
import { showButtonPrice, showRoundHead, spreadToEdges } from './looks.ts'
import type { PullReply, SummonData } from './messages.ts'
import { announcePull, confirmPull, sendPull } from './pulls.ts'
import { HERO_SUMMON, WISH_SLOTS } from './rules.ts'
import { SummonMenu } from './SummonMenu.ts'
import { SummonModel } from './SummonModel.ts'
import { SummonRefreshType } from './SummonRefreshType.ts'
import { nextTrendHero, showCallTasks, showPrivilege } from './sidePanels.ts'
import { pullsUntilUnlocked, type SlotNumber, showWishSlots, wishCaption } from './wishSlots.ts'

const OPENING_SOUND = 1104
const STORE_ACTIVITY = 24001
/** What follows a pull, or the opening, waits so many seconds. */
const SHORT_DELAY = 0.1
const CAPTION_MARGIN = 150

/** The hero summon: one pull or ten, with the guarantee, the wishes and the ways to the other summons. */
export class Summon extends UIBase {
  private readonly store = this.need('weaponAct').use(StoreActivityGoIcon, { storeActId: STORE_ACTIVITY })
  private readonly privilegeExhibitionTb = DBMgr.data.PrivilegeExhibitionDB[1]
  /**
   * Shared by the single and the ten pull, so one cannot be started while the other holds it.
   */
  private readonly _callBtnEnable = new TimedLock(this.node)
  /** The same object as the model's, once this window has got it. */
  private _data: SummonData | undefined

  override init(): void {
    this.fullScreen = true
    // SummonHeroChoise emits this same event with the kind GETHERO after an exchange; onRefresh
    // acts on the kind CALL alone.
    this.hear('SUMMOMHEROCHOISE', this.onRefresh)
    this.hear('UPDATEGOLD', this.showCurrency)
    this.hear('UPDATECHOUKA', this.showCurrency)
    this.hear('FREEDRAWSCHANGE', this.showCurrency)
    this.hear('SUMMONUPDATEWISH', this.applyWishPatch)
    // Keeps the purchases current by goods id, because SummonModel reads the bought count to
    // decide whether missing tickets can still be bought. Before the shop reply there is no map to
    // write to, and the update is dropped.
    this.hear('SUMMONSHOPUPDATE', ({ shopBuyNum }) => {
      if (shopBuyNum && SummonModel.shopdata) SummonModel.shopdata[shopBuyNum.id] = shopBuyNum
    })
    this.tap('title/btn', this.hide)
    this.tap('title/btn_common_xq', () =>
      TipMgr.commonRuleTip(DBMgr.getLang(2051 /* 每日5点获得一次免费… */), this.need('title/btn_common_xq')),
    )
    this.tap('ziyuan/btn_main_add', () => TipMgr.itemWay(ItemEnums.GOLD))
    this.tap('ziyuan/btn_main_add2', () => SummonModel.shopdata && TipMgr.itemWay(ItemEnums.CHOUKA))
    this.tap('btn1', () => this.onPull(false))
    this.tap('btn2', () => this.onPull(true))
    this.tap('btn3', () => UIMgr.show(UIEnums.SUMMONPREVIEW))
    this.tap('btn4', () => this._data && UIMgr.show(UIEnums.SUMMONSET))
    for (const slot of WISH_SLOTS) this.tap(`wish/item${slot}`, () => this.onWishSlot(slot))
    // Looks the hero up at the tap and not when the handler is bound, as the next one to join can
    // change while the screen exists.
    this.tap('tip_call4', () => TipMgr.heroTip(nextTrendHero()?.role.id ?? 0))
    this.tap('btnRecommend', () => UIMgr.dispatch(UIEnums.RECOMMENDTEAM, 'RECOMMENDTEAM', { isCanSetTeam: false }))
    this.tap('callAct', () => this.leaveFor(UIEnums.CALLACTIVITY))
    this.tap('weaponAct', () => this.leaveFor(UIEnums.STOREACTIVITY))
    this.tap('privilege/btnPrivilege', this.onPrivilege)
  }

  override onLoad(): void {
    SceneModel.isShowGoodCommentTip = false
    this.need('ziyuan/icon2', Sprite).src = smallIconOf(ItemEnums.CHOUKA)
    this.need('btnRecommend').active = SceneModel.funOpen(Feature.RECOMMENDED_TEAMS)
    this.need('menuScrv', SummonMenu).open(UIEnums.SUMMON, this.whileOpen(this.hide))
    RedMgr.bindRed(RedMgr.CHOUKAFREE, this.need('btn1/red'), UIEnums.SUMMON)
    RedMgr.bindRed(RedMgr.CHOUKATEN, this.need('btn2/red'), UIEnums.SUMMON)
    RedMgr.bindRed(RedMgr.RECOMMENDTEAM, this.need('btnRecommend/red'), UIEnums.SUMMON)
    MsgMgr.emit('SOUND', OPENING_SOUND)
  }

  override start(): void {
    placeTitle(this.need('title'))
    const left = ['btn3', 'btn4', 'tip_call4', 'weaponAct', 'menuScrv']
    spreadToEdges(this.node, left, [
      'privilege',
      'ziyuan',
      'callAct',
      'btnRecommend',
      'wish',
      'btn1',
      'btn2',
      'tip_call1',
    ])
    // These two draw from UserModel and need no reply, so the screen has its numbers at once. Both
    // are drawn again when the record arrives.
    this.showCurrency()
    this.showGuarantee()
    this.requestRecord(this.refresh)
    showPrivilege(this.need('privilege'), this.privilegeExhibitionTb)
    this.countDownToFreePull()
    this.store.rqstRefreshStoreAct()
  }

  /**
   * Restarts the countdown with the current refresh time and asks for the record again, whose
   * reply redraws everything that depends on it.
   */
  override flushData(): void {
    this.countDownToFreePull()
    this.requestRecord(this.refresh)
  }

  /**
   * Sends two requests as one and stores both replies before it calls `then`. The replies are
   * keyed by the last digits of their request ids: 606 answers 10606 and 1301 answers 11301.
   * `then` is called with this window as its `this`, so a method can be passed without binding it.
   */
  private requestRecord(then: () => void): void {
    Http.mergeSend(
      [10606, 11301],
      [{}, {}],
      this.whileOpen(({ 606: record, 1301: shop }) => {
        // A record without wishes gets an empty map, so that later readers of the shared record
        // find an object.
        record.callWishMap ??= {}
        // One object under two names: what onRefresh or a wish patch changes through `_data` is
        // seen through SummonModel.data too. Replacing only one of them would break that link.
        this._data = SummonModel.data = record
        SummonModel.shopdata = shop.shopBuyNumMap ?? {}
        // Has to come before showCurrency, which takes the free pulls from SummonModel.freePulls,
        // and that counts from summonFreeNum and not from the record.
        UserModel.instance.summonFreeNum = record.freeRecallNum
        MsgMgr.emit('SUMMONLOADED', record)
        this.showCurrency()
        then.call(this)
        // Triggered last, when the replies are stored and `then` has run.
        GuideMgr.trigger(GuideTrigger.SUMMON_OPENED, UserModel.instance.curCheckpointId)
      }),
    )
  }

  // --- what it shows

  private refresh(): void {
    this.showGuarantee()
    this.showTrendHero()
    this.requestCallTasks()
    this.showWishes()
  }

  /**
   * While free pulls are left, their number takes the place of the price and the countdown on the
   * single button. With 2 left the label is filled and the other two are hidden; with 0 the label
   * is blank and both return. The ten pull shows its price in either case.
   */
  private showCurrency(): void {
    const user = UserModel.instance
    const { freePulls } = SummonModel
    const hasFreePull = freePulls > 0
    this.need('ziyuan/lb_gold', Label).text = user.formatGold
    this.need('ziyuan/lb_ticket', Label).text = user.getItemNumFormat(ItemEnums.CHOUKA)
    this.need('btn1/lab_free', Label).text = hasFreePull ? DBMgr.getLang(1424 /* 免费次数：… */, freePulls) : ''
    this.need('btn1/cost').active = !hasFreePull
    this.need('btn1/lab_timer').active = !hasFreePull
    showButtonPrice(this.need('btn1'), SummonModel.getOneUseItem())
    showButtonPrice(this.need('btn2'), SummonModel.getTenUseItem())
  }

  private countDownToFreePull(): void {
    Countdown.start(this.need('btn1/lab_timer'), SceneModel.getEveryDayRefreshTime(), {
      format: seconds => `${DBMgr.getLang(1547 /* 下次免费 */)}：${Tool.timeTransitionString(seconds)}`,
    })
  }

  private showGuarantee(): void {
    const left = UserModel.instance.getSummonNum(HERO_SUMMON.guarantee)
    this.need('tip_call1/num', Label).text = `${left}${DBMgr.getLang(1147 /* 次 */)}`
  }

  private showTrendHero(): void {
    const next = nextTrendHero()
    // With no hero still to come the tip is hidden, and the return below keeps the rest from
    // reading an absent hero.
    this.need('tip_call4').active = !!next
    if (!next) return
    this.need('tip_call4/lb', Label).text = DBMgr.getLang(1746 /* …天后…加入仙阁 */, next.day, next.role.alias)
    showRoundHead(this.need('tip_call4/head'), next.role)
  }

  private showWishes(): void {
    const wishes = this._data?.callWishMap ?? {}
    const caption = this.need('wish/rt1', RichText)
    showWishSlots(this.need('wish'), wishes)
    caption.text = wishCaption(wishes)
    // Reads the width of the caption, so the text has to be set first. A caption 300 wide makes
    // this node 450 wide.
    this.need('wish/dk_soushen_xinyuandan2').width = caption.node.width + CAPTION_MARGIN
  }

  /**
   * Asks for the tasks only if the feature is open and the activity is valid; otherwise the strip
   * is hidden and nothing is sent. The request waits 0.1 seconds and goes through askFor as a
   * refresh.
   */
  private requestCallTasks(): void {
    const strip = this.need('callAct')
    if (SceneModel.funOpen(Feature.SUMMON_ACTIVITY) && ActivityModel.activityIsValid(CALL_ACTIVITY)) {
      const ask = () =>
        this.request(14089, {}, reply => showCallTasks(strip, CallActivityModel.getListDataArr(reply.taskCallHeroMap)))
      this.scheduleOnce(() => askFor(Reason.REFRESH, ask), SHORT_DELAY)
    } else strip.active = false
  }

  // --- pulls

  private onPull(isTen: boolean): void {
    // Without the record, or while an earlier pull still holds the lock, a tap has no effect.
    if (!this._data || this._callBtnEnable.isHeld) return
    confirmPull(isTen, () => {
      // Taken inside the callback, so a pull that confirmPull does not let through leaves both
      // buttons usable.
      this._callBtnEnable.hold(TimedLock.REPLY_MS)
      sendPull(
        isTen,
        this.whileOpen(reply => this.showResult(reply, isTen)),
        () => this._callBtnEnable.release(),
      )
    })
  }

  /**
   * Keeps the buttons locked beyond the reply. The result window gets a callback that runs goOn
   * 0.1 seconds later, and goOn releases the lock.
   */
  private showResult(reply: PullReply, isTen: boolean): void {
    this._callBtnEnable.hold()
    if (!isTen) announcePull(reply)
    const goOn = () => {
      this._callBtnEnable.release()
      announcePull(reply)
    }
    // A reply without heroes still opens the result window, with an empty list.
    const heroes = reply.shareResult.addHeroRetList ?? []
    UIMgr.dispatch(UIEnums.SUMMONRESULT, 'SUMMONRESULT', heroes, () => this.scheduleOnce(goOn, SHORT_DELAY))
  }

  private onRefresh(...[kind, reply]: Events['SUMMOMHEROCHOISE']): void {
    // The kind GETHERO carries a plain number and not a reply, so there would be no fields to take
    // from it.
    if (kind !== SummonRefreshType.CALL || typeof reply !== 'object' || !this._data) return
    const { callIntegral, freeRecallNum, callTotalNum, callSelectionNum } = reply
    const { callNum, callBoxId, callBoxPro, callboxNum } = reply
    this.applyWishPatch(reply)
    // Copies the named counters into the shared object instead of replacing it. The wishes are not
    // among them, since applyWishPatch has already taken those from dataChange.
    Object.assign(this._data, { callIntegral, freeRecallNum, callTotalNum, callSelectionNum })
    Object.assign(this._data, { callNum, callBoxId, callBoxPro, callboxNum })
    this.refresh()
    this.showCurrency()
    this.store.rqstRefreshStoreAct()
  }

  // --- wishes, and the ways to other windows

  private applyWishPatch(reply: ReplyData): void {
    // The changes are keyed by request id, and 10606 is the request that fetched the record, so
    // this patch belongs to `_data`. Only its wishes are passed on; other patched fields have no
    // effect here.
    const patch = reply.dataChange?.[10606]
    if (!this._data || !isRecord(patch) || !patch.callWishMap) return
    checkOpt({ callWishMap: patch.callWishMap }, this._data)
    this.showWishes()
  }

  private onWishSlot(slot: SlotNumber): void {
    if (!this._data) return
    // A locked slot answers with the number of pulls still missing. At 0 the wish window opens and
    // receives the shared record itself.
    const missing = pullsUntilUnlocked(slot)
    if (missing > 0) TipMgr.langTip(2062 /* 再求仙…次后解锁心愿 */, missing)
    else UIMgr.dispatch(UIEnums.SUMMONWISH, 'SUMMONWISH', this._data)
  }

  private onPrivilege(): void {
    UserModel.instance.itemWay(this.privilegeExhibitionTb?.getWayID ?? 0)
    // The jump may already have closed this window, so it is hidden only if it still shows.
    if (this.isShow) this.hide()
  }

  /**
   * Hands the closing to UIMgr.show as a callback instead of hiding at once.
   */
  private leaveFor(window: WindowId): void {
    UIMgr.show(window, this.whileOpen(this.hide))
  }
}
