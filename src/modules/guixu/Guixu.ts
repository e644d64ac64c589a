/*
 * Runs the tower window: it loads the player's progress, presents the next storey, starts fights
 * or skips, and hands out rewards. `GuixuModel` holds two positions, the real one (`maxStorey`,
 * `curStorey`) and the one shown so far (`localMaxStorey`, `localCurStorey`). Opening or flushing
 * the window requests the record, and the reply either plays the step of a won fight or just
 * redraws the panel. When a pagoda is finished, the shown position stays behind until the player
 * presses the button, which leads through the gate to the next mountain.
 */
import { smallIconOf } from '#common/costs.ts'
import { ItemView } from '#common/ItemView.ts'
import { PiaoZiEffect } from '#common/PiaoZiEffect.ts'
import { Label, Skeleton, Sprite, tween } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { GuideMgr } from '#managers/GuideMgr.ts'
import { GuideTrigger } from '#managers/guide/kinds.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { RewardTipData } from '#model/scene/rewards.ts'
import { UserModel } from '#model/UserModel.ts'
import { UnlockReason } from '#modules/mainui/UnlockReason.ts'
import { GameTool } from '#utils/GameTool.ts'
import { playOnce } from '#utils/playOnce.ts'
import { edgeShift, placeTitle } from '#utils/screenEdges.ts'
import { BossRewardButton } from './BossRewardButton.ts'
import { challengeStorey, skipStorey } from './climb.ts'
import { showFloorPanel, showRecommendedPower } from './floorPanel.ts'
import { GuixuModel } from './GuixuModel.ts'
import { GuixuMountain } from './Mountain.ts'
import { canSkip, dueBossRewards, idleAmountPerHour, type Storey, storeyOf } from './rules.ts'
import { TowerEventBadge } from './TowerEventBadge.ts'

const MUSIC = 1003
const HELP_PAGE = 4
const RANK_PAGE = 2
const SHOP_PAGE = 3
const FUND = 20_001
const LAST_SHOWN_RANK = 100
const CAPTION_SECONDS = 0.5

/** The Guixu tower: a mountain of storeys, and the one to climb next. */
export class Guixu extends UIBase {
  private readonly info = this.need('info')
  private readonly mountain = this.need('mountain', GuixuMountain)
  private readonly bossReward = this.need('btn_boss_reward', BossRewardButton)
  private readonly gate = this.need('gate/patakaiqi', Skeleton)
  private readonly caption = this.need('gate/nextname', Label)
  /**
   * Read once in `start`. The caption of the battle button and the choice in `readyFight` both use
   * this value, so what the button promises is what a press does.
   */
  private power = 0
  /** The storey that the mountain shows as the next one. */
  private builtFor: number | undefined
  /**
   * Decides in `onbtnClose` whether closing leads back to the selection of race towers.
   */
  private hasRaceTowers = false

  override init(): void {
    this.popup = Entrance.POP
    this.hasRaceTowers = SceneModel.funOpen(Feature.RACE_TOWERS)
    this.tap('title/btn_pulic_houtui', this.onbtnClose)
    this.tap('title/btn_common_xq', () => UIMgr.dispatch(UIEnums.FUNDEC, 'FUNDEC', HELP_PAGE))
    this.tap('left/btn_tongguanjilu_pata', () => UIMgr.show(UIEnums.GUIXUPASSRECORD))
    this.tap('left/btn_jjc_paihangbang', () => UIMgr.jumpPage(UIEnums.RANK, RANK_PAGE))
    this.tap('left/btn_jjc_shop', () => UIMgr.jumpPage(UIEnums.SHOP, SHOP_PAGE))
    this.tap('left/btn_pata_yxlb', this.openHeroes)
    this.tap('left/btnFund', () => UIMgr.show(UIEnums.GUIXUFUNDACTY))
    this.tap('btn_guaji_jiangli', this.getonhookReward)
    this.tapRequest('info/btn_tiaozhani_pata', this.climbHandler)
    this.tapRequest('btn_boss_reward', this.showLeaderRewardUIHandler)
    this.hear('GUIXUONHOOKREWARD', this.updateOnhookReward)
    this.hear('BOSSREWARDCLAIMED', this.updateLeveInfoRed)
  }

  override show(): void {
    MsgMgr.emit('SOUND', MUSIC)
    super.show()
  }

