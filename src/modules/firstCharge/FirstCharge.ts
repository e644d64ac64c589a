/*
 * Shows how far the player's payments reach, lets him claim the tiers' rewards and leads him to an
 * offer when he hasn't paid enough. `_tab` picks the tier and `_data` holds the server's record;
 * the button, red dots and claimed marks follow from these and the server time. `start` draws what
 * is known without the record and asks for it, and replies go through `keepRecord`, which stores
 * the record and redraws with `updateView`. A claim or purchase doesn't edit the record here but
 * has it asked for again.
 */
import type { ItemView } from '#common/ItemView.ts'
import { inYuan } from '#common/prices.ts'
import { Label, type Node, platform, Skeleton, Sprite, stopTweens, tween } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { askFor, Reason } from '#koru/net/reasons.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance, Layer } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import type { FirstRecharge } from '#modules/mainui/firstrecharge.ts'
import { Global } from '#src/Global.ts'
import { updateItems } from '#utils/itemCells.ts'
import { sameId } from '#utils/num.ts'
import { playThenLoop } from '#utils/playOnce.ts'
import { FcPopMgr } from './FcPopMgr.ts'
import { lengthOfPayments, partsOfTier, type RechargeTier, stateOfTier, TierState } from './rules.ts'

/**
 * The length of the way from one tier to the next, whatever the prices. If the first two tiers
 * cost 6 and 30 and 18 is paid, the bar gets 250 + 250 × 12/24 = 375.
 */
const BAR_STEP = 250
const TABS_Y = { from: -500, to: -290 }
const FADE_SECONDS = 0.3
const GLOW_OFFSET = -4.5
const FOR_EVER = 999_999
const VIDEO = 'others/bifangyanshi'

/** The first tier's rewards and the other tiers' one; each slides in from its side. */
const PANELS = { first: { name: 'panel1', from: 100, to: 0 }, other: { name: 'panel2', from: 266, to: 223 } }
/** The upper figure's animations are named after the tiers' first prices. */
const FIGURES = [6, 30, 98, 198]
/**
 * Read with `_tab - 1`, so tabs 1 and 2 have a title, and `showTab` hides the title node for later
 * ones.
 */
const TITLES = ['wz_shouchong_chuantouveyra', 'wz_shouchong_shuxingtisheng']
const TAB_LOOKS = {
  chosen: { frame: 'dk_shouchong_fenlan2', outline: '#8C4E04' },
  other: { frame: 'dk_shouchong_fenlan', outline: '#3D2D5E' },
}

/** Rewards for the first payments, in four tiers, with packs that lead there. */
export class FirstCharge extends UIBase {
  protected override layer = Layer.MAIN
  protected override undisturbed = true
  /**
   * The `tier` getter finds a row by position while the tabs use its id, so the ids have to run 1,
   * 2, 3 and so on. A gap would make a tab show another tier.
   */
  private readonly tiers = Object.values(DBMgr.data.FirstChargeDB)
  private _tab = 1
  /** Nothing but closing, videos and heroes works before it is there. */
  private _data: FirstRecharge | undefined
  /** The player goes on to a payment, which is reported with what had led him here. */
  private leadsToPayment = false
  private readonly recommend = this.need('recommend')
  private readonly upper = this.need('up', Skeleton)

  override init(): void {
    this.popup = Entrance.POP
    this.tap('close', this.hide)
    this.tapRequest('btn', this.btnHandler)
    this.tap('gou', this.toggleReminder)
    for (const { id } of this.tiers) this.tap(`tabs/bar${id}`, () => this.chooseTab(id))
    for (const panel of ['panel1', 'panel2']) {
      this.tap(`${panel}/sub`, this.showHero)
      this.tap(`${panel}/btn_shouchong_cakan`, this.showHero)
      this.tap(`${panel}/btn_shouchong_djyl`, () => TipMgr.playVideo(VIDEO))
    }
    for (const index of [1, 2]) this.tap(this.recommend.need(`item${index}`), () => this.openPack(index))
  }

