import { type Component, make, type Node, type Piece, stage } from '#engine'

/** Puts a piece into the middle of an empty stage and lets a frame pass. */
export function show(piece: Piece): Node {
  stage.canvas.clear()
  const node = stage.canvas.add(make(piece))
  stage.step()
  return node
}

export function frames(count: number): void {
  for (let i = 0; i < count; i++) stage.step()
}

const middle = (at: Node | Component) => {
  const node = 'node' in at ? at.node : at
  const { x, y, width, height } = node.box
  return node.toWorld(x + width / 2, y + height / 2)
}

/** A finger that comes down in the middle of a node. */
export function press(at: Node | Component, dx = 0, dy = 0) {
  let { x, y } = middle(at)
  x += dx
  y += dy
  stage.touches.press(1, x, y)
  return {
    /** Moves on by so much, in steps of a frame each where there are several. */
    move(byX: number, byY: number, steps = 1) {
      for (let i = 0; i < steps; i++) {
        x += byX / steps
        y += byY / steps
        stage.touches.move(1, x, y)
        if (steps > 1) stage.step()
      }
      return this
    },
    lift() {
      stage.touches.lift(1, x, y)
    },
  }
}

export function tap(at: Node | Component, dx = 0, dy = 0): void {
  press(at, dx, dy).lift()
}
