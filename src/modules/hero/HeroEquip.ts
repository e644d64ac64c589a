/*
 * Shows what a hero wears, slot by slot, and lets a main hero change it. Tapping an empty slot
 * opens the list of pieces, and tapping a filled one opens a tip; the choice from the list and the
 * buttons of the tip come back as events. These and the two buttons for the whole set meet in
 * fitout() or discharge(), which send the request and redraw through showChange() once it is
 * answered. What is worn is read from UserModel at each draw, so the window keeps no copy of it.
 */
import { ItemView } from '#common/ItemView.ts'
import { Label, type Node } from '#engine'
import { GrowthTab } from '#enums/GrowthTab.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { isMainHero } from '#managers/red/heroes.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { EquipPiece } from '#managers/tip/events.ts'
import { EQUIPMENT_SLOTS } from '#model/equipSlots.ts'
import type { ById, EquipSlotRecord } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Num } from '#types'
import { betterPieces, equipRowOf, requestTakeOff, requestWear, scoreOf } from './equipment.ts'
import { GrowthFrame } from './frame/GrowthFrame.ts'
import { MAIN_HERO_COUNT } from './levelRules.ts'

/**
 * The kind is passed to equipTip() and checked again when a tip button is heard, so that a tip
 * opened as plain changes nothing.
 */
const TipKind = { PLAIN: 0, WITH_BUTTONS: 2 } as const
const TipButton = { CHANGE: 1, TAKE_OFF: 2 } as const

/**
 * One place in the window: type is the key into the slot records, feature decides from which level
 * it is open, and cell is the item view added to node.
 */
interface Position {
  type: number
  feature: number
  node: Node
  cell: ItemView
}

/** A hero's six pieces of equipment. Main heroes change theirs here; the others show what they share. */
export class HeroEquip extends GrowthFrame {
  protected readonly tab = GrowthTab.EQUIPMENT
  private readonly wearButton = this.infos.need('pulic_btn_yellow')
  private readonly unloadButton = this.infos.need('pulic_btn_green')
  private readonly positions: Position[] = EQUIPMENT_SLOTS.map((slot, index) => {
    const node = this.infos.need(`pos${index + 1}`)
    // With its own tip off, the cell leaves the tap to equipHandler(), which knows whether this
    // hero may change the piece.
    const cell = Object.assign(node.add(ItemView.create()), { name: `item${index + 1}`, showtip: false })
    return { ...slot, node, cell }
  })

  override init(): void {
    super.init()
    this.hear('EQUIPTIPFUN', this.tipButtonHandler)
    this.hear('HEROEQUIPWEAR', this.fitout)
    this.hear('UPDATECOIN', () => this.hasHero && this.updateHoubi())
    this.hear('UPDATEEQUIPRED', () => {
      if (!this.hasHero) return
      RedMgr.updateRed(RedMgr.HEROEQUIP, this.role.id)
      this.updateRed()
    })
    for (const position of this.positions) {
      // While a piece is shown its cell has a handler of its own, so the place beneath it answers
      // only when empty.
      this.tap(position.node, () => position.cell.active || this.posHandler(position))
      this.tap(position.cell, () => this.equipHandler(position))
    }
    this.tapRequest(this.wearButton, this.oneHandler)
    this.tapRequest(this.unloadButton, () => this.discharge())
    this.tap('FuncBtns/btnCompose', () => UIMgr.show(UIEnums.WORKSHOPCOMPOSE))
    this.tap('FuncBtns/btnOrnament', () => UIMgr.show(UIEnums.HEROORNAMENTS))
  }

  private get isMain(): boolean {
    return isMainHero(this.role.id)
  }

  /**
   * A main hero has slots of his own, kept under his id; the others read the shared set. If
   * nothing is stored the result is an empty record, so callers find no item rather than fail.
   */
  private get shownSlots(): ById<EquipSlotRecord> {
    const user = UserModel.instance
    return (this.isMain ? user.heroEquipMap[this.role.id] : user.shareEquips) ?? {}
  }

  protected updateInfo(): void {
    const { infos, isMain, shownSlots } = this
    const canShare = UserModel.instance.mainHeroList.length >= MAIN_HERO_COUNT
    this.wearButton.active = isMain
    this.unloadButton.active = isMain
    // Heroes outside the main line-up get one of two notices, depending on whether that line-up is
    // complete.
    infos.need('cantup').active = !isMain && canShare
    infos.need('nofull').active = !isMain && !canShare
    let score = 0
    for (const position of this.positions) {
      const item = shownSlots[position.type]?.itemId ?? 0
      this.showPosition(position, item)
      score += scoreOf(item)
    }
    infos.need('score', Label).text = score > 0 ? score : DBMgr.getLang(1057 /* 无 */)
  }

