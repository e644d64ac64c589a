/*
 * Runs the screen of the daily boss trial. Opening it leads through `start` to `flushData`, which
 * asks for the player's record and the ranking together, keeps both in the model and then redraws
 * the left side, the right side and the reward track. Claiming a reward updates the claimed count
 * in that same model record and redraws the track alone. A challenge hands the day's boss to the
 * team window, whose callback fills `SceneModel.trial` and then emits the start of the fight. The
 * rank window draws from the ranking that is stored here.
 */
import { Countdown } from '#common/Countdown.ts'
import { Stage, stageOf } from '#common/claims.ts'
import { showTierDot, TierTrack } from '#common/TierTrack.ts'
import { timeLeftText } from '#common/timeLeft.ts'
import { Label, type Node, RichText, Skeleton, Sprite } from '#engine'
import { TeamEnums } from '#enums/TeamEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { SECOND_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import type { Pair } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { DaoyunModel } from '#modules/Daoyun/DaoyunModel.ts'
import { edgeShift } from '#utils/screenEdges.ts'
import { NewHeroActyModel as Model } from './NewHeroActyModel.ts'
import { cellX, trackLength } from './trialTrack.ts'

const EDGE_MARGIN = 20
const PANEL_ROWS = 4
/**
 * Stands for a player without a fight so far: no damage, and no reward claimed.
 */
const NO_RECORD = { harm: 0, maxReceivedMark: 0 }

interface DamageReward {
  prize: Pair
  target: number
  stage: Stage
}

/** When the next day brings another boss: at least a second from now, so that a clock that is off can't reload it in a loop. */
const nextReset = () => UserModel.instance.servertime + Math.max(SECOND_MS, DaoyunModel.getRefreshTime())

/** The trial of the new-hero event: a boss for each day, rewards for the best damage, and a ranking. */
export class NewHeroActyTrial extends UIBase {
  /**
   * These two rows are read at construction and again with each answer in `flushData`, since the
   * day can change while the screen exists.
   */
  private day = Model.curHeroTrialTb()
  private bonus = Model.curHeroTrialAddTb()
  private readonly rewards = new TierTrack<DamageReward>(this.need('rewardGroup'), {
    cell: 'wupin',
    isSilentWhenClaimed: true,
    // No tier is passed on: the request names just the activity, and the answer tells how many
    // rewards are claimed by then.
    claim: () => this.claim(),
    draw: (cell, { target, stage }) => {
      // The dot's flag is true for a claimable tier and for a claimed one alike.
      showTierDot(cell.need('dian'), stage !== Stage.UNDER_WAY)
      cell.need('targetLbl', Label).text = DBMgr.formatNum(target)
    },
  })

  override init(): void {
    this.popup = Entrance.POP
    this.tap('title/btn_common_back', this.goBack)
    this.tap('left/attGroup', () => UIMgr.show(UIEnums.NEWHEROACTYTRIALADDINFO))
    this.tap('left/btnRecord', () => UIMgr.show(UIEnums.NEWHEROACTYTRIALRECORD))
    // The rank window draws the stored ranking as it opens, so the tap does nothing until one has
    // arrived.
    this.tap('right/rank', () => Model.trialRankRspdData && UIMgr.show(UIEnums.NEWHEROACTYTRIALRANK))
    this.tap('right/btnGo', () => UIMgr.show(UIEnums.NEWHEROACTYSUMMON))
    this.tap('btnChallenge', this.challenge)
    // A shift of 0 stays 0 instead of becoming -20; a shift of 50 moves the title and the left
    // side 30 to the left, and the right side 30 to the right.
    const shift = edgeShift() && edgeShift() - EDGE_MARGIN
    for (const name of ['title', 'left']) this.need(name).x -= shift
    this.need('right').x += shift
  }

  private get activityId(): number {
    // Asked anew at each use, so that requests and countdowns follow the run that the model names
    // at that moment.
    return Model.getHeroTrialActyId()
  }

