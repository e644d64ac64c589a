import type { Sample } from '#src/dev/sample.ts'

export default [{ name: 'stage', event: 'KUNLUNTRANSITION', payload: () => {} }] satisfies Sample[]
