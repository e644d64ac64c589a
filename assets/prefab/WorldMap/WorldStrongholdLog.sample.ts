import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'grown', player: { grown: true }, event: 'WORLDSTRONGHOLDLOG', payload: 2 },
  { name: 'empty', event: 'WORLDSTRONGHOLDLOG', payload: 9 },
] satisfies Sample[]
