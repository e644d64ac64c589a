import type { Sample } from '#src/dev/sample.ts'

export default [{ name: 'plain', event: 'SOULREFINECONFIRMTIP', payload: { cb() {} } }] satisfies Sample[]
