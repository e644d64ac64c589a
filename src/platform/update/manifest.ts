import { isRecord } from '#utils/record.ts'
import { isVersion } from '#utils/versions.ts'

/** One file of a version. */
export interface ManifestFile {
  /** Below the version's folder on the server, and below the game's on the phone. */
  readonly path: string
  /** Digest of the file as it comes. */
  readonly md5: string
  readonly size: number
  /** It is a zip archive; what is in it takes its place. */
  readonly compressed: boolean
}

/** What a version consists of, and where it and later ones come from. */
export interface Manifest {
  readonly version: string
  /** Address of the version's folder, with a "/" at its end. */
  readonly packageUrl: string
  /** Addresses of the newest "project.manifest" and "version.manifest". */
  readonly remoteManifestUrl: string
  readonly remoteVersionUrl: string
  readonly files: readonly ManifestFile[]
}

export const toText = (bytes: Uint8Array): string => new TextDecoder().decode(bytes)
export const toBytes = (text: string): Uint8Array => new TextEncoder().encode(text)

/** Whether a path from outside stays in the folder that it is joined to, on every kind of phone. */
export function staysInside(path: string): boolean {
  return !/[\\:\p{Cc}]/u.test(path) && path.split('/').every(name => !['', '.', '..'].includes(name))
}

/** Reads "version.manifest", or the version of any other. */
export function readVersion(bytes: Uint8Array): string {
  const { version } = members(bytes)
  if (typeof version !== 'string' || !isVersion(version)) throw new Error('a manifest without a version')
  return version
}

/** Reads "project.manifest". One wrong entry spoils the whole. */
export function readManifest(bytes: Uint8Array): Manifest {
  const { packageUrl, remoteManifestUrl, remoteVersionUrl, files } = members(bytes)
  if (
    !isAddress(packageUrl) ||
    !packageUrl.endsWith('/') ||
    !isAddress(remoteManifestUrl) ||
    !isAddress(remoteVersionUrl)
  )
    throw new Error('a manifest without its addresses')
  if (!Array.isArray(files)) throw new Error('a manifest without files')
  return { version: readVersion(bytes), packageUrl, remoteManifestUrl, remoteVersionUrl, files: files.map(readFile) }
}

function members(bytes: Uint8Array): Record<string, unknown> {
  const read: unknown = JSON.parse(toText(bytes))
  if (!isRecord(read)) throw new Error('a manifest that is no object')
  return read
}

function isAddress(value: unknown): value is string {
  return typeof value === 'string' && URL.canParse(value)
}

function readFile(entry: unknown): ManifestFile {
  const { path, md5, size, compressed } = isRecord(entry) ? entry : {}
  if (typeof path !== 'string' || !staysInside(path)) throw new Error(`"${path}" leaves the folder of the update`)
  if (typeof md5 !== 'string' || typeof size !== 'number' || !(size >= 0)) throw new Error(`"${path}" has no checksum`)
  return { path, md5: md5.toLowerCase(), size, compressed: compressed === true }
}
