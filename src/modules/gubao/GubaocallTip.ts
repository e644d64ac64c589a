import { clone } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import type { RewardRow } from '#model/scene/rewards.ts'
import { breakIfDuplicate, fillDrawCell, popIn } from './drawCells.ts'
import { afterGameTime } from './timers.ts'

const POP_IN_DELAY = 0.3

/** All that a treasure draw gave. */
export class GubaocallTip extends UIBase {
  private readonly pattern = this.need('item')
  private readonly grid = this.need('content')

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('GUBAOCALLTIP', this.showResults)
  }

  private showResults(rows: readonly RewardRow[]): void {
    this.grid.active = rows.length > 1
    const cells = rows.map(row => {
      const cell = this.grid.active ? this.grid.add(clone(this.pattern)) : this.pattern
      fillDrawCell(cell, row)
      return { cell, row }
    })
    const settle = () => {
      for (const { cell, row } of cells) breakIfDuplicate(cell, row)
      this.need('hint').active = true
      this.tap('blackBg', () => {
        this.hide()
        AttMgr.updateFight()
      })
    }
    afterGameTime(this, POP_IN_DELAY, () =>
      popIn(
        cells.map(({ cell }) => cell),
        settle,
      ),
    )
  }
}
