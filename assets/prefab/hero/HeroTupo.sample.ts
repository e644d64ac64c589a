import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'plain', event: 'HEROTUPO', payload: { id: 1004 }, player: { heroLevel: 10 } },
  { name: 'unlocks', event: 'HEROTUPO', payload: { id: 1004 }, player: { heroLevel: 19 } },
] satisfies Sample[]
