import type { Sample } from '#src/dev/sample.ts'

export default [{ name: 'card', player: { grown: true } }] satisfies Sample[]
