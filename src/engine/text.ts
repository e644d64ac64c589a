export interface TextStyle {
  /** Family name; empty for the game's usual one. */
  readonly font: string
  readonly size: number
  readonly bold: boolean
}

const wide =
  /[\u1100-\u115f\u2e80-\ua4cf\uac00-\ud7a3\uf900-\ufaff\ufe30-\ufe6f\uff00-\uff60\uffe0-\uffe6]|\p{Extended_Pictographic}/u

/** Widths of texts. The renderer measures with the real font; without a screen a Chinese character is a square. */
export const ruler = {
  width(text: string, style: TextStyle): number {
    let sum = 0
    for (const char of text) sum += wide.test(char) ? style.size : style.size / 2
    return sum
  },
}

/** Punctuation that must not end a line. */
const opening = /[（【《“‘([]$/

/** Where a line may break: after a wide character that opens nothing, and after blanks and hyphens in Latin text. */
function pieces(text: string): string[] {
  const found: string[] = []
  let word = ''
  for (const char of text) {
    if (wide.test(char)) {
      if (word) found.push(word)
      found.push(char)
      word = ''
    } else {
      word += char
      if (char === ' ' || char === '-') {
        found.push(word)
        word = ''
      }
    }
  }
  if (word) found.push(word)
  return found.reduce<string[]>((joined, piece) => {
    joined.push(opening.test(joined.at(-1) ?? '') ? joined.pop() + piece : piece)
    return joined
  }, [])
}

/** Punctuation that must not begin a line. */
const closing = /^[，。！？；：、）】》”’%…,.!?;:)\]}]/

/**
 * Breaks a text into lines no wider than `width`. `first` is the room that is left on the first line. A word that is
 * wider than a whole line is cut.
 */
export function breakLines(text: string, width: number, style: TextStyle, first = width): string[] {
  const lines: string[] = []
  let room = first
  for (const paragraph of text.split('\n')) {
    let line = ''
    let used = 0
    const end = () => {
      lines.push(line)
      line = ''
      used = 0
      room = width
    }
    for (const piece of pieces(paragraph)) {
      const wanted = ruler.width(piece.trimEnd(), style)
      if (used + wanted > room + 0.01 && (line || room < width) && !closing.test(piece)) end()
      if (wanted <= room) {
        line += piece
        used += ruler.width(piece, style)
        continue
      }
      for (const char of piece) {
        const charWidth = ruler.width(char, style)
        if (used + charWidth > room + 0.01 && line) end()
        line += char
        used += charWidth
      }
    }
    end()
  }
  return lines
}
