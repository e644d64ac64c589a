/*
 * Runs the main window of the beast's realm, drawing from the state that the shared Model holds.
 * Opening or flushing asks for the player's standing, and the reply leads to showAll. After a
 * fight with prizes, prepareOutcome first puts back the old difficulty and damage and leaves in
 * `call` the steps that play the outcome once the ranks are drawn. While that goes on, isFight is
 * false and blocks fighting, leaving and reloading. When the countdown ends, the next term starts
 * in the same window.
 */
import { Countdown } from '#common/Countdown.ts'
import { Label, marks, RichText, Sprite, type TouchInfo } from '#engine'
import { daoyunTeams } from '#enums/TeamEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { SECOND_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { edgeShift } from '#utils/screenEdges.ts'
import { BossTraits } from '../chaosLabyrinth/bossInfo.ts'
import { BeastView } from './BeastView.ts'
import { DaoyunModel as Model } from './DaoyunModel.ts'
import { bossRecordOf, editTeams, SHARED_STAGE, startRealmFight } from './fights.ts'
import { MilestoneStrip } from './MilestoneStrip.ts'
import type { RealmInfo } from './messages.ts'
import { RankPanels } from './RankPanels.ts'
import { ENDLESS, getBossInfo, getProgress, type RealmBoss, RewardKind } from './rules.ts'
import { fillSharedScene } from './SharedScene.ts'
import { showOwnTeam } from './TeamPanel.ts'

/** The tip about a trait stands left of its label. */
const TRAIT_TIP_X = -165
/** The clocks of device and server may differ by so much at a term's end. */
const TERM_SLACK_SECONDS = 1

/** The beast of this term: what damage brings, the player's rank and teams, and after a fight what came of it. */
export class Daoyun extends UIBase {
  protected override _fullScreen = true
  /** The player may fight and leave; not while a fight's outcome plays. */
  isFight = true
  /** Plays that outcome once the rank stands. */
  private call: (() => void) | undefined
  /**
   * Undefined when no boss fits the present configuration or no event follows the last one.
   * Drawing and fighting test it first.
   */
  private config: RealmBoss | undefined
  /**
   * Set when a new term begins while the window is open; the next showBeast uses it up.
   */
  private comesFromClouds = false
  /**
   * showDifficulty runs at many redraws, but the players around the beast are put in just once per
   * window.
   */
  private hasPlayers = false

  private readonly strip = new MilestoneStrip(this.need('strip'))
  private readonly ranks = new RankPanels(this)
  private readonly beast = new BeastView(this)
  private readonly traits = new BossTraits(
    this.need('info/tags'),
    tag => this.node.toLocal(tag.toWorld(0, 0)).x + TRAIT_TIP_X,
  )

  override init(): void {
    this.hear('REFRESHLAB', this.showClaims)
    this.hear('UPDATEDAOYUNBUBBLE', this.showShopBubble)
    this.tap('title/btn_common_back', this.leave)
    this.tap('title/btn_common_xq', touch =>
      TipMgr.commonRuleTip(DBMgr.getLang(2176 /* 1.每期有一头异兽来袭… */), touch.currentTarget ?? this.node),
    )
    this.tap('info/btnInfo', () => {
      if (this.config)
        UIMgr.dispatch(UIEnums.CHAOSLABYRINTHBOSSINFOTIP, 'CHAOSLABYRINTHBOSSINFOTIP', bossRecordOf(this.config))
    })
    this.tap('left/btn1', () => UIMgr.show(UIEnums.DAOYUNBOSSINFO))
    this.tap('left/btn2', () => UIMgr.show(UIEnums.DAOYUNSHOP))
    this.tap('left/btn2/bubble', this.explainGoods)
    this.tap('left/btn3', () => UIMgr.show(UIEnums.DAOYUNRECORD))
    this.tap('right/btnReward', () => UIMgr.show(UIEnums.DAOYUNRANKREWARD))
    for (const panel of ['rank1', 'rank2']) this.tap(`right/${panel}/btnView`, () => UIMgr.show(UIEnums.DAOYUNRANK))
    for (const panel of ['team1', 'team2']) this.tap(panel, this.openEditor)
    this.tap('btnChallenge', this.challenge)
    this.need('left').x -= edgeShift()
    this.need('right').x += edgeShift()
  }

