import type { SpriteFrame } from '#engine'

/** The folder of the small seals that tell pills from pills, by their character. */
export const LETTERS = 'letter'

/** The seal that belongs to an item's stand-in. Drawn icons tell themselves apart. */
export function letterPictureOf({ file, look }: SpriteFrame): string | undefined {
  return !file && look?.kind === 'item' && look.text ? `${LETTERS}/${look.text}` : undefined
}
