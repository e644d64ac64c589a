import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'extra', player: { grown: true }, event: 'GUBAOLIANHUA', payload: { id: 105, lv: 0, starLv: 4 } },
  { name: 'full', player: { grown: true }, event: 'GUBAOLIANHUA', payload: { id: 109, lv: 0, starLv: 8 } },
] satisfies Sample[]
