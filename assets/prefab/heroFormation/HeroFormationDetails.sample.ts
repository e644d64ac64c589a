import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'active', player: { grown: true }, event: 'FORMATIONDETAILS', payload: 0 },
  { name: 'lacking', event: 'FORMATIONDETAILS', payload: 4 },
] satisfies Sample[]
