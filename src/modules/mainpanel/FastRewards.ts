/*
 * Shows the items and experience of a quick battle, and celebrates them on closing. The FASTREWARD
 * event brings the reply; its level is stored in the user model, while the level from before the
 * battle comes from levelsBefore. Hiding relies on the income and old level kept by showHandler,
 * and then brings the quick battle window back.
 */
import { Label, Skeleton, tween } from '#engine'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance, Layer } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { centerItems } from '#modules/tips/rewardList.ts'
import {
  celebrateIncome,
  type Level,
  levelNow,
  levelsBefore,
  listIncome,
  type QuickBattleReply,
  storeLevel,
} from './idleIncome.ts'

export const EXP_WIDTH = 605
const ITEMS_IN_VIEW = 7
const FILL_SECONDS = 0.5

/** What a quick battle has brought. */
export class FastRewards extends UIBase {
  protected override layer = Layer.MAIN
  protected override undisturbed = true
  private readonly list = this.need('scrollview/view/content')
  private income: ById<number> = {}
  private levelBefore = 0

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('FASTREWARD', this.showHandler)
    this.tap('blackBg', this.hide)
  }

  showHandler(reply: QuickBattleReply): void {
    // A reply without an entry falls back to the present level, so this must run before storeLevel
    // overwrites it.
    const before = levelsBefore.get(reply) ?? levelNow()
    this.levelBefore = before.userLv
    this.income = reply.earningeItemMap
    storeLevel(reply)
    this.showExperience(before, reply)
    // Experience has its own label and bar, so it is left out of the item list below.
    const items = Object.keys(this.income).map(Number)
    listIncome(
      this.list,
      items.filter(id => id !== ItemEnums.EXP),
      this.income,
    )
    if (this.list.children.length <= ITEMS_IN_VIEW) centerItems(this.need('scrollview'))
    this.need('uiEft_jiesuanty', Skeleton).setAnimation(0, 'zuozhancg', false)
    MsgMgr.emit('PLOTSOUND', 'jianglimianban')
  }

  private showExperience(before: Level, { userLv, userExp }: Level): void {
    // The last level needs no more.
    const needed = DBMgr.data.LeaderLvUpDB[userLv]?.requirExp
    // With 1000 needed, 250 experience fill 605 * 0.25 = 151.25. More than needed stays at the
    // full width, as does the last level.
    const widthOf = (exp: number) => EXP_WIDTH * (needed ? Math.min(1, exp / needed) : 1)
    this.need('lv', Label).text = `${DBMgr.getLang(1001 /* 等级 */)}：${userLv}`
    this.need('add', Label).text = `${DBMgr.getLang(1080 /* 经验 */)}+${this.income[ItemEnums.EXP] ?? 0}`
    this.need('exp', Label).text = needed ? `${userExp}/${needed}` : userExp
    const bar = this.need('bar')
    // After a level-up the old experience belongs to another requirement, so the bar fills from
    // empty.
    bar.width = userLv === before.userLv ? widthOf(before.userExp) : 0
    tween(bar)
      .to(FILL_SECONDS, { width: widthOf(userExp) })
      .start()
  }

  /**
   * The celebration compares the old level with the stored one, and so shows either the level
   * popup or the flying items.
   */
  override hide(): void {
    MsgMgr.emit('UPDATEGOLD')
    super.hide()
    celebrateIncome(this.income, this.levelBefore, this.list)
    UIMgr.show(UIEnums.FASTPANEL)
  }
}
