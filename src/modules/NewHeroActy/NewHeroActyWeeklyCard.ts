/*
 * Lists the days of the week card with their free and paid rewards, and sells the card. The
 * server's record lives in the model, where the cells read it, so each answer is stored before the
 * list is drawn. A tap on a claimable reward in a cell arrives here as an event and becomes one
 * claim request.
 */
import { inYuan } from '#common/prices.ts'
import { Label } from '#engine'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Tool } from '#koru/utils/Tool.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { updateItems } from '#utils/itemCells.ts'
import { outwardShift } from '#utils/screenEdges.ts'
import { EventPage } from './EventPage.ts'
import { NewHeroActyModel } from './NewHeroActyModel.ts'

declare module '#types' {
  interface Events {
    /** A reward of the week card that waits to be claimed was tapped. */
    NEWHEROACTYCLICKWEEKLYCARITEM: []
  }
}

/** Rewards for each day on which the player comes, and more of them for those who buy the card. */
export class NewHeroActyWeeklyCard extends EventPage {
  protected readonly activityId = NewHeroActyModel.getLimitWeekCardActyId()
  private readonly days = NewHeroActyModel.getLimitWeekCardDataList()
  private readonly list = this.need('scrollView', UIScrollView)

  override init(): void {
    super.init()
    // The cells have no link to this page; they emit the event, and the request is made here.
    this.hear('NEWHEROACTYCLICKWEEKLYCARITEM', this.claim)
    this.tapRequest('rightPanel/btnBuy', this.buy)
  }

  override onLoad(): void {
    super.onLoad()
    this.need('rightPanel').x += outwardShift()
  }

  protected load(): void {
    this.request(15301, {}, ({ activityNewHeroWeekCardList }) => {
      NewHeroActyModel.weekCardRspdData = activityNewHeroWeekCardList?.[0]
      this.draw()
    })
  }

  private draw(): void {
    // The panel sums up what the whole card holds, free and paid, with the same items of different
    // days joined.
    const total = Tool.mergeSameItems(this.days.flatMap(({ free, pay }) => [...free, ...pay]))
    this.list.setDataList(this.days)
    updateItems(this.need('rightPanel/reward'), total)
    // Compared with false and true outright, so that without a record neither button shows:
    // whether the card is bought isn't known then.
    this.need('rightPanel/btnBuy').active = NewHeroActyModel.weekCardRspdData?.recharge === false
    this.need('rightPanel/btnGray').active = NewHeroActyModel.weekCardRspdData?.recharge === true
    this.need('rightPanel/btnBuy/label', Label).text = inYuan(NewHeroActyModel.getLimitWeekCardPrice())
  }

  private claim(): void {
    // No row is named, since the server claims all that is due.
    this.request(15302, { pAId: this.activityId }, ({ activityNewHeroWeekCard, rewardMap, shareResult }) => {
      NewHeroActyModel.weekCardRspdData = activityNewHeroWeekCard
      // The rows stay the same; their cells are drawn again to read the new record.
      this.list.flush()
      TipMgr.modifyRewardDataTip(rewardMap, shareResult)
    })
  }

  private buy(): void {
    // The order is only the start of a purchase, so the record is loaded again through the
    // callback, if the page is still open.
    this.request(15303, { pAId: this.activityId }, ({ rechargeId, orderId }) =>
      TipMgr.rechargeCheckTip(rechargeId, orderId, this.whileOpen(this.load)),
    )
  }
}
