/*
 * Runs components through their life on the stage: built from a piece, loaded, tapped, updated,
 * failing and destroyed. Frames are stepped by hand, so each test decides how much time passes
 * before it looks.
 */
import { expect, test, vi } from 'vitest'
import { Component, Label, log, make, stage, tween } from '#engine'
import { tweenCount } from '#src/engine/tween.ts'
import { frames, show } from './hands.ts'

class Window extends Component {
  /**
   * Looked up while the component is being built, so the nodes below must exist by then.
   */
  private title = this.need('info/title', Label)
  override onLoad(): void {
    this.need('close').on('touchend', () => {
      this.title.text = 'closed'
      tween(this.node).to(0.1, { y: 50 }).start()
    })
  }
}

test('a window opens, is tapped, moves and says so', () => {
  const node = make(
    <node w={400} h={300} use={Window}>
      <node name="info">
        <label name="title" text="open" />
      </node>
      <node name="close" x={180} y={130} w={40} h={40} />
    </node>,
    'prefab/x/Window',
  )
  stage.canvas.add(node)
  stage.step()
  // The middle of the stage is at 640, 360; the close button lies 180 and 130 from it.
  stage.touches.press(0, 640 + 180, 360 + 130)
  stage.touches.lift(0, 640 + 180, 360 + 130)
  // Enough frames for the tween of 0.1 seconds to end.
  for (let i = 0; i < 7; i++) stage.step()
  expect(node.need('info/title', Label).text).toBe('closed')
  expect(node.y).toBe(50)
  expect(() => node.need('info/titel', Label)).toThrow('prefab/x/Window has no node "info/titel"')
})

class Broken extends Component {
  override update(): void {
    throw new Error('no data')
  }
}

class Counter extends Component {
  frames = 0
  override update(): void {
    this.frames++
  }
}

test('a fault in a component is named once, and all others go on', () => {
  const error = vi.spyOn(log, 'error').mockReturnValue()
  const root = show(
    <node name="hall">
      <node name="gate" use={Broken} />
      <node name="clock" use={Counter} />
    </node>,
  )
  const gate = root.need('gate', Broken)
  gate.schedule(() => {
    throw new Error('too late')
  })
  frames(5)
  // Both faults could return in every frame, but each kind is logged once.
  expect(error.mock.calls.map(([message, cause]) => `${message}: ${cause}`)).toEqual([
    'Broken on Canvas/hall/gate failed in update: Error: no data',
    'Broken on Canvas/hall/gate failed in a scheduled call: Error: too late',
  ])
  // One frame from show and five more; the clock comes after the broken gate and misses none.
  expect(root.need('clock', Counter).frames).toBe(6)
})

test("a component's tweens end with its node", () => {
  const node = stage.canvas.add(make(<label text="1" />))
  // Counting first keeps tweens of other tests out of the comparison.
  const before = tweenCount()
  // The tween runs on the label, not the node, and waits nine seconds, so only destroying the node
  // can end it.
  tween(node.need('', Label)).delay(9).start()
  node.destroy()
  expect(tweenCount()).toBe(before)
})
