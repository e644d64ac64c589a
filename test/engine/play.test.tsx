import { expect, test } from 'vitest'
import { Component, Label, make, stage, tween } from '#engine'

class Window extends Component {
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
  stage.touches.press(0, 640 + 180, 360 + 130)
  stage.touches.lift(0, 640 + 180, 360 + 130)
  for (let i = 0; i < 7; i++) stage.step()
  expect(node.need('info/title', Label).text).toBe('closed')
  expect(node.y).toBe(50)
  expect(() => node.need('info/titel', Label)).toThrow('prefab/x/Window has no node "info/titel"')
})
