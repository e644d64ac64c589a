import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'empty', event: 'HEROEQUIPLIST', payload: { type: 8 } },
  { name: 'full', event: 'HEROEQUIPLIST', payload: { type: 1 }, player: { grown: true } },
] satisfies Sample[]
