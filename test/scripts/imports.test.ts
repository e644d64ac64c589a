/*
 * Runs the import check as a process on small projects written to a temporary folder and compares
 * its complaints with the expected text. Each test hands over modules as name and code; an empty
 * answer means that the check found nothing to say.
 */
import { spawnSync } from 'node:child_process'
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { dirname, join, resolve } from 'node:path'
import { expect, onTestFinished, test } from 'vitest'

/** What the check of import orders says about a project of these modules. */
function check(modules: Record<string, string>): string {
  const folder = mkdtempSync(join(tmpdir(), 'imports-'))
  onTestFinished(() => rmSync(folder, { recursive: true }))
  writeFileSync(join(folder, 'package.json'), '{ "imports": {} }')
  for (const [name, code] of Object.entries(modules)) {
    // Names count from `src`, so one that starts with `../` lands beside it, as the pictures and
    // tables below do.
    const file = join(folder, `src/${name}.ts`)
    mkdirSync(dirname(file), { recursive: true })
    writeFileSync(file, code)
  }
  // The script's path is resolved here, from the repository, while `cwd` makes the temporary
  // project the one it examines.
  return spawnSync(process.execPath, [resolve('scripts/imports.mjs')], { cwd: folder, encoding: 'utf8' }).stderr
}

test('a circle is named only where a module would load before what it uses', () => {
  const Base = `import { Manager } from './Manager.ts'
    export class Base { open() { Manager.open() } }`
  // Needs `open` while it loads, but `Window` just when `make` is called.
  const Manager = `import { Window } from './Window.ts'
    import { open } from './open.ts'
    export class Manager { static open = open; static make = () => new Window() }`
  // A function declaration exists before its module's body runs, so the circle with Manager does
  // no harm.
  const open = `import { Manager } from './Manager.ts'
    export function open() { return Manager.make() }`
  // `extends` needs Base at once. Loaded from Base, this module runs first and finds it unready.
  const Window = `import { Base } from './Base.ts'
    export class Window extends Base {}`

  expect(check({ Base, Manager, open, Window })).toBe(
    'src/Window.ts uses src/Base.ts while it loads, but comes before it\n' +
      '  when src/Base.ts is loaded first: src/Base.ts > src/Manager.ts > src/Window.ts\n',
  )
  // Manager and open still form a circle here, and it goes unmentioned.
  expect(check({ Base, Manager, open, Window: 'export class Window {}' })).toBe('')
})

test('the framework loads no feature, not even by way of what it may import, and a manager no window', () => {
  // DBMgr may import ShopModel, which is no window; the fault is that Indirect reaches a feature
  // through it. Shop counts as a window because it extends UIBase.
  const said = check({
    'koru/ui/UIBase': 'export class UIBase {}',
    'koru/Direct': `import '../model/UserModel.ts'`,
    'koru/Indirect': `import '../managers/DBMgr.ts'`,
    'model/UserModel': 'export {}',
    'managers/DBMgr': `import '../modules/ShopModel.ts'`,
    'managers/RedMgr': `import '../modules/Shop.ts'`,
    'modules/ShopModel': 'export class ShopModel {}',
    'modules/Shop': `import { UIBase } from '../koru/ui/UIBase.ts'
      export class Shop extends UIBase {}`,
  })
  expect(said.trim().split('\n').sort()).toEqual([
    'The framework loads a feature: src/koru/Indirect.ts > src/managers/DBMgr.ts > src/modules/ShopModel.ts',
    'src/koru/Direct.ts imports src/model/UserModel.ts, which scripts/boundaries.mjs does not allow',
    'src/managers/RedMgr.ts imports the window src/modules/Shop.ts; what it needs belongs into a model',
  ])
})

test('pictures, which load before the main screen, bring no config table along', () => {
  // The bag's table lies outside `data/db` and is allowed; the shop's leads into it by way of
  // goods.
  const said = check({
    '../assets/art/shop': `import '../data/goods.ts'`,
    '../assets/art/bag': `import '../data/names.ts'`,
    '../assets/data/names': 'export {}',
    '../assets/data/goods': `import './db/ShopDB.ts'`,
    '../assets/data/db/ShopDB': 'export {}',
  })
  expect(said.trim()).toBe(
    "A picture brings a table into the client's start: assets/art/shop.ts > assets/data/goods.ts > assets/data/db/ShopDB.ts",
  )
})
