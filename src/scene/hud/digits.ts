import { Node, Sprite } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import { showFrame } from './screen.ts'

const DIGIT_WIDTH = 11
const POINT = { shift: 4, y: -5 }

/** Shows these frames in a node's children, which are made where they lack and hidden where they are left over. */
export function showGlyphs(row: Node, frames: readonly string[]): Node[] {
  while (row.children.length < frames.length) row.add(new Node('glyph')).use(Sprite)
  for (const [k, glyph] of row.children.entries()) {
    const frame = frames[k]
    glyph.active = frame !== undefined
    if (frame) showFrame(glyph, frame)
  }
  return row.children.slice(0, frames.length)
}

/** Writes a figure of the statistics, large ones with their unit, in the digits of a sheet. */
export function showFigure(row: Node, sheet: string, value: number): void {
  const digits = [...DBMgr.formatNum2(value)].map(character => (character === '.' ? 'dian' : character))
  const names = [...digits, ...(value > 99_999_999 ? ['yi'] : value > 9999 ? ['wan'] : [])]
  const glyphs = showGlyphs(
    row,
    names.map(name => sheet + name),
  )
  let x = (-DIGIT_WIDTH * (names.length - 1)) / 2 + (names.includes('dian') ? POINT.shift : 0)
  for (const [k, glyph] of glyphs.entries()) {
    if (k > 0) x += ((glyphs[k - 1]?.width ?? 0) + glyph.width) / 2
    glyph.place(x, names[k] === 'dian' ? POINT.y : 0)
  }
}
