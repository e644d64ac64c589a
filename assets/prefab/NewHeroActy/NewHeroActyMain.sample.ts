import type { Sample } from '#src/dev/sample.ts'

export default [{ name: 'running', player: { grown: true } }] satisfies Sample[]
