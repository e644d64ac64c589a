import type { Look, StandIn } from '#engine'
import { frames, type Traits } from './frames.ts'
import { images, layer } from './images.ts'
import { cinnabar, gold, indigo, jade, quality } from './style.ts'
import { subjectOf } from './subjects.ts'
import { captionOf } from './words.ts'

/** Colour words at the end of names, as qualities or as dyes. */
const tones: Readonly<Record<string, number | string>> = {
  bai: 1,
  hui: '#928a7e',
  lv: 2,
  green: jade.base,
  lan: 3,
  blue: indigo.base,
  zi: 4,
  zhi: 4,
  cheng: 5,
  huang: 5,
  yellow: gold.base,
  hong: 6,
  red: cinnabar.base,
}
const toneWord = new RegExp(`(${Object.keys(tones).join('|')})\\d*$`)

/** Letters of the digit sheets whose names are not the letters themselves. */
const glyphs: Readonly<Record<string, string>> = {
  dian: '.',
  douhao: ',',
  w: '万',
  wan: '万',
  y: '亿',
  m: '分',
  f: '秒',
  c: '暴',
  10: '+',
}

/** Rims that don't stretch, by kind, as shares of the height; flat ones only keep their ends. */
const rims: Readonly<Record<string, number>> = {
  panel: 0.2,
  button: 0.32,
  tab: 0.29,
  row: 0.17,
  card: 0.12,
  veil: 0.25,
  choice: 0.22,
  bubble: 0.36,
}
const ends: Readonly<Record<string, number>> = { plate: 0.25, bar: 0.09, divider: 0.3, ribbon: 0.16 }

function bordersOf({ kind, size = 0, variant }: Look, width: number, height: number): StandIn['borders'] {
  const end = Math.ceil((ends[kind] ?? 0) * width)
  if (end && !(kind === 'ribbon' && variant !== 2)) return [end, 0, end, 0]
  const rim = Math.ceil((rims[kind] ?? 0) * Math.min(width, height))
  if (!rim || (kind === 'veil' && variant === 1)) return undefined
  return kind === 'panel' && size ? [rim, size + 14, rim, rim] : [rim, rim, rim, rim]
}

function toneOf(name: string, mark: string | undefined, { by, dye, color }: Traits): string | undefined {
  const word = mark ?? (dye && toneWord.exec(name)?.[1])
  const tone = word === undefined ? undefined : (by?.[word] ?? tones[word] ?? (Number(word) || undefined))
  return typeof tone === 'number' ? quality(tone)[dye ?? 'frame'] : (tone ?? color)
}

function frameLook(name: string): StandIn | undefined {
  for (const [names, form, traits = {}] of frames) {
    const found = names.exec(name)
    if (!found) continue
    const { q, t } = found.groups ?? {}
    const [kind = '', box = ''] = form.split(' ')
    const [width = 0, height = 0] = box.split('x').map(Number)
    const said = traits.text === 'say' ? captionOf(name) : (traits.says?.[q ?? ''] ?? traits.text)
    const { accent, size, variant } = traits
    const look: Look = {
      kind,
      color: toneOf(name, q, traits),
      accent,
      text: t ? (glyphs[t] ?? t) : said,
      size,
      variant,
    }
    const room = width || Math.round((said?.length || 1) * height * 0.84 + height * 0.2)
    return { width: room, height, look, borders: bordersOf(look, room, height) }
  }
  return undefined
}

/**
 * How a picture looks that no file exists for: a frame of an atlas ("ui/public", "btn_common_yellow") or an image
 * ("icon", "1001"). Every name exists but the empty one.
 */
export function standIn(path: string, frame: string): StandIn | undefined {
  if (!frame) return undefined
  if (path.startsWith('bgs/')) return layer(path.slice(4), frame)
  return images[path]?.(frame, subjectOf(`${path}/${frame}`)) ?? frameLook(frame)
}
