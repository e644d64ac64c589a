import type { Sprite } from '#engine'

/** Shows another image; the one before is not seen any more while the new one is on its way. */
export function showImage(sprite: Sprite, path: string): void {
  if (sprite.src !== path) sprite.frame = undefined
  sprite.src = path
}
