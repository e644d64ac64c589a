import { readdirSync } from 'node:fs'

/** The id of every prefab, such as "prefab/tips/Alert". */
export function allPrefabs() {
  return readdirSync('assets/prefab', { recursive: true, encoding: 'utf8' })
    .filter(file => file.endsWith('.tsx'))
    .map(file => `prefab/${file.slice(0, -'.tsx'.length).replaceAll('\\', '/')}`)
    .sort()
}
