import type { Sample } from '#src/dev/sample.ts'

export default [{ name: 'empty' }, { name: 'robberies', player: { grown: true } }] satisfies Sample[]
