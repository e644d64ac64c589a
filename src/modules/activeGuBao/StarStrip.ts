import { Component, Label, ScrollView, Sprite } from '#engine'
import { fillRows } from '#utils/fillRows.ts'
import { ActiveGuBaoModel } from './ActiveGuBaoModel.ts'

/** One cell for each star of an active treasure, joined by bars that fill as the stars are won. */
export class StarStrip extends Component {
  /** Hears which cell the player has picked. */
  onPick: ((index: number) => void) | undefined
  private readonly scroll = this.need('', ScrollView)
  private readonly cells = this.need('view/content')

  showStars(icon: string, star: number): void {
    const indexes = [...Array(ActiveGuBaoModel.maxActiveGuBaoStarLv).keys()]
    const current = star - 1
    fillRows(this.cells, indexes, (cell, n) => {
      cell.need('icon', Sprite).src = `icon/${icon}`
      cell.need('lv', Label).text = n + 1
      cell.need('barBg').active = n < indexes.length - 1
      cell.need('barImg').active = n < current
      cell.need('barSelected').active = n === current
      cell.need('mask').active = n > current
      if (!cell.hears('touchend')) cell.on('touchend', () => this.onPick?.(n), this)
    })
    this.select(current)
    this.scheduleOnce(() => this.scroll.scrollTo(this.cells.children[current] ?? 'left'))
  }

  select(index: number): void {
    for (const [n, cell] of this.cells.children.entries()) cell.need('selected').active = n === index
  }
}