  private get heroId(): number {
    return Model.getCurMainRoleTb()?.id ?? 0
  }

  override onLoad(): void {
    this.countDown()
  }

  override start(): void {
    this.flushData()
  }

  override flushData(): void {
    // Both requests travel together, so the screen is drawn once with both answers at hand. Each
    // answer is found under its number without the leading 1: 15201 comes back as 5201.
    Http.mergeSend(
      [15201, 15204],
      [{}, { pAId: this.activityId }],
      this.whileOpen(({ 5201: records, 5204: ranking }) => {
        // The model is filled before the `show` methods run, as they read the record and the
        // ranking from there.
        Model.trialInfoRspdData = records.activityTrialList?.[0] ?? NO_RECORD
        Model.trialRankRspdData = ranking
        // a new day, or a new run, has other rows
        this.day = Model.curHeroTrialTb()
        this.bonus = Model.curHeroTrialAddTb()
        // The timers set in `onLoad` counted to the old reset and the old end, so they are started
        // again from the new state.
        this.countDown()
        this.showLeft()
        this.showRight()
        this.showRewards()
      }),
    )
  }

  /** To the next boss, and to the end of the event. */
  private countDown(): void {
    Countdown.start(this.need('resetLbl'), nextReset(), { format: timeLeftText })
    const end = ActivityModel.activityEndTime(this.activityId) ?? 0
    Countdown.start(this.need('left/timeLbl'), end, { format: timeLeftText, roundDown: true })
  }

  // --- what it shows

  private showLeft(): void {
    const { name = '', bossTages = [] } = this.day ?? {}
    // Without a name the source stays empty, rather than a path that ends in `#`.
    this.need('left/nameImg', Sprite).src = name && `ui/newHeroActyTrial#${name}`
    for (const [index, tag] of this.need('left/tagGroup').children.entries()) {
      // The tag nodes are a fixed set: with two tags, the nodes from the third on are hidden and
      // their text is emptied.
      tag.active = index < bossTages.length
      tag.need('label', Label).text = bossTages[index] ?? ''
    }
    // All three lines are written even when the bonus has fewer, which clears what an earlier day
    // left there.
    for (const index of [0, 1, 2]) {
      const line = this.bonus?.describe[index]
      this.need(`left/attGroup/attLbl${index}`, RichText).text = line ? `·${line}` : ''
    }
  }

  private showRight(): void {
    const boss = this.need('boss', Skeleton)
    const hero = DBMgr.data.RoleDB[this.heroId]
    // The animation starts in the callback, because the skeleton has no `wait` to play until its
    // data is loaded.
    if (this.day) ResMgr.loadSpine(`role/${this.day.mons}`, boss, () => boss.setAnimation(0, 'wait', true))
    this.need('right/btnGo/icon', Sprite).src = hero ? `icon/${hero.icon}` : ''
    const { rankList, sortNum = 0, harm = 0 } = Model.trialRankRspdData ?? {}
    for (let place = 1; place <= PANEL_ROWS; place++) {
      // Places count from 1 and the list from 0. A place beyond the end of the list gives
      // undefined, which `showPlace` draws as free.
      const entry = rankList?.[place - 1]
      this.showPlace(`${place}`, entry && [entry.name ?? '', entry.value1])
    }
    // The empty place picks the nodes without a number, `nameLbl` rather than `nameLbl1`, which
    // hold the player's own row. A `sortNum` of 0 means that he has no rank.
    this.showPlace('', sortNum > 0 ? [UserModel.instance.name, harm] : undefined)
    this.need('right/rank/rankLbl', Label).text = sortNum > 0 ? sortNum : ''
  }

