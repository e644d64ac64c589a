import { Label, type Node, Sprite } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import type { Row } from '#model/db.ts'
import { updateItems } from '#utils/itemCells.ts'
import { outwardShift } from '#utils/screenEdges.ts'
import { NewHeroActyModel } from './NewHeroActyModel.ts'

export type SignInDay = Row<'newHeroActivitySignDB'>

/** A reward for each day of the event; missed days can be made up. The last day's stands apart. */
export class NewHeroActySignIn extends UIBase {
  /** The day of the event; none while no page is open. */
  static hasOpenedDay: number | undefined

  private readonly activityId = NewHeroActyModel.getSigninActyId()
  private readonly days = DBMgr.newHeroActySignMap[this.activityId] ?? []
  private readonly list = this.need('scrollView', UIScrollView)

  override init(): void {
    this.fullScreen = true
    this.hear('NEWHEROACTYCLICKSIGNITEM', this.sign)
    this.tap('title/btn_common_back', this.hide)
    this.tapRequest('sevenGroup', () => {
      const last = this.days.at(-1)
      if (last && isSignable(last)) this.sign()
    })
  }

  override onLoad(): void {
    for (const path of ['title', 'descImg']) this.need(path).x -= outwardShift()
    for (const path of ['scrollView', 'sevenGroup']) this.need(path).x += outwardShift()
  }

  override start(): void {
    this.flushData()
  }

  override flushData(): void {
    this.request(15001, {}, ({ activitySignList }) => {
      NewHeroActyModel.signInRspdData = activitySignList?.[0]
      this.draw()
    })
  }

  private draw(): void {
    this.countDays()
    this.need('roleImg', Sprite).src = `roleBig/${NewHeroActyModel.getCurMainRoleTb()?.drawing}`
    this.list.setDataList(this.days.slice(0, -1))
    this.drawLastDay()
  }

  private countDays(): void {
    NewHeroActySignIn.hasOpenedDay = ActivityModel.activityOpenDays(this.activityId)
  }

  private drawLastDay(): void {
    const last = this.days.at(-1)
    if (last) showDay(this.need('sevenGroup'), last)
  }

  private sign(): void {
    this.request(15002, { aId: this.activityId }, ({ activitySign, rewardMap, shareResult }) => {
      NewHeroActyModel.signInRspdData = activitySign
      TipMgr.modifyRewardDataTip(rewardMap, shareResult)
      // the event may have begun anew
      this.countDays()
      this.list.flush()
      this.drawLastDay()
    })
  }

  override hide(): void {
    NewHeroActyModel.signInRspdData = undefined
    NewHeroActySignIn.hasOpenedDay = undefined
    super.hide()
  }
}

const isSigned = ({ day }: SignInDay) => day <= (NewHeroActyModel.signInRspdData?.maxSignId ?? 0)

export function isSignable(row: SignInDay): boolean {
  return row.day <= (NewHeroActySignIn.hasOpenedDay ?? 0) && !isSigned(row)
}

/** Fills the parts that the days of the list share with the last one. */
export function showDay(slot: Node, row: SignInDay): void {
  slot.need('day/dayLbl', Label).text = row.day
  slot.need('selected').active = isSignable(row)
  // a tap on a reward that waits belongs to the whole slot
  updateItems(slot.need('wupin'), row.reward, true, { geted: isSigned(row), showtip: !isSignable(row) })
}
