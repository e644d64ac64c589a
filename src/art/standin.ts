import { type Look, log, type StandIn } from '#engine'
import { described, isKnownFolder, unnamed } from './catalog.ts'
import { images } from './images.ts'
import { type Picture, placeholder } from './looks.ts'
import { subjectOf, subjectsKnown } from './subjects.ts'

/** Its frames are in every other atlas too. */
const SHARED_ATLAS = 'ui/public'
/** "icon/Item_1_xiao" is the small form of "icon/Item_1". */
const SMALL_ENDING = /_xiao$/
const SMALL_ICON_SIZE = 34

/** Kinds that are nothing without their text. */
const captioned = new Set(['word', 'stamp', 'seal', 'medal', 'skill'])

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

function fromTables(folder: string, name: string): Picture | undefined {
  if (!isKnownFolder(folder)) return undefined
  return described(folder, name) ?? (folder.startsWith('ui/') ? described(SHARED_ATLAS, name) : undefined)
}

function pictureOf(folder: string, name: string): Picture {
  const named = fromTables(folder, name)
  if (named) return named
  if (folder === 'icon' && SMALL_ENDING.test(name)) {
    return { ...pictureOf(folder, name.replace(SMALL_ENDING, '')), width: SMALL_ICON_SIZE, height: SMALL_ICON_SIZE }
  }
  const draw = images[folder]
  const drawn = draw?.(name, subjectOf(`${folder}/${name}`))
  if (drawn) return drawn
  if (draw && !subjectsKnown()) return placeholder()
  if (draw || isKnownFolder(folder))
    return unnamed(`${folder}${folder.startsWith('ui/') ? '#' : '/'}${name}`, placeholder())
  log.warn(`no file in assets/art knows the atlas or folder "${folder}", in which "${name}" is looked for`)
  return placeholder()
}

/**
 * How a picture looks that no file exists for: a frame of an atlas ("ui/public", "btn_common_yellow") or an image
 * ("icon", "1001"). Every name but the empty one shows something; one that nobody described is named in the log.
 */
export function standIn(folder: string, name: string): StandIn | undefined {
  if (!name) return undefined
  const { width, height, look, borders = bordersOf(look, width, height) } = pictureOf(folder, name)
  if (captioned.has(look.kind) && !look.text) log.warn(`"${name}" of "${folder}" has an empty caption`)
  return { width, height, look, borders }
}