  override start(): void {
    // Read before findEvent looks up the event, so that the message goes out only if the activity
    // has changed.
    const known = Model.activityId
    Model.isFirstClick = false
    if (this.findEvent() && Model.activityId !== known) MsgMgr.emit('REFRSHYISHOULAIXI')
    // The prizes are read and then removed from SceneModel, so that only this opening tells of
    // them.
    const prizes = SceneModel.daoyun?.data?.rewardItemMap ?? {}
    SceneModel.daoyun = undefined
    // The background comes from what is known already and doesn't wait for the reply.
    this.showGround(getBossInfo(Model.getConfigId()))
    this.load(prizes)
  }

  /** While an outcome plays, the next opening tells of new attempts. */
  override flushData(): void {
    if (this.isFight) this.load()
  }

  override onDisable(): void {
    Http.send(14306, {}, () => MsgMgr.emit('MAIN_RERRESH_YISHOULAIXIBUBBLE'))
  }

  private leave(): void {
    if (!this.isFight) return
    SceneModel.showJumpPreUI(UIEnums.DAOYUN)
    this.hide()
  }

  // --- the term

  /** Looks for the open event and counts down to its end. Without one there is nothing to fight. */
  private findEvent(): boolean {
    const label = this.need('left/btn1/timeLbl')
    const event = Model.getActivity()
    if (event) {
      const format = (seconds: number) => Model.formatDate(seconds * SECOND_MS)
      const ended = () => this.scheduleOnce(this.beginNextTerm, TERM_SLACK_SECONDS)
      Countdown.start(label, ActivityModel.activityEndTime(event.id) ?? 0, { format, ended })
    } else {
      Countdown.stop(label)
      label.need('', Label).text = DBMgr.getLang(1464 /* 已结束 */)
    }
    return event !== undefined
  }

  private readonly beginNextTerm = (): void => {
    // A new term would replace the standing that a playing outcome draws on, so the change is put
    // off second by second until isFight is true again.
    if (!this.isFight) return void this.scheduleOnce(this.beginNextTerm, TERM_SLACK_SECONDS)
    // This standing belongs to the term that has ended; once cleared it can't serve as the
    // "before" of the new one.
    Model.perInfo = undefined
    this.comesFromClouds = true
    if (this.findEvent()) this.load()
    else this.config = undefined
    // If no event followed, `config` is now undefined, attemptsLeft gives 0 and the challenge
    // button turns grey.
    this.showAttempts()
    MsgMgr.emit('REFRSHYISHOULAIXI')
  }

  // --- the player's standing, and the outcome of a fight

  /** With the prizes of a fight from which the player comes. */
  private load(prizes: ById<number> = {}): void {
    const before = Model.perInfo
    // An outcome needs both a standing to start from and prizes to show. If either is missing, the
    // reply is simply drawn.
    const hasOutcome = before !== undefined && Object.keys(prizes).length > 0
    // Locked before the request goes out, so no fight can begin while the outcome is awaited.
    this.isFight = !hasOutcome
    Model.sendDaoyunInfo(this.whileOpen(this.showHeldState)).then(
      this.whileOpen(now => {
        // Must come before showAll, which draws the standing that is put back here and, through
        // the ranks, starts `call`.
        if (hasOutcome) this.prepareOutcome(before, now, prizes)
        this.showAll()
      }),
    )
  }

  /** The server doesn't say how the player stands: he sees what is known, and can leave. */
  private showHeldState(): void {
    this.call = undefined
    this.isFight = true
    if (Model.info) this.showAll()
  }

