/*
 * Draws the tower of one race: a scrolling list of floors, a panel for the next fight, a boss
 * reward button and three seats for the top climbers. The opening event brings the tower's id;
 * floors and progress are looked up by it in DBMgr and RaceTowerModel on each draw, so the window
 * itself keeps just the id and the ranking. Starting draws from the summary that the model already
 * holds, while flushData asks for a new one first. Fights and sweeps are passed on to climb.ts,
 * and a finished sweep comes back here to redraw and scroll.
 */
import { Label, type Node, Skeleton, Sprite } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { BossRewardButton } from '#modules/guixu/BossRewardButton.ts'
import { showFloorPanel, showRecommendedPower } from '#modules/guixu/floorPanel.ts'
import type { Num } from '#types'
import { GameTool } from '#utils/GameTool.ts'
import { sameId } from '#utils/num.ts'
import { placeTitle } from '#utils/screenEdges.ts'
import { challengeFloor, sweepFloor } from './climb.ts'
import type { Climber } from './messages.ts'
import { RaceTowerModel } from './RaceTowerModel.ts'
import type { FloorRow } from './RaceTowerRow.ts'
import { bossRewardsOf, floorsOf, floorsPerDay } from './rules.ts'

const MUSIC = 1003
const FLOORS_PER_ROW = 2
const SEATS = [0, 1, 2]
const SCROLL_DELAY = 0.15
const [OWN_NAME_COLOR, NAME_COLOR] = ['#f2d38a', '#ffffff']

const isMe = (uId: Num) => sameId(uId, UserModel.instance.uId)

/** The tower of one race: its floors, the one to climb next, and the three who have come the highest. */
export class RaceTower extends UIBase {
  private readonly list = this.need('scrollView', UIScrollView<FloorRow>)
  private readonly info = this.need('info')
  private readonly bossReward = this.need('btn_boss_reward', BossRewardButton)
  private pagodaId = 0
  /** The three who have come the highest. */
  private best: readonly Climber[] = []

  override init(): void {
    this.popup = Entrance.POP
    placeTitle(this.need('title'))
    this.openOn('RACETOWER', this.open)
    this.tap('title/btn_common_back', this.goBack)
    this.tap('title/btn_common_xq', () =>
      TipMgr.commonRuleTip(DBMgr.getLang(2126 /* 1.五座种族塔各在固定… */), this.need('title/btn_common_xq')),
    )
    this.tap('btnRecord', () => UIMgr.dispatch(UIEnums.RACETOWERPASSRECORD, 'RACETOWERPASSRECORD', this.floor?.id ?? 0))
    this.tap('top/btnMore', () => UIMgr.jumpPage(UIEnums.RACETOWERRANK, this.pagodaId))
    // The handler looks the climber up when the head is tapped, so it finds whoever loadBest
    // brought last, though the list is still empty at this point.
    for (const place of SEATS) this.tap(`top/seat${place}/hasBody/head`, () => this.showClimber(this.best[place]))
    this.tap('info/btnChallenge', this.challenge)
    this.tapRequest('info/btnSweep', this.sweep)
    this.tapRequest('btn_boss_reward', this.claimBossReward)
    this.hear('BOSSREWARDCLAIMED', this.showBossReward)
  }

  private open(pagodaId = 0): boolean {
    this.pagodaId = pagodaId
    // The result is false for a tower without floors, which includes the default id 0 if no floors
    // are listed under it.
    return floorsOf(pagodaId).length > 0
  }

  override show(): void {
    MsgMgr.emit('SOUND', MUSIC)
    super.show()
  }

  override start(): void {
    this.need('title/lb', Label).text = this.pagoda?.name ?? ''
    this.showClimb()
    this.scrollToFloor()
    this.loadBest()
  }

  override flushData(): void {
    // The reply comes later, so the redraw goes through whileOpen. The ranking is a separate
    // request and doesn't wait for the summary.
    RaceTowerModel.rqstInfoData(this.whileOpen(this.showClimb))
    this.loadBest()
  }

  private loadBest(): void {
    this.request(14203, { pagodaId: this.pagodaId }, ({ rankList }) => this.showBest(rankList ?? []))
  }

  private get pagoda() {
    return DBMgr.data.RacePagodaDB[this.pagodaId]
  }

  private get floor() {
    // In a cleared tower localCurStorey falls back to the highest floor, so this still finds a row
    // there and the panel can be drawn.
    return DBMgr.data.RaceChapterDB[RaceTowerModel.localCurStorey(this.pagodaId)]
  }

  private get isCleared(): boolean {
    // For a tower without floors the right side is undefined, which never equals the 0 that stands
    // for no progress, so such a tower doesn't count as cleared.
    return RaceTowerModel.getMaxStorey(this.pagodaId) === floorsOf(this.pagodaId).at(-1)?.id
  }

  private showClimb(): void {
    this.list.setDataList(this.rows)
    this.showBossReward()
    this.showPanel()
  }

