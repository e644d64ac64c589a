import { clone, marks, type Node, type ScrollView, Skeleton, type TouchInfo } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import { type Role, showSmallFigure } from '#modules/hero/heroLooks.ts'
import { isRecent } from '#utils/isRecent.ts'

/** The copy lifts off its original by this much, to the right and upwards. */
const LIFT = 10
/** A finger that leaves sooner after the copy came has slipped: nothing is dropped. */
const DROP_GRACE_MS = 100

/** Carries a copy of a hero's card or figure with the finger. The list stands still meanwhile. */
export class HeroDrag {
  readonly #window: Node
  readonly #list: ScrollView
  readonly #dropped: (role: Role, copy: Node) => void
  #carried: { copy: Node; role: Role; since: number } | undefined

  constructor(window: Node, list: ScrollView, dropped: (role: Role, copy: Node) => void) {
    this.#window = window
    this.#list = list
    this.#dropped = dropped
    window.on('touchmove', this.#move, this, { capture: true })
    window.on('touchcancel', this.#drop, this, { capture: true })
    // after the pressed node, which asks whether its tap has ended a drag
    window.on('touchend', this.end, this)
  }

  /** The pressed node carries its hero in its marks. */
  begin(pressed: Node): void {
    const role = DBMgr.data.RoleDB[marks(pressed).heroid ?? 0]
    this.end()
    if (!role) return
    const copy = this.#window.add(clone(pressed))
    const { x, y } = this.#window.toLocal(pressed.toWorld(0, 0))
    copy.place(x + LIFT, y + LIFT)
    const figure = copy.get(Skeleton)
    if (figure) {
      copy.active = false
      showSmallFigure(figure, role, () => {
        copy.active = true
      })
    }
    this.#list.enabled = false
    this.#carried = { copy, role, since: Date.now() }
  }

  /** Answers whether something was being carried. */
  end(): boolean {
    const copy = this.#carried?.copy
    this.#carried = undefined
    this.#list.enabled = true
    copy?.destroy()
    return copy !== undefined
  }

  #move({ dx, dy }: TouchInfo): void {
    const copy = this.#carried?.copy
    copy?.place(copy.x + dx, copy.y + dy)
  }

  /** A finger that lifts away from the pressed node comes as a cancel. */
  #drop(): void {
    const carried = this.#carried
    if (carried && !isRecent(carried.since, DROP_GRACE_MS)) this.#dropped(carried.role, carried.copy)
    this.end()
  }
}
