import { type Node, Sprite } from '#engine'
import { ResMgr } from '../manager/ResMgr.ts'
import { Tool } from '../utils/Tool.ts'

/** What a highlight may take over from the chosen tab. */
type Copied = 'x' | 'y' | 'width' | 'height' | 'scale' | 'angle' | 'opacity'

/** A row of tabs whose names end in their number, a single digit: "btn0", "btn1"... A tap chooses one. */
export class MenuTool {
  readonly #tabs = new Map<number, Node>()
  readonly #parent: Node
  readonly #last: number
  readonly #choose: (index: number) => void
  /** Each shows the choice in its way. */
  readonly #rules: ((chosen: number) => void)[] = []
  #selected: number

  constructor(first: Node, last: number, choose: (index: number) => void) {
    const parent = first.parent
    if (!parent) throw new Error(`${first} is no tab among others`)
    this.#parent = parent
    this.#last = last
    this.#choose = choose
    this.#selected = Number(first.name.slice(-1))
    for (let i = this.#selected; i <= last; i++) {
      const tab = parent.need(first.name.slice(0, -1) + i)
      this.#tabs.set(i, tab)
      tab.on('touchend', () => {
        this.selectedIndex = i
      })
    }
  }

  /**
   * Adds a way in which the choice shows; nodes are looked for beside the tabs. 0: the node `tag` + index gets the colour
   * `state2` where it is chosen, else `state1`. 1: its sprite gets the frame of that name from the atlas `url`. 2: the
   * node `tag` takes over the property `state1` of the chosen tab.
   */
  addItem(type: 0, tag: string, state1: string, state2: string): void
  addItem(type: 1, tag: string, state1: string, state2: string, url: string): void
  addItem(type: 2, tag: string, state1: Copied): void
  addItem(type: 0 | 1 | 2, tag: string, state1: string, state2 = '', url = ''): void {
    const parent = this.#parent
    const each = (show: (index: number, state: string) => void) => {
      this.#rules.push(chosen => {
        for (const index of this.#tabs.keys()) show(index, index === chosen ? state2 : state1)
      })
    }
    if (type === 0) each((index, color) => Tool.changeColor(parent.need(tag + index), color))
    else if (type === 1) each((index, name) => ResMgr.loadSpriteFrame(url, name, parent.need(tag + index, Sprite)))
    else {
      this.#rules.push(chosen => {
        const tab = this.#tabs.get(chosen)
        if (tab) parent.need(tag)[state1 as Copied] = tab[state1 as Copied]
      })
    }
  }

  get selectedIndex(): number {
    return this.#selected
  }

  /** Chooses a tab and says so, the first time too: write it once all rules are added. */
  set selectedIndex(index: number) {
    if (index < 0 || index > this.#last) return
    this.#selected = index
    for (const rule of this.#rules) rule(index)
    this.#choose(index)
  }
}
