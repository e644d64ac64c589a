/*
 * Runs the world boss screen on a one-second timer and the server's replies. `start` reads the
 * running activity's times, draws scene and clock from them, then asks for the player's standing;
 * `showInfo` keeps the reply in `info`, from which rank, tiers, bonus and teams are redrawn. When
 * the timer finds another stage or status, a transition plays while `_actCloseRest` drops `info`
 * and asks again. A new day swaps the boss and clears the bonus. `enterFight` leaves the terms of
 * the fight on `SceneModel` before it emits the start.
 */
import { timeLeftText } from '#common/timeLeft.ts'
import { Label, ProgressBar, RichText, Sprite } from '#engine'
import { TeamEnumMulti } from '#enums/TeamEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { secondsUntil } from '#koru/utils/serverClock.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { PlotMgr } from '#managers/PlotMgr.ts'
import { PlotTrigger } from '#managers/plot/kinds.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Events } from '#types'
import { BUFF_CHOSEN } from './events.ts'
import type { WorldBossInfo } from './messages.ts'
import { BOSS_DAY_HOUR, type BossDay, bossOfDay, hasSecondTeam, secondTeamTier, WORLD_BOSS_TEMPLATE } from './rules.ts'
import { askRankings, renewInfo } from './stages.ts'
import { showTeamPanel } from './teamPanel.ts'
import { makeTierTrack, showDamageBar, showServerBox, showTiers, type TierSlot } from './tiers.ts'
import { Status, WorldBossScene } from './WorldBossScene.ts'

const WINDOW = 'ActivityWorldBoss'
/** The panels come in after so long even where no reply does. */
const REPLY_TIMEOUT_SECONDS = 3
/** Ranks on the whole server up to this one are shown in place of that in the group. */
const LAST_SERVER_RANK = 10
/**
 * The order of the pair counts: `_onSetTeam` picks from the same array by index, 0 for the first
 * team and 1 for the second.
 */
const [FIRST_TEAM, SECOND_TEAM] = TeamEnumMulti.actBossMulti
/** What ends with a stage's fights. */
const PLAYING_CONTROLS = [
  'UI_left/btnTask',
  'UI_bottom/btnFight',
  'UI_bottom/btnBuff',
  'UI_right/team1',
  'UI_right/team2',
]

/** How the screen looks while an activity is on. */
function statusOf(activity: number): Status {
  // A first stage keeps its look even after its fights have ended, and an activity without a stage
  // value counts as one. In stage 2, 10 seconds left give `LATER_STAGE` and 0 give `SEALED`.
  if ((DBMgr.activityToStageValue(activity) ?? 1) === 1) return Status.FIRST_STAGE
  const hasEnded = secondsUntil(ActivityModel.activityEndTime(activity)) <= 0
  return hasEnded ? Status.SEALED : Status.LATER_STAGE
}

/** The event of the world boss: its stages and days turn by the clock while the player looks on. */
export class ActivityWorldBoss extends WorldBossScene {
  /** The player's standing; without it no button of the event does anything. */
  private info: WorldBossInfo | undefined
  /** Where it is kept: the window of the server's rewards holds it too, and writes into it. */
  private readonly record: WorldBossInfo = {}
  /**
   * Stays 0 until `start` has called `setActivityParam`; the times below are read for this id.
   */
  private activityId = 0
  /** Seconds that the fights of the stage last. */
  private activityOpentotalTime = 0
  /** Moments in milliseconds: when the stage has begun, the end of its fights, and the next day of the boss. */
  private openTime = 0
  private endTime = 0
  private nextMidnight = 0
  /**
   * Set once the end has been drawn, so that the timer does not draw it again every second.
   * `_actCloseRest` clears it for the next stage.
   */
  private isEndApplied = false
  /**
   * True from the start of a transition until its callback. The timer goes on ticking meanwhile
   * and could otherwise start a second one.
   */
  private isChangingStage = false
  private readonly tierHolder = this.need('UI_bottom/content')
  /**
   * Must stay below `tierHolder`, because field initialisers run from top to bottom and this one
   * reads it.
   */
  private readonly tierTrack = makeTierTrack(this.tierHolder, tier => this._onGetDamageReward(tier))

