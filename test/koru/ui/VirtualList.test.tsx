/*
 * Tests a list whose cells set their own height while they are drawn, so that a place depends on
 * the heights before it. A helper reads the cells in view after each movement and checks that they
 * follow one another with the gap of 2 and fill the view. It runs through drags, jumps, an empty
 * list and one shorter than the view.
 */
import { expect, test } from 'vitest'
import { Component, give, ScrollView } from '#engine'
import { VirtualList } from '#koru/ui/VirtualList.ts'
import { frames, press, show } from '#test/engine/hands.ts'

/** A message that is as high as its record says. */
class Message extends Component {
  index = -1
  /**
   * The height changes during the draw, so the cell below can be placed correctly only after this
   * call.
   */
  showItem(height: number, index: number): void {
    this.index = index
    this.node.height = height
  }
}

test('cells of their own heights follow one another without a gap, wherever the list is', () => {
  const root = show(
    <node w={300} h={500} scroll use={give(VirtualList, { type: 'VERTICAL' })}>
      <node name="view" w={300} h={500} mask>
        <node name="content" ay={1} y={250} w={300}>
          <node name="cell" w={300} h={100} ay={1} use={Message} />
        </node>
      </node>
    </node>,
  )
  const list = root.need('', VirtualList<number>)
  const scroll = root.need('', ScrollView)
  const content = root.need('view/content')
  const heights = Array.from({ length: 80 }, (_, i) => 100 + (i % 5) * 30)
  /** Checks that what is in view is whole, and answers the first and last index there. */
  const look = () => {
    const { y } = scroll.offset
    const shown = content.children
      .filter(cell => cell.active && cell.y > -y - 500 && cell.y - cell.height < -y)
      .map(cell => ({ index: cell.need('', Message).index, top: -cell.y, end: cell.height - cell.y }))
      .sort((a, b) => a.index - b.index)
    // The edge of the view may fall into a gap, hence the tolerance of one spacing here and at the
    // end.
    expect(shown[0]!.top).toBeLessThanOrEqual(Math.max(0, y) + list.spacingY)
    expect(shown.at(-1)!.end).toBeGreaterThanOrEqual(Math.min(y + 500, content.height) - list.spacingY)
    for (const [i, cell] of shown.entries()) expect(cell.top).toBe(i ? shown[i - 1]!.end + 2 : cell.top)
    return [shown[0]!.index, shown.at(-1)!.index]
  }
  list.setDataList(heights)
  // Rows 0 to 2 with their gaps take 100 + 130 + 160 + 3 * 2 = 396, so row 3 is the one that
  // crosses 500.
  expect([look(), content.children.length]).toEqual([[0, 3], 6])
  const finger = press(root)
  for (let i = 0; i < 20; i++) {
    finger.move(0, 77, 2)
    look()
  }
  finger.lift()
  scroll.scrollTo('bottom')
  frames(2)
  // Asked again after two frames, by when the last cells have been drawn at their own heights.
  scroll.scrollTo('bottom')
  expect(look()[1]).toBe(79)
  scroll.scrollTo({ y: 900 })
  look()
  list.setDataList([])
  expect(look()[0]).toBeGreaterThan(0)
  // of a short list the cells too many are hidden and get no record
  list.setDataList([100, 120])
  frames(2)
  expect([look(), content.children.filter(cell => cell.active).length]).toEqual([[0, 1], 2])
})
