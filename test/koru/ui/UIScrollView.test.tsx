/*
 * Tests a scrolling list that keeps few cells and hands them to other records as it moves. The
 * main test puts such a list beside one that has a cell for every record, moves both contents to
 * the same place and demands the same picture. The other tests count draws, tap on cells and
 * change records, spacing, size or kind. New records take effect with the next frame, so helpers
 * and tests run frames before they look.
 */
import { beforeEach, expect, test } from 'vitest'
import { Component, give, Label, ScrollView } from '#engine'
import type { ListShape } from '#koru/ui/ListPlan.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { frames, press, show, tap } from '#test/engine/hands.ts'

/** Index of every record that was drawn. */
const drawn: number[] = []

/**
 * Stands in for a real cell: the list calls showItem with a record and its index, and the index is
 * kept so that seen() can tell which record the node carries now.
 */
class Cell extends Component {
  index = -1
  private readonly text = this.need('text', Label)
  showItem(data: string, index: number): void {
    this.index = index
    this.text.text = data
    drawn.push(index)
  }
}

type Props = Partial<ListShape> & { MC?: number }

const list = (name: string, props: Props) => (
  <node name={name} w={500} h={600} scroll use={give(UIScrollView, props)}>
    <node name="view" mask>
      <node name="content">
        <node name="cell" w={100} h={100} button use={Cell}>
          <label name="text" text="designed" />
        </node>
      </node>
    </node>
  </node>
)

const rows = (count: number, word = 'row') => Array.from({ length: count }, (_, i) => `${word} ${i}`)

function open(props: Props, count = 50): UIScrollView<string> {
  const opened = show(list('list', props)).need('', UIScrollView<string>)
  opened.setDataList(rows(count))
  // The cells do not exist until a frame has passed after setDataList.
  frames(1)
  return opened
}

/** The cells in view by their nodes' places: index, text and place of each. */
function seen(of: UIScrollView<string>): string[] {
  const view = of.need('view').worldBounds
  // The comparisons are strict, so a cell that merely touches the edge of the view is not counted.
  return of.content.children
    .filter(({ worldBounds: { x, y, width, height } }) => {
      return x < view.x + view.width && view.x < x + width && y < view.y + view.height && view.y < y + height
    })
    .map(node => `${node.need('', Cell).index}: ${node.need('text', Label).text} at ${node.x}, ${node.y}`)
    .sort((a, b) => Number.parseInt(a, 10) - Number.parseInt(b, 10))
}

beforeEach(() => {
  drawn.length = 0
})

test.each<Props>([
  { type: 'VERTICAL', MC: 0 },
  { type: 'VERTICAL', verticalDirection: 'BOTTOM_TO_TOP', paddingBottom: 300 },
  { type: 'HORIZONTAL', spacingX: 0 },
  { type: 'HORIZONTAL', horizontalDirection: 'RIGHT_TO_LEFT' },
  { type: 'GRID', paddingLeft: 50, paddingRight: 50, paddingTop: 400 },
  { type: 'GRID', startAxis: 'VERTICAL', horizontalDirection: 'RIGHT_TO_LEFT', verticalDirection: 'BOTTOM_TO_TOP' },
])('it looks like a list whose cells all exist, wherever it is scrolled to: %o', props => {
  const both = show(
    <node>
      {list('whole', { ...props, MC: 100 })}
      {list('list', props)}
    </node>,
  )
  const whole = both.need('whole', UIScrollView<string>)
  const few = both.need('list', UIScrollView<string>)
  const scroll = few.node.need('', ScrollView)
  const compare = (after: string) => {
    // The full list takes over the position of the short one, so a difference can come only from
    // how cells are reused and placed.
    whole.content.place(few.content.x, few.content.y)
    expect(seen(few), after).toEqual(seen(whole))
  }
  for (const one of [whole, few]) one.setDataList(rows(100))
  frames(1)
  compare('opening')
  expect([whole.content.children.length, few.content.children.length < 50]).toEqual([100, true])
  // Drags go both ways and are compared after each fifth, so that cells change hands at either end
  // of the view.
  for (const by of [-90, 130, -250, 240, -200, 90, 200]) {
    const finger = press(few)
    for (let i = 0; i < 5; i++) {
      finger.move(scroll.horizontal ? by / 5 : 0, scroll.horizontal ? 0 : by / 5, 2)
      compare(`a drag of ${by}`)
    }
    finger.lift()
    for (let i = 0; i < 6; i++) {
      // Records replaced in the middle of a fling must leave the picture as it would be without
      // the change.
      few.setDataList(rows(100))
      frames(10)
      compare(`a fling by ${by}`)
    }
  }
  // Steps from 0.5 to 0.512 and 0.498 are short moves, in which cells can stay in use; the step to
  // 1 or 0 leaves the old rows far behind.
  for (const share of [0.5, 0.512, 0.498, 1, 0.97, 0, 0.02, 0.73]) {
    scroll.scrollToShare({ x: share, y: share })
    compare(`a jump to ${share}`)
    few.setDataList(rows(100))
    frames(1)
    compare(`new records at ${share}`)
  }
  // An index past the end counts as the last one, so 9999 leads to row 99. The colon in the check
  // keeps 3 from matching 30.
  for (const index of [0, 3, 50, 51, 98, 9999]) {
    few.moveTo(index)
    compare(`moving to ${index}`)
    expect(seen(few).some(cell => cell.startsWith(`${Math.min(index, 99)}:`))).toBe(true)
  }
})