  override start(): void {
    placeTitle(this.need('title'))
    this.need('left').x -= edgeShift()
    this.mountain.background = this.need('bg')
    this.power = AttMgr.totalFight
    this.need('left/btnFund').active = ActivityModel.activityIsOpen(FUND)
    RedMgr.bindRed(RedMgr.GUIXUFUNDACT, this.need('left/btnFund/red'), UIEnums.GUIXU)
    this.updateOnhookReward()
    this.setUpEvent()
    this.rqt()
  }

  private setUpEvent(): void {
    const badge = this.need('left/activity', TowerEventBadge)
    // The order matters: `hideTowers` ends in `hide`, which clears `jumpPreUISave`. Set before
    // that call, the way back to this window would be lost.
    badge.makeWay = this.whileOpen(() => {
      this.hideTowers()
      SceneModel.jumpPreUISave = UIEnums.GUIXU
    })
    badge.initActivity()
  }

  override flushData(): void {
    this.need('left/activity', TowerEventBadge).initActivity()
    this.rqt()
  }

  /**
   * The reply is stored even if the window has closed meanwhile, because the model outlives it;
   * everything after the `valid` check touches nodes. `catchUp` has to run before the mountain is
   * compared and drawn, as it may move the shown storey.
   */
  private rqt(): void {
    Http.send(10701, {}, reply => {
      const model = GuixuModel.instance
      model.data = reply
      if (!this.valid) return
      model.catchUp()
      this.updateLeveInfoRed()
      GuideMgr.trigger(GuideTrigger.GUIXU_OPENED, model.maxStorey)
      // The mountain is built anew only when it shows another storey than the one wanted;
      // otherwise it is enough to mark what is cleared.
      if (this.shownStorey?.id !== this.builtFor) this.buildMountain()
      else this.mountain.markCleared(model.maxStorey)
      this.checkUpOnHook()
      this.refreshRankTip()
    })
  }

  /**
   * `localCurStorey` is 0 once nothing is left to climb, and then the last cleared storey stays on
   * show.
   */
  private get shownStorey(): Storey | undefined {
    const { localCurStorey, localMaxStorey } = GuixuModel.instance
    return storeyOf(localCurStorey || localMaxStorey)
  }

  private buildMountain(): void {
    if (this.shownStorey) this.mountain.initShan(this.shownStorey)
    this.builtFor = this.shownStorey?.id
  }

  // --- the panel

  private updateMainView(): void {
    const { info, shownStorey: storey } = this
    const { localCurStorey, localMaxStorey } = GuixuModel.instance
    if (!storey) return
    // With no next storey the panel presents a cleared one: the recommended power makes room for
    // `lb_3`.
    const isCleared = !localCurStorey
    // The first reward has a cell of its own, and the others fill the row. Without any reward,
    // `first` is undefined and the cell gets no id.
    const [first, ...others] = storey.clearanceReward
    info.active = true
    showFloorPanel(info, DBMgr.data.GuixuPagodaDB[storey.pagodaId]?.name ?? '', storey)
    Object.assign(ItemView.in(info.need('special')), { id: first?.[0], num: first?.[1] })
    GameTool.updateItems(info.need('rewards'), others)
    info.need('power').active = !isCleared
    info.need('lb_3').active = isCleared
    if (!isCleared) showRecommendedPower(info, storey.BattlePower)
    this.showIdleRate(storey, idleAmountPerHour(localMaxStorey))
    this.updateBattleBtn()
  }

  /**
   * `rate` is what the shown progress earns, and `gain` is what clearing `storey` would add. With
   * 100 now and 120 after it, the row reads `+20`. In a cleared tower `storey` is the highest one
   * itself, so the gain is 0 and the row is hidden.
   */
  private showIdleRate(storey: Storey, rate: number): void {
    const icon = smallIconOf(storey.timeReward[0]?.[0] ?? ItemEnums.GUIXUBI)
    const gain = idleAmountPerHour(storey.id) - rate
    const row = this.info.need('gain')
    row.active = gain > 0
    row.need('num', Label).text = `+${gain}`
    row.need('icon', Sprite).src = icon
    this.need('btn_guaji_jiangli/rate/num', Label).text = perHour(rate)
    this.need('btn_guaji_jiangli/rate/icon', Sprite).src = icon
  }

  /**
   * Goes by the real position, not the shown one. The check for the next pagoda comes first, since
   * a press then opens the gate and starts no fight. With no storey left, the button and its hint
   * disappear.
   */
  private updateBattleBtn(): void {
    const model = GuixuModel.instance
    const storey = storeyOf(model.curStorey)
    const button = this.info.need('btn_tiaozhani_pata')
    button.active = this.info.need('hint').active = storey !== undefined
    if (!storey) return
    button.need('lb', Label).text = model.isGoNextShan()
      ? DBMgr.getLang(1586 /* 下一座仙山 */)
      : canSkip(this.power, storey)
        ? DBMgr.getLang(1577 /* 碾压 */)
        : DBMgr.getLang(1528 /* 挑战 */)
  }

