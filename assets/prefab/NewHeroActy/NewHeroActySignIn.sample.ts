import type { Sample } from '#src/dev/sample.ts'

export default [{ name: 'first', player: { grown: true } }] satisfies Sample[]
