/*
 * Draws vector shapes as untextured meshes, each shape's fill first and its stroke over it, in
 * list order.
 */
import { earcut, Texture } from 'pixi.js'
import type { Graphics, Shape } from '#engine'
import { colorWord } from './color.ts'
import { ellipse, fan, flat, line, type Mesh, rectangle } from './mesh.ts'
import type { View } from './View.ts'

export function drawShapes(view: View, { shapes }: Graphics): void {
  for (const shape of shapes) {
    const points = pointsOf(shape)
    const closed = shape.kind !== 'path' || shape.closed
    // Rectangles and ellipses bulge outwards all round, so a fan fills them; a path may have dents
    // and has to be triangulated.
    if (shape.fill) show(view, shape.kind === 'path' ? filled(points) : fan(points), shape.fill)
    if (shape.stroke) show(view, line(points, closed, shape.lineWidth ?? 1), shape.stroke)
  }
}

function pointsOf(shape: Shape) {
  if (shape.kind === 'path') return shape.points
  if (shape.kind === 'rect') return rectangle(shape, shape.radius)
  return ellipse(shape.x, shape.y, shape.rx, shape.ry)
}

/** Any outline, with dents too. */
function filled(points: readonly { x: number; y: number }[]): Mesh {
  const positions = flat(points, -1)
  return { positions, uvs: new Float32Array(positions.length), indices: earcut(Array.from(positions)) }
}

function show(view: View, mesh: Mesh | undefined, color: string): void {
  if (!mesh) return
  const part = view.put(Texture.WHITE, mesh)
  const word = colorWord(color)
  part.tint = word & 0xffffff
  // The top byte is the opacity: 0x80 gives 128 / 255, about 0.5. The unsigned shift matters, as
  // >> would turn 0x80 and above negative.
  part.opacity = (word >>> 24) / 255
  part.snaps = false
}
