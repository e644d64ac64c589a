/*
 * Shows one hero on nodes of the prefab, with health and energy given as shares of the full value.
 * Both setters end in `draw`, which trims the share and then resizes or fills the sprite,
 * depending on whether widths were given. No fighter is remembered, so the owner has to write
 * every change itself.
 */
import { Label, type Node, Sprite } from '#engine'
import type { Row } from '#model/db.ts'
import { showIcon } from './screen.ts'

/** Widths of the full bars; the large bars of a duel have none, since they are filled sprites. */
export type BarWidths = readonly [health: number, energy: number] | undefined

/** One hero's head, name, health, energy and effects. */
export class HeroBar {
  readonly node: Node
  readonly buffs: Node
  readonly #widths: BarWidths
  readonly #health: Sprite
  readonly #energy: Sprite
  readonly #head: Sprite | undefined

  constructor(node: Node, widths: BarWidths) {
    this.node = node
    this.buffs = node.need('buff')
    this.#widths = widths
    this.#health = node.need('progress1', Sprite)
    this.#energy = node.need('progress2', Sprite)
    // May be missing; the icon and the greying are then skipped.
    this.#head = node.find('head/img', Sprite)
  }

  showHero(hero: Row<'RoleDB'> | undefined): void {
    const name = this.node.find('nameLab', Label)
    if (name) name.text = hero?.alias ?? ''
    if (this.#head) showIcon(this.#head.node, hero?.icon)
  }

  set fallen(fallen: boolean) {
    if (this.#head) this.#head.grey = fallen
  }

  set health(share: number) {
    draw(this.#health, share, this.#widths?.[0])
  }

  set energy(share: number) {
    draw(this.#energy, share, this.#widths?.[1])
  }
}

function draw(bar: Sprite, share: number, fullWidth: number | undefined): void {
  // NaN, as from 0 / 0, becomes 0, and 1.2 is cut to 1, so the bar can't outgrow its frame.
  const shown = Math.min(Math.max(share || 0, 0), 1)
  if (fullWidth) bar.node.width = fullWidth * shown
  else bar.fill = shown
}
