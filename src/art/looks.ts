// The looks that a feature's table in assets/art gives its pictures. `npm run shots -- prefab/dev/Looks` shows them all.
import type { PaintedLook, Painter } from './paint/brush.ts'
import type { Motif } from './paint/emblems.ts'
import type { Place } from './paint/large/grounds/index.ts'
import { type Mood, moods } from './paint/moods.ts'
import type { Sign } from './paint/signs.ts'
import { gold, ink, paper } from './style.ts'

export type { Art } from './catalog.ts'
export { light } from './lights.ts'

export interface Picture {
  readonly width: number
  readonly height: number
  readonly look: PaintedLook
  /** Rims that don't stretch when it is drawn sliced; most kinds know their own. */
  readonly borders?: readonly [left: number, top: number, right: number, bottom: number]
}

/** What every look takes. A sprite without a size of its own gets `w` and `h`; squares need only `w`. */
export interface Options extends Pick<PaintedLook, 'color' | 'accent' | 'text' | 'over'>, Pick<Picture, 'borders'> {
  readonly w?: number
  readonly h?: number
}

function picture(kind: string, width: number, height: number, options: Options, more?: Partial<PaintedLook>): Picture {
  const { w = width, h = width === height ? w : height, borders, color, accent, text, over } = options
  return { width: w, height: h, borders, look: { kind, color, accent, text, over, ...more } }
}

/** Several names at once: `...each([1, 2, 3], n => [`tag${n}`, ribbon(`${n}阶`)])`. */
export const each = <T>(list: Iterable<T>, entry: (item: T, index: number) => readonly [string, Picture]) =>
  Object.fromEntries([...list].map(entry))

/** A name for each quality from 1 on, by its ending; an empty ending skips a quality. */
export function byQuality(prefix: string, endings: readonly (string | number)[], look: (grade: number) => Picture) {
  return Object.fromEntries(
    endings.flatMap((end, i) => (end === '' ? [] : [[`${prefix}${end}`, look(i + 1)] as const])),
  )
}

/** The frames of a number sheet: 0 to 9, and `more` glyphs by the endings of their names. */
export function digits(prefix: string, options: Options, more: Readonly<Record<string, string>> = {}) {
  const glyphs = [...[...'0123456789'].map(digit => [digit, digit] as const), ...Object.entries(more)]
  return each(glyphs, ([ending, glyph]) => [`${prefix}${ending}`, word(glyph, options)])
}

// Grounds, to be drawn sliced

/** A sheet of paper with ornaments in its corners; `head` is the height of a window's title band. */
export const panel = (o: Options & { head?: number; plain?: boolean } = {}) =>
  picture('panel', 160, 160, o, { size: o.head, variant: o.plain ? 0 : 1 })
export const row = (o: Options & { chosen?: boolean } = {}) =>
  picture('row', 200, 80, o.chosen ? { color: gold.pale, accent: gold.base, ...o } : o, { variant: o.chosen ? 1 : 0 })
/** One of several pages. The chosen tab is gold in every window; `letters` says which ones have to be read on it. */
export const tab = (
  letters: 'light' | 'dark',
  o: Pick<Options, 'w' | 'h' | 'text'> & { chosen?: boolean; locked?: boolean } = {},
) => picture('tab', 132, 48, o, { variant: o.chosen ? 1 : o.locked ? 2 : 0, size: letters === 'dark' ? 1 : 0 })
export const button = (color: string, o: Options & { disabled?: boolean } = {}) =>
  picture('button', 168, 58, { color, ...o }, { variant: o.disabled ? 1 : 0 })

const PLATE_ENDS = { fading: 0, round: 1, fadingRight: 2 }
/** Dark ground behind light text; `opacity` in percent. */
export const plate = (o: Options & { opacity?: number; ends?: keyof typeof PLATE_ENDS } = {}) =>
  picture('plate', 200, 36, o, { size: o.opacity, variant: PLATE_ENDS[o.ends ?? 'fading'] })
