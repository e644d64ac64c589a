/*
 * Tests two round selectors: a column whose entries lie on an arc, and a wheel whose entries sit
 * at angles. Both bring the entry nearest the middle into place after a drag and tell its index by
 * a message, which the tests collect in one list. Moves made by code send no message, so that list
 * also proves who caused a change.
 */
import { beforeEach, expect, test } from 'vitest'
import { give, marks, Node, stage } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { CircularScrollView } from '#koru/ui/CircularScrollView.ts'
import { CircularScrollView2 } from '#koru/ui/CircularScrollView2.ts'
import { frames, press, show } from '#test/engine/hands.ts'

const chosen: number[] = []

beforeEach(() => {
  chosen.length = 0
  // Old listeners go first, otherwise a choice would be noted twice from the second test on.
  MsgMgr.clearAll()
  MsgMgr.on('TIANDAOTASKSCROLLENDED', index => chosen.push(index))
  MsgMgr.on('CHAOSLABYRINTHSCROLLENDED', index => chosen.push(index))
})

test('a column on an arc tells which entry a drag brought to the middle', () => {
  const root = show(
    <node w={300} h={400} scroll={{ inertia: false }} use={CircularScrollView}>
      <node name="view" w={300} h={400} mask>
        <node name="content" ay={1} y={200} w={300} layout={{ kind: 'column', gap: 20, resize: true }}>
          {Array.from({ length: 8 }, (_, i) => (
            <node name={`entry${i}`} w={80} h={80} button />
          ))}
        </node>
      </node>
    </node>,
  )
  // The column stays invisible until its entries have been placed.
  expect(root.opacity).toBe(0)
  frames(15)
  const place = (i: number) => {
    const { x, y } = root.toLocal(root.need(`view/content/entry${i}`).toWorld())
    return [Math.round(x), Math.round(y)]
  }
  // the first stands in front, the others follow the circle of 200
  expect([root.opacity, place(0), place(1)]).toEqual([255, [200, 0], [173, -100]])
  // Less than half a step of 100, so entry 0 comes back and nothing is reported. The 160 that
  // follow are nearer to entry 2 than to entry 1.
  press(root).move(0, 40).lift()
  frames(30)
  expect(chosen).toEqual([])
  press(root).move(0, 160).lift()
  frames(30)
  expect([chosen, place(2)]).toEqual([[2], [200, 0]])
  root.need('', CircularScrollView).moveTo(7)
  frames(60)
  expect([chosen, place(7)]).toEqual([[2], [200, 0]])
})

test('a wheel turns with the finger and snaps to an entry', () => {
  const root = show(<node w={800} h={600} use={give(CircularScrollView2, {})} />)
  const wheel = root.need('', CircularScrollView2)
  wheel.dtArr = Array.from({ length: 15 }, (_, i) => i)
  wheel.target = wheel.dtArr.map((_, index) => {
    const entry = root.add(new Node(`entry${index}`))
    // The angle has to be there before updateCircleMotion places the entry. At 30 degrees apart,
    // 15 entries make more than a full turn, so some must be hidden.
    Object.assign(marks(entry), { index, radian: (index * Math.PI) / 6 })
    wheel.updateCircleMotion(0, entry)
    return entry
  })
  const shown = () => wheel.target.filter(entry => entry.active).map(entry => marks(entry).index)
  const snap = (index: number) => {
    wheel.moveToIndex(index)
    frames(15)
  }
  const from = (first: number, last: number) => Array.from({ length: last - first + 1 }, (_, i) => first + i)
  snap(4)
  expect([wheel.index, shown()]).toEqual([4, from(1, 12)])
  expect([wheel.target[4]!.x, wheel.target[4]!.y]).toEqual([261, 6])
  // a radian further: up goes back
  const finger = press(root).move(0, 280, 4)
  stage.step()
  expect([wheel.index, shown(), chosen]).toEqual([2, from(0, 10), []])
  finger.lift()
  expect(chosen).toEqual([2])
  wheel.target[3]!.destroy()
  wheel.moveToIndex(0)
  // No frame has passed since moveToIndex, so this drag meets a wheel still on its way to 0. It
  // changes nothing and reports nothing.
  press(root).move(0, -100, 2).lift()
  frames(15)
  expect([wheel.index, chosen]).toEqual([0, [2]])
  // Backwards from the first entry there is nowhere to go, so the lift reports 0 again.
  press(root).move(0, 250, 2).lift()
  expect(chosen).toEqual([2, 0])
})
