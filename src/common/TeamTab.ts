import { Label, type Node } from '#engine'

/**
 * Turns from one team's report to the next. In the container, "tab1" has its mark "img" and stands beside its name "lb1",
 * and so on.
 */
export class TeamTab {
  readonly #tabs: Node
  readonly #choose: (index: number) => void
  readonly #outlines: readonly (string | undefined)[]
  #index = 0

  constructor(tabs: Node, choose: (index: number) => void, index = 1, count = 3) {
    this.#tabs = tabs
    this.#choose = choose
    this.#outlines = Array.from({ length: count }, (_, k) => tabs.need(`lb${k + 1}`, Label).outline)
    for (let k = 1; k <= count; k++) tabs.need(`tab${k}`).on('touchend', () => this.#select(k))
    this.#select(index)
  }

  set index(index: number) {
    this.#select(index)
  }

  #select(index: number): void {
    if (index === this.#index) return
    this.#index = index
    for (const [k, outline] of this.#outlines.entries()) {
      const chosen = k + 1 === index
      const label = this.#tabs.need(`lb${k + 1}`, Label)
      this.#tabs.need(`tab${k + 1}/img`).active = chosen
      label.node.color = chosen ? '#FFECCF' : '#C8D7E4'
      label.outline = chosen ? outline : undefined
    }
    this.#choose(index)
  }
}
