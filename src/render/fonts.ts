import { fonts } from '#art/style.ts'
import { ruler, type TextStyle } from '#engine'
import type { Canvas2d } from './prints.ts'

/** Widths are measured at this size and scaled: they grow evenly with the letters. */
const EM = 100
/** Whole lines are measured too, and there is no end of them. */
const MAX_CACHED_WIDTHS = 20_000

const widths = new Map<string, Map<string, number>>()
let known = 0

/** For `CanvasRenderingContext2D.font`. */
export function fontOf(style: TextStyle, size = style.size): string {
  return `${style.bold ? 'bold ' : ''}${size}px ${style.font ? `${style.font}, ` : ''}${fonts.plain}`
}

/** Letters keep their distances at every size. */
export function setFont(context: Canvas2d, font: string): void {
  context.font = font
  context.textRendering = 'geometricPrecision'
}

/** From now on the engine breaks lines and fits boxes by the real letters. */
export function measureTexts(): void {
  const context = document.createElement('canvas').getContext('2d')
  if (!context) return
  // until then, texts in a new font were measured with another one
  document.fonts.addEventListener('loadingdone', forgetWidths)
  ruler.width = (text, style) => {
    const font = fontOf(style, EM)
    let texts = widths.get(font)
    if (!texts) {
      texts = new Map()
      widths.set(font, texts)
    }
    let width = texts.get(text)
    if (width === undefined) {
      if (known++ > MAX_CACHED_WIDTHS) forgetWidths()
      setFont(context, font)
      width = context.measureText(text).width / EM
      texts.set(text, width)
    }
    return width * style.size
  }
}

function forgetWidths(): void {
  for (const texts of widths.values()) texts.clear()
  known = 0
}
