/*
 * Runs the room in which a recipe is prepared, with the herbs of all places kept in AlchemyModel,
 * where the popups read them. A place is filled in a round trip: the picker offers herbs, a popup
 * asks for the count, and its event brings the herb back to the place remembered here. Refining is
 * done by another popup, whose outcome event makes the room count again what is left. Places below
 * the recipe's number of materials belong to the recipe; those after it are the player's to fill
 * or empty.
 */
import { ItemView } from '#common/ItemView.ts'
import { Label } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Events, Num } from '#types'
import { edgeShift } from '#utils/screenEdges.ts'
import { AlchemyModel } from './AlchemyModel.ts'
import { CHOSEN_HERBS, ELEMENTS_ON_INK, showElements, showHeld } from './counts.ts'
import { HerbPicker } from './HerbPicker.ts'
import { type Herbs, herbsOf, needsOf, productOf, type Recipe, SLOTS, successRate } from './rules.ts'

declare module '#types' {
  interface Events {
    /** Opens the room for a recipe, or changes to it. */
    ALCHEMYROOM: [recipe: Num]
    /** At least one of the refinings came off, or none. */
    ALCHEMYSUCESS: []
    ALCHEMYFAIL: []
  }
}

/** Where pills are made: the recipe's own herbs lie ready, and the player adds others for a better chance. */
export class AlchemyRoom extends UIBase {
  /**
   * A child's position is also its key in AlchemyModel._materialMap, so the order of these nodes
   * matters.
   */
  private readonly slots = this.need('materialNode').children
  private readonly picker = new HerbPicker(this.need('bottomNode'), this.need('elementNode'))
  private recipe: Recipe | undefined
  /** The place that the player is filling. */
  private slot = 0

  override init(): void {
    this.popup = Entrance.POP
    this.need('title').x -= edgeShift()
    this.hear('ALCHEMYROOM', this.showRecipe)
    this.hear('MATERIALADDTIPCONFIRMTAP', this.addHerb)
    // The picker still knows the herb from the long press that opened its description, so nothing
    // needs to be handed over.
    this.hear('MEADICINALMATERIALTIPSELECT', () => this.picker.askCount())
    this.hear('ALCHEMYSUCESS', this.showRest)
    this.hear('ALCHEMYFAIL', () => {
      this.need('fail').active = true
      this.showRest()
    })
    this.tap('fail/dk_common_menhei80', () => {
      this.need('fail').active = false
    })
    this.tap('title/btn_common_back', this.leave)
    this.tap('btnChange', () => UIMgr.show(UIEnums.ALCHEMYLIST))
    this.tap('btnGray', () => TipMgr.langTip(1643 /* 药材不足，无法炼制 */))
    this.tap('btnRefine', () => {
      if (this.recipe) UIMgr.dispatch(UIEnums.RefineCountSelectTip, 'REFINECOUNTSELECTTIP', this.recipe)
    })
    for (const [index, slot] of this.slots.entries()) {
      this.tap(slot.need('imgAdd'), () => {
        // The popups answer with a herb and a count but no place, so the place has to be
        // remembered before the picker opens.
        this.slot = index
        this.picker.open()
      })
      this.tap(slot.need('item/imgDel'), () => {
        this.setSlot(index, undefined)
        this.showChance()
      })
    }
  }

  private showRecipe(id: Num): void {
    const recipe = DBMgr.row('CompoundDB', id)
    if (!recipe) return
    this.recipe = recipe
    // Taken as refinable without counting: AlchemyList shows the button that leads here only for
    // recipes in the state canRefine.
    this.showRefinable(true)
    AlchemyModel._curNeedNumList = needsOf(recipe)
    const herbs = herbsOf(recipe)
    // Runs over all places and not just the recipe's, so herbs left from an earlier recipe are
    // cleared. With two own herbs, places 0 and 1 are filled and the rest emptied. The recipe must
    // be set by then, as setSlot asks fixedSlots which places can be emptied.
    for (let index = 0; index < SLOTS; index++) this.setSlot(index, herbs[index])
    const product = productOf(recipe)
    Object.assign(ItemView.in(this.need('itemIcon')), { id: product.item, num: product.count })
    this.showChance()
    this.show()
  }

  private get fixedSlots(): number {
    return this.recipe?.material.length ?? 0
  }

  private setSlot(index: number, herbs: Herbs | undefined): void {
    // The model is written first, and even if there is no node for the place, since chance and
    // refining are worked out from it.
    AlchemyModel._materialMap[index] = herbs
    const slot = this.slots[index]
    if (!slot) return
    slot.need('imgAdd').active = !herbs
    slot.need('item').active = herbs !== undefined
    if (!herbs) return
    const [herb, count] = herbs
    // Means added by the player, in contrast to the recipe's own herbs; only such a place gets the
    // delete button.
    const isOwn = index >= this.fixedSlots
    ItemView.in(slot.need('item/icon')).id = herb
    slot.need('item/imgDel').active = isOwn
    showHeld(slot.need('item/count'), herb, count, isOwn ? CHOSEN_HERBS : undefined)
  }

  private showChance(): void {
    const sums = AlchemyModel.getElementSumValue()
    showElements(this.need('elementNode'), sums, AlchemyModel._curNeedNumList, ELEMENTS_ON_INK)
    // The rate counts in tenths of a percent: 855 is shown as 85.5%. Whoever changes a place or
    // the needs has to call this afterwards, since setSlot doesn't.
    this.need('sucessLbl', Label).text = `${successRate(AlchemyModel._curNeedNumList, sums) / 10}%`
  }

  private addHerb({ id, selectCount }: Events['MATERIALADDTIPCONFIRMTAP'][0]): void {
    this.picker.close()
    this.setSlot(this.slot, [id, selectCount])
    this.showChance()
  }

  /** What is left after refining. An added herb that ran short leaves its place; the recipe's own stay. */
  private showRest(): void {
    RedMgr.updateRed(RedMgr.GUILDALCHEMY)
    const held = (herb: number) => UserModel.instance.getPanaceaNumById(herb)
    // Compares with the count for a single refining: 5 held of 6 is short, 6 of 6 is not.
    const isShort = (herbs: Herbs | undefined) => herbs !== undefined && held(herbs[0]) < herbs[1]
    for (const [index, slot] of this.slots.entries()) {
      const herbs = AlchemyModel._materialMap[index]
      if (!herbs) continue
      if (index >= this.fixedSlots && isShort(herbs)) this.setSlot(index, undefined)
      else {
        showHeld(slot.need('item/count'), ...herbs)
        // Has to follow showHeld, which fills the same count node; this line then puts the plain
        // held number into its label.
        slot.need('item/count/layout/curLbl', Label).text = `${held(herbs[0])}`
      }
    }
    this.showChance()
    // Integer keys come out of Object.values in rising order, and emptied places keep their key,
    // so the slice holds exactly the recipe's own herbs. If one of them is short, the grey button
    // takes the place of the refine button.
    this.showRefinable(!Object.values(AlchemyModel._materialMap).slice(0, this.fixedSlots).some(isShort))
    AttMgr.updateFight(false)
  }

  private showRefinable(refinable: boolean): void {
    this.need('btnRefine').active = refinable
    this.need('btnGray').active = !refinable
  }

  /** Back to the guild's hall, past the way in. */
  private leave(): void {
    UIMgr.hide(UIEnums.ALCHEMYSELECT)
    this.hide()
  }
}