  /** Shows the standing of before the fight first, so that the bar can move on from there. */
  private prepareOutcome(before: RealmInfo, now: RealmInfo, prizes: ById<number>): void {
    const isRaised = now.hard !== before.hard
    // Only difficulty and best damage are put back; the rest, such as `achieve`, is new already.
    Model.info = { ...now, hard: before.hard, maxDamage: before.maxDamage }
    const boss = getBossInfo(Model.getConfigId(now.currCopyId, now.hard))
    // A risen difficulty fills the bar to 1, and so does a missing boss row. Otherwise it stops at
    // the progress that the new best damage makes.
    const share = isRaised || !boss ? 1 : getProgress(boss.rewardDb.targetDamagePer, now.hard, now.maxDamage, boss.hp)
    // Ends the replay by putting the real standing in place of the mixed one. After a rise isFight
    // stays false until raiseDifficulty is through.
    const showStanding = this.whileOpen(() => {
      Model.info = Model.currInfo
      Model.perInfo = Model.info
      if (isRaised) this.raiseDifficulty()
      else this.isFight = true
    })
    // Only stored here: showRanks runs it when the rank panels report back.
    this.call = () =>
      this.strip.fillTo(share, () => {
        TipMgr.modifyRewardDataTip(prizes, undefined, undefined, undefined, undefined, showStanding)
        // If the tip's window fails to load, its callback can't be counted on, and isFight would
        // stay false. The standing is then shown without it.
        UIMgr.ifLoadFails(UIEnums.GETITEMTIP, showStanding)
        this.strip.markClaimed()
      })
  }

  private raiseDifficulty(): void {
    // Comes first because it sets `config` to the new difficulty, from which the row that was left
    // is found.
    this.showDifficulty()
    // Rows of neighbouring difficulties have neighbouring ids: from 204 the player has left 203,
    // whose last two digits, 3, are compared with ENDLESS below.
    const left = DBMgr.data.DaoYunSecretRealmRewardDB[(this.config?.rewardDb.id ?? 0) - 1]
    // Strip and ranks wait until the rise has been shown, and only then may the player fight or
    // leave.
    const endRaise = this.whileOpen(() => {
      this.showStrip()
      this.showRanks()
      this.isFight = true
    })
    if (!left || left.id % 100 > ENDLESS) return void endRaise()
    // The window that shows the rise decides when the beast appears and whether it makes an
    // entrance.
    const cb1 = this.whileOpen((enters: boolean) => this.showBeast(enters))
    UIMgr.dispatch(UIEnums.DAOYUNUPHARD, 'DAOYUNUPHARD', { db: left, cb1, cb2: endRaise })
    UIMgr.ifLoadFails(UIEnums.DAOYUNUPHARD, endRaise)
  }

  // --- drawing

  private showAll(): void {
    this.showDifficulty()
    this.showStrip()
    this.showBeast()
    this.showRanks()
    // Comes last, since showRanks is still to be given the earlier standing.
    Model.perInfo = Model.info
  }

  /** All that follows from the difficulty but the strip, the beast and the ranks, which a rise shows one by one. */
  private showDifficulty(): void {
    this.config = getBossInfo(Model.getConfigId())
    if (!this.config) return
    const { rewardDb, infoDb } = this.config
    const isShared = Model.stageId === SHARED_STAGE
    this.showGround(this.config)
    this.need('info/nameImg', Sprite).src = `ui/Daoyun#${rewardDb.copyNamePicture}`
    this.traits.show(infoDb)
    // Team nodes count from 1, so the type at index 0 goes to `team1`.
    for (const [index, type] of (daoyunTeams[rewardDb.copyId] ?? []).entries())
      showOwnTeam(this.need(`team${index + 1}`), type)
    this.showAttempts()
    this.showClaims()
    this.showShopBubble()
    for (const name of ['bg2', 'players']) this.need(name).active = isShared
    if (isShared && !this.hasPlayers) {
      this.hasPlayers = true
      fillSharedScene(this, rewardDb.copyId)
    }
  }

