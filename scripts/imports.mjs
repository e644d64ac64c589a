// Proves that no import order breaks modules that know each other in circles, whichever of them is loaded first.
//
// Each module is run once, to learn which others it uses while it loads. The import statements say in which order the
// modules load for every first one: whatever is used must have been loaded by then. Functions may be handed on earlier,
// but not called. The same imports are held against the rules of boundaries.mjs.
import { existsSync, readdirSync, readFileSync } from 'node:fs'
import { posix } from 'node:path'
import vm from 'node:vm'
import { parseSync, transformWithOxc } from 'vite'
import { crossedBoundaries } from './boundaries.mjs'

/** These need a browser, or vite itself. Nothing else may import them. */
const excepted = /^(src\/((render|browser)\/|main\.ts|dev\/shot\.ts)|server\/plugin\.ts)|\.d\.ts$/
/** @type {Record<string, string>} */
const aliases = JSON.parse(readFileSync('package.json', 'utf8')).imports

class Module {
  /** What it imports, in order. @type {Module[]} */
  imports = []
  /** Modules whose exports it passes on by `export *`. @type {Module[]} */
  stars = []
  /** @type {Map<string, () => unknown>} */
  exports = new Map()
  /** Exports that exist before the module has run. @type {Set<string>} */
  functions = new Set()
  /** What it uses while it loads. @type {Set<Module>} */
  uses = new Set()
  /** Its code: the first step offers the exports, the second one runs the rest. Packages have none.
   * @type {(() => Iterator<void>) | undefined} */
  code
  /** @type {Iterator<void> | undefined} */
  linked
  /** The first module of the walk that came by last, and of the one that loaded it last. @type {Module | undefined} */
  seen
  /** @type {Module | undefined} */
  loaded

  /** @param {string} file */
  constructor(file) {
    this.file = file
  }

  link() {
    this.linked = this.code?.()
    this.linked?.next()
  }
}

/** @type {Map<string, Module>} */
const modules = new Map()
for (const folder of ['src', 'assets', 'server'].filter(existsSync)) {
  for (const name of readdirSync(folder, { recursive: true, encoding: 'utf8' })) {
    const file = `${folder}/${name.replaceAll('\\', '/')}`
    if (/\.tsx?$/.test(file) && !excepted.test(file)) modules.set(file, new Module(file))
  }
}
const all = [...modules.values()]
/** The module whose own code runs now. @type {Module | undefined} */
let running
/** Fault -> for each first module that shows it, the way from there to the fault. @type {Map<string, string[][]>} */
const faults = new Map()

await Promise.all(
  all.map(module => prepare(module).catch(error => report(`${module.file}: ${error.message.trim()}`, [module]))),
)
runAll()
for (const module of all) load(module, module, [])
// What a module exports is known only if it has run.
if (!faults.size) for (const fault of crossedBoundaries(all, ({ file }) => exportsWindow(file))) report(fault, [])

for (const [fault, ways] of faults) {
  const [way = []] = ways.sort((a, b) => a.length - b.length)
  const others = ways.length > 1 ? `, or one of ${ways.length - 1} others,` : ''
  console.error(fault)
  if (way.length > 1) console.error(`  when ${way[0]}${others} is loaded first: ${way.join(' > ')}`)
}
process.exit(faults.size ? 1 : 0)

/** @param {string} fault @param {Module[]} way */
function report(fault, way) {
  faults.set(fault, [...(faults.get(fault) ?? []), way.map(module => module.file)])
}

/** @param {string} file */
function exportsWindow(file) {
  const base = modules.get('src/koru/ui/UIBase.ts')?.exports.get('UIBase')?.()
  const exported = [...(modules.get(file)?.exports.values() ?? [])].map(get => get())
  return exported.some(value => Object.prototype.isPrototypeOf.call(base ?? {}, Object(value)))
}

