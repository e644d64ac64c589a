import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'empty', event: 'HEROPIllATTTIP', payload: {} },
  { name: 'many', event: 'HEROPIllATTTIP', payload: { hp: 2000, atk: 200, crit: 250, physicsDef: 60 } },
] satisfies Sample[]