test('a cell is drawn when it comes into use, and once', () => {
  const column = open({ type: 'VERTICAL' })
  const scroll = column.node.need('', ScrollView)
  // Hands back the shared array itself, so a result has to be checked before the next call empties
  // it.
  const draws = (act: () => void) => {
    drawn.length = 0
    act()
    return drawn
  }
  expect(column.content.children.length).toBe(8)
  // Rows are 120 apart, 100 of height and 20 of gap. At 125 row 0 has left the view and its cell
  // becomes row 8; at 245 row 1 has left too and becomes row 9.
  expect(draws(() => scroll.scrollTo({ y: 125 }))).toEqual([8])
  expect(draws(() => scroll.scrollTo({ y: 245 }))).toEqual([9])
  // On the way back the nearer row is drawn first.
  expect(draws(() => scroll.scrollTo({ y: 230 }))).toEqual([1, 0])
  expect(draws(() => scroll.scrollTo({ y: 3000 })).length).toBe(8)
  expect(draws(() => column.moveTo(3))).toEqual([0, 1, 2, 3, 4, 5, 6, 7])
  // Rows 0 to 7 are in the cells already, so going to the start draws nothing.
  expect(draws(() => column.moveToBigen())).toEqual([])
  scroll.scrollTo({ y: 245 })
  // Without centring, row i lies at -(50 + 120 * i), which gives -1130 for row 9.
  expect([column._endedItem?.index, column._endedItem?.item.y]).toEqual([9, -1130])
})

test('a tap reaches the record that is seen there, and a flush keeps the cells in their places', () => {
  const column = open({ type: 'VERTICAL' })
  column.moveTo(20)
  // moveTo put row 20 in the middle. One row step of 120 upwards brings row 21 there, where the
  // tap lands.
  press(column).move(0, 120).lift()
  const tapped: string[] = []
  for (const node of column.content.children) {
    node.on('click', () => {
      // The text is read after the flush. If the flush gave this cell to another row, the tap
      // would report the wrong record.
      column.flush()
      tapped.push(node.need('text', Label).text)
    })
  }
  const data = column.dataList as string[]
  // The records are changed in place, so the list learns of it only through flush().
  for (const i of data.keys()) data[i] += '!'
  tap(column)
  expect(tapped).toEqual(['row 21!'])
  expect(seen(column).every(cell => cell.includes('!'))).toBe(true)
})

test('new records leave each row in its cell, so that a tap which they interrupt still counts', () => {
  const column = open({ type: 'VERTICAL' })
  column.node.need('', ScrollView).scrollTo({ y: 245 })
  const tapped: string[] = []
  for (const node of column.content.children) node.on('click', () => tapped.push(node.need('text', Label).text))
  const finger = press(column)
  // The records change between press and lift. The middle of the view is at 245 + 300 = 545,
  // inside row 4, which spans 480 to 580. If that row moved to another cell, the pressed node
  // would no longer be the one under the finger.
  column.setDataList(rows(50, 'new'))
  frames(1)
  finger.lift()
  expect(tapped).toEqual(['new 4'])
})

test('short lists stand in the middle, empty ones have no cells, and a longer one begins where the last was', () => {
  const column = open({ type: 'VERTICAL' }, 5)
  // Five rows need 5 * 100 + 4 * 20 = 580 of the 600, so 10 stay free above and the first middle
  // is at -60.
  expect([column.content.height, column.content.children.map(cell => cell.y)]).toEqual([
    600,
    [-60, -180, -300, -420, -540],
  ])
  // Both settings move the cells at once, with no frame between.
  column.isVerticalCenter = false
  column.spacingY = 0
  expect(column.content.children.map(cell => cell.y)).toEqual([-50, -150, -250, -350, -450])
  column.setDataList([])
  frames(1)
  expect([column.content.children, column._endedItem]).toEqual([[], undefined])
  // With no records, moving and flushing must do nothing and must not fail.
  column.moveTo(3)
  column.flush()
  column.setDataList(rows(5))
  // Of two lists set before a frame the later counts, and the move to row 20 is kept until the
  // cells exist.
  column.setDataList(rows(50, 'later'))
  column.moveTo(20)
  expect(column.content.children).toEqual([])
  frames(1)
  // Row 20 is centred: its middle at 2050 puts the top of the view at 1750, so rows 17 to 19 come
  // before it.
  expect(seen(column)[3]).toBe('20: later 20 at 0, -2050')
  // Nine rows are 900 high, far less than the place reached before, so the list is drawn back to
  // its new end.
  column.setDataList(rows(9, 'few'))
  frames(2)
  expect(seen(column).at(-1)).toBe('8: few 8 at 0, -850')
})

test('a list follows the size of its node, and another kind of list begins at its start', () => {
  const wide = open({ type: 'GRID' }, 200)
  const columns = () => wide.content.children.filter(cell => cell.y === wide.content.children[0]!.y).length
  // Four columns take 4 * 100 + 3 * 20 = 460 of the 500; a fifth would need 580.
  expect(columns()).toBe(4)
  wide.moveTo(100)
  wide.node.resize(740, 300)
  // At 740 six columns take 700, so the first middle is at -350 + 50 = -300. The list has also
  // gone back from row 100 to its start.
  expect([columns(), seen(wide)[0]]).toEqual([6, '0: row 0 at -300, -50'])
  wide.type = 'HORIZONTAL'
  expect(seen(wide).length).toBe(7)
  press(wide).move(-200, 0).lift()
  // After 200 to the left, row 0 with its 100 is out of view, and row 1 has its middle at 120 +
  // 50.
  expect(seen(wide)[0]).toBe('1: row 1 at 170, 0')
  // The size of the template sets the step, now 300 + 20, so 740 shows parts of three cells.
  wide.item!.resize(300, 100)
  expect(seen(wide).length).toBe(3)
  // without a size of its own it takes the screen's
  wide.node.resize(0, 0)
  expect(seen(wide).length).toBe(4)
})
