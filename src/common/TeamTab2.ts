import { Label, type Node, Sprite } from '#engine'

const MAX_TEAMS = 3

/** Turns from one line-up to the next. The container's children are the tabs, each with its back "bg" and its name "lb1". */
export class TeamTab2 {
  readonly #tabs: readonly Node[]
  #choose: ((index: number) => void) | undefined
  #length = MAX_TEAMS
  #index = 0

  constructor(container: Node) {
    this.#tabs = container.children.slice(0, MAX_TEAMS)
    for (const [k, tab] of this.#tabs.entries()) tab.on('touchend', () => this.#tap(k + 1))
  }

  /** The first choice is nothing new to the caller. */
  init(choose: (index: number) => void, index = 1, count = MAX_TEAMS): void {
    this.#index = 0
    this.length = count
    this.index = index
    this.#choose = choose
  }

  set length(count: number) {
    this.#length = count
    for (const [k, tab] of this.#tabs.entries()) tab.active = k < count
  }

  get index(): number {
    return this.#index
  }

  /** Only draws the tabs. */
  set index(index: number) {
    if (index === this.#index) return
    this.#index = index
    for (const [k, tab] of this.#tabs.slice(0, this.#length).entries()) {
      const chosen = k + 1 === index
      const label = tab.need('lb1', Label)
      tab.need('bg', Sprite).src = `ui/embattle1#dk_buzhen_cebian${chosen ? 1 : 2}`
      label.node.color = chosen ? '#fff5e6' : '#524c39'
      label.node.x = chosen ? 2 : 0
      label.outlineWidth = chosen ? 2 : 0
    }
  }

  #tap(index: number): void {
    if (index === this.#index) return
    this.index = index
    this.#choose?.(index)
  }
}
