import type { Sample } from '#src/dev/sample.ts'

export default [{ name: 'some', player: { checkpoint: 110 } }] satisfies Sample[]
