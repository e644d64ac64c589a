import type { Sample } from '#src/dev/sample.ts'

export default [{ name: 'open', player: { grown: true } }] satisfies Sample[]
