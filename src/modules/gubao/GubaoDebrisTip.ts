/*
 * Fills a popup card for a fragment item, with the treasure's own details below. The event names
 * both the item and the treasure, and the popup stays shut unless both are in the tables. The card
 * is laid out from top to bottom: showInfoBody returns the height of its block, and the rest is
 * placed by adding to that height.
 */
import { ItemView } from '#common/ItemView.ts'
import { Label, Sprite } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance, Layer } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Events } from '#types'
import { int } from '#utils/num.ts'
import { fragmentLine } from './holdings.ts'
import { centerCard, showInfoBody } from './infoCard.ts'
import { showName } from './parts.ts'

/** Distances below the skill block. */
const GAP = 5.5
const NOTE_DROP = 15
const NOTE_HEIGHT = 60
const FOOT = 16

/** Tells about a fragment, and about the treasure that it belongs to. */
export class GubaoDebrisTip extends UIBase {
  protected override layer: string = Layer.MAIN
  private readonly card = this.need('info')
  /** What the popup was opened with. */
  openData: Events['GUBAODEBRISTIP'][0] | undefined

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('GUBAODEBRISTIP', this.showFragment)
    this.tap('dk_common_menhei80', this.hide)
  }

  private showFragment(data: Events['GUBAODEBRISTIP'][0]): boolean {
    this.openData = data
    const { itemId, gubaoId, lv, starLv } = data
    const { card } = this
    const item = DBMgr.row('itemsDB', itemId)
    const treasure = DBMgr.row('GubaoDB', gubaoId)
    if (!item || !treasure) return false
    Object.assign(ItemView.in(card.need('itemNode')), { id: item.id, showtip: false })
    showName(card.need('nameLbl'), item, SceneModel.colors)
    card.need('typeLbl', Label).text = `${DBMgr.getLang(1174 /* 类型 */)}：${item.type2text}`
    card.need('imgQuality', Sprite).src = `ui/public#${SceneModel.itemquality[item.quality]}`
    card.need('numLbl', Label).text = fragmentLine(treasure, int(starLv))

    let height = showInfoBody(card, treasure, int(lv), int(starLv)) + GAP
    // Positions run downwards from 0, hence the minus signs. A body of 200 makes height 205.5 and
    // puts the note at -220.5; with the note, the line lands at -265.5 and the whole card is 287
    // high.
    card.need('te').y = -height - NOTE_DROP
    // A hidden note takes no room, so the line moves up by its height.
    if (card.need('te').active) height += NOTE_HEIGHT
    card.need('line2').y = -height
    centerCard(card, height + GAP + FOOT)
    return true
  }
}
