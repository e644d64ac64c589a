/*
 * Lets the player pick a quality, suite and slot and casts several such souls in one request. The
 * picks live together in #choice, and taps bound through #onChoice do nothing while it is
 * undefined. A new quality runs #reset, then #chooseSuite, then #choose, which stores the choice
 * and redraws the forge, the recipe rows and the counts. #cast checks the choice, sends it and
 * blocks further casts until the reward is due or the request has failed.
 */
import { priceRims } from '#art/style.ts'
import { showCost } from '#common/costs.ts'
import { Label, type Node, Sprite } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { ChaosLabyrinthModel } from '#modules/chaosLabyrinth/ChaosLabyrinthModel.ts'
import { playEffect } from '#modules/hero/effects.ts'
import type { Answer } from '#types'
import { Amount } from './Amount.ts'
import { CastForge } from './CastForge.ts'
import { CAST_MATERIALS, CAST_QUALITIES, SOUL_SLOTS, SoulChange } from './kinds.ts'
import { showSuiteBadge, soulFrame } from './looks.ts'
import { sendGuarded } from './requests.ts'
import { castCost, castGate } from './rules.ts'
import { SoulModel } from './SoulModel.ts'
import { SoulScreen } from './SoulScreen.ts'

type Recipe = Row<'SoulCastDB'>

/**
 * Replaced as a whole and not changed in place: picking a slot copies the old choice with the new
 * slot.
 */
interface Choice {
  recipe: Recipe
  suite: Row<'SoulSuiteDB'>
  /** 0 for none. */
  slot: number
}

export const FORGE_PLACE = { x: -279, y: 4 }
const COST_COLORS = { enough: '#ffffff', short: '#FF0000', rims: priceRims }
const TAB_COLOR = { CHOSEN: '#ffffff', OTHER: '#524c39' }
/** Seconds from the reply to the new souls. */
const REWARD_DELAY = 0.5

/**
 * A quality without recipes gives an empty list, so callers get undefined for its entries and have
 * to check.
 */
const recipesOf = (quality: number): readonly Recipe[] => DBMgr.SoulCastQualityMap[quality] ?? []

/** Why a recipe can't be cast yet; nothing if it can. */
function lockText(recipe: Recipe): string | undefined {
  const gate = castGate(recipe, copy => ChaosLabyrinthModel.getPassMaxHandle(copy))
  return (
    gate &&
    DBMgr.getLang(
      1989 /* 通关…难度…后解锁 */,
      DBMgr.row('ChaosLabyrinthCopyDB', gate.copy)?.copyName ?? '',
      gate.harder,
    )
  )
}

/**
 * Answers whether the recipe can be cast, and shows the reason as a tip if it can't.
 */
function checkOpen(recipe: Recipe): boolean {
  const locked = lockText(recipe)
  if (locked) TipMgr.showTip(locked)
  return !locked
}

/** Casts souls of a chosen quality, suite and slot. */
export class SoulCast extends SoulScreen {
  protected readonly rules = 1972
  protected readonly currencies = CAST_MATERIALS
  private readonly forge = this.need('forge', CastForge)
  private readonly sheet = this.need('rightpanel/infos')
  readonly #amount = new Amount(this.sheet, 1)
  /** Absent until the labyrinth's progress is known. */
  #choice: Choice | undefined
  #isBusy = false

