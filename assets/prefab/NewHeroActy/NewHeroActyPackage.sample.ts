import type { Sample } from '#src/dev/sample.ts'

export default [{ name: 'packs', player: { grown: true } }] satisfies Sample[]
