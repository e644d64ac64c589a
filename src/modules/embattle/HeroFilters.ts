import type { Node } from '#engine'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'

/** The rows of buttons, as they stand in `chosen`. */
export const Filter = { OCCUPATION: 0, RACE: 1, SYMBOL: 2 } as const
/** The first button of each row. */
export const ANY = 0
const DRAWER = {
  open: { buttonY: 145, angle: 180, height: 158, frameHeight: 170 },
  closed: { buttonY: 25, angle: 0, height: 0, frameHeight: 50 },
}

export const filteredRaces = () => [ANY, ...SceneModel.heroRaceTypeArr]

/** Runs the `HeroFilterRows` under a list of heroes. The race row always shows; the other two keep their filters while hidden. */
export class HeroFilters {
  /** The position of the chosen button in each row. */
  readonly chosen: number[]
  readonly #panel: Node

  constructor(panel: Node, chosen: number[] = [ANY, ANY, ANY]) {
    this.#panel = panel
    this.chosen = chosen
  }

  /** `tap` binds a button as the window does; `changed` draws the list anew. */
  bind(tap: (button: Node, run: () => void) => void, changed: () => void): void {
    for (const filter of Object.values(Filter)) {
      for (const [position, button] of this.rowOf(filter).children.entries()) {
        tap(button, () => {
          this.chosen[filter] = position
          this.mark()
          changed()
        })
      }
    }
    tap(this.#panel.need('dk_buzhen_lashen/btn'), () => this.showDrawer(!this.rowOf(Filter.SYMBOL).active))
  }

  rowOf(filter: number): Node {
    return this.#panel.need(`shaixuan${filter + 1}`)
  }

  passes(role: Row<'RoleDB'> | undefined): boolean {
    const [occupation = ANY, racePosition = ANY, symbol = ANY] = this.chosen
    const race = filteredRaces()[racePosition] ?? ANY
    if (!role || (symbol !== ANY && !role.battleSymbol.includes(symbol))) return false
    return [ANY, role.occupation].includes(occupation) && [ANY, role.racialType].includes(race)
  }

  mark(): void {
    for (const [filter, chosen] of this.chosen.entries()) {
      for (const [position, button] of this.rowOf(filter).children.entries()) {
        button.need('icon_yxlb_fenlanxz').active = position === chosen
      }
    }
  }

  showDrawer(open: boolean): void {
    const { buttonY, angle, height, frameHeight } = open ? DRAWER.open : DRAWER.closed
    const drawer = this.#panel.need('dk_buzhen_lashen')
    const button = drawer.need('btn')
    this.rowOf(Filter.OCCUPATION).active = open
    this.rowOf(Filter.SYMBOL).active = open
    drawer.need('dk_buzhen_lashen2').active = open
    drawer.height = height
    button.y = buttonY
    button.angle = angle
    this.#panel.need('dk_buzhen_zhiyexz').height = frameHeight
  }
}
