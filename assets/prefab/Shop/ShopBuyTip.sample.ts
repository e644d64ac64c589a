import type { Sample } from '#src/dev/sample.ts'

export default [{ name: 'asks', event: 'SHOPBUYTIP' }] satisfies Sample[]
