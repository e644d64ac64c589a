/*
 * Turns a ribbon's pairs of edge points into one textured strip in the node's own space, with one
 * opacity for each pair.
 */
import { type Ribbon, untransform } from '#engine'
import { colorWord, coverWord } from './color.ts'
import { indicesOfGrid } from './mesh.ts'
import { pictureFor } from './pictures.ts'
import type { View } from './View.ts'

export function drawRibbon(view: View, ribbon: Ribbon): void {
  const { frame, points, opacities, node } = ribbon
  const picture = frame && opacities.length > 1 && pictureFor(view, frame)
  if (!picture) return
  const { u0, u1, v0, v1 } = picture.piece
  const { worldMatrix } = node
  const last = opacities.length - 1
  const fades = new Float32Array(opacities.length * 2)
  const positions = new Float32Array(fades.length * 2)
  const uvs = new Float32Array(fades.length * 2)
  for (let i = 0; i < fades.length; i++) {
    const point = untransform(worldMatrix, points[i * 2] ?? 0, points[i * 2 + 1] ?? 0)
    // Nothing has been put on the view yet, so giving up here leaves no half-built strip.
    if (!point) return
    positions[i * 2] = point.x
    positions[i * 2 + 1] = -point.y
    uvs[i * 2] = i % 2 ? u1 : u0
    // Both points of a pair share i >> 1, so with three opacities v runs v1, halfway, v0. `last`
    // is at least 1, since fewer than two opacities return early.
    uvs[i * 2 + 1] = v1 + ((v0 - v1) * (i >> 1)) / last
    fades[i] = opacities[i >> 1]!
  }
  const part = view.put(picture.texture, { positions, uvs, indices: indicesOfGrid(1, last) }, ribbon.additive)
  part.tint = colorWord(node.color) & 0xffffff
  part.cover = coverWord(ribbon.flashColor, ribbon.flash)
  part.fades = fades
  part.snaps = false
}
