/*
 * Checks where layouts and widgets put nodes, with numbers that can be worked out by hand. Nodes
 * count from their parent's middle with y upwards, and cells are 40 by 20. Layouts arrange and may
 * resize with their children, while widgets hold a node at a distance from its parent's edges.
 * Several reads come straight after a change, without a frame, because sizes and places must be
 * right when asked for.
 */
import { expect, test } from 'vitest'
import { clone, Label, Layout, type Node, stage, Widget } from '#engine'
import { show } from './hands.ts'

const places = (node: Node) => node.children.map(c => [c.x, c.y])
const cells = (count: number) => Array.from({ length: count }, () => <node w={40} h={20} />)

// The first row is 3 * 40 - 2 * 10 = 100 wide, so its first cell sits at -50 + 20 = -30. The grid
// by width fits three cells exactly, 3 * 40 + 2 * 20 = 160, and breaks before the fourth. By
// columns, a height of 60 holds three cells of 20.
test.each([
  [
    'a row with a negative gap',
    { kind: 'row', gap: -10, resize: true },
    3,
    [
      [-30, 7],
      [0, 7],
      [30, 7],
    ],
    [100, 60],
  ],
  [
    'a row at the end of its box',
    { kind: 'row', align: 'end', paddingRight: 20 },
    2,
    [
      [0, 7],
      [40, 7],
    ],
    [160, 60],
  ],
  [
    'a column in the middle',
    { kind: 'column', align: 'center', across: 'start' },
    2,
    [
      [-60, 10],
      [-60, -10],
    ],
    [160, 60],
  ],
  [
    'a column that takes its size',
    { kind: 'column', gap: 5, paddingTop: 15, across: 'center', resize: true },
    2,
    [
      [0, 5],
      [0, -20],
    ],
    [40, 60],
  ],
  [
    'a grid that breaks at the width',
    { kind: 'grid', gapX: 20, gapY: 10, resize: true },
    4,
    [
      [-60, 15],
      [0, 15],
      [60, 15],
      [-60, -15],
    ],
    [160, 50],
  ],
  [
    'a grid by columns',
    { kind: 'grid', byColumns: true, align: 'center', across: 'center' },
    4,
    [
      [-20, 20],
      [-20, 0],
      [-20, -20],
      [20, 20],
    ],
    [160, 60],
  ],
] as const)('%s', (_, layout, count, expected, size) => {
  // Each cell starts at y 7, which shows that a row without a setting across leaves that direction
  // alone.
  const node = show(
    <node w={160} h={60} layout={layout}>
      {cells(count).map(cell => ({ ...cell, props: { ...cell.props, y: 7 } }))}
    </node>,
  )
  expect(places(node)).toEqual(expected)
  expect([node.width, node.height]).toEqual(size)
  expect(places(clone(node))).toEqual(expected)
})

test('a layout follows what happens in it, as soon as somebody looks', () => {
  const root = show(
    <node layout={{ kind: 'column', across: 'start', resize: true }}>
      <node name="line" h={30} layout={{ kind: 'row', gap: 10, resize: true }}>
        <label name="text" text="金" size={20} />
        <node name="icon" w={30} h={30} />
      </node>
    </node>,
  )
  // Text 20, gap 10 and icon 30 make 60; with three letters it is 100. Without the icon its gap
  // goes too, leaving 60.
  expect(root.width).toBe(60)
  root.need('line/text', Label).text = '金木水'
  expect(root.width).toBe(100)
  expect(root.need('line/icon').x).toBe(35)
  root.need('line/icon').active = false
  expect(root.width).toBe(60)
  // a cell that pops in or is pressed leaves the others where they are
  root.need('line').scale = 0.5
  expect([root.width, root.height]).toEqual([60, 30])
  // From here on the line counts with its scale of 0.5, so 60 by 30 becomes 30 by 15.
  root.need('', Layout).scaled = true
  expect([root.width, root.height]).toEqual([30, 15])
  const extra = root.need('line').add(clone(root.need('line/icon')))
  extra.active = true
  root.need('line', Layout).layoutNow()
  expect(extra.x).toBe(35)
  root.clear()
  stage.step()
  expect([root.width, root.height]).toEqual([0, 0])
})

test('a switched-off layout leaves its children to the code', () => {
  const node = show(
    <node w={100} layout={{ kind: 'row' }}>
      {cells(1)}
    </node>,
  )
  node.need('', Layout).enabled = false
  node.children[0]!.x = 5
  // A new width would normally arrange the row again and move the cell away from 5.
  node.width = 300
  stage.step()
  expect(node.children[0]!.x).toBe(5)
})

test('widgets hold to the edges when the parent, the text or the anchor changes', () => {
  const root = show(
    <node w={400} h={200}>
      <node name="all" widget={{ left: 0, right: 10, top: 20, bottom: 0 }} />
      <label name="gold" text="1" size={20} widget={{ right: 10, top: 0 }} />
      <node name="mid" w={50} h={20} ax={0} scale={2} widget={{ centerX: 30, bottom: 5 }} />
    </node>,
  )
  // Bounds read as left, bottom, width, height. For "all" that is 400 - 0 - 10 = 390 wide and 200
  // - 20 - 0 = 180 high.
  const box = (name: string) => Object.values(root.need(name).bounds)
  expect(box('all')).toEqual([-200, -100, 390, 180])
  expect(box('gold')).toEqual([180, 74, 10, 26])
  // The scale of 2 counts: 100 wide around 30 begins at -20.
  expect(box('mid')).toEqual([-20, -95, 100, 40])
  root.resize(600, 300)
  // The text grows from 10 to 40, and its right edge stays 10 from the parent's.
  root.need('gold', Label).text = '1000'
  stage.step()
  expect(box('all')).toEqual([-300, -150, 590, 280])
  expect(box('gold')).toEqual([250, 124, 40, 26])
  root.need('all', Widget).left = 100
  expect(box('all')).toEqual([-200, -150, 490, 280])
  // whoever moves one keeps it there until something changes its size
  root.need('gold').x = 0
  stage.step()
  expect(root.need('gold').x).toBe(0)
})
