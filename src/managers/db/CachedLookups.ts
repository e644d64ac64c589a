import { indexes, type Source } from './indexes.ts'
import { settings } from './settings.ts'

const members = { ...indexes, ...settings }
type Members = { readonly [M in keyof typeof members]: ReturnType<(typeof members)[M]> }

class Lazy {}
for (const [name, build] of Object.entries(members)) {
  Object.defineProperty(Lazy, name, {
    configurable: true,
    get(this: Source) {
      const value = build(this)
      Object.defineProperty(this, name, { value })
      return value
    },
  })
}

/** The indexes and settings as static members. The first read builds one and leaves it as a plain member. */
export const CachedLookups = Lazy as typeof Lazy & Members
