// Who may import whom. Imports of types alone are free: they load nothing.

/** What the framework in src/koru may import of the game: a file or folder, and which of its files may, if not all. */
const allowed = [
  ['src/Global.ts'],
  ['src/settings.ts'],
  ['src/managers/DBMgr.ts'],
  ['src/utils/isRecent.ts'],
  ['src/utils/num.ts'],
  ['src/utils/record.ts'],
  ['src/utils/versions.ts'],
  ['src/platform/native.ts'],
  ['src/platform/jsonFiles.ts', 'src/koru/manager/JsonMgr.ts'],
  ['src/platform/update/', 'src/koru/utils/HotUpdateTool.ts'],
  ['src/managers/RedMgr.ts', 'src/koru/ui/DynamicMenu.ts'],
  ['src/model/SceneModel.ts', 'src/koru/ui/DynamicMenu.ts'],
]
/** Its tabs ask for badges and activities, and so it alone loads features by way of these. */
const MENU = 'src/koru/ui/DynamicMenu.ts'

const FRAMEWORK = /^src\/koru\//
const BELOW_THE_GAME = /^src\/(koru\/|engine\/|prefab\/jsx\.ts)/
const FEATURE = /^src\/modules\//
const LOADED_AT_START = /^src\/(managers|model|utils)\//
/** Looks and figures, which load before the main screen. */
const PICTURES = /^assets\/(art|role)\//
const TABLE = /^assets\/data\/db\//
/** Prefabs are loaded with their windows, but for those that only show things to developers. */
const PREFAB = /^(assets\/prefab\/(?!dev\/)|src\/prefab\/).*(?<!\.sample)\.tsx?$/
const DATA = /^assets\/data\//
/** Where places on the maps lie. */
const GEOMETRY = ['assets/data/chapterMaps.ts', 'assets/data/features/worldMap/regions.ts']

/**
 * @typedef {{ file: string, imports: Module[] }} Module
 * @param {Module[]} modules
 * @param {(module: Module) => boolean} isWindow
 * @returns {string[]} what is wrong
 */
export function crossedBoundaries(modules, isWindow) {
  return modules.flatMap(module => {
    const { file, imports } = module
    if (LOADED_AT_START.test(file)) {
      const windows = imports.filter(one => FEATURE.test(one.file) && isWindow(one))
      return windows.map(one => `${file} imports the window ${one.file}; what it needs belongs into a model`)
    }
    if (PICTURES.test(file)) {
      const way = wayTo(TABLE, module, new Set())
      return way ? [`A picture brings a table into the client's start: ${way.join(' > ')}`] : []
    }
    if (PREFAB.test(file)) {
      const data = imports.filter(one => DATA.test(one.file) && !GEOMETRY.includes(one.file))
      return data.map(one => `${file} brings ${one.file} along; its class fills it in from DBMgr`)
    }
    if (!FRAMEWORK.test(file)) return []
    const barred = imports.filter(one => !mayImport(file, one.file))
    if (barred.length)
      return barred.map(one => `${file} imports ${one.file}, which scripts/boundaries.mjs does not allow`)
    const way = file === MENU ? undefined : wayTo(FEATURE, module, new Set())
    return way ? [`The framework loads a feature: ${way.join(' > ')}`] : []
  })
}

/** @param {string} importer @param {string} file */
function mayImport(importer, file) {
  if (!/^(src|assets|server)\//.test(file) || BELOW_THE_GAME.test(file)) return true
  return allowed.some(([path = '', only = importer]) => file.startsWith(path) && only === importer)
}

/** Other files of the framework answer for themselves.
 * @param {RegExp} goal
 * @param {Module} module
 * @param {Set<Module>} seen
 * @returns {string[] | undefined} */
function wayTo(goal, module, seen) {
  if (goal.test(module.file)) return [module.file]
  for (const next of module.imports) {
    if (seen.has(next) || (FRAMEWORK.test(next.file) && next.file !== MENU)) continue
    seen.add(next)
    const way = wayTo(goal, next, seen)
    if (way) return [module.file, ...way]
  }
}
