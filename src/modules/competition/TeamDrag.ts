import { LongPress } from '#common/press.ts'
import { clone, inRect, type Node, type TouchInfo } from '#engine'
import { SceneModel } from '#model/SceneModel.ts'
import { isRecent } from '#utils/isRecent.ts'

/** A finger that leaves sooner after the copy came has slipped: nothing is dropped. */
const DROP_GRACE_MS = 100

interface Options {
  isDraggable(place: number): boolean
  /** Fills the copy of a slot, which begins as its prefab was. */
  draw(copy: Node, place: number): void
  dropped(from: number, to: number): void
  tapped?(place: number): void
}

/** Lets the player change the order of teams: the copy of a slot that is held follows the finger up and down. */
export class TeamDrag {
  readonly #window: Node
  readonly #slots: readonly Node[]
  readonly #options: Options
  #carried: { copy: Node; from: number; since: number } | undefined

  constructor(window: Node, slots: readonly Node[], options: Options) {
    this.#window = window
    this.#slots = slots
    this.#options = options
    for (const [place, slot] of slots.entries()) {
      const onPress = () => this.#begin(place)
      slot.use(LongPress, { seconds: SceneModel.downtime, onPress, onTap: () => options.tapped?.(place) })
    }
    window.on('touchmove', this.#move, this, { capture: true })
    window.on('touchcancel', this.#drop, this, { capture: true })
    window.on('touchend', this.end, this, { capture: true })
  }

  #begin(from: number): void {
    const slot = this.#slots[from]
    this.end()
    if (!slot || !this.#options.isDraggable(from)) return
    const copy = this.#window.add(clone(slot))
    copy.place(this.#window.toLocal(slot.toWorld()).x, this.#window.toLocal(slot.toWorld()).y)
    this.#options.draw(copy, from)
    this.#carried = { copy, from, since: Date.now() }
  }

  #move({ dy }: TouchInfo): void {
    const copy = this.#carried?.copy
    if (copy) copy.y += dy
  }

  /** A finger that lifts away from the slot comes as a cancel. */
  #drop(touch: TouchInfo): void {
    const carried = this.#carried
    this.end()
    if (!carried || isRecent(carried.since, DROP_GRACE_MS)) return
    const to = this.#slots.findIndex(slot => {
      const { x, y } = slot.parent?.toLocal(touch) ?? touch
      return inRect(slot.bounds, x, y)
    })
    if (to >= 0 && to !== carried.from) this.#options.dropped(carried.from, to)
  }

  end(): void {
    this.#carried?.copy.destroy()
    this.#carried = undefined
  }
}
