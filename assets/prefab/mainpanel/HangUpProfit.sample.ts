import type { Sample } from '#src/dev/sample.ts'

export default [{ name: 'empty' }, { name: 'gathered', player: { grown: true } }] satisfies Sample[]
