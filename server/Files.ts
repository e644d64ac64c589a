import { mkdirSync, readdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'

/** Values by name, each in a file of its own that is replaced whole or not at all. Without a folder nothing is kept. */
export class Files {
  #folder: string | undefined

  constructor(folder?: string) {
    this.#folder = folder
    if (folder) mkdirSync(folder, { recursive: true })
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
    for (const [name, value] of values) writeFileSync(`${fileOf(name)}.new`, JSON.stringify(value), { mode: 0o600 })
    for (const [name] of values) renameSync(`${fileOf(name)}.new`, fileOf(name))
  }
}
