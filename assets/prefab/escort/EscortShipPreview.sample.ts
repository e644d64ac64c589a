import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'plain', event: 'ESCORTSHIPPREVIEW', payload: { shipId: 1 } },
  { name: 'best', event: 'ESCORTSHIPPREVIEW', payload: { shipId: 5 } },
] satisfies Sample[]
