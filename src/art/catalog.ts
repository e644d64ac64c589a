import { log, type SpineData } from '#engine'
import type { Light } from './lights.ts'
import type { Picture } from './looks.ts'
import type { Sparks } from './particles.ts'
import type { Spell } from './spell/spell.ts'

type Named<T> = Readonly<Record<string, T>>

/** Folders of single images. */
type ImageFolder = 'icon' | 'imgs' | 'others' | 'bgs' | 'painting' | 'tiandao' | 'yibao' | 'heroname' | 'roleBig'
export type PictureFolder = ImageFolder | `${ImageFolder | 'ui' | 'activitys'}/${string}` | 'activitys'

/** What one feature shows, by atlas or folder and by name: the default export of its file in `assets/art`. */
export type Art = { readonly [folder in PictureFolder]?: Named<Picture> } & {
  /** Particle files, which lie among the effects. */
  readonly particles?: Named<Sparks>
  readonly effect?: Named<Light | Spell | SpineData>
  /** Titles under a player's name; any other has a stand-in. */
  readonly headTitles?: Named<SpineData>
  /** The font families that stand in for a font without a file. */
  readonly ttf?: Named<string>
}

/** By the name of the feature's file. */
export const tables = import.meta.glob<Art>('/assets/art/*.ts', { import: 'default', eager: true })

/** Which files name something in a folder. Listed at first use. */
const filesByFolder = new Map<string, string[]>()

function filesOf(folder: string): string[] {
  let files = filesByFolder.get(folder)
  if (!files) {
    files = Object.keys(tables).filter(file => Object.hasOwn(tables[file] ?? {}, folder))
    filesByFolder.set(folder, files)
  }
  return files
}

export const isKnownFolder = (folder: string): folder is PictureFolder => filesOf(folder).length > 0

/** What the tables say about a name. Two features must not describe the same one: one would restyle the other. */
export function described<F extends keyof Art>(folder: F, name: string): NonNullable<Art[F]>[string] | undefined
export function described(folder: keyof Art, name: string) {
  const files = filesOf(folder).filter(file => Object.hasOwn(tables[file]?.[folder] ?? {}, name))
  if (files.length > 1) log.warn(`"${name}" of "${folder}" is described twice: in ${files.join(' and ')}`)
  return tables[files[0] ?? '']?.[folder]?.[name]
}

/** Names in the log what no table describes, and answers what shows in its place. */
export function unnamed<T>(src: string, fallback: T): T {
  log.warn(`"${src}" has no look: describe it in its feature's file in assets/art`)
  return fallback
}
