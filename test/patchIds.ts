import { readdirSync, readFileSync } from 'node:fs'
import { playerPatches } from '#utils/optData.ts'

/** The text of every source file in a folder of the project. */
export function sourcesIn(folder: string): string[] {
  return readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter(file => /\.tsx?$/.test(file))
    .map(file => readFileSync(`${folder}/${file}`, 'utf8'))
}

const OFFERED_OR_READ = /(?:offerForPatches\(\s*|dataChange(?:\?\.)?\['?)(\d+)/g

let featureIds: Set<string> | undefined

/** Whether some code of the client takes the patches under this id. Most models load late, so their sources are read. */
export function isPatchTaken(id: string): boolean {
  if (playerPatches.has(id)) return true
  featureIds ??= new Set(
    sourcesIn('src').flatMap(source => [...source.matchAll(OFFERED_OR_READ)].map(([, taken = '']) => taken)),
  )
  return featureIds.has(id)
}
