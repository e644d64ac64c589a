import { parsePictures, parseSpine, type SpineData } from '#engine'
import { described, unnamed } from './catalog.ts'
import { effectAt } from './effects.ts'
import { honourAt } from './honour.ts'
import { light } from './lights.ts'
import { roleAt } from './roles.ts'
import { spellAt } from './spell/spell.ts'

/** Drawn figures as the editor exports them: "role/houyi" is houyi_ske.json, houyi_tex.json and houyi_tex.png there. */
const skeletons = import.meta.glob('/assets/{role,roleBig,effect,headFrames,headTitles}/**/*_ske.json', {
  import: 'default',
})
const tables = import.meta.glob('/assets/{role,roleBig,effect,headFrames,headTitles}/**/*_tex.json', {
  import: 'default',
})
const sheets = import.meta.glob<string>('/assets/{role,roleBig,effect,headFrames,headTitles}/**/*_tex.png', {
  query: '?url',
  import: 'default',
})

/** The skeleton at a path. Where nothing was drawn yet, a stand-in plays: every path has one. */
export function figureAt(path: string): SpineData | Promise<SpineData> {
  const skeleton = skeletons[`/assets/${path}_ske.json`]
  const table = tables[`/assets/${path}_tex.json`]
  const sheet = sheets[`/assets/${path}_tex.png`]
  if (!skeleton || !table || !sheet) return standInAt(path)
  return Promise.all([skeleton(), table(), sheet()]).then(([bones, places, file]) => {
    const pictures = parsePictures(places, path, file)
    return parseSpine(bones, path, name => pictures.get(name), missing(standInAt(path)))
  })
}

const UNNAMED_EFFECT = light('glow')

export function standInAt(path: string): SpineData {
  if (/^role(Big)?\//.test(path)) return roleAt(path)
  if (/^headTitles\//.test(path)) return described('headTitles', path.replace('headTitles/', '')) ?? honourAt(path)
  if (/^headFrames\//.test(path)) return honourAt(path)
  const effect = described('effect', path.replace(/^effect\//, '')) ?? unnamed(path, UNNAMED_EFFECT)
  if ('bones' in effect) return effect
  return 'move' in effect ? spellAt(path, effect) : effectAt(path, effect)
}

/** What a drawn figure lacks takes its time and tells its events all the same; only nothing moves. */
function missing(other: SpineData): SpineData['missing'] {
  return (name, loop) => {
    const known = other.animations.find(animation => animation.name === name)
    const played = known ?? other.missing?.(name, loop)
    return played && { ...played, bones: [], slots: [] }
  }
}
