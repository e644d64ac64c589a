import type { Sample } from '#src/dev/sample.ts'

export default [{ name: 'stamina', event: 'ITEMWAY2', payload: 173 }] satisfies Sample[]
