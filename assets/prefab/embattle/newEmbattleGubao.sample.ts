import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'single', player: { grown: true }, event: 'NEWEMBATTLEGUBAO', payload: { gubaoId: 2, isMultiType: false } },
] satisfies Sample[]
