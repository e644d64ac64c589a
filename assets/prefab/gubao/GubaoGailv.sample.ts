import type { Sample } from '#src/dev/sample.ts'

export default [{ name: 'all', after: (_root, wait) => wait(0.5) }] satisfies Sample[]
