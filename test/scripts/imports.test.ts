import { spawnSync } from 'node:child_process'
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join, resolve } from 'node:path'
import { expect, onTestFinished, test } from 'vitest'

/** What the check of import orders says about a project of these modules. */
function check(modules: Record<string, string>): string {
  const folder = mkdtempSync(join(tmpdir(), 'imports-'))
  onTestFinished(() => rmSync(folder, { recursive: true }))
  mkdirSync(join(folder, 'src'))
  writeFileSync(join(folder, 'package.json'), '{ "imports": {} }')
  for (const [name, code] of Object.entries(modules)) writeFileSync(join(folder, `src/${name}.ts`), code)
  return spawnSync(process.execPath, [resolve('scripts/imports.mjs')], { cwd: folder, encoding: 'utf8' }).stderr
}

test('a circle is named only where a module would load before what it uses', () => {
  const Base = `import { Manager } from './Manager.ts'
    export class Base { open() { Manager.open() } }`
  const Manager = `import { Window } from './Window.ts'
    import { open } from './open.ts'
    export class Manager { static open = open; static make = () => new Window() }`
  const open = `import { Manager } from './Manager.ts'
    export function open() { return Manager.make() }`
  const Window = `import { Base } from './Base.ts'
    export class Window extends Base {}`

  expect(check({ Base, Manager, open, Window })).toBe(
    'src/Window.ts uses src/Base.ts while it loads, but comes before it\n' +
      '  when src/Base.ts is loaded first: src/Base.ts > src/Manager.ts > src/Window.ts\n',
  )
  expect(check({ Base, Manager, open, Window: 'export class Window {}' })).toBe('')
})