  // --- the climb

  private climbHandler(): void {
    // Tests the same condition as the caption in `updateBattleBtn`; the two must change together.
    if (GuixuModel.instance.isGoNextShan()) this.nextHandler()
    else this.readyFight()
  }

  private readyFight(): void {
    const storey = storeyOf(GuixuModel.instance.curStorey)
    if (!storey) return
    // The ticket is checked before the choice between skip and fight, so a skip needs one in the
    // bag as well.
    if (UserModel.instance.getItemNum(ItemEnums.GUIXUQUAN) <= 0) TipMgr.langTip(1594 /* 归墟令不足 */)
    else if (canSkip(this.power, storey)) this.skip(storey)
    else this.realFight(storey)
  }

  /**
   * Both callbacks are wrapped in `whileOpen`, as they touch this window. A skip plays its step by
   * calling `winFight` directly, because `isPassStorey` answers true only for storeys won in a
   * fight.
   */
  private skip(storey: Storey): void {
    const cleared = this.whileOpen((reward: RewardTipData) => {
      UIMgr.dispatch(UIEnums.EASYCRUSHING, 'EASYCRUSHING', reward)
      this.refreshRankTip()
      this.winFight()
    })
    skipStorey(
      storey,
      cleared,
      this.whileOpen(() => this.realFight(storey)),
    )
  }

  private realFight(storey: Storey): void {
    challengeStorey(storey, () => UIMgr.hide(UIEnums.GUIXU))
  }

  /**
   * `isPassStorey` resets its flag when asked, so it may be called only once per reply; a second
   * call would miss the win.
   */
  private checkUpOnHook(): void {
    if (GuixuModel.instance.isPassStorey()) this.winFight()
    else this.updateMainView()
  }

  /** Shows the step from the highest storey before to the one that was just cleared. */
  private winFight(): void {
    const model = GuixuModel.instance
    // Must come before `goOn`, which may raise `localMaxStorey` to `maxStorey`: both rates would
    // then be equal and no gain would be shown.
    this.showNewRate(idleAmountPerHour(model.localMaxStorey), idleAmountPerHour(model.maxStorey))
    // Within a pagoda this moves the shown position up. Suppose storey 10 ends a pagoda and 11
    // opens the next: after clearing 10, `goOn` leaves the shown position at 9, so storey 10 stays
    // on show until `nextHandler` runs.
    model.goOn()
    this.updateMainView()
    if (this.shownStorey) this.mountain.passStorey(model.maxStorey, this.shownStorey)
    // `passStorey` has taken the mountain to this storey, so the next reply needn't build it
    // again.
    this.builtFor = this.shownStorey?.id
    this.updateLeveInfoRed()
  }

  private showNewRate(before: number, after: number): void {
    const coin = DBMgr.row('itemsDB', ItemEnums.GUIXUBI)
    // Storeys that don't change the hourly rate show no floating text.
    if (before === after || !coin) return
    ResMgr.loadPrefab('prefab/common/PiaoZiEffect', prefab => {
      // The prefab arrives later, and the window may be gone by then.
      if (!this.valid) return
      const float = this.node.add(ResMgr.instantiatePrefab(prefab)).need('', PiaoZiEffect)
      float.updateView(coin.icon, coin.name, String(before), perHour(after))
    })
  }

  // --- the way to the next pagoda

  private nextHandler(): void {
    const model = GuixuModel.instance
    // Closing the gap between the two positions makes `isGoNextShan` false, so the next press of
    // the button starts a fight instead of opening the gate again.
    model.localMaxStorey = model.maxStorey
    // Behind the last pagoda there is none to lead to, and the gate stays hidden.
    if (!model.curStorey) return
    this.need('gate').active = true
    this.caption.node.opacity = 0
    // The panel and the mountain below change at once, without waiting for this animation to end.
    playOnce(this.gate, 'guochang', () => this.guochangeCmp())
    this.updateMainView()
    this.buildMountain()
  }

  private guochangeCmp(): void {
    const { node } = this.caption
    const next = storeyOf(GuixuModel.instance.curStorey)
    this.gate.setAnimation(0, 'daiji', true)
    this.caption.text = DBMgr.data.GuixuPagodaDB[next?.pagodaId ?? 0]?.name ?? ''
    // The gate listens only after the caption has faded in, half a second later, and `once` lets a
    // single tap open it. An earlier tap doesn't count.
    tween(node)
      .to(CAPTION_SECONDS, { opacity: 255 })
      .call(() => this.need('gate').once('touchend', this.kaiqiHandler, this))
      .start()
  }

