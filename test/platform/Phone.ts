import {
  existsSync,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
  writeFileSync,
} from 'node:fs'
import { tmpdir } from 'node:os'
import { dirname, join } from 'node:path'
import { platform } from '#engine'
import { HotUpdateTool } from '#koru/utils/HotUpdateTool.ts'
import { type Files, native } from '#platform/native.ts'
import { launchNative } from '#platform/update/launch.ts'

/** Real files, by their full paths. */
const files: Files = {
  read: path => (existsSync(path) ? readFileSync(path) : undefined),
  write(path, bytes) {
    mkdirSync(dirname(path), { recursive: true })
    writeFileSync(`${path}~`, bytes)
    renameSync(`${path}~`, path)
  },
  move(from, to) {
    mkdirSync(dirname(to), { recursive: true })
    renameSync(from, to)
  },
  clear(folder) {
    rmSync(folder, { recursive: true, force: true })
    mkdirSync(folder, { recursive: true })
  },
  list: folder =>
    existsSync(folder)
      ? readdirSync(folder, { recursive: true, encoding: 'utf8' }).filter(path => statSync(join(folder, path)).isFile())
      : [],
}

/** A phone with the app on it: folders of its own on this machine, and its launches. */
export class Phone {
  readonly #root = mkdtempSync(join(tmpdir(), 'phone-'))
  /** What the app brought along. */
  readonly app = `${this.#root}/app/`
  readonly writable = `${this.#root}/data/`
  launches = 0

  launch(): void {
    this.launches++
    // what a new run begins with
    HotUpdateTool.updating = false
    platform.restart = () => this.launch()
    launchNative({ writablePath: this.writable, initialPaths: [this.app], files })
  }

  /** What the game gets when it asks for a file. */
  read(path: string): string | undefined {
    const found = native.searchPaths.map(folder => files.read(folder + path)).find(Boolean)
    return found && new TextDecoder().decode(found)
  }

  /** Everything that updates have left, with its content. */
  get updates(): Record<string, string> {
    const folder = `${this.writable}remote1-asset/`
    return Object.fromEntries(files.list(folder).map(path => [path, readFileSync(folder + path, 'utf8')]))
  }

  remove(): void {
    rmSync(this.#root, { recursive: true, force: true })
  }
}
