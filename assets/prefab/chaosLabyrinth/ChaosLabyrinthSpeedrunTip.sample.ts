import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'some', event: 'CHAOSLABYRINTHSPEEDRUNTIP', payload: { doubleCount: 3 }, player: { items: { 173: 6 } } },
] satisfies Sample[]
