import type { Sample } from '#src/dev/sample.ts'

export default [{ name: 'stage', moment: 2.1, event: 'KUNLUNTRANSITION', payload: () => {} }] satisfies Sample[]
