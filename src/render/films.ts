import { Matrix, type Renderer, RenderTexture as Target } from 'pixi.js'
import type { Node, RenderTexture } from '#engine'
import { film } from '../engine/camera.ts'
import { colorWord } from './color.ts'
import { stretched, whole } from './mesh.ts'
import type { View } from './View.ts'

const targets = new Map<RenderTexture, Target>()

/** Lets the engine's cameras render. `currentView` answers a node's view as it is at this moment. */
export function loadFilm(renderer: Renderer, currentView: (node: Node) => View): void {
  film.render = (node, { a, b, c, d, tx, ty }, texture) => {
    const { width, height } = texture
    const target = targets.get(texture) ?? Target.create({ width, height })
    target.resize(width, height)
    targets.set(texture, target)
    const view = currentView(node)
    // PixiJS counts y downwards, from the upper left corner.
    const transform = new Matrix(a, -b, -c, d, width / 2 + tx, height / 2 - ty)
    renderer.render({ container: view, target, transform, clearColor: [0, 0, 0, 0] })
    // Rendering made it a group of its own, which would cost a batch in every frame.
    view.disableRenderGroup()
  }
  film.release = texture => {
    targets.get(texture)?.destroy(true)
    targets.delete(texture)
  }
}

export function drawRenderTexture(view: View, texture: RenderTexture): void {
  const target = targets.get(texture)
  if (!target) return
  const { width, height, node } = texture
  const part = view.put(target, stretched({ x: -width / 2, y: -height / 2, width, height }, whole))
  part.tint = colorWord(node.color) & 0xffffff
}