  /**
   * The caption fades while the gate opens; the end of the animation, not of the fade, hides the
   * gate.
   */
  private kaiqiHandler(): void {
    tween(this.caption.node).to(CAPTION_SECONDS, { opacity: 0 }).start()
    playOnce(this.gate, 'kaiqi', () => this.kaiqiCmp())
  }

  private kaiqiCmp(): void {
    this.need('gate').active = false
  }

  // --- rewards

  private updateLeveInfoRed(): void {
    const { awardIdList, maxStorey } = GuixuModel.instance
    // The first reward in the table that isn't claimed yet. With 1 and 2 claimed, the button shows
    // 3, even if the player is already past later ones. Once all are claimed, `next` is undefined
    // and the button hides itself.
    const next = Object.values(DBMgr.data.GuixuBossRewardDB).find(({ id }) => !awardIdList.includes(id))
    this.bossReward.show(next?.BossReward, maxStorey, next?.GuixuChapterId ?? 0)
  }

  private showLeaderRewardUIHandler(): void {
    // With nothing to claim, a press opens the full list instead. Otherwise one request without
    // any id claims, and the reply brings the whole new list of claimed ids.
    if (!dueBossRewards(UserModel.instance.maxGuiXuStorey, GuixuModel.instance.awardIdList).length) {
      UIMgr.show(UIEnums.GUIXUBOSSREWARD)
      return
    }
    Http.send(10711, {}, ({ awardIdList, rewardMap, shareResult }) => {
      // Progress and the reward tip don't depend on the window, only the button does, hence the
      // check after them.
      GuixuModel.instance.awardIdList = awardIdList
      TipMgr.modifyRewardDataTip(rewardMap, shareResult)
      if (this.valid) this.updateLeveInfoRed()
    })
  }

  private updateOnhookReward(): void {
    const coins = SceneModel.guixuOnhookReward?.earningeItemMap?.[ItemEnums.GUIXUBI] ?? 0
    this.need('btn_guaji_jiangli/glow').active = coins > 0
    this.need('btn_guaji_jiangli/lb', Label).text = coins ? DBMgr.formatNum(coins) : ''
  }

  /**
   * Only asks for the reward; the amount on the button changes when `GUIXUONHOOKREWARD` is heard.
   */
  private getonhookReward(): void {
    MsgMgr.emit('GUIXUGETONHOOKREWARD')
  }

  private refreshRankTip(): void {
    const { myRank } = GuixuModel.instance
    const badge = this.need('left/btn_jjc_paihangbang/rank')
    // Shown for ranks 1 to 100. A rank of 0, which also stands for a record not yet loaded, hides
    // the badge.
    badge.active = myRank > 0 && myRank <= LAST_SHOWN_RANK
    badge.need('lb', Label).text = myRank
  }

  // --- the ways out

  private openHeroes(): void {
    UIMgr.dispatch(UIEnums.HEROLIST, 'HEROLIST', UIEnums.GUIXU)
    this.hide()
  }

  private hideTowers(): void {
    this.hide()
    UIMgr.hide(UIEnums.RACETOWERSELECTET)
  }

  private onbtnClose(): void {
    // Has to be read before anything hides this window, since `hide` clears it. An opener takes
    // precedence over the race towers, and with neither the window simply closes.
    const opener = SceneModel.jumpPreUISave
    const hide = this.whileOpen(this.hide)
    if (opener) UIMgr.show(opener, this.whileOpen(this.hideTowers))
    else if (this.hasRaceTowers && !UIMgr.isShow(UIEnums.RACETOWERSELECTET)) UIMgr.show(UIEnums.RACETOWERSELECTET, hide)
    else this.hide()
  }

  /**
   * Every way out ends here, so a stored opener serves for one closing only. Code that wants to
   * keep or set one must do so after this call.
   */
  override hide(): void {
    SceneModel.jumpPreUISave = undefined
    super.hide()
    MsgMgr.emit('CHECKFUNOPEN', UnlockReason.GUIXU_FLOOR)
  }
}

/**
 * An amount of 120 gives `120/` and the word for hour. As a constant below the class it exists
 * only once the module has loaded, which is enough for methods but not for static initialisers.
 */
const perHour = (amount: number): string => `${amount}/${DBMgr.getLang(1109 /* 小时 */)}`