  override init(): void {
    this.autoinited = false
    this.fullScreen = true
    this.hear('ACTIVITYWORLDBUFFLISTEN', this._listenHandler)
    this.hear('ACTIVITYBOSSREWARD', this._initDamageReward)
    this.hear('ACTIVITYBOSS_SERVER_REWARD_CHANGE', this._refreshBossServerDamageReward)
    // Leaving does not depend on `info`, so the player can go back even where no reply came.
    this.tap('title/bar/btn_common_back', this.onExit)
    this.tapWithInfo('title/bar/btn_common_xq', () => UIMgr.show(UIEnums.ACTIVITYWORLDBOSSRULE))
    this.tapWithInfo('UI_left/btnRank', () => UIMgr.show(UIEnums.ACTIVITYWORLDBOSSRANKS))
    this.tapWithInfo('UI_left/btnTask', () => UIMgr.show(UIEnums.ACTIVITYWORLDBOSSTASK))
    this.tapWithInfo('scene/plate/btnInfo', this.showBossInfo)
    this.tapWithInfo('scene/box', this.openServerRewards)
    this.tapWithInfo('UI_bottom/btnBuff', this.openBuffs)
    this.tapWithInfo('UI_bottom/btnFight', this.enterFight)
    this.tapWithInfo('UI_right/team1', () => this._onSetTeam(0))
    this.tapWithInfo('UI_right/team2', () => this._onSetTeam(1))
    this.tapRequest('UI_bottom/btnReward', this.onRankSerReward)
  }

  /**
   * `info` is looked at on the tap, not on registration, so the same handlers go dead whenever a
   * stage change drops it. `run.call` restores `this` for the methods that are passed unbound.
   */
  private tapWithInfo(target: string, run: () => void): void {
    this.tap(target, () => this.info && run.call(this))
  }

  override start(): void {
    this.nextMidnight = SceneModel.getNextRefreshTime(BOSS_DAY_HOUR)
    // Comes before the story, the boss and the scene, which all read `activityId`; with the
    // initial 0 they would be worked out for no real activity.
    this.setActivityParam()
    this.checkStory()
    this.bossDay = this._getCurWorldBossDB()
    this._refreshScene(statusOf(this.activityId))
    this._refreshTimer()
    this._rqst()
    RedMgr.bindRed(RedMgr.WORLDBOSS_TASK, this.need('UI_left/btnTask/red'), UIEnums.ACTIVITYWORLDBOSS)
    this.schedule(this._timerHander, 1)
  }

  private checkStory(): void {
    PlotMgr.check(PlotTrigger.WORLD_BOSS, WINDOW, this.stageNumber)
  }

  // The event's clock

  setActivityParam(): void {
    // Where no activity is running the former id is kept, so that the screen still has a stage and
    // times to show. A missing end time becomes 0, which counts as ended.
    this.activityId = ActivityModel.getTemplateCurActivity(WORLD_BOSS_TEMPLATE) ?? this.activityId
    this.activityOpentotalTime = ActivityModel.activityOpentotalTime(this.activityId)
    this.openTime = ActivityModel.activityOpenTime(this.activityId)
    this.endTime = ActivityModel.activityEndTime(this.activityId) ?? 0
  }

  private get activityEndRemainder(): number {
    return secondsUntil(this.endTime)
  }

  protected get stageNumber(): number {
    return DBMgr.activityToStageValue(this.activityId) ?? 1
  }

  protected get hasEnded(): boolean {
    return this.activityEndRemainder <= 0
  }

  /**
   * Worked out from the server's clock on each call, so `bossDay` must be set again after a change
   * of day or stage. It may be undefined, and its readers allow for that.
   */
  _getCurWorldBossDB(): BossDay | undefined {
    return bossOfDay(this.activityId, ActivityModel.activityOpenTime(this.activityId), UserModel.instance.servertime)
  }

  readonly _timerHander = (): void => {
    this.followStage()
    this._refreshTimer()
    if (UserModel.instance.servertime >= this.nextMidnight) this._dailyReset()
  }

