/*
 * Runs the main escort screen: it asks the server for the day's state, keeps the answer in a
 * static field and draws purse, counts, own voyage and the ships from it. `start` and `flushData`
 * lead to `load`, whose answer leads to `showAll`; events either ask again or only redraw. The
 * static fields are shared with other screens and outlive the window, so they are reset
 * separately.
 */
import { Countdown } from '#common/Countdown.ts'
import { Label, Sprite, stage } from '#engine'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { SECOND_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { onOtherPlayer } from '#model/featureState.ts'
import { UserModel } from '#model/UserModel.ts'
import { fillRow } from '#modules/tips/rewardList.ts'
import { Global } from '#src/Global.ts'
import { placeTitle } from '#utils/screenEdges.ts'
import { EscortModel } from './EscortModel.ts'
import { EscortSea } from './EscortSea.ts'
import type { EscortData } from './messages.ts'
import { escortsPerDay, robberiesPerDay } from './rules.ts'

/**
 * The same number as `Tab.THIS_WEEK` in EscortRank.ts, which takes it as the page to open.
 */
const THIS_WEEK = 2
const BUBBLE_SECONDS = 5
/** On long screens, beyond their own margin. */
const EDGE_SHIFT = 20
const REWARDS_WIDTH = 330
const { ESCORTRANK, ESCORTRECORD, ESCORTRULE, ESCORTSELECT, ESCORTSUCESS, WORLDMAP } = UIEnums

/** The canyon through which everybody's ships sail: the way to send one, and to rob others. */
export class Escort extends UIBase {
  /** The last answer to 14001; whoever sends a ship writes it in here. */
  static serverDataMap: EscortData | undefined
  /** Robberies left today. */
  static surplusRobNum = 0
  /** Also the low ships of others. */
  static isShowShips = true

  private readonly sea = new EscortSea(this.need('scrollView/content/shipsLayer'))
  /**
   * Kept as one function value, since `unschedule` must get the same one that was scheduled.
   */
  private readonly hideBubble = (): void => {
    this.need('doubleTip').active = false
  }

  override init(): void {
    this.popup = Entrance.POP
    this.followOthers()
    this.tap('title/btn_common_back', this.back)
    this.tap('huobi/add1', () => TipMgr.itemWay(ItemEnums.GOLD))
    this.tap('huobi/add2', () => TipMgr.getItem(ItemEnums.COIN))
    this.tap('btnRank', () => UIMgr.jumpPage(ESCORTRANK, THIS_WEEK))
    this.tap('btnEscort', this.openShips)
    this.tap('timeGroup/btnRule', () => UIMgr.show(ESCORTRULE))
    this.tap('tag1/btnShow', this.toggleShips)
    this.tap('escortInfos/recordLbl', () => UIMgr.show(ESCORTRECORD))
    this.tap('btnDouble', this.showBubble)
    this.tap('doubleTip/imgMask', () => {
      this.unschedule(this.hideBubble)
      this.hideBubble()
    })
    // Only redraws, because the sender has already written the new ship into `serverDataMap`. The
    // next two events ask the server again.
    this.hear('ESCORTSHIPSELECTDEPARTHANDLE', this.showAll)
    this.hear('ESCORTSUCESS', this.load)
    this.hear('ESCORTREFRESH', this.load)
    this.hear('UPDATECOIN', this.showPurse)
    this.hear('UPDATEGOLD', this.showPurse)
    // The flag is static, so without this a reopened window would start with the ships hidden
    // while its button is freshly drawn.
    this.atEnd(() => {
      Escort.isShowShips = true
    })
    this.fitScreen()
    this.hideBubble()
    // the badge of the world map's button: it goes by the hours too
    RedMgr.bindRed(RedMgr.ESCORT, this.need('btnEscort/red'), UIEnums.ESCORT)
  }

  override start(): void {
    this.flushData()
  }

  private fitScreen(): void {
    placeTitle(this.need('title'))
    // With a `longdis` of 60 the side groups move 80 units to the left and the purse 80 to the
    // right; other screens stay as laid out. The shift is relative, so a second run would add to
    // it.
    const shift = Global.isLong ? Global.longdis + EDGE_SHIFT : 0
    for (const group of ['tag1', 'tag2', 'timeGroup']) this.need(group).x -= shift
    this.need('huobi').x += shift
    const view = this.need('scrollView')
    view.resize(stage.width, view.height)
    const layer = this.need('scrollView/content/shipsLayer')
    layer.x = -stage.width / 2
    layer.resize(stage.width, layer.height)
  }

  private showHours(): void {
    const isOpen = EscortModel.isOpenActivityTime()
    const isDouble = isOpen && EscortModel.isDoubleRewardTime()
    // Double rewards count only within the open hours: before opening on a Sunday, `btnDouble` is
    // still shown instead of `doubleState`.
    this.need('timeGroup/timeLbl', Label).text = DBMgr.getLang(1889 /* …点-…点 */, ...EscortModel.activityOpenRange)
    this.need('doubleState').active = isDouble
    this.need('btnDouble').active = !isDouble
    // The state just drawn holds until the hours next begin or end: with hours from 10 to 22, at
    // 15:00 that is 22:00.
    this.flushAt(EscortModel.nextTurn)
  }

  override flushData(): void {
    this.showHours()
    this.load()
  }

  private load(): void {
    this.request(14001, {}, data => {
      Escort.serverDataMap = data
      this.showAll()
    })
  }

  private showAll(): void {
    const { serverDataMap } = Escort
    // An event can come before the first answer, when there is nothing to draw yet.
    if (!serverDataMap) return
    this.showPurse()
    this.showCounts(serverDataMap)
    this.showVoyage(serverDataMap)
    this.sea.build(serverDataMap)
  }

  private showPurse(): void {
    this.need('huobi/goldLbl', Label).text = UserModel.instance.formatGold
    this.need('huobi/coinLbl', Label).text = UserModel.instance.formatCoin
  }

  private showCounts({ robNum, escortNum, escort }: EscortData): void {
    // Never below 0: with 5 robberies a day and 2 used, 3 are left; with 6 used, 0.
    Escort.surplusRobNum = Math.max(0, robberiesPerDay() - robNum)
    const left = Math.max(0, escortsPerDay() - escortNum)
    const isSailing = !!escort?.startTime
    this.need('escortLbl', Label).text = DBMgr.getLang(1863 /* 今日剩余护送次数：… */, left)
    this.need('tag2/surplusRobLbl', Label).text = Escort.surplusRobNum
    this.need('tag2/red').active = Escort.surplusRobNum > 0 && !EscortModel.isRobbed
    // Exactly one of these three is active: the voyage while a ship sails, otherwise the button,
    // or its grey twin once no escorts are left.
    this.need('escortInfos').active = isSailing
    this.need('btnEscort').active = !isSailing && left > 0
    this.need('btnEscortGray').active = !isSailing && left <= 0
  }

  private showVoyage({ escort }: EscortData): void {
    // Without a voyage the panel is already hidden by `showCounts`, so its old values don't
    // matter.
    if (!escort?.startTime) return
    const { endTime = 0, robUIdList, reward } = escort
    const panel = this.need('escortInfos')
    Countdown.start(panel.need('timeLbl'), endTime, { roundDown: true })
    panel.need('robLbl', Label).text = robUIdList?.length ?? 0
    fillRow(panel.need('rewards'), EscortModel.convertStringToArray(reward), REWARDS_WIDTH)
    // Opens the result for a voyage that is over or has less than a second to go: 500 ms left is
    // enough, 1000 is not. A missing end time counts as 0 and therefore as over.
    if (endTime - UserModel.instance.servertime < SECOND_MS) UIMgr.show(ESCORTSUCESS)
  }

  private openShips(): void {
    // Checked at the tap, as `btnEscort` is also visible outside the hours.
    if (EscortModel.isOpenActivityTime()) UIMgr.show(ESCORTSELECT)
    else TipMgr.langTip(1890 /* 现在不是护送时间 */)
  }

  private toggleShips(): void {
    Escort.isShowShips = !Escort.isShowShips
    const frame = Escort.isShowShips ? 'btn_ysxg_xianshi' : 'btn_ysxg_yincang'
    this.need('tag1/btnShow', Sprite).src = `ui/escort#${frame}`
    this.sea.filter(!Escort.isShowShips)
  }

  private showBubble(): void {
    this.need('doubleTip').active = true
    // A second tap restarts the time: after taps at 0 and 3 seconds the bubble closes at 8, not at
    // 5.
    this.unschedule(this.hideBubble)
    this.scheduleOnce(this.hideBubble, BUBBLE_SECONDS)
  }

  private back(): void {
    // If the world map isn't open, it is shown first and this window hides only in the callback.
    if (UIMgr.isShow(WORLDMAP)) this.hide()
    else UIMgr.show(WORLDMAP, () => this.hide())
  }
}

// Otherwise the next player could be shown the previous one's ship and counts. `isShowShips` is
// restored when the window ends.
onOtherPlayer(() => Object.assign(Escort, { serverDataMap: undefined, surplusRobNum: 0 }))
