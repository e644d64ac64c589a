/*
 * Scrolls lists by finger, wheel and code and checks the offset, which is 0 at the top and grows
 * as the content moves up. A drag has to be told from a tap, a fling goes on over the following
 * frames, and nested lists have to agree on who moves. Most tests use rows of 100 in a view of
 * 300, so ten rows can scroll by 700.
 */
import { expect, test, vi } from 'vitest'
import { make, type Node, ScrollView, stage } from '#engine'
import { frames, press, show, tap } from './hands.ts'

const row = (name: string, h = 100) => <node name={name} w={200} h={h} button />

/** Rows of 100 in a view of 300. */
const list = (rows: number, scroll: object = {}) => (
  <node w={200} h={300} scroll={{ ...scroll }}>
    <node name="view" w={200} h={300} mask>
      <node name="content" ay={1} w={200} layout={{ kind: 'column', across: 'center', resize: true }}>
        {Array.from({ length: rows }, (_, i) => row(`row${i}`))}
      </node>
    </node>
  </node>
)

const offset = (node: Node) => node.need('', ScrollView).offset

test('a list begins at its top and follows the finger, which then taps nothing', () => {
  const node = show(list(10))
  const heard: string[] = []
  for (const type of ['click', 'touchcancel'] as const) node.need('view/content/row1').on(type, () => heard.push(type))
  node.on('scrolling', () => heard.push('scrolling'))
  node.on('scrollend', () => heard.push('scrollend'))
  node.on('touchend', () => heard.push('end on the list'))
  expect(offset(node).y).toBe(0)
  // A move of 5 still counts as a tap on the row under the finger.
  press(node).move(0, 5).lift()
  expect(heard).toEqual(['click'])
  // Now the row loses the touch and the list moves by the full 30, including the distance needed
  // to notice the drag.
  press(node).move(3, 30).lift()
  expect(offset(node).y).toBe(30)
  stage.step()
  expect(heard).toEqual(['click', 'touchcancel', 'scrolling', 'scrollend'])
  // rows that have left the view are out of reach
  press(node).move(0, 100).lift()
  const hidden = vi.fn()
  node.need('view/content/row0').on('click', hidden)
  // The offset is 130, so row0 lies just above the view. The tap is 20 above the view's edge and
  // would hit the row if the mask did not count.
  tap(node, 0, 170)
  expect(hidden).not.toHaveBeenCalled()
})

test('a flung list runs on, slows down and is caught by a tap that presses nothing', () => {
  const node = show(list(60))
  const click = vi.fn()
  for (const child of node.need('view/content').children) child.on('click', click)
  // The move is spread over ten frames, which gives the list a speed to run on with after the
  // finger lifts.
  const finger = press(node).move(0, 200, 10)
  finger.lift()
  frames(10)
  const { y } = offset(node)
  expect(y).toBeGreaterThan(300)
  // The catching tap must both stop the list and leave the row under it unclicked.
  tap(node)
  frames(10)
  expect([offset(node).y, click.mock.calls.length]).toEqual([y, 0])
  press(node).move(0, 200, 10).lift()
  frames(300)
  const end = offset(node).y
  expect(end).toBeGreaterThan(y + 400)
  frames(10)
  expect(offset(node).y).toBe(end)
})

test.each([
  ['elastic', { elastic: true }, -50],
  ['fixed', { elastic: false }, 0],
])('the end of a list is %s', (_, scroll, pulled) => {
  const node = show(list(5, scroll))
  // Dragged 80 past the top, an elastic list gives way by 50 and goes back after the lift; a fixed
  // one stays at 0.
  const finger = press(node).move(0, -20).move(0, -60)
  expect(offset(node).y).toBe(pulled)
  finger.lift()
  frames(20)
  expect(offset(node).y).toBe(0)
  press(node).move(0, 2000, 4).lift()
  frames(60)
  // Five rows leave 500 - 300 = 200 to scroll, however far the finger goes.
  expect(offset(node).y).toBe(200)
})

