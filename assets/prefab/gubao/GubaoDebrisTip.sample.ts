import type { Sample } from '#src/dev/sample.ts'

const fragment = (gubaoId: number) => ({ itemId: 32_000 + gubaoId, gubaoId, lv: 0, starLv: 1 })

export default [
  { name: 'owned', player: { grown: true }, event: 'GUBAODEBRISTIP', payload: fragment(109) },
  { name: 'special', event: 'GUBAODEBRISTIP', payload: fragment(301) },
] satisfies Sample[]
