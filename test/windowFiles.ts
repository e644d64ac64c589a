import { mkdirSync, readdirSync, rmSync, writeFileSync } from 'node:fs'
import { allPrefabs } from '../scripts/prefabs.mjs'

const FOLDER = 'test/.windows'
/** Of the prefabs that lie in no folder. */
const TOP = 'top'

/**
 * Writes one test file for each folder of prefabs, which opens all of them and tries whether they stay true. Files run
 * side by side, and `npm test -- shop` takes the shop's windows along. They are never committed.
 */
export function writeWindowTests(): void {
  const idsByFile = new Map<string, string[]>()
  for (const id of allPrefabs()) {
    const [, folder, name] = id.split('/')
    const file = `${name ? folder : TOP}.test.ts`
    idsByFile.set(file, [...(idsByFile.get(file) ?? []), id])
  }
  mkdirSync(FOLDER, { recursive: true })
  for (const file of readdirSync(FOLDER)) if (!idsByFile.has(file)) rmSync(`${FOLDER}/${file}`, { force: true })
  for (const [file, ids] of idsByFile) {
    const list = JSON.stringify(ids)
    const code = `import { testStaysTrue } from '#test/staysTrue.ts'
import { testWindows } from '#test/windows.ts'

await testWindows(${list})
await testStaysTrue(${list})
`
    writeFileSync(`${FOLDER}/${file}`, code)
  }
}