/** One colour over what lies behind, with corners of a `radius`; `opacity` in percent. */
export const veil = (o: Options & { opacity?: number; radius?: number | 'round' } = {}) =>
  picture('veil', 40, 40, o, { size: o.opacity, variant: o.radius === 'round' ? 1 : o.radius })

const BUBBLE_TAILS = { none: 0, left: 1, middle: 2 }
export const bubble = (o: Options & { tail?: keyof typeof BUBBLE_TAILS } = {}) =>
  picture('bubble', 120, 70, o, { variant: BUBBLE_TAILS[o.tail ?? 'none'] })
export const divider = (o: Options & { lozenge?: boolean } = {}) =>
  picture('divider', 300, 12, o, { variant: o.lozenge ? 1 : 0 })
/** An empty frame around what is chosen. */
export const choice = (o: Options & { round?: boolean } = {}) =>
  picture('choice', 96, 96, o, { variant: o.round ? 1 : 0 })
/** The groove of a progress bar, and its filling. */
export const groove = (o: Options = {}) => picture('bar', 90, 16, o)
export const bar = (color: string, o: Options = {}) => picture('bar', 84, 12, { color, ...o }, { variant: 1 })

// Frames of items, heads and cards. An `open` one lies over its picture.

const frame =
  (kind: string, width: number, height: number) =>
  (color: string, o: Options & { open?: boolean } = {}) =>
    picture(kind, width, height, { color, ...o }, { variant: o.open ? 1 : 0 })

export const cell = (color: string, o: Options = {}) => picture('cell', 90, 90, { color, ...o })
/** A cell with nothing in it. */
export const slot = (o: Options = {}) => picture('cell', 86, 86, o, { variant: 1 })
export const hoop = frame('hoop', 90, 90)
export const octagon = frame('soul', 120, 120)
export const card = frame('card', 150, 200)

// Words

/** Brush letters, as wide as they need; `upright` writes them downwards. */
export function word(text: string, o: Options & { upright?: boolean } = {}): Picture {
  const size = (o.upright ? o.w : o.h) ?? 34
  const length = Math.round([...text].length * size * 0.84 + size * 0.2)
  const box = o.upright ? { w: size, h: length } : { w: length, h: size }
  return picture('word', 0, 0, { ...box, text, ...o }, { variant: o.upright ? 1 : 0 })
}
/** Tags: a lozenge, a flag on the left edge, a band across the upper left corner. Without a text they carry a label. */
export const tag = (color: string, o: Options = {}) => picture('ribbon', 68, 24, { color, ...o }, { variant: 2 })
export const flag = (color: string, o: Options = {}) => picture('ribbon', 76, 28, { color, ...o })
export const corner = (color: string, o: Options = {}) => picture('ribbon', 54, 54, { color, ...o }, { variant: 1 })
export const stamp = (text: string, o: Options = {}) => picture('stamp', 96, 64, { text, ...o })
/** A small seal with a character or two. */
export const seal = (text: string, o: Options & { square?: boolean } = {}) =>
  picture('seal', 40, 40, { text, ...o }, { variant: o.square ? 1 : 0 })
/** A seal that carries a label: levels, floors. */
export const disc = (color: string, o: Options = {}) => picture('seal', 52, 52, { color, text: ' ', ...o })
export const medal = (text: string, o: Options = {}) => picture('medal', 46, 54, { text, ...o })
/** A character among brush strokes: skills, buffs, talents. */
export const rune = (text: string, o: Options & { square?: boolean } = {}) =>
  picture('skill', 76, 76, { text, ...o }, { size: o.square ? 1 : 0, variant: (text.codePointAt(0) ?? 0) % 97 })
/** The same with a thing in place of the character. */
export const sigil = (motif: Motif, o: Options = {}) => picture('sigil', 76, 76, o, { motif })

// Signs and motifs: by name, or as SVG paths of the feature's own

