import { randomUUID } from 'node:crypto'
import { mkdirSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'

/** Files on their way; the name between is that of the game that writes them. */
const UNFINISHED = '.new'

/** Values by name, each in a file of its own that is replaced whole or not at all. Without a folder nothing is kept. */
export class Files {
  #folder: string | undefined
  #ensureOwned: () => void
  #unfinished = `.${randomUUID()}${UNFINISHED}`

  /** `ensureOwned` does not return where another game has the folder now. */
  constructor(folder?: string, ensureOwned = () => {}) {
    this.#folder = folder
    this.#ensureOwned = ensureOwned
    if (!folder) return
    mkdirSync(folder, { recursive: true })
    // A game that was suspended in the middle of a save must not finish it later.
    for (const name of readdirSync(folder)) if (name.endsWith(UNFINISHED)) rmSync(join(folder, name), { force: true })
  }

  /** Reads every value that `isValid` knows. Any other file is put aside under a new name, and named. */
  load<T>(prefix: string, isValid: (value: unknown) => value is T): T[] {
    const folder = this.#folder
    if (!folder) return []
    return readdirSync(folder).flatMap(name => {
      if (!name.startsWith(prefix) || !name.endsWith('.json')) return []
      const file = join(folder, name)
      try {
        const value: unknown = JSON.parse(readFileSync(file, 'utf8'))
        if (isValid(value)) return value
      } catch (error) {
        if (!(error instanceof SyntaxError)) throw error
      }
      const aside = `${file}.broken-${Date.now()}`
      renameSync(file, aside)
      console.error(`${file} can't be read as ${prefix}. It is kept as ${aside}`)
      return []
    })
  }

  /** The numbers in the names of all files with this prefix, also of those that were put aside. */
  numbers(prefix: string): number[] {
    const names = this.#folder ? readdirSync(this.#folder) : []
    const beginning = new RegExp(`^${prefix}-(\\d+)`)
    return names.flatMap(name => beginning.exec(name)?.[1] ?? []).map(Number)
  }

  /** Writes all values beside their files before it replaces any: a full disk leaves every file as it was. */
  save(values: readonly (readonly [name: string, value: object])[]): void {
    const folder = this.#folder
    if (!folder) return
    const fileOf = (name: string) => join(folder, `${name}.json`)
    const unfinished = (name: string) => fileOf(name) + this.#unfinished
    for (const [name, value] of values) writeFileSync(unfinished(name), JSON.stringify(value), { mode: 0o600 })
    this.#ensureOwned()
    for (const [name] of values) renameSync(unfinished(name), fileOf(name))
  }
}