  private showGround(boss: RealmBoss | undefined): void {
    if (boss) this.need('bg', Sprite).src = `imgs/${boss.rewardDb.mainSceneImage}`
  }

  private showStrip(): void {
    if (this.config) this.strip.show(this.config, Model.info?.maxDamage ?? 0)
  }

  /**
   * By default the Model says whether the entrance is due; rememberEntrance below then notes that
   * it was played.
   */
  private showBeast(enters = Model.isFirstEnter()): void {
    if (!this.config) return
    const isShared = Model.stageId === SHARED_STAGE
    this.beast.show(this.config.rewardDb, { isShared, enters, fromClouds: this.comesFromClouds })
    this.comesFromClouds = false
    if (enters) Model.rememberEntrance()
  }

  private showRanks(): void {
    this.ranks.show(
      Model.perInfo,
      this.whileOpen(() => {
        // Taken out before it runs, or the ranks drawn again at the end of a rise would play the
        // outcome a second time.
        const { call } = this
        this.call = undefined
        call?.()
      }),
    )
  }

  private get attemptsLeft(): number {
    return this.config ? (Model.getChallengeCount()?.[0] ?? 0) : 0
  }

  private showAttempts(): void {
    // The pair holds the attempts left and those allowed: [2, 5] shows 2/5. With 0 left the number
    // turns red and the button grey.
    const [, allowed = 0] = Model.getChallengeCount() ?? []
    const left = this.attemptsLeft
    this.need('timesRt', RichText).text =
      `${DBMgr.getLang(2335 /* 剩余挑战次数： */)}<color=${left ? '#ffffff' : '#ff5454'}>${left}</color>/${allowed}`
    this.need('btnChallenge', Sprite).grey = left === 0
  }

  private showClaims(): void {
    Model.updateDayHurt()
    const { achieve = 0 } = Model.info ?? {}
    this.need('right/btnReward/countLbl', Label).text = `${achieve}/${Model.getRewardDB(RewardKind.DAY).length}`
    this.need('right/btnReward/red').active = Model.getIsReceive()
  }

  private showShopBubble(): void {
    const bubble = this.need('left/btn2/bubble')
    const item = Model.getShopBubbleData()?.commodity[0]?.[0]
    const name = item && DBMgr.row('itemsDB', item)?.name
    // Without goods to offer, or without a row for the item, the bubble is hidden.
    bubble.active = name !== undefined
    bubble.need('rt', RichText).text = name ? DBMgr.getLang(2411 /* 可兑换… */, `<u>${name}</u>`) : ''
    // Left on the node for explainGoods, which reads it when the bubble is tapped.
    marks(bubble).rewardId = item
  }

  private explainGoods(touch: TouchInfo): void {
    // The bubble lies inside the shop button, whose own handler would open the shop if the touch
    // went on.
    touch.stop()
    const { rewardId } = marks(this.need('left/btn2/bubble'))
    if (rewardId) TipMgr.itemTip(rewardId)
  }

  // --- fighting

  private openEditor(): void {
    if (this.config && this.mayFight()) editTeams(this.config, this.whileOpen(this.fight))
  }

  private challenge(): void {
    const { config } = this
    if (!config || !this.mayFight()) return
    const teams = daoyunTeams[config.rewardDb.copyId] ?? []
    // Each team type of this realm needs a list of heroes before the fight starts; one missing
    // team is enough for the tip.
    if (teams.every(type => UserModel.instance.getTeam(type)?.teamHeroIdList)) this.fight()
    else TipMgr.langTip(1935 /* 请先布置好出战的队伍 */)
  }

  private fight(): void {
    // Asked again because the editor calls this later, when the attempts or isFight may have
    // changed since it was opened.
    if (this.config && this.mayFight()) startRealmFight(this.config)
  }

  private mayFight(): boolean {
    return this.isFight && this.attemptsLeft > 0
  }
}
