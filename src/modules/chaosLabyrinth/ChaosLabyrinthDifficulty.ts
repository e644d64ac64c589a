/*
 * Runs the stage screen of one labyrinth copy. `showCopy` sets the copy and draws what depends on
 * it, then hands an index to `on_diffItem_tap`, which sets the stage and redraws the right panel.
 * Taps on the wheel and the end of a drag take that same path, while events about the player's
 * record redraw without changing the selection. The challenge button acts on the selected stage by
 * instant kill or fight, and the pass button offers quick runs. Nearly every handler reads the
 * copy or the stage, so `showCopy` must have succeeded first.
 */
import { Countdown } from '#common/Countdown.ts'
import { Stage } from '#common/claims.ts'
import { showTierDot, type Tier, TierTrack } from '#common/TierTrack.ts'
import { Label, RichText, Skeleton, Sprite } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { DateUtil } from '#koru/utils/DateUtil.ts'
import { DAY, SECOND_MS } from '#koru/utils/time.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { PassTemplate } from '#modules/activity/PassTemplate.ts'
import { nameText } from '#utils/nameText.ts'
import { edgeShift } from '#utils/screenEdges.ts'
import { BossTraits, infoOfStage } from './bossInfo.ts'
import { ChaosLabyrinthModel as Model, stamina } from './ChaosLabyrinthModel.ts'
import { type LabyrinthStage, openingIndex, outmatches, stagesOf, starBoxes } from './rules.ts'
import { enterFight, killInstantly, sweep } from './runs.ts'
import { showStaminaSources } from './StaminaBar.ts'
import { showButtons, showChallengeKind, showConditions, showRewards } from './stagePanel.ts'
import { Turntable } from './Turntable.ts'

const STAR_BAR_WIDTH = 818
const PASS = { group: 0, template: PassTemplate.LABYRINTH }

interface StarBox extends Tier {
  stars: number
  stage: Stage
}

/**
 * Gives an empty text when more than a day is left or the time is up, so the clock shows only at
 * the very end of the season.
 */
const lastDayClock = (seconds: number) => (seconds > 0 && seconds <= DAY ? DateUtil.secondsFormat(seconds) : '')

/** One part of the labyrinth: its difficulties, the boss and the rewards of the selected one, and its star boxes. */
export class ChaosLabyrinthDifficulty extends UIBase {
  private readonly panel = this.need('right')
  private readonly traits = new BossTraits(this.need('bossGuide/tags'), () => this.need('bossGuide').x)
  private readonly turntable = new Turntable(this.need('turntable'), {
    copy: copyId => this.switchCopy(copyId),
    difficulty: index => this.on_diffItem_tap(index),
  })
  private readonly boxes = new TierTrack<StarBox>(this.need('progress/content'), {
    cell: 'content',
    claim: () => this.claimBox(),
    draw: (slot, { stars, stage }) => {
      // Places a box by its share of the last target: with 30 stars in all, the box for 15 stands
      // at 409, half the bar.
      slot.x = (STAR_BAR_WIDTH * stars) / this.allStars
      showTierDot(slot.need('dian'), stage !== Stage.UNDER_WAY)
      slot.need('targetLbl', Label).text = stars
    },
  })
  /**
   * Neither this nor `stage` has a value until `showCopy` runs, and the compiler won't warn of an
   * earlier read.
   */
  private copy!: Row<'ChaosLabyrinthCopyDB'>
  private stage!: LabyrinthStage
  /** The challenge button clears the stage without a fight. */
  private _isSeckill = false

  override init(): void {
    this.openOn('CHAOSLABYRINTHDIFFICULTY', this.showCopy)
    this.hear('CHAOSLABYRINTHSPEEDRUNBEGIN', this.speedRunCallBack)
    this.hear('CHAOSLABYRINTHDUALNUMCHANGE', this.showRecord)
    this.hear('CHAOSLABYRINTHSCROLLENDED', this.on_diffItem_tap)
    this.hear('CHAOSUPDATEREWARD', this.updateReward)
    this.hear('CHAOSLABYRINTHFAIL', this.showBtnView)
    this.tap('title/btn_common_back', this.hide)
    this.tap('btnRule', () => TipMgr.commonRuleTip(DBMgr.getLang(1974 /* 1.通关一层后开启下… */), this.need('btnRule')))
    this.tap('btnCase', () =>
      UIMgr.dispatch(UIEnums.CHAOSLABYRINTHBOSSINFOTIP, 'CHAOSLABYRINTHBOSSINFOTIP', this.stage),
    )
    this.tap('btnRank', () => UIMgr.dispatch(UIEnums.CHAOSLABYRINTHRANK, 'CHAOSLABYRINTHRANK', { param: [this.copy] }))
    this.tapRequest('right/btnChallenge', this.on_btnChallenge_tap)
    this.tap('right/btnPass', this.on_btnPass_tap)
    // These shifts add to the present position, so they belong in `init`; repeated at each opening
    // they would push the parts further apart.
    this.need('turntable').x -= edgeShift()
    this.panel.x += edgeShift()
    this.showPass()
  }

