/*
 * Puts each living particle into the view as a tinted square that shrinks and fades with age,
 * placed in the node's own space.
 */
import { type Particles, untransform } from '#engine'
import { colorWord } from './color.ts'
import { pictureFor } from './pictures.ts'
import type { View } from './View.ts'

/** How large a particle is at its end, as a share of its first size. */
const LAST_SIZE = 0.3

export function drawParticles(view: View, { data, alive, node }: Particles): void {
  const picture = data && pictureFor(view, data.frame)
  if (!picture) return
  const { u0, v0, u1, v1 } = picture.piece
  const corners = Float32Array.of(u0, v0, u1, v0, u0, v1, u1, v1)
  const { worldMatrix } = node
  const tint = colorWord(node.color) & 0xffffff
  for (const particle of alive) {
    const point = untransform(worldMatrix, particle.x, particle.y)
    // All particles share one matrix, so where one gets no point the rest are given up too.
    if (!point) return
    const spent = particle.age / particle.life
    // Halfway through its life a particle has 0.65 of its first size and 0.75 of its opacity.
    const half = (particle.size * (1 - spent * (1 - LAST_SIZE))) / 2
    const [left, right, top, bottom] = [point.x - half, point.x + half, -point.y - half, -point.y + half]
    const part = view.putCorners(picture.texture, corners, data.additive ?? false)
    part.positions.set([left, top, right, top, left, bottom, right, bottom])
    part.tint = tint
    part.opacity = 1 - spent ** 2
    part.snaps = false
  }
}
