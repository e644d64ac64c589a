import type { Sample } from '#src/dev/sample.ts'

export default [{ name: 'short', event: 'GETGUBAOTIP', payload: { id: 101, isShowFight: true } }] satisfies Sample[]
