// node scripts/manifest.mjs FOLDER VERSION ADDRESS: describes a build for the update of phones. Put the folder on the
// update server, under ADDRESS/VERSION/, and into the app: there, "hotupdate/project.manifest" says what it holds.
import { createHash } from 'node:crypto'
import { mkdirSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { pathToFileURL } from 'node:url'

const PROJECT = 'project.manifest'
const VERSION = 'version.manifest'
const IN_APP = `hotupdate/${PROJECT}`

/** Writes the manifests of the version that lies in a folder. Zip archives are unpacked on the phone.
 * @param {string} folder
 * @param {string} version
 * @param {string} address */
export function describeVersion(folder, version, address) {
  const files = readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .map(file => file.replaceAll('\\', '/'))
    .filter(path => ![PROJECT, VERSION, IN_APP].includes(path) && statSync(join(folder, path)).isFile())
    .sort()
    .map(path => {
      const bytes = readFileSync(join(folder, path))
      const md5 = createHash('md5').update(bytes).digest('hex')
      return { path, md5, size: bytes.length, compressed: path.endsWith('.zip') }
    })
  const packageUrl = `${address.replace(/\/+$/, '')}/${version}/`
  const head = {
    version,
    packageUrl,
    remoteManifestUrl: packageUrl + PROJECT,
    remoteVersionUrl: packageUrl + VERSION,
  }
  mkdirSync(join(folder, 'hotupdate'), { recursive: true })
  writeFileSync(join(folder, VERSION), JSON.stringify(head))
  for (const path of [PROJECT, IN_APP]) writeFileSync(join(folder, path), JSON.stringify({ ...head, files }))
}

if (import.meta.url === pathToFileURL(process.argv[1] ?? '').href) {
  const [folder, version, address] = process.argv.slice(2)
  if (!folder || !version || !address) {
    console.error('node scripts/manifest.mjs FOLDER VERSION ADDRESS')
    process.exit(1)
  }
  describeVersion(folder, version, address)
}
