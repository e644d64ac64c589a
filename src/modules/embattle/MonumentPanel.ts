/*
 * Keeps two numbers apart: `#shown`, the monument on view, and `selected`, the one the team
 * carries. A tap on an entry changes only the view. The choice button copies the view into
 * `selected`, redraws and then calls `onChoice`, so the callback already reads the new value.
 */
import { Label, type Node, RichText, Sprite } from '#engine'
import { UserModel } from '#model/UserModel.ts'
import { monumentSkill, monumentSkillIcon } from '#modules/Fengbei/monuments.ts'

/** Lets the player look through his unlocked monuments and choose the one whose skill a team carries. */
export class MonumentPanel {
  /** The team's monument; 0 for none. */
  selected = 0
  readonly #node: Node
  readonly #entries: readonly Node[]
  #shown = 1

  constructor(node: Node, onChoice: () => void) {
    this.#node = node
    this.#entries = node.need('scrollview/view/content').children
    for (const [index, entry] of this.#entries.entries()) entry.on('touchend', () => this.#show(index + 1))
    node.need('pulic_btn_close').on('touchend', () => {
      node.active = false
    })
    node.need('btn').on('touchend', () => {
      this.selected = this.#shown
      // Drawn again after the assignment, because the button hides only once the monument on view
      // equals `selected`.
      this.#show(this.#shown)
      onChoice()
    })
  }

  open(): void {
    this.#node.active = true
    for (const [index, entry] of this.#entries.entries()) {
      // Entries count from 0 and monuments from 1: with a `maxEpicExploitId` of 3, entries 0 to 2
      // show, as monuments 1 to 3.
      entry.active = index < UserModel.instance.maxEpicExploitId
      if (entry.active) entry.need('', Sprite).src = monumentSkillIcon(index + 1)
    }
    this.#show(1)
  }

  #show(monument: number): void {
    const node = this.#node
    const skill = monumentSkill(monument)
    this.#shown = monument
    node.need('icon', Sprite).src = monumentSkillIcon(monument)
    node.need('title', Label).text = skill?.skillName ?? ''
    node.need('richtext', RichText).text = skill?.skillDes ?? ''
    node.need('btn').active = monument !== this.selected
    for (const [index, entry] of this.#entries.entries()) entry.need('cursor').active = index + 1 === monument
  }
}
