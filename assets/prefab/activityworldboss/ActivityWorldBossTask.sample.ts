import type { Sample } from '#src/dev/sample.ts'

export default [{ name: 'new', player: { grown: true, day: 1 } }] satisfies Sample[]
