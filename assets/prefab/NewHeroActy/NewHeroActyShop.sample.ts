import type { Sample } from '#src/dev/sample.ts'

export default [{ name: 'goods', player: { grown: true } }] satisfies Sample[]
