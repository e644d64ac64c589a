/*
 * Shows up to two pictures for a creature's skill, each put up and taken down by its own pair of
 * timers. The constructor starts the timers, so creating the object is all a caller has to do.
 */
import type { CreaturroleRow } from '#db/CreaturroleDB.ts'
import { Node, Sprite, Z_MIN } from '#engine'
import { TickerMgr } from '#koru/ticker/TickerMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'

const BACK = 0
const FRONT = 1
const FRONT_Z = 9999

/** The pictures behind and before the fighters while a creature casts its skill. */
export class PetSkill {
  readonly #creature: CreaturroleRow
  /** The background of the fight in which it began: its timers may outlive that fight. */
  readonly #background = SceneModel.scene?.node
  #back: Node | undefined
  #front: Node | undefined

  constructor(creature: CreaturroleRow) {
    this.#creature = creature
    this.#schedule(BACK, this.addYuan, this.removeYaun)
    if (creature.skillBackground[FRONT]) this.#schedule(FRONT, this.addJin, this.removeJin)
  }

  #schedule(picture: number, show: () => void, hide: () => void): void {
    // Both times are milliseconds from the creation: [500, 2500] shows the picture after 0.5
    // seconds and removes it after 2.5.
    const [from = 0, to = 0] = this.#creature.backgroundTime[picture] ?? []
    TickerMgr.setTimeout(from / 1000, show)
    TickerMgr.setTimeout(to / 1000, hide)
  }

  /**
   * Arrow fields keep `this` when handed to a timer, and exist before the constructor's body
   * schedules them.
   */
  readonly addYuan = (): void => {
    this.#back = this.#show(BACK, this.#background?.find('content'), Z_MIN)
  }

  readonly addJin = (): void => {
    this.#front = this.#show(FRONT, this.#background, FRONT_Z)
  }

  readonly removeYaun = (): void => this.#back?.destroy()

  readonly removeJin = (): void => this.#front?.destroy()

  #show(picture: number, parent: Node | undefined, z: number): Node | undefined {
    const name = this.#creature.skillBackground[picture]
    // Checked when the timer fires, as the stage may be gone by then; the later removal then finds
    // nothing to destroy.
    if (!name || !parent?.valid || !this.#background) return undefined
    const [x = 0, y = 0] = this.#creature.backgroundCoordinate[picture] ?? []
    const node = parent.add(new Node('petSkill'))
    node.use(Sprite, { src: `imgs/${name}` })
    node.place(x, y)
    // Cancels the background's zoom: at a scale of 0.8 the picture gets 1.25.
    node.scale = 1 / this.#background.scale
    node.z = z
    return node
  }
}