  private showPosition({ node, cell, feature }: Position, item: number): void {
    const isOpen = SceneModel.funOpen(feature, false, this.hero.lv)
    const levels = DBMgr.data.FunctionUnlockDB[feature]?.parameter ?? []
    node.need('lb', Label).text = `${levels.join(',')}${DBMgr.getLang(1351 /* 级开启 */)}`
    node.need('lb').active = !isOpen
    node.need('clock').active = !isOpen
    node.need('imgEquip').active = isOpen && !item
    cell.active = item > 0
    // Item 0 stands for an empty slot. The id is set only for a real piece, and a hidden cell
    // keeps its last one.
    if (cell.active) cell.id = item
    const equip = equipRowOf(item)
    node.need('name', Label).text = equip?.name ?? ''
    node.need('name').color = SceneModel.qualityColorBaidi[equip?.quality ?? 1] ?? ''
  }

  private markSelected({ x, y }: Node): void {
    const marker = this.infos.need('selected')
    marker.active = true
    marker.place(x, y)
  }

  private posHandler({ node, type, feature }: Position): void {
    // The level is tested first, with true to tell the player, so a locked slot explains itself
    // for the other heroes too.
    if (!SceneModel.funOpen(feature, true, this.hero.lv) || !this.isMain) return
    this.markSelected(node)
    this.offerPieces(type)
  }

  private equipHandler({ node, cell, type }: Position): void {
    this.markSelected(node)
    TipMgr.equipTip(cell.id, this.shownSlots[type], this.isMain ? TipKind.WITH_BUTTONS : TipKind.PLAIN)
  }

  private tipButtonHandler({ id, type: kind }: EquipPiece, button: number): void {
    // The event carries the item and not the slot, so the slot is found through the item's row.
    const slot = equipRowOf(id)?.type
    if (kind !== TipKind.WITH_BUTTONS || !slot) return
    if (button === TipButton.CHANGE) this.offerPieces(slot)
    else if (button === TipButton.TAKE_OFF) this.discharge(slot)
  }

  private offerPieces(type: number): void {
    UIMgr.dispatch(UIEnums.HEROEQUIPLIST, 'HEROEQUIPLIST', { type })
  }

  private oneHandler(): void {
    const items = betterPieces(UserModel.instance.heroEquipMap[this.role.id])
    if (items.length) this.fitout(items)
    else TipMgr.langTip(1190 /* 没有更好的装备可以穿… */)
  }

  private fitout(items: readonly Num[]): void {
    requestWear(this.role.id, items, this.whileOpen(this.showChange))
  }

  /** Without a slot all equipment comes off. */
  private discharge(slot?: number): void {
    const slots = Object.values(UserModel.instance.heroEquipMap[this.role.id] ?? {})
    // A single worn piece anywhere lets the request through; a missing slot goes out as null,
    // which stands for the whole set.
    if (slots.some(({ itemId }) => itemId)) requestTakeOff(this.role.id, slot ?? null, this.whileOpen(this.showChange))
    else TipMgr.langTip(1189 /* 没有可卸下的装备 */)
  }

  private showChange(): void {
    this.updateInfo()
    this.updateFight()
    this.updateRed()
  }

  /** A window above this one may have changed his ornaments, or brought new pieces. */
  protected override windowAboveClosed(): void {
    super.windowAboveClosed()
    this.updateFight(false)
    this.updateRed()
  }

  protected override registerRed(): void {
    RedMgr.bindRed(RedMgr.EQUIPCP, this.need('FuncBtns/btnCompose/red'), this.uiname)
    super.registerRed()
  }

  protected override updateRed(): void {
    const { id } = this.role
    // Marks are numbered from 1 and positions from 0, so the slot at index 0 lights red1, just as
    // it uses pos1 and item1.
    for (const [index, { type }] of this.positions.entries()) {
      this.infos.need(`red${index + 1}`).active = RedMgr.batterEquip(id, type)
    }
    this.wearButton.need('red').active = RedMgr.heroBatterEquip(RedMgr.HEROEQUIP, id)
    super.updateRed()
  }
}