  /** Goes by what is on, since a sleeping tab may miss any number of stages. After the last one the screen stays as it is. */
  private followStage(): void {
    const activity = ActivityModel.getTemplateCurActivity(WORLD_BOSS_TEMPLATE)
    if (activity === undefined) return
    const status = statusOf(activity)
    // The opening time tells one stage from another. The status is compared as well, because a
    // later stage turns to `SEALED` when its fights end while its opening time stays the same.
    const isOtherStage = ActivityModel.activityOpenTime(activity) !== this.openTime
    if (isOtherStage || status !== this.sceneStatus) this.aniZhuanchang(status)
  }

  _refreshTimer(): void {
    const [label, bar] = [this.need('UI_top/time', Label), this.need('UI_top/progressBar', ProgressBar)]
    if (!this.hasEnded) {
      label.text = timeLeftText(this.activityEndRemainder)
      // The bar fills as time runs out: with 7200 seconds in all and 1800 left it stands at 1 -
      // 0.25 = 0.75.
      bar.progress = 1 - this.activityEndRemainder / this.activityOpentotalTime
    } else if (!this.isEndApplied) {
      this.isEndApplied = true
      this.refreshActivityeBtn(false)
      bar.progress = 1
      label.text = DBMgr.getLang(1464 /* 已结束 */)
      this._refreshActTip()
    }
  }

  refreshActivityeBtn(isShown: boolean): void {
    for (const control of PLAYING_CONTROLS) this.need(control).active = isShown
  }

  aniZhuanchang(status: Status): void {
    if (this.isChangingStage) return
    this.isChangingStage = true
    // The new stage's times and request are set going before the animation, so the reply can
    // arrive while it plays.
    this._actCloseRest()
    this.playTransition(status, () => {
      this.isChangingStage = false
      this.restartTalk()
    })
  }

  /** Another stage may have begun; without one the screen stays as it is. */
  _actCloseRest(): void {
    if (!ActivityModel.isTemplateActivity(WORLD_BOSS_TEMPLATE)) {
      this.restartTalk()
      return
    }
    // Drops the old standing at once: the gated buttons do nothing until the new stage's reply,
    // and no damage of the former stage is carried over.
    this.info = undefined
    this.setActivityParam()
    this.bossDay = this._getCurWorldBossDB()
    // Lets `_refreshTimer` draw the end again when the fights of the new stage are over.
    this.isEndApplied = false
    this.request(13659, {}, info => {
      this.showInfo(info)
      this.restartTalk()
      this.checkStory()
    })
  }

  _dailyReset(): void {
    this.bossDay = this._getCurWorldBossDB()
    // Without the new moment the timer would reset the day again on every tick.
    this.nextMidnight = SceneModel.getNextRefreshTime(BOSS_DAY_HOUR)
    // A bonus holds for one day. It is cleared here without asking the server, and the button then
    // invites a new choice.
    if (this.info) this.info.buffId = 0
    this._refreshBuff()
  }

  // The player's standing

  _rqst(): void {
    const layOut = () => this._autoUI()
    // Brings the panels in if the reply is late. A reply in time cancels this and lays them out
    // itself, after they have been filled.
    this.scheduleOnce(layOut, REPLY_TIMEOUT_SECONDS)
    // The replies are keyed by message number less 10000, so 13659 arrives as `3659`. The window
    // may have been closed meanwhile, hence the check of `valid`.
    Http.mergeSend([13659, 13656], [{}, {}], ({ 3659: info, 3656: crowd }) => {
      if (!this.valid) return
      this.unschedule(layOut)
      this.readFirstVisit()
      this.showInfo(info)
      this._refreshPlayer(crowd.heroList ?? [])
      this.restartTalk()
      this._autoUI()
    })
  }

  /** After the event the screen stays as it is. */
  override flushData(): void {
    if (ActivityModel.isTemplateActivity(WORLD_BOSS_TEMPLATE)) this.request(13659, {}, this.showInfo)
  }

  private showInfo(info: WorldBossInfo): void {
    // Has to come first, since the refreshes below read `info` and not the reply. The buttons go
    // by the clock, so a reply that comes after the end does not bring them back.
    this.info = renewInfo(this.record, info)
    this.refreshActivityeBtn(!this.hasEnded)
    SceneModel.activityBossRankMap = { sortNum: info.sortNum ?? 0, groupSortNum: info.groupSortNum ?? 0 }
    this._refreshBuff()
    this.showStanding()
    this._refreshTeamContent()
  }

