/*
 * Times the scrolling list with a short and a very long set of names, to show how its cost depends
 * on length. For each layout, compare calls play again and again; play builds a fresh list, opens
 * it, jumps, scrolls and destroys it. The medians of those plays become the figures.
 */
import { Component, Label, make, ScrollView, stage } from '#engine'
import { Cells, Row, Text } from '#kit'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import type { Bench, Figure } from '#src/dev/contract.ts'

const layouts = {
  column: {},
  row: { sideways: true },
  'grid of rows': { grid: true },
  'grid of columns': { grid: true, sideways: true },
}

class Cell extends Component {
  private readonly text = this.need('lb', Label)
  showItem(name: string): void {
    this.text.text = name
  }
}

const cell = Row({ w: 100, h: 100, button: true, use: Cell, children: Text({ name: 'lb' }) })
const sizes = [100, 100_000].map(count => Array.from({ length: count }, (_, i) => `row ${i}`))
const REPEATS = 40

/** Milliseconds that a list takes to open, for 200 jumps and for 100 frames of scrolling. */
function play(layout: object, names: readonly string[]): [open: number, jump: number, scroll: number] {
  const start = performance.now()
  const node = stage.canvas.add(make(Cells({ w: 500, h: 600, children: cell, ...layout })))
  const list = node.need('', UIScrollView)
  list.setDataList(names)
  // The step belongs to the opening: the clock is read only after the list has had a frame with
  // its data.
  stage.step()
  const opened = performance.now()
  for (let i = 0; i < 200; i++) list.moveTo(i % 2 ? names.length / 2 : 0)
  const jumped = performance.now()
  const scroll = node.need('', ScrollView)
  for (let i = 0; i < 100; i++) {
    // Out and back in steps of 30: 1470 at i = 49, 1500 at i = 50, 1470 again at i = 51 and 30 at
    // the end.
    const way = 30 * (i < 50 ? i : 100 - i)
    // Both axes are set because the layouts include sideways ones.
    scroll.scrollTo({ x: way, y: way })
    stage.step()
  }
  const scrolled = performance.now()
  node.destroy()
  return [opened - start, jumped - opened, scrolled - jumped]
}

/** The two lengths take turns, so that whatever else the machine does meets both. */
function compare(name: string, layout: object): Figure[] {
  const plays = Array.from({ length: REPEATS }, () => sizes.map(names => play(layout, names)))
  // Both lengths of one act share a unit, so the table of scripts/bench.mjs gives the long list's
  // ratio to the short one.
  return ['opens', 'jumps', 'scrolls'].flatMap((act, i) =>
    sizes.map((names, size) => ({
      what: `${name} of ${names.length} ${act}`,
      value: median(plays.map(both => both[size]![i]!)),
      unit: `ms (${name} ${act})`,
    })),
  )
}

/**
 * Sorts the array it is given, so pass a fresh one. For 40 values it takes index 20, the upper of
 * the two middle ones.
 */
const median = (values: number[]) => values.sort((a, b) => a - b)[values.length >> 1]!

export default {
  name: 'lists',
  run: () => Object.entries(layouts).flatMap(([name, layout]) => compare(name, layout)),
} satisfies Bench
