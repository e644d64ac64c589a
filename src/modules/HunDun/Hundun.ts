/*
 * Shows the areas as a row of cards, slides the chosen one forward and leads from it to the choice
 * of a stage type. The side buttons and a tap on a side card move the row through the same method,
 * which sets the chosen index and redraws the cards by it. The shared model takes the area's id on
 * to the next window and keeps the affixes that the server sends. When a fight is over, an event
 * brings the windows for types and stages back.
 */
import { Label, type Node, Sprite, tween } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { fillRows } from '#utils/fillRows.ts'
import { HunDunModel as Model } from './HunDunModel.ts'

type Area = Row<'SecretareaDB'>

/** The cards' places from the left, a step apart; the chosen one stands in the middle. */
const CARD_STEP = 352
const FIRST_CARD_X = 176
const MOVE_SECONDS = 0.3
const DIMMED = '#7d7d86'

/** Where each card goes when one of them is chosen. The ends of the row meet behind the player's back. */
export function cardPlaces(count: number, chosen: number): number[] {
  // Three cards stand at 528, 880 and 176 when the first is chosen, and at 880, 176 and 528 when
  // the last is. So the chosen one is at 528 in both cases, and the card from the far end fills
  // the empty side.
  const last = count - 1
  return Array.from({ length: count }, (_, card) => {
    if (chosen === 0) return FIRST_CARD_X + CARD_STEP * (card === last ? 0 : card + 1)
    if (chosen === last) return FIRST_CARD_X + CARD_STEP * (card === 0 ? 2 : card - 1)
    return FIRST_CARD_X + CARD_STEP * card
  })
}

/** The areas of the chaos secret area, a card for each. */
export class Hundun extends UIBase {
  private readonly cards = this.need('cards')
  private chosen = 0

  override init(): void {
    this.popup = Entrance.POP
    this.fullScreen = true
    this.tap('title/btn_common_back', this.hide)
    this.tap('btnLeft', () => this.choose(this.chosen - 1))
    this.tap('btnRight', () => this.choose(this.chosen + 1))
    this.hear('HUNDUNFIGHTEND', this.reopen)
    fillRows(this.cards, DBMgr.secretareas, (card, area, index) => this.showCard(card, area, index))
    this.choose(0)
    this.readRecords()
  }

  /** Claimed rewards, of all areas. */
  static get rewardIdList(): number[] {
    return Model.rewardIdList
  }

  static set rewardIdList(ids: number[]) {
    Model.rewardIdList = ids
  }

  private readRecords(done: () => void = () => {}): void {
    Model.rqstInfoData(
      this.whileOpen(({ groupBuffMap }) => {
        // An answer without the map, or without an entry under 1, gives an empty list. The
        // callback runs after this, so windows that it opens find the new list.
        Model.ciTiaoList = groupBuffMap?.[1] ?? []
        done()
      }),
    )
  }

  private showCard(card: Node, area: Area, index: number): void {
    card.need('bg', Sprite).src = `others/${area.bg}`
    card.need('name', Sprite).src = `icon/${area.nameImg}`
    card.need('desc', Label).text = area.desc
    card.need('desc').active = isOpen(area)
    card.need('lock').active = !isOpen(area)
    this.tap(card, () => this.enter(area, index))
  }

  private choose(index: number): void {
    const areas = DBMgr.secretareas
    // Adding the length first keeps a step to the left of the first card from going negative: with
    // three areas -1 becomes 2, and 3 becomes 0.
    this.chosen = (index + areas.length) % areas.length
    const places = cardPlaces(areas.length, this.chosen)
    for (const [card, node] of this.cards.children.entries()) {
      const area = areas[card]
      const isDim = card !== this.chosen || !area || !isOpen(area)
      node.z = Number(card === this.chosen)
      node.need('bg').color = isDim ? DIMMED : '#ffffff'
      tween(node)
        .to(MOVE_SECONDS, { x: places[card] ?? 0, scale: card === this.chosen ? 1 : 0.86 }, 'sineOut')
        .start()
    }
  }

  private enter(area: Area, index: number): void {
    // A closed area never gets past this branch. An open one at the side is only brought forward,
    // so it takes a second tap to enter it.
    if (!isOpen(area)) SceneModel.funOpen(area.unlockId, true)
    else if (index !== this.chosen) this.choose(index)
    else {
      Model.secretareaId = area.ID
      UIMgr.show(UIEnums.HUNDUNTYPESELECT)
    }
  }

  /** Leads back to the stages after a fight. */
  private reopen(): void {
    const open = () => {
      UIMgr.show(UIEnums.HUNDUNTYPESELECT)
      this.scheduleOnce(() => UIMgr.show(UIEnums.HUNDUNDIFFICULTY))
    }
    // After a finished fight the affixes are read again before the windows open; otherwise they
    // open at once.
    if (Model.backState === 'fightEnd') this.readRecords(open)
    else open()
  }
}

/**
 * A `lock` of 0 keeps the area closed whatever its unlock condition says.
 */
const isOpen = ({ lock, unlockId }: Area): boolean => lock !== 0 && SceneModel.funOpen(unlockId)