  private get harm(): number {
    return this.info?.harm ?? 0
  }

  private get tiers() {
    return DBMgr.worldBossDamageRewardList(this.activityId) ?? []
  }

  /**
   * Falls back to the first stage's talk as long as the scene has no status.
   */
  private restartTalk(): void {
    this.initTalk(this.sceneStatus ?? Status.FIRST_STAGE)
  }

  private showStanding(): void {
    this._refreshRank()
    this._initDamageReward()
    this._refreshDamageRewardProgress()
    this._refreshBossServerDamageReward()
  }

  _refreshRank(): void {
    const { sortNum = 0, groupSortNum = 0 } = this.info ?? {}
    // Rank 7 on the server and 2 in the group shows 7 as a server rank; 25 and 4 shows 4 as a
    // group rank. A rank of 0 means unranked, so 0 and 0 gives the text for that.
    const isServerRank = sortNum > 0 && sortNum <= LAST_SERVER_RANK
    const rank = isServerRank ? sortNum : groupSortNum
    const tip = this.need('UI_left/btnRank/tip')
    tip.need('server').active = isServerRank
    tip.need('group').active = !isServerRank
    tip.need('lb', RichText).text = rank ? DBMgr.getLang(1925 /* 第…名 */, rank) : DBMgr.getLang(1114 /* 未上榜 */)
  }

  _initDamageReward(): void {
    this._refreshDamageReward()
  }

  _refreshDamageReward(): void {
    if (!this.info) return
    showTiers(this.tierTrack, this.tierHolder, this.tiers, this.info)
    // The button appears once the damage reaches the last tier. Without tiers the threshold is
    // infinite, which keeps it hidden.
    this.need('UI_bottom/btnReward').active = this.harm >= (this.tiers.at(-1)?.damage ?? Number.POSITIVE_INFINITY)
  }

  _refreshDamageRewardProgress(): void {
    showDamageBar(this.need('UI_bottom'), this.harm, this.tiers)
  }

  _refreshBossServerDamageReward(): void {
    if (this.info) showServerBox(this.need('scene/box'), this.activityId, this.info)
  }

  _onGetDamageReward({ row }: TierSlot): void {
    // Only the redraw is tied to the open window; the tip with the rewards is raised outside it.
    // `info` is checked again because a stage change may have dropped it since the request.
    const redraw = this.whileOpen((rewardList: number[]) => {
      if (this.info) this.info.rewardList = rewardList
      this._refreshDamageReward()
      const isLastClaimed = UserModel.instance.bossReceivedList.includes(this.tiers.at(-1)?.id ?? 0)
      if (isLastClaimed) MsgMgr.emit('MAIN_RERRESH_ACTIVITYBOSSRANK')
    })
    Http.send(13654, { configId: row.id }, ({ rewardMap, shareResult, rewardList }) => {
      TipMgr.modifyRewardDataTip(rewardMap, shareResult)
      redraw(rewardList ?? [])
    })
  }

  private showBossInfo(): void {
    // Without a boss or a monster in its formation, the tip is asked for with id 0 and level 1.
    const [id = 0, lv = 1] = this.bossDay?.MonsterinFormation[0] ?? []
    TipMgr.MonsterInfoTip({ id, lv })
  }

  private openServerRewards(): void {
    if (!this.info) return
    // The activity is written into the very object that is handed over, so the rewards window
    // works on this screen's `info` and not on a copy.
    this.info.activityID = this.activityId
    UIMgr.dispatch(UIEnums.ACTIVITYWORLDBOSSSERVERREWARD, 'ACTIVITYWORLDBOSSSERVERREWARD', this.info)
  }

  onRankSerReward(): void {
    askRankings(this.stageNumber, rankings => {
      // The rankings arrive later, and a closed screen must not open another window.
      if (this.valid) UIMgr.dispatch(UIEnums.ACTIVITYWORLDBOSSREWARD, 'ACTIVITYWORLDBOSSREWARD', rankings)
    })
  }

  // Teams, the day's bonus and the fight

  _isBossMultiType(): boolean {
    return hasSecondTeam(this.stageNumber, this.harm)
  }

