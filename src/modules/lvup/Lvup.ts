import { ItemView } from '#common/ItemView.ts'
import { Label, Node, Skeleton, Sprite } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance, Layer } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { UnlockReason } from '#modules/mainui/UnlockReason.ts'
import type { Events } from '#types'
import { GameTool } from '#utils/GameTool.ts'
import { int } from '#utils/num.ts'

declare module '#types' {
  interface Events {
    /** The player has risen from `lv` to `lv1`; where idle income did that, `isGuaJi` holds its items. */
    LVUP: [levels: { lv: number; lv1: number; isGuaJi?: { data: ById<number> } }]
    /** Items fly over `parent` from one node to the bag, or to the node that stands for it. */
    REWARDEFFECT: [items: ById<number>, from: Node, parent?: Node, bag?: Node]
  }
}

const LIGHT = 'uiEft_dengjitisheng'
const CELL_LIGHT = 'uiEft_jianglitubiao'
/** They may come with the same victory, and load longer. */
const OFFERS: readonly string[] = [UIEnums.CELEBRATIONSIGNIN, UIEnums.FIRSTCHARGE]
/** Seconds in which the light has the screen to itself. */
const PANEL_DELAY = 0.5

/** The player's new level, and the rewards of all levels that he has gained. */
export class Lvup extends UIBase {
  protected override layer = Layer.MAIN
  protected override undisturbed = true
  private readonly panel = this.need('main')
  private readonly content = this.need('main/content')
  private readonly light = this.need(LIGHT, Skeleton)

  override init(): void {
    this.popup = Entrance.ZOOM
    this.hear('LVUP', this.showHandler, true)
    this.hear('SHOW', id => OFFERS.includes(id) && this.moveToFront())
    this.tap('blackBg', this.hide)
  }

  showHandler({ lv, lv1, isGuaJi }: Events['LVUP'][0]): void {
    this.panel.need('lv', Label).text = lv
    this.panel.need('lv1', Label).text = lv1
    GameTool.updateItems(this.content, rewardsBetween(lv, lv1))
    this.panel.active = false
    this.light.setAnimation(0, LIGHT)
    this.light.setCompleteListener(() => this.effCmp())
    this.scheduleOnce(() => {
      this.panel.active = true
    }, PANEL_DELAY)
    this.show()
    if (isGuaJi) this.flyToBag(isGuaJi.data)
  }

  effCmp(): void {
    for (const cell of this.content.children)
      if (cell instanceof ItemView) cell.showEffect(CELL_LIGHT, false, CELL_LIGHT)
  }

  /** By its place among the windows, since a `z` would hide the tips of its own rewards. */
  private moveToFront(): void {
    this.node.parent?.add(this.node)
  }

  /** The backdrop hides the main screen's bag, so the items fly into a picture of it. */
  private flyToBag(items: ById<number>): void {
    const bag = this.node.add(new Node('bag'))
    bag.use(Sprite, { src: 'ui/main#an_zhucheng_beibao' })
    bag.active = false
    MsgMgr.emit('REWARDEFFECT', items, this.content, this.node, bag)
  }

  override hide(): void {
    super.hide()
    MsgMgr.emit('CHECKFUNOPEN', UnlockReason.LEVEL)
  }
}

function rewardsBetween(before: number, now: number): ById<number> {
  const totals: ById<number> = {}
  for (let level = before + 1; level <= now; level++) {
    for (const [item, count] of DBMgr.data.LeaderLvUpDB[level]?.reward ?? [])
      totals[item] = (totals[item] ?? 0) + int(count)
  }
  return totals
}
