/** What a tap on a link calls: a handler that the owner of the text allows by this name. */
export interface Link {
  readonly handler: string
  readonly param: string
}

export interface Outline {
  readonly color: string
  readonly width: number
}

interface Styles {
  color: string
  size: number
  bold: true
  underline: true
  outline: Outline
  link: Link
}

/** A stretch of text in one style, or a picture of the text's atlas. What is missing is the text's own. */
export interface Run extends Partial<Styles> {
  readonly text: string
  readonly image?: string
}

type Open = { [K in keyof Styles]: { kind: K; value: Styles[K] } }[keyof Styles]

const hex = /^#(?:[0-9a-f]{6}|[0-9a-f]{8})$/i
const closers: Record<string, keyof Styles> = {
  c: 'color',
  color: 'color',
  size: 'size',
  b: 'bold',
  u: 'underline',
  outline: 'outline',
  link: 'link',
}
const entities: Record<string, string> = { '&lt;': '<', '&gt;': '>', '&amp;': '&' }
const codes: Record<string, string> = { '<': '&lt;', '>': '&gt;', '&': '&amp;' }

/** The style that a tag begins; `rest` is what follows its name. */
function open(name: string, rest: string): Open | undefined {
  const value = rest.startsWith('=') ? rest.slice(1).trim() : undefined
  if (name === 'color' && value && hex.test(value)) return { kind: 'color', value }
  if (name === 'size' && value && /^\d{1,3}$/.test(value)) return { kind: 'size', value: Number(value) }
  if (name === 'b' && !rest) return { kind: 'bold', value: true }
  if (name === 'u' && !rest) return { kind: 'underline', value: true }
  if (name === 'outline') {
    const [, color, width = '2'] = /^color\s?=\s?(#\w+)(?:\s+width\s?=\s?(\d+))?$/.exec(rest) ?? []
    if (color && hex.test(color)) return { kind: 'outline', value: { color, width: Number(width) } }
  }
  if (name === 'link' && value) {
    const [handler = '', ...param] = value.split(':')
    return { kind: 'link', value: { handler, param: param.join(':') } }
  }
  return undefined
}

/**
 * Reads `<color=#rrggbb>` (closed by `</color>` or `</c>`), `<size=20>`, `<b>`, `<u>`, `<outline color=#rrggbb width=2>`,
 * `<link=handler:param>`, `<img src='name' />` and `<br/>`. Anything else in angle brackets is text.
 */
export function parseMarkup(markup: string): Run[] {
  const runs: Run[] = []
  const opened: Open[] = []
  let text = ''
  const flush = (image?: string) => {
    const style = Object.fromEntries(opened.map(o => [o.kind, o.value])) as Partial<Styles>
    if (text) runs.push({ ...style, text })
    if (image) runs.push({ ...style, text: '', image })
    text = ''
  }
  /** Answers false for what is no tag. */
  const take = (inside: string): boolean => {
    const [, end, word = '', rest = ''] = /^(\/?)([a-z]+)(.*)$/is.exec(inside.trim()) ?? []
    const name = word.toLowerCase()
    if (end) {
      const at = rest ? -1 : opened.findLastIndex(o => o.kind === closers[name])
      if (at >= 0) flush()
      return at >= 0 && opened.splice(at, 1).length > 0
    }
    if (name === 'br' && /^\s*\/?$/.test(rest)) {
      text += '\n'
      return true
    }
    const image = name === 'img' ? /^\s+src\s?=\s?(['"])([^'"]+)\1\s*\/?$/.exec(rest)?.[2] : undefined
    const style = image ? undefined : open(name, rest.trim())
    if (!image && !style) return false
    flush(image)
    if (style) opened.push(style)
    return true
  }
  for (const part of markup.split(/(<[^<>]*>)/)) {
    if (part.startsWith('<') && part.endsWith('>') && take(part.slice(1, -1))) continue
    text += part.replace(/&(?:lt|gt|amp);/g, entity => entities[entity] ?? entity)
  }
  flush()
  return runs
}

/** What a reader sees of a marked-up text. */
export function plainText(markup: string): string {
  return parseMarkup(markup)
    .map(run => run.text)
    .join('')
}

/** Makes a text from outside show exactly as it is inside markup. */
export function escapeMarkup(text: string): string {
  return text.replace(/[<>&]/g, char => codes[char] ?? char)
}
