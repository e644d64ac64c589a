import type { Sample } from '#src/dev/sample.ts'

export default [{ name: 'none yet' }, { name: 'collected', player: { grown: true } }] satisfies Sample[]
