import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'first', player: { grown: true }, event: 'GUBAOZHULING', payload: { id: 105, lv: 0, starLv: 4 } },
  { name: 'full', event: 'GUBAOZHULING', payload: { id: 112, lv: 10, starLv: 8 } },
] satisfies Sample[]
