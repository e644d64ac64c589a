import type { Sample } from '#src/dev/sample.ts'

const opening = { event: 'NEWEMBATTLECREATUR', payload: { isMultiType: 0 } } as const

export default [
  { name: 'some', player: { grown: true }, ...opening },
  { name: 'empty', ...opening },
] satisfies Sample[]