export const mark = (sign: Sign, o: Options = {}) => picture('mark', 30, 30, o, { sign })
/** A round button. */
export const knob = (sign: Sign | undefined, o: Options = {}) => picture('knob', 44, 44, o, { sign })
/** A drop of colour. */
export const badge = (o: Options & { sign?: Sign } = {}) => picture('badge', 22, 22, o, { sign: o.sign })

const STARS = { gold: 0, empty: 1, red: 2 }
export const star = (kind: keyof typeof STARS = 'gold', o: Options = {}) =>
  picture('star', 26, 26, o, { variant: STARS[kind] })
/** A thing; in an item's cell, `text` is the character on a small seal that tells it from others with the same motif. */
export const item = (motif: Motif, o: Options = {}) => picture('item', 74, 74, o, { motif })
/** A thing on a round ground: entries of menus. `accent` is the colour of the thing. */
export const medallion = (motif: Motif, o: Options = {}) => picture('medallion', 72, 72, o, { motif })
/** The head of a person or a beast; the same `seed` gives the same one. */
export const portrait = (seed: number, o: Options = {}) => picture('portrait', 94, 94, o, { variant: seed })
/** Head and shoulders of somebody who is described in assets/role, by the name there. */
export const bust = (name: string, o: Options = {}) => picture('bust', 94, 94, { ...o, text: name })

/** What a hero holds, if that is his artifact. */
export const artifact = (owner: string, o: Options = {}) => picture('artifact', 74, 74, { ...o, text: owner })

/** A treasure that a team fires as its ultimate, by its key. One without a drawing shows its motif. */
export const treasure = (key: string, motif: Motif, o: Options = {}) =>
  picture('treasure', 74, 74, { ...o, text: key }, { motif })

/** Somebody from head to foot, drawn for this size. */
export const fullLength = (name: string) => picture('fullLength', 460, 460, { text: name })

const LIKENESSES = { card: [1, 150, 200], head: [2, 94, 94] } as const
/** A beast that is described in assets/role, as its figure looks. */
export function likeness(name: string, view: keyof typeof LIKENESSES): Picture {
  const [variant, width, height] = LIKENESSES[view]
  return picture('likeness', width, height, { text: name }, { variant })
}
export const beast = (seed: number, o: Options & { tame?: boolean } = {}) =>
  picture('beast', 94, 94, o, { variant: seed, size: o.tame ? 1 : 0 })

// Scenes

export type Building = 'hall' | 'palace' | 'pavilion' | 'pagoda' | 'shop' | 'dark'
export const house = (building: Building, o: Options = {}) => picture('house', 170, 160, { text: building, ...o })

/** A landscape that fills the screen. `over` paints the feature's own things into it; another `seed` moves its hills. */
export const scene = (mood: keyof typeof moods | Mood, o: Options & { seed?: number } = {}) =>
  picture('scene', 1680, 720, o, { mood: typeof mood === 'string' ? moods[mood] : mood, size: o.seed ?? 1 })

/** The inside of a hall, filling the screen: columns in `color`, light in `accent`. */
export const room = (o: Options = {}) => picture('room', 1680, 720, o)

const LAYERS = ['sky', 'far', 'middle', 'clouds', 'floor', 'front'] as const
/**
 * The scrolling ground of a fight, for a folder of its own: `'bgs/kunlun': battleground('kunlun')`. Its composition stands
 * under that name in `#art/paint/large/grounds`.
 */
export const battleground = (place: Place) =>
  each(LAYERS, layer => [layer, picture('ground', 1600, 720, { text: `${place} ${layer}` })])

/** A picture that the feature paints itself, with the brushes of `#art/paint/`. */
export const painting = (w: number, h: number, painter: Painter, o: Options = {}) =>
  picture('blank', w, h, { over: painter, ...o })

/** A kind that has a painter among the shared ones, but no function here. */
export const painted = (kind: 'logo' | 'seascape' | 'city' | 'face', o: Options) => picture(kind, 48, 48, o)

/** Shows where a name has no look. */
export const placeholder = (): Picture => row({ w: 100, h: 100, color: paper.aged, accent: ink.faint })
