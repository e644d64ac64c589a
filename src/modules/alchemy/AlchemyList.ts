/*
 * Lists the recipes of CompoundDB with a state worked out from what the player has learnt and
 * holds, and shows the details of the selected one. A tap on a cell arrives as an event with its
 * index, which is kept in a static field that the cells read as well. Full rebuilds sort the list
 * and select the first entry, while refreshes after a choice keep order and selection. From the
 * details the player learns the recipe through a request or goes on to the alchemy's room.
 */
import { ItemView } from '#common/ItemView.ts'
import { Label, Sprite } from '#engine'
import { GameEnum } from '#enums/GameEnum.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { fillRows } from '#utils/fillRows.ts'
import { int, num } from '#utils/num.ts'
import { AlchemyListItem, type ListedRecipe } from './AlchemyListItem.ts'
import { showHeld } from './counts.ts'
import { herbsOf, productOf, type Recipe, stateOf } from './rules.ts'

const { canRefine, canUnlock, notEnough, lock } = GameEnum.AlchemyListStateEnum
/** What stands below the details, by the recipe's state. */
const FEET = { btnAlchemy: canRefine, btnStudy: canUnlock, btnGray: notEnough, locked: lock }

/** All recipes, with what each takes; here they are learnt, and one is chosen to refine. */
export class AlchemyList extends UIBase {
  /**
   * Static because AlchemyListItem compares its own index with it while drawing. The two modules
   * import each other, which works as neither uses the other's class before both have loaded.
   */
  static selectedIndex = 0
  private readonly list = this.need('infos/scrollView', UIScrollView)
  private recipes: ListedRecipe[] = []
  /** Whether the player has chosen or learnt a recipe, which then stays on show in its place. */
  private hasChosen = false

  override init(): void {
    this.popup = Entrance.POP
    this.hear('ALCHEMYLISTITEMHANDLE', this.select)
    // Refining uses up herbs and a purchase adds to them, so states may change and the list is
    // sorted anew.
    this.hear('ALCHEMYSUCESS', this.rebuild)
    this.hear('SHOPALCHEMYBUY', this.rebuild)
    this.tap('infos/btnAlchemy', this.openRoom)
    this.tap('infos/btnGray', () => TipMgr.langTip(1643 /* 药材不足，无法炼制 */))
    this.tapRequest('infos/btnStudy', this.learn)
  }

  override start(): void {
    this.rebuild()
  }

  private rebuild(): void {
    AlchemyList.selectedIndex = 0
    this.hasChosen = false
    // Lower states come first, and within a state the higher id: ids 3 and 7 in a lower state and
    // 5 in a higher one end up as 7, 3, 5.
    this.recipes = Object.values(DBMgr.data.CompoundDB)
      .map(withState)
      .sort((a, b) => a.state - b.state || b.id - a.id)
    this.updateView()
  }

  override flushData(): void {
    if (this.hasChosen) this.showStates()
    else this.rebuild()
  }

  /**
   * Keeps the order even where a state has changed, because selectedIndex is a position: sorting
   * here would put another recipe under it.
   */
  private showStates(): void {
    this.recipes = this.recipes.map(withState)
    this.updateView()
  }

  updateView(): void {
    const { recipes } = this
    this.list.node.active = recipes.length > 0
    if (!recipes.length) return
    this.list.setDataList(recipes)
    this.showDetails()
  }

  private get selected(): ListedRecipe | undefined {
    return this.recipes[AlchemyList.selectedIndex]
  }

  private select(index: number): void {
    // Set before the early return, so tapping the recipe already selected also fixes the list
    // against re-sorting in flushData.
    this.hasChosen = true
    if (index === AlchemyList.selectedIndex) return
    AlchemyList.selectedIndex = index
    // Marks the present cells directly instead of setting the data again; a cell drawn later takes
    // its mark from selectedIndex in showItem.
    for (const cell of this.list.content.children) {
      const item = cell.get(AlchemyListItem)
      if (item) item.selected = item.index === index
    }
    this.showDetails()
  }

  private showDetails(): void {
    const recipe = this.selected
    if (!recipe) return
    const infos = this.need('infos')
    const cell = ItemView.in(infos.need('itemIcon'))
    cell.id = productOf(recipe).item
    infos.need('name', Label).text = cell.base?.name ?? ''
    infos.need('desc', Label).text = cell.base?.desc ?? ''
    infos.need('count', Label).text = UserModel.instance.getItemNumFormat(cell.id)
    fillRows(infos.need('materialNode'), herbsOf(recipe), (row, [herb, count]) => {
      ItemView.in(row.need('icon')).id = herb
      showHeld(row.need('count'), herb, count)
    })
    // An element with amount 0 gets no row. The amounts are converted for this test only and shown
    // as they stand in the table.
    const elements = recipe.element.filter(([, amount]) => num(amount) !== 0)
    fillRows(infos.need('elementNode'), elements, (row, [kind, amount]) => {
      row.need('icon', Sprite).src = `ui/public#${SceneModel.characterImg[int(kind)]}`
      row.need('count', Label).text = amount
    })
    for (const [foot, state] of Object.entries(FEET)) infos.need(foot).active = recipe.state === state
  }

  private openRoom(): void {
    if (!this.selected) return
    UIMgr.dispatch(UIEnums.ALCHEMYROOM, 'ALCHEMYROOM', this.selected.id)
    this.hide()
  }

  private learn(): void {
    const recipe = this.selected
    if (!recipe) return
    // Setting hasChosen makes a later flushData keep the learnt recipe in its place. The recipe is
    // held in a local, so the tip names the one that was asked for even if another has been
    // selected by the time of the reply.
    const redraw = this.whileOpen(() => {
      this.hasChosen = true
      this.showStates()
    })
    Http.send(13550, { prescriptId: recipe.id }, () => {
      redraw()
      TipMgr.showTip(DBMgr.getLang(1642 /* 学会了丹方… */, recipe.name))
    })
  }
}

function withState(recipe: Recipe): ListedRecipe {
  const user = UserModel.instance
  // Spreads into a new object, so the table's row never receives a state; applied to a listed
  // recipe, it replaces the old state.
  return { ...recipe, state: stateOf(recipe, user.info.panaceaPrescriptMap, item => user.getItemNum(item)) }
}
