import { unzipSync } from 'fflate'
import { native } from '../native.ts'
import { type ManifestFile, staysInside, toBytes, toText } from './manifest.ts'

/** Where updates lie on the phone. Folders end in "/". */
export const places = {
  get storage(): string {
    return `${native.writablePath || '/'}remote1-asset/`
  },
  /** Describes the version that is in force. */
  get manifest(): string {
    return `${places.storage}project.manifest`
  },
  /** What updates have brought: the game looks here before it looks into the app. */
  get files(): string {
    return `${places.storage}files/`
  },
  /** The next version: files, and for each entry of its manifest a note that it is there. */
  get next(): string {
    return `${places.storage}next/`
  },
}

/** Full path of a file that the app brought along. */
export function ownFile(path: string): string | undefined {
  return native.initialPaths.map(folder => folder + path).find(file => native.files.read(file))
}

/** The next version's manifest, under this name only once all of it is there. */
const COMPLETE = 'project.manifest'
const PLAN = 'plan'

/** What an interrupted download has left serves the same version only. */
export function beginNext(plan: Uint8Array): void {
  const { files } = native
  const left = files.read(places.next + PLAN)
  if (left && toText(left) === toText(plan)) return
  files.clear(places.next)
  files.write(places.next + PLAN, plan)
}

export function hasNext({ path, md5 }: ManifestFile): boolean {
  const note = native.files.read(`${places.next}notes/${path}`)
  return note !== undefined && toText(note) === md5
}

export function storeNext({ path, md5, compressed }: ManifestFile, bytes: Uint8Array): void {
  const found = compressed ? unpack(path, bytes) : [[path, bytes] as const]
  for (const [name, content] of found) native.files.write(`${places.next}files/${name}`, content)
  native.files.write(`${places.next}notes/${path}`, toBytes(md5))
}

/** What is in an archive, with the paths that it gets beside it. */
function unpack(archive: string, bytes: Uint8Array): (readonly [path: string, content: Uint8Array])[] {
  const folder = archive.slice(0, archive.lastIndexOf('/') + 1)
  const members = Object.entries(unzipSync(bytes)).filter(([name]) => !name.endsWith('/'))
  const astray = members.find(([name]) => !staysInside(name))
  if (astray) throw new Error(`"${astray[0]}" leaves the folder of the update`)
  return members.map(([name, content]) => [folder + name, content])
}

/** From now on the next launch takes it. */
export function completeNext(): void {
  native.files.move(places.next + PLAN, places.next + COMPLETE)
}

/** Puts a complete next version in its place. Its manifest goes last: an interrupted launch is made up for by the next. */
export function takeNext(): void {
  const { files } = native
  const manifest = places.next + COMPLETE
  if (!files.read(manifest)) return
  for (const path of files.list(`${places.next}files/`)) files.move(`${places.next}files/${path}`, places.files + path)
  files.move(manifest, places.manifest)
  files.clear(places.next)
}
