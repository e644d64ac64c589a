import type { Sample } from '#src/dev/sample.ts'

export default [{ name: 'empty' }, { name: 'full', player: { grown: true } }] satisfies Sample[]
