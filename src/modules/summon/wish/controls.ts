import { LongPress } from '#common/press.ts'
import { showChosen } from '#common/showChosen.ts'
import { Label, type Node } from '#engine'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Num } from '#types'
import { numberOf, showHead } from '../looks.ts'

// The controls of the three wish windows.

export type LineUp = Row<'RecommendTeamDB'>

export const ALL_RACES = 0

/** Works the `<RaceButtons>` of a window, which itself keeps the chosen race. */
export class RaceFilter {
  readonly #buttons: Node
  readonly #marker: Node

  constructor(root: Node, tapped: (button: Node) => void) {
    this.#buttons = root.need('btns')
    this.#marker = root.need('choose')
    for (const button of this.#buttons.children) button.on('touchend', () => tapped(button))
  }

  mark(race: number): void {
    this.#marker.x = this.#buttons.need(`btn${race}`).x
  }

  set shown(shown: boolean) {
    this.#buttons.active = this.#marker.active = shown
  }
}

/** Draws a `<WishTabBar>`. */
export function showTabs(bar: Node, captions: readonly string[], chosen: number): void {
  for (const [index, tab] of bar.children.entries()) {
    showChosen(tab.need('lb', Label), captions[index] ?? '', numberOf(tab) === chosen)
  }
}

/** Sets the `Marks` of a node. */
export function showMarks(holder: Node, marks: { noHave: boolean; selected: boolean; finish?: boolean }): void {
  for (const [name, shown] of Object.entries(marks)) holder.need(name).active = shown
}

export const lacksHero = (hero: Num) => !UserModel.instance.heroMap[hero]

/** A long press on the node tells about the hero; a tap is the caller's. Another call replaces both. */
export function onHeroTouch(node: Node, hero: Num, onTap?: () => void, pressed?: () => void): void {
  const onPress = () => {
    pressed?.()
    TipMgr.heroTip(hero)
  }
  Object.assign(node.get(LongPress) ?? node.use(LongPress), { onPress, onTap })
}

/** Draws a hero into a `<WishCell>`, and answers the node that has the marks. */
export function showHeroCell(cell: Node, hero: Num): Node {
  cell.need('name', Label).text = showHead(cell.need('icon/view'), hero).roleDB?.alias ?? ''
  return cell.need('icon')
}

/** Draws a line-up into a `<TeamCell>`; `mark` gets each head's node. */
export function showTeamCell(cell: Node, { hero, explain }: LineUp, mark: (head: Node, hero: number) => void): void {
  cell.need('explain', Label).text = explain
  for (const [place, head] of cell.need('heads').children.entries()) {
    const id = hero[place]
    head.active = id !== undefined
    if (id === undefined) continue
    showHead(head.need('view'), id)
    mark(head, id)
  }
}