  private showPlace(place: string, entry: readonly [name: string, damage: number] | undefined): void {
    const panel = this.need('right/rank')
    // The placeholder and the texts exclude each other, and a free place has its old texts
    // emptied.
    panel.need(`empty${place}`).active = !entry
    panel.need(`nameLbl${place}`, Label).text = entry?.[0] ?? ''
    panel.need(`hurtLbl${place}`, Label).text = entry ? DBMgr.formatNum(entry[1]) : ''
  }

  private showRewards(): void {
    const { harm, maxReceivedMark } = Model.trialInfoRspdData ?? NO_RECORD
    const { reward = [], target = [] } = this.day ?? {}
    const holder = this.need('rewardGroup')
    this.rewards.show(
      reward.map((prize, index) => {
        const damage = target[index] ?? 0
        // A tier is reached by its damage and claimed by its position. With targets 100, 200 and
        // 300, a best damage of 250 and a mark of 1, the first is claimed, the second can be
        // claimed and the third is still under way.
        return { prize, target: damage, stage: stageOf(harm >= damage, maxReceivedMark > index) }
      }),
    )
    // Cells are placed after `show`, for it settles which of them are active; hidden ones would
    // otherwise take up room.
    const cells = holder.children.filter((cell: Node) => cell.active)
    for (const [index, cell] of cells.entries()) cell.x = cellX(index, cells.length, holder.width, cell.width)
    // The bar is measured against the places just given to the cells, so `target` and these x
    // values must match by index.
    this.need('barImg').width = trackLength(
      harm,
      target,
      cells.map(({ x }) => x),
    )
    this.need('harmLbl', Label).text = DBMgr.formatNum(harm)
  }

  // --- what it does

  private claim(): void {
    // Wrapped before the request is sent, so the redraw belongs to the present opening of the
    // window. The claimed count is stored in any case.
    const redraw = this.whileOpen(this.showRewards)
    Http.send(15205, { pAId: this.activityId }, ({ maxReceivedMark, rewardMap, shareResult }) => {
      if (Model.trialInfoRspdData) Model.trialInfoRspdData.maxReceivedMark = maxReceivedMark
      TipMgr.modifyRewardDataTip(rewardMap, shareResult)
      redraw()
    })
  }

  private challenge(): void {
    // Taken once, so that the callback below starts the fight with the same day, bonus and hero
    // that the team window was given, even if `flushData` replaces the fields meanwhile.
    const { day, bonus, heroId, activityId } = this
    if (!day || Model.isActyOver(activityId)) {
      TipMgr.langTip(1464 /* 已结束 */)
      return
    }
    // The boss is the first value of the first pair in the formation. An empty formation gives 0,
    // and the name then falls back to an empty text.
    const [[boss] = [0]] = day.MonsterinFormation
    TeamEnums.DEMONLORDTRIAL = activityId
    UIMgr.dispatch(UIEnums.NEWEMBATTLE, 'NEWEMBATTLE', {
      type: activityId,
      bg: day.sceneImage,
      enemyInfo: {
        name: DBMgr.data.RoleDB[boss]?.name ?? '',
        heroMap: day.MonsterinFormation,
        battlePower: day.BattlePower,
      },
      trial: { infoDB: day },
      addInfo: bonus,
      recommendId: heroId,
      cb: () => {
        // Looked up when the fight starts, not when the team window opens, because the player may
        // change his team there. The bonus goes along only if the featured hero is fielded; the
        // list holds ids as strings.
        const isFielded = UserModel.instance.battleList.includes(`${heroId}`)
        // the fight writes into what it is handed
        SceneModel.trial = { ...day, activId: activityId, trialAdd: isFielded ? bonus : undefined }
        // The trial must be in `SceneModel` before this event goes out.
        MsgMgr.emit('STARTGAME')
      },
    })
  }

  private goBack(): void {
    this.hide()
    // The event's main window may still be open underneath, and is shown only if it isn't.
    if (!UIMgr.isShow(UIEnums.NEWHEROACTYMAIN)) UIMgr.show(UIEnums.NEWHEROACTYMAIN)
  }
}
