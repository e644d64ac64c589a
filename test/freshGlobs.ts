import type { Plugin } from 'vite'

/** A module that lists files is never kept from an earlier run: it would not know of a window added since. */
export function freshGlobs(): Plugin {
  return {
    name: 'fresh-globs',
    configureVitest({ experimental_defineCacheKeyGenerator }) {
      experimental_defineCacheKeyGenerator(({ sourceCode }) =>
        sourceCode.includes('import.meta.glob') ? false : undefined,
      )
    },
  }
}