  override start(): void {
    for (const { id, Payment } of this.tiers) this.need(`tabs/bar${id}/caption`, Label).text = inYuan(Payment)
    this.need('gou/img_common_gou').active = !Global.firstrecharge
    this.upper.attach('sc_tjlb', this.recommend)
    this.hear('FIRSTCHARGE', this.loadRecord)
    // Opens at the first tier that isn't paid for yet. With prices 6, 30 and 98 and 30 paid, that
    // is the third, since 30 > 30 fails. When all are paid it is tab 1. The first record may still
    // move the page to a claimable tier.
    const next = this.tiers.find(({ Payment }) => Payment > UserModel.instance.payTotalNum)
    this._tab = next?.id ?? 1
    this.showTotal()
    this.showTab()
    this.playEntrance()
    // Repeats the question until an answer is here, since the tabs, packs and main button ignore
    // taps without a record. The direct call below spares the first second of waiting.
    this.schedule(this.refreshRecord, 1)
    this.refreshRecord()
    // The first visit is remembered on the device for each account, so the red dot is refreshed on
    // that visit and not on later ones.
    const key = `firstCharge${UserModel.instance.uId}`
    if (platform.storage.get(key) === '1') return
    platform.storage.set(key, '1')
    RedMgr.updateRed(RedMgr.FIRSTRECHARGE)
  }

  /** The page stands already. Until its first record is here, it asks each second anyway. */
  override flushData(): void {
    if (this._data) this.refreshRecord()
  }

  /**
   * An arrow field, so that `this` holds when the scheduler calls it, and `schedule` and
   * `unschedule` are given the same function. It passes false, so that a refresh doesn't replay
   * the entrance.
   */
  private readonly refreshRecord = (): void => {
    askFor(Reason.REFRESH, () => this.request(12603, {}, record => this.keepRecord(record, false)))
  }

  /**
   * Used after a claim and on FIRSTCHARGE. `movesIn` is left at its default of true, so the page
   * slides in again.
   */
  private readonly loadRecord = (): void => {
    this.request(12603, {}, this.keepRecord)
  }

  /**
   * The first record alone may change the tab: it picks the first tier with a claimable reward, or
   * else keeps the one from `start`. Later records leave the player's choice as it is.
   */
  private keepRecord(record: FirstRecharge, movesIn = true): void {
    FcPopMgr.init(record)
    const isFirst = !this._data
    const opened = this._tab
    this._data = record
    if (isFirst) {
      this.unschedule(this.refreshRecord)
      this._tab = this.tiers.find(tier => this.getState(tier) === TierState.CLAIMABLE)?.id ?? opened
    }
    // A jump to another tab needs the entrance even on a silent refresh. If the page opened on tab
    // 2 and tier 1 can be claimed, the figure changes as well, and `playEntrance` is what starts
    // its animation.
    this.updateView(movesIn || this._tab !== opened)
  }

  /**
   * Goes by server time, not the device clock. With one reward of the first tier taken on the day
   * it was reached, one is due and the state is CLAIMABLE_TOMORROW; on the next game day two are
   * due and it is CLAIMABLE again. Without a record a tier counts as NOT_REACHED, whatever the
   * total paid.
   */
  private getState(tier: RechargeTier): TierState {
    return stateOfTier(tier, this._data?.payAwardMap?.[tier.id], UserModel.instance.servertime)
  }

  private get tier(): RechargeTier | undefined {
    return this.tiers[this._tab - 1]
  }

  /**
   * Taps are ignored before the first record, so `keepRecord` can still choose the tab then
   * without overruling the player.
   */
  private chooseTab(id: number): void {
    if (!this._data || id === this._tab) return
    this._tab = id
    this.updateView()
  }

  // --- what it shows

  private showTotal(): void {
    this.need('amount', Label).text = inYuan(UserModel.instance.payTotalNum)
  }

  /**
   * The panel has to be filled before the entrance, because `playEntrance` looks at what `showTab`
   * has made visible.
   */
  private updateView(movesIn = true): void {
    const { payTotalNum } = UserModel.instance
    this.showTotal()
    for (const tier of this.tiers) {
      const tab = this.need(`tabs/bar${tier.id}`)
      // Stays at 0 once the tier is paid for: with a price of 30 and 50 paid it is 0, not -20.
      const missing = Math.max(0, tier.Payment - payTotalNum)
      tab.need('need', Label).text = DBMgr.getLang(1980 /* 还差…元 */, missing)
      tab.need('red').active = this.getState(tier) === TierState.CLAIMABLE
    }
    this.need('tabs/progress').width = lengthOfPayments(payTotalNum, this.tiers, BAR_STEP)
    if (this.tier) this.updatePanel(this.tier)
    if (movesIn) this.playEntrance()
  }

  /** All that follows from the chosen tab alone. */
  private showTab(): void {
    for (const { id } of this.tiers) {
      const { frame, outline } = TAB_LOOKS[id === this._tab ? 'chosen' : 'other']
      this.need(`tabs/bar${id}`, Sprite).src = `ui/firstrecharge1#${frame}`
      this.need(`tabs/bar${id}/caption`, Label).outline = outline
    }
    // Compares objects, not names: the `panel` getter returns an entry of PANELS itself, so one of
    // the two is active and the other is not.
    for (const panel of Object.values(PANELS)) this.need(panel.name).active = panel === this.panel
    this.need(`${this.panel.name}/btn_shouchong_djyl`).active = this._tab <= 2
    this.need('panel2/sub').active = this._tab === 2
    const title = TITLES[this._tab - 1]
    this.need('title').active = title !== undefined
    if (title) this.need('title', Sprite).src = `ui/firstrecharge1#${title}`
  }