/** @param {Module} module */
async function prepare(module) {
  const source = readFileSync(module.file, 'utf8')
  const { code } = await transformWithOxc(source, posix.resolve(module.file), { sourcemap: false })
  const { staticImports, staticExports, importMetas } = parseSync(module.file, code).module

  /** @type {Map<string, Module>} */
  const sources = new Map()
  const requests = [...staticImports, ...staticExports.flatMap(({ entries }) => entries)]
    .flatMap(({ moduleRequest }) => moduleRequest ?? [])
    .sort((a, b) => a.start - b.start)
  for (const { value } of requests) sources.set(value, sources.get(value) ?? (await find(module, value)))
  module.imports = [...sources.values()]
  /** @param {string} request */
  const from = request => /** @type {Module} */ (sources.get(request))

  /** What the code finds under the names that it imports. */
  const scope = Object.create(null)
  /** Exports of its own: name and what stands for it in the code. @type {string[]} */
  const offers = []
  /** Parts of the code to replace. @type {[start: number, end: number, text: string][]} */
  const edits = importMetas.map(({ start, end }) => [start, end, 'meta__'])

  for (const { start, end, moduleRequest, entries } of staticImports) {
    edits.push([start, end, ''])
    for (const { importName, localName } of entries) {
      const name = importName.kind === 'Default' ? 'default' : importName.name
      Object.defineProperty(scope, localName.value, { get: () => read(from(moduleRequest.value), name) })
    }
  }
  for (const { start, end, entries } of staticExports) {
    const [word = ''] = /^export( default| [{*])?/.exec(code.slice(start, end)) ?? []
    const unnamed = word === 'export default' && entries[0]?.localName.kind !== 'Name'
    edits.push([start, /[{*]/.test(word) ? end : start + word.length, unnamed ? 'const default__ =' : ''])
    for (const { moduleRequest, importName, exportName, localName } of entries) {
      const name = exportName.name ?? 'default'
      if (!moduleRequest) offers.push(`${name}: () => ${unnamed ? 'default__' : localName.name}`)
      else if (exportName.kind === 'None') module.stars.push(from(moduleRequest.value))
      else module.exports.set(name, () => read(from(moduleRequest.value), importName.name))
    }
  }

  const body = edits
    .sort(([a], [b]) => b - a)
    .reduce((text, [start, end, instead]) => text.slice(0, start) + instead + text.slice(end), code)
    .replace(/^export \{\};$/m, '')
  module.code = vm.compileFunction(
    `with (scope__) return function* () { 'use strict'; offer__({ ${offers.join(', ')} }); yield; ${body}\n}`,
    ['scope__', 'offer__', 'meta__'],
    { filename: module.file },
  )(scope, offer, { url: `file:///${module.file}`, env: {}, glob: () => ({}) })

  /** @param {Record<string, () => unknown>} getters */
  function offer(getters) {
    for (const [name, get] of Object.entries(getters)) {
      module.exports.set(name, get)
      try {
        if (typeof get() === 'function') module.functions.add(name)
      } catch {} // Everything else exists only once the module has run.
    }
  }
}

/** @param {Module} importer @param {string} request */
async function find(importer, request) {
  const path = request.startsWith('.') ? posix.join(posix.dirname(importer.file), request) : resolveAlias(request)
  const known = modules.get(posix.normalize(path))
  if (known) return known
  const outside = new Module(request)
  if (path) report(`${importer.file} imports ${path}, which is missing or needs a browser`, [importer])
  else for (const [name, value] of Object.entries(await import(request))) outside.exports.set(name, () => value)
  return outside
}

/** The file behind "#engine" or "#koru/net/Http.ts"; empty for a package.
 * @param {string} request */
function resolveAlias(request) {
  const [name, ...rest] = request.split('/')
  return aliases[request] ?? aliases[`${name}/*`]?.replace('*', rest.join('/')) ?? ''
}

/** What another module gets under a name; without a name, the whole module.
 * @param {Module} module
 * @param {string | null} name
 * @returns {unknown} */
function read(module, name) {
  if (name === null) return new Proxy({}, { get: (_, key) => read(module, String(key)) })
  const get = module.exports.get(name)
  if (!get) {
    const star = module.stars.find(other => other.exports.has(name))
    if (star) return read(star, name)
    throw new Error(`${module.file} has no ${name}`)
  }
  if (!module.functions.has(name)) {
    use(module)
    return get()
  }
  return new Proxy(/** @type {(...values: unknown[]) => unknown} */ (get()), {
    apply(called, self, values) {
      use(module)
      return Reflect.apply(called, self, values)
    },
  })
}

/** @param {Module} module */
function use(module) {
  if (module.code && module !== running) running?.uses.add(module)
}

/** Runs each module once. One that fails because another has yet to run is tried again after the rest. */
function runAll() {
  for (const module of all) module.link()
  let left = all
  for (let before = 0; left.length !== before; ) {
    before = left.length
    left = left.filter(module => run(module))
  }
  for (const module of left) report(`${module.file} fails: ${run(module)}`, [module])
}

/** Answers what went wrong.
 * @param {Module} module
 * @returns {unknown} */
function run(module) {
  running = module
  try {
    module.linked?.next()
  } catch (error) {
    running = undefined
    module.link()
    return error
  }
  running = undefined
}

/** Walks the imports in the order in which modules load, and looks whether what each one uses is there by then.
 * @param {Module} first
 * @param {Module} module
 * @param {Module[]} way */
function load(first, module, way) {
  module.seen = first
  way.push(module)
  for (const next of module.imports) if (next.seen !== first) load(first, next, way)
  for (const used of module.uses) {
    if (used.loaded !== first) report(`${module.file} uses ${used.file} while it loads, but comes before it`, way)
  }
  way.pop()
  module.loaded = first
}
