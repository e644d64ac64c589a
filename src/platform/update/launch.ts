import { log, platform } from '#engine'
import { Global } from '#src/Global.ts'
import { isOlder } from '#utils/versions.ts'
import { type Native, native } from '../native.ts'
import { readVersion } from './manifest.ts'
import { ownFile, places, takeNext } from './store.ts'

/** The manifest among the files that the app brings along. */
export const OWN_MANIFEST = 'hotupdate/project.manifest'
/** Where the folders of the last update are stored, as a JSON list. */
export const SEARCH_PATHS = 'HotUpdateSearchPaths'

/** The first thing that an app does, before it looks for any script or asset: gives its pieces, and takes the update. */
export function launchNative(pieces: Partial<Native>): void {
  Global.isNative = true
  Object.assign(native, pieces)
  try {
    takeNext()
    dropOutdated()
    native.searchPaths = searchPaths()
  } catch (cause) {
    log.error('the update could not be taken', cause)
    native.searchPaths = native.initialPaths
  }
}

/** An app from the store may be newer than what updates have brought to the one before it. */
function dropOutdated(): void {
  const own = versionAt(ownFile(OWN_MANIFEST))
  const updated = versionAt(places.manifest)
  if (own && (!updated || isOlder(updated, own))) native.files.clear(places.storage)
}

function versionAt(path: string | undefined): string | undefined {
  const manifest = path && native.files.read(path)
  try {
    return manifest ? readVersion(manifest) : undefined
  } catch {
    return undefined
  }
}

/** A phone may have moved the folders since they were stored: those of today are always among them. */
function searchPaths(): string[] {
  const stored: unknown = JSON.parse(platform.storage.get(SEARCH_PATHS) ?? 'null')
  return Array.isArray(stored)
    ? [...new Set([places.files, ...stored.map(String), ...native.initialPaths])]
    : [...native.initialPaths]
}
