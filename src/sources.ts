import { type Piece, sources } from '#engine'
import { figureAt } from './art/figures.ts'
import { fontAt } from './art/fonts.ts'
import { particlesAt } from './art/particles.ts'
import { pictureAt } from './art/pictures.ts'
import { jsonAt } from './platform/jsonFiles.ts'
import { importWithRetry } from './platform/reimport.ts'

interface PrefabFile {
  default: Piece
}

/** Players' builds have none of the developers' sheets and of the windows of a test fight. */
const prefabs =
  import.meta.env.MODE === 'production'
    ? import.meta.glob<PrefabFile>([
        '/assets/prefab/**/*.tsx',
        '!/assets/prefab/dev/**',
        '!/assets/prefab/pauseView/{ChoosePass,DebugInfo,FastSet,TestInfos}.tsx',
      ])
    : import.meta.glob<PrefabFile>('/assets/prefab/**/*.tsx')

export const hasPrefab = (path: string): boolean => `/assets/${path}.tsx` in prefabs

/** Tells the engine where the game's assets lie. Each prefab comes as a file of its own, with its classes. */
export function useSources(): void {
  sources.standIn = pictureAt
  sources.spine = figureAt
  sources.particles = particlesAt
  sources.prefab = path => {
    const load = prefabs[`/assets/${path}.tsx`]
    return load && importWithRetry(load).then(file => file.default)
  }
  sources.json = jsonAt
  sources.font = fontAt
  sources.bytes = async path => {
    // its name stays the same in all releases: the browser has to ask whether what it kept is still the newest
    const answer = await fetch(`${import.meta.env.BASE_URL}${path}.bin`, { cache: 'no-cache' })
    if (!answer.ok) throw new Error(`status ${answer.status}`)
    return new Uint8Array(await answer.arrayBuffer())
  }
}