test('code scrolls to ends, shares, offsets and nodes, at once or in time', () => {
  const node = show(list(10))
  const scroll = node.need('', ScrollView)
  const scrolling = vi.fn()
  node.on('scrolling', scrolling)
  scroll.scrollTo('bottom')
  expect([offset(node).y, scroll.maxOffset.y, scrolling.mock.calls.length]).toEqual([700, 700, 1])
  scroll.scrollTo(node.need('view/content/row4'))
  // The row is brought to the middle of the view: its own middle is at 450, less half the view is
  // 300.
  expect(offset(node).y).toBe(300)
  scroll.scrollToShare({ y: 0.9 })
  // Shares count from the bottom, so 0.9 leaves a tenth of 700 above.
  expect(offset(node).y).toBeCloseTo(70)
  scroll.scrollTo({ y: 5000 }, 0.5)
  frames(15)
  expect(offset(node).y).toBeGreaterThan(100)
  expect(offset(node).y).toBeLessThan(700)
  scroll.stop()
  const { y } = offset(node)
  frames(30)
  expect(offset(node).y).toBe(y)
  scroll.scrollTo('top', 0.1)
  frames(7)
  expect(offset(node).y).toBe(0)
})

test('a content that grows or shrinks keeps its place as far as it can', () => {
  const node = show(list(10))
  const scroll = node.need('', ScrollView)
  const content = node.need('view/content')
  scroll.scrollTo({ y: 500 })
  content.add(make(row('more', 300)))
  stage.step()
  expect(offset(node).y).toBe(500)
  // Four rows remain, 400 high, so the offset of 500 is cut to the new limit of 100. slice gives a
  // copy, which the destroying cannot disturb.
  for (const child of content.children.slice(4)) child.destroy()
  stage.step()
  expect(offset(node).y).toBe(100)
  for (const child of content.children.slice(1)) child.destroy()
  stage.step()
  // One row is shorter than the view and stays at its top, which is 150 above the middle; a drag
  // does not move it.
  expect(content.y).toBe(150)
  press(node).move(0, 50).lift()
  expect(content.y).toBe(150)
  // what code places by hand stays, also while the list is switched off
  scroll.enabled = false
  content.place(0, 20)
  stage.step()
  press(node).move(0, 50).lift()
  expect(content.y).toBe(20)
})

test('the wheel scrolls the innermost list that can still move', () => {
  const node = show(
    <node w={200} h={300} scroll>
      <node name="view" w={200} h={300} mask>
        <node name="content" w={200} h={900}>
          <node name="small" w={200} h={100} y={400} scroll>
            <node name="text" w={200} h={130} />
          </node>
        </node>
      </node>
    </node>,
  )
  const small = node.need('view/content/small')
  // The small list can move by 30 and uses up the first turn; the other two go to the list around
  // it.
  for (let i = 0; i < 3; i++) stage.touches.wheel(640, 460, 30)
  expect([offset(small).y, offset(node).y]).toEqual([30, 60])
})

test('of nested lists each takes the fingers that go its way', () => {
  const node = show(
    <node w={400} h={300} scroll={{ horizontal: true }}>
      <node name="view" w={400} h={300} mask>
        <node name="content" ax={0} w={1000} h={300}>
          <node name="page" x={200} w={200} h={200} scroll>
            <node name="text" ay={1} w={200} h={600} />
          </node>
        </node>
      </node>
    </node>,
  )
  const page = node.need('view/content/page')
  press(page).move(5, 60).lift()
  expect([offset(node).x, offset(page).y]).toEqual([0, 60])
  // A mostly sideways drag goes to the outer list, although it begins on the inner one.
  press(page).move(-60, 5).lift()
  expect([offset(node).x, offset(page).y]).toEqual([60, 60])
  // A switched-off list takes no finger, but the outer one can still be dragged through it.
  page.need('', ScrollView).enabled = false
  press(page).move(0, 60).lift()
  press(page).move(-60, 0).lift()
  expect([offset(node).x, offset(page).y]).toEqual([120, 60])
})

test('a list under a scaled and turned parent moves as the finger does', () => {
  const root = show(
    <node scale={0.5} angle={90}>
      {{ ...list(10), props: { ...list(10).props, name: 'list' } }}
    </node>,
  )
  // the list's top points to the left
  press(root.need('list')).move(-40, 0).lift()
  // At half scale 40 on the screen are 80 in the list, and the quarter turn makes a move to the
  // left one towards its top.
  expect(offset(root.need('list')).y).toBeCloseTo(80)
})
