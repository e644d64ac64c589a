import { Component } from './component.ts'
import { Drawing } from './drawing.ts'
import { type Matrix, multiply } from './geometry.ts'
import type { Node } from './node.ts'

/** Shows, around its node's place, what a camera last rendered into it. */
export class RenderTexture extends Drawing {
  width = 0
  height = 0

  constructor() {
    super()
    this.atEnd(() => film.release(this))
  }

  initWithSize(width: number, height: number): void {
    this.width = width
    this.height = height
  }

  /** It has another picture now. */
  expose(): void {
    this.redraw()
  }
}

/** The renderer puts itself in here; without a screen, textures stay empty. */
export const film = {
  /** `matrix` maps the node's space to the texture's, whose origin is its middle. */
  render: (_node: Node, _matrix: Matrix, _texture: RenderTexture): void => {},
  release: (_texture: RenderTexture): void => {},
}

/** Takes pictures of single nodes, on demand. It looks at the point where its own node stands. */
export class Camera extends Component {
  /** Half the height that it sees, in design units. */
  orthoSize = 360
  targetTexture: RenderTexture | undefined

  /** Renders a node as it is now, with all that is in it and nothing else. */
  render(node: Node): void {
    const texture = this.targetTexture
    if (!texture) return
    const { x, y } = this.node.toWorld()
    const zoom = texture.height / 2 / this.orthoSize
    const view = { a: zoom, b: 0, c: 0, d: zoom, tx: -x * zoom, ty: -y * zoom }
    film.render(node, multiply(view, node.worldMatrix), texture)
    texture.expose()
  }
}