  private playEntrance(): void {
    slideIn(this.need('tabs'), { y: TABS_Y.from }, { y: TABS_Y.to })
    for (const name of ['btn', 'gou']) slideIn(this.need(name))
    playThenLoop(this.need('bg', Skeleton), '1', '2')
    // Tab 3 gives 98, so the figure plays `98_1` and then `98_2`.
    const figure = FIGURES[this._tab - 1]
    playThenLoop(this.upper, `${figure}_1`, `${figure}_2`)
    const { name, from, to } = this.panel
    slideIn(this.need(name), { x: from }, { x: to })
    const preview = this.need('panel2/sub')
    if (preview.active) for (const light of preview.children) playThenLoop(light.need('', Skeleton), '1', '2_1')
  }

  private get panel() {
    return this._tab === 1 ? PANELS.first : PANELS.other
  }

  private updatePanel(tier: RechargeTier): void {
    this.showTab()
    this.showPacks(tier)
    if (this._tab === 1) this.showParts(tier)
    else this.showReward(tier)
    this.need('btn').active = true
    this.need('btn/lb', Label).text = this.buttonText(tier)
  }

  private buttonText(tier: RechargeTier): string {
    const texts = {
      [TierState.NOT_REACHED]: DBMgr.getLang(1982 /* 前往充值 */),
      [TierState.CLAIMABLE]: DBMgr.getLang(1103 /* 领取 */),
      [TierState.DONE]: DBMgr.getLang(1104 /* 已领取 */),
      [TierState.CLAIMABLE_TOMORROW]: DBMgr.getLang(1981 /* 明日再来 */),
    }
    return texts[this.getState(tier)]
  }

  /**
   * How many of the tier's rewards have been taken. Without a record it is 0, so nothing is marked
   * as claimed.
   */
  private claimsOf({ id }: RechargeTier): number {
    return this._data?.payAwardMap?.[id]?.awardPro ?? 0
  }

  /** The first tier pays on three days. */
  private showParts(tier: RechargeTier): void {
    const panel = this.need('panel1')
    const claims = this.claimsOf(tier)
    for (const [index, part] of partsOfTier(tier).entries()) {
      // `claims` is a count and `index` starts at 0: after one claim the first row is marked, and
      // the second and third are not.
      const isClaimed = claims > index
      const row = panel.need(`content${index + 1}`)
      updateItems(row, part, true, { scale: 0.8, geted: isClaimed })
      const [first] = row.children as ItemView[]
      if (first && !isClaimed) first.showEffect('uiEft_jianglitubiao', true, 'uiEft_jiangli1', FOR_EVER).scale = 1.2
    }
    const glow = panel.need('uiEft_scklq')
    glow.active = this.getState(tier) === TierState.CLAIMABLE
    // Moves the glow to the next reward, which is `content2` after one claim. If there is no such
    // row it stays where it was; after the last claim the state is DONE and it is hidden anyway.
    const next = panel.find(`content${claims + 1}`)
    if (next) glow.place(next.x + GLOW_OFFSET, next.y)
  }

  private showReward(tier: RechargeTier): void {
    const panel = this.need('panel2')
    updateItems(panel.need('content'), tier.FirstReward, true, { geted: this.claimsOf(tier) > 0 })
  }

  // --- recommended packs

  private isBought(recharge: number): boolean {
    return !!this._data?.idList?.some(id => sameId(id, recharge))
  }

  /**
   * A tier may have fewer than two packs; an item without one is hidden and the rest of its nodes
   * are left alone. The name comes from the goods if they have one, or else from the product's
   * row.
   */
  private showPacks({ Giftbags, GiftPack }: RechargeTier): void {
    this.recommend.active = true
    for (const index of [0, 1]) {
      const item = this.recommend.need(`item${index + 1}`)
      const recharge = Giftbags[index]
      item.active = recharge !== undefined
      if (recharge === undefined) continue
      const goods = DBMgr.recharge2Data(recharge)
      const name = goods && 'name' in goods ? goods.name : DBMgr.row('RechargeDB', recharge)?.productName
      item.need('icon', Sprite).src = `ui/firstrecharge1#${GiftPack[index]}`
      item.need('name', Label).text = name ?? ''
      item.need('geted').active = this.isBought(recharge)
    }
  }