  /**
   * An arrow function, because the line-up window gets it as `cb` without its object. It may be
   * called after this screen has closed, which the first check catches.
   */
  readonly _refreshTeamContent = (): void => {
    if (!this.valid) return
    this._refreshTeamItem(1, FIRST_TEAM)
    const [panel, isOpen] = [this.need('UI_right/team2'), this._isBossMultiType()]
    panel.need('lock').active = !isOpen
    panel.need('team').active = isOpen
    panel.need('lock/lb', Label).text = DBMgr.getLang(1928 /* 单次伤害达到「…」后… */, secondTeamTier()?.name ?? '')
    if (isOpen) this._refreshTeamItem(2, SECOND_TEAM)
  }

  _refreshTeamItem(place: 1 | 2, type: number): void {
    showTeamPanel(this.need(`UI_right/team${place}/team`), type)
  }

  _onSetTeam(index: 0 | 1): void {
    const { bossDay } = this
    const isMulti = this._isBossMultiType()
    // The second team cannot be set before it is unlocked, even though its panel can be tapped.
    if (!bossDay || (index === 1 && !isMulti)) return
    const { name, MonsterinFormation, BattlePower, sceneImage } = bossDay
    // Counts from 1 while `index` counts from 0: the second team is index 1 and `multiindex` 2.
    SceneModel.multiindex = index + 1
    UIMgr.dispatch(UIEnums.NEWEMBATTLE, 'NEWEMBATTLE', {
      type: TeamEnumMulti.actBossMulti[index],
      save: true,
      bg: sceneImage,
      isMulti,
      enemyInfo: { name, heroMap: [...MonsterinFormation], battlePower: BattlePower },
      teamList: isMulti ? TeamEnumMulti.actBossMulti : undefined,
      cb: this._refreshTeamContent,
    })
  }

  private openBuffs(): void {
    // A 0 stands for no bonus chosen or no boss of the day.
    const offer = { buffId: this.info?.buffId ?? 0, day: this.bossDay?.day ?? 0, stage: this.stageNumber }
    UIMgr.dispatch(UIEnums.ACTIVITYWORLDBOSSBUFF, 'ACTIVITYWORLDBOSSBUFF', offer)
  }

  /**
   * Without a row for the bonus the icon gives way to the caption and the red dot; with one it is
   * the reverse.
   */
  _refreshBuff(): void {
    const buff = DBMgr.data.WorldBossBuffDB[this.info?.buffId ?? 0]
    const button = this.need('UI_bottom/btnBuff')
    button.need('icon').active = buff !== undefined
    button.need('lb').active = button.need('red').active = !buff
    if (buff) button.need('icon', Sprite).src = `icon/${buff.icon}`
  }

  _listenHandler({ type, buffId }: Events['ACTIVITYWORLDBUFFLISTEN'][0]): void {
    // Other types of this event are ignored. The choice is copied into `info` so that the button
    // changes without another request.
    if (type !== BUFF_CHOSEN || !this.info) return
    this.info.buffId = buffId
    this._refreshBuff()
  }

  enterFight(): void {
    const { bossDay, info } = this
    if (!info || !bossDay || this.hasEnded || SceneModel.istrusteeship(true)) return
    const isBossMultiType = this._isBossMultiType()
    // Once the second team is open, both teams must be set before the fight can start; until then
    // the first is enough.
    const needed = isBossMultiType ? TeamEnumMulti.actBossMulti : [FIRST_TEAM]
    if (needed.some(type => !UserModel.instance.getTeam(type)?.teamHeroIdList)) {
      TipMgr.langTip(1935 /* 请先布置好出战的队伍 */)
      return
    }
    // Written before the start is emitted, since the fight's damage bar reads its stage from
    // `base` and its record to beat from `damage`.
    SceneModel.ActivityWorldBoss = { buffId: info.buffId ?? 0, base: bossDay, damage: this.harm, isBossMultiType }
    SceneModel.checkpoint = 0
    // The main screen shows its bars when this window closes, and hides them for the fight.
    this.hide()
    MsgMgr.emit('STARTGAME')
  }

  _onStartFight(): void {
    this.enterFight()
  }

  onExit(): void {
    MsgMgr.emit('MAIN_RERRESH_ACTIVITYBOSSRANK')
    this.hide()
  }
}
