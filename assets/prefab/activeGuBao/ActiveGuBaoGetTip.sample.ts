import type { Sample } from '#src/dev/sample.ts'

export default [{ name: 'short', event: 'ACTIVEGUBAOGETIP', payload: { id: 1, isShowFight: true } }] satisfies Sample[]
