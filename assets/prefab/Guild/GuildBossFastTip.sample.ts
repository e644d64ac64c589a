import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'some', event: 'GUILDBOSSFASTTIP', payload: { damage: 25_000, copyId: 55301, cb: () => {} } },
] satisfies Sample[]
