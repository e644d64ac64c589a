import { Component, type Node } from '#engine'
import type { Row } from '#model/db.ts'

/** Buttons 1 to 6 stand for races, those after them for the occupations. */
const LAST_RACE = 6
export const FILTER_BUTTONS = 12
/** There is no race of this number; its button shows all, as button 0 does. */
const ALL_RACES = 2
export const BAR_HEIGHT = 60

/** The bar that narrows the heroes on offer down to a race or an occupation. */
export class HeroFilter extends Component {
  /** Called when the player has chosen another filter. */
  onChange = (): void => {}
  private index = 0
  private readonly races = this.need('races')
  private readonly toggle = this.need('mero')

  override onLoad(): void {
    for (let index = 0; index < FILTER_BUTTONS; index++) this.button(index).on('touchend', () => this.choose(index))
  }

  get isExpanded(): boolean {
    return this.races.active
  }

  set isExpanded(expanded: boolean) {
    this.races.active = expanded
    this.node.height = expanded ? 2 * BAR_HEIGHT : BAR_HEIGHT
    this.toggle.y = this.node.height - BAR_HEIGHT / 2
    this.toggle.scaleY = expanded ? -1 : 1
  }

  passes({ racialType, occupation }: Row<'RoleDB'>): boolean {
    if (this.index === 0 || this.index === ALL_RACES) return true
    return isRace(this.index) ? racialType === this.index : occupation === this.index - LAST_RACE
  }

  choose(index: number): void {
    this.index = index
    for (const row of [this.races, this.need('jobs')]) {
      const marker = row.need('marker')
      marker.active = this.button(index).parent === row
      marker.x = this.button(index).x
    }
    this.onChange()
  }

  private button(index: number): Node {
    return this.need(`${isRace(index) ? 'races' : 'jobs'}/btn${index}`)
  }
}

function isRace(index: number): boolean {
  return index >= 1 && index <= LAST_RACE
}