  /** From the top down. */
  private get rows(): FloorRow[] {
    const floors = floorsOf(this.pagodaId)
    // Floors are cut into pairs from the bottom and only the order of the rows is turned round.
    // Five floors give [1, 2], [3, 4], [5] and then [5], [3, 4], [1, 2], so within a row the lower
    // floor stays first.
    return Array.from({ length: Math.ceil(floors.length / FLOORS_PER_ROW) }, (_, index) => ({
      floors: floors.slice(index * FLOORS_PER_ROW, (index + 1) * FLOORS_PER_ROW),
      current: this.floor?.id ?? 0,
    })).reverse()
  }

  private scrollToFloor(): void {
    // The index refers to the reversed rows: with five floors and floor 3 next, it is 1. The list
    // must have been given the same rows by showClimb before it is moved.
    const currentRow = this.rows.findIndex(row => row.floors.some(({ id }) => id === row.current))
    this.scheduleOnce(() => this.list.moveTo(currentRow), SCROLL_DELAY)
  }

  private showPanel(): void {
    const { info, floor, isCleared, pagoda } = this
    if (!floor || !pagoda) return
    // Sweep and challenge exclude each other: a floor that can be crushed offers the sweep,
    // another one the fight, and a cleared tower neither of them.
    const canCrush = !isCleared && RaceTowerModel.isCrush(floor)
    const today = RaceTowerModel.todayPassStorey(this.pagodaId)
    showFloorPanel(info, pagoda.name, floor)
    GameTool.updateItems(info.need('rewards'), floor.clearanceReward)
    info.need('power').active = info.need('today').active = !isCleared
    info.need('lb_3').active = isCleared
    info.need('lb_3', Label).text = DBMgr.getLang(2144 /* 已通关…全部层数 */, pagoda.name)
    if (!isCleared) showRecommendedPower(info, floor.BattlePower)
    info.need('today', Label).text = DBMgr.getLang(2118 /* 今日已通关：… */, `${today}/${floorsPerDay()}`)
    info.need('btnSweep').active = canCrush
    info.need('btnChallenge').active = !isCleared && !canCrush
    info.need('btnChallenge/red').active = today < floorsPerDay()
  }

  private showBossReward(): void {
    // Takes the first reward in table order that is not yet claimed, whether or not it has been
    // reached. Once all are claimed, the button gets no reward and a target of 0.
    const next = bossRewardsOf(this.pagodaId).find(({ id }) => !RaceTowerModel.awardIdList.includes(id))
    this.bossReward.show(next?.BossReward, RaceTowerModel.getMaxStorey(this.pagodaId), next?.raceTowerId ?? 0)
  }

  private showBest(rankList: readonly Climber[]): void {
    this.best = rankList
    for (const place of SEATS) {
      const climber = rankList[place]
      const seat = this.need(`top/seat${place}`)
      // With fewer than three climbers the remaining places read undefined, and those seats switch
      // to their empty look.
      seat.need('hasBody').active = climber !== undefined
      seat.need('noBody').active = !climber
      if (climber) this.showSeat(seat.need('hasBody'), climber)
    }
  }

  private showSeat(seat: Node, { uId = 0, userName, userPic, userHeadsFrame }: Climber): void {
    const frame = seat.need('frame', Skeleton)
    const icon = userHeadsFrame ? DBMgr.data.HeadsFrameDB[userHeadsFrame]?.icon : undefined
    seat.need('head/icon', Sprite).src = `icon/${UserModel.instance.userHead(userPic ?? 0)}`
    seat.need('name', Label).text = userName ?? ''
    seat.need('name').color = isMe(uId) ? OWN_NAME_COLOR : NAME_COLOR
    frame.node.active = icon !== undefined
    if (icon) {
      frame.src = `headFrames/${icon}`
      frame.setAnimation(0, 'animation', true)
    }
  }

  private showClimber(climber: Climber | undefined): void {
    // Nothing opens for an empty seat, for an entry without an id or for the player himself.
    if (climber?.uId && !isMe(climber.uId)) TipMgr.friendTip(climber.uId)
  }

  private claimBossReward(): void {
    // One button does two things: it claims when a reward is due and otherwise opens the list of
    // the tower's rewards. After a claim the model emits BOSSREWARDCLAIMED, which redraws the
    // button.
    if (this.bossReward.isDue) {
      RaceTowerModel.claimBossRewards(this.pagodaId)
    } else UIMgr.dispatch(UIEnums.RACETOWERREWARD, 'RACETOWERREWARD', this.pagodaId)
  }

  private challenge(): void {
    if (!RaceTowerModel.isUnlockRaceTower(this.pagodaId)) TipMgr.langTip(2143 /* 今日该种族塔未开放 */)
    else if (this.floor) challengeFloor(this.floor)
  }

  private sweep(): void {
    // The floor is held from before the request, so a refused sweep leads to the line-up for the
    // floor that was shown when the button was tapped.
    const { floor } = this
    if (floor)
      sweepFloor(
        floor,
        this.whileOpen(() => {
          this.showClimb()
          this.scrollToFloor()
        }),
        this.whileOpen(() => challengeFloor(floor)),
      )
  }

  private goBack(): void {
    this.hide()
    // The choice of towers may still be open underneath; it is shown only if it is not.
    if (!UIMgr.isShow(UIEnums.RACETOWERSELECTET)) UIMgr.show(UIEnums.RACETOWERSELECTET)
  }
}
