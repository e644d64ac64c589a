/*
 * Lists the gifts for a hero's stars, keeps a panel with one great gift beside them, and claims
 * gifts from the server. The list's cells and the panel send the same two events, and this page
 * alone acts on them here. The claimed ids lie in a static field that the cells read too, so it
 * has to be updated before the list is drawn or flushed. Scrolling, loading and claiming each
 * decide anew which great gift the panel shows.
 */
import { Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import { UserModel } from '#model/UserModel.ts'
import { GameTool } from '#utils/GameTool.ts'
import { EventPage } from './EventPage.ts'
import { NewHeroActyModel } from './NewHeroActyModel.ts'
import { showStarGift } from './starGift.ts'
import type { StarGiftRecord } from './trialMessages.ts'

type Gift = Row<'AscendingStarDB'>

declare module '#types' {
  interface Events {
    /** A gift for stars is to be claimed; the player wants to know how to get there. */
    ASCENDINGSTARACTYGET: [gift: Gift]
    ASCENDINGSTARACTYGO: [gift: Gift]
  }
}

const SCROLL_DELAY = 0.1
const STAR_SIZE = 2

/** Gifts for the stars of the featured hero. The panel below the list always shows the next great one. */
export class AscendingStarActy extends EventPage {
  /** The gifts that were claimed, as the server said last. */
  static rspdData: StarGiftRecord | undefined

  protected readonly activityId = NewHeroActyModel.getStarActyId()
  /**
   * The fields build on one another in this order: the id finds the gifts, and the gifts give the
   * great ones.
   */
  private readonly gifts = DBMgr.ascendingStarActyMap[this.activityId] ?? []
  /**
   * Places in `gifts`, not the gifts themselves: `show` values of 0, 1, 0 and 2 give 1 and 3.
   */
  private readonly greatGifts = [...this.gifts.keys()].filter(index => (this.gifts[index]?.show ?? 0) > 0)
  private readonly list = this.need('scrollView', UIScrollView<Gift>)
  /**
   * A place in `gifts`; -1 matches none, so the panel's buttons do nothing until a gift is shown.
   */
  private shownGreat = -1

  override init(): void {
    super.init()
    this.hear('ASCENDINGSTARACTYGET', this.claim)
    this.hear('ASCENDINGSTARACTYGO', ({ skip }) => UserModel.instance.itemWay(skip))
  }

  override onLoad(): void {
    super.onLoad()
    const panel = this.need('great')
    // Looked up on each tap, since the panel changes its gift while the handlers stay.
    const current = () => this.gifts[this.shownGreat]
    onRequestTap(panel.need('btnGet'), () => this.emit('ASCENDINGSTARACTYGET', current()))
    panel.need('btnGo').on('touchend', () => this.emit('ASCENDINGSTARACTYGO', current()))
    this.list.node.on('scrolling', this.followList, this)
  }

  protected load(): void {
    this.showHero()
    this.request(14901, {}, ({ activityHeroUpStarList }) => {
      const record = activityHeroUpStarList?.find(({ aId }) => aId === this.activityId)
      // No record for this activity counts as nothing claimed, and also replaces what an earlier
      // activity may have left in the static field.
      AscendingStarActy.rspdData = record ?? { aId: this.activityId, rewardIdList: [] }
      this.list.setDataList(this.gifts)
      this.list.beginAt(this.nextPlace)
      const shown = this.gifts[this.shownGreat]
      // A reload keeps the great gift that scrolling brought up, unless there is none yet or it
      // has been claimed.
      if (!shown || this.claimed.includes(shown.rewardID)) this.showNextGreat()
      else this.showGreat(this.shownGreat)
    })
  }

  private emit(event: 'ASCENDINGSTARACTYGET' | 'ASCENDINGSTARACTYGO', gift: Gift | undefined): void {
    if (gift) MsgMgr.emit(event, gift)
  }

  private get claimed(): readonly number[] {
    return AscendingStarActy.rspdData?.rewardIdList ?? []
  }

  private showHero(): void {
    const hero = DBMgr.data.RoleDB[this.gifts[0]?.parameter[0] ?? 0]
    const owned = hero && UserModel.instance.heroMap[hero.id]
    this.need('starGroup').active = owned !== undefined
    this.need('unGeted').active = !owned
    GameTool.heroStar(this.need('starGroup/stars'), owned?.starLv ?? 0, STAR_SIZE)
    this.need('roleImg', Sprite).src = hero ? `roleBig/${hero.drawing}` : ''
  }

  private get nextPlace(): number {
    // The count of claims serves as the place of the next gift, which fits as long as gifts are
    // claimed from the top down. With five gifts all claimed it stays at 4, the last place.
    return Math.min(this.claimed.length, this.gifts.length - 1)
  }

  private showNextGreat(): void {
    const { claimed, greatGifts } = this
    // When all great gifts are claimed the last one stays on show; a list without great gifts
    // gives -1, which hides the panel.
    const next = greatGifts.find(index => !claimed.includes(this.gifts[index]!.rewardID))
    this.showGreat(next ?? greatGifts.at(-1) ?? -1)
  }

  private followList(): void {
    const { greatGifts, claimed } = this
    const lastSeen = (this.list._endedItem?.index ?? 0) - 1
    const isPastFirst = claimed.length >= (greatGifts[0] ?? 0)
    const next = isPastFirst ? greatGifts.at(-1) : greatGifts.find(index => index > lastSeen)
    // With no great gift further down, `next` is undefined and the panel keeps what it shows. The
    // second check spares a redraw on every scroll event.
    if (next !== undefined && next !== this.shownGreat) this.showGreat(next)
  }

  private showGreat(index: number): void {
    const gift = this.gifts[index]
    this.shownGreat = index
    this.need('great').active = gift !== undefined
    if (gift) showStarGift(this.need('great'), gift, this.claimed)
  }

  private claim({ rewardID }: Gift): void {
    // Only the drawing is tied to the open page; storing the record and showing the rewards stand
    // outside it.
    const redraw = this.whileOpen(() => {
      this.list.flush()
      this.scheduleOnce(() => this.list.moveTo(this.nextPlace), SCROLL_DELAY)
      this.showNextGreat()
    })
    Http.send(14902, { aId: this.activityId, pTId: rewardID }, ({ activityHeroUpStar, rewardMap, shareResult }) => {
      // Stored first, because the redraw reads the claimed ids for the cells, the scroll position
      // and the panel.
      AscendingStarActy.rspdData = activityHeroUpStar
      TipMgr.modifyRewardDataTip(rewardMap, shareResult)
      redraw()
    })
  }
}
