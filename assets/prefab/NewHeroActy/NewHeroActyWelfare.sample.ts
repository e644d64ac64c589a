import type { Sample } from '#src/dev/sample.ts'

export default [{ name: 'days', player: { grown: true } }] satisfies Sample[]
