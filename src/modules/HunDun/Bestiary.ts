/*
 * Slides a list of guardian heads open and shut, and draws the heads from the stage's formation
 * while it is open.
 */
import { type Node, tween } from '#engine'
import { RoleHeadView } from '#modules/HeroView/RoleHeadView.ts'
import type { AreaStage } from './rules.ts'

const SLIDE_SECONDS = 0.3
const HEAD_SCALE = 0.8

/** A panel that slides open: who may guard a stage, and who does today. */
export class Bestiary {
  readonly #node: Node
  readonly #width: number
  #isOpen = false

  constructor(node: Node) {
    this.#node = node
    // Taken before the width is set to 0, as an opening slide needs it as its goal.
    this.#width = node.width
    node.width = 0
    node.active = false
  }

  toggle(stage: AreaStage, boss: number): void {
    this.#isOpen = !this.#isOpen
    this.#node.active = true
    this.update(stage, boss)
    tween(this.#node)
      .to(SLIDE_SECONDS, { width: this.#isOpen ? this.#width : 0 }, 'sineOut')
      .call(() => {
        this.#node.active = this.#isOpen
      })
      .start()
  }

  update({ roleFormation }: AreaStage, boss: number): void {
    const holder = this.#node.need('heads')
    // A closing panel is not redrawn, so it keeps its heads through the slide.
    if (!this.#isOpen || !roleFormation.length) return
    holder.clear()
    for (const [id = 0, lv = 1] of roleFormation) {
      const head = holder.add(RoleHeadView.create())
      head.show(id, lv)
      head.nodeScale = HEAD_SCALE
      // Both are set for each head, since one from the pool keeps its former tag and cover.
      head.todayTagActive = id === boss
      head.maskVisible = id !== boss
      head.showTip = true
    }
  }
}
