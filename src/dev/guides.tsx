/*
 * Builds a sheet of sample list rows, items, hero heads and skill cards, and gives the main layer
 * the nodes that guides need. `GuideSheet` fills itself as it loads, with names that a row's
 * `showItem` turns into numbered text. `guideHost` works apart from the sheet and may be called
 * again.
 */
import { ItemView } from '#common/ItemView.ts'
import { SkillIcon } from '#common/SkillIcon.ts'
import { Component, Label, make, marks, type Node, stage } from '#engine'
import { Btn, Guide } from '#kit'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Layer } from '#koru/ui/window.ts'
import { RoleHeadView } from '#modules/HeroView/RoleHeadView.ts'
import { hostGuides } from '#modules/mainui/guides.ts'

/** A row of the sheet's list. */
export class GuideRow extends Component {
  private readonly lb = this.need('lb', Label)
  showItem(name: string, index: number): void {
    this.lb.text = `${index + 1} ${name}`
  }
}

/** A window with whatever the tutorial points at. */
export class GuideSheet extends Component {
  private readonly items = this.need('items')
  private readonly heroes = this.need('heroes')

  override onLoad(): void {
    this.need('list', UIScrollView).setDataList(Array.from({ length: 30 }, (_, k) => ['修炼', '历练', '寻仙'][k % 3]))
    for (const id of [3, 11105, 15001]) {
      const cell = this.items.add(ItemView.create())
      cell.id = id
      cell.num = 12
    }
    for (const id of [1001, 1002, 1003]) {
      const head = this.heroes.add(RoleHeadView.create())
      head.show(id, 10, 3)
      marks(head).base = { id }
    }
    for (const [k, hero] of [1001, 1002, 1003].entries()) {
      // The skill's id is derived from the hero's: 1002 gives 1002001, and as the second entry its
      // card lies at x 122.
      const card = SkillIcon.create(hero * 1000 + 1, k + 1, hero, 1)
      card.parent = this.need('cards')
      card.x = k * 122
    }
  }
}

/** What the tutorial needs of the main screen, where none runs. */
export function guideHost(): Node {
  const screen = stage.root.need(Layer.MAIN)
  // A guide that is already there ends the call, so that a second one adds no further button or
  // guide and doesn't host twice.
  if (screen.find('guide')) return screen
  screen.add(
    make(
      <node name="bottom" active={false}>
        <Btn name="test" tone="zi" w={130} h={48} label="label" text="战斗测试" />
      </node>,
    ),
  )
  screen.add(make(<Guide />))
  hostGuides(screen)
  return screen
}