  override init(): void {
    super.init()
    const { sheet } = this
    this.popup = Entrance.POP
    this.hear('SOULCastHUOBIUPDATE', this.showCounts)
    this.#amount.onChange = () => this.#showCost()
    this.#amount.reset(1)
    for (const [k, quality] of CAST_QUALITIES.entries()) {
      // A tap on the quality already chosen changes nothing, so suite, slot and amount stay.
      // Another quality resets all three. Tab names count from 1, so the first quality belongs to
      // lan1.
      this.#onChoice(sheet.need(`lan${k + 1}`), ({ recipe }) => quality === recipe.quality || this.#reset(quality))
    }
    for (const [index, row] of sheet.need('rows').children.entries()) {
      for (const [place, cell] of row.need('suites').children.entries()) {
        // The row's position picks the recipe within the chosen quality and the cell's position
        // picks the suite within that recipe. The same cell therefore means another suite once the
        // quality changes, which is why the recipe is looked up at the tap.
        this.#onChoice(cell, ({ recipe }) => this.#chooseSuite(recipesOf(recipe.quality)[index], place))
      }
    }
    for (const slot of SOUL_SLOTS) {
      this.#onChoice(
        this.forge.need(`soulType${slot}`),
        choice => checkOpen(choice.recipe) && this.#choose({ ...choice, slot }),
      )
    }
    this.#onChoice(sheet.need('btn_zhuhun'), choice => this.#cast(choice))
    // The last of the cast qualities leads to page 2 of the conversion window, the others to page
    // 1.
    this.#onChoice(this.need('rightpanel/btn_shenhun_zhuanhua'), ({ recipe }) =>
      UIMgr.jumpPage(UIEnums.SOULCASTTRANSFORM, recipe.quality === CAST_QUALITIES.at(-1) ? 2 : 1),
    )
  }

  override start(): void {
    // The locks depend on the labyrinth's progress, so the first choice is made only when that has
    // arrived.
    ChaosLabyrinthModel.rqstData(this.whileOpen(() => this.#reset(CAST_QUALITIES[0])))
  }

  #onChoice(button: Node, run: (choice: Choice) => void): void {
    this.tap(button, () => this.#choice && run(this.#choice))
  }

  #reset(quality: number): void {
    for (const [k, one] of CAST_QUALITIES.entries()) {
      const tab = this.sheet.need(`lan${k + 1}`, Sprite)
      tab.src = `ui/public#btn_common_neiqiehuan${one === quality ? 2 : 1}`
      tab.need('lb').color = one === quality ? TAB_COLOR.CHOSEN : TAB_COLOR.OTHER
    }
    this.#amount.value = 1
    this.#chooseSuite(recipesOf(quality)[0], 0)
  }

  #chooseSuite(recipe: Recipe | undefined, place: number): void {
    // A missing recipe or place is looked up as 0. If no recipe or suite comes out, the earlier
    // choice stands.
    const suite = DBMgr.data.SoulSuiteDB[recipe?.suit[place] ?? 0]
    if (!recipe || !suite) return
    this.forge.node.active = true
    this.forge.showSuite(suite, recipe.quality)
    // A new suite drops the slot, so the player has to pick one again before casting.
    this.#choose({ recipe, suite, slot: 0 })
  }

  #choose(choice: Choice): void {
    const { recipe, suite, slot } = choice
    const recipes = recipesOf(recipe.quality)
    // Has to be stored before showCounts runs, which takes the recipe for the amount's limit from
    // it.
    this.#choice = choice
    this.forge.showSlot(suite, recipe.quality, slot)
    for (const [index, row] of this.sheet.need('rows').children.entries()) {
      const shown = recipes[index]
      row.active = shown !== undefined
      // Recipes are compared as objects, and the other rows get 0. A suite that two recipes share
      // is thus marked in one row only.
      if (shown) showRecipe(row, shown, shown === recipe ? suite.id : 0)
    }
    this.showCounts()
  }

  protected override showCounts(): void {
    super.showCounts()
    // Runs on a change of choice and on a change of currency alike, since both move the limit.
    if (this.#choice) this.#amount.limitBy(...castCost(this.#choice.recipe))
  }

  #showCost(): void {
    const cost = this.sheet.need('btn_zhuhun/cost')
    cost.active = this.#choice !== undefined
    if (!this.#choice) return
    const [item, each] = castCost(this.#choice.recipe)
    // The cost is for the whole batch: at 20 for each soul and an amount of 3 it shows 60.
    showCost(cost, item, each * this.#amount.value, COST_COLORS)
  }

  #cast({ recipe, suite, slot }: Choice): void {
    const [item, each] = castCost(recipe)
    const num = this.#amount.value
    // A tap during a running cast is dropped first, before checkOpen or the slot check can show a
    // tip.
    if (this.#isBusy || SceneModel.checkSoulNumMax() || !checkOpen(recipe)) return
    // Without a slot the player gets this tip alone, because the next line leaves before it checks
    // the cost.
    if (!slot) TipMgr.langTip(1998 /* 请先选择要铸造的部位 */)
    if (!slot || !TipMgr.checkItem(item, each * num)) return
    const show = this.whileOpen(this.#showCast)
    const cast = (reply: Answer<10518>) => {
      // Other listeners need the news even if this window has closed, so it stands outside the
      // whileOpen callback.
      MsgMgr.emit('SOULLISTUPDATE', { type: SoulChange.ADDED })
      show(reply)
    }
    // Set before sending, so that a second tap can't cast twice. It is released by the last
    // callback below or, after a reply, by #showCast once the reward delay is over.
    this.#isBusy = true
    sendGuarded(10518, { type: slot, suitId: suite.id, quality: recipe.quality, num }, cast, () => {
      this.#isBusy = false
    })
  }

  #showCast({ shareResult }: Answer<10518>): void {
    this.showCounts()
    playEffect('effect/zhuhun_gongneng', this.node, FORGE_PLACE, 'zhuhun_gongneng')
    this.scheduleOnce(() => {
      this.#isBusy = false
      TipMgr.modifyRewardDataTip(undefined, shareResult)
    }, REWARD_DELAY)
  }
}

function showRecipe(row: Node, recipe: Recipe, chosenSuite: number): void {
  const locked = lockText(recipe)
  row.need('mask').active = locked !== undefined
  // The mask covers a locked recipe with its reason, while the suites beneath are still drawn.
  row.need('mask/lb', Label).text = locked ?? ''
  for (const [place, cell] of row.need('suites').children.entries()) {
    const suite = DBMgr.data.SoulSuiteDB[recipe.suit[place] ?? 0]
    cell.active = suite !== undefined
    // A place without a suite only hides its cell.
    if (!suite) continue
    showSuiteBadge(cell, suite.id, soulFrame(SoulModel.suiteKuang[recipe.quality]))
    cell.need('name', Label).text = suite.suitename
    cell.need('choosed').active = suite.id === chosenSuite
  }
}
