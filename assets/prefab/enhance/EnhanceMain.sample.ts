import type { Sample } from '#src/dev/sample.ts'

export default [{ name: 'open', player: { grown: true } }, { name: 'locked' }] satisfies Sample[]