  override onDisable(): void {
    MsgMgr.emit('CHAOSLABYRINTHREDREFRESH')
  }

  override flushData(): void {
    this.showRecord()
  }

  private showPass(): void {
    const pass = SceneModel.getWarOrderConfig(PASS.group, PASS.template)
    const button = this.need('zhanlingBtn')
    button.active = pass !== undefined
    // Without a pass the button stays hidden and gets neither a red dot nor a tap handler.
    if (!pass) return
    button.need('lb', Label).text = nameText(pass.name)
    RedMgr.bindAtyRed(pass.id, button.need('red'), UIEnums.CHAOSLABYRINTHDIFFICULTY)
    this.tap(button, () => {
      UIMgr.dispatch(UIEnums.ACTIVITYTEMPLATE, 'ACTIVITYTEMPLATE', pass.id)
      this.hide()
    })
  }

  private switchCopy(copyId: number): void {
    // The present copy is ruled out first, so tapping it does nothing; `true` lets the unlock
    // check tell the player why another copy is closed.
    if (copyId !== this.copy.copyId && Model.isCopyUnLock(copyId, true)) this.showCopy(copyId)
  }

  private showCopy(copyId: number): boolean {
    const copy = DBMgr.row('ChaosLabyrinthCopyDB', copyId)
    const stages = stagesOf(copyId)
    // Checked before any field changes, so an unknown copy, or one without stages, leaves the
    // former selection whole.
    if (!copy || !stages.length) return false
    // Must be read before `enterLayerIdx` is cleared below: the wish to open at a certain
    // difficulty holds for one opening only.
    const index = openingIndex(Model.getPassMaxHandle(copyId), stages.length, Model.enterLayerIdx)
    this.copy = copy
    Model.curCopyId = copyId
    Model.enterLayerIdx = null
    this.need('title/lb', Label).text = copy.copyName
    this.need('bg', Sprite).src = `others/bg_hdmk_fubenbeijing${copyId}`
    this.showBoss()
    this.turntable.showCopies(copyId)
    this.turntable.showStages(stages)
    // Comes after the copy is set and the wheel has its stages, since it looks the index up in the
    // one and selects it on the other.
    this.on_diffItem_tap(index)
    this.updateReward()
    Countdown.start(this.need('btnRank/timeLbl'), (Model.rspdData?.seasonEndTime ?? 0) * SECOND_MS, {
      format: lastDayClock,
    })
    return true
  }

  private showBoss(): void {
    const { actorBoss, proportion, deviation, bossNamePicture } = this.copy
    const boss = this.need('boss', Skeleton)
    boss.node.place(...deviation)
    // The table gives the scale in ten-thousandths: 8000 becomes 0.8. The negative `scaleX`
    // mirrors the figure and is written last so that it stands.
    boss.node.scale = proportion / 10_000
    boss.node.scaleX = -proportion / 10_000
    // The animation can start only once the skeleton has loaded, hence the callback.
    ResMgr.loadSpine(`role/${actorBoss}`, boss, () => boss.setAnimation(0, 'wait', true))
    this.need('bossName', Sprite).src = `ui/ChaosLabyrinth#${bossNamePicture}`
  }

  on_diffItem_tap(index: number): void {
    // An index without a stage keeps the one selected before.
    this.stage = stagesOf(this.copy.copyId)[index] ?? this.stage
    this.turntable.select(index)
    this.need('bossHard', Sprite).src = `ui/ChaosLabyrinth#${this.stage.bossHard}`
    this.traits.show(infoOfStage(this.stage))
    this.updateRightParth()
  }

  /**
   * Redraws what a changed record affects; the selected stage stays as it is.
   */
  private showRecord(): void {
    this.turntable.showProgress()
    this.updateRightParth()
    this.updateReward()
  }

