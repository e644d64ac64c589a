import type { Sample } from '#src/dev/sample.ts'

export default [{ name: 'gold', event: 'CHAOSLABYRINTHBUYITEMTIP', payload: [4, 50] }] satisfies Sample[]
