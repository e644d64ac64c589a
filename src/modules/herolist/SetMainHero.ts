/*
 * Opens on the message `SETMAINHERO` with a callback, lists the heroes that aren't main heroes yet
 * and hands the id of the chosen one to that callback. The selection lives in the static
 * `selectedhero`, which the cells read while they draw.
 */
import { Button } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance, Layer } from '#koru/ui/window.ts'
import { isMainHero } from '#managers/red/heroes.ts'
import type { HeroRecord } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Role } from '#modules/hero/heroLooks.ts'

declare module '#types' {
  interface Events {
    selheroitem: [position: number, hero: HeroRecord | undefined]
  }
}

/** Lets the player choose who becomes a main hero. What follows is up to whoever opened it. */
export class SetMainHero extends UIBase {
  /** Position of the chosen row. */
  static selectedhero = 0

  protected override layer: string = Layer.TOP
  private readonly list = this.need('scrollview', UIScrollView<Role>)

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('SETMAINHERO', this.showHandler)
    this.hear('selheroitem', position => {
      // The position has to be stored before `flush`, or the cells would redraw with the old
      // selection.
      SetMainHero.selectedhero = position
      this.list.flush()
    })
  }

  private showHandler(chosen: (hero: number) => void): void {
    const candidates = SceneModel.updateHaveHeroList().filter(({ id }) => !isMainHero(id))
    // Each opening starts at the first row; this precedes `setDataList` so that new cells see it.
    SetMainHero.selectedhero = 0
    this.list.setDataList(candidates)
    this.need('empty').active = !candidates.length
    this.need('btn', Button).interactable = candidates.length > 0
    this.tap('btn', () => {
      // The position indexes the list filtered at this opening; an empty list gives undefined, and
      // the window stays open.
      const role = candidates[SetMainHero.selectedhero]
      if (!role) return
      chosen(role.id)
      this.hide()
    })
  }
}
