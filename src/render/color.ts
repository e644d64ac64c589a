/** Red, green, blue and alpha of "#rrggbb" or "#rrggbbaa", as 0xaabbggrr. */
export function colorWord(color: string): number {
  const digits = Number.parseInt(color.slice(1), 16)
  const [rgb, alpha] = color.length > 7 ? [digits >>> 8, digits & 255] : [digits, 255]
  return ((alpha << 24) | swapped(rgb)) >>> 0
}

/** 0xrrggbb to 0xbbggrr and back. */
export function swapped(color: number): number {
  return ((color & 255) << 16) | (color & 0xff00) | ((color >> 16) & 255)
}

/** A colour and how much of it, from 0 to 1. */
export function coverWord(color: string, share: number): number {
  if (share <= 0) return 0
  return ((Math.round(Math.min(1, share) * 255) << 24) | (colorWord(color) & 0xffffff)) >>> 0
}
