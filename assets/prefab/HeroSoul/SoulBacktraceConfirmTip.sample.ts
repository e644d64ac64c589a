import type { Sample } from '#src/dev/sample.ts'

export default [{ name: 'plain', event: 'SOULBACKTRACECONFIRMTIP', payload: { cb() {} } }] satisfies Sample[]
