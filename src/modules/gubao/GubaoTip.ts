/*
 * Shows a treasure's card at the level and star named by the event, with buttons that depend on
 * where it was opened from. The event is kept, so that a data update can draw the card again, and
 * the id is kept for the buttons. Visibility of the button rows is set first and the layout comes
 * last, because the layout reads which parts are active.
 */
import { showAvailable } from '#common/showAvailable.ts'
import { Button, Label, Sprite } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { TREASURE_CARD_OFFSET, TreasureKind } from '#enums/TreasureKind.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance, Layer } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { treasureScore } from '#managers/db/treasures.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Events } from '#types'
import { int } from '#utils/num.ts'
import { checkCultivation } from './checks.ts'
import { expiryOf, fragmentLine, LAST_FRAGMENT_STAR } from './holdings.ts'
import { centerCard, showInfoBody } from './infoCard.ts'
import { CultivationTab } from './messages.ts'
import { showEmblem } from './parts.ts'
import { activateTreasure } from './requests.ts'
import { starPrice } from './rules.ts'

/** Distances below the skill block. */
const GAP = 5.5
const NOTE_HEIGHT = 20
const BUTTON_DROP = 40
const FOOT = 21.5
/** The caption of the refine button makes way for the lock. */
const LOCKED_CAPTION_X = 18

/** Tells about a treasure at a level and a star. */
export class GubaoTip extends UIBase {
  protected override layer: string = Layer.MAIN
  private readonly card = this.need('info')
  private id = 0
  private shown: Events['GUBAOTIP'][0] | undefined

  override init(): void {
    this.popup = Entrance.ZOOM
    this.hear('GUBAOTIP', this.showTreasure)
    this.tap('dk_common_menhei80', this.hide)
    this.tap('info/btns1/btn_lianhua', this.refine)
    this.tap('info/btns2/btn_lujing', () => {
      // Ways to get a treasure are looked up through its card item, whose id is the treasure's id
      // plus this offset.
      TipMgr.itemWay(this.id + TREASURE_CARD_OFFSET)
      this.hide()
    })
    this.tapRequest('info/btns2/btn_hecheng', () => activateTreasure(this.id, () => true, this.whileOpen(this.hide)))
  }

  override flushData(): void {
    // Repeats the last event. Level and star stay those of the event, while ownership, expiry and
    // the red dot are read afresh.
    if (this.shown) this.showTreasure(this.shown)
  }

  private showTreasure(shown: Events['GUBAOTIP'][0]): void {
    const { id, lv, starLv, isShowBth, isCompendium } = shown
    const treasure = DBMgr.row('GubaoDB', id)
    // An unknown id changes nothing: the previous card and the id behind the buttons stay as they
    // were.
    if (!treasure) return
    this.id = treasure.id
    this.shown = shown
    this.showHead(treasure, int(lv), int(starLv))
    this.showExpiry(treasure)
    this.showRefineButton(treasure, int(starLv))
    // Special treasures get no refine row, whatever the event asks for. The second row needs both
    // flags.
    this.card.need('btns1').active = isShowBth && treasure.type !== TreasureKind.SPECIAL
    this.card.need('btns2').active = isShowBth && isCompendium
    this.layoutCard(showInfoBody(this.card, treasure, int(lv), int(starLv)))
    this.show()
  }

  private showHead(treasure: Row<'GubaoDB'>, lv: number, starLv: number): void {
    const { card } = this
    const isSpecial = treasure.type === TreasureKind.SPECIAL
    showEmblem(card, treasure, starLv, SceneModel.qualityColorHeidi)
    card.need('stars').active = !isSpecial
    card.need('bq_gubao_teshu').active = isSpecial
    card.need('img_common_tips_gold', Sprite).src = `ui/public#${SceneModel.itemquality[treasure.quality]}`
    card.need('des/type', Label).text = `${DBMgr.getLang(1174 /* 类型 */)}：${SceneModel.gubaoType(treasure.type)}`
    card.need('des/score', Label).text = `${treasureScore({ id: treasure.id, lv, starLv })}`
    // The fragment count shows for a treasure not owned, and for an owned one up to
    // LAST_FRAGMENT_STAR.
    card.need('des/suipian').active = !UserModel.instance.gubaoMap[treasure.id] || starLv <= LAST_FRAGMENT_STAR
    card.need('des/suipian', Label).text = fragmentLine(treasure, starLv)
  }

  private showExpiry(treasure: Row<'GubaoDB'>): void {
    // A treasure without an expiry falls back to 0 days and not expired, which hides both the
    // timer and the mark.
    const { daysLeft = 0, hasExpired = false } = expiryOf(treasure) ?? {}
    this.card.need('timer').active = daysLeft > 0 && !hasExpired
    this.card.need('timer/content/lab_day', Label).text = `${daysLeft}`
    this.card.need('dk_gubao_yiguoqi').active = hasExpired
  }

  private showRefineButton(treasure: Row<'GubaoDB'>, starLv: number): void {
    const button = this.card.need('btns1/btn_lianhua')
    // Judged by the star on the card, not by the player's record, which refine looks up again on a
    // tap.
    const canRise = starPrice(treasure, starLv) !== undefined
    const isLocked = !SceneModel.funOpen(Feature.TREASURE_CULTIVATION)
    button.need('', Button).interactable = canRise
    showAvailable(button, 'lb', canRise)
    button.need('lb').color = canRise ? '#fff7ff' : '#ffffff'
    button.need('lb').x = isLocked ? LOCKED_CAPTION_X : 0
    button.need('lock').active = isLocked
    button.need('red').active = RedMgr.gubaoLianhuaRed(treasure.id)
  }

  /**
   * Places the parts below the body from top to bottom, with y falling from 0. A body of 200 puts
   * the note at -194.5; with the note active, the height is 220, the line sits at -214.5 and the
   * buttons at -254.5. Button rows 60 high would then give a card of 301.5.
   */
  private layoutCard(bodyHeight: number): void {
    const { card } = this
    const rows = [card.need('btns1'), card.need('btns2')]
    const line = card.need('line2')
    let height = bodyHeight
    card.need('te').y = GAP - height
    if (card.need('te').active) height += NOTE_HEIGHT
    line.active = rows.some(row => row.active)
    line.y = GAP - height
    // Both rows share one place, so the height added below is that of a single row, taken from
    // btns1 even when only btns2 shows.
    for (const row of rows) row.y = line.y - BUTTON_DROP
    if (line.active) height += card.need('btns1').height
    centerCard(card, height + FOOT)
  }

  private refine(): void {
    const { id } = this
    const record = UserModel.instance.gubaoMap[id]
    // Comes before the messages about ownership and the highest star, so if cultivation is
    // refused, neither of them follows.
    if (!checkCultivation()) return
    if (!record) TipMgr.langTip(3805 /* 尚未拥有该古宝 */)
    else if (record.starLv >= DBMgr.gubaoMaxStarLv(id)) TipMgr.langTip(1358 /* 已炼化至最高星级 */)
    else {
      // Carries the id and the refining tab to the cultivation window, which opens on this event;
      // the tip then closes behind it.
      UIMgr.dispatch(UIEnums.GUBAOCULTIVATE, 'GUBAOCULTIVATE', { id, page: CultivationTab.REFINING })
      this.hide()
    }
  }
}
