/*
 * Draws a sprite's frame into its node's box, choosing picture and mesh by the sprite's mode; an
 * empty box, a missing picture or a fill of nothing draws nothing.
 */
import type { Sprite, SpriteFrame } from '#engine'
import { colorWord, coverWord } from './color.ts'
import { cut, type Mesh, sector, sliced, stretched, tiled } from './mesh.ts'
import { type Picture, pictureFor, tileFor } from './pictures.ts'
import type { View } from './View.ts'

export function drawSprite(view: View, sprite: Sprite): void {
  const { frame, mode, node } = sprite
  if (!frame) return
  const { box } = node
  if (box.width <= 0 || box.height <= 0) return
  const picture = mode === 'tiled' ? tileFor(view, frame) : pictureFor(view, frame, stretchOf(sprite, frame))
  const mesh = picture && meshOf(sprite, picture)
  if (!mesh) return
  const part = view.put(picture.texture, mesh, sprite.additive)
  part.tint = colorWord(node.color) & 0xffffff
  part.grey = sprite.grey
  part.cover = coverWord(sprite.flashColor, sprite.flash)
}

/** Rims keep their size. */
function stretchOf({ mode, node }: Sprite, frame: SpriteFrame): number {
  if (mode === 'sliced' && frame.borders) return 1
  // The larger ratio counts: a 100 by 100 frame on a 300 by 200 node gives 3.
  return Math.max(node.width / frame.width, node.height / frame.height)
}

function meshOf({ frame, mode, fill, fillStart, node }: Sprite, { piece }: Picture): Mesh | undefined {
  const { box } = node
  if (mode === 'tiled' && frame) return tiled(box, frame)
  if (mode === 'sliced' && frame?.borders) return sliced(box, piece, frame, frame.borders)
  // Sliced frames without borders end up here too, and a full fill needs no cutting.
  if (mode === 'simple' || mode === 'sliced' || fill >= 1) return stretched(box, piece)
  // Written this way round, the test also turns away NaN.
  if (!(fill > 0)) return undefined
  if (mode === 'radial') return sector(box, piece, fillStart, fill)
  // fillStart shares out the empty rest: with a fill of 0.4, a start of 0.5 shows 0.3 to 0.7, and
  // a start of 1 shows 0.6 to 1.
  const from = fillStart * (1 - fill)
  return mode === 'horizontal' ? cut(box, piece, from, from + fill, 0, 1) : cut(box, piece, 0, 1, from, from + fill)
}