  /**
   * `index` counts from 1, like the item nodes and the RECHARGERECOMMEND event, while `Giftbags`
   * counts from 0. Without the record nobody can tell what is bought already, so nothing opens.
   */
  private openPack(index: number): void {
    const recharge = this.tier?.Giftbags[index - 1]
    if (!this._data || !this.tier || recharge === undefined || this.isBought(recharge)) return
    UIMgr.dispatch(UIEnums.RECHARGERECOMMEND, 'RECHARGERECOMMEND', { data: this.tier, index })
  }

  // --- the button

  private btnHandler(): void {
    const { tier } = this
    if (!this._data || !tier) return
    // Worked out anew at the tap, because a new game day may have begun since the last draw. For a
    // DONE tier nothing happens.
    const state = this.getState(tier)
    if (state === TierState.NOT_REACHED) this.leadToOffer(tier)
    else if (state === TierState.CLAIMABLE) this.claim(tier.id)
    else if (state === TierState.CLAIMABLE_TOMORROW) this.hide()
  }

  /** To the first recommended pack or activity that can still be bought, or else to the top-up window. */
  private leadToOffer({ ChargeSkip, Giftbags }: RechargeTier): void {
    const { rechargeMap } = UserModel.instance
    // `ChargeSkip` gives the order of preference. An id that is also in `Giftbags` is a pack and
    // opens while this page stays; another id is looked up as an activity, and passed over if it
    // has no window, isn't valid or is already in `rechargeMap`. With a bought pack first and a
    // valid activity second, the activity opens.
    for (const id of ChargeSkip) {
      const place = Giftbags.indexOf(id)
      if (place >= 0) {
        if (this.isBought(id)) continue
        this.openPack(place + 1)
        return
      }
      const window = SceneModel.activityUIMap[DBMgr.data.activityDB[id]?.activityId ?? 0]
      if (!window || !ActivityModel.activityIsValid(id) || id in rechargeMap) continue
      UIMgr.show(window, this.whileOpen(this.hideForPayment))
      return
    }
    this.hideForPayment()
    TipMgr.showPayUI()
  }

  /**
   * The rewards are shown and entered in `UserModel` even if the page has closed before the
   * answer; just the reload of the record is tied to the open page.
   */
  private claim(id: number): void {
    const loadRecord = this.whileOpen(this.loadRecord)
    Http.send(12604, { id }, ({ rewardMap, shareResult, addHeroRetList, addGubaoRetList, itemNumMap }) => {
      const user = UserModel.instance
      TipMgr.modifyRewardDataTip(rewardMap, shareResult)
      user.updateHero(addHeroRetList)
      user.updateGubaoMap(addGubaoRetList)
      user.updateItem(itemNumMap)
      // the main screen asks for the same record, and a question that is under way is not sent twice
      Http.track(loadRecord, () => MsgMgr.emit('UPDATEFIRSTCHARGEBTN'))
    })
  }

  /**
   * The flag has to be set before `hide`, which reads it to decide whether `qiangtan_id` is
   * cleared.
   */
  private hideForPayment(): void {
    this.leadsToPayment = true
    this.hide()
  }

  override hide(): void {
    if (!this.leadsToPayment) SceneModel.qiangtan_id = ''
    super.hide()
  }

  // --- other buttons

  private showHero(): void {
    // Takes the tier's first reward as the item whose first `param` names the hero; if there is
    // none, no tip opens. The tables are enough for this, so it needs no record.
    const [card = 0] = this.tier?.FirstReward[0] ?? []
    const hero = DBMgr.data.itemsDB[card]?.param[0]
    if (hero) TipMgr.heroTip(hero, 0, false)
  }

  /** Ticked, the page doesn't open by itself for the rest of the day; that is read at the next start. */
  private toggleReminder(): void {
    const tick = this.need('gou/img_common_gou')
    tick.active = !tick.active
    // On the 14th this stores `14-1` when ticked and `14-0` when not, by the device's clock.
    platform.storage.set('FirstRecharge', `${new Date().getDate()}-${tick.active ? 1 : 0}`)
  }
}

/** Fades a node in while it moves to its place. */
function slideIn(node: Node, from: { x?: number; y?: number } = {}, to: { x?: number; y?: number } = {}): void {
  // An entrance can begin while the last one still runs, and two tweens would then pull at the
  // same opacity and position. Without `from` and `to` the node fades in where it stands.
  stopTweens(node)
  Object.assign(node, from, { opacity: 0 })
  tween(node)
    .to(FADE_SECONDS, { ...to, opacity: 255 })
    .start()
}