  updateRightParth(): void {
    const { panel, stage } = this
    const rank = Model.getGroupRanking(stage.copy)
    // Kept in a field because the challenge button acts on it later: the tap then does what the
    // button last showed, even if the player's strength has changed since.
    this._isSeckill = this.isSeckill()
    showConditions(panel, stage)
    showButtons(panel, stage)
    showChallengeKind(panel, this._isSeckill)
    showRewards(panel, stage)
    // Rank 0 stands for no rank, and hides the tip.
    this.need('btnRank/tip').active = rank > 0
    this.need('btnRank/tip/rankLbl', RichText).text = DBMgr.getLang(1925 /* 第…名 */, rank)
  }

  isSeckill(): boolean {
    // One star is enough to rule this out, so a stage that has been cleared is always fought or
    // swept.
    return Model.getStarCount(this.stage.id) === 0 && outmatches(AttMgr.totalFight, this.stage)
  }

  /** After a refused instant kill the next tap fights. */
  showBtnView(): void {
    // Holds until `updateRightParth` next works the flag out anew, for instance when another
    // difficulty is selected.
    this._isSeckill = false
    showChallengeKind(this.panel, false)
  }

  private get allStars(): number {
    // Takes the last target as the total, which needs the targets in rising order. An empty list
    // gives 1, so the divisions by it never meet zero.
    return this.copy.starTarget.at(-1) ?? 1
  }

  updateReward(): void {
    const { copy } = this
    const record = Model.rspdData?.copyMap[copy.copyId]
    const stars = record?.totalStar ?? 0
    this.need('progress/sumLbl', Label).text = stars
    // With 20 of 30 stars the bar is about 545 wide; stars beyond the last target don't stretch it
    // past its frame.
    this.need('progress/bar').width = STAR_BAR_WIDTH * Math.min(1, stars / this.allStars)
    // State, prize and target of a box are matched by position, so `reward` and `starTarget` must
    // list the boxes in the same order.
    this.boxes.show(
      starBoxes(copy, record).map((stage, box) => ({
        stage,
        prize: copy.reward[box],
        stars: copy.starTarget[box] ?? 0,
      })),
    )
  }

  private claimBox(): void {
    const redraw = this.whileOpen(this.updateReward)
    // The request names only the copy, not the box that was tapped.
    Http.send(12308, { copyId: this.copy.copyId }, ({ rewardItemMap }) => {
      TipMgr.modifyRewardDataTip(rewardItemMap)
      redraw()
    })
  }

  on_btnChallenge_tap(): void {
    // An instant kill goes ahead without the rank lock question and without `checkRun`; a fight
    // passes through both.
    if (this._isSeckill) killInstantly(this.stage, this.whileOpen(this.showAfterKill))
    else if (SceneModel.isRankLocked(Model.rspdData?.seasonEndTime ?? 0) && !SceneModel.chaosRank)
      TipMgr.rankLockTip('chaosRank', this.whileOpen(this.onBtnChallengeCB))
    else this.onBtnChallengeCB()
  }

  private showAfterKill(wasFirstClear: boolean): void {
    // After a first victory -1 sends the reopened screen to the first difficulty that isn't
    // cleared; `showCopy` uses the value up at once.
    if (wasFirstClear) Model.enterLayerIdx = -1
    this.showCopy(this.copy.copyId)
  }

  onBtnChallengeCB(): void {
    if (this.checkRun()) enterFight(this.stage, this.copy)
  }

  on_btnPass_tap(): void {
    // Without the server's record the offer counts no double rewards.
    const offer = { doubleCount: Model.rspdData?.dualNum ?? 0 }
    if (this.checkRun()) UIMgr.dispatch(UIEnums.CHAOSLABYRINTHSPEEDRUNTIP, 'CHAOSLABYRINTHSPEEDRUNTIP', offer)
  }

  /**
   * Runs when the quick run window reports the chosen number; the pass button is locked while the
   * sweep is under way.
   */
  speedRunCallBack(runs: number): void {
    this.lockDuring('right/btnPass', () => sweep(this.stage, runs))
  }

  /** Whether there is room for souls and, for a stage that is cleared, stamina. If not, it tells the player. */
  private checkRun(): boolean {
    // Comes first and ends the check, so a player short of both room and stamina isn't shown the
    // stamina sources too.
    if (SceneModel.checkSoulNumMax()) return false
    // A stage without stars passes even at zero stamina.
    const lacksStamina = Model.getStarCount(this.stage.id) > 0 && stamina() <= 0
    if (lacksStamina) showStaminaSources()
    return !lacksStamina
  }
}
